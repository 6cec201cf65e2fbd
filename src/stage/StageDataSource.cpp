/*
 * Takes a play from its preparation to the end of its song: it resets the stage, loads the chart,
 * takes the score and distance calculators from it, waits out the lead-in and schedules the music.
 * While the song runs, Update reads the time since the start from the audio clock, and ToSongPos
 * turns it into the chart position that note positions, touches and the end check use. The
 * position, the pause flag and the calculators are static, so a preparation has to be complete
 * before Execute lets the clock run. Plays from the chart editor take the same path with a shorter
 * wait.
 */
#include "stage/StageDataSource.h"

#include "chart/EditorModeStageChart.h"
#include "chart/IStageComponentResetter.h"
#include "chart/PlayModeStageChart.h"
#include "core/audio/AudioManager.h"
#include "core/catalogue/ChartMenuInformation.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/audio/AudioClock.h"
#include "engine/audio/Mixer.h"
#include "engine/base/Number.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/TimeExtension.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "stage/PreStageData.h"
#include "stage/StageContinuousAudioPlayer.h"
#include "stage/StagePauseMenu.h"
#include "ui/ITutorialMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageDataSource)

using Settings = PlayerSettingManager;
using Option = PlayerSettingOption;

// --- The song's clock --------------------------------------------------------------------------------------------------------------

void StageDataSource::SetSongIsPaused(bool paused) {
    // Only a change from paused to running moves RunsSince_; a repeated call to resume leaves it
    // as it was.
    if (std::exchange(SongIsPause_, paused) && !paused) RunsSince_ = engine::Clock::RealTime();
    engine::Mixer::SetPaused(paused);
}

// The lead is subtracted in real time and then scaled by the playback speed. With a lead of 1000
// ms, a start at 30000 and speed 2, second 0 gives 30000 - 2000 = 28000, and second 1 gives
// exactly 30000.
static int ToSongPos(double secondsSinceStart) {
    const int sinceStart = TimeExtension::SecondToMillieSecond(secondsSinceStart) - StageDataSource::AdvanceSpawnTimeInMillieSecond;
    return StageDataSource::ReactivePlaySongFromMillieSecond + engine::Cut(double(PreStageData::Charter.PlayBackSpeed * float(sinceStart)));
}

int StageDataSource::SongPosInMillieSecond() { return ToSongPos(SongPosInSecond_); }

int StageDataSource::SongPosInMillieSecond(double realTime) {
    // Goes back from this frame's position by the age of the touch: 10 ms ago is 10 ms less at
    // speed 1. A moment before the last resumption counts as the resumption itself, since the song
    // stood still until then.
    return SongIsPause_ ? SongPosInMillieSecond()
                        : ToSongPos(SongPosInSecond_ - (engine::Clock::RealTime() - std::max(realTime, RunsSince_)));
}

float StageDataSource::GetNoteRelativePosition(std::string_view noteGroupKey, int noteTimeInMS) {
    // Needs the calculator that PrepareChartAsync makes, so it can't be called before the first
    // preparation has succeeded.
    return DistanceCalculator_->GetRelativeDistanceWithHitTime(noteGroupKey, noteTimeInMS, SongPosInMillieSecond());
}

void StageDataSource::Update() {
    if (SongIsPause_) return;
    // The audio clock stands while the song is paused, so nothing can add up to a drift.
    SongPosInSecond_ = engine::AudioClock::Time() - ClockStart_;
    CheckEndOfSong();
}

void StageDataSource::CheckEndOfSong() {
    if (PreStageData::Charter.UseTestMode) return;
    // A channel time of 0 is read as silence, which is also what comes before the scheduled start.
    // MusicHasPlayed_ tells that silence from the one after the end.
    const bool plays = AudioManager::Instance->GetChannelTime(AudioChannel::Music) != 0;
    MusicHasPlayed_ |= plays;
    // Early by the player's delay, the music ends before the last notes have come.
    if (plays || !MusicHasPlayed_ || SongPosInMillieSecond() < TotalSongLengthInMillieSecond()) return;
    // Cleared before the event is raised, so that the following frames, still silent, don't raise
    // it again.
    MusicHasPlayed_ = false;
    StagePauseMenu::Instance->SetInteracterable(false);
    EndSongEvent.Raise();
}

// --- Judgements ----------------------------------------------------------------------------------------------------------------------

void StageDataSource::UpdateScore(NoteHitType hitType, int count, int signedHitDifferenceInMillieSecond) {
    if (!Calculator_) return;
    // The calculator comes first, so that listeners of the event already read the new score and
    // combo.
    Calculator_->UpdateScore(hitType, count, signedHitDifferenceInMillieSecond);
    UpdateScoreEvent.Raise(hitType, count);
}

int StageDataSource::CurrentScore() { return Calculator_ ? engine::Cut(double(Calculator_->CurrentScore())) : 0; }

// --- The hand-over -------------------------------------------------------------------------------------------------------------------

const std::shared_ptr<PlayModeStageChart>& StageDataSource::CurrentPlayModeChart() { return PreStageDataHolder::CurrentPlayModeChart(); }
// These getters read the hand-over anew at each call. The strings are references into it, so
// whoever needs one beyond the hand-over's life has to copy it.
bool StageDataSource::EnableSkip() { return PreStageDataHolder::Current().EnableSkip; }
bool StageDataSource::EnableReturn() { return PreStageDataHolder::Current().EnableReturn; }
bool StageDataSource::GoToEndScreenFirst() { return PreStageDataHolder::Current().GoToEndScreenWhenEnd; }
const std::string& StageDataSource::Difficulty() { return PreStageDataHolder::Current().DifficultyString; }
const std::string& StageDataSource::SongName() { return PreStageDataHolder::Current().SongNameString; }
const std::string& StageDataSource::ChartName() { return PreStageDataHolder::Current().ChartNameString; }
const std::string& StageDataSource::ChartDisplayName() { return PreStageDataHolder::Current().ChartDisplayNameString; }
std::string StageDataSource::ChartWithLevelDisplayName() { return ChartDisplayName() + ": Lv." + Difficulty(); }
const std::string& StageDataSource::Composer() { return PreStageDataHolder::Current().ComposerNameString; }
const std::string& StageDataSource::NextScene() { return PreStageDataHolder::Current().NextScene; }
const std::string& StageDataSource::ReturnToScene() { return PreStageDataHolder::Current().ReturnToScene; }
std::shared_ptr<ParallexEffectData> StageDataSource::BackgroundSprites() { return PreStageDataHolder::Current().BackgroundSprites; }
std::shared_ptr<engine::AudioClip> StageDataSource::Audio() { return PreStageDataHolder::Audio(); }

// Without audio the length is 0, and the position test in CheckEndOfSong is then met from position
// 0 on.
int StageDataSource::TotalSongLengthInMillieSecond() { return Audio() ? TimeExtension::SecondToMillieSecond(Audio()->LengthSeconds()) : 0; }

std::shared_ptr<engine::Picture> StageDataSource::GetTextureByKey(std::string_view key) {
    return CurrentPlayModeChart()->GetTextureByKey(key);
}

Task<> StageDataSource::LoadNextSceneAsync() {
    const PreStageData& request = PreStageDataHolder::Current();
    co_await LoadingScreen::LoadSceneWithTransitionAsync(request.GoToEndScreenWhenEnd ? SceneNames::EndScreen : request.NextScene, true,
                                                         request.ExitLoadingScreenAnimationDurationInSecond,
                                                         request.ExitLoadingScreenAnimationMode);
}

// --- A play from its preparation to its start ----------------------------------------------------------------------------------------

void StageDataSource::Created() {
    AudioManager::Instance->PauseChannel(AudioChannel::UIFX);
    SetSongIsPaused(true);
    SongPosInSecond_ = 0;
    UseNoteWidenAnimation = Settings::GetPlayerSettingValue<bool>(Option::UseNoteWidenAnimation);
    ReactivePlaySongFromMillieSecond = PreStageData::Charter.PlaySongFromMillieSecond;
    // Collected once, here; each preparation resets these same components, and one that is added
    // later isn't among them.
    Resetters_ = engine::ObjectLoop::FindAll<IStageComponentResetter>();
    ContinuousHoldNoteSFXAudioSource = engine::ObjectLoop::Find<StageContinuousAudioPlayer>();
    // SetSongIsPaused is static and can't reach the member Awake_, so the flag is watched instead,
    // whoever changes it.
    engine::Watch(this, SongIsPaused, [this](bool isPaused) {
        if (isPaused) Awake_.reset();
        else Awake_.emplace();
    });
}

Task<> StageDataSource::Run() {
    // Not awaited: the preparation goes on while the loading screen plays its animation.
    engine::Start(StartSongAsync(WAIT_SECONDS_BEFORE_START, PrepareChartAsync(), {}));
    co_await engine::Delay(750);
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 1.5f, LoadingScreen::Mode::Center);
}

// The token ends this task alone; the preparation runs to its end.
Task<> StageDataSource::StartSongAsync(float waitSecondsBeforeStart, Task<> preparation, std::stop_token) {
    // Attempt keeps a failure as a value, so that it can be shown below. Cancellation is no
    // failure and is thrown on without a message.
    const auto prepared = co_await engine::Attempt(std::move(preparation));
    if (prepared.IsCancelled()) throw engine::Cancelled{};
    StagePauseMenu::Instance->SetInteracterable(false);
    // What can't be loaded or converted would leave the player in the lead-in for ever: it is handled like a chart error.
    if (prepared.IsFailed() || CurrentChartHasError()) {
        ITutorialMenu::WayIsBroken = true;
        if (prepared.IsFailed()) co_await NoticeMenu::DisplayFailureAsync(PreStageDataHolder::Current().ChartLoadPath, prepared.Error);
        else co_await NoticeMenu::DisplayAsync(PreStageDataHolder::CurrentErrorMessage()); // for who writes the chart
        LoadingScreen::LoadSceneWtihTransition(ReturnToScene(), true, 0.75f, LoadingScreen::Mode::Center);
        co_return;
    }
    PlayerProgressAnalyticsTracker::PlayerStartSong(SongName(), ChartName(), Difficulty());

    // Set before the event is raised, so that its listeners can read how long the lead-in lasts.
    CurrentWaitSecondBeforeStart = waitSecondsBeforeStart;
    engine::Log::Info("Invoke Start Song Event");
    StartSongEvent.Raise();
    int departures;
    do {
        // The wait counts only if the player stayed for all of it. If the count was 2 when the
        // wait began and is 3 afterwards, the whole wait starts again.
        departures = co_await StagePauseMenu::AwaitPlayerAsync();
        if (waitSecondsBeforeStart > 0) co_await engine::Delay(TimeExtension::SecondToMillieSecond(waitSecondsBeforeStart));
    } while (engine::App::Departures() != departures);
    Execute();
}

// One at a time, each right after its own reset: the relative moves of a chart would add up otherwise.
Task<> StageDataSource::PrepareChartAsync() {
    while (IsPreparing_) co_await engine::NextFrame();
    // The destructor clears the flag on every way out, also when loading throws or the chart has
    // an error. A flag left set would keep all later preparations waiting in the loop above.
    struct Preparing {
        bool& Flag;
        explicit Preparing(bool& flag) : Flag(flag) { Flag = true; }
        ~Preparing() { Flag = false; }
    } const preparing{IsPreparing_};
    SetSongIsPaused(true);
    for (const auto& resetter : Resetters_)
        if (resetter) resetter->Reset();

    co_await PreStageDataHolder::LoadAsync();
    // A chart error isn't thrown: the holder keeps its message, and StartSongAsync finds the
    // missing chart and shows it.
    if (CurrentChartHasError()) co_return;

    const float speed = Settings::GetPlayerSettingValue<float>(Option::NoteSpeed);
    // A higher note speed gives a shorter lead: speed 0 gives 1500 ms, 5 gives 1000 and 10 gives
    // 500. The clamp holds speeds outside 0 to 10 at these ends.
    AdvanceSpawnTimeInMillieSecond = engine::Cut(double(500 + 1000 * std::clamp(1 - speed / 10, 0.f, 1.f)));
    PlayModeStageChart& chart = *CurrentPlayModeChart();
    chart.ExecuteAllBeforeMillisecond(ReactivePlaySongFromMillieSecond);
    Calculator_ = chart.GetScoreCalculator();
    const PreStageData& request = PreStageDataHolder::Current();
    // Compares the loaded chart with the note count in its menu entry, only for addressable charts
    // that are played from the start. Without an entry the expected count is 0, which no chart
    // falls below. In a play, the error thrown here reaches StartSongAsync as a failed
    // preparation.
    if (const int all = request.CurrentChartMenu ? request.CurrentChartMenu->LoadData->MaxCombo : 0;
        request.ReadChartMode == ReadChartMode::FromAddressable && ReactivePlaySongFromMillieSecond <= 0 && Calculator_->MaxCombo < all)
        throw engine::ContentError("{} has {} of its {} notes", request.ChartLoadPath, Calculator_->MaxCombo, all);
    // Depends on the lead computed above, so a changed note speed takes effect with the next
    // preparation.
    DistanceCalculator_ = chart.GetNoteDistanceCalculator(AdvanceSpawnTimeInMillieSecond);

    auto& audio = *AudioManager::Instance;
    audio.SetChannelLoop(AudioChannel::Music, false);
    audio.LoadAllChannelVolume();
    audio.SetChannelAudioClip(AudioChannel::Music, Audio());
    ContinuousHoldNoteSFXAudioSource->StopAllContinuousSFX();
    // The two settings multiply: 0.5 and 0.8 give 0.4. The new volume holds for sounds started
    // later, and the old ones have just been stopped.
    ContinuousHoldNoteSFXAudioSource->ChangeVolume(Settings::GetPlayerSettingValue<float>(Option::HoldNoteContinuousSFXVolume) *
                                                   Settings::GetPlayerSettingValue<float>(Option::StageHitSFXVolume));
}

void StageDataSource::Execute() {
    auto& audio = *AudioManager::Instance;
    for (const auto channel : {AudioChannel::Music, AudioChannel::UIFX, AudioChannel::StageHitFX}) audio.StopChannel(channel);
    audio.SetChannelPlaybackSpeed(AudioChannel::Music, PreStageData::Charter.PlayBackSpeed);
    audio.SetAudioChannelTime(AudioChannel::Music, ReactivePlaySongFromMillieSecond / 1000.);
    // One note travel after the clock, early by the player's delay offset.
    const double wait = AdvanceSpawnTimeInMillieSecond / 1000. - double(Settings::GetPlayerSettingValue<float>(Option::DelayOffset));
    ClockStart_ = engine::AudioClock::Time();
    audio.PlayScheduledChannel(AudioChannel::Music, ClockStart_ + wait);
    SongPosInSecond_ = 0;
    MusicHasPlayed_ = false;
    // Comes after the clock's start and the schedule are set, because from here on Update computes
    // the position from ClockStart_.
    SetSongIsPaused(false);
    StagePauseMenu::Instance->SetInteracterable(true);
}

void StageDataSource::Destroyed() {
    Awake_.reset();
    auto& audio = *AudioManager::Instance;
    for (const auto channel : {AudioChannel::Music, AudioChannel::UIFX, AudioChannel::StageHitFX}) audio.StopChannel(channel);
    audio.SetChannelPlaybackSpeed(AudioChannel::Music, 1);
    engine::Log::Info("Stage Data Source Destroyed");
    // The events are static and outlive the scene, so handlers left in them would be called in the
    // next play. The calculators stay, as the results are still read afterwards.
    StartSongEvent.Clear();
    EndSongEvent.Clear();
    UpdateScoreEvent.Clear();
}

// --- For the chart editor --------------------------------------------------------------------------------------------------------------

Task<> StageDataSource::ChaterPlayAsync() {
    // Ends an earlier start that may still be in its wait. A stop source that has been stopped
    // stays so, hence the new one. The earlier preparation goes on, and the new one waits for it
    // in PrepareChartAsync.
    CharterLoadChartCTS_.request_stop();
    CharterLoadChartCTS_ = {};
    co_await StartSongAsync(ChaterWaitSecondsBeforeStart, PrepareChartAsync(), CharterLoadChartCTS_.get_token());
}

Task<> StageDataSource::CharterAdjustPlaySongFromMillieSecond(int newPlaySongFromMillieSecond, bool showPreview) {
    // Paused first, because ToSongPos adds the play-from position directly and a running song
    // would jump with it.
    CharterPause();
    ReactivePlaySongFromMillieSecond = newPlaySongFromMillieSecond;
    if (showPreview) co_await ChartQuickPreviewAsync();
}

Task<> StageDataSource::ChartQuickPreviewAsync() {
    // During another preparation this returns at once, without queueing a second one or waiting
    // for the first.
    if (!IsPreparing_) co_await PrepareChartAsync();
}

Task<std::shared_ptr<EditorModeStageChart>> StageDataSource::GetDeepCopyEditModeStageChart() {
    auto [chart, mistake] = co_await PreStageDataHolder::DeepCopyEditModeChart();
    if (!chart) throw engine::ContentError("{}", mistake);
    // The move is needed: a name from a structured binding isn't moved implicitly on return, so
    // the pointer would be copied.
    co_return std::move(chart);
}

} // namespace QuorBrindlex
