/*
 * Cuts the faces of a font collection down to some characters and joins them into one collection
 * again. Each face is planned first, to gather the glyphs that one or another needs, and only then
 * is each cut with that common set. Join copies the heads of all cut faces, then stores tables
 * with equal bytes once and points each face's list at them. A face that can't be planned or cut
 * ends the whole work with an error.
 */
#include "pack/FontPart.h"

#include "engine/base/Error.h"

#include <cstdint>
#include <hb-subset.h>
#include <map>
#include <memory>
#include <string_view>
#include <vector>

namespace {

template <auto Free>
struct Freeing {
    void operator()(auto* object) const { Free(object); }
};
using Blob = std::unique_ptr<hb_blob_t, Freeing<hb_blob_destroy>>;
using Face = std::unique_ptr<hb_face_t, Freeing<hb_face_destroy>>;
using Input = std::unique_ptr<hb_subset_input_t, Freeing<hb_subset_input_destroy>>;
using Plan = std::unique_ptr<hb_subset_plan_t, Freeing<hb_subset_plan_destroy>>;

/// The faces share their outlines as long as all keep the same glyphs.
Input WhatToKeep(const std::vector<Face>& faces, const std::set<char32_t>& characters) {
    Input input(hb_subset_input_create_or_fail());
    if (!input) throw engine::Error("no memory for a font");
    hb_subset_input_set_flags(input.get(), HB_SUBSET_FLAGS_NO_HINTING | HB_SUBSET_FLAGS_NOTDEF_OUTLINE);
    hb_set_t* names = hb_subset_input_set(input.get(), HB_SUBSET_SETS_NAME_ID);
    // The set comes with some names chosen already, and inverting those would drop them, so it is
    // emptied first.
    hb_set_clear(names);
    hb_set_invert(names); // all: whose it is, and its licence
    // Without the substitution table, ligatures and other replaced forms pull in no further
    // glyphs.
    hb_set_add(hb_subset_input_set(input.get(), HB_SUBSET_SETS_DROP_TABLE_TAG), HB_TAG('G', 'S', 'U', 'B'));
    for (const char32_t character : characters) hb_set_add(hb_subset_input_unicode_set(input.get()), character);
    hb_set_t* glyphs = hb_subset_input_glyph_set(input.get());
    for (const Face& face : faces) {
        const Plan plan(hb_subset_plan_create_or_fail(face.get(), input.get()));
        if (!plan) throw engine::ContentError("holds no font {}", &face - faces.data());
        const hb_map_t* kept = hb_subset_plan_new_to_old_glyph_mapping(plan.get());
        // Kept glyphs are renumbered from 0 without gaps, so counting up to the map's size meets
        // each one. What is gathered is the old number, which the next plan and the final cut take
        // into account.
        for (hb_codepoint_t glyph = 0; glyph < hb_map_get_population(kept); ++glyph) hb_set_add(glyphs, hb_map_get(kept, glyph));
    }
    return input;
}

std::uint32_t ReadNumber(std::string_view bytes, std::size_t at) {
    std::uint32_t number = 0;
    // The highest byte comes first. The cast keeps a byte such as 0xF0 from turning negative and
    // filling the upper bits with ones.
    for (const char byte : bytes.substr(at, 4)) number = number << 8 | std::uint8_t(byte);
    return number;
}

void WriteNumber(std::string& bytes, std::size_t at, std::size_t number) {
    for (std::size_t i = 0; i < 4; ++i) bytes[at + i] = char(number >> (24 - 8 * i) & 0xFF);
}

/// A font's file begins with 12 bytes and a list of its tables, 16 bytes for each: name, sum, place and length.
std::string Join(const std::vector<std::string>& fonts) {
    constexpr std::size_t headLength = 12, entryLength = 16;
    // The count of tables is the upper half of the number at 4: 10 tables give 12 + 16 * 10 = 172
    // bytes.
    const auto listLength = [](std::string_view font) { return headLength + entryLength * (ReadNumber(font, 4) >> 16); };
    std::string joined("ttcf\0\1\0\0", 8);
    joined.resize(headLength + 4 * fonts.size());
    WriteNumber(joined, 8, fonts.size());
    // The heads still hold the places from their own files; the second loop corrects them once it
    // knows where each table goes.
    for (std::size_t i = 0; i < fonts.size(); ++i) {
        WriteNumber(joined, headLength + 4 * i, joined.size());
        joined.append(fonts[i], 0, listLength(fonts[i]));
    }
    std::map<std::string_view, std::size_t> places;
    for (std::size_t i = 0; i < fonts.size(); ++i) {
        const std::size_t list = ReadNumber(joined, headLength + 4 * i);
        for (std::size_t entry = headLength; entry < listLength(fonts[i]); entry += entryLength) {
            const std::string_view table =
                std::string_view(fonts[i]).substr(ReadNumber(fonts[i], entry + 8), ReadNumber(fonts[i], entry + 12));
            const auto [place, isNew] = places.try_emplace(table, joined.size());
            WriteNumber(joined, list + entry + 8, place->second);
            // The append is done before the size is read: a table that ends at 110 is filled up to
            // 112, so the next begins at a multiple of 4.
            if (isNew) joined.append(table).resize((joined.size() + 3) / 4 * 4);
        }
    }
    return joined;
}

} // namespace

std::string FontPart(const std::string& collection, unsigned lastFace, const std::set<char32_t>& characters) {
    const Blob blob(hb_blob_create(collection.data(), unsigned(collection.size()), HB_MEMORY_MODE_READONLY, nullptr, nullptr));
    std::vector<Face> faces;
    for (unsigned face = 0; face <= lastFace; ++face) faces.emplace_back(hb_face_create(blob.get(), face));
    const Input input = WhatToKeep(faces, characters);

    std::vector<std::string> parts;
    for (const Face& face : faces) {
        const Face part(hb_subset_or_fail(face.get(), input.get()));
        if (!part) throw engine::ContentError("is no font that can be divided");
        const Blob bytes(hb_face_reference_blob(part.get()));
        unsigned length = 0;
        const char* begin = hb_blob_get_data(bytes.get(), &length);
        // Copied, since the blob is freed at the end of this turn.
        parts.emplace_back(begin, length);
    }
    return Join(parts);
}
