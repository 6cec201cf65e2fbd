/*
 * Turns notes read from chart lines into the two forms that the editor and play work with. The
 * editor form is built from beats alone. The play form is built from the same beats together with
 * the offset and tempo of the note's section, so its caller must know that section. Each
 * conversion makes a new object and leaves the intermediate note as it was.
 */
#include "chart/IntermediateNotes.h"

#include "chart/EditorModeNotes.h"
#include "chart/PlayModeNotes.h"

namespace QuorBrindlex {

using EditorNote = std::shared_ptr<AEditorModeNoteBaseInfo>;
using PlayNote = std::shared_ptr<APlayModeNoteBaseInfo>;

EditorNote IntermediateShortNoteInfo::ConvertToEditorMode() const {
    return std::make_shared<EditorModeShortNoteInfo>(PositionType, EditorModeTimeData(HitBeat), KeyIndex);
}
EditorNote IntermediateCatchNoteInfo::ConvertToEditorMode() const {
    return std::make_shared<EditorModeCatchNoteInfo>(PositionType, EditorModeTimeData(HitBeat), KeyIndex);
}
EditorNote IntermediateSwipeNoteInfo::ConvertToEditorMode() const {
    return std::make_shared<EditorModeSwipeNoteInfo>(PositionType, Direction, EditorModeTimeData(HitBeat), KeyIndex);
}
// Start and length are both wrapped as EditorModeTimeData, so the compiler can't tell them apart
// and their order matters: a note from beat 4 to beat 6 passes 4, then 2.
EditorNote IntermediateLongNoteInfo::ConvertToEditorMode() const {
    return std::make_shared<EditorModeLongNoteInfo>(PositionType, EditorModeTimeData(HitBeat), EditorModeTimeData(DurationInBeat),
                                                    KeyIndex);
}
EditorNote IntermediateCatchLongNoteInfo::ConvertToEditorMode() const {
    return std::make_shared<EditorModeCatchLongNoteInfo>(PositionType, EditorModeTimeData(HitBeat), EditorModeTimeData(DurationInBeat),
                                                         KeyIndex);
}
// The hit count goes in before the times here, but after them in the play form below.
EditorNote IntermediateCompoundNoteInfo::ConvertToEditorMode() const {
    return std::make_shared<EditorModeCompoundNoteInfo>(PositionType, MaxHitTime, EditorModeTimeData(HitBeat),
                                                        EditorModeTimeData(DurationInBeat), KeyIndex);
}

// HitBeat counts within its section, so offset and bpm have to be those of that same section.
PlayNote IntermediateShortNoteInfo::ConverToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeShortNoteInfo>(PositionType, PlayModeTimeData(HitBeat, offset, bpm), KeyIndex);
}
PlayNote IntermediateCatchNoteInfo::ConverToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeCatchNoteInfo>(PositionType, PlayModeTimeData(HitBeat, offset, bpm), KeyIndex);
}
PlayNote IntermediateSwipeNoteInfo::ConverToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeSwipeNoteInfo>(PositionType, Direction, PlayModeTimeData(HitBeat, offset, bpm), KeyIndex);
}
// The length is converted by tempo alone, because it is no place in the song: two beats at 120
// beats a minute last one second wherever the section starts.
PlayNote IntermediateLongNoteInfo::ConverToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeLongNoteInfo>(PositionType, PlayModeTimeData(HitBeat, offset, bpm),
                                                  PlayModeDurationTimeData(DurationInBeat, bpm), KeyIndex);
}
PlayNote IntermediateCatchLongNoteInfo::ConverToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeCatchLongNoteInfo>(PositionType, PlayModeTimeData(HitBeat, offset, bpm),
                                                       PlayModeDurationTimeData(DurationInBeat, bpm), KeyIndex);
}
PlayNote IntermediateCompoundNoteInfo::ConverToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeCompountNoteInfo>(PositionType, PlayModeTimeData(HitBeat, offset, bpm),
                                                      PlayModeDurationTimeData(DurationInBeat, bpm), MaxHitTime, KeyIndex);
}

} // namespace QuorBrindlex
