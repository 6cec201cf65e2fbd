#pragma once

#include "engine/data/Data.h"

#include <concepts>
#include <memory>
#include <string>
#include <string_view>

namespace engine {

/// Data with behaviour of its own, made in files: an object whose one key names the class. Members that take one also take the path of a
/// resource with such an object. `DATA_ASSET(Class)` in its .cpp registers a class.
class DataAsset {
public:
    virtual ~DataAsset() = default;

    /// Raises a ContentError when no class has the name.
    static std::shared_ptr<DataAsset> Make(const Json& description, std::string_view where);
    static std::shared_ptr<DataAsset> Load(const std::string& path);

    struct Registration {
        using Maker = std::shared_ptr<DataAsset> (*)(DataReader& reader);
        Registration(std::string_view name, Maker make);
    };
};

#define DATA_ASSET(Class)                                                                                                                  \
    DATA_READER(Class)                                                                                                                     \
    static const engine::DataAsset::Registration Class##Registration{#Class, [](engine::DataReader& reader) -> std::shared_ptr<engine::DataAsset> { \
        auto made = std::make_shared<Class>();                                                                                             \
        ReadData(reader, *made);                                                                                                           \
        return made;                                                                                                                       \
    }};

template <class T>
    requires std::derived_from<T, DataAsset>
struct DataFormat<std::shared_ptr<T>> {
    static void Read(DataReader& reader, const Json& value, std::shared_ptr<T>& target) {
        if (value.is_null()) return target.reset();
        target = std::dynamic_pointer_cast<T>(value.is_string() ? DataAsset::Load(value.get<std::string>()) : DataAsset::Make(value, reader.PlainName()));
        if (!target) reader.Fail("an object of another class", value);
    }
};

} // namespace engine
