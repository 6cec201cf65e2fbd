/*
 * Makes `Mask` a component; the class adds only its role.
 */
#include "engine/ui/Mask.h"

#include "engine/scene/ComponentClass.h"

namespace engine {

COMPONENT(Mask)

} // namespace engine
