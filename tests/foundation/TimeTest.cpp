/*
 * Pins the device's time, shifts the game's clock away from it step by step, and checks how
 * durations are converted and written. The shift is static state of the clock, so every
 * expectation builds on the ones before it and their order matters.
 */
#include "engine/base/Error.h"
#include "foundation/TimeExtension.h"
#include "foundation/TimeManager.h"

#include <gtest/gtest.h>

using namespace QuorBrindlex;

TEST(TimeTest, ThePlayerShiftsTheClockByTheCalendar) {
    DateTime::SetNow(DateTime(2032, 1, 31, 0, 30));
    // Half past midnight is 12 on a twelve-hour clock.
    EXPECT_EQ(TimeManager::GetHour(), 12);
    EXPECT_EQ(TimeManager::GetHourPeriod(), "am");
    EXPECT_EQ(TimeManager::AddMonth(1), 2);
    EXPECT_EQ(TimeManager::GetDay(), 29); // a leap year
    EXPECT_EQ(TimeManager::AddYear(1), 2033);
    EXPECT_EQ(TimeManager::GetDay(), 28);
    // 00:30 less 31 minutes crosses midnight, so the day falls to the 27th as well.
    EXPECT_EQ(TimeManager::AddMinute(-31), 59);
    EXPECT_EQ(DateTimeExtensions::ToMinuteString(TimeManager::CurrentTime()), "2033/02/27 23:59");
    EXPECT_EQ(TimeManager::GetHourPeriod(), "pm");
    // A shift that leaves the calendar changes nothing: the year stays 2033, and below the day
    // stays 27.
    EXPECT_EQ(TimeManager::AddYear(8000), 2033); // there is no such year
    EXPECT_EQ(TimeManager::AddDay(2'000'000'000), 27);
    EXPECT_EQ(TimeManager::AddYear(-2032), 1);

    TimeManager::SetAsSyncMode();
    EXPECT_EQ(TimeManager::GetYear(), 2032);
    EXPECT_EQ(TimeManager::AddDay(0), 31); // begins at the device's time again
    TimeManager::SetAsSyncMode();
    DateTime::SetNow({});

    EXPECT_EQ(DateTimeExtensions::ToDayString(DateTime()), "0001/01/01");
    EXPECT_THROW(DateTime(2033, 2, 29), engine::ArgumentError);
    EXPECT_THROW(DateTime(2033, 0, 1), engine::ArgumentError);
    EXPECT_THROW(DateTime(2033, 1, 1, 24), engine::ArgumentError);
}

TEST(TimeTest, DurationsConvertInTheirOwnPrecisionAndReadAsTheGameWritesThem) {
    // Widened to double, 0.06f lies just under 0.06 and would be cut to 59.
    EXPECT_EQ(TimeExtension::SecondToMillieSecond(0.06f), 60);
    EXPECT_EQ(TimeExtension::SecondToMillieSecond(1.9999), 1999);
    // 3,000,000,000 ms don't fit into 32 bits, so the result stops at the limit.
    EXPECT_EQ(TimeExtension::SecondToMillieSecond(3000000.0), INT32_MAX);
    EXPECT_EQ(TimeExtension::SecondToLongMillieSecond(1e300), INT64_MAX);
    EXPECT_EQ(TimeExtension::GetTatalBeatByMillieSecondAndBPM(1500, 120), 3);

    // Leading units that are zero drop out, and milliseconds are written without padding: 4 ms
    // read as ".4".
    const struct {
        std::int64_t MillieSeconds;
        const char *Clock, *Words;
    } cases[] = {{3723004, "01:02:03.4", "1h 2m 3s"},
                 {-61000, "-01:01.0", "-1m 1s"},
                 {999, "00.999", "0s"},
                 {90061000, "1:01:01:01.0", "1d 1h 1m 1s"}};
    for (const auto& [millieSeconds, clock, words] : cases) {
        EXPECT_EQ(TimeExtension::MillieSecondToSimpleReadableString(millieSeconds), clock);
        EXPECT_EQ(TimeExtension::MillieSecondToHumanReadableString(millieSeconds, Language::English), words);
    }
    EXPECT_EQ(TimeExtension::MillieSecondToHumanReadableString(61000, Language::ChineseTraditional), "1分鐘 1秒");
    // INT64_MIN has no positive counterpart, yet its days have to come out positive.
    EXPECT_EQ(TimeExtension::ParseMiilieSecond(INT64_MIN).Days, INT64_MAX / 86400000);
}
