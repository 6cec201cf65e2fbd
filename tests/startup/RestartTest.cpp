#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Scenes.h"
#include "startup/DontdestroyOnLoadAccessor.h"
#include "ui/LoadingScreen.h"

using namespace QuorBrindlex;

namespace {

class RestartTest : public GameTest {
protected:
    void PassUntilTitle() {
        PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu && !engine::Scenes::IsChanging(); });
    }
};

} // namespace

TEST_F(RestartTest, ACompleteRestartBeginsAgainWithNewServicesAndTheSameSave) {
    Load(SceneNames::Preload);
    PassUntilTitle();
    Pass(2s);
    SaveManager::SaveValue("mark", 7, "Test");
    const auto audio = AudioManager::Instance;
    const auto services = DontdestroyOnLoadAccessor::Get().size();
    for (int restart = 0; restart < 2; ++restart) {
        LoadingScreen::RestartGame();
        PassUntil("the restart", [] { return engine::Scenes::CurrentName() == SceneNames::CompleteRestart; });
        PassUntilTitle();
        Pass(2s);
        EXPECT_FALSE(audio);
        EXPECT_TRUE(AudioManager::Instance);
        EXPECT_FALSE(DontdestroyOnLoadAccessor::Instance);
        EXPECT_EQ(DontdestroyOnLoadAccessor::Get().size(), services);
        EXPECT_EQ(SaveManager::LoadValue("mark", 0, "Test"), 7);
    }
    PlayerData::SetHasCompletedSetUp(true);
    Tap("Title/EnterButton");
    PassUntil("the packs", [] { return engine::Scenes::CurrentName() == SceneNames::CollectionMenu; });
}
