#pragma once

#include "chart/BeatIndicators.h"
#include "chart/IStageComponentResetter.h"
#include "engine/graphics/Renderer.h"
#include "engine/scene/Template.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>

namespace QuorBrindlex {

/// A thin bar that travels down a trail and reaches its hit box on a beat.
class PlayModeBeatIndicatorController : public Component {
public:
    void SetUp(const PlayModeBeatIndicatorInfo& info);
    /// Hides itself once it has passed the hit box.
    void Move();

private:
    static constexpr float DefaultHeight = 0.01f, DefaultWidth = 2.3f, DefaultLength = 0.2f;
    PlayModeBeatIndicatorInfo BeatIndicatorInfo_{};
    Ref<engine::Renderer> Renderer_;
    DATA(PlayModeBeatIndicatorController, Renderer_)
};

/// Shows the beats of the song, if the player likes that.
class StageBeatIndicatorsManager : public Component, public IStageComponentResetter {
public:
    void Reset() override;
    /// After all that moves trails in this frame.
    int Order() const override { return 600; }

private:
    void Created() override;
    void Update() override;

    std::shared_ptr<engine::Template> BeatIndicatorTemplate_;
    std::optional<GenericObjectPool<Ref<PlayModeBeatIndicatorController>>> BeatIndicatorSceneObjectPool_; // none when switched off
    DATA(StageBeatIndicatorsManager, BeatIndicatorTemplate_)
};

} // namespace QuorBrindlex
