#include "engine/graphics/Picture.h"

#include "engine/graphics/GraphicsDevice.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <mutex>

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

std::uint32_t Premultiply(const Pixel& pixel) {
    const auto times = [&](std::uint32_t value) { return (value * pixel.A + 127) / 255; };
    return times(pixel.R) | times(pixel.G) << 8 | times(pixel.B) << 16 | std::uint32_t(pixel.A) << 24;
}

/// Half as wide and high; each pixel is the mean of four.
std::vector<std::uint32_t> Halve(const std::vector<std::uint32_t>& pixels, glm::ivec2& size) {
    const glm::ivec2 half = glm::max(size / 2, 1);
    std::vector<std::uint32_t> smaller(std::size_t(half.x) * std::size_t(half.y));
    for (int y = 0; y < half.y; ++y) {
        const std::uint32_t* lower = pixels.data() + std::size_t(y * 2) * std::size_t(size.x);
        const std::uint32_t* upper = size.y > 1 ? lower + size.x : lower;
        std::uint32_t* target = smaller.data() + std::size_t(y) * std::size_t(half.x);
        const int next = size.x > 1 ? 1 : 0;
        for (int x = 0; x < half.x; ++x) {
            const std::uint32_t a = lower[x * 2], b = lower[x * 2 + next], c = upper[x * 2], d = upper[x * 2 + next];
            constexpr std::uint32_t even = 0x00FF00FF; // two channels at once, each with room for its carry
            const std::uint32_t redBlue = (a & even) + (b & even) + (c & even) + (d & even) + 0x00020002;
            const std::uint32_t greenAlpha = (a >> 8 & even) + (b >> 8 & even) + (c >> 8 & even) + (d >> 8 & even) + 0x00020002;
            target[x] = (redBlue >> 2 & even) | (greenAlpha >> 2 & even) << 8;
        }
    }
    size = half;
    return smaller;
}

} // namespace

Picture::~Picture() {
    const std::lock_guard lock(AllWaiting().Mutex);
    std::erase(AllWaiting().Pictures, this);
}

void Picture::Decode(std::string bytes) {
    SetBitmap(Bitmap::FromFile(bytes), true);
    const std::lock_guard lock(AllWaiting().Mutex);
    AllWaiting().Pictures.push_back(this);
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
    if (pixels.Size != Size_) Texture_.reset();
    SetBitmap(pixels, false);
}

void Picture::SetBitmap(const Bitmap& bitmap, bool withSmallerCopies) {
    Levels_.resize(1);
    Levels_[0].resize(bitmap.Pixels.size());
    std::ranges::transform(bitmap.Pixels, Levels_[0].begin(), Premultiply);
    glm::ivec2 size = bitmap.Size;
    while (withSmallerCopies && (size.x > 1 || size.y > 1)) Levels_.push_back(Halve(Levels_.back(), size));
    Alpha_.clear();
    Size_ = bitmap.Size;
}

void Picture::SetEmpty(const glm::ivec2& size) {
    if (size == Size_) return;
    Texture_.reset();
    Alpha_.clear();
    Size_ = size;
    SetReady();
}

Texture& Picture::MakeTexture(int levels) const {
    if (!Texture_) Texture_ = std::make_unique<Texture>(Size_, Texture::Kind::Color, Filter_, levels);
    return *Texture_;
}

void Picture::Upload() const {
    Texture& texture = MakeTexture(int(Levels_.size()));
    for (std::size_t level = 0; level < Levels_.size(); ++level)
        texture.Write({0, 0}, glm::max(Size_ >> int(level), 1), Levels_[level].data(), int(level));
    Levels_.clear();
    Levels_.shrink_to_fit();
}

void Picture::UploadWaiting(double seconds) {
    const auto start = std::chrono::steady_clock::now();
    do {
        const Picture* next = nullptr;
        {
            const std::lock_guard lock(AllWaiting().Mutex);
            auto& pictures = AllWaiting().Pictures;
            const auto ready = std::ranges::find_if(pictures, &Picture::IsReady);
            if (ready == pictures.end()) return;
            next = *ready;
            pictures.erase(ready);
        }
        next->GetTexture();
    } while (std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count() < seconds);
}

Bitmap Picture::ReadPixels() const {
    if (!IsReady()) throw Error("{} has no pixels yet", Path());
    std::vector<std::uint32_t> drawn;
    if (Levels_.empty()) drawn = GraphicsDevice::ReadTexture(*GetTexture());
    Bitmap bitmap(Size_);
    std::ranges::transform(Levels_.empty() ? drawn : Levels_[0], bitmap.Pixels.begin(), GraphicsDevice::Unmultiply);
    return bitmap;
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
