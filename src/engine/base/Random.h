#pragma once

#include <cstddef>
#include <span>
#include <string>

namespace engine {

/// The game's dice: one generator for all, which tests seed. Nothing secret may come from it.
class Random {
public:
    static void Seed(unsigned seed);
    /// From `low` up to, not including, `high`; equal ends give that number.
    static int Range(int low, int high);
    /// From 0 up to 1.
    static float Value();
    static float Range(float low, float high) { return low + (high - low) * Value(); }
};

/// A text that no other item has: 32 hexadecimal digits.
std::string NewUuid();

/// Bytes that nobody can guess, from the platform's secure source.
void FillWithSecureBytes(std::span<unsigned char> bytes);

} // namespace engine
