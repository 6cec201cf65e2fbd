/*
 * Measures the delay by letting the player tap to a click. ShowAsync is the whole course: it
 * clears the last run, swaps the music for clicks, waits for the taps, stores the result with or
 * without a question, and brings the music back. Meanwhile Update keeps clicks scheduled as long
 * as Click_ has a value. The taps gather in ClickOffsets_, from which the result is computed anew
 * whenever it is needed.
 */
#include "menus/settings/DelayOffsetAutoMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/DelayOffset.h"
#include "foundation/MobileInputHelper.h"
#include "foundation/QuorEasing.h"
#include "ui/NoticeMenu.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace QuorBrindlex {

COMPONENT(DelayOffsetAutoMenu)

static constexpr double SecondsPerClick = 1;
static constexpr int MaximumClickTime = 8, IgnoredClicks = 2; // until the player has found the beat

Task<> DelayOffsetAutoMenu::ShowAsync() {
    Click_.reset();
    // Offsets left from an earlier run would be averaged into the new result and would also spoil
    // the tap count.
    ClickOffsets_.clear();
    Animation_.Stop();
    CountText_->SetText(fmt::format("0/{}", MaximumClickTime));
    ClickProgressImage_->Object().SetScale({0, 1, 1});
    MakeClickAudible();
    co_await engine::WhenAll{PlayDisplayMenuAnimationAsync(), AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f)};
    co_await TuneAsync();
    if (ConfirmUserApplySetting) {
        co_await ConfirmUserApplyAsync();
    } else {
        ApplyuserSetting();
        // This path asks nothing, so a large offset mutes the hit sounds outright. It has to
        // happen before ExitAsync, which sets the channel from the stored volume.
        if (GetUserDelayOffsetResultInSec() >= LargeDelayOffsetThresholdInSec)
            AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, 0, true);
    }
    co_await ExitAsync();
}

void DelayOffsetAutoMenu::Update() {
    if (Click_) Click_->Update();
}

Task<> DelayOffsetAutoMenu::TuneAsync() {
    Click_.emplace(SecondsPerClick);
    for (int i = 0; i < MaximumClickTime; ++i) co_await ClickAsync();
    // No further clicks are scheduled from here on, though one already handed over may still
    // sound.
    Click_.reset();
}

Task<> DelayOffsetAutoMenu::ClickAsync() {
    const double beats = Click_->BeatsAtPress(co_await MobileInputHelper::GetWaitUntilUserPressTask());
    // Distance to the nearest beat: a tap at 3.12 gives 3.12 - 3 = 0.12 s, one at 2.95 gives -0.05
    // and is stored as 0. From half a beat on, a tap belongs to the next click, so results stay
    // below 0.5 s.
    const double late = (beats - std::floor(beats + 0.5)) * SecondsPerClick;
    ClickOffsets_.push_back(std::max(float(late), 0.f));
    PlayProgressInformationAnimation(int(ClickOffsets_.size()));
}

void DelayOffsetAutoMenu::PlayProgressInformationAnimation(int clickTime) {
    CountText_->SetText(fmt::format("{}/{}", clickTime, MaximumClickTime));
    Animation_.Stop();
    // Starts at the bar's present width, so a tap during the last animation makes it go on from
    // there without a jump.
    Animation_ = engine::StartAnimation(
        this, 0.3f,
        [bar = Ref(&ClickProgressImage_->Object()), from = ClickProgressImage_->Object().Scale().x,
         to = float(clickTime) / MaximumClickTime](float progress) {
            bar->SetScale({QuorEasing::EaseInOutSine(from, to, progress), 1, 1});
        },
        {}, engine::StepClock::Unscaled);
}

float DelayOffsetAutoMenu::GetUserDelayOffsetResultInSec() const {
    // Needs more than two taps, or the divisor would be zero or wrap around. With eight taps it is
    // the mean of the last six.
    return std::accumulate(ClickOffsets_.begin() + IgnoredClicks, ClickOffsets_.end(), 0.f) / float(ClickOffsets_.size() - IgnoredClicks);
}

Task<> DelayOffsetAutoMenu::ConfirmUserApplyAsync() {
    co_await engine::Delay(200);
    // These whole milliseconds serve the question and the check for a large offset; what gets
    // stored is the mean itself.
    const int shown = DelayOffset::ToMillieSecond(GetUserDelayOffsetResultInSec());
    const std::string question = engine::FormatText(TextManager::GetParsedTextByKey("DelayOffsetMenu_Auto_ConfirmText"), shown);
    if (co_await DoubleChoiceMenu::GetDecisionAsync(question) == DoubleChoiceMenu::Decision::Yes) {
        ApplyuserSetting();
        co_await Ask_User_To_Turn_Off_SFX_If_Delay_Offset_Is_Too_Large_Async(TimeExtension::MillieSecondToSecond(shown));
    }
    co_await engine::Delay(200);
}

void DelayOffsetAutoMenu::ApplyuserSetting() const {
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::DelayOffset, GetUserDelayOffsetResultInSec());
}

Task<> DelayOffsetAutoMenu::ExitAsync() {
    RestoreHitSoundVolume();
    co_await engine::WhenAll{PlayHideMenuAnimationAsync(), AudioManager::Instance->FadeInChannelAsync(AudioChannel::Music, 0.5f)};
}

} // namespace QuorBrindlex
