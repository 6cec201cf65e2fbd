#pragma once

#include <concepts>
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <variant>

namespace engine {

/// A number by a pattern of the game's texts: "00", "0.0", "0.##", "00.0%", "#,0", or "F2" and "D3". Halves go away from zero.
/// Any other raises an `ArgumentError`.
std::string FormatNumber(double value, std::string_view pattern);
std::string FormatNumber(float value, std::string_view pattern);
std::string FormatNumber(std::int64_t value, std::string_view pattern);

/// What a text's placeholder can stand for.
class TextArgument {
public:
    TextArgument(std::string_view text) : Value_(text) {}
    TextArgument(const std::string& text) : Value_(std::string_view(text)) {}
    TextArgument(const char* text) : Value_(std::string_view(text)) {}
    TextArgument(float number) : Value_(number) {}
    TextArgument(double number) : Value_(number) {}
    TextArgument(std::integral auto number) : Value_(std::int64_t(number)) {}

    std::string Format(std::string_view pattern) const;

private:
    std::variant<std::string_view, float, double, std::int64_t> Value_;
};

/// Fills "{0}", "{1:00}" and so on into a text that content gives. Never fails: what is no placeholder of an argument stays as it is;
/// a number with an unknown pattern is written without one; "{{" and "}}" are single braces.
std::string FormatText(std::string_view pattern, std::span<const TextArgument> arguments);
template <class... Arguments>
std::string FormatText(std::string_view pattern, const Arguments&... arguments) {
    if constexpr (sizeof...(Arguments) == 0) return FormatText(pattern, std::span<const TextArgument>());
    else {
        const TextArgument list[] = {TextArgument(arguments)...};
        return FormatText(pattern, std::span<const TextArgument>(list));
    }
}

} // namespace engine
