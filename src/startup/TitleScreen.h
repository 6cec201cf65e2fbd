#pragma once

#include "core/catalogue/SongMenuInformation.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "ui/GenericMenu.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <memory>

namespace QuorBrindlex {

/// The title picture. Its button plays the first pack: one chart after the other, from easy to hard, then the next song.
class TitleScreen : public GenericMenu {
public:
    /// Takes a chart to the stage.
    static Task<> PlayAsync(std::shared_ptr<SongMenuInformation> song, int chartIndex);

private:
    Task<> Run() override;
    Task<> StartSongAsync();

    Ref<engine::Button> StartButton_;
    std::shared_ptr<engine::AudioClip> Music_;
    DATA(TitleScreen, StartButton_, Music_)
    static inline int Next_ = 0; // in the order in which they are played
};

/// Turns its object slowly, so that what stands still looks alive.
class SlowTurn : public Component {
private:
    void Update() override;
    float DegreesPerSecond_ = 2;
    DATA(SlowTurn, DegreesPerSecond_)
};

} // namespace QuorBrindlex
