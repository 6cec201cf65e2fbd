/*
 * Keeps the speed profiles of note groups and works out from them how far a note still has to
 * travel. Profiles are added to one shared library, and a calculator works on the copy it was
 * given, so later changes to the library don't reach it.
 */
#include "chart/NoteSpeed.h"

#include <cstdint>

namespace QuorBrindlex {

namespace {
// Allocated once and never freed, so it stays usable even while other static objects are being
// destroyed.
NoteSpeedProfiles& Library() {
    static NoteSpeedProfiles& library = *new NoteSpeedProfiles;
    return library;
}
constexpr const char* DefaultKey = "default";
} // namespace

void StageNoteTimeSpeedDataStaticLibrary::AddToLibrary(const std::string& key, std::vector<StageNoteTimeSpeedData> list) {
    // A profile without points would set its notes on their hit boxes from the start: it counts as none.
    if (list.empty()) Library().erase(key);
    else Library()[key] = std::move(list);
}

void StageNoteTimeSpeedDataStaticLibrary::ResetToDefault() { Library().clear(); }

NoteSpeedProfiles StageNoteTimeSpeedDataStaticLibrary::GetTimeSpeedDatas() {
    // Adds speed 1 from time 0 only if the chart has set no default of its own.
    Library().try_emplace(DefaultKey, std::vector<StageNoteTimeSpeedData>{{0, 1}});
    return Library();
}

NoteTrailDistanceCalculator::NoteTrailDistanceCalculator(NoteSpeedProfiles profiles, int userDefinedNoteShowTimeInMS)
    : Profiles_(std::move(profiles)), TravelMillieSeconds_(userDefinedNoteShowTimeInMS) {}

const std::vector<StageNoteTimeSpeedData>& NoteTrailDistanceCalculator::GetTimeSpeedDatas(std::string_view key) const {
    const auto found = Profiles_.find(key);
    // An unknown group falls back to the default profile, which must therefore be among the
    // profiles passed in.
    return found != Profiles_.end() ? found->second : Profiles_.find(DefaultKey)->second;
}

// Subtracts in 64 bits, so times far apart can't overflow an int.
float NoteTrailDistanceCalculator::GetDistance(int start, int end, float speed) { return float(std::int64_t(end) - start) * speed; }

// Adds up time multiplied by speed, piece by piece, and needs the points in ascending order. With
// speed 1 from 0 and speed 2 from 1000, time 1500 gives 1000 + 500 * 2 = 2000.
float NoteTrailDistanceCalculator::GetDistance(std::string_view key, int time) const {
    const auto& profile = GetTimeSpeedDatas(key);
    float sum = 0;
    for (std::size_t i = 0; i < profile.size(); ++i) {
        const auto& [start, speed] = profile[i];
        // Before the first point its speed reaches back, and after the last one its speed holds for ever.
        if (i + 1 == profile.size() || profile[i + 1].StartTimeInMS >= time) return sum + GetDistance(start, time, speed);
        sum += GetDistance(start, profile[i + 1].StartTimeInMS, speed);
    }
    return sum;
}

// With that profile and a travel time of 1000, a note due at 1500 is at (2000 - 1000) / 1000 = 1
// when the song is at 1000. The travel time must not be 0.
float NoteTrailDistanceCalculator::GetRelativeDistanceWithHitTime(std::string_view key, int hitTime, int now) const {
    return (GetDistance(key, hitTime) - GetDistance(key, now)) / float(TravelMillieSeconds_);
}

} // namespace QuorBrindlex
