/*
 * Holds the steps of the first run, which are hidden when created and shown by their own `SetUp`.
 * That coroutine shows the step, waits for clicks in a loop until there is a valid answer, stores
 * or applies it and hides the step again. Most of them use `FadeAsync` for both ends, which blocks
 * input while the step is half visible. The steps don't call one another: their order is up to
 * whoever awaits them, and the account step leaves a flag behind when a cloud save has replaced
 * the local one.
 */
#include "startup/SetUpMenus.h"

#include "core/localization/TermsAndConditionAccessor.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/player/PlayerNameValidator.h"
#include "core/save/SaveManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/MobileInputHelper.h"
#include "online/AccountInformationMenu.h"
#include "online/OnlineFunctionalityManager.h"
#include "online/SaveFileMenu.h"
#include "ui/NoticeMenu.h"
#include "ui/TextReaderManager.h"

namespace QuorBrindlex {

// The base has a pure virtual `SetUp` and can't be created by itself, so it is registered
// differently from the steps below.
DATA_READER(ISetUpMenu)
COMPONENT(SetUpLanguageMenu)
COMPONENT(SetUpPolicyMenu)
COMPONENT(SetUpAccountMenu)
COMPONENT(SetUpNameMenu)
COMPONENT(SetUpSystemErrorMenu)
COMPONENT(SetUpDelayOffsetMenu)

using engine::StepClock;
using Decision = DoubleChoiceMenu::Decision;

static std::string Text(std::string_view key) { return TextManager::GetParsedTextByKey(key); }

// The object is switched on first in both directions so that the fade can be seen, and the last
// line leaves it on or off as asked. Input is off in between, so a tap during the fade answers
// nothing.
Task<> ISetUpMenu::FadeAsync(bool display) {
    Object().SetActive(true);
    CanvasGroup_->Interactable = false;
    co_await engine::Animate(
        this, 1, [=, this](float progress) { CanvasGroup_->Alpha = display ? progress : 1 - progress; }, StepClock::Unscaled);
    CanvasGroup_->Interactable = true;
    Object().SetActive(display);
}

// --- The language --------------------------------------------------------------------------------------------------------------------

/// The question is asked in the language that it is about.
struct LanguageChoice {
    Language Chosen;
    const char *ConfirmText, *Yes, *No;
};
// The order must match the buttons passed to `Clicked` in `SetUp`, whose result is the index here:
// the Japanese button is the third, gives 2 and so picks the third entry.
static constexpr LanguageChoice LanguageChoices[] = {{Language::ChineseTraditional, "您確定想要我使用繁體中文嗎？", "是", "否"},
                                                     {Language::ChineseSimplified, "您确定想要我使用简体中文吗？", "是", "否"},
                                                     {Language::Japanese, "日本語設定でよろしいですか？", "はい", "いいえ"},
                                                     {Language::English, "Are you sure you want me to use English?", "Yes", "No"}};

Task<> SetUpLanguageMenu::SetUp() {
    co_await FadeAsync(true);
    while (true) {
        const int button = co_await engine::Clicked(ChineseTraiditionalButton_, ChineseSimplifiedButton_, JapaneseButton_, EnglishButton_);
        const LanguageChoice& choice = LanguageChoices[button];
        if (co_await DoubleChoiceMenu::GetDecisionAsync(choice.ConfirmText, choice.Yes, choice.No) == Decision::No) continue;
        // Must come before the texts are loaded below, or they would be loaded in the former
        // language.
        TextManager::ChangeLanguageSetting(choice.Chosen);
        break;
    }
    co_await engine::WhenAll{TextManager::Instance->LoadAssetAsync(), FadeAsync(false)}; // what follows is written in it
}

// --- The legal texts -----------------------------------------------------------------------------------------------------------------

void SetUpPolicyMenu::Created() {
    // The base hides the step. An override that left this call out would show it from the start.
    ISetUpMenu::Created();
    // The readers open on their own clicks, beside the loop in `SetUp`, which waits for the two
    // answers alone. Reading a text therefore doesn't count as an answer.
    TextReaderManager::OpenOnClick(ShowTermsAndPolicyButton_, TermsAndConditionAccessor::LoadTermsAndConditionsAsync);
    TextReaderManager::OpenOnClick(ShowPrivacyPolicyButton_, TermsAndConditionAccessor::LoadPrivacyPolicyAsync);
    TextReaderManager::OpenOnClick(LicenseButton_, TermsAndConditionAccessor::LoadLicenseAsync);
}

Task<> SetUpPolicyMenu::SetUp() {
    co_await FadeAsync(true);
    while (true) {
        const bool agreed = co_await engine::Clicked(ConfirmButton_, RejectButton_) == 0;
        // Three ways lead on from here: a rejection is explained and asked again, an agreement
        // taken back in the second question is asked again without a notice, and a confirmed one
        // ends the loop.
        if (!agreed) co_await NoticeMenu::DisplayAsync(Text("setup_user_reject_explanation"));
        else if (co_await DoubleChoiceMenu::GetDecisionAsync(Text("setup_policy_double_confirm")) == Decision::Yes) break;
    }
    co_await FadeAsync(false);
}

// --- The account ---------------------------------------------------------------------------------------------------------------------

Task<> SetUpAccountMenu::SetUp() {
    using Prompts = OnlineAccountUserInterfaceUtility;
    co_await FadeAsync(true);
    // Who has signed in already isn't asked at all. A failed attempt leaves the condition true, so
    // the three buttons are offered again, and skipping is the way out without an account.
    while (!OnlineFunctionalityManager::UserHasSignedIn()) {
        const int choice = co_await engine::Clicked(SignInButton_, RegisterButton_, SkipButton_);
        if (choice == 2) break;
        // Lives until the end of this pass, so the group is held while the prompt is open and
        // released before the next click is awaited.
        const auto held = CanvasGroup_->Hold();
        co_await (choice == 0 ? Prompts::PromptUserToSignInWithResultNoticeAsync() : Prompts::PromptUserToRegisterWithResultNoticeAsync());
    }
    // The order matters: who skipped has no account to look in, so the right side isn't run for
    // them.
    GameHasRestarted_ = OnlineFunctionalityManager::UserHasSignedIn() && co_await TakeCloudSaveAsync();
    if (GameHasRestarted_) Object().SetActive(false);
    else co_await FadeAsync(false);
}

/// If there is another one than this device's and the player wants it. What went wrong can be tried again at once.
Task<bool> SetUpAccountMenu::TakeCloudSaveAsync() {
    const auto [found, saves] = co_await OnlineFunctionalityManager::GetSaveFileInformationsAsync();
    // A failed query counts like an empty cloud: the player goes on with the save of this device
    // and isn't asked.
    if (found != DatabaseOperationStatus::Successful || saves.Cloud.IsEmpty) co_return false;
    if (!OnlineFunctionalityManager::SaveDataSerialStringDifferent(saves.Local, saves.Cloud)) co_return false;
    // Yes followed by a failure asks again, so the player can retry or give up with No. True is
    // returned after a successful takeover, and the caller then lets the game begin again.
    while (co_await DoubleChoiceMenu::GetDecisionAsync(Text("setup_account_has_cloud_save_file_text")) == Decision::Yes)
        if (co_await SaveFileMenu::TakeCloudSaveAsync()) co_return true;
    co_return false;
}

// --- The name ------------------------------------------------------------------------------------------------------------------------

void SetUpNameMenu::Created() {
    ISetUpMenu::Created();
    // Goes through the button, so that Enter on the keyboard passes the same checks as a tap.
    NameInput_->OnEnter(this, [this] { ConfirmButton_->Click(); });
}

Task<> SetUpNameMenu::SetUp() {
    co_await FadeAsync(true);
    NameInput_->BeginEditing(); // there is nothing else to do here
    PlayerData::SetName(co_await InputNameAsync());
    co_await FadeAsync(false);
}

Task<std::string> SetUpNameMenu::InputNameAsync() {
    while (true) {
        co_await engine::Clicked(ConfirmButton_);
        // Copied once for each click, so the name that is checked, shown in the question and
        // returned is the same one, whatever happens to the field meanwhile.
        const std::string name = NameInput_->Text();
        const auto [isValid, message] = PlayerNameValidator::ValidateName(name);
        // Serves both outcomes: the complaint about an invalid name or the question that confirms
        // a valid one.
        const std::string answer = PlayerNameValidator::GetDisplayMessage(isValid, name, message);
        if (!isValid) co_await NoticeMenu::DisplayAsync(answer);
        else if (co_await DoubleChoiceMenu::GetDecisionAsync(answer) == Decision::Yes) co_return name;
    }
}

// --- The start of the machine --------------------------------------------------------------------------------------------------------

using TextType = TerminalScrollDisplay::TerminalTextType;
struct BootLine {
    TextType Type;
    bool TapToAdvance; // once more than the others
};
// The place in this table is also the number in the text's key: the first line shows
// `set_up_system_boot_up_0`, the last `set_up_system_boot_up_10`. A line put in between moves the
// keys of all that follow.
static constexpr BootLine BootLines[] = {{TextType::Normal, true}, {TextType::Normal, true}, {TextType::Error, true},
                                         {TextType::Normal, true}, {TextType::Error, false}, {TextType::Error, false},
                                         {TextType::Error, false}, {TextType::Error, false}, {TextType::Normal, true},
                                         {TextType::Normal, true}, {TextType::Normal, false}};

Task<> SetUpSystemErrorMenu::SetUp() {
    StartButton_->SetInteractable(false);
    StartButton_->Object().SetScale({1, 0, 1});
    // This step opens with the terminal's own animation instead of `FadeAsync`, which would
    // otherwise set the alpha. An earlier run has left it at 0.
    CanvasGroup_->Alpha = 1;
    Object().SetActive(true);
    co_await TerminalDisplay_->PlayOpenAnimationAsync(0.5f, true);
    int number = 0;
    for (const BootLine& line : BootLines) {
        // A tap counts while the line is still being computed, so that none is in vain.
        co_await engine::WhenAll{
            TerminalDisplay_->DisplayTextAsync(Text(fmt::format("set_up_system_boot_up_{}", number++)), line.Type, 0.4f, true, true, false),
            MobileInputHelper::GetWaitUntilClickTask()};
        if (!line.TapToAdvance) continue;
        TerminalDisplay_->AddToLastLine("\u00A0…\u00A0OK");
        co_await MobileInputHelper::GetWaitUntilClickTask();
    }
    // The button unfolds from the flat scale set at the start, and it can be pressed only once it
    // has its full height.
    co_await engine::Animate(
        this, 0.3f, [this](float progress) { StartButton_->Object().SetScale({1, progress, 1}); }, StepClock::Unscaled);
    TapHint_->SetActive(false); // or it would show through the button as both fade
    StartButton_->SetInteractable(true);
    co_await engine::Clicked(StartButton_);
    co_await engine::WhenAll{FadeAsync(false), TerminalDisplay_->PlayCloseAnimationAsync(0.5f, true)};
}

Task<> SetUpDelayOffsetMenu::SetUp() {
    Object().SetActive(true);
    // Set before the menu opens, so that the measurement runs without a question.
    AutoDelayOffsetMenu_->ConfirmUserApplySetting = false;
    co_await AutoDelayOffsetMenu_->ShowAsync();
    Object().SetActive(false);
}

} // namespace QuorBrindlex
