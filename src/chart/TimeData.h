#pragma once

#include "engine/base/Number.h"

#include <algorithm>

namespace QuorBrindlex {

/// A place or a length in beats of a chart's section.
class ABaseTimeData {
public:
    explicit ABaseTimeData(float beat) : Beat(beat) {}
    float GetBeat() const { return Beat; }
    float Beat;

protected:
    /// In 32 bits and in this order, so that every device plays the same milliseconds.
    static int ToMillieSecond(float beat, float bpm) { return Within(double(60 / bpm * beat * 1000)); }

    /// Five days: whatever a chart says, times can be added and subtracted without leaving the range of whole numbers.
    static int Within(double millieSeconds) {
        constexpr int farthest = 500'000'000;
        return std::clamp(engine::Cut(millieSeconds), -farthest, farthest);
    }
};

/// A moment of the song, in whole milliseconds from the start.
class PlayModeTimeData : public ABaseTimeData {
public:
    PlayModeTimeData(float beat, int offset, float bpm)
        : ABaseTimeData(beat), CachedMillieSecond_(Within(double(offset) + ToMillieSecond(beat, bpm))) {}
    int GetCachedMillieSecond() const { return CachedMillieSecond_; }

private:
    int CachedMillieSecond_;
};

class PlayModeDurationTimeData : public ABaseTimeData {
public:
    PlayModeDurationTimeData(float beats, float bpm) : ABaseTimeData(beats), CachedMillieSecond_(ToMillieSecond(beats, bpm)) {}
    int GetCachedMillieSecond() const { return CachedMillieSecond_; }

private:
    int CachedMillieSecond_;
};

/// What the chart editor keeps: beats alone.
class EditorModeTimeData : public ABaseTimeData {
public:
    using ABaseTimeData::ABaseTimeData;
    static EditorModeTimeData GetEditorModeTimeData(float beat) { return EditorModeTimeData(beat); }
    void SetBeat(float beat) { Beat = beat; }
    EditorModeTimeData DeepCopy() const { return *this; }
};

} // namespace QuorBrindlex
