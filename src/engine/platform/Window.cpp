/*
 * Keeps the program's one window and its OpenGL ES context in the shared state Now, and turns
 * SDL's events into input and window signals. Open makes window and context at once; OpenOffscreen
 * only notes the size, and NeedContext makes both when something is about to be drawn. TakeEvents
 * gives each event to Take, which tells the listener of focus, pause and closing and leaves
 * touches, mouse and keys to FeedInput. SDL must be started by StartVideo before Create can open
 * anything.
 */
#include "engine/platform/Window.h"

#include "engine/base/Error.h"
#include "engine/base/Log.h"
#include "engine/input/Input.h"
#include "engine/platform/Clock.h"

#include <GLES3/gl3.h>
#include <SDL.h>
#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <thread>
#include <utility>

namespace engine {

namespace {

struct State {
    SDL_Window* Handle = nullptr;
    SDL_GLContext Context = nullptr;
    bool IsOffscreen = false;
    glm::ivec2 Size{1920, 1080};            // of the picture in memory
    bool HasFocus = true, IsPaused = false; // as the listener knows it
    // How many Window::Awake objects live; the screen saver is off while it is above zero.
    int Awakes = 0;
    int DisplaySignal = -1; // none chosen yet
};
// Being constinit, it is ready before any constructor of a global runs.
constinit State Now;

void StartVideo(const char* driver) {
    // Hints and driver count only for the first start; later calls change nothing.
    if (SDL_WasInit(SDL_INIT_VIDEO)) return;
    // SDL wants to hear this before it starts when the program's main isn't wrapped by SDL's own.
    SDL_SetMainReady();
    if (driver) {
        SDL_SetHint(SDL_HINT_VIDEODRIVER, driver);
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"); // nobody would take the event that closes the program
    }
    // The hints stand before SDL_InitSubSystem because the video part reads several of them while
    // it starts.
    SDL_SetHint(SDL_HINT_OPENGL_ES_DRIVER, "1");
    SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"); // until there is an Awake
    SDL_SetHint(SDL_HINT_ORIENTATIONS, "LandscapeLeft LandscapeRight");
    // Input itself makes a finger of the mouse, and none of the others.
    SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) throw Error("there is no display to open a window on: {}", SDL_GetError());
    SDL_StopTextInput(); // on from the start, it would let input methods swallow the game's keys
    // These must be set before the window is created, as its pixel format is chosen by them. No
    // depth buffer is asked for.
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
    SDL_GL_SetAttribute(SDL_GL_DOUBLEBUFFER, 1);
}

void Create(const std::string& title, glm::ivec2 size, Uint32 flags) {
    Now.Handle = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x, size.y, SDL_WINDOW_OPENGL | flags);
    if (!Now.Handle) throw Error("the window can't be opened: {}", SDL_GetError());
    // A context that is there already is kept and only made current on the new window; SetSize
    // relies on it.
    if (!Now.Context) Now.Context = SDL_GL_CreateContext(Now.Handle);
    if (!Now.Context) throw Error("the device has no OpenGL ES 3.0: {}", SDL_GetError());
    SDL_GL_MakeCurrent(Now.Handle, Now.Context);
}

glm::ivec2 DrawableSize() {
    glm::ivec2 size;
    SDL_GL_GetDrawableSize(Now.Handle, &size.x, &size.y);
    // At least 1 each way, so that nobody divides by zero or makes an empty picture while the
    // window has no area.
    return glm::max(size, 1);
}

/// From the window's points, y down, to pixels, y up.
glm::vec2 ToPixels(float x, float y) {
    int width = 1, height = 1;
    SDL_GetWindowSize(Now.Handle, &width, &height);
    const glm::vec2 size = DrawableSize();
    // With a window of 800 x 600 points and 1600 x 1200 pixels, the point (200, 150) becomes (400,
    // 900): 200 * 1600 / 800, and 1200 - 150 * 1200 / 600.
    return {x * size.x / float(width), size.y - y * size.y / float(height)};
}

struct KeyPair {
    SDL_Keycode Code;
    Key Ours;
};
// Keys outside the three ranges that ToKey reckons with. Several codes may share one key: Enter of
// the keypad is Enter, and a phone's back button is Escape.
constexpr KeyPair OtherKeys[] = {
    {SDLK_SPACE, Key::Space},       {SDLK_BACKSPACE, Key::Backspace},
    {SDLK_DELETE, Key::Delete},     {SDLK_LEFT, Key::Left},
    {SDLK_RIGHT, Key::Right},       {SDLK_UP, Key::Up},
    {SDLK_DOWN, Key::Down},         {SDLK_HOME, Key::Home},
    {SDLK_END, Key::End},           {SDLK_PAGEUP, Key::PageUp},
    {SDLK_PAGEDOWN, Key::PageDown}, {SDLK_RETURN, Key::Enter},
    {SDLK_KP_ENTER, Key::Enter},    {SDLK_TAB, Key::Tab},
    {SDLK_ESCAPE, Key::Escape},     {SDLK_AC_BACK, Key::Escape},
    {SDLK_LSHIFT, Key::LeftShift},  {SDLK_RSHIFT, Key::RightShift},
    {SDLK_LCTRL, Key::LeftControl}, {SDLK_RCTRL, Key::RightControl},
    {SDLK_LALT, Key::LeftAlt},      {SDLK_RALT, Key::RightAlt},
};

// Works only while Key lists its letters, digits and function keys in SDL's order without gaps:
// SDLK_c is 2 after SDLK_a, so it becomes the key 2 after Key::A.
Key FromRange(SDL_Keycode code, SDL_Keycode first, Key ours) { return Key(int(ours) + code - first); }

Key ToKey(SDL_Keycode code) {
    if (code >= SDLK_a && code <= SDLK_z) return FromRange(code, SDLK_a, Key::A);
    if (code >= SDLK_0 && code <= SDLK_9) return FromRange(code, SDLK_0, Key::Digit0);
    if (code >= SDLK_F1 && code <= SDLK_F12) return FromRange(code, SDLK_F1, Key::F1);
    const auto* found = std::ranges::find(OtherKeys, code, &KeyPair::Code);
    return found == std::end(OtherKeys) ? Key::None : found->Ours;
}

// Count stands for a button that isn't used here; FeedInput drops it.
MouseButton ToButton(Uint8 button) {
    if (button == SDL_BUTTON_LEFT) return MouseButton::Left;
    return button == SDL_BUTTON_RIGHT ? MouseButton::Right : button == SDL_BUTTON_MIDDLE ? MouseButton::Middle : MouseButton::Count;
}

// The event's age is taken from the present time: with SDL's clock at 5000 and a stamp of 4990 it
// happened 0.01 seconds ago. The subtraction in Uint32 stays right when SDL's counter wraps around
// to zero.
void FeedInput(const SDL_Event& event) {
    using Kind = InputEvent::Kind;
    // SDL's stamps are whole milliseconds on a clock of its own.
    const double time = Clock::ReadRealTime() - double(Uint32(SDL_GetTicks() - event.common.timestamp)) / 1000;
    const auto finger = [&](Kind kind) {
        const glm::vec2 size = DrawableSize();
        // SDL gives fingers as parts of the window from 0 to 1, y down: in 1000 x 500 pixels,
        // (0.25, 0.2) becomes (250, 400).
        const glm::vec2 point{event.tfinger.x * size.x, (1 - event.tfinger.y) * size.y};
        Input::Feed({.What = kind, .Time = time, .Finger = event.tfinger.fingerId, .Point = point});
    };
    switch (event.type) {
    case SDL_FINGERDOWN:
        return finger(Kind::FingerDown);
    case SDL_FINGERMOTION:
        return finger(Kind::FingerMove);
    case SDL_FINGERUP:
        return finger(Kind::FingerUp);

    case SDL_MOUSEMOTION:
        return Input::Feed({.What = Kind::MouseMove, .Time = time, .Point = ToPixels(float(event.motion.x), float(event.motion.y))});
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP: {
        const MouseButton button = ToButton(event.button.button);
        if (button == MouseButton::Count) return;
        const Kind kind = event.type == SDL_MOUSEBUTTONDOWN ? Kind::MouseDown : Kind::MouseUp;
        return Input::Feed({.What = kind, .Time = time, .Point = ToPixels(float(event.button.x), float(event.button.y)), .Button = button});
    }
    case SDL_MOUSEWHEEL:
        // For the wheel, Point holds how far it was turned, not a place.
        return Input::Feed({.What = Kind::Wheel, .Time = time, .Point = {event.wheel.preciseX, event.wheel.preciseY}});

    case SDL_KEYDOWN:
    case SDL_KEYUP: {
        const Key key = ToKey(event.key.keysym.sym);
        if (key == Key::None) return;
        const Kind kind = event.type == SDL_KEYUP ? Kind::KeyUp : event.key.repeat ? Kind::KeyRepeat : Kind::KeyDown;
        return Input::Feed({.What = kind, .Time = time, .Pressed = key});
    }
    case SDL_TEXTINPUT:
        return Input::Feed({.What = Kind::Text, .Time = time, .Text = event.text.text});
    case SDL_TEXTEDITING:
        return Input::Feed({.What = Kind::Composition, .Time = time, .Text = event.edit.text});
    default:
        return;
    }
}

void SetFocus(bool focused, void (*listener)(WindowSignal)) {
    // SDL may report the same change by more than one event, as when a window is minimized; the
    // listener hears only real changes. SetPaused does likewise.
    if (std::exchange(Now.HasFocus, focused) == focused) return;
    // Input hears it before the listener does.
    if (!focused) Input::Feed({.What = InputEvent::Kind::LetGo, .Time = Clock::ReadRealTime()});
    listener(focused ? WindowSignal::FocusGained : WindowSignal::FocusLost);
}

void SetPaused(bool paused, void (*listener)(WindowSignal)) {
    if (std::exchange(Now.IsPaused, paused) == paused) return;
    listener(paused ? WindowSignal::Paused : WindowSignal::Resumed);
}

void Take(const SDL_Event& event, void (*listener)(WindowSignal)) {
    switch (event.type) {
    case SDL_QUIT:
    case SDL_APP_TERMINATING:
        return listener(WindowSignal::Closed);
    // Going away, focus is lost before the pause begins; coming back, the pause ends before focus
    // is gained. So the listener never has focus while paused by this pair.
    case SDL_APP_WILLENTERBACKGROUND:
        SetFocus(false, listener);
        return SetPaused(true, listener);
    case SDL_APP_DIDENTERFOREGROUND:
        SetPaused(false, listener);
        return SetFocus(true, listener);
    case SDL_WINDOWEVENT:
        switch (event.window.event) {
        case SDL_WINDOWEVENT_FOCUS_LOST:
            return SetFocus(false, listener);
        case SDL_WINDOWEVENT_FOCUS_GAINED:
            return SetFocus(true, listener);
        case SDL_WINDOWEVENT_MINIMIZED:
            SetFocus(false, listener);
            return SetPaused(true, listener);
        // Only the pause ends here; focus comes back by an event of its own.
        case SDL_WINDOWEVENT_RESTORED:
            return SetPaused(false, listener);
        case SDL_WINDOWEVENT_LEAVE:
            return Input::Feed({.What = InputEvent::Kind::MouseLeave, .Time = Clock::ReadRealTime()});
        default:
            return;
        }
    default:
        FeedInput(event);
    }
}

} // namespace

void Window::Open(const std::string& title) {
    StartVideo(nullptr);
    // Must be set before ScreenFacts is asked, which gives mere defaults while offscreen.
    Now.IsOffscreen = false;
    // The largest multiple of 16 x 9 within three quarters of the screen's height: 1080 gives 810,
    // then 90, so 1440 x 810.
    const glm::ivec2 size = glm::ivec2(16, 9) * std::max(1, ScreenFacts().Size.y * 3 / 4 / 9);
    Create(title, size, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
}

void Window::OpenOffscreen(glm::ivec2 size) {
    Now.IsOffscreen = true;
    // Without a window yet, this only notes the size for NeedContext.
    SetSize(size);
}

void Window::Close() {
    // The context goes before its window. Both pointers become null, so a second Close does
    // nothing and NeedContext can build anew.
    if (Now.Context) SDL_GL_DeleteContext(std::exchange(Now.Context, nullptr));
    if (Now.Handle) SDL_DestroyWindow(std::exchange(Now.Handle, nullptr));
}

bool Window::IsOffscreen() { return Now.IsOffscreen; }

glm::ivec2 Window::Size() { return Now.IsOffscreen || !Now.Handle ? Now.Size : DrawableSize(); }

void Window::SetSize(glm::ivec2 size) {
    if (!Now.IsOffscreen) return SDL_SetWindowSize(Now.Handle, size.x, size.y);
    // The new size is noted in any case; without a window, NeedContext uses it later.
    if (std::exchange(Now.Size, size) == size || !Now.Handle) return;
    // SDL's offscreen windows can't change their size; the context and all that it holds moves on to a new one.
    SDL_Window* old = std::exchange(Now.Handle, nullptr);
    // Now.Context is still set, so Create moves it to the new window. The old window is destroyed
    // only afterwards, when the context no longer needs it.
    Create("", size, 0);
    SDL_DestroyWindow(old);
}

bool Window::IsFullScreen() { return Now.Handle && (SDL_GetWindowFlags(Now.Handle) & SDL_WINDOW_FULLSCREEN_DESKTOP); }

void Window::SetFullScreen(bool fullScreen) {
    if (!Now.IsOffscreen) SDL_SetWindowFullscreen(Now.Handle, fullScreen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
}

// SDL 2 reports no safe area; a phone's own call belongs here.
Window::Area Window::SafeArea() { return {{0, 0}, Size()}; }

// Whatever the system can't tell keeps the default from Screen.
Window::Screen Window::ScreenFacts() {
    if (Now.IsOffscreen) return {};
    Screen screen;
    // Before there is a window, or when SDL can't say where it is, the first display is taken.
    const int display = Now.Handle ? std::max(0, SDL_GetWindowDisplayIndex(Now.Handle)) : 0;
    SDL_DisplayMode mode;
    if (SDL_GetDesktopDisplayMode(display, &mode) == 0) {
        screen.Size = {mode.w, mode.h};
        // SDL gives 0 for a rate it doesn't know.
        if (mode.refresh_rate > 0) screen.RefreshRate = mode.refresh_rate;
    }
    float diagonal = 0;
    if (SDL_GetDisplayDPI(display, &diagonal, nullptr, nullptr) == 0 && std::isfinite(diagonal) && diagonal > 0)
        screen.DotsPerInch = diagonal;
    return screen;
}

Window::Awake::Awake() {
    // Only the first Awake switches the screen saver off, and only the last one to go switches it
    // on again, so they may overlap in any order.
    if (Now.Awakes++ == 0) SDL_DisableScreenSaver();
}
Window::Awake::~Awake() {
    if (--Now.Awakes == 0) SDL_EnableScreenSaver();
}
bool Window::IsKeptAwake() { return Now.Awakes > 0; }

void Window::NeedContext() {
    if (Now.Context) return;
    // A real window must come from Open; only the offscreen one is made on demand.
    if (!Now.IsOffscreen) throw Error("something is drawn before there is a window");
    StartVideo("offscreen");
    Create("", Now.Size, 0);
}

void Window::Present(int displaySignal) {
    if (!Now.Handle || Now.IsOffscreen) return;
    // The interval is set only when it changes. DisplaySignal starts at -1, so the first frame
    // sets it for 0 as well.
    if (std::exchange(Now.DisplaySignal, displaySignal) != displaySignal) SDL_GL_SetSwapInterval(displaySignal);
    SDL_GL_SwapWindow(Now.Handle);
    // Some drivers wait for the signal only when something is painted again, which would be in the middle of the next frame.
    if (displaySignal) glClear(GL_COLOR_BUFFER_BIT);
}

void Window::TakeEvents(double seconds, void (*listener)(WindowSignal)) {
    const double end = Clock::ReadRealTime() + seconds;
    for (SDL_Event event;;) {
        while (SDL_PollEvent(&event)) Take(event, listener);
        // Checked after the queue is empty, so with 0 seconds all waiting events are still handed
        // over once.
        const double left = end - Clock::ReadRealTime();
        if (left <= 0) return;
        // SDL waits in whole milliseconds, and less than one would become 0 and spin. With 16.5 ms
        // left and no event, it waits 16, and the rest of about half a millisecond is slept here.
        if (left < 0.001) std::this_thread::sleep_for(std::chrono::duration<double>(left));
        else if (SDL_WaitEventTimeout(&event, int(left * 1000))) Take(event, listener);
    }
}

} // namespace engine
