#include "server/Pages.h"

#include "server/Texts.h"

namespace server {

using Purpose = Mail::Purpose;

static std::string PathOf(Purpose purpose) { return "/" + std::string(Mail::NameOf(purpose)); }
bool Pages::Has(const std::string& path) { return path == PathOf(Purpose::NewPassword) || path == PathOf(Purpose::ConfirmAddress); }

/// Nothing that a visitor sends stands in a page but the secret of a link, and only once it is known to be one.
static Answer Page(const Texts& texts, std::string_view title, std::string_view content, int status = 200) {
    return {fmt::format(R"(<!doctype html>
<html lang="{}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width"><meta name="referrer" content="no-referrer">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; form-action 'self'">
<title>{}</title><style>
body {{ margin: 0; min-height: 100vh; display: grid; place-items: center; background: #12151d; color: #e8ebf2; font: 18px/1.6 system-ui, sans-serif }}
main {{ box-sizing: border-box; width: min(100%, 30rem); padding: 2rem }} h1 {{ font-size: 1.5rem; font-weight: 500; line-height: 1.3 }}
input, button {{ box-sizing: border-box; width: 100%; padding: .8rem; margin-top: .8rem; border-radius: .4rem; font: inherit }}
input {{ border: 1px solid #5b6478; background: #1c212d; color: inherit }} button {{ border: 0; background: #e9b44c; color: #12151d; cursor: pointer }}
button.plain {{ background: none; border: 1px solid #5b6478; color: inherit }} .wrong {{ color: #ff9d8a }}
</style></head><body><main><h1>{}</h1>{}</main></body></html>
)",
                        texts.Language, title, title, content),
            status, "text/html; charset=utf-8"};
}

static Answer PasswordForm(const Texts& texts, const std::string& link, std::string_view warning = "") {
    return Page(
        texts, texts.PasswordTitle,
        fmt::format(
            R"(<form method="post"><input type="hidden" name="link" value="{}"><label>{}<input type="password" name="password")"
            R"( autocomplete="new-password" minlength="8" required autofocus></label><p class="wrong">{}</p><button>{}</button></form>)",
            link, texts.PasswordLabel, warning, texts.PasswordSave),
        warning.empty() ? 200 : 400);
}

static Answer AddressForm(const Texts& texts, const std::string& link) {
    return Page(
        texts, texts.AddressTitle,
        fmt::format(R"(<form method="post"><input type="hidden" name="link" value="{}"><button name="answer" value="mine">{}</button>)"
                    R"(<button class="plain" name="answer" value="not-mine">{}</button></form>)",
                    link, texts.AddressMine, texts.AddressNotMine));
}

Answer Pages::Handle(const Request& request) {
    if (request.Method != "GET" && request.Method != "POST") throw Refusal{405, "UnknownMethod"};
    const Purpose purpose = request.Path == PathOf(Purpose::NewPassword) ? Purpose::NewPassword : Purpose::ConfirmAddress;
    const std::string link = request.Field("link"), language = Accounts_.LanguageOfLink(purpose, link);
    const Texts& texts = Texts::In(language.empty() ? Mail::LanguageOf(request) : language);
    const auto expired = [&] { return Page(texts, texts.ExpiredTitle, texts.Expired, 410); };
    if (language.empty()) return expired();
    if (request.Method == "GET") return purpose == Purpose::NewPassword ? PasswordForm(texts, link) : AddressForm(texts, link);

    using enum Accounts::LinkOutcome;
    if (purpose == Purpose::ConfirmAddress) {
        const bool isMine = request.Field("answer") != "not-mine";
        const auto outcome = Accounts_.ConfirmAddress(link, isMine ? Accounts::AddressIs::Mine : Accounts::AddressIs::NotMine);
        return outcome == Done ? Page(texts, isMine ? texts.AddressConfirmed : texts.AddressRemoved, "") : expired();
    }
    try {
        const auto outcome = Accounts_.SetPassword(link, request.Field("password"));
        if (outcome == WeakPassword) return PasswordForm(texts, link, texts.PasswordWeak);
        return outcome == Done ? Page(texts, texts.PasswordDone, "") : expired();
    } catch (const Refusal&) { // too many passwords are looked at just now
        return PasswordForm(texts, link, texts.TryLater);
    }
}

} // namespace server
