#include "stage/StageCameras.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageCameraFitter)
COMPONENT(StageUIInnerMenu)
COMPONENT(StageCameraFXAASetter)

void StageCameraFitter::AdjustToFullScreen() {
    FittedTo_ = engine::Window::Size();
    const float wide = float(FittedTo_.x) / float(FittedTo_.y) / TargetAspect;
    Object().Get<engine::Camera>()->Viewport = wide < 1 ? glm::vec4(0, (1 - wide) / 2, 1, wide) : glm::vec4((1 - 1 / wide) / 2, 0, 1 / wide, 1);
}

void StageCameraFitter::EnableChartEditorSplitScreenMode(bool enable) {
    IsSplit_ = enable;
    if (!enable) return AdjustToFullScreen();
    FittedTo_ = engine::Window::Size();
    const float width = UpperSplitScreenRatio * TargetAspect * float(FittedTo_.y) / float(FittedTo_.x);
    Object().Get<engine::Camera>()->Viewport = {0, 1 - UpperSplitScreenRatio, width, UpperSplitScreenRatio};
}

void StageCameraFitter::Update() {
    if (engine::Window::Size() != FittedTo_) EnableChartEditorSplitScreenMode(IsSplit_);
}

void StageUIInnerMenu::Arrange() {
    const glm::vec2 canvas = Object().Parent()->MakeRect().Size();
    const float width = std::min(canvas.x, canvas.y * StageCameraFitter::TargetAspect);
    Object().MakeRect().SetSize({width, width / StageCameraFitter::TargetAspect});
}

void StageCameraFXAASetter::Created() {
    Smoothing_.Program = engine::Assets::Get<engine::Shader>("SmoothEdges");
    IsWanted_ = PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseAntiAliasing);
}

} // namespace QuorBrindlex
