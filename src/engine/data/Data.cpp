/*
 * Reads JSON values into C++ members and raises errors that tell where in the file a value stands.
 * A DataReader wraps one object: Take finds a member by name, a format checks and converts its
 * value, and Fail throws with the path. Readers of nested objects link to the outer one, and Path
 * follows that chain. SplitNames and MemberNames turn the text of a DATA line into names. A reader
 * only refers to its JSON, its `where` text and its outer reader, so these must outlive it.
 */
#include "engine/data/Data.h"

#include "engine/base/Log.h"
#include "engine/base/Number.h"

#include <cctype>
#include <cmath>
#include <limits>

namespace engine {

// Splits at commas outside parentheses, so `As(Titles, "Dic"), Clip` gives two names, not three.
// The names are views into `text`.
std::vector<std::string_view> SplitNames(std::string_view text) {
    std::vector<std::string_view> names;
    int depth = 0;
    std::size_t start = 0;
    for (std::size_t i = 0; i <= text.size(); ++i) {
        // The end counts as a comma, so that the last name is closed by the same code.
        const char letter = i < text.size() ? text[i] : ',';
        depth += (letter == '(') - (letter == ')');
        if (depth > 0 || letter != ',') continue;
        std::string_view name = text.substr(start, i - start);
        while (!name.empty() && std::isspace(static_cast<unsigned char>(name.front()))) name.remove_prefix(1);
        while (!name.empty() && std::isspace(static_cast<unsigned char>(name.back()))) name.remove_suffix(1);
        if (!name.empty()) names.push_back(name);
        start = i + 1;
    }
    return names;
}

void RaiseUnknownName(const EnumNames& names, std::string_view text) {
    throw ArgumentError("\"{}\" is no {}; expected one of {}", text, names.Enum, fmt::join(names.Names, ", "));
}

MemberNames::MemberNames(std::string_view text) {
    for (std::string_view name : SplitNames(text)) {
        // An `As(…)` entry ends with a parenthesis and stays as it is. It keeps the list in step
        // with the members; the visitors take the real name from the NamedMember.
        const bool isPrivate = name.ends_with('_');
        if (isPrivate) name.remove_suffix(1);
        Names.push_back((isPrivate ? "_" : "") + std::string(name));
    }
}

DataReader::DataReader(const Json& object, std::string_view where, Unknown unknown, void* context)
    : Context(context), Object_(object), Where_(where), Unknown_(unknown) {
    if (!object.is_object()) throw ContentError("{}: expected an object in braces, found {}", where, WriteJson(object).substr(0, 80));
    // Stays empty when unknown members are ignored, which tells Take to mark nothing.
    if (unknown == Unknown::Reported) Taken_.resize(object.size());
}

namespace {
// Has static lifetime, because a reader for a value that is no object still holds a reference to
// one.
const Json Nothing = Json::object();
}

DataReader::DataReader(std::string_view where) : DataReader(Nothing, where) {}

DataReader::DataReader(const Json& object, const DataReader& outer) : DataReader(object, outer.Where_, outer.Unknown_, outer.Context) {
    Outer_ = &outer;
}

const Json* DataReader::Take(std::string_view name) {
    const auto& members = Object_.get_ref<const Json::object_t&>();
    const auto sameLetters = [](char a, char b) {
        return std::tolower(static_cast<unsigned char>(a)) == std::tolower(static_cast<unsigned char>(b));
    };
    auto found = std::ranges::find(members, name, [](const auto& member) -> std::string_view { return member.first; });
    if (found == members.end())
        found = std::ranges::find_if(members, [&](const auto& member) {
            return member.first.size() == name.size() && std::ranges::equal(std::string_view(member.first), name, sameLetters);
        });
    if (found == members.end()) return nullptr;
    // Marked by position, which ReportUnknown counts through in the same order.
    if (!Taken_.empty()) Taken_[std::size_t(found - members.begin())] = true;
    return &found->second;
}

void DataReader::ReportUnknown() const {
    if (Unknown_ == Unknown::Ignored) return;
    std::size_t index = 0;
    for (const auto& [name, value] : Object_.items())
        if (!Taken_[index++]) Log::Error("{}{}: there is no member \"{}\"", Where_, Outer_ ? Outer_->Path() : "", name);
}

std::string DataReader::Path() const {
    // Goes from the outermost reader inward, as in ", Tracks[2], Clip"; the leading comma
    // separates it from Where_ in messages.
    std::string path = Outer_ ? Outer_->Path() : "";
    if (!Member_.empty()) path += fmt::format(", {}", Member_);
    if (Index_ >= 0) path += fmt::format("[{}]", Index_);
    return path;
}

void DataReader::Fail(std::string_view expected, const Json& found) const {
    throw ContentError("{}{}: expected {}, found {}", Where_, Path(), expected, WriteJson(found).substr(0, 80));
}

void DataReader::Report(std::string_view problem) const { Log::Error("{}{}: {}", Where_, Path(), problem); }

void PlainFormat::Read(DataReader& reader, const Json& value, bool& target) {
    if (!value.is_boolean()) reader.Fail("true or false", value);
    target = value.get<bool>();
}

void PlainFormat::Read(DataReader& reader, const Json& value, double& target) {
    if (value.is_string()) { // JSON has no word for them
        const auto& text = value.get_ref<const std::string&>();
        if (text == "Infinity" || text == "-Infinity") {
            target = text[0] == '-' ? -std::numeric_limits<double>::infinity() : std::numeric_limits<double>::infinity();
            return;
        }
    }
    if (!value.is_number()) reader.Fail("a number", value);
    target = value.get<double>();
}

void PlainFormat::Read(DataReader& reader, const Json& value, float& target) {
    double number = 0;
    Read(reader, value, number);
    target = float(number);
}

double AsWritten(float value) {
    double read = 0;
    return TryReadNumber(WriteExactNumber(value), NumberStyle::Float, read) ? read : double(value);
}

void PlainFormat::Read(DataReader& reader, const Json& value, std::string& target) {
    if (value.is_null()) return target.clear();
    if (!value.is_string()) reader.Fail("a text", value);
    target = value.get_ref<const std::string&>();
}

void PlainFormat::Read(DataReader& reader, const Json& value, Color& target) {
    if (value.is_array() && value.size() >= 3 && value.size() <= 4) {
        float parts[4] = {0, 0, 0, 1};
        Numbers(reader, value, parts, int(value.size()));
        target = {parts[0], parts[1], parts[2], parts[3]};
        return;
    }
    const std::string text = value.is_string() ? value.get<std::string>() : "";
    // The size is tested first, because a search from position 1 finds no wrong letter in an empty
    // text or a lone "#" either.
    const bool isHex = text.size() > 1 && text.find_first_not_of("0123456789abcdefABCDEF", 1) == std::string::npos;
    if (!text.starts_with('#') || !isHex || (text.size() != 7 && text.size() != 9))
        reader.Fail("a colour such as \"#78FFFF\" or \"#78FFFF80\"", value);
    // In "#78FFFF" part(7) lies past the end, so alpha is 1; in "#78FFFF80" it reads 80, which is
    // 128 / 255 or about 0.5.
    const auto part = [&](std::size_t at) { return at < text.size() ? float(std::stoi(text.substr(at, 2), nullptr, 16)) / 255 : 1; };
    target = {part(1), part(3), part(5), part(7)};
}

std::int64_t PlainFormat::Integer(DataReader& reader, const Json& value, std::int64_t lowest, std::uint64_t highest) {
    if (value.is_number_float()) { // 3.0 is written by many tools for 3
        const double number = value.get<double>();
        // Up to 2^53 a double holds each whole number exactly; beyond that, the file's digits may
        // already be rounded. NaN and infinity fail here too.
        if (number != std::floor(number) || std::abs(number) > 0x1p53) reader.Fail("a whole number", value);
        if (number < double(lowest) || number > double(highest))
            reader.Fail(fmt::format("a whole number from {} to {}", lowest, highest), value);
        return std::int64_t(number);
    }
    if (!value.is_number_integer()) reader.Fail("a whole number", value);
    // The parser stores numbers from 0 up as unsigned and negative ones as signed, so one bound is
    // enough for each: for an 8-bit unsigned target, 300 fails against 255 and -1 against 0.
    const bool fits = value.is_number_unsigned() ? value.get<std::uint64_t>() <= highest : value.get<std::int64_t>() >= lowest;
    if (!fits) reader.Fail(fmt::format("a whole number from {} to {}", lowest, highest), value);
    // Above the signed range the cast wraps, and the caller's cast to its unsigned type restores
    // the value: 2^64 - 1 passes through as -1.
    return value.is_number_unsigned() ? std::int64_t(value.get<std::uint64_t>()) : value.get<std::int64_t>();
}

void PlainFormat::Numbers(DataReader& reader, const Json& value, float* target, int count) {
    if (!value.is_array() || value.size() != std::size_t(count)) reader.Fail(fmt::format("a list of {} numbers", count), value);
    // Writes straight into the target: if the third number fails, the first two are already
    // replaced.
    for (int i = 0; i < count; ++i) Read(reader, value[std::size_t(i)], target[i]);
}

long long PlainFormat::EnumValue(DataReader& reader, const Json& value, const EnumNames& names) {
    if (value.is_string()) {
        // A name must match exactly, case included, and its position picks the value. A number
        // must be one of the listed values; 3.0 is refused, as it isn't stored as an integer.
        const auto found = std::ranges::find(names.Names, value.get_ref<const std::string&>());
        if (found != names.Names.end()) return names.Values[std::size_t(found - names.Names.begin())];
    } else if (value.is_number_integer()) {
        const auto number = value.get<long long>();
        if (std::ranges::find(names.Values, number) != names.Values.end()) return number;
    }
    reader.Fail(fmt::format("one of {}", fmt::join(names.Names, ", ")), value);
}

} // namespace engine
