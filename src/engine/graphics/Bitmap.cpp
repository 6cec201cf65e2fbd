#include "engine/graphics/Bitmap.h"

#include "engine/base/Error.h"
#include "engine/base/File.h"

#include <memory>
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
} // namespace

Pixel::Pixel(const Color& color) : R(ToByte(color.R)), G(ToByte(color.G)), B(ToByte(color.B)), A(ToByte(color.A)) {}

Bitmap Bitmap::FromFile(const std::string& bytes) {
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
