/*
 * Defines the trails, note kinds, swipe directions and judgements as enums; the six real trails
 * run from 0 to 5, in step with TrailCount, while None lies far outside that range.
 */
#pragma once

#include "engine/data/Names.h"

namespace QuorBrindlex {

/// The six trails.
enum class NotePosition { LeftTop = 0, LeftCenter = 1, LeftBottom = 2, RightBottom = 3, RightCenter = 4, RightTop = 5, None = 10000 };
NAMES(NotePosition, LeftTop, LeftCenter, LeftBottom, RightBottom, RightCenter, RightTop, None)
constexpr int TrailCount = 6;

enum class NoteType { Short, Swipe, Long, Compound, Catch, Clong };
NAMES(NoteType, Short, Swipe, Long, Compound, Catch, Clong)

enum class SwipeDirection { In, Out };
NAMES(SwipeDirection, In, Out)

/// How a note was hit.
enum class NoteHitType { Perfect, Good, Miss };
NAMES(NoteHitType, Perfect, Good, Miss)

} // namespace QuorBrindlex
