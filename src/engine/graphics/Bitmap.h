#pragma once

#include "engine/base/Color.h"

#include <cstdint>
#include <filesystem>
#include <glm/vec2.hpp>
#include <string>
#include <vector>

namespace engine {

/// A pixel as picture files store it: red, green, blue and alpha, not multiplied with each other.
struct Pixel {
    std::uint8_t R = 0, G = 0, B = 0, A = 0;
    Pixel() = default;
    Pixel(int r, int g, int b, int a = 255) : R(std::uint8_t(r)), G(std::uint8_t(g)), B(std::uint8_t(b)), A(std::uint8_t(a)) {}
    /// Values outside 0 to 1 are cut.
    explicit Pixel(const Color& color);
    Color ToColor() const { return {R / 255.f, G / 255.f, B / 255.f, A / 255.f}; }
    friend bool operator==(const Pixel&, const Pixel&) = default;
};

/// Pixels in main memory, to be read and changed one by one. The bottom row comes first.
struct Bitmap {
    glm::ivec2 Size{0};
    std::vector<Pixel> Pixels;

    Bitmap() = default;
    explicit Bitmap(const glm::ivec2& size) : Size(size), Pixels(std::size_t(size.x) * std::size_t(size.y)) {}
    Pixel& At(int x, int y) { return Pixels[std::size_t(y) * std::size_t(Size.x) + std::size_t(x)]; }
    const Pixel& At(int x, int y) const { return const_cast<Bitmap&>(*this).At(x, y); }

    /// From the bytes of a PNG or JPEG file. Raises a `ContentError` that says what is wrong with them.
    static Bitmap FromFile(const std::string& bytes);
    std::string ToPng() const;
    /// Without its alpha.
    std::string ToOpaquePng() const;
    /// Replaces a file there.
    void WritePng(const std::filesystem::path& path) const;
};

} // namespace engine
