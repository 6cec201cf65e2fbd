#pragma once

#include "tests/GameTest.h"
#include "tests/online/OnlineServer.h"

#include "core/save/SaveManager.h"
#include "engine/platform/CredentialStore.h"
#include "engine/platform/Internet.h"
#include "online/HostedServices.h"
#include "online/OnlineFunctionalityManager.h"

/// The online services against a server of the test's own.
class OnlineTest : public GameTest {
protected:
    using Online = QuorBrindlex::OnlineFunctionalityManager;
    using Status = QuorBrindlex::DatabaseOperationStatus;
    static constexpr const char *Email = "vask@night.example", *Password = "a long secret";

    OnlineTest() {
        engine::Internet::SetWay(engine::Reachability::LocalNetwork);
        QuorBrindlex::HostedServices::Connect(Server.Web.Address, "test");
        Listener_ = engine::Log::Listen([this](engine::LogLevel, std::string_view text) {
            const std::lock_guard lock(Lines_);
            Log += text;
        });
    }
    ~OnlineTest() override { engine::Log::StopListening(Listener_); }

    /// Lets a task run to its end.
    template <class T>
    T Await(engine::Task<T> task) {
        PassUntil("the end of a task", [&] { return task.IsDone(); });
        return task.Take();
    }
    void SignIn(const char* email = Email) {
        Server.Passwords[email] = Password;
        Await(Online::InitializeAsync());
        ASSERT_EQ(Await(Online::SignInUserAsync(email, Password)), Online::SignInAttemptStatus::Successful);
    }
    static std::string StoredToken() {
        const auto record = QuorBrindlex::SaveManager::GetSignInInformationFromDisk();
        return record ? record->RefreshToken : "";
    }
    engine::Json& CloudSave(const std::string& email = Email) { return Server.UserNode(email)["savefile"]; }

    OnlineServer Server;
    std::string Log;

private:
    int Listener_;
    std::mutex Lines_;
};
