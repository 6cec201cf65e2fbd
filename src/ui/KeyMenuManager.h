#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "ui/GenericMenu.h"
#include "ui/HideForViewHelper.h"

namespace QuorBrindlex {

/// The counter of memory keys that screens carry. All that earns or spends keys goes through it, so that the player sees every change.
class KeyMenuManager : public GenericMenu, public IHideForView, public IUInteracterable {
public:
    /// The counter of the present scene.
    static inline Ref<KeyMenuManager> Instance;

    // Both count at once, between 0 and 999, also where no counter shows it.
    static void AddKey(int changeKeyAmount);
    /// Ends when the player has seen it.
    static Task<> AddKeyAsync(int changeKeyAmount);

    // For what was counted before the player could see it: the counter leaves it out, then shows how it comes.
    static void ShowWithout(int amount);
    static void ShowChange(int amount);

    void DisplayForView() override { HideForView_.PlayHideForViewAnimation(this, CanvasGroup_, false); }
    void HideForView() override { HideForView_.PlayHideForViewAnimation(this, CanvasGroup_, true); }
    Held HoldInput() override { return HoldPanel(CanvasGroup_); }

private:
    static constexpr float CKAAnimationDuration = 0.5f;
    void Created() override;
    void Enabled() override {
        ShowCount();
        ChangeKeyAmountText_->Color.A = 0; // of a change during which it was hidden
    }
    void ShowCount();
    Task<> ExplainKeysAsync();
    /// Shows the amount; it then rises to the count and fades.
    engine::Callback<void(float)> RaiseAmount(int amount);

    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Label> KeyText_, ChangeKeyAmountText_;
    Ref<engine::Button> BaseButton_;
    engine::Routine Animation_;
    HideForViewHelper HideForView_;
    DATA(KeyMenuManager, CanvasGroup_, KeyText_, ChangeKeyAmountText_, BaseButton_)
};

} // namespace QuorBrindlex
