#pragma once

#include "foundation/Language.h"

#include <cstdint>
#include <string>

namespace QuorBrindlex {

/// Seconds, milliseconds and beats, and how durations read.
class TimeExtension {
public:
    static float MillieSecondToSecond(int MillieSecond) { return float(MillieSecond) / 1000; }
    /// Cut towards zero; what doesn't fit becomes the nearest number that does. Each form computes in its own precision: 0.06f
    /// seconds are 60 ms, and through a double they would be 59.
    static int SecondToMillieSecond(float Second);
    static int SecondToMillieSecond(double Second);
    static std::int64_t SecondToLongMillieSecond(double Second);
    /// The beats that pass in that time.
    static float GetTatalBeatByMillieSecondAndBPM(float MillieSeconds, float bpm) { return MillieSeconds * bpm / 60000; }

    struct Parts {
        bool Negative;
        std::int64_t Days;
        int Hours, Minutes, Seconds, MillieSeconds;
    };
    static Parts ParseMiilieSecond(std::int64_t TotalMillieSecond);

    /// "01:02:03.4" is one hour, two minutes and 3.004 seconds: the milliseconds are not padded.
    static std::string MillieSecondToSimpleReadableString(std::int64_t TotalMillieSecond);
    /// "1d 1h 1m 1s"
    static std::string MillieSecondToHumanReadableString(std::int64_t TotalMillieSeconds, Language language);

    struct UnitWords {
        const char *Day, *Hour, *Minute, *Second, *MillieSecond;
    };
    static UnitWords GetTimeStampStringByLanguage(Language language);
};

} // namespace QuorBrindlex
