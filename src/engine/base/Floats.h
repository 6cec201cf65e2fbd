#pragma once

#include <bit>
#include <glm/vec4.hpp>

namespace engine {

/// Four numbers that the processor computes at once: for what each frame does for everything that moves.
using Floats = float __attribute__((ext_vector_type(4)));
using Integers = int __attribute__((ext_vector_type(4)));

inline Floats ToFloats(const glm::vec4& vector) { return std::bit_cast<Floats>(vector); }
inline glm::vec4 ToVector(const Floats& floats) { return std::bit_cast<glm::vec4>(floats); }

} // namespace engine
