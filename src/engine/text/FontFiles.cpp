/*
 * Lists the font files the engine knows and finds the entry for a family and weight, and from an
 * entry the paths where its file may lie. The entries last as long as the program, so references
 * to them stay valid and FontFace can use their addresses as keys.
 */
#include "engine/text/FontFiles.h"

#include "engine/base/Error.h"
#include "engine/platform/Folders.h"

#include <cstdlib>
#include <string>

namespace engine {

namespace {
// Packages fonts-jura and fonts-noto-cjk. The faces of Noto differ in the national forms of the same signs.
constexpr FontFile Files[] = {
    {"Jura", 300, "Jura-Light.otf", 0, 96},
    {"Jura", 400, "Jura-Regular.otf", 0, 96},
    {"Jura", 500, "Jura-Medium.otf", 0, 96},
    {"Jura", 600, "Jura-SemiBold.otf", 0, 96},
    {"Jura", 700, "Jura-Bold.otf", 0, 96},
    {"Noto Sans CJK JP", 400, "NotoSansCJK-Regular.ttc", 0, 56},
    {"Noto Sans CJK JP", 700, "NotoSansCJK-Bold.ttc", 0, 56},
    {"Noto Sans CJK SC", 400, "NotoSansCJK-Regular.ttc", 2, 56},
    {"Noto Sans CJK SC", 700, "NotoSansCJK-Bold.ttc", 2, 56},
    {"Noto Sans CJK TC", 400, "NotoSansCJK-Regular.ttc", 3, 56},
    {"Noto Sans CJK TC", 700, "NotoSansCJK-Bold.ttc", 3, 56},
};

// Debian's packages, and Android.
constexpr std::string_view InstalledIn[] = {"/usr/share/fonts/opentype/jura", "/usr/share/fonts/opentype/noto", "/system/fonts"};
} // namespace

// Doesn't check that the file exists; FontFace::Get does that.
std::filesystem::path FontFile::Packed() const { return Folders::Program() / "content/fonts" / Name; }

// The first folder that has the file wins. One that can't be read counts as not having it.
std::filesystem::path FontFile::Installed() const {
    std::error_code unreadable;
    for (const std::string_view folder : InstalledIn)
        if (const auto path = std::filesystem::path(folder) / Name; std::filesystem::exists(path, unreadable)) return path;
    return {};
}

std::span<const FontFile> AllFontFiles() { return Files; }

const FontFile& FindFontFile(std::string_view family, int weight) {
    const FontFile* nearest = nullptr;
    for (const FontFile& file : Files) {
        if (file.Family != family) continue;
        // The strict comparison keeps the earlier entry when two are equally near: Jura at 550
        // gives 500, not 600.
        if (!nearest || std::abs(file.Weight - weight) < std::abs(nearest->Weight - weight)) nearest = &file;
    }
    if (nearest) return *nearest;

    std::string known;
    for (const FontFile& file : Files) {
        // The table repeats a family for each weight; the search keeps the message from doing so.
        if (known.find(file.Family) == std::string::npos) known.append(known.empty() ? "" : ", ").append(file.Family);
    }
    throw MissingKeyError("there is no font family \"{}\"; known are {}", family, known);
}

} // namespace engine
