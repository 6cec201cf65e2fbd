#pragma once

#include "engine/content/Asset.h"
#include "engine/data/Data.h"
#include "engine/text/GlyphAtlas.h"

#include <array>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

namespace engine {

class FontFace;

/// A character as one typeface shows it. Lengths are fractions of the font size, from the pen on the base line.
struct alignas(64) Glyph {
    enum class State : std::uint8_t { Unknown, Undrawn, Ready };
    enum class Kind : std::uint8_t { Letter, Wide, Blank, Mark, Hidden }; // `Wide`: Chinese, Japanese, Korean and their punctuation

    float Advance = 0;
    float Left = 0, Bottom = 0, Right = 0, Top = 0; // the picture's corners
    GlyphPlace Place{};
    FontFace* Face = nullptr;
    std::uint32_t Number = 0; // in its face
    float Boldness = 0;       // what the face lacks of the weight, in pixels of the atlas: the edges move outwards by it
    std::uint16_t Page = 0;
    State DrawState = State::Unknown;
    Kind CharacterKind = Kind::Letter;
    bool HasPicture = false;
    bool IsPrepared = false; // workers draw it or have done so
};

/// A font at one weight. Characters that its first family lacks come from the next. Main thread only.
class Typeface {
public:
    /// Only the first family takes its own weight; the others step in with that of the text.
    Typeface(std::span<const std::string> families, int weight, int textWeight);

    Glyph& Find(char32_t character) {
        if (character < PlainCharacters) return PlainGlyphs_[character];
        if (character < BasicCharacters) {
            if (const auto& block = Blocks_[character / BlockSize]) {
                Glyph& glyph = (*block)[character % BlockSize];
                if (glyph.DrawState != Glyph::State::Unknown) return glyph;
            }
        }
        return Learn(character);
    }

    /// How much nearer (below 0) or further the second character stands than the first one's advance says.
    float Kerning(char32_t first, const Glyph& firstGlyph, char32_t second, const Glyph& secondGlyph) {
        constexpr auto narrow = Glyph::Kind::Letter;
        if (firstGlyph.CharacterKind != narrow || secondGlyph.CharacterKind != narrow) return 0;
        if (first < PlainCharacters && second < PlainCharacters) return PlainKerning(first, second);
        return RareKerning(first, firstGlyph, second, secondGlyph);
    }
    /// The same for ASCII, which makes up most of the texts that change in every frame.
    float PlainKerning(char32_t first, char32_t second) {
        const float known = PlainKerning_[first * PlainCharacters + second];
        return known < UnknownKerning ? known : LearnPlainKerning(first, second);
    }

    /// Makes the pictures that are still missing, on all cores if they are many.
    static void Draw(std::span<Glyph* const> glyphs);
    /// Has workers make the pictures of a text that will be shown soon.
    void Prepare(std::string_view text);

    /// The height of capitals.
    float CapHeight() const { return CapHeight_; }

private:
    static constexpr char32_t PlainCharacters = 0x80, BasicCharacters = 0x10000, BlockSize = 64;
    static constexpr float UnknownKerning = 100;
    using Block = std::array<Glyph, BlockSize>;
    struct Source {
        FontFace* Face;
        float Boldness;
    };

    Glyph& Learn(char32_t character);
    void Learn(char32_t character, Glyph& glyph) const;
    float LearnPlainKerning(char32_t first, char32_t second);
    float RareKerning(char32_t first, const Glyph& firstGlyph, char32_t second, const Glyph& secondGlyph);

    std::vector<Source> Sources_;
    float CapHeight_;
    std::array<Glyph, PlainCharacters> PlainGlyphs_;
    std::vector<float> PlainKerning_;
    std::array<std::unique_ptr<Block>, BasicCharacters / BlockSize> Blocks_;
    std::unordered_map<char32_t, Glyph> RareGlyphs_;
    std::unordered_map<std::uint64_t, float> RareKerning_;
};

/// What a font is made of: `{ "Font": { "Families": ["Jura", "Noto Sans CJK JP"], "Weight": 500 } }`
struct FontDescription {
    /// Each takes over the characters that those before it lack.
    std::vector<std::string> Families;
    /// What a text of regular weight (400) gets; other weights differ from it by as much.
    int Weight = 400;
    /// From one base line to the next, as a fraction of the font size.
    float LineHeight = 1.3f;
    DATA(FontDescription, Families, Weight, LineHeight)
};

/// The letters of a text. All fonts of the same line height place their lines alike, so that a text may change its language.
class Font : public Asset {
public:
    static constexpr std::string_view Extensions[] = {".json"};

    Font() = default;
    explicit Font(FontDescription description) : Description_(std::move(description)) { SetReady(); }
    /// For texts that name none: Jura, and Noto for what it lacks, until the game sets one.
    static const std::shared_ptr<Font>& Default() { return DefaultFont(); }
    static void SetDefault(std::shared_ptr<Font> font) { DefaultFont() = std::move(font); }

    Typeface& At(int weight);
    float LineHeight() const { return Description_.LineHeight; }

protected:
    void Decode(std::string bytes) override;

private:
    static std::shared_ptr<Font>& DefaultFont();
    FontDescription Description_;
    std::array<std::unique_ptr<Typeface>, 9> Typefaces_; // 100 to 900
};

} // namespace engine
