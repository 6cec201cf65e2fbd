/*
 * Leads a new player through the first run: language, legal texts, account, name and the start of
 * the machine. `SetUp` awaits one step after the other and displays remarks between them over a
 * dimmed scene. The language comes first because the remarks after it are looked up by key in the
 * chosen language. Completion is stored after the last step, so a run that fails earlier starts
 * from the top next time.
 */
#include "startup/SetUpMenuManager.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Random.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/MobileInputHelper.h"
#include "foundation/QuorEasing.h"
#include "foundation/StringExtensions.h"
#include "online/OnlineFunctionalityManager.h"
#include "online/PlayerProgressAnalyticsTracker.h"

namespace QuorBrindlex {

COMPONENT(SetUpMenuManager)

using engine::StepClock;

/// In all languages, since none is chosen yet.
static constexpr const char* Greeting = "Received new user registration attempt...\nStart Registration Process\n\n"
                                        "收到新的使用者登記請求⋯⋯\n開始設定協議制定程序。\n\n"
                                        "收到新的使用者登记请求⋯⋯\n开始设定协议制定程序。\n\n"
                                        "新しいユーザー登録申請を受信⋯⋯\n協議制定手順の設定を開始。";

Task<> SetUpMenuManager::SetUp() {
    Object().SetActive(true);
    co_await FadeMaskAsync(true);
    co_await engine::Delay(300);
    co_await DisplayTextAsync(Greeting);
    co_await LanguageSetUp_->SetUp();
    co_await DisplayTextByKeyAsync("setup_language_complete");
    co_await PrivacySetUp_->SetUp();
    co_await DisplayTextByKeyAsync("setup_policy_complete");
    // Without online services the account step is left out, and `GameHasRestarted` keeps its
    // initial false.
    if (OnlineFunctionalityManager::Initialized) {
        co_await AccountSetUp_->SetUp();
        // The game is already beginning again with the other save, so no name is asked and no
        // completion stored. The title checks the same flag and stops as well.
        if (GameHasRestarted()) co_return;
        co_await DisplayTextByKeyAsync("setup_account_compete_text");
    }
    co_await NameSetUp_->SetUp();
    co_await DisplayTextByKeyAsync("setup_name_complete");
    co_await DisplayTextByKeyAsync("setup_all_complete_message");
    co_await SystemErrorSetUp_->SetUp();
    co_await FadeMaskAsync(false);
    PlayerData::SetHasCompletedSetUp(true);
    PlayerProgressAnalyticsTracker::PlayerFinishedSetUp(engine::NameOf(PlayerSettingManager::CurrentLanguage()));
    Close();
}

// Used after a finished run and by the title after a failed one, so it doesn't ask which step was
// showing but hides all five.
void SetUpMenuManager::Close() {
    for (const Ref<ISetUpMenu>& step :
         std::initializer_list<Ref<ISetUpMenu>>{LanguageSetUp_, PrivacySetUp_, AccountSetUp_, NameSetUp_, SystemErrorSetUp_})
        step->Object().SetActive(false);
    Text_->Color.A = 0;
    Object().SetActive(false);
}

Task<> SetUpMenuManager::FadeMaskAsync(bool display) {
    // The factor keeps the mask from becoming opaque: it ends at 0.8 on the way in, and on the way
    // out a progress of 0.25 gives 0.6.
    co_await engine::Animate(
        this, 0.8f,
        [=, this](float progress) { Mask_->Color.A = (display ? QuorEasing::EaseOutSine(0, 1, progress) : 1 - progress) * 0.8f; },
        StepClock::Unscaled);
}

/// A tap shortens it.
static Task<> PauseAsync(int milliseconds) {
    const auto wait = [](this auto, int time) -> Task<> { co_await engine::Delay(time, engine::DelayClock::Unscaled); };
    std::stop_source stop;
    // Whichever comes first ends the pause. If it was the time, the stop request below tells the
    // wait for a tap to end too, so that it doesn't outlast the pause.
    co_await engine::WhenAny{wait(milliseconds), MobileInputHelper::GetWaitUntilClickTask(stop.get_token())};
    stop.request_stop();
}

Task<> SetUpMenuManager::DisplayTextAsync(std::string text) {
    co_await PauseAsync(300);
    auto& audio = *AudioManager::Instance;
    audio.SetChannelLoop(AudioChannel::UIFX, true);
    audio.SetChannelAudioClip(AudioChannel::UIFX, SetUpCalulateSFX_);
    audio.PlayChannel(AudioChannel::UIFX);
    co_await engine::Animate(
        this, 0.8f,
        [=, this](float progress) {
            // With a draw between 0 and 1, the scramble changes less often as the text settles: at
            // a progress of 0.5 in about three frames of four, at 1 in about half.
            if (engine::Random::Value() > progress * 0.5f) Text_->SetText(StringExtensions::GetFormatedRandomString(text, progress));
            Text_->Color.A = QuorEasing::EaseOutSine(0, 1, progress);
        },
        StepClock::Unscaled);
    // The last frame may have left a scrambled text, so the real one is set outright.
    Text_->SetText(text);
    // The title plays its entering sound on this channel too, so the loop mustn't stay on.
    audio.SetChannelLoop(AudioChannel::UIFX, false);
    audio.StopChannel(AudioChannel::UIFX);
    co_await PauseAsync(800);
    co_await engine::Animate(this, 0.4f, [this](float progress) { Text_->Color.A = 1 - progress; }, StepClock::Unscaled);
    co_await PauseAsync(300);
}

Task<> SetUpMenuManager::DisplayTextByKeyAsync(const char* key) { return DisplayTextAsync(TextManager::GetParsedTextByKey(key)); }

} // namespace QuorBrindlex
