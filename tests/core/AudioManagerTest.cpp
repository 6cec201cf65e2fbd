/*
 * Drives the audio service through timed fades, a menu's borrowing of the music channel, loading
 * with an absent clip and the choice of note sounds. The fixture makes the service and loads its
 * channel volumes, which the fades then work from. Coroutines begun with engine::Start are not
 * waited for, so Pass has to let time go by before their results are looked at.
 */
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/audio/StageSFXSources.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/content/LoadAsync.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Template.h"

using namespace QuorBrindlex;
using engine::Task;

namespace {

/// The three channels as the game has them.
class AudioManagerTest : public GameTest {
protected:
    static constexpr auto Music = AudioChannel::Music;

    AudioManagerTest() {
        Frame();
        Audio.LoadAllChannelVolume();
    }
    static AudioManager::Clip Clip(std::size_t samples) { return engine::AudioClip::FromSamples(std::vector<std::int16_t>(samples, 1000)); }
    // Made by the member initializer, so the service already exists when the constructor's body
    // runs a frame and then loads the volumes.
    AudioManager& Audio = *engine::Assets::Load<engine::Template>("services/Audio")->Instantiate<AudioManager>();
};

} // namespace

TEST_F(AudioManagerTest, FadesEndAtTheSettingAndACancelledOneStaysWhereItIs) {
    engine::Start(Audio.FadeInChannelAsync(Music, 1));
    Pass(500ms);
    // The setting is 0.5, so half of a one-second fade gives 0.25; the tolerance allows for frames
    // that don't land exactly on the half second.
    EXPECT_NEAR(Audio.GetChannelVolume(Music), 0.25f, 0.02f);
    Pass(1s);
    EXPECT_EQ(Audio.GetChannelVolume(Music), 0.5f);

    std::stop_source stop;
    const auto wentOn = std::make_shared<bool>();
    // The closure is taken by value, so the token and the flag live in the coroutine's frame; with
    // an ordinary lambda the captures would be gone with the temporary at the end of this
    // statement.
    engine::Start([token = stop.get_token(), after = wentOn](this auto) -> Task<> {
        co_await AudioManager::Instance->FadeOutChannelAsync(Music, 1, token);
        *after = true;
    }());
    Pass(500ms);
    stop.request_stop();
    Pass(1s);
    EXPECT_NEAR(Audio.GetChannelVolume(Music), 0.25f, 0.02f);
    // Cancelling doesn't hand control back to the awaiting coroutine: the line after co_await is
    // not reached.
    EXPECT_FALSE(*wentOn);
    EXPECT_EQ(Audio.GetChannelVolumeForSetting(Music), 0.5f);
}

TEST_F(AudioManagerTest, AMenuGivesTheMusicBackThatItFoundFirst) {
    const auto song = Clip(960000), ofTheMenu = Clip(960000);
    Audio.SetChannelAudioClip(Music, song);
    Audio.SetChannelLoop(Music, false);
    Audio.PlayChannel(Music);
    const auto cache = CacheOriginalAudioPlayer::GetPlayer();
    const auto wait = [&](Task<> task) {
        PassUntil("the fade", [&] { return task.IsDone(); });
        task.Take();
    };
    wait(cache->FadeOutOriginalAudioAsync(0.2f, Music));
    EXPECT_FALSE(Audio.ChannelIsPlaying(Music));
    EXPECT_EQ(Audio.GetChannelVolume(Music), 0.5f);
    Audio.SetChannelAudioClip(Music, ofTheMenu);
    Audio.SetChannelLoop(Music, true);
    Audio.PlayChannel(Music);
    // The cache still holds the song here. If this second fade-out replaced it with ofTheMenu, the
    // fade-in would bring back the wrong clip.
    wait(cache->FadeOutOriginalAudioAsync(0.2f, Music));
    wait(cache->FadeInOriginalAudioAsync(0.2f, Music));
    EXPECT_EQ(Audio.GetChannelAudioClip(Music), song);
    EXPECT_TRUE(Audio.ChannelIsPlaying(Music));
    EXPECT_FALSE(Audio.GetChanneLoop(Music));
    wait(cache->FadeInOriginalAudioAsync(0.2f, Music)); // nothing is kept any more
}

TEST_F(AudioManagerTest, ASoundThatIsMissingLeavesTheOthers) {
    ExpectError("SoundEffects/Nowhere");
    const auto clips = std::make_shared<std::vector<AudioManager::Clip>>();
    engine::Start([clips](this auto) -> Task<> {
        *clips = co_await engine::LoadThoseThereAsync<engine::AudioClip>({"SoundEffects/Nowhere", "SoundEffects/StageSFX/Clap"});
    }());
    Pass(100ms);
    ASSERT_EQ(clips->size(), 2u);
    // The result keeps a place for each requested path, with an empty clip where loading failed.
    EXPECT_FALSE(clips->front());
    EXPECT_TRUE(clips->back());
}

TEST_F(AudioManagerTest, EachKindOfNoteHasTheSoundsThatThePlayerChose) {
    using Type = StageSFXSources::SoundEffectType;
    Pass(100ms);
    const auto library = engine::ObjectLoop::FindAll<StageSFXLibrary>().front();
    const auto sources = engine::ObjectLoop::FindAll<StageSFXSources>().front();
    const auto sound = [&](NoteType note, NoteHitType hit) { return library->GetNoteHitSFXAudioClip(hit, note); };
    EXPECT_EQ(sound(NoteType::Short, NoteHitType::Perfect), sources->GetSFX(Type::Chime1).first);
    EXPECT_EQ(sound(NoteType::Catch, NoteHitType::Good), sources->GetSFX(Type::DrumStick).second);
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::SwipeNoteSFX, Type::None);
    // A changed setting has no effect by itself: the swipe sound stays Chime until
    // LoadStageSFXPlayerSetting runs.
    EXPECT_EQ(sound(NoteType::Swipe, NoteHitType::Perfect), sources->GetSFX(Type::Chime).first);
    Audio.LoadStageSFXPlayerSetting();
    EXPECT_EQ(sound(NoteType::Swipe, NoteHitType::Perfect), sources->GetSFX(Type::None).first);
    for (int index = 0; index < StageSFXSources::SoundEffectCount; ++index) {
        const auto [normal, bad] = sources->GetSFX(StageSFXSources::IndexToSoundEffect(index));
        EXPECT_TRUE(normal && bad && normal != bad) << index;
        EXPECT_EQ(StageSFXSources::PreviousSoundEffectIndex(StageSFXSources::NextSoundEffectIndex(index)), index);
    }
}
