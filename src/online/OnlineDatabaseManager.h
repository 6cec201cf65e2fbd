#pragma once

#include "core/save/SaveFileInformation.h"
#include "engine/base/DateTime.h"
#include "engine/data/Names.h"
#include "engine/object/Component.h"
#include "foundation/SerializableObjectDictionary.h"

#include <limits>
#include <memory>
#include <optional>
#include <string>
#include <utility>

namespace QuorBrindlex {

class OnlineUser;

/// The realtime database: one tree of JSON values for all players. Each outcome is a status with a value that does no harm; nothing is
/// raised. It alone knows what the cloud holds for the player: it keeps the save for a while, so that comparing saves and then taking one
/// is one download, and lets go of it as soon as it hears of another.
class OnlineDatabaseManager : public engine::Shared {
public:
    /// SaveReplaced: the cloud holds another save than the one that an upload should replace; it stays.
    enum class DatabaseOperationStatus { Successful, UserNotSignedIn, NoData, NoInternet, UnknownError, SaveReplaced };
    template <class T>
    using Answer = engine::Task<std::pair<DatabaseOperationStatus, T>>;
    using User = std::shared_ptr<OnlineUser>; // none: nobody is signed in

    // --- The cloud save ---
    Answer<SerializableObjectDictionary> GetCloudSaveDataAsync(User user);
    Answer<SaveFileInformation> GetCloudSaveDataInformationAsync(User user);
    /// The serial alone, which costs next to nothing. `NoData`: there is no save, or one without a serial.
    Answer<std::string> GetCloudSaveSerialAsync(User user);
    /// Replaces the save with this serial (empty: one without); none: only where there is no save.
    engine::Task<DatabaseOperationStatus> UpdateUserSaveFileAsync(User user, SerializableObjectDictionary saveData,
                                                                  std::optional<std::string> replaced);
    /// All that is kept for the account, but not its votes.
    engine::Task<DatabaseOperationStatus> DeleteUserCloudDataAsync(User user);

    // --- Votes ---
    Answer<bool> UserHasVotedOnQuestionAsync(User user, std::string questionUID);
    engine::Task<DatabaseOperationStatus> CastUserVoteAsync(User user, std::string questionUID, int voteIndex);
    Answer<int> GetVoteOnQuestionOptionAsync(std::string questionUID, int voteIndex);
    Answer<int> GetUserVoteOnQuestion(User user, std::string questionUID);
    Answer<engine::DateTime> GetUserVoteTimeOnQuestion(User user, std::string questionUID);

    // --- What the makers of the game tell all players ---
    Answer<bool> GetServerIsOpenAsync();
    Answer<engine::DateTime> GetServerExpectedOpenDateTimeAsync();
    Answer<std::string> GetLastestGameVersionStringAsync();

private:
    static constexpr double CloudSaveFileCacheTimeInSecond = 120;
    bool CanPullSaveDataFromCloud() const;

    struct Copy {
        std::string UserId;
        SerializableObjectDictionary Save;
    };
    std::optional<Copy> CachedCloudSaveFile_;
    double LastTimeCloudDataPulled_ = -std::numeric_limits<double>::infinity(); // on the real clock, which no player can set
};

using DatabaseOperationStatus = OnlineDatabaseManager::DatabaseOperationStatus;
NAMES(DatabaseOperationStatus, Successful, UserNotSignedIn, NoData, NoInternet, UnknownError, SaveReplaced)

} // namespace QuorBrindlex
