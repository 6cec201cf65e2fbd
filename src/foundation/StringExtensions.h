#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// Texts that count characters, not bytes.
class StringExtensions {
public:
    /// At every "\r\n", "\r" or "\n"; empty parts are kept.
    static std::vector<std::string> SliptNewLineCharacter(std::string_view s);
    /// Turns a written "\n" and "\t" into the characters they mean.
    static std::string ReplaceNexlineAndTap(std::string_view s);
    static std::string FillNumberWithLeadingZeros(int digit, std::int64_t number);
    static bool ContainsNonAlphaNumericCharacters(std::string_view s);
    /// Keeps letters, digits, "." and "_".
    static std::string RemoveSpeicalCharacters(std::string_view s);
    static std::string GenerateSecureRandomString(int length);
    /// Garbled text, of a length that follows the percentage.
    static std::string GetFormatedRandomString(std::string_view input, float lengthPercentage);
    static std::string Shuffle(std::string_view s);
    static std::vector<int> AllIndexesOfSubStrings(std::string_view str, std::string_view value);
    static std::string ToSHA256HashString(std::string_view inputString);

    /// What garbled Chinese and Japanese turns into; every font that is garbled needs these signs.
    static constexpr std::u32string_view ChineseString = U"晰租詢履符尖方千拌透班守";
    /// The English letters and digits, then the punctuation.
    static constexpr std::u32string_view EnglishAndPuntuation =
        U"abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ123456789012345678901234567890!@#$%^&*()_-+=[{]};:<>|./?. ";
    static constexpr std::u32string_view SecureRandomString = EnglishAndPuntuation;
};

} // namespace QuorBrindlex
