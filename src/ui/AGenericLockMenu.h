#pragma once

#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "ui/GenericMenu.h"
#include "ui/TerminalScrollDisplay.h"

#include <functional>
#include <memory>
#include <string>

namespace QuorBrindlex {

struct CameraEffectVariableValueCollection;

/// The common part of the overlays over locked songs, charts, packs and memory items: they tell how an item is unlocked, and try it when
/// the player asks. Each kind of lock has one overlay on a screen, for all its items; the screen gives it its look.
class AGenericLockMenu : public GenericMenu {
public:
    using Rule = std::shared_ptr<const LockConditionMethodIdentifier>;

    /// `postUnlockAction` marks the item as unlocked and saves it. Looks show themselves afterwards.
    virtual Task<> DisplayAsync(float durationInSecond, Rule unlockMethodIdentifier, std::function<void()> postUnlockAction);
    virtual Task<> HideAsync(float /*durationInSecond*/) { return {}; }
    /// What the unlock button does. Ends when the player has read why not, or when the item is unlocked. It is the item that is shown when
    /// this begins; until the end, nothing else on the screen takes input.
    virtual Task<> AttemptUnlockAsync();

    virtual std::string ShortHintString(const LockConditionMethodIdentifier& rule) const { return rule.UnlockShortHintText(); }
    virtual std::string ConfirmUnlockString(const LockConditionMethodIdentifier& rule) const { return rule.ConfirmUnlockText(); }
    virtual std::string FailUnlockAttemptString(const LockConditionMethodIdentifier& rule) const { return rule.FailUnlockAttemptHint(); }

    /// The item's own camera effects, to which the screen returns. Its screen sets them; until then they are neutral.
    std::shared_ptr<const CameraEffectVariableValueCollection> DefaultCameraEffectData;
    CameraEffectVariableValueCollection GetDefaultCameraEffectData() const;

protected:
    void Started() override { Object().SetActive(false); }

    /// The rule's own test.
    virtual bool IsMet(const LockConditionMethodIdentifier& rule) const = 0;
    /// The player has a last word, once the rule is met.
    virtual Task<bool> ConfirmAsync(Rule rule);
    /// After the item was marked. Looks add their animation.
    virtual Task<> OnUnlockSuccessfulAsync(Rule rule);

    bool IsAlreadyShowing = false; // looks set it
    Rule UnlockMethodIdentifier;

private:
    std::function<void()> PostUnlockAction_;
};

/// Opens on one day of the game's calendar.
class AGenericDateTimeLockMenu : public AGenericLockMenu {
public:
    std::string FailUnlockAttemptString(const LockConditionMethodIdentifier& rule) const override;

protected:
    bool IsMet(const LockConditionMethodIdentifier& rule) const override;
    Task<bool> ConfirmAsync(Rule rule) override;

private:
    Ref<TerminalScrollDisplay> TerminalDisplay_;
    DATA(AGenericDateTimeLockMenu, TerminalDisplay_)
};

/// Costs memory keys.
class AGenericMemoryKeyLockMenu : public AGenericLockMenu {
public:
    using Price = MemoryKeyConditionMethodIdentifierWrapper;
    std::string ShortHintString(const LockConditionMethodIdentifier& rule) const override { return Price(rule).ShortHintText; }
    std::string ConfirmUnlockString(const LockConditionMethodIdentifier& rule) const override { return Price(rule).ConfirmUnlockText; }
    std::string FailUnlockAttemptString(const LockConditionMethodIdentifier& rule) const override {
        return Price(rule).FailUnlockAttemptHint;
    }

protected:
    bool IsMet(const LockConditionMethodIdentifier& rule) const override { return Price(rule).CanBeUnlocked(); }
    Task<bool> ConfirmAsync(Rule rule) override;
    Task<> OnUnlockSuccessfulAsync(Rule rule) override;
};

/// Opens when the player's story has come far enough.
class AGenericPlayerStoryProgressLockMenu : public AGenericLockMenu {
public:
    /// Names what the player has still to see.
    std::string FailUnlockAttemptString(const LockConditionMethodIdentifier& rule) const override;

protected:
    bool IsMet(const LockConditionMethodIdentifier& rule) const override;
};

} // namespace QuorBrindlex
