/*
 * Plays a chart author who clicks, types and strikes keys in the editor, and checks above all what
 * ends up in the chart's file. Most tests open a small chart, make a gesture and compare the text
 * through Written; others read the selection, the history or what is shown. Undo, cancel, redo and
 * a failed write get special care, since there an author could lose work. The later tests
 * interfere from outside: a full disk, a file changed by hand, a protected file, another song.
 * Three tests without the fixture check the arithmetic of beats, steps and trails.
 */
#include "tests/FullDisk.h"
#include "tests/editor/ChartEditorGameTest.h"

#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeStageChart.h"
#include "editor/core/ChartEditorMultiSelectionDataHolder.h"
#include "editor/core/ChartEditorPerferenceSetting.h"
#include "editor/core/StageEditorPlaySongFromMillieSecondSlider.h"
#include "editor/menus/ChartEditorComponentEditorMenu.h"
#include "engine/platform/App.h"
#include "engine/platform/Window.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/TextField.h"
#include "headless/HandheldCheck.h"
#include "stage/StageDataSource.h"
#include "stage/StagePlayer.h"

using namespace QuorBrindlex;
using engine::Key, engine::MouseButton;
using Selection = ChartEditorMultiSelectionDataHolder;

// Twelve equal fields, one for each place in a layout. It ends with a line break, so it can stand
// in front of other lines or after them.
static const std::string Wide = "define stageposition wide 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0\n";

TEST_F(ChartEditorTest, ADoubleClickOnALaneAddsANoteThatTheFileHas) {
    Open("n short lt 1\nn long rb 2 3\na changestage square 3 1 linear\n");
    // Without further lines a click snaps down to the whole beat, so 2.4 becomes 2. The right
    // button adds a catch note in the same way, and 3.1 becomes 3.
    DoubleClick("Notes lc", 2.4f);
    EXPECT_TRUE(Written().contains("n short lc 2\n")) << Written();
    EXPECT_EQ(TextOf("IngameNotifyMenu/HintText"), "Your earlier text is kept in backup/original.chart.hard.txt");
    DoubleClick("Notes lb", 3.1f, MouseButton::Right);
    EXPECT_TRUE(Written().contains("n catch lb 3\n")) << Written();
    Pass(500ms);
    Screenshot("EditorAdded");

    Press(Key::LeftControl);
    // Control stays down, so both strikes undo: first the catch note, then the short one. A single
    // redo has to bring back the short note, the one that was undone last.
    Strike(Key::Z);
    Strike(Key::Z);
    Pass(100ms);
    EXPECT_FALSE(Written().contains("lc")) << Written();
    Strike(Key::Y);
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lc 2\n")) << Written();
    EXPECT_FALSE(Written().contains("catch")) << Written();
    // The copy is the file as the author wrote it, with the line break at its end that the
    // editor's own text doesn't have.
    EXPECT_TRUE(
        engine::ReadFile(File().parent_path() / "backup" / "original.chart.hard.txt").ends_with("a changestage square 3 1 linear\n"));
}

TEST_F(ChartEditorTest, WhatIsSelectedIsChangedInItsMenu) {
    Open("n short lt 1\nn long rb 2 3\n");
    Select("Notes rb", 2.5f);
    Strike(Key::E);
    Pass(100ms);
    Screenshot("EditorNoteMenu");
    // Moving the start takes the end along, so the note from 2 to 3 becomes 2.01 to 3.01 and keeps
    // its length.
    Tap("NoteEditor/StartBeatSelector/Higher/StepButton"); // +0.01
    Tap("NoteEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n long rb 2.01 3.01\n")) << Written();

    Select("Notes rb", 2.5f);
    Strike(Key::E);
    Pass(100ms);
    Tap("NoteEditor/CancelButton");
    Pass(100ms);
    EXPECT_FALSE(Selection::IsHoldingData());
    EXPECT_FALSE(Records().HasFutureRecord());
    Press(Key::LeftControl);
    // A single undo has to reach the state before the first edit. If the cancelled menu had left a
    // step behind, this strike would be spent on it and the past wouldn't be empty.
    Strike(Key::Z);
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n long rb 2 3\n")) << Written();
    EXPECT_FALSE(Records().HasPastChartRecord()) << "what was cancelled is no step of the history";
}

TEST_F(ChartEditorTest, SeveralNotesAreTurnedCopiedAndDeletedTogether) {
    Open("n short lt 1\nn short rt 2\n");
    Select("Notes lt", 1.05f);
    Select("Notes rt", 2.05f);
    Strike(Key::C);
    Pass(100ms);
    Screenshot("EditorSeveral");
    // Turning by one trail takes lt to lc and rt to lt. The turned notes are added next to the
    // originals, so two notes become four.
    Tap("MultiSelectionEditor/NoteRotationSelector/Higher/StepButton");
    Tap("MultiSelectionEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lt 1\nn short lc 1\nn short rt 2\nn short lt 2\n")) << Written();

    Select("Notes lc", 1.05f);
    Press(Key::LeftControl);
    // With Control held, C copies the selection and doesn't open the menu for several notes as it
    // did above. The note is pasted at the cursor, which turns beat 1 into beat 0.
    Strike(Key::C);
    Strike(Key::V); // the cursor stands at the start
    Release(Key::LeftControl);
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lc 0\n")) << Written();

    Select("Notes lc", 1.05f);
    Pass(100ms);
    Screenshot("EditorToolTip");
    EXPECT_TRUE(engine::ObjectLoop::FindByPath("Pointer/Tip")->IsActive());
    Strike(Key::X);
    Pass(100ms);
    EXPECT_FALSE(engine::ObjectLoop::FindByPath("Pointer/Tip")->IsActive()) << "what it told of is gone";
    EXPECT_FALSE(Written().contains("n short lc 1\n")) << Written();
}

TEST_F(ChartEditorTest, AStageActionIsChosenFilledInAndShownOnItsLane) {
    Open("n short lt 1\n");
    Tap("CreateButton");
    Pass(100ms);
    Screenshot("EditorTypes");
    Tap("ChartEditor_Family_MoveCamera");
    Pass(100ms);
    Screenshot("EditorActionMenu");
    // X is the one value changed here, and a step is 0.01. The remaining numbers and the easing in
    // the expected line are those with which the menu opens.
    Tap("StageActionEditor/XValueSelector/Higher/StepButton");
    Tap("StageActionEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("a movecamera angle 0 1 0.01 0 0 easeinoutsine")) << Written();
}

TEST_F(ChartEditorTest, TheTimelineTakesTheAuthorsScaleAndLines) {
    Open("n short lt 1\n");
    Tap("OpenSettingMenuButton");
    Tap("Line16thToggle");
    Tap("DisplayWidthSizeSelector/RightSelector");
    Pass(100ms);
    Screenshot("EditorSettings");
    Tap("Preferences/HideButton");
    EXPECT_TRUE(engine::ReadFile(ChartEditorPerferenceSetting::PerfenceSavePath()).contains("\"EditorTrailLengthPerBeatIndex\":9"));
    // The point is 1.9 * 180 = 342 from the cursor. At the wider scale of 200 a beat that is 1.71,
    // and with lines at each quarter it snaps down to 1.5, since 1.75 lies beyond it.
    DoubleClick("Notes lb", 1.9f); // of the old scale: 1.71 of the new one
    EXPECT_TRUE(Written().contains("n short lb 1.5\n")) << Written();
}

TEST_F(ChartEditorTest, ATypingMistakeInThePreferencesCostsNoneOfThem) {
    const std::string typed = R"({"EditorTrailHeightIndex":7,"Show8thBeatLine":ture})";
    // "ture" isn't JSON, so the whole text can't be read. It has to lie there before the stage
    // opens, because that is when it is read. The typed text must survive under another name
    // before fresh preferences take its place.
    engine::WriteFileSafely(ChartEditorPerferenceSetting::PerfenceSavePath(), typed);
    ExpectError("perference.txt");
    Open("n short lt 1\n");
    EXPECT_EQ(engine::ReadFile(ChartEditorPerferenceSetting::PerfenceSavePath().string() + ".kept1"), typed);
    EXPECT_TRUE(std::filesystem::exists(ChartEditorPerferenceSetting::PerfenceSavePath()));
}

TEST_F(ChartEditorTest, AnAuthorLeavesTheEditorByTheStagesOwnMenu) {
    Open("n short lt 1\n");
    Select("Notes lt", 1.05f);
    // The menu holds the selected note while it is open, so leaving has to let go of it. The file
    // must not lose the note either.
    Strike(Key::E); // and never answers
    Pass(100ms);
    Tap("PauseCanvas/PauseButton");
    Tap("PauseCanvas/ReturnButton");
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    EXPECT_FALSE(Selection::IsHoldingData());
    // Two line breaks at the end: one is the file's own and one comes from Written. The editor
    // would have dropped the file's own, so this shows that nothing was written.
    EXPECT_EQ(Written(), "section offset:0 bpm:60\nn short lt 1\n\n");
}

TEST_F(ChartEditorTest, ALayoutFollowsItsNameIntoTheActionsThatUseIt) {
    Open("define stageposition wide 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0\na changestage wide 3 1 "
         "linear\n");
    Tap("DefintionListButton");
    Pass(100ms);
    Screenshot("EditorLayouts");
    Tap("Layouts/List/wide");
    Pass(100ms);
    Screenshot("EditorLayoutMenu");
    Tap("StagePositionNameInputField");
    Write("Nar");
    // The first text replaces the name that was there and the second is appended, which gives
    // "NarRow", stored as "narrow". The action that used "wide" has to name it too.
    Write("Row"); // over the old name, in small letters
    Tap("StagePositionEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("a changestage narrow 3 1 linear\n")) << Written();
    Tap("Layouts/List/narrow/DeleteButton");
    Pass(1s);
    Screenshot("EditorConfirm");
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    Screenshot("EditorConfirm2");
    // An action can't be left with a layout that was deleted, so it gets the classic hexagon in
    // its place.
    EXPECT_TRUE(Written().contains("a changestage classichexagon 3 1 linear\n")) << Written();
    EXPECT_FALSE(Written().contains("define")) << Written();
    Tap("Layouts/HideButton");
    Tap("StageStatsMenuButton");
    Pass(100ms);
    Screenshot("EditorStageProps");
}

TEST_F(ChartEditorTest, AFrameSelectsTheNotesOfOneSection) {
    Open("n short lt 1\nn short lc 2\nn short rt 3\nsection offset:4000 bpm:120\nn short lt 0\n");
    Press(Key::LeftShift);
    // The frame is drawn from beat 0.5 on lt to beat 4.5 on lb, which covers lt at 1 and lc at 2.
    // The second section begins at four seconds, so its note at beat 0 lies at 4.0, inside the
    // frame as well, but must stay out.
    MoveMouse(PlaceOnLane("Notes lt", 0.5f));
    Press(MouseButton::Right);
    Frame();
    MoveMouse(PlaceOnLane("Notes lb", 4.5f));
    Pass(100ms);
    Screenshot("EditorFrame");
    Release(MouseButton::Right);
    Release(Key::LeftShift);
    Frame();
    EXPECT_EQ(Selection::CreateContainer().Notes.size(), 2u) << "the frame ends above rt, and the other lt belongs to the next section";
    Select("Notes lt", 4.05f);
    // The click on a note of the other section changes nothing: the two notes stay selected and a
    // hint tells why.
    EXPECT_EQ(Selection::CreateContainer().Notes.size(), 2u);
    EXPECT_EQ(TextOf("IngameNotifyMenu/HintText"), "Only what lies in one section can be selected together");
    // Pressing Shift begins a new frame and drops what was selected before.
    Press(Key::LeftShift);
    Frame();
    EXPECT_FALSE(Selection::IsHoldingData());

    // From 3.8 to 4.5 there is just the note of the second section, while the cursor still stands
    // in the first. The selection then belongs to the section in which something was found.
    MoveMouse(PlaceOnLane("Notes lt", 3.8f));
    Press(MouseButton::Right);
    Frame();
    MoveMouse(PlaceOnLane("Notes lb", 4.5f));
    Pass(100ms);
    EXPECT_EQ(Selection::CreateContainer().SegmentOffset, 4000) << "the cursor's section has nothing there";
    EXPECT_EQ(Selection::CreateContainer().Notes.size(), 1u);
}

TEST_F(ChartEditorTest, OverlapsAreReportedAndBackupsNamedAfterTheMinute) {
    Open("n long lt 1 3\n");
    // The long note is held from beat 1 to 3, so a tap at 4 is free of it. The next one, at 3.2,
    // snaps to 3, which is the very end of the hold and still counts as an overlap.
    DoubleClick("Notes lt", 4);
    const auto report = File().parent_path() / "error" / "Note_Overlapped_Error_Report.txt";
    EXPECT_FALSE(std::filesystem::exists(report));
    EXPECT_FALSE(engine::ObjectLoop::FindByPath("ErrorButton")->IsActive());
    DoubleClick("Notes lt", 3.2f); // a tap while the other note is still held
    EXPECT_TRUE(std::filesystem::exists(report)) << Written();
    EXPECT_TRUE(engine::ObjectLoop::FindByPath("ErrorButton")->IsActive());

    Tap("MakeBackupButton");
    Pass(3s);
    // The name is made of year, month, day, hour and minute without leading zeros, followed by the
    // chart's own name.
    EXPECT_EQ(engine::ReadFile(File().parent_path() / "backup" / "2024.5.17.10.30.chart.hard.txt") + "\n", Written());
}

TEST_F(ChartEditorTest, ASongFromElsewhereIsOnlyShown) {
    CharterHelper::EnableTestMode(true);
    // Play puts the chart into a folder outside of TestChart. Test mode is on, so the editor
    // opens, but it must neither write nor remember a change, and the button for new components
    // stays hidden.
    Play("n short lt 1\n", 10);
    PassUntilEditable();
    Strike(Key::Space);
    const std::string before = engine::ReadFile(Folder() / "chart.test.txt");
    DoubleClick("Notes lt", 2);
    EXPECT_EQ(engine::ReadFile(Folder() / "chart.test.txt"), before);
    EXPECT_EQ(TextOf("IngameNotifyMenu/HintText"), "Only songs in TestChart can be changed");
    EXPECT_FALSE(engine::ObjectLoop::FindByPath("CreateButton")->IsActive());
    EXPECT_FALSE(Records().HasPastChartRecord());
}

TEST_F(ChartEditorTest, PlayersNeverMeetTheEditor) {
    // Nothing turned test mode on here, so the stage must come up without the editor's menu.
    Play("n short lt 1\n", 10);
    Pass(1s);
    EXPECT_FALSE(engine::ObjectLoop::Find<StageCharterMenu>());
}

TEST_F(ChartEditorTest, ACancelledChangeLeavesWhatCouldBeRedone) {
    Open("n short lt 1\n");
    DoubleClick("Notes lc", 2);
    DoubleClick("Notes lb", 3);
    Press(Key::LeftControl);
    Strike(Key::Z);
    Strike(Key::Z);
    Release(Key::LeftControl);
    Select("Notes lt", 1.05f);
    Strike(Key::E);
    // Cancelling has to leave the history as it was. If it counted as a change, the two undone
    // notes could no longer be brought back, and the redos below would do nothing.
    Tap("NoteEditor/CancelButton");
    Pass(100ms);
    Press(Key::LeftControl);
    Strike(Key::Y);
    Strike(Key::Y);
    Release(Key::LeftControl);
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lb 3\n")) << Written();
    EXPECT_FALSE(Records().HasFutureRecord());
}

TEST_F(ChartEditorTest, TheStagePlaysWhatWasJustWritten) {
    Open("n short lt 1\n");
    Strike(Key::D); // 96 ms forward
    EXPECT_EQ(StageDataSource::ReactivePlaySongFromMillieSecond, 96);
    DoubleClick("Notes lc", 2);
    Strike(Key::Space);
    PassUntil("the play", [] { return !StageDataSource::SongIsPaused(); });
    // The combo counts both notes, so the stage read the file again after the change. Nobody taps,
    // so by three seconds the notes at beats 1 and 2 are both missed.
    EXPECT_EQ(StageDataSource::CurrentPlayModeChart()->GetScoreCalculator()->MaxCombo, 2);
    SongTo(3000);
    EXPECT_EQ(StageDataSource::GetNoteHitTypeCounts(NoteHitType::Miss), 2);
    // F3 hides the editor, and its buttons must then not catch touches meant for the stage.
    Strike(Key::F3);
    Pass(100ms);
    Screenshot("EditorFullStage");
    EXPECT_FALSE(engine::Canvas::FindTouched(PlaceOf("CreateButton"))) << "the stage has the whole screen";
}

TEST(ChartEditorNumbersTest, BeatsSnapDownToTheLinesThatAreShown) {
    using Setting = ChartEditorPerferenceSetting;
    const auto snap = [](float beat) { return ChartEditorBeatLineHelper::GetSnapBeat(beat); };
    // With nothing switched on, whole beats are the only lines. Snapping goes down and not towards
    // zero, so -0.25 becomes -1.
    EXPECT_EQ(snap(5.9f), 5);
    EXPECT_EQ(snap(-0.25f), -1);
    Setting::Set(&Setting::Show16thBeatLine, true);
    Setting::Set(&Setting::Show12thBeatLine, true);
    // Lines of a 16th are quarters of a beat and those of a 12th are thirds, written as .333 and
    // .666. The nearest line below wins, whichever grid it belongs to: 2.34 takes 2.333 over 2.25,
    // and 3.99 takes 3.75 over 3.666. A beat that already lies on a line stays there, so 7.666
    // doesn't fall back to 7.5.
    const std::pair<float, float> cases[] = {{2.3f, 2.25f},  {2.34f, 2.333f},  {2.7f, 2.666f},  {3.25f, 3.25f},
                                             {3.99f, 3.75f}, {2.333f, 2.333f}, {7.666f, 7.666f}};
    for (const auto& [beat, snapped] : cases) EXPECT_FLOAT_EQ(snap(beat), snapped) << beat;
}

TEST(ChartEditorNumbersTest, StepsOfThirdsAndEighthsJoinTheirGrids) {
    const struct {
        // Thirds are written with two digits, so 0.66 + 0.33 has to give 1 and not 0.99. A value
        // between the lines goes to the next one in the step's direction: 0.3 with 0.125 gives
        // 0.375, and with -0.125 it gives 0.125, since 0.25 would be the line right below but the
        // expected step is a full one from 0.25. Other steps are simply added, as 1.5 + 5 = 6.5.
        double Value, Step, Next;
    } cases[] = {{0, 0.33, 0.33},       {0.33, 0.33, 0.66},     {0.66, 0.33, 1},     {1, -0.33, 0.66},
                 {0, -0.33, -0.33},     {0.2, 0.33, 0.33},      {0.3, 0.125, 0.375}, {0.3, -0.125, 0.125},
                 {-0.3, 0.125, -0.125}, {-0.3, -0.125, -0.375}, {1.5, 5, 6.5}};
    for (const auto& [value, step, next] : cases) EXPECT_NEAR(FloatSelector::StepOnGrid(value, step), next, 1e-9) << value << " " << step;
}

TEST(ChartEditorNumbersTest, NotesTurnAroundTheSixTrails) {
    // One step leads from RightTop to LeftTop and on to LeftCenter. Turns count modulo six: 7 is
    // the same as 1, and -8 the same as -2, which goes from LeftCenter back over LeftTop to
    // RightTop.
    const auto turn = ChartEditorComponentEditorMenu::RotateNotePosition;
    EXPECT_EQ(turn(NotePosition::LeftTop, -1), NotePosition::RightTop);
    EXPECT_EQ(turn(NotePosition::RightTop, 7), NotePosition::LeftTop);
    EXPECT_EQ(turn(NotePosition::LeftCenter, -8), NotePosition::RightTop);
}

TEST_F(ChartEditorTest, ANewChartBeginsWithOneLine) {
    Open("");
    DoubleClick("Notes rt", 1);
    // The chart has no notes at all when it is opened, so adding the first one and playing the
    // result must both work on an otherwise empty section.
    EXPECT_EQ(Written(), "section offset:0 bpm:60\nn short rt 1\n");
    Strike(Key::Space);
    PassUntil("the play", [] { return !StageDataSource::SongIsPaused(); });
    Pass(4s);
}

TEST_F(ChartEditorTest, WindowsAreMovedAndResizedWithinTheirPart) {
    Open("n short lt 1\n");
    Tap("OpenSettingMenuButton");
    const engine::SceneObject& window = *engine::ObjectLoop::FindByPath("Preferences");
    const glm::vec2 size = window.GetRect()->Size(), bar = PlaceOf("Preferences/TopBar");
    Swipe(bar, bar + glm::vec2(200, 0));
    EXPECT_NEAR(window.GetRect()->AnchoredPosition().x, 200, 1);
    // The swipe asks for more than there is room for. The offset is counted from the screen's
    // middle, so the window stops at half of what its width leaves free, where its right edge
    // meets the screen's.
    Swipe(PlaceOf("Preferences/TopBar"), {1900, 300});
    EXPECT_NEAR(window.GetRect()->AnchoredPosition().x, (1920 - size.x) / 2, 1) << "its edge is the screen's";

    // Three inside the left edge, where the window is resized and not moved.
    const glm::vec2 leftEdge = PlaceOf("Preferences") - glm::vec2(size.x / 2 - 3, 0);
    Swipe(leftEdge, leftEdge - glm::vec2(100, 0));
    EXPECT_NEAR(window.GetRect()->Size().x, size.x + 100, 1);
    // 960 is half of 1920, so the right edge is still at the screen's border and the growth went
    // to the left alone.
    EXPECT_NEAR(window.GetRect()->OffsetMax().x, 960, 1) << "the other edge stays";
}

TEST_F(ChartEditorTest, AWindowThatIsDraggedLeavesThoseBehindItAlone) {
    Open("n short lt 1\n" + Wide);
    // The three windows open in the same place, and the one opened last, StageProps, lies in
    // front. A drag that went through to the others would move them as well.
    for (const char* button : {"OpenSettingMenuButton", "DefintionListButton", "StageStatsMenuButton"}) Tap(button);
    const auto place = [](const char* window) { return engine::ObjectLoop::FindByPath(window)->GetRect()->AnchoredPosition(); };
    const glm::vec2 bar = PlaceOf("StageProps/TopBar");
    Swipe(bar, bar + glm::vec2(200, 0));
    EXPECT_NEAR(place("StageProps").x, 200, 1);
    EXPECT_EQ(place("Layouts"), glm::vec2(0));
    EXPECT_EQ(place("Preferences"), glm::vec2(0));
}

TEST_F(ChartEditorTest, TheRulerHasNumbersOnlyWhereTheyAreSeen) {
    // 1,200,000 beats a minute are 20,000 a second, which makes 200,000 over the ten seconds. A
    // label for each beat would stall the editor, so they may exist only near the cursor.
    OpenText("section offset:0 bpm:1200000 beat:no\n"); // somebody's mistake: 200,000 beats
    const engine::SceneObject& ruler = *engine::ObjectLoop::FindByPath("Timeline/Ruler");
    const auto shows = [&](const std::string& number) {
        return std::ranges::any_of(ruler.FindAll<engine::Label>(), [&](const auto& label) { return label->Text() == number; });
    };
    EXPECT_LT(ruler.FindAll<engine::Label>().size(), 100u);
    EXPECT_TRUE(shows("3"));
    // Five seconds are beat 100,000. Its number has to appear, and that of beat 3 has to go.
    engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>()->SetValue(5000);
    Pass(100ms);
    EXPECT_TRUE(shows("100000") && !shows("3"));
}

TEST_F(ChartEditorTest, LanesThatAreHiddenAreOutOfTheSelection) {
    Open("n short lt 1\n");
    Select("Notes lt", 1.05f);
    // Hiding the lanes must also drop the selected note, or a later key would change something
    // that can't be seen.
    Tap("Names/Notes");
    EXPECT_FALSE(engine::ObjectLoop::FindByPath("Notes lt")->IsActive());
    EXPECT_FALSE(Selection::IsHoldingData());
    Tap("Names/Notes");
    Select("Notes lt", 1.05f);
    EXPECT_TRUE(Selection::IsHoldingData());
}

// --- Nothing changes behind the author's back -----------------------------------------------------------------------------------------

TEST_F(ChartEditorTest, TheFrameTakesOnlyWhatIsSeen) {
    Open("n short lt 1\nn short lt 5\na changetrailscale length rt 2 5 1 linear\n");
    // With the cursor at beat 9, the note at 5 lies at 1065 - 720 = 345 and can be seen. The one
    // at 1 would be at -375, to the left of the timeline. The frame's y range likewise runs on
    // behind the bar below, where hidden lanes lie.
    engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>()->SetValue(9000);
    Pass(100ms);
    Press(Key::LeftShift);
    MoveMouse({1000, 20});
    Press(MouseButton::Right);
    Frame();
    MoveMouse({2, 600}); // over the names of the lanes, and from behind the bar below
    Pass(100ms);
    Release(MouseButton::Right);
    Release(Key::LeftShift);
    Frame();
    const auto selected = Selection::CreateContainer();
    ASSERT_EQ(selected.Notes.size(), 1u);
    EXPECT_EQ(selected.Notes[0]->HitBeat(), 5) << "the other one lies under the names";
    EXPECT_TRUE(selected.StageActions.empty()) << "its lane is further down";
    // The note is still selected, but the timeline is covered now, so the key that deletes must do
    // nothing.
    Strike(Key::F3);
    Strike(Key::X);
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lt 5\n")) << "the stage covers the timeline";
}

TEST_F(ChartEditorTest, UndoneLayoutsAreThereAgainForTheirActions) {
    // "lost" is never defined in this chart, so the test also shows that an unknown name survives
    // an edit of its action.
    Open(Wide + "a changestage wide 3 1 linear\na changestage lost 4.2 0.5 linear\n");
    Tap("DefintionListButton");
    Tap("Layouts/List/wide/DeleteButton");
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    EXPECT_TRUE(Written().contains("a changestage classichexagon 3 1 linear\n")) << Written();
    // Undo has to restore the layout together with its link to the action. Renaming it afterwards
    // proves that, since the action must follow the restored layout.
    Tap("RevertButton");
    Pass(100ms);
    Tap("Layouts/List/wide"); // the list shows what is there now
    Tap("StagePositionNameInputField");
    Write("narrow");
    Tap("StagePositionEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("a changestage narrow 3 1 linear\n")) << Written();
    EXPECT_FALSE(Written().contains("wide")) << Written();
    Tap("RevertButton");
    Tap("Layouts/HideButton");
    Pass(100ms);

    // Both points lie inside the actions' spans: the first runs from beat 3 to 4, the second from
    // 4.2 to 4.7. Moving the start by 0.01 must not touch the layout's name.
    for (const float beat : {3.5f, 4.4f}) {
        Select("ChangeStage changestage", beat);
        Strike(Key::E);
        Pass(100ms);
        Tap("StageActionEditor/StartBeatSelector/Higher/StepButton");
        Tap("StageActionEditor/EnterButton");
        Pass(100ms);
    }
    EXPECT_TRUE(Written().contains("a changestage wide 3.01 1 linear\n")) << Written();
    EXPECT_TRUE(Written().contains("a changestage lost 4.21 0.5 linear\n")) << "a name that nobody knows is still the author's";
}

TEST_F(ChartEditorTest, LayoutsHaveNamesOfTheirOwn) {
    // The action stands in a section a minute before the song's start, while its layout is defined
    // in a later section. A rename therefore has to search all the sections.
    OpenText("section offset:-60000 bpm:60\na changestage wide 0 0 linear\nsection offset:0 bpm:60\n" + Wide);
    Tap("DefintionListButton");
    // Both layouts get the same suggested name, so the second one has to be given a number.
    for (int i = 0; i < 2; ++i) {
        Tap("AddDefinitionButton");
        Pass(100ms);
        Tap("StagePositionEditor/EnterButton");
        Pass(100ms);
    }
    EXPECT_TRUE(Written().contains("StagePosition newstageposition ")) << Written();
    EXPECT_TRUE(Written().contains("StagePosition newstageposition2 ")) << Written();
    Tap("Layouts/List/newstageposition2");
    Tap("StagePositionNameInputField");
    Write("wide");
    Tap("StagePositionEditor/EnterButton");
    Pass(1s);
    // A name that is taken is refused and the menu stays open, which is why Escape is needed to
    // leave it before the next layout can be chosen.
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "Same name already exist: wide");
    Tap("NoticeMenu/OkButton");
    Pass(1s);
    Strike(Key::Escape);
    Pass(100ms);
    Tap("Layouts/List/wide");
    Tap("StagePositionNameInputField");
    Write("broad");
    Tap("StagePositionEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("a changestage broad 0 0 linear\n")) << "what runs before the start follows too";
}

TEST_F(ChartEditorTest, AnUnchangedNoteStaysAsItWas) {
    Open("n short lt 4.1666\na changeopacity trail lt 1 1 5 linear\n");
    Select("Notes lt", 4.2f);
    Strike(Key::E);
    Pass(100ms);
    // Entering and leaving the field mustn't round the value to what the field displays, so 4.1666
    // has to come through with all its digits.
    Tap("NoteEditor/StartBeatSelector/Input"); // and leaves it again
    Tap("NoteEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lt 4.1666\n")) << Written();
    Select("Notes lt", 4.2f);
    Strike(Key::E);
    Pass(100ms);
    Tap("NoteEditor/StartBeatSelector/Input");
    StrikeWithControl(Key::A);
    // The comma is accepted as a decimal point, and the file still gets 2.5. Control and A select
    // the old text first, so that it is replaced.
    Write("2,5");
    Tap("NoteEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lt 2.5\n")) << Written();
}

TEST_F(ChartEditorTest, NothingIsPlacedBeforeTheFirstBeat) {
    // The cursor at 0 stands a quarter of a second before the first section. Its beat would be
    // -0.25, which snaps down to -1, so the new note has to be held at 0.
    OpenText("section offset:250 bpm:60\nsection offset:5250 bpm:60\n");
    Tap("CreateButton");
    Tap("ChartEditor_Type_Note");
    Tap("NoteEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().starts_with("section offset:250 bpm:60\nn short lt 0\n")) << Written();
    // This instant is beat 5 of the first section and beat 0 of the second. The later section
    // wins.
    engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>()->SetValue(5250);
    Pass(100ms);
    Tap("CreateButton");
    Tap("ChartEditor_Type_Note");
    Tap("NoteEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().ends_with("section offset:5250 bpm:60\nn short lt 0\n")) << "a section's first instant is its own";
}

TEST_F(ChartEditorTest, ABeatThatIsNoWholeMillisecondIsStillHit) {
    OpenText("section offset:0 bpm:174\n");
    // A beat at 174 bpm lasts 344.83 ms, so beat 5 falls on 1724.14 ms, while the cursor stands on
    // whole milliseconds. Plain snapping down would turn 4.9996 into 4, so a beat this close below
    // a line has to count as the line.
    engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>()->SetValue(1724); // beat 4.9996
    Pass(100ms);
    Tap("CreateButton");
    Tap("ChartEditor_Type_Note");
    Tap("NoteEditor/EnterButton");
    Pass(100ms);
    EXPECT_TRUE(Written().contains("n short lt 5\n")) << Written();
}

TEST_F(ChartEditorTest, AChartThatBreaksWhileTheEditorOpensLeadsBack) {
    // Open can't be used, because it waits for an editor that never becomes ready here.
    CharterHelper::EnableTestMode(true);
    Request("", 10);
    engine::WriteFileSafely(File(), "section offset:0 bpm:60");
    PreStageData request = PreStageDataHolder::Current();
    request.ChartLoadPath = File().string();
    engine::Start(PreStageDataHolder::SetDataAsync(request));
    Load(SceneNames::Stage);
    // The stage has read the chart by the time the song starts, so the file disappears just before
    // the editor needs it. The author must get a notice and a way back to the title.
    StageDataSource::StartSongEvent.Add([this] { std::filesystem::remove(File()); });
    PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
    Pass(1s);
    Tap("NoticeMenu/OkButton");
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
}

TEST_F(ChartEditorTest, ANoteBeyondItsSectionCanStillBeClicked) {
    // The notes at 4 and 4.5 belong to the first section but lie where the second already runs. A
    // click has to find them by their own section, and deleting them must leave both section
    // lines.
    Open("n short lt 4\nn short lc 4.5\nsection offset:4000 bpm:60\n");
    Select("Notes lt", 4.05f);
    Select("Notes lc", 4.55f);
    EXPECT_EQ(Selection::CreateContainer().Notes.size(), 2u);
    Strike(Key::X);
    Pass(100ms);
    EXPECT_EQ(Written(), "section offset:0 bpm:60\nsection offset:4000 bpm:60\n");
}

// --- The editor goes on ---------------------------------------------------------------------------------------------------------------

TEST_F(ChartEditorTest, NeitherAWrongWordNorAMissingFolderStopsTheEditor) {
    // A plain file takes the place of the folder for reports, so no report can be written there.
    // The errors are logged, and editing must go on regardless.
    engine::WriteFileSafely(File().parent_path() / "error", "a file where a folder is needed");
    for (int i = 0; i < 4; ++i) ExpectError("error");
    // "w" is no axis, and the second action has a number of values that doesn't fit. Both lines
    // are reported through the error button instead of keeping the chart from opening.
    Open("a s_movecamera position w 2 2 1 linear\na movecamera position 2 2 0 0 1 linear\n");
    EXPECT_TRUE(IsShown("ErrorButton"));
    DoubleClick("Notes lc", 2);
    EXPECT_TRUE(Written().contains("n short lc 2\n")) << Written();
    StrikeWithControl(Key::Z);
    EXPECT_FALSE(Written().contains("n short")) << Written();
    StrikeWithControl(Key::Y);
    EXPECT_TRUE(Written().contains("n short lc 2\n")) << Written();
}

TEST_F(ChartEditorTest, ThePauseMenuGivesAPausedSongBackPaused) {
    Open("n short lt 1\n");
    engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>()->SetValue(2000);
    Pass(100ms);
    Strike(Key::Escape);
    Pass(3s);
    EXPECT_TRUE(IsShown("ResumeButton"));
    Screenshot("EditorPauseMenu");
    // Both keys belong to the editor, but the pause menu is in front and has to keep them away.
    // Otherwise Space would start the song and D would move it on from 2000.
    Strike(Key::Space);
    Strike(Key::D);
    Pass(1s);
    EXPECT_TRUE(StageDataSource::SongIsPaused()) << "the menu has the song";
    EXPECT_EQ(StageDataSource::ReactivePlaySongFromMillieSecond, 2000);
    Strike(Key::Escape);
    // Long enough for a countdown or a resumed song to show itself. The song was paused before the
    // menu opened, so closing the menu must not start it.
    Pass(8s);
    EXPECT_FALSE(IsShown("ResumeButton"));
    EXPECT_TRUE(StageDataSource::SongIsPaused());
    Strike(Key::Space);
    PassUntil("the play", [] { return !StageDataSource::SongIsPaused(); });

    // Losing the focus pauses a song that plays, but without the pause menu, which would cover the
    // stage.
    engine::ObjectLoop::TellFocused(false);
    Pass(3s);
    EXPECT_TRUE(StageDataSource::SongIsPaused());
    EXPECT_FALSE(IsShown("ResumeButton")) << "who writes in another window sees the stage";
}

TEST_F(ChartEditorTest, EscapeCancelsWhatIsInFront) {
    Open("n short lt 1\n");
    Tap("CreateButton");
    Tap("ChartEditor_Type_Note");
    Tap("NoteEditor/NoteTypeSelector/Dropdown");
    Pass(100ms);
    // Each Escape closes one layer: the open list, then the typing, then the note's menu. Taking
    // two at once would throw away the author's input.
    Strike(Key::Escape);
    Pass(100ms);
    EXPECT_TRUE(IsShown("NoteEditor")) << "the open list was in front";
    Tap("NoteEditor/StartBeatSelector/Input");
    Write("7");
    Strike(Key::Escape);
    Pass(100ms);
    EXPECT_TRUE(IsShown("NoteEditor")) << "the typing was";
    Strike(Key::Escape);
    Pass(100ms);
    EXPECT_FALSE(IsShown("NoteEditor"));
    Tap("DefintionListButton");
    Strike(Key::Escape);
    Pass(3s);
    EXPECT_FALSE(IsShown("Layouts"));
    EXPECT_FALSE(IsShown("ResumeButton")) << "none of these is the stage's menu";
    // The typed beat was never confirmed, so it must not reach the file in any form.
    EXPECT_FALSE(Written().contains("7"));
}

// --- What the world does meanwhile ----------------------------------------------------------------------------------------------------

TEST_F(ChartEditorTest, TheLastChangeIsInTheFileWhenTheWindowIsClosed) {
    Open("n short lt 1\n");
    for (int beat = 2; beat < 8; ++beat) {
        // Clicks by hand, because DoubleClick would let 100 ms pass afterwards and the file could
        // be written in that time. The places 1, 1.5, 2 and so on snap down to whole beats, which
        // is what the integer division below expects: 3 / 2 = 1.
        for (int i = 0; i < 2; ++i) Click(PlaceOnLane("Notes lc", float(beat) / 2), MouseButton::Left);
        engine::App::SetPaused(true); // as at the end
        EXPECT_TRUE(Written().contains(fmt::format("n short lc {}\n", beat / 2))) << Written();
        engine::App::SetPaused(false);
        Pass(100ms);
        // Takes the note out again, so the next round starts from the same chart.
        StrikeWithControl(Key::Z);
    }
}

TEST_F(ChartEditorTest, AFullDiskCostsNoWork) {
    Open("n short lt 1\na changestage square 3 1 linear\n");
    const std::string before = Written();
    {
        // The disk counts as full as long as this object lives. The braces mark the moment when
        // there is room again.
        const FullDisk full;
        AllowErrors("can't be written");
        DoubleClick("Notes lc", 2);
        PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
        EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("not yet in the file")) << TextOf("NoticeMenu/InfoText");
        EXPECT_EQ(Written(), before);
        Pass(1s);
        Tap("NoticeMenu/OkButton");
        Pass(1s);
    }
    // Starting the song has to write the waiting change first, because the stage reads its chart
    // from the file.
    Strike(Key::Space);
    PassUntil("the play", [] { return !StageDataSource::SongIsPaused(); });
    EXPECT_TRUE(Written().contains("n short lc 2\n")) << "the stage plays what the author sees";
    Strike(Key::Space);

    const auto leave = [this] {
        Tap("PauseCanvas/PauseButton");
        Pass(3s);
        Tap("PauseCanvas/ReturnButton");
    };
    {
        const FullDisk full;
        DoubleClick("Notes lb", 3);
        PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
        Pass(1s);
        Tap("NoticeMenu/OkButton");
        Pass(1s);
        leave();
        PassUntil("the question", [] { return IsShown("DoubleChoiceMenu"); });
        EXPECT_TRUE(TextOf("DoubleChoiceMenu/InfoText").contains("not yet in the file")) << TextOf("DoubleChoiceMenu/InfoText");
        Pass(1s);
        Tap("DoubleChoiceMenu/DenyButton");
        Pass(1s);
        // Another attempt to write while the disk is still full. It fails quietly, and the change
        // has to stay in memory for later.
        engine::App::SetPaused(true);
        engine::App::SetPaused(false);
        EXPECT_FALSE(Written().contains("lb"));
    }
    // The pause menu is still open from before, so this tap alone is enough. There is room again,
    // so the change is written and no question is asked.
    Tap("PauseCanvas/ReturnButton");
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    EXPECT_TRUE(Written().contains("n short lc 2\nn short lb 3\n")) << Written();
}

TEST_F(ChartEditorTest, WhatAFullDiskRefusedGivesWayToWhatItsAuthorTypesThen) {
    Open("n short lt 1\na changestage square 3 1 linear\n");
    const std::string typed = "section offset:0 bpm:60\nn short rb 5";
    const auto time = std::filesystem::last_write_time(File());
    const auto refuseThenType = [&](float beat, const std::string& text) {
        {
            const FullDisk full;
            AllowErrors("can't be written");
            DoubleClick("Notes lc", beat);
            PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
        }
        Pass(1s);
        Tap("NoticeMenu/OkButton");
        Pass(1s);
        engine::WriteFileSafely(File(), text);
        // The file gets back its old time, so the change can't be told from the time of writing.
        // It has to be noticed by the content.
        std::filesystem::last_write_time(File(), time); // of a disk that counts in days, or a clock that was set back
    };
    const auto unwritten = File().parent_path() / "backup" / "unwritten.chart.hard.txt";
    refuseThenType(2, typed);
    // Moving the cursor makes the editor look at the file again. It then finds the author's own
    // text, which takes precedence, and puts the change that couldn't be written into a copy in
    // the backup folder.
    engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>()->SetValue(2000);
    PassUntil("the hint", [] { return IsShown("IngameNotifyMenu"); });
    EXPECT_EQ(TextOf("IngameNotifyMenu/HintText"), "Your earlier text is kept in backup/unwritten.chart.hard.txt");
    EXPECT_EQ(Written(), typed + "\n");
    EXPECT_EQ(engine::ReadFile(unwritten), "section offset:0 bpm:60\nn short lt 1\nn short lc 2\na changestage square 3 1 linear");

    DoubleClick("Notes lb", 3);
    EXPECT_TRUE(Written().contains("n short lb 3")) << "a later change counts again";
    refuseThenType(4, typed + "\nn short rb 6");
    Tap("PauseCanvas/PauseButton");
    Pass(3s);
    Tap("PauseCanvas/RetryButton");
    PassUntil("the notice of the copy", [] { return IsShown("NoticeMenu"); });
    // The first copy is still there and must not be overwritten, so the second gets a number. This
    // time leaving by the retry button is what brings the difference to light.
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("backup/unwritten.2.chart.hard.txt")) << TextOf("NoticeMenu/InfoText");
    Pass(1s);
    Tap("NoticeMenu/OkButton");
    Pass(10s);
    EXPECT_EQ(Written(), typed + "\nn short rb 6\n");
}

TEST_F(ChartEditorTest, AFileThatTheAuthorProtectedStaysAsItIs) {
    Open("n short lt 1\n");
    const std::string before = Written();
    std::filesystem::permissions(File(), std::filesystem::perms::owner_read);
    // The disk has room here and the file itself forbids writing. The notice has to give that
    // reason, and the editor mustn't change the permissions to get its way.
    AllowErrors("can't be written");
    DoubleClick("Notes lc", 2);
    PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("read-only")) << TextOf("NoticeMenu/InfoText");
    EXPECT_EQ(Written(), before);
}

TEST_F(ChartEditorTest, AChartBehindALinkIsChangedWhereItLies) {
    Open("n short lt 1\n");
    const auto elsewhere = File().parent_path() / "elsewhere.txt";
    std::filesystem::rename(File(), elsewhere);
    // Writing a new file and renaming it over the old one would replace the link by a plain file.
    // The write has to go to the file that the link points at.
    std::filesystem::create_symlink("elsewhere.txt", File());
    DoubleClick("Notes lc", 2);
    EXPECT_TRUE(std::filesystem::is_symlink(File()));
    EXPECT_TRUE(engine::ReadFile(elsewhere).contains("n short lc 2"));
}

TEST_F(ChartEditorTest, NoChangeReachesTheSongThatIsOpenedNext) {
    Open("n short lt 1\n");
    const auto next = File().parent_path() / "next.txt";
    engine::WriteFileSafely(next, "section offset:0 bpm:90");
    PreStageData request = PreStageDataHolder::Current();
    request.ChartLoadPath = next.string();
    // The request now names another chart while the editor still shows the first. A change has to
    // go to the file that was opened, not to the one that the request holds at the moment.
    engine::Start(PreStageDataHolder::SetDataAsync(request));
    Pass(100ms);
    DoubleClick("Notes lc", 2);
    EXPECT_EQ(engine::ReadFile(next), "section offset:0 bpm:90");
    EXPECT_TRUE(Written().contains("n short lc 2")) << Written();
}

TEST_F(ChartEditorTest, LettersThatPlayElsewhereWriteAndEditHere) {
    Open("n short lt 1\n" + Wide);
    int taps = 0;
    StagePlayer::KeyDownEvent.Add([&] { ++taps; });
    const std::string before = Written();
    const auto strikeAll = [this] {
        for (const Key key : {Key::W, Key::F, Key::K, Key::O}) Strike(key);
    };
    // Strikes the letters once while paused and once more while the song plays, so both states are
    // covered by the count at the end.
    strikeAll();
    Tap("DefintionListButton");
    Tap("Layouts/List/wide");
    Tap("StagePositionNameInputField");
    Write("wefpokxcd");
    // Strikes of keys without text, among them those that delete, move the cursor or start the
    // song. While the field has the focus none of them may act, and the text has to stay as it was
    // typed.
    for (const Key key : {Key::W, Key::E, Key::F, Key::P, Key::O, Key::K, Key::X, Key::C, Key::D, Key::Q, Key::Space}) Strike(key);
    EXPECT_EQ(Find("StagePositionNameInputField").Get<engine::TextField>()->Text(), "wefpokxcd");
    Tap("StagePositionEditor/CancelButton");
    Tap("Layouts/HideButton");
    Strike(Key::Space);
    PassUntil("the play", [] { return !StageDataSource::SongIsPaused(); });
    strikeAll();
    Pass(100ms);
    EXPECT_EQ(taps, 0) << "while the editor is open, only fingers play";
    EXPECT_EQ(Written(), before);
}

TEST_F(ChartEditorTest, EachSectionCountsItsOwnBeats) {
    Open("n short lt 1\nsection offset:4000 bpm:120\nn short lc 1\n");
    engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>()->SetValue(5500);
    Pass(100ms);
    // At 5500 ms the second section has run for 1.5 seconds, which at 120 bpm is beat 3. The click
    // lies 1.4 beats to the right of the cursor, at 4.4, and snaps to 4. PlaceOnLane counts the
    // cursor in seconds, so 5.5 is added to cancel that out.
    DoubleClick("Notes rt", 5.5f + 1.4f); // the cursor stands on beat 3, and all beats are equally long on the timeline
    EXPECT_EQ(Written(), "section offset:0 bpm:60\nn short lt 1\nsection offset:4000 bpm:120\nn short lc 1\nn short rt 4\n");
    Screenshot("EditorTwoTempos");
    EXPECT_EQ(TextOf("Facts/Beat/Value"), "3.000");
    EXPECT_EQ(TextOf("Facts/BPM/Value"), "120");
}

TEST_F(ChartEditorTest, AMistakeTypedIntoTheFileIsToldAndTheEditorStays) {
    Open("n short lt 1\n");
    DoubleClick("Notes lc", 2);
    const auto expectNotice = [this](const char* reason) {
        PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
        EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains(reason)) << TextOf("NoticeMenu/InfoText");
        Pass(1s);
        Tap("NoticeMenu/OkButton");
        Pass(1s);
    };
    // "hop" is no kind of note, so the chart can't be read any more. Moving the cursor and
    // starting the song each read the file and have to quote the faulty line, while the editor
    // stays open.
    engine::WriteFileSafely(File(), "section offset:0 bpm:60\nn hop lt 1");
    Strike(Key::D);
    expectNotice("n hop lt 1");
    Strike(Key::Space);
    expectNotice("n hop lt 1");
    EXPECT_TRUE(IsShown("RevertButton"));
    engine::WriteFileSafely(File(), "section offset:0 bpm:60\nn short lt 1");
    const auto story = File().parent_path() / "StoryBoard/Texts/English.json";
    // The chart is right again, but a text file of the storyboard is broken. The notice has to
    // name that file, and once it is gone the song must start without the stage being left.
    engine::WriteFileSafely(story, "{{");
    Strike(Key::Space);
    expectNotice("English.json");
    std::filesystem::remove(story);
    Strike(Key::Space);
    PassUntil("the play", [] { return !StageDataSource::SongIsPaused(); });
}

TEST_F(ChartEditorTest, AllOfAMenuIsOnTheScreenOfATablet) {
    // The size is set before the stage opens, so that the menus are laid out for this narrower 4:3
    // screen from the start.
    engine::Window::SetSize({1440, 1080});
    Open("n short lt 1\n");
    Tap("CreateButton");
    Tap("ChartEditor_Family_MoveCamera");
    Pass(100ms);
    // The check looks at the whole screen, so its findings are narrowed to parts of the component
    // menu that lie outside of the screen.
    for (const std::string& fault : engine::HandheldCheck::Now().Faults)
        EXPECT_FALSE(fault.contains("outside of the screen") && fault.contains("ComponentMenu")) << fault;
}
