#pragma once

#include "engine/data/Data.h"
#include "engine/object/SceneObject.h"

#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// What scene files need to know of a class of components. `COMPONENT(Menu)` in its .cpp registers it and compiles the reader of its
/// DATA line; the file names it as code does.
class ComponentClass {
public:
    template <class T>
    static ComponentClass Of(std::string_view name) {
        return {name, [] { return std::shared_ptr<Component>(std::make_shared<T>()); },
                [](DataReader& reader, Component& component) { ReadData(reader, static_cast<T&>(component)); },
                [](const Component& component) { return dynamic_cast<const T*>(&component) != nullptr; }};
    }
    ComponentClass(std::string_view name, std::shared_ptr<Component> (*make)(), void (*read)(DataReader&, Component&),
                   bool (*isOne)(const Component&))
        : Name(name), Make(make), Read(read), IsOne(isOne) {}

    /// Null when no class has the name.
    static const ComponentClass* Find(std::string_view name);
    /// The first class is the second or derives from it.
    static bool IsA(std::string_view derived, std::string_view base);

    struct Registration {
        explicit Registration(ComponentClass which);
    };

    std::string_view Name;
    std::shared_ptr<Component> (*Make)();
    void (*Read)(DataReader&, Component&);
    bool (*IsOne)(const Component&);
};

#define COMPONENT(Class)                                                                                                                   \
    DATA_READER(Class)                                                                                                                     \
    static const engine::ComponentClass::Registration Class##Registration{engine::ComponentClass::Of<Class>(#Class)};

} // namespace engine
