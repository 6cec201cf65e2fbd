#pragma once

#include <filesystem>
#include <string_view>

namespace engine {

/// A file with letters, as the system's font packages install it. A collection holds several faces.
struct FontFile {
    std::string_view Family;
    int Weight; // 100 thin, 400 regular, 900 black
    std::string_view Path;
    unsigned Face;
    float PixelsPerSize; // of the pictures in the atlas: more for thin strokes and sharp corners
};

/// The file of a family whose weight is nearest. Raises a `MissingKeyError` that lists the known families.
const FontFile& FindFontFile(std::string_view family, int weight);

} // namespace engine
