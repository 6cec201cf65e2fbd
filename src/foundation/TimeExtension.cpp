/*
 * Turns seconds into whole milliseconds, and milliseconds into readable text. Both text methods
 * take their parts from `ParseMiilieSecond`, build the text from the seconds leftwards and put the
 * sign in front at the end. The parts themselves are therefore never negative.
 */
#include "foundation/TimeExtension.h"

#include "engine/base/Number.h"

#include <limits>

namespace QuorBrindlex {

int TimeExtension::SecondToMillieSecond(float Second) { return engine::Cut(double(Second * 1000)); }

int TimeExtension::SecondToMillieSecond(double Second) { return engine::Cut(Second * 1000); }

// For durations past the range of `int`, which ends at 2147483647 ms, not quite 25 days.
std::int64_t TimeExtension::SecondToLongMillieSecond(double Second) { return engine::Cut<std::int64_t>(Second * 1000); }

TimeExtension::Parts TimeExtension::ParseMiilieSecond(std::int64_t TotalMillieSecond) {
    constexpr auto lowest = std::numeric_limits<std::int64_t>::min(), highest = std::numeric_limits<std::int64_t>::max();
    // The lowest number has no positive counterpart in 64 bits, so it is taken one millisecond
    // short.
    const std::int64_t total = TotalMillieSecond == lowest ? highest : std::abs(TotalMillieSecond);
    // 93784005 ms give 1 day, 2 hours (26 % 24), 3 minutes, 4 seconds and 5 ms. The values must
    // stay in the order of the fields of `Parts`, which the callers unpack by position.
    return {TotalMillieSecond < 0,   total / 86400000,       int(total / 3600000 % 24),
            int(total / 60000 % 60), int(total / 1000 % 60), int(total % 1000)};
}

std::string TimeExtension::MillieSecondToSimpleReadableString(std::int64_t TotalMillieSecond) {
    const auto [isNegative, days, hours, minutes, seconds, millieSeconds] = ParseMiilieSecond(TotalMillieSecond);
    std::string text = fmt::format("{:02}.{}", seconds, millieSeconds);
    // A larger unit brings the smaller ones along even when they are zero: 3600000 ms read
    // "01:00:00.0".
    if (days > 0 || hours > 0 || minutes > 0) text = fmt::format("{:02}:{}", minutes, text);
    if (days > 0 || hours > 0) text = fmt::format("{:02}:{}", hours, text);
    if (days > 0) text = fmt::format("{}:{}", days, text);
    return isNegative ? "-" + text : text;
}

std::string TimeExtension::MillieSecondToHumanReadableString(std::int64_t TotalMillieSeconds, Language language) {
    const auto [isNegative, days, hours, minutes, seconds, millieSeconds] = ParseMiilieSecond(TotalMillieSeconds);
    const UnitWords words = GetTimeStampStringByLanguage(language);
    // Milliseconds are dropped, not rounded: 1999 ms read "1s" with the English letters.
    std::string text = fmt::format("{}{}", seconds, words.Second);
    if (days > 0 || hours > 0 || minutes > 0) text = fmt::format("{}{} {}", minutes, words.Minute, text);
    if (days > 0 || hours > 0) text = fmt::format("{}{} {}", hours, words.Hour, text);
    if (days > 0) text = fmt::format("{}{} {}", days, words.Day, text);
    return isNegative ? "-" + text : text;
}

TimeExtension::UnitWords TimeExtension::GetTimeStampStringByLanguage(Language language) {
    if (language == Language::ChineseTraditional) return {"天", "小時", "分鐘", "秒", "毫秒"};
    return {"d", "h", "m", "s", "m"};
}

} // namespace QuorBrindlex
