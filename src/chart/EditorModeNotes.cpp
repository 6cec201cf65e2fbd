/*
 * Writes each kind of editor note as its line of chart text and passes its values on for the tool
 * tip. A line holds "n", the word for the kind, the trail, the beats and at the very end the key
 * group. Held notes write the beat they end at, not their duration.
 */
#include "chart/EditorModeNotes.h"

#include "chart/ChartEditorToolTipHelper.h"
#include "chart/NoteParser.h"
#include "foundation/FloatExtensions.h"

#include <fmt/format.h>

namespace QuorBrindlex {

// The note lines here write all their beats through this, so the numbers look alike in every kind.
static std::string Text(float beat) { return FloatExtensions::ToInvariantString(beat); }

std::string AEditorModeNoteBaseInfo::PositionTypeChartFormatString() const {
    return NoteParser::ParseNotePositionToChartFormat(PositionType);
}

// The formats put this behind the last value without a space, so a beat of 4 in the group "fast"
// ends the line with "4:fast".
std::string AEditorModeNoteBaseInfo::IndexString() const { return KeyIndex == DEFAULT_KEY_INDEX ? "" : ":" + KeyIndex; }

std::string EditorModeShortNoteInfo::ToChartFormat() const {
    return fmt::format("n short {} {}{}", PositionTypeChartFormatString(), Text(HitBeat()), IndexString());
}
std::string EditorModeCatchNoteInfo::ToChartFormat() const {
    return fmt::format("n catch {} {}{}", PositionTypeChartFormatString(), Text(HitBeat()), IndexString());
}
// The direction stands before the trail; in the other kinds the trail comes right behind the word.
std::string EditorModeSwipeNoteInfo::ToChartFormat() const {
    return fmt::format("n swipe {} {} {}{}", engine::NameOf(Direction), PositionTypeChartFormatString(), Text(HitBeat()), IndexString());
}
// A note that starts at 4 and lasts 2 beats is written with 4 and 6.
std::string EditorModeLongNoteInfo::ToChartFormat() const {
    return fmt::format("n long {} {} {}{}", PositionTypeChartFormatString(), Text(HitBeat()), Text(EndBeat()), IndexString());
}
std::string EditorModeCatchLongNoteInfo::ToChartFormat() const {
    return fmt::format("n clong {} {} {}{}", PositionTypeChartFormatString(), Text(HitBeat()), Text(EndBeat()), IndexString());
}
// The hit count is the last value here, so the key group is joined to it and not to a beat.
std::string EditorModeCompoundNoteInfo::ToChartFormat() const {
    return fmt::format("n compound {} {} {} {}{}", PositionTypeChartFormatString(), Text(HitBeat()), Text(EndBeat()), MaxHitTime,
                       IndexString());
}

std::string AEditorModeNoteBaseInfo::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetBaseNoteDisplayString(GetNoteType(), PositionType, HitBeat());
}
std::string AEditorModeLongNoteBaseInfo::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetLongNoteDisplayString(GetNoteType(), PositionType, HitBeat(), DurationInBeat(), EndBeat());
}
std::string EditorModeSwipeNoteInfo::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetSwipeNoteDisplayString(GetNoteType(), PositionType, Direction, HitBeat());
}
std::string EditorModeCompoundNoteInfo::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetCompoundNoteDisplayString(GetNoteType(), PositionType, MaxHitTime, HitBeat(), DurationInBeat(),
                                                                  EndBeat());
}

} // namespace QuorBrindlex
