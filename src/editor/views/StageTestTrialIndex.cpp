/*
 * Labels a trail with the name of its position and keeps the label beside that trail's hit box.
 * Text and tint are set once in `Created`; place and visibility are set anew in each `Update`.
 */
#include "editor/views/StageTestTrialIndex.h"

#include "editor/core/ChartEditorScreenRefreshHelper.h"
#include "engine/graphics/Camera.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "stage/MobileInputPositionCalculator.h"
#include "stage/StagePauseMenu.h"
#include "stage/StageTrailsManager.h"

namespace QuorBrindlex {

COMPONENT(StageTestTrialIndex)

void StageTestTrialIndex::Created() {
    TrailIndexText_->SetText(engine::NameOf(Position));
    Sign_->Color =
        ColorExtensions::ChangeSingleComponent(ChartEditorColorSchemeHelper::GetTrailIndicatorColor(Position), 0.4f, ColorComponent::A);
}

void StageTestTrialIndex::Update() {
    Sign_->Object().SetActive(!StagePauseMenu::Instance->IsOpen());
    constexpr float inwards = 2.5f; // beside the bar
    const SceneObject& hitBox = *StageTrailsManager::HitBox[std::size_t(Position)];
    // The trail lies in the stage's world and the label on a canvas, so the place goes through
    // screen pixels from one to the other.
    const glm::vec2 onScreen = MobileInputPositionCalculator::MainCam->ToScreen(hitBox.PointToWorld({0, 0, inwards}));
    Object().SetWorldPosition({Object().FindAbove<engine::Canvas>()->FromScreen(onScreen), 0});
}

} // namespace QuorBrindlex
