#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/DropDown.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"

namespace QuorBrindlex {

/// Once the main story has ended: its ending again, and the song of its credits.
class PlayerSettingCoreMemoryPlaybackManager : public GenericPlayerSettingManager {
private:
    void AssignFunctionality() override;
    static Task<> PlayEndingAsync();
    static Task<> PlayCreditsAsync(std::string difficulty);

    Ref<engine::Button> EnterTolStoryButton_, EnterCreditButton_;
    Ref<engine::DropDown> CreditDifficultyDropDown_;
    DATA(PlayerSettingCoreMemoryPlaybackManager, EnterTolStoryButton_, EnterCreditButton_, CreditDifficultyDropDown_)
};

} // namespace QuorBrindlex
