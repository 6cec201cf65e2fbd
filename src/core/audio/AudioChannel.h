#pragma once

#include "engine/data/Names.h"

namespace QuorBrindlex {

enum class AudioChannel { Music, UIFX, StageHitFX };
NAMES(AudioChannel, Music, UIFX, StageHitFX)

} // namespace QuorBrindlex
