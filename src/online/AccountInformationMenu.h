#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/TextField.h"
#include "online/OnlineAuthManager.h"
#include "ui/GenericMenu.h"

#include <memory>
#include <string>
#include <utility>

namespace QuorBrindlex {

/// What the account forms share: a panel that unrolls, an address and two buttons. Between two openings they keep what was typed.
class AAccountForm : public Component {
protected:
    Task<> PlayDisplayAnimationAsync(bool display);

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<SceneObject> MenuRectTransform_;
    Ref<engine::TextField> EmailInputField_;
    Ref<engine::Button> EnterButton_, CancelButton_;
    DATA(AAccountForm, SelfCanvasGroup_, MenuRectTransform_, EmailInputField_, EnterButton_, CancelButton_)
};

/// Asks for a mail with which the player can choose a new password.
class ResetPasswordMenuManager : public AAccountForm {
public:
    /// Ends when it is shown; from there on it runs by itself.
    Task<> DisplayAsync(std::string email);

private:
    void Created() override;
    Task<> SendAsync();
    Task<> CancelAsync();
    DATA(ResetPasswordMenuManager)
};

/// Asks for address and password. Whether they are right is for the servers to say.
class SignInAccountMenu : public AAccountForm {
public:
    /// Whether the player cancelled, and what was typed.
    using Answer = std::pair<bool, AccountSignInInformation>;
    Task<Answer> GetInformationAsync();
    void ForgetPassword() { PasswordInputField_->SetTextSilently(""); }

protected:
    void Created() override;
    /// Says what is wrong if not.
    virtual bool MayEnter() const { return true; }

private:
    Ref<engine::TextField> PasswordInputField_;
    Ref<engine::Button> ResetPasswordButton_;
    Ref<ResetPasswordMenuManager> ResetPasswordMenu_;
    DATA(SignInAccountMenu, PasswordInputField_, ResetPasswordButton_, ResetPasswordMenu_)
};

/// The same for a new account. The address is typed twice: a wrong one could never get a new password.
class RegisterAccountMenu : public SignInAccountMenu {
private:
    void Created() override;
    bool MayEnter() const override;

    Ref<engine::TextField> RetypeEmailInputField_;
    Ref<engine::Button> EmailWarningButton_;
    DATA(RegisterAccountMenu, RetypeEmailInputField_, EmailWarningButton_)
};

/// Shows one of the account forms, over whatever scene the player is in.
class AccountInformationMenu : public CommonMenu {
public:
    static inline Ref<AccountInformationMenu> Instance;

    Task<SignInAccountMenu::Answer> GetAccountSignInInformationAsync() { return AskAsync(SignInMenu_); }
    Task<SignInAccountMenu::Answer> GetAccountRegisterInformationAsync() { return AskAsync(RegisterMenu_); }
    /// They have done their work; the next player on this device must not find them.
    void ForgetPasswords();

private:
    void Created() override;
    Task<SignInAccountMenu::Answer> AskAsync(Ref<SignInAccountMenu> form);

    std::shared_ptr<engine::AudioClip> OpenMenuSFX_;
    Ref<SignInAccountMenu> SignInMenu_;
    Ref<RegisterAccountMenu> RegisterMenu_;
    DATA(AccountInformationMenu, OpenMenuSFX_, SignInMenu_, RegisterMenu_)
};

/// The two account dialogues, from the form to what came of it. Callers ask `UserHasSignedIn` afterwards.
class OnlineAccountUserInterfaceUtility {
public:
    static Task<> PromptUserToSignInWithResultNoticeAsync();
    static Task<> PromptUserToRegisterWithResultNoticeAsync();
};

} // namespace QuorBrindlex
