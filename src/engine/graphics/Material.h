#pragma once

#include "engine/base/Color.h"
#include "engine/data/Data.h"
#include "engine/graphics/Shader.h"

#include <glm/vec4.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

class Picture;

/// Numbers, vectors, colours and pictures by name, which a shader reads as its uniforms. A value never set reads as 0, 0, 0, 0.
class NamedValues {
public:
    void Set(std::string_view name, float value) { Entry(name).Value = {value, 0, 0, 0}; }
    void Set(std::string_view name, const glm::vec4& value) { Entry(name).Value = value; }
    void Set(std::string_view name, const Color& value) { Entry(name).Value = value.Vector(); }
    void Set(std::string_view name, std::shared_ptr<Picture> picture) { Entry(name).Picture = std::move(picture); }

    bool IsEmpty() const { return Values_.empty(); }

    struct Item {
        std::string Name;
        glm::vec4 Value{0};
        std::shared_ptr<engine::Picture> Picture;
        bool operator==(const Item&) const = default;
    };
    /// Null when it was never set.
    const Item* Find(std::string_view name) const;
    bool operator==(const NamedValues&) const = default;

private:
    Item& Entry(std::string_view name);
    std::vector<Item> Values_; // few, so that looking through them is fastest
};

/// How sprites, meshes and interface pictures are painted when not as they are: a shader and the values it begins with.
class Material {
public:
    Material() = default;
    explicit Material(std::shared_ptr<Shader> shader) : Program(std::move(shader)) {}

    std::shared_ptr<Shader> Program;
    NamedValues Values;
    DATA(Material, As(Program, "Shader"), Values)

    bool operator==(const Material&) const = default;
};

/// `{ "_Intensity": 0.4, "_Edge": "#78FFFF", "_Offset": [1, 0], "_Noise": "pictures/noise" }`
template <>
struct DataFormat<NamedValues> {
    static void Read(DataReader& reader, const Json& json, NamedValues& target);
};

} // namespace engine
