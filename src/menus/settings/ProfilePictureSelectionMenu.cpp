/*
 * Shows the profile pictures by collection and lets the player choose or unlock them. Each opening
 * rebuilds the list from templates and then plays the animation that closing runs backwards. A
 * click leads to one of three ways: an unlocked picture can be chosen, one whose condition is met
 * can be unlocked, and for the rest a notice names the condition. A choice rebuilds the list,
 * while an unlock redraws only its own button.
 */
#include "menus/settings/ProfilePictureSelectionMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Format.h"
#include "engine/graphics/ParticleSystem.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"
#include "ui/NoticeMenu.h"
#include "ui/visuals/DigitalGlitchSpriteController.h"

namespace QuorBrindlex {

COMPONENT(ProfilePictureSelectionMenuManager)

void ProfilePictureSelectionMenuManager::Created() {
    Instance = Ref<IProfilePictureSelectionMenu>(this, *this);
    LeaveButton_->OnClick(this, [this] { engine::Start(HideAsync(0.2f, true)); });
    Object().SetActive(false);
}

Task<> ProfilePictureSelectionMenuManager::DisplayAsync(float duration, bool playSFX) {
    AddSelfToDisplayingCommonMenus();
    if (playSFX) AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, OpenMenuSFX_);
    RefreshDisplay();
    co_await PlayAnimationAsync(true, duration);
}

Task<> ProfilePictureSelectionMenuManager::HideAsync(float duration, bool playSFX) {
    if (playSFX) AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, CloseMenuSFX_);
    // A result of false means that a later call took over, such as a new opening during the
    // closing. The menu must then stay among the displayed ones.
    if (co_await PlayAnimationAsync(false, duration)) RemoveSelfFromDisplayingCommonMenus();
}

Task<bool> ProfilePictureSelectionMenuManager::PlayAnimationAsync(bool display, float duration) {
    return Appearance::PlayAsync(&Object(), display, duration, [this](float shown) {
        const float eased = QuorEasing::EaseInOutSine(0, 1, shown);
        // The menu unfolds from the middle line: at 0 both anchors lie at 0.5 and the height is
        // nothing, at 0.5 they are 0.275 and 0.725, at 1 they are 0.05 and 0.95, which is 90
        // percent of the height.
        MenuRectTransform_->GetRect()->SetAnchors({0.5f, 0.5f - 0.45f * eased},
                                                  {0.5f, 0.5f + 0.45f * eased}); // of any window it is shown in
        OverlayImage_->Color.A = eased * 0.7f;
    });
}

void ProfilePictureSelectionMenuManager::RefreshDisplay() {
    KeyText_->SetText(std::to_string(PlayerData::MemoryKey()));
    const auto old = ContentRectTransform_->Children();
    // The children are copied first, because destroying them may change the list being walked.
    for (const auto& row : std::vector(old.begin(), old.end())) engine::Destroy(row.get());
    for (const auto& collection : ProfilePictureResourceManager::Instance->GetProfilePictureCollections()) {
        const Ref<SceneObject> row = Row_->Instantiate(ContentRectTransform_.Get());
        row->FindByPath("CollectionNameText")->Get<engine::Label>()->SetText(collection->GetName());
        for (const auto& picture : collection->GetProfilePictures())
            SetUp(*PictureButton_->Instantiate(row->FindByPath("Pictures").Get()), picture);
    }
}

// Writes every text and mark for either state, so it can run again on a button already in use, as
// it does after an unlock.
void ProfilePictureSelectionMenuManager::SetUp(SceneObject& button, std::shared_ptr<ProfilePictureDataAsset> picture) {
    button.Name = picture->GetUUID();
    button.FindByPath("Picture")->Get<engine::Image>()->Picture = picture->GetSprite();
    button.FindByPath("Picture")->Get<DigitalGlitchSpriteController>()->EnableEffect(!picture->IsUnlocked());
    button.FindByPath("NameText")->Get<engine::Label>()->SetText(picture->GetName());
    button.FindByPath("ChosenMark")
        ->SetActive(PlayerSettingManager::GetPlayerSettingValue<std::string>(PlayerSettingOption::ProfilePictureUUID) ==
                    picture->GetUUID());
    button.FindByPath("PriceMark")->SetActive(picture->Price() > 0);
    button.FindByPath("PriceText")->Get<engine::Label>()->SetText(std::to_string(picture->Price()));
    // The lock stands for an unmet condition only. A picture that could be unlocked now shows the
    // glitch effect but no lock.
    button.FindByPath("LockMark")->SetActive(!picture->IsUnlocked() && !picture->PrerequisiteConditionMet());
    // The button is held by a Ref, not by a plain reference, because RefreshDisplay may destroy it
    // while the click is still being handled.
    button.Get<engine::Button>()->SetClick(this, [this, picture, button = Ref(&button)] { engine::Start(ClickAsync(picture, button)); });
}

Task<> ProfilePictureSelectionMenuManager::ClickAsync(std::shared_ptr<ProfilePictureDataAsset> picture, Ref<SceneObject> button) {
    if (picture->IsUnlocked()) {
        const std::string question =
            engine::FormatText(TextManager::GetParsedTextByKey("ProfilePicture_SelectionMenu_ConfirmSelection"), picture->GetName());
        if (co_await DoubleChoiceMenu::GetDecisionAsync(question) == DoubleChoiceMenu::Decision::No) co_return;
        PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::ProfilePictureUUID, picture->GetUUID());
        // Storing the setting doesn't redraw the side menus, so each one found is told to.
        for (const auto& sideMenu : engine::ObjectLoop::FindAll<RightSideMenu>()) sideMenu->UpdateUserProfilePicture();
    } else if (picture->PrerequisiteConditionMet()) {
        if (!co_await picture->AttemptUnlockAsync()) co_return;
        AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, UnlockSFX_);
        // Unlocking can change the number of keys, so the label is read anew.
        KeyText_->SetText(std::to_string(PlayerData::MemoryKey()));
        if (!button) co_return; // the menu was opened anew while the player was asked
        SetUp(*button, picture);
        button->FindByPath("UnlockParticle")->Get<engine::ParticleSystem>()->Play();
        // Returning here skips the refresh below, which would destroy the button together with its
        // particles.
        co_return;
    } else {
        co_return co_await NoticeMenu::DisplayAsync(
            engine::FormatText(TextManager::GetParsedTextByKey("ProfilePicture_SelectionMenu_Prerequisite_Not_Met_Notice"),
                               picture->PrerequisiteConditionDescription()));
    }
    // Only a confirmed choice gets here. The chosen mark has to leave one button and appear on
    // another, so the whole list is rebuilt.
    RefreshDisplay();
}

} // namespace QuorBrindlex
