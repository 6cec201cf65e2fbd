#pragma once

#include "core/localization/LocalizationLookupTable.h"
#include "foundation/Singletons.h"

#include <memory>
#include <string>
#include <string_view>

namespace engine {
class Font;
}

namespace QuorBrindlex {

NAMED_ENUM(FontType, TitleFont, TextFont1, TextFont2)

/// The texts and fonts of the interface in the player's language. They are loaded before the first screen shows.
class TextManager : public DontDestroySingloten<TextManager> {
public:
    Task<> LoadAssetAsync();
    static Task<> LoadTextsAsync();
    static Task<> LoadFontsAsync();

    /// Variables such as {PlayerName} hold their present values. A missing key gives nothing.
    static std::string GetParsedTextByKey(std::string_view key);
    static const std::string& GetRawTextByKey(std::string_view key);
    /// For texts from elsewhere.
    static std::string GetParsedText(const std::string& text) { return LocalizationLookupTable::ParseRawText(text); }

    static const std::shared_ptr<engine::Font>& GetFont(FontType fontType);
    /// The same in every language.
    static const std::shared_ptr<engine::Font>& GetGeneralFont(FontType fontType);

    /// Texts and fonts follow with the restart that the settings page asks for.
    static void ChangeLanguageSetting(Language language);

private:
    DATA(TextManager)
};

} // namespace QuorBrindlex
