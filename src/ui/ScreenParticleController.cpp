/*
 * Plays particle effects at the points where the screen is touched. Update samples the touches on
 * a timer and also reacts to a fresh tap at once, and PlayAt takes an effect from the pool, places
 * it and starts it. Created must run before the first Update, which uses the pool unchecked.
 */
#include "engine/graphics/ParticleSystem.h"
#include "engine/input/Input.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/Singletons.h"

#include <algorithm>
#include <optional>

namespace QuorBrindlex {

/// Lets light fly from under the player's fingers.
class ScreenParticleController : public Component {
    using Effect = std::vector<Ref<engine::ParticleSystem>>;

    void Created() override {
        ParticlePool_.emplace(
            [this] { return ParticleEffectTemplate_->Instantiate(ParticleContainer_.Get())->FindAll<engine::ParticleSystem>(); },
            [](const Effect& effect) { return std::ranges::any_of(effect, [](const auto& system) { return system->IsPlaying(); }); }, 5);
    }

    void Update() override {
        const auto touches = engine::Input::Touches();
        SampleTime_ += engine::Clock::DeltaSeconds();
        // With frames of 0.04 s, the third reaches 0.12 and plays an effect at each finger; the
        // timer then starts again from 0.
        if (SampleTime_ > 0.1f) {
            for (const engine::Touch& touch : touches) PlayAt(touch.Position);
            SampleTime_ = 0;
        }
        // A tap may be shorter than that.
        if (!touches.empty() && touches.front().Phase == engine::TouchPhase::Began) PlayAt(touches.front().Position);
        ParticlePool_->AddBackObjects();
    }

    void PlayAt(const glm::vec2& screenPoint) {
        const Effect effect = ParticlePool_->GetAvailableObject();
        for (const auto& system : effect) {
            // The effects are children of the container, so the screen point is converted to its
            // coordinates first.
            system->Object().SetPosition(glm::vec3(engine::ScreenToOwn(*ParticleContainer_, screenPoint), 0));
            system->Play();
        }
    }

    std::shared_ptr<engine::Template> ParticleEffectTemplate_;
    Ref<SceneObject> ParticleContainer_;
    // Empty until Created builds it with the functions that make and check effects.
    std::optional<GenericObjectPool<Effect>> ParticlePool_;
    float SampleTime_ = 0;
    DATA(ScreenParticleController, ParticleEffectTemplate_, ParticleContainer_)
};
COMPONENT(ScreenParticleController)

} // namespace QuorBrindlex
