/*
 * Compares the font files packed with the game with the installed originals, using HarfBuzz
 * directly for characters and shaping and the engine's own distance fields for the pictures. A
 * sample of characters must look alike in both, and pairs of letters must be equally wide. A last
 * test takes a character that the packed file lacks and expects Typeface to find it nevertheless.
 */
#include "engine/text/FontFiles.h"

#include "engine/text/DistanceField.h"
#include "engine/text/Font.h"

#include <gtest/gtest.h>
#include <hb-ot.h>

using namespace engine;

namespace {

// Owns one face of a font file and the font made from it. Copying is forbidden because two copies
// would release the same handles.
struct PlainFace {
    PlainFace(const std::filesystem::path& path, unsigned number) {
        hb_blob_t* blob = hb_blob_create_from_file(path.c_str());
        Face = hb_face_create(blob, number);
        Font = hb_font_create(Face);
        // The face holds its own reference to the blob, so this gives back only the constructor's.
        hb_blob_destroy(blob);
    }
    ~PlainFace() {
        hb_font_destroy(Font);
        hb_face_destroy(Face);
    }
    PlainFace(const PlainFace&) = delete;

    bool Has(char32_t character) const {
        hb_codepoint_t glyph = 0;
        return hb_font_get_nominal_glyph(Font, character, &glyph);
    }
    GlyphPicture Draw(char32_t character) const {
        hb_codepoint_t glyph = 0;
        hb_font_get_nominal_glyph(Font, character, &glyph);
        return DrawDistanceField(Font, glyph, 0.056f);
    }
    /// How wide the two stand together.
    int Width(char32_t first, char32_t second) const {
        // The pair is shaped as one text, so kerning between the two enters the sum of the
        // advances.
        hb_buffer_t* buffer = hb_buffer_create();
        const std::uint32_t pair[] = {first, second};
        hb_buffer_add_utf32(buffer, pair, 2, 0, 2);
        hb_buffer_guess_segment_properties(buffer);
        hb_shape(Font, buffer, nullptr, 0);
        unsigned count = 0;
        int width = 0;
        const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer, &count);
        for (unsigned i = 0; i < count; ++i) width += places[i].x_advance;
        hb_buffer_destroy(buffer);
        return width;
    }

    hb_face_t* Face;
    hb_font_t* Font;
};

TEST(FontFilesTest, WhatTheGameBringsLooksLikeTheWholeFonts) {
    for (const FontFile& file : AllFontFiles()) {
        if (!file.IsCollection()) continue;
        SCOPED_TRACE(fmt::format("{} {}", file.Family, file.Weight));
        const PlainFace packed(file.Packed(), file.Face), whole(file.Installed(), file.Face);
        hb_set_t* characters = hb_set_create();
        hb_face_collect_unicodes(packed.Face, characters);
        EXPECT_GT(hb_set_get_population(characters), 2000u);
        int number = 0;
        // HB_SET_VALUE_INVALID makes hb_set_next begin with the smallest character; it returns
        // false after the last.
        for (hb_codepoint_t character = HB_SET_VALUE_INVALID; hb_set_next(characters, &character);) {
            // Lets through the 40th, the 80th and so on, which is at least 50 pictures for a set
            // of more than 2000.
            if (++number % 40) continue; // each face has others, and drawing takes its time
            const GlyphPicture own = packed.Draw(character), other = whole.Draw(character);
            EXPECT_EQ(own.Pixels, other.Pixels) << character;
            EXPECT_EQ(std::pair(own.Left, own.Bottom), std::pair(other.Left, other.Bottom)) << character;
        }
        hb_set_destroy(characters);
        // Letters such as A, V and T often overlap their neighbours, so lost kerning would show
        // here.
        for (const char32_t first : U"AFTVWY1")
            for (const char32_t second : U"AaeoJ.,7") EXPECT_EQ(packed.Width(first, second), whole.Width(first, second));
    }
}

TEST(FontFilesTest, ANameShowsCharactersThatNoTextOfTheGameHas) {
    const FontFile& file = FindFontFile("Noto Sans CJK TC", 400);
    constexpr char32_t rare = 0x9F98; // a dragon in flight
    // If the packed file had the character, finding it below would prove nothing about other
    // sources.
    ASSERT_FALSE(PlainFace(file.Packed(), file.Face).Has(rare));
    const std::string families[] = {"Jura", "Noto Sans CJK TC"};
    // Glyph number 0 is the sign for a missing character.
    EXPECT_NE(Typeface(families, 400, 400).Find(rare).Number, 0u);
}

} // namespace
