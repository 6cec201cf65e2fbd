#include "menus/settings/PlayerSettingGeneralUIManager.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/catalogue/ScriptedFunctions.h"
#include "core/localization/LocalizationLookupTable.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "ui/NoticeMenu.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_READER(GenericPlayerSettingManager)
COMPONENT(PlayerSettingGeneralUIManager)

static constexpr float FadeSeconds = 0.3f;

static const SerializedActionExecutor::Registration OpenPlayerSetting{
    "open player setting", [](const SerializableRunTimeFunctionIdentifier& action) {
        const auto menu = action.Arguments.find("menu");
        PlayerSettingGeneralUIManager::Instance->Show(menu == action.Arguments.end() ? PlayerSettingGeneralUIManager::StageMenuKey
                                                                                     : menu->second);
    }};

// --- PlayerSettingGeneralUIManager ---------------------------------------------------------------------------------------------------

void PlayerSettingGeneralUIManager::Created() {
    if (!ClaimInstance(Instance, *this)) return;
    ReturnButton_->OnClick(this, &PlayerSettingGeneralUIManager::Exit);
    for (std::size_t page = 0; page < Pages_.size(); ++page)
        PageButtons_.at(page)->OnClick(this, [this, page] {
            if (InTutorialMode_)
                engine::Start(NoticeMenu::DisplayAsync(TutorialModeLocalizationLookupSource::GetDefault().PleaseFinishTutorialMessage()));
            else
                DisplayMenu(page, FadeSeconds);
        });
    Object().SetActive(false);
}

void PlayerSettingGeneralUIManager::Show(std::string_view menuKey) {
    const auto key = std::ranges::find(Keys_, menuKey);
    if (key == Keys_.end()) throw engine::ArgumentError("there is no settings page \"{}\"", menuKey);
    for (std::size_t page = 0; page < Pages_.size(); ++page)
        if (Keys_[page] == CoreMemoryPlaybackMenuKey || Keys_[page] == VersionVoteMenuKey)
            PageButtons_[page]->Object().SetActive(PlayerStoryProgress::PlayerFinishedVerion1Ending());
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, EnterSFX_);
    AddSelfToDisplayingCommonMenus();
    Fade(true);
    DisplayMenu(std::size_t(key - Keys_.begin()), FadeSeconds);
}

void PlayerSettingGeneralUIManager::Exit() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, LeaveSFX_);
    RemoveSelfFromDisplayingCommonMenus();
    Fade(false);
}

void PlayerSettingGeneralUIManager::DisplayMenu(std::size_t page, float duration) {
    for (std::size_t i = 0; i < Pages_.size(); ++i) {
        PageButtons_[i]->SetInteractable(i != page); // stays lit
        if (i == page)
            Pages_[i]->Display(duration);
        else
            Pages_[i]->Hide(0);
    }
}

void PlayerSettingGeneralUIManager::Fade(bool display) {
    Object().SetActive(true);
    CanvasGroup_->Interactable = false;
    Animation_.Stop();
    Animation_ = engine::StartAnimation(
        this, FadeSeconds, [=, this](float progress) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(!display, display, progress); },
        [=, this] {
            CanvasGroup_->Interactable = display;
            Object().SetActive(display);
        },
        engine::StepClock::Unscaled);
}

// --- GenericPlayerSettingManager -----------------------------------------------------------------------------------------------------

void GenericPlayerSettingManager::Display(float duration) {
    Object().SetActive(true);
    if (!std::exchange(IsBound_, true)) AssignFunctionality();
    UpdateDisplay();
    Fade(0, 1, duration);
}

void GenericPlayerSettingManager::Hide(float duration) {
    Object().SetActive(true);
    Fade(1, 0, duration);
}

void GenericPlayerSettingManager::Fade(float from, float to, float duration) {
    CanvasGroup_->Interactable = CanvasGroup_->BlocksPointer = false;
    Animation_.Stop();
    Animation_ = engine::StartAnimation(
        this, duration, [=, this](float progress) { CanvasGroup_->Alpha = std::lerp(from, to, progress); },
        [=, this] { CanvasGroup_->Interactable = CanvasGroup_->BlocksPointer = to > 0; }, engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
