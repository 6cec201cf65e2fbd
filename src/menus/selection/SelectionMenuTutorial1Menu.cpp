/*
 * Plays the first tutorial on the song selection: it darkens the screen, writes three texts into a
 * small terminal, waits for a tap and closes again. Two holds with different lifetimes steer the
 * input meanwhile.
 */
#include "engine/scene/ComponentClass.h"
#include "menus/selection/SelectionMenuUIManager.h"
#include "ui/ATutorialMenu.h"

namespace QuorBrindlex {

/// Shows a new player how to choose the first song. Other songs stay out of reach until the screen is left.
class SelectionMenuTutorial1Menu : public ATutorialMenu {
    Task<> PlayTutorialAsync() override {
        // Taken before the first await, because SelectionMenuUIManager::Run gives up its own hold
        // as soon as this call has returned.
        Held held = SelectionUIManager_->HoldInput();
        co_await LoadTextsAsync("Localization/Story/Tutorial/SelectionMenu_Tutorials - Tutorial_1");
        Object().SetActive(true);
        if (!WayIsBroken) {
            SongHeld_ = SelectionUIManager_->AllowChangeSong.Hold();
            EnableTutorialMode(true);
        }

        co_await FadeUnderlayAsync(true);
        co_await engine::WhenAll{LightAsync(true), SmallTerminal_->PlayOpenAnimationAsync(0.5f, true)};
        co_await WriteAsync(SmallTerminal_, "1", TextType::Normal, 0.4f, true);
        co_await WriteAsync(SmallTerminal_, "2", TextType::Normal, 0.4f, true);
        co_await WriteAsync(SmallTerminal_, "3", TextType::Normal, 0.4f, false);
        co_await FadeUnderlayAsync(false);

        // Ends before the wait, so that this hold doesn't stand in the way of the tap. SongHeld_
        // stays and still keeps the song from being changed.
        held = nullptr;
        co_await WaitForTapAsync(SelectionUIManager_);
        co_await SmallTerminal_->PlayCloseAnimationAsync(0.5f, true);
        Object().SetActive(false);
    }

    Held SongHeld_; // until the screen is left
    Ref<SelectionMenuUIManager> SelectionUIManager_;
    Ref<TerminalScrollDisplay> SmallTerminal_;
    DATA(SelectionMenuTutorial1Menu, SelectionUIManager_, SmallTerminal_)
};
COMPONENT(SelectionMenuTutorial1Menu)

} // namespace QuorBrindlex
