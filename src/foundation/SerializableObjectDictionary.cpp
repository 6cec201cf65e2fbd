/*
 * Keeps values of several types under text keys and moves them to and from JSON. Deserialize can't
 * know the types that callers want, so it holds simple values in a few wide types and leaves
 * objects and arrays as JSON nodes. Convert later turns such a value into the type of the caller's
 * default, through ReadNode for nodes and FromSimple for the rest. WriteValue is the one writer
 * behind both Serialize and the conversion for the database, so both give a value the same form.
 */
#include "foundation/SerializableObjectDictionary.h"

#include "engine/base/Number.h"
#include "engine/base/Text.h"

#include <cmath>
#include <limits>

namespace QuorBrindlex {

using engine::Json, engine::OrderedMap;
using Value = SerializableObjectDictionary::Value;

namespace {

template <class T>
constexpr bool IsNumber = std::is_arithmetic_v<T> && !std::same_as<T, bool>;

// Marked as not returning, so that a function with a result may end in it.
[[noreturn]] void Refuse(const std::string& what, const std::type_info& type) {
    throw engine::InvalidCastError("{} can't be read as {}", what, engine::TypeName(type));
}

/// From a number: a fraction is rounded, halves to the even neighbour.
template <class T, class Number>
T FromNumber(Number number) {
    // Any number but 0 is true, also a negative one.
    if constexpr (std::same_as<T, bool>) return number != 0;
    else if constexpr (std::same_as<T, std::string>) {
        if constexpr (std::is_floating_point_v<Number>) return engine::WriteExactNumber(number);
        else return std::to_string(number);
    } else if constexpr (std::is_floating_point_v<T>) {
        // A double such as 1e300 turns infinite as a float and is refused. One that was infinite
        // before passes.
        if (std::isinf(T(number)) && !std::isinf(double(number))) Refuse(std::to_string(number), typeid(T));
        return T(number);
    } else if constexpr (std::integral<Number>) {
        // Checked before the cast, which would cut off the upper bits: 3000000000 is refused for a
        // 32-bit int.
        if (number < std::numeric_limits<T>::min() || number > std::numeric_limits<T>::max()) Refuse(std::to_string(number), typeid(T));
        return T(number);
    } else {
        // Rounded before the check, because rounding can cross the limit: for a 32-bit int
        // 2147483647.4 passes, but 2147483647.5 becomes 2147483648 and is refused. The test is
        // written as a negation so that NaN, which fails each comparison, is refused too.
        const double whole = std::nearbyint(double(number));
        // The upper end is compared as a power of two, which a double holds exactly.
        if (!(whole >= double(std::numeric_limits<T>::min()) && whole < -double(std::numeric_limits<T>::min())))
            Refuse(std::to_string(number), typeid(T));
        return T(whole);
    }
}

template <class T>
T FromText(const std::string& text) {
    // Upper and lower case don't matter, but other words and digits such as "1" are refused.
    if constexpr (std::same_as<T, bool>) {
        const std::string word = engine::ToLower(text);
        if (word != "true" && word != "false") Refuse('"' + text + '"', typeid(T));
        return word == "true";
    } else if constexpr (std::is_floating_point_v<T>) {
        T number;
        if (!engine::TryReadNumber(text, engine::NumberStyle::Float, number)) Refuse('"' + text + '"', typeid(T));
        return number;
    } else {
        // Read in 64 bits first, so that FromNumber can check the range of the narrower type.
        std::int64_t number;
        if (!engine::TryReadInteger(text, number)) Refuse('"' + text + '"', typeid(T));
        return FromNumber<T>(number);
    }
}

/// Between numbers, booleans and texts.
template <class T>
T FromSimple(const Value& held) {
    return std::visit(
        [](const auto& value) -> T {
            using Held = std::remove_cvref_t<decltype(value)>;
            // The order of the branches counts: bool is an arithmetic type too, and without its
            // own branch `true` would become the text "1" instead of "True". FromText reads "True"
            // back, as it ignores case.
            if constexpr (std::same_as<Held, T>) return value;
            else if constexpr (std::same_as<Held, bool> && std::same_as<T, std::string>) return value ? "True" : "False";
            else if constexpr (std::is_arithmetic_v<Held>) return FromNumber<T>(value);
            else if constexpr (std::same_as<Held, std::string>) return FromText<T>(value);
            else Refuse("a value", typeid(T));
        },
        held);
}

// Names in JSON are texts, so a map with int keys has to read its keys from them. If two names
// give the same key, the later item stays.
template <class Key, class Item>
void ReadNode(const Json& node, OrderedMap<Key, Item>& map) {
    if (!node.is_object()) throw engine::ContentError("expected an object");
    for (const auto& [name, item] : node.items()) {
        if constexpr (std::same_as<Key, int>) map.insert_or_assign(engine::ReadInteger(name), engine::FromJson<Item>(item, name));
        else map.insert_or_assign(name, engine::FromJson<Item>(item, name));
    }
}
// Takes all that is no OrderedMap; for a map the overload above is the more specialised one and is
// chosen.
template <class T>
void ReadNode(const Json& node, T& value) {
    engine::FromJson(node, value, "the value");
}

// Appends to `to` and calls itself for the parts of maps, lists and colours, so a whole save grows
// in one buffer.
template <class T>
void WriteValue(std::string& to, const T& value) {
    // What is no finite number has no text, and one that can't be read again would cost the whole save: the next reader takes its default.
    if constexpr (std::is_floating_point_v<T>)
        if (!std::isfinite(value)) {
            to += "null";
            return;
        }
    if constexpr (std::same_as<T, std::monostate>) to += "null";
    else if constexpr (std::same_as<T, bool>) to += value ? "true" : "false";
    else if constexpr (std::integral<T>) to += std::to_string(value);
    else if constexpr (std::is_floating_point_v<T> || std::same_as<T, std::string>) engine::WriteJson(to, value);
    else if constexpr (std::same_as<T, Json>) to += engine::WriteJson(value);
    else if constexpr (std::same_as<T, SerializableColor>) {
        to += "{\"colorStoreString\":";
        WriteValue(to, value.colorStoreString);
        to += '}';
    } else {
        // A type with a `mapped_type` is written as an object, any other that gets here as an
        // array. A new type in Value therefore needs its own branch above unless it can be looped
        // over.
        constexpr bool isMap = requires { typename T::mapped_type; };
        to += isMap ? '{' : '[';
        bool isFirst = true;
        for (const auto& item : value) {
            // Puts a comma before each item but the first, so none is left at the end.
            if (!std::exchange(isFirst, false)) to += ',';
            if constexpr (isMap) {
                // JSON allows only texts as names, so the key 3 is written as "3".
                if constexpr (std::integral<typename T::key_type>) to += '"' + std::to_string(item.first) + "\":";
                else {
                    WriteValue(to, item.first);
                    to += ':';
                }
                WriteValue(to, item.second);
            } else if constexpr (std::is_floating_point_v<std::remove_cvref_t<decltype(item)>>) {
                // A list of 1, NaN and 2 becomes [1,0,2]; in a map the same NaN would be null.
                WriteValue(to, std::isfinite(item) ? item : 0); // a list keeps its other numbers
            } else WriteValue(to, item);
        }
        to += isMap ? '}' : ']';
    }
}

} // namespace

// Changes `held` in place to the type that `defaultValue` holds. Broken nodes are logged and
// replaced by the default, but a simple value that doesn't fit raises InvalidCastError and leaves
// `held` as it was. A list, map or colour that already has the wanted type would be refused as
// well, so the caller has to test for that first.
void SerializableObjectDictionary::Convert(std::string_view key, Value& held, Value defaultValue) {
    // A stored null is held as nothing, so it gives the default.
    if (std::holds_alternative<std::monostate>(held)) {
        held = std::move(defaultValue);
        return;
    }
    std::visit(
        [&]<class T>(T& value) {
            if constexpr (std::same_as<T, std::monostate> || std::same_as<T, Json>) return; // nobody asks for these
            else if (const Json* node = std::get_if<Json>(&held)) {
                // Read into a value of its own and moved over only when all of it succeeded: a
                // node that fails half way leaves the default whole.
                T read{};
                try {
                    ReadNode(*node, read);
                    // A colour is read as mere text, so its parts are tried here, while the error
                    // can still lead to the default.
                    if constexpr (std::same_as<T, SerializableColor>) static_cast<void>(read.GetColor()); // raises that it is none
                    value = std::move(read);
                } catch (...) {
                    engine::Log::Error("Error Loading the value {}, {}: {}. Using default value instead......", key,
                                       engine::WriteJson(*node), engine::Describe(std::current_exception()));
                }
                // `node` points into `held` and ends with this assignment, so the log message
                // above has to come before it.
                held = std::move(value);
            } else if constexpr (std::is_arithmetic_v<T> || std::same_as<T, std::string>) held = FromSimple<T>(held);
            else Refuse(fmt::format("the value of {}", key), typeid(T));
        },
        defaultValue);
}

bool SerializableObjectDictionary::IsSupportedType(const std::type_info& type) {
    // The null pointer serves only to deduce the variant's types and is never followed. The empty
    // state isn't counted as a supported type.
    return []<class... Types>(std::variant<Types...>*, const std::type_info& asked) {
        return ((asked == typeid(Types) && !std::same_as<Types, std::monostate>) || ...);
    }(static_cast<Value*>(nullptr), type);
}

std::vector<std::string> SerializableObjectDictionary::GetKeys() const {
    std::vector<std::string> keys;
    keys.reserve(Dic_.size());
    for (const auto& [key, value] : Dic_) keys.push_back(key);
    return keys;
}

std::string SerializableObjectDictionary::Serialize() const {
    std::string text;
    text.reserve(Dic_.size() * 80 + 2); // growing costs more than all the rest: each time in fresh pages
    text += '{';
    for (const auto& [key, held] : Dic_) {
        // After the opening brace the length is 1, so a longer text means that an entry came
        // before.
        if (text.size() > 1) text += ',';
        engine::WriteJson(text, key);
        text += ':';
        std::visit([&](const auto& value) { WriteValue(text, value); }, held);
    }
    text += '}';
    return text;
}

SerializableObjectDictionary SerializableObjectDictionary::Deserialize(std::string_view text) {
    auto json = engine::ParseJson<engine::LargeJson>(text, "the stored values");
    if (!json.is_object()) throw engine::ContentError("the stored values: expected an object");
    SerializableObjectDictionary made;
    // Taken by reference and not const, so that long texts can be moved out of the parsed document
    // below.
    for (auto& [key, value] : json.get_ref<engine::LargeJson::object_t&>()) {
        Value held;
        switch (value.type()) {
        case Json::value_t::null:
            // `held` stays empty, and Convert will put the caller's default there.
            break;
        case Json::value_t::boolean:
            held = value.get<bool>();
            break;
        case Json::value_t::number_unsigned:
            // Whole numbers above 9223372036854775807 don't fit the signed type. They are kept as
            // doubles, which may lose their last digits.
            if (value.get<std::uint64_t>() > std::uint64_t(std::numeric_limits<std::int64_t>::max())) held = value.get<double>();
            else held = value.get<std::int64_t>();
            break;
        case Json::value_t::number_integer:
            held = value.get<std::int64_t>();
            break;
        case Json::value_t::number_float:
            held = value.get<double>();
            break;
        case Json::value_t::string:
            held = std::move(value.get_ref<std::string&>());
            break;
        default:
            // Objects and arrays wait as nodes until Convert learns the wanted type. Until then
            // Serialize writes them out again as nodes.
            held = Json(value);
        }
        made.Dic_.insert_or_assign(key, std::move(held));
    }
    return made;
}

Json SerializableObjectDictionary::ConvertToDatabaseCompatibleoDictionary(
    const std::function<bool(const std::type_info&)>& includeFunc) const {
    Json all = Json::object();
    auto& members = all.get_ref<Json::object_t&>();
    for (const auto& [key, held] : Dic_) {
        std::visit(
            [&]<class T>(const T& value) {
                // Empty values are left out without asking `includeFunc`, which judges by the held
                // type alone. A value not yet converted is thus asked about as a JSON node or a
                // wide type.
                if constexpr (!std::same_as<T, std::monostate>) {
                    if (!includeFunc(typeid(T))) {
                        engine::Log::Info("Didn't include {0}. Type: {1}", key, engine::TypeName(typeid(T)));
                        return;
                    }
                    // Goes through the text so that the rules of WriteValue hold here too: a lone
                    // NaN, for one, arrives as null.
                    std::string text;
                    WriteValue(text, value);
                    members.emplace_back(key, Json::parse(text)); // the keys differ: no search for each
                }
            },
            held);
    }
    return all;
}

} // namespace QuorBrindlex
