/*
 * Loads and stores the timeline preferences and snaps beats to the lines they switch on. Every
 * change rewrites the file, and the beat lines read the setting in force each time they are asked.
 */
#include "editor/core/ChartEditorPerferenceSetting.h"

#include "engine/base/File.h"
#include "engine/base/Log.h"
#include "engine/platform/Folders.h"
#include "foundation/SerializableObjectDictionary.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_JSON(ChartEditorPerferenceSetting)

ChartEditorPerferenceSetting ChartEditorPerferenceSetting::Current_;

std::filesystem::path ChartEditorPerferenceSetting::PerfenceSavePath() {
    return engine::Folders::Data() / "ChartEditor" / "perference.txt";
}

void ChartEditorPerferenceSetting::LoadSettingFromDisk() {
    Current_ = {};
    const auto where = [] { return PerfenceSavePath().string(); };
    const auto read = [] {
        // Read into a local first, so that a text that breaks off halfway leaves the defaults in
        // Current_ untouched.
        ChartEditorPerferenceSetting stored;
        stored.EditorTrailLengthPerBeatIndex = stored.EditorTrailHeightIndex = 0; // what the file leaves out is none, as with the lines
        engine::FromJson(engine::ParseJson(engine::ReadFile(PerfenceSavePath()), "the text"), stored, "the text");
        Current_ = stored;
    };
    if (std::filesystem::exists(PerfenceSavePath())) {
        // One typing mistake must not cost all that stands there.
        const auto setAside = [] { std::filesystem::rename(PerfenceSavePath(), engine::NameAside(PerfenceSavePath())); };
        // Defaults are written only if the file was missing or the broken one could be moved away;
        // otherwise it stays as it is.
        if (engine::Guarded(where, read) || !engine::Guarded(where, setAside)) return;
    }
    engine::Guarded(where, WriteSettingToDisk); // authors may change it there
}

void ChartEditorPerferenceSetting::WriteSettingToDisk() {
    engine::WriteFileSafely(PerfenceSavePath(), JsonExtensions::Serialize(Current_, false));
}

using Setting = ChartEditorPerferenceSetting;
// Unused places in a row are filled with 0, which ends it; the row with seven lines is full and
// ends with the array.
const std::array<ChartEditorBeatLineHelper::Division, 5> ChartEditorBeatLineHelper::Divisions{{
    {&Setting::Show8thBeatLine, {0.5f}, {1, 0, 0, 0.4f}},
    {&Setting::Show16thBeatLine, {0.25f, 0.5f, 0.75f}, {1, 0.921569f, 0.015686f, 0.4f}},
    {&Setting::Show32thBeatLine, {0.125f, 0.25f, 0.375f, 0.5f, 0.625f, 0.75f, 0.875f}, {1, 0.647059f, 0, 0.5f}},
    {&Setting::Show12thBeatLine, {0.333f, 0.666f}, {0.854902f, 0.439216f, 0.082353f, 0.7f}},
    {&Setting::Show24thBeatLine, {0.1666f, 0.333f, 0.5f, 0.666f, 0.833f}, {1, 0, 1, 0.5f}},
}};

float ChartEditorBeatLineHelper::GetSnapBeat(float beat, float tolerance) {
    const float whole = std::floor(beat + tolerance), part = beat + tolerance - whole;
    float snapped = 0;
    for (const Division& division : Divisions)
        if (division.IsShown())
            for (const float line : division.Positions())
                if (line <= part) snapped = std::max(snapped, line);
    return whole + snapped;
}

} // namespace QuorBrindlex
