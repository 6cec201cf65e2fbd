#pragma once

#include "core/catalogue/SongMenuInformation.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "ui/GenericMenu.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <memory>

namespace QuorBrindlex {

/// The title picture. Its button leads to the song packs; who comes for the first time gives a name and plays the tutorial.
class TitleScreen : public GenericMenu {
public:
    /// Takes a chart to the stage.
    static Task<> PlayAsync(std::shared_ptr<SongMenuInformation> song, int chartIndex);

private:
    Task<> Run() override;
    Task<> EnterAsync();
    /// What every song needs. Who refuses it leaves the game.
    static Task<> ConfirmUserNewResourcesAsync();
    static Task<> AskForNameAsync();

    Ref<engine::Button> StartButton_;
    std::shared_ptr<engine::AudioClip> Music_, EnterGameAudioClip_;
    DATA(TitleScreen, StartButton_, Music_, EnterGameAudioClip_)
};

/// Turns its object slowly, so that what stands still looks alive.
class SlowTurn : public Component {
private:
    void Update() override;
    float DegreesPerSecond_ = 2;
    DATA(SlowTurn, DegreesPerSecond_)
};

} // namespace QuorBrindlex
