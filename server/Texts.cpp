/*
 * Keeps the wording of mails and web pages in four languages in one constant table and picks an
 * entry by its language tag. The table is made of string literals at compile time, so its views
 * stay valid for the whole run and any thread may read it without a lock. Code elsewhere can't
 * reach the table itself; it gets a reference to one entry through `Texts::In`, with {} still in
 * the mails for the caller to fill.
 */
#include "server/Texts.h"

#include <algorithm>
#include <iterator>

namespace server {

// English must stay first, since `In` falls back to the first entry. A field left out of an entry
// still compiles and gives an empty text, so a new field of `Texts` has to be added in each
// language. Both mail texts hold {} exactly once. The hour for which a link works and the 8
// characters of a password are written out in each language, so a change of either rule has to be
// made in each entry too.
static constexpr Texts All[] = {
    {.Language = "en",
     .PasswordSubject = "A new password",
     .PasswordMail = "Hello,\n\nwith this link you choose a new password for your account. It works once, within the next hour:\n\n{}\n\n"
                     "If you didn't ask for it, you need do nothing: your password stays as it is.\n",
     .AddressSubject = "Is this your address?",
     .AddressMail = "Hello,\n\nsomebody has made an account for the game with this address. Please tell us whether it was you:\n\n{}\n",
     .PasswordTitle = "Choose a new password",
     .PasswordLabel = "New password, at least 8 characters",
     .PasswordSave = "Save",
     .PasswordWeak = "This password is too easy to guess. Please take a longer one.",
     .PasswordDone = "Your new password is saved. Sign in with it in the game, on each of your devices.",
     .AddressTitle = "Did you make an account for the game with this address?",
     .AddressMine = "Yes, it is mine",
     .AddressNotMine = "No, delete the account",
     .AddressConfirmed = "Thank you. Have fun with the game!",
     .AddressRemoved = "The account is gone. We are sorry for the trouble.",
     .Expired = "This link has been used, or it is too old. You can ask for a new mail in the game.",
     .ExpiredTitle = "This link no longer works",
     .TryLater = "That didn't work. Please try again in a few minutes."},
    {.Language = "zh-Hant",
     .PasswordSubject = "重設密碼",
     .PasswordMail = "你好：\n\n請用下面的連結為你的帳號設定新密碼。連結在一小時內有效，只能使用一次：\n\n{}"
                     "\n\n如果這不是你提出的，不必理會這封信，密碼不會改變。\n",
     .AddressSubject = "這是你的電子信箱嗎？",
     .AddressMail = "你好：\n\n有人用這個電子信箱建立了遊戲帳號。請告訴我們是不是你本人：\n\n{}\n",
     .PasswordTitle = "設定新密碼",
     .PasswordLabel = "新密碼，至少 8 個字元",
     .PasswordSave = "儲存",
     .PasswordWeak = "密碼太容易被猜到，請換一個更長的。",
     .PasswordDone = "新密碼已儲存。請在每台裝置的遊戲中用新密碼重新登入。",
     .AddressTitle = "你是否用這個電子信箱建立了遊戲帳號？",
     .AddressMine = "是，這是我的",
     .AddressNotMine = "不是，請刪除帳號",
     .AddressConfirmed = "謝謝。祝你玩得開心！",
     .AddressRemoved = "帳號已刪除。很抱歉打擾你。",
     .Expired = "這個連結已經用過，或是已經過期。你可以在遊戲中重新索取信件。",
     .ExpiredTitle = "連結已失效",
     .TryLater = "操作失敗，請過幾分鐘再試。"},
    {.Language = "zh-Hans",
     .PasswordSubject = "重设密码",
     .PasswordMail = "你好：\n\n请用下面的链接为你的账号设置新密码。链接在一小时内有效，只能使用一次：\n\n{}"
                     "\n\n如果这不是你提出的，不必理会这封邮件，密码不会改变。\n",
     .AddressSubject = "这是你的电子邮箱吗？",
     .AddressMail = "你好：\n\n有人用这个电子邮箱建立了游戏账号。请告诉我们是不是你本人：\n\n{}\n",
     .PasswordTitle = "设置新密码",
     .PasswordLabel = "新密码，至少 8 个字符",
     .PasswordSave = "保存",
     .PasswordWeak = "密码太容易被猜到，请换一个更长的。",
     .PasswordDone = "新密码已保存。请在每台设备的游戏中用新密码重新登录。",
     .AddressTitle = "你是否用这个电子邮箱建立了游戏账号？",
     .AddressMine = "是，这是我的",
     .AddressNotMine = "不是，请删除账号",
     .AddressConfirmed = "谢谢。祝你玩得开心！",
     .AddressRemoved = "账号已删除。很抱歉打扰你。",
     .Expired = "这个链接已经用过，或是已经过期。你可以在游戏中重新索取邮件。",
     .ExpiredTitle = "链接已失效",
     .TryLater = "操作失败，请过几分钟再试。"},
    {.Language = "ja",
     .PasswordSubject = "パスワードの再設定",
     .PasswordMail =
         "こんにちは。\n\n次のリンクから、アカウントの新しいパスワードを設定できます。リンクは 1 時間以内に 1 回だけ使えます。\n\n{}\n\n"
         "お心当たりがない場合は、何もする必要はありません。パスワードはそのままです。\n",
     .AddressSubject = "メールアドレスの確認",
     .AddressMail =
         "こんにちは。\n\nこのメールアドレスでゲームのアカウントが作られました。ご本人かどうか、次のリンクからお知らせください。\n\n{}\n",
     .PasswordTitle = "新しいパスワード",
     .PasswordLabel = "新しいパスワード（8 文字以上）",
     .PasswordSave = "保存",
     .PasswordWeak = "このパスワードは推測されやすいです。もっと長いものにしてください。",
     .PasswordDone = "新しいパスワードを保存しました。お使いの端末それぞれで、ゲームにログインし直してください。",
     .AddressTitle = "このメールアドレスでゲームのアカウントを作りましたか？",
     .AddressMine = "はい、私のものです",
     .AddressNotMine = "いいえ、アカウントを削除します",
     .AddressConfirmed = "ありがとうございます。ゲームをお楽しみください。",
     .AddressRemoved = "アカウントを削除しました。ご迷惑をおかけしました。",
     .Expired = "このリンクはすでに使われたか、期限が切れています。ゲームからもう一度メールを送ってください。",
     .ExpiredTitle = "このリンクは使えません",
     .TryLater = "うまくいきませんでした。数分後にもう一度お試しください。"}};

// Tags must match exactly: "zh-Hant" is found, while "zh", "EN" or "ja-JP" get English. The
// reference points into the table, so nobody has to keep or free anything.
const Texts& Texts::In(std::string_view language) {
    // Compares only the `Language` of each entry; with two of the same tag the first would win.
    const auto* found = std::ranges::find(All, language, &Texts::Language);
    // Without a match `found` points past the last entry and must not be read.
    return found == std::end(All) ? All[0] : *found;
}

} // namespace server
