#pragma once

#include "engine/base/DateTime.h"
#include "engine/data/Names.h"

#include <string>

namespace QuorBrindlex {

using engine::DateTime;

/// The game's calendar and clock, which date locks read: the device's, until the player shifts it. Nothing of it is saved.
class TimeManager {
public:
    enum class TimeSyncMode { SyncWithTrueTime, Independent };
    static inline TimeSyncMode CurrentSyncMode = TimeSyncMode::SyncWithTrueTime;

    static DateTime CurrentTime();
    /// From here on the clock stands still, at the device's time, and only the steps below move it.
    static void SetAsIndependentMode();
    static void SetAsSyncMode();

    // Each gives the new value of its unit. A step beyond the years 1 to 9999 does nothing.
    static int AddYear(int add);
    static int AddMonth(int add);
    static int AddDay(int add);
    static int AddHour(int add);
    static int AddMinute(int add);

    static int GetYear() { return CurrentTime().Year(); }
    static int GetMonth() { return CurrentTime().Month(); }
    static int GetDay() { return CurrentTime().Day(); }
    /// On a dial: 12, 1, … 11.
    static int GetHour();
    /// "am" or "pm"
    static std::string GetHourPeriod();
    static int GetMinute() { return CurrentTime().Minute(); }

private:
    static DateTime& IndependentTime();
};

class DateTimeExtensions {
public:
    /// What the device's clock shows at a time that is given without its time zone.
    static DateTime UtcToLocal(const DateTime& utc);
    /// "2031/04/09"
    static std::string ToDayString(const DateTime& dateTime);
    /// "2031/04/09 18:05"
    static std::string ToMinuteString(const DateTime& dateTime);
};

} // namespace QuorBrindlex
