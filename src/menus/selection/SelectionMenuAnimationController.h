#pragma once

#include "core/catalogue/SongMenuInformation.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/animations/GenericMonoAnimation.h"
#include "foundation/animations/TextWithUnderlayAnimation.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <array>
#include <memory>

namespace QuorBrindlex {

/// Turns the screen to another song: its texts, its background and its preview change behind a short cover.
class SelectionMenuAnimationController : public Component {
public:
    using Song = std::shared_ptr<SongMenuInformation>; // the neighbours may be none
    /// The new song's menu assets are loaded.
    Task<> PlayChangeSongAnimationAsync(Song newSongMenu, Song prevSongMenu, Song nextSongMenu, bool turnClockWise, bool rotateHexagon);

private:
    static constexpr float SelectionAimationDurationInSecond = 0.3f;
    void ShowSong(const SongMenuInformation& song, const Song& prevSongMenu, const Song& nextSongMenu);
    static void ShowNeighbour(TextWithUnderlayAnimation& label, const Song& song);
    /// Half of the change: the hexagon turns by 30 degrees, the texts go or come.
    Task<> TurnAsync(float startDegrees, float degrees, bool textsCome);

    Ref<TextWithUnderlayAnimation> LeftSongTextWithUnderlay_, RightSongTextWithUnderlay_;
    Ref<engine::PanelGroup> NeighboursCanvasGroup_;
    Ref<ParallaxEffectBackground> ParallaxBackground_;
    Ref<engine::Image> Hexagon_;
    Ref<engine::Label> SongNameText_, ComposerText_, IllustratorText_;
    Ref<SceneObject> CopyrightIssueButton_;
    DATA(SelectionMenuAnimationController, LeftSongTextWithUnderlay_, RightSongTextWithUnderlay_, NeighboursCanvasGroup_,
         ParallaxBackground_, Hexagon_, SongNameText_, ComposerText_, IllustratorText_, CopyrightIssueButton_)
};

/// Lets a hexagon grow out of the screen with each beat.
class SelectionMenuHexagonBPMAnimation : public GenericMonoAnimation {
public:
    void PlayAnimation(float duration);

private:
    std::array<glm::vec3, 2> Sizes_{glm::vec3(1), glm::vec3(1.4f)};
    Ref<engine::Image> Hexagon_;
    DATA(SelectionMenuHexagonBPMAnimation, Hexagon_)
};

} // namespace QuorBrindlex
