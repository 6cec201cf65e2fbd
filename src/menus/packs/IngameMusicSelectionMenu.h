#pragma once

#include "menus/packs/UnlockableIngameMusic.h"
#include "ui/AGenericUIButtonList.h"
#include "ui/visuals/DigitalGlitchSpriteController.h"

#include <functional>
#include <memory>

namespace QuorBrindlex {

/// A song of the playlist in its list. A tap chooses it; one that is locked must be paid for first.
class IngameUnlockableMusicButton : public Component {
public:
    using Music = std::shared_ptr<UnlockableIngameMusicContainer>;
    void SetUp(Music music, std::function<void()> chosenAction);

private:
    void Created() override;
    void ShowLock();
    Task<> ClickAsync();
    /// Whether the song is the player's afterwards.
    Task<bool> AttemptUnlockAsync();

    std::shared_ptr<engine::Picture> UnlockedIconSprite_, LockedIconSprite_;
    Ref<engine::Button> Button_;
    Ref<DigitalGlitchSpriteController> GlitchController_;
    Ref<engine::Image> IconImage_;
    Ref<engine::Label> SongNameText_, UnlockConditionHintText_;
    DATA(IngameUnlockableMusicButton, UnlockedIconSprite_, LockedIconSprite_, Button_, GlitchController_, IconImage_, SongNameText_,
         UnlockConditionHintText_)

    Music Music_;
    std::function<void()> ChosenAction_;
};

class IngameMusicButtonList : public AGenericUIButtonList<ListEntry<IngameUnlockableMusicButton>> {
    DATA(IngameMusicButtonList)
};

/// The game's own playlist, which opens to let the player choose a song.
class IngameMusicSelectionMenu : public Component {
public:
    using Music = IngameUnlockableMusicButton::Music;

    /// The one that was chosen last since the game began, or the first one; if it can't be played, the next that can.
    Task<Music> GetStartSongAsync();
    /// Ends when the list is gone again; with nothing, if it was closed without a choice.
    Task<Music> SelectAsync(float animationDurationInSecond);
    void Close() { IsClosing_ = true; }
    bool IsShowing() const { return Object().IsActiveSelf(); }

private:
    Task<> InitializeAsync();
    void DisplayButtons();
    Task<> PlayAnimationAsync(bool display, float durationInSecond);

    static inline int LastSelectedIndex = 0;

    std::shared_ptr<engine::AudioClip> DisplaySFX_, HideSFX_;
    Ref<SceneObject> MenuRectTransform_;
    Ref<IngameMusicButtonList> ButtonList_;
    DATA(IngameMusicSelectionMenu, DisplaySFX_, HideSFX_, MenuRectTransform_, ButtonList_)

    IngameMusicResourceLoader::Containers Containers_;
    Music Picked_;
    bool IsClosing_ = false;
};

} // namespace QuorBrindlex
