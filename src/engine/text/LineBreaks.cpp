#include "engine/text/LineBreaks.h"

#include <algorithm>
#include <linebreak.h>
#include <string_view>

namespace engine {

namespace {
// libunibreak 1.1 lets a line begin with small kana and the mark that lengthens a vowel; Japanese doesn't.
constexpr std::u32string_view NoLineBeginsWith = U"ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶーｧｨｩｪｫｬｭｮｯｰ々";

bool MayBegin(char32_t character) { return !NoLineBeginsWith.contains(character) && !(character >= 0x31F0 && character <= 0x31FF); }

bool IsHiragana(char32_t character) { return character >= 0x3041 && character <= 0x309F; }
bool IsKanji(char32_t character) { return (character >= 0x4E00 && character <= 0x9FFF) || character == U'々'; }
bool IsKatakana(char32_t character) { return character >= 0x30A1 && character <= 0x30FF && character != U'・'; }
bool EndsClause(char32_t character) { return std::u32string_view(U"，。；：！？").contains(character); }
bool IsWord(char32_t character) { return IsHiragana(character) || IsKanji(character) || IsKatakana(character); }

/// この and its like begin a phrase: a line that ends with them leaves its reader hanging.
bool IsPointer(std::u32string_view word) {
    constexpr std::u32string_view pointers[] = {U"この", U"その", U"あの", U"どの", U"もう", U"まだ"};
    return std::ranges::find(pointers, word) != std::end(pointers);
}

/// Particles and endings are written in hiragana, and what a phrase begins with mostly isn't. Between two parts of one verb, as in
/// 読み込む, stands a single hiragana with these vowels; before a polite お or ご nothing else can tell.
bool PhraseEndsBehind(std::span<const char32_t> characters, std::size_t i) {
    constexpr std::u32string_view insideOfVerbs = U"いきぎしちみびりえけげせべめれ", polite = U"おご";
    if (i + 1 == characters.size()) return true;
    const char32_t last = characters[i], next = characters[i + 1];
    if (!IsWord(last)) return last < '0' || last > '9'; // what is counted stays with its number
    if (!IsHiragana(last) || polite.contains(last)) return false;
    const std::u32string_view before(characters.data(), i + 1), behind(characters.data() + i + 1, characters.size() - i - 1);
    if (IsHiragana(next)) return behind.size() > 2 && IsPointer(behind.substr(0, 2)) && IsWord(behind[2]) && !IsHiragana(behind[2]);
    if (before.ends_with(U"しく") || before.ends_with(U"かの")) return false; // 新しく決める, ほかの日
    if (i > 0 && IsPointer(before.substr(i - 1))) return false;
    return !IsKanji(next) || !insideOfVerbs.contains(last) || i == 0 || !IsKanji(characters[i - 1]);
}
} // namespace

void FindLineBreaks(std::span<const char32_t> characters, std::span<char> mayEndBehind) {
    static const bool ready = (init_linebreak(), true);
    (void)ready;
    set_linebreaks_utf32(reinterpret_cast<const utf32_t*>(characters.data()), characters.size(), "zh", mayEndBehind.data());
    const bool isJapanese = std::ranges::any_of(characters, [](char32_t one) { return IsHiragana(one) || IsKatakana(one); });
    for (std::size_t i = 0; i < characters.size(); ++i) {
        const bool mayEnd = mayEndBehind[i] <= LINEBREAK_ALLOWBREAK && (i + 1 == characters.size() || MayBegin(characters[i + 1]));
        if (!mayEnd) mayEndBehind[i] = NoBreak;
        else if (isJapanese) mayEndBehind[i] = PhraseEndsBehind(characters, i) ? PhraseBreak : WordBreak;
        else mayEndBehind[i] = EndsClause(characters[i]) ? ClauseBreak : WordBreak;
    }
}

} // namespace engine
