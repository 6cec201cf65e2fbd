#include "tests/GameTest.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/Label.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"
#include "menus/settings/ProfilePictureSelectionMenu.h"

using namespace QuorBrindlex;
using Option = PlayerSettingOption;

namespace {

class SettingsTest : public GameTest {
protected:
    void Open(std::string_view page) {
        FramesPerSecond = 10;
        Load(SceneNames::Preload);
        PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
        Pass(2s);
        FramesPerSecond = 60;
        PlayerSettingGeneralUIManager::Instance->Show(page);
        Pass(1s);
    }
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
    for (int i = 0; i < 12; ++i) Tap("MusicVolume/LeftMostSelector");
    EXPECT_GT(Stored<float>(Option::MusicVolume), 0); // silent, but never off
    EXPECT_EQ(engine::ObjectLoop::FindByPath("MusicVolume/Value")->Get<engine::Label>()->PlainText(), "0.0");

    for (int i = 0; i < 12; ++i) Tap("NoteSpeed/RightMostSelector");
    EXPECT_EQ(Stored<float>(Option::NoteSpeed), 10);

    Tap("LeaveSettingsButton");
    Pass(1s);
    EXPECT_FALSE(CommonMenu::IsShowing());
}

TEST_F(SettingsTest, AnotherLanguageAsksFirstAndBeginsAgain) {
    Open(PlayerSettingGeneralUIManager::OtherSettingMenuKey);
    Screenshot("settings-other");
    auto& languages = *engine::ObjectLoop::FindByPath("LanguageDropdown")->Get<engine::DropDown>();
    languages.SetValue(3);
    Pass(1s);
    Tap("DoubleChoiceMenu/DenyButton");
    Pass(1s);
    EXPECT_EQ(languages.Value(), 0);
    languages.SetValue(3);
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the restart", [] { return engine::Scenes::CurrentName() == SceneNames::CompleteRestart; });
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    Pass(2s);
    EXPECT_EQ(PlayerSettingManager::CurrentLanguage(), Language::Japanese);
    PlayerSettingGeneralUIManager::Instance->Show(PlayerSettingGeneralUIManager::StageMenuKey);
    Pass(1s);
    Screenshot("settings-japanese");
}

TEST_F(SettingsTest, AnotherPictureIsChosenAfterAQuestion) {
    Open(PlayerSettingGeneralUIManager::StageMenuKey);
    Tap("LeaveSettingsButton");
    Pass(1s);
    engine::Start(IProfilePictureSelectionMenu::Instance->DisplayAsync(0.2f, true));
    Pass(1s);
    Screenshot("settings-pictures");
    const std::string before = Stored<std::string>(Option::ProfilePictureUUID);
    const auto& pictures = ProfilePictureResourceManager::Instance->GetProfilePictureCollections().front()->GetProfilePictures();
    const auto other = std::ranges::find_if(pictures, [&](const auto& picture) { return picture->IsUnlocked() && picture->GetUUID() != before; });
    ASSERT_NE(other, pictures.end());
    Tap((*other)->GetUUID());
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    EXPECT_EQ(Stored<std::string>(Option::ProfilePictureUUID), (*other)->GetUUID());
    Tap("LeavePicturesButton");
    Pass(1s);
    EXPECT_FALSE(CommonMenu::IsShowing());
}

} // namespace
