/*
 * Reads and writes JSON values under paths of the online database: a player's cloud save, votes on
 * questions, and notices about the server and the game's version. Requests go through the static
 * `SendAsync`, which signs them if there is a user and renews a refused token once. `AskAsync`
 * builds on it for small values and turns a failure into a status with a fallback.
 * `CachedCloudSaveFile_` holds a copy of the save: downloads and uploads fill it, while failed
 * transfers, deletion or a differing serial drop it.
 */
#include "online/OnlineDatabaseManager.h"

#include "engine/platform/Clock.h"
#include "engine/platform/Device.h"
#include "foundation/QuorDebug.h"
#include "online/HostedServices.h"
#include "online/OnlineAuthManager.h"
#include "online/OnlineDatabasePlayerSaveDataHelper.h"

#include <chrono>
#include <functional>

namespace QuorBrindlex {

using engine::DateTime, engine::Json, engine::Task;
using Database = OnlineDatabaseManager;
using Helper = OnlineDatabasePlayerSaveDataHelper;
using User = Database::User;
template <class T>
using Answer = Database::Answer<T>;
using enum Database::DatabaseOperationStatus;

// --- Nodes ---------------------------------------------------------------------------------------------------------------------------

static std::string SaveNode(const User& user) { return "users/" + user->UserId + "/savefile"; }
/// Empty when nobody is signed in.
static std::string VoteNode(const User& user, const std::string& question, const char* child) {
    // Gives for instance `version-questions/q7/votedUsers/u42/vote`. `AskAsync` takes the empty
    // path as a sign to ask nothing.
    return user ? fmt::format("version-questions/{}/votedUsers/{}/{}", question, user->UserId, child) : "";
}

/// Sends a request on behalf of the user, if there is one. A token that was refused is renewed once.
static Task<std::string> SendAsync(std::string method, std::string node, std::string json, User user, std::string condition = "") {
    // Kept whole and without a token, because a second round may send it again; each round signs a
    // copy.
    const HostedServices::Request request{std::move(method), "database/" + node, std::move(json), "", std::move(condition)};
    if (!user) co_return co_await HostedServices::SendAsync(request);
    for (bool isFirst = true;; isFirst = false) {
        HostedServices::Request signedRequest = request;
        signedRequest.AccessToken = co_await user->GetAccessTokenAsync();
        const auto outcome = co_await engine::Attempt(HostedServices::SendAsync(std::move(signedRequest)));
        if (outcome.IsDone()) co_return *outcome.Value;
        try {
            std::rethrow_exception(outcome.Error);
        } catch (const ServiceRefusal& refusal) {
            // 401 is HTTP's status for missing or refused credentials. A second one, after the
            // renewal, goes to the caller, so there are two rounds at most.
            if (refusal.Status != 401 || !isFirst) throw;
            user->ForgetAccessToken();
        }
    }
}

/// The node's value; none when it has none.
static Task<std::optional<std::string>> ReadAsync(std::string node, User user = nullptr) {
    std::string text = co_await SendAsync("GET", std::move(node), "", std::move(user));
    co_return text == "null" ? std::nullopt : std::optional(std::move(text));
}

static Task<Json> ReadJsonAsync(std::string node, User user = nullptr) {
    const auto text = co_await ReadAsync(std::move(node), std::move(user));
    // A missing value becomes a null `Json`, which the readers below have to expect.
    co_return text ? engine::ParseJson(*text, "a value of the database") : Json();
}

/// 0 for a value that isn't there.
template <class Integer = int>
static Integer ToInteger(const Json& value) {
    if (value.is_null()) return 0;
    if (!value.is_number_integer()) throw engine::NetworkError("the database holds no whole number where one is expected");
    return value.get<Integer>();
}

/// Reads one value and lets `read` make the answer of it; the fallback stands in for all that goes wrong. Without a node nothing is asked.
template <class T>
static Answer<T> AskAsync(std::string node, User user, T fallback, std::type_identity_t<std::function<T(const Json&)>> read) {
    if (node.empty()) co_return std::pair(UnknownError, std::move(fallback));
    const auto json = co_await engine::Attempt(ReadJsonAsync(std::move(node), std::move(user)));
    try {
        if (!json.IsDone()) std::rethrow_exception(json.Error);
        // `read` runs inside the try as well: a value of the wrong type makes the JSON library
        // raise, which is logged and ends in the fallback.
        co_return std::pair(Successful, read(*json.Value));
    } catch (...) {
        QuorDebug::LogException(std::current_exception());
    }
    co_return std::pair(UnknownError, std::move(fallback));
}

// --- The cloud save ------------------------------------------------------------------------------------------------------------------

bool Database::CanPullSaveDataFromCloud() const {
    const double seconds = engine::Clock::RealTime() - LastTimeCloudDataPulled_;
    QuorDebug::Log("Time since last Cloud Save Data download: {0:0.2f} seconds.", seconds);
    return seconds > CloudSaveFileCacheTimeInSecond;
}

Answer<SerializableObjectDictionary> Database::GetCloudSaveDataAsync(User user) {
    // The copy serves only the account it came from, and only until the cache time since the last
    // download is over.
    if (user && CachedCloudSaveFile_ && CachedCloudSaveFile_->UserId == user->UserId && !CanPullSaveDataFromCloud())
        co_return std::pair(Successful, CachedCloudSaveFile_->Save);
    // Dropped before the wait: if the download fails, no old copy is left to pass for the current
    // save.
    CachedCloudSaveFile_.reset();
    if (!user) co_return std::pair(UserNotSignedIn, SerializableObjectDictionary());

    const auto text = co_await engine::Attempt(ReadAsync(SaveNode(user), user));
    // A renewal refused on the way marks the user as lapsed, which tells a lost sign-in from an
    // outage.
    if (!text.IsDone()) co_return std::pair(user->HasLapsed ? UserNotSignedIn : UnknownError, SerializableObjectDictionary());
    if (!*text.Value) co_return std::pair(NoData, SerializableObjectDictionary());
    try {
        CachedCloudSaveFile_ = Copy{user->UserId, SerializableObjectDictionary::Deserialize(**text.Value)};
    } catch (...) { // half a save is none
        QuorDebug::LogException(std::current_exception());
        co_return std::pair(UnknownError, SerializableObjectDictionary());
    }
    // Only a download that could be read starts the cache time. After `NoData` or a failure there
    // is no copy, so the next call asks again.
    LastTimeCloudDataPulled_ = engine::Clock::RealTime();
    co_return std::pair(Successful, CachedCloudSaveFile_->Save);
}

Answer<SaveFileInformation> Database::GetCloudSaveDataInformationAsync(User user) {
    auto [status, save] = co_await GetCloudSaveDataAsync(std::move(user));
    if (status == Successful) {
        try {
            co_return std::pair(status, Helper::GetSaveFileInfromationFromCloud(std::move(save)));
        } catch (...) {
            QuorDebug::LogException(std::current_exception());
            status = UnknownError;
        }
    }
    co_return std::pair(status, Helper::GetSaveFileInfromationFromCloud(std::nullopt));
}

static std::string SerialOf(SerializableObjectDictionary& save) {
    return save.GetValue<std::string>(Helper::FullKey(Helper::SerialStringInSaveFileKey), "");
}

Answer<std::string> Database::GetCloudSaveSerialAsync(User user) {
    if (!user) co_return std::pair(UserNotSignedIn, "");
    const std::string node = SaveNode(user) + "/" + Helper::FullKey(Helper::SerialStringInSaveFileKey);
    auto [status, serial] =
        co_await AskAsync(node, user, std::string(), [](const Json& text) { return text.is_null() ? "" : text.get<std::string>(); });
    if (status != Successful) co_return std::pair(user->HasLapsed ? UserNotSignedIn : status, "");
    // Another serial means that the cloud no longer holds the save copied here, so the next
    // `GetCloudSaveDataAsync` has to download.
    if (CachedCloudSaveFile_ && SerialOf(CachedCloudSaveFile_->Save) != serial) CachedCloudSaveFile_.reset();
    co_return std::pair(serial.empty() ? NoData : Successful, std::move(serial));
}

/// Why an operation on behalf of the user failed.
static Database::DatabaseOperationStatus StatusOf(const std::exception_ptr& error, const User& user) {
    // Comes first: for a lapsed account the exception may be a refusal or a `StateError`, and
    // either could end as `UnknownError` below.
    if (user->HasLapsed) return UserNotSignedIn;
    try {
        std::rethrow_exception(error);
    } catch (const ServiceRefusal& refusal) {
        // 412 is HTTP's status for a condition that didn't hold: the cloud has another save than
        // the one to be replaced.
        return refusal.Status == 412 ? SaveReplaced : UnknownError;
    } catch (...) {
        return UnknownError;
    }
}

Task<DatabaseOperationStatus> Database::UpdateUserSaveFileAsync(User user, SerializableObjectDictionary saveData,
                                                                std::optional<std::string> replaced) {
    if (!user) co_return UserNotSignedIn;
    // Keeps an upload from overwriting a save the caller doesn't know of. With `replaced` as `A1`
    // the header is `If-Match: "A1"`, which asks for exactly that version; with none,
    // `If-None-Match: *` asks that no save exists yet.
    std::string condition = replaced ? fmt::format("If-Match: \"{}\"", *replaced) : "If-None-Match: *";
    const auto isSupported = [](const std::type_info& type) { return SerializableObjectDictionary::IsSupportedType(type); };
    std::string json = engine::WriteJson(saveData.ConvertToDatabaseCompatibleoDictionary(isSupported));
    const auto outcome = co_await engine::Attempt(SendAsync("PUT", SaveNode(user), std::move(json), user, std::move(condition)));
    if (!outcome.IsDone()) {
        QuorDebug::Log("Unknown Error when uploading to User-SaveFile {}", engine::Describe(outcome.Error));
        CachedCloudSaveFile_.reset(); // it may have arrived: an answer can be lost
        co_return StatusOf(outcome.Error, user);
    }
    // An upload doesn't restart the cache time, so this copy is served only while the last
    // download is recent enough.
    CachedCloudSaveFile_ = Copy{user->UserId, std::move(saveData)};
    co_return Successful;
}

Task<DatabaseOperationStatus> Database::DeleteUserCloudDataAsync(User user) {
    if (!user) co_return UnknownError;
    const auto outcome = co_await engine::Attempt(SendAsync("DELETE", "users/" + user->UserId, "", user));
    if (!outcome.IsDone()) co_return UnknownError;
    CachedCloudSaveFile_.reset();
    co_return Successful;
}

// --- Votes ---------------------------------------------------------------------------------------------------------------------------

Answer<bool> Database::UserHasVotedOnQuestionAsync(User user, std::string questionUID) {
    // Any value counts, also option 0. `false` stands for no vote and for a failed read alike, so
    // callers need the status too.
    return AskAsync(VoteNode(user, questionUID, "vote"), user, false, [](const Json& vote) { return !vote.is_null(); });
}

Task<DatabaseOperationStatus> Database::CastUserVoteAsync(User user, std::string questionUID, int voteIndex) {
    if (!user) co_return UnknownError;
    // The database puts the time of its own clock in the place of this value.
    constexpr const char* now = R"({"server-time":"now"})";
    auto vote = SendAsync("PUT", VoteNode(user, questionUID, "vote"), std::to_string(voteIndex), user);
    auto time = SendAsync("PUT", VoteNode(user, questionUID, "timestamp"), now, user);
    // Both are awaited before either is judged. They are two separate writes, so `UnknownError`
    // doesn't mean that nothing was stored.
    const auto first = co_await engine::Attempt(std::move(vote)), second = co_await engine::Attempt(std::move(time));
    for (const auto& outcome : {first, second})
        if (!outcome.IsDone()) {
            QuorDebug::LogException(outcome.Error);
            co_return UnknownError;
        }
    co_return Successful;
}

Answer<int> Database::GetVoteOnQuestionOptionAsync(std::string questionUID, int voteIndex) {
    // Option 2 of question `q7` is counted in `version-questions/q7/2count`, and a missing count
    // reads as 0. Without a user the request carries no token.
    return AskAsync(fmt::format("version-questions/{}/{}count", questionUID, voteIndex), nullptr, 0, ToInteger<int>);
}

Answer<int> Database::GetUserVoteOnQuestion(User user, std::string questionUID) {
    return AskAsync(VoteNode(user, questionUID, "vote"), user, -1, ToInteger<int>);
}

Answer<DateTime> Database::GetUserVoteTimeOnQuestion(User user, std::string questionUID) {
    return AskAsync(VoteNode(user, questionUID, "timestamp"), user, DateTime(), [](const Json& milliseconds) {
        // Whole seconds: 90500 milliseconds give 90, which is 00:01:30 on the first day of 1970.
        // Today's milliseconds don't fit into 32 bits, hence the wider integer.
        return DateTime(1970, 1, 1).Plus(std::chrono::seconds(ToInteger<std::int64_t>(milliseconds) / 1000));
    });
}

// --- What the makers of the game tell all players ------------------------------------------------------------------------------------

Answer<bool> Database::GetServerIsOpenAsync() {
    // A missing value can't be read as a `bool`: it ends as `UnknownError` with `false`, not as a
    // server known to be closed.
    return AskAsync("server-status/is_open", nullptr, false, [](const Json& open) { return open.get<bool>(); });
}

Answer<DateTime> Database::GetServerExpectedOpenDateTimeAsync() {
    return AskAsync("server-status", nullptr, DateTime(), [](const Json& status) {
        // A missing part reads as 0, but if there is no `server-status` at all, `value` raises and
        // the fallback is given.
        const auto part = [&](const char* name) { return ToInteger(status.value(name, Json())); };
        return DateTime(part("open_year"), part("open_month"), part("open_day"), part("open_hour"));
    });
}

Answer<std::string> Database::GetLastestGameVersionStringAsync() {
    const std::string own = engine::Device::Facts().AppVersion;
    // The own version can come with three statuses: `UnknownError` after a failed read, `NoData`
    // when there is no data or an empty version, and `Successful` when the data lacks this field.
    auto [status, version] = co_await AskAsync("game_meta_data", nullptr, own,
                                               [=](const Json& data) { return data.is_null() ? "" : data.value("game_version", own); });
    if (version.empty()) co_return std::pair(NoData, own);
    co_return std::pair(status, std::move(version));
}

} // namespace QuorBrindlex
