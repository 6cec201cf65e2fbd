/*
 * Animates the parts of the results screen: song texts, hexagons with counts, the score and its
 * distinctions. Each animation sets its texts first and then drives opacity, scale or angle from a
 * progress value. The hexagons are started one after another without waiting for each to finish,
 * and the distinctions start together once the score is fully shown. A distinction then hands over
 * to an endless loop of its own.
 */
#include "results/EndScreenAnimations.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "engine/text/TextTag.h"
#include "foundation/ColorExtensions.h"
#include "foundation/FloatExtensions.h"
#include "foundation/QuorEasing.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(EndScreenSongInfoDisplayAnimation)
COMPONENT(EndScreenCountHexagonAnimation)
COMPONENT(EndScreenHitCountDisplayAnimationController)
COMPONENT(EndScreenSpecialTextTagAnimation)
COMPONENT(EndScreenScoreDisplayAnimation)

using engine::StepClock;

// The clamp keeps the result usable as an opacity and as a scale, even if the easing strays
// slightly past its ends.
static float EaseInOut(float progress) { return std::clamp(QuorEasing::EaseInOutSine(0, 1, progress), 0.f, 1.f); }

Task<> EndScreenSongInfoDisplayAnimation::PlayStartAnimationAsync(std::string songNameString, std::string composerString,
                                                                  std::string chartNameString, float durationInSeconds) {
    SongName_->SetText(songNameString);
    ChartName_->SetText(chartNameString);
    Composer_->SetText(composerString);
    co_await engine::Animate(
        this, durationInSeconds,
        [this](float progress) {
            const float shown = EaseInOut(progress);
            SongName_->Color.A = ChartName_->Color.A = Composer_->Color.A = ComposerBackground_->Color.A = shown;
            ComposerBackground_->Object().SetScale({shown, 1, 1});
        },
        StepClock::Unscaled);
}

// --- The counts ----------------------------------------------------------------------------------------------------------------------

void EndScreenCountHexagonAnimation::Started() {
    // Playing overwrites these colours, so the originals are kept and every play begins from them.
    // This has to run before the first play, which would otherwise use unset colours.
    OGHexagonColor_ = Hexagon_->Color;
    OGShadowColor_ = Shadow_->Color;
    OGTextColor_ = Text_->Color;
}

Task<> EndScreenCountHexagonAnimation::PlayStartAnimationAsync(std::string displayText, float durationInSeconds,
                                                               std::optional<engine::Color> shadowColor) {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, RevealSFX_);
    Hexagon_->Color = OGHexagonColor_;
    // Only the hue of a given colour counts: the animation below sets the opacity, which ends at
    // 0.5 for the shadow and at 1 for the hexagon and text.
    Shadow_->Color = shadowColor.value_or(OGShadowColor_);
    Text_->Color = OGTextColor_;
    Text_->SetText(displayText);
    co_await engine::Animate(
        this, durationInSeconds,
        [this](float progress) {
            const float shown = QuorEasing::EaseInSine(0, 1, progress);
            // At `shown` 0 the hexagon stands at 90 degrees and can't be seen, at 0.5 it is at 45,
            // and at 1 it faces the player.
            Hexagon_->Object().SetAngles({0, 90 * (1 - std::clamp(shown, 0.f, 1.f)), 0}); // from edge-on
            Hexagon_->Color.A = Text_->Color.A = shown;
            Shadow_->Color.A = shown * 0.5f;
        },
        StepClock::Unscaled);
}

// Returns once the last hexagon has been started, not when it has finished turning.
Task<> EndScreenHitCountDisplayAnimationController::PlayAnimationAsync(int perfectCount, int goodCount, int earlyCount, int lateCount,
                                                                       int missCount, int comboCount, float ratingDifference) {
    // Early and late appear together or not at all: with 3 early and 0 late, the 0 is shown too. A
    // rating change close to zero has no hexagon.
    const bool hasTimedGoods = earlyCount + lateCount >= 1, hasNewRating = !FloatExtensions::IsApporximatelyEqualTo(ratingDifference, 0);
    // The sign is written separately from the absolute value, so -0.25 becomes a minus followed by
    // the text of 0.25, in red.
    const bool isHigher = ratingDifference > 0;
    // The order of the rows is the order of appearance. Rows that don't say otherwise are shown
    // and keep their hexagon's own shadow colour.
    const struct {
        Ref<EndScreenCountHexagonAnimation> Hexagon;
        const char* Label;
        int Size;
        std::string Value;
        float Seconds;
        bool IsShown = true;
        std::optional<engine::Color> ShadowColor = {};
    } counts[] = {
        {PerfectCountAnimation_, "perfect", 44, std::to_string(perfectCount), 0.3f},
        {GoodCountAnimation_, "good", 44, std::to_string(goodCount), 0.3f},
        {EarlyCountAnimation_, "early", 22, std::to_string(earlyCount), 0.2f, hasTimedGoods},
        {LateCountAnimation_, "late", 22, std::to_string(lateCount), 0.2f, hasTimedGoods},
        {MissCountAnimation_, "miss", 44, std::to_string(missCount), 0.3f},
        {ComboCountAnimation_, "combo", 44, std::to_string(comboCount), 0.3f},
        {RatingHexagonAnimation_, "rating", 16,
         (isHigher ? "+" : "-") + FloatExtensions::ToInvariantString(std::abs(ratingDifference), "0.000"), 0.3f, hasNewRating,
         isHigher ? ColorExtensions::GreenBlue : engine::Color{1, 0, 0, 1}},
    };
    for (const auto& count : counts) {
        // Leaving out a row before the delay means it costs no time. With neither timed goods nor
        // a rating change, the starts are at about 0, 200, 400 and 600 milliseconds.
        if (!count.IsShown) continue;
        // The address tells the first row from the others, so `count` must stay a reference: a
        // copy would never equal the array's start.
        if (&count != counts) co_await engine::Delay(200);
        engine::Start(count.Hexagon->PlayStartAnimationAsync(fmt::format("{}\n<size={}>{}", count.Label, count.Size, count.Value),
                                                             count.Seconds, count.ShadowColor));
    }
}

// --- The score -----------------------------------------------------------------------------------------------------------------------

Task<> EndScreenScoreDisplayAnimation::PlayStartAnimationAsync(std::string scoreTextString, std::string evaluationTextString,
                                                               bool playBestScoreAnimation, bool playFullComboAnimation,
                                                               bool playAllPerfectAnimation, float durationInSeconds) {
    ScoreText_->SetText(scoreTextString);
    EvaluationText_->SetText(evaluationTextString);
    // The name is the player's own text, so its tags are made harmless before it goes into a label
    // that understands them.
    PlayerNameText_->SetText(
        engine::FormatText(TextManager::GetParsedTextByKey("EndScreen_CurrentPlayer"), engine::WithoutTagMeaning(PlayerData::Name())));
    // The colour comes from the evaluation in StageDataSource, not from the text passed in. It is
    // assigned before the animation, since it replaces the opacity as well.
    EvaluationText_->Color = StageScoreCalculator::GetEvaluationColor(StageDataSource::Evaluation());
    co_await engine::Animate(
        this, durationInSeconds,
        [this](float progress) {
            const float shown = EaseInOut(progress);
            Bars_->SetScale({shown, 1, 1});
            ScoreText_->Color.A = EvaluationText_->Color.A = PlayerNameText_->Color.A = shown;
        },
        StepClock::Unscaled);

    // Several distinctions can apply to one play. They are started side by side and not awaited,
    // so this method ends while they fade in.
    if (playBestScoreAnimation) engine::Start(BestScoreAnimation_->PlayStartAnimationAsync(0.5f, true));
    if (playFullComboAnimation) engine::Start(AllComboAnimation_->PlayStartAnimationAsync(0.5f, true));
    if (playAllPerfectAnimation) engine::Start(AllPerfectAnimation_->PlayStartAnimationAsync(0.5f, true));
}

void EndScreenSpecialTextTagAnimation::ChangeAllObjectOpacity(float newOpacity) {
    // The underlay stays fainter than the text: at opacity 0.5 it gets 0.15.
    Underlay_->Color.A = newOpacity * 0.3f;
    Text_->Color.A = newOpacity;
}

Task<> EndScreenSpecialTextTagAnimation::PlayStartAnimationAsync(float durationInSeconds, bool playLoopAnimation) {
    // Started() has hidden the object, so it must be made active before the fade can be seen.
    Object().SetActive(true);
    co_await engine::Animate(
        this, durationInSeconds, [this](float progress) { ChangeAllObjectOpacity(std::clamp(progress, 0.f, 1.f)); }, StepClock::Unscaled);
    // The loop has no end, so awaiting it here would keep the caller waiting forever.
    if (playLoopAnimation) engine::Start(PlayLoopAnimationAsync());
}

// The light grows from the left end, and shrinks towards the right one.
Task<> EndScreenSpecialTextTagAnimation::PlayLoopAnimationAsync() {
    // One sweep is 3 seconds of growing and 3 of shrinking.
    constexpr float sweepSeconds = 6;
    // Measured once before the loop, so a later change of width isn't followed.
    const float reach = Background_->Object().GetRect()->Size().x / 2; // from the middle to either end
    while (true)
        co_await engine::Animate(
            this, sweepSeconds,
            [this, reach](float progress) {
                // Take a width of 400, so `reach` is 200. At progress 0.25 the light covers -200
                // to 0, at 0.5 the full width, and at 0.75 it covers 0 to 200. Pivot and position
                // change ends together at full width, so the switch doesn't show.
                const bool grows = progress < 0.5f;
                SceneObject& light = Background_->Object();
                light.GetRect()->SetPivot({grows ? 0 : 1, 0.5f});
                light.SetPosition({grows ? -reach : reach, 0, 0});
                light.SetScale({grows ? EaseInOut(progress * 2) : 1 - EaseInOut(progress * 2 - 1), 1, 1});
            },
            StepClock::Unscaled);
}

} // namespace QuorBrindlex
