/*
 * Keeps one replaceable function that carries out vibrations; Play tests it first, since calling
 * an empty std::function would throw.
 */
#include "engine/platform/Haptics.h"

namespace engine {

namespace {
std::function<void(const Vibration&)>& Vibrate() {
    static std::function<void(const Vibration&)> device;
    return device;
}
} // namespace

bool Haptics::IsSupported() { return bool(Vibrate()); }

void Haptics::Play(const Vibration& vibration) {
    if (Vibrate()) Vibrate()(vibration);
}

void Haptics::SetDevice(std::function<void(const Vibration&)> device) { Vibrate() = std::move(device); }

} // namespace engine
