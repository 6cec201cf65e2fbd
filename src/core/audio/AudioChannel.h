/*
 * Names the sound channels; their order gives AudioManager's source indices.
 */
#pragma once

#include "engine/data/Names.h"

namespace QuorBrindlex {

NAMED_ENUM(AudioChannel, Music, UIFX, StageHitFX)

} // namespace QuorBrindlex
