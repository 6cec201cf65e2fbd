/*
 * Gives the editor's tests a stage that is open for editing, and the mouse and keyboard gestures
 * an author uses on the timeline. Open or OpenText writes the chart, points the request at it,
 * loads the stage and pauses the song; the gestures work after that. Clicks are aimed through
 * PlaceOnLane, which converts a beat into a point around the cursor, and Written gives back the
 * file for comparison.
 */
#pragma once

#include "tests/stage/StageGameTest.h"

#include "editor/core/ChartEditorMenuAsset.h"
#include "editor/core/CharterHelper.h"
#include "editor/core/StageCharterMenu.h"
#include "engine/base/File.h"
#include "engine/object/ObjectLoop.h"
#include "stage/PreStageData.h"

namespace QuorBrindlex {

/// A chart author at work on a song of ten seconds, a beat a second.
class ChartEditorTest : public StageGameTest {
protected:
    using HeadlessGame::PlaceOf, HeadlessGame::Tap;
    using Key = engine::Key;
    using MouseButton = engine::MouseButton;
    std::filesystem::path File() const { return CharterHelper::TestChartDirectoryBasePath() / "song" / "chart.hard.txt"; }
    // The line break is added because the editor's file ends without one. The last line can then
    // be searched for with its "\n" like the others, so that "lc 2" isn't also found in "lc 2.5".
    std::string Written() const { return engine::ReadFile(File()) + "\n"; }
    static ChartEditorMenuAsset& Records() { return *engine::ObjectLoop::Find<ChartEditorMenuAsset>(); }

    void Open(const std::string& lines) { OpenText("section offset:0 bpm:60\n" + lines); }
    // The text is written after Request, and the request's chart is then replaced by this file, so
    // that it lies in the folder where changes are allowed. Test mode has to be on before the
    // stage loads. The song is paused at the end, which keeps the cursor still while a test
    // clicks.
    void OpenText(const std::string& text, int seconds = 10) {
        CharterHelper::EnableTestMode(true);
        Request("", seconds);
        engine::WriteFileSafely(File(), text);
        PreStageData request = PreStageDataHolder::Current();
        request.ChartLoadPath = File().string();
        engine::Start(PreStageDataHolder::SetDataAsync(request));
        Load(SceneNames::Stage);
        AwaitStart();
        PassUntilEditable();
        Strike(Key::Space); // pause
    }
    void PassUntilEditable() {
        PassUntil("the editor", [] {
            const auto bar = engine::ObjectLoop::Find<StageCharterMenu>();
            return bar && bar->ButtonsInteracterable();
        });
    }
    void DoubleClick(const std::string& lane, float beat, MouseButton button = MouseButton::Left) {
        for (int i = 0; i < 2; ++i) Click(PlaceOnLane(lane, beat), button);
        Pass(100ms);
    }
    void Select(const std::string& lane, float beat) { Click(PlaceOnLane(lane, beat), MouseButton::Right); }
    void StrikeWithControl(Key key) {
        Press(Key::LeftControl);
        Strike(key);
        Release(Key::LeftControl);
        Pass(100ms);
    }
    // A frame passes between the steps, so that moving, pressing and releasing are seen one after
    // the other.
    void Click(const glm::vec2& point, MouseButton button) {
        MoveMouse(point);
        Frame();
        Press(button);
        Frame();
        Release(button);
        Frame();
    }
    /// The cursor stands in the middle of the timeline.
    static glm::vec2 PlaceOnLane(const std::string& lane, float beat) {
        // The names of the lanes take the left 210 of 1920, so the cursor stands at 210 + 855 =
        // 1065, and a beat is 180 wide. With the cursor at 0, beat 2.4 lies at 1065 + 432 = 1497.
        // The cursor's place is taken in seconds, which are beats only at 60 bpm.
        const float cursor = float(Records().CurrentSongPositionInMilliSecond()) / 1000;
        return {210 + (1920 - 210) / 2 + (beat - cursor) * 180, PlaceOf(lane).y};
    }
};

} // namespace QuorBrindlex
