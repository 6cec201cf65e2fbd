/*
 * Runs the page on which signed-in players vote on questions and see how others have voted. The
 * page watches connection, service and sign-in, shows a block for the first of them that is
 * missing, and refreshes its questions at each opening and when the sign-in changes. A question
 * writes its texts at once, asks the servers whether the player has voted, and then updates the
 * result and the player's vote side by side. The result is covered before its counts are replaced
 * and uncovered afterwards, and a newer update that takes over the cover ends the older one.
 */
#include "menus/settings/PlayerSettingVersionQuestionManager.h"

#include "core/localization/TextManager.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/QuorEasing.h"
#include "foundation/TimeManager.h"
#include "online/OnlineFunctionalityManager.h"
#include "ui/Appearance.h"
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
    // The value is ignored: initialization is started whichever way the connection changes.
    engine::Watch(this, Online::HasInternet, [](bool) { engine::Start(Online::InitializeAsync()); });
    // UpdateBlocks depends on all three values, so they are watched as one tuple and a change in
    // any of them leads to a single call.
    const auto state = [] { return std::tuple(Online::HasInternet(), Online::Initialized, Online::UserHasSignedIn()); };
    engine::Watch(this, state, [this](const auto&) { UpdateBlocks(); });
    // The questions are asked anew only when the sign-in changes. A change of connection alone
    // just moves the blocks.
    engine::WatchChanges(this, Online::UserHasSignedIn, [this](bool) { UpdateQuestionDisplays(); });
}

/// At each opening: the counts move on, and the language may be another one.
void PlayerSettingVersionQuestionManager::UpdateDisplay() { UpdateQuestionDisplays(); }

// At most one block is active. With internet but no initialized service, only NoServiceBlock_
// shows, whatever the sign-in says. The questions follow the sign-in alone, so a signed-in player
// without internet has them active together with NoInternetBlock_.
void PlayerSettingVersionQuestionManager::UpdateBlocks() {
    const bool hasInternet = Online::HasInternet(), isSignedIn = Online::UserHasSignedIn();
    NoInternetBlock_->SetActive(!hasInternet);
    NoServiceBlock_->SetActive(hasInternet && !Online::Initialized);
    NotSignInBlock_->SetActive(hasInternet && Online::Initialized && !isSignedIn);
    for (const auto& question : QuestionDisplays_) question->Object().SetActive(isSignedIn);
}

void PlayerSettingVersionQuestionManager::UpdateQuestionDisplays() {
    if (!Online::UserHasSignedIn()) return;
    // Each question runs as its own task, so a slow answer for one doesn't delay the others.
    for (const auto& question : QuestionDisplays_) engine::Start(question->UpdateDisplayAsync());
}

// --- A question ----------------------------------------------------------------------------------------------------------------------

void PlayerSettingCloudVersionQuestion1Display::Created() {
    ViewCompleteQuestionButton_->OnClick(this,
                                         [this] { return NoticeMenu::DisplayAsync(VersionQuestion1Object_->QuestionStatementString()); });
    CastVoteButton_->OnClick(this, &PlayerSettingCloudVersionQuestion1Display::VoteAsync);
    SwitchResultButton_->OnClick(this, &PlayerSettingCloudVersionQuestion1Display::SwitchResultAsync);
}

Task<> PlayerSettingCloudVersionQuestion1Display::UpdateDisplayAsync() {
    // The reference is used again after awaits, so VersionQuestion1Object_ must not be exchanged
    // while a refresh runs.
    const auto& question = *VersionQuestion1Object_;
    QuestionTitleText_->SetText(IntegerExtensions::IntToRomanNum(question.QuestionIndex) + ". " + question.QuestionTitleString());
    QuestionSubTitleText_->SetText(question.QuestionSubTitleString() + " ~" + DateTimeExtensions::ToDayString(question.EndDate()));
    QuestionStatementText_->SetText("Q: " + question.ShortQuestionStatementString());
    const auto [status, hasVoted] = co_await question.UserHasVotedOnQuestionAsync();
    // Without this answer it isn't known whether the vote button belongs here, so the button and
    // the result keep their last state.
    if (status != Successful) {
        UserVoteText_->Object().SetActive(false); // it may have changed
        co_return;
    }
    co_await engine::WhenAll{UpdateResultDisplayAsync(), UpdateUserVoteStatusAsync(hasVoted)};
}

Task<> PlayerSettingCloudVersionQuestion1Display::UpdateResultDisplayAsync() {
    const auto& question = *VersionQuestion1Object_;
    // Visibility is set before the first await, so it is right even when the counts can't be read.
    CurrentResultDiplay_->SetHideAnswerCoverActive(!question.CanViewResult);
    SwitchResultButton_->Object().SetActive(question.CanViewResult && question.HasFinalResult());
    QuestionCollectDateText_->Object().SetActive(question.CanViewResult);

    // The final counts come with the question and need no request. In realtime mode both are
    // replaced below, or the method ends.
    int option1 = question.option1ResultVoteCount, option2 = question.option2ResultVoteCount;
    if (DisplayingRealtimeResult_) {
        // True asks for the first option, false for the second. Each answer is a pair of status
        // and count.
        const auto [first, second] =
            co_await engine::WhenAll{question.GetRealtimeOptionCountAsync(true), question.GetRealtimeOptionCountAsync(false)};
        // Leaving before the cover moves keeps the old numbers in view, and a fresh count is never
        // added to a stored one.
        if (first.first != Successful || second.first != Successful) co_return;
        option1 = first.second, option2 = second.second;
    }
    // The cover has to be closed before the texts change, or the numbers would jump in plain
    // sight.
    if (!co_await CurrentResultDiplay_->PlayerCoverUpAnimationaAsync(CoverSeconds)) co_return; // a later look has taken over
    const std::string lastDay = DateTimeExtensions::ToDayString(question.EndDate());
    QuestionCollectDateText_->SetText(DisplayingRealtimeResult_
                                          ? Text("version_question_answer_collect_realtime")
                                          : engine::FormatText(Text("version_question_answer_collect_date"), lastDay));
    CurrentResultDiplay_->UpdateDisplay(option1, option2, question.Option1String(), question.Option2String());
    // Nothing follows this step, so it doesn't matter whether the animation was overtaken.
    co_await CurrentResultDiplay_->PlayHideCoverAnimationAsync(CoverSeconds);
}

Task<> PlayerSettingCloudVersionQuestion1Display::UpdateUserVoteStatusAsync(bool userHasVoted) {
    const auto& question = *VersionQuestion1Object_;
    UserVoteText_->Object().SetActive(false); // a failed read shows none, rather than one that nobody gave
    // Whoever has voted loses the button, so the page offers one vote per question.
    CastVoteButton_->Object().SetActive(!userHasVoted);
    if (userHasVoted) {
        const auto [vote, time] = co_await engine::WhenAll{question.GetUserVoteOnQeustionAsync(), question.GetUserVoteTimeAsync()};
        if (vote.first != Successful || time.first != Successful) co_return;
        // The time is turned into local time before the day is taken, because the day can differ:
        // 23:30 UTC is 01:30 of the next day at UTC+2.
        UserVoteText_->SetText(engine::FormatText(Text("version_question_player_vote_result"),
                                                  DateTimeExtensions::ToDayString(DateTimeExtensions::UtcToLocal(time.second)),
                                                  question.OptionString(vote.second)));
    }
    // The line appears only when its text is complete. Without a vote it stays hidden.
    UserVoteText_->Object().SetActive(userHasVoted);
}

Task<> PlayerSettingCloudVersionQuestion1Display::VoteAsync() {
    // The hold lives as long as the coroutine, so it covers the question, the wait and the
    // refresh, and ends with every co_return.
    const auto held = SelfCanvasGroup_->Hold();
    const auto vote = co_await VersionTruthAndFalseQuestionDataAsset::ConfirmUserVoteAsync(VersionQuestion1Object_);
    // An empty result means that no vote was cast, and there is nothing to report. This check has
    // to come first, since an empty optional also compares unequal to Successful and would bring
    // up the failure notice.
    if (!vote) co_return;
    if (vote != Successful) co_return co_await NoticeMenu::DisplayAsync(Text("version_question_vote_failed"));
    // Made before the notice is displayed and destroyed with the coroutine, so the notice stays
    // through the refresh and goes however the coroutine ends.
    const IngameNotifyMenu::HideAtEnd hide;
    co_await IngameNotifyMenu::Instance->DisplayAsync(Text("version_question_updating"));
    co_await engine::Delay(2500); // the servers count the vote meanwhile
    co_await UpdateDisplayAsync();
}

Task<> PlayerSettingCloudVersionQuestion1Display::SwitchResultAsync() {
    const auto held = SelfCanvasGroup_->Hold();
    // The mode is switched first because the update reads it to choose the counts and the date
    // text. The player's vote doesn't depend on it and is left alone.
    DisplayingRealtimeResult_ = !DisplayingRealtimeResult_;
    co_await UpdateResultDisplayAsync();
}

// --- Its result ----------------------------------------------------------------------------------------------------------------------

void PlayerSettingCloudVersionQuestionResultDisplay::SetHideAnswerCoverActive(bool active) {
    // Either the cover or the result is active, never both. The loading overlay goes with the
    // result.
    HideAnswerCoverSceneObject_->SetActive(active);
    for (SceneObject* shown : {&TotalVoteText_->Object(), &PercentageDisplay_->Object(), &LoadingOverlayImage_->Object()})
        shown->SetActive(!active);
}

Task<bool> PlayerSettingCloudVersionQuestionResultDisplay::PlayerCoverUpAnimationaAsync(float durationInSecond) {
    return Appearance::PlayAsync(&LoadingOverlayImage_->Object(), true, durationInSecond, [this](float shown) {
        // The last fade-out has left the overlay transparent. Without this line it would grow
        // across the result unseen.
        LoadingOverlayImage_->Color.A = 1;
        LoadingOverlayImage_->Object().SetScale({QuorEasing::EaseInOutSine(0, 1, shown), 1, 1});
    });
}

// Only the transparency changes here, so the overlay keeps its full width and fades in place. It
// plays on the same object as the cover-up, which lets a later call of either take over.
Task<bool> PlayerSettingCloudVersionQuestionResultDisplay::PlayHideCoverAnimationAsync(float durationInSecond) {
    return Appearance::PlayAsync(&LoadingOverlayImage_->Object(), false, durationInSecond,
                                 [this](float shown) { LoadingOverlayImage_->Color.A = QuorEasing::EaseInOutSine(0, 1, shown); });
}

void PlayerSettingCloudVersionQuestionResultDisplay::UpdateDisplay(int option1VoteCount, int option2VoteCount,
                                                                   const std::string& option1String, const std::string& option2String) {
    // The sum is made in 64 bits: two counts of 1500000000 each fit an int, but their total of
    // 3000000000 doesn't.
    TotalVoteText_->SetText(engine::FormatText(Text("version_question_vote_count"),
                                               IntegerExtensions::IntToGroupedString(std::int64_t(option1VoteCount) + option2VoteCount)));
    PercentageDisplay_->UpdateDisplay(option1String, option1VoteCount, option2String, option2VoteCount);
}

} // namespace QuorBrindlex
