#pragma once

#include "core/catalogue/SongMenuInformation.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "ui/GenericMenu.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <memory>

namespace QuorBrindlex {

/// The title picture. Its button leads to the song packs, and the first time into the tutorial.
class TitleScreen : public GenericMenu {
public:
    /// Takes a chart to the stage.
    static Task<> PlayAsync(std::shared_ptr<SongMenuInformation> song, int chartIndex);

private:
    Task<> Run() override;
    Task<> EnterAsync();

    Ref<engine::Button> StartButton_;
    std::shared_ptr<engine::AudioClip> Music_;
    DATA(TitleScreen, StartButton_, Music_)
};

/// Turns its object slowly, so that what stands still looks alive.
class SlowTurn : public Component {
private:
    void Update() override;
    float DegreesPerSecond_ = 2;
    DATA(SlowTurn, DegreesPerSecond_)
};

} // namespace QuorBrindlex
