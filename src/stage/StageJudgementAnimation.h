#pragma once

#include "chart/NoteTypes.h"
#include "engine/scene/Template.h"
#include "engine/task/Routine.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>

namespace QuorBrindlex {

/// Names a judgement: it slides in, waits a second and slides out.
class StageNewJudgementAnimation : public Component {
public:
    static constexpr float AnimationDurationInSeconds = 0.167f, HideDurationInSeconds = 0.2505f;

    /// Before each use.
    void SetUp();
    void PlayAnimation(NoteHitType hitType, int count);
    void ProgressAnimation(float progress);
    void HideAnimation(bool hideImmediately);

private:
    void Hide();
    void Show(float shown, const glm::vec2& from, const glm::vec2& to, float place);

    Ref<engine::Label> JudgementText_;
    Ref<engine::Image> JudgementBackgroundImage_;
    DATA(StageNewJudgementAnimation, JudgementText_, JudgementBackgroundImage_)

    glm::vec2 Start_{0}, End_{0}, Hidden_{0}; // of the text
    bool Initialized_ = false, IsPlayingHideAnimation_ = false;
    engine::Routine Animation_;
};

/// Keeps such texts ready. Splashes tell the judgements, so it shows none while somebody plays.
class StageTextDisplayJudgementAnimationController : public Component {
public:
    void PlayAnimation(NoteHitType, int) {}

private:
    void Started() override;

    Ref<SceneObject> ContentTransform_;
    std::shared_ptr<engine::Template> JudgementAnimationTemplate_;
    DATA(StageTextDisplayJudgementAnimationController, ContentTransform_, JudgementAnimationTemplate_)
    std::optional<GenericObjectPool<Ref<StageNewJudgementAnimation>>> AnimationPool_;
};

} // namespace QuorBrindlex
