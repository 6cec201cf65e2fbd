/*
 * Works the pages of the settings over the title screen and checks that changes reach the stored
 * values, the labels and, for the language, the whole game after a restart. Open brings up the
 * title, without which there is no settings menu to show, and then one page chosen by its key;
 * Stored reads a setting back past the screen. The tests cover the bounds of numbers, damaged
 * saves, sounds, colours, the clock, the player's name, the language and the profile picture.
 * Where a change is put to the player as a question, they answer it before they look at the
 * result.
 */
#include "tests/GameTest.h"

#include "core/audio/StageSFXSources.h"
#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/graphics/ParticleSystem.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/Label.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"
#include "menus/settings/ProfilePictureSelectionMenu.h"
#include "stage/PreStageData.h"

#include <limits>

using namespace QuorBrindlex;
using Option = PlayerSettingOption;

namespace {

class SettingsTest : public GameTest {
protected:
    // The title runs at 10 frames per second because nothing in it is tested, and the rate goes up
    // before the page is shown. Settings that a test wants to be read at the start must be stored
    // before this call.
    void Open(std::string_view page) {
        FramesPerSecond = 10;
        LoadTitle();
        Pass(2s);
        FramesPerSecond = 60;
        PlayerSettingGeneralUIManager::Instance->Show(page);
        Pass(1s);
    }
    // T is the type in which the setting is read: float for a volume, int for an index, Color for
    // a colour.
    template <class T>
    static T Stored(Option option) {
        return PlayerSettingManager::GetPlayerSettingValue<T>(option);
    }
};

TEST_F(SettingsTest, EveryChangeIsStoredAtOnceAndStaysWithinItsBounds) {
    Open(PlayerSettingGeneralUIManager::StageMenuKey);
    Screenshot("settings-stage");
    EXPECT_TRUE(CommonMenu::IsShowing());
    const float before = Stored<float>(Option::MusicVolume);
    Tap("MusicVolume/LeftMostSelector");
    EXPECT_FLOAT_EQ(Stored<float>(Option::MusicVolume), before - 0.1f);
    // Twelve more steps of 0.1 make 1.2, enough to run into the lower end from any volume up to 1.
    for (int i = 0; i < 12; ++i) Tap("MusicVolume/LeftMostSelector");
    EXPECT_GT(Stored<float>(Option::MusicVolume), 0); // silent, but never off
    EXPECT_EQ(engine::ObjectLoop::FindByPath("MusicVolume/Value")->Get<engine::Label>()->PlainText(), "0.0");

    for (int i = 0; i < 12; ++i) Tap("NoteSpeed/RightMostSelector");
    // The twelve big steps end exactly on 10, the upper bound, and do not carry the stored speed
    // past it.
    EXPECT_EQ(Stored<float>(Option::NoteSpeed), 10);

    Tap("LeaveSettingsButton");
    Pass(1s);
    EXPECT_FALSE(CommonMenu::IsShowing());
}

TEST_F(SettingsTest, NumbersOfADamagedSaveAreBroughtBackIntoTheirBounds) {
    // The largest int stands for a damaged number. Adding to it anywhere would overflow, so it
    // also tests arithmetic that is done before a bound is applied.
    constexpr int huge = std::numeric_limits<int>::max();
    PlayerData::SetUserLogInTime(huge);
    for (const Option option : {Option::Framerate, Option::TouchRegionSizeIndex, Option::SwipeSensitivityIndex})
        PlayerSettingManager::SetPlayerSetting(option, huge);
    Open(PlayerSettingGeneralUIManager::StageMenuKey);
    // The count of logins stays where it is, as an int cannot go higher. The three settings come
    // back to their own upper ends instead: 120, 2 and 2.
    EXPECT_EQ(PlayerData::UserLogInTime(), huge);
    EXPECT_EQ(Stored<int>(Option::Framerate), 120);
    EXPECT_EQ(Stored<int>(Option::TouchRegionSizeIndex), 2);
    EXPECT_EQ(Stored<int>(Option::SwipeSensitivityIndex), 2);
}

TEST_F(SettingsTest, ColoursAndHitSoundsAreSetOneByOneAndAllAtOnce) {
    Open(PlayerSettingGeneralUIManager::StageMenuKey);
    const auto scrollTo = [](const std::string& row) {
        const auto rows = engine::ObjectLoop::FindByPath("StagePage/Rows");
        // Moves the rows up by the depth of the wanted one, less 200: a row at -900 puts them at
        // 900 - 200 = 700. Rows far down the page could not be tapped otherwise.
        rows->GetRect()->SetAnchoredPosition({0, -rows->FindByPath(row)->Position().y - 200});
    };
    scrollTo("ShortNoteSFX");
    Pass(500ms);
    Screenshot("settings-hit-sounds");
    const auto soundOf = [](Option option) { return Stored<StageSFXSources::SoundEffectType>(option); };
    Tap("ShortNoteSFX/LeftSelector");
    EXPECT_EQ(soundOf(Option::ShortNoteSFX), StageSFXSources::SoundEffectType::Chime);
    Tap("ShortNoteSFX/LeftSelector"); // goes round
    EXPECT_EQ(soundOf(Option::ShortNoteSFX), StageSFXSources::SoundEffectType::None);
    // The sound stands on None by now, so finding Chime1 afterwards proves that the reset has set
    // it.
    scrollTo("SoundSetting");
    Tap("SoundSetting/Reset");
    Pass(500ms);
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(500ms);
    EXPECT_EQ(soundOf(Option::ShortNoteSFX), StageSFXSources::SoundEffectType::Chime1);

    scrollTo("ColorSetting");
    Pass(500ms);
    Screenshot("settings-colours");
    // One step takes 0.1 from a single channel and leaves the others at 1.
    Tap("ShortNoteColor/Red/LeftSelector");
    EXPECT_EQ(Stored<Color>(Option::ShortNoteColor), (Color{0.9f, 1, 1, 1}));
    Pass(100ms);
    EXPECT_EQ(Stored<Color>(Option::LongNoteColor), (Color{0.9f, 1, 1, 1})); // they are one colour
    // The preset is confirmed first and then sets several colours in one go, the red changed above
    // among them.
    Tap("ColorSetting/Default2");
    Pass(500ms);
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(500ms);
    EXPECT_EQ(Stored<Color>(Option::ShortNoteColor), (Color{1, 1, 1, 1}));
    EXPECT_EQ(Stored<Color>(Option::ClongNoteColor), (Color{1, 1, 0.5f, 1}));
    EXPECT_EQ(engine::ObjectLoop::FindByPath("CatchNoteColor/Blue/ValueText")->Get<engine::Label>()->PlainText(), "5");
}

TEST_F(SettingsTest, TheClockIsShiftedByTheCalendarAndFollowsTheDeviceAgain) {
    Open(PlayerSettingGeneralUIManager::OtherSettingMenuKey);
    const auto text = [](const char* row) {
        return engine::ObjectLoop::FindByPath(std::string(row) + "/Value")->Get<engine::Label>()->PlainText();
    };
    const auto rows = engine::ObjectLoop::FindByPath("OtherPage/Rows");
    rows->GetRect()->SetAnchoredPosition({0, 10000}); // the scroll view brings it back to its end
    Pass(1s);
    Screenshot("settings-clock");
    EXPECT_EQ(text("YearRow"), "2024");
    EXPECT_EQ(text("HourRow"), "10-am");
    // The big step goes back ten years, to 2014, and fourteen days after the 17th make it 31 May.
    // April has no 31st, so the step to the month before must end on the 30th.
    Tap("YearRow/LeftMostSelector");
    for (int i = 0; i < 14; ++i) Tap("DayRow/RightSelector");
    Tap("MonthRow/LeftSelector"); // from 31 May
    Pass(100ms);
    EXPECT_EQ(text("YearRow") + text("MonthRow") + text("DayRow"), "20140430");
    // Fourteen hours after 10 in the morning is midnight, so the day moves on as well: from 30
    // April to the 1st, at 12-am.
    for (int i = 0; i < 14; ++i) Tap("HourRow/RightSelector");
    Pass(100ms);
    EXPECT_EQ(text("DayRow") + text("HourRow"), "0112-am");
    // The shift is dropped and the date of the device is back. The button then has nothing left to
    // do and can't be used.
    Tap("SyncModeButton");
    Pass(100ms);
    EXPECT_EQ(text("YearRow") + text("MonthRow") + text("DayRow"), "20240517");
    EXPECT_FALSE(engine::ObjectLoop::FindByPath("SyncModeButton")->Get<engine::Button>()->IsInteractable());
}

TEST_F(SettingsTest, PlayersSeeHowFarTheyAreAndTheCoreMemoryOnceTheyKnowTheEnding) {
    Open(PlayerSettingGeneralUIManager::PlayerInfoMenuKey);
    // The name holds a "<", which must appear in the label as typed and not be taken for the start
    // of a tag.
    PlayerData::SetName("Anwen <3");
    EXPECT_FALSE(engine::ObjectLoop::FindByPath("CoreMemoryPageButton")->IsActive());
    Tap("LeaveSettingsButton");
    Pass(1s);
    PlayerData::AddToPlayerStatusStringPool(PlayerStoryProgress::MainStoryVersion1Ending1FinishedKey);
    // The page is closed and shown again after the ending has been recorded, so that it is set up
    // with the new state.
    PlayerSettingGeneralUIManager::Instance->Show(PlayerSettingGeneralUIManager::PlayerInfoMenuKey);
    Pass(1s);
    Screenshot("settings-player");
    const auto text = [](const char* path) { return engine::ObjectLoop::FindByPath(path)->Get<engine::Label>()->PlainText(); };
    EXPECT_EQ(text("PlayerInfoPage/Name"), "Anwen <3");
    // The number of charts behind the slash is left out, so that the test does not depend on how
    // many there are.
    EXPECT_EQ(text("FullComboChartsDisplay/CountText").substr(0, 4), "000/");

    // The answer is the path of the button that ends the attempt: the notice's for a refused name,
    // the question's for an accepted one. A name that gets the wrong reply fails at that tap.
    const auto rename = [&](const char* name, const char* answer) {
        Tap("SetPlayerNameButton");
        Pass(1s);
        Tap("AskForStringInputMenu/Field");
        // Nine strokes empty the field, since the name before, "Anwen <3", has eight characters.
        for (int i = 0; i < 9; ++i) Strike(engine::Key::Backspace);
        Write(name);
        Tap("AskForStringInputMenu/EnterButton");
        Pass(1s);
        Tap(answer);
        Pass(1s);
        return text("PlayerInfoPage/Name");
    };
    // The space at the end makes this name unfit; a space in the middle, as in the next one, is
    // allowed.
    EXPECT_EQ(rename("Brea ", "NoticeMenu/OkButton"), "Anwen <3");
    EXPECT_EQ(rename("Anwen II", "DoubleChoiceMenu/ConfirmButton"), "Anwen II");

    Tap("CoreMemoryPageButton");
    Pass(1s);
    Screenshot("settings-core-memory");
    // The entries count from 0, so 2 is the third one, "hard", which the credits must then be
    // played with.
    engine::ObjectLoop::FindByPath("CreditDifficultyDropDown")->Get<engine::DropDown>()->SetValue(2);
    Tap("EnterCreditButton");
    PassUntil("the credits", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    EXPECT_EQ(PreStageDataHolder::Current().ChartNameString, "hard");
    EXPECT_EQ(PreStageDataHolder::Current().ReturnToScene, SceneNames::StartMenu);
}

TEST_F(SettingsTest, AnotherLanguageAsksFirstAndBeginsAgain) {
    Open(PlayerSettingGeneralUIManager::StageMenuKey);
    // The label is looked up anew at each call, because the restart replaces the screen and its
    // objects.
    const auto caption = [] { return engine::ObjectLoop::FindByPath("NoteSpeed/Caption")->Get<engine::Label>()->PlainText(); };
    const std::string english = caption();
    PlayerSettingGeneralUIManager::Instance->Show(PlayerSettingGeneralUIManager::OtherSettingMenuKey);
    Pass(1s);
    Screenshot("settings-other");
    // This reference belongs to the screen as it is now and must not be used after the restart
    // below.
    auto& languages = *engine::ObjectLoop::FindByPath("LanguageDropdown")->Get<engine::DropDown>();
    languages.SetValue(3);
    Pass(1s);
    Tap("DoubleChoiceMenu/DenyButton");
    Pass(1s);
    // Denying has to put the list back to the old entry, or it would show a language that is not
    // in use.
    EXPECT_EQ(languages.Value(), 0);
    languages.SetValue(3);
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the restart", [] { return engine::Scenes::CurrentName() == SceneNames::CompleteRestart; });
    // The restart passes through a scene of its own, and the new language is checked only once the
    // title has followed it.
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    Pass(2s);
    EXPECT_EQ(PlayerSettingManager::CurrentLanguage(), Language::Japanese);
    PlayerSettingGeneralUIManager::Instance->Show(PlayerSettingGeneralUIManager::StageMenuKey);
    Pass(1s);
    Screenshot("settings-japanese");
    EXPECT_NE(caption(), english);
}

TEST_F(SettingsTest, AnotherPictureIsChosenAfterAQuestion) {
    Open(PlayerSettingGeneralUIManager::StageMenuKey);
    // The settings page was opened just for the title behind it, and is closed before the pictures
    // come up.
    Tap("LeaveSettingsButton");
    Pass(1s);
    engine::Start(IProfilePictureSelectionMenu::Instance->DisplayAsync(0.2f, true));
    Pass(1s);
    Screenshot("settings-pictures");
    const std::string before = Stored<std::string>(Option::ProfilePictureUUID);
    const auto& pictures = ProfilePictureResourceManager::Instance->GetProfilePictureCollections().front()->GetProfilePictures();
    // Picks a picture that is already the player's and isn't the current one, so that the question
    // is about the choice and not about a price.
    const auto other =
        std::ranges::find_if(pictures, [&](const auto& picture) { return picture->IsUnlocked() && picture->GetUUID() != before; });
    ASSERT_NE(other, pictures.end());
    // Each picture's object bears its UUID as name, which makes it a path to tap.
    Tap((*other)->GetUUID());
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    EXPECT_EQ(Stored<std::string>(Option::ProfilePictureUUID), (*other)->GetUUID());

    // The picture costs 30, so 35 keys are enough to buy it.
    PlayerData::SetMemoryKey(35);
    const auto sold = std::ranges::find_if(pictures, [](const auto& picture) { return picture->Price() == 30; });
    ASSERT_NE(sold, pictures.end());
    Tap((*sold)->GetUUID());
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    // Short enough that the burst of particles is still running, while the price has already gone.
    Pass(400ms);
    Screenshot("settings-picture-bought");
    EXPECT_TRUE(engine::ObjectLoop::FindByPath((*sold)->GetUUID() + "/UnlockParticle")->Get<engine::ParticleSystem>()->IsPlaying());
    EXPECT_FALSE(engine::ObjectLoop::FindByPath((*sold)->GetUUID() + "/PriceMark")->IsActive());
    Pass(1s);
    Tap("LeavePicturesButton");
    Pass(1s);
    EXPECT_FALSE(CommonMenu::IsShowing());
}

} // namespace
