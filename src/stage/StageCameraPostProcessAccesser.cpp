/*
 * Looks up the three camera effect controllers once in Awake, hands them out by name and resets
 * them together. GetCameraEffect gives a reference to the camera's own component, so changes made
 * through it act on that camera directly.
 */
#include "stage/StageCameraPostProcessAccesser.h"

#include "core/catalogue/CameraEffectVariables.h"
#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(StageCameraPostProcessAccesser)

void StageCameraPostProcessAccesser::Awake() {
    for (const auto& [identifier, child] : {std::pair{"main", "MainCamera"}, {"background", "BackgroundCamera"}, {"ui", "UICamera"}})
        EffectVariables_.emplace(identifier, Object().FindByPath(child)->Get<CameraRendererEffectVariableController>());
}

CameraRendererEffectVariableController& StageCameraPostProcessAccesser::GetCameraEffect(std::string_view cameraIdentifier) const {
    const auto found = EffectVariables_.find(cameraIdentifier);
    // The match is exact: "Main" with a capital throws.
    if (found == EffectVariables_.end()) throw engine::ArgumentError("camera identifier does not exist: {}", cameraIdentifier);
    return *found->second;
}

void StageCameraPostProcessAccesser::Reset() {
    for (const auto& [identifier, effects] : EffectVariables_) effects->Reset();
}

} // namespace QuorBrindlex
