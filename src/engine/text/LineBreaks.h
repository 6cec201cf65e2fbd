#pragma once

#include <cstdint>
#include <span>

namespace engine {

enum LineBreak : char { NoBreak, WordBreak, ClauseBreak, PhraseBreak };

/// Marks each character behind which a line may end: PhraseBreak where a reader of Japanese would pause, ClauseBreak behind what divides a
/// Chinese sentence, WordBreak elsewhere.
void FindLineBreaks(std::span<const char32_t> characters, std::span<char> mayEndBehind);

} // namespace engine
