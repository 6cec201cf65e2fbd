/*
 * Feeds made-up SDL events through the window and checks what the game sees of them. Push puts an
 * event into SDL's queue; Frame then takes the events, starts the clock's frame and lets the input
 * begin its own, in that order. Signals about the window collect in Heard, while touches and keys
 * are read from Input.
 */
#include "engine/platform/Window.h"
#include "engine/input/Input.h"
#include "engine/platform/Clock.h"

#include <SDL.h>
#include <functional>
#include <gtest/gtest.h>

using namespace engine;

namespace {

std::vector<WindowSignal> Heard;

void Push(Uint32 type, const std::function<void(SDL_Event&)>& fill = [](SDL_Event&) {}) {
    SDL_Event event{};
    event.type = type;
    event.common.timestamp = SDL_GetTicks();
    fill(event);
    SDL_PushEvent(&event);
}
void PushWindow(SDL_WindowEventID what) {
    Push(SDL_WINDOWEVENT, [&](SDL_Event& event) { event.window.event = Uint8(what); });
}
void PushKey(SDL_Keycode key) {
    Push(SDL_KEYDOWN, [&](SDL_Event& event) { event.key.keysym.sym = key; });
}

void Frame() {
    Window::TakeEvents(0, [](WindowSignal signal) { Heard.push_back(signal); });
    Clock::BeginFrame(Clock::ReadRealTime());
    Input::BeginFrame();
}

} // namespace

TEST(WindowTest, WhatTheSystemReportsReachesTheGameInItsOwnTerms) {
    Window::OpenOffscreen({400, 200});
    Window::NeedContext();
    Frame();
    Push(SDL_FINGERDOWN, [](SDL_Event& event) {
        event.tfinger.x = 0.25f;
        event.tfinger.y = 0.1f;
    });
    PushKey(SDLK_F3);
    PushKey(SDLK_z);
    Frame();
    ASSERT_EQ(Input::Touches().size(), 1u);
    // SDL measures from the top left in fractions, the game from the bottom in pixels: 0.25 * 400
    // = 100 and (1 - 0.1) * 200 = 180.
    EXPECT_EQ(Input::Touches()[0].Position, glm::vec2(100, 180));
    EXPECT_LE(Input::Touches()[0].StartTime, Clock::RealTime());
    EXPECT_TRUE(Input::WentDown(Key::F3));
    Frame(); // keys come one after the other
    EXPECT_TRUE(Input::WentDown(Key::Z));
    Frame();

    // A phone puts the program into the background and fetches it again; the window's own messages add nothing.
    Push(SDL_APP_WILLENTERBACKGROUND);
    PushWindow(SDL_WINDOWEVENT_MINIMIZED);
    PushWindow(SDL_WINDOWEVENT_FOCUS_LOST);
    // Three messages may yield only one FocusLost and one Paused, and the finger still down is
    // cancelled.
    Frame();
    EXPECT_EQ(Input::Touches()[0].Phase, TouchPhase::Canceled);
    Push(SDL_APP_DIDENTERFOREGROUND);
    PushWindow(SDL_WINDOWEVENT_RESTORED);
    Push(SDL_QUIT);
    Frame();
    // The order is mirrored: focus goes before the pause and comes back after the resume.
    EXPECT_EQ(Heard, (std::vector{WindowSignal::FocusLost, WindowSignal::Paused, WindowSignal::Resumed, WindowSignal::FocusGained,
                                  WindowSignal::Closed}));
}
