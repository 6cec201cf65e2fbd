/*
 * Turns the bytes of a sound file, or ready samples, into `ClipPieces` at the mixer's rate. A long
 * sound is passed on still open, a short one is decoded whole. What reads a clip goes through
 * `Pieces`, which first waits for loading to end.
 */
#include "engine/audio/AudioClip.h"

#include "engine/audio/ClipPieces.h"

namespace engine {

void AudioClip::Decode(std::string bytes) {
    constexpr double LongSeconds = 10; // a song and a preview, but no effect and no spoken line
    if (auto sound = LongSound::Open(bytes, Rate, LongSeconds)) {
        Pieces_ = std::make_shared<ClipPieces>(std::move(sound));
        return;
    }
    Sound sound = ReadSound(bytes);
    // Frees the file's bytes before resampling asks for more memory; `clear` could keep them.
    std::string().swap(bytes);
    if (sound.Samples.empty()) throw ContentError("it holds no sound");
    if (sound.Rate != Rate) sound = Resample(sound, Rate);
    Pieces_ = std::make_shared<ClipPieces>(std::move(sound.Samples));
}

std::shared_ptr<AudioClip> AudioClip::FromSamples(std::vector<std::int16_t> samples, int rate) {
    // A frame takes two samples, left and right: 2 are the least, and 3 are refused.
    if (samples.size() < 2 || samples.size() % 2 != 0) throw ArgumentError("{} samples are no stereo sound", samples.size());
    auto clip = std::make_shared<AudioClip>();
    if (rate != Rate) samples = Resample({rate, std::move(samples)}, Rate).Samples;
    clip->Pieces_ = std::make_shared<ClipPieces>(std::move(samples));
    clip->SetReady();
    return clip;
}

std::int64_t AudioClip::Frames() const { return Pieces().Frames(); }
std::vector<std::int16_t> AudioClip::Samples() const { return Pieces().All(); }

ClipPieces& AudioClip::Pieces() const {
    if (!IsReady()) Assets::WaitFor(*this);
    return *Pieces_;
}

} // namespace engine
