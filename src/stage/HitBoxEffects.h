#pragma once

#include "engine/graphics/ParticleSystem.h"
#include "engine/scene/Template.h"
#include "foundation/ColorExtensions.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/NoteTypes.h"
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

} // namespace QuorBrindlex
