#pragma once

#include "engine/data/Names.h"

namespace QuorBrindlex {

/// The languages of the game. Settings keep the numbers; text keys, paths and topics contain the names.
enum class Language { English = 10, Japanese = 22, ChineseSimplified = 40, ChineseTraditional = 41 };
NAMES(Language, English, Japanese, ChineseSimplified, ChineseTraditional)

} // namespace QuorBrindlex
