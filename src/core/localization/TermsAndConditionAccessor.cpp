/*
 * Loads a legal text from the content store on a worker and pairs it with a title from the global
 * text table. The three public functions differ only in the file name and the title's key.
 * TextManager must have its texts before a load finishes, or fetching the title throws.
 */
#include "core/localization/TermsAndConditionAccessor.h"

#include "core/localization/TextManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/content/ContentStore.h"
#include "engine/task/Waits.h"

namespace QuorBrindlex {

using engine::Task;

static Task<TermsAndConditionAccessor::MetaDocument> LoadDocumentAsync(std::string name, std::string titleKey) {
    // Read before the worker starts, which then gets its own copy of the name.
    const std::string language(engine::NameOf(PlayerSettingManager::CurrentLanguage()));
    std::string content = co_await engine::OnWorker([=] {
        constexpr std::string_view extensions[] = {".txt"};
        const std::string folder = "Meta/TermsAndConditions/";
        // The license lies in the folder itself, one file for all languages.
        if (name == "license") return engine::ContentStore::Read(folder + name, extensions);
        try {
            return engine::ContentStore::Read(folder + language + "/" + name, extensions);
        } catch (const engine::ContentError&) {
            // With Japanese, "privacy" is looked for under Japanese/ and then under English/. An
            // error from this second read reaches whoever awaits the task.
            return engine::ContentStore::Read(folder + "English/" + name, extensions);
        }
    });
    co_return TermsAndConditionAccessor::MetaDocument{TextManager::GetParsedTextByKey(titleKey), std::move(content)};
}

Task<TermsAndConditionAccessor::MetaDocument> TermsAndConditionAccessor::LoadTermsAndConditionsAsync() {
    return LoadDocumentAsync("terms_and_condition", "meta_terms_and_condition_title");
}
Task<TermsAndConditionAccessor::MetaDocument> TermsAndConditionAccessor::LoadPrivacyPolicyAsync() {
    return LoadDocumentAsync("privacy", "meta_privacy_policy_title");
}
Task<TermsAndConditionAccessor::MetaDocument> TermsAndConditionAccessor::LoadLicenseAsync() {
    return LoadDocumentAsync("license", "meta_license_title");
}

} // namespace QuorBrindlex
