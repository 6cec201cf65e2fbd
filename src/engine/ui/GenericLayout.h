#pragma once

#include "engine/ui/WantedSize.h"

namespace engine {

/// Distances from the four edges. In files one number for all, or left, top, right and bottom.
struct Margins {
    float Left = 0, Top = 0, Right = 0, Bottom = 0;
    float Before(int axis) const { return axis == 0 ? Left : Top; }
    float Along(int axis) const { return axis == 0 ? Left + Right : Top + Bottom; }
    friend bool operator==(const Margins&, const Margins&) = default;
};

template <>
struct DataFormat<Margins> {
    static void Read(DataReader& reader, const Json& value, Margins& target);
};

/// Where content lies that doesn't fill its room.
NAMED_ENUM(Alignment, TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight)
/// 0, 0.5 or 1, counted from the left and from the top.
constexpr float AlignedPart(Alignment alignment, int axis) { return float(axis == 0 ? int(alignment) % 3 : int(alignment) / 3) / 2; }

/// The common part of what places its children side by side. It anchors them to its upper left corner, so their anchored positions
/// count from there.
class AGenericLayout : public Component, public ILayout, public IWantsSize {
public:
    const Margins& Padding() const { return Padding_; }

    WantedSize Wanted(int axis) const final;
    void Arrange() final;

    DATA(AGenericLayout, As(Padding_, "Padding"), As(Alignment_, "Alignment"))

protected:
    virtual WantedSize Measure(int axis) const = 0;
    virtual void Place(int axis) = 0;

    template <class T>
    void Change(T& value, const T& changed) {
        if (value == changed) return;
        value = changed;
        Layouts::Ask(Object());
    }
    template <class Function>
    void ForEachPlaced(const Function& function) const {
        for (const auto& child : Object().Children())
            if (IsPlaced(*child)) function(*child);
    }
    /// Where content of that length begins, from the left or upper edge.
    float Begin(int axis, float length) const;
    /// `begin` counts from the left or upper edge.
    static void PlaceChild(SceneObject& child, int axis, float begin);
    static void PlaceChild(SceneObject& child, int axis, float begin, float size);

    Margins Padding_;
    Alignment Alignment_ = Alignment::TopLeft;

private:
    static bool IsPlaced(const SceneObject& child);
    glm::vec2 LastPreferred_{-1};
};

} // namespace engine
