/*
 * Draws all active cameras once a frame and converts between the world, the screen and rays.
 * DrawAll sorts the cameras and calls Draw on them, which lets DrawRenderers fill the target
 * directly or, when filters are needed, a lent picture that then goes through their passes. The
 * conversions and the drawing share the camera's area, axes and angle, so a change to one of them
 * must be made in the others too.
 */
#include "engine/graphics/Camera.h"

#include "engine/base/Log.h"
#include "engine/graphics/CameraFilter.h"
#include "engine/graphics/GraphicsDevice.h"
#include "engine/graphics/LentPicture.h"
#include "engine/graphics/Projection.h"
#include "engine/graphics/Renderer.h"
#include "engine/graphics/Veil.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"

#include <algorithm>

namespace engine {

COMPONENT(Camera)

namespace {

std::vector<Camera*>& Active() {
    static std::vector<Camera*>& cameras = *new std::vector<Camera*>;
    return cameras;
}

} // namespace

void Camera::ActiveChanged(bool active) {
    if (active) Active().push_back(this);
    else std::erase(Active(), this);
}

// --- Where things are ----------------------------------------------------------------------------------------------------------

static PixelArea AreaOf(const glm::vec4& part, const glm::vec2& targetSize) {
    // Rounding both edges, not the size, lets neighbours meet without a gap. In a width of 101,
    // parts from 0 to 0.3 and from 0.3 to 1 become pixels 0 to 30 and 30 to 101.
    const glm::ivec2 from = glm::round(glm::vec2(part.x, part.y) * targetSize);
    const glm::ivec2 to = glm::round(glm::vec2(part.x + part.z, part.y + part.w) * targetSize);
    // At least one pixel each way, so that the aspect can be divided by the height.
    return {from, glm::max(to - from, 1)};
}

PixelArea Camera::Area() const { return AreaOf(Viewport, Target ? Target->Size() : Window::Size()); }

glm::mat4 Camera::ToClip() const {
    const glm::mat4x3 world = Object().ToWorld();
    // Normalizing takes the object's scale out of the view. What is left is a pure turn if the
    // axes stand at right angles, and only then is its transpose also its inverse.
    const glm::mat3 turn(glm::normalize(world[0]), glm::normalize(world[1]), glm::normalize(world[2]));
    const glm::mat3 back = glm::transpose(turn);
    glm::mat4 view(back);
    view[3] = glm::vec4(back * -world[3], 1);

    const glm::vec2 size = Area().Size;
    const float aspect = size.x / size.y;
    if (VerticalDegrees > 0) return Projection::Perspective(VerticalDegrees, aspect) * view;
    // A height of 10 with an aspect of 2 shows 10 units to each side and 5 up and down.
    const glm::vec2 half = glm::vec2(aspect, 1) * Height * 0.5f;
    return Projection::Flat(-half, half) * view;
}

glm::vec2 Camera::ToScreen(const glm::vec3& worldPoint) const {
    const PixelArea area = Area();
    const glm::vec4 clip = ToClip() * glm::vec4(worldPoint, 1);
    // From -1..1 to 0..1, then to pixels: in an area that starts at 100 and is 800 wide, a clip x
    // of 0 lands on 500.
    return glm::vec2(area.LowerLeft) + (glm::vec2(clip) / clip.w + 1.f) * 0.5f * glm::vec2(area.Size);
}

glm::vec2 Camera::ToViewport(const glm::vec2& screenPoint) const {
    const PixelArea area = Area();
    return (screenPoint - glm::vec2(area.LowerLeft)) / glm::vec2(area.Size);
}

Ray Camera::ToRay(const glm::vec2& screenPoint) const {
    const glm::vec2 size = Area().Size, place = ToViewport(screenPoint) * 2.f - 1.f;
    const glm::mat4x3 world = Object().ToWorld();
    const glm::vec3 right = glm::normalize(world[0]), up = glm::normalize(world[1]), ahead = glm::normalize(world[2]);
    // The factor turns degrees into half the angle in radians: 60 degrees give the tangent of 30,
    // about 0.577 at distance 1.
    const float halfHeight = VerticalDegrees > 0 ? std::tan(VerticalDegrees * 0.0087266463f) : Height * 0.5f;
    const glm::vec3 across = right * place.x * halfHeight * (size.x / size.y) + up * place.y * halfHeight;
    // With perspective all rays start at the camera and fan out. Without it they run parallel and
    // start beside one another.
    if (VerticalDegrees > 0) return {world[3], glm::normalize(ahead + across)};
    return {world[3] + across, ahead};
}

// --- Drawing -------------------------------------------------------------------------------------------------------------------

void Camera::DrawAll() {
    GraphicsDevice::BeginFrame(Window::Size());
    // Must come before the sort, which settles equal draw orders by the tree index.
    ObjectLoop::NumberTree();
    // Pictures first: others may show them in the same frame.
    std::ranges::sort(Active(), [](const Camera* a, const Camera* b) {
        if (!a->Target != !b->Target) return bool(a->Target);
        return a->DrawOrder != b->DrawOrder ? a->DrawOrder < b->DrawOrder : a->Object().TreeIndex() < b->Object().TreeIndex();
    });
    const auto draw = [](const Camera* camera) { Guarded([&] { return camera->Describe(); }, [&] { camera->Draw(); }); };
    // Splits the sorted list: cameras with a picture stand before this place, those for the screen
    // from it on. Both loops walk the list itself, so no camera may be switched on or off while
    // they draw.
    const auto onScreen = std::ranges::find_if(Active(), [](const Camera* camera) { return !camera->Target; });
    std::for_each(Active().begin(), onScreen, draw);
    Veil::BeginFrame();
    // Only the cameras for the screen are drawn again, over a freshly cleared screen; the pictures
    // keep what they got above.
    do {
        GraphicsDevice::Clear({0, 0, 0, 1}, {{0, 0}, GraphicsDevice::ScreenSize()});
        std::for_each(onScreen, Active().end(), draw);
    } while (Veil::WasExpectedInVain());
    GraphicsDevice::EndFrame();
}

void Camera::Draw() const {
    struct Step {
        CameraFilter* Filter;
        int Index;
    };
    // Room for forty passes of all filters together; further ones are left out. They run in the
    // order of the components.
    std::array<Step, 40> steps;
    std::size_t count = 0;
    for (const auto& component : Object().Components()) {
        auto* filter = component->IsActive() ? dynamic_cast<CameraFilter*>(component.get()) : nullptr;
        if (!filter || !filter->IsNeeded()) continue;
        for (int i = 0; i < filter->PassCount() && count < steps.size(); ++i) steps[count++] = {filter, i};
    }

    const PixelArea area = AreaOf(DrawnPart(), Target ? Target->Size() : GraphicsDevice::ScreenSize());
    const Color below = Background.value_or(Color{0, 0, 0, 0});
    // Without a background the screen is not cleared, so that earlier cameras stay visible. A
    // picture is cleared in any case, or it would keep the last frame.
    const auto intoTarget = [&] {
        GraphicsDevice::DrawInto(Target.get());
        if (Background || Target) GraphicsDevice::Clear(below, area);
    };
    if (count == 0) {
        intoTarget();
        return DrawRenderers(area);
    }

    // For the filters the camera draws into a picture just as large as its area, so everything
    // there starts at 0, 0 and not at the area's corner.
    LentPicture from(area.Size);
    GraphicsDevice::DrawInto(&*from);
    GraphicsDevice::Clear(below, {{0, 0}, area.Size});
    DrawRenderers({{0, 0}, area.Size});
    for (std::size_t i = 0; i < count; ++i) {
        const Material& material = steps[i].Filter->Pass(steps[i].Index);
        const Paint paint{from->GetTexture(), &material};
        // The last pass paints straight into the target over the full area; its scale is not asked
        // for.
        if (i + 1 == count) {
            intoTarget();
            PaintArea(area, paint);
            break;
        }
        const glm::ivec2 size = glm::max(glm::ivec2(glm::vec2(area.Size) * steps[i].Filter->PassScale(steps[i].Index)), 1);
        LentPicture to(size);
        GraphicsDevice::DrawInto(&*to);
        GraphicsDevice::Clear({0, 0, 0, 0}, {{0, 0}, size});
        PaintArea({{0, 0}, size}, paint);
        // The assignment swaps, so the picture just read goes back to the kept ones when `to` ends
        // here, and a later pass can borrow it again.
        from = std::move(to);
    }
}

void Camera::DrawRenderers(const PixelArea& area) const {
    Batch& batch = GraphicsDevice::Batch();
    glm::mat4 toDrawnPart(1);
    if (Spills) {
        // Shrinks and moves the view so that it fills only the viewport's part of the whole
        // target. For the right half, 0.5, 0, 0.5, 1, the scale across is 0.5 and the shift 0.5:
        // -1 lands on 0, and 1 stays 1.
        toDrawnPart[0][0] = Viewport.z, toDrawnPart[1][1] = Viewport.w;
        toDrawnPart[3] = {2 * Viewport.x + Viewport.z - 1, 2 * Viewport.y + Viewport.w - 1, 0, 1};
    }
    batch.Begin(toDrawnPart * ToClip(), area);
    constexpr std::size_t atOnce = 8;
    const auto all = Renderer::All();
    // Both searches halve their way through the list, so it must be sorted by layer. LastLayer
    // itself is still drawn.
    const auto first = std::ranges::lower_bound(all, FirstLayer, {}, &Renderer::Layer);
    const auto last = std::ranges::upper_bound(first, all.end(), LastLayer, {}, &Renderer::Layer);
    for (std::span left(first, last); !left.empty();) {
        const auto next = left.first(std::min(atOnce, left.size()));
        left = left.subspan(next.size());
        // First the places of all: the processor goes on with one while another waits for its memory or its numbers.
        for (const Renderer* renderer : next) renderer->Object().ToWorld();
        for (Renderer* renderer : next) Guarded([&] { return renderer->Describe(); }, [&] { renderer->Draw(batch, *this); });
    }
    batch.End();
}

} // namespace engine
