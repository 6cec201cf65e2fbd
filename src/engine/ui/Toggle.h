#pragma once

#include "engine/ui/Selectable.h"

namespace engine {

/// A control that is on or off, and changes with each click.
class Toggle : public Selectable {
public:
    bool IsChecked() const { return IsChecked_; }
    /// Tells who listens, if it is a change.
    void SetChecked(bool checked);
    void SetCheckedSilently(bool checked);

    /// They get the new state.
    template <class... What>
    Subscription OnChange(What&&... what) {
        return Change_.Add(std::forward<What>(what)...);
    }

    DATA(Toggle, As(IsChecked_, "Checked"), As(Mark_, "Mark"))

protected:
    void Clicked(const PointerEvent& event) override;
    void ActiveChanged(bool active) override;

private:
    bool IsChecked_ = false;
    OptionalRef<SceneObject> Mark_; // seen while it is on
    Event<bool> Change_;
};

} // namespace engine
