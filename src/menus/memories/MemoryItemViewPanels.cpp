/*
 * The panels beside a memory item: its date, the hint at its price, and the step that spends the
 * keys. The two texts appear by way of partly random strings that resolve with the progress, and
 * the exact text is set once the animation ends. The panels read the item's lock and date data
 * unchecked, so the caller has to make sure that these exist.
 */
#include "menus/memories/MemoryItemViewPanels.h"

#include "core/localization/TextManager.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"
#include "foundation/StringExtensions.h"

namespace QuorBrindlex {

COMPONENT(MemoryItemViewDisplayDateInfoMenu)
COMPONENT(MemoryItemViewMenuLockByMemoryKeyInfoDisplayer)
COMPONENT(MemoryItemViewMemoryKeyLockMenu)

using engine::StepClock;

Task<> MemoryItemViewDisplayDateInfoMenu::DispalyAsync(float displayDurationInSecond, std::shared_ptr<MemoryItemInformation> memoryItem) {
    const auto& date = *memoryItem->LoadData->DisplayInfo;
    const std::string text = engine::FormatText(TextManager::GetParsedTextByKey("MemoryItemViewMenu_MemoryItem_DateText"),
                                                date.GetValue<int>("Year"), date.GetValue<int>("Month"), date.GetValue<int>("Date"));
    DateText_->SetText(text);
    co_await engine::Animate(
        this, displayDurationInSecond,
        [=, this](float progress) { DateText_->SetText(StringExtensions::GetFormatedRandomString(text, progress)); }, StepClock::Unscaled);
    DateText_->SetText(text);
}

Task<> MemoryItemViewDisplayDateInfoMenu::HideAsync(float displayDurationInSecond) {
    // The empty step changes nothing; the animation merely takes up the time that the caller asked
    // for.
    co_await engine::Animate(this, displayDurationInSecond, [](float) {}, StepClock::Unscaled);
}

Task<> MemoryItemViewMenuLockByMemoryKeyInfoDisplayer::DisplayAsync(float durationInSecond,
                                                                    std::shared_ptr<MemoryItemInformation> memoryItem) {
    Object().SetActive(true);
    InfoText_->SetText("");
    // An unlocked item leaves the panel active but empty, and its lock data is not read.
    if (memoryItem->IsUnlocked()) co_return;
    const std::string hint = MemoryKeyConditionMethodIdentifierWrapper(*memoryItem->LoadData->UnlockMethodIdentifier).ShortHintText;
    co_await engine::Animate(
        this, durationInSecond,
        [=, this](float progress) {
            InfoText_->SetText(StringExtensions::GetFormatedRandomString(hint, QuorEasing::EaseInOutExpo(0, 1, progress)));
        },
        StepClock::Unscaled);
    InfoText_->SetText(hint);
}

Task<> MemoryItemViewMenuLockByMemoryKeyInfoDisplayer::HideAsync(float durationInSecond) {
    // Taken before the animation overwrites the label, so that each step scrambles the full text
    // and not the result of the step before.
    const std::string shown = InfoText_->PlainText();
    co_await engine::Animate(
        this, durationInSecond,
        [=, this](float progress) {
            InfoText_->SetText(StringExtensions::GetFormatedRandomString(shown, QuorEasing::EaseInOutExpo(1, 0, progress)));
        },
        StepClock::Unscaled);
    InfoText_->SetText("");
    Object().SetActive(false);
}

Task<> MemoryItemViewMemoryKeyLockMenu::DisplayAsync(float durationInSecond, Rule unlockMethodIdentifier,
                                                     std::function<void()> postUnlockAction) {
    // The base display receives the rule and the callback first; the attempt follows at once,
    // without another click. Both arguments are moved from here and must not be used afterwards.
    co_await AGenericMemoryKeyLockMenu::DisplayAsync(durationInSecond, std::move(unlockMethodIdentifier), std::move(postUnlockAction));
    co_await AttemptUnlockAsync();
}

} // namespace QuorBrindlex
