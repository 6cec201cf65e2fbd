/*
 * Puts the local and the cloud save side by side in one panel and carries out what the player
 * picks. Both questions start a coroutine that sets up the buttons, waits for
 * CompareSaveFilesAsync, and then calls the upload function or goes on to TakeCloudSaveAsync. They
 * share the panel and its buttons, so each sets the button states it relies on, and opening waits
 * on Closing_ until the previous question has folded away.
 */
#include "online/SaveFileMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/save/SaveManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"
#include "online/OnlineDatabasePlayerSaveDataHelper.h"
#include "online/OnlineFunctionalityManager.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(SaveFileDisplayer)
COMPONENT(SaveFileMenu)

using Text = TextManager;

// Opening takes this long once. Closing takes it twice, 0.4 seconds, because the folding and the
// fading run one after the other.
static constexpr float AnimationDurationInSecond = 0.2f;

// The panel calls this once per side with the arguments swapped. The comparisons are strict, so
// equal saves get no mark, while one side can be newer and the other further.
void SaveFileDisplayer::SetUp(const SaveFileInformation& saveFileInformation, const SaveFileInformation& other) {
    std::string title = saveFileInformation.SaveFileType;
    const auto say = [&](const char* key) { title += "  <color=#F9C22E>" + Text::GetParsedTextByKey(key) + "</color>"; };
    if (!saveFileInformation.IsEmpty && !other.IsEmpty) {
        // A time no later than a default DateTime says nothing about age, so the other save then
        // gives no ground for "newer".
        if (saveFileInformation.SaveTime > other.SaveTime && other.SaveTime > engine::DateTime()) say("Cloud_SaveFile_Newer");
        if (saveFileInformation.TotalScore > other.TotalScore) say("Cloud_SaveFile_Further");
    }
    SaveFileTypeText_->SetText(title);
    SaveFileContentText_->SetText(saveFileInformation.GetDisplayableString());
}

void SaveFileMenu::Created() {
    if (ClaimInstance(Instance, *this)) Object().SetActive(false);
}

// --- The two questions ---------------------------------------------------------------------------------------------------------------

void SaveFileMenu::DefaultUpdateConfirm(SaveFileInformation local, SaveFileInformation cloud, Upload toUploadLocalSaveFile) {
    // The coroutine outlives this call, so it takes the saves and the function by value.
    engine::Start(ConfirmUploadAsync(std::move(local), std::move(cloud), std::move(toUploadLocalSaveFile)));
}

Task<> SaveFileMenu::ConfirmUploadAsync(SaveFileInformation local, SaveFileInformation cloud, Upload upload) {
    // ChooseSaveFileAsync may have disabled this button and recoloured the other one, so both are
    // set again here.
    NoButton_->SetInteractable(true);
    YesButton_->Object().Get<engine::Image>()->Color = DoubleChoiceMenu::DangerousFill;
    const std::string question = Text::GetParsedTextByKey("CloudManualUpload_InfoText");
    const Choice choice = co_await CompareSaveFilesAsync(question, cloud, std::move(local), Text::GetParsedTextByKey("Widgets_Say_Yes"),
                                                         Text::GetParsedTextByKey("Widgets_Say_No"));
    // No and Cancel both end here without an upload. The serial is that of the save just shown,
    // which is why `cloud` was copied into the comparison and not moved.
    if (choice == Choice::Yes) co_await upload(cloud.SerialString);
}

void SaveFileMenu::DefaultChooseSaveFileWhenDownload(SaveFileInformation local, SaveFileInformation cloud, Upload toUploadLocalSaveFile,
                                                     std::function<void()> onDownloadSaveFile) {
    engine::Start(ChooseSaveFileAsync(std::move(local), std::move(cloud), std::move(toUploadLocalSaveFile), std::move(onDownloadSaveFile)));
}

Task<> SaveFileMenu::ChooseSaveFileAsync(SaveFileInformation local, SaveFileInformation cloud, Upload upload,
                                         std::function<void()> onDownloadSaveFile) {
    // A No to the second question leads back to the comparison. The saves are therefore passed as
    // copies, to be there for another round.
    while (true) {
        NoButton_->SetInteractable(!cloud.IsEmpty); // nobody wants to play on with nothing
        YesButton_->Object().Get<engine::Image>()->Color = NoButton_->Object().Get<engine::Image>()->Color; // neither is suggested
        const Choice choice = co_await CompareSaveFilesAsync(Text::GetParsedTextByKey("CloudManualDownload_InfoText"), cloud, local,
                                                             Text::GetParsedTextByKey("Cloud_SaveRecordHelper_UseLocalRecord"),
                                                             Text::GetParsedTextByKey("Cloud_SaveRecordHelper_UseCloudRecord"));
        if (choice == Choice::Cancel) co_return;
        const char* question =
            choice == Choice::Yes ? "ConfirmManualDownload_UseLocalFileConfirmation" : "ConfirmManualDownload_UseCloudFileConfirmation";
        if (co_await DoubleChoiceMenu::WarnAsync(Text::GetParsedTextByKey(question)) == DoubleChoiceMenu::Decision::No) continue;
        if (choice == Choice::Yes) co_await upload(cloud.SerialString);
        else co_await TakeCloudSaveAsync(std::move(onDownloadSaveFile));
        co_return;
    }
}

Task<bool> SaveFileMenu::TakeCloudSaveAsync(std::function<void()> onDownloadSaveFile) {
    using Helper = OnlineDatabasePlayerSaveDataHelper;
    // The save is fetched anew, since the comparison only had a summary of it. A successful status
    // can still come with an empty save, which is refused below.
    const auto [status, save] = co_await OnlineFunctionalityManager::GetSaveDataFromCloudAsync();
    const char* problem = "Cloud_TakeSave_Failed";
    if (status == DatabaseOperationStatus::Successful && !Helper::GetSaveFileInfromationFromCloud(save).IsEmpty) {
        try {
            // Replacing comes first: if it throws, neither the callback nor the restart happens
            // and the old game goes on.
            SaveManager::ReplaceSaveFile(save);
            if (onDownloadSaveFile) onDownloadSaveFile();
            LoadingScreen::RestartGame();
            co_return true;
        } catch (...) { // the disk is full
            engine::Log::Warning("the cloud's save can't be kept: {}", engine::Describe(std::current_exception()));
            // C++ allows no co_await inside a handler, so only the text's key is chosen here and
            // the notice follows below.
            problem = "Cloud_TakeSave_NoRoom";
        }
    }
    co_await NoticeMenu::DisplayAsync(Text::GetParsedTextByKey(problem));
    co_return false;
}

// --- The panel -----------------------------------------------------------------------------------------------------------------------

Task<SaveFileMenu::Choice> SaveFileMenu::CompareSaveFilesAsync(std::string informationText, SaveFileInformation left,
                                                               SaveFileInformation right, std::string confirmString,
                                                               std::string denyString) {
    // Without this wait, the end of an earlier CloseAsync would hide the panel just after it was
    // shown again.
    co_await Closing_;
    AddSelfToDisplayingCommonMenus();
    Object().SetActive(true);
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayMenu_SFX_);
    InfoText_->SetText(informationText);
    LeftSaveFileDisplayer_->SetUp(left, right);
    RightSaveFileDisplayer_->SetUp(right, left);
    YesButtonText_->SetText(confirmString);
    NoButtonText_->SetText(denyString);
    co_await engine::Animate(
        this, AnimationDurationInSecond,
        [this](float progress) {
            SelfCanvasGroup_->Alpha = progress;
            MenuRectTransform_->SetScale({1, QuorEasing::EaseInOutSine(0, 1, progress), 1});
        },
        engine::StepClock::Unscaled);
    // The position of the clicked button becomes the Choice, so the order here must match the
    // enum: Cancel is 0, Yes 1, No 2.
    const auto choice = Choice(co_await engine::Clicked(CancelButton_, YesButton_, NoButton_));
    // Kept and not awaited, so the caller has the answer while the panel still folds.
    Closing_ = CloseAsync(); // the next question comes up meanwhile
    co_return choice;
}

Task<> SaveFileMenu::CloseAsync() {
    // The hold lasts until this coroutine ends, through both animations and the hiding.
    const auto held = SelfCanvasGroup_->Hold();
    const auto animate = [this](std::function<void(float)> step) {
        return engine::Animate(this, AnimationDurationInSecond, std::move(step), engine::StepClock::Unscaled);
    };
    co_await animate([this](float progress) { MenuRectTransform_->SetScale({1, QuorEasing::EaseInOutSine(1, 0, progress), 1}); });
    co_await animate([this](float progress) { SelfCanvasGroup_->Alpha = 1 - progress; });
    Object().SetActive(false);
    RemoveSelfFromDisplayingCommonMenus();
}

} // namespace QuorBrindlex
