/*
 * Signs accounts in and out over `HostedServices` and renews their tokens. Registering, signing in
 * by password and signing in by a kept token all run through `EnterAsync`, which makes a new
 * `OnlineUser` of the answer and only then the current one. The user renews its own access token
 * when a request needs it. The player can act while a request is under way, so `Attempts_`,
 * `SignOuts_` and `HasLapsed` are looked at again after a wait, and what came too late is dropped.
 */
#include "online/OnlineAuthManager.h"

#include "core/save/SaveManager.h"
#include "engine/platform/Clock.h"
#include "online/HostedServices.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Json, engine::Task;
using Auth = OnlineAuthManager;

// --- OnlineAuthManager ---------------------------------------------------------------------------------------------------------------

/// Why the service said no; empty when it was something else that went wrong.
static std::string RefusalIn(const std::exception_ptr& error) {
    // Rethrowing is the way to learn the type of a held exception. There has to be one: callers
    // come here only with a failed outcome.
    try {
        std::rethrow_exception(error);
    } catch (const ServiceRefusal& refusal) {
        return refusal.Reason;
    } catch (...) {
        return "";
    }
}

/// The service's reasons have the names of our statuses, but not all of them.
template <class Status>
static Status ToStatus(const std::string& refusal, std::initializer_list<Status> known) {
    // Compares by the enumerator's name: `WeakPassword` finds its status when registering, while a
    // reason outside `known` becomes `GeneralError`.
    const auto* found = std::ranges::find(known, refusal, [](Status status) { return engine::NameOf(status); });
    return found == known.end() ? Status::GeneralError : *found;
}

static std::string Credentials(const std::string& email, const std::string& password) {
    return engine::WriteJson(Json{{"email", email}, {"password", password}});
}

Task<Auth::RegisterStatus> Auth::RegisterUserAsync(std::string email, std::string password) {
    using enum RegisterStatus;
    const auto outcome = co_await engine::Attempt(EnterAsync("accounts/register", Credentials(email, password)));
    if (outcome.IsDone()) co_return Successful;
    const std::string refusal = RefusalIn(outcome.Error);
    if (refusal.empty()) std::rethrow_exception(outcome.Error);
    engine::Log::Info("User registeration failed: {0}", refusal);
    co_return ToStatus(refusal, {EmailAlreadyInUse, InvalidEmail, WeakPassword, MissingEmail, MissingPassword});
}

Task<Auth::SignInAttemptStatus> Auth::SignInUserAsync(std::string email, std::string password) {
    return SignInAsync("accounts/sign-in", Credentials(email, password), Entry::ByPlayer);
}

Task<Auth::SignInAttemptStatus> Auth::SignInWithRefreshTokenAsync(std::string refreshToken) {
    return SignInAsync("accounts/refresh", engine::WriteJson(Json{{"refreshToken", refreshToken}}), Entry::ByItself);
}

Task<Auth::SignInAttemptStatus> Auth::SignInAsync(std::string path, std::string json, Entry entry) {
    using enum SignInAttemptStatus;
    const auto outcome = co_await engine::Attempt(EnterAsync(std::move(path), std::move(json), entry));
    if (outcome.IsDone()) co_return Successful;
    const std::string refusal = RefusalIn(outcome.Error);
    // Where registering raises, this gives a status: an outage and an overtaken attempt both end
    // here.
    if (refusal.empty()) co_return GeneralError;
    engine::Log::Info("User sign-in failed: {0}", refusal);
    co_return ToStatus(refusal, {InvalidEmail, WrongPassword, UserNotFound, MissingEmail, MissingPassword});
}

Task<> Auth::EnterAsync(std::string path, std::string json, Entry entry) {
    // Taken before the wait, to be compared after it. If the player sends the form twice, the
    // first call holds 1 and the second 2; the first answer then finds `Attempts_` at 2 and is
    // turned away. An entry by itself draws no number and yields to whoever is signed in by then.
    const int signOuts = SignOuts_, attempt = entry == Entry::ByPlayer ? ++Attempts_ : 0;
    const std::string answer = co_await HostedServices::SendAsync({"POST", std::move(path), std::move(json)});
    const bool isLate = entry == Entry::ByPlayer ? attempt != Attempts_ : UserHasSignedIn();
    if (isLate || signOuts != SignOuts_) throw engine::StateError("the player has signed in or out meanwhile");
    const auto user = std::make_shared<OnlineUser>();
    // Can raise, and so works on a user that nobody else holds yet; `CurrentUser` then stays as it
    // was.
    user->ReadAndKeep(answer);
    CurrentUser = user;
}

void Auth::SignOutUser() {
    // Counted even with nobody signed in, so that a sign-in still under way is turned away when
    // its answer comes.
    ++SignOuts_;
    if (!CurrentUser) return;
    // Others may hold this user too; a renewal under way sees the flag and keeps nothing.
    CurrentUser->HasLapsed = true;
    // The service forgets the token when it hears of it; here it is gone in any case.
    engine::Start([](this auto, std::string json) -> Task<> {
        co_await engine::Attempt(HostedServices::SendAsync({"POST", "accounts/sign-out", std::move(json)}));
    }(engine::WriteJson(Json{{"refreshToken", CurrentUser->RefreshToken}})));
    CurrentUser = nullptr;
}

Task<> Auth::DeleteCurrentUserAsync() {
    if (!CurrentUser) throw engine::StateError("nobody is signed in");
    // Held through both waits, in which `CurrentUser` may become another account; that one must
    // stay signed in.
    const auto user = CurrentUser;
    std::string token = co_await user->GetAccessTokenAsync();
    co_await HostedServices::SendAsync({"DELETE", "accounts/me", "", std::move(token)});
    user->HasLapsed = true;
    if (CurrentUser == user) CurrentUser = nullptr;
}

Task<Auth::SendResetPasswordEmailStatus> Auth::SendResetPasswordEmailAsync(std::string email) {
    const auto outcome =
        co_await engine::Attempt(HostedServices::SendAsync({"POST", "accounts/reset-password", engine::WriteJson(Json{{"email", email}})}));
    if (outcome.IsDone()) co_return SendResetPasswordEmailStatus::Successful;
    const std::string refusal = RefusalIn(outcome.Error);
    if (refusal.empty()) std::rethrow_exception(outcome.Error);
    co_return refusal == "UserNotFound" ? SendResetPasswordEmailStatus::UserNotFound : SendResetPasswordEmailStatus::GeneralError;
}

// --- OnlineUser ----------------------------------------------------------------------------------------------------------------------

Task<std::string> OnlineUser::GetAccessTokenAsync() {
    if (AccessToken_.empty() || engine::Clock::RealTime() >= RunsOutAt_) {
        if (Renewal_.IsDone()) Renewal_ = RenewAsync(); // a refresh token may work only once, so all callers wait for the same renewal
        co_await Renewal_;
    }
    co_return AccessToken_;
}

Task<> OnlineUser::RenewAsync() {
    const std::string json = engine::WriteJson(Json{{"refreshToken", RefreshToken}});
    const auto outcome = co_await engine::Attempt(HostedServices::SendAsync({"POST", "accounts/refresh", json}));
    if (!outcome.IsDone()) {
        // Only this reason ends the account; after an outage a later request may try the same
        // refresh token again.
        if (RefusalIn(outcome.Error) == "SignInExpired") HasLapsed = true;
        std::rethrow_exception(outcome.Error);
    }
    if (HasLapsed) throw engine::StateError("the account was signed out"); // meanwhile: nothing of it may be kept
    ReadAndKeep(*outcome.Value);
}

void OnlineUser::ReadAndKeep(const std::string& answer) {
    constexpr double EarlySeconds = 30; // on its way a token gets older
    try {
        const Json json = Json::parse(answer);
        const auto text = [&](const char* name) {
            std::string value = json.at(name).get<std::string>();
            if (value.empty()) throw engine::NetworkError("\"{}\" is empty", name);
            return value;
        };
        // All four are read before a field changes, so an answer that lacks one leaves the user as
        // it was.
        std::string id = text("userId"), email = text("email"), access = text("accessToken"), refresh = text("refreshToken");
        // With 3600 valid seconds the token counts as run out after 3570.
        RunsOutAt_ = engine::Clock::RealTime() + json.at("validSeconds").get<double>() - EarlySeconds;
        UserId = std::move(id), Email = std::move(email), AccessToken_ = std::move(access), RefreshToken = std::move(refresh);
        SaveManager::SaveSignInInformationToDisk(RefreshToken);
    } catch (const Json::exception&) { // whose text quotes the answer
        throw engine::NetworkError("the answer to a sign-in can't be read");
    }
}

} // namespace QuorBrindlex
