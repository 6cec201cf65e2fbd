/*
 * Splits, cleans, pads, garbles and searches text that arrives as bytes. Methods that judge or
 * replace whole characters widen the text to `char32_t` first, while those that look for ASCII
 * signs work on the bytes directly. None of them keeps state in this class, so they can be called
 * in any order.
 */
#include "foundation/StringExtensions.h"

#include "engine/base/Error.h"
#include "engine/base/Log.h"
#include "engine/base/Random.h"
#include "engine/base/Sha256.h"
#include "engine/base/Text.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Random;

static bool IsAsciiLetterOrDigit(char letter) {
    return (letter >= 'a' && letter <= 'z') || (letter >= 'A' && letter <= 'Z') || (letter >= '0' && letter <= '9');
}

// Breaks that follow one another leave empty parts: "a\r\n\nb" gives "a", "" and "b". An empty
// text gives one empty part.
std::vector<std::string> StringExtensions::SliptNewLineCharacter(std::string_view s) {
    std::vector<std::string> lines;
    for (std::size_t start = 0;;) {
        const std::size_t end = s.find_first_of("\r\n", start);
        lines.emplace_back(s.substr(start, end - start));
        if (end == std::string_view::npos) return lines;
        start = end + (s.substr(end, 2) == "\r\n" ? 2 : 1);
    }
}

std::string StringExtensions::ReplaceNexlineAndTap(std::string_view s) {
    std::string text;
    for (std::size_t i = 0; i < s.size(); ++i) {
        const std::string_view pair = s.substr(i, 2);
        // At the last byte `pair` has just one character and can't match. `++i` skips the letter
        // that was used up together with the backslash.
        if (pair == "\\n" || pair == "\\t") text += pair[1] == 'n' ? '\n' : '\t', ++i;
        else text += s[i];
    }
    return text;
}

std::string StringExtensions::FillNumberWithLeadingZeros(int digit, std::int64_t number) {
    const std::string text = std::to_string(number);
    // This also keeps the subtraction below from wrapping under zero. With 5 digits, 42 becomes
    // "00042".
    if (int(text.size()) > digit) throw engine::ArgumentError("{} has more than {} digits", number, digit);
    return std::string(std::size_t(digit) - text.size(), '0') + text;
}

bool StringExtensions::ContainsNonAlphaNumericCharacters(std::string_view s) {
    for (const char32_t character : engine::ToCharacters(s)) {
        // The range check has to come before the cast: U+0141 cut to one byte would be 0x41 and
        // pass as "A".
        if (character < 0x80 && IsAsciiLetterOrDigit(char(character))) continue;
        engine::Log::Info("Not a alpha-numeric character: {}", engine::FromCharacters(std::u32string_view(&character, 1)));
        return true;
    }
    return false;
}

std::string StringExtensions::RemoveSpeicalCharacters(std::string_view s) {
    std::string kept;
    std::ranges::copy_if(s, std::back_inserter(kept),
                         [](char letter) { return IsAsciiLetterOrDigit(letter) || letter == '.' || letter == '_'; });
    return kept;
}

std::string StringExtensions::GenerateSecureRandomString(int length) {
    std::string text;
    for (int i = 0; i < length; ++i) {
        unsigned char bytes[4];
        engine::FillWithSecureBytes(bytes);
        // Put together by shifts, low byte first, so the result doesn't depend on the byte order
        // of the machine.
        const std::uint32_t number =
            std::uint32_t(bytes[0]) | std::uint32_t(bytes[1]) << 8 | std::uint32_t(bytes[2]) << 16 | std::uint32_t(bytes[3]) << 24;
        engine::AppendCharacter(text, SecureRandomString[number % SecureRandomString.size()]);
    }
    return text;
}

std::string StringExtensions::GetFormatedRandomString(std::string_view input, float lengthPercentage) {
    std::string garbled;
    for (const std::string& part : engine::Split(input, '\n')) {
        const std::u32string line = engine::ToCharacters(part);
        // At 0.5 a line of 10 characters gets int(3.5) = 3. An empty line gets 0, so nothing is
        // drawn from it.
        const int count = int(std::clamp(lengthPercentage * 0.7f, 0.f, 1.f) * float(line.size()));
        for (int i = 0; i < count; ++i) {
            const char32_t drawn = line[std::size_t(Random::Range(0, int(line.size()) - 1))];
            // The drawn character only picks the set, so a line of mixed scripts stays mixed in
            // about the same proportion.
            const auto set = EnglishAndPuntuation.find(drawn) != std::u32string_view::npos ? EnglishAndPuntuation : ChineseString;
            engine::AppendCharacter(garbled, set[std::size_t(Random::Range(0, int(set.size()) - 1))]);
        }
        garbled += '\n';
    }
    garbled.pop_back();
    return garbled;
}

std::string StringExtensions::Shuffle(std::string_view s) {
    std::u32string characters = engine::ToCharacters(s);
    for (int n = int(characters.size()); n >= 2; --n)
        std::swap(characters[std::size_t(n - 1)], characters[std::size_t(Random::Range(0, n))]);
    return engine::FromCharacters(characters);
}

std::vector<int> StringExtensions::AllIndexesOfSubStrings(std::string_view str, std::string_view value) {
    // An empty value would be found at every place without moving `at` on, and the search would
    // not end.
    if (value.empty()) throw engine::ArgumentError("the string to find may not be empty (value)");
    std::vector<int> indexes;
    // Matches don't overlap: "aa" in "aaaa" is found at 0 and 2. The positions count bytes.
    for (std::size_t at = 0; (at = str.find(value, at)) != std::string_view::npos; at += value.size()) indexes.push_back(int(at));
    return indexes;
}

std::string StringExtensions::ToSHA256HashString(std::string_view inputString) { return engine::ToUpper(engine::Sha256(inputString)); }

} // namespace QuorBrindlex
