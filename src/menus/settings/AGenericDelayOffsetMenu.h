#pragma once

#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// What both calibrations of the delay offset share. It says how much earlier than its picture the music is played, because sound takes
/// time until it is heard.
class AGenericDelayOffsetMenu : public Component {
public:
    static constexpr float LargeDelayOffsetThresholdInSec = 0.08f, ReallyLargeDelayOffsetThresholdInSec = 0.12f;

protected:
    void Created() override { Object().SetActive(false); }

    /// The clicks have to be heard, also by those who play without hit sounds. Nothing is stored.
    static void MakeClickAudible();
    static void RestoreHitSoundVolume();

    Task<> PlayDisplayMenuAnimationAsync() { return PlayDisplayMenuAnimation(true, 0.5f); }
    Task<> PlayHideMenuAnimationAsync() { return PlayDisplayMenuAnimation(false, 0.5f); }
    /// Hit sounds can't be played ahead: with a large offset they come too late to be of any help.
    static Task<> Ask_User_To_Turn_Off_SFX_If_Delay_Offset_Is_Too_Large_Async(float delayOffsetInSec);

    Ref<engine::PanelGroup> CanvasGroup_;
    DATA(AGenericDelayOffsetMenu, CanvasGroup_)

private:
    Task<> PlayDisplayMenuAnimation(bool display, float DisplayAnimationDuraiton);
};

} // namespace QuorBrindlex
