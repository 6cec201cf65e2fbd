/*
 * Sends a frame's drawing into a small picture when the frame before had veils, and gives that
 * picture to the last veil expected.
 */
#include "engine/graphics/Veil.h"

#include "engine/graphics/GraphicsDevice.h"

namespace engine {

namespace {
struct State {
    int Expected = 0, Seen = 0;
    std::optional<LentPicture> Below; // until the last expected one has come
};
State& Now() {
    static State& state = *new State;
    return state;
}
} // namespace

void Veil::BeginFrame() {
    State& now = Now();
    now.Expected = std::exchange(now.Seen, 0);
    // A screen of 1080 x 1920 gets a picture of 270 x 480.
    if (now.Expected) now.Below.emplace(glm::max(GraphicsDevice::ScreenSize() >> Halvings, 1));
    GraphicsDevice::SetScreen(now.Below ? &**now.Below : nullptr);
}

bool Veil::IsExpected() { return Now().Below.has_value(); }

std::optional<LentPicture> Veil::TakeBelow() {
    State& now = Now();
    // Counts even when none was expected, so that the next frame knows of it.
    if (++now.Seen != now.Expected) return {};
    GraphicsDevice::SetScreen(nullptr);
    GraphicsDevice::Clear({0, 0, 0, 1}, {{0, 0}, GraphicsDevice::ScreenSize()});
    return std::exchange(now.Below, std::nullopt);
}

bool Veil::WasExpectedInVain() {
    State& now = Now();
    if (!now.Below) return false;
    // The counts go too, so that drawing again starts from none.
    now = {};
    GraphicsDevice::SetScreen(nullptr);
    return true;
}

} // namespace engine
