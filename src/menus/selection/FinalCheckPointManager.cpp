/*
 * Runs the panel between the choice of a song and the stage: it fades in and out, turns through
 * the song's charts, puts a lock over a locked one and hands the chosen chart to the stage. The
 * choice itself is the song's CurrentIndex, so after a turn the current chart is read again and
 * not passed along. Closing, turning and entering first ask AcceptInput, then hold CanvasGroup_
 * until their coroutine ends, which keeps a second action out. The request for the stage has to be
 * stored before the scene is left.
 */
#include "menus/selection/FinalCheckPointManager.h"

#include "core/audio/AudioManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "foundation/FloatExtensions.h"
#include "foundation/QuorEasing.h"
#include "menus/selection/FinalCheckPointChartDisplayAnimation.h"
#include "menus/selection/FinalCheckPointInfoManager.h"
#include "menus/selection/SelectionMenuUIManager.h"
#include "stage/NoteControllers.h"
#include "stage/PreStageData.h"
#include "ui/LoadingScreen.h"

namespace QuorBrindlex {

COMPONENT(FinalCheckPointManager)

using Position = MobileInputHelper::Position;
using engine::StepClock;

static void PlaySound(const AudioManager::Clip& clip) { AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, clip); }

void FinalCheckPointManager::Started() {
    AssignFunctionality();
    // Starts hidden; DisplayAsync(true) is what switches the object on.
    TrunOnComponents(false);
}

void FinalCheckPointManager::AssignFunctionality() {
    // No check is needed here, because ChangeChartAsync asks AcceptInput itself, for these
    // selectors and for swipes alike.
    ChartSelectors_->AssignFunctionality([this] { engine::Start(ChangeChartAsync(Position::Left)); },
                                         [this] { engine::Start(ChangeChartAsync(Position::Right)); });
    for (const auto& button : {ChartDisplayButton_, PlaySongButton_}) button->OnClick(this, &FinalCheckPointManager::TryEnterStageAsync);
    for (const auto& button : ExitButtons_) button->OnClick(this, &FinalCheckPointManager::Exit);

    // Binds the size of a step, so that one clamping function serves four buttons. They are passed
    // as large and small step up, then large and small step down: from 5.0 these ask for +1, +0.1,
    // -1 and -0.1.
    const auto speedStep = [](float by) { return [by](float speed) { return NoteSpeedClamper::ClampNoteSpeed(speed, by); }; };
    NoteSpeedSelector_->AssignFunctionality(
        [] { return PlayerSettingManager::GetPlayerSettingValue<float>(PlayerSettingOption::NoteSpeed); },
        [](float speed) { PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::NoteSpeed, speed); }, speedStep(1), speedStep(0.1f),
        speedStep(-1), speedStep(-0.1f), [](float speed) { return FloatExtensions::ToInvariantString(speed, "0.0"); });
    const auto volumeStep = [](float by) { return [by](float volume) { return AudioManager::ClampVolume(volume, by); }; };
    // The volume is kept as a fraction and shown times 100: 0.8 is formatted as 80, so the small
    // step of 0.01 moves the display by one.
    HitFXVolumeSelector_->AssignFunctionality(
        [] { return PlayerSettingManager::GetPlayerSettingValue<float>(PlayerSettingOption::StageHitSFXVolume); },
        [](float volume) { AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, volume, true); }, volumeStep(0.1f),
        volumeStep(0.01f), volumeStep(-0.1f), volumeStep(-0.01f),
        [](float volume) { return FloatExtensions::ToInvariantString(volume * 100, "000"); });
}

void FinalCheckPointManager::Update() {
    if (!AcceptInput() || CommonMenu::IsShowing()) return;
    // The charts follow the finger: a swipe to the right pulls in the chart on the left, and the
    // other way round.
    if (MobileInputHelper::UserSwipedRight()) engine::Start(ChangeChartAsync(Position::Left));
    else if (MobileInputHelper::UserSwipedLeft()) engine::Start(ChangeChartAsync(Position::Right));
}

// --- Opening and closing -------------------------------------------------------------------------------------------------------------

void FinalCheckPointManager::Exit() {
    if (AcceptInput() && AllowExit) engine::Start(DisplayAsync(false));
}

Task<> FinalCheckPointManager::DisplayAsync(bool display) {
    // Lives across the co_await below, so input stays off until the slowest of the animations has
    // ended.
    const auto held = CanvasGroup_->Hold();
    TrunOnComponents(true); // it fades out too
    PlaySound(display ? EnterMenuSFX_ : LeaveMenuSFX_);
    // Read once, so that the texts and the animation below show the same chart even though they
    // run over several frames.
    const auto song = CurrentSongMenu();
    const auto chart = song->CurrentSelected();
    SongNameText_->SetText(song->Name());
    ComposerText_->SetText(song->LoadData->Composer);
    InfoDisplayer_->SetUp(*chart);
    UpdateSelectors();

    Task<> lock;
    if (display) {
        // Started but not awaited: the hint runs on its own and doesn't prolong the hold.
        engine::Start(ShowSwipeHintAsync());
        lock = DisplayLockMenuAsync();
    } else {
        SwipeHintAnimation_->StopAimation();
        // CurrentDisplayingLockMenu_ keeps the last lock menu shown, so this can also reach one
        // from an earlier chart. At the default 0.5 s the lock takes 0.4 s to hide and is gone
        // before the panel.
        if (CurrentDisplayingLockMenu_) lock = CurrentDisplayingLockMenu_->HideAsync(DisplayAnimationDuration_ * 0.8f);
    }
    // The lock task stays empty when the panel closes and no lock menu was ever shown.
    co_await engine::WhenAll{std::move(lock), ChartDisplayer_->DisplayAsync(display, DisplayAnimationDuration_, chart),
                             PlayDisplayAnimationAsync(display)};
}

Task<> FinalCheckPointManager::PlayDisplayAnimationAsync(bool display) {
    // Opening runs from 0 to 1, closing from 1 to 0; the end is always 1 - start.
    const float start = display ? 0.f : 1.f;
    co_await engine::Animate(
        this, DisplayAnimationDuration_,
        [=, this](float progress) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(start, 1 - start, progress); }, StepClock::Unscaled);
    // Has to wait for the fade: when closing, this deactivates the object, and earlier it would
    // make the panel vanish at once.
    TrunOnComponents(display);
}

void FinalCheckPointManager::TrunOnComponents(bool turnon) {
    CanvasGroup_->Interactable = CanvasGroup_->BlocksPointer = turnon;
    CanvasGroup_->Alpha = turnon;
    Object().SetActive(turnon);
}

void FinalCheckPointManager::UpdateSelectors() {
    ChartSelectors_->SetLeftSelectorInteractive(CanTurnLeft());
    ChartSelectors_->SetRightSelectorInteractive(CanTurnRight());
}

Task<> FinalCheckPointManager::ShowSwipeHintAsync() {
    // Points the way Update expects: a swipe to the left brings the next chart, so ToLeft is used
    // while there is one.
    SwipeHintAnimation_->SetDirection(CanTurnRight() ? HintToSwipeAnimation::Direction::ToLeft : HintToSwipeAnimation::Direction::ToRight);
    co_await engine::Delay(double(DisplayAnimationDuration_) * 500);
    SwipeHintAnimation_->PlayAnimation(false);
}

// --- Charts --------------------------------------------------------------------------------------------------------------------------

Task<> FinalCheckPointManager::ChangeChartAsync(Position position) {
    // Nothing is awaited between this check and the hold below, so no other action can slip in
    // between them.
    if (!AcceptInput()) co_return;
    const auto song = CurrentSongMenu();
    const int before = song->CurrentIndex;
    const bool turnsRight = position == Position::Right;
    song->SelectNext(turnsRight ? 1 : -1);
    // At the end of the list SelectNext may leave the index as it was; then there is no sound, no
    // animation and no hold.
    if (song->CurrentIndex == before) co_return;

    const auto held = CanvasGroup_->Hold();
    PlaySound(turnsRight ? ChangeChartSFX_Right_ : ChangeChartSFX_Left_);
    // The next chart may be locked by the same overlay.
    if (CurrentDisplayingLockMenu_) co_await CurrentDisplayingLockMenu_->HideAsync(SelectionAnimationDuration_ * 0.8f);
    // CurrentChartMenu() gives the new chart since SelectNext. The texts change only after the old
    // lock has gone, at 0.24 s with the default 0.3 s.
    InfoDisplayer_->SetUp(*CurrentChartMenu());
    UpdateSelectors(); // also when the chart's lock can't be shown
    // The lock, the chart's turn and the parent menu's own change run side by side, and input
    // comes back when the last is done.
    co_await engine::WhenAll{DisplayLockMenuAsync(),
                             ChartDisplayer_->SelectAsync(!turnsRight, SelectionAnimationDuration_, CurrentChartMenu()),
                             ParentSelectionMenu_->ChangeSelectedChartMenuAsync(song->CurrentIndex, true)};
}

Task<> FinalCheckPointManager::DisplayLockMenuAsync() {
    const auto chart = CurrentChartMenu();
    if (chart->IsUnlocked) co_return;
    if (!chart->LoadData->UnlockMethodIdentifier)
        throw engine::ArgumentError("{} is locked, and its song doesn't say how it is unlocked", chart->UUID());
    // Remembered before the wait, so that closing or turning can hide this very menu later.
    CurrentDisplayingLockMenu_ = GetLockMenu(*chart->LoadData->UnlockMethodIdentifier);
    CurrentDisplayingLockMenu_->DefaultCameraEffectData =
        std::make_shared<CameraEffectVariableValueCollection>(CurrentSongMenu()->LoadData->CameraEffectData());
    // The callback holds its own pointer to the chart, so it unlocks the chart this menu was
    // opened for, whichever is selected by then.
    co_await CurrentDisplayingLockMenu_->DisplayAsync(SelectionAnimationDuration_, chart->LoadData->UnlockMethodIdentifier, [=] {
        // The record starts from the chart's present state, so only the unlocking differs. It is
        // merged into the chart before saving, as SaveDatasToDisk is called on the chart and not
        // on the record.
        const auto record = chart->GenerateSaveData();
        record->IsUnlocked = true;
        chart->CombineSaveLoadDatas(record, chart->LoadData);
        chart->SaveDatasToDisk();
    });
}

Ref<AGenericLockMenu> FinalCheckPointManager::GetLockMenu(const LockConditionMethodIdentifier& identifier) const {
    using Type = LockConditionMethodIdentifier::IdentifierType;
    // A new way to unlock needs a branch and a menu here; until then its identifier ends in the
    // exception below.
    if (identifier.IdentityName == Type::MemoryKey) return MemoryKeyLockMenu_;
    if (identifier.IdentityName == Type::DateTime) return DateTimeLockMenu_;
    throw engine::ArgumentError("Not a valid Chart-Menu UnlockMethodIdentifier: {}", identifier.IdentityName);
}

// --- The stage -----------------------------------------------------------------------------------------------------------------------

Task<> FinalCheckPointManager::TryEnterStageAsync() {
    // A locked chart is turned away silently, and so is a second tap while the first one still
    // holds the panel.
    if (!AcceptInput() || !CurrentChartMenu()->IsUnlocked) co_return;
    const auto held = CanvasGroup_->Hold();
    // Awaited before the scene is left, so the data is in place by the time the stage loads.
    co_await PreStageDataHolder::SetDataAsync(co_await MakeRequestAsync(CurrentSongMenu()));
    PlaySound(SelectChartSFX_);
    co_await LoadingScreen::LeaveAsync(SceneNames::Stage, LoadAnimationDuration_, LoadingScreen::Mode::CenterToSide);
}

Task<PreStageData> FinalCheckPointManager::MakeRequestAsync(std::shared_ptr<SongMenuInformation> song) {
    // Takes the chart from the song's own selection, so callers must set the index beforehand, as
    // PlayAsync does.
    const auto chart = song->CurrentSelected();
    const std::string folder = song->AddressableAddress + "/SongInfo/";
    PreStageData request;
    request.ReadChartMode = ReadChartMode::FromAddressable;
    request.CurrentChartMenu = chart;
    request.BackgroundSprites =
        song->HasOverrideStageBackground() ? co_await song->LoadOverrideStageBackgroundAsync() : song->ParallaxSprites();
    // With the address "Songs/A" and no override this gives "Songs/A/SongInfo/audio.ogg"; an
    // override replaces only the file name.
    request.AudioLoadPath = folder + (chart->HasAudioNameOverride() ? chart->LoadData->AudioNameOverride : "audio.ogg");
    request.ChartLoadPath = folder + chart->AddressableChartFileName();
    request.SongNameString = song->Name();
    request.DifficultyString = chart->DifficultyString();
    request.ChartNameString = chart->Name();
    request.ChartDisplayNameString = chart->GetDisplayName();
    request.ComposerNameString = song->LoadData->Composer;
    // Both ways out of the stage lead back to the scene that is current now, so the request has to
    // be built before leaving it.
    request.ReturnToScene = request.NextScene = engine::Scenes::CurrentName();
    request.GoToEndScreenWhenEnd = true;
    request.EnableSkip = false;
    request.EnableReturn = true;
    request.ExitLoadingScreenAnimationMode = LoadingScreen::Mode::Center;
    request.ExitLoadingScreenAnimationDurationInSecond = 0.75f;
    co_return request;
}

// Needs no panel: it neither asks AcceptInput nor looks at IsUnlocked, so a locked chart plays
// too. It does change the song's selected chart.
Task<> FinalCheckPointManager::PlayAsync(std::shared_ptr<SongMenuInformation> song, int chartIndex) {
    song->SetCurrentIndex(chartIndex);
    co_await song->LoadIntermediateAssetsAsync();
    PreStageData request = co_await MakeRequestAsync(song);
    // Overrides what MakeRequestAsync sets for players, and must come before the request is moved
    // into the holder.
    request.GoToEndScreenWhenEnd = false;
    co_await PreStageDataHolder::SetDataAsync(std::move(request));
    co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::Stage, true, 0.75f, LoadingScreen::Mode::CenterToSide);
}

} // namespace QuorBrindlex
