#pragma once

namespace engine {

/// The keys that can be polled. Letters are those that the keyboard's own layout gives.
enum class Key : unsigned char {
    None,
    // clang-format off
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    // The keys up to here, and those of this line, write, move a caret or take back: a focused text field keeps them to itself.
    Space, Backspace, Delete, Left, Right, Up, Down, Home, End, Escape,
    PageUp, PageDown, Enter, Tab,
    LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    // clang-format on
    Count
};

constexpr bool IsWriting(Key key) { return key > Key::None && key <= Key::Escape; }

/// The left button is a finger too, and is listed as one.
enum class MouseButton : unsigned char { Left, Right, Middle, Count };

} // namespace engine
