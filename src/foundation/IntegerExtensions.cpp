/*
 * Steps through list positions and writes integers as hexadecimal, Roman, grouped, file-size and
 * version text. The functions keep no state; `VersionToInt` and `IntToVersion` share one bit
 * layout and must change together.
 */
#include "foundation/IntegerExtensions.h"

#include "engine/base/Error.h"
#include "engine/base/Number.h"
#include "engine/base/Text.h"

#include <algorithm>
#include <cstdlib>

namespace QuorBrindlex {

int IntegerExtensions::IncrementListIndex(int currentIndex, int incrementBy, int listLength, bool wrapAround) {
    // Overshooting lands on an end, however far it goes: in a list of 5, from 3 by 4 gives 0 with
    // wrapping, not 2, and 4 without.
    const int index = currentIndex + incrementBy, last = listLength - 1;
    if (index < 0) return wrapAround ? last : 0;
    if (index > last) return wrapAround ? 0 : last;
    return index;
}

int IntegerExtensions::IncrementListIndex(int currentIndex, int incrementBy, std::span<const IHasCanBeShown* const> canBeShownList) {
    const int last = int(canBeShownList.size()) - 1, direction = incrementBy < 0 ? -1 : 1;
    const auto isShown = [&](int index) { return canBeShownList[std::size_t(index)]->CanBeShown(); };
    int index = std::abs(currentIndex);
    // Only shown entries use up a step. With shown, hidden, shown, hidden, going from 0 by 1
    // passes 1 and ends at 2.
    for (int steps = std::abs(incrementBy); steps > 0;) {
        index += direction;
        if (index < 0 || index > last) break;
        if (isShown(index)) --steps;
    }
    index = std::clamp(index, 0, last);
    // After a step, an index between the ends is one the loop found shown. An end may be hidden,
    // so the search turns inwards from there: in the same list, from 2 by 1 runs to 3 and comes
    // back to 2.
    if (index != 0 && index != last) return index;
    const int inwards = index == 0 ? 1 : -1;
    while (index >= 0 && index <= last && !isShown(index)) index += inwards;
    return std::clamp(index, 0, last);
}

// `digit` is the least number of digits after "0x": 255 with 4 gives 0x00FF. Longer numbers aren't
// cut, and −1 becomes FFFFFFFF.
std::string IntegerExtensions::IntToHexString(int integer, int digit) { return fmt::format("0x{:0{}X}", unsigned(integer), digit); }

std::string IntegerExtensions::DecimalIntToHexString(int dec) { return fmt::format("{:X}", unsigned(dec)); }

std::string IntegerExtensions::IntToRomanNum(int integer) {
    struct Symbol {
        int Value;
        const char* Text;
    };
    // Must fall in value and hold the pairs such as CM, because the largest that fits is taken
    // each time: 1994 gives M, CM, XC, IV.
    constexpr Symbol symbols[] = {{1000, "M"}, {900, "CM"}, {500, "D"}, {400, "CD"}, {100, "C"}, {90, "XC"}, {50, "L"},
                                  {40, "XL"},  {10, "X"},   {9, "IX"},  {5, "V"},    {4, "IV"},  {1, "I"}};
    std::string text;
    for (const auto& [value, symbol] : symbols)
        for (; integer >= value; integer -= value) text += symbol;
    return text;
}

std::string IntegerExtensions::IntToGroupedString(std::int64_t integer) {
    std::string text = std::to_string(integer);
    // The bound keeps a comma from following the sign: −123456 becomes "-123,456".
    for (std::ptrdiff_t place = std::ptrdiff_t(text.size()) - 3; place > (integer < 0); place -= 3) text.insert(std::size_t(place), ",");
    return text;
}

std::string IntegerExtensions::IntToHumanReadableFileSize(std::int64_t size) {
    constexpr const char* units[] = {"B", "KB", "MB", "GB", "TB"};
    int unit = 0;
    // Stops at TB, so larger sizes just get a larger number.
    for (; size >= 1024 && unit < 4; ++unit) size /= 1024;
    return fmt::format("{} {}", size, units[unit]);
}

int VersionCodeHelper::VersionToInt(const std::string& version) {
    const auto parts = engine::Split(version, '.');
    if (parts.size() != 4) throw engine::ArgumentError("Version code in wrong format {}", version);
    unsigned numbers[4];
    for (int i = 0; i < 4; ++i) numbers[i] = unsigned(engine::ReadInteger(parts[std::size_t(i)]));
    return int(numbers[0] << 24 | (numbers[1] & 0xFF) << 16 | (numbers[2] & 0xF) << 12 | (numbers[3] & 0xFFF));
}

std::string VersionCodeHelper::IntToVersion(int code) {
    const auto bits = unsigned(code);
    return fmt::format("{}.{}.{}.{}", bits >> 24, bits >> 16 & 0xFF, bits >> 12 & 0xF, bits & 0xFFF);
}

} // namespace QuorBrindlex
