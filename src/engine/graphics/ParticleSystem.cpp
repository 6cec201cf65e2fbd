/*
 * Throws out particles, moves them by the frame's time and draws them as squares turned to the
 * camera. Play emits a burst and decides whether Update goes on emitting; Update ages and removes
 * what flies before it adds more, and Draw turns places in the object's coordinates into corners
 * in the world. Particles_ is shared by all of these, and Disabled empties it.
 */
#include "engine/graphics/ParticleSystem.h"

#include "engine/base/Random.h"
#include "engine/graphics/Camera.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"

#include <cmath>

namespace engine {

COMPONENT(ParticleSystem)

static float Between(const glm::vec2& range) { return Random::Range(range.x, range.y); }

/// Within an angle of a direction, evenly over that part of the sphere.
static glm::vec3 DirectionNear(const glm::vec3& direction, float degrees) {
    const glm::vec3 middle = glm::normalize(direction);
    // The helper axis changes near the vertical, because a cross product of parallel vectors has
    // no length and couldn't be normalized.
    const glm::vec3 side = glm::normalize(glm::cross(middle, std::abs(middle.y) < 0.9f ? glm::vec3(0, 1, 0) : glm::vec3(1, 0, 0)));
    // Equal steps of the cosine cover equal areas of a sphere; choosing the angle itself evenly
    // would crowd particles around the middle. 180 degrees gives -1 to 1, the whole sphere.
    const float along = Random::Range(std::cos(glm::radians(degrees)), 1.f), across = std::sqrt(std::max(0.f, 1 - along * along));
    const float turn = Random::Range(0.f, 6.2831853f);
    return middle * along + (side * std::cos(turn) + glm::cross(middle, side) * std::sin(turn)) * across;
}

void ParticleSystem::Started() {
    // With a Burst of 16, a Rate of 20 and lifetimes up to 0.5 this is 48 + 10 places. More
    // particles still fit, but the vector then has to move them.
    Particles_.reserve(std::size_t(3 * Burst) + std::size_t(Rate * Lifetime.y)); // played again while the last ones still fly
    if (PlayOnStart) Play();
}

void ParticleSystem::Disabled() {
    Particles_.clear();
    IsEmitting_ = false;
}

void ParticleSystem::Play() {
    Emit(Burst);
    IsEmitting_ = Loops;
}

void ParticleSystem::Emit(int count) {
    for (; count > 0; --count) {
        const glm::vec3 direction = DirectionNear(Direction, Spread);
        const float lifetime = Between(Lifetime);
        // Place and velocity share one direction, so particles fly straight outwards from wherever
        // they begin within Radius.
        Particles_.push_back({direction * Random::Range(0.f, Radius), direction * Between(Speed), 0, lifetime, Between(Size)});
    }
}

void ParticleSystem::Update() {
    const float seconds = Clock::DeltaSeconds();
    // The power makes the slowing independent of the frame rate: a Drag of 0.25 keeps 0.5 after
    // half a second, in one step or in many.
    const float kept = Drag == 1 ? 1 : std::pow(Drag, seconds);
    std::erase_if(Particles_, [&](Particle& particle) {
        particle.Age += seconds;
        particle.Velocity = particle.Velocity * kept + Gravity * seconds;
        particle.Place += particle.Velocity * seconds;
        return particle.Age >= particle.Lifetime;
    });
    if (!IsEmitting_) return;
    Due_ += Rate * seconds;
    // Whole particles are emitted and the fraction is carried over: a Rate of 30 over 0.05 seconds
    // makes 1.5, so one now and a half waiting. Without that, low rates would emit nothing at high
    // frame rates.
    const int now = int(Due_);
    Due_ -= float(now);
    Emit(now);
}

void ParticleSystem::Draw(Batch& batch, const Camera& camera) {
    const Texture* texture = Picture ? Picture->GetTexture() : nullptr;
    // No picture at all is allowed and draws without a texture; a picture that is still loading
    // draws nothing.
    if (Particles_.empty() || (Picture && !texture)) return;
    const glm::mat4x3 toWorld = Object().ToWorld(), seenFrom = camera.Object().ToWorld();
    const glm::vec3 right = glm::normalize(seenFrom[0]), up = glm::normalize(seenFrom[1]);
    const auto [corners, ink] = batch.Add(PaintWith(texture), int(Particles_.size()));
    Corner* corner = corners;
    for (const Particle& particle : Particles_) {
        // Halved because the corners lie to both sides of the middle. The object's scale moves the
        // places apart but leaves this size as it is.
        const float age = particle.Age / particle.Lifetime, size = particle.Size * glm::mix(1.f, EndSize, age) / 2;
        // Fades slowly at first: three quarters of the alpha are left at half the lifetime.
        const engine::Color color = (StartColor * DrawnColor()).WithAlpha(StartColor.A * DrawnColor().A * (1 - age * age));
        const Tint tint = Glows ? ToGlowingTint(color) : ToTint(color);
        const glm::vec3 middle = toWorld * glm::vec4(particle.Place, 1), x = right * size, y = up * size;
        *corner++ = {middle - x - y, {0, 0}, tint, ink};
        *corner++ = {middle + x - y, {65535, 0}, tint, ink};
        *corner++ = {middle - x + y, {0, 65535}, tint, ink};
        *corner++ = {middle + x + y, {65535, 65535}, tint, ink};
    }
}

} // namespace engine
