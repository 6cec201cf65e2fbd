#pragma once

#include "core/localization/LocalizationLookupTable.h"
#include "engine/base/DateTime.h"
#include "engine/content/DataAsset.h"
#include "engine/content/TextFile.h"
#include "online/OnlineDatabaseManager.h"

#include <memory>
#include <optional>
#include <string>

namespace QuorBrindlex {

/// A question about the next version of the game, on which players vote. Its texts are in its table.
class AVersionQuestionInformationDataAsset : public engine::DataAsset {
public:
    std::string QuestionTitleString() const { return Text("title"); }
    std::string QuestionSubTitleString() const { return Text("subtitle"); }
    std::string ShortQuestionStatementString() const { return Text("short_statement"); }
    std::string QuestionStatementString() const { return Text("statement"); }

    /// The last second of the last day. Later votes are taken as well; the player is told.
    engine::DateTime EndDate() const { return {EndYear, EndMonth, EndDay, 23, 59, 59}; }
    bool HasPassedEndDate() const { return engine::DateTime::Now() > EndDate(); }

    std::shared_ptr<engine::TextFile> TranslationTextAsset;
    int QuestionIndex = 1;
    std::string QuestionUUID; // in the database
    bool CanViewResult = true;
    int EndYear = 1, EndMonth = 1, EndDay = 1;
    DATA(AVersionQuestionInformationDataAsset, TranslationTextAsset, QuestionIndex, QuestionUUID, CanViewResult, EndYear, EndMonth, EndDay)

protected:
    std::string Text(const char* key) const;

private:
    mutable std::optional<LocalizationLookupTable> LookupTable_;
};

/// A question with two answers. In the database the first, the true one, is 1, the second 0.
class VersionTruthAndFalseQuestionDataAsset : public AVersionQuestionInformationDataAsset {
public:
    template <class T>
    using Answer = OnlineDatabaseManager::Answer<T>;

    std::string Option1String() const { return Text("option1"); }
    std::string Option2String() const { return Text("option2"); }
    std::string OptionString(bool answer) const { return answer ? Option1String() : Option2String(); }

    Answer<bool> UserHasVotedOnQuestionAsync() const;
    Answer<bool> GetUserVoteOnQeustionAsync() const;
    Answer<engine::DateTime> GetUserVoteTimeAsync() const;
    Answer<int> GetRealtimeOptionCountAsync(bool answer) const;

    /// Lets the player choose, asks once more, and sends the vote. None: the player thought better of it.
    static engine::Task<std::optional<DatabaseOperationStatus>>
    ConfirmUserVoteAsync(std::shared_ptr<VersionTruthAndFalseQuestionDataAsset> question);

    int option1ResultVoteCount = 0, option2ResultVoteCount = 0; // in the end
    bool HasFinalResult() const { return option1ResultVoteCount + option2ResultVoteCount > 0; }
    DATA(VersionTruthAndFalseQuestionDataAsset, option1ResultVoteCount, option2ResultVoteCount)
};

/// Tells a player who has finished the story, once, that there are new pages in the settings.
struct NewFunctionalityNotifier {
    static engine::Task<> NotifyNewFunctionalityAsync();
};

} // namespace QuorBrindlex
