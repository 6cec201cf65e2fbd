/*
 * Turns image files or bitmaps into textures in steps that can run at different times and on
 * different threads. Decode fills Decoded_ with premultiplied levels and queues the picture, or
 * keeps just the file and its size when the pixels can wait. GetTexture, called by whoever draws
 * or by UploadWaiting, has Upload write the levels to Texture_ and empty them, so filled levels
 * mean that an upload is due. Large pictures lose their empty edges on the way, and LowerLeft
 * remembers where the held part belongs.
 */
#include "engine/graphics/Picture.h"

#include "engine/graphics/GraphicsDevice.h"
#include "engine/task/Waits.h"

#include <algorithm>
#include <atomic>
#include <bit>
#include <chrono>
#include <cmath>
#include <mutex>
#include <optional>
#include <semaphore>

namespace engine {

namespace {

// What workers have decoded and nobody has drawn yet.
struct Waiting {
    // Guards the list, which workers fill while the main thread empties it.
    std::mutex Mutex;
    std::vector<const Picture*> Pictures;
};
Waiting& AllWaiting() {
    // Deliberately not destroyed, so that a picture that ends late, while the program exits, can
    // still lock the mutex and take itself off the list.
    static Waiting& waiting = *new Waiting;
    return waiting;
}

std::atomic<bool> AllDecodeLate = false;

/// Of a PNG file with a beginning and an end, which names its size at a fixed place.
std::optional<glm::ivec2> SizeOfWholePng(std::string_view file) {
    // Checks the signature and the closing chunk. A file without both gives no size, so Decode
    // decodes it at once instead of putting it off.
    if (!file.starts_with("\x89PNG\r\n\x1A\n") || !file.ends_with("IEND\xAE\x42\x60\x82")) return {};
    const auto read = [&](std::size_t at) {
        int number = 0;
        // The highest byte comes first: 0, 0, 1, 44 makes 300. The cast keeps bytes above 127 from
        // counting as negative.
        for (const char byte : file.substr(at, 4)) number = number << 8 | std::uint8_t(byte);
        return number;
    };
    return glm::ivec2(read(16), read(20));
}

constexpr std::size_t LevelsWhenCut = 5; // down to a sixteenth of its size

// Written so that compilers do several pixels at once: large pictures are most of what a screen waits for.

constexpr std::uint32_t EvenChannels = 0x00FF00FF; // two at once, each with room for its carry

std::uint32_t Bits(const Pixel& pixel) { return std::bit_cast<std::uint32_t>(pixel); }
Pixel FromBits(std::uint32_t bits) { return std::bit_cast<Pixel>(bits); }

Pixel Premultiply(const Pixel& pixel) {
    const std::uint32_t all = Bits(pixel);
    const auto timesAlpha = [&](std::uint32_t channels) { // over 255, rounded
        // Adding half and then folding the upper byte back in divides by 255 without a division:
        // 200 at alpha 128 is 25600 + 128 = 25728, plus 100 is 25828, and shifted by 8 gives 100.
        // Even 255 times 255 stays below 65536, so no channel spills into its neighbour.
        const std::uint32_t product = channels * (all >> 24) + 0x00800080;
        return (product + (product >> 8 & EvenChannels)) >> 8 & EvenChannels;
    };
    // The alpha's own place holds 255 instead of the alpha, so multiplying gives back the alpha
    // and not its square.
    return FromBits(timesAlpha(all & EvenChannels) | timesAlpha((all >> 8 & 0xFF) | 0x00FF0000) << 8);
}

/// Half as wide and high; each pixel is the mean of four.
Bitmap Halve(const Bitmap& whole) {
    const glm::ivec2 size = whole.Size;
    // A side of one pixel stays one, so a 4 by 1 picture still shrinks to 2 by 1 and then to 1 by
    // 1.
    Bitmap smaller(glm::max(size / 2, 1));
    const auto fill = [&](auto next) {
        for (int y = 0; y < smaller.Size.y; ++y) {
            const Pixel* lower = &whole.At(0, y * 2);
            // With a single row there is no upper one, so the lower row counts twice.
            const Pixel* upper = size.y > 1 ? lower + size.x : lower;
            Pixel* target = &smaller.At(0, y);
            for (int x = 0; x < smaller.Size.x; ++x) {
                const std::uint32_t a = Bits(lower[x * 2]), b = Bits(lower[x * 2 + next]), c = Bits(upper[x * 2]),
                                    d = Bits(upper[x * 2 + next]);
                const auto mean = [&](int shift) {
                    const auto channels = [&](std::uint32_t pixel) { return pixel >> shift & EvenChannels; };
                    // Adds 2 before dividing by 4, to round: 1, 2, 2, 2 sum to 7 and give 2. Four
                    // channels make at most 1022, which fits the 16 bits each has.
                    return (channels(a) + channels(b) + channels(c) + channels(d) + 0x00020002) >> 2 & EvenChannels;
                };
                target[x] = FromBits(mean(0) | mean(8) << 8);
            }
        }
    };
    // The step to the right-hand neighbour is a constant in each instance of the loop. For a
    // picture one pixel wide it is 0, so that its only column is read twice and nothing beyond the
    // row.
    if (size.x > 1) fill(std::integral_constant<int, 1>());
    else fill(std::integral_constant<int, 0>());
    return smaller;
}

/// What is left ends in an empty pixel of its smallest copy, since all around it looks like its edge.
Bitmap CutEmptyEdges(Bitmap whole, const PictureParts& parts, glm::ivec2& lowerLeft) {
    constexpr int step = 1 << (LevelsWhenCut - 1);
    // Starts inside out, so that the first part sets both bounds. A picture without parts holds
    // nothing and starts at 0 and 0, which leaves a corner of at most 32 by 32 pixels.
    glm::vec2 low(parts.AreKnown() ? 1 : 0), high(0);
    for (const PicturePart& part : parts.Joined()) {
        low = glm::min(low, part.From);
        high = glm::max(high, part.To);
    }
    const glm::vec2 size = whole.Size;
    // Both bounds move outwards to multiples of 16, with at least one step to spare, so they fall
    // on whole pixels in each smaller copy. In a width of 1024, a part from 0.25 to 0.5 covers 256
    // to 512 and is kept from 240 to 544.
    const glm::ivec2 from = glm::max(glm::ivec2(low * size) / step - 1, 0) * step;
    const glm::ivec2 to = glm::min((glm::ivec2(high * size) / step + 2) * step, whole.Size);
    if (to - from == whole.Size) return whole;
    lowerLeft = from;
    Bitmap part(to - from);
    for (int y = 0; y < part.Size.y; ++y) std::copy_n(&whole.At(from.x, from.y + y), part.Size.x, &part.At(0, y));
    return part;
}

} // namespace

void Picture::DecodeLate(bool late) { AllDecodeLate = late; }

// The waiting list holds plain pointers, so a picture has to leave it before its memory goes.
Picture::~Picture() { StopWaiting(); }

void Picture::Decode(std::string bytes) {
    const auto size = Sleeps_ || AllDecodeLate ? SizeOfWholePng(bytes) : std::nullopt;
    if (size) {
        // The size is known from here on, though there are no pixels yet; Parts stay unknown until
        // the file is decoded.
        Decoded_.Size = *size;
        File_ = std::move(bytes);
    } else {
        Decoded_ = DecodeFile(bytes);
        WaitForUpload();
    }
}

Picture::Decoded Picture::DecodeFile(const std::string& file) {
    // Meanwhile a picture as large as the screen takes 20 MB: few at a time are done nearly as soon as all at once.
    static std::counting_semaphore<> places(3);
    // Gives its place back even when decoding throws; otherwise three broken files would block
    // later decoding for good.
    struct Place {
        Place() { places.acquire(); }
        ~Place() { places.release(); }
    } place;
    return DecodeBitmap(Bitmap::FromFile(file), true);
}

/// Who looks at a picture that has its pixels later gets them now.
void Picture::DecodeIfLate() const {
    if (!IsAsleep()) return;
    Decoded_ = DecodeFile(File_);
    // A picture that sleeps keeps its file, to decode it again after ReleasePixels. Others have no
    // more use for it.
    if (!Sleeps_) File_.clear();
}

Task<> Picture::LoadPixelsAsync(std::shared_ptr<Picture> picture) {
    picture->ArePixelsWanted_ = true;
    // A second caller waits for the decoding under way instead of starting another. What is wanted
    // may have changed by then, so the conditions are checked afterwards.
    if (picture->IsLoadingPixels_) co_await Until([picture] { return !picture->IsLoadingPixels_; });
    if (!picture->ArePixelsWanted_ || !picture->IsAsleep() || AllDecodeLate) co_return;
    struct Loading {
        std::shared_ptr<Picture> Of;
        // The flag is reset by the destructor, so callers waiting for it go on even if decoding
        // throws.
        explicit Loading(std::shared_ptr<Picture> of) : Of(std::move(of)) { Of->IsLoadingPixels_ = true; }
        ~Loading() { Of->IsLoadingPixels_ = false; }
    } loading(picture);
    // The worker gets its own copy of the file, since File_ may be cleared on the main thread
    // meanwhile.
    auto decoded = co_await OnWorker([file = picture->File_] { return DecodeFile(file); });
    if (!picture->ArePixelsWanted_ || !picture->IsAsleep()) co_return; // somebody couldn't wait
    picture->Decoded_ = std::move(decoded);
    picture->WaitForUpload();
}

void Picture::ReleasePixels() {
    // Without a file the pixels couldn't be made again, so such a picture keeps them.
    if (File_.empty()) return;
    ArePixelsWanted_ = false;
    // If it stayed on the list, UploadWaiting would decode it again right after its pixels were
    // released.
    StopWaiting();
    Decoded_.Levels.clear();
    Texture_.reset();
    Whole_.reset();
}

void Picture::WaitForUpload() {
    const std::lock_guard lock(AllWaiting().Mutex);
    AllWaiting().Pictures.push_back(this);
}

void Picture::StopWaiting() {
    const std::lock_guard lock(AllWaiting().Mutex);
    std::erase(AllWaiting().Pictures, this);
}

std::shared_ptr<Picture> Picture::FromPixels(const Bitmap& pixels, Texture::Filter filter) {
    auto picture = std::make_shared<Picture>();
    picture->Filter_ = filter;
    picture->SetPixels(pixels);
    picture->SetReady();
    return picture;
}

void Picture::SetPixels(const Bitmap& pixels) {
    if (pixels.Pixels.empty()) throw ArgumentError("a picture needs at least one pixel");
    // A texture of the same size is kept and overwritten by the next upload. The cached alpha and
    // whole picture show the old pixels and are dropped in either case.
    if (Texture_ && Texture_->Size() != pixels.Size) Texture_.reset();
    File_.clear();
    Alpha_.clear();
    Whole_.reset();
    Decoded_ = DecodeBitmap(pixels, false);
}

Picture::Decoded Picture::DecodeBitmap(Bitmap bitmap, bool withSmallerCopies) {
    // Comes before everything else: PictureParts expects premultiplied pixels, and halving them
    // keeps the colour of transparent pixels from bleeding into visible ones.
    std::ranges::transform(bitmap.Pixels, bitmap.Pixels.begin(), Premultiply);
    Decoded decoded;
    const glm::ivec2 size = decoded.Size = bitmap.Size;
    if (withSmallerCopies) {
        PictureParts::Find(bitmap, decoded.Parts, decoded.ShiftedParts);
        if (size.x * size.y >= Texture::Large) bitmap = CutEmptyEdges(std::move(bitmap), decoded.Parts, decoded.LowerLeft);
    }
    auto& levels = decoded.Levels;
    levels.push_back(std::move(bitmap));
    // An uncut picture is halved down to a single pixel, 11 levels for 1024 by 512. A cut one
    // stops at five, as its edges were aligned for no more.
    const std::size_t most = levels[0].Size == size ? 32 : LevelsWhenCut;
    while (withSmallerCopies && levels.size() < most && levels.back().Pixels.size() > 1) levels.push_back(Halve(levels.back()));
    return decoded;
}

void Picture::SetEmpty(const glm::ivec2& size) {
    if (size == Decoded_.Size) return;
    Texture_.reset();
    Alpha_.clear();
    Decoded_.Size = size;
    SetReady();
}

Texture& Picture::MakeTexture() const {
    if (Texture_) return *Texture_;
    // A picture that is drawn into has no levels, so its texture gets the full size and a single
    // level.
    const glm::ivec2 held = Decoded_.Levels.empty() ? Decoded_.Size : Decoded_.Levels[0].Size;
    Texture_ = std::make_unique<Texture>(held, Texture::Kind::Color, Filter_, std::max(int(Decoded_.Levels.size()), 1));
    Texture_->PictureSize = Decoded_.Size;
    Texture_->LowerLeft = Decoded_.LowerLeft;
    return *Texture_;
}

void Picture::Upload() const {
    // Has to come first, because MakeTexture takes the size and the number of levels from what was
    // decoded.
    DecodeIfLate();
    Texture& texture = MakeTexture();
    for (int level = 0; const Bitmap& bitmap : Decoded_.Levels) texture.Write({0, 0}, bitmap.Size, bitmap.Pixels.data(), level++);
    // Tells GetTexture that nothing is left to upload, and frees the main memory.
    Decoded_.Levels.clear();
    Decoded_.Levels.shrink_to_fit();
}

void Picture::UploadWaiting(double seconds) {
    const auto start = std::chrono::steady_clock::now();
    do {
        // Held during the upload too: a destructor on another thread waits in StopWaiting until
        // the picture is no longer in use. It is released between pictures, so workers can add
        // theirs.
        const std::lock_guard lock(AllWaiting().Mutex); // what nobody wants any more may end on a worker, but not meanwhile
        auto& pictures = AllWaiting().Pictures;
        // Decode puts a picture on the list before it is marked ready, so some entries have to be
        // left for a later call.
        const auto ready = std::ranges::find_if(pictures, &Picture::IsReady);
        if (ready == pictures.end()) return;
        const Picture* next = *ready;
        pictures.erase(ready);
        // If somebody has drawn it already, this finds the levels empty and costs next to nothing.
        next->GetTexture();
    } while (std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count() < seconds);
}

Bitmap Picture::ReadPixels() const {
    if (!IsReady()) throw Error("{} has no pixels yet", Path());
    DecodeIfLate();
    Bitmap whole(Decoded_.Size), drawn;
    // Once uploaded, the pixels exist only in the texture and have to be read back, which is slow;
    // before that they are taken from the first level.
    if (Decoded_.Levels.empty()) drawn = GraphicsDevice::ReadTexture(*GetTexture());
    const Bitmap& held = Decoded_.Levels.empty() ? drawn : Decoded_.Levels[0];
    for (int y = 0; y < held.Size.y; ++y)
        std::transform(&held.At(0, y), &held.At(0, y) + held.Size.x, &whole.At(Decoded_.LowerLeft.x, Decoded_.LowerLeft.y + y),
                       GraphicsDevice::Unmultiply);
    return whole;
}

const Texture* Picture::GetWholeTexture() const {
    const Texture* texture = GetTexture();
    // Equal sizes mean that no edges were cut, so one texture serves both purposes. Otherwise a
    // second, full-size picture is made once and kept.
    if (!texture || texture->Size() == Decoded_.Size) return texture;
    if (!Whole_) Whole_ = FromPixels(ReadPixels(), Filter_);
    return Whole_->GetTexture();
}

float Picture::AlphaAt(const glm::vec2& place) const {
    if (!IsReady()) return 0;
    if (Alpha_.empty()) {
        const Bitmap bitmap = ReadPixels();
        Alpha_.resize(bitmap.Pixels.size());
        std::ranges::transform(bitmap.Pixels, Alpha_.begin(), &Pixel::A);
    }
    // The upper edge belongs to the last pixel: 1 times a width of 100 is 100 and becomes 99.
    // Places outside read the nearest edge.
    const glm::ivec2 pixel = glm::clamp(glm::ivec2(glm::floor(place * glm::vec2(Decoded_.Size))), glm::ivec2(0), Decoded_.Size - 1);
    return float(Alpha_[std::size_t(pixel.y) * std::size_t(Decoded_.Size.x) + std::size_t(pixel.x)]) / 255;
}

} // namespace engine
