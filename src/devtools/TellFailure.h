#pragma once

#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Does what a developer asked for. If it fails, they read the reason: only they can mend it.
Task<> TellFailureAsync(Task<> action);

} // namespace QuorBrindlex
