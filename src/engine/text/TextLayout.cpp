/*
 * Turns a text with tags into quads that can be drawn, one for each visible glyph and some for
 * bars. Reading puts the characters on one endless line, breaking cuts that line and makes each X
 * count from its own line's start, cutting drops or replaces what overflows, and placing aligns
 * the lines and builds the quads. The stages hand over their results in the member vectors, so
 * their order is fixed; measuring stops after the lines. Characters and quads name their look by
 * its index in `Looks_`, which grows with each tag that changes one.
 */
#include "engine/text/TextLayout.h"

#include "engine/base/Text.h"
#include "engine/text/LineBreaks.h"

#include <algorithm>
#include <utf8proc.h>
#include <utility>

namespace engine {

namespace {
// Shares of the font size. At size 20 a superscript is set at 12 and raised by 7, a subscript is
// lowered by 3.
constexpr float SmallCapsSize = 0.8f, ScriptSize = 0.6f, SuperscriptRaise = 0.35f, SubscriptRaise = -0.15f;
constexpr float ItalicSlant = 0.2f; // to the right for each unit upwards
// The heights lead from the base line to the bar's middle. At size 50 an underline is 3 thick and
// its middle lies 6.5 below the base line.
constexpr float UnderlineHeight = -0.13f, StrikeHeight = 0.28f, BarThickness = 0.06f;
constexpr Color HighlightColor{1, 0.9f, 0.2f, 0.3f};
constexpr int CaseStyles = int(FontStyle::LowerCase | FontStyle::UpperCase | FontStyle::SmallCaps);

// Widths pass through layouts, whose sums round differently.
float WithTolerance(float width) { return width * 1.0001f + 0.01f; }

// Hidden glyphs count too, so that they overflow no line and add no width at its end.
bool IsBlank(const TextCharacter& character) {
    return character.Glyph->CharacterKind == Glyph::Kind::Blank || character.Glyph->CharacterKind == Glyph::Kind::Hidden;
}

// Upper case wins where both cases are set. One character gives one character, so the count stays
// the same.
char32_t InCase(char32_t character, FontStyle style) {
    if (Has(style, FontStyle::UpperCase) || Has(style, FontStyle::SmallCaps))
        return char32_t(utf8proc_toupper(utf8proc_int32_t(character)));
    if (Has(style, FontStyle::LowerCase)) return char32_t(utf8proc_tolower(utf8proc_int32_t(character)));
    return character;
}

// The values are the bits of `TextAlignment`, so that `FlagOf` can cast the bit it finds.
enum class Horizontal { Left = 1, Center = 2, Right = 4, Justified = 8, Flush = 16, Geometry = 32 };
enum class Vertical { Top = 256, Middle = 512, Bottom = 1024, Baseline = 2048, Geometry = 4096, Capline = 8192 };

// Values come from charts too: the lowest flag counts, and none means the first.
template <class Flag>
Flag FlagOf(TextAlignment alignment, int mask, Flag none) {
    const int flags = int(alignment) & mask;
    // `flags & -flags` keeps the lowest set bit. `TextAlignment::Center` is 514: the horizontal
    // mask leaves 2, the vertical one 512. A mix such as 6 gives 2.
    return flags ? Flag(flags & -flags) : none;
}
Horizontal HorizontalOf(TextAlignment alignment) { return FlagOf(alignment, 63, Horizontal::Left); }
Vertical VerticalOf(TextAlignment alignment) { return FlagOf(alignment, 63 << 8, Vertical::Top); }
} // namespace

void TextLayout::Arrange(std::string_view text, const TextSettings& settings, float width, float height) {
    Draws_ = true;
    Settings_ = &settings;
    Read(text);
    // Has to come before `Place`, which copies each glyph's place and page on the atlas into its
    // quad.
    if (!Missing_.empty()) Typeface::Draw(Missing_);
    BreakLines(width);
    if (settings.Overflow != TextOverflow::Shown) CutOverflow(width, height);
    Place(width);
}

// Takes the same way to the lines as `Arrange`, so both find the same size. The quads of an
// earlier text are dropped, since their indices would point into the new characters.
void TextLayout::Measure(std::string_view text, const TextSettings& settings, float width) {
    Draws_ = false;
    Settings_ = &settings;
    Read(text);
    BreakLines(width);
    Quads_.clear();
}

// --- Reading -----------------------------------------------------------------------------------------------------------------

// Places all characters on one endless line.
void TextLayout::Read(std::string_view text) {
    // A copy, because `Top` needs it after the layout, when the settings may be gone.
    Alignment_ = Settings_->Alignment;
    Characters_.clear();
    Looks_.clear();
    Positions_.clear();
    Missing_.clear();
    Sizes_.clear();
    Colors_.clear();
    TagStyle_ = FontStyle::Normal;
    PenX_ = 0;
    HasLineEnds_ = false;
    // Gives the text its first look, so that `Looks_.back()` exists from here on. The tag state
    // must be reset before.
    ChooseLook();

    // `AppendPlain` takes as many characters as it can and returns where it stopped, perhaps at
    // once. The body then handles one tag or one character, so each round gets further.
    for (std::size_t at = 0; (at = AppendPlain(text, at)) < text.size();) {
        // A "<" that begins no tag falls through and is shown like other characters.
        if (text[at] == '<' && Settings_->Tags) {
            if (const auto tag = TextTag::Read(text.substr(at))) {
                Apply(*tag);
                at += tag->Length;
                continue;
            }
        }
        // Taken before the call, since `ReadCharacter` moves `at` on and the order in which
        // arguments are evaluated isn't fixed.
        const auto offset = std::uint32_t(at);
        Append(ReadCharacter(text, at), offset);
    }
}

// Styles are flags, so one closing tag ends a style however often it was opened, while sizes and
// colours are stacks that return to the value before. A style from the settings can't be closed,
// because `ChooseLook` adds it again.
void TextLayout::Apply(const TextTag& tag) {
    const auto setStyle = [&](FontStyle style) {
        TagStyle_ = FontStyle(tag.Closes ? int(TagStyle_) & ~int(style) : int(TagStyle_ | style));
    };
    const float size = Settings_->FontSize;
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
        if (!tag.Closes) Colors_.push_back({tag.Color, true});
        else if (!Colors_.empty()) Colors_.pop_back();
        break;
    case TextTag::Kind::Alpha:
        // This entry has no colour of its own, so the text's colour stays and only the alpha
        // changes.
        if (Colors_.empty()) Colors_.emplace_back();
        Colors_.back().Own.A = tag.Closes ? 1 : tag.Color.A;
        break;
    case TextTag::Kind::Size:
        if (!tag.Closes) Sizes_.push_back(tag.NumberOf(size));
        else if (!Sizes_.empty()) Sizes_.pop_back();
        break;
    case TextTag::Kind::Position:
        // Remembers the character that comes next. It changes no look, so none is added;
        // `FindLines` and `CloseLine` apply it.
        if (!tag.Closes) Positions_.push_back({std::uint32_t(Characters_.size()), tag.Number});
        return;
    }
    ChooseLook();
}

// Adds a look even if an equal one exists. So the numbers rise in reading order, which `CloseLine`
// relies on.
void TextLayout::ChooseLook() {
    Font& font = Settings_->Font ? *Settings_->Font : *Font::Default();
    const int weight = int(Settings_->Weight);
    Look& look = Looks_.emplace_back();
    look.Style = Settings_->Style | TagStyle_;
    // Bold adds 300 but gives at least 700: 300 becomes 700, 500 becomes 800.
    look.Typeface = &font.At(Has(look.Style, FontStyle::Bold) ? std::max(weight + 300, 700) : weight);
    look.LineSize = look.Size = std::max(0.f, Sizes_.empty() ? Settings_->FontSize.Units : Sizes_.back());
    // Capitals stand in the middle of their line's room.
    look.Ascent = look.LineSize * (font.LineHeight() + look.Typeface->CapHeight()) / 2;
    // Both together make the line height. With a line height of 1.2, capitals of 0.7 and size 20,
    // the ascent is 19 and the descent 5, which leaves 5 above the capitals of 14 as well.
    look.Descent = look.LineSize * (font.LineHeight() - look.Typeface->CapHeight()) / 2;
    // The raise is taken from the full size, so it must be computed before the size shrinks.
    // `LineSize` keeps the full one, so raised letters don't change the line's room.
    if (Has(look.Style, FontStyle::Superscript)) look.Raise = look.Size * SuperscriptRaise, look.Size *= ScriptSize;
    else if (Has(look.Style, FontStyle::Subscript)) look.Raise = look.Size * SubscriptRaise, look.Size *= ScriptSize;
    look.Spacing = look.Size * Settings_->CharacterSpacing / 100;
    look.WordSpacing = look.Size * Settings_->WordSpacing / 100;
    if (!Colors_.empty()) look.Color = Colors_.back();
    look.DigitWidth = 0;
    // A share of the size, since `Append` multiplies it by each character's own size.
    if (Settings_->EvenDigits)
        for (char32_t digit = '0'; digit <= '9'; ++digit) look.DigitWidth = std::max(look.DigitWidth, look.Typeface->Find(digit).Advance);
}

// Appends the ASCII characters from `at` on whose glyphs are known: most texts that change in every frame have no others. The rest
// is left to `Append`, which does the same for all characters.
std::size_t TextLayout::AppendPlain(std::string_view text, std::size_t at) {
    const Look& look = Looks_.back();
    // Changed cases and even digits need a decision for each character, which `Append` makes.
    if (int(look.Style) & CaseStyles || Settings_->EvenDigits) return at;
    Typeface& typeface = *look.Typeface;
    const auto number = std::uint16_t(Looks_.size() - 1);
    const std::size_t before = Characters_.size();
    char32_t previous = 0; // nothing kerns with it
    // Kerning reaches back only to a character of the same look. Behind one that isn't ASCII,
    // `Append` has to go on, as it kerns with the glyphs too.
    if (before && Characters_.back().Look == number) {
        previous = Characters_.back().Code;
        if (previous >= 0x80) return at;
    }

    // Room for the most there can be, one character for each byte left. New elements aren't
    // initialized, so this costs little, and the unused ones are cut off below. `next` stays valid
    // because nothing is appended in the loop.
    Characters_.resize(before + text.size() - at);
    TextCharacter* next = Characters_.data() + before;
    float x = PenX_;
    for (; at < text.size(); ++at, ++next) {
        const auto letter = static_cast<unsigned char>(text[at]);
        if (letter < ' ' || letter >= 0x7F || letter == '<') break;
        Glyph& glyph = typeface.Find(letter);
        // `Append` lists glyphs that must still be drawn.
        if (glyph.DrawState != Glyph::State::Ready) break;
        x += typeface.PlainKerning(previous, letter) * look.Size;
        const float width = glyph.Advance * look.Size;
        *next = {&glyph, letter, std::uint32_t(at), x, width, look.Size, number};
        // The spacing moves the pen but isn't part of the width, so a line's width ends with its
        // last letter.
        x += width + look.Spacing;
        if (letter == ' ') x += look.WordSpacing;
        previous = letter;
    }
    PenX_ = x;
    Characters_.resize(std::size_t(next - Characters_.data()));
    return at;
}

void TextLayout::Append(char32_t character, std::uint32_t offset) {
    const Look& look = Looks_.back();
    float size = look.Size;
    HasLineEnds_ |= character == '\n';
    if (int(look.Style) & CaseStyles) {
        const char32_t shown = InCase(character, look.Style);
        // Only letters that changed shrink: at size 20 an "a" becomes an "A" of 16, while a real
        // capital stays at 20.
        if (shown != character && Has(look.Style, FontStyle::SmallCaps)) size *= SmallCapsSize;
        character = shown;
    }

    Glyph& glyph = look.Typeface->Find(character);
    // A mark that can't be joined goes on and becomes a character of its own.
    if (glyph.CharacterKind == Glyph::Kind::Mark && JoinMark(character)) return;
    if (glyph.DrawState == Glyph::State::Undrawn && Draws_) Missing_.push_back(&glyph);

    const auto number = std::uint16_t(Looks_.size() - 1);
    if (!Characters_.empty() && !Settings_->EvenDigits) {
        const TextCharacter& last = Characters_.back();
        // The look alone isn't enough, as small capitals and full ones share it but differ in
        // size.
        if (last.Look == number && last.Size == size) PenX_ += look.Typeface->Kerning(last.Code, *last.Glyph, character, glyph) * size;
    }
    // A narrower digit gets the widest one's room, and `PenX` centres it there. With advances of
    // 0.4 and 0.6 at size 20, the room is 12 and the digit of 8 stands 2 further right.
    const bool isEven = Settings_->EvenDigits && character >= '0' && character <= '9';
    const float width = (isEven ? look.DigitWidth : glyph.Advance) * size;
    Characters_.push_back({&glyph, character, offset, PenX_, width, size, number});
    PenX_ += width;
    if (glyph.CharacterKind != Glyph::Kind::Hidden) PenX_ += look.Spacing;
    if (glyph.CharacterKind == Glyph::Kind::Blank) PenX_ += look.WordSpacing;
}

// Macs write "é" as an "e" and an accent. Where one character shows both, it does.
bool TextLayout::JoinMark(char32_t mark) {
    if (Characters_.empty()) return false;
    TextCharacter& last = Characters_.back();
    utf8proc_int32_t codes[] = {utf8proc_int32_t(last.Code), utf8proc_int32_t(mark)};
    // One code as the result means that both were composed, and it stands in `codes[0]`. Otherwise
    // the last character is left untouched.
    if (utf8proc_normalize_utf32(codes, 2, utf8proc_option_t(UTF8PROC_STABLE | UTF8PROC_COMPOSE)) != 1) return false;

    last.Code = char32_t(codes[0]);
    last.Glyph = &Looks_[last.Look].Typeface->Find(last.Code);
    if (last.Glyph->DrawState == Glyph::State::Undrawn && Draws_) Missing_.push_back(last.Glyph);
    const float width = last.Glyph->Advance * last.Size;
    // Only the difference in width is added, since the pen already stands behind the old character
    // and its spacing.
    PenX_ += width - last.Width;
    last.Width = width;
    return true;
}

// --- Lines -------------------------------------------------------------------------------------------------------------------

void TextLayout::BreakLines(float width) {
    Lines_.clear();
    MayEndBehind_.clear();
    // `CloseLine` adds to these and continues from the last line, so all must be reset before the
    // first call.
    Width_ = Height_ = 0;
    NextPosition_ = 0;
    const float limit = Settings_->Wrap ? WithTolerance(width) : Unlimited;
    const auto count = std::uint32_t(Characters_.size());
    // The pen's way includes the spacing behind the last character. A text that only just fits may
    // therefore miss this shortcut, and `FindLines` handles it.
    if (count && !HasLineEnds_ && Positions_.empty() && PenX_ <= limit) return CloseLine(count); // most labels
    FindLines(IsBalanced() ? BalancedWidth(limit) : limit, [this](std::uint32_t end) { CloseLine(end); });
}

/// A centred text has lines of about the same length.
bool TextLayout::IsBalanced() const {
    constexpr int centered = int(TextAlignment::Center) & 63, byGeometry = int(TextAlignment::CenterGeometry) & 63;
    return Settings_->Wrap && Positions_.empty() && (int(Settings_->Alignment) & (centered | byGeometry));
}

/// The narrowest one that needs no more lines and cuts no word.
float TextLayout::BalancedWidth(float limit) {
    const auto countLines = [this](float width) {
        int lines = 0;
        // A line that ends where none may end weighs as much as a thousand, so a width that needs
        // additional cuts through words is refused.
        FindLines(width, [&](std::uint32_t end) { lines += MayEndBehind_.empty() || MayEndBehind_[end - 1] ? 1 : 1000; });
        return lines;
    };
    const int lines = countLines(limit);
    if (MayEndBehind_.empty()) return limit; // no line was full
    float low = limit / 4, high = limit;
    // Seven halvings narrow three quarters of the limit to a 128th of them: for 400, from 300 down
    // to about 2.3. `high` is a width that passed, or the limit itself, so it is the one to
    // return.
    for (int step = 0; step < 7; ++step) {
        const float middle = (low + high) / 2;
        (countLines(middle) <= lines ? high : low) = middle;
    }
    return high;
}

/// Tells `close` where each line ends.
template <class Close>
void TextLayout::FindLines(float limit, const Close& close) {
    // Changes no character itself, so `BalancedWidth` can try widths with it. In the real run
    // `close` changes those before `end`, which aren't read as places again.
    const auto count = std::uint32_t(Characters_.size());
    std::uint32_t first = 0;
    std::size_t position = 0;
    float left = 0; // of the line, on the endless one
    for (std::uint32_t i = 0; i < count; ++i) {
        const TextCharacter& character = Characters_[i];
        // Makes the character begin at the tag's place: at 120 on the endless line with a tag of
        // 50, `left` becomes 70. Of several tags before one character the last counts.
        for (; position < Positions_.size() && Positions_[position].Character <= i; ++position) left = character.X - Positions_[position].X;
        // Zero means that the line goes on. Blanks may stand beyond the limit, and a line takes at
        // least one character however narrow it is, so the loop can't stall.
        std::uint32_t end = 0;
        if (character.Code == '\n') end = i + 1;
        else if (character.X - left + character.Width > limit && i > first && !IsBlank(character)) end = EndOfFullLine(first, i);
        if (!end) continue;

        close(end);
        first = end;
        // The search may have passed tags behind `end` before it went back. `CloseLine` has
        // counted those that belong to closed lines. Trial runs don't move that counter, but they
        // happen only without such tags.
        position = NextPosition_;
        if (end < count) left = Characters_[end].X;
        // Goes on at `end`, so characters that moved to the new line are measured again from its
        // start.
        i = end - 1;
    }
    // A line end as the last character leaves nothing here, so it opens no empty line.
    if (first < count) close(count);
}

std::uint32_t TextLayout::EndOfFullLine(std::uint32_t first, std::uint32_t overflowing) {
    // Done once for the whole text and only when a line is full; later lines and trial runs use
    // the same result.
    if (MayEndBehind_.empty()) {
        Codes_.clear();
        for (const TextCharacter& character : Characters_) Codes_.push_back(character.Code);
        MayEndBehind_.resize(Codes_.size());
        FindLineBreaks(Codes_, MayEndBehind_);
    }
    // Inside of a phrase only where the line would be left half empty, which nobody minds in a centred text.
    // Chinese fills its lines, but a centred message rather ends them with a clause.
    const auto preferred = IsBalanced() ? std::pair(ClauseBreak, first) : std::pair(PhraseBreak, first + (overflowing - first) / 2);
    // Searches backwards, so the line gets as full as it can. With `first` 10 and `overflowing`
    // 30, a phrase may end at 21 to 30; failing that, a word may end at 11 to 30.
    for (const auto& [least, begin] : {preferred, std::pair(WordBreak, first)})
        for (std::uint32_t end = overflowing; end > begin; --end)
            if (MayEndBehind_[end - 1] >= least) return end;
    return overflowing; // a word longer than the line
}

// Takes the characters up to `end` from the endless line.
void TextLayout::CloseLine(std::uint32_t end) {
    // Lines follow each other without gaps. `end` must lie behind `first`, since both ends of the
    // line are read.
    const std::uint32_t first = Lines_.empty() ? 0 : Lines_.back().End;
    TextLine line{first, end, 0, 0, 0, 0, 0};
    // Looks follow each other as the characters do.
    for (int look = Characters_[first].Look; look <= Characters_[end - 1].Look; ++look) {
        line.Ascent = std::max(line.Ascent, Looks_[std::size_t(look)].Ascent);
        line.Descent = std::max(line.Descent, Looks_[std::size_t(look)].Descent);
    }

    const bool hasPositions = NextPosition_ < Positions_.size() && Positions_[NextPosition_].Character < end;
    float left = Characters_[first].X;
    // The first line already begins at 0, so without position tags there is nothing to move.
    if (left != 0 || hasPositions) {
        for (std::uint32_t i = first; i < end; ++i) {
            TextCharacter& character = Characters_[i];
            // The same rule as in `FindLines`, now applied for good. The counter lives on from
            // line to line.
            for (; NextPosition_ < Positions_.size() && Positions_[NextPosition_].Character <= i; ++NextPosition_)
                left = character.X - Positions_[NextPosition_].X;
            character.X -= left;
        }
    }
    for (std::uint32_t i = end; i > first; --i) {
        const TextCharacter& character = Characters_[i - 1];
        if (IsBlank(character)) continue;
        line.Width = std::max(line.Width, character.X + character.Width);
        // Without position tags the last visible character reaches furthest. With them an earlier
        // one may, so the whole line is looked at.
        if (!hasPositions) break;
    }

    if (first) {
        const bool beginsParagraph = Characters_[first - 1].Code == '\n';
        // In hundredths of the font size: at size 20, a line spacing of 10 and a paragraph spacing
        // of 50 add 12 before a new paragraph, but 2 before a wrapped line.
        Height_ += Settings_->FontSize * (Settings_->LineSpacing + (beginsParagraph ? Settings_->ParagraphSpacing : 0)) / 100;
    }
    // Y grows upwards from the text's top, so below a height of 24 an ascent of 19 gives -43. The
    // height must not yet contain this line.
    line.Baseline = -Height_ - line.Ascent;
    Height_ += line.Ascent + line.Descent;
    Width_ = std::max(Width_, line.Width);
    Lines_.push_back(line);
}

void TextLayout::CutOverflow(float width, float height) {
    // Lines that end below the rectangle go, but the first one stays. `Width_` and `Height_`
    // aren't changed, so `Size` still tells what the whole text needs.
    const std::size_t all = Lines_.size();
    while (Lines_.size() > 1 && Lines_.back().Descent - Lines_.back().Baseline > WithTolerance(height)) Lines_.pop_back();
    for (TextLine& line : Lines_) {
        // The last line left gets dots even if it fits, because text is missing behind it.
        const bool isLastOfMore = &line == &Lines_.back() && Lines_.size() < all;
        if (line.Width > WithTolerance(width) || (isLastOfMore && Settings_->Overflow == TextOverflow::Ellipsis)) CutLine(line, width);
    }
    // What stands in no line any more is hidden.
    static Glyph hidden{.CharacterKind = Glyph::Kind::Hidden};
    std::uint32_t next = 0;
    const auto hideUpTo = [&](std::uint32_t end) {
        for (; next < end; ++next) Characters_[next].Glyph = &hidden;
    };
    // Shortened lines leave gaps before the next line's first character. Hidden characters stay in
    // the list, so indices and text offsets still hold.
    for (const TextLine& line : Lines_) {
        hideUpTo(line.First);
        next = line.End;
    }
    hideUpTo(std::uint32_t(Characters_.size()));
}

void TextLayout::CutLine(TextLine& line, float width) {
    const bool dots = Settings_->Overflow == TextOverflow::Ellipsis;
    const TextCharacter first = Characters_[line.First];
    Glyph& ellipsis = Looks_[first.Look].Typeface->Find(U'…');
    const float ellipsisWidth = dots ? ellipsis.Advance * first.Size : 0;

    std::uint32_t end = line.End;
    // Blanks go too, so that the dots follow a letter directly. In a width of 100, dots of 12
    // leave the letters about 88.
    const auto mustGo = [&](const TextCharacter& last) {
        return IsBlank(last) || last.X + last.Width + ellipsisWidth > WithTolerance(width);
    };
    while (end > line.First && mustGo(Characters_[end - 1])) --end;
    line.Width = end > line.First ? Characters_[end - 1].X + Characters_[end - 1].Width : 0;
    line.End = end;
    // With `end` at the text's end nothing was left out, and there is no character that could
    // become the dots.
    if (!dots || end == Characters_.size()) return;

    // The dots take the place of the first character that is left out.
    if (ellipsis.DrawState == Glyph::State::Undrawn) Typeface::Draw(std::array{&ellipsis});
    TextCharacter& replaced = Characters_[end];
    // Code and offset stay those of the replaced character, so it still points to its place in the
    // text.
    replaced = {&ellipsis, replaced.Code, replaced.TextOffset, line.Width, ellipsisWidth, first.Size, first.Look};
    line.Width += ellipsisWidth;
    line.End = end + 1;
}

// --- Places ------------------------------------------------------------------------------------------------------------------

void TextLayout::Place(float width) {
    Quads_.clear();
    int styles = 0;
    for (const Look& look : Looks_) styles |= int(look.Style);
    // Without a width the widest line is the room; otherwise centred lines would stand half of
    // `Unlimited` away.
    const float room = width >= Unlimited ? Width_ : width;
    for (TextLine& line : Lines_) {
        line.FirstQuad = std::uint32_t(Quads_.size());
        // Must come before the quads, which copy the characters' places.
        Align(line, room);
        // The highlight's quads come before the letters' and the other bars behind them, so that
        // drawing in order puts it beneath.
        if (styles & int(FontStyle::Highlight)) AddBars(line, FontStyle::Highlight);
        AddGlyphs(line);
        if (styles & int(FontStyle::Underline)) AddBars(line, FontStyle::Underline);
        if (styles & int(FontStyle::Strikethrough)) AddBars(line, FontStyle::Strikethrough);
    }
}

void TextLayout::Align(const TextLine& line, float room) {
    float left = 0;
    switch (HorizontalOf(Alignment_)) {
    case Horizontal::Left:
        return;
    case Horizontal::Center:
        // A line wider than the room sticks out equally on both sides: 120 in 100 begins at -10.
        left = (room - line.Width) / 2;
        break;
    case Horizontal::Right:
        left = room - line.Width;
        break;
    case Horizontal::Justified:
        // The text's last line and each one that ends a paragraph keep their natural width.
        if (line.End < Characters_.size() && Characters_[line.End - 1].Code != '\n') Stretch(line, room);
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

// Widens the blanks, and the joints of characters that stand without blanks.
void TextLayout::Stretch(const TextLine& line, float room) {
    // Blanks at the end aren't part of the line's width, so they must get no share of the room.
    std::uint32_t end = line.End;
    while (end > line.First && IsBlank(Characters_[end - 1])) --end;
    // Looks at the next character as well, so `i + 1` has to lie before `end`.
    const auto isJoint = [&](std::uint32_t i) {
        constexpr auto wide = Glyph::Kind::Wide;
        return IsBlank(Characters_[i]) || Characters_[i].Glyph->CharacterKind == wide || Characters_[i + 1].Glyph->CharacterKind == wide;
    };
    int joints = 0;
    for (std::uint32_t i = line.First; i + 1 < end; ++i) joints += isJoint(i);
    if (!joints || room <= line.Width) return;

    // With 12 to fill and 3 joints, each gets 4. The shifts add up, so the last letter ends at the
    // room's edge.
    const float step = (room - line.Width) / float(joints);
    float shift = 0;
    for (std::uint32_t i = line.First; i < end; ++i) {
        Characters_[i].X += shift;
        if (i + 1 < end && isJoint(i)) shift += step;
    }
}

float TextLayout::MiddleOfPictures(const TextLine& line) const {
    // Turned around, so that the first picture sets both. If they stay so, the line shows nothing
    // and 0 is returned.
    float left = Unlimited, right = -Unlimited;
    for (const TextCharacter& character : std::span(Characters_).subspan(line.First, line.End - line.First)) {
        if (!character.Glyph->HasPicture) continue;
        left = std::min(left, character.PenX() + character.Glyph->Left * character.Size);
        right = std::max(right, character.PenX() + character.Glyph->Right * character.Size);
    }
    return left < right ? (left + right) / 2 : 0;
}

void TextLayout::AddGlyphs(const TextLine& line) {
    const std::size_t before = Quads_.size();
    // One for each character at first; those without a picture use none, and the rest is cut off
    // at the end. So quads and characters don't run in step, and each quad keeps its character's
    // index.
    Quads_.resize(before + line.End - line.First);
    GlyphQuad* quad = Quads_.data() + before;
    for (std::uint32_t i = line.First; i < line.End; ++i) {
        const TextCharacter& character = Characters_[i];
        const Glyph& glyph = *character.Glyph;
        if (!glyph.HasPicture) continue;
        const Look& look = Looks_[character.Look];
        const float size = character.Size, x = character.PenX(), y = line.Baseline + look.Raise;
        *quad = {{x + glyph.Left * size, y + glyph.Bottom * size},
                 {x + glyph.Right * size, y + glyph.Top * size},
                 glyph.Place,
                 0,
                 glyph.Boldness,
                 glyph.Page,
                 character.Look,
                 i};
        if (Has(look.Style, FontStyle::Italic)) {
            // Leans around the base line. At size 20, with a bottom of -0.2 and a top of 0.7, the
            // lower corners move by -0.8 and the upper ones stand 3.6 further right, at 2.8.
            const float shift = glyph.Bottom * size * ItalicSlant;
            quad->Min.x += shift;
            quad->Max.x += shift;
            quad->Slant = (glyph.Top - glyph.Bottom) * size * ItalicSlant;
        }
        ++quad;
    }
    Quads_.resize(std::size_t(quad - Quads_.data()));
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
        // Fills the line's room whatever the letters' size: an ascent of 19 and a descent of 5
        // give a bar of 24 around 7 above the base line.
        if (style == FontStyle::Highlight)
            middle = line.Baseline + (line.Ascent - line.Descent) / 2, thickness = line.Ascent + line.Descent;

        // The bar fills a quarter of its picture's height.
        constexpr float column = GlyphAtlas::BarColumns / 2.f;
        GlyphQuad quad{};
        // Hence four times the thickness in all: a bar of 3 needs a quad of 12.
        quad.Min = {Characters_[first].X, middle - thickness * 2};
        quad.Max = {last.X + last.Width, middle + thickness * 2};
        // Left and right edge are the same column, so the picture can be stretched to any length.
        quad.Place = GlyphAtlas::PlaceOf(column, 0, column, GlyphAtlas::BarRows);
        // `HighlightLook` may let `Looks_` grow, after which `look` is no longer valid. It must
        // not be used below.
        quad.Look = style == FontStyle::Highlight ? HighlightLook() : number;
        quad.Character = first;
        if (quad.Max.x > quad.Min.x) Quads_.push_back(quad);
    }
}

std::uint16_t TextLayout::HighlightLook() {
    // Added at the first highlighted run and found again for later ones. No character uses it; it
    // only lends its colour to the quads.
    if (Looks_.back().Color.Own != HighlightColor) {
        Looks_.push_back(Looks_.back());
        Looks_.back().Color = {HighlightColor, true};
    }
    return std::uint16_t(Looks_.size() - 1);
}

float TextLayout::Top(float height) const {
    if (Lines_.empty()) return height;
    const float middle = height / 2;
    switch (VerticalOf(Alignment_)) {
    case Vertical::Top:
        return height;
    case Vertical::Middle:
        // In a height of 100 a text of 40 has its top at 70.
        return middle + Height_ / 2;
    case Vertical::Bottom:
        return Height_;
    case Vertical::Baseline:
        return middle - Lines_[0].Baseline;
    case Vertical::Capline:
        // Ascent less descent is the capitals' height. With 19 and 5 in a height of 100 the top is
        // at 62, the base line at 43, and the capitals reach from there to 57, around 50.
        return middle - Lines_[0].Baseline - (Lines_[0].Ascent - Lines_[0].Descent) / 2;
    case Vertical::Geometry:
        break;
    }
    // Without quads, as after `Measure` or for blanks alone, the text's room is centred instead.
    if (Quads_.empty()) return middle + Height_ / 2;
    float bottom = Unlimited, top = -Unlimited;
    for (const GlyphQuad& quad : Quads_) bottom = std::min(bottom, quad.Min.y), top = std::max(top, quad.Max.y);
    return middle - (bottom + top) / 2;
}

} // namespace engine
