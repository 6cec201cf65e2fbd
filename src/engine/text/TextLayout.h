#pragma once

#include "engine/base/Color.h"
#include "engine/data/Names.h"
#include "engine/text/Font.h"
#include "engine/text/TextSize.h"
#include "engine/text/TextTag.h"

#include <glm/vec2.hpp>
#include <memory>
#include <string_view>
#include <vector>

namespace engine {

/// Flags that combine.
enum class FontStyle : int {
    Normal = 0,
    Bold = 1,
    Italic = 2,
    Underline = 4,
    LowerCase = 8,
    UpperCase = 16,
    SmallCaps = 32,
    Strikethrough = 64,
    Superscript = 128,
    Subscript = 256,
    Highlight = 512
};
constexpr FontStyle operator|(FontStyle a, FontStyle b) { return FontStyle(int(a) | int(b)); }
constexpr FontStyle operator^(FontStyle a, FontStyle b) { return FontStyle(int(a) ^ int(b)); }
constexpr bool Has(FontStyle styles, FontStyle one) { return int(styles) & int(one); }
NAMES(FontStyle, Normal, Bold, Italic, Underline, LowerCase, UpperCase, SmallCaps, Strikethrough, Superscript, Subscript, Highlight)

enum class FontWeight : int {
    Thin = 100,
    ExtraLight = 200,
    Light = 300,
    Regular = 400,
    Medium = 500,
    SemiBold = 600,
    Bold = 700,
    Heavy = 800,
    Black = 900
};
NAMES(FontWeight, Thin, ExtraLight, Light, Regular, Medium, SemiBold, Bold, Heavy, Black)

/// One horizontal flag (1 to 32) and one vertical flag (256 to 8192). `Justified` leaves a paragraph's last line as it is, `Flush` fills
/// it too. The horizontal `Geometry` centres the letters' pictures instead of their room; the vertical one does so with the first and the
/// last line's. `Baseline` and `Capline` put the first base line, or the middle of the first capitals, on the rectangle's middle.
enum class TextAlignment : int {
    TopLeft = 257,
    Top = 258,
    TopRight = 260,
    TopJustified = 264,
    TopFlush = 272,
    Left = 513,
    Center = 514,
    Right = 516,
    Justified = 520,
    Flush = 528,
    CenterGeometry = 544,
    BottomLeft = 1025,
    Bottom = 1026,
    BottomRight = 1028,
    BottomJustified = 1032,
    BottomFlush = 1040,
    BaselineLeft = 2049,
    Baseline = 2050,
    BaselineRight = 2052,
    MidlineLeft = 4097,
    Midline = 4098,
    MidlineRight = 4100,
    CaplineLeft = 8193,
    Capline = 8194,
    CaplineRight = 8196
};
NAMES(TextAlignment, TopLeft, Top, TopRight, TopJustified, TopFlush, Left, Center, Right, Justified, Flush, CenterGeometry, BottomLeft,
      Bottom, BottomRight, BottomJustified, BottomFlush, BaselineLeft, Baseline, BaselineRight, MidlineLeft, Midline, MidlineRight,
      CaplineLeft, Capline, CaplineRight)

/// What happens to text that its rectangle can't hold.
NAMED_ENUM(TextOverflow, Shown, Cut, Ellipsis)

/// How a text is set.
struct TextSettings {
    std::shared_ptr<engine::Font> Font = nullptr; // none: the default one
    TextSize FontSize;
    FontWeight Weight = FontWeight::Regular;
    FontStyle Style = FontStyle::Normal;
    TextAlignment Alignment = TextAlignment::TopLeft;
    // Additional room, in hundredths of the font size.
    float CharacterSpacing = 0, WordSpacing = 0, LineSpacing = 0, ParagraphSpacing = 0;
    bool Wrap = true;
    bool EvenDigits = false; // all as wide as the widest, so that a number that counts stands still
    bool Tags = true;        // off for text fields, which show what was typed
    TextOverflow Overflow = TextOverflow::Shown;

    bool operator==(const TextSettings&) const = default;
};

/// A picture of a laid-out text, ready to be drawn. Places count from the rectangle's left edge and the text's top; y grows upwards.
struct GlyphQuad {
    glm::vec2 Min, Max;
    GlyphPlace Place;        // of its picture on the page
    float Slant;             // how much further right the upper corners stand
    float Boldness;          // in pixels of the atlas
    std::uint16_t Page;      // of the GlyphAtlas
    std::uint16_t Look;      // of the layout
    std::uint32_t Character; // of the layout
};

/// A colour that a tag gave to a part of the text.
struct TextColor {
    Color Own;
    bool HasColor = false;
    /// The colour on the screen. The text's own alpha still fades it.
    Color On(const Color& text) const {
        return {HasColor ? Own.R : text.R, HasColor ? Own.G : text.G, HasColor ? Own.B : text.B, text.A * Own.A};
    }
};

/// A character of the text, in reading order; tags are none.
struct TextCharacter {
    engine::Glyph* Glyph;
    char32_t Code;
    std::uint32_t TextOffset; // of its first byte
    float X, Width;           // the character's own room
    float Size;
    std::uint16_t Look;

    /// Where the pen stands. Even digits stand in the middle of their room.
    float PenX() const { return X + (Width - Glyph->Advance * Size) / 2; }

    /// Blanks, line ends and what was cut off can't be seen.
    bool IsVisible() const { return Glyph->HasPicture; }
};

struct TextLine {
    std::uint32_t First, End; // characters
    float Baseline;           // below the text's top, so negative
    float Ascent, Descent;    // of its room, from the base line
    float Width;              // without the blanks at its end
    std::uint32_t FirstQuad;
};

/// Places the characters of a text. Give one object text after text: it keeps its memory.
class TextLayout {
public:
    static constexpr float Unlimited = 1e9f;

    /// Sets the text into a rectangle. The height matters only where overflow is cut.
    void Arrange(std::string_view text, const TextSettings& settings, float width, float height = Unlimited);
    /// Finds only the lines and their size, which is quicker and draws no glyph.
    void Measure(std::string_view text, const TextSettings& settings, float width);

    /// What the text needs. A rectangle of exactly this width never wraps it again.
    glm::vec2 Size() const { return {Width_, Height_}; }
    /// Where the text's top stands above the lower edge of a rectangle of that height.
    float Top(float height) const;

    std::span<const GlyphQuad> Quads() const { return Quads_; }
    std::span<const TextCharacter> Characters() const { return Characters_; }
    std::span<const TextLine> Lines() const { return Lines_; }
    const TextColor& ColorOf(const GlyphQuad& quad) const { return Looks_[quad.Look].Color; }

private:
    // What tags can change.
    struct Look {
        engine::Typeface* Typeface;
        FontStyle Style;
        float LineSize;        // the font size
        float Ascent, Descent; // of the line's room
        float Size;            // of these letters: small capitals and raised ones are smaller
        float Raise;           // above the base line
        float Spacing, WordSpacing;
        float DigitWidth; // of even ones, for each size
        TextColor Color;
    };
    struct Position {
        std::uint32_t Character;
        float X;
    };
    // Leaves new elements as they are, since all are written at once.
    template <class T>
    struct Unwritten : std::allocator<T> {
        template <class U>
        struct rebind {
            using other = Unwritten<U>;
        };
        template <class U, class... Args>
        void construct(U* at, Args&&... args) {
            if constexpr (sizeof...(Args) > 0) ::new (static_cast<void*>(at)) U(std::forward<Args>(args)...);
            else ::new (static_cast<void*>(at)) U;
        }
    };

    void Read(std::string_view text);
    std::size_t AppendPlain(std::string_view text, std::size_t at);
    void Append(char32_t character, std::uint32_t offset);
    bool JoinMark(char32_t mark);
    void Apply(const TextTag& tag);
    void ChooseLook();

    void BreakLines(float width);
    bool IsBalanced() const;
    float BalancedWidth(float limit);
    template <class Close>
    void FindLines(float limit, const Close& close);
    std::uint32_t EndOfFullLine(std::uint32_t first, std::uint32_t overflowing);
    void CloseLine(std::uint32_t end);
    void CutOverflow(float width, float height);
    void CutLine(TextLine& line, float width);

    void Place(float width);
    void Align(const TextLine& line, float room);
    void Stretch(const TextLine& line, float room);
    float MiddleOfPictures(const TextLine& line) const;
    void AddGlyphs(const TextLine& line);
    void AddBars(const TextLine& line, FontStyle style);
    std::uint16_t HighlightLook();

    std::vector<GlyphQuad, Unwritten<GlyphQuad>> Quads_;
    std::vector<TextCharacter, Unwritten<TextCharacter>> Characters_;
    std::vector<TextLine> Lines_;
    std::vector<Look> Looks_;
    float Width_ = 0, Height_ = 0;
    TextAlignment Alignment_ = TextAlignment::TopLeft;

    // Only while a text is laid out.
    const TextSettings* Settings_ = nullptr;
    bool Draws_ = false;
    std::vector<Glyph*> Missing_;
    float PenX_ = 0;
    bool HasLineEnds_ = false;
    // What the open tags say.
    std::vector<float> Sizes_;
    std::vector<TextColor> Colors_;
    FontStyle TagStyle_ = FontStyle::Normal;
    std::vector<Position> Positions_;
    std::size_t NextPosition_ = 0;
    std::vector<char32_t> Codes_;
    std::vector<char> MayEndBehind_; // empty until a line is full
};

} // namespace engine
