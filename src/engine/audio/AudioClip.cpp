#include "engine/audio/AudioClip.h"

#include "engine/audio/SoundFile.h"

namespace engine {

void AudioClip::Decode(std::string bytes) {
    Sound sound = ReadSound(bytes);
    std::string().swap(bytes);
    if (sound.Samples.empty()) throw ContentError("it holds no sound");
    if (sound.Rate != Rate) sound = Resample(sound, Rate);
    Samples_ = std::move(sound.Samples);
}

std::shared_ptr<AudioClip> AudioClip::FromSamples(std::vector<std::int16_t> samples, int rate) {
    if (samples.size() < 2 || samples.size() % 2 != 0) throw ArgumentError("{} samples are no stereo sound", samples.size());
    auto clip = std::make_shared<AudioClip>();
    clip->Samples_ = rate == Rate ? std::move(samples) : Resample({rate, std::move(samples)}, Rate).Samples;
    clip->SetReady();
    return clip;
}

std::span<const std::int16_t> AudioClip::Samples() const {
    if (!IsReady()) Assets::WaitFor(*this);
    return Samples_;
}

} // namespace engine
