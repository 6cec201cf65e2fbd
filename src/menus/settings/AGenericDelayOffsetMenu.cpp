/*
 * Gives the calibration menus of the delay offset their common steps: making the clicks audible,
 * going back to the player's own volume, offering to mute the hit sounds, and fading the panel.
 * The stored volume is never touched by the first two, so it serves as the memory of what to
 * return to.
 */
#include "menus/settings/AGenericDelayOffsetMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "ui/Appearance.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

DATA_READER(AGenericDelayOffsetMenu)

/// Steps down leave a rest that nobody hears, and that the setting shows as nothing.
static bool HasNoHitSounds() { return AudioManager::GetChannelVolumeForSetting(AudioChannel::StageHitFX) < 0.005f; }

void AGenericDelayOffsetMenu::MakeClickAudible() {
    // A setting below 0.005 is replaced by 0.7, while one of 0.3 is used as it is.
    AudioManager::Instance->SetChannelVolume(
        AudioChannel::StageHitFX, HasNoHitSounds() ? 0.7f : AudioManager::GetChannelVolumeForSetting(AudioChannel::StageHitFX), false);
}

void AGenericDelayOffsetMenu::RestoreHitSoundVolume() {
    AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, AudioManager::GetChannelVolumeForSetting(AudioChannel::StageHitFX),
                                             false);
}

Task<> AGenericDelayOffsetMenu::Ask_User_To_Turn_Off_SFX_If_Delay_Offset_Is_Too_Large_Async(float delayOffsetInSec) {
    // Reads the setting and not the channel, so a volume raised for the clicks doesn't count. An
    // offset of 0.1 gets the milder question, 0.12 already the stronger one, 0.05 none.
    if (delayOffsetInSec < LargeDelayOffsetThresholdInSec || HasNoHitSounds()) co_return;
    const bool isReallyLarge = delayOffsetInSec >= ReallyLargeDelayOffsetThresholdInSec;
    const std::string question = TextManager::GetParsedTextByKey(isReallyLarge ? "DelayOffsetMenu_ReallyLarge_DelayOffset_Hint"
                                                                               : "DelayOffsetMenu_Large_DelayOffset_Hint");
    if (co_await DoubleChoiceMenu::GetDecisionAsync(question) == DoubleChoiceMenu::Decision::Yes)
        AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, 0, true);
}

Task<> AGenericDelayOffsetMenu::PlayDisplayMenuAnimation(bool display, float DisplayAnimationDuraiton) {
    co_await Appearance::PlayAsync(&Object(), display, DisplayAnimationDuraiton, [this](float shown) { CanvasGroup_->Alpha = shown; });
}

} // namespace QuorBrindlex
