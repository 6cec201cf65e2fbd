#include "core/player/PlayerData.h"
#include "engine/platform/HandheldCheck.h"
#include "engine/platform/Window.h"
#include "tests/GameTest.h"

using namespace engine;

namespace {

/// The screens in a player's hands, on phones and tablets of all shapes, in English: its texts are the longest.
class HandheldTest : public GameTest {
protected:
    void ExpectGood(const std::string& what) {
        for (const glm::ivec2 size : {glm::ivec2(1440, 1080), {1920, 1080}, {2160, 1080}, {2520, 1080}, {2400, 1080}}) {
            Window::SetSize(size);
            Pass(100ms);
            for (const std::string& fault : HandheldCheck::Now().Faults) ADD_FAILURE() << what << " at " << size.x << " x " << size.y << ": " << fault;
        }
    }
};

TEST_F(HandheldTest, MenusCanBeReadAndPressedOnEveryShape) {
    LoadTitle();
    QuorBrindlex::PlayerData::SetUserFinishedTutorial(true);
    ExpectGood("the title");
    for (const char* scene : {"SongPackMenu", "SelectionMenu"}) {
        Load(scene);
        Pass(3s);
        ExpectGood(scene);
    }
    TapStill("LeftSideMenu/ShowPlayerSettingButton");
    for (const char* page : {"StagePageButton", "CloudPageButton", "OtherPageButton", "PlayerInfoPageButton"}) {
        if (CanBeUsed(page)) TapStill(page);
        ExpectGood(page);
    }
}

} // namespace
