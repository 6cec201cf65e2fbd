/*
 * Reads a text size from scene data: a number goes straight into the units, and a string must
 * match one of the names in the table exactly, capitals included, so that "Text" gives 33 and
 * "text" matches nothing.
 */
#include "engine/text/TextSize.h"

#include <algorithm>

namespace engine {

namespace {
struct NamedSize {
    std::string_view Name;
    float Units;
} constexpr Sizes[] = {{"Caption", TextSize::Caption}, {"Text", TextSize::Text},   {"Button", TextSize::Button},
                       {"Heading", TextSize::Heading}, {"Story", TextSize::Story}, {"Title", TextSize::Title}};
} // namespace

void DataFormat<TextSize>::Read(DataReader& reader, const Json& value, TextSize& target) {
    if (!value.is_string()) return reader.Value(value, target.Units);
    const auto* found = std::ranges::find(Sizes, value.get_ref<const std::string&>(), &NamedSize::Name);
    if (found == std::end(Sizes)) reader.Fail("a number or the name of a TextSize", value);
    target = found->Units;
}

} // namespace engine
