#include "engine/audio/Mixer.h"

#include "engine/audio/AudioClock.h"
#include "engine/audio/AudioSource.h"
#include "engine/audio/DeviceClock.h"
#include "engine/base/Log.h"
#include "engine/base/Workers.h"
#include "engine/platform/Clock.h"

#include <SDL.h>
#include <algorithm>
#include <array>
#include <cmath>
#include <optional>
#include <utility>
#include <vector>

namespace engine {

namespace {

using Kind = VoiceMixer::Command::Kind;

constexpr int BlockFrames = 512;
constexpr int WorkFrames = VoiceMixer::Rate / 200;       // from a frame's begin to its `Commit`
constexpr int MostCommands = VoiceMixer::Voices * 4 + 2; // of one frame

struct Voice {
    std::shared_ptr<AudioClip> Clip; // none: the voice is free
    AudioSource* Owner = nullptr;    // none: nobody wants it any more
    ClipMotion Motion;
    bool IsShot = false, IsHeld = false, IsLeft = false; // left: to be ended with this frame
};

struct Shot {
    AudioSource* Owner;
    std::shared_ptr<AudioClip> Clip;
    std::optional<std::int64_t> Begin; // on the audio clock; none: with the frame
};

struct State {
    VoiceMixer Core;
    std::array<Voice, VoiceMixer::Voices> Voices;
    std::vector<AudioSource*> Changed;
    std::vector<Shot> Shots; // asked for in this frame

    SDL_AudioDeviceID Device = 0;
    DeviceClock Timer{VoiceMixer::Rate};
    std::optional<double> TryAgainAt;   // real time, while it is unplugged
    bool IsMissed = false;              // the log knows
    std::optional<double> UnheardSince; // real time at sample 0, while there is none
    std::vector<float> Pulled;

    // Samples. The device's time always goes on; the audio clock is `Offset` behind it, and more while it stands.
    std::int64_t DeviceNow = 0, ClockNow = 0, Offset = 0;
    bool IsPaused = false, MixerIsPaused = false;
    std::int64_t Effect = 0;      // where the frame's calls take effect, on the device
    std::int64_t ClockEffect = 0; // and on the audio clock
    int Delay = BlockFrames + WorkFrames;
    std::int64_t Listened = 0; // how often `Listen` was called

    State() {
        Changed.reserve(64);
        Shots.reserve(64);
    }
};

// Main thread only, but for `Core` and `Timer`.
State& Desk() {
    static State& desk = *new State; // the device may ask until the very end of the program
    return desk;
}

void Push(VoiceMixer::Command command) {
    command.At = Desk().Effect;
    Desk().Core.Push(command);
}

/// Long clips are decoded only where they are heard: what sounds within the next `frames` samples before this returns, a few seconds
/// more by a worker.
void Listen(std::int64_t frames) {
    constexpr std::int64_t AheadFrames = VoiceMixer::Rate * 4; // longer than any frame
    State& desk = Desk();
    frames += desk.Delay + VoiceMixer::RampFrames; // until the next frame's calls take effect
    std::int64_t clock = desk.Core.Mixed() - desk.Offset;
    if (desk.MixerIsPaused) clock = std::min(clock, desk.ClockEffect);
    ++desk.Listened;
    for (const Voice& voice : desk.Voices) {
        if (!voice.Clip || !voice.Clip->Pieces().IsLong()) continue;
        ClipPieces& pieces = voice.Clip->Pieces();
        if (!pieces.Need(voice.Motion, clock, frames, desk.Listened)) pieces.Read(desk.Core);
        if (!desk.Device || pieces.Need(voice.Motion, clock, AheadFrames, desk.Listened) || pieces.IsBeingRead.exchange(true)) continue;
        Workers::RunApart([clip = voice.Clip] { // not behind all that a new scene loads
            clip->Pieces().Read(Desk().Core);
            clip->Pieces().IsBeingRead = false;
        });
    }
}

} // namespace

double AudioClock::Time() { return double(Desk().ClockNow) / VoiceMixer::Rate; }

// --- The device ----------------------------------------------------------------------------------------------------------

void Mixer::Open() {
    State& desk = Desk();
    if (desk.Device) return;
    SDL_AudioSpec wanted{}, got{};
    wanted.freq = VoiceMixer::Rate;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 2;
    wanted.samples = BlockFrames;
    wanted.callback = [](void*, Uint8* bytes, int size) {
        const int frames = size / int(2 * sizeof(float));
        Desk().Timer.Asked(Clock::ReadRealTime(), Desk().Core.Mixed(), frames);
        Desk().Core.Mix(reinterpret_cast<float*>(bytes), frames);
    };
    // SDL's dummy device is up to six percent too fast; without it the clock is exact.
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0 && SDL_GetCurrentAudioDriver() != std::string_view("dummy"))
        desk.Device = SDL_OpenAudioDevice(nullptr, 0, &wanted, &got, 0);
    if (!desk.Device) {
        if (!std::exchange(desk.IsMissed, true))
            Log::Info("No sound device ({}), so nothing will be heard", *SDL_GetError() ? SDL_GetError() : "a dummy");
        return;
    }
    desk.IsMissed = false;
    desk.Delay = got.samples + WorkFrames;
    SDL_PauseAudioDevice(desk.Device, 0);
}

void Mixer::Close() {
    State& desk = Desk();
    if (!desk.Device) return;
    SDL_CloseAudioDevice(std::exchange(desk.Device, 0));
    desk.Timer.Restart();
    desk.UnheardSince.reset();
}

std::span<const float> Mixer::Pull(int frames) {
    State& desk = Desk();
    if (desk.Device) throw ArgumentError("the sound device takes the samples");
    desk.UnheardSince.reset();
    Listen(frames);
    desk.Pulled.resize(std::size_t(frames) * 2);
    desk.Core.Mix(desk.Pulled.data(), frames);
    return desk.Pulled;
}

// --- The frame -----------------------------------------------------------------------------------------------------------

void Mixer::BeginFrame(double realSeconds) {
    State& desk = Desk();
    if (desk.Device && SDL_GetAudioDeviceStatus(desk.Device) == SDL_AUDIO_STOPPED) {
        Close();
        desk.TryAgainAt = realSeconds;
    }
    if (desk.TryAgainAt && realSeconds >= *desk.TryAgainAt) {
        Open();
        if (desk.Device) desk.TryAgainAt.reset();
        else desk.TryAgainAt = realSeconds + 5;
    }
    if (desk.Device) {
        desk.DeviceNow = std::max(desk.DeviceNow, desk.Timer.Read(realSeconds));
    } else {
        const std::int64_t mixed = desk.Core.Mixed();
        if (!desk.UnheardSince) desk.UnheardSince = realSeconds - double(mixed) / VoiceMixer::Rate;
        const std::int64_t due = std::llround((realSeconds - *desk.UnheardSince) * VoiceMixer::Rate);
        if (due > mixed) desk.Core.Mix(nullptr, due - mixed);
        desk.DeviceNow = std::max(desk.DeviceNow, desk.Core.Mixed());
    }
    if (!desk.IsPaused) desk.ClockNow = desk.DeviceNow - desk.Offset;
}

void Mixer::SetPaused(bool paused) {
    State& desk = Desk();
    if (paused == desk.IsPaused) return;
    desk.IsPaused = paused;
    if (paused) desk.Shots.clear(); // the click that pauses must not sound when the game goes on
    else desk.Offset = desk.DeviceNow - desk.ClockNow;
}

bool Mixer::IsPaused() { return Desk().IsPaused; }

std::int64_t Mixer::DelayFrames() { return Desk().Delay; }

std::int64_t Mixer::Clock() { return Desk().ClockNow; }

void Mixer::Commit() {
    State& desk = Desk();
    desk.Core.ForEachEnded([&](int number) {
        Voice& voice = desk.Voices[std::size_t(number)];
        if (voice.Owner && voice.Owner->Voice_ == number) voice.Owner->Voice_ = -1;
        voice = {};
    });
    if (desk.Core.Room() < MostCommands) return desk.Shots.clear(); // the device stands still: nothing is heard, the rest can wait

    desk.Effect = std::max({desk.Effect, desk.DeviceNow + desk.Delay, desk.Core.Mixed()});
    if (desk.IsPaused && !desk.MixerIsPaused) Push({.What = Kind::Pause});
    if (!desk.IsPaused || !desk.MixerIsPaused) desk.ClockEffect = desk.Effect - desk.Offset;
    const bool resumes = desk.MixerIsPaused && !desk.IsPaused;
    desk.MixerIsPaused = desk.IsPaused;

    for (int number = 0; number < VoiceMixer::Voices; ++number)
        if (std::exchange(desk.Voices[std::size_t(number)].IsLeft, false)) Push({.What = Kind::End, .Voice = number});
    std::erase_if(desk.Changed, [&](AudioSource* source) {
        const bool isDone = source->Commit(desk.ClockEffect);
        source->IsChanged_ = !isDone;
        return isDone;
    });
    for (Shot& shot : desk.Shots) {
        const int number = Start(*shot.Owner, std::move(shot.Clip), {.Begin = shot.Begin.value_or(desk.ClockEffect)}, shot.Owner->Volume());
        if (number >= 0) desk.Voices[std::size_t(number)].IsShot = true;
    }
    desk.Shots.clear();
    if (resumes) Push({.What = Kind::Resume, .Offset = desk.Offset});
    if (desk.Device) Listen(VoiceMixer::Rate / 10);
    desk.Core.Publish();
}

// --- What sources ask for ------------------------------------------------------------------------------------------------

void Mixer::Changed(AudioSource& source) { Desk().Changed.push_back(&source); }

void Mixer::Forget(AudioSource& source) {
    State& desk = Desk();
    std::erase(desk.Changed, &source);
    std::erase_if(desk.Shots, [&](const Shot& shot) { return shot.Owner == &source; });
    for (Voice& voice : desk.Voices)
        if (voice.Owner == &source) voice.Owner = nullptr, voice.IsLeft = true;
}

int Mixer::Start(AudioSource& source, std::shared_ptr<AudioClip> clip, const ClipMotion& motion, float gain) {
    State& desk = Desk();
    const auto free = std::ranges::find(desk.Voices, nullptr, &Voice::Clip);
    if (free == desk.Voices.end()) return -1;
    const int number = int(free - desk.Voices.begin());
    Push({.What = Kind::Start, .Voice = number, .Clip = &clip->Pieces(), .Motion = motion, .Gain = gain});
    *free = {.Clip = std::move(clip), .Owner = &source, .Motion = motion};
    return number;
}

void Mixer::Move(int voice, const ClipMotion& motion) {
    Desk().Voices[std::size_t(voice)].Motion = motion;
    Push({.What = Kind::Move, .Voice = voice, .Motion = motion});
}

void Mixer::End(int voice) {
    Desk().Voices[std::size_t(voice)].Owner = nullptr;
    Push({.What = Kind::End, .Voice = voice});
}

void Mixer::SetGain(AudioSource& source, float gain) {
    for (int number = 0; number < VoiceMixer::Voices; ++number) {
        const Voice& voice = Desk().Voices[std::size_t(number)];
        if (voice.Owner == &source && !voice.IsHeld) Push({.What = Kind::SetGain, .Voice = number, .Gain = gain});
    }
}

void Mixer::StartShot(AudioSource& source, std::shared_ptr<AudioClip> clip, std::optional<std::int64_t> begin) {
    if (!clip->IsReady()) return Log::Warning("\"{}\" was not loaded when it should have sounded", clip->Path());
    Desk().Shots.push_back({&source, std::move(clip), begin});
}

void Mixer::EndShots(AudioSource& source) {
    State& desk = Desk();
    std::erase_if(desk.Shots, [&](const Shot& shot) { return shot.Owner == &source; });
    for (Voice& voice : desk.Voices)
        if (voice.Owner == &source && voice.IsShot) voice.Owner = nullptr, voice.IsLeft = true;
}

/// A held shot stands still, silently.
void Mixer::HoldShots(AudioSource& source, bool held) {
    State& desk = Desk();
    for (int number = 0; number < VoiceMixer::Voices; ++number) {
        Voice& voice = desk.Voices[std::size_t(number)];
        if (voice.Owner != &source || !voice.IsShot || voice.IsHeld == held) continue;
        voice.IsHeld = held;
        Move(number, {desk.ClockEffect, voice.Motion.At(desk.ClockEffect, voice.Clip->Frames()), held ? 0 : ClipMotion::Frame});
        Push({.What = Kind::SetGain, .Voice = number, .Gain = held ? 0 : source.Volume()});
    }
}

} // namespace engine
