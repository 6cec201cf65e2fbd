/*
 * Opens the settings menu over the current scene, switches between its pages and closes it again.
 * Show looks up a page by its key, makes the menu visible and passes the index to DisplayMenu,
 * which shows that page and hides the others; the page buttons go straight to DisplayMenu. A page
 * binds its controls the first time it is displayed and refreshes itself each time. Fades are
 * started without being awaited, so callers go on while they run.
 */
#include "menus/settings/PlayerSettingGeneralUIManager.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/catalogue/ScriptedFunctions.h"
#include "core/localization/LocalizationLookupTable.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(GenericPlayerSettingManager)
COMPONENT(PlayerSettingGeneralUIManager)

static constexpr float FadeSeconds = 0.3f;

static const SerializedActionExecutor::Registration OpenPlayerSetting{
    "open player setting", [](const SerializableRunTimeFunctionIdentifier& action) {
        // The argument is optional and falls back to the stage page. A name that is no page's key
        // ends in the error that Show throws.
        const auto menu = action.Arguments.find("menu");
        PlayerSettingGeneralUIManager::Instance->Show(menu == action.Arguments.end() ? PlayerSettingGeneralUIManager::StageMenuKey
                                                                                     : menu->second);
    }};

// --- PlayerSettingGeneralUIManager ---------------------------------------------------------------------------------------------------

void PlayerSettingGeneralUIManager::Created() {
    // If the claim fails, nothing is bound and the object is left as it is.
    if (!ClaimInstance(Instance, *this)) return;
    // Each screen begins without a tutorial, and these settings outlive them all.
    engine::Scenes::Loaded().Add(this, [this](const std::string&) { InTutorialMode_ = false; });
    ReturnButton_->OnClick(this, &PlayerSettingGeneralUIManager::Exit);
    // One index joins Keys_, PageButtons_ and Pages_, so their orders must match. Here at() turns
    // a missing button into an error, before Show and DisplayMenu index the same list unchecked.
    for (std::size_t page = 0; page < Pages_.size(); ++page)
        PageButtons_.at(page)->OnClick(this, [this, page] {
            if (InTutorialMode_)
                engine::Start(NoticeMenu::DisplayAsync(TutorialModeLocalizationLookupSource::GetDefault().PleaseFinishTutorialMessage()));
            else DisplayMenu(page, FadeSeconds);
        });
    Object().SetActive(false);
}

void PlayerSettingGeneralUIManager::Show(std::string_view menuKey) {
    // The key is checked before anything changes, so an unknown one throws without a sound or a
    // half-opened menu.
    const auto key = std::ranges::find(Keys_, menuKey);
    if (key == Keys_.end()) throw engine::ArgumentError("there is no settings page \"{}\"", menuKey);
    // Asked at every opening, so that both buttons appear the next time once the ending has been
    // finished.
    for (std::size_t page = 0; page < Pages_.size(); ++page)
        if (Keys_[page] == CoreMemoryPlaybackMenuKey || Keys_[page] == VersionVoteMenuKey)
            PageButtons_[page]->Object().SetActive(PlayerStoryProgress::PlayerFinishedVerion1Ending());
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, EnterSFX_);
    AddSelfToDisplayingCommonMenus();
    engine::Start(FadeAsync(true));
    DisplayMenu(std::size_t(key - Keys_.begin()), FadeSeconds);
}

void PlayerSettingGeneralUIManager::Exit() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, LeaveSFX_);
    RemoveSelfFromDisplayingCommonMenus();
    engine::Start(FadeAsync(false));
}

void PlayerSettingGeneralUIManager::DisplayMenu(std::size_t page, float duration) {
    // The other pages go at once and only the chosen one fades in, so two pages never fade across
    // each other.
    for (std::size_t i = 0; i < Pages_.size(); ++i) {
        PageButtons_[i]->SetInteractable(i != page); // stays lit
        if (i == page) Pages_[i]->Display(duration);
        else Pages_[i]->Hide(0);
    }
}

Task<> PlayerSettingGeneralUIManager::FadeAsync(bool display) {
    co_await Appearance::PlayAsync(&Object(), display, FadeSeconds,
                                   [this](float shown) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(0, 1, shown); });
}

// --- GenericPlayerSettingManager -----------------------------------------------------------------------------------------------------

void GenericPlayerSettingManager::Display(float duration) {
    Object().SetActive(true);
    // The flag is set before the call, so the controls are bound at most once, even if binding
    // throws. UpdateDisplay comes after it and can rely on bound controls.
    if (!std::exchange(IsBound_, true)) AssignFunctionality();
    UpdateDisplay();
    engine::Start(FadeAsync(true, duration));
}

std::string GenericPlayerSettingManager::SceneToReturnTo() {
    const std::string& scene = engine::Scenes::CurrentName();
    return scene == SceneNames::EndScreen ? SceneNames::SelectionMenu : scene;
}

void GenericPlayerSettingManager::Hide(float duration) { engine::Start(FadeAsync(false, duration)); }

// Alpha follows the share shown in a straight line, without the easing that the menu around the
// page uses.
Task<> GenericPlayerSettingManager::FadeAsync(bool display, float duration) {
    co_await Appearance::PlayAsync(&Object(), display, duration, [this](float shown) { CanvasGroup_->Alpha = shown; });
}

} // namespace QuorBrindlex
