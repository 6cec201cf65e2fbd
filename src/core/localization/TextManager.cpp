/*
 * Holds the interface's texts and fonts for the whole program and gives them out through static
 * functions. LoadAssetAsync must finish first: until then asking for a text or a font throws.
 * Loading reads the current language for the fonts, while the texts of all languages are loaded
 * together and chosen at each lookup.
 */
#include "core/localization/TextManager.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Log.h"
#include "engine/content/ContentStore.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "engine/text/Font.h"
#include "online/OnlineFunctionalityManager.h"

#include <array>

namespace QuorBrindlex {

COMPONENT(TextManager)

namespace {

using Fonts = std::array<std::shared_ptr<engine::Font>, 3>;

// The optional tells "not loaded yet" from a table that is loaded but empty.
struct Loaded {
    std::optional<LocalizationLookupTable> Texts;
    Fonts Language, General;
};
Loaded& Now() {
    // Never deleted, so it can still be used while other static objects are destroyed at exit.
    static Loaded& loaded = *new Loaded;
    return loaded;
}

const LocalizationLookupTable& Texts() {
    if (!Now().Texts) throw engine::Error("texts are asked for before they are loaded");
    return *Now().Texts;
}

// The range is checked before the array is indexed. A font that isn't loaded yet is null and
// raises the same error as an unknown type.
const std::shared_ptr<engine::Font>& FontOf(const Fonts& fonts, FontType type) {
    if (int(type) < 0 || int(type) > 2 || !fonts[std::size_t(type)]) throw engine::MissingKeyError("there is no font {}", int(type));
    return fonts[std::size_t(type)];
}

Fonts GetFonts(const std::string& folder, const char* prefix) {
    const auto get = [&](const char* name) {
        return engine::Assets::Get<engine::Font>(fmt::format("Localization/Fonts/{}/{}{}", folder, prefix, name));
    };
    // The order must follow FontType, whose values 0 to 2 index this array; TextFont belongs to
    // TextFont1.
    return {get("TitleFont"), get("TextFont"), get("TextFont2")};
}

} // namespace

Task<> TextManager::LoadAssetAsync() { co_await engine::WhenAll{LoadTextsAsync(), LoadFontsAsync()}; }

Task<> TextManager::LoadTextsAsync() {
    // Joins all files into one table, where a key in a later file replaces an earlier one. The old
    // table stays if reading or parsing throws, as it's assigned last.
    Now().Texts = co_await engine::OnWorker([] {
        std::string all;
        constexpr std::string_view extensions[] = {".csv", ".txt"};
        for (const std::string& path : engine::ContentStore::ResourcesIn("TextManager", extensions)) {
            std::string text = engine::ContentStore::Read(path, extensions);
            // The table's constructor removes a byte order mark only at the very start, so each
            // file's own must go before joining.
            if (text.starts_with("\xEF\xBB\xBF")) text.erase(0, 3);
            // Keeps the last record of a file apart from the first of the next.
            all += text + "\n";
        }
        return LocalizationLookupTable(all);
    });
}

Task<> TextManager::LoadFontsAsync() {
    // All six fonts are asked for before the first wait, so none has to wait its turn to be
    // requested.
    const Fonts language = GetFonts(std::string(engine::NameOf(PlayerSettingManager::CurrentLanguage())), ""),
                general = GetFonts("GeneralFont", "General");
    for (const Fonts* fonts : {&language, &general})
        for (const auto& font : *fonts) {
            while (font->LoadState() == engine::Asset::State::Loading) co_await engine::NextFrame();
            engine::Assets::RaiseError(*font);
        }
    // Reached only when no font has raised an error, so a failed load leaves the former fonts in
    // place.
    Now().Language = language;
    Now().General = general;
    engine::Font::SetDefault(GetFont(FontType::TitleFont)); // Latin letters as everywhere, signs as the language writes them
}

std::string TextManager::GetParsedTextByKey(std::string_view key) {
    const std::string& text = GetRawTextByKey(key);
    // A missing key is logged, and the caller goes on with an empty text.
    if (text.empty()) engine::Log::Error("there is no text \"{}\"", key);
    return GetParsedText(text);
}
const std::string& TextManager::GetRawTextByKey(std::string_view key) { return Texts().GetRawTextByKey(key); }

const std::shared_ptr<engine::Font>& TextManager::GetFont(FontType fontType) { return FontOf(Now().Language, fontType); }
const std::shared_ptr<engine::Font>& TextManager::GetGeneralFont(FontType fontType) { return FontOf(Now().General, fontType); }

void TextManager::ChangeLanguageSetting(Language language) {
    // Must be read before the setting is overwritten, since the topic update needs both the old
    // and the new language.
    const Language before = PlayerSettingManager::CurrentLanguage();
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, language);
    engine::Start(OnlineFunctionalityManager::NotificationManager->UpdateNotificationTopicAsync(before, language));
}

} // namespace QuorBrindlex
