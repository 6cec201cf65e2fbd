#pragma once

#include <string>
#include <string_view>

namespace server {

/// What must be known of a save without understanding it.
struct SaveText {
    static constexpr std::string_view SerialName = "CloudSave-SerialKey";
    /// Empty when it has none. Refuses what is no object of JSON, or is nested deeper than any save.
    static std::string ReadSerial(const std::string& text);
};

} // namespace server
