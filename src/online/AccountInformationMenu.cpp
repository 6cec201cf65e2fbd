/*
 * Asks the player for account data and hands it to the online service, for signing in, registering
 * and resetting a password. The two prompt functions lead the way: they open the menu through its
 * shared instance, wait for the form's answer, call the service and report the outcome. A form
 * stays open until its input is accepted or cancelled, and answers with a cancel flag and the
 * data. The reset form is opened from within the other forms and works through its own buttons.
 */
#include "online/AccountInformationMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/text/TextTag.h"
#include "foundation/QuorEasing.h"
#include "online/OnlineFunctionalityManager.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_READER(AAccountForm)
COMPONENT(ResetPasswordMenuManager)
COMPONENT(SignInAccountMenu)
COMPONENT(RegisterAccountMenu)
COMPONENT(AccountInformationMenu)

using Online = OnlineFunctionalityManager;
using Answer = SignInAccountMenu::Answer;

static Task<> NotifyAsync(std::string key) { return NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey(key)); }

// --- OnlineAccountUserInterfaceUtility -----------------------------------------------------------------------------------------------

Task<> OnlineAccountUserInterfaceUtility::PromptUserToSignInWithResultNoticeAsync() {
    using enum Online::SignInAttemptStatus;
    const auto [isCancelled, account] = co_await AccountInformationMenu::Instance->GetAccountSignInInformationAsync();
    if (isCancelled) co_return;
    const auto status = co_await Online::SignInUserAsync(account.GetEmail(), account.GetPassword());
    if (status == Successful) {
        // The passwords are cleared only after success. After a failure the input stays in the
        // form for another try.
        AccountInformationMenu::Instance->ForgetPasswords();
        IngameNotifyMenu::Instance->Display(TextManager::GetParsedTextByKey("Cloud_SignIn_Successful_Text"), 1.25f);
        co_return;
    }
    // The key contains the name of the status, so renaming an enumerator or adding one calls for a
    // matching text.
    co_await NotifyAsync(fmt::format("Cloud_SignIn_Failure_{}_Text", engine::NameOf(status)));
}

Task<> OnlineAccountUserInterfaceUtility::PromptUserToRegisterWithResultNoticeAsync() {
    using enum Online::RegisterStatus;
    const auto [isCancelled, account] = co_await AccountInformationMenu::Instance->GetAccountRegisterInformationAsync();
    if (isCancelled) co_return;
    const auto outcome = co_await engine::Attempt(Online::RegisterUserAsync(account.GetEmail(), account.GetPassword()));
    const auto status = outcome.IsDone() ? *outcome.Value : GeneralError; // the servers were not reached
    if (status == Successful) AccountInformationMenu::Instance->ForgetPasswords();
    // GeneralError, for example, leads to Cloud_Registration_Failure_GeneralError_Text.
    co_await NotifyAsync(status == Successful ? "Cloud_Registration_Successful_Text"
                                              : fmt::format("Cloud_Registration_Failure_{}_Text", engine::NameOf(status)));
}

// --- AccountInformationMenu ----------------------------------------------------------------------------------------------------------

void AccountInformationMenu::Created() {
    if (ClaimInstance(Instance, *this)) Object().SetActive(false);
}

Task<Answer> AccountInformationMenu::AskAsync(Ref<SignInAccountMenu> form) {
    Object().SetActive(true);
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, OpenMenuSFX_);
    auto answer = co_await form->GetInformationAsync();
    // The form has finished its closing animation by now. Deactivating the menu earlier would cut
    // it off.
    Object().SetActive(false);
    co_return answer;
}

// Both forms are cleared, whichever was used, so that no typed password remains in the other.
void AccountInformationMenu::ForgetPasswords() {
    SignInMenu_->ForgetPassword();
    RegisterMenu_->ForgetPassword();
}

// --- The forms -----------------------------------------------------------------------------------------------------------------------

Task<> AAccountForm::PlayDisplayAnimationAsync(bool display) {
    constexpr float AnimationDurationInSecond = 0.2f;
    // The form has to be active for its animation to be seen, in both directions. Only the last
    // line of the method turns it off, and only when hiding.
    Object().SetActive(true);
    // Showing runs from 0 to 1, hiding from 1 to 0. Opacity and height both follow these ends.
    const float from = display ? 0.f : 1.f, to = 1 - from;
    co_await engine::Animate(
        this, AnimationDurationInSecond,
        [=, this](float progress) {
            SelfCanvasGroup_->Alpha = std::lerp(from, to, progress);
            MenuRectTransform_->SetScale({1, QuorEasing::EaseOutSine(from, to, progress), 1});
        },
        engine::StepClock::Unscaled);
    Object().SetActive(display);
}

void SignInAccountMenu::Created() {
    // The address typed so far is carried over, so the player needn't enter it again.
    ResetPasswordButton_->OnClick(this, [this] { return ResetPasswordMenu_->DisplayAsync(EmailInputField_->Text()); });
}

Task<Answer> SignInAccountMenu::GetInformationAsync() {
    co_await PlayDisplayAnimationAsync(true);
    bool isEntered;
    // Clicked gives the position of the pressed button, 0 for enter and 1 for cancel. An entry
    // that MayEnter refuses leads back to waiting, while cancelling ends the loop without any
    // check.
    do isEntered = co_await engine::Clicked(EnterButton_, CancelButton_) == 0;
    while (isEntered && !MayEnter());
    // The fields are read before the closing animation, so later changes to them don't count.
    auto information = isEntered ? AccountSignInInformation::GetInformation(EmailInputField_->Text(), PasswordInputField_->Text())
                                 : AccountSignInInformation::GetEmptyInformation();
    co_await PlayDisplayAnimationAsync(false);
    co_return Answer(!isEntered, std::move(information));
}

void RegisterAccountMenu::Created() {
    // The inherited part connects the button for resetting the password, which would do nothing
    // without this call.
    SignInAccountMenu::Created();
    EmailWarningButton_->OnClick(this, [] { return NotifyAsync("Cloud_RegisterAccountMenu_EmailWarning"); });
}

// The two addresses must match exactly, including case and spaces. The notice is started and not
// awaited, as this is no coroutine, so the form already waits for the next click while the notice
// is up.
bool RegisterAccountMenu::MayEnter() const {
    if (RetypeEmailInputField_->Text() == EmailInputField_->Text()) return true;
    engine::Start(NotifyAsync("Cloud_RegisterAccountMenu_EmailWarning"));
    return false;
}

// --- ResetPasswordMenuManager --------------------------------------------------------------------------------------------------------

void ResetPasswordMenuManager::Created() {
    EnterButton_->OnClick(this, &ResetPasswordMenuManager::SendAsync);
    CancelButton_->OnClick(this, &ResetPasswordMenuManager::CancelAsync);
}

Task<> ResetPasswordMenuManager::DisplayAsync(std::string email) {
    EmailInputField_->SetTextSilently(email);
    co_await PlayDisplayAnimationAsync(true);
}

Task<> ResetPasswordMenuManager::CancelAsync() {
    const auto held = SelfCanvasGroup_->Hold();
    co_await PlayDisplayAnimationAsync(false);
}

Task<> ResetPasswordMenuManager::SendAsync() {
    using enum Online::SendResetPasswordEmailStatus;
    const std::string email = EmailInputField_->Text();
    // Exactly one @ is required: a@b passes, while an empty text and a@@b are refused. Everything
    // else about the address is left to the service.
    if (std::ranges::count(email, '@') != 1) {
        engine::Start(NotifyAsync("Cloud_ResetPasswordMenu_EmailEmptyWarning"));
        co_return;
    }
    // The hold begins after the check, so a refused address leaves the form free for correction.
    const auto held = SelfCanvasGroup_->Hold();
    const auto outcome = co_await engine::Attempt(Online::SendPasswordResetEmailAsync(email));
    const auto status = outcome.IsDone() ? *outcome.Value : GeneralError; // the servers were not reached
    const char* key = status == Successful     ? "Cloud_ResetPasswordMenu_EmailSent_Successful"
                      : status == UserNotFound ? "Cloud_ResetPasswordMenu_EmailSent_Failed_NoEmail"
                                               : "Cloud_ResetPasswordMenu_EmailSent_Failed";
    // The address is typed text, so tags in it must not format the notice.
    co_await NoticeMenu::DisplayAsync(engine::FormatText(TextManager::GetParsedTextByKey(key), engine::WithoutTagMeaning(email)));
    // After a failure the form stays open with the address still in it.
    if (status == Successful) co_await PlayDisplayAnimationAsync(false);
}

} // namespace QuorBrindlex
