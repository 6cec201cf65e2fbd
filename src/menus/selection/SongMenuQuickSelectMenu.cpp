#include "menus/selection/SongMenuQuickSelectMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/LocalizationLookupTable.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(SongMenuQuickSelectButtonList)
COMPONENT(SongMenuQuickSelectMenu)

// --- A row ---------------------------------------------------------------------------------------------------------------------------

SongMenuQuickSelectButtonController::SongMenuQuickSelectButtonController(const Ref<SceneObject>& object)
    : Object(object),
      TargetButton(object->Get<engine::Button>()),
      SongNameText(object->FindByPath("SongNameText")->Get<engine::Label>()),
      UpperlineImage(object->FindByPath("UpperlineImage")->Get<engine::Image>()),
      BottomlineImage(object->FindByPath("BottomlineImage")->Get<engine::Image>()),
      InnerCircleImage(object->FindByPath("InnerCircleImage")->Get<engine::Image>()),
      OutlineImage(object->FindByPath("OutlineImage")->Get<engine::Image>()) {}

void SongMenuQuickSelectButtonController::SetUpDisplay(const SongMenuQuickSelectInfoContainer& info) {
    OutlineImage->Color.A = info.IsSelected;
    UpperlineImage->Color.A = !info.IsFirst;
    BottomlineImage->Color.A = info.IsFirst || !info.IsLast;
    SongNameText->SetText(info.CanShowName ? info.SongNameString : "???");
    InnerCircleImage->Color = info.CanBeQuickSelect ? engine::Color{0, 0, 0, 1} : engine::Color{1, 0, 0, 1};
}

// --- The list ------------------------------------------------------------------------------------------------------------------------

void SongMenuQuickSelectMenu::Started() {
    ShowMenuButton_->OnClick(this, &SongMenuQuickSelectMenu::ToggleAsync);
    ExpandedMenuHeight_ = MenuRectTransform_->GetRect()->Size().y;
    SetMenuActiveAndVisible(false);
}

Task<> SongMenuQuickSelectMenu::ToggleAsync() {
    if (InTutorialMode_) return NoticeMenu::DisplayAsync(TutorialModeLocalizationLookupSource::GetDefault().PleaseFinishTutorialMessage());
    return MenuIsShowing_ ? HideAsync(0.2f) : DisplayAsync(0.2f);
}

void SongMenuQuickSelectMenu::SetUpData(Infos songPackQuicSelectInfos, SetUpButton setUpButtonAction) {
    QuickSelectInfos_ = std::move(songPackQuicSelectInfos);
    SetUpButtonFunc_ = std::move(setUpButtonAction);
    SetUpButtonList();
}

void SongMenuQuickSelectMenu::SetUpButtonList() {
    ButtonList_->SetUp(QuickSelectInfos_, [this](const auto& info, SongMenuQuickSelectButtonController& row) {
        row.SetUpDisplay(info);
        SetUpButtonFunc_(info, row);
        if (info.IsSelected) ButtonList_->SnapTo(row);
    });
}

Task<> SongMenuQuickSelectMenu::DisplayAsync(float animationDuration) {
    if (MenuIsShowing_) co_return;
    const auto held = OverallCanvasGroup_->Hold();
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayAudioClip_);
    StatusImage_->Picture = CloseMenuButtonSprite_;
    MenuRectTransform_->GetRect()->SetHeight(0);
    SetUpButtonList();
    co_await PlayAnimationAsync(std::min(ExpandedMenuHeight_, ButtonList_->ContentHeight()), 1, animationDuration);
    SetMenuActiveAndVisible(true);
}

Task<> SongMenuQuickSelectMenu::HideAsync(float animationDuration) {
    if (!MenuIsShowing_) co_return;
    const auto held = OverallCanvasGroup_->Hold();
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, HideAudioClip_);
    StatusImage_->Picture = OpenMenuButtonSprite_;
    co_await PlayAnimationAsync(0, 0, animationDuration);
    SetMenuActiveAndVisible(false);
}

Task<> SongMenuQuickSelectMenu::PlayAnimationAsync(float endHeight, float endAlpha, float animationDuration) {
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

void SongMenuQuickSelectMenu::SetMenuActiveAndVisible(bool visible) {
    MenuIsShowing_ = visible;
    MenuCanvasGroup_->Alpha = visible;
    MenuCanvasGroup_->BlocksPointer = MenuCanvasGroup_->Interactable = visible;
}

} // namespace QuorBrindlex
