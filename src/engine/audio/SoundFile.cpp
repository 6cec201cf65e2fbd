/*
 * Turns OGG and WAV bytes held in memory into interleaved 16-bit stereo, resamples such sound and
 * writes it back as WAV. `ReadSound` picks the format by the first bytes and decodes the whole
 * file at once. A long enough OGG can instead stay compressed: `LongSound::Open` takes over its
 * bytes, and `LongSound::Read` decodes the stretch asked for. Both OGG ways run `CheckPages`
 * before decoding, and vorbisfile then reads the memory through `Stream` and its callbacks.
 * Content that can't be used is reported by throwing `ContentError`.
 */
#include "engine/audio/SoundFile.h"

#include "engine/base/Error.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstring>
#include <numbers>
#include <numeric>
#include <span>
#include <utility>
#include <vorbis/codec.h>
#include <vorbis/vorbisfile.h>

namespace engine {

namespace {

constexpr int LowestRate = 4000, HighestRate = 192000;

// Mono passes because both readers write each of its samples twice.
void CheckFormat(long channels, long rate) {
    if (channels != 1 && channels != 2) throw ContentError("it has {} channels; expected one or two", channels);
    if (rate < LowestRate || rate > HighestRate)
        throw ContentError("it has {} samples a second; expected {} to {}", rate, LowestRate, HighestRate);
}

// Full scale is 1. Positive full scale would become 32768, one more than fits, so it ends at
// 32767, while -1 gives exactly -32768.
std::int16_t ToSample(double value) { return std::int16_t(std::lround(std::clamp(value * 32768, -32768.0, 32767.0))); }

// --- OGG ---------------------------------------------------------------------------------------------------------------

struct Stream {
    std::string_view Bytes;
    std::size_t At = 0;
};

// Works like `fread`: the result counts items, and 0 tells vorbisfile that the end is reached.
// `At` never passes the size, so the subtraction can't wrap.
std::size_t ReadStream(void* target, std::size_t size, std::size_t count, void* source) {
    auto& stream = *static_cast<Stream*>(source);
    const std::size_t read = std::min(size * count, stream.Bytes.size() - stream.At);
    std::memcpy(target, stream.Bytes.data() + stream.At, read);
    stream.At += read;
    return size ? read / size : 0;
}

// Works like `fseek`: -1 leaves the position as it was. The place just behind the last byte is
// allowed, since vorbisfile goes there to learn the length.
int SeekStream(void* source, ogg_int64_t offset, int from) {
    auto& stream = *static_cast<Stream*>(source);
    const auto size = ogg_int64_t(stream.Bytes.size());
    const ogg_int64_t target = offset + (from == SEEK_SET ? 0 : from == SEEK_CUR ? ogg_int64_t(stream.At) : size);
    if (target < 0 || target > size) return -1;
    stream.At = std::size_t(target);
    return 0;
}

long TellStream(void* source) { return long(static_cast<Stream*>(source)->At); }

/// Reckons from the sizes of all packets how many frames a file holds, without decoding them.
class FrameCount {
public:
    FrameCount() {
        vorbis_info_init(&Info_);
        vorbis_comment_init(&Comment_);
        ogg_stream_init(&Packets_, 0);
    }
    ~FrameCount() {
        ogg_stream_clear(&Packets_);
        vorbis_comment_clear(&Comment_);
        vorbis_info_clear(&Info_);
    }
    FrameCount(const FrameCount&) = delete;

    void Add(ogg_page& page) {
        if (!IsPlain_) return;
        // The stream was set up with serial number 0, and libogg refuses pages with another number
        // than its own, so the first page has to supply it.
        if (ogg_page_bos(&page)) ogg_stream_reset_serialno(&Packets_, ogg_page_serialno(&page));
        // A single stream has its begin page before any header was read and nowhere else, nothing
        // after its end page, and one serial number throughout. Chained or interleaved streams
        // fail here.
        IsPlain_ = !HasEnded_ && bool(ogg_page_bos(&page)) == (Headers_ == 0) && ogg_stream_pagein(&Packets_, &page) == 0;
        HasEnded_ = ogg_page_eos(&page);
        ogg_packet packet;
        // `ogg_stream_packetout` gives 0 when it needs another page and a negative number for a
        // gap, which ends the reckoning too.
        int found = 0;
        while (IsPlain_ && (found = ogg_stream_packetout(&Packets_, &packet)) != 0) IsPlain_ = found > 0 && Add(packet);
        // Negative when no packet ends on this page. While `Size_` is 0 only headers have come, so
        // there is nothing to compare.
        const std::int64_t told = ogg_page_granulepos(&page);
        if (!IsPlain_ || Size_ == 0 || told < 0) return;
        // With 10240 frames reckoned and a last block of 2048, an end page may tell 8193 to 10240.
        // Any other page must tell exactly 10240.
        IsPlain_ = HasEnded_ ? told <= Frames_ && told > Frames_ - Size_ : told == Frames_; // the last packet may be cut
        Frames_ = told;
    }

    /// 0 for a file whose pages tell something else, or that is no single stream.
    std::int64_t Frames() const { return IsPlain_ ? Frames_ : 0; }
    const vorbis_info& Format() const { return Info_; }

private:
    // The first three packets are headers, and libvorbis needs them to tell the block sizes of the
    // rest. The first audio packet yields no frames, as it has nothing to overlap with. After it,
    // a block of 256 behind one of 2048 adds (2048 + 256) / 4 = 576.
    bool Add(ogg_packet& packet) {
        if (Headers_ < 3) return ++Headers_, vorbis_synthesis_headerin(&Info_, &Comment_, &packet) == 0;
        const long size = vorbis_packet_blocksize(&Info_, &packet);
        if (size <= 0) return false;
        if (Size_ > 0) Frames_ += (Size_ + size) / 4; // each overlaps half of the one before
        Size_ = size;
        return true;
    }

    vorbis_info Info_;
    vorbis_comment Comment_;
    ogg_stream_state Packets_;
    int Headers_ = 0;
    long Size_ = 0; // of the last packet
    std::int64_t Frames_ = 0;
    bool IsPlain_ = true, HasEnded_ = false;
};

// The decoder leaves out pages that are damaged or cut off, often without a word: the sound is only shorter.
void CheckPages(std::string_view bytes, FrameCount* count = nullptr) {
    // Frees libogg's buffer also when an error is thrown below.
    struct Pages : ogg_sync_state {
        Pages() { ogg_sync_init(this); }
        ~Pages() { ogg_sync_clear(this); }
    } pages;
    constexpr std::size_t Part = 1 << 16;
    for (std::size_t at = 0; at < bytes.size(); at += Part) {
        const std::string_view part = bytes.substr(at, Part);
        std::memcpy(ogg_sync_buffer(&pages, long(part.size())), part.data(), part.size());
        ogg_sync_wrote(&pages, long(part.size()));
        ogg_page page;
        int found;
        // Above 0 is a whole page, 0 asks for more bytes, and below 0 means that bytes had to be
        // skipped to find a page again.
        while ((found = ogg_sync_pageout(&pages, &page)) > 0)
            if (count) count->Add(page);
        // Bytes not handed over yet, plus those libogg holds but hasn't returned as a page. After
        // the last part the first term is 0, so anything left is an unfinished page.
        const std::size_t left = bytes.size() - at - part.size() + std::size_t(pages.fill - pages.returned);
        if (found < 0) throw ContentError("it is damaged {} bytes before its end", left);
        if (left > 0 && at + Part >= bytes.size()) throw ContentError("it is cut off");
    }
}

// Keeps a view of the bytes, which must outlive it. vorbisfile holds the address of `Bytes`, hence
// no copies. There is no close callback because nothing needs closing.
struct OggFile {
    explicit OggFile(std::string_view bytes) : Bytes{bytes} {
        if (const int error = ov_open_callbacks(&Bytes, &File, nullptr, 0, {ReadStream, SeekStream, nullptr, TellStream}))
            throw ContentError("it is no sound that can be read (Vorbis error {})", error);
    }
    ~OggFile() { ov_clear(&File); }
    OggFile(const OggFile&) = delete;

    /// Whole numbers, as many as fit into `target`; the result is what `ov_read` says.
    long Read(std::span<std::int16_t> target, int& link) {
        // Asks for little-endian, two-byte, signed samples. The result is in bytes, 0 at the end
        // and negative on errors, and may be less than `target` holds, so callers loop.
        return ov_read(&File, reinterpret_cast<char*>(target.data()), int(target.size_bytes()), 0, 2, 1, &link);
    }

    Stream Bytes;
    OggVorbis_File File;
};

Sound ReadOgg(std::string_view bytes) {
    CheckPages(bytes);
    OggFile file(bytes);
    const vorbis_info* info = ov_info(&file.File, -1);
    const int channels = info->channels;
    Sound sound{int(info->rate), {}};
    CheckFormat(channels, info->rate);
    // At most 64 frames are reserved per byte of the file: 1000 bytes get room for 64000 frames,
    // whatever the file claims. A sound that really is longer still grows beyond that.
    if (const ogg_int64_t total = ov_pcm_total(&file.File, -1); total > 0)
        sound.Samples.reserve(std::size_t(std::min<ogg_int64_t>(total, ogg_int64_t(bytes.size()) * 64)) * 2); // the count may be a lie

    std::int16_t part[4096];
    for (int link = 0, current = 0;;) {
        const long read = file.Read(part, current);
        if (read == 0) break;
        const double seconds = double(sound.Samples.size() / 2) / sound.Rate;
        if (read < 0) throw ContentError("it is damaged after {:.2f} seconds", seconds);
        // A chained file may switch channels or rate at each link. This is checked before the new
        // samples are added, since a `Sound` has one rate.
        if (current != link) {
            link = current;
            info = ov_info(&file.File, -1);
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
    // Values may lie at odd addresses, so they are copied out rather than read through a cast
    // pointer.
    if (at + sizeof(T) > bytes.size()) throw ContentError("it is cut off");
    T number;
    std::memcpy(&number, bytes.data() + at, sizeof number);
    return number;
}

// Whole numbers keep their top 16 bits. As the low bytes come first, 24 bits skip one byte and 32
// bits skip two: 56 34 12 is read as 0x1234. Samples of 8 bits are unsigned around 128, so 0
// becomes -32768 and 255 becomes 32512. NaN becomes silence, because clamping would let it through
// to the rounding.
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
    // The first 12 bytes are "RIFF", a size and "WAVE"; chunks follow. Unknown ones are skipped,
    // and the first "data" chunk ends the search.
    for (std::size_t at = 12; at + 8 <= bytes.size();) {
        const std::string_view name = bytes.substr(at, 4);
        const std::size_t size = Number<std::uint32_t>(bytes, at + 4);
        // `substr` shortens the chunk at the end of the file, which is how a cut-off file shows.
        const std::string_view chunk = bytes.substr(at + 8, size);
        if (chunk.size() < size) throw ContentError("it is cut off");
        if (name == "fmt ") {
            format = Number<std::uint16_t>(chunk, 0);
            channels = Number<std::uint16_t>(chunk, 2);
            // A rate of 3000000000 would not fit into an `int`. Held at 192001 it does, and
            // `CheckFormat` still refuses it.
            sound.Rate = int(std::min<std::uint32_t>(Number<std::uint32_t>(chunk, 4), HighestRate + 1));
            bits = Number<std::uint16_t>(chunk, 14);
            // The extended form keeps the real format number in the first two bytes of its
            // sub-format, at 24.
            if (format == extended) format = Number<std::uint16_t>(chunk, 24);
            CheckFormat(channels, sound.Rate);
            const bool known =
                format == plain ? bits == 8 || bits == 16 || bits == 24 || bits == 32 : format == floats && (bits == 32 || bits == 64);
            if (!known) throw ContentError("its samples have format {} with {} bits; expected whole numbers or floats", format, bits);
        } else if (name == "data") {
            if (channels == 0) throw ContentError("its samples stand before their format");
            // Rounds down, so an incomplete last frame is dropped: 10 bytes of 16-bit stereo make
            // 2 frames.
            const std::size_t width = std::size_t(bits) / 8, frames = size / (width * std::size_t(channels));
            sound.Samples.resize(frames * 2);
            // For mono, `i / 2` reads each sample twice, once for the left and once for the right.
            for (std::size_t i = 0; i < sound.Samples.size(); ++i)
                sound.Samples[i] = WavSample(chunk, (channels == 2 ? i : i / 2) * width, bits, format == floats);
            return sound;
        }
        // Chunks are padded to even lengths: one of 5 bytes moves on by 14.
        at += 8 + size + size % 2;
    }
    throw ContentError("it has no samples");
}

} // namespace

// --- Long sounds -------------------------------------------------------------------------------------------------------

struct LongSound::Decoder : OggFile {
    using OggFile::OggFile;
    // The frame that decoding would give next if nobody seeks.
    std::int64_t Next = 0;                 // frame
    std::array<std::int16_t, 2> Last = {}; // the frame before it
};

// On `nullptr` the bytes are untouched, so the caller can still read them whole; they are moved
// away only on success. Damaged pages throw instead. `Read` neither resamples nor doubles mono, so
// the rate must match and there must be two channels. A file that `FrameCount` can't reckon counts
// as 0 frames and fails any positive minimum.
std::unique_ptr<LongSound> LongSound::Open(std::string& bytes, int rate, double leastSeconds) {
    if (!bytes.starts_with("OggS")) return nullptr;
    FrameCount count;
    CheckPages(bytes, &count);
    if (count.Frames() < std::int64_t(leastSeconds * rate) || count.Format().rate != rate || count.Format().channels != 2) return nullptr;
    return std::unique_ptr<LongSound>(new LongSound(std::move(bytes), count.Frames()));
}

// The decoder looks into `Bytes_` itself, so the string must be in place before the decoder is
// made and stay unchanged while it lives.
LongSound::LongSound(std::string bytes, std::int64_t frames)
    : Bytes_(std::move(bytes)), Frames_(frames), Decoder_(std::make_unique<Decoder>(Bytes_)) {}
LongSound::~LongSound() = default;

// `target` takes whole stereo frames. Reading 16385 frames from 0 leaves `Next` at 16385; a read
// from 16384 then takes its first frame from `Last` and decodes on without a seek.
void LongSound::Read(std::int64_t begin, std::span<std::int16_t> target) {
    Decoder& file = *Decoder_;
    if (begin + 1 == file.Next) { // pieces share a frame with their neighbours
        std::ranges::copy(file.Last, target.begin());
        target = target.subspan(2);
    } else if (begin != file.Next) {
        ov_pcm_seek(&file.File, begin);
        file.Next = begin;
    }
    for (int link = 0; !target.empty();) {
        const long read = file.Read(target, link);
        if (read <= 0) break;
        const std::size_t samples = std::size_t(read) / sizeof target[0];
        // Must come before `target` moves on: these are the two samples just decoded last.
        std::copy_n(target.begin() + long(samples) - 2, 2, file.Last.begin());
        file.Next += long(samples) / 2;
        target = target.subspan(samples);
    }
    // Behind the end, or where decoding fails, there is silence: 1500 frames asked of a sound of
    // 1000 end with 500 empty ones.
    std::ranges::fill(target, std::int16_t(0));
}

Sound ReadSound(std::string_view bytes) {
    if (bytes.starts_with("OggS")) return ReadOgg(bytes);
    // The `min` keeps `substr` from throwing on fewer than 8 bytes.
    if (bytes.starts_with("RIFF") && bytes.substr(std::min<std::size_t>(8, bytes.size())).starts_with("WAVE")) return ReadWav(bytes);
    throw ContentError("it is neither OGG nor WAV");
}

// Expects interleaved stereo. The 36 counts what stands between the size field and the samples: 4
// for "WAVE", 24 for the format chunk and 8 for the head of the data chunk.
std::string WriteWav(std::span<const std::int16_t> samples, int rate) {
    constexpr std::uint16_t plain = 1, channels = 2, bits = 16, frameBytes = channels * bits / 8;
    const auto dataBytes = std::uint32_t(samples.size_bytes());
    std::string file;
    // Writes each number as wide as its type, so the types in the calls make up the file's layout.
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
    // From 44100 to 48000 the common divisor is 300, giving 160 places and a step of 147: output
    // frame 2 lies at 294 / 160, so behind input frame 1 at place 134.
    const std::int64_t common = std::gcd(rate, sound.Rate), places = rate / common, step = sound.Rate / common;
    // Going up, 0.96 is kept and 34 taps do. Halving the rate keeps 0.48, and the filter grows to
    // 68 taps to stay as sharp.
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
            // Distance of the tap from the output place, in input frames. At place 0 the tap `half
            // - 1` has distance 0, where the sine quotient would be 0 / 0 and its limit 1 is used.
            const double x = tap - half + 1 - double(place) / double(places), angle = std::numbers::pi * x * kept;
            row[tap] = float((angle == 0 ? 1 : std::sin(angle) / angle) * window(x));
            sum += row[tap];
        }
        // Makes each row add up to 1, so that a constant level stays the same at all places.
        for (int tap = 0; tap < taps; ++tap) row[tap] = float(row[tap] / sum);
    }

    const auto frames = std::int64_t(sound.Samples.size() / 2);
    // Rounds up: 100 frames from 44100 to 48000 become 109. An empty sound stays empty.
    Sound result{rate, std::vector<std::int16_t>(std::size_t((frames * places + step - 1) / step) * 2)};
    for (std::int64_t out = 0; out < std::int64_t(result.Samples.size() / 2); ++out) {
        const std::int64_t first = out * step / places - half + 1;
        const float* row = &weights[std::size_t(out * step % places * taps)];
        float left = 0, right = 0;
        // Taps before the start or behind the end are left out, which treats the surroundings as
        // silence.
        const int from = int(std::max<std::int64_t>(0, -first)), to = int(std::min<std::int64_t>(taps, frames - first));
        for (int tap = from; tap < to; ++tap) {
            const std::int16_t* in = &sound.Samples[std::size_t(first + tap) * 2];
            left += row[tap] * float(in[0]);
            right += row[tap] * float(in[1]);
        }
        // The filter can overshoot loud input; `ToSample` clamps that instead of letting it wrap.
        result.Samples[std::size_t(out) * 2] = ToSample(double(left) / 32768);
        result.Samples[std::size_t(out) * 2 + 1] = ToSample(double(right) / 32768);
    }
    return result;
}

} // namespace engine
