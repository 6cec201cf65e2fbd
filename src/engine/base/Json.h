#pragma once

#include <nlohmann/json.hpp>

namespace engine {

/// Keeps the order of members.
using Json = nlohmann::ordered_json;

} // namespace engine
