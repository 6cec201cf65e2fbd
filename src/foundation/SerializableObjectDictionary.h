#pragma once

#include "engine/base/Json.h"
#include "engine/base/Log.h"
#include "engine/base/OrderedMap.h"
#include "engine/base/TypeName.h"
#include "foundation/SerializableColor.h"

#include <cstdint>
#include <functional>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace QuorBrindlex {

/// Typed values under text keys, written and read as one JSON object without marks of type: what was read from JSON takes its type at the
/// first typed read.
class SerializableObjectDictionary {
public:
    /// No value, what a typed access has put there, or a list or object that nobody has asked for yet.
    using Value = std::variant<std::monostate, bool, int, std::int64_t, float, double, std::string, std::vector<int>,
                               std::vector<std::string>, std::vector<float>, std::vector<double>, engine::OrderedMap<std::string, int>,
                               engine::OrderedMap<std::string, std::string>, engine::OrderedMap<int, int>, SerializableColor, engine::Json>;

    SerializableObjectDictionary() = default;
    static SerializableObjectDictionary CreateEmptyDictionary() { return {}; }

    /// `Value` itself stands for any type.
    template <class T>
    static constexpr bool IsSupportedType() {
        if constexpr (std::is_enum_v<T> || std::same_as<T, Value>) return true;
        else return IsOneOf<T>(static_cast<Value*>(nullptr)) && !std::same_as<T, engine::Json>;
    }

    /// Of what a store holds. A list that nobody has asked for yet counts: a copy without it would lose it.
    static bool IsSupportedType(const std::type_info& type);

    /// The zero value of T when the key is absent; the default only where the key holds no value or nothing that reads as T. The key then
    /// holds what was returned. Raises an error when a number or text can't be converted.
    template <class T>
    T GetValue(std::string_view key, const T& defaultValue) {
        if constexpr (!IsSupportedType<T>()) {
            RefuseType(typeid(T));
        } else if constexpr (std::is_enum_v<T>) {
            return static_cast<T>(GetValue<int>(key, static_cast<int>(defaultValue)));
        } else {
            Value* held = Dic_.Find(key);
            if (!held) return T();
            if constexpr (std::same_as<T, Value>) {
                if (std::holds_alternative<std::monostate>(*held)) *held = defaultValue;
                return *held;
            } else {
                if (T* same = std::get_if<T>(held)) return *same;
                Convert(key, *held, Value(defaultValue));
                return std::get<T>(*held);
            }
        }
    }
    /// The same for values that may come from elsewhere: one that can't be converted is logged and gives way to the default.
    template <class T>
    T GetValueOrDefault(std::string_view key, const T& defaultValue) {
        try {
            return GetValue<T>(key, defaultValue);
        } catch (const engine::InvalidCastError& error) {
            engine::Log::Warning("the stored \"{}\" is replaced by its default: {}", key, error.what());
            SetValue(key, defaultValue);
            return defaultValue;
        }
    }
    template <class T>
    void SetValue(std::string_view key, const T& value) {
        if constexpr (!IsSupportedType<T>()) RefuseType(typeid(T));
        else if constexpr (std::is_enum_v<T>) SetValue(key, static_cast<int>(value));
        else Dic_.insert_or_assign(std::string(key), value);
    }

    bool ContainsKey(std::string_view key) const { return Dic_.contains(key); }
    void RemoveKey(std::string_view key) { Dic_.erase(key); }
    void Clear() { Dic_.clear(); }
    /// A copy: keys may come and go while it is walked through.
    std::vector<std::string> GetKeys() const;

    std::string Serialize() const;
    static SerializableObjectDictionary Deserialize(std::string_view text);
    /// Its values have no types again.
    SerializableObjectDictionary DeepCopy() const { return Deserialize(Serialize()); }

    /// What a database takes, without the values of other types. A key without value is left out.
    engine::Json ConvertToDatabaseCompatibleoDictionary(const std::function<bool(const std::type_info&)>& includeFunc) const;

private:
    template <class T, class... Types>
    static constexpr bool IsOneOf(std::variant<Types...>*) {
        return (std::same_as<T, Types> || ...);
    }
    [[noreturn]] static void RefuseType(const std::type_info& type) {
        throw engine::ArgumentError("Does not support {}.", engine::TypeName(type));
    }
    /// Gives `held` the type of `defaultValue`.
    static void Convert(std::string_view key, Value& held, Value defaultValue);

    engine::OrderedMap<std::string, Value> Dic_;
};

/// How content data and preferences are written.
struct JsonExtensions {
    template <class T>
    static std::string Serialize(const T& object, bool prettyPrint) {
        return engine::WriteJson(engine::ToJson(object), prettyPrint ? engine::JsonLayout::Indented : engine::JsonLayout::OneLine);
    }
    template <class T>
    static T DeserializeWithResolver(std::string_view text) {
        return engine::FromJson<T>(engine::ParseJson(text, "the text"), "the text");
    }
};

} // namespace QuorBrindlex
