/*
 * Draws a rectangle that shows, blurred, what was drawn below it. Draw ends the batch so that the
 * target is complete, then takes the picture that Veil holds or copies the target. All blur passes
 * but the last go through lent pictures; the last one is drawn into the target itself, as a tinted
 * quad in the batch.
 */
#include "engine/ui/BlurredBackdrop.h"

#include "engine/graphics/GraphicsDevice.h"
#include "engine/graphics/Veil.h"
#include "engine/scene/ComponentClass.h"

namespace engine {

COMPONENT(BlurSource)
COMPONENT(BlurredBackdrop)

/// Nothing that was drawn before it can be seen beside or through it.
bool BlurredBackdrop::HidesAll(const Batch& batch, const Brush& brush) const {
    const PixelArea screen{{0, 0}, GraphicsDevice::ScreenSize()};
    if (GraphicsDevice::Target() || batch.Clip() || batch.Area() != screen || !brush.IsEven()) return false;
    const glm::mat4x3& world = brush.ToWorld();
    // With a turned rectangle, two corners would not tell which pixels it covers.
    if (ShadedColor().A * brush.Alpha() < 1 || world[0].y != 0 || world[1].x != 0) return false;
    const glm::vec2 low = batch.ToPixel(brush.Point(Object().GetRect()->LowerLeft()));
    const glm::vec2 high = batch.ToPixel(brush.Point(Object().GetRect()->UpperRight()));
    constexpr float half = 0.49f; // the middle of each pixel counts
    // A rectangle that begins at 0.4 still covers the middle of the first pixel, at 0.5.
    return low.x < half && low.y < half && high.x > float(screen.Size.x) - half && high.y > float(screen.Size.y) - half;
}

void BlurredBackdrop::Draw(Batch& batch, const Brush& brush) {
    const engine::Color color = ShadedColor();
    if (!Source || !Source->IsActive() || color.A <= 0) return;
    const glm::mat4 toClip = batch.ToClip();
    const auto clip = batch.Clip();
    RenderPicture* target = GraphicsDevice::Target();
    batch.End(); // only now all that lies below is there

    constexpr float strongest = 0.025f; // of the height
    Blur_.SetSpread(Strength * strongest);
    const int halvings = std::max(Blur_.PassCount() - 3, 0);
    const bool isSmall = !target && Veil::IsExpected(); // what lies below, and so halved already
    // HidesAll is asked before TakeBelow, so the picture is taken only if this rectangle covers
    // the whole screen.
    auto below = halvings >= Veil::Halvings && HidesAll(batch, brush) ? Veil::TakeBelow() : std::nullopt;
    const PixelArea area = below ? PixelArea{{0, 0}, GraphicsDevice::ScreenSize()} : batch.Area();
    // The sizes of the passes are reckoned from the full size, even where the target is a halved
    // one.
    const glm::ivec2 whole = isSmall && !below ? area.Size << Veil::Halvings : area.Size;
    LentPicture blurred = below ? std::move(*below) : LentPicture(isSmall ? area.Size : glm::max(area.Size / 2, 1));
    if (!below) GraphicsDevice::CopyTarget(area, *blurred);
    // Passes whose shrinking the copy has already done are left out. With 6 passes and an ordinary
    // copy, 1 to 4 run here and 5 is left for the quad; with 3 passes, 0 and 1 run here.
    for (int pass = std::min(halvings, isSmall ? Veil::Halvings : 1); pass + 1 < Blur_.PassCount(); ++pass) {
        LentPicture next(glm::max(glm::ivec2(glm::vec2(whole) * std::min(Blur_.PassScale(pass), 0.5f)), 1));
        const PixelArea all{{0, 0}, next->Size()};
        GraphicsDevice::DrawInto(&*next);
        GraphicsDevice::Clear({0, 0, 0, 0}, all);
        PaintArea(all, {blurred->GetTexture(), &Blur_.Pass(pass)});
        blurred = std::move(next);
    }

    // The passes have changed the target, so it is set back before the batch begins again with its
    // old matrix and clip.
    GraphicsDevice::DrawInto(target);
    batch.Begin(toClip, area);
    batch.SetClip(clip);
    const glm::vec2 low = Object().GetRect()->LowerLeft(), high = Object().GetRect()->UpperRight();
    const glm::vec2 places[] = {low, {high.x, low.y}, {low.x, high.y}, high};
    const auto [corners, ink] = batch.Add({blurred->GetTexture(), &Blur_.Pass(Blur_.PassCount() - 1)}, 1);
    for (int i = 0; i < 4; ++i) {
        const glm::vec3 at = brush.Point(places[i]);
        // From 0 to 1 across the drawn area, so each corner shows what lies right behind it.
        const glm::vec2 seen = (batch.ToPixel(at) - glm::vec2(area.LowerLeft)) / glm::vec2(area.Size);
        corners[i] = {at, PicturePlace(seen), brush.Tint(color, places[i]), ink};
    }
    batch.Begin(toClip, area); // before the picture is lent again
    batch.SetClip(clip);
}

} // namespace engine
