/*
 * Runs the tutorial on the results screen as one sequence: it loads the texts, holds the screen's
 * input, talks through the left, right and center terminals in turn, and then clears everything
 * away. Each step is awaited, so the order of the statements is the order the player sees. Keys
 * are given in the middle, and the tutorial is marked as finished only at the end.
 */
#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "results/EndScreenUIManager.h"
#include "ui/ATutorialMenu.h"
#include "ui/KeyMenuManager.h"

namespace QuorBrindlex {

/// Explains the first results, gives the first memory keys, and ends the tutorial for good.
class EndScreenTutorial1Menu : public ATutorialMenu {
    // Used both for the number in the text and for the keys added, so the two agree.
    static constexpr int GivenKeys = 100;

    Task<> PlayTutorialAsync() override {
        co_await LoadTextsAsync("Localization/Story/Tutorial/EndScreen_Tutorials - Tutorial1");
        Object().SetActive(true);
        EnableTutorialMode(true);
        // Kept in a local, so the hold also ends if the coroutine is destroyed early.
        Held held = EndScreen_->HoldInput();

        co_await FadeUnderlayAsync(true);
        co_await engine::WhenAll{LightAsync(true), LeftTerminalDisplay_->PlayOpenAnimationAsync(0.5f, true)};
        co_await TellAsync(LeftTerminalDisplay_, "1");
        co_await TellAsync(LeftTerminalDisplay_, "2");
        co_await RightTerminalDisplay_->PlayOpenAnimationAsync(0.5f, true);
        co_await TellAsync(RightTerminalDisplay_, "3");
        // This line doesn't go through TellAsync because its text needs the number filled in. Line
        // "5" waits for both the text and the keys.
        co_await engine::WhenAll{RightTerminalDisplay_->DisplayTextAsync(engine::FormatText(GetTextByKey("4"), GivenKeys), TextType::Normal,
                                                                         0.4f, true, true, true),
                                 KeyMenuManager::AddKeyAsync(GivenKeys)};
        for (const char* line : {"5", "6", "7"}) co_await TellAsync(RightTerminalDisplay_, line);
        co_await engine::WhenAll{LightAsync(false), LeftTerminalDisplay_->PlayCloseAnimationAsync(0.5f, true),
                                 RightTerminalDisplay_->PlayCloseAnimationAsync(0.5f, true)};
        co_await CenterTerminalDisplay_->PlayOpenAnimationAsync(0.5f, true);
        for (const char* line : {"8", "9", "10"}) co_await TellAsync(CenterTerminalDisplay_, line);

        // Releases the input before the closing animations, so the player needn't wait for them.
        held = nullptr;
        co_await engine::WhenAll{CenterTerminalDisplay_->PlayCloseAnimationAsync(0.5f, true), FadeUnderlayAsync(false)};
        PlayerData::SetUserFinishedTutorial(true);
        EnableTutorialMode(false);
        Object().SetActive(false);
    }
    Task<> TellAsync(Ref<TerminalScrollDisplay> terminal, std::string line) {
        return WriteAsync(terminal, std::move(line), TextType::Normal, 0.4f, true);
    }

    Ref<EndScreenUIManager> EndScreen_;
    Ref<TerminalScrollDisplay> LeftTerminalDisplay_, RightTerminalDisplay_, CenterTerminalDisplay_;
    DATA(EndScreenTutorial1Menu, EndScreen_, LeftTerminalDisplay_, RightTerminalDisplay_, CenterTerminalDisplay_)
};
COMPONENT(EndScreenTutorial1Menu)

} // namespace QuorBrindlex
