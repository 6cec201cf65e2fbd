#include "engine/ui/BlurredBackdrop.h"

#include "engine/graphics/GraphicsDevice.h"
#include "engine/graphics/LentPicture.h"
#include "engine/scene/ComponentClass.h"

namespace engine {

COMPONENT(BlurSource)
COMPONENT(BlurredBackdrop)

void BlurredBackdrop::Draw(Batch& batch, const Brush& brush) {
    const engine::Color color = ShadedColor();
    if (!Source || !Source->IsActive() || color.A <= 0) return;
    const glm::mat4 toClip = batch.ToClip();
    const PixelArea area = batch.Area();
    const auto clip = batch.Clip();
    RenderPicture* target = GraphicsDevice::Target();
    batch.End(); // only now all that lies below is there

    constexpr float strongest = 0.025f; // of the height
    Blur_.SetSpread(Strength * strongest);
    LentPicture blurred(glm::max(area.Size / 2, 1)); // the first halving
    GraphicsDevice::CopyTarget(area, *blurred);
    for (int i = Blur_.PassScale(0) < 1 ? 1 : 0; i + 1 < Blur_.PassCount(); ++i) {
        LentPicture next(glm::max(glm::ivec2(glm::vec2(area.Size) * std::min(Blur_.PassScale(i), 0.5f)), 1));
        const PixelArea whole{{0, 0}, next->Size()};
        GraphicsDevice::DrawInto(&*next);
        GraphicsDevice::Clear({0, 0, 0, 0}, whole);
        PaintArea(whole, {blurred->GetTexture(), &Blur_.Pass(i)});
        blurred = std::move(next);
    }

    GraphicsDevice::DrawInto(target);
    batch.Begin(toClip, area);
    batch.SetClip(clip);
    const glm::vec2 low = Object().GetRect()->LowerLeft(), high = Object().GetRect()->UpperRight();
    const glm::vec2 places[] = {low, {high.x, low.y}, {low.x, high.y}, high};
    const auto [corners, ink] = batch.Add({blurred->GetTexture(), &Blur_.Pass(Blur_.PassCount() - 1)}, 1);
    for (int i = 0; i < 4; ++i) {
        const glm::vec3 at = brush.Point(places[i]);
        const glm::vec2 seen = (batch.ToPixel(at) - glm::vec2(area.LowerLeft)) / glm::vec2(area.Size);
        corners[i] = {at, PicturePlace(seen), brush.Tint(color, places[i]), ink};
    }
    batch.Begin(toClip, area); // before the picture is lent again
    batch.SetClip(clip);
}

} // namespace engine
