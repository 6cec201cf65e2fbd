#pragma once

#include <functional>

namespace engine {

/// A short vibration; strength and pitch from 0 to 1.
struct Vibration {
    enum class Pattern { Constant, Failure };
    Pattern Kind = Pattern::Constant;
    float Amplitude = 1, Frequency = 1, Seconds = 0;
};

/// Lets the device vibrate. Desktops can't: there, `IsSupported` is false and `Play` does nothing.
class Haptics {
public:
    static bool IsSupported();
    static void Play(const Vibration& vibration);

    /// A phone's own code, or a test that wants to feel what is played.
    static void SetDevice(std::function<void(const Vibration&)> device);
};

} // namespace engine
