/*
 * Checks the names that players pick, loads the legal texts, chooses the device name to show and
 * reaches outside the game: store page, folders, network. Two settings steer it: the language
 * picks the folder of the legal texts, and streamer mode picks between the device's name and its
 * model. Both connection checks await one probe, whose result is a string that is empty for
 * success.
 */
#include "core/services/AppServices.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerProgressInformation.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Format.h"
#include "engine/base/Text.h"
#include "engine/content/ContentStore.h"
#include "engine/platform/Device.h"
#include "engine/platform/Http.h"
#include "engine/platform/Outside.h"
#include "engine/task/Waits.h"
#include "engine/text/TextTag.h"

namespace QuorBrindlex {

using engine::Task;

// --- Names ---------------------------------------------------------------------------------------------------------------------------

std::pair<bool, std::string> PlayerNameValidator::ValidateName(const std::string& name) {
    using Names = CharacterNamesAccessor;
    bool valid = true;
    std::string message;
    // Each refusal overwrites the message, and nothing sets valid back to true, so of the refusals
    // the last that applies gives the text. A name of one space is blank and both starts and ends
    // with a space, and is refused with the end error. The result lets the character checks below
    // stop at the first match.
    const auto refuse = [&](bool when, const char* key) {
        if (!when) return false;
        valid = false;
        message = TextManager::GetParsedTextByKey(key);
        return true;
    };
    refuse(engine::IsBlank(name), "setup_name_empty_error");
    refuse(name.starts_with(' '), "setup_name_empty_start_error");
    refuse(name.ends_with(' '), "setup_name_empty_end_error");
    // Character names and the key of the remark both use this form, so "VASK" is checked as
    // "vask".
    const std::string lower = engine::ToLower(name);
    // The people of the story keep their names.
    if (!refuse(Names::IsCharacterName(Names::CharacterEnum::Vask, lower), "setup_name_vask_error") &&
        !refuse(Names::IsCharacterName(Names::CharacterEnum::Tolu, lower), "setup_name_tolu_error") &&
        !refuse(Names::IsCharacterName(Names::CharacterEnum::Brea, lower), "setup_name_dusq_error"))
        // The names of games are welcome, and the text table has a word for some.
        if (std::string remark = TextManager::GetParsedTextByKey("setup_name_" + lower + "_message"); !remark.empty())
            message = std::move(remark);
    // A valid name can carry a message too, the remark, so callers must go by the flag and not by
    // whether there is text.
    return {valid, message};
}

std::string PlayerNameValidator::GetDisplayMessage(bool validated, const std::string& currentName, const std::string& message) {
    if (!validated) return message;
    // The name goes into a text that is shown with tags, so what looks like a tag in it must count
    // as plain characters. The message is the remark here; if that is empty, the text ends with
    // the two line breaks.
    return engine::FormatText(TextManager::GetParsedTextByKey("setup_name_confirm_text"), engine::WithoutTagMeaning(currentName)) + "\n\n" +
           message;
}

// --- Legal texts ---------------------------------------------------------------------------------------------------------------------

static Task<TermsAndConditionAccessor::MetaDocument> LoadDocumentAsync(std::string name, std::string titleKey) {
    // Read before the worker takes over, because reading a setting goes through the settings
    // cache, which has no lock.
    const std::string language(engine::NameOf(PlayerSettingManager::CurrentLanguage()));
    std::string content = co_await engine::OnWorker([=] {
        constexpr std::string_view extensions[] = {".txt"};
        const std::string folder = "Meta/TermsAndConditions/";
        // The license is the same for all languages and lies directly in the folder, so it has no
        // fallback.
        if (name == "license") return engine::ContentStore::Read(folder + name, extensions);
        try {
            return engine::ContentStore::Read(folder + language + "/" + name, extensions);
        } catch (const engine::ContentError&) {
            // A missing "Japanese/privacy" leads to "English/privacy". Nothing here catches an
            // error from this second read, so it goes on to whoever awaits the document.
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

// --- Streamers -----------------------------------------------------------------------------------------------------------------------

bool StreamerModeHelper::IsUsingStreamerMode() {
    return PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseStreamerMode);
}
void StreamerModeHelper::SetUseStreamerMode(bool use) { PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::UseStreamerMode, use); }

const std::string& SystemInfoHelper::DeviceIdentifier() {
    // Chosen anew at each call, so a kept reference doesn't follow a later change of streamer
    // mode.
    return StreamerModeHelper::IsUsingStreamerMode() ? engine::Device::Facts().Model : engine::Device::Facts().Name;
}

// --- Outside -------------------------------------------------------------------------------------------------------------------------

void GameStoreHelper::OpenGameStore() {
    const std::string& system = engine::Device::Facts().System;
    // On any other system the call does nothing.
    if (system == "Android") engine::Outside::OpenUrl(ANDROID_STORE);
    if (system == "iOS") engine::Outside::OpenUrl(IOS_STORE);
}

/// Nothing for success, else what went wrong.
static Task<std::string> ProbeAsync() {
    const auto outcome =
        co_await engine::Attempt(engine::Http::GetAsync({.Address = PROBE_ADDRESS, .LimitSeconds = 5, .MostBytes = 1'000'000}));
    // A cancelled request has no error to describe, so it gets a word of its own; an empty string
    // would count as success.
    co_return outcome.IsDone() ? std::string() : outcome.IsFailed() ? engine::Describe(outcome.Error) : std::string("cancelled");
}

void InternetExtensions::ExecuteAfterCertifiedInternetConnection(std::function<void()> onSuccess,
                                                                 std::function<void(const std::string&)> onFailed) {
    // The callbacks are moved into the coroutine's parameters, which keeps them alive during the
    // probe even after this function has returned. One of the two is called, never both, so
    // neither may be empty.
    engine::Start([](this auto, std::function<void()> succeeded, std::function<void(const std::string&)> failed) -> Task<> {
        const std::string problem = co_await ProbeAsync();
        if (problem.empty()) succeeded();
        else failed(problem);
    }(std::move(onSuccess), std::move(onFailed)));
}

Task<bool> InternetExtensions::HasInternetConnectionAsync() { co_return (co_await ProbeAsync()).empty(); }

void OpenDirectoryHelper::OpenFolder(const std::string& path) {
    // Cuts separators off the end: in "saves/" the last other character is at index 4, and 4 + 1
    // is the length of "saves".
    engine::Outside::OpenFolder(path.substr(0, path.find_last_not_of("/\\") + 1));
}

} // namespace QuorBrindlex
