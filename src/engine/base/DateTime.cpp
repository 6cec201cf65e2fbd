/*
 * Turns calendar days and clock times into one count of microseconds, checks that they exist, and
 * steps them by months or seconds. `Now` goes through the same checked constructor, unless
 * `SetNow` has put a fixed value in its place.
 */
#include "engine/base/DateTime.h"

#include "engine/base/Error.h"

#include <ctime>

namespace engine {

using namespace std::chrono;

namespace {
std::optional<DateTime> Fixed;
}

DateTime::DateTime(int year, int month, int day, int hour, int minute, int second) {
    const year_month_day date{std::chrono::year(year), std::chrono::month(unsigned(month)), std::chrono::day(unsigned(day))};
    const bool isOnClock = hour >= 0 && hour < 24 && minute >= 0 && minute < 60 && second >= 0 && second < 60;
    // The ranges are checked apart from `ok`, since chrono's narrow month and day may turn 257
    // into a valid 1.
    if (year < 1 || year > 9999 || month < 1 || month > 12 || day < 1 || day > 31 || !date.ok() || !isOnClock)
        throw ArgumentError("{}-{}-{} {}:{:02}:{:02} is on no calendar", year, month, day, hour, minute, second);
    Moment_ = local_days(date) + hours(hour) + minutes(minute) + seconds(second);
}

DateTime DateTime::Now() {
    if (Fixed) return *Fixed;
    const auto now = system_clock::now();
    const std::time_t whole = system_clock::to_time_t(floor<seconds>(now));
    std::tm local{};
    localtime_r(&whole, &local);
    // A leap second is the minute's last one for our clock.
    DateTime time(local.tm_year + 1900, local.tm_mon + 1, local.tm_mday, local.tm_hour, local.tm_min, std::min(local.tm_sec, 59));
    time.Moment_ += duration_cast<microseconds>(now - floor<seconds>(now));
    return time;
}

void DateTime::SetNow(std::optional<DateTime> now) { Fixed = now; }

DateTime DateTime::PlusMonths(int add) const {
    // Months since year 0: January 31 of 2024 plus 1 gives 24289, which is February 2024, and the
    // day becomes 29.
    const long long month = (long long)(Year()) * 12 + Month() - 1 + add;
    if (month < 12 || month >= 120000) return *this;
    const std::chrono::year_month target{std::chrono::year(int(month / 12)), std::chrono::month(unsigned(month % 12 + 1))};
    const auto last = (target / std::chrono::last).day();
    DateTime moved = *this;
    moved.Moment_ = local_days(target / std::min(Date().day(), last)) + OfDay();
    return moved;
}

DateTime DateTime::Plus(seconds time) const {
    DateTime moved = *this;
    // Compared before the sum, so a huge step can't overflow. Rounding up suits fractions: half a
    // second before the end, 0 passes and 1 doesn't.
    if (time < ceil<seconds>(First - Moment_) || time >= ceil<seconds>(Beyond - Moment_)) return moved;
    moved.Moment_ += time;
    return moved;
}

} // namespace engine
