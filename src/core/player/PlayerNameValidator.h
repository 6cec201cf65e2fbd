#pragma once

#include <string>
#include <utility>

namespace QuorBrindlex {

/// What a player may be called.
struct PlayerNameValidator {
    /// Whether the name is valid, and what to say about it.
    static std::pair<bool, std::string> ValidateName(const std::string& nameToBeValidated);
    static std::string GetDisplayMessage(bool validated, const std::string& currentName, const std::string& message);
};

} // namespace QuorBrindlex
