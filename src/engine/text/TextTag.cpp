/*
 * Recognises tags inside a text, and takes them out of it or keeps inserted names from forming
 * any. Read tries one tag at the start of what it is given: it finds the name in a table, then
 * hands the value to the reader for that kind. A failure at any step gives nothing, and the "<"
 * stays an ordinary letter. WithoutTags calls it at each "<" and also removes the joiner that
 * WithoutTagMeaning puts behind one.
 */
#include "engine/text/TextTag.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <span>

namespace engine {

namespace {
using Kind = TextTag::Kind;

struct TagName {
    std::string_view Name;
    Kind What;
    bool HasValue;
};
constexpr TagName Names[] = {{"b", Kind::Bold, false},          {"i", Kind::Italic, false},   {"u", Kind::Underline, false},
                             {"s", Kind::Strikethrough, false}, {"color", Kind::Color, true}, {"alpha", Kind::Alpha, true},
                             {"size", Kind::Size, true},        {"pos", Kind::Position, true}};

struct ColorName {
    std::string_view Name;
    Color Value;
};
constexpr ColorName Colors[] = {{"white", {1, 1, 1}},        {"black", {0, 0, 0}},     {"red", {1, 0, 0}},
                                {"green", {0, 1, 0}},        {"blue", {0, 0, 1}},      {"yellow", {1, 0.92f, 0}},
                                {"cyan", {0, 1, 1}},         {"orange", {1, 0.5f, 0}}, {"purple", {0.63f, 0.13f, 0.94f}},
                                {"grey", {0.5f, 0.5f, 0.5f}}};

constexpr std::size_t LongestTag = 64; // a "<" far from the next ">" needs no search through a long text
constexpr std::string_view WordJoiner = "\u2060";

// Only `a` is folded, so `b` must be in lower case already, as the names in both tables are.
bool SameWithoutCase(std::string_view a, std::string_view b) {
    return std::ranges::equal(a, b, [](char left, char right) { return (left >= 'A' && left <= 'Z' ? left + 32 : left) == right; });
}

// "#RRGGBB", "#RRGGBBAA" or, for alpha, "#AA".
bool ReadHexBytes(std::string_view text, std::span<float> bytes) {
    // The length decides which form is meant: three bytes need exactly 7 letters, four need 9, one
    // needs 3.
    if (text.size() != 1 + bytes.size() * 2 || text[0] != '#') return false;
    for (std::size_t i = 0; i < bytes.size(); ++i) {
        unsigned value = 0;
        const char* first = text.data() + 1 + i * 2;
        // from_chars stops at the first letter that is no hex digit, so "1G" ends one letter early
        // and is refused.
        if (std::from_chars(first, first + 2, value, 16).ptr != first + 2) return false;
        bytes[i] = float(value) / 255;
    }
    return true;
}

bool ReadColor(std::string_view text, Color& color) {
    for (const ColorName& name : Colors)
        if (SameWithoutCase(text, name.Name)) return color = name.Value, true;
    // Alpha stays 1 when only three pairs are given.
    float bytes[4] = {0, 0, 0, 1};
    if (!ReadHexBytes(text, {bytes, 3}) && !ReadHexBytes(text, bytes)) return false;
    color = {bytes[0], bytes[1], bytes[2], bytes[3]};
    return true;
}

bool ReadNumber(std::string_view text, TextTag& tag) {
    // The percent sign is looked for first, so "+80%" is a percentage and not a difference.
    if (text.ends_with('%')) tag.NumberUnit = TextTag::Unit::Percent, text.remove_suffix(1);
    else if (tag.What == Kind::Size && (text.starts_with('+') || text.starts_with('-'))) tag.NumberUnit = TextTag::Unit::Difference;
    // from_chars takes a "-" but no "+". "+4" becomes 4 and "-4" stays -4, both as differences for
    // a size.
    if (text.starts_with('+')) text.remove_prefix(1);
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), tag.Number);
    // Letters left over, as in "12x", make it no number; "inf" and "nan" do parse and are refused
    // here.
    return error == std::errc() && end == text.data() + text.size() && std::isfinite(tag.Number);
}

bool ReadValue(std::string_view text, TextTag& tag) {
    if (text.size() >= 2 && text.front() == '"' && text.back() == '"') text = text.substr(1, text.size() - 2);
    switch (tag.What) {
    case Kind::Color:
        return ReadColor(text, tag.Color);
    case Kind::Alpha:
        return ReadHexBytes(text, {&tag.Color.A, 1});
    default:
        return ReadNumber(text, tag);
    }
}
} // namespace

std::optional<TextTag> TextTag::Read(std::string_view text) {
    // The text must begin with "<", which isn't checked here. The ">" has to be among the first 64
    // bytes.
    const std::size_t end = text.substr(0, LongestTag).find('>');
    if (end == std::string_view::npos) return {};
    std::string_view inside = text.substr(1, end - 1);
    TextTag tag{};
    tag.Length = end + 1;
    tag.Closes = inside.starts_with('/');
    if (tag.Closes) inside.remove_prefix(1);

    const std::size_t equals = inside.find('=');
    const bool hasValue = equals != std::string_view::npos;
    for (const TagName& name : Names) {
        if (!SameWithoutCase(inside.substr(0, equals), name.Name)) continue;
        // A value must be there exactly when the kind takes one and the tag opens: `<b=1>`,
        // `<size>` and `</size=3>` are all refused.
        if (hasValue != (name.HasValue && !tag.Closes)) return {};
        tag.What = name.What;
        if (hasValue && !ReadValue(inside.substr(equals + 1), tag)) return {};
        return tag;
    }
    return {};
}

// "<b>" becomes "<", joiner, "b>". Read then compares the joiner together with the "b" and finds
// no such name.
std::string WithoutTagMeaning(std::string_view text) {
    std::string literal;
    literal.reserve(text.size() + WordJoiner.size());
    for (const char letter : text) {
        literal += letter;
        if (letter == '<') literal += WordJoiner; // invisible, and no tag begins with it
    }
    return literal;
}

std::string WithoutTags(std::string_view text) {
    std::string plain;
    plain.reserve(text.size());
    for (std::size_t at = 0; at < text.size();) {
        if (text[at] == '<') {
            if (const auto tag = TextTag::Read(text.substr(at))) {
                at += tag->Length;
                continue;
            }
            plain += text[at++];
            // The joiner goes too, so a name comes back as it was before it was inserted.
            if (text.substr(at).starts_with(WordJoiner)) at += WordJoiner.size();
        } else {
            plain += text[at++];
        }
    }
    return plain;
}

} // namespace engine
