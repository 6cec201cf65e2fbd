/*
 * Provides two overlays for locked packs. Both derive from ASongPackLockMenu, which puts the same
 * camera effects on top of whichever lock class it is given and leaves the strength of the gray to
 * the subclass. One lock can never be met and answers with a notice; the other takes its condition
 * from its base and adds an unlock animation.
 */
#include "engine/scene/ComponentClass.h"
#include "ui/ALockOverlay.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

/// Lies over a locked pack: the place behind it bulges and breaks up.
template <class Lock>
class ASongPackLockMenu : public ALockOverlay<Lock> {
protected:
    explicit ASongPackLockMenu(float grayScale) : GrayScale_(grayScale) {}

private:
    // Gray is the one value that differs between the locks, 0.8 or 0.4 here. Effects not named
    // keep the collection's defaults.
    CameraEffectVariableValueCollection ShownEffects() const override {
        CameraEffectVariableValueCollection effects;
        effects.GrayScale = GrayScale_;
        effects.FishEye = 0.49f;
        effects.Glitch = 0.3f;
        effects.ChromaticalFade = 0.2f;
        return effects;
    }
    float GrayScale_;
};

/// For packs that can't be opened yet, whatever the player does.
class SongPackNotImplementedLockMenu : public ASongPackLockMenu<AGenericLockMenu> {
public:
    SongPackNotImplementedLockMenu() : ASongPackLockMenu(0.8f) {}
    // No unlocking is tried, the player just gets the failure text. UnlockMethodIdentifier has to
    // be set by then, as it is dereferenced.
    Task<> AttemptUnlockAsync() override { return NoticeMenu::DisplayAsync(FailUnlockAttemptString(*UnlockMethodIdentifier)); }

private:
    bool IsMet(const LockConditionMethodIdentifier&) const override { return false; }
    DATA(SongPackNotImplementedLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_)
};
COMPONENT(SongPackNotImplementedLockMenu)

class SongPackPlayerStoryProgressLockMenu : public ASongPackLockMenu<AGenericPlayerStoryProgressLockMenu> {
public:
    SongPackPlayerStoryProgressLockMenu() : ASongPackLockMenu(0.4f) {}

private:
    Task<> PlayUnlockAnimationAsync() override { return PlayArcadeUnlockAnimationAsync(); }
    DATA(SongPackPlayerStoryProgressLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_)
};
COMPONENT(SongPackPlayerStoryProgressLockMenu)

} // namespace QuorBrindlex
