#pragma once

#include <filesystem>
#include <span>
#include <string_view>

namespace engine {

/// A file with letters. A collection holds several faces; of those, the game brings only what its own texts need, and characters that
/// come from elsewhere, such as a player's name, are looked for in the system's whole one.
struct FontFile {
    std::string_view Family;
    int Weight; // 100 thin, 400 regular, 900 black
    std::string_view Name;
    unsigned Face;
    float PixelsPerSize; // of the pictures in the atlas: more for thin strokes and sharp corners

    bool IsCollection() const { return Name.ends_with(".ttc"); }
    /// Beside the program.
    std::filesystem::path Packed() const;
    /// As the system's font packages install it; empty where there is none.
    std::filesystem::path Installed() const;
};

std::span<const FontFile> AllFontFiles();

/// The file of a family whose weight is nearest. Raises a `MissingKeyError` that lists the known families.
const FontFile& FindFontFile(std::string_view family, int weight);

} // namespace engine
