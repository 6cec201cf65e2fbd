#pragma once

#include "engine/data/Data.h"
#include "engine/object/SceneObject.h"

namespace engine {

/// What an element would like to have along one axis. Spare room is shared out by `Flexible`.
struct WantedSize {
    float Min = 0, Preferred = 0, Flexible = 0;
};

/// A component that knows how large its object should be: a label its text, a layout its children. When that changes, it calls
/// `Layouts::Ask` for its object.
class IWantsSize {
public:
    virtual ~IWantsSize() = default;
    /// Axis 0 is the width, 1 the height, which may follow from the present width.
    virtual WantedSize Wanted(int axis) const = 0;
};

/// What all components of an object want together; its LayoutElement has the last word.
WantedSize WantedSizeOf(const SceneObject& object, int axis);

/// Says what its object wants in a layout, in place of what its content says, or keeps it out of the layout.
class LayoutElement : public Component {
public:
    /// Below 0: as the content says.
    float Min(int axis) const { return axis == 0 ? MinWidth_ : MinHeight_; }
    float Preferred(int axis) const { return axis == 0 ? PreferredWidth_ : PreferredHeight_; }
    float Flexible(int axis) const { return axis == 0 ? FlexibleWidth_ : FlexibleHeight_; }
    void SetMin(int axis, float size) { Change(axis == 0 ? MinWidth_ : MinHeight_, size); }
    void SetPreferred(int axis, float size) { Change(axis == 0 ? PreferredWidth_ : PreferredHeight_, size); }

    bool IgnoresLayout() const { return IgnoreLayout_; }

    DATA(LayoutElement, As(MinWidth_, "MinWidth"), As(MinHeight_, "MinHeight"), As(PreferredWidth_, "PreferredWidth"),
         As(PreferredHeight_, "PreferredHeight"), As(FlexibleWidth_, "FlexibleWidth"), As(FlexibleHeight_, "FlexibleHeight"),
         As(IgnoreLayout_, "IgnoreLayout"))

private:
    template <class T>
    void Change(T& value, T changed) {
        if (value == changed) return;
        value = changed;
        Layouts::Ask(Object());
    }
    float MinWidth_ = -1, MinHeight_ = -1, PreferredWidth_ = -1, PreferredHeight_ = -1, FlexibleWidth_ = -1, FlexibleHeight_ = -1;
    bool IgnoreLayout_ = false;
};

} // namespace engine
