#pragma once

#include "engine/graphics/Batch.h"
#include "engine/graphics/RenderPicture.h"
#include "engine/object/SceneObject.h"

#include <array>
#include <memory>
#include <optional>
#include <vector>

namespace engine {

class CameraFilter;

struct Ray {
    glm::vec3 Origin, Direction; // of length 1
};

/// Shows the renderers of its layers, seen from its object along z, in a part of the window or in a picture. Filters on its object then
/// change what it has drawn. Points on the screen are pixels of the window, from its lower left.
class Camera : public Component {
public:
    /// The lower left corner and the size, as parts of the window.
    glm::vec4 Viewport{0, 0, 1, 1};
    /// What reaches beyond that part is seen too.
    bool Spills = false;
    /// Cameras with higher numbers draw over the others.
    int DrawOrder = 0;
    /// What lies below its own drawing. None: what other cameras have drawn there.
    std::optional<Color> Background;
    int FirstLayer = 0, LastLayer = 1'000'000;

    /// The angle of view; 0: no perspective, and `Height` units fit in.
    float VerticalDegrees = 60, Height = 10;
    DATA(Camera, Viewport, Spills, DrawOrder, Background, FirstLayer, LastLayer, VerticalDegrees, Height)

    /// Draws there instead of into the window; the viewport then counts in the picture.
    std::shared_ptr<RenderPicture> Target;

    /// Its part of the target, in pixels.
    PixelArea Area() const;
    /// From the world to -1..1 across that part.
    glm::mat4 ToClip() const;

    glm::vec2 ToScreen(const glm::vec3& worldPoint) const;
    /// From 0 to 1 across its own part of the window; outside of it beyond that.
    glm::vec2 ToViewport(const glm::vec2& screenPoint) const;
    Ray ToRay(const glm::vec2& screenPoint) const;

    /// The part that it draws in, as `Viewport` counts.
    glm::vec4 DrawnPart() const { return Spills ? glm::vec4(0, 0, 1, 1) : Viewport; }

    /// The frame loop's part: all active ones.
    static void DrawAll();

private:
    void ActiveChanged(bool active) final;
    void Draw() const;
    void DrawRenderers(const PixelArea& area) const;
};

} // namespace engine
