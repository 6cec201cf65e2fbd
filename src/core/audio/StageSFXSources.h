#pragma once

#include "core/settings/PlayerSettingManager.h"
#include "engine/audio/AudioClip.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

#include <array>
#include <limits>
#include <memory>
#include <utility>

namespace QuorBrindlex {

/// The hit sounds that the player can choose from, each with a second one for a Good.
class StageSFXSources : public Component {
public:
    enum class SoundEffectType { Chime, Chime1, Clap, DrumStick, HiHat, Kick, Snap, Snare, None = std::numeric_limits<int>::max() };
    static constexpr int SoundEffectCount = 9;

    Task<> Load();
    /// The normal clip and the one for a Good; none where the resource is missing.
    std::pair<std::shared_ptr<engine::AudioClip>, std::shared_ptr<engine::AudioClip>> GetSFX(SoundEffectType type) const;

    static SoundEffectType GetDefaultSoundEffectType(PlayerSettingOption option);
    // The order of the selector; it goes round.
    static int SoundEffectToIndex(SoundEffectType type);
    static SoundEffectType IndexToSoundEffect(int index);
    static int NextSoundEffectIndex(int index);
    static int PreviousSoundEffectIndex(int index);

private:
    struct Sounds {
        std::shared_ptr<engine::AudioClip> Normal, Bad;
    };
    std::array<Sounds, SoundEffectCount> Sounds_;
    DATA(StageSFXSources)
};
NAMES(StageSFXSources::SoundEffectType, Chime, Chime1, Clap, DrumStick, HiHat, Kick, Snap, Snare, None)

/// Which hit sound each kind of note has, by the player's settings.
class StageSFXLibrary : public Component {
public:
    /// Reads the note-sound settings again.
    void LoadPlayerSetting();
    const std::shared_ptr<engine::AudioClip>& GetNoteHitSFXAudioClip(NoteHitType noteHitType, NoteType noteType) const;

private:
    Task<> Run() override;
    Ref<StageSFXSources> Source_;
    std::array<std::array<std::shared_ptr<engine::AudioClip>, 3>, 6> StageHitSFXLibrary_; // by note type, then judgement
    DATA(StageSFXLibrary, Source_)
};

} // namespace QuorBrindlex
