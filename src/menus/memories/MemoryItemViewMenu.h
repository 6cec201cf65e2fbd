#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/graphics/ParticleSystem.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "foundation/PinchControllers.h"
#include "menus/memories/MemoryItemViewPanels.h"
#include "ui/HideForViewHelper.h"
#include "ui/visuals/DigitalGlitchSpriteController.h"

#include <memory>

namespace QuorBrindlex {

/// How the picture of a locked memory item glitches.
struct MemoryItemMenuEffect {
    static constexpr float MemoryItemLockGlitchIntensity = 0.4f, MemoryItemLockGrayScale = 0.8f, MemoryItemScanLineJitter = 0.7f,
                           MemoryItemHorizontalShake = 0.1f;
    /// All of it at 1, nothing at 0.
    static void Apply(DigitalGlitchSpriteController& glitch, float strength);
};

/// Shows one memory item large: its picture, which two fingers zoom and turn, its texts and its date. A locked one can be unlocked here.
class MemoryItemViewMenu : public GenericMenu, public IUInteracterable {
public:
    /// Ends when everything is shown. While an item is shown, others are ignored.
    Task<> DisplayAsync(std::shared_ptr<MemoryItemInformation> memoryItem);
    Task<> HideAsync();
    /// From the beginning of a display to the end of a hide.
    bool IsDisplaying() const { return IsDisplaying_; }

    Held HoldInput() override { return HoldPanel(CanvasGroup_); }

private:
    static constexpr float DisplayDuration = 0.5f;
    void Created() override;
    Task<> PlayOpenAnimationAsync();
    Task<> BuyAsync();
    void Unlock(MemoryItemInformation& item);
    Task<> PlayUnlockAnimationAsync();
    void ApplyLockEffect();

    std::shared_ptr<engine::AudioClip> UnlockSFX_;
    Ref<engine::Button> PreInfoButton_, InfoButton_, BuyButton_, HideButton_;
    Ref<SizePinchController> ItemSizePinchController_;
    Ref<RotatePinchController> ItemRotatePinchController_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<SceneObject> TitleTextBackgroundRectTransform_;
    Ref<engine::Label> TitleText_, DateText_;
    Ref<engine::Image> ItemImage_;
    Ref<DigitalGlitchSpriteController> glitchEffect_;
    Ref<engine::ParticleSystem> UnlockParticles_;
    Ref<AMemoryItemViewDisplayInfoMenu> DateDisplayInfoMenu_;
    Ref<AGenericMemoryItemViewLockInfoDisplayer> LockByMemoryKeyInfoDisplayer_;
    Ref<MemoryItemViewMemoryKeyLockMenu> LockByMemoryKeyMenu_;
    DATA(MemoryItemViewMenu, UnlockSFX_, PreInfoButton_, InfoButton_, BuyButton_, HideButton_, ItemSizePinchController_,
         ItemRotatePinchController_, CanvasGroup_, TitleTextBackgroundRectTransform_, TitleText_, DateText_, ItemImage_, glitchEffect_,
         UnlockParticles_, DateDisplayInfoMenu_, LockByMemoryKeyInfoDisplayer_, LockByMemoryKeyMenu_)

    std::shared_ptr<MemoryItemInformation> CurrentMemoryItem_; // stays when the viewer closes
    bool IsDisplaying_ = false;
};

} // namespace QuorBrindlex
