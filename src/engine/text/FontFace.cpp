/*
 * Opens font faces with HarfBuzz, measures their glyphs and draws them into the atlas. Drawing has
 * two halves: MakePicture changes nothing in the face and may run on any thread, while Keep writes
 * to the atlas and to the face's pictures and belongs to the main thread. Workers started by
 * Prepare therefore leave their results in a locked list, which Draw empties before it looks for
 * what is still missing.
 */
#include "engine/text/FontFace.h"

#include "engine/base/Error.h"
#include "engine/base/Workers.h"
#include "engine/text/DistanceField.h"

#include <algorithm>
#include <hb-ot.h>
#include <map>
#include <mutex>

namespace engine {

namespace {
struct Prepared {
    FontFace* Face;
    std::uint32_t Glyph;
    GlyphPicture Picture;
};

// What workers have drawn and the main thread hasn't taken yet.
struct PreparedList {
    std::mutex Mutex;
    std::vector<Prepared> Pictures;
};
// Never destroyed, so a worker that is still busy while the program ends finds the mutex alive.
PreparedList& Common() {
    static PreparedList& list = *new PreparedList;
    return list;
}
} // namespace

// Faces are told apart by the address of their FontFile and keep a reference to it, so it has to
// be a lasting one, such as FindFontFile returns.
FontFace& FontFace::Get(const FontFile& file) {
    static auto& faces = *new std::map<const FontFile*, std::unique_ptr<FontFace>>;
    // A new entry is null. If the constructor for the installed file throws, it stays null and the
    // next call tries again.
    auto& face = faces[&file];
    if (face) return *face;
    std::error_code unreadable;
    // With an error code, exists() answers false for a folder it can't read instead of throwing.
    if (const auto packed = file.Packed(); std::filesystem::exists(packed, unreadable)) // a damaged one gives way to the system's
        Guarded([&] { return packed.string(); }, [&] { face.reset(new FontFace(file, packed)); });
    if (!face) face.reset(new FontFace(file, file.Installed()));
    return *face;
}

FontFace* FontFace::With(char32_t character) {
    if (GlyphNumber(character)) return this;
    if (!File_.IsCollection()) return nullptr;
    if (!Whole_) {
        // Set before loading: an optional that holds a null pointer means "looked for and not
        // found", so a missing file isn't searched again for each rare character.
        Whole_.emplace();
        const auto path = File_.Installed();
        if (!path.empty()) Guarded([&] { return path.string(); }, [&] { Whole_->reset(new FontFace(File_, path)); });
    }
    return *Whole_ && (*Whole_)->GlyphNumber(character) ? Whole_->get() : nullptr;
}

FontFace::FontFace(const FontFile& file, const std::filesystem::path& path) : File_(file) {
    hb_blob_t* blob = hb_blob_create_from_file_or_fail(path.c_str());
    if (!blob) throw FileError("the font {} can't be read; the packed content has it", file.Name);
    hb_face_t* face = hb_face_create(blob, file.Face);
    // HarfBuzz counts references. The face holds its own to the blob, as the font does to the face
    // below, so ours can go at once.
    hb_blob_destroy(blob);
    // HarfBuzz gives an empty face rather than null for damaged data or a wrong index, so the
    // glyph count is what tells.
    if (hb_face_get_glyph_count(face) == 0) {
        hb_face_destroy(face);
        throw FileError("{} holds no font {}", path.string(), file.Face);
    }
    Font_ = hb_font_create(face);
    // A new font's scale is its units per em, so positions come in font units. Divided by this
    // they become fractions of the font size: 560 of 1000 units are 0.56.
    UnitsPerSize_ = float(hb_face_get_upem(face));
    hb_face_destroy(face);

    hb_position_t capHeight = 0;
    hb_ot_metrics_get_position(Font_, HB_OT_METRICS_TAG_CAP_HEIGHT, &capHeight);
    CapHeight_ = capHeight ? float(capHeight) / UnitsPerSize_ : 0.7f;
    hb_font_make_immutable(Font_); // from now on any thread may read it
}

// Glyph 0 is the font's sign for a missing character, which lets With use the number as a yes or
// no.
std::uint32_t FontFace::GlyphNumber(char32_t character) const {
    hb_codepoint_t glyph = 0;
    return hb_font_get_nominal_glyph(Font_, character, &glyph) ? glyph : 0;
}

float FontFace::Advance(std::uint32_t glyph) const { return float(hb_font_get_glyph_h_advance(Font_, glyph)) / UnitsPerSize_; }

// Shapes the pair and compares the first advance with the one the glyph has alone: 0.55 in the
// pair against 0.60 alone gives -0.05. The buffer is shared by all calls, hence one thread at a
// time.
float FontFace::Kerning(char32_t first, char32_t second) const {
    static hb_buffer_t* const buffer = hb_buffer_create();
    const std::uint32_t characters[] = {first, second};
    hb_buffer_clear_contents(buffer);
    hb_buffer_add_utf32(buffer, characters, 2, 0, 2);
    hb_buffer_guess_segment_properties(buffer);
    // A ligature would turn a pair such as "fi" into one glyph, whose advance says nothing about
    // the gap. If the font still changes the number of glyphs, the result is 0.
    const hb_feature_t noLigatures{HB_TAG('l', 'i', 'g', 'a'), 0, HB_FEATURE_GLOBAL_START, HB_FEATURE_GLOBAL_END};
    hb_shape(Font_, buffer, &noLigatures, 1);
    unsigned count = 0;
    const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer, &count);
    if (count != 2) return 0;
    return float(places[0].x_advance) / UnitsPerSize_ - Advance(GlyphNumber(first));
}

const FontFace::Picture* FontFace::Find(std::uint32_t glyph) const {
    const auto found = Pictures_.find(glyph);
    return found == Pictures_.end() ? nullptr : &found->second;
}

void FontFace::Draw(std::span<const Wanted> glyphs) {
    // Comes first, so that pictures the workers have finished aren't drawn again. Those they are
    // still at are drawn here too, and the later copy is dropped.
    TakePrepared();
    std::vector<Wanted> missing;
    for (const Wanted& wanted : glyphs)
        if (!wanted.Face->Find(wanted.Glyph) && std::ranges::find(missing, wanted) == missing.end()) missing.push_back(wanted);

    // Each job writes its own element, so no lock is needed. The atlas is filled afterwards, on
    // this thread.
    std::vector<GlyphPicture> pictures(missing.size());
    const auto make = [&](std::size_t i) { pictures[i] = missing[i].Face->MakePicture(missing[i].Glyph); };
    if (missing.size() > 8) Workers::Parallel(missing.size(), make);
    else
        for (std::size_t i = 0; i < missing.size(); ++i) make(i);
    for (std::size_t i = 0; i < missing.size(); ++i) missing[i].Face->Keep(missing[i].Glyph, pictures[i]);
}

void FontFace::Prepare(std::vector<Wanted> glyphs) {
    constexpr std::size_t glyphsPerJob = 16;
    // 40 glyphs become jobs of 16, 16 and 8. Each job owns its part, because the list is gone when
    // this function returns.
    for (std::size_t first = 0; first < glyphs.size(); first += glyphsPerJob) {
        const auto begin = glyphs.begin() + std::ptrdiff_t(first);
        std::vector<Wanted> part(begin, begin + std::ptrdiff_t(std::min(glyphsPerJob, glyphs.size() - first)));
        Workers::Run([part = std::move(part)] {
            std::vector<Prepared> made;
            for (const Wanted& wanted : part) made.push_back({wanted.Face, wanted.Glyph, wanted.Face->MakePicture(wanted.Glyph)});
            // Locked after the drawing, so the main thread waits for no more than the move.
            const std::lock_guard lock(Common().Mutex);
            std::ranges::move(made, std::back_inserter(Common().Pictures));
        });
    }
}

void FontFace::TakePrepared() {
    std::vector<Prepared> prepared;
    {
        const std::lock_guard lock(Common().Mutex);
        // The swap empties the list in a moment; copying into the atlas then happens without the
        // lock.
        prepared.swap(Common().Pictures);
    }
    for (const Prepared& made : prepared)
        if (!made.Face->Find(made.Glyph)) made.Face->Keep(made.Glyph, made.Picture);
}

GlyphPicture FontFace::MakePicture(std::uint32_t glyph) const {
    // The scale leads from font units to atlas pixels: 96 pixels for 1000 units make 0.096.
    return DrawDistanceField(Font_, glyph, File_.PixelsPerSize / UnitsPerSize_);
}

void FontFace::Keep(std::uint32_t glyph, const GlyphPicture& picture) {
    // A blank glyph, such as a space, takes no room in the atlas but still gets an entry, or Find
    // would report it as undrawn each time.
    Pictures_[glyph] = {picture.Left, picture.Bottom, picture.Width ? GlyphAtlas::Add(picture) : GlyphCell{}};
}

} // namespace engine
