/*
 * Sets one axis of a vector in place, or writes its three numbers as text with single spaces
 * between them.
 */
#pragma once

#include "foundation/FloatExtensions.h"

#include <glm/vec3.hpp>
#include <string>

namespace QuorBrindlex {

using Vector3 = glm::vec3;

class Vector3Extension {
public:
    enum class Vector3Component { X, Y, Z };

    /// Changes the caller's vector; another component leaves it as it is.
    static void ChangeSingleComponent(Vector3& vector3, float newComponent, Vector3Component componentType) {
        // The enum's values serve as indices, so X, Y and Z must stay 0, 1 and 2; a value cast
        // from outside is dropped.
        if (int(componentType) >= 0 && int(componentType) < 3) vector3[int(componentType)] = newComponent;
    }
    /// "1.5 -2 0"
    static std::string ToChartFormatString(const Vector3& v) {
        return FloatExtensions::ToInvariantString(v.x) + " " + FloatExtensions::ToInvariantString(v.y) + " " +
               FloatExtensions::ToInvariantString(v.z);
    }
};

} // namespace QuorBrindlex
