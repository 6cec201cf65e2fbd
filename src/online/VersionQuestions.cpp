/*
 * Gives vote questions their texts, passes queries and votes on under the question's UUID, and
 * shows the notice that voting has opened. Texts come from a table built on first use; answers
 * come back paired with a database status.
 */
#include "online/VersionQuestions.h"

#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "online/OnlineFunctionalityManager.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

DATA_READER(AVersionQuestionInformationDataAsset)
DATA_ASSET(VersionTruthAndFalseQuestionDataAsset)

using Online = OnlineFunctionalityManager;
using Question = VersionTruthAndFalseQuestionDataAsset;

// The table is built once and kept, so exchanging TranslationTextAsset after the first text has no
// effect. It is mutable because the const getters fill it.
std::string AVersionQuestionInformationDataAsset::Text(const char* key) const {
    if (!LookupTable_) LookupTable_.emplace(TranslationTextAsset->Text());
    return LookupTable_->GetParsedTextByKey(key);
}

Question::Answer<bool> Question::UserHasVotedOnQuestionAsync() const { return Online::UserHasVotedOnQuestionAsync(QuestionUUID); }
Question::Answer<engine::DateTime> Question::GetUserVoteTimeAsync() const { return Online::GetUserVoteTimeOnQuestion(QuestionUUID); }
Question::Answer<int> Question::GetRealtimeOptionCountAsync(bool answer) const {
    return Online::GetVoteOnQuestionOptionAsync(QuestionUUID, answer);
}

Question::Answer<bool> Question::GetUserVoteOnQeustionAsync() const {
    // The UUID is handed over by value, so the coroutine doesn't depend on this asset while it
    // waits. Any vote other than 1 reads as false, so the status has to be looked at first.
    return [](this auto, std::string question) -> Answer<bool> {
        const auto [status, vote] = co_await Online::GetUserVoteOnQuestionAsync(std::move(question));
        co_return std::pair(status, vote == 1);
    }(QuestionUUID);
}

// The shared pointer keeps the question alive across the dialogs. The first option takes the place
// of No in the first dialog, so Decision::No there means `answer` is true, which OptionString
// turns back into the first option's text.
engine::Task<std::optional<DatabaseOperationStatus>>
Question::ConfirmUserVoteAsync(std::shared_ptr<VersionTruthAndFalseQuestionDataAsset> question) {
    using Decision = DoubleChoiceMenu::Decision;
    const std::string warning = TextManager::GetParsedTextByKey(
        question->HasPassedEndDate() ? "version_question_vote_beware_post_deadline_text" : "version_question_vote_beware_text");
    // The first answer is on the left, as it is on the bar behind the dialog.
    const bool answer = co_await DoubleChoiceMenu::ChooseAsync(question->QuestionStatementString() + "\n\n" + warning,
                                                               question->Option2String(), question->Option1String()) == Decision::No;
    co_await engine::Delay(200, engine::DelayClock::Unscaled);
    const std::string check =
        engine::FormatText(TextManager::GetParsedTextByKey("version_question_vote_confirm"), question->OptionString(answer));
    // Here No has its plain meaning: nothing is sent. A failed vote, by contrast, returns its
    // status.
    if (co_await DoubleChoiceMenu::GetDecisionAsync(check) == Decision::No) co_return std::nullopt;
    co_return co_await Online::CastUserVoteAsync(question->QuestionUUID, answer);
}

engine::Task<> NewFunctionalityNotifier::NotifyNewFunctionalityAsync() {
    using Progress = PlayerStoryProgress;
    if (!Progress::PlayerFinishedVerion1Ending() || Progress::PlayerHasBeenNotifiedOnCoreMemoryAndVoteMenu()) co_return;
    co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("version_question_funcitonality_opened_notice"));
    // Stored after the notice, so a player interrupted before this point isn't marked as told.
    PlayerData::AddToPlayerStatusStringPool(Progress::HasNotifiiedUserCoreMemoryAndVersionVoteKey);
}

} // namespace QuorBrindlex
