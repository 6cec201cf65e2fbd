#pragma once

#include "core/catalogue/CameraEffectVariables.h"
#include "engine/task/Routine.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

#include <memory>

namespace QuorBrindlex {

/// The first thing a player sees: two cards, behind which everything that the game needs comes up.
class PreloadMenu : public Component {
private:
    Task<> Run() override;
    void ShowCard(const std::shared_ptr<engine::Picture>& icon, const char* text);
    engine::Routine Fade(bool in);

    Ref<engine::PanelGroup> Group_;
    Ref<engine::Image> Icon_;
    Ref<engine::Label> Text_;
    Ref<CameraRendererEffectVariableController> EffectVariables_;
    std::shared_ptr<engine::Picture> StudioIcon_, HeadphoneIcon_;
    DATA(PreloadMenu, Group_, Icon_, Text_, EffectVariables_, StudioIcon_, HeadphoneIcon_)
};

} // namespace QuorBrindlex
