/*
 * Keeps a chosen index within a set of options and shows it as a caption and, while open, in a
 * list of rows. SetOptions and SetValue both pass through SetValueSilently, which clamps the index
 * and writes the caption; SetValue adds the event. Opening fills the rows before it places the
 * list, whose height depends on them. A chosen row, a second click, Escape, lost focus, a fading
 * group or deactivation closes it again.
 */
#include "engine/ui/DropDown.h"

#include "engine/scene/ComponentClass.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/Pointers.h"
#include "engine/ui/ScrollView.h"

#include <algorithm>

namespace engine {

COMPONENT(DropDown)

void DropDown::SetOptions(std::vector<std::string> options) {
    Options_ = std::move(options);
    SetValueSilently(Value_);
    if (IsOpen_) FillList();
}

void DropDown::SetValue(int value) {
    const int before = Value_;
    SetValueSilently(value);
    // Compared after clamping: with three options and 2 chosen, asking for 7 gives 2 again and
    // raises nothing.
    if (Value_ != before) Change_.Raise(Value_);
}

void DropDown::SetValueSilently(int value) {
    // The inner max keeps the upper bound from falling to -1 without options, which std::clamp
    // doesn't allow.
    Value_ = std::clamp(value, 0, std::max(0, int(Options_.size()) - 1));
    Caption_->SetText(Options_.empty() ? std::string() : WithoutTagMeaning(Options_[std::size_t(Value_)]));
}

void DropDown::ActiveChanged(bool active) {
    Selectable::ActiveChanged(active);
    if (!active) return Close();
    SetValueSilently(Value_);
    if (!IsOpen_) List_->Object().SetActive(false);
}

void DropDown::Clicked(const PointerEvent& event) {
    if (event.Button != MouseButton::Left) return;
    if (IsOpen_) Close();
    else if (IsInteractable()) Open();
}

void DropDown::Open() {
    if (IsOpen_ || !IsActive() || Options_.empty()) return;
    IsOpen_ = true;
    FillList();
    List_->Object().SetActive(true);
    PlaceList();
    List_->Show(&Rows_[std::size_t(Value_)].Choice->Object());
    Pointers::SetFocus(this);
}

void DropDown::Close() {
    // The flag falls before the focus is given up, so a second Close that comes through FocusLost
    // ends here.
    if (!std::exchange(IsOpen_, false)) return;
    if (Pointers::HasFocus(*this)) Pointers::SetFocus({});
    List_->Object().SetActive(false);
}

/// A page that fades out takes its open lists with it.
void DropDown::FocusStep() {
    if (Input::Take(Key::Escape)) return Close();
    const PanelGroup::State group = PanelGroup::StateAt(Object());
    if (!group.Interactable || !group.BlocksPointer || group.Alpha < 0.5f) Close();
}

void DropDown::FillList() {
    // Rows are added but not removed; those beyond the options are hidden below and used again
    // when there are more.
    while (Rows_.size() < Options_.size()) {
        const Ref<SceneObject> row = Row_->Instantiate(List_->Content.Get());
        const int index = int(Rows_.size());
        Rows_.push_back({row->Find<Button>(Search::InactiveToo), row->Find<Label>(Search::InactiveToo)});
        Rows_.back().Choice->OnClick(this, [this, index] {
            // Closed first, so that listeners of the change already find the list shut.
            Close();
            SetValue(index);
        });
    }
    for (std::size_t i = 0; i < Rows_.size(); ++i) {
        SceneObject& row = Rows_[i].Choice->Object();
        row.SetActive(i < Options_.size());
        if (i >= Options_.size()) continue;
        Rows_[i].Text->SetText(WithoutTagMeaning(Options_[i]));
        if (const auto mark = row.FindByPath("Mark")) mark->SetActive(int(i) == Value_);
    }
}

/// Below the caption, or above it where there is no room; not higher than its rows.
void DropDown::PlaceList() {
    Rect& list = *List_->Object().GetRect();
    // Kept once, before the height is first overwritten; otherwise a list made low for two options
    // would stay low for ten.
    if (MaxHeight_ == 0) MaxHeight_ = list.Size().y;
    list.SetHeight(std::min(MaxHeight_, List_->Content->GetRect()->Size().y));

    const auto canvas = FindCanvas();
    const float bottom = Object().PointToWorld({0, Object().GetRect()->LowerLeft().y, 0}).y,
                top = Object().PointToWorld({0, Object().GetRect()->UpperRight().y, 0}).y;
    // In a canvas 600 high, a caption from -200 to -170 has 100 below and 470 above, so a list 250
    // high opens upward.
    const float below = bottom + canvas->Size().y / 2, above = canvas->Size().y / 2 - top;
    const bool opensUp = list.Size().y > below && above > below;
    const float side = opensUp ? 1 : 0;
    list.SetAnchors({list.AnchorMin().x, side}, {list.AnchorMax().x, side});
    // The pivot is opposite to the anchor, so the list touches the edge it opens from and grows
    // away from it.
    list.SetPivot({list.Pivot().x, 1 - side});
    list.SetAnchoredPosition({list.AnchoredPosition().x, 0});
}

} // namespace engine
