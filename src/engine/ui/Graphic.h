#pragma once

#include "engine/data/Data.h"
#include "engine/graphics/Batch.h"
#include "engine/graphics/Material.h"
#include "engine/ui/CanvasElement.h"

#include <memory>

namespace engine {

class Camera;
class Gradient;
class Renderer;
class Shadow;

/// How a graphic is to be drawn this time: where, how faint, with which effects of its object.
class Brush {
public:
    Brush(const SceneObject& object, const Camera& camera, float alpha, const Gradient* gradient)
        : ToWorld_(object.ToWorld()), Camera_(camera), Alpha_(alpha), Gradient_(gradient) {
        const Rect& rect = *object.GetRect();
        Low_ = rect.LowerLeft();
        Size_ = rect.Size();
    }
    /// For drawing the same once more, beside it and in one colour.
    void BecomeShadow(const Shadow& shadow);
    bool IsShadow() const { return Shadow_; }

    const engine::Camera& Camera() const { return Camera_; }
    /// Of the groups above.
    float Alpha() const { return Alpha_; }
    const glm::mat4x3& ToWorld() const { return ToWorld_; }
    glm::vec3 Point(const glm::vec2& own) const { return ToWorld_[0] * own.x + ToWorld_[1] * own.y + ToWorld_[3]; }

    /// The same tint for all points of a colour.
    bool IsEven() const { return !Gradient_; }
    engine::Tint Tint(const Color& color) const { return ToTint(Blend(color)); }
    engine::Tint Tint(const Color& color, const glm::vec2& own) const;

private:
    Color Blend(const Color& color) const;

    glm::mat4x3 ToWorld_;
    const engine::Camera& Camera_;
    float Alpha_;
    const Gradient* Gradient_;
    const Shadow* Shadow_ = nullptr;
    glm::vec2 Low_, Size_;
};

/// Something that a canvas draws in its object's rectangle, on top of all that stands before it in the tree.
class Graphic : public CanvasElement {
public:
    engine::Color Color;
    /// What it covers gets no touches.
    bool CatchesPointer = true;
    /// None: the plain look.
    std::shared_ptr<engine::Material> Material;
    DATA(Graphic, Color, CatchesPointer, Material)

    /// Multiplied with its colour: what a button does to it when it is pressed.
    engine::Color Shade;

protected:
    Graphic() : CanvasElement(Role::Graphic) {}

    /// Adds what is seen to the batch, in coordinates of the world. It may be called several times in a frame. Nothing may be moved or
    /// hidden.
    virtual void Draw(Batch& batch, const Brush& brush) = 0;
    /// In its object's own coordinates. What draws beyond the rectangle says how far, or is left out when only that part can be seen.
    struct Area {
        glm::vec2 LowerLeft, UpperRight;
    };
    virtual Area DrawnArea() const;
    /// Whether a point of its rectangle is touched when the finger is there.
    virtual bool IsSolidAt(const glm::vec2& /*own*/) const { return true; }

    engine::Color ShadedColor() const { return Color * Shade; }

private:
    friend class CanvasContent;
};

/// Blends the colours of the graphics on its object, from the first to the second.
class Gradient : public CanvasElement {
public:
    Color Color1, Color2;
    /// Where the second colour lies, seen from the first: 0 is to the right, 90 above.
    float Degrees = 0;
    DATA(Gradient, Color1, Color2, Degrees)
    Gradient() : CanvasElement(Role::Gradient) {}
};

/// Draws the graphics on its object once more below them, in one colour.
class Shadow : public CanvasElement {
public:
    engine::Color Color{0, 0, 0, 0.5f};
    glm::vec2 Offset{3, -3};
    DATA(Shadow, Color, Offset)
    Shadow() : CanvasElement(Role::Shadow) {}
};

/// Has the Renderer of its object (particles, a sprite) drawn here, among the interface's pictures, instead of by a camera. Its lengths are
/// units of the canvas.
class OnCanvas : public Graphic {
public:
    OnCanvas() { CatchesPointer = false; }
    DATA(OnCanvas)

protected:
    void Created() override;
    void Draw(Batch& batch, const Brush& brush) override;
    Area DrawnArea() const override;

private:
    Ref<Renderer> Drawn_;
};

} // namespace engine
