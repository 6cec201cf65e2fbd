#include "tests/GameTest.h"

#include "core/player/PlayerData.h"
#include "editor/core/CharterHelper.h"
#include "engine/scene/Scenes.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"

using namespace QuorBrindlex;

namespace {

/// The way that every player takes through the game.
class RoadTest : public GameTest {
protected:
    void PassUntilScene(const std::string& name) {
        PassUntil(name, [&] { return engine::Scenes::CurrentName() == name; });
        Pass(3s);
    }
};

TEST_F(RoadTest, TheFirstStartLeadsToTheTutorialTheNextOneThroughPacksAndSongsToTheStage) {
    FramesPerSecond = 20;
    Load(SceneNames::Preload);
    PassUntilScene(SceneNames::StartMenu);
    Tap("Title/StartButton");
    for (const char* name : {"Tolu", "Anwen"}) { // the first one is taken
        Pass(1s);
        Tap("AskForStringInputMenu/Field");
        for (int i = 0; i < 8; ++i) Strike(engine::Key::Backspace);
        Write(name);
        Tap("AskForStringInputMenu/EnterButton");
        Pass(1s);
        Tap(name == std::string("Tolu") ? "NoticeMenu/OkButton" : "DoubleChoiceMenu/ConfirmButton");
    }
    PassUntilScene(SceneNames::Stage);
    EXPECT_EQ(PlayerData::Name(), "Anwen");
    EXPECT_EQ(PreStageDataHolder::Current().ChartNameString, "tutorial");

    PlayerData::SetUserFinishedTutorial(true);
    Load(SceneNames::StartMenu);
    Pass(2s);
    Tap("Title/StartButton");
    PassUntilScene(SceneNames::CollectionMenu);
    Tap("SongPackMenu/EnterButton");
    PassUntilScene(SceneNames::SelectionMenu);
    Tap("HexagonButton");
    Pass(1s);
    CharterHelper::UseAutoHit = true;
    Tap("PlaySongButton");
    PassUntilScene(SceneNames::Stage);
    Pass(100s); // the song is longer than anybody waits
    PassUntilScene(SceneNames::EndScreen);
    Pass(12s);
    Screenshot("road-result");
    EXPECT_GT(PlayerData::GetPlayerRating(), 0);
    Tap("ReturnButton");
    PassUntilScene(SceneNames::SelectionMenu);
    Tap("LeftSideMenu/ReturnButton");
    PassUntilScene(SceneNames::CollectionMenu);
    Tap("LeftSideMenu/ReturnButton");
    PassUntilScene(SceneNames::StartMenu);
}

} // namespace
