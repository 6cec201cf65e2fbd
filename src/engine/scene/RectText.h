#pragma once

#include "engine/base/Json.h"
#include "engine/object/Rect.h"

#include <string>

namespace engine {

/// Reads a "rect" of a scene file:
///   "stretch"                                                    fills its parent
///   { "anchor": "top left", "position": [60, -40], "size": [300, 96] }    the pivot follows the anchor, unless "pivot" is given
///   { "anchor": "stretch top", "margins": [40, 0, 40, 0], "size": [0, 96] }   margins: left, top, right, bottom of stretched edges
///   { "anchor": [0, 0, 0.5, 1] }                                 lower left and upper right as fractions
void ReadRect(const Json& text, Rect& rect, const std::string& where);

} // namespace engine
