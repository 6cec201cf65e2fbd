#include "menus/settings/PlayerSettingVersionQuestionManager.h"

#include "core/localization/TextManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/QuorEasing.h"
#include "foundation/TimeManager.h"
#include "online/OnlineFunctionalityManager.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(PlayerSettingVersionQuestionManager)
COMPONENT(PlayerSettingCloudVersionQuestion1Display)
COMPONENT(PlayerSettingCloudVersionQuestionResultDisplay)

using Online = OnlineFunctionalityManager;
using enum DatabaseOperationStatus;

static constexpr float CoverSeconds = 0.35f;

static std::string Text(const char* key) { return TextManager::GetParsedTextByKey(key); }

// --- The page ------------------------------------------------------------------------------------------------------------------------

void PlayerSettingVersionQuestionManager::AssignFunctionality() {
    ExplainButton_->OnClick(this, [] { return NoticeMenu::DisplayAsync(Text("version_question_explain")); });
    engine::Watch(this, Online::HasInternet, [](bool) { engine::Start(Online::InitializeAsync()); });
    const auto state = [] { return std::tuple(Online::HasInternet(), Online::Initialized, Online::UserHasSignedIn()); };
    engine::Watch(this, state, [this](const auto&) { UpdateBlocks(); });
    engine::WatchChanges(this, Online::UserHasSignedIn, [this](bool) { UpdateQuestionDisplays(); });
}

void PlayerSettingVersionQuestionManager::UpdateDisplay() {
    if (LastUpdateLangauge_ != PlayerSettingManager::CurrentLanguage()) UpdateQuestionDisplays();
}

void PlayerSettingVersionQuestionManager::UpdateBlocks() {
    const bool hasInternet = Online::HasInternet(), isSignedIn = Online::UserHasSignedIn();
    NoInternetBlock_->SetActive(!hasInternet);
    NoServiceBlock_->SetActive(hasInternet && !Online::Initialized);
    NotSignInBlock_->SetActive(hasInternet && Online::Initialized && !isSignedIn);
    for (const auto& question : QuestionDisplays_) question->Object().SetActive(isSignedIn);
}

void PlayerSettingVersionQuestionManager::UpdateQuestionDisplays() {
    if (!Online::UserHasSignedIn()) return;
    LastUpdateLangauge_ = PlayerSettingManager::CurrentLanguage();
    for (const auto& question : QuestionDisplays_)
        engine::Start(this, [this, question](this auto) -> Task<> {
            if (!co_await question->UpdateDisplayAsync()) LastUpdateLangauge_.reset(); // the next opening tries again
        });
}

// --- A question ----------------------------------------------------------------------------------------------------------------------

void PlayerSettingCloudVersionQuestion1Display::Created() {
    ViewCompleteQuestionButton_->OnClick(this,
                                         [this] { return NoticeMenu::DisplayAsync(VersionQuestion1Object_->QuestionStatementString()); });
    CastVoteButton_->OnClick(this, &PlayerSettingCloudVersionQuestion1Display::VoteAsync);
    SwitchResultButton_->OnClick(this, &PlayerSettingCloudVersionQuestion1Display::SwitchResultAsync);
}

Task<bool> PlayerSettingCloudVersionQuestion1Display::UpdateDisplayAsync() {
    const auto& question = *VersionQuestion1Object_;
    QuestionTitleText_->SetText(IntegerExtensions::IntToRomanNum(question.QuestionIndex) + ". " + question.QuestionTitleString());
    QuestionSubTitleText_->SetText(question.QuestionSubTitleString() + " ~" + DateTimeExtensions::ToDayString(question.EndDate()));
    QuestionStatementText_->SetText("Q: " + question.ShortQuestionStatementString());
    const auto [status, hasVoted] = co_await question.UserHasVotedOnQuestionAsync();
    if (status != Successful) {
        UserVoteText_->Object().SetActive(false); // it may have changed
        co_return false;
    }
    const auto [hasResult, hasVote] = co_await engine::WhenAll{UpdateResultDisplayAsync(), UpdateUserVoteStatusAsync(hasVoted)};
    co_return hasResult&& hasVote;
}

Task<bool> PlayerSettingCloudVersionQuestion1Display::UpdateResultDisplayAsync() {
    const auto& question = *VersionQuestion1Object_;
    CurrentResultDiplay_->SetHideAnswerCoverActive(!question.CanViewResult);
    SwitchResultButton_->Object().SetActive(question.CanViewResult && question.HasPassedEndDate()); // before that there is no final result
    QuestionCollectDateText_->Object().SetActive(question.CanViewResult);

    int option1 = question.option1ResultVoteCount, option2 = question.option2ResultVoteCount;
    if (DisplayingRealtimeResult_) {
        const auto [first, second] =
            co_await engine::WhenAll{question.GetRealtimeOptionCountAsync(true), question.GetRealtimeOptionCountAsync(false)};
        if (first.first != Successful || second.first != Successful) co_return false;
        option1 = first.second, option2 = second.second;
    }
    co_await CurrentResultDiplay_->PlayerCoverUpAnimationaAsync(CoverSeconds);
    const std::string lastDay = DateTimeExtensions::ToDayString(question.EndDate());
    QuestionCollectDateText_->SetText(DisplayingRealtimeResult_
                                          ? Text("version_question_answer_collect_realtime")
                                          : engine::FormatText(Text("version_question_answer_collect_date"), lastDay));
    CurrentResultDiplay_->UpdateDisplay(option1, option2, question.Option1String(), question.Option2String());
    co_await CurrentResultDiplay_->PlayHideCoverAnimationAsync(CoverSeconds);
    co_return true;
}

Task<bool> PlayerSettingCloudVersionQuestion1Display::UpdateUserVoteStatusAsync(bool userHasVoted) {
    const auto& question = *VersionQuestion1Object_;
    UserVoteText_->Object().SetActive(false); // a failed read shows none, rather than one that nobody gave
    if (userHasVoted) {
        const auto [vote, time] = co_await engine::WhenAll{question.GetUserVoteOnQeustionAsync(), question.GetUserVoteTimeAsync()};
        if (vote.first != Successful || time.first != Successful) co_return false;
        UserVoteText_->SetText(engine::FormatText(Text("version_question_player_vote_result"),
                                                  DateTimeExtensions::ToDayString(DateTimeExtensions::UtcToLocal(time.second)),
                                                  question.OptionString(vote.second)));
    }
    UserVoteText_->Object().SetActive(userHasVoted);
    CastVoteButton_->Object().SetActive(true);
    CastVoteButton_->Object().Find<engine::Label>()->SetText(Text(userHasVoted ? "version_question_vote_again" : "version_question_vote"));
    co_return true;
}

Task<> PlayerSettingCloudVersionQuestion1Display::VoteAsync() {
    const auto held = SelfCanvasGroup_->Hold();
    const auto vote = co_await VersionTruthAndFalseQuestionDataAsset::ConfirmUserVoteAsync(VersionQuestion1Object_);
    if (!vote) co_return;
    if (vote != Successful) co_return co_await NoticeMenu::DisplayAsync(Text("version_question_vote_failed"));
    co_await IngameNotifyMenu::Instance->DisplayAsync(Text("version_question_updating"));
    co_await engine::Delay(2500); // the servers count the vote meanwhile
    co_await UpdateDisplayAsync();
    IngameNotifyMenu::Instance->Hide();
}

Task<> PlayerSettingCloudVersionQuestion1Display::SwitchResultAsync() {
    const auto held = SelfCanvasGroup_->Hold();
    DisplayingRealtimeResult_ = !DisplayingRealtimeResult_;
    co_await UpdateResultDisplayAsync();
}

// --- Its result ----------------------------------------------------------------------------------------------------------------------

void PlayerSettingCloudVersionQuestionResultDisplay::SetHideAnswerCoverActive(bool active) {
    HideAnswerCoverSceneObject_->SetActive(active);
    for (SceneObject* shown : {&TotalVoteText_->Object(), &PercentageDisplay_->Object(), &LoadingOverlayImage_->Object()})
        shown->SetActive(!active);
}

Task<> PlayerSettingCloudVersionQuestionResultDisplay::PlayerCoverUpAnimationaAsync(float durationInSecond) {
    LoadingOverlayImage_->Color.A = 1;
    co_await engine::Animate(
        this, durationInSecond,
        [this](float progress) { LoadingOverlayImage_->Object().SetScale({QuorEasing::EaseInOutSine(0, 1, progress), 1, 1}); },
        engine::StepClock::Unscaled);
}

Task<> PlayerSettingCloudVersionQuestionResultDisplay::PlayHideCoverAnimationAsync(float durationInSecond) {
    co_await engine::Animate(
        this, durationInSecond, [this](float progress) { LoadingOverlayImage_->Color.A = QuorEasing::EaseInOutSine(1, 0, progress); },
        engine::StepClock::Unscaled);
}

void PlayerSettingCloudVersionQuestionResultDisplay::UpdateDisplay(int option1VoteCount, int option2VoteCount,
                                                                   const std::string& option1String, const std::string& option2String) {
    TotalVoteText_->SetText(engine::FormatText(Text("version_question_vote_count"),
                                               IntegerExtensions::IntToGroupedString(std::int64_t(option1VoteCount) + option2VoteCount)));
    PercentageDisplay_->UpdateDisplay(option1String, option1VoteCount, option2String, option2VoteCount);
}

} // namespace QuorBrindlex
