#pragma once

#include "core/localization/LocalizationLookupTable.h"
#include "engine/ui/Image.h"
#include "ui/GenericMenu.h"
#include "ui/ITutorialMenu.h"
#include "ui/TerminalScrollDisplay.h"

#include <string>

namespace QuorBrindlex {

/// The common part of the overlays that lead a new player through the first screens: the screen grows dark, and the machine speaks.
class ATutorialMenu : public Component, public ITutorialMenu {
protected:
    using TextType = TerminalScrollDisplay::TerminalTextType;

    void Started() override { Object().SetActive(false); }
    /// Before anything is forbidden: without its texts there is no tutorial.
    Task<> LoadTextsAsync(std::string resourcePath);
    std::string GetTextByKey(std::string_view key) const { return LookupTable_.GetParsedTextByKey(key); }
    /// Switches the tutorial mode of everything on the screen.
    static void EnableTutorialMode(bool enable);
    Task<> FadeUnderlayAsync(bool display);
    Task<> WriteAsync(Ref<TerminalScrollDisplay> terminal, std::string key, TextType type, float durationInSeconds,
                      bool waitForClickAtTheEnd);
    /// Anywhere, or on what leads on from the screen.
    static Task<> WaitForTapAsync(Ref<GenericMenu> screen);

private:
    Ref<engine::Image> Underlay_;
    DATA(ATutorialMenu, Underlay_)
    LocalizationLookupTable LookupTable_;
};

} // namespace QuorBrindlex
