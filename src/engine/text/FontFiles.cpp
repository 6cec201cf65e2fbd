#include "engine/text/FontFiles.h"

#include "engine/base/Error.h"

#include <cstdlib>
#include <string>

namespace engine {

namespace {
#define JURA(Style) "/usr/share/fonts/opentype/jura/Jura-" Style ".otf"
#define NOTO(Style) "/usr/share/fonts/opentype/noto/NotoSansCJK-" Style ".ttc"

// Packages fonts-jura and fonts-noto-cjk. The faces of Noto differ in the national forms of the same signs.
constexpr FontFile Files[] = {
    {"Jura", 300, JURA("Light"), 0, 96},
    {"Jura", 400, JURA("Regular"), 0, 96},
    {"Jura", 500, JURA("Medium"), 0, 96},
    {"Jura", 600, JURA("SemiBold"), 0, 96},
    {"Jura", 700, JURA("Bold"), 0, 96},
    {"Noto Sans CJK JP", 400, NOTO("Regular"), 0, 56},
    {"Noto Sans CJK JP", 700, NOTO("Bold"), 0, 56},
    {"Noto Sans CJK SC", 400, NOTO("Regular"), 2, 56},
    {"Noto Sans CJK SC", 700, NOTO("Bold"), 2, 56},
    {"Noto Sans CJK TC", 400, NOTO("Regular"), 3, 56},
    {"Noto Sans CJK TC", 700, NOTO("Bold"), 3, 56},
};
} // namespace

const FontFile& FindFontFile(std::string_view family, int weight) {
    const FontFile* nearest = nullptr;
    for (const FontFile& file : Files) {
        if (file.Family != family) continue;
        if (!nearest || std::abs(file.Weight - weight) < std::abs(nearest->Weight - weight)) nearest = &file;
    }
    if (nearest) return *nearest;

    std::string known;
    for (const FontFile& file : Files) {
        if (known.find(file.Family) == std::string::npos) known.append(known.empty() ? "" : ", ").append(file.Family);
    }
    throw MissingKeyError("there is no font family \"{}\"; known are {}", family, known);
}

} // namespace engine
