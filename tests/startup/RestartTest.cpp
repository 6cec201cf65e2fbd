/*
 * Runs the game from its Preload scene through three unusual starts: with the data folder already
 * locked, with a file in place of the save folder, and again after a complete restart. Each test
 * prepares the disk or the running game first, then passes frames until a scene or notice appears
 * and checks what is shown, saved or still alive.
 */
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/base/File.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "startup/DontdestroyOnLoadAccessor.h"
#include "ui/LoadingScreen.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

using namespace QuorBrindlex;

namespace {

class RestartTest : public GameTest {
protected:
    void PassUntilTitle() {
        PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu && !engine::Scenes::IsChanging(); });
    }
};

} // namespace

TEST_F(RestartTest, ASecondGameSaysSoAndEndsAndLeavesTheSaveAlone) {
    // flock ties the lock to this open file, not to the process, so the test can play the first
    // game itself: locking the folder through another open is refused until this one is closed.
    const int first = open(engine::Folders::Data().c_str(), O_RDONLY | O_DIRECTORY);
    ASSERT_EQ(flock(first, LOCK_EX | LOCK_NB), 0);
    engine::WriteFileSafely(SaveManager::SaveFilePath(), "what the first game is writing");
    Load(SceneNames::Preload);
    PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
    Pass(1s);
    Screenshot("second-game");
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "The game is already running. Close it before you start it again.");
    Tap("NoticeMenu/OkButton");
    PassUntil("the end", engine::App::HasEnded);
    EXPECT_EQ(engine::ReadFile(SaveManager::SaveFilePath()), "what the first game is writing");
    EXPECT_EQ(std::distance(std::filesystem::directory_iterator(SaveManager::GeneralSaveDirectory()), {}), 1);
    close(first);
}

TEST_F(RestartTest, WithoutAUsableFolderTheGameSaysSoAndCanBePlayed) {
    AllowErrors("can't be written");
    // A plain file at this path keeps anything from being created beneath it.
    engine::WriteFileSafely(SaveManager::GeneralSaveDirectory(), "a file stands where the folder should be");
    Load(SceneNames::Preload);
    PassUntilTitle();
    Pass(2s);
    Screenshot("nothing-is-saved");
    EXPECT_TRUE(IsShown("IngameNotifyMenu"));
    // The apostrophe here is the typographic one, unlike the straight one in the allowed error,
    // and the comparison is exact.
    EXPECT_TRUE(TextOf("IngameNotifyMenu/HintText").contains("can’t write to its folder"));
    PlayerData::SetHasCompletedSetUp(true);
    Tap("Title/EnterButton");
    PassUntil("the packs", [] { return engine::Scenes::CurrentName() == SceneNames::CollectionMenu; });
}

TEST_F(RestartTest, ACompleteRestartBeginsAgainWithNewServicesAndTheSameSave) {
    Load(SceneNames::Preload);
    PassUntilTitle();
    Pass(2s);
    SaveManager::SaveValue("mark", 7, "Test");
    const auto audio = AudioManager::Instance;
    const auto services = DontdestroyOnLoadAccessor::Get().size();
    // The second round shows what piles up: one service left behind per restart would give
    // services + 1, then services + 2.
    for (int restart = 0; restart < 2; ++restart) {
        LoadingScreen::RestartGame();
        // The title is still the current scene when the restart is asked for, so waiting for it
        // alone could end too early.
        PassUntil("the restart", [] { return engine::Scenes::CurrentName() == SceneNames::CompleteRestart; });
        PassUntilTitle();
        Pass(2s);
        EXPECT_FALSE(audio);
        EXPECT_TRUE(AudioManager::Instance);
        EXPECT_FALSE(DontdestroyOnLoadAccessor::Instance);
        EXPECT_EQ(DontdestroyOnLoadAccessor::Get().size(), services);
        // The fallback is 0, so a 7 can only be the saved value.
        EXPECT_EQ(SaveManager::LoadValue("mark", 0, "Test"), 7);
    }
    PlayerData::SetHasCompletedSetUp(true);
    Tap("Title/EnterButton");
    PassUntil("the packs", [] { return engine::Scenes::CurrentName() == SceneNames::CollectionMenu; });
}
