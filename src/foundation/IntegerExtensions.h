#pragma once

#include <cstdint>
#include <span>
#include <string>

namespace QuorBrindlex {

/// An entry that a list may leave out.
class IHasCanBeShown {
public:
    virtual ~IHasCanBeShown() = default;
    virtual bool CanBeShown() const = 0;
};

class IntegerExtensions {
public:
    static int BoolToInt(bool b) { return b ? 1 : -1; }

    /// Steps through a list; at its ends it stays, or goes on at the other end.
    static int IncrementListIndex(int currentIndex, int incrementBy, int listLength, bool wrapAround);
    /// Steps over entries that are not shown, and ends at a shown one. The list has at least one.
    static int IncrementListIndex(int currentIndex, int incrementBy, std::span<const IHasCanBeShown* const> canBeShownList);

    static std::string IntToHexString(int integer, int digit);
    static std::string DecimalIntToHexString(int dec);
    /// Empty for 0 and below.
    static std::string IntToRomanNum(int integer);
    /// "28,450,000"
    static std::string IntToGroupedString(std::int64_t integer);
    /// "1 KB" for 1536: whole units, cut.
    static std::string IntToHumanReadableFileSize(std::int64_t size);
};

/// Packs a version of four numbers into one integer that grows with it.
class VersionCodeHelper {
public:
    static int VersionToInt(const std::string& version);
    static std::string IntToVersion(int code);
};

} // namespace QuorBrindlex
