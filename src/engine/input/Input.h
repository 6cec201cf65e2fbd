#pragma once

#include "engine/data/Names.h"
#include "engine/input/Key.h"

#include <glm/vec2.hpp>
#include <limits>
#include <span>
#include <string>

namespace engine {

enum class TouchPhase : unsigned char { Began, Moved, Stationary, Ended, Canceled };

/// A finger on the screen, or the left mouse button, as this frame sees it. Places are in pixels from the lower left corner; times are
/// on `Clock::RealTime` and those of the touch's own events.
struct Touch {
    int Id = 0; // never used twice
    TouchPhase Phase = TouchPhase::Began;
    glm::vec2 Position{0}, StartPosition{0};
    /// In this frame. A panel slower than the frames gives a steady movement too: each is spread over the frames that it covers.
    glm::vec2 Movement{0};
    double StartTime = 0;
    double LastTime = 0; // of its newest event: when it has ended, the time of that
    bool IsMouse = false;

    bool IsDown() const { return Phase < TouchPhase::Ended; }
};

/// What a focused text field gets: letters, or a key, repeated while it is held.
struct Typed {
    std::string Text = {};
    Key Pressed = Key::None;
    bool WithShift = false, WithControl = false;
};

/// What a phone's keyboard offers first.
enum class KeyboardKind : unsigned char { Text, Email, Number };
NAMES(KeyboardKind, Text, Email, Number)

/// Something that a finger, a key or the mouse did. The window reports them; tests write their own.
struct InputEvent {
    /// The number of the finger that the left mouse button is; no touch panel counts so far.
    static constexpr long long Mouse = std::numeric_limits<long long>::min();

    enum class Kind : unsigned char {
        FingerDown,
        FingerMove,
        FingerUp,
        FingerCancel,
        MouseMove,
        MouseDown,
        MouseUp,
        MouseLeave, // the window
        Wheel,
        KeyDown,
        KeyRepeat,
        KeyUp,
        Text,
        Composition, // what an input method shows before it is written
        LetGo        // of everything: the window has lost the focus
    };
    Kind What;
    double Time = 0; // on Clock::RealTime
    long long Finger = 0;
    glm::vec2 Point{0}; // or how far the wheel was turned
    MouseButton Button = MouseButton::Left;
    Key Pressed = Key::None;
    std::string Text = {};
};

/// What fingers, mouse and keys do, the same all through a frame. Whatever began and ended between two frames begins in the first
/// and ends in the second, so that nobody misses it.
class Input {
public:
    /// The oldest first; those that ended in this frame are still listed.
    static std::span<const Touch> Touches();
    /// None when it isn't listed any more.
    static const Touch* FindTouch(int id);

    /// Where the mouse is, or, without one, the oldest finger; else where it was last.
    static glm::vec2 PointerPosition();
    /// A mouse is over the window: elements under it can light up.
    static bool MouseIsOver();
    static glm::vec2 Wheel();

    static bool IsHeld(MouseButton button);
    static bool WentDown(MouseButton button);

    // "Went down" is true in one frame only, however long the key is held. While a text field has the focus, the keys that write or move
    // its caret read as up.
    static bool IsHeld(Key key);
    static bool WentDown(Key key);
    /// "Went down", for the one who answers it: who asks later in this frame hears nothing of it.
    static bool Take(Key key);

    /// All that has come since the last frame, in its order, also what the calls above leave for the next one. For who judges each by its
    /// own time.
    static std::span<const InputEvent> Events();

    // --- For text fields ---
    /// Shows a phone's keyboard and lets input methods write; they put their lists beside the rectangle (in pixels).
    static void BeginTyping(const glm::vec2& lowerLeft, const glm::vec2& size, KeyboardKind kind = KeyboardKind::Text);
    static void EndTyping();
    static bool IsTyping();
    /// All that was typed in this frame, in its order.
    static std::span<const Typed> Typing();
    static const std::string& Composition();

    // --- The frame loop's part ---
    static void Feed(InputEvent event);
    /// After the clocks are read.
    static void BeginFrame();
};

} // namespace engine
