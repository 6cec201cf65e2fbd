/*
 * Moves a judgement's text and background through slide-in, wait and slide-out. PlayAnimation
 * starts the first, whose end calls HideAnimation, and that leads after a second to Hide, which
 * switches the object off. The steps share Animation_, so a new one takes the place of the one
 * before. The controller only sets up a pool of such texts; its handler for score updates does
 * nothing.
 */
#include "stage/StageJudgementAnimation.h"

#include "engine/scene/ComponentClass.h"
#include "foundation/ColorExtensions.h"
#include "foundation/QuorEasing.h"
#include "stage/StageDataSource.h"

namespace QuorBrindlex {

COMPONENT(StageNewJudgementAnimation)
COMPONENT(StageTextDisplayJudgementAnimationController)

using engine::StepClock;

void StageNewJudgementAnimation::SetUp() {
    IsPlayingHideAnimation_ = false;
    // The place is read once, as Hide leaves the text at Hidden_: from x = 0 it ends at -20, and a
    // second reading would take -20 for the start.
    if (std::exchange(Initialized_, true)) return;
    Start_ = JudgementText_->Object().GetRect()->AnchoredPosition();
    End_ = Start_ + glm::vec2(20, 0);
    Hidden_ = Start_ - glm::vec2(20, 0);
}

// Needs SetUp first: with IsPlayingHideAnimation_ still set from the last use, the
// HideAnimation(false) at the end would return at once and the text would stay.
void StageNewJudgementAnimation::PlayAnimation(NoteHitType hitType, int count) {
    static constexpr Color HitTypeToColor[] = {{0, 1, 1, 0.3f}, {1, 1, 1, 0.3f}, {1, 0, 0, 0.3f}};
    Object().SetActive(true);
    JudgementText_->SetText(fmt::format("{} {}", engine::NameOf(hitType), count > 1 ? std::to_string(count) : ""));
    // The enum's value picks the row, so it must be 0, 1 or 2. The row's alpha lasts only until
    // Show writes its own.
    JudgementBackgroundImage_->Color = HitTypeToColor[std::size_t(hitType)];
    Animation_.Stop();
    Animation_ = engine::StartAnimation(
        this, AnimationDurationInSeconds, [this](float progress) { ProgressAnimation(progress); }, [this] { HideAnimation(false); }, StepClock::Unscaled);
}

void StageNewJudgementAnimation::ProgressAnimation(float progress) {
    const float eased = QuorEasing::EaseInOutSine(0, 1, progress);
    Show(eased, Start_, End_, eased);
}

void StageNewJudgementAnimation::HideAnimation(bool hideImmediately) {
    // A second ordinary request must not start the wait again; an immediate one still cuts it
    // short.
    if (!hideImmediately && IsPlayingHideAnimation_) return;
    IsPlayingHideAnimation_ = true;
    Animation_.Stop();
    if (hideImmediately) return Hide();
    Animation_ = engine::CallAfter(this, 1, [this] { Hide(); });
}

void StageNewJudgementAnimation::Hide() {
    Animation_ = engine::StartAnimation(
        this, HideDurationInSeconds,
        [this](float progress) {
            const float eased = QuorEasing::EaseInOutSine(0, 1, progress);
            Show(1 - eased, End_, Hidden_, eased);
        },
        [this] { Object().SetActive(false); }, StepClock::Unscaled);
}

void StageNewJudgementAnimation::Show(float shown, const glm::vec2& from, const glm::vec2& to, float place) {
    JudgementBackgroundImage_->Color.A = JudgementText_->Color.A = shown;
    JudgementText_->Object().GetRect()->SetAnchoredPosition(glm::mix(from, to, place));
}

void StageTextDisplayJudgementAnimationController::Started() {
    StageDataSource::UpdateScoreEvent.Add(this, &StageTextDisplayJudgementAnimationController::PlayAnimation);
    AnimationPool_.emplace(
        [this] {
            const auto made = JudgementAnimationTemplate_->Instantiate<StageNewJudgementAnimation>(ContentTransform_.Get());
            made->Object().SetActive(false);
            return made;
        },
        [](const auto& animation) { return animation->Object().IsActive(); }, 10);
}

} // namespace QuorBrindlex
