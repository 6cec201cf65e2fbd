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

/// A sign as one typeface shows it. Lengths are fractions of the font size, from the pen on the base line.
struct Glyph {
    enum class State : std::uint8_t { Unknown, Undrawn, Ready };
    enum class Kind : std::uint8_t { Letter, Wide, Blank, Mark, Hidden }; // `Wide`: Chinese, Japanese, Korean and their punctuation

    float Advance = 0;
    float Left = 0, Bottom = 0, Right = 0, Top = 0; // the picture's corners
    float TextureLeft = 0, TextureBottom = 0, TextureRight = 0, TextureTop = 0;
    FontFace* Face = nullptr;
    std::uint32_t Number = 0; // in its face
    float Boldness = 0;       // what the face lacks of the weight, in pixels of the atlas: the edges move outwards by it
    std::uint16_t Page = 0;
    State DrawState = State::Unknown;
    Kind SignKind = Kind::Letter;
    bool HasPicture = false;
};

/// A font at one weight. Signs that its first family lacks come from the next. Main thread only.
class Typeface {
public:
    Typeface(std::span<const std::string> families, int weight);

    Glyph& Find(char32_t sign) {
        if (sign < BasicSigns) {
            if (const auto& block = Blocks_[sign / BlockSize]) {
                Glyph& glyph = (*block)[sign % BlockSize];
                if (glyph.DrawState != Glyph::State::Unknown) return glyph;
            }
        }
        return Learn(sign);
    }

    /// How much nearer (below 0) or further the second sign stands than the first one's advance says.
    float Kerning(char32_t first, const Glyph& firstGlyph, char32_t second, const Glyph& secondGlyph) {
        constexpr auto narrow = Glyph::Kind::Letter;
        if (firstGlyph.SignKind != narrow || secondGlyph.SignKind != narrow) return 0;
        if (first - ' ' < PlainSigns && second - ' ' < PlainSigns) {
            const std::int16_t known = PlainKerning_[(first - ' ') * PlainSigns + second - ' '];
            if (known != UnknownKerning) return float(known) * KerningUnit;
        }
        return LearnKerning(first, firstGlyph, second, secondGlyph);
    }

    /// Makes the pictures that are still missing, on all cores if they are many.
    static void Draw(std::span<Glyph* const> glyphs);
    /// Has workers make the pictures of a text that will be shown soon.
    void Prepare(std::string_view text);

    /// The height of capitals.
    float CapHeight() const { return CapHeight_; }

private:
    static constexpr char32_t BasicSigns = 0x10000, BlockSize = 64, PlainSigns = 96;
    static constexpr std::int16_t UnknownKerning = INT16_MIN;
    static constexpr float KerningUnit = 1 / 4096.f;
    using Block = std::array<Glyph, BlockSize>;

    Glyph& Learn(char32_t sign);
    float LearnKerning(char32_t first, const Glyph& firstGlyph, char32_t second, const Glyph& secondGlyph);

    struct Source {
        FontFace* Face;
        float Boldness;
    };
    std::vector<Source> Sources_;
    float CapHeight_;
    std::array<std::unique_ptr<Block>, BasicSigns / BlockSize> Blocks_;
    std::unordered_map<char32_t, Glyph> RareSigns_;
    std::vector<std::int16_t> PlainKerning_;
    std::unordered_map<std::uint64_t, float> OtherKerning_;
};

/// What a font is made of: `{ "Font": { "Families": ["Jura", "Noto Sans CJK JP"], "Weight": 500 } }`
struct FontDescription {
    /// Each takes over the signs that those before it lack.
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
    /// For texts that name none: Jura, and Noto for what it lacks.
    static const std::shared_ptr<Font>& Default();

    Typeface& At(int weight);
    float LineHeight() const { return Description_.LineHeight; }

protected:
    void Decode(std::string bytes) override;

private:
    FontDescription Description_;
    std::array<std::unique_ptr<Typeface>, 9> Typefaces_; // 100 to 900
};

} // namespace engine
