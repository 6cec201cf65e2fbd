#pragma once

#include "chart/IStageComponentResetter.h"
#include "foundation/Singletons.h"

#include <map>
#include <string>
#include <string_view>

namespace QuorBrindlex {

class CameraRendererEffectVariableController;

/// Gives the image effects of the three stage cameras by their names in charts: "main", "background" and "ui".
class StageCameraPostProcessAccesser : public SinglotenComponent<StageCameraPostProcessAccesser>, public IStageComponentResetter {
public:
    CameraRendererEffectVariableController& GetCameraEffect(std::string_view cameraIdentifier) const;
    void Reset() override;

private:
    void Awake() override;
    std::map<std::string, Ref<CameraRendererEffectVariableController>, std::less<>> EffectVariables_;
    DATA(StageCameraPostProcessAccesser)
};

} // namespace QuorBrindlex
