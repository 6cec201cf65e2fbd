#pragma once

#include <chrono>
#include <compare>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

/// A day on the calendar and a time on the clock, from the year 1 to 9999, without a time zone: every day has 24 hours.
class DateTime {
public:
    /// The first moment there is: 0001/01/01 00:00.
    DateTime() = default;
    /// Raises an `ArgumentError` for what no calendar has.
    DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);

    /// The device's local time, or what a test says.
    static DateTime Now();
    static void SetNow(std::optional<DateTime> now);

    int Year() const { return int(Date().year()); }
    int Month() const { return int(unsigned(Date().month())); }
    int Day() const { return int(unsigned(Date().day())); }
    int Hour() const { return int(OfDay() / std::chrono::hours(1)); }
    int Minute() const { return int(OfDay() / std::chrono::minutes(1) % 60); }
    int Second() const { return int(OfDay() / std::chrono::seconds(1) % 60); }

    // A step beyond the first or last year does nothing. Steps of months keep the day where the new month has it, else take its last.
    DateTime PlusMonths(int months) const;
    DateTime Plus(std::chrono::seconds time) const;

    friend auto operator<=>(const DateTime&, const DateTime&) = default;
    friend std::chrono::microseconds operator-(const DateTime& a, const DateTime& b) { return a.Moment_ - b.Moment_; }

private:
    using Moment = std::chrono::local_time<std::chrono::microseconds>;
    static constexpr Moment First{std::chrono::local_days(std::chrono::year(1) / 1 / 1)},
        Beyond{std::chrono::local_days(std::chrono::year(10000) / 1 / 1)};

    std::chrono::local_days Days() const { return std::chrono::floor<std::chrono::days>(Moment_); }
    std::chrono::year_month_day Date() const { return std::chrono::year_month_day(Days()); }
    std::chrono::microseconds OfDay() const { return Moment_ - Days(); }

    Moment Moment_ = First;
};

} // namespace engine
