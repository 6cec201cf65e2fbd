#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "ui/HideForViewHelper.h"

#include <string>

namespace QuorBrindlex {

/// Shows a rating, its decimal smaller. A tap tells what it means.
class PlayerRatingDisplayController : public Component {
public:
    void SetRating(float rating);
    /// Never more than it is: 9.99 reads 9.9.
    static std::string GetRatingString(float rating);

private:
    void Created() override;
    Ref<engine::Label> RatingText_;
    Ref<engine::Button> RatingDescriptionButton_;
    DATA(PlayerRatingDisplayController, RatingText_, RatingDescriptionButton_)
};

/// The overlay in which the player chooses a profile picture.
class IProfilePictureSelectionMenu {
public:
    static inline Ref<IProfilePictureSelectionMenu> Instance;
    virtual ~IProfilePictureSelectionMenu() = default;
    virtual Task<> DisplayAsync(float duration, bool playSFX) = 0;
};

/// The player's name, rating and picture.
class RightSideMenu : public Component, public IHideForView, public IUInteracterable {
public:
    /// The chosen picture is another one now.
    void UpdateUserProfilePicture();
    void UpdatePlayerRating(float newRating) { RatingDisplayController_->SetRating(newRating); }

    void DisplayForView() override { HideForView_.PlayHideForViewAnimation(this, MenuCanvasGroup_, false); }
    void HideForView() override { HideForView_.PlayHideForViewAnimation(this, MenuCanvasGroup_, true); }
    Held HoldInput() override { return HoldPanel(MenuCanvasGroup_); }

private:
    void Started() override;

    Ref<engine::PanelGroup> MenuCanvasGroup_;
    Ref<engine::Label> PlayerNameText_;
    Ref<engine::Button> ProfilePictureButton_;
    Ref<PlayerRatingDisplayController> RatingDisplayController_;
    DATA(RightSideMenu, MenuCanvasGroup_, PlayerNameText_, ProfilePictureButton_, RatingDisplayController_)

    HideForViewHelper HideForView_;
};

/// Two counts as shares of their sum.
class TwoValuePercentageBarDisplay : public Component {
public:
    /// Of nothing there are no shares: the bar is empty.
    void UpdateDisplay(const std::string& leftValueString, int leftValue, const std::string& rightValueString, int rightValue);

private:
    Ref<engine::Label> LeftValueText_, RightValueText_;
    Ref<SceneObject> SharesImage_, LeftValuePercentageImage_;
    DATA(TwoValuePercentageBarDisplay, LeftValueText_, RightValueText_, SharesImage_, LeftValuePercentageImage_)
};

} // namespace QuorBrindlex
