/*
 * Compares a long clip, which is decoded in pieces while it plays, with the same sound decoded
 * whole. The suite loads both once and shares them. One test plays them through the global Mixer
 * with the same script and expects equal output, one reads parts from scattered places, and one
 * drives a VoiceMixer by hand, where mixing, asking with Need and decoding with Read are separate
 * steps, so that decoding can come too late.
 */
#include "engine/audio/AudioClock.h"
#include "engine/audio/AudioSource.h"
#include "engine/audio/Mixer.h"
#include "engine/audio/SoundFile.h"
#include "engine/content/ContentStore.h"
#include "engine/object/ObjectLoop.h"

#include <cmath>
#include <gtest/gtest.h>

using namespace engine;

namespace {

constexpr int FrameSamples = 800; // 60 frames a second

/// The same music twice: decoded while it plays, and whole in memory.
class LongClipTest : public testing::Test {
protected:
    static void SetUpTestSuite() {
        constexpr auto path = "Music/EndScreen";
        Long = Assets::Load<AudioClip>(path);
        Whole = AudioClip::FromSamples(ReadSound(ContentStore::Read(path, AudioClip::Extensions)).Samples);
        // If the clip were short, both sides might take the same path and the comparisons would
        // prove little.
        ASSERT_TRUE(Long->Pieces().IsLong());
        ASSERT_EQ(Long->Frames(), Whole->Frames());
    }
    // Static members would otherwise keep the clips until the program ends.
    static void TearDownTestSuite() { Long = Whole = nullptr; }

    static inline std::shared_ptr<AudioClip> Long, Whole;
};

/// What sounds while somebody listens to it in all ways there are.
std::vector<float> Listen(const std::shared_ptr<AudioClip>& clip) {
    std::vector<float> heard;
    // One frame: what was asked is committed, 800 frames are pulled as 1600 floats, and the next
    // frame begins.
    const auto pass = [&](int frames) {
        for (; frames > 0; --frames) {
            Mixer::Commit();
            for (const float sample : Mixer::Pull(FrameSamples)) heard.push_back(sample);
            Mixer::BeginFrame(0);
        }
    };
    const auto one = SceneObject::Create("One")->Add<AudioSource>(), other = SceneObject::Create("Other")->Add<AudioSource>();
    // Turns a distance in samples into a time of the clock; -500'000 lies about 10.4 seconds in
    // the past.
    const auto in = [](int samples) { return AudioClock::Time() + double(samples) / AudioClip::Rate; };
    one->SetClip(clip);
    other->SetClip(clip);
    one->PlayAt(in(4321));
    pass(60);
    one->SetPosition(17.3);      // a jump while it plays
    other->PlayAt(in(-500'000)); // as if it had been in time
    pass(60);
    one->Pause();
    other->SetSpeed(1.7f);
    pass(30);
    one->Play();
    other->SetSpeed(0.6f);
    pass(30);
    Mixer::SetPaused(true);
    pass(5);
    Mixer::SetPaused(false);
    pass(30);
    one->Stop();
    one->SetPosition(clip->LengthSeconds() - 0.2); // round the end, and to it
    one->SetLoops(true);
    one->Play();
    other->SetPosition(clip->LengthSeconds() - 0.2);
    other->PlayOnce(clip);
    pass(60);
    one->SetLoops(false);
    one->SetPosition(clip->LengthSeconds() + 1); // beyond it
    pass(2);
    // Removes the sources, so that the second run does not hear the first.
    ObjectLoop::ReplaceScene({}, [] {});
    pass(2);
    return heard;
}

} // namespace

TEST_F(LongClipTest, SoundsLikeOneThatIsWholeInMemory) {
    Mixer::BeginFrame(0);
    const std::vector<float> expected = Listen(Whole), heard = Listen(Long);
    ASSERT_EQ(heard.size(), expected.size());
    for (std::size_t i = 0; i < heard.size(); ++i) ASSERT_EQ(heard[i], expected[i]) << "frame " << i / 2;
    // Two silent runs would be equal too, so more than half of the samples must be audible.
    EXPECT_GT(std::ranges::count_if(heard, [](float sample) { return std::abs(sample) > 0.01f; }), std::ssize(heard) / 2);
}

TEST_F(LongClipTest, IsReadFromAnyPlaceBitForBit) {
    const auto expected = Whole->Samples();
    EXPECT_EQ(Long->Samples(), expected);
    std::string bytes = ContentStore::Read(Long->Path(), AudioClip::Extensions);
    const auto sound = LongSound::Open(bytes, AudioClip::Rate, 10);
    // Begins at 1, 2, 4, 7, 12, 21 and so on: close together at first, then far apart. Where a
    // part reaches beyond the end, zeros are expected.
    for (std::int64_t begin = 1; begin < Long->Frames(); begin = begin * 5 / 3 + 1) {
        std::vector<std::int16_t> part(3000);
        sound->Read(begin, part);
        for (std::size_t i = 0; i < part.size(); ++i) {
            const std::size_t at = std::size_t(begin) * 2 + i;
            ASSERT_EQ(part[i], at < expected.size() ? expected[at] : 0) << "frame " << at / 2 << " from " << begin;
        }
    }
}

TEST_F(LongClipTest, GoesOnWhereTheClockIsWhenItWasDecodedTooLate) {
    const auto clip = Assets::FromBytes<AudioClip>("late", ContentStore::Read(Long->Path(), AudioClip::Extensions));
    const auto expected = Whole->Samples();
    VoiceMixer mixer;
    const ClipMotion motion;
    mixer.Push({.Clip = &clip->Pieces(), .Motion = motion, .Gain = 1});
    mixer.Publish();
    constexpr std::int64_t second = VoiceMixer::Rate;
    std::vector<float> heard(second * 2);
    // Looks at the last 48000 floats, which are half a second of stereo.
    const auto isSilent = [&] { return std::ranges::all_of(heard.end() - second, heard.end(), [](float sample) { return sample == 0; }); };
    mixer.Mix(heard.data(), second);
    EXPECT_TRUE(isSilent()); // nobody has read on

    for (int round = 1; round < 100; ++round) {
        EXPECT_EQ(clip->Pieces().Need(motion, second, second, round), round > 1);
        clip->Pieces().Read(mixer);
    }
    mixer.Mix(heard.data(), second);
    EXPECT_FALSE(isSilent());
    // Past the fade-in, the samples are those of the clip's second second, although the end of its
    // first was never heard.
    for (std::size_t i = VoiceMixer::RampFrames * 2; i < heard.size(); ++i)
        ASSERT_EQ(heard[i], float(expected[std::size_t(second) * 2 + i]) / 32768) << i;

    EXPECT_FALSE(clip->Pieces().At(0).Samples); // what nobody hears any more is let go
}
