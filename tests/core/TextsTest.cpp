/*
 * Tests the texts of the game: reading the tables, filling in variables, judging player names and
 * loading legal documents. The fixture waits for texts and fonts before a test begins. The
 * language is a player setting that is read when a text is asked for, so a test can switch it and
 * ask the same table again.
 */
#include "core/localization/TermsAndConditionAccessor.h"
#include "core/localization/TextManager.h"
#include "core/localization/TextTag.h"
#include "core/player/PlayerData.h"
#include "core/player/PlayerNameValidator.h"
#include "core/settings/PlayerSettingManager.h"
#include "tests/engine/ui/InterfaceTest.h"

using namespace QuorBrindlex;

namespace {

/// The texts of the game and how they follow the player.
class TextsTest : public InterfaceTest {
protected:
    TextsTest() {
        // Both loads are started before the wait, so neither has to finish before the other
        // begins.
        auto texts = TextManager::LoadTextsAsync();
        auto fonts = TextManager::LoadFontsAsync();
        PassUntil("the texts", [&] { return texts.IsDone() && fonts.IsDone(); });
        texts.Take();
        fonts.Take();
    }
    static void Speak(Language language) { PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, language); }
};

} // namespace

TEST_F(TextsTest, ATableReadsWhatSpreadsheetsWriteAndEnglishStandsIn) {
    // The byte order mark stands in an ordinary literal because a raw one would not read the
    // escapes; it must not become part of the first key. The rest tries short rows, empty cells,
    // quoted commas, quotes and line breaks, a blank line and a repeated key.
    const LocalizationLookupTable table("\xEF\xBB\xBF"
                                        R"(plain,English,繁,简,日
only,English
empty,English,,,
quoted,"a, ""b""
c"
breaks,one\ntwo\tthree

twice,first
twice,second)");
    // English stands in for a cell that is absent or empty, the later of two equal keys wins, and
    // an unknown key gives an empty text.
    const struct {
        const char *Key, *English, *Japanese;
    } cases[] = {{"plain", "English", "日"},
                 {"only", "English", "English"},
                 {"empty", "English", "English"},
                 {"quoted", "a, \"b\"\nc", "a, \"b\"\nc"},
                 {"breaks", "one\ntwo\tthree", "one\ntwo\tthree"},
                 {"twice", "second", "second"},
                 {"missing", "", ""}};
    for (const auto& [key, english, japanese] : cases) {
        SCOPED_TRACE(key);
        Speak(Language::English);
        EXPECT_EQ(table.GetRawTextByKey(key), english);
        Speak(Language::Japanese);
        EXPECT_EQ(table.GetRawTextByKey(key), japanese);
    }
    // Japanese is still set from the loop. The row "only" ends before that column, while "empty"
    // has the cell with nothing in it.
    EXPECT_FALSE(table.HasKey("only"));
    EXPECT_TRUE(table.HasKey("empty"));
    // Five texts after the key are one more than the four languages have columns for.
    EXPECT_THROW(LocalizationLookupTable("key,1,2,3,4,5"), engine::ContentError);
}

TEST_F(TextsTest, VariablesShowTheirValuesAndUnknownOnesStayAsWritten) {
    PlayerData::SetMemoryKey(12);
    PlayerData::SetName("");
    // Names of variables ignore case. Unknown names, a variable without a value and single braces
    // all stay in the text as they are.
    EXPECT_EQ(TextManager::GetParsedText("{MemoryKey}/{memorykey} {nobody} {PlayerName} } {open"), "12/12 {nobody} {PlayerName} } {open");
    PlayerData::SetName("<b>A</b>");
    EXPECT_NE(TextManager::GetParsedText("{PlayerName}"), "<b>A</b>"); // a label would read tags
}

TEST_F(TextsTest, ATaggedLabelFollowsTheValuesInItsText) {
    PlayerData::SetMemoryKey(3);
    Build(R"({ "name": "Keys", "rect": {}, "Label": {}, "TextTag": { "Key": "LoadingScreen_WelcomeBackUserAnimation_Text" } })");
    // The name changes after the label was built, so one frame has to be enough for the label to
    // show it without being built again.
    PlayerData::SetName("Anwen");
    Frame();
    EXPECT_TRUE(Get<engine::Label>("Keys").PlainText().contains("Anwen"));
}

TEST_F(TextsTest, NamesAreJudgedByTheirBlanksAndTheirOwners) {
    // A name of blanks only gets the message about its end, so the end is judged before the start.
    // The last row shows that a valid name can carry a message too.
    const struct {
        const char* Name;
        bool IsValid;
        const char* Message;
    } cases[] = {{"Anwen of the North", true, ""},
                 {"", false, "setup_name_empty_error"},
                 {"  ", false, "setup_name_empty_end_error"},
                 {" a", false, "setup_name_empty_start_error"},
                 {"VASK", false, "setup_name_vask_error"},
                 {"トル", false, "setup_name_tolu_error"},
                 {"brea", false, "setup_name_dusq_error"},
                 {"QuorBrindlex", true, "setup_name_quorbrindlex_message"}};
    for (const auto& [name, isValid, message] : cases) {
        SCOPED_TRACE(name);
        const std::string expected = TextManager::GetRawTextByKey(message);
        // A key missing from the table would give an empty text, which could hide a wrong message
        // below. Only the rows without a key may expect nothing.
        EXPECT_EQ(expected.empty(), *message == 0);
        EXPECT_EQ(PlayerNameValidator::ValidateName(name), std::pair(isValid, expected));
    }
}

TEST_F(TextsTest, LegalTextsAreThereInEveryLanguage) {
    for (const Language language : {Language::English, Language::Japanese, Language::ChineseSimplified, Language::ChineseTraditional}) {
        Speak(language);
        // The three loaders share one signature, so they can stand in one list; with four
        // languages this loads twelve documents.
        for (const auto load : {TermsAndConditionAccessor::LoadTermsAndConditionsAsync, TermsAndConditionAccessor::LoadPrivacyPolicyAsync,
                                TermsAndConditionAccessor::LoadLicenseAsync}) {
            auto document = load();
            PassUntil("the document", [&] { return document.IsDone(); });
            const auto [title, content] = document.Take();
            EXPECT_FALSE(title.empty() || content.empty());
        }
    }
}
