#pragma once

#include "engine/base/Error.h"

#include <algorithm>
#include <array>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Splits "A, B_, As(C_, \"c\")" at the commas outside brackets.
std::vector<std::string_view> SplitNames(std::string_view text);

/// The names of an enumeration's values, in the order written.
struct EnumNames {
    std::string_view Enum;
    std::vector<std::string_view> Names;
    std::vector<long long> Values;
};

/// `NAMES(Grade, F, C, B, A, S, SS)` at namespace scope gives the values of an enumeration their names at run time and in files.
#define NAMES(Enum, ...)                                                                                                                   \
    inline const engine::EnumNames& NamesOf(Enum) {                                                                                        \
        using enum Enum;                                                                                                                   \
        static const engine::EnumNames names = [] {                                                                                        \
            engine::EnumNames made{#Enum, engine::SplitNames(#__VA_ARGS__), {}};                                                           \
            for (const Enum value : {__VA_ARGS__}) made.Values.push_back(static_cast<long long>(value));                                   \
            return made;                                                                                                                   \
        }();                                                                                                                               \
        return names;                                                                                                                      \
    }

/// Declares an enumeration together with its names. For nested ones and those with numbers of their own, write both.
#define NAMED_ENUM(Enum, ...)                                                                                                              \
    enum class Enum { __VA_ARGS__ };                                                                                                       \
    NAMES(Enum, __VA_ARGS__)

template <class T>
concept NamedEnum = std::is_enum_v<T> && requires(T value) { NamesOf(value); };

/// Empty for a value without a name.
template <NamedEnum T>
std::string_view NameOf(T value) {
    const EnumNames& names = NamesOf(value);
    const auto found = std::ranges::find(names.Values, static_cast<long long>(value));
    return found == names.Values.end() ? std::string_view() : names.Names[std::size_t(found - names.Values.begin())];
}

/// How a message shows a value: an enumeration's name, a text, a number.
template <class T>
std::string TextOf(const T& value) {
    if constexpr (NamedEnum<T>) return std::string(NameOf(value));
    else if constexpr (std::is_enum_v<T>) return std::to_string(static_cast<long long>(value));
    else if constexpr (fmt::is_formattable<T>::value) return fmt::format("{}", value);
    else return "(of another kind)";
}

[[noreturn]] void RaiseUnknownName(const EnumNames& names, std::string_view text);

template <NamedEnum T>
T ValueOf(std::string_view name) {
    const EnumNames& names = NamesOf(T());
    const auto found = std::ranges::find(names.Names, name);
    if (found == names.Names.end()) RaiseUnknownName(names, name);
    return static_cast<T>(names.Values[std::size_t(found - names.Names.begin())]);
}

} // namespace engine
