/*
 * Darkens the screen and lights a chosen set of objects on it while a terminal speaks.
 * FadeUnderlayAsync animates Darkness_ and LightAsync animates Light_; both pass through Darken,
 * which turns the pair into the alpha of the two images. The canvases that lift the lit objects
 * are made on the first lighting and destroyed after the underlay has faded out.
 */
#include "ui/ATutorialMenu.h"

#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/MobileInputHelper.h"
#include "ui/HideForViewHelper.h"

#include <utility>

namespace QuorBrindlex {

DATA_READER(ATutorialMenu)

static constexpr float FadeSeconds = 0.5f;

Task<> ATutorialMenu::LoadTextsAsync(std::string resourcePath) {
    LookupTable_ = co_await LocalizationLookupTable::LoadLookupTableFromResourcesAsync(resourcePath);
}

void ATutorialMenu::EnableTutorialMode(bool enable) {
    // Inactive menus are included, so that one opened later is already in the right mode.
    for (const auto& menu : engine::ObjectLoop::FindAll<IHasEnableTutorialMode>(engine::Search::InactiveToo))
        menu->EnableTutorialMode(enable);
}

Task<> ATutorialMenu::FadeUnderlayAsync(bool display) {
    Underlay_->CatchesPointer = display; // a tap for the next line must not reach the screen
    co_await engine::Animate(
        this, FadeSeconds,
        [=, this](float progress) {
            Darkness_ = 0.7f * (display ? progress : 1 - progress);
            Darken();
        },
        engine::StepClock::Unscaled);
    if (display) co_return;
    // The canvases go only after the fade, when there is no darkness left to cover their objects.
    // Emptying Raised_ makes the next LightAsync raise them again.
    for (const auto& canvas : std::exchange(Raised_, {})) engine::Destroy(canvas);
    Light_ = 0;
}

Task<> ATutorialMenu::LightAsync(bool display) {
    if (Raised_.empty()) Raise();
    co_await engine::Animate(
        this, FadeSeconds,
        [=, this](float progress) {
            Light_ = display ? progress : 1 - progress;
            Darken();
        },
        engine::StepClock::Unscaled);
}

/// All that isn't lit stays as dark as it is, whichever of the two covers it.
void ATutorialMenu::Darken() {
    // With Darkness_ at 0.7 and Light_ at 0.5, the underlay gets 0.35 and the ground 1 - 0.3 /
    // 0.65, about 0.54. Unlit parts let through 0.65 * 0.46 = 0.3, just as with the underlay
    // alone. Darkness_ peaks at 0.7, which keeps the divisor well above 0.
    const float above = Darkness_ * (1 - Light_);
    Underlay_->Color.A = above;
    Ground_->Color.A = 1 - (1 - Darkness_) / (1 - above);
}

void ATutorialMenu::Raise() {
    const auto ground = Ground_->FindCanvas();
    for (const auto& object : SpokenOf_) {
        const Ref<engine::Canvas> canvas = object->Add<engine::Canvas>();
        canvas->SetLayer(ground->Layer());
        canvas->SetDrawOrder(ground->DrawOrder() + 1);
        Raised_.push_back(canvas);
    }
}

Task<> ATutorialMenu::WriteAsync(Ref<TerminalScrollDisplay> terminal, std::string key, TextType type, float durationInSeconds,
                                 bool waitForClickAtTheEnd) {
    return terminal->DisplayTextAsync(GetTextByKey(key), type, durationInSeconds, true, true, waitForClickAtTheEnd);
}

static Task<> WaitUntilLeftAsync(Ref<GenericMenu> screen) {
    co_await engine::Until([screen] { return !screen->AcceptInput(); });
}

Task<> ATutorialMenu::WaitForTapAsync(Ref<GenericMenu> screen) {
    // A button that leads on makes the screen stop accepting input, which ends the wait too. A
    // screen that takes no input to begin with needs no tap.
    co_await engine::WhenAny{MobileInputHelper::GetWaitUntilClickTask(), WaitUntilLeftAsync(screen)};
}

} // namespace QuorBrindlex
