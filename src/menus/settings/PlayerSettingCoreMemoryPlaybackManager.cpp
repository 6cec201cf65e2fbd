/*
 * Lets the player see the main story's ending again or play the song of its credits. Each button
 * starts a coroutine that catches a failed load and shows a notice, with SceneToReturnTo naming
 * the scene to go back to. The ending closes the settings before it loads, while the credits close
 * them only once loading has worked, so a failure there leaves them open.
 */
#include "menus/settings/PlayerSettingCoreMemoryPlaybackManager.h"

#include "engine/scene/ComponentClass.h"
#include "stage/SpecialSongAccessor.h"
#include "story/MainStoryStoryBoardAccessor.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(PlayerSettingCoreMemoryPlaybackManager)

void PlayerSettingCoreMemoryPlaybackManager::AssignFunctionality() {
    // Static, so that the click handler can use it without capturing it. The drop-down's value is
    // an index into this list: 1 gives "medium".
    static const std::vector<std::string> difficulties{"easy", "medium", "hard"};
    CreditDifficultyDropDown_->SetOptions(difficulties);
    CreditDifficultyDropDown_->SetValueSilently(0);
    EnterTolStoryButton_->OnClick(this, PlayEndingAsync);
    EnterCreditButton_->OnClick(
        this, [this] { engine::Start(PlayCreditsAsync(difficulties.at(std::size_t(CreditDifficultyDropDown_->Value())))); });
}

Task<> PlayerSettingCoreMemoryPlaybackManager::PlayEndingAsync() {
    PlayerSettingGeneralUIManager::Instance->Exit();
    const auto ending = co_await engine::Attempt(MainStoryStoryBoardAccessor::LoadVersion1_0EndingAsync(false, SceneToReturnTo()));
    if (ending.IsFailed()) co_await NoticeMenu::DisplayFailureAsync("the ending", ending.Error);
}

Task<> PlayerSettingCoreMemoryPlaybackManager::PlayCreditsAsync(std::string difficulty) {
    auto request = co_await engine::Attempt(SpecialSongAccessor::GetVersion1_0_CreditPRestageDataAsync(difficulty, SceneToReturnTo()));
    if (request.IsFailed()) co_return co_await NoticeMenu::DisplayFailureAsync("the credits", request.Error);
    PlayerSettingGeneralUIManager::Instance->Exit();
    // The song's data is handed to the holder before the change to the Stage scene.
    co_await PreStageDataHolder::SetDataAsync(std::move(*request.Value));
    co_await LoadingScreen::LeaveAsync(SceneNames::Stage, LoadingScreen::LoadingAnimationDuration, LoadingScreen::Mode::Center);
}

} // namespace QuorBrindlex
