#pragma once

#include "engine/base/TypeName.h"
#include "engine/content/Asset.h"
#include "engine/data/Data.h"
#include "engine/object/SceneObject.h"
#include "engine/scene/SceneText.h"

#include <memory>
#include <span>
#include <string_view>

namespace engine {

/// A branch of objects described by a file, of which any number of copies can be made. Loaded whole: all that it names comes with it.
class Template : public Asset {
public:
    static constexpr std::string_view Folder = "templates/";
    static constexpr std::string_view Extensions[] = {".json"};

    /// A copy in the present scene, below `parent`. What is active in it is created and enabled in this call.
    Ref<SceneObject> Instantiate(SceneObject* parent = nullptr) const;
    /// The same, and its component of that class.
    template <class T>
    Ref<T> Instantiate(SceneObject* parent = nullptr) const {
        return Instantiate(parent)->template Find<T>(Search::InactiveToo);
    }

    /// The copy that belongs to no scene and holds what the template needs. Its values can be read (the height of a row, say).
    const SceneObject& Prototype() const;

    const ObjectText& Text() const { return Text_; }

protected:
    void Decode(std::string bytes) override;

private:
    ObjectText Text_;
    mutable std::shared_ptr<SceneObject> Prototype_;
};

/// Makes objects from their text.
class SceneBuilder {
public:
    /// The objects stand in no scene yet and have had no call; their assets may still be loading.
    static std::vector<std::shared_ptr<SceneObject>> BuildScene(std::span<const ObjectText> roots);
    static std::shared_ptr<SceneObject> Build(const ObjectText& root);

    /// The text of a scene or template with every template in it laid out. May be called on a worker.
    static std::vector<ObjectText> Expand(std::string_view bytes, const std::string& file);

    /// Where references in a file begin. Reached through `DataReader::Context`.
    struct Place {
        SceneObject* Object;
        std::span<const std::shared_ptr<SceneObject>> SceneRoots;
        const std::vector<std::pair<int, SceneObject*>>* FileRoots;
        /// "@", "@path" or "@#2/path"; null when nothing is there.
        SceneObject* Find(std::string_view reference) const;
    };
};

/// References in files: "@path", `null`, or left out, which finds an object of the member's name, else a component of its own object.
template <class T>
struct DataFormat<Ref<T>> {
    static void Read(DataReader& reader, const Json& value, Ref<T>& target) {
        if (value.is_null()) return;
        if (!value.is_string() || !value.get_ref<const std::string&>().starts_with('@'))
            reader.Fail("a reference such as \"@Panel/CloseButton\"", value);
        SceneObject* object = Place(reader).Find(value.get_ref<const std::string&>());
        if (object) target = Pick(*object);
        if (!target) reader.Fail(object ? "an object with a " + TypeName(typeid(T)) : "an object that exists", value);
    }
    static void Missing(DataReader& reader, Ref<T>& target) {
        const SceneBuilder::Place& place = Place(reader);
        const auto search = [&](const auto& self, SceneObject& object) -> bool {
            for (const auto& child : object.Children()) {
                if (child->Name == reader.PlainName() && (target = Pick(*child))) return true;
                if (self(self, *child)) return true;
            }
            return false;
        };
        if (search(search, *place.Object)) return;
        if constexpr (!std::same_as<T, SceneObject>) target = Pick(*place.Object);
        if (!target) reader.Report("finds no " + TypeName(typeid(T)) + " of that name below its object, nor one on it");
    }

private:
    static const SceneBuilder::Place& Place(DataReader& reader) { return *static_cast<const SceneBuilder::Place*>(reader.Context); }
    static Ref<T> Pick(SceneObject& object) {
        if constexpr (std::same_as<T, SceneObject>) return &object;
        else return object.Get<T>();
    }
};

/// A reference that files may leave out without naming what it would find by itself.
template <class T>
struct OptionalRef : Ref<T> {
    using Ref<T>::Ref;
};
template <class T>
struct DataFormat<OptionalRef<T>> {
    static void Read(DataReader& reader, const Json& value, OptionalRef<T>& target) { reader.Value(value, static_cast<Ref<T>&>(target)); }
};

} // namespace engine
