/*
 * Folds a pack's information panel in and out together with its music, and opens one of three
 * submenus on it. Started connects the buttons and watches, while SetUp hands over the pack that
 * decides what can be opened and which buttons are there. Clicks run as tasks that hold the canvas
 * group until their animations end. The red dots are read from flags in the save, so code that
 * sets a flag calls UpdateRedDots right after.
 */
#include "menus/packs/SongPackInformationMenu.h"

#include "core/audio/AudioManager.h"
#include "core/save/SaveManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "menus/packs/SongPackInfoMenuMusicPlayerMenu.h"
#include "menus/packs/SongPackInfoSubMenus.h"
#include "ui/NoticeMenu.h"
#include "ui/PanelAnimations.h"

namespace QuorBrindlex {

COMPONENT(SongPackInformationMenu)

static constexpr float FoldSeconds = 0.5f, UnderlayShownOpacity = 0.5f;
// Red is 120 / 255 with green and blue left full, which tints the parts a light cyan.
static constexpr engine::Color OpenPageColor{0.47058824f, 1, 1, 1};

// What the player has opened once, whatever the pack.
static constexpr const char *SaveKeyPrefix = "SongPackInfoMenu", *ClickedMenu = "ClickedSongPackInfoMenu",
                            *ClickedMemoryItems = "ClickedMemoryItemMenu", *ClickedMemoryPlayback = "ClickedMemoryPlaybackMenu",
                            *ClickedAchievements = "ClickedAchievementMenu";

void SongPackInformationMenu::Started() {
    ShowMenuButton_->OnClick(this, &SongPackInformationMenu::ToggleAsync);
    UnderlayButton_->OnClick(this, &SongPackInformationMenu::ToggleAsync);
    // The three buttons differ in flag and submenu alone, so one lambda wires them. The inner
    // handlers copy what they use because they run long after Started has returned.
    const auto opens = [this](const Ref<engine::Button>& button, const char* flag, const Ref<AGenericSongPackInfoSubMenu>& subMenu) {
        button->OnClick(this, [=, this] {
            SaveManager::SaveValue(flag, true, SaveKeyPrefix);
            UpdateRedDots();
            engine::Start(ShowSubMenuAsync(subMenu));
        });
        // The tint follows the submenu itself and not the click, so it also goes away when another
        // button or the folding of the whole panel closes the submenu.
        engine::Watch(
            this, [subMenu] { return subMenu->IsShowing(); },
            [button](bool isOpen) {
                for (const char* part : {"Icon", "Caption"})
                    button->Object().FindByPath(part)->Get<engine::Graphic>()->Color = isOpen ? OpenPageColor : engine::Color();
            });
    };
    opens(MemoryItemMenuButton_, ClickedMemoryItems, MemoryItemMenu_);
    opens(MemoryPlaybackMenuButton_, ClickedMemoryPlayback, MemoryPlaybackMenu_);
    opens(AchievementButton_, ClickedAchievements, AchievementSubMenu_);
    // Covers a pack that gets unlocked without a new SetUp. Before the first SetUp there is no
    // pack, and CanBeOpened counts that as locked.
    engine::Watch(
        this, [this] { return CanBeOpened(); },
        [this](bool isUnlocked) {
            ShowMenuButton_->SetInteractable(isUnlocked);
            UpdateRedDots();
        });
}

void SongPackInformationMenu::SetUp(std::shared_ptr<SongPackInformation> newSongPack) {
    // The pack has to be stored first, since UpdateRedDots asks CanBeOpened about it. It must not
    // be null: the lines below read from it.
    CurrentSongPack_ = std::move(newSongPack);
    UpdateRedDots();
    MemoryItemMenuButton_->Object().SetActive(CurrentSongPack_->LoadData->HasMemoryItemCollections());
    MemoryPlaybackMenuButton_->Object().SetActive(CurrentSongPack_->HasPlaybackMemories());
}

bool SongPackInformationMenu::CanBeOpened() const { return CurrentSongPack_ && CurrentSongPack_->IsUnlocked(); }

void SongPackInformationMenu::UpdateRedDots() {
    const auto marks = [](const Ref<SceneObject>& dot, const char* flag) {
        // The fallback is false, so a flag that was never saved shows its dot, and a saved true
        // hides it.
        dot->SetActive(!SaveManager::LoadValue(flag, false, SaveKeyPrefix));
    };
    // Has to run before the check below, which overrules it: for a locked pack the dot stays off
    // even if the menu was never opened.
    marks(ShowButtonRedDot_, ClickedMenu);
    if (!CanBeOpened()) ShowButtonRedDot_->SetActive(false); // it would call to a locked door
    marks(MemoryItemMenuButtonRedDot_, ClickedMemoryItems);
    marks(MemoryPlaybackButtonRedDot_, ClickedMemoryPlayback);
    marks(AchievementButtonRedDot_, ClickedAchievements);
}

// --- Folding -------------------------------------------------------------------------------------------------------------------------

Task<> SongPackInformationMenu::ToggleAsync() {
    if (InTutorialMode_ && !IsShowing_) // what was opened before can be closed
        co_return co_await NoticeMenu::DisplayAsync(TutorialModeLocalizationLookupSource::GetDefault().PleaseFinishTutorialMessage());
    // Lives until the coroutine ends, so the panel is held through both animations and a second
    // toggle can't cross the first.
    const auto held = SelfCanvasGroup_->Hold();
    SaveManager::SaveValue(ClickedMenu, true, SaveKeyPrefix);
    UpdateRedDots();
    // The direction is picked here, before ShowAsync or ExitAsync changes IsShowing_. An open
    // submenu folds away alongside the panel, not after it.
    co_await engine::WhenAll{HideCurrentShowingSubMenuAsync(), IsShowing_ ? ExitAsync() : ShowAsync()};
}

Task<> SongPackInformationMenu::ShowAsync() {
    IsShowing_ = true;
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayMenuSFX_);
    co_await engine::WhenAll{ShowAnimationAsync(true), MusicPlayer_->DisplayAsync()};
}

Task<> SongPackInformationMenu::ExitAsync() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, ExitMenuSFX_);
    co_await engine::WhenAll{ShowAnimationAsync(false), MusicPlayer_->HideAsync()};
    IsShowing_ = false;
}

Task<> SongPackInformationMenu::ShowAnimationAsync(bool show) {
    // Needed in both directions: the underlay has to be active for its fade to be seen, and it is
    // turned off after the fold when hiding.
    Underlay_->Object().SetActive(true);
    // Unfolded, the panel takes two thirds of the menu's own height, so 900 gives 600. The height
    // is measured on each call and follows a changed layout.
    const float height = show ? SelfRectTransform_->GetRect()->Size().y * 2 / 3 : 0;
    co_await PanelAnimations::FoldAsync(this, MenuRectTransform_, height, Underlay_, show ? UnderlayShownOpacity : 0, FoldSeconds);
    Underlay_->Object().SetActive(show);
}

// --- What it opens -------------------------------------------------------------------------------------------------------------------

Task<> SongPackInformationMenu::ShowSubMenuAsync(Ref<AGenericSongPackInfoSubMenu> subMenu) {
    const auto held = SelfCanvasGroup_->Hold();
    // Must be read before the hiding below, after which the submenu no longer counts as showing.
    // This is how a second click on the same button closes it and stops there.
    const bool wasShowing = subMenu->IsShowing();
    co_await HideCurrentShowingSubMenuAsync();
    if (wasShowing) co_return;
    // A failure is caught as a result, so it ends in a notice that names the pack while the panel
    // itself stays unfolded.
    const auto showing = co_await engine::Attempt(subMenu->ShowMenuAsync(CurrentSongPack_, FoldSeconds));
    if (showing.IsFailed()) co_await NoticeMenu::DisplayFailureAsync("what belongs to " + CurrentSongPack_->Name(), showing.Error);
}

Task<> SongPackInformationMenu::HideCurrentShowingSubMenuAsync() {
    // All three are asked to hide, open or not, so nothing has to remember which one is open. Each
    // is awaited before the next.
    for (const auto& subMenu : {MemoryItemMenu_, MemoryPlaybackMenu_, AchievementSubMenu_}) co_await subMenu->HideMenuAsync(FoldSeconds);
}

} // namespace QuorBrindlex
