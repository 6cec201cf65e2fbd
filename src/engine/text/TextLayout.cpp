#include "engine/text/TextLayout.h"

#include "engine/text/LineBreaks.h"
#include "engine/text/Utf8.h"

#include <algorithm>
#include <utf8proc.h>

namespace engine {

namespace {
constexpr float SmallCapsSize = 0.8f, ScriptSize = 0.6f, SuperscriptRaise = 0.35f, SubscriptRaise = -0.15f;
constexpr float ItalicSlant = 0.2f; // to the right for each unit upwards
constexpr float UnderlineHeight = -0.13f, StrikeHeight = 0.28f, BarThickness = 0.06f;
constexpr Color HighlightColor{1, 0.9f, 0.2f, 0.3f};
constexpr char32_t EllipsisSign = U'…';

// Widths pass through layouts, whose sums round differently.
float WithTolerance(float width) { return width * 1.0001f + 0.01f; }

char32_t InCase(char32_t sign, FontStyle style) {
    if (Has(style, FontStyle::UpperCase) || Has(style, FontStyle::SmallCaps)) return char32_t(utf8proc_toupper(utf8proc_int32_t(sign)));
    if (Has(style, FontStyle::LowerCase)) return char32_t(utf8proc_tolower(utf8proc_int32_t(sign)));
    return sign;
}

enum class Horizontal { Left = 1, Center = 2, Right = 4, Justified = 8, Flush = 16, Geometry = 32 };
enum class Vertical { Top = 256, Middle = 512, Bottom = 1024, Baseline = 2048, Geometry = 4096, Capline = 8192 };

// Values come from charts too: the lowest flag counts, and none means the first.
template <class Flag>
Flag FlagOf(TextAlignment alignment, int mask, Flag none) {
    const int flags = int(alignment) & mask;
    return flags ? Flag(flags & -flags) : none;
}
Horizontal HorizontalOf(TextAlignment alignment) { return FlagOf(alignment, 63, Horizontal::Left); }
Vertical VerticalOf(TextAlignment alignment) { return FlagOf(alignment, 63 << 8, Vertical::Top); }
} // namespace

void TextLayout::Arrange(std::string_view text, const TextSettings& settings, float width, float height) {
    Draws_ = true;
    Settings_ = settings;
    Read(text);
    if (!Missing_.empty()) Typeface::Draw(Missing_);
    BreakLines(width);
    if (settings.Overflow != TextOverflow::Shown) CutOverflow(width, height);
    Place(width);
}

void TextLayout::Measure(std::string_view text, const TextSettings& settings, float width) {
    Draws_ = false;
    Settings_ = settings;
    Read(text);
    BreakLines(width);
    Quads_.clear();
}

// --- Reading -----------------------------------------------------------------------------------------------------------------

void TextLayout::Read(std::string_view text) {
    Characters_.clear();
    Looks_.clear();
    Positions_.clear();
    Missing_.clear();
    Sizes_.assign(1, Settings_.FontSize);
    Colors_.assign(1, {});
    TagStyle_ = FontStyle::Normal;
    ChooseLook();

    for (std::size_t at = 0; at < text.size();) {
        if (text[at] == '<' && Settings_.Tags) {
            if (const auto tag = TextTag::Read(text.substr(at))) {
                Apply(*tag);
                at += tag->Length;
                continue;
            }
        }
        const auto offset = std::uint32_t(at);
        Append(ReadSign(text, at), offset);
    }
}

void TextLayout::Apply(const TextTag& tag) {
    const auto setStyle = [&](FontStyle style) {
        TagStyle_ = FontStyle(tag.Closes ? int(TagStyle_) & ~int(style) : int(TagStyle_ | style));
    };
    switch (tag.What) {
    case TextTag::Kind::Bold:
        setStyle(FontStyle::Bold);
        break;
    case TextTag::Kind::Italic:
        setStyle(FontStyle::Italic);
        break;
    case TextTag::Kind::Underline:
        setStyle(FontStyle::Underline);
        break;
    case TextTag::Kind::Strikethrough:
        setStyle(FontStyle::Strikethrough);
        break;
    case TextTag::Kind::Color:
        if (!tag.Closes)
            Colors_.push_back({tag.Color, true});
        else if (Colors_.size() > 1)
            Colors_.pop_back();
        break;
    case TextTag::Kind::Alpha:
        Colors_.back().Own.A = tag.Closes ? 1 : tag.Color.A;
        break;
    case TextTag::Kind::Size:
        if (tag.Closes) {
            if (Sizes_.size() > 1) Sizes_.pop_back();
        } else if (tag.NumberUnit == TextTag::Unit::Percent) {
            Sizes_.push_back(Settings_.FontSize * tag.Number / 100);
        } else {
            Sizes_.push_back(tag.NumberUnit == TextTag::Unit::Difference ? Settings_.FontSize + tag.Number : tag.Number);
        }
        break;
    case TextTag::Kind::Position:
        if (!tag.Closes) Positions_.push_back({std::uint32_t(Characters_.size()), tag.Number});
        return;
    }
    LookIsOld_ = true;
}

void TextLayout::ChooseLook() {
    LookIsOld_ = false;
    const FontStyle style = Settings_.Style | TagStyle_;
    const int weight = int(Settings_.Weight);
    Font& font = Settings_.Font ? *Settings_.Font : *Font::Default();

    Look look{};
    look.Typeface = &font.At(Has(style, FontStyle::Bold) ? std::max(weight + 300, 700) : weight);
    look.Style = style;
    look.LineSize = look.Size = std::max(0.f, Sizes_.back());
    if (Has(style, FontStyle::Superscript))
        look.Raise = look.Size * SuperscriptRaise, look.Size *= ScriptSize;
    else if (Has(style, FontStyle::Subscript))
        look.Raise = look.Size * SubscriptRaise, look.Size *= ScriptSize;
    look.Spacing = look.Size * Settings_.CharacterSpacing / 100;
    look.Color = Colors_.back();
    Looks_.push_back(look);
}

void TextLayout::Append(char32_t sign, std::uint32_t offset) {
    if (LookIsOld_) ChooseLook();
    const Look* look = &Looks_.back();
    float size = look->Size;
    if (int(look->Style) & int(FontStyle::LowerCase | FontStyle::UpperCase | FontStyle::SmallCaps)) {
        const char32_t shown = InCase(sign, look->Style);
        if (shown != sign && Has(look->Style, FontStyle::SmallCaps)) size *= SmallCapsSize;
        sign = shown;
    }

    Glyph& glyph = look->Typeface->Find(sign);
    if (glyph.SignKind == Glyph::Kind::Mark && JoinMark(sign)) return;
    if (glyph.DrawState == Glyph::State::Undrawn && Draws_) Missing_.push_back(&glyph);

    const auto lookNumber = std::uint16_t(Looks_.size() - 1);
    if (!Characters_.empty()) {
        TextCharacter& last = Characters_.back();
        if (last.Look == lookNumber && last.Size == size) last.Step += look->Typeface->Kerning(last.Sign, *last.Glyph, sign, glyph) * size;
    }
    const float width = glyph.Advance * size;
    float step = width;
    if (glyph.SignKind != Glyph::Kind::Hidden) step += look->Spacing;
    if (glyph.SignKind == Glyph::Kind::Blank) step += size * Settings_.WordSpacing / 100;
    Characters_.push_back({sign, offset, 0, width, step, size, 0, lookNumber, false, &glyph});
}

// Macs write "é" as an "e" and an accent. Where one sign shows both, it does.
bool TextLayout::JoinMark(char32_t mark) {
    if (Characters_.empty()) return false;
    TextCharacter& last = Characters_.back();
    utf8proc_int32_t signs[] = {utf8proc_int32_t(last.Sign), utf8proc_int32_t(mark)};
    if (utf8proc_normalize_utf32(signs, 2, utf8proc_option_t(UTF8PROC_STABLE | UTF8PROC_COMPOSE)) != 1) return false;

    last.Sign = char32_t(signs[0]);
    last.Glyph = &Looks_[last.Look].Typeface->Find(last.Sign);
    if (last.Glyph->DrawState == Glyph::State::Undrawn && Draws_) Missing_.push_back(last.Glyph);
    last.Step += last.Glyph->Advance * last.Size - last.Width;
    last.Width = last.Glyph->Advance * last.Size;
    return true;
}

// --- Lines -------------------------------------------------------------------------------------------------------------------

void TextLayout::BreakLines(float width) {
    Lines_.clear();
    MayEndBehind_.clear();
    Width_ = Height_ = 0;
    const float limit = Settings_.Wrap ? WithTolerance(width) : Unlimited;
    const auto count = std::uint32_t(Characters_.size());
    auto position = Positions_.begin();
    std::uint32_t first = 0;
    float x = 0;
    for (std::uint32_t i = 0; i < count;) {
        TextCharacter& character = Characters_[i];
        while (position != Positions_.end() && position->Character <= i) x = (position++)->X;
        if (character.Sign == '\n') {
            character.X = x;
            CloseLine(first, ++i);
            first = i;
            x = 0;
        } else if (x + character.Width > limit && i > first && !IsBlank(character)) {
            const std::uint32_t end = EndOfFullLine(first, i);
            CloseLine(first, end);
            first = i = end;
            x = 0;
        } else {
            character.X = x;
            x += character.Step;
            ++i;
        }
    }
    if (first < count) CloseLine(first, count);
}

std::uint32_t TextLayout::EndOfFullLine(std::uint32_t first, std::uint32_t overflowing) {
    if (MayEndBehind_.empty()) {
        Signs_.clear();
        for (const TextCharacter& character : Characters_) Signs_.push_back(character.Sign);
        MayEndBehind_.resize(Signs_.size());
        FindLineBreaks(Signs_, MayEndBehind_);
    }
    for (std::uint32_t end = overflowing; end > first; --end)
        if (MayEndBehind_[end - 1]) return end;
    return overflowing; // a word longer than the line
}

void TextLayout::CloseLine(std::uint32_t first, std::uint32_t end) {
    const float lineHeight = (Settings_.Font ? *Settings_.Font : *Font::Default()).LineHeight();
    TextLine line{first, end, 0, 0, 0, 0};
    // Looks follow each other as the signs do. Capitals stand in the middle of their line's room.
    for (int look = Characters_[first].Look; look <= Characters_[end - 1].Look; ++look) {
        const float size = Looks_[std::size_t(look)].LineSize, capitals = Looks_[std::size_t(look)].Typeface->CapHeight();
        line.Ascent = std::max(line.Ascent, size * (lineHeight + capitals) / 2);
        line.Descent = std::max(line.Descent, size * (lineHeight - capitals) / 2);
    }
    for (std::uint32_t i = end; i > first; --i) {
        const TextCharacter& character = Characters_[i - 1];
        if (IsBlank(character) || character.Glyph->SignKind == Glyph::Kind::Hidden) continue;
        line.Width = std::max(line.Width, character.X + character.Width);
        if (Positions_.empty()) break;
    }

    if (!Lines_.empty()) {
        const bool beginsParagraph = Characters_[first - 1].Sign == '\n';
        Height_ += Settings_.FontSize * (Settings_.LineSpacing + (beginsParagraph ? Settings_.ParagraphSpacing : 0)) / 100;
    }
    line.Baseline = -Height_ - line.Ascent;
    Height_ += line.Ascent + line.Descent;
    Width_ = std::max(Width_, line.Width);
    for (std::uint32_t i = first; i < end; ++i) Characters_[i].Line = std::uint32_t(Lines_.size());
    Lines_.push_back(line);
}

void TextLayout::CutOverflow(float width, float height) {
    const std::size_t all = Lines_.size();
    while (Lines_.size() > 1 && Lines_.back().Descent - Lines_.back().Baseline > WithTolerance(height)) Lines_.pop_back();
    for (TextLine& line : Lines_) {
        const bool isLastOfMore = &line == &Lines_.back() && Lines_.size() < all;
        if (line.Width > WithTolerance(width) || (isLastOfMore && Settings_.Overflow == TextOverflow::Ellipsis)) CutLine(line, width);
    }
}

void TextLayout::CutLine(TextLine& line, float width) {
    const bool dots = Settings_.Overflow == TextOverflow::Ellipsis;
    const TextCharacter first = Characters_[line.First];
    Glyph& ellipsis = Looks_[first.Look].Typeface->Find(EllipsisSign);
    const float ellipsisWidth = dots ? ellipsis.Advance * first.Size : 0;

    std::uint32_t end = line.End;
    const auto last = [&]() -> const TextCharacter& { return Characters_[end - 1]; };
    while (end > line.First && (last().Sign == '\n' || IsBlank(last()) || last().X + last().Width + ellipsisWidth > WithTolerance(width)))
        --end;
    line.Width = end > line.First ? last().X + last().Width : 0;
    line.End = end;
    if (!dots || end == Characters_.size()) return;

    // The dots take the place of the first sign that is left out.
    if (ellipsis.DrawState == Glyph::State::Undrawn) Typeface::Draw(std::array{&ellipsis});
    TextCharacter& replaced = Characters_[end];
    replaced.Glyph = &ellipsis;
    replaced.Look = first.Look;
    replaced.Size = first.Size;
    replaced.X = line.Width;
    replaced.Width = replaced.Step = ellipsisWidth;
    line.Width += ellipsisWidth;
    line.End = end + 1;
}

// --- Places ------------------------------------------------------------------------------------------------------------------

void TextLayout::Place(float width) {
    Quads_.clear();
    int styles = 0;
    for (const Look& look : Looks_) styles |= int(look.Style);
    const float room = width >= Unlimited ? Width_ : width;
    for (const TextLine& line : Lines_) {
        Align(line, room);
        if (styles & int(FontStyle::Highlight)) AddBars(line, FontStyle::Highlight);
        for (std::uint32_t i = line.First; i < line.End; ++i)
            if (Characters_[i].Glyph->HasPicture) AddGlyph(i, line.Baseline);
        if (styles & int(FontStyle::Underline)) AddBars(line, FontStyle::Underline);
        if (styles & int(FontStyle::Strikethrough)) AddBars(line, FontStyle::Strikethrough);
    }
}

void TextLayout::Align(const TextLine& line, float room) {
    float left = 0;
    switch (HorizontalOf(Settings_.Alignment)) {
    case Horizontal::Left:
        return;
    case Horizontal::Center:
        left = (room - line.Width) / 2;
        break;
    case Horizontal::Right:
        left = room - line.Width;
        break;
    case Horizontal::Justified:
        if (line.End < Characters_.size() && Characters_[line.End - 1].Sign != '\n') Stretch(line, room);
        return;
    case Horizontal::Flush:
        Stretch(line, room);
        return;
    case Horizontal::Geometry:
        left = room / 2 - MiddleOfPictures(line);
        break;
    }
    for (std::uint32_t i = line.First; i < line.End; ++i) Characters_[i].X += left;
}

// Widens the blanks, and the joints of signs that stand without blanks.
void TextLayout::Stretch(const TextLine& line, float room) {
    std::uint32_t end = line.End;
    while (end > line.First && (IsBlank(Characters_[end - 1]) || Characters_[end - 1].Sign == '\n')) --end;
    const auto isJoint = [&](std::uint32_t i) {
        constexpr auto wide = Glyph::Kind::Wide;
        return IsBlank(Characters_[i]) || Characters_[i].Glyph->SignKind == wide || Characters_[i + 1].Glyph->SignKind == wide;
    };
    int joints = 0;
    for (std::uint32_t i = line.First; i + 1 < end; ++i) joints += isJoint(i);
    if (!joints || room <= line.Width) return;

    const float step = (room - line.Width) / float(joints);
    float shift = 0;
    for (std::uint32_t i = line.First; i < end; ++i) {
        Characters_[i].X += shift;
        if (i + 1 < end && isJoint(i)) shift += step;
    }
}

float TextLayout::MiddleOfPictures(const TextLine& line) const {
    float left = Unlimited, right = -Unlimited;
    for (const TextCharacter& character : std::span(Characters_).subspan(line.First, line.End - line.First)) {
        if (!character.Glyph->HasPicture) continue;
        left = std::min(left, character.X + character.Glyph->Left * character.Size);
        right = std::max(right, character.X + character.Glyph->Right * character.Size);
    }
    return left < right ? (left + right) / 2 : 0;
}

void TextLayout::AddGlyph(std::uint32_t index, float baseline) {
    TextCharacter& character = Characters_[index];
    character.IsVisible = true;
    const Glyph& glyph = *character.Glyph;
    const Look& look = Looks_[character.Look];
    const float size = character.Size, x = character.X, y = baseline + look.Raise;
    GlyphQuad& quad = Quads_.emplace_back();
    quad.Min = {x + glyph.Left * size, y + glyph.Bottom * size};
    quad.Max = {x + glyph.Right * size, y + glyph.Top * size};
    quad.TextureMin = {glyph.TextureLeft, glyph.TextureBottom};
    quad.TextureMax = {glyph.TextureRight, glyph.TextureTop};
    quad.Slant = 0;
    quad.Boldness = glyph.Boldness;
    quad.Page = glyph.Page;
    quad.Look = character.Look;
    quad.Character = index;
    if (Has(look.Style, FontStyle::Italic)) {
        const float shift = glyph.Bottom * size * ItalicSlant;
        quad.Min.x += shift;
        quad.Max.x += shift;
        quad.Slant = (glyph.Top - glyph.Bottom) * size * ItalicSlant;
    }
}

// One bar for all neighbours of the same look.
void TextLayout::AddBars(const TextLine& line, FontStyle style) {
    for (std::uint32_t first = line.First, end; first < line.End; first = end) {
        const std::uint16_t number = Characters_[first].Look;
        end = first + 1;
        while (end < line.End && Characters_[end].Look == number) ++end;
        const Look& look = Looks_[number];
        if (!Has(look.Style, style)) continue;

        const TextCharacter& last = Characters_[end - 1];
        float middle = line.Baseline + look.Raise, thickness = look.Size * BarThickness;
        if (style == FontStyle::Underline) middle += look.Size * UnderlineHeight;
        if (style == FontStyle::Strikethrough) middle += look.Size * StrikeHeight;
        if (style == FontStyle::Highlight)
            middle = line.Baseline + (line.Ascent - line.Descent) / 2, thickness = line.Ascent + line.Descent;

        // The bar fills a quarter of its picture's height.
        constexpr float column = GlyphAtlas::BarColumns / 2.f / GlyphAtlas::PageSize,
                        top = float(GlyphAtlas::BarRows) / GlyphAtlas::PageSize;
        GlyphQuad quad{};
        quad.Min = {Characters_[first].X, middle - thickness * 2};
        quad.Max = {last.X + last.Width, middle + thickness * 2};
        quad.TextureMin = {column, 0};
        quad.TextureMax = {column, top};
        quad.Look = style == FontStyle::Highlight ? HighlightLook() : number;
        quad.Character = first;
        if (quad.Max.x > quad.Min.x) Quads_.push_back(quad);
    }
}

std::uint16_t TextLayout::HighlightLook() {
    if (Looks_.back().Color.Own != HighlightColor) {
        Looks_.push_back(Looks_.back());
        Looks_.back().Color = {HighlightColor, true};
    }
    return std::uint16_t(Looks_.size() - 1);
}

float TextLayout::Top(float height) const {
    if (Lines_.empty()) return height;
    const float middle = height / 2;
    switch (VerticalOf(Settings_.Alignment)) {
    case Vertical::Top:
        return height;
    case Vertical::Middle:
        return middle + Height_ / 2;
    case Vertical::Bottom:
        return Height_;
    case Vertical::Baseline:
        return middle - Lines_[0].Baseline;
    case Vertical::Capline:
        return middle - Lines_[0].Baseline - (Lines_[0].Ascent - Lines_[0].Descent) / 2;
    case Vertical::Geometry:
        break;
    }
    if (Quads_.empty()) return middle + Height_ / 2;
    float bottom = Unlimited, top = -Unlimited;
    for (const GlyphQuad& quad : Quads_) bottom = std::min(bottom, quad.Min.y), top = std::max(top, quad.Max.y);
    return middle - (bottom + top) / 2;
}

} // namespace engine
