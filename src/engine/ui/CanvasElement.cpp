#include "engine/ui/CanvasElement.h"

namespace engine {

void CanvasElement::ActiveChanged(bool /*active*/) {}

} // namespace engine
