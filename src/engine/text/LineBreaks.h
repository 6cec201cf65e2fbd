#pragma once

#include <cstdint>
#include <span>

namespace engine {

/// Marks each sign behind which a line may end.
void FindLineBreaks(std::span<const char32_t> signs, std::span<char> mayEndBehind);

} // namespace engine
