#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Selectable.h"

#include <string>
#include <vector>

namespace engine {

class Button;
class ScrollView;

/// Shows one of several options, and all of them in a list when it is clicked. The list is a hidden child with a Canvas of its own, so
/// that it opens above everything, and a ScrollView whose content gets a row for each option. A press outside closes it and does no more;
/// so does Escape.
class DropDown : public Selectable {
public:
    const std::vector<std::string>& Options() const { return Options_; }
    /// Tells nobody. A value beyond the new end becomes the last one; without options it is 0.
    void SetOptions(std::vector<std::string> options);

    /// The index of the chosen option.
    int Value() const { return Value_; }
    /// Tells who listens, if it is a change. What lies outside comes inside.
    void SetValue(int value);
    void SetValueSilently(int value);

    bool IsOpen() const { return IsOpen_; }
    void Open();
    void Close();

    /// They get the new index.
    template <class... What>
    Subscription OnChange(What&&... what) {
        return Change_.Add(std::forward<What>(what)...);
    }

    DATA(DropDown, As(Options_, "Options"), As(Value_, "Value"), As(Caption_, "Caption"), As(List_, "List"), As(Row_, "Row"))

protected:
    void Clicked(const PointerEvent& event) override;
    void FocusStep() override;
    void FocusLost() override { Close(); }
    bool TakesPressOutside() const override { return true; }
    void ActiveChanged(bool active) override;

private:
    struct Row {
        Ref<Button> Choice;
        Ref<Label> Text;
    };
    void FillList();
    void PlaceList();

    std::vector<std::string> Options_;
    int Value_ = 0;
    Ref<Label> Caption_;
    Ref<ScrollView> List_;
    std::shared_ptr<Template> Row_; // a button with a label; a child "Mark" is seen on the chosen one

    bool IsOpen_ = false;
    float MaxHeight_ = 0; // of the list, as its file says
    std::vector<Row> Rows_;
    Event<int> Change_;
};

} // namespace engine
