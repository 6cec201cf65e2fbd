#pragma once

#include <glm/vec2.hpp>

namespace engine {

class SceneObject;

/// Where an interface element lies: its edges hang on anchors within the parent's rectangle (fractions, from the lower left), and its
/// pivot is the point that is placed, turned and scaled. Setting one value keeps the others.
class Rect {
public:
    explicit Rect(SceneObject& object) : Object_(object) {}

    const glm::vec2& AnchorMin() const { return AnchorMin_; }
    const glm::vec2& AnchorMax() const { return AnchorMax_; }
    const glm::vec2& Pivot() const { return Pivot_; }
    /// From the anchors' own point to the pivot.
    const glm::vec2& AnchoredPosition() const;
    /// What the size has beyond the distance of the anchors.
    const glm::vec2& SizeDelta() const;
    void SetAnchors(const glm::vec2& min, const glm::vec2& max);
    void SetPivot(const glm::vec2& pivot);
    void SetAnchoredPosition(const glm::vec2& position);
    void SetSizeDelta(const glm::vec2& delta);

    /// The size in units, layouts done.
    const glm::vec2& Size() const;
    /// Keeps the anchors.
    void SetSize(const glm::vec2& size);
    void SetWidth(float width) { SetSize({width, Size().y}); }
    void SetHeight(float height) { SetSize({Size().x, height}); }

    // The distances of the edges from the anchors.
    glm::vec2 OffsetMin() const { return AnchoredPosition() - SizeDelta() * Pivot_; }
    glm::vec2 OffsetMax() const { return AnchoredPosition() + SizeDelta() * (1.f - Pivot_); }
    void SetOffsetMin(const glm::vec2& offset);
    void SetOffsetMax(const glm::vec2& offset);

    /// The corners in the object's own coordinates, whose origin is the pivot.
    glm::vec2 LowerLeft() const { return -Pivot_ * Size(); }
    glm::vec2 UpperRight() const { return (1.f - Pivot_) * Size(); }
    bool Contains(const glm::vec2& ownPoint) const;

private:
    friend class SceneObject;
    void BringUpToDate() const; // the size only; the object's place follows from it
    glm::vec2 AnchorDistance() const;
    void Changed();
    void SizeIsOld() const;

    SceneObject& Object_;
    glm::vec2 AnchorMin_{0.5f}, AnchorMax_{0.5f}, Pivot_{0.5f}, AnchoredPosition_{0}, SizeDelta_{100};
    mutable glm::vec2 Size_{100};
    mutable bool SizeIsCurrent_ = false;
};

/// A component that places the rectangles of its object's children, or sizes its own object by its content. It is asked again when
/// one of them was added, removed, shown, hidden or resized, before anybody reads a size or a place.
class ILayout {
public:
    virtual ~ILayout() = default;
    virtual void Arrange() = 0;
    virtual bool ArrangesWhenOff() const { return false; }
};

class Layouts {
public:
    /// The content of an object has changed: its own layouts and its parent's are asked again.
    static void Ask(SceneObject& object);
    /// Brings all up to date. The frame loop calls it before drawing; reads do it by themselves.
    static void Arrange();

    /// While it lives nobody is asked: a branch that is still being read isn't yet what its file says.
    class Pause {
    public:
        Pause();
        ~Pause();
        Pause(const Pause&) = delete;

    private:
        bool Before_;
    };

private:
    friend class SceneObject;
    friend class Rect;
    static bool Waiting_; // somebody is to be asked, and nobody is being asked
};

} // namespace engine
