/*
 * Keeps accounts and a tree of values in memory and answers calls to them over a loopback
 * connection. Requests arrive in Answer, which records the call and its body, lets Trouble reply
 * first, and otherwise hands over to the accounts or the database by the start of the path. Both
 * sides share Renewals, whose number is written into access tokens and must match when one comes
 * back.
 */
#pragma once

#include "tests/LoopbackServer.h"

#include "engine/base/Json.h"
#include "engine/base/Text.h"

#include <algorithm>
#include <map>
#include <optional>

/// The servers of docs/online.md, as small as they can be: accounts by password, a tree of values, and what was sent.
class OnlineServer {
public:
    using Reply = LoopbackServer::Reply;

    engine::Json Tree = engine::Json::object();
    std::map<std::string, std::string> Passwords; // by address
    /// Answers in place of the server, for what can go wrong.
    std::function<std::optional<Reply>(const std::string& call)> Trouble;
    std::vector<std::string> Calls; // "PUT database/users/…"
    std::string LastBody;
    int Renewals = 0;

    // Declared after the fields that Answer uses, so that they exist before the first request and
    // outlast the last one.
    LoopbackServer Web{[this](const std::string& path) { return Answer(path); }};

    /// What the account of an address has in the tree.
    engine::Json& UserNode(const std::string& email) { return Tree["users"][IdOf(email)]; }

    int CountCalls(std::string_view start) const {
        return int(std::ranges::count_if(Calls, [&](const std::string& call) { return call.starts_with(start); }));
    }

private:
    Reply Answer(const std::string& path) {
        const std::string request = Web.Requests().back(), method = request.substr(0, request.find(' '));
        LastBody = request.substr(request.find("\r\n\r\n") + 4);
        Calls.push_back(method + " " + path.substr(1));
        // The call is already recorded here, so CountCalls includes those that Trouble answers. An
        // empty optional lets the request go on as usual.
        if (Trouble)
            if (auto reply = Trouble(Calls.back())) return *reply;
        if (path.starts_with("/accounts/")) return AnswerForAccounts(path.substr(10), request);
        if (path.starts_with("/database/")) return AnswerForDatabase(method, path.substr(10), request);
        return {"null"};
    }

    static std::string IdOf(const std::string& email) { return "id-" + email.substr(0, email.find('@')); }
    static Reply Refuse(const char* reason) { return {fmt::format(R"({{"error":"{}"}})", reason), 400}; }
    Reply Enter(const std::string& email) {
        return {fmt::format(
            R"({{"userId":"{2}","email":"{0}","accessToken":"access{1} {0}","refreshToken":"refresh{1} {0}","validSeconds":3600}})", email,
            Renewals, IdOf(email))};
    }
    // The space after the number keeps access1 from matching access10. Only the number is
    // compared, so a refresh for one address ends the earlier access tokens of all.
    bool IsSignedIn(const std::string& request) const { return request.contains(fmt::format("Authorization: Bearer access{} ", Renewals)); }

    Reply AnswerForAccounts(const std::string& call, const std::string& request) {
        // Comes before the body is parsed, as this call needs none. It forgets all accounts but
        // leaves Tree as it is.
        if (call == "me") return IsSignedIn(request) ? (Passwords.clear(), Reply{"null"}) : Reply{R"({"error":"SignInExpired"})", 401};
        const auto sent = engine::Json::parse(LastBody);
        if (call == "refresh") {
            const std::string token = sent.at("refreshToken"), email = token.substr(token.find(' ') + 1);
            if (!Passwords.contains(email)) return Refuse("SignInExpired");
            ++Renewals;
            return Enter(email);
        }
        if (call == "sign-out") return {"null"};
        const std::string email = sent.at("email");
        if (call == "register") {
            if (Passwords.contains(email)) return Refuse("EmailAlreadyInUse");
            Passwords[email] = sent.at("password");
            return Enter(email);
        }
        if (!Passwords.contains(email)) return Refuse("UserNotFound");
        if (call == "reset-password") return {"null"};
        return Passwords[email] == sent.at("password").get<std::string>() ? Enter(email) : Refuse("WrongPassword");
    }

    Reply AnswerForDatabase(const std::string& method, const std::string& path, const std::string& request) {
        const bool isOpen = !path.starts_with("users/") && method == "GET";
        if (!isOpen && !IsSignedIn(request)) return {R"({"error":"SignInExpired"})", 401};
        engine::Json* node = &Tree;
        for (const std::string& name : engine::Split(path, '/')) {
            // A read of a missing name ends here and adds nothing to the tree, while other methods
            // create the names on their way.
            if (method == "GET" && !node->contains(name)) return {"null"};
            node = &(*node)[name];
        }
        if (method == "DELETE") *node = nullptr;
        // Checked before the write below, so a refused upload leaves the stored save as it was.
        if (method == "PUT" && path.ends_with("/savefile"))
            if (auto refusal = CheckCondition(*node, request)) return *refusal;
        if (method == "PUT") *node = LastBody == R"({"server-time":"now"})" ? engine::Json(1'715'940'000'000) : engine::Json::parse(LastBody);
        return {node->dump()};
    }

    /// An upload names the save that it replaces.
    static std::optional<Reply> CheckCondition(const engine::Json& stored, const std::string& request) {
        const bool forNone = request.contains("\r\nIf-None-Match: *\r\n");
        if (!forNone && !request.contains("\r\nIf-Match: ")) return Reply{R"({"error":"ConditionMissing"})", 428};
        const std::string serial = stored.is_null() ? "" : stored.value("CloudSave-SerialKey", "");
        // Without a stored save only If-None-Match: * holds; with one, If-Match must name its
        // serial in quotes. If the stored serial is a1, then "a1" passes and "a2" gets 412.
        const bool holds = stored.is_null() ? forNone : request.contains(fmt::format("\r\nIf-Match: \"{}\"\r\n", serial));
        return holds ? std::nullopt : std::optional(Reply{R"({"error":"SaveReplaced"})", 412});
    }
};
