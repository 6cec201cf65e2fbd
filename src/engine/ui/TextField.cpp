/*
 * Edits a line of text in place: Text_ holds what was written, and the label Line_ shows a version
 * made from it. Keys arrive in FocusStep and go through Type to Insert or Strike; changed text
 * ends in Show, which refills the label and slides it to the caret. Caret_ and Mark_ are byte
 * offsets into Text_ that must stand between characters. ToShown and XOf turn them into a place
 * along the label, OffsetAt leads back, and TextCaret draws from the same state.
 */
#include "engine/ui/TextField.h"

#include "engine/base/Text.h"
#include "engine/platform/Clipboard.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Pointers.h"

#include <algorithm>
#include <cmath>

namespace engine {

/// The caret and the selection over a field's line.
class TextCaret : public Graphic {
public:
    // A press on the caret or the selection has to reach the field beneath it.
    TextCaret() { CatchesPointer = false; }
    Ref<TextField> Field;

protected:
    void Draw(Batch& batch, const Brush& brush) override {
        if (!Field || !Field->IsEditing_) return;
        const Rect& rect = *Object().GetRect();
        const auto& letters = *Field->Line_;
        const float height = letters.FontSize() * 1.2f, middle = (rect.LowerLeft().y + rect.UpperRight().y) * 0.5f;
        const auto bar = [&](float from, float to, const engine::Color& color) {
            const auto [corners, ink] = batch.Add({}, 1);
            const engine::Tint tint = brush.Tint(color);
            const float left = rect.LowerLeft().x + from, right = rect.LowerLeft().x + to, low = middle - height / 2,
                        high = middle + height / 2;
            corners[0] = {brush.Point({left, low}), {}, tint, ink};
            corners[1] = {brush.Point({right, low}), {}, tint, ink};
            corners[2] = {brush.Point({left, high}), {}, tint, ink};
            corners[3] = {brush.Point({right, high}), {}, tint, ink};
        };
        const float caret = Field->XOf(Field->ToShown(Field->Caret_));
        if (Field->Mark_ != Field->Caret_) {
            const float mark = Field->XOf(Field->ToShown(Field->Mark_));
            bar(std::min(caret, mark), std::max(caret, mark), letters.Color.WithAlpha(0.3f));
        }
        constexpr double blinkSeconds = 0.5;
        // Counted from the last move, so the caret is seen right after it: at 0.3 s it shows, at
        // 0.7 s not, at 1.2 s again.
        if (std::fmod(Clock::RealTime() - Field->CaretMoved_, 2 * blinkSeconds) < blinkSeconds)
            bar(caret - 1.5f, caret + 1.5f, letters.Color);
    }
};

COMPONENT(TextField)

// --- From beginning to end -----------------------------------------------------------------------------------------------------------

void TextField::ActiveChanged(bool active) {
    Selectable::ActiveChanged(active);
    if (!active) return EndEditing();
    Line_->SetTags(false);
    Line_->SetWrap(false);
    Show();
}

void TextField::GroupChanged() {
    Selectable::GroupChanged();
    if (!IsInteractable()) EndEditing();
}

void TextField::BeginEditing() {
    if (IsEditing_ || !IsActive() || !IsInteractable()) return;
    // Made at the first editing and kept. It sits on the label's object, so it goes along when
    // KeepCaretInView slides the line.
    if (!CaretGraphic_) {
        CaretGraphic_ = Line_->Object().Add<TextCaret>();
        CaretGraphic_->Field = this;
    }
    IsEditing_ = true;
    Before_ = Text_;
    // All of the text is selected at first, so a letter typed now replaces it.
    Mark_ = 0;
    Caret_ = Text_.size();
    CaretMoved_ = Clock::RealTime();
    Pointers::SetFocus(this);

    const auto canvas = FindCanvas();
    const Rect& rect = *Object().GetRect();
    const glm::vec2 low = canvas->ToScreen(Object().PointToWorld({rect.LowerLeft(), 0})),
                    high = canvas->ToScreen(Object().PointToWorld({rect.UpperRight(), 0}));
    Input::BeginTyping(low, high - low, Keyboard_);
    KeepCaretInView();
}

void TextField::EndEditing() {
    // The flag falls first: FocusLost calls this method too, and a second call must not raise
    // EndEdit_ again.
    if (!std::exchange(IsEditing_, false)) return;
    if (Pointers::HasFocus(*this)) Pointers::SetFocus({});
    Input::EndTyping();
    // With IsEditing_ off, this drops an unfinished composition and slides the line back to its
    // beginning.
    Show();
    EndEdit_.Raise(Text_);
}

void TextField::SetText(std::string_view text) {
    if (Text_ == text) return;
    SetTextSilently(text);
    Change_.Raise(Text_);
}

// MaxLength_ is not applied here, only in Insert. The caret goes to the end because its old offset
// could lie beyond the new text or inside a character.
void TextField::SetTextSilently(std::string_view text) {
    Text_ = text;
    Caret_ = Mark_ = Text_.size();
    Show();
}

// --- Fingers and mouse -----------------------------------------------------------------------------------------------------------------

void TextField::Pressed(const PointerEvent& event) {
    Selectable::Pressed(event);
    if (IsEditing_ && event.Button == MouseButton::Left) MoveCaret(OffsetAt(event.ScreenPoint), false);
}

void TextField::Clicked(const PointerEvent& event) {
    if (event.Button != MouseButton::Left) return;
    // A double click takes two steps: the first sets the mark to 0, the second moves only the
    // caret to the end.
    if (!IsEditing_) BeginEditing();
    else if (event.ClickCount == 2) MoveCaret(0, false), MoveCaret(Text_.size(), true);
}

void TextField::Dragged(const PointerEvent& event) {
    if (IsEditing_) MoveCaret(OffsetAt(event.ScreenPoint), true);
}

// --- Keys --------------------------------------------------------------------------------------------------------------------------------

void TextField::FocusStep() {
    Ref<TextField> field = this; // what is typed behind a Tab isn't for this one any more
    for (const Typed& typed : Input::Typing()) {
        // Either a listener has ended the editing or a Tab found no other field; the rest of the
        // typing is dropped.
        if (!field || !field->IsEditing_) return;
        if (typed.Pressed != Key::Tab) {
            field->Type(typed);
            continue;
        }
        const Ref<TextField> next = field->Neighbour(typed.WithShift);
        field->EndEditing();
        field = next;
        if (field) field->BeginEditing();
    }
    if (IsEditing_ && Line_->Text() != ShownText()) Show(); // an input method is composing
}

Ref<TextField> TextField::Neighbour(bool before) const {
    std::vector<Ref<TextField>> fields = FindCanvas()->Object().FindAll<TextField>();
    std::erase_if(fields, [&](const Ref<TextField>& field) { return field.Get() != this && !field->IsInteractable(); });
    if (fields.size() < 2) return {};
    // Going back adds the size less one, which keeps the unsigned sum from falling below 0: from
    // field 0 of 3, (0 + 2) % 3 = 2 is the last.
    const auto at = std::size_t(std::ranges::find(fields, this, &Ref<TextField>::Get) - fields.begin());
    return fields[(at + (before ? fields.size() - 1 : 1)) % fields.size()];
}

void TextField::Type(const Typed& typed) {
    if (!typed.Text.empty()) Insert(typed.Text);
    else Strike(typed.Pressed, typed.WithShift, typed.WithControl);
}

void TextField::Strike(Key key, bool withShift, bool withControl) {
    const Offset first = std::min(Caret_, Mark_), last = std::max(Caret_, Mark_);
    const bool hasSelection = first != last;
    switch (key) {
    case Key::Left:
        return MoveCaret(hasSelection && !withShift ? first : Before(Caret_), withShift);
    case Key::Right:
        return MoveCaret(hasSelection && !withShift ? last : After(Caret_), withShift);
    case Key::Home:
    case Key::Up:
        return MoveCaret(0, withShift);
    case Key::End:
    case Key::Down:
        return MoveCaret(Text_.size(), withShift);
    case Key::Backspace:
        // Selects one character, which Insert then removes like any selection. At the beginning
        // Before gives 0, so the selection stays empty and nothing goes.
        if (!hasSelection) Mark_ = Before(Caret_);
        return Insert("");
    case Key::Delete:
        if (!hasSelection) Mark_ = After(Caret_);
        return Insert("");
    case Key::Enter:
        EndEditing();
        return Enter_.Raise();
    case Key::Escape:
        // This comes before EndEditing so that EndEdit_ passes on the old text. Change_ is raised
        // too if the text differs.
        SetText(Before_);
        return EndEditing();
    default:
        break;
    }
    if (!withControl) return;
    if (key == Key::A) MoveCaret(0, false), MoveCaret(Text_.size(), true);
    if (key == Key::V) Insert(Clipboard::Text());
    if (HidesLetters_ || !hasSelection) return;
    if (key == Key::C || key == Key::X) Clipboard::SetText(std::string(Selection()));
    if (key == Key::X) Insert("");
}

void TextField::Insert(std::string_view letters) {
    const Offset first = std::min(Caret_, Mark_);
    std::string text = Text_;
    text.erase(first, std::max(Caret_, Mark_) - first);
    // Counted in characters, without the selection: with a limit of 5 and "cd" selected in "abcd",
    // 2 stay and 3 more fit. A text already too long leaves no room.
    std::size_t room = MaxLength_ > 0 ? std::size_t(std::max(0, MaxLength_ - int(CharacterCount(text)))) : std::string::npos;
    std::string taken;
    for (std::size_t at = 0; at < letters.size() && room > 0;) {
        const char32_t character = ReadCharacter(letters, at);
        if (character < ' ') continue; // a pasted line break
        AppendCharacter(taken, character);
        --room;
    }
    text.insert(first, taken);
    Caret_ = Mark_ = first + taken.size();
    CaretMoved_ = Clock::RealTime();
    // Typing a selected letter over itself moves the caret, but is no change to tell of.
    if (text == Text_) return Show();
    Text_ = std::move(text);
    Show();
    Change_.Raise(Text_);
}

void TextField::MoveCaret(Offset to, bool selects) {
    Caret_ = to;
    if (!selects) Mark_ = to;
    CaretMoved_ = Clock::RealTime();
    KeepCaretInView();
}

TextField::Offset TextField::Before(Offset at) const {
    // Steps back over the bytes that continue a UTF-8 character (10xxxxxx). Behind "é", bytes C3
    // A9, it goes from 2 past A9 to C3 and returns 0.
    while (at > 0 && (Text_[--at] & 0xC0) == 0x80) {
    }
    return at;
}

TextField::Offset TextField::After(Offset at) const {
    if (at < Text_.size()) ReadCharacter(Text_, at);
    return at;
}

std::string_view TextField::Selection() const {
    const Offset first = std::min(Caret_, Mark_);
    return std::string_view(Text_).substr(first, std::max(Caret_, Mark_) - first);
}

// --- What is seen ------------------------------------------------------------------------------------------------------------------------

namespace {
constexpr std::string_view Dot = "•";
}

std::string TextField::ShownText() const {
    std::string shown;
    if (HidesLetters_)
        for (std::size_t left = CharacterCount(Text_); left > 0; --left) shown += Dot;
    else shown = Text_;
    // The composition is not in Text_, so ToShown does not count it.
    if (IsEditing_) shown.insert(ToShown(Caret_), Input::Composition());
    return shown;
}

TextField::Offset TextField::ToShown(Offset at) const {
    // Hidden letters have one dot each, however many bytes they take: in "aé", offset 3 is behind
    // 2 characters and so behind 2 dots.
    return HidesLetters_ ? CharacterCount(std::string_view(Text_).substr(0, at)) * Dot.size() : at;
}

float TextField::XOf(Offset shown) const {
    const auto characters = Line_->Layout().Characters();
    // With no character to measure, the caret stands where the alignment would put the first one:
    // at 50 in a centred label 100 wide.
    if (characters.empty()) {
        const int side = int(Line_->Alignment()) & 7; // left 1, middle 2, right 4
        return Line_->Object().GetRect()->Size().x * (side == 2 ? 0.5f : side == 4 ? 1.f : 0.f);
    }
    // Needs the characters in order of TextOffset. An offset behind them all, such as npos, gives
    // the right end of the text.
    const auto found = std::ranges::lower_bound(characters, shown, {}, &TextCharacter::TextOffset);
    return found == characters.end() ? characters.back().X + characters.back().Width : found->X;
}

TextField::Offset TextField::OffsetAt(const glm::vec2& screenPoint) const {
    const float x = ScreenToOwn(Line_->Object(), screenPoint).x - Line_->Object().GetRect()->LowerLeft().x;
    Offset nearest = 0;
    for (Offset at = 0;; at = After(at)) {
        // Halfway between two places the later one wins.
        if (std::abs(XOf(ToShown(at)) - x) <= std::abs(XOf(ToShown(nearest)) - x)) nearest = at;
        if (at >= Text_.size()) return nearest;
    }
}

void TextField::Show() {
    if (!Line_) return; // read before its references
    Line_->SetText(ShownText());
    if (Placeholder_) Placeholder_->Object().SetActive(Line_->Text().empty());
    KeepCaretInView();
}

void TextField::KeepCaretInView() {
    SceneObject& line = Line_->Object();
    // Sliding a label on the field's own object would move the whole field.
    if (&line == &Object()) return;
    const float width = line.GetRect()->Size().x - 3, caret = XOf(ToShown(Caret_));
    float shift = 0;
    if (IsEditing_) {
        const float spare = std::min(0.f, width - XOf(std::string::npos));
        // Moves no further than the caret needs, leaves no gap on the right while the text is too
        // long, and lets the caret's left edge win. With a width of 97 and a text of 150, a caret
        // at 150 gives -53; going back to 20 then gives -20.
        shift = std::max({std::min(Shift_, width - caret), spare, -caret});
    }
    if (shift == Shift_) return;
    // Adding only the difference keeps the position the label had before as its base.
    line.GetRect()->SetAnchoredPosition(line.GetRect()->AnchoredPosition() + glm::vec2(shift - Shift_, 0));
    Shift_ = shift;
}

} // namespace engine
