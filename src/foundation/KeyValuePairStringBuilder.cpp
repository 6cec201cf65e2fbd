/*
 * Writes one line for each key in the order of adding, which the key list keeps because the map
 * sorts. `Add` fills both, so the lookups with `at` find every key.
 */
#include "foundation/KeyValuePairStringBuilder.h"

#include <fmt/format.h>

namespace QuorBrindlex {

std::string KeyValuePairStringBuilder::GetDisplayString() const {
    std::string text;
    for (const auto& key : Keys_) text += fmt::format("{}: {}\n", key, KeyValueDict_.at(key));
    return text;
}

std::string KeyValuePairStringBuilder::GetDisplayStringForTMP(int pos, std::string_view colonSymbol) const {
    std::string text;
    for (const auto& key : Keys_) text += fmt::format("{}{} <pos={}>{}\n", key, colonSymbol, pos, KeyValueDict_.at(key));
    return text;
}

} // namespace QuorBrindlex
