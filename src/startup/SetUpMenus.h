#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/TextField.h"
#include "foundation/Singletons.h"
#include "menus/settings/DelayOffsetAutoMenu.h"
#include "ui/TerminalScrollDisplay.h"

#include <string>

namespace QuorBrindlex {

/// A step of the first run. It is hidden until its turn comes.
class ISetUpMenu : public Component {
public:
    /// Ends when the player has answered and the step is hidden again.
    virtual Task<> SetUp() = 0;

protected:
    void Created() override { Object().SetActive(false); }
    Task<> FadeAsync(bool display);
    Ref<engine::PanelGroup> CanvasGroup_;
    DATA(ISetUpMenu, CanvasGroup_)
};

/// The language of all that follows.
class SetUpLanguageMenu : public ISetUpMenu {
public:
    Task<> SetUp() override;

private:
    Ref<engine::Button> ChineseTraiditionalButton_, ChineseSimplifiedButton_, JapaneseButton_, EnglishButton_;
    DATA(SetUpLanguageMenu, ChineseTraiditionalButton_, ChineseSimplifiedButton_, JapaneseButton_, EnglishButton_)
};

/// The legal texts. Nobody plays who doesn't agree.
class SetUpPolicyMenu : public ISetUpMenu {
public:
    Task<> SetUp() override;

private:
    void Created() override;
    Ref<engine::Button> ShowTermsAndPolicyButton_, ShowPrivacyPolicyButton_, LicenseButton_, ConfirmButton_, RejectButton_;
    DATA(SetUpPolicyMenu, ShowTermsAndPolicyButton_, ShowPrivacyPolicyButton_, LicenseButton_, ConfirmButton_, RejectButton_)
};

/// An account for those who want one. Who has played elsewhere can go on there.
class SetUpAccountMenu : public ISetUpMenu {
public:
    Task<> SetUp() override;
    /// The save from the cloud took the place of this one, so the game begins again.
    bool GameHasRestarted() const { return GameHasRestarted_; }

private:
    static Task<bool> TakeCloudSaveAsync();

    Ref<engine::Button> SignInButton_, RegisterButton_, SkipButton_;
    DATA(SetUpAccountMenu, SignInButton_, RegisterButton_, SkipButton_)
    bool GameHasRestarted_ = false;
};

/// What the machine calls the player.
class SetUpNameMenu : public ISetUpMenu {
public:
    Task<> SetUp() override;

private:
    void Created() override;
    Task<std::string> InputNameAsync();
    Ref<engine::TextField> NameInput_;
    Ref<engine::Button> ConfirmButton_;
    DATA(SetUpNameMenu, NameInput_, ConfirmButton_)
};

/// The machine starts for its new user, and not all goes well.
class SetUpSystemErrorMenu : public ISetUpMenu {
public:
    Task<> SetUp() override;

private:
    Ref<TerminalScrollDisplay> TerminalDisplay_;
    Ref<SceneObject> TapHint_;
    Ref<engine::Button> StartButton_;
    DATA(SetUpSystemErrorMenu, TerminalDisplay_, TapHint_, StartButton_)
};

/// Measures the sound's delay without a question. The first run does without it: a new player has no beat in the ear yet.
class SetUpDelayOffsetMenu : public ISetUpMenu {
public:
    Task<> SetUp() override;

private:
    Ref<DelayOffsetAutoMenu> AutoDelayOffsetMenu_;
    DATA(SetUpDelayOffsetMenu, AutoDelayOffsetMenu_)
};

} // namespace QuorBrindlex
