/*
 * Runs an attempt to unlock an item and leaves the steps that differ to the kinds of lock.
 * DisplayAsync stores the rule and the action that marks the item; AttemptUnlockAsync then checks
 * whether the rule can be unlocked at all, whether it is met and whether the player confirms, and
 * only then marks the item and runs the success step. The subclasses test a date, a price in
 * memory keys or story progress.
 */
#include "ui/AGenericLockMenu.h"

#include "core/catalogue/CameraEffectVariables.h"
#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/TimeManager.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "ui/KeyMenuManager.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(AGenericDateTimeLockMenu)

Task<> AGenericLockMenu::DisplayAsync(float, Rule unlockMethodIdentifier, std::function<void()> postUnlockAction) {
    UnlockMethodIdentifier = std::move(unlockMethodIdentifier);
    PostUnlockAction_ = std::move(postUnlockAction);
    return {};
}

Task<> AGenericLockMenu::AttemptUnlockAsync() {
    // Rule and action are copied because the overlay serves many items: if another one is
    // displayed during a wait below, this attempt still finishes with its own.
    const Rule rule = UnlockMethodIdentifier;
    const auto markUnlocked = PostUnlockAction_;
    // Lives until the coroutine ends, so each early return gives the input back too.
    const auto held = ComponentAnimationExtensions::HoldUIInteraterable();
    // A rule that can't be unlocked now only shows its hint; its failure action is kept for a
    // condition that was tried and not met.
    if (!rule->CanBeUnlocked()) {
        co_await NoticeMenu::DisplayAsync(rule->CannotBeUnlockedHintText());
        co_return;
    }
    if (!IsMet(*rule)) {
        co_await NoticeMenu::DisplayAsync(FailUnlockAttemptString(*rule));
        rule->ExecuteOnUnlockFailure();
        co_return;
    }
    // A refusal ends the attempt without marking the item and without the rule's failure action.
    if (!co_await ConfirmAsync(rule)) co_return;
    if (markUnlocked) markUnlocked();
    co_await OnUnlockSuccessfulAsync(rule);
}

Task<bool> AGenericLockMenu::ConfirmAsync(Rule) { co_return true; }

Task<> AGenericLockMenu::OnUnlockSuccessfulAsync(Rule rule) {
    rule->ExecuteOnUnlockSuccessful();
    co_return;
}

CameraEffectVariableValueCollection AGenericLockMenu::GetDefaultCameraEffectData() const {
    // The item's effects are copied out; without any, the neutral collection is returned.
    return DefaultCameraEffectData ? *DefaultCameraEffectData : CameraEffectVariableValueCollection::GetDefaultDataContainer();
}

// --- A day ---------------------------------------------------------------------------------------------------------------------------

bool AGenericDateTimeLockMenu::IsMet(const LockConditionMethodIdentifier& rule) const {
    // All three parts must match, so a rule for 14 March 2030 is met on that day and no longer on
    // the 15th.
    return TimeManager::GetYear() == rule.GetIntegerValue("year") && TimeManager::GetMonth() == rule.GetIntegerValue("month") &&
           TimeManager::GetDay() == rule.GetIntegerValue("day");
}

std::string AGenericDateTimeLockMenu::FailUnlockAttemptString(const LockConditionMethodIdentifier& rule) const {
    return LocalizationLookupTable::LoadLookupTableFromResources("LockMenu/DeviceTime").GetParsedTextByKey("TuneTime_Failed") + "\n" +
           AGenericLockMenu::FailUnlockAttemptString(rule);
}

// Shows the text in the terminal and waits for a click. It asks nothing: the result is always
// true.
Task<bool> AGenericDateTimeLockMenu::ConfirmAsync(Rule rule) {
    co_await TerminalDisplay_->PlayOpenAnimationAsync(0.5f, true);
    co_await TerminalDisplay_->DisplayTextAsync(ConfirmUnlockString(*rule), TerminalScrollDisplay::TerminalTextType::Normal, 0.4f, true,
                                                true, true);
    co_await TerminalDisplay_->GetWaitForClickTask();
    co_await TerminalDisplay_->PlayCloseAnimationAsync(0.5f, true);
    co_return true;
}

// --- Memory keys ---------------------------------------------------------------------------------------------------------------------

Task<bool> AGenericMemoryKeyLockMenu::ConfirmAsync(Rule rule) {
    co_return co_await DoubleChoiceMenu::GetDecisionAsync(ConfirmUnlockString(*rule)) == DoubleChoiceMenu::Decision::Yes;
}

// A price of 3 is passed on as -3, which takes the keys away. The task ends when both the payment
// and the rule's success action are done.
Task<> AGenericMemoryKeyLockMenu::OnUnlockSuccessfulAsync(Rule rule) {
    // The keys go in the same step in which the item was saved: a game that is closed now must not keep both.
    co_await engine::WhenAll{KeyMenuManager::AddKeyAsync(-Price(*rule).RequiredMemoryKey), AGenericLockMenu::OnUnlockSuccessfulAsync(rule)};
}

// --- The story -----------------------------------------------------------------------------------------------------------------------

std::string AGenericPlayerStoryProgressLockMenu::FailUnlockAttemptString(const LockConditionMethodIdentifier& rule) const {
    // The hint is a pattern into which the names of the missing stories are put.
    return engine::FormatText(AGenericLockMenu::FailUnlockAttemptString(rule), rule.GetMissingStoryNames());
}

bool AGenericPlayerStoryProgressLockMenu::IsMet(const LockConditionMethodIdentifier& rule) const {
    // A rule without story keys counts as met.
    return std::ranges::all_of(rule.GetStoryKeys(), PlayerData::PlayerStatusStringPoolContainsKey);
}

} // namespace QuorBrindlex
