#pragma once

#include <string>
#include <string_view>

namespace engine {

/// The SHA-256 checksum in 64 hexadecimal digits, lower case.
std::string Sha256(std::string_view bytes);

} // namespace engine
