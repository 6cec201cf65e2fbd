#pragma once

#include <cstdint>
#include <glm/vec2.hpp>

namespace engine {

/// A picture in the memory of the graphics processor. Main thread only, but for its end.
class Texture {
public:
    enum class Kind {
        Color,    // four bytes a pixel, colours multiplied with alpha
        Distance, // one byte a pixel: how far a glyph's edge is, 128 on it, more inside
    };
    enum class Filter { Linear, Nearest };

    /// `levels` counts the picture itself and its smaller copies; each must be written.
    explicit Texture(const glm::ivec2& size, Kind kind = Kind::Color, Filter filter = Filter::Linear, int levels = 1);
    ~Texture();
    Texture(const Texture&) = delete;

    /// Rows from the bottom up, without gaps.
    void Write(const glm::ivec2& lowerLeft, const glm::ivec2& size, const void* pixels, int level = 0);

    /// A picture of so many pixels may cover much of the screen. It has draw calls of its own, and holds no more than what shows.
    static constexpr int Large = 600 * 600;
    /// When it holds only a part of its picture, since the rest is empty: how large that is, and where in it the part lies.
    glm::ivec2 PictureSize, LowerLeft{0};

    /// Of `Kind::Distance`: over how many pixels the bytes go from 0 to 255.
    float DistanceRange = 12;

    const glm::ivec2& Size() const { return Size_; }
    Kind PixelKind() const { return Kind_; }
    /// OpenGL's number for it.
    unsigned Name() const { return Name_; }

    /// The memory of all there are.
    static std::int64_t AllBytes();
    /// Frees what has ended since, maybe on other threads. The frame loop calls it.
    static void FreeEnded();

private:
    glm::ivec2 Size_;
    Kind Kind_;
    std::int64_t Bytes_ = 0;
    unsigned Name_ = 0;
};

} // namespace engine
