/*
 * Fills the player's side panel with name, rating and picture, and draws two counts as shares of a
 * bar. The name follows PlayerData through a watch, while rating and picture are read at the start
 * and afterwards change only when their update methods are called. Tapping the rating opens a
 * NoticeMenu that explains it.
 */
#include "ui/RightSideMenu.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/profilepictures/ProfilePictures.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/Image.h"
#include "foundation/FloatExtensions.h"
#include "foundation/Metronome.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(RightSideMenu)
COMPONENT(PlayerRatingDisplayController)
COMPONENT(TwoValuePercentageBarDisplay)

void RightSideMenu::Started() {
    PlayerNameText_->SetTags(false); // a name is no place for sizes and colours
    engine::Watch(this, PlayerData::Name, [this](const std::string& name) { PlayerNameText_->SetText(name); });
    UpdatePlayerRating(PlayerData::GetPlayerRating());
    UpdateUserProfilePicture();
    ProfilePictureButton_->OnClick(this, [] { engine::Start(IProfilePictureSelectionMenu::Instance->DisplayAsync(0.2f, true)); });
}

void RightSideMenu::UpdateUserProfilePicture() {
    const auto uuid = PlayerSettingManager::GetPlayerSettingValue<std::string>(PlayerSettingOption::ProfilePictureUUID);
    // The button's target must be an Image; the reference cast throws otherwise.
    auto& image = dynamic_cast<engine::Image&>(*ProfilePictureButton_->Target());
    image.Picture = ProfilePictureResourceManager::GetSpriteFromUUID(uuid);
    // Without a picture the image is made transparent, so no blank area is drawn.
    image.Color.A = image.Picture ? 1.f : 0.f;
}

// --- PlayerRatingDisplayController ---------------------------------------------------------------------------------------------------

void PlayerRatingDisplayController::Created() {
    RatingDescriptionButton_->OnClick(this, [] {
        const std::string text = TextManager::GetParsedTextByKey("Rating_Description");
        // The rating is read at the tap, so the text has the current value and not the one from
        // creation.
        engine::Start(NoticeMenu::DisplayAsync(engine::FormatText(text, GetRatingString(PlayerData::GetPlayerRating()))));
    });
}

std::string PlayerRatingDisplayController::GetRatingString(float rating) {
    // Cut to one decimal first, so the formatting has nothing left to round up.
    return FloatExtensions::ToInvariantString(QuorMathLibrary::RoundDown(rating, 1), "0.0");
}

void PlayerRatingDisplayController::SetRating(float rating) {
    std::string text = GetRatingString(rating);
    // 12.34 becomes "12<size=27>.3": the tag goes before the point, so the point shrinks too. The
    // search relies on the invariant format, which writes a point in every language.
    if (const auto point = text.find('.'); point != std::string::npos) text.insert(point, "<size=27>");
    RatingText_->SetText(text);
}

// --- TwoValuePercentageBarDisplay ----------------------------------------------------------------------------------------------------

void TwoValuePercentageBarDisplay::UpdateDisplay(const std::string& leftValueString, int leftValue, const std::string& rightValueString,
                                                 int rightValue) {
    const int sum = leftValue + rightValue;
    SharesImage_->SetActive(sum > 0);
    // Leaves before the division by sum; the values are shown without percentages.
    if (sum <= 0) {
        LeftValueText_->SetText(leftValueString);
        RightValueText_->SetText(rightValueString);
        return;
    }
    // Counts of 3 and 1 give 3 / 4 = 0.75: 75% on the left, 1 - 0.75 = 25% on the right, and a
    // left image scaled to 0.75. The cast to float matters, as integer division would give 0.
    const float left = float(leftValue) / float(sum);
    LeftValueText_->SetText(engine::FormatText("{0}: {1:00.0%}", leftValueString, left));
    RightValueText_->SetText(engine::FormatText("{0:00.0%}: {1}", 1 - left, rightValueString));
    LeftValuePercentageImage_->SetScale({left, 1, 1});
}

} // namespace QuorBrindlex
