#include "engine/text/LineBreaks.h"

#include <algorithm>
#include <linebreak.h>
#include <string_view>

namespace engine {

namespace {
// libunibreak 1.1 lets a line begin with small kana and the mark that lengthens a vowel; Japanese doesn't.
constexpr std::u32string_view NoLineBeginsWith = U"ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶーｧｨｩｪｫｬｭｮｯｰ々";

bool MayBegin(char32_t character) { return !NoLineBeginsWith.contains(character) && !(character >= 0x31F0 && character <= 0x31FF); }
} // namespace

void FindLineBreaks(std::span<const char32_t> characters, std::span<char> mayEndBehind) {
    static const bool ready = (init_linebreak(), true);
    (void)ready;
    set_linebreaks_utf32(reinterpret_cast<const utf32_t*>(characters.data()), characters.size(), "zh", mayEndBehind.data());
    for (std::size_t i = 0; i < characters.size(); ++i)
        mayEndBehind[i] = mayEndBehind[i] <= LINEBREAK_ALLOWBREAK && (i + 1 == characters.size() || MayBegin(characters[i + 1]));
}

} // namespace engine
