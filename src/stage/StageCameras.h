#pragma once

#include "engine/graphics/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// What the chart editor divides the screen with.
class IChartEditorSplitScreenModeController {
public:
    virtual ~IChartEditorSplitScreenModeController() = default;
    virtual void EnableChartEditorSplitScreenMode(bool enable) = 0;
};

/// Keeps the stage in a frame of 16:9, in the middle of the screen, or above the chart editor.
class StageCameraFitter : public Component, public IChartEditorSplitScreenModeController {
public:
    static constexpr float TargetAspect = 1.7777778f;
    /// The part of the screen's height that the stage keeps above the editor.
    static constexpr float UpperSplitScreenRatio = 0.4f;

    void AdjustToFullScreen();
    void EnableChartEditorSplitScreenMode(bool enable) override;

private:
    void Created() override { AdjustToFullScreen(); }
    void Update() override;
    glm::ivec2 FittedTo_{0};
    bool IsSplit_ = false;
    DATA(StageCameraFitter)
};

/// The part of its canvas that is 16:9, for all that belongs to the stage. It shrinks with the stage when that makes room for the editor.
class StageUIInnerMenu : public Component, public engine::ILayout, public IChartEditorSplitScreenModeController {
public:
    void Arrange() override;
    void EnableChartEditorSplitScreenMode(bool enable) override;

private:
    bool IsSplit_ = false;
    DATA(StageUIInnerMenu)
};

/// Covers what lies on one side of that part: nothing on screens of 16:9, nor beside the editor.
class StageBackgroundOverlayController : public Component, public engine::ILayout, public IChartEditorSplitScreenModeController {
public:
    enum class Position { Top, Bottom, Right, Left };
    void Arrange() override;
    void EnableChartEditorSplitScreenMode(bool enable) override { Object().Get<engine::Image>()->SetOn(!enable); }

private:
    Position position_ = Position::Top;
    DATA(StageBackgroundOverlayController, As(position_, "position"))
};
NAMES(StageBackgroundOverlayController::Position, Top, Bottom, Right, Left)

/// Smooths the edges of what the stage's camera shows, if the player wants it. Only the trails' pictures reach their edges, so they are
/// painted with soft ones: a filter over the whole picture would cost as much as all else on the stage, and smear the letters.
class StageCameraFXAASetter : public Component {
private:
    void Started() override;
    DATA(StageCameraFXAASetter)
};

} // namespace QuorBrindlex
