#pragma once

#include "engine/graphics/Camera.h"
#include "engine/graphics/CameraFilter.h"
#include "engine/ui/Image.h"
#include "foundation/Singletons.h"
#include "ui/visuals/ParallaxEffectBackground.h"

namespace QuorBrindlex {

/// Shows the song's background behind the stage, blurred and dimmed as the player likes it. When the song starts it becomes a still
/// picture, so that a frame paints it once and nothing else of it.
class StageBackgroundProcessor : public Component {
private:
    void Created() override;
    void Started() override;
    Task<> MakeStillAsync();
    Task<> PaintAnewAsync();
    void DrawLive(bool live);

    /// Draws the moving background into a picture.
    Ref<engine::Camera> BackgroundUICamera_;
    Ref<ParallaxEffectBackground> ParallaxBackground_;
    Ref<SceneObject> BlurCanvas_;
    /// Shows that picture.
    Ref<engine::Image> Picture_;
    DATA(StageBackgroundProcessor, BackgroundUICamera_, ParallaxBackground_, BlurCanvas_, Picture_)
    bool Initialized_ = false; // the still picture is made
};

/// On the camera that draws the moving background: lifts its dark areas, the darkest the most, and dims it as the player likes it.
class StageBackgroundShade : public engine::CameraFilter {
private:
    void Created() override;
    const engine::Material& Pass(int) override { return Shading_; }
    /// What the darkest areas are mixed with.
    engine::Color Lift_;
    DATA(StageBackgroundShade, As(Lift_, "Lift"))
    engine::Material Shading_;
};

} // namespace QuorBrindlex
