#pragma once

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// From this song time on, the notes of a group travel at this speed; 1 is the player's own.
struct StageNoteTimeSpeedData {
    int StartTimeInMS;
    float Speed;
};

using NoteSpeedProfiles = std::map<std::string, std::vector<StageNoteTimeSpeedData>, std::less<>>;

/// The speed profiles that the present chart defines, by note group.
class StageNoteTimeSpeedDataStaticLibrary {
public:
    static void AddToLibrary(const std::string& key, std::vector<StageNoteTimeSpeedData> list);
    static void ResetToDefault();
    /// Always has "default".
    static NoteSpeedProfiles GetTimeSpeedDatas();
};

/// Says how far along its trail a note is.
class NoteTrailDistanceCalculator {
public:
    /// The travel time is that of a note from its generator to its hit box at speed 1.
    NoteTrailDistanceCalculator(NoteSpeedProfiles profiles, int userDefinedNoteShowTimeInMS);

    const std::vector<StageNoteTimeSpeedData>& GetTimeSpeedDatas(std::string_view key) const;
    /// The way from the profile's start to that song time.
    float GetDistance(std::string_view key, int timeInMilliesecond) const;
    static float GetDistance(int startTimeInMilliesecond, int endTimeInMilliesecond, float speed);
    /// 1 at the generator, 0 at the hit box, negative past it.
    float GetRelativeDistanceWithHitTime(std::string_view noteGroupKey, int hitTimeInMS, int currentSongTimeInMS) const;

private:
    NoteSpeedProfiles Profiles_;
    int TravelMillieSeconds_;
};

} // namespace QuorBrindlex
