/*
 * Reads JSON through nlohmann and writes it with its own code. `ParseJson` turns the library's
 * exceptions into a `ContentError` that carries the caller's `where`. For output, `Writer` walks
 * the tree recursively and appends to one string, using the same `WriteJson` pieces for texts and
 * fractions that callers without a tree can use.
 */
#include "engine/base/Json.h"

#include "engine/base/Error.h"
#include "engine/base/Number.h"

#include <cmath>
#include <utf8proc.h>

namespace engine {

template <class Tree>
Tree ParseJson(std::string_view text, std::string_view where) {
    if (text.starts_with("\xEF\xBB\xBF")) text.remove_prefix(3);
    try {
        // The arguments mean no callback, exceptions on, comments skipped.
        return Tree::parse(text, nullptr, true, true);
    } catch (const nlohmann::detail::exception& error) {
        // "[json.exception.parse_error.101] parse error at line 2, column 5: …"
        std::string_view message = error.what();
        if (const auto mark = message.find("] "); mark != std::string_view::npos) message.remove_prefix(mark + 2);
        throw ContentError("{}: {}", where, message);
    }
}
// The template's body stands in this source file, so another tree type needs its own line here to
// link.
template Json ParseJson(std::string_view, std::string_view);
template LargeJson ParseJson(std::string_view, std::string_view);

void WriteJson(std::string& to, std::string_view text) {
    to += '"';
    // Counts the input bytes already dealt with; those from here up to the current one wait to be
    // copied unchanged.
    std::size_t written = 0; // most texts are plain and go over in one piece
    const auto replace = [&](std::size_t at, std::size_t size, std::string_view by) {
        to.append(text, written, at - written).append(by);
        written = at + size;
    };
    for (std::size_t i = 0; i < text.size(); ++i) {
        const auto byte = static_cast<unsigned char>(text[i]);
        if (byte >= 0x20 && byte < 0x80 && byte != '"' && byte != '\\') continue;
        if (byte >= 0x80) {
            utf8proc_int32_t character = 0;
            const auto used =
                utf8proc_iterate(reinterpret_cast<const utf8proc_uint8_t*>(text.data() + i), utf8proc_ssize_t(text.size() - i), &character);
            // A whole character stays in the waiting run, and the loop's own step accounts for its
            // last byte. A broken byte is replaced alone and reading resumes at the next, so a
            // cut-off character of two bytes left over gives two U+FFFD.
            if (used > 0) i += std::size_t(used) - 1;
            else replace(i, 1, "\xEF\xBF\xBD");
        } else if (byte == '"' || byte == '\\') {
            // Size 0 keeps the quote or backslash itself in the waiting run, right behind the
            // inserted backslash.
            replace(i, 0, "\\");
        } else if (byte == '\n') {
            replace(i, 1, "\\n");
        } else {
            replace(i, 1, fmt::format("\\u{:04x}", byte));
        }
    }
    to.append(text, written) += '"';
}

namespace {

template <class T>
void WriteFraction(std::string& to, T number) {
    if (std::isnan(number)) {
        to += "null";
        return;
    }
    const std::string text = WriteExactNumber(number);
    // Without ".0" a value such as 4 would be read back as an integer. "1E-05" needs none, as its
    // exponent already marks a fraction.
    if (std::isinf(number)) to += '"' + text + '"';
    else to += text.find_first_of(".E") == std::string::npos ? text + ".0" : text;
}

class Writer {
public:
    Writer(std::string& to, JsonLayout layout) : To_(to), Layout_(layout) {}

    void Write(const Json& json) {
        switch (json.type()) {
        case Json::value_t::object:
            List('{', '}', json, [&](const auto& item) {
                WriteJson(To_, item.key());
                To_ += Layout_ == JsonLayout::Indented ? ": " : ":";
            });
            break;
        case Json::value_t::array:
            // `items()` offers the index as the key of an array's item, so nothing is written for
            // it.
            List('[', ']', json, [](const auto&) {});
            break;
        case Json::value_t::string:
            WriteJson(To_, json.get_ref<const std::string&>());
            break;
        case Json::value_t::number_float:
            WriteJson(To_, json.get<double>());
            break;
        case Json::value_t::number_integer:
            To_ += std::to_string(json.get<std::int64_t>());
            break;
        case Json::value_t::number_unsigned:
            // Kept apart from the signed case, since values above the largest signed 64-bit
            // integer would come out negative there.
            To_ += std::to_string(json.get<std::uint64_t>());
            break;
        case Json::value_t::boolean:
            To_ += json.get<bool>() ? "true" : "false";
            break;
        default:
            To_ += "null";
        }
    }

private:
    template <class Name>
    void List(char open, char close, const Json& json, const Name& name) {
        To_ += open;
        ++Depth_;
        bool isFirst = true;
        for (const auto& item : json.items()) {
            if (!std::exchange(isFirst, false)) To_ += ',';
            BreakLine();
            name(item);
            Write(item.value());
        }
        --Depth_;
        // `isFirst` is still true for an empty list, which stays "{}" or "[]" on one line. The
        // depth has already gone back, so the closing bracket lines up with the line that opened
        // it.
        if (!isFirst) BreakLine();
        To_ += close;
    }
    void BreakLine() {
        if (Layout_ == JsonLayout::Indented) To_.append("\n").append(Depth_ * 2, ' ');
    }

    std::string& To_;
    JsonLayout Layout_;
    std::size_t Depth_ = 0;
};

} // namespace

void WriteJson(std::string& to, float number) { WriteFraction(to, number); }
void WriteJson(std::string& to, double number) { WriteFraction(to, number); }

std::string WriteJson(const Json& json, JsonLayout layout) {
    std::string text;
    Writer(text, layout).Write(json);
    return text;
}

} // namespace engine
