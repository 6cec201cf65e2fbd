#pragma once

#include "engine/data/Names.h"

namespace QuorBrindlex {

/// The six trails.
enum class NotePosition { LeftTop = 0, LeftCenter = 1, LeftBottom = 2, RightBottom = 3, RightCenter = 4, RightTop = 5, None = 10000 };
NAMES(NotePosition, LeftTop, LeftCenter, LeftBottom, RightBottom, RightCenter, RightTop, None)
constexpr int TrailCount = 6;

NAMED_ENUM(NoteType, Short, Swipe, Long, Compound, Catch, Clong)

NAMED_ENUM(SwipeDirection, In, Out)

/// How a note was hit.
NAMED_ENUM(NoteHitType, Perfect, Good, Miss)

} // namespace QuorBrindlex
