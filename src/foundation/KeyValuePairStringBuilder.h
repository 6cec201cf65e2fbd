#pragma once

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// Lays out panels of names and values, one below the other.
class KeyValuePairStringBuilder {
public:
    /// A key given twice stands in two lines, both with its last value.
    void Add(const std::string& key, std::string value) {
        Keys_.push_back(key);
        KeyValueDict_[key] = std::move(value);
    }
    void Clear() {
        Keys_.clear();
        KeyValueDict_.clear();
    }

    std::string GetDisplayString() const;
    /// For labels: all values begin at the same place.
    std::string GetDisplayStringForTMP(int pos, std::string_view colonSymbol) const;

private:
    std::vector<std::string> Keys_;
    std::map<std::string, std::string> KeyValueDict_;
};

} // namespace QuorBrindlex
