/*
 * Runs random edits on the downloaded charts in a live editor and compares the chart model with
 * the saved text, the layout library and the notes on the stage. For a chart, the test body opens
 * its text with extra lines added, then alternates one random command with one round of checks.
 * Afterwards it undoes everything and expects the opening state back. The chosen commands come
 * from one seeded generator, and the checks read the chart that the records hold as current.
 */
#include "tests/chart/ChartText.h"
#include "tests/editor/ChartEditorGameTest.h"

#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeNotes.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageDefinitions.h"
#include "editor/core/ChartEditorFunctionUtility.h"
#include "editor/core/StageEditorPlaySongFromMillieSecondSlider.h"
#include "engine/platform/Folders.h"
#include "engine/ui/Button.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/TextField.h"
#include "stage/StageDataSource.h"

#include <algorithm>
#include <cmath>
#include <random>
#include <set>

using namespace QuorBrindlex;
namespace fs = std::filesystem;

// Share number n takes charts n, n + 24, n + 48 and so on, so share 3 runs charts 3, 27, 51. The
// loop step and the parameter range both use this constant and must agree, or charts would be
// skipped or run twice.
static constexpr int Shares = 24; // side by side, a few charts each

/// An author who doesn't know what they want: changes, undoes and redoes at random, and expects that the file, the stage and the menus
/// always say what the editor shows. EDITOR_SEEDS=100 tries for longer.
class EveryChartInTheEditorTest : public ChartEditorTest, public testing::WithParamInterface<int> {
protected:
    using Lines = std::vector<std::string>;
    // Looked up anew at each use, so a check after a command or an undo reads whichever chart is
    // current by then.
    static const EditorModeStageChart& Model() { return *Records().CurrentChart(); }
    static ChartEditorFunctionUtility& Commands() { return *engine::ObjectLoop::Find<ChartEditorFunctionUtility>(); }
    // Gives 0 to count - 1. The count must not be zero, because of the remainder, so callers
    // picking from a list that may be empty check it first.
    unsigned Any(std::size_t count) { return unsigned(Random_() % count); }
    // Gives 0 to 99.875 in steps of an eighth. Eighths are exact in a float, so the beat itself
    // brings no rounding into the comparison of texts.
    float AnyBeat() { return float(Any(800)) / 8; }

    // --- What the author does ---
    void DoSomething() {
        // The section is picked before the command, and commands that need one get it by its
        // offset. These draws happen even for cases that ignore the section, such as undo.
        const auto& section = *Model().NoteSegments[Any(Model().NoteSegments.size())];
        const int offset = section.OffsetInMilliSecond;
        switch (Any(11)) {
        case 0:
            Did_ += "add ";
            return AddANote(offset);
        case 1: {
            Did_ += "act ";
            const auto kinds = StageActionKind::OnTimeline();
            const auto action = std::make_shared<IntermediateStageActionModel>(kinds[Any(kinds.size())]);
            action->StartBeat = AnyBeat();
            action->InputValue = float(Any(5)) / 4;
            action->NewStageName = "square";
            // The command starts first, since Answer looks for a menu already on screen and
            // returns at once if there is none.
            engine::Start(Commands().CreateStageActionFromTemplateAsync(offset, action));
            return Answer();
        }
        case 2:
            Did_ += "delete ";
            return engine::Start(Commands().DeleteContainerAsync(AnyElements(offset)));
        case 3:
            Did_ += "edit ";
            engine::Start(Commands().ShowMenuAndEditContainerAsync(AnyElements(offset)));
            return Answer();
        case 4:
            Did_ += "copy ";
            engine::Start(Commands().ShowMenuAndCopyContainerAsync(AnyElements(offset)));
            return Answer();
        case 5:
            Did_ += "layout ";
            engine::Start(Commands().CreateDefinitionAsync());
            return Answer();
        case 6:
            // Without a layout in the chart this step does nothing and leaves no word in Did_.
            if (const auto layout = AnyLayout()) {
                Did_ += "rename ";
                engine::Start(Commands().EditDefinitionAsync(layout));
                // The name is typed between opening the menu and answering it, so an answer of No
                // has a typed name to discard. With 1000 possible names, two layouts may be given
                // the same one.
                Find("StagePositionNameInputField").Get<engine::TextField>()->SetText(fmt::format("own{}", Any(1000)));
                Answer();
            }
            return;
        case 7:
            if (const auto layout = AnyLayout()) {
                Did_ += "forget ";
                engine::Start(Commands().DeleteDefintionAsync(layout));
            }
            return;
        case 8:
            Did_ += "create ";
            engine::Start(Commands().CreateNoteAsync(
                offset, std::make_shared<EditorModeShortNoteInfo>(NotePosition::LeftTop, EditorModeTimeData(AnyBeat()), "default")));
            return Answer();
        case 9:
            Did_ += "undo ";
            return StrikeWithControl(Key::Z);
        default:
            Did_ += "redo ";
            return StrikeWithControl(Key::Y);
        }
    }

    void AddANote(int offset) {
        engine::Start(Commands().AddNoteAsync(
            offset, std::make_shared<EditorModeCatchNoteInfo>(NotePosition(Any(TrailCount)), EditorModeTimeData(AnyBeat()), "default")));
    }

    /// Whatever can be chosen there, and now and then No.
    void Answer() {
        if (!IsShown("ComponentMenu/Ground")) return; // nothing was asked
        // One answer in four is No; the rest confirm.
        const char* button = Any(4) == 0 ? "CancelButton" : "EnterButton";
        for (const auto& menu : Find("ComponentMenu/Ground").Children()) {
            if (!menu->IsActiveSelf()) continue;
            for (const auto& list : menu->FindAll<engine::DropDown>())
                if (Any(2)) list->SetValue(int(Any(list->Options().size())));
            const auto steps = menu->FindAll<engine::Button>();
            // Three draws among all the buttons of the menu, of which only step buttons are
            // clicked. Drawing the confirm or cancel button does nothing here, so the menu stays
            // open until the chosen answer below.
            for (int i = 0; i < 3; ++i)
                if (const auto& step = steps[Any(steps.size())]; step->Object().Name == "StepButton") step->Click();
            menu->FindByPath(button)->Get<engine::Button>()->Click();
        }
    }

    static bool IsOnTimeline(const AIntermediateBaseStageActionModel& action) {
        return std::ranges::count(StageActionKind::OnTimeline(), action.ActionType(), &StageActionKind::Type) > 0;
    }

    // Picks up to two notes and up to two actions from the section at this offset. A draw that
    // hits an element already chosen is spent, not repeated, so the selection can be smaller or
    // empty, and commands are tried with that too.
    ChartEditorComponentsContainer AnyElements(int offset) {
        ChartEditorComponentsContainer some{.SegmentOffset = offset};
        const auto& notes = Model().GetNoteSegmentByOffset(offset)->Components;
        const auto& actions = Model().GetActionSegmentByOffset(offset)->Components;
        for (unsigned i = Any(3); i > 0 && !notes.empty(); --i)
            if (const auto& note = notes[Any(notes.size())]; !std::ranges::count(some.Notes, note)) some.Notes.push_back(note);
        for (unsigned i = Any(3); i > 0 && !actions.empty(); --i)
            if (const auto& action = actions[Any(actions.size())]; IsOnTimeline(*action) && !std::ranges::count(some.StageActions, action))
                some.StageActions.push_back(action);
        return some;
    }

    std::shared_ptr<StagePositionDefinition> AnyLayout() {
        std::vector<std::shared_ptr<StagePositionDefinition>> layouts;
        for (const auto& definition : Model().Definitions)
            if (auto layout = std::dynamic_pointer_cast<StagePositionDefinition>(definition)) layouts.push_back(std::move(layout));
        return layouts.empty() ? nullptr : layouts[Any(layouts.size())];
    }

    // --- What must be true ---
    /// Lines of each kind that has no lane. The editor keeps them, whatever happens around them.
    static std::string WithHandwriting(const std::string& chart, bool hasStoryBoard) {
        const std::string storyBoard = "section offset:-1 bpm:60000\na storyboard text title text hello@you 0 500\n"
                                       "a storyboard text title color 255_0_0_255 0 500 linear\n";
        // The leading line break keeps the first added line apart from the chart's last one when
        // the text has no break at its end.
        return (hasStoryBoard ? "" : storyBoard) + chart +
               "\na cameraeffect main blur 0.5 16 2 linear\na changecolor trial 16 2 255_128_0_255 lt rt linear\na enableautohit 16 4\n"
               "a disableinput 16 4" +
               (hasStoryBoard ? "" : "\ndefine StoryBoardElement Text title");
    }
    // Keeps, in chart order, the lines containing one of these words. The match is case-sensitive,
    // so both spellings of storyboard are needed: one for the actions, one for the definition.
    static Lines Handwriting() {
        Lines lines = Model().ToChartFormatList();
        std::erase_if(lines, [](const std::string& line) {
            return std::ranges::none_of(
                std::to_array({"cameraeffect", "changecolor", "autohit", "disableinput", "storyboard", "StoryBoard", "beat "}),
                [&](const char* word) { return line.contains(word); });
        });
        return lines;
    }

    // A failed ASSERT leaves only this method; the step loop then stops because it asks
    // HasFailure.
    void ExpectOneTruth() {
        ASSERT_EQ(Handwriting(), Handwriting_);
        const Lines lines = Model().ToChartFormatList();
        ASSERT_EQ(engine::ReadFile(File()), fmt::format("{}", fmt::join(lines, "\n")));
        const auto [read, error] = ChartText::Parse(lines);
        ASSERT_EQ(error, "");
        // Reading the lines and writing them again must give the same lines, so nothing is lost or
        // reformatted on the way.
        ASSERT_EQ(ChartText::ForEditor(lines)->ToChartFormatList(), lines);

        // The library is shared beyond the chart, so it must hold the default names plus those the
        // chart defines now. A name left behind by a deleted or undone layout fails here, as does
        // a missing one.
        std::set<std::string> expected, known;
        for (const auto& [name, layout] : StagePositionLibrary::GetDefaulTrailPositionLibrary()) expected.insert(name);
        for (const auto& definition : Model().Definitions)
            if (const auto* layout = dynamic_cast<const StagePositionDefinition*>(definition.get()))
                expected.insert(layout->NewStagePositionName);
        for (const auto& [name, layout] : StagePositionLibrary::GetAllTrailPositions()) known.insert(name);
        ASSERT_EQ(known, expected);
    }

    /// Trail, kind and time of each note, in the order of times.
    using Hits = std::vector<std::tuple<int, NotePosition, NoteType>>;
    void ExpectTheStageToPlayTheModel() {
        const auto cursor = engine::ObjectLoop::Find<StageEditorPlaySongFromMillieSecondSlider>();
        // Moves the cursor to a different value on every call: 0 becomes 1, anything else becomes
        // 0. The stage then gets half a second before its notes are read.
        cursor->SetValue(cursor->Value() == 0 ? 1 : 0);
        Pass(500ms);
        Hits expected, played;
        for (const auto& section : Model().NoteSegments)
            for (const auto& note : section->Components) {
                // Beats are converted with the play mode's own time class, using the offset and
                // tempo of the note's section, so both sides round alike.
                const int time = PlayModeTimeData(note->HitBeat(), section->OffsetInMilliSecond, section->BPM).GetCachedMillieSecond();
                // Notes before the cursor are not expected: with the cursor at 1, a note at 0 ms
                // is left out.
                if (time >= cursor->Value()) expected.emplace_back(time, note->PositionType, note->GetNoteType());
            }
        for (const auto& note : StageDataSource::CurrentPlayModeChart()->NoteHashSet)
            played.emplace_back(note->HitTimeInMillieSecond(), note->PositionType, note->GetNoteType());
        // Both lists are sorted because neither needs to come in order of time. Repeated entries
        // stay, so the number of equal notes must match as well.
        std::ranges::sort(expected);
        std::ranges::sort(played);
        EXPECT_EQ(played, expected);
    }

    std::mt19937 Random_;
    // The words of the steps so far, shown with a failure to tell what led to it.
    std::string Did_;
    Lines Handwriting_;
};

TEST_P(EveryChartInTheEditorTest, SaysTheSameOnTheScreenInTheFileAndOnTheStage) {
    std::vector<fs::path> charts;
    for (const auto& entry : fs::recursive_directory_iterator(engine::Folders::Program() / "content/downloads"))
        if (const std::string name = entry.path().filename().string(); name.starts_with("chart.") && name.ends_with(".txt"))
            charts.push_back(entry.path());
    // Directory order is unspecified, while the index decides both share and seed. Sorting keeps
    // them the same from run to run for the same set of files.
    std::ranges::sort(charts);
    ASSERT_GE(charts.size(), 40u);
    const char* asked = std::getenv("EDITOR_SEEDS");
    const int seeds = asked ? std::atoi(asked) : 1;
    for (std::size_t i = std::size_t(GetParam()); i < charts.size(); i += Shares)
        for (int seed = 1; seed <= seeds; ++seed) {
            Did_.clear();
            // Chart 27 with seed 2 starts from 2027, so a failing run can be repeated from the
            // chart and seed in its trace.
            Random_.seed(unsigned(seed * 1000) + unsigned(i));
            const fs::path storyBoard = File().parent_path() / "StoryBoard";
            // Clears what the previous chart left, so a chart without a storyboard folder doesn't
            // find another's.
            fs::remove_all(storyBoard);
            const bool hasStoryBoard = fs::exists(charts[i].parent_path() / "StoryBoard");
            if (hasStoryBoard) fs::copy(charts[i].parent_path() / "StoryBoard", storyBoard, fs::copy_options::recursive);
            OpenText(WithHandwriting(engine::ReadFile(charts[i]), hasStoryBoard));
            const Lines first = Model().ToChartFormatList();
            Handwriting_ = Handwriting();
            // A chart without its own storyboard gets seven such lines added; one with its own
            // gets four, so at least one more must come from the chart itself.
            ASSERT_GE(Handwriting_.size(), 5u);
            AddANote(Model().NoteSegments.front()->OffsetInMilliSecond); // the file is written at the first change
            Pass(50ms);
            for (int step = 0; step < 25 && !HasFailure(); ++step) {
                SCOPED_TRACE(fmt::format("{}, seed {}: {}", charts[i].string(), seed, Did_));
                DoSomething();
                Pass(50ms);
                ExpectOneTruth();
            }
            SCOPED_TRACE(fmt::format("{}, seed {}: {}", charts[i].string(), seed, Did_));
            ExpectTheStageToPlayTheModel();
            while (Records().HasPastChartRecord()) StrikeWithControl(Key::Z);
            // The text was taken before the first added note, so undoing must remove that note
            // along with the random steps.
            EXPECT_EQ(Model().ToChartFormatList(), first);
            ExpectTheStageToPlayTheModel();
            // The EXPECT checks don't leave the test themselves; this keeps a failure from
            // carrying over into the next chart.
            if (HasFailure()) return;
        }
}
INSTANTIATE_TEST_SUITE_P(Share, EveryChartInTheEditorTest, testing::Range(0, Shares));
