/*
 * Runs modal dialogs as coroutines: a static call takes the dialog's Instance, opens it, waits for
 * a click, closes it and returns the answer. OpenAsync first takes a turn from the one queue
 * shared by both kinds of dialog, so a second request waits while another is shown. The Opened it
 * returns holds that turn and the dialog, and its destructor hides the dialog even if the flow
 * ends early. Created must have claimed Instance before a request comes, since the requests reach
 * the dialog through it.
 */
#include "ui/NoticeMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/ScrollView.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"

namespace QuorBrindlex {

COMPONENT(DoubleChoiceMenu)
COMPONENT(NoticeMenu)

void NotifyConfirmMenu::SetUp(const std::string& textTable) {
    LookUpTable_ = LocalizationLookupTable::LoadLookupTableFromResources(textTable);
    // Keeps the opacity set in the scene as the full value and starts from 0. A second run would
    // store that 0, and the underlay would never show again.
    DisplayUnderlayOpacity_ = std::exchange(UnderlayImage_->Color.A, 0.f);
    MenuRectTransform_->SetScale({1, 0, 1});
    Object().SetActive(false);
}

Task<NotifyConfirmMenu::Opened> NotifyConfirmMenu::OpenAsync(std::string infoText, std::vector<ButtonText> buttons) {
    // Nothing on the dialog is touched before the turn is taken, or a waiting request would
    // overwrite the text being shown. From here on, leaving the coroutine cleans up through
    // Opened.
    Opened opened(co_await Turns_.Take(), *this);
    AddSelfToDisplayingCommonMenus();
    ShowText(infoText);
    for (const ButtonText& button : buttons) {
        button.Label->SetText(button.Text.empty() ? LookUpTable_.GetParsedTextByKey(button.DefaultKey) : button.Text);
        // A fill stays on the button after the dialog closes. So a button that changes colour
        // between requests needs one each time, and one that never gets any keeps its scene
        // colour.
        if (button.Fill) button.Label->Object().Parent()->Get<engine::Image>()->Color = *button.Fill;
    }
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayMenuSFX_);
    co_await PlayAnimationAsync(true);
    co_return opened;
}

// However long it is, the buttons stay on the screen.
void NotifyConfirmMenu::ShowText(const std::string& text) {
    constexpr float framesHeight = 400;
    InfoText_->SetText(text);
    // With a preferred height of 900 in a menu 1000 high, the label gets 900 and the view min(900,
    // 1000 - 400) = 600, so 300 is scrolled. A short text is raised to the view's minimum.
    const float height = std::max(InfoText_->PreferredHeight(), InfoView_->Min(1));
    InfoText_->Object().GetRect()->SetHeight(height);
    InfoView_->SetPreferred(1, std::min(height, Object().GetRect()->Size().y - framesHeight));
    // Vertical position 1 is the top; without this a long text could open where the last one was
    // left.
    InfoView_->Object().Get<engine::ScrollView>()->SetPosition(1, 1);
}

// Only plays the sound and the animation. The turn stays taken until the caller's Opened is
// destroyed, so the next dialog can't begin during the fade.
Task<> NotifyConfirmMenu::CloseAsync() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, HideMenuSFX_);
    co_await PlayAnimationAsync(false);
}

NotifyConfirmMenu::Opened::~Opened() {
    // co_return moves the local Opened out of OpenAsync, yet the local one is still destroyed; one
    // with no Dialog must not hide the menu. Turn, being a member, goes after this body, so the
    // next request finds the dialog already put away.
    if (!Dialog) return;
    Dialog->Object().SetActive(false);
    Dialog->RemoveSelfFromDisplayingCommonMenus();
}

Task<> NotifyConfirmMenu::PlayAnimationAsync(bool display) {
    // All values follow from shown alone: at 0.5, a stored opacity of 0.6 gives the underlay 0.3,
    // and the eased menu has half its height.
    co_await Appearance::PlayAsync(&Object(), display, 0.2f, [this](float shown) {
        UnderlayImage_->Color.A = DisplayUnderlayOpacity_ * shown;
        Blur_->Color.A = shown;
        MenuRectTransform_->SetScale({1, QuorEasing::EaseInOutSine(0, 1, shown), 1});
    });
}

// --- DoubleChoiceMenu ----------------------------------------------------------------------------------------------------------------

void DoubleChoiceMenu::Created() {
    if (ClaimInstance(Instance, *this)) SetUp("Tables/DoubleChoiceMenu");
}

// The answer that most players give stands out.
static constexpr engine::Color UsualFill{0.09f, 0.41f, 0.46f, 0.95f};

Task<DoubleChoiceMenu::Decision> DoubleChoiceMenu::GetDecisionAsync(std::string infoText, std::string confirmButtonText,
                                                                    std::string denyButtonText) {
    return AskAsync(infoText, confirmButtonText, denyButtonText, UsualFill);
}
Task<DoubleChoiceMenu::Decision> DoubleChoiceMenu::ChooseAsync(std::string infoText, std::string confirmButtonText,
                                                               std::string denyButtonText) {
    // Gives Yes the colour of the No button. AskAsync never fills No, so this is still its scene
    // colour, whatever Yes had before.
    return AskAsync(infoText, confirmButtonText, denyButtonText, Instance->DenyButtonText_->Object().Parent()->Get<engine::Image>()->Color);
}
Task<DoubleChoiceMenu::Decision> DoubleChoiceMenu::WarnAsync(std::string infoText) { return AskAsync(infoText, "", "", DangerousFill); }

Task<DoubleChoiceMenu::Decision> DoubleChoiceMenu::AskAsync(std::string infoText, std::string confirmButtonText, std::string denyButtonText,
                                                            engine::Color confirmFill) {
    const Ref<DoubleChoiceMenu> self = Instance;
    // Not read again, but it must live to the end of the coroutine: destroying it hides the
    // dialog.
    const auto opened =
        co_await self->OpenAsync(infoText, {{self->ConfirmButtonText_, confirmButtonText, "Confirm_ButtonText", confirmFill},
                                            {self->DenyButtonText_, denyButtonText, "Deny_ButtonText"}});
    // The result is the position in this argument list, so the confirm button has to stay first.
    const int chosen = co_await engine::Clicked(self->ConfirmButton_, self->DenyButton_);
    co_await self->CloseAsync();
    co_return chosen == 0 ? Decision::Yes : Decision::No;
}

Task<> DoubleChoiceMenu::DisplayAsync(std::string infoText, std::function<void()> confirmAction, std::function<void()> denyAction,
                                      std::string confirmButtonText, std::string denyButtonText) {
    const Decision decision = co_await GetDecisionAsync(infoText, confirmButtonText, denyButtonText);
    // By now GetDecisionAsync has ended and given up its turn, so the action may open another
    // dialog. An empty action is skipped.
    const auto& action = decision == Decision::Yes ? confirmAction : denyAction;
    if (action) action();
}

// --- NoticeMenu ----------------------------------------------------------------------------------------------------------------------

void NoticeMenu::Created() {
    if (ClaimInstance(Instance, *this)) SetUp("Tables/NoticeMenu");
}

Task<> NoticeMenu::DisplayAsync(std::string infoText, std::string buttonText) {
    const Ref<NoticeMenu> self = Instance;
    const auto opened = co_await self->OpenAsync(infoText, {{self->OkButtonText_, buttonText, "Button_Text"}});
    co_await engine::Clicked(self->OkButton_);
    co_await self->CloseAsync();
}

Task<> NoticeMenu::DisplayFailureAsync(std::string what, std::exception_ptr error) {
    // Logged first, so the cause is recorded even while the notice still waits for its turn.
    engine::Log::Failure(what, error);
    co_await DisplayAsync(TextManager::GetParsedTextByKey("Notice_Unreadable"));
}

} // namespace QuorBrindlex
