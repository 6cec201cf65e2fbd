#pragma once

#include "chart/IStageComponentResetter.h"
#include "chart/TrailPosition.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

#include <array>

namespace engine {
class Renderer;
}

namespace QuorBrindlex {

/// The six trails and the stage that carries them. One stage at a time, so everything is reached through static members.
class StageTrailsManager : public Component, public IStageComponentResetter {
public:
    using Vector3Component = Vector3Extension::Vector3Component;
    static constexpr int TrailNum = 6;
    /// What a note travels from its generator to its hit box.
    static constexpr float TrailLength = 25;

    /// The layout itself, not a copy: moving a single trail moves it in there too.
    static void SetTrailPosition(const TrailPosition& layout);
    static void SetTrailPosition(NotePosition trail, float value, Vector3Component component);
    static void SetTrailAngle(NotePosition trail, float value, Vector3Component component);
    static Vector3 GetTrailPosition(NotePosition trail) { return CurrentTrailPosition.GetTrailRectTransformInfo(int(trail)).Position; }
    static Vector3 GetTrailAngle(NotePosition trail) { return CurrentTrailPosition.GetTrailRectTransformInfo(int(trail)).EulerAngle; }
    static std::string GetCurrentTrailPositionDefinitionString() { return CurrentTrailPosition.ToChartFormat(); }

    static void SetTrailWidthScale(NotePosition trail, float scale);
    static float GetTrailWidthScale(NotePosition trail);
    /// The hit box keeps its own length on a stretched trail.
    static void SetTrailLengthScale(NotePosition trail, float scale);
    static float GetTrailLengthScale(NotePosition trail);
    static void SetTrailColor(NotePosition trail, const Color& color);
    static Color GetTrailColor(NotePosition trail);

    static void SetStagePosition(const Vector3& position);
    static const Vector3& GetStagePosition() { return StagePosition_; }
    static void SetStageEularAngle(const Vector3& angle);
    static const Vector3& GetStageEularAngle() { return StageEularAngle_; }
    static float StageXPosition() { return StagePosition_.x; }
    static float StageYPosition() { return StagePosition_.y; }
    static float StageZPosition() { return StagePosition_.z; }
    static void SetStageXPosition(float value) { SetStagePosition({value, StagePosition_.y, StagePosition_.z}); }
    static void SetStageYPosition(float value) { SetStagePosition({StagePosition_.x, value, StagePosition_.z}); }
    static void SetStageZPosition(float value) { SetStagePosition({StagePosition_.x, StagePosition_.y, value}); }
    static float StageXEularAngle() { return StageEularAngle_.x; }
    static float StageYEularAngle() { return StageEularAngle_.y; }
    static float StageZEularAngle() { return StageEularAngle_.z; }
    static void SetStageXEularAngle(float value) { SetStageEularAngle({value, StageEularAngle_.y, StageEularAngle_.z}); }
    static void SetStageYEularAngle(float value) { SetStageEularAngle({StageEularAngle_.x, value, StageEularAngle_.z}); }
    static void SetStageZEularAngle(float value) { SetStageEularAngle({StageEularAngle_.x, StageEularAngle_.y, value}); }

    /// The layout that a play begins with: the built-in one, or what the present chart calls so.
    static void TakeStartLayout();
    void Reset() override;

    // The places on each trail, by `NotePosition`.
    using PerTrail = std::array<Ref<SceneObject>, TrailNum>;
    static inline Ref<SceneObject> Stage;
    static inline PerTrail Trail, Generator, HitBox, ShortNoteEndPoint;
    static inline std::array<Ref<engine::Renderer>, TrailNum> InnerTrailRenderer;
    static inline TrailPosition CurrentTrailPosition;
    static inline float TrailLengthPerMillieSecond = 0;

private:
    void Created() override;
    void Started() override;
    void CalculateLengthPerBeat();

    static inline Vector3 StagePosition_{0}, StageEularAngle_{0};
    bool LengthCalculated_ = false;
    DATA(StageTrailsManager)
};

} // namespace QuorBrindlex
