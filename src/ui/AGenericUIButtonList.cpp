/*
 * Registers the button lists' shared data and the plain text list.
 */
#include "ui/AGenericUIButtonList.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

DATA_READER(AButtonList)
COMPONENT(UITextButtonList)

} // namespace QuorBrindlex
