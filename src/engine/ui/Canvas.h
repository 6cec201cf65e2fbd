#pragma once

#include "engine/data/Data.h"
#include "engine/graphics/Renderer.h"

#include <memory>

namespace engine {

class CanvasContent;

/// A sheet for interface elements over the whole window, whatever its shape, drawn by the camera that shows its layer. It lies in the
/// middle of the world, and its units are the world's. Switched off (`SetOn`), nothing on it is drawn or touched, and all below it goes on.
///
/// A canvas below another one keeps the place that it has there, but its order number decides what it lies on, and no mask above it counts.
class Canvas final : public Renderer, public ILayout {
public:
    Canvas();
    ~Canvas() override;

    /// What of the reference size stays; the other side is as long as the window's shape says. `Both`: all of it fits in.
    enum class Keeps { Both, Width, Height };

    /// In units.
    const glm::vec2& Size() const { return Object().MakeRect().Size(); }
    /// How large a unit is in the window.
    float PixelsPerUnit() const;

    // Places in the window, in pixels from its lower left corner, and in the world, where the canvas lies.
    glm::vec2 FromScreen(const glm::vec2& screenPoint) const;
    glm::vec2 ToScreen(const glm::vec2& worldPoint) const;

    /// The part, in the world, that no notch, camera or round corner covers.
    struct Area {
        glm::vec2 LowerLeft, UpperRight;
    };
    Area SafeArea() const;

    DATA(Canvas, As(ReferenceSize_, "ReferenceSize"), As(Keeps_, "Keeps"))

    // --- The engine's part ---
    /// The frame loop calls it before anything reads a size.
    static void FollowWindow();
    /// What drawing does besides, for frames that nobody sees: controls hear what their groups allow.
    static void FollowGroups();
    /// The object that a touch there belongs to: the topmost one of all canvases; none where there is nothing.
    static Ref<SceneObject> FindTouched(const glm::vec2& screenPoint);
    void ContentIsOld();

    int Order() const override { return -1'000'000; }
    void Arrange() override;
    bool ArrangesWhenOff() const override { return true; }
    void Draw(Batch& batch, const Camera& camera) override;

private:
    friend class CanvasContent;
    void Created() override;
    void Destroyed() override;
    void TellAbove() const;
    const Canvas& Root() const;

    glm::vec2 ReferenceSize_{1920, 1080};
    Keeps Keeps_ = Keeps::Both;
    glm::ivec2 ArrangedFor_{0}; // the window's size
    std::unique_ptr<CanvasContent> Content_;
};
NAMES(Canvas::Keeps, Both, Width, Height)

/// Gives its object, a child of a canvas, the part of it that no notch, camera or round corner covers.
class SafeArea : public Component, public ILayout {
public:
    void Arrange() override;
    DATA(SafeArea)
};

/// A point of the window in an interface element's own coordinates, whose origin is its pivot.
glm::vec2 ScreenToOwn(const SceneObject& element, const glm::vec2& screenPoint);

} // namespace engine
