#include "engine/ui/BlurredBackdrop.h"

#include "engine/graphics/GraphicsDevice.h"
#include "engine/scene/ComponentClass.h"

namespace engine {

COMPONENT(BlurSource)
COMPONENT(BlurredBackdrop)

void BlurredBackdrop::Created() {
    const glm::vec4 steps[] = {{1, 0, 0, 0}, {0, 1, 0, 0}};
    for (std::size_t i = 0; i < Passes_.size(); ++i) {
        Passes_[i].Program = Assets::Get<Shader>("Blur");
        Passes_[i].Values.Set("_Step", steps[i]);
    }
}

void BlurredBackdrop::Draw(Batch& batch, const Brush& brush) {
    const engine::Color color = ShadedColor();
    if (!Source || !Source->IsActive() || color.A <= 0) return;
    const glm::mat4 toClip = batch.ToClip();
    const PixelArea area = batch.Area();
    batch.End();
    Blur(batch, area);
    batch.Begin(toClip, area);

    const glm::vec2 low = Object().GetRect()->LowerLeft(), high = Object().GetRect()->UpperRight();
    const glm::vec2 places[] = {low, {high.x, low.y}, {low.x, high.y}, high};
    const auto [corners, ink] = batch.Add({Blurred_->GetTexture(), Material.get()}, 1);
    for (int i = 0; i < 4; ++i) {
        const glm::vec3 at = brush.Point(places[i]);
        const glm::vec2 seen = (batch.ToPixel(at) - glm::vec2(area.LowerLeft)) / glm::vec2(area.Size);
        corners[i] = {at, PicturePlace(seen), brush.Tint(color, places[i]), ink};
    }
}

/// At a quarter of the size, which nobody can see in a blur: twice halved, then three times in both directions, each wider.
void BlurredBackdrop::Blur(Batch& batch, const PixelArea& area) {
    const glm::ivec2 half = glm::max(area.Size / 2, 1), quarter = glm::max(area.Size / 4, 1);
    if (!Copy_) {
        Copy_ = std::make_shared<RenderPicture>(half);
        Blurred_ = std::make_shared<RenderPicture>(quarter);
        Between_ = std::make_shared<RenderPicture>(quarter);
    }
    Copy_->SetSize(half);
    Blurred_->SetSize(quarter);
    Between_->SetSize(quarter);

    RenderPicture* target = GraphicsDevice::Target();
    GraphicsDevice::CopyTarget(area, *Copy_);
    const auto paint = [&](const RenderPicture& from, RenderPicture& into, const engine::Material* material) {
        GraphicsDevice::DrawInto(&into);
        GraphicsDevice::Clear({0, 0, 0, 0}, {{0, 0}, quarter});
        batch.Begin(glm::mat4(1), {{0, 0}, quarter});
        const auto [corners, ink] = batch.Add({from.GetTexture(), material}, 1);
        const Tint white = ToTint({});
        corners[0] = {{-1, -1, 0}, {0, 0}, white, ink};
        corners[1] = {{1, -1, 0}, {65535, 0}, white, ink};
        corners[2] = {{-1, 1, 0}, {0, 65535}, white, ink};
        corners[3] = {{1, 1, 0}, {65535, 65535}, white, ink};
        batch.End();
    };
    paint(*Copy_, *Blurred_, nullptr);
    for (const float size : {1.f, 1.7f, 2.4f}) {
        for (engine::Material& pass : Passes_) pass.Values.Set("_Size", size * Strength);
        paint(*Blurred_, *Between_, &Passes_[0]);
        paint(*Between_, *Blurred_, &Passes_[1]);
    }
    GraphicsDevice::DrawInto(target);
}

} // namespace engine
