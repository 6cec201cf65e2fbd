#include "server/Postman.h"

#include "engine/base/File.h"
#include "engine/base/Language.h"
#include "engine/base/Log.h"
#include "server/Texts.h"

#include <curl/curl.h>
#include <fmt/chrono.h>
#include <sodium.h>

namespace server {

std::string Mail::LanguageOf(const Request& request) {
    const std::string wanted = request.Header("Accept-Language"); // of a browser: "zh-TW,zh;q=0.9,en;q=0.8"
    return engine::LanguageOf(std::string_view(wanted).substr(0, wanted.find_first_of(",;")));
}

void Postman::Order(Connection& connection, const Mail& mail) {
    connection.Run("INSERT INTO mails (id, account, purpose, language, due_at, tries) VALUES ($1, $2, $3, $4, $5, 0)",
                   {NewSecret(16), mail.Account, Mail::NameOf(mail.For), Texts::In(mail.Language).Language, Settings_.Now()});
}

void Postman::SendDue() {
    const auto due = TakeDue();
    if (!due) return;
    Work_.Hurry(); // another thread looks for the next one; after the last, the server can end
    try {
        if (Send(Write(due->What, due->Email)) == Outcome::Undeliverable) engine::Log::Info("a mail's address doesn't exist");
    } catch (const engine::Error& error) {
        engine::Log::Warning("a mail couldn't be sent: {}", error.what());
        constexpr Time mostTries = 10; // with doubled pauses: more than half a day
        if (due->Tries + 1 < mostTries) return;
    }
    Storage_.Change("DELETE FROM mails WHERE id = $1", {due->Id});
}

std::optional<Postman::Due> Postman::TakeDue() {
    using enum Mail::Purpose;
    static_assert(Mail::NameOf(NewPassword) < Mail::NameOf(ConfirmAddress)); // so the names are the order
    const std::lock_guard lock(Taking_);
    for (;;) {
        const Rows found = Storage_.Read(
            "SELECT mails.id, due_at, tries, purpose, language, account, email FROM mails JOIN accounts ON accounts.id = account"
            " WHERE due_at <= $1 ORDER BY purpose, due_at LIMIT 1",
            {Settings_.Now()});
        if (found.empty()) return std::nullopt;
        const Row& row = found[0];
        const Time tries = ToNumber(row[2]);
        const bool isMine = Storage_.Change([&](Connection& connection) {
            return !connection
                        .Run("UPDATE mails SET due_at = $1, tries = tries + 1 WHERE id = $2 AND due_at = $3 RETURNING id",
                             {Settings_.Now() + (Minute << tries), row[0], ToNumber(row[1])})
                        .empty();
        });
        if (!isMine) continue; // another copy of the server sends it
        return Due{row[0], row[6], {row[3] == Mail::NameOf(NewPassword) ? NewPassword : ConfirmAddress, row[5], row[4]}, tries};
    }
}

Postman::Letter Postman::Write(const Mail& mail, const std::string& email) {
    const std::string secret = NewSecret();
    const Time valid = mail.For == Mail::Purpose::NewPassword ? Hour : 7 * Day;
    Storage_.Change("INSERT INTO links (digest, account, purpose, language, until) VALUES ($1, $2, $3, $4, $5)",
                    {DigestOf(secret), mail.Account, Mail::NameOf(mail.For), mail.Language, Settings_.Now() + valid});
    const std::string link = fmt::format("{}/{}?link={}", PublicAddress_, Mail::NameOf(mail.For), secret);
    const Texts& texts = Texts::In(mail.Language);
    const bool isPassword = mail.For == Mail::Purpose::NewPassword;
    return {email, std::string(isPassword ? texts.PasswordSubject : texts.AddressSubject),
            fmt::format(fmt::runtime(isPassword ? texts.PasswordMail : texts.AddressMail), link)};
}

// --- The mail itself -----------------------------------------------------------------------------------------------------------------

static std::string ToBase64(std::string_view text) {
    std::string coded(sodium_base64_encoded_len(text.size(), sodium_base64_VARIANT_ORIGINAL), '\0');
    sodium_bin2base64(coded.data(), coded.size(), reinterpret_cast<const unsigned char*>(text.data()), text.size(),
                      sodium_base64_VARIANT_ORIGINAL);
    coded.pop_back();
    return coded;
}

static std::string ToLines(const std::string& text) {
    std::string lines;
    for (std::size_t i = 0; i < text.size(); i += 76) lines += text.substr(i, 76) + "\r\n";
    return lines;
}

static std::size_t GiveBytes(char* to, std::size_t size, std::size_t count, std::string_view* rest) {
    const std::size_t given = rest->copy(to, size * count);
    rest->remove_prefix(given);
    return given;
}

Postman::Outcome Postman::Send(const Letter& letter) {
    const std::string host = Settings_.MailFrom.substr(Settings_.MailFrom.find('@') + 1);
    const std::string message =
        fmt::format("Date: {:%a, %d %b %Y %T} +0000\r\nFrom: <{}>\r\nTo: <{}>\r\nSubject: =?utf-8?B?{}?=\r\nMessage-ID: "
                    "<{}@{}>\r\nAuto-Submitted: auto-generated\r\n"
                    "MIME-Version: 1.0\r\nContent-Type: text/plain; charset=utf-8\r\nContent-Transfer-Encoding: base64\r\n\r\n{}",
                    fmt::gmtime(Settings_.Now() / Second), Settings_.MailFrom, letter.To, ToBase64(letter.Subject), NewSecret(16), host,
                    ToLines(ToBase64(letter.Text)));
    if (Settings_.MailServer.empty()) {
        const std::string path = fmt::format("{}/{}-{}.txt", Settings_.MailFolder, Settings_.Now(), NewSecret(4));
        engine::WriteFileSafely(path, fmt::format("To: {}\n{}\n\n{}", letter.To, letter.Subject, letter.Text));
        return Outcome::Sent;
    }

    struct Handle {
        CURL* Curl = curl_easy_init();
        curl_slist* To = nullptr;
        ~Handle() {
            curl_slist_free_all(To);
            curl_easy_cleanup(Curl);
        }
    } handle;
    handle.To = curl_slist_append(nullptr, letter.To.c_str());
    std::string_view rest = message;
    const bool isHere = Settings_.MailServer.starts_with("smtp://127.0.0.1");
    curl_easy_setopt(handle.Curl, CURLOPT_URL, Settings_.MailServer.c_str());
    curl_easy_setopt(handle.Curl, CURLOPT_PROTOCOLS_STR, "smtp,smtps");
    curl_easy_setopt(handle.Curl, CURLOPT_USE_SSL, long(isHere ? CURLUSESSL_NONE : CURLUSESSL_ALL));
    curl_easy_setopt(handle.Curl, CURLOPT_MAIL_FROM, Settings_.MailFrom.c_str());
    curl_easy_setopt(handle.Curl, CURLOPT_MAIL_RCPT, handle.To);
    curl_easy_setopt(handle.Curl, CURLOPT_UPLOAD, 1L);
    curl_easy_setopt(handle.Curl, CURLOPT_READFUNCTION, &GiveBytes);
    curl_easy_setopt(handle.Curl, CURLOPT_READDATA, &rest);
    curl_easy_setopt(handle.Curl, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(handle.Curl, CURLOPT_TIMEOUT, 30L);
    char reason[CURL_ERROR_SIZE] = "";
    curl_easy_setopt(handle.Curl, CURLOPT_ERRORBUFFER, reason);
    const CURLcode result = curl_easy_perform(handle.Curl);
    // For good, and for this address alone: "RCPT failed: 550". What else a provider refuses is for whoever runs the server to mend.
    if (std::string_view(reason).starts_with("RCPT failed: 5")) return Outcome::Undeliverable;
    if (result != CURLE_OK) throw engine::NetworkError("{}", curl_easy_strerror(result));
    return Outcome::Sent;
}

} // namespace server
