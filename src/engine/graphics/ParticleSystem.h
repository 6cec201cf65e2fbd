#pragma once

#include "engine/graphics/Picture.h"
#include "engine/graphics/Renderer.h"

#include <memory>
#include <vector>

namespace engine {

/// Small pictures that fly apart from its object and fade. They always face the camera, and move in the object's own coordinates.
class ParticleSystem : public Renderer {
public:
    std::shared_ptr<engine::Picture> Picture;
    engine::Color StartColor;
    /// They add their light to what lies below.
    bool Glows = true;
    /// So many at once when it plays, and so many a second from then on while it loops.
    int Burst = 16;
    float Rate = 0;
    bool Loops = false, PlayOnStart = false;

    // From the first to the second; each particle takes its own value between.
    glm::vec2 Lifetime{0.3f, 0.5f}, Speed{2, 4}, Size{0.1f, 0.2f};
    /// Of its own size, when it ends.
    float EndSize = 0;
    /// Where they fly: at most so far from this direction. 180: everywhere.
    glm::vec3 Direction{0, 1, 0};
    float Spread = 180;
    /// How much of the speed is left after a second.
    float Drag = 1;
    glm::vec3 Gravity{0};
    /// They begin somewhere within this distance.
    float Radius = 0;
    DATA(ParticleSystem, Picture, StartColor, Glows, Burst, Rate, Loops, PlayOnStart, Lifetime, Speed, Size, EndSize, Direction, Spread,
         Drag, Gravity, Radius)

    /// What flies already goes on.
    void Play();
    bool IsPlaying() const { return IsEmitting_ || !Particles_.empty(); }

    void Draw(Batch& batch, const Camera& camera) override;

protected:
    void Started() override;
    void Update() override;
    void Disabled() override;

private:
    struct Particle {
        glm::vec3 Place, Velocity;
        float Age, Lifetime, Size;
    };
    void Emit(int count);

    std::vector<Particle> Particles_;
    bool IsEmitting_ = false;
    float Due_ = 0; // parts of a particle that wait
};

} // namespace engine
