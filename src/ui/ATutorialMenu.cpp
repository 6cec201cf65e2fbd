#include "ui/ATutorialMenu.h"

#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/MobileInputHelper.h"
#include "ui/HideForViewHelper.h"

namespace QuorBrindlex {

DATA_READER(ATutorialMenu)

Task<> ATutorialMenu::LoadTextsAsync(std::string resourcePath) {
    LookupTable_ = co_await LocalizationLookupTable::LoadLookupTableFromResourcesAsync(resourcePath);
}

void ATutorialMenu::EnableTutorialMode(bool enable) {
    for (const auto& menu : engine::ObjectLoop::FindAll<IHasEnableTutorialMode>(engine::Search::InactiveToo))
        menu->EnableTutorialMode(enable);
}

Task<> ATutorialMenu::FadeUnderlayAsync(bool display) {
    Underlay_->CatchesPointer = display; // a tap for the next line must not reach the screen
    co_await engine::Animate(
        this, 0.5f, [=, this](float progress) { Underlay_->Color.A = 0.7f * (display ? progress : 1 - progress); },
        engine::StepClock::Unscaled);
}

Task<> ATutorialMenu::WriteAsync(Ref<TerminalScrollDisplay> terminal, std::string key, TextType type, float durationInSeconds,
                                 bool waitForClickAtTheEnd) {
    return terminal->DisplayTextAsync(GetTextByKey(key), type, durationInSeconds, true, true, waitForClickAtTheEnd);
}

static Task<> WaitUntilLeftAsync(Ref<GenericMenu> screen) {
    co_await engine::Until([screen] { return !screen->AcceptInput(); });
}

Task<> ATutorialMenu::WaitForTapAsync(Ref<GenericMenu> screen) {
    co_await engine::WhenAny{MobileInputHelper::GetWaitUntilClickTask(), WaitUntilLeftAsync(screen)};
}

} // namespace QuorBrindlex
