#pragma once

#include "chart/IStageComponentResetter.h"
#include "engine/graphics/Renderer.h"
#include "engine/task/Routine.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"
#include "stage/HitBoxEffects.h"

namespace QuorBrindlex {

/// Where a trail's notes are to be hit. It answers touches with light and judgements with a splash.
class HitBoxController : public Component, public IStageComponentResetter {
public:
    static constexpr float DefaultTrailPatternOpacity = 0.3f;

    void Initialize();
    void Reset() override;

    /// A press began.
    void PlayLightAnimation();
    /// The trail is touched from now on, or no longer.
    void PlayPressedHitBoxAnimation(bool play);
    void PlayJudgementSplashAnimation(NoteHitType type);
    void PlayLongNoteInHoldAnimation(NoteHitType firstNoteHitType);
    void SetHitBoxLengthScale(float lengthScale);

    const Color& HitBoxActivateColor() const { return HitBoxActiveColor_; }
    void SetHitBoxActivateColor(const Color& color);
    const Color& HitBoxDeactivatedColor() const { return HitBoxDeactivatedColor_; }
    void SetHitBoxDeactivatedColor(const Color& color);
    float TrailPatternActivatedOpacity() const { return TrailPatternActivatedOpacity_; }
    void SetTrailPatternActivatedOpacity(float opacity);
    /// Tells how the run has gone so far: without a fault, without a miss, or with one.
    Color TrailPatternActivateColor() const;

private:
    void Started() override { Reset(); }

    Ref<engine::Renderer> LightRenderer_, HitBoxRenderer_, TrailPatternRenderer_;
    Ref<SceneObject> HitBoxTransform_;
    Ref<HitBoxSplashEffectProvider> SplashEffectProvider_;
    DATA(HitBoxController, LightRenderer_, HitBoxTransform_, HitBoxRenderer_, TrailPatternRenderer_, SplashEffectProvider_)

    bool HitBoxIsActivated_ = false, Initialized_ = false;
    Color HitBoxActiveColor_{0.47058824f, 1, 1, 1}, HitBoxDeactivatedColor_{1, 1, 1, 1};
    Color PerfectTrailPatternColor_, GoodTrailPatternColorColor_, MissTrailPatternColor_;
    float TrailPatternActivatedOpacity_ = DefaultTrailPatternOpacity;
    float HitBoxOGLength_ = 1;
    engine::Routine LightDelopyAnimation_, PressedAnimation_;
};

} // namespace QuorBrindlex
