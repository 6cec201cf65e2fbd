/*
 * Stores a material's values by name and reads them from JSON, where the kind of each JSON value
 * decides whether it becomes a number, a vector, a colour or a picture. Reading sets names one by
 * one and leaves those that the JSON does not mention as they were.
 */
#include "engine/graphics/Material.h"

#include "engine/graphics/Picture.h"

#include <algorithm>

namespace engine {

DATA_READER(Material)

const NamedValues::Item* NamedValues::Find(std::string_view name) const {
    const auto found = std::ranges::find(Values_, name, &Item::Name);
    return found == Values_.end() ? nullptr : &*found;
}

NamedValues::Item& NamedValues::Entry(std::string_view name) {
    // The cast is allowed because this method is not const, so neither is the item found.
    if (const Item* found = Find(name)) return const_cast<Item&>(*found);
    return Values_.emplace_back(Item{std::string(name), {}, nullptr});
}

void DataFormat<NamedValues>::Read(DataReader& reader, const Json& json, NamedValues& target) {
    if (!json.is_object()) reader.Fail("named values in braces", json);
    for (const auto& [name, value] : json.items()) {
        if (value.is_number()) {
            target.Set(name, value.get<float>());
        } else if (value.is_array() && value.size() <= 4) {
            // Numbers left out stay 0: [1, 2] becomes 1, 2, 0, 0.
            glm::vec4 vector{0};
            for (std::size_t i = 0; i < value.size(); ++i) reader.Value(value[i], vector[int(i)]);
            target.Set(name, vector);
        } else if (value.is_string() && value.get_ref<const std::string&>().starts_with('#')) {
            // The leading # tells colours from pictures, so this case must stand before the one
            // for other strings.
            Color color;
            reader.Value(value, color);
            target.Set(name, color);
        } else if (value.is_string()) {
            std::shared_ptr<Picture> picture;
            reader.Value(value, picture);
            target.Set(name, std::move(picture));
        } else {
            reader.Fail("a number, up to four numbers, a colour or a picture", value);
        }
    }
}

} // namespace engine
