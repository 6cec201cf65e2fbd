/*
 * Supplies the data reader for a story's name and play conditions.
 */
#include "story/UIStoryBoardConditionTrigger.h"

namespace QuorBrindlex {

DATA_READER(UIStoryBoardConditionTrigger)

} // namespace QuorBrindlex
