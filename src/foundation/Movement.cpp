/*
 * Each update adds the velocity times the frame's seconds: {0, 3, 0} over 0.02 s adds 0.06 to y.
 */
#include "foundation/Movement.h"

#include "engine/object/SceneObject.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(Movement)

void Movement::Update() { Object().SetWorldPosition(Object().WorldPosition() + movementVector_ * engine::Clock::DeltaSeconds()); }

} // namespace QuorBrindlex
