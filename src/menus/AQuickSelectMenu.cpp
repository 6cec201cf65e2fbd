#include "menus/AQuickSelectMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/LocalizationLookupTable.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"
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
    UpperlineImage->Color.A = !isFirst;
    BottomlineImage->Color.A = isFirst || !isLast;
}

// --- The list ------------------------------------------------------------------------------------------------------------------------

void AFoldOutList::Started() {
    ShowMenuButton_->OnClick(this, &AFoldOutList::ToggleAsync);
    ExpandedMenuHeight_ = MenuRectTransform_->GetRect()->Size().y;
    SetMenuActiveAndVisible(false);
}

Task<> AFoldOutList::ToggleAsync() {
    if (InTutorialMode_) return NoticeMenu::DisplayAsync(TutorialModeLocalizationLookupSource::GetDefault().PleaseFinishTutorialMessage());
    return MenuIsShowing_ ? HideAsync(0.2f) : DisplayAsync(0.2f);
}

Task<> AFoldOutList::DisplayAsync(float animationDuration) {
    if (MenuIsShowing_) co_return;
    const auto held = OverallCanvasGroup_->Hold();
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayAudioClip_);
    StatusImage_->Picture = CloseMenuButtonSprite_;
    MenuRectTransform_->GetRect()->SetHeight(0);
    SetUpButtonList();
    co_await PlayAnimationAsync(std::min(ExpandedMenuHeight_, ContentHeight()), 1, animationDuration);
    SetMenuActiveAndVisible(true);
}

Task<> AFoldOutList::HideAsync(float animationDuration) {
    if (!MenuIsShowing_) co_return;
    const auto held = OverallCanvasGroup_->Hold();
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, HideAudioClip_);
    StatusImage_->Picture = OpenMenuButtonSprite_;
    co_await PlayAnimationAsync(0, 0, animationDuration);
    SetMenuActiveAndVisible(false);
}

Task<> AFoldOutList::PlayAnimationAsync(float endHeight, float endAlpha, float animationDuration) {
    const float startHeight = MenuRectTransform_->GetRect()->Size().y, startAlpha = MenuCanvasGroup_->Alpha;
    co_await engine::Animate(
        this, animationDuration,
        [=, this](float progress) {
            const float eased = QuorEasing::EaseInOutSine(0, 1, progress);
            MenuRectTransform_->GetRect()->SetHeight(glm::mix(startHeight, endHeight, eased));
            MenuCanvasGroup_->Alpha = glm::mix(startAlpha, endAlpha, eased);
        },
        engine::StepClock::Unscaled);
}

void AFoldOutList::SetMenuActiveAndVisible(bool visible) {
    MenuIsShowing_ = visible;
    MenuCanvasGroup_->Alpha = visible;
    MenuCanvasGroup_->BlocksPointer = MenuCanvasGroup_->Interactable = visible;
}

} // namespace QuorBrindlex
