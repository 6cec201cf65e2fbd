/*
 * Describes notes in layers: the base holds trail, key and start, the long base adds a duration,
 * and EditorModeNoteKind sits between these and the concrete classes to supply type and copy. What
 * remains for a concrete class is its chart line, any value of its own and, where that value
 * should show, its tool tip. Times are kept as start and duration; the end is worked out from them
 * when asked for.
 */
#pragma once

#include "chart/NoteInfoModel.h"
#include "chart/TimeData.h"

#include <memory>

namespace QuorBrindlex {

/// A note as the chart editor holds it: in beats, and able to write its own line.
class AEditorModeNoteBaseInfo : public ABaseNoteInfoModel {
public:
    AEditorModeNoteBaseInfo(NotePosition position, EditorModeTimeData hitTime, std::string key)
        : ABaseNoteInfoModel(position, std::move(key)), HitTimeData(hitTime) {}

    virtual std::string ToChartFormat() const = 0;
    // Gives a new object of the same concrete kind, so changes to the copy leave this note as it
    // was.
    virtual std::shared_ptr<AEditorModeNoteBaseInfo> DeepCopy() const = 0;
    /// The rows of its tool tip.
    virtual std::string GetChartEditorDisplayString() const;

    float HitBeat() const { return HitTimeData.Beat; }
    void SetHitBeat(float newHitBeat) { HitTimeData.SetBeat(newHitBeat); }
    void SetNotePosition(NotePosition notePosition) { PositionType = notePosition; }
    std::string PositionTypeChartFormatString() const;
    /// ":fast", or nothing for the default group.
    std::string IndexString() const;

    EditorModeTimeData HitTimeData;
};

// The base of each note that has a length. The overlap check recognizes held notes by a cast to
// this class; a kind derived from the plain base would count as a single moment there.
class AEditorModeLongNoteBaseInfo : public AEditorModeNoteBaseInfo {
public:
    AEditorModeLongNoteBaseInfo(NotePosition position, EditorModeTimeData hitTime, EditorModeTimeData duration, std::string key)
        : AEditorModeNoteBaseInfo(position, hitTime, std::move(key)), DurationTimeData(duration) {}
    std::string GetChartEditorDisplayString() const override;

    float DurationInBeat() const { return DurationTimeData.Beat; }
    // Moves the end and leaves the start alone.
    void SetDurationInBeat(float newDurationBeat) { DurationTimeData.SetBeat(newDurationBeat); }
    // Never stored, so it can't disagree with the other two: a note from 4 to 6 whose start is set
    // to 5 then runs from 5 to 7.
    float EndBeat() const { return HitBeat() + DurationInBeat(); }

    EditorModeTimeData DurationTimeData;
};

/// Fills in what the kinds of note differ in: copying themselves, and their type.
template <class Self, class Base, NoteType Type>
class EditorModeNoteKind : public Base {
public:
    using Base::Base;
    NoteType GetNoteType() const override { return Type; }
    // The cast holds only if Self is the very class that derives from this one; naming another
    // kind would still compile if it shares this base, but copy the wrong thing. Going through
    // Self's copy constructor brings along fields such as Direction and MaxHitTime, which Base
    // doesn't know.
    std::shared_ptr<AEditorModeNoteBaseInfo> DeepCopy() const override { return std::make_shared<Self>(static_cast<const Self&>(*this)); }
};

class EditorModeShortNoteInfo : public EditorModeNoteKind<EditorModeShortNoteInfo, AEditorModeNoteBaseInfo, NoteType::Short> {
public:
    using EditorModeNoteKind::EditorModeNoteKind;
    std::string ToChartFormat() const override;
};

class EditorModeCatchNoteInfo : public EditorModeNoteKind<EditorModeCatchNoteInfo, AEditorModeNoteBaseInfo, NoteType::Catch> {
public:
    using EditorModeNoteKind::EditorModeNoteKind;
    std::string ToChartFormat() const override;
};

class EditorModeSwipeNoteInfo : public EditorModeNoteKind<EditorModeSwipeNoteInfo, AEditorModeNoteBaseInfo, NoteType::Swipe> {
public:
    // Written out because an inherited constructor would leave Direction without a value.
    EditorModeSwipeNoteInfo(NotePosition position, SwipeDirection direction, EditorModeTimeData hitTime, std::string key)
        : EditorModeNoteKind(position, hitTime, std::move(key)), Direction(direction) {}
    std::string ToChartFormat() const override;
    std::string GetChartEditorDisplayString() const override;

    SwipeDirection Direction;
};

class EditorModeLongNoteInfo : public EditorModeNoteKind<EditorModeLongNoteInfo, AEditorModeLongNoteBaseInfo, NoteType::Long> {
public:
    using EditorModeNoteKind::EditorModeNoteKind;
    std::string ToChartFormat() const override;
};

class EditorModeCatchLongNoteInfo : public EditorModeNoteKind<EditorModeCatchLongNoteInfo, AEditorModeLongNoteBaseInfo, NoteType::Clong> {
public:
    using EditorModeNoteKind::EditorModeNoteKind;
    std::string ToChartFormat() const override;
};

// A held note that also carries a number of hits, so it replaces both the line and the tool tip of
// the long notes.
class EditorModeCompoundNoteInfo : public EditorModeNoteKind<EditorModeCompoundNoteInfo, AEditorModeLongNoteBaseInfo, NoteType::Compound> {
public:
    // The count comes before the two times here, though the chart line has it behind them.
    EditorModeCompoundNoteInfo(NotePosition position, int maxHitTime, EditorModeTimeData hitTime, EditorModeTimeData duration,
                               std::string key)
        : EditorModeNoteKind(position, hitTime, duration, std::move(key)), MaxHitTime(maxHitTime) {}
    std::string ToChartFormat() const override;
    std::string GetChartEditorDisplayString() const override;

    int MaxHitTime;
};

} // namespace QuorBrindlex
