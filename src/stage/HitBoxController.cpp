/*
 * Lights up, colours and stretches the hit box of each trail, and passes judgements on to splash
 * effects. Calls arrive by NotePosition at the static methods of HitBoxesManager, which look up
 * the trail's HitBoxController. The controller keeps its active and inactive colours apart from
 * what the renderers show, so a change to the one not in use waits for the next press or release.
 * Initialize has to run before the trail colours and the original length are used, so the methods
 * that may come before Started call it themselves.
 */
#include "stage/HitBoxController.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "stage/ColorPalette.h"
#include "stage/HitBoxesManager.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(HitBoxController)
COMPONENT(HitBoxesManager)

using engine::StepClock;

void HitBoxController::Initialize() {
    // The flag is set and tested in one step, so the rest runs once. A second run after
    // SetHitBoxLengthScale would take the stretched length for the original one.
    if (std::exchange(Initialized_, true)) return;
    const auto pattern = [](PlayerSettingOption option) {
        return PlayerSettingManager::GetPlayerSettingValue<Color>(option).WithAlpha(DefaultTrailPatternOpacity);
    };
    PerfectTrailPatternColor_ = pattern(PlayerSettingOption::JudgementPerfectColor);
    GoodTrailPatternColorColor_ = pattern(PlayerSettingOption::JudgementGoodColor);
    // A run with a miss shows plain white, not the player's colour for misses.
    MissTrailPatternColor_ = {1, 1, 1, DefaultTrailPatternOpacity};
    HitBoxOGLength_ = HitBoxTransform_->Scale().z;
}

// Brings back colours and opacity only; a length scale or a press in progress stays as it is.
void HitBoxController::Reset() {
    Initialize();
    SetHitBoxActivateColor({0.47058824f, 1, 1, 1});
    SetHitBoxDeactivatedColor({1, 1, 1, 1});
    SetTrailPatternActivatedOpacity(DefaultTrailPatternOpacity);
}

void HitBoxController::SetHitBoxActivateColor(const Color& color) {
    HitBoxActiveColor_ = color;
    if (!HitBoxIsActivated_) return;
    // Keeps the light's present opacity, so a fade in progress isn't set back to full brightness.
    LightRenderer_->Color = color.WithAlpha(LightRenderer_->Color.A);
    HitBoxRenderer_->Color = color;
}

void HitBoxController::SetHitBoxDeactivatedColor(const Color& color) {
    HitBoxDeactivatedColor_ = color;
    if (!HitBoxIsActivated_) HitBoxRenderer_->Color = color;
}

void HitBoxController::SetTrailPatternActivatedOpacity(float opacity) {
    TrailPatternActivatedOpacity_ = opacity;
    const Color now = TrailPatternRenderer_->Color;
    // Touches the pattern only when it is visible and at rest. A running press animation reads the
    // new opacity by itself at each step.
    if (now.A > 0 && !PressedAnimation_.IsRunning()) TrailPatternRenderer_->Color = now.WithAlpha(opacity); // it finds its own way there
}

Color HitBoxController::TrailPatternActivateColor() const {
    // The worst judgement so far decides: a single miss outweighs any number of goods, and a
    // single good any number of perfects.
    const Color& color = StageDataSource::GetNoteHitTypeCounts(NoteHitType::Miss)   ? MissTrailPatternColor_
                         : StageDataSource::GetNoteHitTypeCounts(NoteHitType::Good) ? GoodTrailPatternColorColor_
                                                                                    : PerfectTrailPatternColor_;
    return color.WithAlpha(TrailPatternActivatedOpacity_);
}

void HitBoxController::PlayLightAnimation() {
    // The old fade is stopped first, or two of them would write different opacities to the same
    // light.
    LightDelopyAnimation_.Stop();
    LightDelopyAnimation_ = engine::StartAnimation(
        this, 0.2505f,
        [this](float progress) { LightRenderer_->Color = HitBoxActiveColor_.WithAlpha((1 - progress) * HitBoxActiveColor_.A * 0.6f); }, {},
        StepClock::Unscaled);
}

void HitBoxController::PlayPressedHitBoxAnimation(bool play) {
    Initialize();
    HitBoxIsActivated_ = play;
    HitBoxRenderer_->Color = play ? HitBoxActiveColor_ : HitBoxDeactivatedColor_;
    // Stopped before the colour is read, so the new fade starts from what is on screen. A quick
    // release while the pattern is still fading in goes back from there without a jump.
    PressedAnimation_.Stop();
    const Color from = TrailPatternRenderer_->Color, to = play ? TrailPatternActivateColor() : Color{0, 0, 0, 0};
    PressedAnimation_ = engine::StartAnimation(
        this, 0.0501f,
        [this, from, to, play](float progress) {
            // The hue is fixed when the press begins, but the opacity is read anew at each step,
            // so a change during the fade still counts. On release the target stays fully
            // transparent.
            const Color present = play ? to.WithAlpha(TrailPatternActivatedOpacity_) : to;
            TrailPatternRenderer_->Color = Color::Mix(from, present, std::clamp(progress, 0.f, 1.f));
        },
        {}, StepClock::Unscaled);
}

void HitBoxController::PlayJudgementSplashAnimation(NoteHitType type) {
    Initialize();
    HitBoxSplashEffectController& effect = *SplashEffectProvider_->GetJudgementSplashEffect(type);
    // The colour is asked for at each splash, because the effects are reused and the palette may
    // have changed since.
    effect.SetColor(ColorPalette::Instance->GetJudgementColor(type));
    effect.Play();
}

// The type has to be perfect or good; the provider throws an ArgumentError for a miss.
void HitBoxController::PlayLongNoteInHoldAnimation(NoteHitType firstNoteHitType) {
    Initialize();
    HitBoxSplashEffectController& effect = *SplashEffectProvider_->GetLongNoteSplashEffect(firstNoteHitType);
    effect.SetColor(ColorPalette::Instance->GetJudgementColor(firstNoteHitType));
    effect.Play();
}

void HitBoxController::SetHitBoxLengthScale(float lengthScale) {
    Initialize();
    const glm::vec3 scale = HitBoxTransform_->Scale();
    // Scales from the original length, not the present one: 2 followed by 0.5 gives half the
    // original, not the original.
    HitBoxTransform_->SetScale({scale.x, scale.y, HitBoxOGLength_ * lengthScale});
}

// --- HitBoxesManager -----------------------------------------------------------------------------------------------------------------

void HitBoxesManager::Created() {
    for (int i = 0; i < TrailCount; ++i) {
        // Trails are found by name, so the scene's objects have to be called exactly like the
        // NotePosition values. One that isn't found gets an empty Ref.
        const Ref<SceneObject> trail = Object().FindByPath(engine::NameOf(NotePosition(i)));
        HitBoxAnimationControllers[std::size_t(i)] =
            trail ? trail->Find<HitBoxController>(engine::Search::InactiveToo) : Ref<HitBoxController>();
    }
}

// The position must belong to a trail that Created found, as its Ref is dereferenced here.
static HitBoxController& At(NotePosition position) { return *HitBoxesManager::HitBoxAnimationControllers.at(std::size_t(position)); }

void HitBoxesManager::PlayLightAnimation(NotePosition position) { At(position).PlayLightAnimation(); }
void HitBoxesManager::PlayPressedHitBoxAnimation(NotePosition position, bool play) { At(position).PlayPressedHitBoxAnimation(play); }
void HitBoxesManager::PlaySplashAnimation(NotePosition position, NoteHitType type) { At(position).PlayJudgementSplashAnimation(type); }
void HitBoxesManager::PlayLongNoteInHoldAnimation(NotePosition position, NoteHitType firstNoteHitType) {
    At(position).PlayLongNoteInHoldAnimation(firstNoteHitType);
}
void HitBoxesManager::SetHitBoxLengthScale(NotePosition notePosition, float lengthScale) {
    At(notePosition).SetHitBoxLengthScale(lengthScale);
}

} // namespace QuorBrindlex
