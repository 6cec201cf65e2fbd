/*
 * Places the data readers of two story types whose methods are inline.
 */
#include "core/catalogue/UIStoryBoardConditionTrigger.h"

namespace QuorBrindlex {

DATA_READER(UIStoryBoardConditionTrigger)
DATA_READER(UIStoryBoardPlaybackContainer)

} // namespace QuorBrindlex
