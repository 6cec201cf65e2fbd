#pragma once

#include "engine/graphics/Camera.h"
#include "engine/ui/Image.h"
#include "foundation/Singletons.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <memory>

namespace QuorBrindlex {

/// Shows the song's background behind the stage, blurred and dimmed as the player likes it. When the song starts it becomes a still
/// picture, so that it costs nothing while somebody plays, and its bright parts are darkened.
class StageBackgroundProcessor : public Component {
private:
    void Created() override;
    void Started() override;
    Task<> MakeStillAsync();

    /// Draws the moving background into a picture.
    Ref<engine::Camera> BackgroundUICamera_;
    Ref<ParallaxEffectBackground> ParallaxBackground_;
    Ref<SceneObject> BlurCanvas_;
    /// What is seen: that picture, the mask of its bright parts, and black over both.
    Ref<engine::Image> Picture_, Mask_, OverlayColor_;
    DATA(StageBackgroundProcessor, BackgroundUICamera_, ParallaxBackground_, BlurCanvas_, Picture_, Mask_, OverlayColor_)
    bool Initialized_ = false;
};

} // namespace QuorBrindlex
