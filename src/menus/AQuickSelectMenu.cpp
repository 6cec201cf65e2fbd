/*
 * Runs a list that folds out below a button, and fills the rows in it. A click goes to
 * ToggleAsync, which shows a notice during the tutorial or else opens or closes the list. Opening
 * and closing flip MenuIsShowing_ first, then change sound and icon, and share one animation that
 * sets height, opacity and scroll position together.
 */
#include "menus/AQuickSelectMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/LocalizationLookupTable.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(AFoldOutList)

// --- A row ---------------------------------------------------------------------------------------------------------------------------

QuickSelectRow::QuickSelectRow(const Ref<SceneObject>& object)
    : Object(object),
      TargetButton(object->Get<engine::Button>()),
      NameText(object->FindByPath("NameText")->Get<engine::Label>()),
      UpperlineImage(object->FindByPath("UpperlineImage")->Get<engine::Image>()),
      BottomlineImage(object->FindByPath("BottomlineImage")->Get<engine::Image>()),
      StatusIconImage(object->FindByPath("StatusIconImage")->Get<engine::Image>()) {}

void QuickSelectRow::SetUpDisplay(const std::string& name, bool isFirst, bool isLast, bool isSelected) {
    NameText->SetText(name);
    SetAsSelected(isSelected);
    // The lines separate rows: of three, the upper ones have opacity 0, 1, 1 and the bottom ones
    // 1, 1, 0. A single row is both first and last and keeps its bottom line.
    UpperlineImage->Color.A = !isFirst;
    BottomlineImage->Color.A = isFirst || !isLast;
}

// --- The list ------------------------------------------------------------------------------------------------------------------------

void AFoldOutList::Started() {
    ShowMenuButton_->OnClick(this, &AFoldOutList::ToggleAsync);
    // Must be read before the first animation, which overwrites the height of this same panel.
    ExpandedMenuHeight_ = MenuRectTransform_->GetRect()->Size().y;
    MenuCanvasGroup_->Object().SetActive(false);
}

Task<> AFoldOutList::ToggleAsync() {
    if (InTutorialMode_ && !MenuIsShowing_) // what was opened before can be closed
        return NoticeMenu::DisplayAsync(TutorialModeLocalizationLookupSource::GetDefault().PleaseFinishTutorialMessage());
    return MenuIsShowing_ ? HideAsync(0.2f) : DisplayAsync(0.2f);
}

Task<> AFoldOutList::DisplayAsync(float animationDuration) {
    // The flag changes before the animation, so a second call during it returns at once, and a
    // click meanwhile already closes the list.
    if (std::exchange(MenuIsShowing_, true)) co_return;
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayAudioClip_);
    StatusImage_->Picture = CloseMenuButtonSprite_;
    // The rows must be set up first, as the animation's steps ask for the content's height and the
    // selected row.
    SetUpButtonList();
    co_await PlayAnimationAsync(true, animationDuration);
}

Task<> AFoldOutList::HideAsync(float animationDuration) {
    if (!std::exchange(MenuIsShowing_, false)) co_return;
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, HideAudioClip_);
    StatusImage_->Picture = OpenMenuButtonSprite_;
    co_await PlayAnimationAsync(false, animationDuration);
}

Task<> AFoldOutList::PlayAnimationAsync(bool display, float animationDuration) {
    co_await Appearance::PlayAsync(&MenuCanvasGroup_->Object(), display, animationDuration, [this](float shown) {
        const float eased = QuorEasing::EaseInOutSine(0, 1, shown);
        // A short list doesn't unfold to full height: with 400 available and 250 of content it
        // ends at 250, and is at 125 when eased is 0.5.
        MenuRectTransform_->GetRect()->SetHeight(eased * std::min(ExpandedMenuHeight_, ContentHeight()));
        MenuCanvasGroup_->Alpha = eased;
        SnapToSelected(); // what is in view depends on the height
    });
}

} // namespace QuorBrindlex
