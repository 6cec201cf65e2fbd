#pragma once

#include <exception>
#include <fmt/ranges.h> // fmt::join, since fmt 11
#include <source_location>
#include <stdexcept>
#include <string>

namespace engine {

/// A format text that remembers the line of code it stands in.
template <class... Args>
struct LocatedFormat {
    template <class Text>
    consteval LocatedFormat(const Text& text, std::source_location at = std::source_location::current()) : Text_(text), At(at) {}

    fmt::format_string<Args...> Text_;
    std::source_location At;
};

/// What went wrong, where, and what was expected instead. The log shows its kind before the message and its line of code after it.
class Error : public std::runtime_error {
public:
    template <class... Args>
    explicit Error(LocatedFormat<std::type_identity_t<Args>...> message, Args&&... args)
        : std::runtime_error(fmt::format(message.Text_, std::forward<Args>(args)...)), At(message.At) {}

    /// What a reader of the log is told first, such as "missing key"; empty for an error of no special kind.
    virtual const char* Kind() const { return ""; }

    std::source_location At;
};

// The kinds of error that callers tell apart. `throw MissingKeyError("\"{}\" is no trail", text);`
#define ENGINE_ERROR_KIND(Name, Text)                                                                                                      \
    class Name : public Error {                                                                                                            \
    public:                                                                                                                                \
        using Error::Error;                                                                                                                \
        const char* Kind() const override { return Text; }                                                                                 \
    };

ENGINE_ERROR_KIND(ArgumentError, "argument")
ENGINE_ERROR_KIND(IndexError, "index out of range")
ENGINE_ERROR_KIND(MissingKeyError, "missing key")
ENGINE_ERROR_KIND(NumberFormatError, "number format")
ENGINE_ERROR_KIND(InvalidCastError, "invalid cast")
ENGINE_ERROR_KIND(MissingReferenceError, "missing reference")
ENGINE_ERROR_KIND(StateError, "not now")
ENGINE_ERROR_KIND(FileError, "file")
ENGINE_ERROR_KIND(ContentError, "content")
ENGINE_ERROR_KIND(NetworkError, "network")
#undef ENGINE_ERROR_KIND

/// Ends the tasks that wait for something that will not come. It travels like an error but is none, and is never logged.
struct Cancelled {};

/// Kind, message and, where known, the line of code.
std::string Describe(const std::exception_ptr& error);

} // namespace engine
