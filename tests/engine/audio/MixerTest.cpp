/*
 * Plays numbered or shaped clips through the global Mixer and checks at which sample they sound,
 * and checks DeviceClock with a simulated device. In the fixture a frame is Commit, then Pull,
 * then BeginFrame; the clock moves on by what was pulled, so a time of the clock minus First_ is
 * an index into Heard_ as long as nothing was paused. DeviceClock gets the times at which a device
 * asks for blocks and must answer with a position that never goes back.
 */
#include "engine/audio/Mixer.h"
#include "engine/audio/AudioClock.h"
#include "engine/audio/AudioSource.h"
#include "engine/audio/DeviceClock.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "tests/Allocations.h"

#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>
#include <limits>
#include <numbers>
#include <random>

using namespace engine;

namespace {

constexpr int FrameSamples = 800; // 60 frames a second

/// Keeps all that is heard. The clips number their own frames, so that each sample tells which one sounds.
class MixerTest : public testing::Test {
protected:
    MixerTest() {
        Mixer::BeginFrame(0);
        // First_ is the clock's sample that the first entry of Heard_ belongs to.
        First_ = Now();
    }
    // The Mixer outlives each test, so the scene is emptied, the pause lifted, and two frames are
    // pulled for what still sounds to end.
    ~MixerTest() override {
        ObjectLoop::ReplaceScene({}, [] {});
        Mixer::SetPaused(false);
        Frames(2);
    }

    // Frame i holds i + 1 in both channels, since 0 must stay silence. The numbers start over
    // after 30'000 frames to fit 16 bits.
    static std::shared_ptr<AudioClip> Numbered(int frames) {
        std::vector<std::int16_t> samples;
        for (int i = 0; i < frames; ++i) samples.insert(samples.end(), 2, std::int16_t(i % 30'000 + 1));
        return AudioClip::FromSamples(std::move(samples));
    }
    static std::int64_t Now() { return std::llround(AudioClock::Time() * AudioClip::Rate); }
    void Frames(int count = 1) {
        for (int i = 0; i < count; ++i) {
            Mixer::Commit();
            const auto pulled = Mixer::Pull(FrameSamples);
            // Keeps the left channel alone. Tests that fill Heard_ themselves store both channels
            // and double their indices.
            for (std::size_t at = 0; at < pulled.size(); at += 2) Heard_.push_back(pulled[at]);
            Mixer::BeginFrame(0);
        }
    }
    /// Which frame of a clip sounded at that sample of the audio clock, if there was no pause before; -1 is silence.
    int HeardAt(std::int64_t clock) const { return int(std::lround(Heard_.at(std::size_t(clock - First_)) * 32768)) - 1; }
    // The clock must not lie before First_, and as with HeardAt no pause may have come before it.
    bool IsSilentFrom(std::int64_t clock) const {
        return std::all_of(Heard_.begin() + (clock - First_), Heard_.end(), [](float sample) { return sample == 0; });
    }

    std::vector<float> Heard_;
    std::int64_t First_ = 0;
    const Ref<AudioSource> Source = SceneObject::Create("Source")->Add<AudioSource>();
    static constexpr int Ramp = VoiceMixer::RampFrames;
};

} // namespace

TEST_F(MixerTest, AClipBeginsAtTheExactSampleOfTheAudioClock) {
    Source->SetClip(Numbered(20'000));
    // Three frames are 2400 samples, still short of 4321; after eight frames, 6400 samples, the
    // clip is 2079 frames in.
    const std::int64_t begin = Now() + 4321;
    Source->PlayAt(double(begin) / AudioClip::Rate);
    Frames(3);
    EXPECT_TRUE(Source->IsPlaying());
    EXPECT_EQ(Source->Position(), 0); // it only waits
    Frames(5);
    EXPECT_EQ(HeardAt(begin - 1), -1);
    EXPECT_EQ(HeardAt(begin), 0);
    EXPECT_EQ(HeardAt(begin + 999), 999);
    EXPECT_EQ(Source->Position(), double(Now() - begin) / AudioClip::Rate);
}

TEST_F(MixerTest, AStartThatIsPastBeginsInsideTheClip) {
    Source->SetClip(Numbered(30'000));
    Source->SetPosition(0.1);
    const std::int64_t begin = Now() - 7000;
    Source->PlayAt(double(begin) / AudioClip::Rate);
    Frames(3);
    // At sample 1500 the clip has been due for 8500 samples and was set to begin at 0.1 s, which
    // is frame 4800, so frame 13'300 sounds.
    EXPECT_EQ(HeardAt(First_ + 1500), 1500 + 7000 + 4800);
    EXPECT_EQ(Source->Position(), double(Now() - begin + 4800) / AudioClip::Rate);

    Source->PlayAt(AudioClock::Time() - 5); // the clip would be over by now
    Frames(2);
    EXPECT_FALSE(Source->IsPlaying());
    EXPECT_EQ(Source->Position(), 0);
}

TEST_F(MixerTest, TheGlobalPauseFreezesClockAndClipsTogether) {
    Source->SetClip(Numbered(30'000));
    Source->Play();
    Frames(5);
    Mixer::SetPaused(true);
    const double clock = AudioClock::Time(), position = Source->Position();
    // Leaves four frames for the sound to fade out before silence is demanded.
    Frames(4);
    const std::size_t silentFrom = Heard_.size();
    Frames(33);
    EXPECT_EQ(AudioClock::Time(), clock);
    EXPECT_EQ(Source->Position(), position);
    EXPECT_TRUE(std::all_of(Heard_.begin() + std::ptrdiff_t(silentFrom), Heard_.end(), [](float sample) { return sample == 0; }));

    Mixer::SetPaused(false);
    // The clock stood still while Heard_ grew, so from here on samples are found by their index
    // and not with HeardAt.
    const std::size_t resumed = Heard_.size();
    EXPECT_EQ(AudioClock::Time(), clock);
    Frames(5);
    EXPECT_DOUBLE_EQ(AudioClock::Time(), clock + 5.0 * FrameSamples / AudioClip::Rate);
    // The same frame sounds at the same time of the clock as if there had been no pause.
    const int heard = int(std::lround(Heard_[resumed + 2000] * 32768)) - 1;
    EXPECT_EQ(heard, std::lround(position * AudioClip::Rate) + 2000);
}

TEST_F(MixerTest, AScheduledStartMovesWithThePause) {
    Mixer::SetPaused(true);
    Frames(3);
    Source->SetClip(Numbered(30'000));
    Source->PlayAt(AudioClock::Time() + 0.1);
    Mixer::SetPaused(false);
    const std::size_t now = Heard_.size();
    Frames(2);
    Mixer::SetPaused(true);
    Frames(10);
    Mixer::SetPaused(false);
    Frames(9);
    const std::size_t first = std::size_t(std::ranges::find_if(Heard_, [](float sample) { return sample != 0; }) - Heard_.begin());
    // The start was due 4800 samples after the first resumption: 1600 of them pass, the pause adds
    // 10 * 800, and the remaining 3200 follow.
    EXPECT_EQ(first, now + 4800 + 10 * FrameSamples);
    EXPECT_EQ(std::lround(Heard_[first] * 32768), 1);
}

TEST_F(MixerTest, APositionIsZeroOnceTheClipHasEndedAndNeverWhileItPlays) {
    Source->SetClip(Numbered(5000));
    EXPECT_EQ(Source->Position(), 0);
    Source->Play();
    // The clip lasts 6.25 frames, so it still plays at the seventh check, 4800 samples in. Right
    // after Play, before a sample was pulled, the position is above zero already, so a clip that
    // has just begun is not mistaken for one that has ended.
    for (int frame = 0; frame < 7; ++frame) {
        EXPECT_TRUE(Source->IsPlaying()) << frame;
        EXPECT_GT(Source->Position(), 0) << frame;
        Frames();
    }
    Frames();
    EXPECT_FALSE(Source->IsPlaying());
    EXPECT_EQ(Source->Position(), 0);

    Source->SetLoops(true);
    Source->Play();
    for (int frame = 0; frame < 50; ++frame, Frames()) ASSERT_GT(Source->Position(), 0);
    Source->SetLoops(false); // ends with this round
    Frames(8);
    EXPECT_EQ(Source->Position(), 0);
}

TEST_F(MixerTest, PlayGoesOnAfterAPauseAndBeginsAnewAfterAStop) {
    Source->SetClip(Numbered(30'000));
    Source->Play();
    Frames(4);
    Source->Pause();
    Frames(3);
    const double held = Source->Position();
    EXPECT_FALSE(Source->IsPlaying());
    EXPECT_EQ(HeardAt(Now() - 1), -1);
    Source->Play();
    // What is asked now is heard DelayFrames later and fades in over Ramp frames. The samples
    // carry frame numbers, so they can be read only when the fade is over.
    const std::int64_t effect = Now() + Mixer::DelayFrames();
    Frames(3);
    EXPECT_EQ(HeardAt(effect + Ramp), std::lround(held * AudioClip::Rate) + Ramp);

    Source->Stop();
    EXPECT_EQ(Source->Position(), 0);
    Source->Play();
    const std::int64_t again = Now() + Mixer::DelayFrames();
    Frames(3);
    EXPECT_EQ(HeardAt(again + Ramp), Ramp);

    Source->SetClip(Numbered(9));
    EXPECT_FALSE(Source->IsPlaying());
    EXPECT_EQ(Source->Position(), 0);
    Source->SetClip(nullptr); // every call is allowed, and nothing sounds
    Source->Play();
    Source->PlayAt(0);
    Source->SetPosition(3);
    Source->PlayOnce(nullptr);
    Frames(3);
    EXPECT_FALSE(Source->IsPlaying());
    EXPECT_EQ(HeardAt(Now() - 1), -1);
}

TEST_F(MixerTest, AllThatAFrameAsksTakesEffectTogether) {
    Source->SetClip(Numbered(30'000));
    Source->Play();
    Source->SetVolume(0); // a fade-in begins
    Frames(10);
    EXPECT_TRUE(IsSilentFrom(First_));
    // Within one frame the order of the calls still counts: the second Stop also takes the single
    // shot asked for just before it.
    Source->SetVolume(1);
    Source->Stop();
    Source->PlayOnce(Numbered(100));
    Source->Stop();
    Frames(3);
    EXPECT_TRUE(IsSilentFrom(First_));
}

TEST_F(MixerTest, SingleShotsBeginAtAFixedDistanceFromTheClockOfTheirFrame) {
    std::vector<std::int64_t> asked;
    for (const int samples : {800, 333, 1601, 48}) { // whatever the frame rate
        asked.push_back(Now());
        Source->PlayOnce(Numbered(40));
        Mixer::Commit();
        for (const float sample : Mixer::Pull(samples)) Heard_.push_back(sample);
        Mixer::BeginFrame(0);
    }
    // Pulls on until the last shots, which wait for the delay, have ended.
    for (const float sample : Mixer::Pull(2000)) Heard_.push_back(sample);
    for (const std::int64_t clock : asked) {
        // Both channels are stored here, so a frame has two entries: 78 is the left sample of
        // frame 39, the last of the 40, and 80 is the first after the clip.
        const std::size_t begin = std::size_t(clock + Mixer::DelayFrames() - First_) * 2;
        EXPECT_EQ(Heard_[begin - 1], 0);
        EXPECT_EQ(Heard_[begin] * 32768, 1);
        EXPECT_EQ(Heard_[begin + 78] * 32768, 40);
        EXPECT_EQ(Heard_[begin + 80], 0);
    }
}

TEST_F(MixerTest, SingleShotsCanWaitForAnExactSample) {
    const std::int64_t begin = Now() + 3210;
    Source->PlayOnceAt(Numbered(500), double(begin) / AudioClip::Rate);
    Source->PlayOnceAt(Numbered(500), double(begin + 1000) / AudioClip::Rate);
    Frames(7);
    EXPECT_EQ(HeardAt(begin - 1), -1);
    for (const int clip : {0, 1000}) {
        EXPECT_EQ(HeardAt(begin + clip), 0);
        EXPECT_EQ(HeardAt(begin + clip + 499), 499);
        EXPECT_EQ(HeardAt(begin + clip + 500), -1);
    }
    const std::int64_t late = Now() - 300;
    Source->PlayOnceAt(Numbered(5000), double(late) / AudioClip::Rate);
    Frames(4);
    EXPECT_EQ(HeardAt(late + 2000), 2000); // as if it had been in time
}

TEST_F(MixerTest, SingleShotsSoundBesideTheClipAtTheLiveVolume) {
    const auto level = [&] { return Heard_.back() * 32768; };
    // All samples are 8000, so the level counts the voices: at half volume each one adds 4000.
    const auto flat = AudioClip::FromSamples(std::vector<std::int16_t>(60'000, 8000));
    Source->PlayOnce(flat); // on a stopped source, without a clip
    Frames(3);
    EXPECT_EQ(level(), 8000);
    Source->SetVolume(0.5f);
    Frames(3);
    EXPECT_EQ(level(), 4000);
    Source->SetClip(flat); // does not end it
    Source->Play();
    Frames(3);
    EXPECT_EQ(level(), 8000);
    Source->Pause();
    Frames(3);
    EXPECT_EQ(level(), 0);
    Source->PlayOnce(flat);
    Frames(3);
    EXPECT_EQ(level(), 4000);
    // Play brings back the clip and the shot that the pause held; with the shot asked for during
    // the pause there are three voices, 3 * 4000.
    Source->Play();
    Frames(3);
    EXPECT_EQ(level(), 12'000);
    Source->Stop();
    Frames(3);
    EXPECT_EQ(level(), 0);

    Source->Pause();
    Source->Stop();
    Source->PlayOnce(flat);
    Frames(3);
    EXPECT_EQ(level(), 4000);
    Source->Stop();
    Frames(3);

    // Neither of the two shots may sound, not even after the pause has ended.
    const std::int64_t silent = Now();
    Source->PlayOnce(flat); // the click of the pause button itself
    Mixer::SetPaused(true);
    Source->PlayOnce(flat);
    Frames(3);
    Mixer::SetPaused(false);
    Frames(3);
    EXPECT_TRUE(IsSilentFrom(silent));
}

TEST_F(MixerTest, ALongFrameCutsNothingOffAndKeepsClockAndClipTogether) {
    // Samples pulled before Commit cannot yet contain what the frame asked for, so the clip starts
    // 5000 samples after the asking. After 8000 samples its frame 2999 is the last one heard.
    const auto longFrame = [this] { // the device goes on meanwhile
        for (const auto pulled = Mixer::Pull(5000); const float sample : pulled) Heard_.push_back(sample);
        Mixer::Commit();
        for (const auto pulled = Mixer::Pull(3000); const float sample : pulled) Heard_.push_back(sample);
        Mixer::BeginFrame(0);
    };
    const auto heardLast = [this] { return std::lround(Heard_.back() * 32768) - 1; };
    const std::int64_t asked = Now();
    Source->SetClip(Numbered(30'000));
    Source->Play();
    longFrame();
    EXPECT_EQ(Heard_[std::size_t(asked - First_ + 5000) * 2] * 32768, 1);
    const std::int64_t begin = asked + 5000;
    EXPECT_EQ(heardLast(), Now() - 1 - begin);

    Mixer::SetPaused(true);
    longFrame();
    Mixer::SetPaused(false);
    longFrame();
    EXPECT_EQ(heardLast(), Now() - 1 - begin);
}

TEST_F(MixerTest, VolumesReadBackExactlyWithinTheirLimits) {
    constexpr float smallest = std::numeric_limits<float>::denorm_min(), none = std::numeric_limits<float>::quiet_NaN();
    // The smallest number above zero must come back unchanged, values outside 0 to 1 go to the
    // nearer limit, and NaN becomes 0.
    for (const auto& [set, read] : {std::pair{0.3f, 0.3f}, {smallest, smallest}, {-1.0f, 0.0f}, {7.0f, 1.0f}, {none, 0.0f}}) {
        Source->SetVolume(set);
        Frames();
        EXPECT_EQ(Source->Volume(), read) << set;
    }
}

TEST_F(MixerTest, SpeedBendsTheClipAndItsPosition) {
    Source->SetClip(Numbered(30'000));
    Source->SetSpeed(0.5f);
    const std::int64_t begin = Now() + 1000;
    Source->PlayAt(double(begin) / AudioClip::Rate);
    Frames(5);
    // At half speed, 2001 samples are 1000.5 frames, midway between the values 1001 and 1002.
    EXPECT_EQ(Heard_[std::size_t(begin - First_) + 2001] * 32768, 1001.5f); // between two frames
    EXPECT_EQ(Source->Position(), double(Now() - begin) / 2 / AudioClip::Rate);
    const double before = Source->Position();
    Source->SetSpeed(2);
    const std::int64_t effect = Now() + Mixer::DelayFrames();
    Frames(5);
    // The old speed goes on through the delay and adds half of it; then 100 samples at double
    // speed add 200 frames.
    EXPECT_EQ(HeardAt(effect + 100), std::lround(before * AudioClip::Rate + double(Mixer::DelayFrames()) / 2 + 200));
}

TEST_F(MixerTest, ALoopHasNoSeam) {
    for (const float speed : {1.0f, 0.75f, 1.3f}) {
        std::vector<std::int16_t> wave;
        // 4800 frames are ten whole waves of 480, so the last frame leads smoothly into the first.
        for (int i = 0; i < 4800; ++i) wave.insert(wave.end(), 2, std::int16_t(20'000 * std::cos(i * 2 * std::numbers::pi / 480)));
        Source->SetClip(AudioClip::FromSamples(wave));
        Source->SetLoops(true);
        Source->SetSpeed(speed);
        Source->Play();
        Frames(3);
        const std::size_t from = Heard_.size();
        Frames(20);
        float steepest = 0;
        for (std::size_t i = from + 1; i < Heard_.size(); ++i) steepest = std::max(steepest, std::abs(Heard_[i] - Heard_[i - 1]));
        // The steepest step of a cosine is its amplitude times 2 pi over its period, about 0.008
        // at speed 1. A click at the seam would go beyond the 2 percent allowed on top.
        EXPECT_LT(steepest, 20'000.0 / 32768 * speed * 2 * std::numbers::pi / 480 * 1.02);
    }
}

TEST_F(MixerTest, LoudSumsAreTurnedDownInsteadOfClipped) {
    std::vector<std::int16_t> wave;
    for (int i = 0; i < 48'000; ++i) wave.insert(wave.end(), 2, std::int16_t(32'000 * std::sin(i * 0.01)));
    const auto clip = AudioClip::FromSamples(wave);
    // Four voices add up to 4 * 32'000 / 32'768, about 3.9 times full scale.
    for (int i = 0; i < 4; ++i) Source->PlayOnce(clip);
    Frames(40);
    EXPECT_LE(*std::ranges::max_element(Heard_), 1);
    // The end must still be loud, or plain muting would pass.
    EXPECT_GT(*std::ranges::max_element(Heard_.end() - 4000, Heard_.end()), 0.9);
    const auto flat = [](float sample) { return std::abs(sample) == 1; }; // clipping would leave four out of five so
    EXPECT_LT(std::count_if(Heard_.begin(), Heard_.end(), flat), std::ssize(Heard_) / 50);
}

TEST_F(MixerTest, TheClockDoesNotCountTheTimeInTheBackground) {
    Source->SetClip(Numbered(30'000));
    Source->Play();
    Clock::StepByHand(0.1);
    App::RunFrame(App::Drawing::OnlyIfAwaited);
    const double clock = AudioClock::Time();
    App::SetPaused(true);
    Clock::StepByHand(100);
    App::SetPaused(false);
    App::RunFrame(App::Drawing::OnlyIfAwaited);
    EXPECT_EQ(AudioClock::Time(), clock);
    EXPECT_TRUE(Source->IsPlaying());
}

TEST_F(MixerTest, SteadyPlayTakesNothingFromTheHeap) {
    const auto clip = Numbered(3000);
    Source->SetClip(clip);
    Source->SetLoops(true);
    const auto play = [&] {
        for (int frame = 0; frame < 100; ++frame) {
            Source->SetVolume(float(frame) / 100);
            Source->PlayOnce(clip);
            if (frame % 10 == 0) Source->Play();
            Mixer::Commit();
            Mixer::Pull(FrameSamples);
            Mixer::BeginFrame(0);
        }
    };
    // The first run lets buffers grow to the size they need; the second one is counted.
    play();
    EXPECT_EQ(CountAllocations(play), 0);
}

TEST_F(MixerTest, AnUnpluggedWorldStillHasTime) {
    Source->SetClip(Numbered(30'000));
    Source->Play();
    Mixer::Commit();
    const double begin = AudioClock::Time();
    Mixer::BeginFrame(0.25); // nobody takes samples: the clock follows the frame's
    EXPECT_NEAR(AudioClock::Time(), begin + 0.25, 1e-4);
    EXPECT_GT(Source->Position(), 0.2);
    // Far more than the 0.625 seconds of the clip, so it has ended.
    Mixer::BeginFrame(1000);
    EXPECT_EQ(Source->Position(), 0);
}

// Simulates a device that asks for 512 samples at a time, up to 8 ms late, and stands still once
// for the length of the gap, five seconds after the start. Half a second after the gap the clock
// must be within 10 ms of what sounds. The fixed seed makes runs repeatable.
TEST(DeviceClockTest, FollowsTheSoundSoonAfterADropout) {
    for (const double frameSeconds : {1 / 30.0, 1 / 144.0})
        for (const double gapSeconds : {0.03, 0.06, 0.09, 0.2}) {
            std::mt19937 random(5);
            std::uniform_real_distribution<double> late(0, 0.008);
            DeviceClock clock(48'000);
            std::int64_t begin = 0, last = 0;
            double nextAsk = 100, lost = 0, worst = 0;
            for (double now = 100; now < 107; now += frameSeconds) {
                for (; nextAsk <= now; begin += 512) {
                    clock.Asked(nextAsk, begin, 512);
                    // Assigned and not added, so the gap happens once and shifts all later blocks.
                    if (nextAsk > 105) lost = gapSeconds;
                    nextAsk = 100 + lost + double(begin + 512) / 48'000 + late(random);
                }
                const std::int64_t read = clock.Read(now);
                ASSERT_GE(read, last);
                last = read;
                if (now > 105.5 + gapSeconds) worst = std::max(worst, std::abs(double(read) / 48'000 - (now - 100 - lost)));
            }
            EXPECT_LT(worst, 0.01) << "after a gap of " << gapSeconds << " s";
        }
}

TEST(DeviceClockTest, RunsSmoothlyWhateverTheDeviceDoes) {
    for (const double frameSeconds : {1 / 30.0, 1 / 144.0}) {
        std::mt19937 random(5);
        std::uniform_real_distribution<double> late(0, 0.008);
        DeviceClock clock(48'000);
        // Over 30 seconds this adds 288 samples, six times the 48 that are tolerated, so the
        // device's rate must be followed and not assumed.
        constexpr double Faster = 1.0002; // than the clock of the processor
        std::int64_t begin = 0, last = 0;
        double nextAsk = 100, worst = 0;
        for (double now = 100; now < 130; now += frameSeconds) {
            for (; nextAsk <= now; begin += 512) {
                clock.Asked(nextAsk, begin, 512);
                nextAsk = 100 + double(begin + 512) / 48'000 / Faster + late(random);
            }
            const std::int64_t read = clock.Read(now);
            ASSERT_GE(read, last);
            last = read;
            // The first three seconds are left for the clock to settle.
            if (now > 103) worst = std::max(worst, std::abs(double(read) - (now - 100) * 48'000 * Faster));
        }
        EXPECT_LT(worst, 0.001 * 48'000);

        const double stopped = 130;
        for (double now = stopped; now < 140; now += frameSeconds) last = clock.Read(now); // a phone sleeps
        // Here begin is the end of the last block asked for; without further asking, the clock may
        // run at most 1024 samples beyond it.
        EXPECT_LE(last, begin + 1024);
        // The device wakes up where it stopped. The next 0.1 s are 4800 samples, yet the clock may
        // get no further than 1536 past the start of the new block.
        clock.Asked(140, begin, 512);
        EXPECT_GE(clock.Read(140), last);
        EXPECT_LE(clock.Read(140.1), begin + 3 * 512);
    }
}
