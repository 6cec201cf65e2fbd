/*
 * Fits the stage's camera, its UI and the covers at the edges to one 16:9 area, and takes the
 * smoothing material off the stage's pictures if the player doesn't want it. Camera and UI work
 * out the area separately, one as a share of the window and the other in canvas units, so both
 * have to use the same ratio constants to stay aligned. In split mode both shrink into the upper
 * left corner.
 */
#include "stage/StageCameras.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageCameraFitter)
COMPONENT(StageUIInnerMenu)
COMPONENT(StageBackgroundOverlayController)
COMPONENT(StageCameraFXAASetter)

void StageCameraFitter::AdjustToFullScreen() {
    FittedTo_ = engine::Window::Size();
    const float wide = float(FittedTo_.x) / float(FittedTo_.y) / TargetAspect;
    const auto camera = Object().Get<engine::Camera>();
    camera->Spills = wide < 1; // lights and near trails reach beyond its top and bottom, but nothing beyond its sides
    // A window of 1920 by 1200 gives wide = 0.9 and the viewport (0, 0.05, 1, 0.9); 2560 by 1080
    // gives 1.33 and (0.125, 0, 0.75, 1).
    camera->Viewport = wide < 1 ? glm::vec4(0, (1 - wide) / 2, 1, wide) : glm::vec4((1 - 1 / wide) / 2, 0, 1 / wide, 1);
}

void StageCameraFitter::EnableChartEditorSplitScreenMode(bool enable) {
    IsSplit_ = enable;
    if (!enable) return AdjustToFullScreen();
    FittedTo_ = engine::Window::Size();
    // At 1920 by 1080 the width is 0.4 * 16/9 * 1080/1920 = 0.4; a wider window makes it a smaller
    // share.
    const float width = UpperSplitScreenRatio * TargetAspect * float(FittedTo_.y) / float(FittedTo_.x);
    const auto camera = Object().Get<engine::Camera>();
    camera->Spills = false; // into the editor
    camera->Viewport = {0, 1 - UpperSplitScreenRatio, width, UpperSplitScreenRatio};
}

void StageCameraFitter::Update() {
    // Going through the split switch refits the camera in whichever mode is on.
    if (engine::Window::Size() != FittedTo_) EnableChartEditorSplitScreenMode(IsSplit_);
}

static glm::vec2 InnerSize(const glm::vec2& canvas) {
    const float width = std::min(canvas.x, canvas.y * StageCameraFitter::TargetAspect);
    return {width, width / StageCameraFitter::TargetAspect};
}

void StageUIInnerMenu::Arrange() {
    const glm::vec2 canvas = Object().Parent()->MakeRect().Size(), inner = InnerSize(canvas);
    const float scale = IsSplit_ ? StageCameraFitter::UpperSplitScreenRatio * canvas.y / inner.y : 1;
    engine::Rect& rect = Object().MakeRect();
    rect.SetSize(inner);
    // On a canvas of 1920 by 1080 the scale is 0.4 and the offset (-576, 324), which takes the
    // centre left and up until the corners meet.
    rect.SetAnchoredPosition(IsSplit_ ? (inner * scale - canvas) * glm::vec2(0.5f, -0.5f) : glm::vec2(0)); // the upper left corner
    Object().SetScale(glm::vec3(scale));
}

void StageUIInnerMenu::EnableChartEditorSplitScreenMode(bool enable) {
    IsSplit_ = enable;
    engine::Layouts::Ask(Object());
}

void StageBackgroundOverlayController::Arrange() {
    const glm::vec2 canvas = Object().Parent()->MakeRect().Size(), margin = (canvas - InnerSize(canvas)) / 2.f;
    const bool isAcross = position_ == Position::Top || position_ == Position::Bottom;
    Object().MakeRect().SetSizeDelta(isAcross ? glm::vec2(0, margin.y) : glm::vec2(margin.x, 0)); // along the other side it is stretched
}

void StageCameraFXAASetter::Started() {
    if (PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseAntiAliasing)) return;
    for (const auto& picture : StageTrailsManager::Stage->FindAll<engine::SpriteRenderer>(engine::Search::InactiveToo))
        picture->Material = nullptr;
}

} // namespace QuorBrindlex
