/*
 * Walks through the scene in which chart authors try out layouts, camera moves and effects, and
 * compares the text it copies with the live stage. The steps build on each other: the layout moved
 * at the start is pasted, kept as an asset and looked for again among the kept ones. The clipboard
 * and the trails' definition string are the two things most checks read.
 */
#include "tests/GameTest.h"

#include "core/catalogue/CameraEffectVariables.h"
#include "devtools/CharterAssets.h"
#include "engine/platform/Clipboard.h"
#include "engine/ui/Slider.h"
#include "stage/StageCameraPostProcessAccesser.h"
#include "stage/StageTrailsManager.h"

using namespace QuorBrindlex;
using engine::Clipboard;

TEST_F(GameTest, ChartAuthorsTakeLayoutsPlacesAndEffectsIntoTheirCharts) {
    LoadTitle();
    Load(SceneNames::ViewStagePosition);
    Pass(2s);

    Tap("ShowTrails");
    Pass(500ms);
    // Kept as the measure for the reset, and later as the valid part of a text that must be
    // refused.
    const std::string start = StageTrailsManager::GetCurrentTrailPositionDefinitionString();
    Tap("RightCenterButton");
    Tap("TrailPosition/Y_Input/RightMostSelector");
    Pass(100ms);
    Tap("CopyButton");
    const std::string moved = Clipboard::Text();
    EXPECT_NE(moved, start);
    // A layout has twelve fields with one space between neighbours, which makes eleven spaces.
    EXPECT_EQ(std::ranges::count(moved, ' '), 11);
    Tap("ResetAllTrailsButton");
    EXPECT_EQ(StageTrailsManager::GetCurrentTrailPositionDefinitionString(), start);
    const auto paste = [&](const std::string& text) {
        Tap("SetTrailPositionButton");
        Pass(1s);
        Tap("AskForStringInputMenu/Field");
        Write(text);
        Tap("AskForStringInputMenu/EnterButton");
        Pass(1s);
    };
    paste(moved);
    EXPECT_EQ(StageTrailsManager::GetCurrentTrailPositionDefinitionString(), moved);
    ExpectError("You did not enter a valid Stage Position Definition");
    // The field takes the twelve values alone. With "define StagePosition mine" in front the text
    // is refused, and the layout pasted before has to stay.
    paste("define StagePosition mine " + start);
    Tap("NoticeMenu/OkButton");
    Pass(1s);
    EXPECT_EQ(StageTrailsManager::GetCurrentTrailPositionDefinitionString(), moved);

    Tap("KeepButton");
    Pass(1s);
    Tap("NewDirectoryInput");
    // A folder's name with a path in it could lead out of the assets. After the refusal the layout
    // is still kept in "Default", the one folder found below.
    Write("../elsewhere");
    ExpectError("can't be a folder's name");
    Tap("MakeNewDirectoryButton");
    Pass(1s);
    Tap("NoticeMenu/OkButton"); // it says so
    Pass(1s);
    Tap("AddToCharterAssetMenu/EnterButton");
    Pass(1s);
    Tap("ResetAllTrailsButton");
    Tap("ChooseButton");
    Pass(1s);
    EXPECT_EQ(CharterAssetHelper::GetDirectoryNames(), std::vector<std::string>{"Default"});
    Tap("Assets/Default");
    Pass(100ms);
    Screenshot("view-stage-layouts");
    EXPECT_EQ(CharterAssetHelper::GetStagePositionsFromDirectory("Default").size(), 16u);
    Tap("Assets/square");
    Pass(1s);
    EXPECT_EQ(StageTrailsManager::GetCurrentTrailPositionDefinitionString(), StagePositionLibrary::Get("square").ToChartFormat());
    // The layout that was kept last stands at the end of the folder's list, and choosing "square"
    // in between must not have changed it.
    EXPECT_EQ(CharterAssetHelper::GetStagePositionsFromDirectory("Default").back()->NewTrailPosition.ToChartFormat(), moved);
    // The helper refuses such a name by itself as well, so the rule doesn't depend on the menu.
    EXPECT_THROW(CharterAssetHelper::AppendAsset("../elsewhere", "line"), engine::ArgumentError);
    Tap("ShowTrails");
    Pass(500ms);

    Tap("ShowMoves");
    Pass(500ms);
    Tap("CameraPosition/CopyZ");
    EXPECT_EQ(Clipboard::Text(), "a s_movecamera abs_position Z 0 0 -6.2 linear");
    Tap("StageButton");
    Tap("StageAngle/X_Input/LeftSelector");
    Pass(100ms);
    Tap("StageAngle/CopyX");
    // One step of the left selector is -0.25 degrees, and the copied line carries the value that
    // the selector has just set.
    EXPECT_EQ(Clipboard::Text(), "a s_movestage abs_angle X 0 0 -0.25 linear");
    Tap("ShowMoves");
    Pass(500ms);

    Tap("ShowEffects");
    Pass(500ms);
    Tap("EffectMenu/background");
    // A tap on the slider's middle sets half of its range, hence the 0.5 below. The copied text is
    // compared only as far as "0.", because the digits after it depend on where exactly the tap
    // lands.
    TapAt(PlaceOf("glitch/Slider"));
    Pass(100ms);
    const CameraEffectVariablesHelper effects(StageCameraPostProcessAccesser::Instance->GetCameraEffect("background"));
    EXPECT_NEAR(effects.GetVariableValue<float>("glitch"), 0.5f, 0.01f);
    Tap("glitch/CopyButton");
    EXPECT_TRUE(Clipboard::Text().starts_with("a cameraeffect background glitch 0.")) << Clipboard::Text();
    Tap("glitch/ResetButton");
    // The helper reads the effect that is on the stage, so it sees the reset without being made
    // anew.
    EXPECT_EQ(effects.GetVariableValue<float>("glitch"), 0);
    Screenshot("view-stage");
}
