#include "ui/NoticeMenu.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

COMPONENT(DoubleChoiceMenu)
COMPONENT(NoticeMenu)

void NotifyConfirmMenu::SetUp(const std::string& textTable) {
    LookUpTable_ = LocalizationLookupTable::LoadLookupTableFromResources(textTable);
    DisplayUnderlayOpacity_ = std::exchange(UnderlayImage_->Color.A, 0.f);
    MenuRectTransform_->SetScale({1, 0, 1});
    Object().SetActive(false);
}

Task<> NotifyConfirmMenu::OpenAsync(std::string infoText, std::vector<ButtonText> buttons) {
    co_await Turns_.Wait();
    AddSelfToDisplayingCommonMenus();
    Object().SetActive(true);
    InfoText_->SetText(infoText);
    for (const ButtonText& button : buttons) button.Label->SetText(button.Text.empty() ? LookUpTable_.GetParsedTextByKey(button.DefaultKey) : button.Text);
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayMenuSFX_);
    co_await PlayAnimationAsync(true);
}

Task<> NotifyConfirmMenu::CloseAsync() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, HideMenuSFX_);
    co_await PlayAnimationAsync(false);
    Object().SetActive(false);
    RemoveSelfFromDisplayingCommonMenus();
    Turns_.End();
}

Task<> NotifyConfirmMenu::PlayAnimationAsync(bool display) {
    const float alpha = UnderlayImage_->Color.A, scale = MenuRectTransform_->Scale().y;
    const float toAlpha = display ? DisplayUnderlayOpacity_ : 0, toScale = display ? 1.f : 0.f;
    co_await engine::Animate(
        this, 0.2f,
        [=, this](float progress) {
            UnderlayImage_->Color.A = QuorEasing::Linear(alpha, toAlpha, progress);
            Blur_->Color.A = UnderlayImage_->Color.A / DisplayUnderlayOpacity_;
            MenuRectTransform_->SetScale({1, QuorEasing::EaseInOutSine(scale, toScale, progress), 1});
        },
        engine::StepClock::Unscaled);
}

// --- DoubleChoiceMenu ----------------------------------------------------------------------------------------------------------------

void DoubleChoiceMenu::Created() {
    if (ClaimInstance(Instance, *this)) SetUp("Tables/DoubleChoiceMenu");
}

Task<DoubleChoiceMenu::Decision> DoubleChoiceMenu::GetDecisionAsync(std::string infoText, std::string confirmButtonText, std::string denyButtonText) {
    const Ref<DoubleChoiceMenu> self = Instance;
    co_await self->OpenAsync(infoText, {{self->ConfirmButtonText_, confirmButtonText, "Confirm_ButtonText"},
                                        {self->DenyButtonText_, denyButtonText, "Deny_ButtonText"}});
    const int chosen = co_await engine::Clicked(self->ConfirmButton_, self->DenyButton_);
    co_await self->CloseAsync();
    co_return chosen == 0 ? Decision::Yes : Decision::No;
}

Task<> DoubleChoiceMenu::DisplayAsync(std::string infoText, std::function<void()> confirmAction, std::function<void()> denyAction,
                                      std::string confirmButtonText, std::string denyButtonText) {
    const Decision decision = co_await GetDecisionAsync(infoText, confirmButtonText, denyButtonText);
    const auto& action = decision == Decision::Yes ? confirmAction : denyAction;
    if (action) action();
}

// --- NoticeMenu ----------------------------------------------------------------------------------------------------------------------

void NoticeMenu::Created() {
    if (ClaimInstance(Instance, *this)) SetUp("Tables/NoticeMenu");
}

Task<> NoticeMenu::DisplayAsync(std::string infoText, std::string buttonText) {
    const Ref<NoticeMenu> self = Instance;
    co_await self->OpenAsync(infoText, {{self->OkButtonText_, buttonText, "Button_Text"}});
    co_await engine::Clicked(self->OkButton_);
    co_await self->CloseAsync();
}

} // namespace QuorBrindlex
