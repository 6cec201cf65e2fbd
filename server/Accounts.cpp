/*
 * Registers players, signs them in and out, renews their tokens and acts on the links in their
 * mails. Handle picks the operation by method and path; whatever can't be done is thrown as a
 * Refusal. Register and SignIn both end in Enter, which stores a new sign-in and goes on to Admit
 * for an access token, while Refresh changes the token of an existing sign-in and then calls Admit
 * as well. OwnerOf leads from an access token back to the account. Tokens and link secrets are
 * stored as digests, and votes count only while their account is confirmed.
 */
#include "server/Accounts.h"

#include "engine/base/Json.h"
#include "engine/base/Text.h"

#include <algorithm>

namespace server {

using engine::Json;

Answer Accounts::Handle(const std::string& path, const Request& request) {
    struct Operation {
        std::string_view Method, Path;
        Answer (Accounts::*Run)(const Request&);
    };
    constexpr Operation operations[] = {{"POST", "register", &Accounts::Register},
                                        {"POST", "sign-in", &Accounts::SignIn},
                                        {"POST", "refresh", &Accounts::Refresh},
                                        {"POST", "sign-out", &Accounts::SignOut},
                                        {"POST", "reset-password", &Accounts::ResetPassword},
                                        {"DELETE", "me", &Accounts::Delete}};
    // Method and path must both fit, so a known path with the wrong method is answered with 404 as
    // well.
    for (const Operation& operation : operations)
        if (operation.Method == request.Method && operation.Path == path) return (this->*operation.Run)(request);
    throw Refusal{404, "UnknownPath"};
}

// --- What players send ---------------------------------------------------------------------------------------------------------------

/// Empty when the body has no such text.
static std::string ReadText(const Json& body, const char* name) {
    const auto found = body.is_object() ? body.find(name) : body.end();
    return found != body.end() && found->is_string() ? found->get<std::string>() : std::string();
}

static Json ReadBody(const Request& request) {
    constexpr std::size_t mostBytes = 10'000;
    // The size is looked at before the parser does any work. Parsing doesn't throw here: broken
    // JSON gives a discarded value, which is no object, and so gets the same 400 as an array or a
    // bare number.
    if (request.Body.size() > mostBytes) throw Refusal{413, "TooLarge"};
    Json body = Json::parse(request.Body, nullptr, false);
    if (!body.is_object()) throw Refusal{400, "BadRequest"};
    return body;
}

/// Upper and lower case name the same mailbox everywhere that matters. Nothing in it can end a line or a field of a mail.
static std::string ReadEmail(const Json& body) {
    const std::string email = engine::ToLower(ReadText(body, "email"));
    if (email.empty()) throw Refusal{400, "MissingEmail"};
    const std::size_t at = email.find('@'), dot = email.rfind('.');
    const bool isWhole = at != std::string::npos && at > 0 && email.find('@', at + 1) == std::string::npos && dot != std::string::npos &&
                         dot > at + 1 && dot + 1 < email.size() && email.size() <= 254;
    // Without the cast, bytes of letters beyond ASCII would be negative where char is signed, and
    // count as control characters.
    const bool isSafe = std::ranges::none_of(email, [](char letter) {
        return static_cast<unsigned char>(letter) <= ' ' || letter == 127 || std::string_view("<>()[],;:\\\"").contains(letter);
    });
    if (!isWhole || !isSafe) throw Refusal{400, "InvalidEmail"};
    return email;
}

static bool IsWeak(const std::string& password) {
    // Characters are counted, not bytes, so eight Chinese ones are enough. Both 8 and 200 are
    // still allowed.
    const std::size_t letters = engine::CharacterCount(password);
    return letters < 8 || letters > 200;
}

// Asks only that there is a password, not that it is a strong one: that is for Register to decide,
// and SignIn must accept whatever was once set.
Accounts::Credentials Accounts::ReadCredentials(const Request& request) const {
    const Json body = ReadBody(request);
    Credentials credentials{ReadEmail(body), ReadText(body, "password")};
    if (credentials.Password.empty()) throw Refusal{400, "MissingPassword"};
    return credentials;
}

// --- Signing in ----------------------------------------------------------------------------------------------------------------------

Answer Accounts::Register(const Request& request) {
    const auto [email, password] = ReadCredentials(request);
    if (IsWeak(password)) throw Refusal{400, "WeakPassword"};
    // Each sends a mail. A school, or all customers of a phone company, may have one address.
    Tries_.Count({{"register", request.Network, 200, Hour}, {"register as", email, 10, Hour}});
    // The slow hash is made before the change begins, so no connection is held up by it.
    const std::string hash = Passwords_.Hash(password), account = NewSecret(16);
    Answer answer = Storage_.Change([&](Connection& connection) {
        // The database decides whether the address is free: a taken one returns no row. Of two
        // registrations at the same moment only one can succeed, which a look beforehand couldn't
        // promise. A confirmed_at of 0 means not confirmed.
        const Rows made = connection.Run("INSERT INTO accounts (id, email, password, created_at, confirmed_at) VALUES ($1, $2, $3, $4, 0)"
                                         " ON CONFLICT (email) DO NOTHING RETURNING id",
                                         {account, email, hash, Settings_.Now()});
        if (made.empty()) throw Refusal{400, "EmailAlreadyInUse"};
        Postman_.Order(connection, {Mail::Purpose::ConfirmAddress, account, Mail::LanguageOf(request)});
        return Enter(connection, account, email, request);
    });
    // The mail was ordered on the same connection as the account was made. Only after that change
    // is there something for the postman to find.
    Postman_.Hurry();
    return answer;
}

Answer Accounts::SignIn(const Request& request) {
    const auto [email, password] = ReadCredentials(request);
    const Rows found = Storage_.Read("SELECT id, password FROM accounts WHERE email = $1", {email});
    // Whoever guesses is stopped; the owner isn't shut out by it, neither at home nor with a new password.
    const std::string& guessed = found.empty() ? email : found[0][1];
    const Tries::Limit here{"sign-in from", guessed + " " + request.Network, 10, 15 * Minute}, by{"sign-in by", request.Network, 200, Hour};
    // On a network where the player was before, only the two limits of that network hold: 10 in a
    // quarter of an hour for this account, 200 an hour for all. The 100 an hour over all networks
    // are counted just for strange ones, so tries from elsewhere can't use up the owner's.
    if (!found.empty() && IsKnown(found[0][0], request)) Tries_.Count({here, by});
    else Tries_.Count({here, by, {"sign-in to", guessed, 100, Hour}});
    if (found.empty()) {
        Passwords_.PretendToCheck(password);
        throw Refusal{400, "UserNotFound"};
    }
    const std::string &account = found[0][0], &hash = found[0][1];
    if (!Passwords_.IsRight(password, hash)) throw Refusal{400, "WrongPassword"};
    // Only the count for this account on this network starts again. The two wider ones go on, or
    // one right password would clear them for everybody else's.
    Tries_.Forget(here);
    // FOR UPDATE holds the row until the change ends, so SetPassword can't replace the password
    // between this look and the new sign-in and then miss that sign-in when it deletes them all.
    return Storage_.Change([&](Connection& connection) {
        // The password may have been changed, or the account deleted, during the slow look at it.
        if (connection.Run("SELECT id FROM accounts WHERE id = $1 AND password = $2 FOR UPDATE", {account, hash}).empty())
            throw Refusal{400, "WrongPassword"};
        return Enter(connection, account, email, request);
    });
}

// The account is part of what is digested, so one network has a different name for each account,
// and the table doesn't show the address.
static std::string NameOfNetwork(const std::string& account, const Request& request) { return DigestOf(account + " " + request.Network); }

void Accounts::NoteNetwork(Connection& connection, const std::string& account, const Request& request) {
    // One row for each account and network; coming back only renews its time.
    connection.Run("INSERT INTO networks (account, network, seen_at) VALUES ($1, $2, $3)"
                   " ON CONFLICT (account, network) DO UPDATE SET seen_at = excluded.seen_at",
                   {account, NameOfNetwork(account, request), Settings_.Now()});
}

bool Accounts::IsKnown(const std::string& account, const Request& request) {
    // Any row will do, however long ago the network was seen.
    return !Storage_.Read("SELECT 1 FROM networks WHERE account = $1 AND network = $2", {account, NameOfNetwork(account, request)}).empty();
}

// Needs the caller's connection, so that all it writes belongs to the caller's change. Each entry
// gets a row of its own, so devices can be signed out one by one. The secret leaves only in the
// answer.
Answer Accounts::Enter(Connection& connection, const std::string& account, const std::string& email, const Request& request) {
    NoteNetwork(connection, account, request);
    const std::string signIn = NewSecret(16), refresh = NewSecret();
    connection.Run("INSERT INTO sign_ins (id, account, refresh, used, refreshed_at) VALUES ($1, $2, $3, '', $4)",
                   {signIn, account, DigestOf(refresh), Settings_.Now()});
    return Admit(connection, signIn, refresh, account, email);
}

Answer Accounts::Admit(Connection& connection, const std::string& signIn, const std::string& refresh, const std::string& account,
                       const std::string& email) {
    const std::string access = NewSecret();
    connection.Run("INSERT INTO access_tokens (digest, sign_in, account, until) VALUES ($1, $2, $3, $4)",
                   {DigestOf(access), signIn, account, Settings_.Now() + AccessTime});
    // The refresh token is the name of the sign-in, a dot and the secret: Refresh finds the row by
    // the first part and checks the second. An hour divided by a second gives 3600 for
    // validSeconds.
    return {Json{{"userId", account},
                 {"email", email},
                 {"accessToken", access},
                 {"refreshToken", signIn + "." + refresh},
                 {"validSeconds", AccessTime / Second}}
                .dump()};
}

Answer Accounts::Refresh(const Request& request) {
    const std::string token = ReadText(ReadBody(request), "refreshToken");
    // "ab.cd" gives "ab" and "cd". Without a dot, as in "abcd", the place becomes the size 4: the
    // name is all of it and the secret is empty. Both bounds are needed, as substr throws when it
    // starts beyond the end.
    const std::size_t dot = std::min(token.find('.'), token.size());
    const std::string signIn = token.substr(0, dot), secret = token.substr(std::min(dot + 1, token.size())), digest = DigestOf(secret);
    const Time now = Settings_.Now();
    // The refusal has to wait until Change has returned. Thrown inside, it would cut short the
    // change that deletes the sign-in.
    bool hasEnded = false;
    Answer answer = Storage_.Change([&](Connection& connection) -> Answer {
        // The row is locked, so a second request with the same token waits and then sees what the
        // first has written.
        const Rows found = connection.Run("SELECT account, refresh, used, refreshed_at FROM sign_ins WHERE id = $1 FOR UPDATE", {signIn});
        if (found.empty()) throw Refusal{401, "SignInExpired"};
        const Row& row = found[0];
        const Time refreshedAt = ToNumber(row[3]);
        // The one before works until its successor is used: the answer may be lost, and the game closed for a month.
        const bool isNew = IsSame(digest, row[1]), wasLost = IsSame(digest, row[2]);
        // Say A is the current token. Sending A stores B as refresh and A as used; A once more
        // still gets B. Once B is sent, C is stored with B as used, and A fits neither: the
        // sign-in is deleted. The same happens after 400 days without a refresh.
        if ((!isNew && !wasLost) || now > refreshedAt + UnusedTime) {
            // Only one who has had a token knows the name of its sign-in: it was used before, by the player or by a thief.
            connection.Run("DELETE FROM sign_ins WHERE id = $1", {signIn});
            hasEnded = true;
            return {};
        }
        const Rows owner = connection.Run("SELECT email, password FROM accounts WHERE id = $1", {row[0]});
        // Two answers to the same token may overtake each other, so both give the same new one. Without the hash nobody can foretell it.
        const std::string refresh = DigestOf(owner.at(0)[1] + secret);
        connection.Run("UPDATE sign_ins SET refreshed_at = $1 WHERE id = $2", {now, signIn}); // an account that nobody uses may go
        // Only the first use moves the tokens on. A repeated one leads to the same successor,
        // whose digest is already in the row: the hash it is made from is still the same, because
        // SetPassword deletes all sign-ins.
        if (isNew) {
            connection.Run("UPDATE sign_ins SET refresh = $1, used = $2 WHERE id = $3", {DigestOf(refresh), digest, signIn});
            NoteNetwork(connection, row[0], request);
        }
        return Admit(connection, signIn, refresh, row[0], owner[0][0]);
    });
    if (hasEnded) throw Refusal{401, "SignInExpired"};
    return answer;
}

Answer Accounts::SignOut(const Request& request) {
    const std::string token = ReadText(ReadBody(request), "refreshToken"), signIn = token.substr(0, token.find('.'));
    // A token without a dot is taken whole as the name. If no sign-in has that name, nothing is
    // deleted and the answer is the same.
    Storage_.Change("DELETE FROM sign_ins WHERE id = $1", {signIn});
    return {};
}

std::string Accounts::OwnerOf(const Request& request) {
    constexpr std::string_view kind = "Bearer ";
    const std::string header = request.Header("Authorization");
    if (header.starts_with(kind)) {
        // The token is looked up by its digest. A missing header, another kind of header, an
        // unknown token and one past its time all end in the same 401.
        const Rows found = Storage_.Read("SELECT account FROM access_tokens WHERE digest = $1 AND until > $2",
                                         {DigestOf(std::string_view(header).substr(kind.size())), Settings_.Now()});
        if (!found.empty()) return found[0][0];
    }
    throw Refusal{401, "SignInExpired"};
}

// --- Confirmed or gone ---------------------------------------------------------------------------------------------------------------

/// All votes of a player at once, in (1) or out (-1).
static void CountVotes(Connection& connection, const std::string& account, std::int64_t each) {
    // The parameter each is multiplied with the votes found, so -1 undoes exactly what 1 added.
    // For a vote of 1 and each = -1, count0 changes by 0 and count1 by -1. It reads the votes
    // table, so the votes must still be there.
    connection.Run("UPDATE questions SET"
                   " count0 = count0 + $2 * (SELECT COUNT(*) FROM votes WHERE question = questions.id AND account = $1 AND vote = 0),"
                   " count1 = count1 + $2 * (SELECT COUNT(*) FROM votes WHERE question = questions.id AND account = $1 AND vote = 1)"
                   " WHERE id IN (SELECT question FROM votes WHERE account = $1)",
                   {account, each});
}

// The condition on confirmed_at returns a row only the first time. A player who follows the link
// and later sets a new password is confirmed twice, but the votes are added once.
void Accounts::Confirm(Connection& connection, const std::string& account) {
    const Rows confirmed =
        connection.Run("UPDATE accounts SET confirmed_at = $1 WHERE id = $2 AND confirmed_at = 0 RETURNING id", {Settings_.Now(), account});
    if (!confirmed.empty()) CountVotes(connection, account, 1);
}

void Accounts::Remove(Connection& connection, const std::string& account) {
    // The lock keeps Confirm from adding the votes between this look and the deletion. Votes of an
    // unconfirmed account were never added, so they aren't taken out. Values arrive as text, hence
    // "0".
    const Rows found = connection.Run("SELECT confirmed_at FROM accounts WHERE id = $1 FOR UPDATE", {account});
    if (!found.empty() && found[0][0] != "0") CountVotes(connection, account, -1);
    connection.Run("DELETE FROM accounts WHERE id = $1", {account}); // and with it all that refers to it
}

Answer Accounts::Delete(const Request& request) {
    const std::string account = OwnerOf(request);
    Storage_.Change([&](Connection& connection) { Remove(connection, account); });
    return {};
}

void Accounts::RemoveUnused() {
    // A sign-in or save counts as use only when later than a day after registration; the sign-in
    // that Register makes itself doesn't. An account made on day 0 and refreshed on day 3 stays,
    // one last refreshed within its first hours goes after day 30.
    const std::string unused = "confirmed_at = 0 AND created_at < $1"
                               " AND NOT EXISTS (SELECT 1 FROM sign_ins WHERE account = accounts.id AND refreshed_at > created_at + $2)"
                               " AND NOT EXISTS (SELECT 1 FROM saves WHERE account = accounts.id AND saved_at > created_at + $2)";
    const Time before = Settings_.Now() - UnconfirmedTime;
    // The DELETE repeats the whole condition, so an account confirmed or used since the list was
    // read stays. There are no votes to take out, as none of these accounts is confirmed.
    for (const Row& row : Storage_.Read("SELECT id FROM accounts WHERE " + unused, {before, Day}))
        Storage_.Change("DELETE FROM accounts WHERE id = $3 AND " + unused, {before, Day, row[0]}); // one by one: players write meanwhile
}

// --- By mail -------------------------------------------------------------------------------------------------------------------------

Answer Accounts::ResetPassword(const Request& request) {
    const std::string email = ReadEmail(ReadBody(request));
    // Counted before the look at the accounts, so requests for unknown addresses use up the limits
    // too.
    Tries_.Count({{"reset by", request.Network, 30, Hour}, {"reset", email, 5, Hour}});
    const Rows found = Storage_.Read("SELECT id FROM accounts WHERE email = $1", {email});
    if (found.empty()) throw Refusal{400, "UserNotFound"};
    Storage_.Change(
        [&](Connection& connection) { Postman_.Order(connection, {Mail::Purpose::NewPassword, found[0][0], Mail::LanguageOf(request)}); });
    Postman_.Hurry();
    return {};
}

std::string Accounts::LanguageOfLink(Mail::Purpose purpose, const std::string& secret) {
    // Only looks and leaves the link usable, so a page can be shown more than once. The purpose
    // must fit as well: a link that confirms an address can't set a password.
    const Rows found = Storage_.Read("SELECT language FROM links WHERE digest = $1 AND purpose = $2 AND until > $3",
                                     {DigestOf(secret), Mail::NameOf(purpose), Settings_.Now()});
    return found.empty() ? "" : found[0][0];
}

/// Gives the account, empty when the link no longer works.
std::string Accounts::TakeLink(Connection& connection, Mail::Purpose purpose, const std::string& secret) {
    // Finding and deleting are one statement, so of two uses at the same moment only one gets the
    // account.
    const Rows found = connection.Run("DELETE FROM links WHERE digest = $1 AND purpose = $2 AND until > $3 RETURNING account",
                                      {DigestOf(secret), Mail::NameOf(purpose), Settings_.Now()});
    return found.empty() ? "" : found[0][0];
}

Accounts::LinkOutcome Accounts::SetPassword(const std::string& secret, const std::string& password) {
    // A weak password is turned down before the link is touched, so the player can try again with
    // the same one.
    if (IsWeak(password)) return LinkOutcome::WeakPassword;
    // Spares the slow hash for dead links. What decides is TakeLink below, as the link may be used
    // or run out in between.
    if (LanguageOfLink(Mail::Purpose::NewPassword, secret).empty()) return LinkOutcome::Expired;
    const std::string hash = Passwords_.Hash(password);
    return Storage_.Change([&](Connection& connection) {
        const std::string account = TakeLink(connection, Mail::Purpose::NewPassword, secret);
        if (account.empty()) return LinkOutcome::Expired;
        connection.Run("UPDATE accounts SET password = $1 WHERE id = $2", {hash, account});
        // The link came by mail, so whoever used it can read that mailbox, which is all that
        // confirming asks for.
        Confirm(connection, account);
        connection.Run("DELETE FROM sign_ins WHERE account = $1", {account});
        connection.Run("DELETE FROM links WHERE account = $1", {account}); // also those that somebody else has asked for
        return LinkOutcome::Done;
    });
}

Accounts::LinkOutcome Accounts::ConfirmAddress(const std::string& secret, AddressIs answer) {
    return Storage_.Change([&](Connection& connection) {
        const std::string account = TakeLink(connection, Mail::Purpose::ConfirmAddress, secret);
        if (account.empty()) return LinkOutcome::Expired;
        // Whoever denies having registered has the whole account removed, which frees the address
        // for a new registration.
        if (answer == AddressIs::NotMine) Remove(connection, account);
        else Confirm(connection, account);
        return LinkOutcome::Done;
    });
}

} // namespace server
