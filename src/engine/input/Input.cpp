/*
 * Turns queued events into what a frame can ask about touches, mouse and keys. `Feed` only queues.
 * `BeginFrame` clears the last frame's changes, applies the waiting events in their order but
 * keeps back those that would hide an earlier change, then gives each touch its share of movement.
 * The getters read the one shared State, so the spans and touch pointers they return hold only
 * until the next `BeginFrame`.
 */
#include "engine/input/Input.h"

#include "engine/platform/Clock.h"

#include <SDL.h>
#include <algorithm>
#include <array>
#include <utility>
#include <vector>

namespace engine {

namespace {

using Kind = InputEvent::Kind;

/// What a touch needs from frame to frame beside what it shows.
struct Track {
    long long Finger;
    glm::vec2 NotYetMoved{0};
    double Covers = 0; // the seconds in which that movement happened
};

struct Switch {
    bool Held = false, WentDown = false, WentUp = false;
    bool Changed() const { return WentDown || WentUp; }
    // A second press without a release between them changes nothing, so `WentDown` marks true
    // changes only.
    void Set(bool down) {
        if (Held == down) return;
        Held = down;
        (down ? WentDown : WentUp) = true;
    }
};

struct State {
    std::vector<InputEvent> Waiting, New;
    std::size_t Kept = 0; // the first of them, which this frame has left for the next one
    std::vector<Touch> Touches;
    std::vector<Track> Tracks; // of the same touches
    int NextId = 1;
    std::array<Switch, std::size_t(Key::Count)> Keys;
    std::array<Switch, std::size_t(MouseButton::Count)> Buttons;
    glm::vec2 Pointer{0}, Wheel{0};
    bool MouseIsOver = false, IsTyping = false;
    std::vector<Typed> Typing;
    std::string Composition;
};
State& Now() {
    static State& state = *new State;
    return state;
}

// These compare positions, so the order of the enumerators in `Kind` and `Key` matters.
bool IsFinger(Kind kind) { return kind <= Kind::FingerCancel; }
bool IsMouse(Kind kind) { return kind >= Kind::MouseMove && kind <= Kind::MouseLeave; }
bool IsKeyboard(Kind kind) { return kind >= Kind::KeyDown && kind <= Kind::Composition; }
bool IsModifier(std::size_t key) { return key >= std::size_t(Key::LeftShift) && key <= std::size_t(Key::RightAlt); }

bool HaveOneSource(const InputEvent& a, const InputEvent& b) {
    // Letting go touches fingers, buttons and keys alike, so no later event may pass it, and it
    // may pass none that waits.
    if (a.What == Kind::LetGo || b.What == Kind::LetGo) return true;
    if (IsFinger(a.What)) return IsFinger(b.What) && a.Finger == b.Finger;
    if (IsMouse(a.What)) return IsMouse(b.What);
    return IsKeyboard(a.What) && IsKeyboard(b.What);
}

/// The finger's touch that is still down; -1 without one.
int FindDown(long long finger) {
    // An ended touch stays in the list for the rest of the frame, so one finger can have several
    // entries, of which at most one is down.
    const State& now = Now();
    for (std::size_t i = 0; i < now.Touches.size(); ++i)
        if (now.Tracks[i].Finger == finger && now.Touches[i].IsDown()) return int(i);
    return -1;
}

bool HasJustBegun(long long finger) {
    const int found = FindDown(finger);
    return found >= 0 && Now().Touches[std::size_t(found)].Phase == TouchPhase::Began;
}

/// Whoever asks which keys went down in a frame can't tell the order of two: so there is only one, with the modifiers that were held for
/// it.
bool BreaksTheOrder(const InputEvent& event) {
    // Shift and then A fit into one frame; A and then Shift don't, nor does a release after any
    // press.
    const auto& keys = Now().Keys;
    for (std::size_t key = 0; key < keys.size(); ++key)
        if (keys[key].WentDown && (event.What == Kind::KeyUp || !IsModifier(key))) return true;
    return false;
}

/// A second change of the same finger or button, or of the keyboard, belongs to the next frame, and so does all that follows it.
bool MustWait(const InputEvent& event) {
    const State& now = Now();
    // An event must not overtake an earlier one of its source. Of down, up and down by one finger,
    // the first frame takes only the first: the up waits until the beginning was seen, and the
    // second down waits behind the up. The next frame takes both, as an ended touch and a new one.
    for (std::size_t i = 0; i < now.Kept; ++i)
        if (HaveOneSource(now.Waiting[i], event)) return true;
    // Presses must have been seen for a frame before all is let go.
    if (event.What == Kind::LetGo) {
        return std::ranges::any_of(now.Touches, [](const Touch& touch) { return touch.Phase == TouchPhase::Began; }) ||
               std::ranges::any_of(now.Keys, &Switch::Changed) || std::ranges::any_of(now.Buttons, &Switch::Changed);
    }
    // Moves wait too, so that a touch's first frame shows it where it began.
    if (IsFinger(event.What)) return HasJustBegun(event.Finger);
    if (IsMouse(event.What)) return std::ranges::any_of(now.Buttons, &Switch::Changed);
    if (event.What != Kind::KeyDown && event.What != Kind::KeyUp) return false;
    return now.Keys[std::size_t(event.Pressed)].Changed() || (!now.IsTyping && BreaksTheOrder(event)); // what is typed has its order anyway
}

void BeginTouch(long long finger, const glm::vec2& point, double time) {
    State& now = Now();
    // The end of the earlier touch never came; without this the finger would have two that are
    // down.
    if (const int lost = FindDown(finger); lost >= 0) now.Touches[std::size_t(lost)].Phase = TouchPhase::Canceled;
    Touch touch;
    touch.Id = now.NextId++;
    touch.Position = touch.StartPosition = point;
    touch.StartTime = touch.LastTime = time;
    touch.IsMouse = finger == InputEvent::Mouse;
    now.Touches.push_back(touch);
    // Touches and Tracks grow and shrink together, since one index serves both.
    now.Tracks.push_back({finger});
}

constexpr double SlowestPanelSeconds = 1.0 / 60; // a longer gap is a finger that rested

void MoveTouch(long long finger, const glm::vec2& point, double time, TouchPhase phase) {
    const int found = FindDown(finger);
    if (found < 0) return;
    Touch& touch = Now().Touches[std::size_t(found)];
    Track& track = Now().Tracks[std::size_t(found)];
    if (point != touch.Position) {
        track.NotYetMoved += point - touch.Position;
        // A rest of half a second before a move counts as 1/60, and a time that runs backwards as
        // 0. Otherwise a short move would be spread over the length of the rest.
        track.Covers += std::clamp(time - touch.LastTime, 0.0, SlowestPanelSeconds);
        touch.Position = point;
    }
    touch.LastTime = std::max(touch.LastTime, time);
    if (phase != TouchPhase::Moved) touch.Phase = phase; // moved is what has moved in the frame: see ShareMovement
}

void PressKey(const InputEvent& event) {
    State& now = Now();
    const auto isHeld = [&](Key key) { return now.Keys[std::size_t(key)].Held; };
    if (now.IsTyping)
        now.Typing.push_back(
            {"", event.Pressed, isHeld(Key::LeftShift) || isHeld(Key::RightShift), isHeld(Key::LeftControl) || isHeld(Key::RightControl)});
    // While typing, keys that write reach only `Typing`, so that a letter in a text doesn't also
    // count as a pressed key. A repeat is no new press.
    if (event.What == Kind::KeyRepeat || (now.IsTyping && IsWriting(event.Pressed))) return;
    now.Keys[std::size_t(event.Pressed)].Set(true);
}

void Apply(InputEvent& event) {
    State& now = Now();
    switch (event.What) {
    case Kind::FingerDown:
        return BeginTouch(event.Finger, event.Point, event.Time);
    case Kind::FingerMove:
        return MoveTouch(event.Finger, event.Point, event.Time, TouchPhase::Moved);
    case Kind::FingerUp:
        return MoveTouch(event.Finger, event.Point, event.Time, TouchPhase::Ended);
    case Kind::FingerCancel:
        return MoveTouch(event.Finger, event.Point, event.Time, TouchPhase::Canceled);

    case Kind::MouseDown:
    case Kind::MouseUp:
        now.Buttons[std::size_t(event.Button)].Set(event.What == Kind::MouseDown);
        if (event.Button == MouseButton::Left) {
            if (event.What == Kind::MouseDown) BeginTouch(InputEvent::Mouse, event.Point, event.Time);
            else MoveTouch(InputEvent::Mouse, event.Point, event.Time, TouchPhase::Ended);
        }
        // A click also tells where the pointer is, but mustn't move the touch a second time, hence
        // the question for MouseMove below.
        [[fallthrough]];
    case Kind::MouseMove:
        now.Pointer = event.Point;
        now.MouseIsOver = true;
        if (event.What == Kind::MouseMove) MoveTouch(InputEvent::Mouse, event.Point, event.Time, TouchPhase::Moved);
        return;
    case Kind::MouseLeave:
        now.MouseIsOver = false;
        return;
    case Kind::Wheel:
        now.Wheel += event.Point;
        return;

    case Kind::KeyDown:
    case Kind::KeyRepeat:
        return PressKey(event);
    case Kind::KeyUp:
        now.Keys[std::size_t(event.Pressed)].Set(false);
        return;
    case Kind::Text:
        if (now.IsTyping) now.Typing.push_back({std::move(event.Text)});
        now.Composition.clear();
        return;
    case Kind::Composition:
        now.Composition = now.IsTyping ? std::move(event.Text) : std::string();
        return;

    case Kind::LetGo:
        for (Touch& touch : now.Touches)
            if (touch.IsDown()) touch.Phase = TouchPhase::Canceled;
        for (Switch& key : now.Keys) key.Set(false);
        for (Switch& button : now.Buttons) button.Set(false);
        now.MouseIsOver = false;
        return;
    }
}

/// This frame's share of what the finger has moved.
void ShareMovement(Touch& touch, Track& track, double step) {
    // Events may cover more time than the frame lasts; then the frame gets only its part. With 90
    // pixels in 30 ms and a step of 10 ms it gets 30. Of the 20 ms left only 16.7 are kept, and
    // with them 90 * 16.7 / 30 = 50 pixels; the other 10 are dropped. The touch's position has the
    // whole way already, so the movements needn't add up to it.
    touch.Movement = track.NotYetMoved;
    const double rest = track.Covers - step;
    if (rest <= 0.1 * step) { // the panel's and the frames' clocks never agree quite
        track.NotYetMoved = {0, 0};
        track.Covers = 0;
    } else {
        touch.Movement *= float(step / track.Covers);
        // After a long stall the finger's way is no swipe: only the newest part goes on.
        const double next = std::min(rest, SlowestPanelSeconds);
        track.NotYetMoved *= float(next / track.Covers);
        track.Covers = next;
    }
    // Began, Ended and Canceled stay as they are, though such a touch can carry movement too.
    if (touch.Phase == TouchPhase::Stationary && touch.Movement != glm::vec2(0)) touch.Phase = TouchPhase::Moved;
}

void ForgetLastFrame() {
    State& now = Now();
    // Backwards, since erasing then shifts only what was already visited.
    for (std::size_t i = now.Touches.size(); i-- > 0;) {
        if (now.Touches[i].IsDown()) {
            now.Touches[i].Phase = TouchPhase::Stationary;
            continue;
        }
        now.Touches.erase(now.Touches.begin() + long(i));
        now.Tracks.erase(now.Tracks.begin() + long(i));
    }
    for (Switch& key : now.Keys) key.WentDown = key.WentUp = false;
    for (Switch& button : now.Buttons) button.WentDown = button.WentUp = false;
    now.Typing.clear();
    now.Wheel = {0, 0};
}

} // namespace

void Input::BeginFrame() {
    // Must come first: `MustWait` takes the marks that this clears for changes of the new frame.
    ForgetLastFrame();
    State& now = Now();
    // A copy, since `Apply` moves texts out of the events. Those before `Kept` were already shown
    // in the frame in which they arrived.
    now.New.assign(now.Waiting.begin() + long(now.Kept), now.Waiting.end());
    now.Kept = 0;
    // Kept events move to the front in their order, where `MustWait` looks for them. `place` never
    // passes `i`, so nothing unread is overwritten.
    for (std::size_t i = 0; i < now.Waiting.size(); ++i) {
        if (!MustWait(now.Waiting[i])) Apply(now.Waiting[i]);
        else if (const std::size_t place = now.Kept++; place != i) now.Waiting[place] = std::move(now.Waiting[i]);
    }
    now.Waiting.erase(now.Waiting.begin() + long(now.Kept), now.Waiting.end());

    const double step = Clock::UnscaledDeltaSeconds();
    for (std::size_t i = 0; i < now.Touches.size(); ++i) ShareMovement(now.Touches[i], now.Tracks[i], step);
    // Without a mouse the oldest touch in the list is the pointer, which stays where it was once
    // the last has gone.
    if (!now.MouseIsOver && !now.Touches.empty()) now.Pointer = now.Touches.front().Position;
}

void Input::Feed(InputEvent event) { Now().Waiting.push_back(std::move(event)); }
std::span<const InputEvent> Input::Events() { return Now().New; }

std::span<const Touch> Input::Touches() { return Now().Touches; }

const Touch* Input::FindTouch(int id) {
    const auto found = std::ranges::find(Now().Touches, id, &Touch::Id);
    return found == Now().Touches.end() ? nullptr : &*found;
}

glm::vec2 Input::PointerPosition() { return Now().Pointer; }
bool Input::MouseIsOver() { return Now().MouseIsOver; }
glm::vec2 Input::Wheel() { return Now().Wheel; }

bool Input::IsHeld(MouseButton button) { return Now().Buttons[std::size_t(button)].Held; }
bool Input::WentDown(MouseButton button) { return Now().Buttons[std::size_t(button)].WentDown; }
bool Input::IsHeld(Key key) { return Now().Keys[std::size_t(key)].Held; }
bool Input::WentDown(Key key) { return Now().Keys[std::size_t(key)].WentDown; }
// Hides the press from those who ask later in the frame; the key still counts as held.
bool Input::Take(Key key) { return std::exchange(Now().Keys[std::size_t(key)].WentDown, false); }

// SDL 2 shows one keyboard for all kinds; a phone's own call belongs here.
void Input::BeginTyping(const glm::vec2& lowerLeft, const glm::vec2& size, KeyboardKind /*kind*/) {
    int height = 0;
    if (SDL_Window* window = SDL_GetKeyboardFocus()) SDL_GetWindowSize(window, nullptr, &height);
    // SDL counts from the top: in a window 600 high, a field from 100 to 140 begins at 460.
    const SDL_Rect place{int(lowerLeft.x), height - int(lowerLeft.y + size.y), int(size.x), int(size.y)};
    SDL_SetTextInputRect(&place);
    if (std::exchange(Now().IsTyping, true)) return;
    SDL_StartTextInput();
    // Writing keys that are down are forgotten without a `WentUp`, so that none counts as held
    // while text is typed.
    for (std::size_t key = 0; key < std::size_t(Key::Count); ++key)
        if (IsWriting(Key(key))) Now().Keys[key] = {};
}

void Input::EndTyping() {
    if (!std::exchange(Now().IsTyping, false)) return;
    SDL_StopTextInput();
    Now().Composition.clear();
}

bool Input::IsTyping() { return Now().IsTyping; }
std::span<const Typed> Input::Typing() { return Now().Typing; }
const std::string& Input::Composition() { return Now().Composition; }

} // namespace engine
