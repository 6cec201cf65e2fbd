#pragma once

#include "chart/NoteInfoModel.h"
#include "chart/TimeData.h"

namespace QuorBrindlex {

/// A note as the stage plays it, in milliseconds. It is shared with the controller that shows it.
class APlayModeNoteBaseInfo : public ABaseNoteInfoModel {
public:
    APlayModeNoteBaseInfo(NotePosition position, PlayModeTimeData hitTime, std::string key);

    int HitTimeInMillieSecond() const { return HitTimeData.GetCachedMillieSecond(); }
    virtual int EndTimeInMillieSecond() const { return HitTimeInMillieSecond(); }
    /// What a finger that acts then misses the note by: positive when it comes early.
    int SignedHitDifferenceInMillieSecond(int songPosInMillieSecond) const { return HitTimeInMillieSecond() - songPosInMillieSecond; }
    virtual bool CanBeHit(int songPosInMillieSecond) const {
        return Active && SignedHitDifferenceInMillieSecond(songPosInMillieSecond) <= MostEarlyInMillieSecond_;
    }
    bool HasPassed(int songPosInMillieSecond) const {
        return SignedHitDifferenceInMillieSecond(songPosInMillieSecond) <= -MostLateInMillieSecond_;
    }
    /// For the next one on its trail. A press that is far off one of them was meant for the other: otherwise a tap too many, or one too
    /// few, would cost all notes of a fast run.
    void ShareTimeWith(APlayModeNoteBaseInfo& next);
    /// How many combo units it is worth.
    virtual int MaximumCombo() const { return 1; }

    void EnableOnSameBeat() { OnSameBeat = true; }
    void Deactivate() { Active = false; }

    // The size of its picture on the trail.
    virtual float DefaultHeight() const { return 0.001f; }
    virtual float DefaultWidth() const { return 1.65f; }
    virtual float DefaulLength() const { return 0.8f; }

    const std::string UUID;
    PlayModeTimeData HitTimeData;
    bool OnSameBeat = false; // within 7 ms of a neighbour
    bool Active = true;

private:
    // How far from its hit time a finger can be and still mean it.
    int MostEarlyInMillieSecond_ = 200, MostLateInMillieSecond_ = 200;
};

class PlayModeShortNoteInfo : public APlayModeNoteBaseInfo {
public:
    using APlayModeNoteBaseInfo::APlayModeNoteBaseInfo;
    NoteType GetNoteType() const override { return NoteType::Short; }
};

class PlayModeCatchNoteInfo : public PlayModeShortNoteInfo {
public:
    using PlayModeShortNoteInfo::PlayModeShortNoteInfo;
    NoteType GetNoteType() const override { return NoteType::Catch; }
    float DefaultWidth() const override { return 0.85f * APlayModeNoteBaseInfo::DefaultWidth(); }
};

class PlayModeSwipeNoteInfo : public PlayModeShortNoteInfo {
public:
    PlayModeSwipeNoteInfo(NotePosition position, SwipeDirection direction, PlayModeTimeData hitTime, std::string key)
        : PlayModeShortNoteInfo(position, hitTime, std::move(key)), Direction(direction) {}
    NoteType GetNoteType() const override { return NoteType::Swipe; }

    SwipeDirection Direction;
};

class APlayModeLongNoteBaseInfo : public APlayModeNoteBaseInfo {
public:
    APlayModeLongNoteBaseInfo(NotePosition position, PlayModeTimeData hitTime, PlayModeDurationTimeData duration, std::string key)
        : APlayModeNoteBaseInfo(position, hitTime, std::move(key)), DurationTimeData(duration) {}
    int DurationInMillieSecond() const { return DurationTimeData.GetCachedMillieSecond(); }
    int EndTimeInMillieSecond() const override { return HitTimeInMillieSecond() + DurationInMillieSecond(); }
    /// The bar is never drawn longer than one travel of a note.
    float NoteMaxLength() const;
    float DefaultWidth() const override { return 0.9f * APlayModeNoteBaseInfo::DefaultWidth(); }

    PlayModeDurationTimeData DurationTimeData;
};

class PlayModeLongNoteInfo : public APlayModeLongNoteBaseInfo {
public:
    using APlayModeLongNoteBaseInfo::APlayModeLongNoteBaseInfo;
    NoteType GetNoteType() const override { return NoteType::Long; }
    int MaximumCombo() const override { return 2; }
    /// True while its head still waits to be judged, despite the name.
    bool HasNoteBeenHit = true;
};

class PlayModeCatchLongNoteInfo : public PlayModeLongNoteInfo {
public:
    using PlayModeLongNoteInfo::PlayModeLongNoteInfo;
    NoteType GetNoteType() const override { return NoteType::Clong; }
};

class PlayModeCompountNoteInfo : public APlayModeLongNoteBaseInfo {
public:
    PlayModeCompountNoteInfo(NotePosition position, PlayModeTimeData hitTime, PlayModeDurationTimeData duration, int maxHitCount,
                             std::string key)
        : APlayModeLongNoteBaseInfo(position, hitTime, duration, std::move(key)), MaxHitCount(maxHitCount) {}
    NoteType GetNoteType() const override { return NoteType::Compound; }
    int MaximumCombo() const override { return MaxHitCount; }
    /// From its hit time on, not before.
    bool CanBeHit(int songPosInMillieSecond) const override { return Active && songPosInMillieSecond >= HitTimeInMillieSecond(); }
    void IncrementHitCount() { ++CurrentHitCount; }
    /// What the hits that are missing at its end get: half of them make a Good.
    NoteHitType FinalJudgement() const;

    int MaxHitCount, CurrentHitCount = 0;
};

} // namespace QuorBrindlex
