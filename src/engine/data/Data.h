#pragma once

#include "engine/base/Color.h"
#include "engine/base/Json.h"
#include "engine/data/Names.h"

#include <array>
#include <concepts>
#include <cstdint>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <glm/vec4.hpp>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

namespace engine {

class DataReader;
class DataWriter;

/// A member whose name in files differs: `As(Titles, "Dic")`.
template <class T>
struct NamedMember {
    T& Member;
    std::string_view Name;
};
template <class T>
NamedMember<T> As(T& member, std::string_view name) {
    return {member, name};
}

/// Names, once, the members that data can set. `CloseButton_` is "_CloseButton" in files. Members that a file leaves out keep their
/// defaults. The nearest base class with such a line is read too. The reader is compiled by `DATA_READER(Class)` (or `DATA_JSON`, which
/// also writes) in the class's .cpp, so that headers only declare what members point to.
#define DATA(Class, ...)                                                                                                                   \
    template <class Skip>                                                                                                                  \
        requires(!std::same_as<Skip, Class>)                                                                                               \
    friend Class* DataClass(Class*, Skip*) {                                                                                               \
        return nullptr;                                                                                                                    \
    }                                                                                                                                      \
    template <class Visitor>                                                                                                               \
    void VisitData(Visitor& visit) {                                                                                                       \
        using engine::As;                                                                                                                  \
        visit(#__VA_ARGS__ __VA_OPT__(, ) __VA_ARGS__);                                                                                    \
    }                                                                                                                                      \
    friend void ReadData(engine::DataReader&, Class&);                                                                                     \
    friend void WriteData(engine::Json&, const Class&);                                                                                    \
    friend class engine::DataReader;                                                                                                       \
    friend class engine::DataWriter;

#define DATA_READER(Class)                                                                                                                 \
    void ReadData(engine::DataReader& reader, Class& object) { reader.Members(object); }
#define DATA_JSON(Class)                                                                                                                   \
    DATA_READER(Class)                                                                                                                     \
    void WriteData(engine::Json& json, const Class& object) { engine::DataWriter::Members(json, object); }

template <class T>
concept HasDataLine = requires(DataReader& reader, T& object) { ReadData(reader, object); };

/// How a type stands in files. Other folders add theirs: `Read(reader, value, target)`, and `Missing(reader, target)` if something must
/// happen when a file leaves the member out.
template <class T>
struct DataFormat;

/// Reads the members of one object out of its JSON.
class DataReader {
public:
    enum class Unknown { Ignored, Reported }; // members that the class doesn't have
    /// `where` stands before every message: the file and the object.
    DataReader(const Json& object, std::string_view where, Unknown unknown = Unknown::Ignored, void* context = nullptr);
    /// For a value that is no object.
    explicit DataReader(std::string_view where);
    /// For an object inside of another.
    DataReader(const Json& object, const DataReader& outer);

    /// What the reader's owner passes to the formats of its types.
    void* Context = nullptr;

    template <class T>
    void Value(const Json& value, T& target) {
        DataFormat<T>::Read(*this, value, target);
    }

    // For the formats of types without a DATA line. Members that are left out keep their value; false tells it.
    template <class T>
    bool Member(std::string_view name, T& target) {
        Member_ = name;
        const Json* value = Take(name);
        if (value) Value(*value, target);
        return value;
    }
    template <class T>
    void RequiredMember(std::string_view name, T& target) {
        if (!Member(name, target)) throw ContentError("{}{} is missing", Where_, Path());
    }

    /// The member being read, without its underscore.
    std::string_view PlainName() const { return Member_.starts_with('_') ? Member_.substr(1) : Member_; }

    [[noreturn]] void Fail(std::string_view expected, const Json& found) const;
    /// Something is wrong, but the rest can be read: it goes to the log.
    void Report(std::string_view problem) const;

    // What the DATA line's functions call.
    template <class T>
    void Members(T& object);
    /// After all members, the base classes' included.
    void ReportUnknown() const;

private:
    template <class T>
    struct MemberVisitor;
    const Json* Take(std::string_view name); // exact, else ignoring case
    std::string Path() const;

    const Json& Object_;
    std::string_view Where_;
    const DataReader* Outer_ = nullptr;
    Unknown Unknown_;
    std::string_view Member_;
    int Index_ = -1; // in the list being read
    std::vector<bool> Taken_;
    template <class>
    friend struct DataFormat;
};

/// Fills an object, a list, a map or whatever else has a format from JSON; `where` stands before every message.
template <class T>
void FromJson(const Json& json, T& target, std::string_view where) {
    DataReader(where).Value(json, target);
}
template <class T>
T FromJson(const Json& json, std::string_view where) {
    T target{};
    FromJson(json, target, where);
    return target;
}
template <class T>
Json ToJson(const T& object);

// --- How it works ------------------------------------------------------------------------------------------------------------

template <class T>
    requires requires { DataClass(static_cast<T*>(nullptr), static_cast<T*>(nullptr)); }
using DataBase = std::remove_pointer_t<decltype(DataClass(static_cast<T*>(nullptr), static_cast<T*>(nullptr)))>;

struct MemberNames {
    std::vector<std::string> Names; // as they stand in files
    explicit MemberNames(std::string_view text);
};

template <class T>
struct DataReader::MemberVisitor {
    DataReader& Reader;
    template <class... Members>
    void operator()(const char* text, Members&&... members) {
        static const MemberNames names(text); // one for each class T
        std::size_t index = 0;
        (One(names.Names[index++], members), ...);
    }
    void operator()(const char*) {}

private:
    template <class Member>
    void One(std::string_view name, Member& member) {
        Reader.Member_ = name;
        using Format = DataFormat<Member>;
        if (const Json* value = Reader.Take(name)) Format::Read(Reader, *value, member);
        else if constexpr (requires { Format::Missing(Reader, member); }) Format::Missing(Reader, member);
    }
    template <class Member>
    void One(std::string_view, NamedMember<Member>& member) {
        One(member.Name, member.Member);
    }
};

template <class T>
void DataReader::Members(T& object) {
    if constexpr (requires { typename DataBase<T>; }) ReadData(*this, static_cast<DataBase<T>&>(object));
    MemberVisitor<T> visitor{*this};
    object.VisitData(visitor);
}

class DataWriter {
public:
    template <class T>
    static void Members(Json& json, const T& object) {
        if constexpr (requires { typename DataBase<T>; }) WriteData(json, static_cast<const DataBase<T>&>(object));
        if (json.is_null()) json = Json::object();
        Visitor<T> visitor{json};
        const_cast<T&>(object).VisitData(visitor);
    }

private:
    template <class T>
    struct Visitor {
        Json& Target;
        template <class... Members>
        void operator()(const char* text, Members&&... members) {
            static const MemberNames names(text);
            std::size_t index = 0;
            (One(names.Names[index++], members), ...);
        }
        void operator()(const char*) {}
        template <class Member>
        void One(const std::string& name, Member& member) {
            Target[name] = ToJson(member);
        }
        template <class Member>
        void One(const std::string&, NamedMember<Member>& member) {
            Target[std::string(member.Name)] = ToJson(member.Member);
        }
    };
};

// --- The formats ---------------------------------------------------------------------------------------------------------------

// The plain kinds are read by functions that are compiled once.
struct PlainFormat {
    static void Read(DataReader& reader, const Json& value, bool& target);
    static void Read(DataReader& reader, const Json& value, double& target);
    static void Read(DataReader& reader, const Json& value, float& target);
    static void Read(DataReader& reader, const Json& value, std::string& target);
    static void Read(DataReader& reader, const Json& value, Color& target);
    static void Read(DataReader& reader, const Json& value, Json& target) { (void)reader, target = value; }
    static std::int64_t Integer(DataReader& reader, const Json& value, std::int64_t lowest, std::uint64_t highest);
    static void Numbers(DataReader& reader, const Json& value, float* target, int count);
    static long long EnumValue(DataReader& reader, const Json& value, const EnumNames& names);
};

template <class T>
inline constexpr bool IsVector = false;
template <class T>
inline constexpr bool IsVector<std::vector<T>> = true;
template <class T>
inline constexpr bool IsArray = false;
template <class T, std::size_t Count>
inline constexpr bool IsArray<std::array<T, Count>> = true;
template <class T>
inline constexpr bool IsOptional = false;
template <class T>
inline constexpr bool IsOptional<std::optional<T>> = true;
template <class T>
concept TextMap = requires(T map, typename T::mapped_type value) { map.insert_or_assign(std::string(), std::move(value)); };

template <class T>
struct DataFormat {
    static void Read(DataReader& reader, const Json& value, T& target) {
        if constexpr (requires { PlainFormat::Read(reader, value, target); } && !std::is_integral_v<T>) {
            PlainFormat::Read(reader, value, target);
        } else if constexpr (std::same_as<T, bool>) {
            PlainFormat::Read(reader, value, target);
        } else if constexpr (std::is_integral_v<T>) {
            target = static_cast<T>(PlainFormat::Integer(reader, value, std::int64_t(std::numeric_limits<T>::min()),
                                                         std::uint64_t(std::numeric_limits<T>::max())));
        } else if constexpr (NamedEnum<T>) {
            target = static_cast<T>(PlainFormat::EnumValue(reader, value, NamesOf(T())));
        } else if constexpr (std::same_as<T, glm::vec2> || std::same_as<T, glm::vec3> || std::same_as<T, glm::vec4>) {
            PlainFormat::Numbers(reader, value, &target.x, T::length());
        } else if constexpr (IsOptional<T>) {
            if (value.is_null()) target.reset();
            else reader.Value(value, target.emplace());
        } else if constexpr (IsVector<T>) {
            if (value.is_null()) return target.clear();
            if (!value.is_array()) reader.Fail("a list", value);
            T list(value.size());
            Each(reader, value, [&](std::size_t i) { reader.Value(value[i], list[i]); });
            target = std::move(list);
        } else if constexpr (IsArray<T>) {
            if (!value.is_array() || value.size() != target.size()) reader.Fail(fmt::format("a list of {}", target.size()), value);
            Each(reader, value, [&](std::size_t i) { reader.Value(value[i], target[i]); });
        } else if constexpr (TextMap<T>) {
            if (value.is_null()) return target.clear();
            if (!value.is_object()) reader.Fail("an object in braces", value);
            T map;
            for (const auto& [key, item] : value.items()) {
                typename T::mapped_type read{};
                reader.Value(item, read);
                map.insert_or_assign(key, std::move(read));
            }
            target = std::move(map);
        } else {
            static_assert(HasDataLine<T>, "give the type a DATA line or a DataFormat");
            if (!value.is_object()) reader.Fail("an object in braces", value);
            DataReader inner(value, reader);
            ReadData(inner, target);
            inner.ReportUnknown();
        }
    }

private:
    template <class Body>
    static void Each(DataReader& reader, const Json& list, const Body& body) {
        for (std::size_t i = 0; i < list.size(); ++i) {
            reader.Index_ = int(i);
            body(i);
        }
        reader.Index_ = -1;
    }
};

/// A plain object of its own. Assets and data assets have formats of their own (see content/).
template <class T>
    requires(HasDataLine<T> && !requires { typename T::OwnFormat; })
struct DataFormat<std::shared_ptr<T>> {
    static void Read(DataReader& reader, const Json& value, std::shared_ptr<T>& target) {
        if (value.is_null()) return target.reset();
        auto made = std::make_shared<T>();
        reader.Value(value, *made);
        target = std::move(made);
    }
};

/// The double that a reader makes of the float's text: 0.1 instead of 0.10000000149011612.
double AsWritten(float value);

template <class T>
Json ToJson(const T& value) {
    if constexpr (NamedEnum<T>) {
        return Json(NameOf(value));
    } else if constexpr (std::same_as<T, float>) {
        return Json(AsWritten(value));
    } else if constexpr (std::same_as<T, Color>) {
        return ToJson(std::array{value.R, value.G, value.B, value.A});
    } else if constexpr (std::same_as<T, glm::vec2> || std::same_as<T, glm::vec3> || std::same_as<T, glm::vec4>) {
        Json list = Json::array();
        for (int i = 0; i < T::length(); ++i) list.push_back(AsWritten(value[i]));
        return list;
    } else if constexpr (IsOptional<T>) {
        return value ? ToJson(*value) : Json();
    } else if constexpr (IsVector<T> || IsArray<T>) {
        Json list = Json::array();
        for (const auto& item : value) list.push_back(ToJson(item));
        return list;
    } else if constexpr (TextMap<T>) {
        Json map = Json::object();
        for (const auto& [key, item] : value) map[key] = ToJson(item);
        return map;
    } else if constexpr (requires(Json json) { WriteData(json, value); }) {
        Json json = Json::object();
        WriteData(json, value);
        return json;
    } else if constexpr (requires { *value, value.get(); }) {
        return value ? ToJson(*value) : Json();
    } else {
        return Json(value);
    }
}

} // namespace engine
