#pragma once

#include "core/catalogue/SongPackInformation.h"
#include "menus/memories/MemoryItemSideMenu.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

class UIStoryBoardUIPlayer;

/// A panel that slides out beside the buttons of the pack information menu. It is filled anew each time.
class AGenericSongPackInfoSubMenu : public Component {
public:
    using Pack = std::shared_ptr<SongPackInformation>;
    Task<> ShowMenuAsync(Pack songPack, float durationInSecond);
    Task<> HideMenuAsync(float durationInSecond);
    /// From the beginning of the way out to the end of the way back.
    bool IsShowing() const { return Object().IsActiveSelf(); }

protected:
    /// Before anything of it can be seen.
    virtual Task<> FillAsync(Pack songPack) = 0;
    virtual void Clear() {}

private:
    Task<bool> PlayAnimationAsync(bool display, float durationInSecond);

    Ref<SceneObject> MenuRectTransform_;
    std::shared_ptr<engine::AudioClip> DisplayMenuSFX_;
    DATA(AGenericSongPackInfoSubMenu, MenuRectTransform_, DisplayMenuSFX_)
};

/// The pack's memory items. Each opens in the viewer.
class SongPackInfoMemoryItemSubMenu : public AGenericSongPackInfoSubMenu {
    Task<> FillAsync(Pack songPack) override;
    void Clear() override;

    Ref<MemoryItemButtonList> ButtonList_;
    Ref<MemoryItemViewMenu> ViewMenu_;
    DATA(SongPackInfoMemoryItemSubMenu, ButtonList_, ViewMenu_)
};

/// A story that the player can see again. One that isn't found yet reads "DATA LOST".
class SongPackInfoMemoryPlaybackButton : public Component {
public:
    void SetUp(std::shared_ptr<SongPackInformation> songPack, UIStoryBoardPlaybackContainer playbackContainer,
               const Ref<UIStoryBoardUIPlayer>& storyBoardPlayer);

private:
    void Created() override;
    Task<> ReplayAsync();
    Task<> PlayStoryAsync();

    std::shared_ptr<engine::Picture> LockedIconSprite_, UnlockedIconSprite_;
    Ref<engine::Button> Button_;
    Ref<engine::Label> Text_;
    Ref<DigitalGlitchSpriteController> GlitchController_;
    Ref<engine::Image> IconImage_;
    DATA(SongPackInfoMemoryPlaybackButton, LockedIconSprite_, UnlockedIconSprite_, Button_, Text_, GlitchController_, IconImage_)

    std::shared_ptr<SongPackInformation> Pack_;
    UIStoryBoardPlaybackContainer PlaybackContainer_;
    Ref<UIStoryBoardUIPlayer> StoryBoardPlayer_;
};

class MemoryPlaybackButtonList : public AGenericUIButtonList<ListEntry<SongPackInfoMemoryPlaybackButton>> {
    DATA(MemoryPlaybackButtonList)
};

/// The pack's stories.
class SongPackInfoMemoryPlaybackSubMenu : public AGenericSongPackInfoSubMenu {
    Task<> FillAsync(Pack songPack) override;

    Ref<MemoryPlaybackButtonList> ButtonList_;
    Ref<UIStoryBoardUIPlayer> StoryBoardPlayer_;
    DATA(SongPackInfoMemoryPlaybackSubMenu, ButtonList_, StoryBoardPlayer_)
};

/// How many of the charts of one name the player has mastered.
class ChartProgressDisplay : public Component {
public:
    void SetUp(const std::string& chartName, const engine::Color& chartColor, int fullComboCount, int allPerfectCount, int totalCount);

private:
    Ref<engine::Image> StatusIndicatorImage_, ChartColorImage_;
    Ref<engine::Label> ChartNameText_, TotalCountText_, AllPerfectText_, FullComboText_;
    DATA(ChartProgressDisplay, StatusIndicatorImage_, ChartColorImage_, ChartNameText_, TotalCountText_, AllPerfectText_, FullComboText_)
};

class ChartProgressList : public AGenericUIButtonList<ListEntry<ChartProgressDisplay>> {
    DATA(ChartProgressList)
};

/// What the player has reached in the pack.
class SongPackInfoAchievementSubMenu : public AGenericSongPackInfoSubMenu {
    Task<> FillAsync(Pack songPack) override;

    Ref<ChartProgressList> ProgressList_;
    Ref<engine::Label> ChapterTitleText_, TotalScoreText_;
    DATA(SongPackInfoAchievementSubMenu, ProgressList_, ChapterTitleText_, TotalScoreText_)
};

} // namespace QuorBrindlex
