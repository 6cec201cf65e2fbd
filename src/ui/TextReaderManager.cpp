#include "ui/TextReaderManager.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/ScrollView.h"
#include "foundation/FloatExtensions.h"
#include "foundation/QuorEasing.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(TextReaderSettingMenu)
COMPONENT(TextReaderManager)

using engine::StepClock;

// --- TextReaderManager ---------------------------------------------------------------------------------------------------------------

void TextReaderManager::Created() {
    if (!ClaimInstance(Instance, *this)) return;
    ScrollOGHeight_ = ScrollRectTransform_->GetRect()->Size().y;
    ExitButton_->OnClick(this, &TextReaderManager::Exit);
    SettingButton_->OnClick(this, [this] {
        if (!SettingMenu_->IsShowing()) engine::Start(SettingMenu_->ShowMenuAsync(0.3f));
    });
    engine::Watch(this, [this] { return SettingMenu_->CurrentFontSize(); }, [this](float size) { Text_->SetFontSize(size); });
    Object().SetActive(false);
}

Task<> TextReaderManager::DisplayAsync(std::string title, std::string text) {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayMenuAudioClip_);
    Text_->SetFont(TextManager::GetFont(FontType::TextFont2)); // made for long texts
    Title_->SetText(title);
    Text_->SetText(text);
    ScrollRectTransform_->Find<engine::ScrollView>(engine::Search::InactiveToo)->SetPosition(1, 1);
    co_await PlayShowAnimationAsync(true);
}

Task<> TextReaderManager::PlayShowAnimationAsync(bool display) {
    Object().SetActive(true);
    AddSelfToDisplayingCommonMenus();
    const float start = display ? 0.f : 1.f;
    co_await engine::Animate(
        this, 0.3f,
        [=, this](float progress) {
            const float eased = QuorEasing::EaseInOutSine(start, 1 - start, progress);
            ScrollRectTransform_->GetRect()->SetHeight(eased * ScrollOGHeight_);
            CanvasGroup_->Alpha = eased;
        },
        StepClock::Unscaled);
    if (display) co_return;
    RemoveSelfFromDisplayingCommonMenus();
    Object().SetActive(false);
}

void TextReaderManager::Exit() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, ExitMenuAudioClip_);
    if (SettingMenu_->IsShowing()) engine::Start(SettingMenu_->HideMenuAsync(0.3f));
    engine::Start(PlayShowAnimationAsync(false));
}

void TextReaderManager::OpenOnClick(const Ref<engine::Button>& button, Task<TermsAndConditionAccessor::MetaDocument> (*load)()) {
    button->OnClick(button, [load](this auto) -> Task<> {
        const auto document = co_await load();
        co_await Instance->DisplayAsync(document.Title, document.Content);
    });
}

// --- TextReaderSettingMenu -----------------------------------------------------------------------------------------------------------

void TextReaderSettingMenu::Created() {
    ExitButton_->OnClick(this, [this] {
        if (IsShowing_) engine::Start(HideMenuAsync(0.2f));
    });
    const auto step = [](float by) { return [by](float size) { return std::clamp(size + by, MinFontSize, MaxFontSize); }; };
    TextFontSelector_->AssignFunctionality([this] { return CurrentFontSize_; }, [this](float size) { CurrentFontSize_ = size; }, step(2), step(-2),
                                           [](float size) { return FloatExtensions::ToInvariantString(size * 0.5f); });
}

Task<> TextReaderSettingMenu::ShowMenuAsync(float durationInSeconds) {
    SetInteracterable(false);
    IsShowing_ = true;
    co_await engine::Animate(this, durationInSeconds, [this](float progress) { CanvasGroup_->Alpha = progress; }, StepClock::Unscaled);
    SetInteracterable(true);
}

Task<> TextReaderSettingMenu::HideMenuAsync(float durationInSeconds) {
    SetInteracterable(false);
    co_await engine::Animate(this, durationInSeconds, [this](float progress) { CanvasGroup_->Alpha = 1 - progress; }, StepClock::Unscaled);
    CanvasGroup_->Alpha = 0; // the reader may have been hidden a moment before
    IsShowing_ = false;
}

} // namespace QuorBrindlex
