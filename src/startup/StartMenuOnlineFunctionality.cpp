/*
 * Asks the servers about the latest version, whether they are open and how the saves compare, and
 * turns the answers into notices or a choice of save. The constructor creates the three requests,
 * and each check later awaits its own. A check moves its task out of the member, so it can run
 * once per object; asking again takes a new object. A missing answer does not hold the player
 * back.
 */
#include "startup/StartMenuOnlineFunctionality.h"

#include "core/localization/TextManager.h"
#include "core/services/PlatformServices.h"
#include "engine/base/Format.h"
#include "engine/base/Number.h"
#include "engine/base/Text.h"
#include "engine/platform/Device.h"
#include "engine/task/Waits.h"
#include "foundation/TimeManager.h"
#include "online/SaveFileMenu.h"
#include "startup/Patience.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"

#include <vector>

namespace QuorBrindlex {

using engine::Task;
using Menu = StartMenuOnlineFunctionality;
using Online = OnlineFunctionalityManager;

static std::string Text(std::string_view key) { return TextManager::GetParsedTextByKey(key); }

/// The player may still be on the way into the account.
static Online::Answer<Online::SaveFileInformations> CompareSavesAsync() {
    co_await Online::InitializeAsync();
    co_return co_await Online::GetSaveFileInformationsAsync();
}

// When the online manager was not initialized at construction, the tasks stay empty. Every check
// therefore tests HasAsked_ before it awaits one.
Menu::StartMenuOnlineFunctionality() {
    if (!HasAsked_) return;
    LatestVersion_ = WithPatienceAsync(Online::GetLatestGameVersionAsync());
    IsOpen_ = WithPatienceAsync(Online::GetServerIsOpenAsync());
    Saves_ = WithPatienceAsync(CompareSavesAsync());
}

Task<bool> Menu::CheckGameVersionAsync() {
    if (!HasAsked_) co_return true;
    const auto latest = co_await std::move(LatestVersion_);
    // No answer in time counts as up to date, so a player without a connection can go on.
    if (!latest || !VersionNeedUpdate(engine::Device::Facts().AppVersion, latest->second)) co_return true;
    co_await NoticeMenu::DisplayAsync(Text("startmenu_new_version_ready"));
    GameStoreHelper::OpenGameStore();
    co_await engine::Delay(30);
    co_return false;
}

// Vectors compare element by element: 1.9.3 against 1.10 gives 9 < 10, so an update is needed,
// where comparing the strings would say the opposite. Equal versions need none.
bool Menu::VersionNeedUpdate(const std::string& localVersionString, const std::string& latestVersionString) {
    // Number by number, since a packed version code has room for fifteen patches only.
    const auto numbersOf = [](const std::string& version) {
        std::vector<int> numbers;
        for (const auto& part : engine::Split(version, '.')) numbers.push_back(engine::ReadInteger(part));
        while (!numbers.empty() && numbers.back() == 0) numbers.pop_back(); // 1.2 is 1.2.0
        return numbers;
    };
    return numbersOf(localVersionString) < numbersOf(latestVersionString);
}

Task<bool> Menu::CheckServerStatusAsync() {
    if (!HasAsked_) co_return true;
    const auto isOpen = co_await std::move(IsOpen_);
    // Only a successful answer of "closed" stops the player. An empty optional or any other status
    // differs from this pair and lets the game go on.
    if (isOpen != std::pair(DatabaseOperationStatus::Successful, false)) co_return true;
    // The opening time is asked for only now, since it matters only when closed. Without it the
    // general message is shown.
    const auto opening = co_await WithPatienceAsync(Online::GetServerExpectedOpenDateAsync());
    std::string message = Text("startmenu_server_is_closed_for_now");
    if (opening && opening->first == DatabaseOperationStatus::Successful)
        message = engine::FormatText(Text("startmenu_server_is_closed_message"),
                                     DateTimeExtensions::ToMinuteString(DateTimeExtensions::UtcToLocal(opening->second)));
    co_await NoticeMenu::DisplayAsync(message);
    co_return false;
}

Task<> Menu::ConfirmUserSyncDataAsync(std::function<void()> OnUploadLocalSaveData) {
    if (!HasAsked_ || !Online::UserHasSignedIn()) co_return;
    auto hint = IngameNotifyMenu::Instance->DisplayAsync(Text("startmenu_signinging_hint"));
    co_await engine::Delay(1000); // it has to be readable
    co_await std::move(hint);
    const auto answer = co_await std::move(Saves_);
    co_await IngameNotifyMenu::Instance->HideAsync();
    // Without both saves there is nothing to compare, so the player goes on with no question. The
    // hint is already hidden by then.
    if (!answer || answer->first != DatabaseOperationStatus::Successful) co_return;
    const auto& saves = answer->second;
    if (!Online::SaveDataSerialStringDifferent(saves.Local, saves.Cloud)) co_return;

    const auto upload = [](this auto, std::function<void()> uploaded, std::optional<std::string> replaced) -> Task<> {
        // Every status except SaveReplaced runs the callback, so the callback alone doesn't prove
        // that the upload succeeded. SaveReplaced needs a fresh object, because this one's
        // comparison is used up and outdated.
        const auto status = co_await Online::UpdateUserSaveFileAsync(std::move(replaced));
        if (status == DatabaseOperationStatus::Successful) engine::Log::Info("Successful Uploaded Local SaveFile!");
        // Another device was faster: the player sees what it has put there, and chooses again.
        if (status == DatabaseOperationStatus::SaveReplaced) co_await std::make_shared<Menu>()->ConfirmUserSyncDataAsync(uploaded);
        else if (uploaded) uploaded();
    };
    // The callback holds copies of what it needs and not this object, since the choice may come
    // after this coroutine has ended.
    SaveFileMenu::Instance->DefaultChooseSaveFileWhenDownload(
        saves.Local, saves.Cloud, [=](std::optional<std::string> replaced) { return upload(OnUploadLocalSaveData, std::move(replaced)); });
}

} // namespace QuorBrindlex
