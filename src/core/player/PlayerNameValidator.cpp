/*
 * Judges a name typed for the player and builds the text to show about it. `ValidateName` returns
 * a verdict with a message, and both fit straight into `GetDisplayMessage`, which turns them into
 * an error or a question to confirm. A message doesn't mean refusal: a valid name can carry a
 * remark.
 */
#include "core/player/PlayerNameValidator.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerProgressInformation.h"
#include "engine/base/Format.h"
#include "engine/base/Text.h"
#include "engine/text/TextTag.h"

namespace QuorBrindlex {

std::pair<bool, std::string> PlayerNameValidator::ValidateName(const std::string& name) {
    using Names = CharacterNamesAccessor;
    bool valid = true;
    std::string message;
    // A later refusal overwrites the message of an earlier one, so a name of spaces alone leaves
    // the first three checks with the text for a space at the end.
    const auto refuse = [&](bool when, const char* key) {
        if (!when) return false;
        valid = false;
        message = TextManager::GetParsedTextByKey(key);
        return true;
    };
    refuse(engine::IsBlank(name), "setup_name_empty_error");
    refuse(name.starts_with(' '), "setup_name_empty_start_error");
    refuse(name.ends_with(' '), "setup_name_empty_end_error");
    // `IsCharacterName` doesn't lower the name it is given, so mixed case is only caught because
    // it is lowered here.
    const std::string lower = engine::ToLower(name);
    // The people of the story keep their names.
    if (!refuse(Names::IsCharacterName(Names::CharacterEnum::Vask, lower), "setup_name_vask_error") &&
        !refuse(Names::IsCharacterName(Names::CharacterEnum::Tolu, lower), "setup_name_tolu_error") &&
        !refuse(Names::IsCharacterName(Names::CharacterEnum::Brea, lower), "setup_name_dusq_error"))
        // The names of games are welcome, and the text table has a word for some.
        if (const std::string& remark = TextManager::GetRawTextByKey("setup_name_" + lower + "_message"); !remark.empty())
            message = TextManager::GetParsedText(remark);
    return {valid, message};
}

std::string PlayerNameValidator::GetDisplayMessage(bool validated, const std::string& currentName, const std::string& message) {
    if (!validated) return message;
    return engine::FormatText(TextManager::GetParsedTextByKey("setup_name_confirm_text"), engine::WithoutTagMeaning(currentName)) + "\n\n" +
           message;
}

} // namespace QuorBrindlex
