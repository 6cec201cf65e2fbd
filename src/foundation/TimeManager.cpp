/*
 * Gives the game's time, which is either the system clock or a stored time that can be moved by
 * hand. `CurrentSyncMode` decides which of them `CurrentTime` returns. Each `Add` method first
 * switches to the stored time, then moves it and returns the matching part as it reads afterwards.
 * The extensions at the end convert and print a given `DateTime`.
 */
#include "foundation/TimeManager.h"

#include "engine/base/Error.h"

#include <ctime>

namespace QuorBrindlex {

namespace {
template <class Unit>
void Move(DateTime& time, int add) {
    time = time.Plus(Unit(add));
}
} // namespace

DateTime& TimeManager::IndependentTime() {
    static DateTime time = DateTime::Now();
    return time;
}

DateTime TimeManager::CurrentTime() {
    switch (CurrentSyncMode) {
    case TimeSyncMode::SyncWithTrueTime:
        return DateTime::Now();
    case TimeSyncMode::Independent:
        return IndependentTime();
    }
    throw engine::ArgumentError("the game's clock has no mode {}", int(CurrentSyncMode));
}

void TimeManager::SetAsIndependentMode() {
    // A repeated switch must not set the time anew, or each `Add` call would lose the moves made
    // before it.
    if (CurrentSyncMode == TimeSyncMode::Independent) return;
    IndependentTime() = DateTime::Now();
    CurrentSyncMode = TimeSyncMode::Independent;
}

void TimeManager::SetAsSyncMode() { CurrentSyncMode = TimeSyncMode::SyncWithTrueTime; }

int TimeManager::AddYear(int add) {
    // The switch takes place even when the number of years is refused below.
    SetAsIndependentMode();
    // More years than there are do nothing, and must not wrap around as months.
    if (std::abs((long long)(add)) < 10000) IndependentTime() = IndependentTime().PlusMonths(add * 12);
    return GetYear();
}

int TimeManager::AddMonth(int add) {
    SetAsIndependentMode();
    IndependentTime() = IndependentTime().PlusMonths(add);
    return GetMonth();
}

int TimeManager::AddDay(int add) {
    SetAsIndependentMode();
    Move<std::chrono::days>(IndependentTime(), add);
    return GetDay();
}

// Hours carry over into the day: 23:30 plus 2 becomes 01:30 of the next day, and 1 is returned.
int TimeManager::AddHour(int add) {
    SetAsIndependentMode();
    Move<std::chrono::hours>(IndependentTime(), add);
    return GetHour();
}

int TimeManager::AddMinute(int add) {
    SetAsIndependentMode();
    Move<std::chrono::minutes>(IndependentTime(), add);
    return GetMinute();
}

int TimeManager::GetHour() {
    // On a twelve-hour clock 0 and 12 both give 12, and 13 gives 1; `GetHourPeriod` tells the
    // halves of the day apart.
    const int hour = CurrentTime().Hour() % 12;
    return hour == 0 ? 12 : hour;
}

std::string TimeManager::GetHourPeriod() { return CurrentTime().Hour() < 12 ? "am" : "pm"; }

DateTime DateTimeExtensions::UtcToLocal(const DateTime& utc) {
    const std::time_t moment = std::chrono::duration_cast<std::chrono::seconds>(utc - DateTime(1970, 1, 1)).count();
    std::tm local{};
    localtime_r(&moment, &local);
    // The offset is the one in force at that moment, summer time included. It is added to `utc`
    // itself, so a fraction of a second that the cast above cut off is not lost.
    return utc.Plus(std::chrono::seconds(local.tm_gmtoff));
}

std::string DateTimeExtensions::ToDayString(const DateTime& dateTime) {
    return fmt::format("{:04}/{:02}/{:02}", dateTime.Year(), dateTime.Month(), dateTime.Day());
}

std::string DateTimeExtensions::ToMinuteString(const DateTime& dateTime) {
    return fmt::format("{} {:02}:{:02}", ToDayString(dateTime), dateTime.Hour(), dateTime.Minute());
}

} // namespace QuorBrindlex
