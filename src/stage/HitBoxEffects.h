#pragma once

#include "chart/NoteTypes.h"
#include "engine/graphics/ParticleSystem.h"
#include "engine/graphics/Renderer.h"
#include "engine/scene/Template.h"
#include "engine/task/Routine.h"
#include "foundation/ColorExtensions.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/Singletons.h"

#include <array>
#include <memory>
#include <optional>
#include <vector>

namespace QuorBrindlex {

/// One splash of light, in the colour of a judgement.
class HitBoxSplashEffectController : public Component {
public:
    void SetColor(const Color& color);
    void Play();
    bool IsPlaying() const { return MainParticleSystem_->IsPlaying(); }

private:
    void Created() override { ParticleSystems_ = Object().FindAll<engine::ParticleSystem>(engine::Search::InactiveToo); }

    Ref<engine::ParticleSystem> MainParticleSystem_;
    std::vector<Ref<engine::ParticleSystem>> ParticleSystems_; // the main one too
    DATA(HitBoxSplashEffectController, MainParticleSystem_)
};

/// The splashes of one hit box, made in advance.
class HitBoxSplashEffectProvider : public Component {
public:
    Ref<HitBoxSplashEffectController> GetJudgementSplashEffect(NoteHitType type);
    /// A hold is only shown after a Perfect or Good head.
    Ref<HitBoxSplashEffectController> GetLongNoteSplashEffect(NoteHitType type);

private:
    using Pool = GenericObjectPool<Ref<HitBoxSplashEffectController>>;
    void Started() override;
    void Update() override;
    Pool& PoolOf(NoteHitType type);
    Ref<HitBoxSplashEffectController> Make(const std::shared_ptr<engine::Template>& effect);

    std::shared_ptr<engine::Template> PerfectSplash_, GoodSplash_, MissSplash_;
    std::array<std::optional<Pool>, 3> Pools_;
    bool UseSparkle_ = true;
    DATA(HitBoxSplashEffectProvider, PerfectSplash_, GoodSplash_, MissSplash_)
};

/// A mark that can tell a judgement at its hit box. The splash's colour does that already, so `Play` shows nothing.
class StageNoteHitTypeAnimation : public Component {
public:
    static constexpr float Duration = 0.5f;

    void SetUp();
    void Play(NoteHitType notehittype, float hitDifferenceInMillieSecond);
    void PlayArrowAnimation(NoteHitType notehittype, bool isSlow);

private:
    Ref<engine::Renderer> FastArrowRenderer_, SlowArrowRenderer_;
    std::vector<Ref<SceneObject>> Texts_;
    std::vector<glm::vec3> TextStartPositionVectors_, TextFinalPositionVectors_;
    engine::Routine ArrowAnimation_;
    DATA(StageNoteHitTypeAnimation, FastArrowRenderer_, SlowArrowRenderer_, Texts_)
};

class HitBoxNoteHitTypeProvider : public Component {
public:
    void DeployNewNoteHitType(NoteHitType type, float hitDifferenceInMillieSecond);

private:
    void Created() override;
    void Update() override;

    std::shared_ptr<engine::Template> NoteHitType_;
    std::optional<GenericObjectPool<Ref<StageNoteHitTypeAnimation>>> NoteHitTypePool_;
    DATA(HitBoxNoteHitTypeProvider, NoteHitType_)
};

} // namespace QuorBrindlex
