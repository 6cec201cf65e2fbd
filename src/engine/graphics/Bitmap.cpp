#include "engine/graphics/Bitmap.h"

#include "engine/base/Error.h"
#include "engine/base/File.h"

#include <algorithm>
#include <cstring>
#include <memory>
#include <optional>
#include <string_view>
#include <vector>

#define STB_IMAGE_IMPLEMENTATION
#define STB_IMAGE_STATIC
#define STBI_ONLY_PNG
#define STBI_ONLY_JPEG
#define STBI_NO_STDIO
#define STB_IMAGE_WRITE_IMPLEMENTATION
#define STB_IMAGE_WRITE_STATIC
#define STBI_WRITE_NO_STDIO
#pragma clang diagnostic push
#pragma clang diagnostic ignored "-Wunused-function"
#pragma clang diagnostic ignored "-Wmissing-field-initializers"
#include <stb/stb_image.h>
#include <stb/stb_image_write.h>
#pragma clang diagnostic pop

namespace engine {

namespace {
std::uint8_t ToByte(float value) { return value > 0 ? std::uint8_t((value < 1 ? value : 1) * 255 + 0.5f) : std::uint8_t(0); }

// --- PNG files of plain colours ---
// All of the game's own are of this kind, and a screen waits for them most of its time. stb_image reads them byte by byte; four channels
// at once take a quarter of the steps.

using Channels = std::uint8_t __attribute__((ext_vector_type(4)));
using Wide = std::int16_t __attribute__((ext_vector_type(4)));

/// The neighbour that comes closest to left + above - corner.
Wide Nearest(Wide left, Wide above, Wide corner) {
    const Wide down = above - corner, right = left - corner;
    const Wide toLeft = __builtin_elementwise_abs(down), toAbove = __builtin_elementwise_abs(right),
               toCorner = __builtin_elementwise_abs(down + right);
    const Wide least = __builtin_elementwise_min(toLeft, __builtin_elementwise_min(toAbove, toCorner));
    return toLeft == least ? left : (toAbove == least ? above : corner);
}

/// Each row begins with the way in which its pixels were foretold; then comes what was wrong with that. `Bytes` has a pixel in the file.
/// The upper row comes first.
template <int Bytes>
bool ReadRows(const std::uint8_t* file, Bitmap& bitmap) {
    const int width = bitmap.Size.x;
    const std::vector<Pixel> nothing(static_cast<std::size_t>(width));
    const Pixel* above = nothing.data();
    for (int y = 0; y < bitmap.Size.y; ++y) {
        Pixel* row = &bitmap.At(0, y);
        const auto read = [&]<class Numbers>(Numbers left, auto foretell) {
            Numbers corner = left;
            for (int x = 0; x < width; ++x, file += Bytes) {
                Channels error, aboveIt;
                std::memcpy(&error, file, sizeof error);
                std::memcpy(&aboveIt, above + x, sizeof aboveIt);
                const auto up = __builtin_convertvector(aboveIt, Numbers);
                left = (__builtin_convertvector(error, Numbers) + foretell(left, up, corner)) & 255;
                corner = up;
                const Channels pixel = __builtin_convertvector(left, Channels);
                std::memcpy(row + x, &pixel, sizeof pixel);
            }
        };
        switch (*file++) {
        case 0:
            read(Channels(0), [](Channels, Channels, Channels) { return Channels(0); });
            break;
        case 1:
            read(Channels(0), [](Channels left, Channels, Channels) { return left; });
            break;
        case 2:
            read(Channels(0), [](Channels, Channels up, Channels) { return up; });
            break;
        case 3:
            read(Wide(0), [](Wide left, Wide up, Wide) { return (left + up) >> 1; });
            break;
        case 4:
            read(Wide(0), Nearest);
            break;
        default:
            return false;
        }
        if (Bytes == 3)
            for (int x = 0; x < width; ++x) row[x].A = 255;
        above = row;
    }
    return true;
}

/// None for all other files, and for damaged ones: stb_image knows what is wrong with them.
std::optional<Bitmap> ReadPlainPng(std::string_view file) {
    constexpr std::size_t firstChunk = 8, header = 13, around = 12; // length, name and checksum of a chunk
    constexpr std::uint32_t longest = 8192;
    const auto number = [&](std::size_t at) {
        std::uint32_t value = 0;
        for (const char byte : file.substr(at, 4)) value = value << 8 | std::uint8_t(byte);
        return value;
    };
    if (!file.starts_with("\x89PNG\r\n\x1A\n") || file.size() < firstChunk + around + header || number(firstChunk) != header) return {};
    const std::uint32_t width = number(16), height = number(20);
    const bool hasAlpha = file[25] == 6, isPlain = file[24] == 8 && (hasAlpha || file[25] == 2) && file[28] == 0;
    if (!isPlain || width == 0 || width > longest || height == 0 || height > longest) return {};

    std::string packed;
    std::string_view name;
    for (std::size_t at = firstChunk; name != "IEND";) {
        if (at + around > file.size()) return {};
        const std::size_t length = number(at);
        name = file.substr(at + 4, 4);
        if (length > file.size() - at - around || name == "tRNS") return {};
        if (name == "IDAT") packed += file.substr(at + 8, length);
        at += around + length;
    }
    const std::size_t pixel = hasAlpha ? 4 : 3, size = height * (1 + width * pixel);
    // The rows are unpacked into the end of the memory that their pixels fill from its beginning, so that a large picture isn't held twice:
    // no pixel is written over what is still to be read. The last one is read with one byte more.
    Bitmap bitmap;
    bitmap.Size = {int(width), int(height)};
    const std::size_t count = std::size_t(width) * height;
    bitmap.Pixels.resize(std::max(count, size / sizeof(Pixel)) + 1);
    auto* rows = reinterpret_cast<std::uint8_t*>(bitmap.Pixels.data() + bitmap.Pixels.size()) - size - 1;
    if (stbi_zlib_decode_buffer(reinterpret_cast<char*>(rows), int(size), packed.data(), int(packed.size())) != int(size)) return {};
    if (!(hasAlpha ? ReadRows<4>(rows, bitmap) : ReadRows<3>(rows, bitmap))) return {};
    bitmap.Pixels.resize(count);
    for (int low = 0, high = bitmap.Size.y - 1; low < high; ++low, --high)
        std::swap_ranges(&bitmap.At(0, low), &bitmap.At(0, low) + width, &bitmap.At(0, high));
    return bitmap;
}

} // namespace

Pixel::Pixel(const Color& color) : R(ToByte(color.R)), G(ToByte(color.G)), B(ToByte(color.B)), A(ToByte(color.A)) {}

Bitmap Bitmap::FromFile(const std::string& bytes) {
    if (auto plain = ReadPlainPng(bytes)) return std::move(*plain);
    int width = 0, height = 0, channels = 0;
    const auto* data = reinterpret_cast<const stbi_uc*>(bytes.data());
    const std::unique_ptr<stbi_uc, void (*)(void*)> pixels(stbi_load_from_memory(data, int(bytes.size()), &width, &height, &channels, 4),
                                                           stbi_image_free);
    if (!pixels) throw ContentError("is no whole PNG or JPEG picture: {}", stbi_failure_reason());

    Bitmap bitmap;
    bitmap.Size = {width, height};
    bitmap.Pixels.reserve(std::size_t(width) * std::size_t(height));
    const auto* end = reinterpret_cast<const Pixel*>(pixels.get()) + std::ptrdiff_t(width) * height;
    for (int y = 0; y < height; ++y, end -= width) bitmap.Pixels.insert(bitmap.Pixels.end(), end - width, end);
    return bitmap;
}

/// `channels` bytes for each pixel, the lowest row first.
static std::string WriteAsPng(const glm::ivec2& size, const unsigned char* bytes, int channels) {
    std::string png;
    const auto write = [](void* target, void* data, int length) {
        static_cast<std::string*>(target)->append(static_cast<char*>(data), std::size_t(length));
    };
    const int row = size.x * channels;
    if (size.x * size.y == 0 || !stbi_write_png_to_func(write, &png, size.x, size.y, channels, bytes + (size.y - 1) * row, -row))
        throw Error("an empty picture can't be written");
    return png;
}

std::string Bitmap::ToPng() const { return WriteAsPng(Size, reinterpret_cast<const unsigned char*>(Pixels.data()), 4); }

std::string Bitmap::ToOpaquePng() const {
    std::vector<unsigned char> bytes;
    bytes.reserve(Pixels.size() * 3);
    for (const Pixel& pixel : Pixels) bytes.insert(bytes.end(), {pixel.R, pixel.G, pixel.B});
    return WriteAsPng(Size, bytes.data(), 3);
}

void Bitmap::WritePng(const std::filesystem::path& path) const { WriteFileSafely(path, ToPng()); }

} // namespace engine
