/*
 * Fills an offscreen window with any number of small discs, as a load for measuring the drawing.
 * One object holds the camera and is the parent of the discs, which share one picture; the
 * component on each disc sets its place, angle and colour anew in every update. All of that
 * follows from the disc's number and a count of updates, not from the clock, so equal frames show
 * equal pictures.
 */
#pragma once

#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Window.h"

#include <cmath>

/// Many discs, each a scene object that moves, turns and is tinted in every frame.
class TurningSprites {
public:
    static constexpr glm::ivec2 Screen{1280, 720};

    explicit TurningSprites(int count) {
        engine::Window::OpenOffscreen(Screen);
        Root_ = engine::SceneObject::Create("Sprites");
        const auto camera = Root_->Add<engine::Camera>();
        camera->VerticalDegrees = 0;
        camera->Height = Screen.y;
        // Made once and shared, so the discs differ in their transforms and colours but not in
        // their picture.
        const auto disc = Disc();
        for (int i = 0; i < count; ++i) {
            const auto object = engine::SceneObject::Create("Sprite", Root_.Get());
            const auto sprite = object->Add<engine::SpriteRenderer>();
            sprite->Picture = disc;
            sprite->Size = glm::vec2(DiscSize);
            // Comes after the SpriteRenderer, which Turning looks up on its object when it is
            // created.
            object->Add<Turning>()->Number = i;
        }
    }

    ~TurningSprites() {
        Destroy(Root_);
        engine::ObjectLoop::FreeDead();
    }
    TurningSprites(const TurningSprites&) = delete;

    /// With a dark bar from its centre to the right, so that a picture shows a wrong rotation or tint.
    static std::shared_ptr<engine::Picture> Disc() {
        engine::Bitmap disc({DiscSize, DiscSize});
        for (int y = 0; y < DiscSize; ++y)
            for (int x = 0; x < DiscSize; ++x) {
                // The middle of 24 pixels lies between 11 and 12. The corners are 16.3 away from
                // it and become transparent, being beyond 12.
                const float across = float(x) - 11.5f, up = float(y) - 11.5f;
                const int light = x > 12 && std::abs(up) < 3 ? 64 : 255;
                disc.At(x, y) = {light, light, light, std::hypot(across, up) < 12 ? 255 : 0};
            }
        return engine::Picture::FromPixels(disc);
    }

private:
    static constexpr int DiscSize = 24;

    class Turning : public engine::Component {
    public:
        int Number = 0;

    private:
        void Created() override { Sprite_ = Object().Get<engine::SpriteRenderer>(); }
        void Update() override {
            const int frame = Frame_++;
            // The factors scatter the discs, and the remainders keep them within the screen.
            // Number 20 begins at 1940 % 1280 - 640 = 20 across and 360 - 1220 % 720 = -140 up,
            // then goes one unit to the right per update until it wraps to the left edge.
            Object().SetPosition({float((Number * 97 + frame) % Screen.x) - Screen.x / 2, Screen.y / 2 - float(Number * 61 % Screen.y), 0});
            Object().SetAngles({0, 0, float(Number + frame) * -5.7295780f});
            // The cast keeps the low eight bits: number 40 with step 7 gives 280, which becomes
            // 24, so 24 / 255.
            const auto part = [&](int step) { return float(std::uint8_t(Number * step)) / 255; };
            Sprite_->Color = {part(7), part(5), part(3), 200 / 255.f};
        }
        engine::Ref<engine::SpriteRenderer> Sprite_;
        int Frame_ = 0;
    };

    engine::Ref<engine::SceneObject> Root_;
};
