#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"
#include "online/VersionQuestions.h"
#include "ui/RightSideMenu.h"

#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// How many have chosen which answer, under a cover while the counts are replaced, or always.
class PlayerSettingCloudVersionQuestionResultDisplay : public Component {
public:
    void SetHideAnswerCoverActive(bool active);
    /// False: a later call has taken over.
    Task<bool> PlayerCoverUpAnimationaAsync(float durationInSecond);
    Task<bool> PlayHideCoverAnimationAsync(float durationInSecond);
    void UpdateDisplay(int option1VoteCount, int option2VoteCount, const std::string& option1String, const std::string& option2String);

private:
    Ref<engine::Label> TotalVoteText_;
    Ref<TwoValuePercentageBarDisplay> PercentageDisplay_;
    Ref<engine::Image> LoadingOverlayImage_;
    Ref<SceneObject> HideAnswerCoverSceneObject_;
    DATA(PlayerSettingCloudVersionQuestionResultDisplay, TotalVoteText_, PercentageDisplay_, LoadingOverlayImage_,
         HideAnswerCoverSceneObject_)
};

/// A question with two answers: what it asks, what others say, and the player's own vote.
class PlayerSettingCloudVersionQuestion1Display : public Component {
public:
    /// With votes and counts from the servers. What they don't answer stays as it was.
    Task<> UpdateDisplayAsync();

private:
    void Created() override;
    Task<> UpdateResultDisplayAsync();
    Task<> UpdateUserVoteStatusAsync(bool userHasVoted);
    Task<> VoteAsync();
    Task<> SwitchResultAsync();

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<engine::Label> QuestionTitleText_, QuestionSubTitleText_, QuestionStatementText_, QuestionCollectDateText_, UserVoteText_;
    Ref<engine::Button> ViewCompleteQuestionButton_, SwitchResultButton_, CastVoteButton_;
    Ref<PlayerSettingCloudVersionQuestionResultDisplay> CurrentResultDiplay_;
    std::shared_ptr<VersionTruthAndFalseQuestionDataAsset> VersionQuestion1Object_;
    DATA(PlayerSettingCloudVersionQuestion1Display, SelfCanvasGroup_, QuestionTitleText_, QuestionSubTitleText_, QuestionStatementText_,
         QuestionCollectDateText_, UserVoteText_, ViewCompleteQuestionButton_, SwitchResultButton_, CastVoteButton_, CurrentResultDiplay_,
         VersionQuestion1Object_)
    bool DisplayingRealtimeResult_ = true; // else the final counts
};

/// The page on which players vote about the next version.
class PlayerSettingVersionQuestionManager : public GenericPlayerSettingManager {
private:
    void AssignFunctionality() override;
    void UpdateDisplay() override;
    void UpdateBlocks();
    void UpdateQuestionDisplays();

    Ref<SceneObject> NoInternetBlock_, NoServiceBlock_, NotSignInBlock_;
    std::vector<Ref<PlayerSettingCloudVersionQuestion1Display>> QuestionDisplays_;
    Ref<engine::Button> ExplainButton_;
    DATA(PlayerSettingVersionQuestionManager, NoInternetBlock_, NoServiceBlock_, NotSignInBlock_, QuestionDisplays_, ExplainButton_)
};

} // namespace QuorBrindlex
