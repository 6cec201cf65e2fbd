#include "ui/AGenericLockMenu.h"

#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/TimeManager.h"
#include "stage/CameraEffectVariables.h"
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
    const Rule rule = UnlockMethodIdentifier;
    if (!rule->CanBeUnlocked()) {
        co_await NoticeMenu::DisplayAsync(CannotBeUnlockedString());
        co_return;
    }
    if (!IsMet()) {
        co_await NoticeMenu::DisplayAsync(FailUnlockAttemptString());
        rule->ExecuteOnUnlockFailure();
        co_return;
    }
    if (!co_await ConfirmAsync()) co_return;
    if (PostUnlockAction_) PostUnlockAction_();
    co_await OnUnlockSuccessfulAsync();
}

Task<bool> AGenericLockMenu::ConfirmAsync() { co_return true; }

Task<> AGenericLockMenu::OnUnlockSuccessfulAsync() {
    UnlockMethodIdentifier->ExecuteOnUnlockSuccessful();
    co_return;
}

CameraEffectVariableValueCollection AGenericLockMenu::GetDefaultCameraEffectData() const {
    return DefaultCameraEffectData ? *DefaultCameraEffectData : CameraEffectVariableValueCollection::GetDefaultDataContainer();
}

// --- A day ---------------------------------------------------------------------------------------------------------------------------

bool AGenericDateTimeLockMenu::IsMet() const {
    const auto& rule = *UnlockMethodIdentifier;
    return TimeManager::GetYear() == rule.GetIntegerValue("year") && TimeManager::GetMonth() == rule.GetIntegerValue("month") &&
           TimeManager::GetDay() == rule.GetIntegerValue("day");
}

std::string AGenericDateTimeLockMenu::FailUnlockAttemptString() const {
    return LocalizationLookupTable::LoadLookupTableFromResources("LockMenu/DeviceTime").GetParsedTextByKey("TuneTime_Failed") + "\n" +
           AGenericLockMenu::FailUnlockAttemptString();
}

Task<bool> AGenericDateTimeLockMenu::ConfirmAsync() {
    co_await TerminalDisplay_->PlayOpenAnimationAsync(0.5f, true);
    co_await TerminalDisplay_->DisplayTextAsync(ConfirmUnlockString(), TerminalScrollDisplay::TerminalTextType::Normal, 0.4f, true, true, true);
    co_await TerminalScrollDisplay::GetWaitForClickTask();
    co_await TerminalDisplay_->PlayCloseAnimationAsync(0.5f, true);
    co_return true;
}

// --- Memory keys ---------------------------------------------------------------------------------------------------------------------

Task<> AGenericMemoryKeyLockMenu::DisplayAsync(float durationInSecond, Rule unlockMethodIdentifier, std::function<void()> postUnlockAction) {
    IdentifierWrapper_.emplace(*unlockMethodIdentifier);
    return AGenericLockMenu::DisplayAsync(durationInSecond, std::move(unlockMethodIdentifier), std::move(postUnlockAction));
}

Task<bool> AGenericMemoryKeyLockMenu::ConfirmAsync() {
    co_return co_await DoubleChoiceMenu::GetDecisionAsync(ConfirmUnlockString()) == DoubleChoiceMenu::Decision::Yes;
}

Task<> AGenericMemoryKeyLockMenu::OnUnlockSuccessfulAsync() {
    // The keys go in the same step in which the item was saved: a game that is closed now must not keep both.
    co_await engine::WhenAll{KeyMenuManager::AddKeyAsync(-RequiredMemoryKey()), AGenericLockMenu::OnUnlockSuccessfulAsync()};
}

// --- The story -----------------------------------------------------------------------------------------------------------------------

std::string AGenericPlayerStoryProgressLockMenu::FailUnlockAttemptString() const {
    return engine::FormatText(AGenericLockMenu::FailUnlockAttemptString(), UnlockMethodIdentifier->GetMissingStoryNames());
}

bool AGenericPlayerStoryProgressLockMenu::IsMet() const {
    return std::ranges::all_of(UnlockMethodIdentifier->GetStoryKeys(), PlayerData::PlayerStatusStringPoolContainsKey);
}

} // namespace QuorBrindlex
