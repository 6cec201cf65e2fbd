#pragma once

#include "tests/GameTest.h"
#include "tests/online/ServerLine.h"
#include "tests/server/ServerTest.h"

#include "core/save/SaveManager.h"
#include "engine/platform/Internet.h"
#include "online/OnlineFunctionalityManager.h"

/// The game and its real server, whose clock stands at 10:40 (UTC) of the day on which the game begins.
class OnlineTest : public GameTest {
protected:
    using Online = QuorBrindlex::OnlineFunctionalityManager;
    using Status = QuorBrindlex::DatabaseOperationStatus;
    static constexpr const char *Email = "vask@night.example", *Password = ServerClient::Password;

    OnlineTest() {
        engine::Internet::SetWay(engine::Reachability::LocalNetwork);
        QuorBrindlex::HostedServices::Connect(Server.Address(), "");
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
    /// With a new account, if the player has none yet.
    void SignIn(const char* email = Email) {
        Await(Online::InitializeAsync());
        OtherPhone.Register(email);
        ASSERT_EQ(Await(Online::SignInUserAsync(email, Password)), Online::SignInAttemptStatus::Successful);
    }
    static std::string StoredToken() {
        const auto record = QuorBrindlex::SaveManager::GetSignInInformationFromDisk();
        return record ? record->RefreshToken : "";
    }

    /// What the player has in the cloud; null: nothing.
    engine::Json CloudSave(const std::string& email = Email) {
        const auto found = Server.Data().Read(
            "SELECT content FROM saves JOIN accounts ON accounts.id = saves.account WHERE email = $1 ORDER BY number DESC LIMIT 1",
            {email});
        return found.empty() ? engine::Json() : engine::Json::parse(found[0][0]);
    }
    std::optional<std::string> CloudSerial(const std::string& email = Email) {
        const engine::Json save = CloudSave(email);
        return save.is_null() ? std::nullopt : std::optional(save.value("CloudSave-SerialKey", ""));
    }
    /// The player's other phone, on which somebody has looked at what it replaces.
    void UploadFromOtherPhone(const engine::Json& save, const std::string& email = Email) {
        ASSERT_EQ(OtherPhone.Upload(OtherPhone.SignIn(email), save.dump(), CloudSerial(email)).Status, 200);
    }

    TestServer Server{Settings()};
    const ServerClient OtherPhone{Server.Address()};
    std::string Log;

private:
    static server::Settings Settings() {
        server::Settings settings;
        settings.Now = [] { return server::Time(1'715'942'400'000); };
        return settings;
    }

    int Listener_;
    std::mutex Lines_;
};
