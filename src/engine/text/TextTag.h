#pragma once

#include "engine/base/Color.h"

#include <optional>
#include <string>
#include <string_view>

namespace engine {

/// A mark inside a text: `<b>`, `<i>`, `<u>`, `<s>`, `<color=#FFC04080>`, `<color="red">`, `<alpha=#80>`, `<size=27>`, `<size=+4>`,
/// `<size=80%>`, `<pos=250>`, and `</…>`, which ends all but `<pos>`. What isn't closed holds to the end.
struct TextTag {
    enum class Kind { Bold, Italic, Underline, Strikethrough, Color, Alpha, Size, Position };
    enum class Unit { Plain, Difference, Percent };

    Kind What;
    bool Closes = false;
    engine::Color Color;
    float Number = 0;
    Unit NumberUnit = Unit::Plain;
    std::size_t Length = 0; // in the text

    /// The number, with its unit, beside what it changes.
    float NumberOf(float whole) const {
        if (NumberUnit == Unit::Percent) return whole * Number / 100;
        return NumberUnit == Unit::Difference ? whole + Number : Number;
    }

    /// The tag at the beginning of `text`. None if the "<" there is only a letter.
    static std::optional<TextTag> Read(std::string_view text);
};

/// For names that are inserted in a text with tags: every "<" is shown as it is.
std::string WithoutTagMeaning(std::string_view text);
/// What a reader sees of it.
std::string WithoutTags(std::string_view text);

} // namespace engine
