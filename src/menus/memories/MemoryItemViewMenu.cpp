/*
 * Shows one memory item at a time and lets the player unlock it with memory keys. DisplayAsync
 * checks the item, resets the panels and then runs the opening animation together with the lock
 * hint and the date. Buying hands a callback to the key menu; once that calls Unlock, the item is
 * saved as unlocked and the glitch fades out. The buttons, the effect and the animations work on
 * CurrentMemoryItem_, so it has to be set before they run.
 */
#include "menus/memories/MemoryItemViewMenu.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/QuorEasing.h"
#include "foundation/StringExtensions.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "ui/TextReaderManager.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(MemoryItemViewMenu)

using engine::StepClock;

void MemoryItemMenuEffect::Apply(DigitalGlitchSpriteController& glitch, float strength) {
    // Scales each value alike: at strength 0.5 the intensity is 0.2, the gray scale 0.4, the
    // jitter 0.35 and the shake 0.05.
    glitch.GlitchIntensity = MemoryItemLockGlitchIntensity * strength;
    glitch.GrayScale = MemoryItemLockGrayScale * strength;
    glitch.ScanlineJitter = MemoryItemScanLineJitter * strength;
    glitch.HorizontalShake = MemoryItemHorizontalShake * strength;
}

void MemoryItemViewMenu::Created() {
    PreInfoButton_->OnClick(this, [this] {
        const auto& texts = *CurrentMemoryItem_->LoadData;
        engine::Start(TextReaderManager::Instance->DisplayAsync(texts.PreName, texts.PreDescription));
    });
    InfoButton_->OnClick(this, [this] {
        const auto& texts = *CurrentMemoryItem_->LoadData;
        engine::Start(TextReaderManager::Instance->DisplayAsync(texts.Name, texts.Description));
    });
    BuyButton_->OnClick(this, &MemoryItemViewMenu::BuyAsync);
    HideButton_->OnClick(this, &MemoryItemViewMenu::HideAsync);
    // The condition looks through CurrentMemoryItem_ each time, so this one watch covers both a
    // change of item and the unlocking of the item on show.
    engine::Watch(
        this, [this] { return CurrentMemoryItem_ && !CurrentMemoryItem_->IsUnlocked(); },
        [this](bool isLocked) {
            BuyButton_->Object().SetActive(isLocked);
            InfoButton_->Object().SetActive(!isLocked); // one place for both
        });
}

Task<> MemoryItemViewMenu::DisplayAsync(std::shared_ptr<MemoryItemInformation> memoryItem) {
    if (IsDisplaying_) co_return;
    // An item with another lock or other facts has no panels here; it must not leave a viewer that nobody can close.
    const auto& data = *memoryItem->LoadData;
    if (!data.UnlockMethodIdentifier ||
        data.UnlockMethodIdentifier->IdentityName != LockConditionMethodIdentifier::IdentifierType::MemoryKey)
        throw engine::ArgumentError("{} has no lock for memory keys", memoryItem->AddressableAddress);
    if (!data.DisplayInfo || data.DisplayInfo->Identifier != MemoryItemDisplayViewInfoContainer::MemoryItemDisplayInfoIdentifier::Date)
        throw engine::ArgumentError("{} has no date", memoryItem->AddressableAddress);

    IsDisplaying_ = true;
    CurrentMemoryItem_ = memoryItem;
    Object().SetActive(true);
    const auto held = HoldInput();
    ItemSizePinchController_->Reset();
    ItemRotatePinchController_->Reset();
    // Must be over before the panels are displayed below: the hide of the lock hint ends by
    // clearing its text and deactivating its object, which would undo a display already begun.
    co_await engine::WhenAll{LockByMemoryKeyInfoDisplayer_->HideAsync(0), DateDisplayInfoMenu_->HideAsync(0)};
    TitleText_->SetText("");
    DateText_->SetText("");
    ItemImage_->Picture = memoryItem->Sprite;
    ApplyLockEffect();

    co_await engine::WhenAll{PlayOpenAnimationAsync(), LockByMemoryKeyInfoDisplayer_->DisplayAsync(DisplayDuration, memoryItem),
                             DateDisplayInfoMenu_->DispalyAsync(DisplayDuration, memoryItem)};
}

Task<> MemoryItemViewMenu::PlayOpenAnimationAsync() {
    co_await engine::Animate(
        this, DisplayDuration,
        [this](float progress) {
            // One eased value drives everything: halfway through, the title background has half
            // its width, the title is half resolved and the panel is half opaque. The clamp keeps
            // rounding from pushing it outside 0 to 1.
            const float eased = std::clamp(QuorEasing::EaseInOutSine(0, 1, progress), 0.f, 1.f);
            TitleTextBackgroundRectTransform_->SetScale({eased, 1, 1});
            TitleText_->SetText(StringExtensions::GetFormatedRandomString(CurrentMemoryItem_->LoadData->PreName, eased));
            CanvasGroup_->Alpha = eased;
        },
        StepClock::Unscaled);
    TitleText_->SetText(CurrentMemoryItem_->LoadData->PreName);
}

Task<> MemoryItemViewMenu::HideAsync() {
    if (!IsDisplaying_) co_return;
    const auto held = HoldInput();
    co_await engine::Animate(
        this, DisplayDuration, [this](float progress) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(1, 0, progress); },
        StepClock::Unscaled);
    Object().SetActive(false);
    // Cleared after the fade, so a display asked for while the viewer is still closing is ignored.
    IsDisplaying_ = false;
}

void MemoryItemViewMenu::ApplyLockEffect() {
    glitchEffect_->EnableEffect(!CurrentMemoryItem_->IsUnlocked());
    MemoryItemMenuEffect::Apply(*glitchEffect_, 1);
}

// --- Unlocking -----------------------------------------------------------------------------------------------------------------------

Task<> MemoryItemViewMenu::BuyAsync() {
    // The callback copies this pointer. It keeps the item alive while the key menu waits and makes
    // sure that the item being paid for is the one unlocked, whatever CurrentMemoryItem_ holds by
    // then.
    const auto item = CurrentMemoryItem_;
    if (item->IsUnlocked()) co_return;
    co_await LockByMemoryKeyMenu_->DisplayAsync(DisplayDuration, item->LoadData->UnlockMethodIdentifier, [=, this] { Unlock(*item); });
}

void MemoryItemViewMenu::Unlock(MemoryItemInformation& item) {
    item.SaveData.Unlock();
    PlayerProgressAnalyticsTracker::PlayerUnlockMemoryItem(item.UUID());
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, UnlockSFX_);
    // Started without waiting, since this runs as a plain callback of the key menu.
    engine::Start(PlayUnlockAnimationAsync());
}

Task<> MemoryItemViewMenu::PlayUnlockAnimationAsync() {
    const auto held = HoldInput();
    UnlockParticles_->Play();
    auto clear = engine::Animate(
        this, 1, [this](float progress) { MemoryItemMenuEffect::Apply(*glitchEffect_, QuorEasing::EaseInOutSine(1, 0, progress)); },
        StepClock::Unscaled);
    // Takes the full second of the glitch fade, as the hint is gone after 0.3. The effect stays
    // enabled until ApplyLockEffect finds the item unlocked and switches it off.
    co_await engine::WhenAll{std::move(clear), LockByMemoryKeyInfoDisplayer_->HideAsync(0.3f)};
    ApplyLockEffect();
}

} // namespace QuorBrindlex
