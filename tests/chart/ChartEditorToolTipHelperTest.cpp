/*
 * Checks the text that the chart editor shows for a note or an action: one row for each property,
 * with a caption, a position tag and the value. The fixture loads the texts first, because the
 * captions come from them in the player's language. The tests then look at the captions of four
 * languages, at rows of notes and actions parsed from a small chart, and at an action whose kind
 * is made up on the spot.
 */
#include "chart/ChartEditorToolTipHelper.h"
#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/IntermediateStageActions.h"
#include "core/localization/TextManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "tests/GameTest.h"
#include "tests/chart/ChartText.h"

#include <set>

using namespace QuorBrindlex;

class ChartEditorToolTipHelperTest : public GameTest {
protected:
    ChartEditorToolTipHelperTest() {
        auto texts = TextManager::LoadTextsAsync();
        PassUntil("the texts", [&] { return texts.IsDone(); });
        texts.Take();
    }
};

// Rows with equal captions would all show the last one's value.
TEST_F(ChartEditorToolTipHelperTest, ALanguageHasNoCaptionTwice) {
    // Gathers the captions of the four languages, to see at the end whether they differ enough
    // from one another.
    std::set<std::string> all;
    for (const Language language : {Language::English, Language::Japanese, Language::ChineseSimplified, Language::ChineseTraditional}) {
        PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, language);
        using Strings = ChartEditorStrings;
        const std::set<std::string> captions{Strings::NoteType(), Strings::Trail(),   Strings::StartBeat(),
                                             Strings::Duration(), Strings::EndBeat(), Strings::CompoundNoteHitTimes(),
                                             Strings::Opacity()};
        // The set drops what is equal, so seven captions stay seven only if no two are the same.
        // An empty one would still count, hence the next check.
        EXPECT_EQ(captions.size(), 7u) << engine::NameOf(language);
        EXPECT_FALSE(captions.contains(""));
        all.insert(captions.begin(), captions.end());
    }
    // Four times seven makes 28 at most, and the bound leaves room for ten that languages share.
    // If two of them fell back to English, no more than 14 would be left.
    EXPECT_GE(all.size(), 18u) << "a language speaks English";
}

TEST_F(ChartEditorToolTipHelperTest, NotesAndActionsTellWhatTheyAre) {
    // At 60 bpm without an offset. The compound note gives its start 5, its end 7.5 and 3 taps, so
    // the length of 2.5 beats in its rows is worked out. The actions give start and length
    // instead, and there the end is worked out.
    const auto chart = ChartText::ForEditor(
        "section offset:0 bpm:60\nn swipe out lt 4\nn compound rb 5 7.5 3\na s_movecamera abs_position y 1 2 -0.5 linear\n"
        "a changeopacity trail lt 4 1 0.5 linear\na changetrailscale width rb 2 5 1 linear");
    const auto& notes = chart->NoteSegments.front()->Components;
    const auto& actions = chart->ActionSegments.front()->Components;
    EXPECT_EQ(notes.at(0)->GetChartEditorDisplayString(), "Note <pos=210>Swipe Out\nTrail <pos=210>LeftTop\nStart beat <pos=210>4\n");
    EXPECT_EQ(notes.at(1)->GetChartEditorDisplayString(),
              "Note <pos=210>Compound\nTaps <pos=210>3\nTrail <pos=210>RightBottom\nStart beat <pos=210>5\n"
              "Beats long <pos=210>2.5\nEnd beat <pos=210>7.5\n");
    EXPECT_EQ(actions.at(0)->GetChartEditorDisplayString(),
              "S Move Camera <pos=210>Absolute y\nStart beat <pos=210>1\nBeats long <pos=210>2\n"
              "End beat <pos=210>3\ny <pos=210>-0.5\nEasing Mode <pos=210>linear\n");
    // The opacity 0.5 is shown in percent, and the trail stays as short as the chart writes it,
    // while notes spell theirs out.
    EXPECT_EQ(actions.at(1)->GetChartEditorDisplayString(),
              "Change Opacity <pos=210>Trail lt\nStart beat <pos=210>4\nBeats long <pos=210>1\n"
              "End beat <pos=210>5\nOpacity <pos=210>50%\nEasing Mode <pos=210>linear\n");
    EXPECT_EQ(actions.at(2)->GetChartEditorDisplayString(), "Trail Width <pos=210>rb\nStart beat <pos=210>5\nBeats long <pos=210>1\n"
                                                            "End beat <pos=210>6\nScale <pos=210>2\nEasing Mode <pos=210>linear\n");
}

TEST_F(ChartEditorToolTipHelperTest, ANewKindOfActionShowsWhatItHasAndNoMore) {
    using Field = StageActionKind::Field;
    // The action keeps looking at this very object: the change of Fields further down shows up in
    // its text. So the kind must live as long as the action.
    StageActionKind shake{.Type = StageActionType::MoveStage,
                          .Words = "shake",
                          .Fields = {Field::Start, Field::Duration, Field::Value},
                          .Effect = nullptr,
                          .Targets = nullptr,
                          .Title = "Shake Stage"};
    IntermediateStageActionModel action(shake);
    action.InputValue = 0.5f;
    // A fresh action starts at beat 0 and lasts 1 beat, which makes its end 1.
    const std::string span = "Start beat <pos=210>0\nBeats long <pos=210>1\nEnd beat <pos=210>1\n";
    EXPECT_EQ(action.GetChartEditorDisplayString(), "Shake Stage <pos=210>\n" + span + "Value <pos=210>0.5\n");

    // InputValue is still 0.5, but without Field::Value its row is gone. Camera and trail stand in
    // the title row, and the trail and the easing come from the defaults of the action.
    shake.Fields = {Field::Camera, Field::Trail, Field::Start, Field::Duration, Field::Easing};
    action.CameraIdentifier = "main";
    EXPECT_EQ(action.GetChartEditorDisplayString(), "Shake Stage <pos=210>main lt\n" + span + "Easing Mode <pos=210>easeinoutsine\n");
}
