/*
 * Holds a note between the parsing of its line and its use in the editor or in play. NoteParser
 * makes one object for each trail that a line names. The base class keeps what all kinds share,
 * and each concrete kind adds its own data and supplies both conversions. Offset and tempo are not
 * stored here, so they come in only with the conversion to play.
 */
#pragma once

#include "chart/NoteInfoModel.h"

#include <memory>

namespace QuorBrindlex {

// Declaring these is enough for the shared pointers below. The full types are needed only where
// the conversions create them.
class APlayModeNoteBaseInfo;
class AEditorModeNoteBaseInfo;

/// A note as its chart line gives it: in beats of its section.
class AIntermediateNoteInfo : public ABaseNoteInfoModel {
public:
    AIntermediateNoteInfo(NotePosition position, float beat, std::string key)
        : ABaseNoteInfoModel(position, std::move(key)), HitBeat(beat) {}
    virtual std::shared_ptr<AEditorModeNoteBaseInfo> ConvertToEditorMode() const = 0;
    virtual std::shared_ptr<APlayModeNoteBaseInfo> ConverToPlayMode(int offset, float bpm) const = 0;

    // Editor and play times are both derived from this beat, so a change to it affects only
    // conversions made afterwards.
    float HitBeat;
};

class IntermediateShortNoteInfo : public AIntermediateNoteInfo {
public:
    using AIntermediateNoteInfo::AIntermediateNoteInfo;
    NoteType GetNoteType() const override { return NoteType::Short; }
    std::shared_ptr<AEditorModeNoteBaseInfo> ConvertToEditorMode() const override;
    std::shared_ptr<APlayModeNoteBaseInfo> ConverToPlayMode(int offset, float bpm) const override;
};

class IntermediateCatchNoteInfo : public AIntermediateNoteInfo {
public:
    using AIntermediateNoteInfo::AIntermediateNoteInfo;
    NoteType GetNoteType() const override { return NoteType::Catch; }
    std::shared_ptr<AEditorModeNoteBaseInfo> ConvertToEditorMode() const override;
    std::shared_ptr<APlayModeNoteBaseInfo> ConverToPlayMode(int offset, float bpm) const override;
};

class IntermediateSwipeNoteInfo : public AIntermediateNoteInfo {
public:
    IntermediateSwipeNoteInfo(NotePosition position, SwipeDirection direction, float beat, std::string key)
        : AIntermediateNoteInfo(position, beat, std::move(key)), Direction(direction) {}
    NoteType GetNoteType() const override { return NoteType::Swipe; }
    std::shared_ptr<AEditorModeNoteBaseInfo> ConvertToEditorMode() const override;
    std::shared_ptr<APlayModeNoteBaseInfo> ConverToPlayMode(int offset, float bpm) const override;

    // A swipe line gives one direction for all its trails, so the notes made from it share this
    // value.
    SwipeDirection Direction;
};

class IntermediateLongNoteInfo : public AIntermediateNoteInfo {
public:
    IntermediateLongNoteInfo(NotePosition position, float beat, float durationInBeat, std::string key)
        : AIntermediateNoteInfo(position, beat, std::move(key)), DurationInBeat(durationInBeat) {}
    NoteType GetNoteType() const override { return NoteType::Long; }
    std::shared_ptr<AEditorModeNoteBaseInfo> ConvertToEditorMode() const override;
    std::shared_ptr<APlayModeNoteBaseInfo> ConverToPlayMode(int offset, float bpm) const override;

    // A length, not an end: the parser subtracts the hit beat from the line's end beat, so 4 and 6
    // are kept as 2. Changing HitBeat therefore moves the whole note.
    float DurationInBeat;
};

// Reuses the data and constructor of the long note, but has to override the type and both
// conversions: an inherited one would quietly produce a plain long note.
class IntermediateCatchLongNoteInfo : public IntermediateLongNoteInfo {
public:
    using IntermediateLongNoteInfo::IntermediateLongNoteInfo;
    NoteType GetNoteType() const override { return NoteType::Clong; }
    std::shared_ptr<AEditorModeNoteBaseInfo> ConvertToEditorMode() const override;
    std::shared_ptr<APlayModeNoteBaseInfo> ConverToPlayMode(int offset, float bpm) const override;
};

class IntermediateCompoundNoteInfo : public IntermediateLongNoteInfo {
public:
    IntermediateCompoundNoteInfo(NotePosition position, float beat, float durationInBeat, int maxHitTime, std::string key)
        : IntermediateLongNoteInfo(position, beat, durationInBeat, std::move(key)), MaxHitTime(maxHitTime) {}
    NoteType GetNoteType() const override { return NoteType::Compound; }
    std::shared_ptr<AEditorModeNoteBaseInfo> ConvertToEditorMode() const override;
    std::shared_ptr<APlayModeNoteBaseInfo> ConverToPlayMode(int offset, float bpm) const override;

    // A whole number of hits, taken from the last token of the line, where other kinds have a
    // beat.
    int MaxHitTime;
};

} // namespace QuorBrindlex
