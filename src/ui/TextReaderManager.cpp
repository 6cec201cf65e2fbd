/*
 * Shows one long text at a time in a panel that unrolls, with a small menu for the font size.
 * DisplayAsync fills the labels and then plays the show; Exit plays the same animation backwards
 * and closes the size menu with it. The size itself lives in TextReaderSettingMenu, whose buttons
 * change it, and the reader watches it and passes it to its text. OpenOnClick reaches the reader
 * through Instance, which therefore has to be claimed before such a button is clicked.
 */
#include "ui/TextReaderManager.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/ScrollView.h"
#include "foundation/FloatExtensions.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(TextReaderSettingMenu)
COMPONENT(TextReaderManager)

// --- TextReaderManager ---------------------------------------------------------------------------------------------------------------

void TextReaderManager::Created() {
    // Whoever fails to claim the instance hooks up no buttons and no watch.
    if (!ClaimInstance(Instance, *this)) return;
    // Measured before an animation changes the height, as PlayShowAnimationAsync multiplies by it:
    // at an eased 0.5, a height of 800 becomes 400.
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
    // The search includes inactive objects, because the reader is switched off until its first
    // text.
    ScrollRectTransform_->Find<engine::ScrollView>(engine::Search::InactiveToo)->SetPosition(1, 1);
    Object().SetActive(false); // each text unrolls from its beginning
    co_await PlayShowAnimationAsync(true);
}

Task<> TextReaderManager::PlayShowAnimationAsync(bool display) {
    AddSelfToDisplayingCommonMenus();
    const bool isLast = co_await Appearance::PlayAsync(&Object(), display, 0.3f, [this](float shown) {
        const float eased = QuorEasing::EaseInOutSine(0, 1, shown);
        ScrollRectTransform_->GetRect()->SetHeight(eased * ScrollOGHeight_);
        CanvasGroup_->Alpha = eased;
    });
    // A hide that is not the last animation leaves the entry in place, so that a reader shown
    // again stays listed.
    if (isLast && !display) RemoveSelfFromDisplayingCommonMenus();
}

void TextReaderManager::Exit() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, ExitMenuAudioClip_);
    if (SettingMenu_->IsShowing()) engine::Start(SettingMenu_->HideMenuAsync(0.3f));
    engine::Start(PlayShowAnimationAsync(false));
}

void TextReaderManager::OpenOnClick(const Ref<engine::Button>& button, Task<TermsAndConditionAccessor::MetaDocument> (*load)()) {
    // The closure is taken by value, so load lives in the coroutine itself and does not depend on
    // the button keeping its handler during the wait.
    button->OnClick(button, [load](this auto) -> Task<> {
        const auto document = co_await load();
        co_await Instance->DisplayAsync(document.Title, document.Content);
    });
}

// --- TextReaderSettingMenu -----------------------------------------------------------------------------------------------------------

void TextReaderSettingMenu::Created() {
    ExitButton_->OnClick(this, [this] { engine::Start(HideMenuAsync(0.2f)); });
    // The bounds are kept here, as the selector has none: from 49, a step of 2 gives 50, not 51.
    const auto step = [](float by) { return [by](float size) { return std::clamp(size + by, MinFontSize, MaxFontSize); }; };
    // The step to the right comes first, then the one to the left. The text shows half the size,
    // so a click from 32 to 34 turns 16 into 17.
    TextFontSelector_->AssignFunctionality([this] { return CurrentFontSize_; }, [this](float size) { CurrentFontSize_ = size; }, step(2),
                                           step(-2), [](float size) { return FloatExtensions::ToInvariantString(size * 0.5f); });
}

Task<> TextReaderSettingMenu::PlayAnimationAsync(bool display, float durationInSeconds) {
    co_await Appearance::PlayAsync(&Object(), display, durationInSeconds, [this](float shown) { CanvasGroup_->Alpha = shown; });
}

} // namespace QuorBrindlex
