#pragma once

#include "engine/ui/Selectable.h"

namespace engine {

/// A value between two others that the player sets by dragging a handle or touching its track.
class Slider : public Selectable {
public:
    enum class Side { Left, Right, Bottom, Top };

    float Value() const { return Value_; }
    /// From 0 to 1.
    float Part() const { return Max_ > Min_ ? (Value_ - Min_) / (Max_ - Min_) : 0; }
    /// Tells who listens, if it is a change.
    void SetValue(float value);
    void SetValueSilently(float value);

    /// Values outside come inside, which is a change like any other.
    void SetRange(float min, float max);
    bool TakesWholeNumbers() const { return WholeNumbers_; }

    /// They get the new value.
    template <class... What>
    Subscription OnChange(What&&... what) {
        return Change_.Add(std::forward<What>(what)...);
    }

    DATA(Slider, As(Min_, "Min"), As(Max_, "Max"), As(Value_, "Value"), As(WholeNumbers_, "WholeNumbers"), As(From_, "From"),
         As(Fill_, "Fill"), As(Handle_, "Handle"))

protected:
    bool WantsDrag(const glm::vec2& movement) const override;
    float DragUnits() const override { return 2; }
    void Pressed(const PointerEvent& event) override;
    void Clicked(const PointerEvent& event) override;
    void DragBegan(const PointerEvent& event) override;
    void Dragged(const PointerEvent& event) override;
    void ActiveChanged(bool active) override;

private:
    int Axis() const { return From_ == Side::Left || From_ == Side::Right ? 0 : 1; }
    bool IsReversed() const { return From_ == Side::Right || From_ == Side::Top; }
    /// In which handle and fill move.
    const SceneObject& Track() const;
    void Follow(const PointerEvent& event);
    float Allowed(float value) const;
    void Place();

    float Min_ = 0, Max_ = 1, Value_ = 0;
    bool WholeNumbers_ = false;
    Side From_ = Side::Left; // where the lowest value is
    OptionalRef<SceneObject> Fill_, Handle_;
    float Grabbed_ = 0; // how far from the handle's middle the finger holds it
    Event<float> Change_;
};
NAMES(Slider::Side, Left, Right, Bottom, Top)

} // namespace engine
