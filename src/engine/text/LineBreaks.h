#pragma once

#include <cstdint>
#include <span>

namespace engine {

/// Marks each character behind which a line may end.
void FindLineBreaks(std::span<const char32_t> characters, std::span<char> mayEndBehind);

} // namespace engine
