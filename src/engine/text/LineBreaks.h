#pragma once

#include <cstdint>
#include <span>

namespace engine {

enum LineBreak : char { NoBreak, WordBreak, PhraseBreak };

/// Marks each character behind which a line may end: PhraseBreak where a reader of Japanese would pause, WordBreak elsewhere.
void FindLineBreaks(std::span<const char32_t> characters, std::span<char> mayEndBehind);

} // namespace engine
