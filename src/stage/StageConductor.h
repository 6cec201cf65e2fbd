#pragma once

#include "chart/IStageComponentResetter.h"
#include "engine/scene/Template.h"
#include "engine/task/Routine.h"
#include "foundation/GenericObjectPool.h"
#include "stage/NoteControllers.h"

#include <array>
#include <map>
#include <memory>
#include <vector>

namespace QuorBrindlex {

/// Brings the chart's notes onto their trails and moves them.
class StageConductor : public Component, public IStageComponentResetter {
public:
    using Controllers = std::vector<Ref<APlayModeBaseNoteController>>;
    /// For each trail what is on it, the earliest hit time first.
    static inline std::array<Controllers, TrailCount> ActivatedNoteControllers;
    /// The one that a touch on the trail is for: all before it are judged, although they may still be seen.
    static Ref<APlayModeBaseNoteController> FirstWaiting(std::size_t trail);
    static void RemoveNoteFromActiveList(const APlayModeBaseNoteController& note);
    /// Before touches are judged: after a long frame one of them may be for a note that nobody has seen yet.
    static void GenerateNotes();

    void Reset() override;

    /// After the player, who judges the ends of notes before they are moved past them.
    int Order() const override { return -10; }

private:
    void Started() override;
    void Update() override;
    void Destroyed() override;
    static void SpawnNote(const std::shared_ptr<APlayModeNoteBaseInfo>& noteInfo);
    static void MoveActivatedNotes();
    void RecolourNotes(NoteType changed);
    DATA(StageConductor)
};

/// The notes' controllers, made in advance and used again and again.
class StageNoteControllerProvider : public SinglotenComponent<StageNoteControllerProvider> {
public:
    Ref<APlayModeBaseNoteController> GetNoteController(NoteType notetype);
    void ForceAddBackControllers();

private:
    using Pool = GenericObjectPool<Ref<APlayModeBaseNoteController>>;
    void Awake() override;

    std::shared_ptr<engine::Template> ShortNoteSceneObject_, SwipeNoteSceneObject_, LongNoteSceneObject_, ComboNoteSceneObject_,
        CatchNoteSceneObject_, CLongNoteSceneObject_;
    std::vector<Pool> Pools_; // by note type
    DATA(StageNoteControllerProvider, ShortNoteSceneObject_, SwipeNoteSceneObject_, LongNoteSceneObject_, ComboNoteSceneObject_,
         CatchNoteSceneObject_, CLongNoteSceneObject_)
};

/// What stays of a note for a moment where it was hit badly.
class ShortNoteAfterImageAnimation : public Component {
public:
    void StartAnimation(NotePosition notePosition, const glm::vec3& localPosition, const glm::vec3& localAngles);

private:
    static constexpr float AnimationDuration = 0.3f, Height = 0.001f, ImageWidth = 1.7f, ImageLength = 0.7f;
    void Created() override;
    Ref<engine::Renderer> Image_;
    engine::Routine FadeAnimation_;
    DATA(ShortNoteAfterImageAnimation, Image_)
};

class ShortNoteAfterImageProvider : public SinglotenComponent<ShortNoteAfterImageProvider> {
public:
    void DeployNewAfterImage(NotePosition notePosition, const glm::vec3& localPosition, const glm::vec3& localAngles);
    void AddBackUsedAfterImage();

private:
    static constexpr int DefaultSize = 10;
    void Awake() override;

    std::shared_ptr<engine::Template> AfterImage_;
    std::optional<GenericObjectPool<Ref<ShortNoteAfterImageAnimation>>> AfterImages_; // none when the player doesn't want them
    DATA(ShortNoteAfterImageProvider, AfterImage_)
};

} // namespace QuorBrindlex
