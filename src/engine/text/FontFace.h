#pragma once

#include "engine/text/FontFiles.h"
#include "engine/text/GlyphAtlas.h"

#include <hb.h>
#include <memory>
#include <optional>
#include <span>
#include <unordered_map>

namespace engine {

/// One face of a font file with the pictures drawn from it so far. Faces stay for good: the atlas keeps their pictures anyway.
class FontFace {
public:
    /// Main thread only, as all that isn't marked otherwise. Raises a `FileError` for a missing or damaged file.
    static FontFace& Get(const FontFile& file);

    /// This one, or the system's whole one when only that has the character. None if both lack it.
    FontFace* With(char32_t character);
    /// 0 for a character that it lacks.
    std::uint32_t GlyphNumber(char32_t character) const;
    float Advance(std::uint32_t glyph) const;
    float CapHeight() const { return CapHeight_; }
    float Kerning(char32_t first, char32_t second) const;

    struct Picture {
        int Left, Bottom;
        GlyphCell Cell; // no width: the glyph is blank
    };
    /// None while it isn't drawn.
    const Picture* Find(std::uint32_t glyph) const;

    struct Wanted {
        FontFace* Face;
        std::uint32_t Glyph;
        bool operator==(const Wanted&) const = default;
    };
    /// Returns when all are drawn.
    static void Draw(std::span<const Wanted> glyphs);
    /// Returns at once; workers draw.
    static void Prepare(std::vector<Wanted> glyphs);

    /// Of the pictures, for each font size.
    float PixelsPerSize() const { return File_.PixelsPerSize; }

private:
    FontFace(const FontFile& file, const std::filesystem::path& path);
    static void TakePrepared();
    GlyphPicture MakePicture(std::uint32_t glyph) const; // any thread
    void Keep(std::uint32_t glyph, const GlyphPicture& picture);

    const FontFile& File_;
    std::optional<std::unique_ptr<FontFace>> Whole_; // the system's, once it was looked for
    hb_font_t* Font_;
    float UnitsPerSize_, CapHeight_;
    std::unordered_map<std::uint32_t, Picture> Pictures_;
};

} // namespace engine
