#pragma once

#include "engine/base/TypeName.h"
#include "engine/content/Asset.h"

namespace engine {

/// Data that several scenes and other data share. Its file names its class: { "ThemeMusic": { "Clip": "Title", … } }. So a member that
/// points to a base class takes any class derived from it, by the file's path or in place, as the same braces.
/// `DATA_ASSET(Class)` in the .cpp registers a class and compiles the reader of its DATA line.
class DataAsset {
public:
    virtual ~DataAsset() = default;

    using OwnFormat = DataAsset;

private:
    friend class DataAssets;
    std::string Path_;
    std::vector<std::shared_ptr<Asset>> Needs_; // who waits for the data waits for these
};

/// Finds and reads data assets. All calls belong to the main thread.
class DataAssets {
public:
    /// Reads the file, unless somebody shares its data already. Raises what is wrong with it.
    template <std::derived_from<DataAsset> T>
    static std::shared_ptr<T> Get(std::string_view path) {
        return As<T>(Find(path), path);
    }

    /// From a file's path, or from braces with the class's name and its members.
    template <std::derived_from<DataAsset> T>
    static std::shared_ptr<T> Read(DataReader& reader, const Json& value) {
        if (value.is_null()) return nullptr;
        if (value.is_string()) return value.get_ref<const std::string&>().empty() ? nullptr : Get<T>(value.get_ref<const std::string&>());
        auto made = std::dynamic_pointer_cast<T>(Make(reader, value));
        if (!made) reader.Fail("a " + TypeName(typeid(T)), value);
        return made;
    }

    struct Class {
        std::string_view Name;
        std::shared_ptr<DataAsset> (*Make)();
        void (*Read)(DataReader&, DataAsset&);
    };
    struct Registration {
        explicit Registration(Class which);
    };
    template <class T>
    static Class Of(std::string_view name) {
        return {name, [] { return std::shared_ptr<DataAsset>(std::make_shared<T>()); },
                [](DataReader& reader, DataAsset& asset) { ReadData(reader, static_cast<T&>(asset)); }};
    }

private:
    template <class T>
    static std::shared_ptr<T> As(const std::shared_ptr<DataAsset>& asset, std::string_view path) {
        auto wanted = std::dynamic_pointer_cast<T>(asset);
        const DataAsset& found = *asset;
        if (!wanted) throw ContentError("{} holds a {}, not a {}", path, TypeName(typeid(found)), TypeName(typeid(T)));
        return wanted;
    }
    static std::shared_ptr<DataAsset> Find(std::string_view path);
    static std::shared_ptr<DataAsset> Make(DataReader& reader, const Json& value);
};

#define DATA_ASSET(Name)                                                                                                                   \
    DATA_READER(Name)                                                                                                                      \
    static const engine::DataAssets::Registration Name##Registration{engine::DataAssets::Of<Name>(#Name)};

template <std::derived_from<DataAsset> T>
struct DataFormat<std::shared_ptr<T>> {
    static void Read(DataReader& reader, const Json& value, std::shared_ptr<T>& target) { target = DataAssets::Read<T>(reader, value); }
};

} // namespace engine
