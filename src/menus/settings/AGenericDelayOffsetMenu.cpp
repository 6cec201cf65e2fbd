#include "menus/settings/AGenericDelayOffsetMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "engine/task/Routine.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

DATA_READER(AGenericDelayOffsetMenu)

void AGenericDelayOffsetMenu::MakeClickAudible() {
    const float saved = AudioManager::GetChannelVolumeForSetting(AudioChannel::StageHitFX);
    AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, saved == 0 ? 0.7f : saved, false);
}

void AGenericDelayOffsetMenu::RestoreHitSoundVolume() {
    AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, AudioManager::GetChannelVolumeForSetting(AudioChannel::StageHitFX),
                                             false);
}

Task<> AGenericDelayOffsetMenu::Ask_User_To_Turn_Off_SFX_If_Delay_Offset_Is_Too_Large_Async(float delayOffsetInSec) {
    if (delayOffsetInSec < LargeDelayOffsetThresholdInSec || AudioManager::GetChannelVolumeForSetting(AudioChannel::StageHitFX) == 0)
        co_return;
    const bool isReallyLarge = delayOffsetInSec >= ReallyLargeDelayOffsetThresholdInSec;
    const std::string question = TextManager::GetParsedTextByKey(isReallyLarge ? "DelayOffsetMenu_ReallyLarge_DelayOffset_Hint"
                                                                               : "DelayOffsetMenu_Large_DelayOffset_Hint");
    if (co_await DoubleChoiceMenu::GetDecisionAsync(question) == DoubleChoiceMenu::Decision::Yes)
        AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, 0, true);
}

Task<> AGenericDelayOffsetMenu::PlayDisplayMenuAnimation(bool display, float DisplayAnimationDuraiton) {
    Object().SetActive(true);
    CanvasGroup_->Interactable = false;
    co_await engine::Animate(
        this, DisplayAnimationDuraiton, [=, this](float progress) { CanvasGroup_->Alpha = display ? progress : 1 - progress; },
        engine::StepClock::Unscaled);
    CanvasGroup_->Interactable = display;
    Object().SetActive(display);
}

} // namespace QuorBrindlex
