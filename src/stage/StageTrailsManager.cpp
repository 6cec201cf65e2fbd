/*
 * Places, scales and colours the six trails and the stage that carries them, for code that reaches
 * them through static members. Created finds the scene objects by child order and name, then
 * applies the start layout; the setters rely on those references. Layout and stage placement are
 * also stored in static fields, which their getters read, so a change has to go through the
 * setters to keep both in step. The first song start works out the note speed and the end points
 * behind the hit boxes.
 */
#include "stage/StageTrailsManager.h"

#include "engine/graphics/Renderer.h"
#include "engine/scene/ComponentClass.h"
#include "stage/ColorPalette.h"
#include "stage/HitBoxesManager.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageTrailsManager)

// What follows moved trails, the colliders of their hit boxes above all, is computed when it is asked for.

/// A chart's editor may have removed the name; the built-in layout is always there.
static TrailPosition StartLayout() {
    const char* name = StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON;
    const auto all = StagePositionLibrary::GetAllTrailPositions();
    const auto found = all.find(name);
    // SetTrailPosition keeps the layout it is given, and later moves of single trails are written
    // into it. The copy keeps the library's own layout from changing.
    return (found == all.end() ? StagePositionLibrary::GetDefaulTrailPositionLibrary().at(name) : found->second).Copy();
}

void StageTrailsManager::Created() {
    Stage = &Object();
    // The first six children must be the trails in NotePosition order, since that value is the
    // index into these arrays. The parts of each trail are found by name.
    for (std::size_t i = 0; i < TrailNum; ++i) {
        Trail[i] = Object().Children()[i].get();
        Generator[i] = Trail[i]->FindByPath("Generator");
        HitBox[i] = Trail[i]->FindByPath("HitBox");
        ShortNoteEndPoint[i] = Trail[i]->FindByPath("ShortNoteEndPoint");
        InnerTrailRenderer[i] = Trail[i]->FindByPath("Trial")->Get<engine::Renderer>();
    }
    TakeStartLayout();
    SetStagePosition(Object().Position());
    SetStageEularAngle(Object().Angles());
    StageDataSource::StartSongEvent.Add(this, &StageTrailsManager::CalculateLengthPerBeat);
}

void StageTrailsManager::Started() {
    for (int i = 0; i < TrailNum; ++i) SetTrailColor(NotePosition(i), ColorPalette::DefaultTrailColor);
}

void StageTrailsManager::CalculateLengthPerBeat() {
    // Only the first song start gets past here; a later change of the advance time is not taken
    // up.
    if (std::exchange(LengthCalculated_, true)) return;
    // With 25 units to travel and 1000 ms of advance, a note moves 0.025 units per ms.
    TrailLengthPerMillieSecond = TrailLength / float(StageDataSource::AdvanceSpawnTimeInMillieSecond);
    for (std::size_t i = 0; i < TrailNum; ++i) ShortNoteEndPoint[i]->SetPosition(HitBox[i]->Position() - glm::vec3(0, 0, TrailLength));
}

void StageTrailsManager::Reset() {
    for (int i = 0; i < TrailNum; ++i) {
        SetTrailColor(NotePosition(i), ColorPalette::DefaultTrailColor);
        SetTrailWidthScale(NotePosition(i), 1);
        SetTrailLengthScale(NotePosition(i), 1);
    }
    TakeStartLayout();
    SetStageEularAngle({0, 0, 0});
    SetStagePosition({0, 0, 0});
}

void StageTrailsManager::TakeStartLayout() {
    if (Trail.front()) SetTrailPosition(StartLayout()); // charts are read without a stage, too
}

void StageTrailsManager::SetTrailPosition(const TrailPosition& layout) {
    CurrentTrailPosition = layout;
    for (int i = 0; i < TrailNum; ++i) {
        const auto& place = layout.GetTrailRectTransformInfo(i);
        Trail[std::size_t(i)]->SetPosition(place.Position);
        Trail[std::size_t(i)]->SetAngles(place.EulerAngle);
    }
}

void StageTrailsManager::SetTrailPosition(NotePosition trail, float value, Vector3Component component) {
    // Starts from the stored vector, so the other two components keep their values; layout and
    // object then receive the same result.
    Vector3 position = GetTrailPosition(trail);
    Vector3Extension::ChangeSingleComponent(position, value, component);
    CurrentTrailPosition.SetTrailRectTransformPositionInfo(int(trail), position);
    Trail.at(std::size_t(trail))->SetPosition(position);
}

void StageTrailsManager::SetTrailAngle(NotePosition trail, float value, Vector3Component component) {
    Vector3 angle = GetTrailAngle(trail);
    Vector3Extension::ChangeSingleComponent(angle, value, component);
    CurrentTrailPosition.SetTrailRectTransformAngleInfo(int(trail), angle);
    Trail.at(std::size_t(trail))->SetAngles(angle);
}

static void SetScaleComponent(SceneObject& object, int component, float value) {
    glm::vec3 scale = object.Scale();
    scale[component] = value;
    object.SetScale(scale);
}

void StageTrailsManager::SetTrailWidthScale(NotePosition trail, float scale) {
    // Width lies on the y axis and length on z, so each can change without the other.
    SetScaleComponent(*Trail.at(std::size_t(trail)), 1, std::max(scale, 0.001f));
}
float StageTrailsManager::GetTrailWidthScale(NotePosition trail) { return Trail.at(std::size_t(trail))->Scale().y; }

void StageTrailsManager::SetTrailLengthScale(NotePosition trail, float scale) {
    // The floor keeps the reciprocal below finite, at most 1000. At a scale of 2 the hit box gets
    // 0.5, and 2 * 0.5 leaves it at its own length.
    scale = std::max(scale, 0.001f);
    SetScaleComponent(*Trail.at(std::size_t(trail)), 2, scale);
    HitBoxesManager::SetHitBoxLengthScale(trail, 1 / scale);
}
float StageTrailsManager::GetTrailLengthScale(NotePosition trail) { return Trail.at(std::size_t(trail))->Scale().z; }

void StageTrailsManager::SetTrailColor(NotePosition trail, const Color& color) { InnerTrailRenderer.at(std::size_t(trail))->Color = color; }
Color StageTrailsManager::GetTrailColor(NotePosition trail) { return InnerTrailRenderer.at(std::size_t(trail))->Color; }

void StageTrailsManager::SetStagePosition(const Vector3& position) {
    StagePosition_ = position;
    Stage->SetPosition(position);
}

void StageTrailsManager::SetStageEularAngle(const Vector3& angle) {
    StageEularAngle_ = angle;
    Stage->SetAngles(angle);
}

} // namespace QuorBrindlex
