/*
 * Runs the pack browser: it loads the packs, shows one at a time, lets them be unlocked and leads
 * on to the songs, the title or the ending. Run sets everything up and turns input on near its
 * end. From then on arrows, swipes and the quick select list all go through ChangePackAsync to
 * ShowPackAsync, the one place here that moves CurrentIndex and refreshes what depends on it.
 * Steps that must not overlap take holds as local variables, which lapse when the coroutine ends,
 * even by an error.
 */
#include "menus/packs/SongPackUIMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/MobileInputHelper.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "foundation/content/AddressablePathLookUp.h"
#include "menus/memories/MemoryItemSideMenu.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "menus/packs/SongPackInformationMenu.h"
#include "menus/packs/SongPackMenuAnimationController.h"
#include "menus/packs/SongPackMenuUnlockHiddenBackgroundButtonController.h"
#include "menus/packs/SongPackQuickSelectMenu.h"
#include "menus/packs/SongPackRemoteAssetsDownloader.h"
#include "story/MainStoryStoryBoardAccessor.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/ITutorialMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(SongPackUIMenu)

static constexpr float ChangeSeconds = 0.3f;

// --- The start -----------------------------------------------------------------------------------------------------------------------

Task<> SongPackUIMenu::Run() {
    AudioManager::Instance->SetChannelLoop(AudioChannel::Music, true);
    EnableInput(false);
    SideMenu_->AssignReturnButtonFunctionality([this] { engine::Start(ExitAsnyc()); });
    co_await Packs().LoadAsync();
    if (Packs().IsLoaded()) {
        AssignFunctionality();
        // Attempt catches a failure of the first pack, so the start animation and the rest of Run
        // still follow.
        const auto showing = co_await engine::Attempt(ShowPackAsync(Packs().CurrentIndex));
        if (showing.IsFailed()) engine::Log::Failure(CurrentSongPack()->Name(), showing.Error);
    }
    co_await AnimationController_->PlayStartAnimationAsnyc();
    // Asked again only now, so that the notice comes after the start animation. Input is still off
    // at this point, and leaving is the only way on.
    if (!Packs().IsLoaded()) {
        co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SongPackMenu_NoPacks"));
        co_return co_await ExitAsnyc();
    }
    // A failure is shown and the browser carries on, with its music started again if the story
    // left it silent. A cancelled attempt or a true result ends Run with input still off.
    // IsCancelled is asked before Value is read, and false means that no ending was due.
    const auto ending = co_await engine::Attempt(TellWayIntoEndingAsync());
    if (ending.IsFailed()) { // the next visit tries again
        if (!AudioManager::Instance->ChannelIsPlaying(AudioChannel::Music)) AudioManager::Instance->PlayChannel(AudioChannel::Music);
        co_await NoticeMenu::DisplayFailureAsync("the way into the ending", ending.Error);
    } else if (ending.IsCancelled() || *ending.Value) co_return;
    EnableInput(true);
    if (!PlayerData::UserFinishedTutorial()) co_await Tutorial1Menu_->PlayTutorialAsync();
}

/// Whether it was due; then the game has left for the ending.
Task<bool> SongPackUIMenu::TellWayIntoEndingAsync() {
    if (!MainStoryStoryBoardAccessor::ShouldPlayMainStoryEnding1()) co_return false;
    const auto held = ComponentAnimationExtensions::HoldUIInteraterable(); // settings would hide it
    if (CommonMenu::IsShowing()) co_await engine::Until([] { return !CommonMenu::IsShowing(); });
    co_return co_await MainStoryStoryBoardAccessor::PlayAppropriateMainStoryAsync(StoryBoardPlayer_);
}

void SongPackUIMenu::AssignFunctionality() {
    Selector_->AssignFunctionality([this] { engine::Start(ChangePackAsync(-1)); }, [this] { engine::Start(ChangePackAsync(1)); });
    // Both arrows depend on AllowChangePack, so a hold taken elsewhere, such as the tutorial's,
    // turns them off without a call from there.
    engine::Watch(
        this, [this] { return std::pair(AllowChangePack && Packs().PrevSelect(), AllowChangePack && Packs().NextSelect()); },
        [this](const std::pair<bool, bool>& canTurn) {
            Selector_->SetLeftSelectorInteractive(canTurn.first);
            Selector_->SetRightSelectorInteractive(canTurn.second);
        });
    EnterButton_->OnClick(this, &SongPackUIMenu::SelectPackAsync);
}

void SongPackUIMenu::Update() {
    if (!AcceptInput() || CommonMenu::IsShowing() || InfoMenu_->IsShowing()) return;
    // A swipe to the right pulls the previous pack into view, hence -1.
    if (MobileInputHelper::UserSwipedRight()) engine::Start(ChangePackAsync(-1));
    else if (MobileInputHelper::UserSwipedLeft()) engine::Start(ChangePackAsync(1));
}

// --- Packs ---------------------------------------------------------------------------------------------------------------------------

Task<> SongPackUIMenu::ChangePackAsync(int increment) {
    // Beyond either end the index comes back unchanged, which the check below takes as nothing to
    // do: on the last of three packs, +1 gives 2 again. An increment of 0 leaves the index alone
    // too but is let through, so that the present pack can be shown anew.
    const int index = IntegerExtensions::IncrementListIndex(Packs().CurrentIndex, increment, int(Packs().CurrentList.size()), false);
    // The panel of memories belongs to the pack below it.
    if (!AllowChangePack || MemoryItemSideMenu_->IsShowing() || (increment != 0 && index == Packs().CurrentIndex)) co_return;
    co_await ShowPackAsync(index);
}

// Turns the target into a difference, so that the guards of ChangePackAsync apply here too: from
// pack 1 to pack 4 is +3. Choosing the present pack does nothing unless it isn't loaded, in which
// case this is another try.
Task<> SongPackUIMenu::ChangeSongPackByIndexAsync(int index) {
    const int increment = index - Packs().CurrentIndex;
    if (increment == 0 && CurrentSongPack()->IsLoaded()) co_return;
    // The error is held back until the list has been put right, and only then raised again. A
    // change that was refused raises nothing but also leaves CurrentIndex where it was, so the
    // index is what tells whether the mark must go back.
    const auto change = co_await engine::Attempt(ChangePackAsync(increment));
    if (Packs().CurrentIndex != index) SetUpQuickSelectMenu(); // where the mark went ahead
    if (change.IsFailed()) std::rethrow_exception(change.Error);
}

Task<> SongPackUIMenu::ShowPackAsync(int index) {
    const auto held = CanvasGroup_->Hold();
    // HoldInput holds AllowChangePack, which makes ChangePackAsync refuse a second change until
    // this one is through.
    const Held heldToo[] = {HoldInput(), InfoMenu_->HoldInput(), MemoryItemSideMenu_->HoldInput()};
    const auto pack = Packs().CurrentList.at(std::size_t(index));
    // Loading comes before CurrentIndex moves: if it fails, the old pack stays chosen. The steps
    // after the move read the new index, directly or through CurrentSongPack.
    co_await pack->LoadIntermediateAssetsAsync();
    Packs().CurrentIndex = index;
    SetUpQuickSelectMenu();
    HiddenBackgroundButtonController_->SetUp(pack, AnimationController_, StoryBoardPlayer_);
    // The old lock menu has to go while the member still points to it, because
    // DisplayLockMenuAsync below replaces it.
    if (CurrentDisplayingLockMenu_) co_await CurrentDisplayingLockMenu_->HideAsync(0);
    InfoMenu_->SetUp(pack);
    ShowMemoryItems();
    // An unlocked pack brings in its own camera effects. For a locked one that is left to the lock
    // menu, which receives the same effects as its default.
    co_await engine::WhenAll{AnimationController_->PlayChangePackAnimationAsync(pack, Packs().PrevSelect(), Packs().NextSelect()),
                             Packs().LoadProximityIntermediateAssetsAsync(Packs().CurrentIndex),
                             pack->IsUnlocked() ? CameraEffectVariableAnimationHelper::PlayAnimationAsync(
                                                      this, CameraEffectController_, pack->LoadData->CameraEffectData(), ChangeSeconds)
                                                : DisplayLockMenuAsync()};
}

// Called when a pack is shown and again when it is unlocked, since a locked pack hides the panel.
// Loading the collection is started but not awaited, so the change of pack doesn't wait for it.
void SongPackUIMenu::ShowMemoryItems() {
    const auto& pack = *CurrentSongPack();
    const bool hasThem = pack.IsUnlocked() && pack.LoadData->HasMemoryItemCollections();
    MemoryItemSideMenu_->Object().SetActive(hasThem);
    if (hasThem) engine::Start(MemoryItemSideMenu_->LoadNewCollectionAsync(pack.LoadData->MemoryItemCollectionLoadPath));
}

// Builds the whole list anew, so it must be called whenever the chosen pack or a lock changes. The
// position in CurrentList doubles as the index that a click passes on.
void SongPackUIMenu::SetUpQuickSelectMenu() {
    SongPackQuickSelectMenu::Infos infos;
    for (const auto& pack : Packs().CurrentList) {
        const int index = int(infos.size());
        infos.push_back({.SongPackName = pack->Name(),
                         .SongPackIndex = index,
                         .IsFirst = index == 0,
                         .IsLast = index == int(Packs().CurrentList.size()) - 1,
                         .IsSelected = index == Packs().CurrentIndex});
    }
    QuickSelectMenu_->SetUpData(std::move(infos), [this](const auto& info, auto& row) {
        // Index and row are captured by value because the click comes long after this callback has
        // returned. The row is marked before the change has succeeded; ChangeSongPackByIndexAsync
        // corrects that if needed.
        row.TargetButton->SetClick(this, [this, index = info.SongPackIndex, row] {
            QuickSelectMenu_->Mark(row);
            engine::Start(ChangeSongPackByIndexAsync(index));
        });
    });
}

// --- Locked packs --------------------------------------------------------------------------------------------------------------------

Task<> SongPackUIMenu::DisplayLockMenuAsync() {
    const auto pack = CurrentSongPack();
    const auto rule = pack->LoadData->UnlockMethodIdentifier;
    // Without a rule this clears the member as well, so the next change of pack doesn't hide an
    // earlier menu again.
    CurrentDisplayingLockMenu_ = rule ? GetLockMenu(rule->IdentityName) : Ref<AGenericLockMenu>();
    if (!CurrentDisplayingLockMenu_) co_return;
    CurrentDisplayingLockMenu_->DefaultCameraEffectData =
        std::make_shared<CameraEffectVariableValueCollection>(pack->LoadData->CameraEffectData());
    // The callback keeps its own copy of the pack, so it unlocks the one this menu was opened for.
    co_await CurrentDisplayingLockMenu_->DisplayAsync(ChangeSeconds, rule, [=, this] { UnlockPack(pack); });
}

Ref<AGenericLockMenu> SongPackUIMenu::GetLockMenu(std::string_view identityName) const {
    using Type = LockConditionMethodIdentifier::IdentifierType;
    if (identityName == Type::NotImplemented) return NotImplementedLockMenu_;
    if (identityName == Type::PlayerStoryProgress) return PlayerStoryProgressLockMenu_;
    // Raised through DisplayLockMenuAsync into ShowPackAsync, so a new kind of lock needs a branch
    // here before a pack can use it.
    throw engine::ArgumentError("Not a valid UnlockMethodIdentifier: {}", identityName);
}

void SongPackUIMenu::UnlockPack(const std::shared_ptr<SongPackInformation>& pack) {
    // Index 1 picks the second clip; every other value falls back to the first.
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::Music,
                                               pack->LoadData->UnlockSFXIndex == 1 ? UnlockSongPasck_SFX_1_ : UnlockSongPasck_SFX_0_);
    // Must come before the two refreshes, which show the pack by its new state.
    pack->SaveData.Unlock();
    SetUpQuickSelectMenu();
    ShowMemoryItems();
}

// --- Where it leads ------------------------------------------------------------------------------------------------------------------

Task<> SongPackUIMenu::SelectPackAsync() {
    const auto pack = CurrentSongPack();
    if (!AllowEnterSelectionMenu || !pack->IsUnlocked()) co_return;
    const auto held = CanvasGroup_->Hold();
    const Held heldToo[] = {HoldInput(), InfoMenu_->HoldInput()};
    if (!co_await DownloadSongsAsync(pack)) co_return;
    // Begun before the animation, so that loading and animation overlap.
    const auto songs = LoadingScreen::LoadAhead(SceneNames::SelectionMenu);
    // Read before the animation plays, so that the player who stays here after a failed load gets
    // the former volume back.
    const float volume = AudioManager::Instance->GetChannelVolume(AudioChannel::Music);
    co_await AnimationController_->PlayEnterSelectionMenuAnimationAsync();
    const auto entering = co_await engine::Attempt(LoadingScreen::LoadSceneAsync(SceneNames::SelectionMenu));
    if (!entering.IsFailed()) co_return;
    AudioManager::Instance->SetChannelVolume(AudioChannel::Music, volume, false);
    co_await NoticeMenu::DisplayFailureAsync(SceneNames::SelectionMenu, entering.Error);
}

// With nothing left to download the answer is true at once. Otherwise isUpdate decides each way
// out that brings nothing: without internet, after a No or after a failed download, the player
// still gets in if a song is already playable, and is kept out if none is. The pack is taken by
// value, so the coroutine keeps it alive across its awaits.
Task<bool> SongPackUIMenu::DownloadSongsAsync(std::shared_ptr<SongPackInformation> pack) {
    const auto downloader = pack->RemoteAssetDownloader;
    const std::int64_t size = co_await downloader->GetDownloadSizeAsync();
    if (size == 0) co_return true;
    const bool isUpdate = co_await downloader->CanBePlayedWithoutAsync(); // no server keeps the player from what is here
    if (!downloader->CanDownloadContent()) {
        if (isUpdate) co_return true;
        co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SongPackMenu_No_Internet_To_Download_Resources"));
        co_return false;
    }
    const char* key = isUpdate ? "SongPackMenu_Confirm_Download_News" : "SongPackMenu_Confirm_Download_Resources";
    const std::string question =
        engine::FormatText(TextManager::GetParsedTextByKey(key), IntegerExtensions::IntToHumanReadableFileSize(size));
    if (co_await DoubleChoiceMenu::GetDecisionAsync(question) != DoubleChoiceMenu::Decision::Yes) co_return isUpdate;
    const auto outcome = co_await engine::Attempt(downloader->DownloadAssetsWithProgressBarAsync());
    if (outcome.IsFailed()) engine::Log::Failure("the songs of " + pack->Name(), outcome.Error); // the player has read it
    if (outcome.IsDone()) {
        co_await AddressablePathLookUp::ForceLoadLibraryAsync(); // the server may not have answered before
        SongPackAchievementInformationInstance::Forget();
        engine::Start(SongPackAchievementInformationInstance::InitializeAsync()); // what these songs are worth has come too
    }
    co_return outcome.IsDone() || isUpdate;
}

Task<> SongPackUIMenu::ExitAsnyc() {
    const auto held = CanvasGroup_->Hold();
    const Held heldToo[] = {HoldInput(), InfoMenu_->HoldInput()};
    // The packs are released only if leaving succeeded, because a browser that stays open still
    // reads them.
    if (co_await LoadingScreen::LeaveAsync(SceneNames::StartMenu, 0.75f, LoadingScreen::Mode::Center)) Packs().Release();
}

// --- What is allowed -----------------------------------------------------------------------------------------------------------------

void SongPackUIMenu::EnableInput(bool enable) {
    // Both switches are needed: the base's state feeds AcceptInput, which Update asks before it
    // takes a swipe, while the canvas group governs its own controls.
    GenericMenu::EnableInput(enable);
    CanvasGroup_->Interactable = enable;
}

} // namespace QuorBrindlex
