#pragma once

#include "core/localization/LocalizationLookupTable.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "ui/GenericMenu.h"
#include "ui/ITutorialMenu.h"
#include "ui/TerminalScrollDisplay.h"

#include <string>
#include <vector>

namespace QuorBrindlex {

/// The common part of the overlays that lead a new player through the first screens: the screen grows dark, and the machine speaks.
class ATutorialMenu : public Component, public ITutorialMenu {
protected:
    using TextType = TerminalScrollDisplay::TerminalTextType;

    void Started() override { Object().SetActive(false); }
    /// Before anything stays forbidden: without its texts there is no tutorial.
    Task<> LoadTextsAsync(std::string resourcePath);
    std::string GetTextByKey(std::string_view key) const { return LookupTable_.GetParsedTextByKey(key); }
    /// Switches the tutorial mode of everything on the screen.
    static void EnableTutorialMode(bool enable);
    Task<> FadeUnderlayAsync(bool display);
    /// What the machine speaks of comes out of the darkness, or goes back into it.
    Task<> LightAsync(bool display);
    Task<> WriteAsync(Ref<TerminalScrollDisplay> terminal, std::string key, TextType type, float durationInSeconds,
                      bool waitForClickAtTheEnd);
    /// Anywhere, or on what leads on from the screen.
    static Task<> WaitForTapAsync(Ref<GenericMenu> screen);

private:
    void Darken();
    void Raise();

    Ref<engine::Image> Underlay_, Ground_; // over and under what can be lit
    std::vector<Ref<SceneObject>> SpokenOf_;
    DATA(ATutorialMenu, Underlay_, Ground_, SpokenOf_)
    float Darkness_ = 0, Light_ = 0;
    std::vector<Ref<engine::Canvas>> Raised_;
    LocalizationLookupTable LookupTable_;
};

} // namespace QuorBrindlex
