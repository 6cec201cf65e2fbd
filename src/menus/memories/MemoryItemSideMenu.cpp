/*
 * Runs a panel that unfolds below its button to list the memory items of one collection.
 * LoadNewCollectionAsync keeps the path and starts a shared load; ShowAsync waits for that same
 * load behind a loading cover and then fills the button list, so loading can begin long before the
 * panel is opened. A watch on the collection keeps the count at the button current, and the button
 * of a locked item watches that item to change its look on an unlock. A button needs its item from
 * SetUp before it can be displayed.
 */
#include "menus/memories/MemoryItemSideMenu.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/QuorEasing.h"
#include "ui/NoticeMenu.h"
#include "ui/PanelAnimations.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(MemoryItemSideMenuItemController)
COMPONENT(MemoryItemButtonList)
COMPONENT(MemoryItemSideMenu)

using engine::StepClock;

static void PlaySound(const std::shared_ptr<engine::AudioClip>& clip) {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, clip);
}

// --- One item ------------------------------------------------------------------------------------------------------------------------

void MemoryItemSideMenuItemController::Created() {
    // Bound once: the handler reads the item and the action at the moment of the click, so SetUp
    // can give this button another item without binding again.
    DisplayItemButton_->OnClick(this, [this] {
        PlaySound(MemoryItem_->IsUnlocked() ? OpenUnlockedSFX_ : OpenLockedSFX_);
        if (ButtonAction_) ButtonAction_(MemoryItem_);
    });
}

void MemoryItemSideMenuItemController::SetUp(Item item, std::function<void(Item)> buttonAction, bool display) {
    MemoryItem_ = std::move(item);
    ButtonAction_ = std::move(buttonAction);
    ItemImage_->Picture = MemoryItem_->Sprite;
    IndexText_->SetText(MemoryItem_->ItemIndexString());
    if (display) Display(true);

    ObserveUnlockStream_.Stop();
    if (MemoryItem_->IsUnlocked()) return;
    // The condition holds its own pointer to the item, but the callback reads MemoryItem_, which
    // is why Release stops the watch before it resets that field.
    ObserveUnlockStream_ = engine::WatchChanges(
        this, [item = MemoryItem_] { return item->IsUnlocked(); },
        [this](bool isUnlocked) {
            if (!isUnlocked || !Object().IsActive()) return;
            engine::Log::Info("Unlocked {}", MemoryItem_->LoadData->Name);
            Display(true);
        });
}

// Needs an item even for hiding, since the lock look is applied in both cases; the last SetActive
// decides whether the object stays active.
void MemoryItemSideMenuItemController::Display(bool display) {
    Object().SetActive(true);
    SetInteracterable(display);
    Object().SetAngles(glm::vec3(0));
    ApplyLockedEffect();
    Object().SetActive(display);
}

void MemoryItemSideMenuItemController::ApplyLockedEffect() {
    constexpr engine::Color white{1, 1, 1, 1}, cyan{0, 1, 1, 1}, blue{0, 0, 0.8f, 1};
    const bool isUnlocked = MemoryItem_->IsUnlocked();
    GlitchEffect_->EnableEffect(!isUnlocked);
    MemoryItemMenuEffect::Apply(*GlitchEffect_, 1);
    Outline_->Color1 = IndexText_->Color = isUnlocked ? cyan : white;
    Outline_->Color2 = isUnlocked ? blue : white;
}

void MemoryItemSideMenuItemController::Release() {
    ObserveUnlockStream_.Stop();
    ButtonAction_ = nullptr;
    MemoryItem_.reset();
    ItemImage_->Picture.reset();
}

void MemoryItemButtonList::SetUp(const std::vector<std::shared_ptr<MemoryItemInformation>>& items,
                                 const Ref<MemoryItemViewMenu>& viewMenu) {
    AGenericUIButtonList::SetUp(items, [&](const auto& item, const auto& button) {
        button.Controller->SetUp(item, [viewMenu](const auto& shown) { engine::Start(viewMenu->DisplayAsync(shown)); }, true);
    });
    // The search includes inactive objects because those are the ones wanted: a button that this
    // list does not use gives up the item and picture of an earlier one.
    for (const auto& button : ContentTransform_->FindAll<MemoryItemSideMenuItemController>(engine::Search::InactiveToo))
        if (!button->Object().IsActiveSelf()) button->Release();
}

// --- The panel -----------------------------------------------------------------------------------------------------------------------

void MemoryItemSideMenu::Started() {
    ShowButton_->OnClick(this, [this] { engine::Start(ShowAsync(!isShowing_, AnimationDuration_)); });
}

Task<> MemoryItemSideMenu::LoadNewCollectionAsync(std::string path) {
    Release();
    CurrentLoadPath_ = path;
    Loading_ = LoadAsync(path);
    co_await Loading_;
}

Task<> MemoryItemSideMenu::LoadAsync(std::string path) {
    const auto collection = co_await MemoryItemCollection::LoadMemoryItemOnAddressableAddressAsync(path);
    // If "a" is still loading when "b" is asked for, the field holds "b" by the time "a" arrives,
    // and the late result is dropped before it can replace the collection or its watch.
    if (path != CurrentLoadPath_) throw engine::Cancelled{};
    CurrentCollection_ = collection;
    MemoryItemUnlockNumberObserveStream_ =
        engine::Watch(this, [collection] { return collection->UnlockedItemNum(); }, [this](int unlocked) { ShowUnlockedCount(unlocked); });
}

Task<> MemoryItemSideMenu::FinishLoadingAsync() {
    // A newer load may replace Loading_ during the wait; the copy keeps hold of the awaited one.
    const auto loading = Loading_;
    co_await loading;
    if (IsLoaded()) co_await CurrentCollection_->LoadPixelsAsync();
}

void MemoryItemSideMenu::Release() {
    MemoryItemUnlockNumberObserveStream_.Stop();
    if (CurrentCollection_) CurrentCollection_->Release();
    PercentageText_->SetText("");
}

void MemoryItemSideMenu::ShowUnlockedCount(int unlocked) {
    const int all = CurrentCollection_->TotalItemNum();
    // With 3 of 12 unlocked, missing is 0.75: intensity 0.375, gray scale 0.75, text "3/12". An
    // empty collection counts as complete, which avoids a division by zero and leaves the text
    // empty.
    const float missing = all == 0 ? 0 : 1 - float(unlocked) / float(all);
    ShowButtonIconGlitchController_->EnableEffect(true);
    ShowButtonIconGlitchController_->GlitchIntensity = 0.5f * missing;
    ShowButtonIconGlitchController_->GrayScale = missing;
    PercentageText_->SetText(unlocked == all ? "" : fmt::format("{}/{}", unlocked, all));
}

Task<> MemoryItemSideMenu::ShowAsync(bool show, float animationDurationInSeconds) {
    const auto held = HoldInput();
    isShowing_ = true;
    if (show) {
        // With no duration the cover is there at once, so the list is emptied behind it before the
        // panel unfolds.
        co_await PlayLoadingAnimationAsync(true, 0);
        content_->SetUp({}, ViewMenu_);
    }
    PlaySound(show ? OpenSFX_ : CloseSFX_);
    Mask_->Object().SetActive(true);
    const float height = show ? Object().GetRect()->Size().y * 0.75f : 0;
    co_await PanelAnimations::FoldAsync(this, menuRectTransform_, height, Mask_, show ? OverlayExpandOpacity_ : OverlayShrinkOpacity_,
                                        animationDurationInSeconds);
    Mask_->Object().SetActive(show);
    isShowing_ = show;
    if (!show) co_return;

    // A load that is over but left no loaded collection is started again with the same path.
    if (Loading_.IsDone() && !IsLoaded()) Loading_ = LoadAsync(CurrentLoadPath_);
    // Attempt turns an exception into a result, so the cover fades in either case before a failure
    // is reported. A result without failure can still come without a loaded collection, hence the
    // test before the list is filled.
    const auto loaded = co_await engine::Attempt(FinishLoadingAsync());
    co_await PlayLoadingAnimationAsync(false, 0.3f);
    if (!loaded.IsFailed()) {
        if (IsLoaded()) content_->SetUp(CurrentCollection_->List, ViewMenu_);
        co_return;
    }
    co_await NoticeMenu::DisplayFailureAsync(CurrentLoadPath_, loaded.Error);
    co_await ShowAsync(false, animationDurationInSeconds);
}

Task<> MemoryItemSideMenu::PlayLoadingAnimationAsync(bool play, float duration) {
    LoadingMenuCanvasGroup_->BlocksPointer = true;
    // Showing runs the alpha from 0 to 1, hiding from 1 to 0; the pointer is blocked throughout
    // either fade.
    const float start = play ? 0.f : 1.f;
    co_await engine::Animate(
        this, duration,
        [=, this](float progress) { LoadingMenuCanvasGroup_->Alpha = QuorEasing::EaseInOutSine(start, 1 - start, progress); },
        StepClock::Unscaled);
    LoadingMenuCanvasGroup_->BlocksPointer = play;
}

} // namespace QuorBrindlex
