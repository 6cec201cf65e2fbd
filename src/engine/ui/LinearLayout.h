#pragma once

#include "engine/ui/GenericLayout.h"

namespace engine {

/// Places its children in a row or a column. They keep their own sizes unless it controls them; then each gets what it wants, and
/// spare room is shared out by their flexible parts, or evenly if it expands them.
class ALinearLayout : public AGenericLayout {
public:
    DATA(ALinearLayout, As(Spacing_, "Spacing"), As(ControlWidth_, "ControlWidth"), As(ControlHeight_, "ControlHeight"),
         As(ExpandWidth_, "ExpandWidth"), As(ExpandHeight_, "ExpandHeight"))

protected:
    explicit ALinearLayout(int axis) : Axis_(axis) {}
    WantedSize Measure(int axis) const override;
    void Place(int axis) override;

private:
    WantedSize MeasureChild(const SceneObject& child, int axis) const;
    void PlaceAlong();
    void PlaceAcross();
    bool Controls(int axis) const { return axis == 0 ? ControlWidth_ : ControlHeight_; }
    bool Expands(int axis) const { return axis == 0 ? ExpandWidth_ : ExpandHeight_; }

    const int Axis_;
    float Spacing_ = 0;
    bool ControlWidth_ = false, ControlHeight_ = false, ExpandWidth_ = false, ExpandHeight_ = false;
};

class HorizontalLayout : public ALinearLayout {
public:
    HorizontalLayout() : ALinearLayout(0) {}
    DATA(HorizontalLayout)
};

class VerticalLayout : public ALinearLayout {
public:
    VerticalLayout() : ALinearLayout(1) {}
    DATA(VerticalLayout)
};

} // namespace engine
