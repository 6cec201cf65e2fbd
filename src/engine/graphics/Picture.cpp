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
    std::mutex Mutex;
    std::vector<const Picture*> Pictures;
};
Waiting& AllWaiting() {
    static Waiting& waiting = *new Waiting;
    return waiting;
}

std::atomic<bool> AllDecodeLate = false;

/// Of a PNG file with a beginning and an end, which names its size at a fixed place.
std::optional<glm::ivec2> SizeOfWholePng(std::string_view file) {
    if (!file.starts_with("\x89PNG\r\n\x1A\n") || !file.ends_with("IEND\xAE\x42\x60\x82")) return {};
    const auto read = [&](std::size_t at) {
        int number = 0;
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
        const std::uint32_t product = channels * (all >> 24) + 0x00800080;
        return (product + (product >> 8 & EvenChannels)) >> 8 & EvenChannels;
    };
    return FromBits(timesAlpha(all & EvenChannels) | timesAlpha((all >> 8 & 0xFF) | 0x00FF0000) << 8);
}

/// Half as wide and high; each pixel is the mean of four.
Bitmap Halve(const Bitmap& whole) {
    const glm::ivec2 size = whole.Size;
    Bitmap smaller(glm::max(size / 2, 1));
    const auto fill = [&](auto next) {
        for (int y = 0; y < smaller.Size.y; ++y) {
            const Pixel* lower = &whole.At(0, y * 2);
            const Pixel* upper = size.y > 1 ? lower + size.x : lower;
            Pixel* target = &smaller.At(0, y);
            for (int x = 0; x < smaller.Size.x; ++x) {
                const std::uint32_t a = Bits(lower[x * 2]), b = Bits(lower[x * 2 + next]), c = Bits(upper[x * 2]),
                                    d = Bits(upper[x * 2 + next]);
                const auto mean = [&](int shift) {
                    const auto channels = [&](std::uint32_t pixel) { return pixel >> shift & EvenChannels; };
                    return (channels(a) + channels(b) + channels(c) + channels(d) + 0x00020002) >> 2 & EvenChannels;
                };
                target[x] = FromBits(mean(0) | mean(8) << 8);
            }
        }
    };
    if (size.x > 1) fill(std::integral_constant<int, 1>());
    else fill(std::integral_constant<int, 0>());
    return smaller;
}

} // namespace

void Picture::DecodeLate(bool late) { AllDecodeLate = late; }

Picture::~Picture() { StopWaiting(); }

void Picture::Decode(std::string bytes) {
    const auto size = Sleeps_ || AllDecodeLate ? SizeOfWholePng(bytes) : std::nullopt;
    if (size) {
        Size_ = *size;
        File_ = std::move(bytes);
    } else {
        DecodeFile(bytes);
        WaitForUpload();
    }
}

void Picture::DecodeFile(const std::string& file) {
    // Meanwhile a picture as large as the screen takes 20 MB: few at a time are done nearly as soon as all at once.
    static std::counting_semaphore<> places(3);
    struct Place {
        Place() { places.acquire(); }
        ~Place() { places.release(); }
    } place;
    SetBitmap(Bitmap::FromFile(file), true);
}

/// Who looks at a picture that has its pixels later gets them now.
void Picture::DecodeIfLate() const {
    if (!IsAsleep()) return;
    auto& self = const_cast<Picture&>(*this);
    self.DecodeFile(File_);
    if (!Sleeps_) self.File_.clear();
}

Task<> Picture::LoadPixelsAsync(std::shared_ptr<Picture> picture) {
    if (picture->IsLoadingPixels_) co_await Until([picture] { return !picture->IsLoadingPixels_; });
    if (!picture->IsAsleep() || AllDecodeLate) co_return;
    struct Loading {
        std::shared_ptr<Picture> Of;
        explicit Loading(std::shared_ptr<Picture> of) : Of(std::move(of)) { Of->IsLoadingPixels_ = true; }
        ~Loading() { Of->IsLoadingPixels_ = false; }
    } loading(picture);
    const auto decoded = co_await OnWorker([file = picture->File_] {
        auto decoded = std::make_shared<Picture>();
        decoded->DecodeFile(file);
        return decoded;
    });
    if (!picture->IsAsleep()) co_return; // somebody couldn't wait
    picture->Levels_ = std::move(decoded->Levels_);
    picture->LowerLeft_ = decoded->LowerLeft_;
    picture->Parts_ = std::move(decoded->Parts_);
    picture->ShiftedParts_ = std::move(decoded->ShiftedParts_);
    picture->WaitForUpload();
}

void Picture::ReleasePixels() {
    if (File_.empty()) return;
    StopWaiting();
    Levels_.clear();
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
    if (Texture_ && Texture_->Size() != pixels.Size) Texture_.reset();
    File_.clear();
    SetBitmap(pixels, false);
}

void Picture::SetBitmap(Bitmap bitmap, bool withSmallerCopies) {
    std::ranges::transform(bitmap.Pixels, bitmap.Pixels.begin(), Premultiply);
    Size_ = bitmap.Size;
    LowerLeft_ = {0, 0};
    Parts_ = ShiftedParts_ = {};
    Alpha_.clear();
    Whole_.reset();
    if (withSmallerCopies) {
        PictureParts::Find(bitmap, Parts_, ShiftedParts_);
        if (Size_.x * Size_.y >= Texture::Large) bitmap = CutEmptyEdges(std::move(bitmap));
    }
    Levels_.clear();
    Levels_.push_back(std::move(bitmap));
    const std::size_t most = Levels_[0].Size == Size_ ? 32 : LevelsWhenCut;
    while (withSmallerCopies && Levels_.size() < most && Levels_.back().Pixels.size() > 1) Levels_.push_back(Halve(Levels_.back()));
}

/// What is left ends in an empty pixel of its smallest copy, since all around it looks like its edge.
Bitmap Picture::CutEmptyEdges(Bitmap whole) {
    constexpr int step = 1 << (LevelsWhenCut - 1);
    glm::vec2 low(Parts_.AreKnown() ? 1 : 0), high(0);
    for (const PicturePart& part : Parts_.Joined()) {
        low = glm::min(low, part.From);
        high = glm::max(high, part.To);
    }
    const glm::vec2 size = Size_;
    const glm::ivec2 from = glm::max(glm::ivec2(low * size) / step - 1, 0) * step;
    const glm::ivec2 to = glm::min((glm::ivec2(high * size) / step + 2) * step, Size_);
    if (to - from == Size_) return whole;
    LowerLeft_ = from;
    Bitmap part(to - from);
    for (int y = 0; y < part.Size.y; ++y) std::copy_n(&whole.At(from.x, from.y + y), part.Size.x, &part.At(0, y));
    return part;
}

void Picture::SetEmpty(const glm::ivec2& size) {
    if (size == Size_) return;
    Texture_.reset();
    Alpha_.clear();
    Size_ = size;
    SetReady();
}

Texture& Picture::MakeTexture() const {
    if (Texture_) return *Texture_;
    const glm::ivec2 held = Levels_.empty() ? Size_ : Levels_[0].Size;
    Texture_ = std::make_unique<Texture>(held, Texture::Kind::Color, Filter_, std::max(int(Levels_.size()), 1));
    Texture_->PictureSize = Size_;
    Texture_->LowerLeft = LowerLeft_;
    return *Texture_;
}

void Picture::Upload() const {
    DecodeIfLate();
    Texture& texture = MakeTexture();
    for (int level = 0; const Bitmap& bitmap : Levels_) texture.Write({0, 0}, bitmap.Size, bitmap.Pixels.data(), level++);
    Levels_.clear();
    Levels_.shrink_to_fit();
}

void Picture::UploadWaiting(double seconds) {
    const auto start = std::chrono::steady_clock::now();
    do {
        const std::lock_guard lock(AllWaiting().Mutex); // what nobody wants any more may end on a worker, but not meanwhile
        auto& pictures = AllWaiting().Pictures;
        const auto ready = std::ranges::find_if(pictures, &Picture::IsReady);
        if (ready == pictures.end()) return;
        const Picture* next = *ready;
        pictures.erase(ready);
        next->GetTexture();
    } while (std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count() < seconds);
}

Bitmap Picture::ReadPixels() const {
    if (!IsReady()) throw Error("{} has no pixels yet", Path());
    DecodeIfLate();
    Bitmap whole(Size_), drawn;
    if (Levels_.empty()) drawn = GraphicsDevice::ReadTexture(*GetTexture());
    const Bitmap& held = Levels_.empty() ? drawn : Levels_[0];
    for (int y = 0; y < held.Size.y; ++y)
        std::transform(&held.At(0, y), &held.At(0, y) + held.Size.x, &whole.At(LowerLeft_.x, LowerLeft_.y + y), GraphicsDevice::Unmultiply);
    return whole;
}

const Texture* Picture::GetWholeTexture() const {
    const Texture* texture = GetTexture();
    if (!texture || texture->Size() == Size_) return texture;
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
    const glm::ivec2 pixel = glm::clamp(glm::ivec2(glm::floor(place * glm::vec2(Size_))), glm::ivec2(0), Size_ - 1);
    return float(Alpha_[std::size_t(pixel.y) * std::size_t(Size_.x) + std::size_t(pixel.x)]) / 255;
}

} // namespace engine
