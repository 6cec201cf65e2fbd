/*
 * Turns a touch into a set of trail bits by casting a ray from the camera at the box colliders,
 * and measures directions on the screen in degrees. Everything goes through the static MainCam, so
 * the component must have been created before the first call.
 */
#include "stage/MobileInputPositionCalculator.h"

#include "chart/NoteParser.h"
#include "engine/graphics/BoxCollider.h"
#include "engine/scene/ComponentClass.h"
#include "stage/StageTrailsManager.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(MobileInputPositionCalculator)

void MobileInputPositionCalculator::Created() { MainCam = Object().Get<engine::Camera>(); }

unsigned MobileInputPositionCalculator::MobileInputToPosititions(const glm::vec2& touchPosition) {
    const glm::vec2 place = MainCam->ToViewport(touchPosition);
    if (place.x < 0 || place.x > 1 || place.y < 0 || place.y > 1) return 0;
    const engine::Ray ray = MainCam->ToRay(touchPosition);
    unsigned trails = 0;
    // The loop does not stop at the first collider met, so a touch where two boxes overlap sets
    // both bits.
    for (const engine::BoxCollider* collider : engine::BoxCollider::All()) {
        if (!collider->IsMetBy(ray)) continue;
        const std::string& name = collider->Object().Name;
        // The object's name decides the trail; position 2 sets bit value 4.
        if (NoteParser::IsTrailString(name)) trails |= 1u << unsigned(NoteParser::ParseChartFormatToNotePosition(name));
        else engine::Log::Info("Hit unknown: {}", name);
    }
    return trails;
}

float MobileInputPositionCalculator::Angle(const glm::vec2& direction) {
    const float degrees = glm::degrees(std::atan2(direction.y, direction.x));
    // atan2 gives -180 to 180, so straight down, -90, becomes 270.
    return degrees < 0 ? degrees + 360 : degrees;
}

float MobileInputPositionCalculator::TrailAngle(int index) {
    const auto at = [&](const auto& places) { return MainCam->ToScreen(places[std::size_t(index)]->WorldPosition()); };
    return Angle(at(StageTrailsManager::HitBox) - at(StageTrailsManager::Generator));
}

} // namespace QuorBrindlex
