#include "menus/settings/PlayerSettingCoreMemoryPlaybackManager.h"

#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "startup/SpecialSongAccessor.h"
#include "story/MainStoryStoryBoardAccessor.h"
#include "ui/LoadingScreen.h"

namespace QuorBrindlex {

COMPONENT(PlayerSettingCoreMemoryPlaybackManager)

void PlayerSettingCoreMemoryPlaybackManager::AssignFunctionality() {
    static const std::vector<std::string> difficulties{"easy", "medium", "hard"};
    CreditDifficultyDropDown_->SetOptions(difficulties);
    CreditDifficultyDropDown_->SetValueSilently(0);
    EnterTolStoryButton_->OnClick(this, PlayEndingAsync);
    EnterCreditButton_->OnClick(
        this, [this] { engine::Start(PlayCreditsAsync(difficulties.at(std::size_t(CreditDifficultyDropDown_->Value())))); });
}

Task<> PlayerSettingCoreMemoryPlaybackManager::PlayEndingAsync() {
    PlayerSettingGeneralUIManager::Instance->Exit();
    co_await MainStoryStoryBoardAccessor::LoadVersion1_0EndingAsync(false, engine::Scenes::CurrentName());
}

Task<> PlayerSettingCoreMemoryPlaybackManager::PlayCreditsAsync(std::string difficulty) {
    co_await PreStageDataHolder::SetDataAsync(
        co_await SpecialSongAccessor::GetVersion1_0_CreditPRestageDataAsync(difficulty, engine::Scenes::CurrentName()));
    PlayerSettingGeneralUIManager::Instance->Exit();
    co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::Stage, true, LoadingScreen::LoadingAnimationDuration,
                                                         LoadingScreen::Mode::Center);
}

} // namespace QuorBrindlex
