#pragma once

#include "core/memoryitems/MemoryItemInformation.h"
#include "engine/audio/AudioClip.h"
#include "engine/task/Event.h"
#include "engine/task/Waits.h"
#include "foundation/animations/GenericMonoAnimation.h"
#include "menus/memories/MemoryItemViewMenu.h"
#include "ui/AGenericUIButtonList.h"

#include <functional>
#include <memory>
#include <string>

namespace QuorBrindlex {

/// The button of a memory item in a list. It looks and sounds locked until its item is unlocked.
class MemoryItemSideMenuItemController : public GenericMonoAnimation {
public:
    using Item = std::shared_ptr<MemoryItemInformation>;
    /// `display` shows it at once.
    void SetUp(Item item, std::function<void(Item)> buttonAction, bool display);
    /// Shows it with its present look, or hides it.
    void Display(bool display);
    void ApplyLockedEffect();
    /// Lets go of the item and its picture, until the next `SetUp`.
    void Release();
    void SetInteracterable(bool interacterable) { DisplayItemButton_->SetInteractable(interacterable); }
    const Item& MemoryItem() const { return MemoryItem_; }

private:
    void Created() override;

    std::shared_ptr<engine::AudioClip> OpenUnlockedSFX_, OpenLockedSFX_;
    Ref<engine::Label> IndexText_;
    Ref<engine::Gradient> Outline_;
    Ref<engine::Image> ItemImage_;
    Ref<DigitalGlitchSpriteController> GlitchEffect_;
    Ref<engine::Button> DisplayItemButton_;
    DATA(MemoryItemSideMenuItemController, OpenUnlockedSFX_, OpenLockedSFX_, IndexText_, Outline_, ItemImage_, GlitchEffect_,
         DisplayItemButton_)

    Item MemoryItem_;
    std::function<void(Item)> ButtonAction_;
    engine::Subscription ObserveUnlockStream_;
};

/// The memory items of a pack side by side; each opens in the viewer.
class MemoryItemButtonList : public AGenericUIButtonList<ListEntry<MemoryItemSideMenuItemController>> {
public:
    void SetUp(const std::vector<std::shared_ptr<MemoryItemInformation>>& items, const Ref<MemoryItemViewMenu>& viewMenu);

private:
    DATA(MemoryItemButtonList)
};

/// A panel that folds out below its button, which tells how much of a collection is unlocked. Its scene says which collection.
class MemoryItemSideMenu : public Component, public IHideForView, public IUInteracterable {
public:
    /// A newer call cancels one that still runs. What failed is tried again when the panel is opened.
    Task<> LoadNewCollectionAsync(std::string path);
    void Release();
    bool IsLoaded() const { return CurrentCollection_ && CurrentCollection_->IsLoaded(); }
    const std::shared_ptr<MemoryItemCollection>& CurrentCollection() const { return CurrentCollection_; }

    Task<> ShowAsync(bool show, float animationDurationInSeconds);
    /// From the beginning of the unfolding to the end of the folding.
    bool IsShowing() const { return isShowing_; }

    void DisplayForView() override { HideForView_.PlayHideForViewAnimation(this, canvasGroup_, false); }
    void HideForView() override { HideForView_.PlayHideForViewAnimation(this, canvasGroup_, true); }
    Held HoldInput() override { return HoldPanel(canvasGroup_); }

private:
    void Started() override;
    Task<> LoadAsync(std::string path);
    Task<> FinishLoadingAsync();
    void ShowUnlockedCount(int unlocked);
    Task<> PlayLoadingAnimationAsync(bool play, float duration);

    std::shared_ptr<engine::AudioClip> OpenSFX_, CloseSFX_;
    Ref<engine::Button> ShowButton_;
    Ref<DigitalGlitchSpriteController> ShowButtonIconGlitchController_;
    Ref<engine::Label> PercentageText_;
    Ref<engine::Image> Mask_;
    Ref<engine::PanelGroup> canvasGroup_, LoadingMenuCanvasGroup_;
    Ref<SceneObject> menuRectTransform_;
    Ref<MemoryItemButtonList> content_;
    Ref<MemoryItemViewMenu> ViewMenu_;
    float AnimationDuration_ = 0.5f, OverlayExpandOpacity_ = 0.5f, OverlayShrinkOpacity_ = 0;
    DATA(MemoryItemSideMenu, OpenSFX_, CloseSFX_, ShowButton_, ShowButtonIconGlitchController_, PercentageText_, Mask_, canvasGroup_,
         LoadingMenuCanvasGroup_, menuRectTransform_, content_, ViewMenu_, AnimationDuration_, OverlayExpandOpacity_, OverlayShrinkOpacity_)

    std::shared_ptr<MemoryItemCollection> CurrentCollection_;
    std::string CurrentLoadPath_;
    engine::SharedTask<> Loading_; // the last one
    bool isShowing_ = false;
    engine::Subscription MemoryItemUnlockNumberObserveStream_;
    HideForViewHelper HideForView_;
};

} // namespace QuorBrindlex
