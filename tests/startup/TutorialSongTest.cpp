#include "tests/stage/StageGameTest.h"

#include "chart/StoryBoardElements.h"
#include "engine/ui/Canvas.h"
#include "stage/PreStageData.h"
#include "stage/SpecialSongAccessor.h"

using namespace QuorBrindlex;

// In frames of 250 ms too: nobody may lose sight of it before the first bars have come, or have it in the way of the others.
TEST_F(StageGameTest, AHandShowsWhereTheTutorialsFirstBarsAreTouched) {
    LoadTitle();
    engine::Start(
        PreStageDataHolder::SetDataAsync(SpecialSongAccessor::GetTutorialPreStageData(SceneNames::StartMenu, SceneNames::StartMenu)));
    Load(SceneNames::Stage);
    AwaitStart();
    const auto hand = StoryBoardMainManager::Instance->GetElement<StoryBoardImageController>("hand");
    const auto expectTouch = [&](NotePosition trail) {
        EXPECT_GT(hand->GetColor().A, 0.9f);
        const glm::vec2 finger =
            hand->Object().FindAbove<engine::Canvas>()->ToScreen(hand->Object().PointToWorld({0, 0, 0})); // it turns about its tip
        EXPECT_LT(glm::distance(finger, PlaceOf(trail)), 50);
    };
    FramesPerSecond = 4;
    SongTo(7000);
    expectTouch(NotePosition::RightCenter);
    SongTo(9500);
    expectTouch(NotePosition::RightCenter);
    SongTo(10600);
    expectTouch(NotePosition::LeftCenter);
    SongTo(11600);
    EXPECT_EQ(hand->GetColor().A, 0);
}
