/*
 * Turns characters into measured glyphs, each from the first of a font's families that has the
 * character, and fetches their pictures when needed. Decode reads the font's description, and At
 * then makes a Typeface for a step of weight on its first use. A Typeface measures a character
 * once and keeps the result, leaving a visible glyph Undrawn. Prepare can ask for pictures ahead,
 * but it is Draw that makes such a glyph Ready.
 */
#include "engine/text/Font.h"

#include "engine/base/Text.h"
#include "engine/scene/SceneText.h"
#include "engine/text/FontFace.h"

#include <algorithm>
#include <utf8proc.h>
#include <utility>

namespace engine {

DATA_READER(FontDescription)

namespace {
// On each side of a stroke, for 100 of weight. Noto's own bold signs grow more, but they are drawn anew so that their gaps stay open.
constexpr float StemGrowth = 0.005f;

Glyph::Kind KindOf(char32_t character) {
    switch (utf8proc_category(utf8proc_int32_t(character))) {
    case UTF8PROC_CATEGORY_ZS:
        return Glyph::Kind::Blank;
    case UTF8PROC_CATEGORY_MN:
    case UTF8PROC_CATEGORY_ME:
        // Variation selectors count as marks in Unicode but show nothing themselves.
        return character >= 0xFE00 && character <= 0xFE0F ? Glyph::Kind::Hidden : Glyph::Kind::Mark;
    case UTF8PROC_CATEGORY_CC:
        return character == '\t' ? Glyph::Kind::Blank : Glyph::Kind::Hidden;
    case UTF8PROC_CATEGORY_CF:
    case UTF8PROC_CATEGORY_ZL:
    case UTF8PROC_CATEGORY_ZP:
        return Glyph::Kind::Hidden;
    default:
        return utf8proc_charwidth(utf8proc_int32_t(character)) == 2 ? Glyph::Kind::Wide : Glyph::Kind::Letter;
    }
}

// The face must already hold the picture, as the result of Find is used unchecked. An empty
// picture also makes the glyph Ready, so it isn't drawn again, but HasPicture stays unset. Edges
// are stored as parts of the font size.
void TakePicture(Glyph& glyph) {
    const FontFace& face = *glyph.Face;
    const FontFace::Picture& picture = *face.Find(glyph.Number);
    glyph.DrawState = Glyph::State::Ready;
    if (!picture.Cell.Width) return;

    glyph.HasPicture = true;
    glyph.Page = picture.Cell.Page;
    glyph.Left = float(picture.Left) / face.PixelsPerSize();
    glyph.Bottom = float(picture.Bottom) / face.PixelsPerSize();
    glyph.Right = float(picture.Left + picture.Cell.Width) / face.PixelsPerSize();
    glyph.Top = float(picture.Bottom + picture.Cell.Height) / face.PixelsPerSize();
    const GlyphCell& cell = picture.Cell;
    glyph.Place = GlyphAtlas::PlaceOf(cell.X, cell.Y, cell.X + cell.Width, cell.Y + cell.Height);
}
} // namespace

Typeface::Typeface(std::span<const std::string> families, int weight, int textWeight)
    : PlainKerning_(PlainCharacters * PlainCharacters, UnknownKerning) {
    for (const std::string& family : families) {
        // Only the first family follows the font's own weight; the later ones, which fill its
        // gaps, take the text's.
        const int wanted = Sources_.empty() ? weight : textWeight;
        const FontFile& file = FindFontFile(family, wanted);
        const float missing = float(wanted - file.Weight) / 100;
        // The weight the file lacks becomes growth in pixels: 700 wanted from a file of 400 gives
        // 3 * 0.005 = 0.015 of the size on each side.
        Sources_.push_back({&FontFace::Get(file), missing * StemGrowth * file.PixelsPerSize});
    }
    if (Sources_.empty()) throw ContentError("a font needs at least one family");
    CapHeight_ = Sources_[0].Face->CapHeight();
    for (char32_t character = 0; character < PlainCharacters; ++character) Learn(character, PlainGlyphs_[character]);
}

Glyph& Typeface::Learn(char32_t character) {
    Glyph* glyph;
    if (character < BasicCharacters) {
        auto& block = Blocks_[character / BlockSize];
        if (!block) block = std::make_unique<Block>();
        glyph = &(*block)[character % BlockSize];
    } else {
        glyph = &RareGlyphs_[character];
    }
    // A new block holds many characters, but each is learned only when it is first asked for.
    if (glyph->DrawState == Glyph::State::Unknown) Learn(character, *glyph);
    return *glyph;
}

void Typeface::Learn(char32_t character, Glyph& glyph) const {
    glyph.CharacterKind = KindOf(character);
    glyph.DrawState = Glyph::State::Ready;
    // A hidden glyph keeps no face, so it must not reach Draw.
    if (glyph.CharacterKind == Glyph::Kind::Hidden) return;

    const char32_t shown = character == '\t' ? U' ' : character;
    for (const Source& source : Sources_) {
        // Set before the test, so that it belongs to the face chosen, or to the last source if
        // none has the character.
        glyph.Boldness = source.Boldness;
        if ((glyph.Face = source.Face->With(shown))) break;
    }
    if (!glyph.Face) glyph.Face = Sources_.back().Face; // glyph 0 then shows that the character is missing
    glyph.Number = glyph.Face->GlyphNumber(shown);
    glyph.Advance = glyph.Face->Advance(glyph.Number) * (character == '\t' ? 4 : 1);
    if (glyph.CharacterKind != Glyph::Kind::Blank) glyph.DrawState = Glyph::State::Undrawn;
}

float Typeface::LearnPlainKerning(char32_t first, char32_t second) {
    constexpr auto letter = Glyph::Kind::Letter;
    const Glyph &left = PlainGlyphs_[first], &right = PlainGlyphs_[second];
    // The kinds are compared first because two hidden glyphs would have equal, null faces. Zero is
    // stored too, so the pair is not looked up again. Both characters must be below
    // PlainCharacters.
    const bool canKern = left.CharacterKind == letter && right.CharacterKind == letter && left.Face == right.Face;
    return PlainKerning_[first * PlainCharacters + second] = canKern ? left.Face->Kerning(first, second) : 0;
}

float Typeface::RareKerning(char32_t first, const Glyph& firstGlyph, char32_t second, const Glyph& secondGlyph) {
    // The key holds the first character in its upper half and the second in its lower. A new entry
    // starts at zero, which stays as the answer for glyphs of different faces.
    const auto [known, isNew] = RareKerning_.try_emplace(std::uint64_t(first) << 32 | second);
    if (isNew && firstGlyph.Face == secondGlyph.Face) known->second = firstGlyph.Face->Kerning(first, second);
    return known->second;
}

void Typeface::Draw(std::span<Glyph* const> glyphs) {
    std::vector<FontFace::Wanted> wanted;
    for (const Glyph* glyph : glyphs) wanted.push_back({glyph->Face, glyph->Number});
    FontFace::Draw(wanted);
    // Only after FontFace::Draw, since TakePicture needs the pictures to exist.
    for (Glyph* glyph : glyphs) TakePicture(*glyph);
}

void Typeface::Prepare(std::string_view text) {
    std::vector<FontFace::Wanted> wanted;
    for (std::size_t at = 0; at < text.size();) {
        Glyph& glyph = Find(ReadCharacter(text, at));
        // IsPrepared is set only on an Undrawn glyph, so repeated characters and later calls ask
        // for it once. DrawState stays as it is.
        if (glyph.DrawState != Glyph::State::Undrawn || std::exchange(glyph.IsPrepared, true)) continue;
        if (!glyph.Face->Find(glyph.Number)) wanted.push_back({glyph.Face, glyph.Number});
    }
    if (!wanted.empty()) FontFace::Prepare(std::move(wanted));
}

std::shared_ptr<Font>& Font::DefaultFont() {
    static auto font = std::make_shared<Font>(FontDescription{{"Jura", "Noto Sans CJK JP"}});
    return font;
}

Typeface& Font::At(int weight) {
    if (!IsReady()) throw ContentError("the font {} is used before it is loaded", Path());
    // The font's weight shifts the one asked for, with 400 as the neutral point. In a font of 700,
    // asking for 400 gives 700 and slot 6, while asking for 700 gives 1000, cut to 900 and slot 8.
    // The limits keep the index within 0 to 8.
    const int own = std::clamp(std::clamp(weight, 0, 1000) + Description_.Weight - 400, 100, 900);
    auto& typeface = Typefaces_[std::size_t(own / 100 - 1)];
    if (!typeface) typeface = std::make_unique<Typeface>(Description_.Families, own / 100 * 100, weight);
    return *typeface;
}

void Font::Decode(std::string bytes) {
    const Json json = SceneText::Parse(bytes, Path());
    if (!json.is_object() || !json.contains("Font")) throw ContentError("a font's file is {{ \"Font\": {{ \"Families\": [...] }} }}");
    FromJson(json["Font"], Description_, Path());
    // The files found are not kept here; the Typeface constructor looks them up again.
    for (const std::string& family : Description_.Families) FindFontFile(family, Description_.Weight);
}

} // namespace engine
