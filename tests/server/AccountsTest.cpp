/*
 * Tests accounts over HTTP: registering, signing in, tokens, confirmation and new passwords by
 * mail, deletion, tidying up and the limits on guessing. The requests go to a real test server.
 * Where an answer alone doesn't show the effect, the tests look into its tables, and they move its
 * clock with Server.Ahead instead of waiting. Tests of BothDatabasesTest and GuessingTest take the
 * database as a parameter.
 */
#include "tests/server/ServerTest.h"

using server::Hour;

TEST_P(BothDatabasesTest, AnAccountIsEnteredWithItsAddressInAnyCaseAndItsPasswordOnly) {
    const Player made = Register("Vask@Night.example");
    EXPECT_FALSE(made.Id.empty());
    EXPECT_EQ(SignIn("vask@NIGHT.example").Id, made.Id);

    // The cases run in this order against one account. The refused registrations must leave
    // nothing behind, because the sign-in and the reset below expect no such user. An address with
    // a line break could otherwise put a second header line into a mail.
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

TEST_P(BothDatabasesTest, ARefreshTokenWorksUntilItsSuccessorIsUsed) {
    const Player first = Register("vask@night.example"), tablet = SignIn("vask@night.example");
    const auto refresh = [&](const Player& player) { return Call("refresh", {{"refreshToken", player.Refresh}}); };
    // This answer never reaches the device, which therefore still holds the first token.
    const Player lost = ToPlayer(refresh(first));
    Server.ConfirmAll();              // or the account might go before anybody comes back
    Server.Ahead += 30 * server::Day; // the game was closed before the answer came
    // The first token still works after 30 days, since its successor hasn't been used, and it
    // leads to the same successor again.
    const Player second = ToPlayer(refresh(first));
    EXPECT_EQ(second.Id, first.Id);
    EXPECT_NE(second.Refresh, first.Refresh);
    EXPECT_EQ(second.Refresh, lost.Refresh) << "the device may get the two answers in any order";
    EXPECT_EQ(Ask("GET", second.Save(), "", second).Status, 200);
    // Using the second token is what ends the first. When the first turns up again, the whole
    // sign-in is closed, down to the third token and its access token.
    const Player third = ToPlayer(refresh(second));
    EXPECT_FALSE(third.Refresh.empty());

    EXPECT_EQ(refresh(first).Refusal(), "SignInExpired") << "a thief comes with what was used";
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
    // Exactly one hour is enough: at the end of its hour the token is no longer valid.
    Server.Ahead += Hour;
    EXPECT_EQ(status(tablet), 401);
}

TEST_P(BothDatabasesTest, ADeletedAccountTakesItsSaveItsVotesAndItsSignInsAlong) {
    Server.Say("question", {"place"});
    const Player phone = Register("vask@night.example"), tablet = SignIn("vask@night.example");
    Upload(phone, SaveOf("one"), std::nullopt);
    // A vote counts once the account is confirmed, so without this the count below would be 0.
    Server.ConfirmAll();
    Ask("PUT", phone.Vote("place"), "1", phone);
    const auto count = [&] { return Ask("GET", "/database/version-questions/place/1count").Body; };
    EXPECT_EQ(count(), "1");
    EXPECT_EQ(Ask("DELETE", "/accounts/me", "", phone).Status, 200);
    EXPECT_EQ(Upload(tablet, SaveOf("two"), std::nullopt).Status, 401) << "another device brings the deleted data back";
    for (const char* table : {"accounts", "sign_ins", "access_tokens", "saves", "votes", "mails", "links", "networks"})
        EXPECT_TRUE(Server.Data().Read(fmt::format("SELECT * FROM {}", table)).empty()) << table;
    EXPECT_EQ(count(), "0") << "the same address could vote again";
}

/// The latest mail that leads to a page. Several leave at once, in any order.
static std::string MailTo(const std::string& page, std::vector<std::string> mails) {
    while (!mails.empty() && !mails.back().contains(page)) mails.pop_back();
    return mails.empty() ? "" : mails.back();
}
static std::string LinkIn(const std::string& mail) {
    const std::size_t begin = mail.find("/", mail.find("http://") + 7);
    return mail.substr(begin, mail.find('\n', begin) - begin);
}

TEST_F(ServerTest, ALinkByMailSetsANewPasswordOnceAndEndsAllSignIns) {
    const Player player = Register("vask@night.example");
    ASSERT_EQ(Ask("POST", "/accounts/reset-password", R"({"email":"Vask@night.example"})", {}, {{"Accept-Language", "ja"}}).Status, 200);
    const std::string mail = MailTo("/new-password", Server.WaitForMails(2));
    EXPECT_TRUE(mail.starts_with("To: vask@night.example\nパスワードの再設定")) << mail;
    const std::string link = LinkIn(mail), secret = link.substr(link.find('=') + 1);
    const auto send = [&](const std::string& password) {
        return Ask("POST", "/new-password", "link=" + secret + "&password=" + password).Status;
    };

    const Reply page = Ask("GET", link);
    EXPECT_EQ(page.Status, 200);
    EXPECT_TRUE(page.Body.contains("lang=\"ja\""));
    // A refused password doesn't use the link up, but the accepted one does: afterwards both
    // sending and opening it give 410. In a form + is a space and %21 an exclamation mark, so the
    // new password reads "another secret!".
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
    Server.Say("question", {"place"});
    const auto count = [&] { return Ask("GET", "/database/version-questions/place/1count").Body; };
    for (const bool isMine : {true, false}) {
        const Player player = Register("vask@night.example");
        EXPECT_EQ(Ask("PUT", player.Vote("place"), "1", player).Status, 200);
        EXPECT_EQ(count(), "0") << "anybody can make up addresses";
        // Deleting the first account leaves its mail in the folder, so the second round waits for
        // two and takes the latest.
        const std::string link = LinkIn(Server.WaitForMails(isMine ? 1 : 2).back());
        EXPECT_EQ(Ask("GET", link).Status, 200);
        EXPECT_EQ(
            Ask("POST", "/your-address", fmt::format("{}&answer={}", link.substr(link.find("link=")), isMine ? "mine" : "not-mine")).Status,
            200);
        const server::Rows accounts = Server.Data().Read("SELECT confirmed_at FROM accounts");
        ASSERT_EQ(accounts.size(), isMine ? 1u : 0u);
        if (!isMine) break;
        EXPECT_NE(accounts[0][0], "0");
        // The vote from before the confirmation is counted now, without being cast again.
        EXPECT_EQ(count(), "1");
        Ask("DELETE", "/accounts/me", "", player);
    }
}

TEST_P(BothDatabasesTest, WhatNobodyHasConfirmedOrUsedGoesAfterAMonth) {
    // Tidies up and gives the first letters of the addresses that are left, in alphabetical order:
    // "cdils" means all five.
    const auto left = [&] {
        Server.Tidy();
        std::string letters;
        for (const server::Row& row : Server.Data().Read("SELECT email FROM accounts ORDER BY email")) letters += row[0][0];
        return letters;
    };
    // This one is confirmed before the others exist, so it stays without being used.
    Register("confirmed@night.example");
    Server.ConfirmAll();
    // These four differ in their last use: idle saves on day 0 and never comes back, while device
    // and lost refresh and saver uploads on day 2. On day 31 idle is past the month, and the
    // others are at 29 days.
    const Player device = Register("device@night.example"), saver = Register("saver@night.example"), idle = Register("idle@night.example"),
                 lost = Register("lost@night.example"); // the first answer, that is
    Upload(idle, SaveOf("one"), std::nullopt);
    Call("refresh", {{"refreshToken", lost.Refresh}});
    Server.Ahead += 2 * server::Day;
    for (const Player& player : {device, lost}) Call("refresh", {{"refreshToken", player.Refresh}});
    const Player again = SignIn("saver@night.example");
    Upload(again, SaveOf("one"), std::nullopt);
    Call("sign-out", {{"refreshToken", again.Refresh}});
    EXPECT_EQ(left(), "cdils");
    Server.Ahead += 29 * server::Day;
    EXPECT_EQ(left(), "cdls");
}

class GuessingTest : public BothDatabasesTest {
protected:
    Reply SignInFrom(const char* password, const std::string& network) const {
        return Ask("POST", "/accounts/sign-in", engine::Json{{"email", "vask@night.example"}, {"password", password}}.dump(), {},
                   {{"X-Real-IP", network}});
    }
};

TEST_P(GuessingTest, IsStoppedWhereItComesFrom) {
    Register("vask@night.example");
    // Ten wrong guesses are answered as such; from the eleventh try on even the right password is
    // refused to this network, until an hour has passed.
    for (int i = 0; i < 10; ++i) EXPECT_EQ(SignInFrom("a wrong secret", "192.0.2.1").Refusal(), "WrongPassword");
    for (int i = 0; i < 100; ++i) EXPECT_EQ(SignInFrom(Password, "192.0.2.1"), (Reply{429, R"({"error":"TooManyRequests"})"}));
    EXPECT_EQ(SignInFrom(Password, "::ffff:192.0.2.1").Status, 429) << "the same network";
    EXPECT_EQ(SignInFrom(Password, "::ffff:192.0.2.2").Status, 200);
    Server.Ahead += Hour;
    EXPECT_EQ(SignInFrom(Password, "192.0.2.1").Status, 200);
    // Eleven guesses shut the network out again. With the clock set back by a day they lie in the
    // future and mustn't count.
    for (int i = 0; i < 11; ++i) SignInFrom("a wrong secret", "192.0.2.1");
    Server.Ahead -= 24 * Hour;
    EXPECT_EQ(SignInFrom(Password, "192.0.2.1").Status, 200) << "its clock was set right";
}

TEST_P(GuessingTest, FromManyNetworksDoesNotShutTheOwnerOut) {
    Register("vask@night.example");
    EXPECT_EQ(SignInFrom(Password, "192.0.2.2").Status, 200);
    // These 110 addresses share their first 56 bits and count as one network, which is stopped
    // after ten guesses. The next loop has eleven such networks, as i / 10 runs from 0 to 10, with
    // ten guesses each: none goes over its own limit, but together they pass the one for the
    // account.
    for (int i = 0; i < 110; ++i) SignInFrom("a wrong secret", fmt::format("2001:db8:0:{:x}::1", i)); // a home line
    EXPECT_EQ(SignInFrom(Password, "192.0.2.4").Status, 200);
    for (int i = 0; i < 110; ++i) SignInFrom("a wrong secret", fmt::format("2001:db8:1:{:x}00::1", i / 10));
    EXPECT_EQ(SignInFrom(Password, "192.0.2.3").Status, 429);
    EXPECT_EQ(SignInFrom(Password, "192.0.2.2").Status, 200) << "the owner has been there before";
    Ask("POST", "/accounts/reset-password", R"({"email":"vask@night.example"})");
    const std::string link = LinkIn(MailTo("/new-password", Server.WaitForMails(2)));
    EXPECT_EQ(Ask("POST", "/new-password", link.substr(link.find("link=")) + "&password=another+secret").Status, 200);
    EXPECT_EQ(SignInFrom("another secret", "192.0.2.3").Status, 200) << "nobody has guessed at the new one yet";
}

// GoogleTest needs an instantiation for the derived fixture too; that of its base class doesn't
// run these tests. The last argument names them after their database.
INSTANTIATE_TEST_SUITE_P(With, GuessingTest, testing::Values("Sqlite", "Postgres"),
                         [](const auto& test) { return std::string(test.param); });
