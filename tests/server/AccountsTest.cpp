#include "tests/server/ServerTest.h"

using server::Accounts, server::Second, server::Hour;

TEST_P(BothDatabasesTest, AnAccountIsEnteredWithItsAddressInAnyCaseAndItsPasswordOnly) {
    const Player made = Register("Vask@Night.example");
    EXPECT_FALSE(made.Id.empty());
    EXPECT_EQ(SignIn("vask@NIGHT.example").Id, made.Id);

    const struct {
        const char *Call, *Email, *Password, *Refusal;
    } cases[] = {{"register", "vask@night.example", Password, "EmailAlreadyInUse"},
                 {"register", "tolu@night.example", "short", "WeakPassword"},
                 {"register", "tolu@night.example", "", "MissingPassword"},
                 {"register", "", Password, "MissingEmail"},
                 {"register", "tolu", Password, "InvalidEmail"},
                 {"register", "tolu@night.example\r\nBcc: all@night.example", Password, "InvalidEmail"},
                 {"sign-in", "vask@night.example", "a long secreT", "WrongPassword"},
                 {"sign-in", "tolu@night.example", Password, "UserNotFound"},
                 {"reset-password", "tolu@night.example", "", "UserNotFound"}};
    for (const auto& wrong : cases)
        EXPECT_EQ(Call(wrong.Call, {{"email", wrong.Email}, {"password", wrong.Password}}).Refusal(), wrong.Refusal);
}

TEST_P(BothDatabasesTest, ARefreshTokenWorksOnceAndAgainWhenItsAnswerWasLost) {
    const Player first = Register("vask@night.example"), tablet = SignIn("vask@night.example");
    const auto refresh = [&](const Player& player) { return Call("refresh", {{"refreshToken", player.Refresh}}); };
    const Player lost = ToPlayer(refresh(first)), second = ToPlayer(refresh(first));
    EXPECT_EQ(second.Id, first.Id);
    EXPECT_NE(second.Refresh, first.Refresh);
    EXPECT_EQ(second.Refresh, lost.Refresh) << "the device may get the two answers in any order";
    EXPECT_EQ(Ask("GET", second.Save(), "", second).Status, 200);
    const Player third = ToPlayer(refresh(second));
    EXPECT_FALSE(third.Refresh.empty());

    Server.Ahead += Accounts::LostAnswerTime + Second; // a thief comes with what was used
    EXPECT_EQ(refresh(second).Refusal(), "SignInExpired");
    EXPECT_EQ(refresh(third).Refusal(), "SignInExpired");
    EXPECT_EQ(Ask("GET", third.Save(), "", third).Status, 401);
    EXPECT_EQ(refresh(tablet).Status, 200) << "another device has nothing to do with it";
}

TEST_F(ServerTest, AnAccessTokenLastsAnHourAndNoLongerThanItsSignIn) {
    const Player phone = Register("vask@night.example"), tablet = SignIn("vask@night.example");
    const auto status = [&](const Player& player) { return Ask("GET", player.Save(), "", player).Status; };
    EXPECT_EQ(Call("sign-out", {{"refreshToken", phone.Refresh}}).Status, 200);
    EXPECT_EQ(status(phone), 401);
    EXPECT_EQ(status(tablet), 200);
    Server.Ahead += Hour;
    EXPECT_EQ(status(tablet), 401);
}

TEST_P(BothDatabasesTest, ADeletedAccountTakesItsSaveItsVotesAndItsSignInsAlong) {
    Server.Say("question", {"place"});
    const Player phone = Register("vask@night.example"), tablet = SignIn("vask@night.example");
    Upload(phone, SaveOf("one"), std::nullopt);
    Ask("PUT", phone.Vote("place"), "1", phone);
    EXPECT_EQ(Ask("DELETE", "/accounts/me", "", phone).Status, 200);
    EXPECT_EQ(Upload(tablet, SaveOf("two"), std::nullopt).Status, 401) << "another device brings the deleted data back";
    for (const char* table : {"accounts", "sign_ins", "access_tokens", "saves", "votes", "mails", "links"})
        EXPECT_TRUE(Server.Data().Read(fmt::format("SELECT * FROM {}", table)).empty()) << table;
    EXPECT_EQ(Ask("GET", "/database/version-questions/place/1count").Body, "1") << "the result stays what it is";
}

/// What a browser shows behind the link of a mail, and what its form sends.
static std::string LinkIn(const std::string& mail) {
    const std::size_t begin = mail.find("/", mail.find("http://") + 7);
    return mail.substr(begin, mail.find('\n', begin) - begin);
}

TEST_F(ServerTest, ALinkByMailSetsANewPasswordOnceAndEndsAllSignIns) {
    const Player player = Register("vask@night.example");
    ASSERT_EQ(Ask("POST", "/accounts/reset-password", R"({"email":"Vask@night.example"})", {}, {{"Accept-Language", "ja"}}).Status, 200);
    const std::vector<std::string> mails = Server.WaitForMails(2);
    ASSERT_EQ(mails.size(), 2u);
    EXPECT_TRUE(mails[1].starts_with("To: vask@night.example\nパスワードの再設定")) << mails[1];
    const std::string link = LinkIn(mails[1]), secret = link.substr(link.find('=') + 1);
    const auto send = [&](const std::string& password) {
        return Ask("POST", "/new-password", "link=" + secret + "&password=" + password).Status;
    };

    const Reply page = Ask("GET", link);
    EXPECT_EQ(page.Status, 200);
    EXPECT_TRUE(page.Body.contains("lang=\"ja\""));
    EXPECT_EQ(send("short"), 400);
    EXPECT_EQ(send("another+secret%21"), 200);
    EXPECT_EQ(send("a third secret"), 410);
    EXPECT_EQ(Ask("GET", link).Status, 410);

    EXPECT_EQ(Ask("GET", player.Save(), "", player).Status, 401);
    EXPECT_EQ(Call("refresh", {{"refreshToken", player.Refresh}}).Refusal(), "SignInExpired");
    EXPECT_EQ(Call("sign-in", {{"email", "vask@night.example"}, {"password", Password}}).Refusal(), "WrongPassword");
    EXPECT_EQ(Call("sign-in", {{"email", "vask@night.example"}, {"password", "another secret!"}}).Status, 200);
}

TEST_F(ServerTest, WhoeverOwnsAnAddressConfirmsTheAccountOrRemovesIt) {
    for (const bool isMine : {true, false}) {
        Register("vask@night.example");
        const std::string link = LinkIn(Server.WaitForMails(isMine ? 1 : 2).back());
        EXPECT_EQ(Ask("GET", link).Status, 200);
        EXPECT_EQ(
            Ask("POST", "/your-address", fmt::format("{}&answer={}", link.substr(link.find("link=")), isMine ? "mine" : "not-mine")).Status,
            200);
        const server::Rows accounts = Server.Data().Read("SELECT confirmed_at FROM accounts");
        ASSERT_EQ(accounts.size(), isMine ? 1u : 0u);
        if (!isMine) break;
        EXPECT_NE(accounts[0][0], "0");
        Server.Data().Change("DELETE FROM accounts", {});
    }
}

TEST_P(BothDatabasesTest, GuessingIsStoppedWithoutShuttingTheOwnerOut) {
    Register("vask@night.example");
    const auto signIn = [&](const char* password, const char* network) {
        return Ask("POST", "/accounts/sign-in", engine::Json{{"email", "vask@night.example"}, {"password", password}}.dump(), {},
                   {{"X-Real-IP", network}});
    };
    for (int i = 0; i < 10; ++i) EXPECT_EQ(signIn("a wrong secret", "192.0.2.1").Refusal(), "WrongPassword");
    for (int i = 0; i < 100; ++i) EXPECT_EQ(signIn(Password, "192.0.2.1"), (Reply{429, R"({"error":"TooManyRequests"})"}));
    EXPECT_EQ(signIn(Password, "::ffff:192.0.2.1").Status, 429) << "the same network";
    EXPECT_EQ(signIn(Password, "::ffff:192.0.2.2").Status, 200);
    Server.Ahead += Hour;
    EXPECT_EQ(signIn(Password, "192.0.2.1").Status, 200);
    for (int i = 0; i < 11; ++i) signIn("a wrong secret", "192.0.2.1");
    Server.Ahead -= 24 * Hour;
    EXPECT_EQ(signIn(Password, "192.0.2.1").Status, 200) << "its clock was set right";
}
