#include "engine/audio/SoundFile.h"

#include "engine/base/Error.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <numbers>
#include <numeric>
#include <span>
#include <vorbis/vorbisfile.h>

namespace engine {

namespace {

constexpr int LowestRate = 4000, HighestRate = 192000;

void CheckFormat(long channels, long rate) {
    if (channels != 1 && channels != 2) throw ContentError("it has {} channels; expected one or two", channels);
    if (rate < LowestRate || rate > HighestRate)
        throw ContentError("it has {} samples a second; expected {} to {}", rate, LowestRate, HighestRate);
}

std::int16_t ToSample(double value) { return std::int16_t(std::lround(std::clamp(value * 32768, -32768.0, 32767.0))); }

// --- OGG ---------------------------------------------------------------------------------------------------------------

struct Stream {
    std::string_view Bytes;
    std::size_t At = 0;
};

std::size_t ReadStream(void* target, std::size_t size, std::size_t count, void* source) {
    auto& stream = *static_cast<Stream*>(source);
    const std::size_t read = std::min(size * count, stream.Bytes.size() - stream.At);
    std::memcpy(target, stream.Bytes.data() + stream.At, read);
    stream.At += read;
    return size ? read / size : 0;
}

int SeekStream(void* source, ogg_int64_t offset, int from) {
    auto& stream = *static_cast<Stream*>(source);
    const auto size = ogg_int64_t(stream.Bytes.size());
    const ogg_int64_t target = offset + (from == SEEK_SET ? 0 : from == SEEK_CUR ? ogg_int64_t(stream.At) : size);
    if (target < 0 || target > size) return -1;
    stream.At = std::size_t(target);
    return 0;
}

long TellStream(void* source) { return long(static_cast<Stream*>(source)->At); }

// The decoder leaves out pages that are damaged or cut off, often without a word: the sound is only shorter.
void CheckPages(std::string_view bytes) {
    ogg_sync_state pages;
    ogg_sync_init(&pages);
    std::memcpy(ogg_sync_buffer(&pages, long(bytes.size())), bytes.data(), bytes.size());
    ogg_sync_wrote(&pages, long(bytes.size()));
    ogg_page page;
    int found;
    while ((found = ogg_sync_pageout(&pages, &page)) > 0) {
    }
    const int left = pages.fill - pages.returned;
    ogg_sync_clear(&pages);
    if (found < 0) throw ContentError("it is damaged {} bytes before its end", left);
    if (left > 0) throw ContentError("it is cut off");
}

Sound ReadOgg(std::string_view bytes) {
    CheckPages(bytes);
    Stream stream{bytes};
    OggVorbis_File file;
    if (const int error = ov_open_callbacks(&stream, &file, nullptr, 0, {ReadStream, SeekStream, nullptr, TellStream}))
        throw ContentError("it is no sound that can be read (Vorbis error {})", error);
    struct Closer {
        OggVorbis_File& File;
        ~Closer() { ov_clear(&File); }
    } closer{file};

    const vorbis_info* info = ov_info(&file, -1);
    const int channels = info->channels;
    Sound sound{int(info->rate), {}};
    CheckFormat(channels, info->rate);
    if (const ogg_int64_t total = ov_pcm_total(&file, -1); total > 0)
        sound.Samples.reserve(std::size_t(std::min<ogg_int64_t>(total, ogg_int64_t(bytes.size()) * 64)) * 2); // the count may be a lie

    std::int16_t part[4096];
    for (int link = 0, current = 0;;) {
        const long read = ov_read(&file, reinterpret_cast<char*>(part), sizeof part, 0, 2, 1, &current);
        if (read == 0) break;
        const double seconds = double(sound.Samples.size() / 2) / sound.Rate;
        if (read < 0) throw ContentError("it is damaged after {:.2f} seconds", seconds);
        if (current != link) {
            link = current;
            info = ov_info(&file, -1);
            if (info->channels != channels || info->rate != sound.Rate)
                throw ContentError("it changes its format after {:.2f} seconds", seconds);
        }
        const std::span samples(part, std::size_t(read) / sizeof *part);
        if (channels == 2) sound.Samples.insert(sound.Samples.end(), samples.begin(), samples.end());
        else
            for (const std::int16_t sample : samples) sound.Samples.insert(sound.Samples.end(), 2, sample);
    }
    return sound;
}

// --- WAV ---------------------------------------------------------------------------------------------------------------

template <class T>
T Number(std::string_view bytes, std::size_t at) {
    if (at + sizeof(T) > bytes.size()) throw ContentError("it is cut off");
    T number;
    std::memcpy(&number, bytes.data() + at, sizeof number);
    return number;
}

std::int16_t WavSample(std::string_view data, std::size_t at, int bits, bool isFloat) {
    if (isFloat) {
        const double value = bits == 32 ? double(Number<float>(data, at)) : Number<double>(data, at);
        return std::isnan(value) ? std::int16_t(0) : ToSample(value);
    }
    switch (bits) {
    case 8:
        return std::int16_t((std::uint8_t(data[at]) - 128) * 256);
    case 16:
        return Number<std::int16_t>(data, at);
    case 24:
        return Number<std::int16_t>(data, at + 1);
    default:
        return Number<std::int16_t>(data, at + 2);
    }
}

Sound ReadWav(std::string_view bytes) {
    constexpr int plain = 1, floats = 3, extended = 0xFFFE;
    int format = 0, channels = 0, bits = 0;
    Sound sound;
    for (std::size_t at = 12; at + 8 <= bytes.size();) {
        const std::string_view name = bytes.substr(at, 4);
        const std::size_t size = Number<std::uint32_t>(bytes, at + 4);
        const std::string_view chunk = bytes.substr(at + 8, size);
        if (chunk.size() < size) throw ContentError("it is cut off");
        if (name == "fmt ") {
            format = Number<std::uint16_t>(chunk, 0);
            channels = Number<std::uint16_t>(chunk, 2);
            sound.Rate = int(std::min<std::uint32_t>(Number<std::uint32_t>(chunk, 4), HighestRate + 1));
            bits = Number<std::uint16_t>(chunk, 14);
            if (format == extended) format = Number<std::uint16_t>(chunk, 24);
            CheckFormat(channels, sound.Rate);
            const bool known =
                format == plain ? bits == 8 || bits == 16 || bits == 24 || bits == 32 : format == floats && (bits == 32 || bits == 64);
            if (!known) throw ContentError("its samples have format {} with {} bits; expected whole numbers or floats", format, bits);
        } else if (name == "data") {
            if (channels == 0) throw ContentError("its samples stand before their format");
            const std::size_t width = std::size_t(bits) / 8, frames = size / (width * std::size_t(channels));
            sound.Samples.resize(frames * 2);
            for (std::size_t i = 0; i < sound.Samples.size(); ++i)
                sound.Samples[i] = WavSample(chunk, (channels == 2 ? i : i / 2) * width, bits, format == floats);
            return sound;
        }
        at += 8 + size + size % 2;
    }
    throw ContentError("it has no samples");
}

} // namespace

Sound ReadSound(std::string_view bytes) {
    if (bytes.starts_with("OggS")) return ReadOgg(bytes);
    if (bytes.starts_with("RIFF") && bytes.substr(std::min<std::size_t>(8, bytes.size())).starts_with("WAVE")) return ReadWav(bytes);
    throw ContentError("it is neither OGG nor WAV");
}

std::string WriteWav(std::span<const std::int16_t> samples, int rate) {
    constexpr std::uint16_t plain = 1, channels = 2, bits = 16, frameBytes = channels * bits / 8;
    const auto dataBytes = std::uint32_t(samples.size_bytes());
    std::string file;
    const auto add = [&](const auto&... numbers) { (file.append(reinterpret_cast<const char*>(&numbers), sizeof numbers), ...); };
    file += "RIFF";
    add(std::uint32_t(36 + dataBytes));
    file += "WAVEfmt ";
    add(std::uint32_t(16), plain, channels, std::uint32_t(rate), std::uint32_t(rate * frameBytes), frameBytes, bits);
    file += "data";
    add(dataBytes);
    return file.append(reinterpret_cast<const char*>(samples.data()), samples.size_bytes());
}

// Each output sample lies between two input samples at one of a few places; each place has its own row of weights.
Sound Resample(const Sound& sound, int rate) {
    const std::int64_t common = std::gcd(rate, sound.Rate), places = rate / common, step = sound.Rate / common;
    const double kept = std::min(1.0, double(rate) / sound.Rate) * 0.96; // of the input's band; the rest would fold back
    const int half = int(std::ceil(16 / kept)), taps = half * 2;
    const auto window = [&](double x) { // Blackman-Harris
        const double t = std::numbers::pi * (x / half + 1);
        return std::abs(x) >= half ? 0 : 0.35875 - 0.48829 * std::cos(t) + 0.14128 * std::cos(2 * t) - 0.01168 * std::cos(3 * t);
    };
    std::vector<float> weights(std::size_t(places * taps));
    for (std::int64_t place = 0; place < places; ++place) {
        float* row = &weights[std::size_t(place * taps)];
        double sum = 0;
        for (int tap = 0; tap < taps; ++tap) {
            const double x = tap - half + 1 - double(place) / double(places), angle = std::numbers::pi * x * kept;
            row[tap] = float((angle == 0 ? 1 : std::sin(angle) / angle) * window(x));
            sum += row[tap];
        }
        for (int tap = 0; tap < taps; ++tap) row[tap] = float(row[tap] / sum);
    }

    const auto frames = std::int64_t(sound.Samples.size() / 2);
    Sound result{rate, std::vector<std::int16_t>(std::size_t((frames * places + step - 1) / step) * 2)};
    for (std::int64_t out = 0; out < std::int64_t(result.Samples.size() / 2); ++out) {
        const std::int64_t first = out * step / places - half + 1;
        const float* row = &weights[std::size_t(out * step % places * taps)];
        float left = 0, right = 0;
        const int from = int(std::max<std::int64_t>(0, -first)), to = int(std::min<std::int64_t>(taps, frames - first));
        for (int tap = from; tap < to; ++tap) {
            const std::int16_t* in = &sound.Samples[std::size_t(first + tap) * 2];
            left += row[tap] * float(in[0]);
            right += row[tap] * float(in[1]);
        }
        result.Samples[std::size_t(out) * 2] = ToSample(double(left) / 32768);
        result.Samples[std::size_t(out) * 2 + 1] = ToSample(double(right) / 32768);
    }
    return result;
}

} // namespace engine
