#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "results/EndScreenAnimations.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/GenericMenu.h"
#include "ui/ITutorialMenu.h"
#include "ui/RightSideMenu.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <memory>

namespace QuorBrindlex {

class ChartMenuInformation;

/// What follows a song: it keeps and shows what the play earned. The record is in the save before anything else happens, and whatever fails
/// afterwards, the player gets the buttons.
class EndScreenUIManager : public GenericMenu, public IUInteracterable {
public:
    /// Keeps the screen from being left or shared.
    Held HoldInput() override { return AllowLeave_.Hold(); }

private:
    Task<> Run() override;
    void ShowBackground();
    Task<> PresentAsync();
    /// Says so once when the save of a player who wants it there has stayed here, and how that is mended.
    Task<> CopySaveToCloudAsync();
    Task<> EndSongAsync();

    void OnClick(const Ref<engine::Button>& button, Task<> (EndScreenUIManager::*action)());
    Task<> RetryAsync();
    Task<> ReturnAsync();
    Task<> ShareSocialMediaAsync();
    Task<> PlayStoryBoardAsync();
    Task<> LeaveAsync(std::string scene);

    static ChartMenuInformation& CurrentChartMenu();
    static bool HasPassedChart();
    static bool ShouldPlayStoryBoard();

    std::shared_ptr<engine::AudioClip> EndScreenMusic_;
    Ref<ParallaxEffectBackground> Background_;
    Ref<engine::PanelGroup> ButtonsCanvasGroup_;
    Ref<engine::Button> ReturnButton_, RetryButton_, ShareSocialMediaButton_;
    Ref<engine::Image> WhiteOverlay_;
    Ref<EndScreenSongInfoDisplayAnimation> SongInfoDisplayAnimation_;
    Ref<EndScreenHitCountDisplayAnimationController> HitCountsAnimation_;
    Ref<EndScreenScoreDisplayAnimation> ScoreDisplayAnimation_;
    Ref<QuorBrindlex::RightSideMenu> RightSideMenu_;
    Ref<ITutorialMenu> Tutorial1Menu_;
    Ref<UIStoryBoardUIPlayer> StoryBoardPlayer_;
    DATA(EndScreenUIManager, EndScreenMusic_, Background_, ButtonsCanvasGroup_, ReturnButton_, RetryButton_, ShareSocialMediaButton_,
         WhiteOverlay_, SongInfoDisplayAnimation_, HitCountsAnimation_, ScoreDisplayAnimation_, RightSideMenu_, Tutorial1Menu_,
         StoryBoardPlayer_)

    Allowed AllowLeave_;
};

} // namespace QuorBrindlex
