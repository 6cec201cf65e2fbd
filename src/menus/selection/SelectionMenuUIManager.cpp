/*
 * Runs the song selection: it loads the songs of the pack, shows one of them with its charts or
 * its lock overlay, and leads to the final checkpoint or back to the packs. Swipes, selectors and
 * the quick list go through ChangeSongAsync to ShowSongAsync, which sets the catalogue's current
 * index and refreshes everything that depends on it. Steps that mustn't be disturbed keep a Held
 * in a local variable, so that input returns when the coroutine ends, also after an exception.
 * Since such a hold turns AllowChangeSong and AllowSelectSong off, these have to be checked before
 * it is taken.
 */
#include "menus/selection/SelectionMenuUIManager.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/SongPackInformation.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/MobileInputHelper.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "menus/packs/SongPackInformationMenu.h"
#include "menus/selection/FinalCheckPointManager.h"
#include "menus/selection/SelectionMenuAnimationController.h"
#include "menus/selection/SelectionMenuQuickChartSelectionMenu.h"
#include "menus/selection/SelectionMenuQuickScoreDisplay.h"
#include "menus/selection/SongMenuQuickSelectMenu.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/ITutorialMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(SelectionMenuUIManager)

static constexpr float ChangeSeconds = 0.3f;

static void PlaySound(const AudioManager::Clip& clip) { AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, clip); }

// --- The start -----------------------------------------------------------------------------------------------------------------------

Task<> SelectionMenuUIManager::Run() {
    EnableInput(false);
    Held held = HoldInput(); // until the first song is shown, or the tutorial speaks of it
    // A failure is only logged here, so that the start goes on to the loading screen and can tell
    // the player that there are no songs.
    const auto loading = co_await engine::Attempt(LoadSongsAsync());
    if (loading.IsFailed()) engine::Log::Failure("the songs of the pack", loading.Error);
    SideMenu_->AssignReturnButtonFunctionality([this] { engine::Start(Exit()); });
    if (Songs().IsLoaded()) {
        // Needs the loaded songs and the chosen pack, because it fills the quick list and the
        // pack's side menu from them.
        AssignFunctionality();
        co_await engine::NextFrame();
        AudioManager& audio = *AudioManager::Instance;
        audio.SetChannelLoop(AudioChannel::Music, true);
        // Has to come before the music is set to 0, or the loaded volume would undo the silence.
        audio.LoadAllChannelVolume();
        audio.SetChannelVolume(AudioChannel::Music, 0, false); // what was faded out before must not come back until the first preview
        // A first song that fails to load doesn't keep the screen closed. The player can turn to
        // another one, or pick the same one again in the quick list.
        const auto showing = co_await engine::Attempt(ShowSongAsync(Songs().CurrentIndex));
        if (showing.IsFailed()) engine::Log::Failure(CurrentSongMenu()->Name(), showing.Error);
        if (PlayerData::UserFinishedTutorial()) held = nullptr;
    }
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.75f, LoadingScreen::Mode::Center);
    if (!Songs().IsLoaded()) {
        // SelectionMenuTutorial1Menu reads this and then neither holds the songs nor turns the
        // tutorial mode on.
        ITutorialMenu::WayIsBroken = true;
        co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SelectionMenu_NoSongs"));
        co_return co_await Exit();
    }
    EnableInput(true);
    if (PlayerData::UserFinishedTutorial()) co_return;
    // Started first and awaited later: if the hold were released before this call, there would be
    // a gap in which the player could change the song.
    Task<> tutorial = Tutorial1Menu_->PlayTutorialAsync();
    held = nullptr; // the tutorial has its own by now
    co_await std::move(tutorial);
}

Task<> SelectionMenuUIManager::LoadSongsAsync() {
    SongPackResourceManager& packs = *SongPackResourceManager::Instance;
    co_await packs.LoadAsync(); // for who comes without having chosen one
    // Ends up in the Attempt of Run, which logs it.
    if (!packs.CurrentSelected()) throw engine::StateError("there is no song pack");
    co_await Songs().LoadAsync();
}

void SelectionMenuUIManager::AssignFunctionality() {
    for (const auto& button : {SelectSongButton_, HexagonButton_}) button->OnClick(this, &SelectionMenuUIManager::SelectSongAsync);
    SongSelectors_->AssignFunctionality([this] { engine::Start(ChangeSongAsync(-1)); }, [this] { engine::Start(ChangeSongAsync(1)); });
    CopyrightIssueButton_->OnClick(
        this, [] { return NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SelectionMenu_CopyrightIssue_Warning")); });
    // The neighbour is null at an end of the list, which turns that selector off. A locked current
    // song doesn't turn the right one off: the tap then leads to the notice in ChangeSongAsync.
    const auto canTurn = [this](const std::shared_ptr<SongMenuInformation>& neighbour) {
        return AcceptInput() && AllowChangeSong && neighbour;
    };
    engine::Watch(
        this, [=] { return std::pair(canTurn(Songs().PrevSelect()), canTurn(Songs().NextSelect())); },
        [this](const std::pair<bool, bool>& canTurn) {
            SongSelectors_->SetLeftSelectorInteractive(canTurn.first);
            SongSelectors_->SetRightSelectorInteractive(canTurn.second);
        });
    UpdateSongQuickSelectionMenu();
    InfoSideMenu_->SetUp(SongPackResourceManager::Instance->CurrentSelected());
}

void SelectionMenuUIManager::Update() {
    // Stands before the input check, so that the hexagon keeps its beat while a menu is open.
    Metronome_.UpdateBeat();
    if (Metronome_.NewBeat()) HexagonBPMAnimation_->PlayAnimation(Metronome_.SecPerBeat());
    if (!AcceptInput() || CommonMenu::IsShowing() || InfoSideMenu_->IsShowing()) return;
    // The song follows the finger: a swipe to the right brings the previous one. Holds aren't
    // checked here, since ChangeSongAsync does that itself.
    if (MobileInputHelper::UserSwipedRight()) engine::Start(ChangeSongAsync(-1));
    else if (MobileInputHelper::UserSwipedLeft()) engine::Start(ChangeSongAsync(1));
}

// --- Songs ---------------------------------------------------------------------------------------------------------------------------

Task<> SelectionMenuUIManager::ChangeSongAsync(int increment) {
    const int index = IntegerExtensions::IncrementListIndex(Songs().CurrentIndex, increment, int(Songs().CurrentList.size()), false);
    // A step that leaves the index where it was, as at an end of the list, does nothing. An
    // increment of 0 passes, so that ChangeSongByIndexAsync can show a song again whose assets
    // failed to load.
    if (!AllowChangeSong || (increment != 0 && index == Songs().CurrentIndex)) co_return;
    const auto held = HoldInput();
    // Only the current song is checked. If song 3 is locked, it can be reached from 2, but from 3
    // there is no way to 4. Jumps over a locked song are prevented in
    // UpdateSongQuickSelectionMenu, which gives the rows behind it no click.
    if (increment > 0 && !CurrentSongMenu()->IsUnlocked())
        co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SelectionMenu_NoTurnRightSong"));
    else co_await ShowSongAsync(index);
}

Task<> SelectionMenuUIManager::ChangeSongByIndexAsync(int index) {
    // Turned into a step, so that the checks of ChangeSongAsync hold for jumps too: from song 2 to
    // song 5 it is 3. No hold is taken here, because ChangeSongAsync would then refuse the change.
    const int increment = index - Songs().CurrentIndex;
    if (increment == 0 && CurrentSongMenu()->IsLoaded()) co_return;
    const auto change = co_await engine::Attempt(ChangeSongAsync(increment));
    // The tapped row was marked before the change began. If the change was refused or failed, the
    // list is built anew from the real index, and only then is the failure passed on.
    if (Songs().CurrentIndex != index) UpdateSongQuickSelectionMenu(); // where the mark went ahead
    if (change.IsFailed()) std::rethrow_exception(change.Error);
}

Task<> SelectionMenuUIManager::ShowSongAsync(int index) {
    const auto held = InfoSideMenu_->HoldInput();
    const auto song = Songs().CurrentList.at(std::size_t(index));
    // Loaded before the index changes: if this throws, the former song stays the current one and
    // the screen still fits it.
    co_await song->LoadIntermediateAssetsAsync();
    // The exchange gives back the old index: from 2 to 3 is a turn to the right, from 3 to 2 one
    // to the left. Showing the same song again, as at the start, counts as left.
    const bool turnsRight = std::exchange(Songs().CurrentIndex, index) < index;
    UpdateSongQuickSelectionMenu();
    // Not awaited, so that the old overlay leaves while the new song comes in. It has to start
    // here, because DisplayLockMenuTask replaces the pointer.
    if (CurrentDisplayingLockMenu_) engine::Start(CurrentDisplayingLockMenu_->HideAsync(0.24f));
    PlaySound(turnsRight ? ChangeMenuSFX_R_ : ChangeMenuSFX_L_);
    // All of this runs side by side. The chart is chosen without a highlight, since its button may
    // not exist yet; UpdateChartButtonsAsync highlights it once the new buttons are there. An
    // unlocked song brings its own camera effects, a locked one its lock overlay.
    co_await engine::WhenAll{Songs().LoadProximityIntermediateAssetsAsync(Songs().CurrentIndex),
                             PlayChangeSongAnimationAsync(turnsRight, true), ChangeSelectedChartMenuAsync(GetDefaultChartIndex(), false),
                             song->IsUnlocked() ? CameraEffectVariableAnimationHelper::PlayAnimationAsync(
                                                      this, CameraEffectController_, song->LoadData->CameraEffectData(), ChangeSeconds)
                                                : DisplayLockMenuTask(),
                             UpdateChartButtonsAsync()};
    // Replaced only when all the animations are done; until then the hexagon beats to the former
    // song.
    Metronome_ = Metronome(song->LoadData->BPM);
}

Task<> SelectionMenuUIManager::PlayChangeSongAnimationAsync(bool turnClockWise, bool rotateHexagon) {
    const auto held = CanvasGroup_->Hold();
    // The index has changed by now, so these are the neighbours of the new song, not of the one
    // that leaves.
    co_await AnimationController_->PlayChangeSongAnimationAsync(CurrentSongMenu(), Songs().PrevSelect(), Songs().NextSelect(),
                                                                turnClockWise, rotateHexagon);
}

void SelectionMenuUIManager::UpdateSongQuickSelectionMenu() {
    SongMenuQuickSelectMenu::Infos infos;
    // Example: A and B are unlocked, C is locked, D is unlocked. A and B show their names, C can
    // be chosen but stays nameless, and D is neither named nor selectable, although it is unlocked
    // itself, because C comes before it.
    bool allBeforeAreUnlocked = true;
    for (const auto& song : Songs().CurrentList) {
        const int index = int(infos.size());
        const bool allAreUnlocked = allBeforeAreUnlocked && song->IsUnlocked();
        infos.push_back({.SongNameString = song->Name(),
                         .Index = index,
                         .CanShowName = allAreUnlocked,
                         .CanBeQuickSelect = allBeforeAreUnlocked,
                         .IsFirst = index == 0,
                         .IsLast = index == int(Songs().CurrentList.size()) - 1,
                         .IsSelected = index == Songs().CurrentIndex});
        allBeforeAreUnlocked = allAreUnlocked;
    }
    QuickSelectMenu_->SetUpData(std::move(infos), [this](const auto& info, auto& row) {
        // Comes before the check below, so that a row set up again doesn't keep the click, and
        // with it the index, of the song it stood for before.
        row.TargetButton->ForgetClicks();
        if (!info.CanBeQuickSelect) return;
        row.TargetButton->OnClick(this, [this, index = info.Index, row] {
            // Marked at once, without waiting for the assets to load. ChangeSongByIndexAsync puts
            // the mark back if the song doesn't change.
            QuickSelectMenu_->Mark(row);
            engine::Start(ChangeSongByIndexAsync(index));
        });
    });
}

// --- Charts --------------------------------------------------------------------------------------------------------------------------

int SelectionMenuUIManager::GetDefaultChartIndex() const {
    using Name = ChartMenuInformation::CommonChartName;
    // No preference or Easy gives the first chart, Medium the second, and any other name the last,
    // which is 3 of four charts. A song with a single chart has no index 1;
    // ChangeSelectedChartMenuAsync brings it into range.
    const auto preferred = PlayerData::GetMostPlayedChartName();
    if (!preferred || *preferred == Name::Easy) return 0;
    return *preferred == Name::Medium ? 1 : int(CurrentSongMenu()->CurrentList.size()) - 1;
}

Task<> SelectionMenuUIManager::ChangeSelectedChartMenuAsync(int index, bool highlightButton) {
    const auto song = CurrentSongMenu();
    // With three charts an index of 5 becomes 2, and -1 becomes 0.
    song->SetCurrentIndex(std::max(0, std::min(index, int(song->CurrentList.size()) - 1)));
    // The choice may move here, so the lines below read the song's own index and chart and not the
    // parameter.
    if (!song->CurrentSelected()->CanBeShown()) song->SelectNext(-1);
    if (highlightButton) ChartQuickSelectionManager_->HighlightButton(song->CurrentIndex);
    co_await QuickScoreDiplayer_->UpdateInformationAsync(ChangeSeconds, song->CurrentSelected());
}

Task<> SelectionMenuUIManager::UpdateChartButtonsAsync() {
    SelectionMenuQuickChartSelectionMenu::Infos infos;
    // ClickChartAsync compares this OrderIndex with the song's CurrentIndex and selects by it, so
    // it has to match the chart's place in CurrentList.
    for (const auto& chart : CurrentSongMenu()->CurrentList)
        infos.emplace_back(chart, [this, index = chart->OrderIndex] { engine::Start(ClickChartAsync(index)); });
    co_await ChartQuickSelectionManager_->UpdateButtonListAsync(ChangeSeconds, std::move(infos));
    // Only after the buttons have been replaced, and with the index read again, because another
    // chart may have been chosen during the animation.
    ChartQuickSelectionManager_->HighlightButton(CurrentSongMenu()->CurrentIndex);
}

Task<> SelectionMenuUIManager::ClickChartAsync(int index) {
    // The first tap on a chart selects it, and a tap on the selected one goes on to the final
    // checkpoint. Unlike SelectSongAsync, this way doesn't play the story of
    // OnClickOnMenuStoryBoardTrigger.
    if (index == CurrentSongMenu()->CurrentIndex) {
        if (!CanSelectSong()) co_return;
        const auto held = HoldInput();
        co_await TellMissedStoryAsync();
        co_return co_await FinalCheckPointManager_->DisplayAsync(true);
    }
    PlaySound(ClickOnChartSelectButtonSFX_);
    co_await ChangeSelectedChartMenuAsync(index, true);
}

// --- Locked songs --------------------------------------------------------------------------------------------------------------------

Task<> SelectionMenuUIManager::DisplayLockMenuTask() {
    const auto song = CurrentSongMenu();
    const auto rule = song->LoadData->UnlockMethodIdentifier;
    // Without a rule no overlay can be chosen. The error goes up through ShowSongAsync, when the
    // index has already changed.
    if (!rule) throw engine::ArgumentError("{} is locked and doesn't say how it is unlocked", song->UUID());
    CurrentDisplayingLockMenu_ = GetLockMenu(rule->IdentityName);
    CurrentDisplayingLockMenu_->DefaultCameraEffectData =
        std::make_shared<CameraEffectVariableValueCollection>(song->LoadData->CameraEffectData());
    // The callback keeps this very song, so that the right one is unlocked even if the current
    // song is another by then.
    co_await CurrentDisplayingLockMenu_->DisplayAsync(ChangeSeconds, rule, [=, this] { UnlockSong(song); });
}

Ref<AGenericLockMenu> SelectionMenuUIManager::GetLockMenu(std::string_view identityName) const {
    using Type = LockConditionMethodIdentifier::IdentifierType;
    // Each kind of condition has its own overlay. A new kind needs a branch here, or showing a
    // locked song that uses it ends in the error below.
    if (identityName == Type::MemoryKey) return MemoryKeyLockMenu_;
    if (identityName == Type::DateTime) return DeviceTimeLockMenu_;
    if (identityName == Type::PlayerStoryProgress) return StoryProgressLockMenu_;
    throw engine::ArgumentError("Not a valid UnlockMethodIdentifier: {}", identityName);
}

void SelectionMenuUIManager::UnlockSong(const std::shared_ptr<SongMenuInformation>& song) {
    // The index counts from 0: 1 picks the second sound, any other value the first.
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::Music,
                                               song->LoadData->UnlockSFXIndex == 1 ? UnlockMenu_SFX_2_ : UnlockMenu_SFX_1_);
    // Has to come before the list is rebuilt, since that reads IsUnlocked. In the example there,
    // unlocking C gives C its name and makes D selectable.
    song->SaveData.Unlock();
    UpdateSongQuickSelectionMenu();
    PlayerProgressAnalyticsTracker::PlayerUnlockSong(song->UUID());
}

// --- Where it leads ------------------------------------------------------------------------------------------------------------------

Task<> SelectionMenuUIManager::SelectSongAsync() {
    // Checked before HoldInput, which would itself turn AllowSelectSong off.
    if (!CanSelectSong()) co_return;
    const auto held = HoldInput();
    const auto song = CurrentSongMenu();
    // Whether this story could be told is ignored on purpose: the way to the final checkpoint
    // stays open either way.
    if (song->HasClickOnMenuStoryBoard() && song->ShouldPlayClickOnMenuyStoryBoard())
        co_await PlayStoryAsync(song->LoadData->OnClickOnMenuStoryBoardTrigger);
    co_await TellMissedStoryAsync();
    co_await FinalCheckPointManager_->DisplayAsync(true);
}

/// Who closed the game on the result of a song hasn't heard what comes after it, and much may wait for that. A story without conditions
/// follows every play, so that nobody can miss it.
Task<> SelectionMenuUIManager::TellMissedStoryAsync() {
    // Walks over a copy, because the loop awaits whole stories, and a change of the list in the
    // meantime would invalidate its iterators.
    for (const auto& chart : std::vector(CurrentSongMenu()->CurrentList)) {
        const auto story = chart->LoadData->OnFinishPlayStoryBoardTrigger;
        const bool isMissed = chart->PlayTime > 0 && story && !story->PlayConditions.empty() && story->ShouldBePlayed();
        // After a story that fails the other charts aren't tried, so the player gets one notice
        // and not a row of them. The callers go on to the final checkpoint all the same.
        if (isMissed && !co_await PlayStoryAsync(story)) co_return;
    }
}

/// Whether it was told; if not, the song itself can still be played.
Task<bool> SelectionMenuUIManager::PlayStoryAsync(std::shared_ptr<UIStoryBoardConditionTrigger> story) {
    const auto panelHeld = CanvasGroup_->Hold();
    const auto allHeld = ComponentAnimationExtensions::HoldUIInteraterable();
    const auto song = CurrentSongMenu();
    // Attempt turns an exception into a result, so that a broken story ends in a notice and false
    // and doesn't stop the caller.
    const auto told = co_await engine::Attempt(StoryBoardPlayer_->PlayStoryBoardAsync(song->AddressableAddress, story));
    if (told.IsFailed()) co_await NoticeMenu::DisplayFailureAsync("the story of " + song->Name(), told.Error);
    co_return told.IsDone();
}

Task<> SelectionMenuUIManager::Exit() {
    const auto held = CanvasGroup_->Hold();
    // The array keeps both holds until the coroutine ends, so no song can be changed or selected
    // while the screen is closing.
    const Held heldToo[] = {HoldInput(), InfoSideMenu_->HoldInput()};
    PlaySound(LeaveSelectionMenuSFX_);
    // The songs are released only after LeaveAsync has reported success; if the screen stays, it
    // still needs them.
    if (co_await LoadingScreen::LeaveAsync(SceneNames::CollectionMenu, 0.75f, LoadingScreen::Mode::Center)) Songs().Release();
}

// --- Input ---------------------------------------------------------------------------------------------------------------------------

bool SelectionMenuUIManager::AcceptInput() const { return !FinalCheckPointManager_->Object().IsActiveSelf(); }

void SelectionMenuUIManager::EnableInput(bool enable) {
    GenericMenu::EnableInput(enable);
    // Stays as set until the next call, whereas the holds on this panel end with their Held.
    CanvasGroup_->Interactable = enable;
}

void SelectionMenuUIManager::FadeForView(bool hide) {
    const auto song = CurrentSongMenu();
    // The order matters: the song is null when none is selected, and then neither its lock nor its
    // chart may be read.
    const bool isLocked = !song || !song->IsUnlocked() || !song->CurrentSelected()->IsUnlocked;
    // Only hiding is refused. Showing always goes through, or a panel hidden over an unlocked song
    // would stay invisible once a locked one is current.
    if (hide && isLocked) return; // the song may have changed until it comes back
    HideForView_.PlayHideForViewAnimation(this, CanvasGroup_, hide);
}

} // namespace QuorBrindlex
