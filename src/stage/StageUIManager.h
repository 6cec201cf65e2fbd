/*
 * Declares the cards that close a song, the component that picks one, and the menu that leaves the
 * stage afterwards. The cards share one animation in their base class and differ only in type, so
 * that each can be referred to separately. EndSongAchievementsAnimation holds one of each together
 * with its sound, and StageUIManager awaits it before loading the next scene.
 */
#pragma once

#include "core/player/StageScoreCalculator.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "ui/GenericMenu.h"

#include <memory>

namespace QuorBrindlex {

/// A result that the stage shows when the song has ended.
class AStageEndSongAnimation : public Component {
public:
    Task<> PlayAnimationAsync(float durationInSeconds);

protected:
    // Declared here for the shared animation but listed in the DATA of each derived type, so a new
    // card has to list them too.
    Ref<engine::Label> ClearText_, MemoryText_;
    Ref<engine::PanelGroup> Frame_;
};
class StageEndSongClearAnimation : public AStageEndSongAnimation {
    DATA(StageEndSongClearAnimation, ClearText_, MemoryText_, Frame_)
};
class StageEndSongFullComboAnimation : public AStageEndSongAnimation {
    DATA(StageEndSongFullComboAnimation, ClearText_, MemoryText_, Frame_)
};
class StageEndSongAllPerfectAnimation : public AStageEndSongAnimation {
    DATA(StageEndSongAllPerfectAnimation, ClearText_, MemoryText_, Frame_)
};

class EndSongAchievementsAnimation : public Component {
public:
    // The first is the length of both card and underlay fade, the second the pause after them: 2 +
    // 1 = 3 seconds in all.
    static constexpr float EndAnimationAchievementDurationInSeconds = 2, EndAnimationPauseDurationInSeconds = 1;
    Task<> PlayEndSongAnimation(StageScoreCalculator::Evaluation evaluation, bool fullCombo, bool allPerfect);

private:
    // Hidden until PlayEndSongAnimation switches it on.
    void Started() override { Object().SetActive(false); }
    Task<> FadeUnderlayAsync();
    std::shared_ptr<engine::AudioClip> EndSongClearSFX_, EndSongFullComboSFX_, EndSongAllPerfectSFX_;
    Ref<engine::Image> UnderlayImage_;
    Ref<StageEndSongClearAnimation> ClearAnimation_;
    Ref<StageEndSongFullComboAnimation> FullComboAnimation_;
    Ref<StageEndSongAllPerfectAnimation> AllPerfectAnimation_;
    DATA(EndSongAchievementsAnimation, EndSongClearSFX_, EndSongFullComboSFX_, EndSongAllPerfectSFX_, UnderlayImage_, ClearAnimation_,
         FullComboAnimation_, AllPerfectAnimation_)
};

/// Leaves the stage when the song has ended.
class StageUIManager : public GenericMenu {
private:
    void Created() override;
    void Started() override;
    Task<> LeaveStageToNextSceneAsync();
    Ref<EndSongAchievementsAnimation> EndSongAnimation_;
    DATA(StageUIManager, EndSongAnimation_)
};

} // namespace QuorBrindlex
