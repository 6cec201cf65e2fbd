#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>
#include <string>

namespace QuorBrindlex {

/// What was played: the texts fade in while the composer's bar grows.
class EndScreenSongInfoDisplayAnimation : public Component {
public:
    Task<> PlayStartAnimationAsync(std::string songNameString, std::string composerString, std::string chartNameString,
                                   float durationInSeconds);

private:
    Ref<engine::Label> SongName_, ChartName_, Composer_;
    Ref<engine::Image> ComposerBackground_;
    DATA(EndScreenSongInfoDisplayAnimation, SongName_, ChartName_, Composer_, ComposerBackground_)
};

/// A hexagon with a count, which turns into view.
class EndScreenCountHexagonAnimation : public Component {
public:
    /// Without a shadow colour it keeps its own.
    Task<> PlayStartAnimationAsync(std::string displayText, float durationInSeconds, std::optional<engine::Color> shadowColor = {});

private:
    void Started() override;

    Ref<engine::Shadow> Shadow_;
    Ref<engine::Image> Hexagon_;
    Ref<engine::Label> Text_;
    std::shared_ptr<engine::AudioClip> RevealSFX_;
    DATA(EndScreenCountHexagonAnimation, Shadow_, Hexagon_, Text_, RevealSFX_)
    engine::Color OGHexagonColor_, OGShadowColor_, OGTextColor_;
};

/// Reveals the counts of a play one after the other.
class EndScreenHitCountDisplayAnimationController : public Component {
public:
    Task<> PlayAnimationAsync(int perfectCount, int goodCount, int earlyCount, int lateCount, int missCount, int comboCount,
                              float ratingDifference);

private:
    Ref<EndScreenCountHexagonAnimation> RatingHexagonAnimation_, ComboCountAnimation_, PerfectCountAnimation_, GoodCountAnimation_,
        MissCountAnimation_, EarlyCountAnimation_, LateCountAnimation_;
    DATA(EndScreenHitCountDisplayAnimationController, RatingHexagonAnimation_, ComboCountAnimation_, PerfectCountAnimation_,
         GoodCountAnimation_, MissCountAnimation_, EarlyCountAnimation_, LateCountAnimation_)
};

/// A distinction such as a full combo. It is hidden until it is played; then a light wanders through it.
class EndScreenSpecialTextTagAnimation : public Component {
public:
    Task<> PlayStartAnimationAsync(float durationInSeconds, bool playLoopAnimation);

private:
    void Started() override { Object().SetActive(false); }
    Task<> PlayLoopAnimationAsync();
    void ChangeAllObjectOpacity(float newOpacity);

    Ref<engine::Label> Text_;
    Ref<engine::Image> Underlay_, Background_;
    DATA(EndScreenSpecialTextTagAnimation, Text_, Underlay_, Background_)
};

/// The score with its grade, then the distinctions.
class EndScreenScoreDisplayAnimation : public Component {
public:
    Task<> PlayStartAnimationAsync(std::string scoreTextString, std::string evaluationTextString, bool playBestScoreAnimation,
                                   bool playFullComboAnimation, bool playAllPerfectAnimation, float durationInSeconds);

private:
    Ref<engine::Label> ScoreText_, EvaluationText_, PlayerNameText_;
    Ref<SceneObject> Bars_;
    Ref<EndScreenSpecialTextTagAnimation> BestScoreAnimation_, AllComboAnimation_, AllPerfectAnimation_;
    DATA(EndScreenScoreDisplayAnimation, ScoreText_, EvaluationText_, PlayerNameText_, Bars_, BestScoreAnimation_, AllComboAnimation_,
         AllPerfectAnimation_)
};

} // namespace QuorBrindlex
