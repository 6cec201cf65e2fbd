#pragma once

#include <glm/mat4x3.hpp>

namespace engine {

/// Four numbers that the processor computes at once: for what each frame does for everything that moves.
using Floats = float __attribute__((ext_vector_type(4)));
using Integers = int __attribute__((ext_vector_type(4)));

/// A column of a matrix; the last number is 0.
inline Floats ColumnOf(const glm::mat4x3& matrix, int column) { return {matrix[column].x, matrix[column].y, matrix[column].z, 0}; }
inline glm::mat4x3 MatrixOf(const Floats& x, const Floats& y, const Floats& z, const Floats& place) {
    return {x.x, x.y, x.z, y.x, y.y, y.z, z.x, z.y, z.z, place.x, place.y, place.z};
}

} // namespace engine
