/*
 * Lets the player step the delay offset while a click and a sliding line repeat every three
 * seconds. The offset lives in the stored setting alone: the selectors write it, and the label and
 * Update read it back, so a new value applies from the next click that is scheduled. The line
 * follows the beats without the offset, which means that a step moves the sound and never the
 * picture. Click_ turns the work of each frame on at the end of ShowAsync and off in ExitAsync.
 */
#include "menus/settings/DelayOffsetManualMenu.h"

#include "core/audio/AudioManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/DelayOffset.h"
#include "foundation/QuorEasing.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(DelayOffsetManualMenu)
COMPONENT(DelayOffsetMeasureSlideAnimation)

static constexpr double SecondsPerBeat = 3;

static float CurrentDelayOffset() { return PlayerSettingManager::GetPlayerSettingValue<float>(PlayerSettingOption::DelayOffset); }

void DelayOffsetManualMenu::Created() {
    // The base turns the object off, so that the menu stays hidden until it is shown.
    AGenericDelayOffsetMenu::Created();
    ExitButton_->OnClick(this, &DelayOffsetManualMenu::ExitAsync);
    OffsetSelector_5_->AssignFunctionality([this] { AdjustDelayOffset(-0.005f); }, [this] { AdjustDelayOffset(0.005f); });
    OffsetSelector_10_->AssignFunctionality([this] { AdjustDelayOffset(-0.01f); }, [this] { AdjustDelayOffset(0.01f); });
}

Task<> DelayOffsetManualMenu::ShowAsync() {
    SlideAnimation_->Reset();
    UpdateDisplay();
    MakeClickAudible();
    co_await engine::WhenAll{AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f), PlayDisplayMenuAnimationAsync()};
    // The beats count from this moment, so it comes after the fades: the first one falls three
    // seconds later, with the menu in full view.
    Click_.emplace(SecondsPerBeat);
}

void DelayOffsetManualMenu::Update() {
    if (!Click_) return;
    Click_->Update(double(CurrentDelayOffset()));
    SlideAnimation_->UpdateAnimation(Click_->Beats());
}

void DelayOffsetManualMenu::AdjustDelayOffset(float increment) {
    // Going through whole milliseconds keeps small float errors from adding up over many steps.
    const int adjusted = DelayOffset::ToMillieSecond(CurrentDelayOffset() + increment);
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::DelayOffset, TimeExtension::MillieSecondToSecond(adjusted));
    UpdateDisplay();
}

void DelayOffsetManualMenu::UpdateDisplay() {
    DelayOffsetText_->SetText(fmt::format("{}ms", DelayOffset::ToMillieSecond(CurrentDelayOffset())));
}

Task<> DelayOffsetManualMenu::ExitAsync() {
    // Comes first so that Update schedules no more clicks and the line stands still while the
    // question waits for an answer.
    Click_.reset();
    RestoreHitSoundVolume();
    co_await Ask_User_To_Turn_Off_SFX_If_Delay_Offset_Is_Too_Large_Async(CurrentDelayOffset());
    co_await engine::WhenAll{AudioManager::Instance->FadeInChannelAsync(AudioChannel::Music, 0.5f), PlayHideMenuAnimationAsync()};
}

// --- The measure ---------------------------------------------------------------------------------------------------------------------

void DelayOffsetMeasureSlideAnimation::Reset() {
    LastBeat_ = 0;
    Animation_.Stop();
    CenterIndicatorImage_->Color.A = 0;
    UpdateAnimation(0);
}

void DelayOffsetMeasureSlideAnimation::UpdateAnimation(double beats) {
    // The part of the beat that has passed: at 2.25 beats the line is a quarter of the way along,
    // with an opacity of 0.25 and a height of 0.325.
    const float way = float(beats - std::floor(beats));
    MovingLine_->Object().GetRect()->SetAnchoredPosition(
        glm::mix(StartLine_->GetRect()->AnchoredPosition(), EndLine_->GetRect()->AnchoredPosition(), way));
    MovingLine_->Object().SetScale({1, QuorEasing::Linear(0.1f, 1, way), 1});
    MovingLine_->Color.A = way;
    // Flashes when the whole number of beats has grown, and just once even if a slow frame skipped
    // several. The start at 0 doesn't flash.
    if (std::exchange(LastBeat_, int(beats)) < int(beats)) PlayNewBeatAnimation();
}

void DelayOffsetMeasureSlideAnimation::PlayNewBeatAnimation() {
    Animation_.Stop();
    Animation_ = engine::StartAnimation(
        this, 0.6f,
        [this](float progress) {
            // The mark grows from nothing to double size while it fades out. Its 0.6 seconds are
            // over long before the next beat.
            const float size = 2 * QuorEasing::EaseOutSine(0, 1, progress);
            CenterIndicatorImage_->Color.A = QuorEasing::EaseInOutSine(1, 0, progress);
            CenterIndicatorImage_->Object().SetScale({size, size, 1});
        },
        {}, engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
