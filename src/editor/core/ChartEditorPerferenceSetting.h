#pragma once

#include "engine/data/Data.h"

#include <array>
#include <filesystem>
#include <span>

namespace QuorBrindlex {

/// How the author likes the timeline. It lies in a file of its own, which is written at every change.
class ChartEditorPerferenceSetting {
public:
    static std::filesystem::path PerfenceSavePath();
    /// The one that is in force.
    static const ChartEditorPerferenceSetting& Current() { return Current_; }
    /// With a missing or broken file: the defaults.
    static void LoadSettingFromDisk();
    template <class T>
    static void Set(T ChartEditorPerferenceSetting::* member, T value) {
        if (Current_.*member == value) return;
        Current_.*member = value;
        WriteSettingToDisk();
    }

    int EditorTrailLengthPerBeatIndex = 8, EditorTrailHeightIndex = 4; // into the tables of ChartEditorScreenRefreshHelper
    bool Show8thBeatLine = false, Show16thBeatLine = false, Show32thBeatLine = false, Show12thBeatLine = false, Show24thBeatLine = false;
    bool operator==(const ChartEditorPerferenceSetting&) const = default;

private:
    static void WriteSettingToDisk();
    static ChartEditorPerferenceSetting Current_;
    DATA(ChartEditorPerferenceSetting, EditorTrailLengthPerBeatIndex, EditorTrailHeightIndex, Show8thBeatLine, Show16thBeatLine,
         Show32thBeatLine, Show12thBeatLine, Show24thBeatLine)
};

/// The lines between whole beats that the author can switch on. What is created on the timeline snaps to them.
class ChartEditorBeatLineHelper {
public:
    struct Division {
        bool ChartEditorPerferenceSetting::* Show;
        std::array<float, 7> Lines; // as parts of the beat, ascending; 0 ends them
        engine::Color Color;
        std::span<const float> Positions() const {
            return {Lines.data(), std::size_t(std::find(Lines.begin(), Lines.end(), 0.f) - Lines.begin())};
        }
        bool IsShown() const { return ChartEditorPerferenceSetting::Current().*Show; }
    };
    /// In the order in which they are drawn. Thirds and sixths are the short decimals that charts are written with.
    static const std::array<Division, 5> Divisions;

    /// Down to the last line that is shown, or the whole beat. What lies before a line by no more than the tolerance belongs to it: without
    /// one, what was written with three decimals wouldn't find its own line again.
    static float GetSnapBeat(float beat, float tolerance = 0.0005f);
};

} // namespace QuorBrindlex
