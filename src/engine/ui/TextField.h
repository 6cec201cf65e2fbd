#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Selectable.h"

#include <string>
#include <string_view>

namespace engine {

class TextCaret;

/// A line of text that the player writes. It is edited from a click on it until Enter, Tab (which goes on to the next field), Escape (which
/// brings the old text back) or a press on something else, which hears of its own press after the end of the editing.
class TextField : public Selectable {
public:
    /// As it was written: without tags, and in clear even if its letters are hidden.
    const std::string& Text() const { return Text_; }
    /// Tells who listens, if it is a change.
    void SetText(std::string_view text);
    void SetTextSilently(std::string_view text);

    bool IsEditing() const { return IsEditing_; }
    void BeginEditing();
    void EndEditing();

    /// They get the new text, with each letter.
    template <class... What>
    Subscription OnChange(What&&... what) {
        return Change_.Add(std::forward<What>(what)...);
    }
    /// They get the text when the player has finished, changed or not.
    template <class... What>
    Subscription OnEndEdit(What&&... what) {
        return EndEdit_.Add(std::forward<What>(what)...);
    }
    /// They hear of Enter, after the end of the editing.
    template <class... What>
    Subscription OnEnter(What&&... what) {
        return Enter_.Add(std::forward<What>(what)...);
    }

    DATA(TextField, As(Text_, "Text"), As(Line_, "Line"), As(Placeholder_, "Placeholder"), As(HidesLetters_, "HidesLetters"),
         As(Keyboard_, "Keyboard"), As(MaxLength_, "MaxLength"))

protected:
    bool WantsDrag(const glm::vec2&) const override { return IsEditing_; }
    float DragUnits() const override { return 2; }
    void Pressed(const PointerEvent& event) override;
    void Clicked(const PointerEvent& event) override;
    void Dragged(const PointerEvent& event) override;
    void FocusLost() override { EndEditing(); }
    void FocusStep() override;
    void GroupChanged() override;
    void ActiveChanged(bool active) override;

private:
    friend class TextCaret;
    using Offset = std::size_t; // bytes of the text

    void Type(const Typed& typed);
    /// The one before or behind it on its canvas, the last one leading to the first.
    Ref<TextField> Neighbour(bool before) const;
    void Strike(Key key, bool withShift, bool withControl);
    void Insert(std::string_view letters);
    void MoveCaret(Offset to, bool selects);
    Offset Before(Offset at) const;
    Offset After(Offset at) const;
    Offset OffsetAt(const glm::vec2& screenPoint) const;
    std::string_view Selection() const;

    /// What the label shows: the text, or a dot for each letter, with what an input method has not yet written.
    std::string ShownText() const;
    Offset ToShown(Offset at) const;
    /// From the left edge of the label's rectangle.
    float XOf(Offset shown) const;
    void Show();
    void KeepCaretInView();

    std::string Text_, Before_; // when the editing began
    Ref<Label> Line_;           // a child, which moves when the text is longer than the field
    OptionalRef<Label> Placeholder_;
    bool HidesLetters_ = false;
    KeyboardKind Keyboard_ = KeyboardKind::Text;
    int MaxLength_ = 0; // 0: as long as one likes

    bool IsEditing_ = false;
    Offset Caret_ = 0, Mark_ = 0; // the selection lies between them
    double CaretMoved_ = 0;
    float Shift_ = 0;
    Ref<TextCaret> CaretGraphic_;
    Event<const std::string&> Change_, EndEdit_;
    Event<> Enter_;
};

} // namespace engine
