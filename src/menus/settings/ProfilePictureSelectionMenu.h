/*
 * Declares the profile picture menu, which is opened through the IProfilePictureSelectionMenu
 * interface and closes itself by its own button.
 */
#pragma once

#include "core/profilepictures/ProfilePictures.h"
#include "engine/audio/AudioClip.h"
#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "ui/GenericMenu.h"
#include "ui/RightSideMenu.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

/// Shows all profile pictures, collection by collection. The player chooses one, or unlocks it.
class ProfilePictureSelectionMenuManager : public CommonMenu, public IProfilePictureSelectionMenu {
public:
    Task<> DisplayAsync(float duration, bool playSFX) override;
    Task<> HideAsync(float duration, bool playSFX);

private:
    void Created() override;
    const char* SelfTag() const override { return "ProfilePictureSelectionMenu"; }
    // False if a later opening or closing has taken over before the end.
    Task<bool> PlayAnimationAsync(bool display, float duration);
    void RefreshDisplay();
    void SetUp(SceneObject& button, std::shared_ptr<ProfilePictureDataAsset> picture);
    Task<> ClickAsync(std::shared_ptr<ProfilePictureDataAsset> picture, Ref<SceneObject> button);

    // The code finds parts by name: Row_ needs CollectionNameText and Pictures, and PictureButton_
    // needs Picture, NameText, ChosenMark, PriceMark, PriceText, LockMark and UnlockParticle.
    std::shared_ptr<engine::Template> Row_, PictureButton_;
    std::shared_ptr<engine::AudioClip> OpenMenuSFX_, CloseMenuSFX_, UnlockSFX_;
    Ref<engine::PanelGroup> SelfCanvasGroup_;
    // Put nothing but rows into ContentRectTransform_, as each refresh destroys all its children.
    // MenuRectTransform_ needs a rect, whose anchors the animation moves.
    Ref<SceneObject> ContentRectTransform_, MenuRectTransform_;
    Ref<engine::Image> OverlayImage_;
    Ref<engine::Button> LeaveButton_;
    Ref<engine::Label> KeyText_; // the screen's own counter lies in the dark behind
    DATA(ProfilePictureSelectionMenuManager, Row_, PictureButton_, OpenMenuSFX_, CloseMenuSFX_, UnlockSFX_, SelfCanvasGroup_,
         ContentRectTransform_, MenuRectTransform_, OverlayImage_, LeaveButton_, KeyText_)
};

} // namespace QuorBrindlex
