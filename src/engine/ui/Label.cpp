/*
 * Lays a text out in its object's rectangle and turns its glyphs into textured quads. Changes only
 * mark the layout as old and ask for a new arrangement; `Layout` does the work when the letters
 * are next needed. Drawing starts there too, then picks the lines in sight and adds their quads to
 * the batch page by page. What was arranged or measured is kept in mutable members, so that const
 * methods can fill them. Alphas of single characters are kept beside the layout and change without
 * a new one.
 */
#include "engine/ui/Label.h"

#include "engine/scene/ComponentClass.h"
#include "engine/text/GlyphTextures.h"

#include <algorithm>

namespace engine {

// The same text keeps its layout, but the alphas of its characters are dropped in either case.
void Label::SetText(std::string_view text) {
    if (Text_ == text) return CharacterAlphas_.clear();
    Text_ = text;
    CharacterAlphas_.clear();
    LayoutIsOld();
}

// Workers draw its letters while the rest of the scene is made.
void Label::Created() {
    if (!Text_.empty()) (Settings_.Font ? Settings_.Font : engine::Font::Default())->At(int(Settings_.Weight)).Prepare(Text_);
}

// Text that came from a key is replaced at each enabling, and the character alphas go with it.
// Without `TextOfKey` the stored text stays.
void Label::Enabled() {
    if (!Key_.empty() && TextOfKey) SetText(TextOfKey(Key_));
}

// -1 marks both kept results as missing: `PreferredWidth` looks for a negative value, `Layout`
// compares with the rectangle's size.
void Label::LayoutIsOld() {
    LaidOutSize_ = glm::vec2(-1);
    PreferredWidth_ = -1;
    Layouts::Ask(Object());
}

// Arranges only if the size matters: where overflow is shown, growing from 200 x 50 to 200 x 80
// keeps the layout, while a new width always makes another. The reference is to a member, so its
// content changes with the next arrangement.
const TextLayout& Label::Layout() const {
    const glm::vec2 size = Object().MakeRect().Size();
    const bool heightCounts = Settings_.Overflow != TextOverflow::Shown;
    if (size.x != LaidOutSize_.x || (heightCounts && size.y != LaidOutSize_.y)) {
        Layout_.Arrange(Text_, Settings_, size.x, size.y);
        LaidOutSize_ = size;
    }
    return Layout_;
}

float Label::LayoutTop() const {
    const Rect& rect = Object().MakeRect();
    return rect.LowerLeft().y + Layout().Top(rect.Size().y);
}

// Measured once, until `LayoutIsOld` resets it. The static layout is shared by all labels, so its
// size is read before another one measures.
float Label::PreferredWidth() const {
    if (PreferredWidth_ < 0) {
        static TextLayout& measure = *new TextLayout;
        measure.Measure(Text_, Settings_, TextLayout::Unlimited);
        PreferredWidth_ = measure.Size().x;
    }
    return PreferredWidth_;
}

// Where overflow is shown, the visible layout holds the whole text and its height will do.
// Otherwise each call measures anew.
float Label::PreferredHeight() const {
    if (Settings_.Overflow == TextOverflow::Shown) return Layout().Size().y;
    static TextLayout& measure = *new TextLayout; // what is shown may be cut
    measure.Measure(Text_, Settings_, Object().MakeRect().Size().x);
    return measure.Size().y;
}

// The smallest size is 0, so a parent may shrink a label to nothing. The height depends on the
// present width, so the width has to be placed before axis 1 is asked.
WantedSize Label::Wanted(int axis) const { return {0, axis == 0 ? PreferredWidth() : PreferredHeight(), 0}; }

// --- Alpha of single letters ---------------------------------------------------------------------------------------------------

int Label::CharacterAlpha(std::size_t character) const {
    if (HasCharacterAlphas() && character < CharacterAlphas_.size()) return CharacterAlphas_[character];
    return int(std::clamp(Color.A, 0.f, 1.f) * 255 + 0.5f);
}

void Label::SetCharacterAlpha(std::size_t character, int alpha) {
    const std::size_t count = Layout().Characters().size();
    if (character >= count) throw IndexError("there is no character {} in a text of {}", character, count);
    // The first alpha set gives all other characters the label's present one, so that they keep
    // their look. A later change of `Color.A` makes `HasCharacterAlphas` false, and then the whole
    // set no longer counts.
    if (!HasCharacterAlphas()) {
        CharacterAlphas_.assign(count, std::uint8_t(CharacterAlpha(0)));
        AlphaBefore_ = Color.A;
    }
    CharacterAlphas_[character] = std::uint8_t(std::clamp(alpha, 0, 255));
}

// --- Drawing -------------------------------------------------------------------------------------------------------------------

Graphic::Area Label::DrawnArea() const {
    const Rect& rect = Object().MakeRect();
    const Area inside{rect.LowerLeft(), rect.UpperRight()};
    const TextLayout& layout = Layout();
    const float top = LayoutTop(), margin = Settings_.FontSize; // for what letters show outside of their room
    // Excess width is added on both sides, wherever the alignment puts it: a text 300 wide in a
    // rectangle of 200, at font size 20, may reach 120 beyond either edge.
    const glm::vec2 beyond = glm::max(layout.Size() - rect.Size(), 0.f);
    return {{inside.LowerLeft.x - beyond.x - margin, std::min(inside.LowerLeft.y, top - layout.Size().y) - margin},
            {inside.UpperRight.x + beyond.x + margin, std::max(inside.UpperRight.y, top) + margin}};
}

namespace {
// The tints of a glyph's corners. Neighbours mostly share them.
class GlyphTints {
public:
    GlyphTints(const TextLayout& layout, const Brush& brush, const Color& color, std::span<const std::uint8_t> alphas,
               const glm::vec2& corner)
        : Layout_(layout), Brush_(brush), Color_(color), Alphas_(alphas), Corner_(corner) {}

    // The result is overwritten by the next call. `Alpha_` begins at -1, which no alpha from 0 to
    // 255 equals, so the first glyph is always worked out.
    const std::array<Tint, 4>& Of(const GlyphQuad& quad) {
        const int alpha = quad.Character < Alphas_.size() ? Alphas_[quad.Character] : 255;
        if (Brush_.IsEven() && quad.Look == Look_ && alpha == Alpha_) return Tints_;
        Look_ = quad.Look;
        Alpha_ = alpha;
        Color color = Layout_.ColorOf(quad).On(Color_);
        color.A *= float(alpha) / 255;
        if (Brush_.IsEven()) {
            Tints_.fill(Brush_.Tint(color));
        } else {
            // An uneven brush depends on the place, so each corner asks for itself, in the order
            // in which `Draw` writes them: lower left, lower right, upper left, upper right.
            const glm::vec2 low = Corner_ + quad.Min, high = Corner_ + quad.Max;
            Tints_ = {Brush_.Tint(color, low), Brush_.Tint(color, {high.x, low.y}), Brush_.Tint(color, {low.x, high.y}),
                      Brush_.Tint(color, high)};
        }
        return Tints_;
    }

private:
    const TextLayout& Layout_;
    const Brush& Brush_;
    const Color Color_;
    const std::span<const std::uint8_t> Alphas_;
    const glm::vec2 Corner_;
    int Look_ = -1, Alpha_ = -1;
    std::array<Tint, 4> Tints_{};
};
} // namespace

// Of a long text in a scroll view, most lines lie beyond the screen.
std::span<const GlyphQuad> Label::QuadsInSight(const Batch& batch, const Brush& brush) const {
    // Reads `Layout_` directly, so `Layout` must have been called before, as `Draw` does. Up to 40
    // lines are passed on without a test.
    constexpr std::size_t few = 40;
    const std::span<const TextLine> lines = Layout_.Lines();
    const std::span<const GlyphQuad> quads = Layout_.Quads();
    if (lines.size() <= few) return quads;

    const float top = LayoutTop(), left = Object().GetRect()->LowerLeft().x, margin = Settings_.FontSize;
    const glm::vec2 low(batch.Area().LowerLeft), high = low + glm::vec2(batch.Area().Size);
    // All four corners are taken to pixels, because the text may be turned; only the vertical
    // extent decides.
    const auto isHidden = [&](const TextLine& line) {
        const float upper = top + line.Baseline + line.Ascent + margin, lower = top + line.Baseline - line.Descent - margin;
        const glm::vec2 a = batch.ToPixel(brush.Point({left, upper})), b = batch.ToPixel(brush.Point({left, lower}));
        const glm::vec2 c = batch.ToPixel(brush.Point({left + Layout_.Size().x, upper}));
        const glm::vec2 d = batch.ToPixel(brush.Point({left + Layout_.Size().x, lower}));
        const glm::vec2 least = glm::min(glm::min(a, b), glm::min(c, d)), most = glm::max(glm::max(a, b), glm::max(c, d));
        return most.y < low.y || least.y > high.y;
    };
    std::size_t first = 0, end = lines.size();
    while (first < end && isHidden(lines[first])) ++first;
    while (end > first && isHidden(lines[end - 1])) --end;
    if (first == end) return {};
    const std::size_t firstQuad = lines[first].FirstQuad, endQuad = end < lines.size() ? lines[end].FirstQuad : quads.size();
    return quads.subspan(firstQuad, endQuad - firstQuad);
}

void Label::Draw(Batch& batch, const Brush& brush) {
    const TextLayout& layout = Layout();
    const glm::vec2 upperLeft(Object().MakeRect().LowerLeft().x, LayoutTop());
    const glm::vec3 origin = brush.Point(upperLeft), right = brush.ToWorld()[0], up = brush.ToWorld()[1];

    engine::Color color = ShadedColor();
    std::span<const std::uint8_t> alphas;
    // The character alphas began as the label's own alpha, so here only the shade's is kept;
    // otherwise the label's would count twice.
    if (HasCharacterAlphas()) alphas = CharacterAlphas_, color.A = Shade.A;
    GlyphTints tints(layout, brush, color, alphas, upperLeft);

    const std::span<const GlyphQuad> quads = QuadsInSight(batch, brush);
    // Each run of quads on one page is added by itself, with at most `MaxQuads`: pages 0, 0, 0, 1,
    // 1, 0 make runs of 3, 2 and 1.
    for (std::size_t first = 0, end; first < quads.size(); first = end) {
        const std::uint16_t page = quads[first].Page;
        end = first + 1;
        while (end < quads.size() && quads[end].Page == page && end - first < Batch::MaxQuads) ++end;

        const auto room = batch.Add({&GlyphTextures::Page(page), Material.get()}, int(end - first));
        Corner* corner = room.Corners;
        float boldness = 0;
        std::uint32_t ink = room.Ink | GlyphEdge(0);
        for (const GlyphQuad& quad : quads.subspan(first, end - first)) {
            if (quad.Boldness != boldness) {
                boldness = quad.Boldness;
                ink = room.Ink | GlyphEdge(boldness);
            }
            const std::array<engine::Tint, 4>& tint = tints.Of(quad);
            // The slant moves only the upper corners, which leans the glyph.
            const glm::vec3 lower = origin + up * quad.Min.y, upper = origin + up * quad.Max.y + right * quad.Slant;
            const glm::vec3 left = right * quad.Min.x, far = right * quad.Max.x;
            const GlyphPlace& at = quad.Place;
            corner[0] = {lower + left, {at.Left, at.Bottom}, tint[0], ink};
            corner[1] = {lower + far, {at.Right, at.Bottom}, tint[1], ink};
            corner[2] = {upper + left, {at.Left, at.Top}, tint[2], ink};
            corner[3] = {upper + far, {at.Right, at.Top}, tint[3], ink};
            corner += 4;
        }
    }
}

COMPONENT(Label)

} // namespace engine
