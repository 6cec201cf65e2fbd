#pragma once

#include "engine/text/TextLayout.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/WantedSize.h"

#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// A text in its object's rectangle, with the tags that TextTag names. Where a player's name is inserted in it, `WithoutTagMeaning` keeps
/// the name from being read as tags.
class Label : public Graphic, public IWantsSize {
public:
    const std::string& Text() const { return Text_; }
    void SetText(std::string_view text);
    /// What a reader sees: no tags.
    std::string PlainText() const { return Settings_.Tags ? WithoutTags(Text_) : Text_; }

    /// The game says here what text belongs to a key. A label with a key asks each time it is shown, so that it follows the language.
    static inline std::function<std::string(const std::string& key)> TextOfKey;

    float FontSize() const { return Settings_.FontSize; }
    FontStyle Style() const { return Settings_.Style; }
    TextAlignment Alignment() const { return Settings_.Alignment; }
    float CharacterSpacing() const { return Settings_.CharacterSpacing; }
    float WordSpacing() const { return Settings_.WordSpacing; }
    float LineSpacing() const { return Settings_.LineSpacing; }
    float ParagraphSpacing() const { return Settings_.ParagraphSpacing; }
    bool Wrap() const { return Settings_.Wrap; }
    TextOverflow Overflow() const { return Settings_.Overflow; }
    void SetFont(std::shared_ptr<engine::Font> font) { Change(Settings_.Font, std::move(font)); }
    void SetFontSize(TextSize size) { Change(Settings_.FontSize, size); }
    void SetWeight(FontWeight weight) { Change(Settings_.Weight, weight); }
    void SetStyle(FontStyle style) { Change(Settings_.Style, style); }
    void SetAlignment(TextAlignment alignment) { Change(Settings_.Alignment, alignment); }
    void SetCharacterSpacing(float spacing) { Change(Settings_.CharacterSpacing, spacing); }
    void SetWordSpacing(float spacing) { Change(Settings_.WordSpacing, spacing); }
    void SetLineSpacing(float spacing) { Change(Settings_.LineSpacing, spacing); }
    void SetParagraphSpacing(float spacing) { Change(Settings_.ParagraphSpacing, spacing); }
    void SetWrap(bool wrap) { Change(Settings_.Wrap, wrap); }
    void SetTags(bool tags) { Change(Settings_.Tags, tags); }

    /// Of the text on lines as long as they like. A rectangle of exactly this width never wraps it.
    float PreferredWidth() const;
    /// Of the text in the present width.
    float PreferredHeight() const;

    /// The letters where they stand now, from the rectangle's left edge and from `LayoutTop` downwards.
    const TextLayout& Layout() const;
    /// In the object's own coordinates.
    float LayoutTop() const;

    /// 0 to 255, for a character of the layout. The next text, or another alpha for the whole label, replaces them all.
    int CharacterAlpha(std::size_t character) const;
    void SetCharacterAlpha(std::size_t character, int alpha);

    DATA(Label, As(Text_, "Text"), As(Key_, "Key"), As(Settings_.Font, "Font"), As(Settings_.FontSize, "FontSize"),
         As(Settings_.Weight, "Weight"), As(Settings_.Style, "Style"), As(Settings_.Alignment, "Alignment"),
         As(Settings_.CharacterSpacing, "CharacterSpacing"), As(Settings_.WordSpacing, "WordSpacing"),
         As(Settings_.LineSpacing, "LineSpacing"), As(Settings_.ParagraphSpacing, "ParagraphSpacing"), As(Settings_.Wrap, "Wrap"),
         As(Settings_.EvenDigits, "EvenDigits"), As(Settings_.Tags, "Tags"), As(Settings_.Overflow, "Overflow"))

    Label() { CatchesPointer = false; }
    WantedSize Wanted(int axis) const override;

protected:
    void Created() override;
    void Enabled() override;
    void Draw(Batch& batch, const Brush& brush) override;
    Area DrawnArea() const override;

private:
    template <class T>
    void Change(T& value, T changed) {
        if (value == changed) return;
        value = std::move(changed);
        LayoutIsOld();
    }
    void LayoutIsOld();
    std::span<const GlyphQuad> QuadsInSight(const Batch& batch, const Brush& brush) const;
    bool HasCharacterAlphas() const { return !CharacterAlphas_.empty() && AlphaBefore_ == Color.A; }

    std::string Text_, Key_;
    TextSettings Settings_;

    // As it was last laid out.
    mutable TextLayout Layout_;
    mutable glm::vec2 LaidOutSize_{-1};
    mutable float PreferredWidth_ = -1;

    std::vector<std::uint8_t> CharacterAlphas_;
    float AlphaBefore_ = 0; // the label's own, when the first of them was set
};

} // namespace engine
