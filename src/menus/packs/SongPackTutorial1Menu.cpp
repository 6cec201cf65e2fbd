/*
 * Plays a scripted sequence of two terminals over the pack browser: the main one prints a table of
 * numbered lines, then the small one prints three tutorial texts. PlayTutorialAsync runs the steps
 * strictly in order, with one helper coroutine for each terminal. A local hold blocks the browser
 * during the sequence, while the holds kept in members outlast it, so that afterwards the player
 * can enter the current pack but not turn to another. With WayIsBroken set, those lasting holds
 * are not taken.
 */
#include "engine/scene/ComponentClass.h"
#include "menus/packs/SongPackMenuUnlockHiddenBackgroundButtonController.h"
#include "menus/packs/SongPackUIMenu.h"
#include "ui/ATutorialMenu.h"
#include "ui/HintAnimations.h"

namespace QuorBrindlex {

namespace {

using TextType = TerminalScrollDisplay::TerminalTextType;

// One step of the script. {9, Warning, 0.8f, true} writes the text "Processing_9" as a warning and
// then waits for a tap, while {0} only adds a space, so its other fields are not read.
struct ProcessingLine {
    int Number; // 0: an empty line
    TextType Type = TextType::Normal;
    float Seconds = 0;
    bool WaitsForTap = false;
};
// clang-format off
constexpr ProcessingLine ProcessingLines[] = {
    {1, TextType::Normal, 0.4f, true}, {0},
    {2, TextType::Error, 0.4f}, {3, TextType::Error, 0.4f}, {4, TextType::Error, 0.4f, true}, {0},
    {5, TextType::Warning, 0.4f}, {6, TextType::Normal, 0.4f}, {7, TextType::Error, 0.4f}, {8, TextType::Error, 0.4f}, {9, TextType::Warning, 0.8f, true},
    {0},
    {10, TextType::Normal, 0.1f}, {11, TextType::Normal, 0.2f}, {12, TextType::Normal, 0.3f}, {13, TextType::Normal, 0.2f}, {14, TextType::Normal, 0.4f, true},
    {0},
    {15, TextType::Normal, 0.2f}, {16, TextType::Normal, 0.3f}, {17, TextType::Normal, 0.2f}, {18, TextType::Normal, 0.1f}, {19, TextType::Normal, 0.2f},
    {20, TextType::Normal, 0.3f}, {21, TextType::Normal, 0.1f}, {0},
    {22, TextType::Normal, 0.4f, true},
};
// clang-format on

} // namespace

/// The machine wakes up for a new player and shows the way into the first pack. Other packs stay out of reach until the screen is left.
class SongPackTutorial1Menu : public ATutorialMenu {
    Task<> PlayTutorialAsync() override {
        Held held = SongPackMenu_->HoldInput();
        co_await LoadTextsAsync("Localization/Story/Tutorial/SongPackMenu_Tutorials - Tutorial_1");
        // Stays hidden until the small terminal has written its last text.
        HintToClickAnimation_->Object().SetActive(false);
        Object().SetActive(true);
        if (!WayIsBroken) {
            PackHeld_ = SongPackMenu_->AllowChangePack.Hold();
            BackgroundHeld_ = HiddenBackgroundButton_->HoldInput();
            EnableTutorialMode(true);
        }

        co_await FadeUnderlayAsync(true);
        co_await PlayMainTerminalDisplayAnimation();
        co_await PlaySmallTerminalAnimationAsync();
        co_await FadeUnderlayAsync(false);

        // Released here rather than at the end of the coroutine, so that a pack can be entered
        // while the last text waits for its tap. PackHeld_, if taken, still blocks changing packs.
        held = nullptr;
        co_await WaitForTapAsync(SongPackMenu_);
        co_await SmallTerminal_->PlayCloseAnimationAsync(0.5f, true);
        Object().SetActive(false);
    }

    Task<> PlayMainTerminalDisplayAnimation() {
        co_await TerminalDisplay_->PlayOpenAnimationAsync(0.5f, true);
        for (const ProcessingLine& line : ProcessingLines) {
            if (line.Number == 0) TerminalDisplay_->AddSpace(true);
            else
                co_await WriteAsync(TerminalDisplay_, fmt::format("Processing_{}", line.Number), line.Type, line.Seconds, line.WaitsForTap);
        }
        co_await TerminalDisplay_->PlayCloseAnimationAsync(0.5f, true);
    }

    Task<> PlaySmallTerminalAnimationAsync() {
        co_await engine::WhenAll{LightAsync(true), SmallTerminal_->PlayOpenAnimationAsync(0.5f, true)};
        co_await WriteAsync(SmallTerminal_, "Tutorial_1", TextType::Normal, 0.4f, true);
        co_await WriteAsync(SmallTerminal_, "Tutorial_2", TextType::Normal, 0.4f, true);
        // Doesn't wait for a tap itself: PlayTutorialAsync does that once the underlay has faded
        // and the browser is released.
        co_await WriteAsync(SmallTerminal_, "Tutorial_3", TextType::Normal, 0.4f, false);
        HintToClickAnimation_->Object().SetActive(true);
    }

    Held PackHeld_, BackgroundHeld_; // until the screen is left
    Ref<SongPackUIMenu> SongPackMenu_;
    Ref<SongPackMenuUnlockHiddenBackgroundButtonController> HiddenBackgroundButton_;
    Ref<HintToClickAnimation> HintToClickAnimation_;
    Ref<TerminalScrollDisplay> TerminalDisplay_, SmallTerminal_;
    DATA(SongPackTutorial1Menu, SongPackMenu_, HiddenBackgroundButton_, HintToClickAnimation_, TerminalDisplay_, SmallTerminal_)
};
COMPONENT(SongPackTutorial1Menu)

} // namespace QuorBrindlex
