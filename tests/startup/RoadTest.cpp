#include "tests/FullDisk.h"
#include "tests/GameTest.h"
#include "tests/SaveFile.h"

#include "core/player/PlayerData.h"
#include "editor/core/CharterHelper.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Scenes.h"
#include "engine/task/Watch.h"
#include "engine/ui/Button.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"
#include "ui/IngameNotifyMenu.h"

#include <optional>

using namespace QuorBrindlex;

namespace {

/// The way that every player takes through the game.
class RoadTest : public GameTest {
protected:
    void PassUntilScene(const std::string& name) {
        PassUntil(name, [&] { return engine::Scenes::CurrentName() == name; });
        Pass(3s);
    }

    /// To what the machine explains on a first visit, line by line.
    void Listen(int lines) {
        for (int i = 0; i < lines; ++i, Pass(4s)) TapAt({960, 300});
    }

    /// Dialogs take no answer while they open.
    void Answer(const std::string& button) {
        Pass(1s);
        Tap(button);
    }
    /// What the machine asks of a new player, with some second thoughts.
    void Register() {
        Tap("LanguageSetUp/JapaneseButton");
        Answer("DoubleChoiceMenu/DenyButton");
        Tap("LanguageSetUp/EnglishButton");
        Answer("DoubleChoiceMenu/ConfirmButton");

        Tap("PrivacySetUp/ShowPrivacyPolicyButton");
        Answer("TextReaderManager/ExitButton");
        Tap("PrivacySetUp/RejectButton");
        Answer("NoticeMenu/OkButton");
        Tap("PrivacySetUp/ConfirmButton");
        Answer("DoubleChoiceMenu/DenyButton");
        Tap("PrivacySetUp/ConfirmButton");
        Answer("DoubleChoiceMenu/ConfirmButton");

        Tap("NameSetUp/NameInput");
        Write("Tolu");
        Tap("NameSetUp/ConfirmButton");
        Answer("NoticeMenu/OkButton"); // that one is taken
        Tap("NameSetUp/NameInput");
        for (int i = 0; i < 4; ++i) Strike(engine::Key::Backspace);
        Write("Anwen");
        Tap("NameSetUp/ConfirmButton");
        Answer("DoubleChoiceMenu/ConfirmButton");

        const auto start = engine::ObjectLoop::FindByPath("SystemErrorSetUp/StartButton")->Get<engine::Button>();
        PassUntil("the terminal", [&] { return start->Object().IsActive(); });
        int taps = 0;
        for (Pass(1s); start->Object().Scale().y == 0; Pass(600ms), ++taps) TapAt({960, 700});
        EXPECT_EQ(taps, 17);
        Tap("SystemErrorSetUp/StartButton");
    }

    RoadTest() {
        FramesPerSecond = 20;
        Load(SceneNames::Preload);
    }

    /// From the first start to the tutorial, then through packs and songs to a result, and back to the title.
    void Walk(const char* picture = nullptr);
};

void RoadTest::Walk(const char* picture) {
    PassUntilScene(SceneNames::StartMenu);
    Tap("Title/EnterButton");
    Register();
    PassUntilScene(SceneNames::Stage);
    EXPECT_EQ(PlayerData::Name(), "Anwen");
    EXPECT_EQ(PreStageDataHolder::Current().ChartNameString, "tutorial");

    Load(SceneNames::StartMenu);
    Tap("Title/EnterButton");
    PassUntilScene(SceneNames::CollectionMenu);
    Listen(7);
    Tap("SongPackMenu/EnterButton");
    PassUntilScene(SceneNames::SelectionMenu);
    Listen(2);
    Tap("HexagonButton");
    Pass(1s);
    CharterHelper::UseAutoHit = true;
    Tap("PlaySongButton");
    PassUntilScene(SceneNames::Stage);
    Pass(100s); // the song is longer than anybody waits
    PassUntilScene(SceneNames::EndScreen);
    Pass(12s);
    Listen(10);
    EXPECT_TRUE(PlayerData::UserFinishedTutorial());
    if (picture) Screenshot(picture);
    EXPECT_GT(PlayerData::GetPlayerRating(), 0);
    Tap("ReturnButton");
    PassUntilScene(SceneNames::SelectionMenu);
    Tap("LeftSideMenu/ReturnButton");
    PassUntilScene(SceneNames::CollectionMenu);
    Tap("LeftSideMenu/ReturnButton");
    PassUntilScene(SceneNames::StartMenu);
}

TEST_F(RoadTest, ANewPlayerComesToTheFirstResultAndBack) { Walk("road-result"); }

TEST_F(RoadTest, AFullDiskClosesNoPartOfTheWayAndIsToldAgainAfterEachSong) {
    AllowErrors("can't be written");
    int notices = 0;
    std::optional<FullDisk> disk(std::in_place);
    const auto watch =
        engine::WatchChanges(IngameNotifyMenu::Instance, [] { return IsShown("IngameNotifyMenu"); }, [&](bool shown) { notices += shown; });
    Walk();
    EXPECT_EQ(notices, 2); // at the start, and when there was a result to lose
    disk.reset();
    SaveManager::WriteSaveToDisk();
    EXPECT_EQ(ReadSaveFile().GetValue<std::string>("PlayerData-Name", ""), "Anwen");
}

} // namespace
