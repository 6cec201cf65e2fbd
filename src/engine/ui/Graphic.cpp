/*
 * Works out the tints of graphics from their own colour, the alpha of the groups above, a gradient
 * or a shadow, and lets a Renderer be drawn as a graphic. A brush becomes a shadow by changing
 * itself, and nothing here changes it back.
 */
#include "engine/ui/Graphic.h"

#include "engine/graphics/Renderer.h"
#include "engine/scene/ComponentClass.h"

#include <cmath>

namespace engine {

void Brush::BecomeShadow(const Shadow& shadow) {
    // Point still uses the old origin here, so the offset turns and scales with the object.
    ToWorld_[3] = Point(shadow.Offset);
    Shadow_ = &shadow;
    Gradient_ = nullptr;
}

Color Brush::Blend(const Color& color) const {
    const Color& base = Shadow_ ? Shadow_->Color : color;
    // A shadow takes the graphic's alpha but not its colour: 0.5 of its own, 0.8 of the graphic
    // and 0.5 of the groups give 0.2.
    return base.WithAlpha((Shadow_ ? base.A : 1) * color.A * Alpha_);
}

Tint Brush::Tint(const Color& color, const glm::vec2& own) const {
    if (!Gradient_) return Tint(color);
    const float angle = Gradient_->Degrees * 0.017453292f;
    const glm::vec2 towards(std::cos(angle), std::sin(angle)), place = (own - Low_) / glm::max(Size_, 1e-6f) - 0.5f;
    // Dividing by the sum lets the corners reach 0 and 1 at a slant too: at 45 degrees the upper
    // right one gives 0.707 / 1.414 + 0.5 = 1.
    const float part = glm::dot(place, towards) / (std::abs(towards.x) + std::abs(towards.y)) + 0.5f;
    return ToTint(Blend(color * Color::Mix(Gradient_->Color1, Gradient_->Color2, glm::clamp(part, 0.f, 1.f))));
}

Graphic::Area Graphic::DrawnArea() const { return {Object().GetRect()->LowerLeft(), Object().GetRect()->UpperRight()}; }

// --- OnCanvas ----------------------------------------------------------------------------------------------------------------------

void OnCanvas::Created() {
    Drawn_ = Object().Get<Renderer>();
    if (!Drawn_) throw MissingReferenceError("{} has nothing to draw on a canvas", Object().Path());
    Drawn_->SetLayer(-1); // which no camera shows
}

void OnCanvas::Draw(Batch& batch, const Brush& brush) {
    if (!Drawn_ || !Drawn_->IsActive()) return;
    const engine::Color own = Drawn_->Color;
    // Lent to the renderer for this one draw and put back below; otherwise shade and alpha would
    // multiply again with each call.
    Drawn_->Color = (own * ShadedColor()).WithAlpha(own.A * ShadedColor().A * brush.Alpha());
    Drawn_->Draw(batch, brush.Camera());
    Drawn_->Color = own;
}

/// Nobody knows how far particles fly.
Graphic::Area OnCanvas::DrawnArea() const { return {glm::vec2(-1e6f), glm::vec2(1e6f)}; }

DATA_READER(Graphic)
COMPONENT(OnCanvas)
COMPONENT(Gradient)
COMPONENT(Shadow)

} // namespace engine
