#pragma once

#include "engine/base/Color.h"
#include "engine/base/Floats.h"
#include "engine/graphics/Texture.h"

#include <array>
#include <bit>
#include <cstdint>
#include <glm/glm.hpp>
#include <memory>
#include <optional>
#include <span>
#include <vector>

namespace engine {

class Material;
class NamedValues;
class Picture;

/// A colour as corners carry it, ready to be multiplied with a picture.
using Tint = std::uint32_t;
inline Tint ToTint(const Color& color) {
    using Bytes = std::uint8_t __attribute__((ext_vector_type(4)));
    const Floats value = Floats{color.R, color.G, color.B, 1} * color.A * 255 + 0.5f, positive = value > 0 ? value : 0;
    return std::bit_cast<Tint>(__builtin_convertvector(__builtin_convertvector(positive < 255 ? positive : 255, Integers), Bytes));
}
/// Adds light to what lies below it instead of covering it.
inline Tint ToGlowingTint(const Color& color) { return ToTint(color) & 0x00FFFFFF; }

/// A place in a picture: 0 is its left or lower edge, 65535 the right or upper one.
struct PicturePlace {
    std::uint16_t X = 0, Y = 0;
    PicturePlace() = default;
    constexpr PicturePlace(std::uint16_t x, std::uint16_t y) : X(x), Y(y) {}
    /// From 0 to 1.
    explicit PicturePlace(const glm::vec2& place)
        : X(std::uint16_t(glm::clamp(place.x, 0.f, 1.f) * 65535 + 0.5f)), Y(std::uint16_t(glm::clamp(place.y, 0.f, 1.f) * 65535 + 0.5f)) {}
};

/// A corner of a quad.
struct Corner {
    glm::vec3 Position; // in the coordinates that the batch was begun with
    PicturePlace Place;
    Tint Colour;
    std::uint32_t Ink; // what `Batch::Add` returned, maybe with `GlyphEdge`
};

/// How a glyph's quad is cut out of its distances. `grow` moves the edge outwards by so many pixels of the texture, for bold letters.
std::uint32_t GlyphEdge(float grow);

/// What quads are painted with. Neighbours that differ only in their picture share a draw call.
struct Paint {
    const Texture* Picture = nullptr;    // none: the corners' colours alone
    const Material* Shading = nullptr;   // none: the picture times the corners' colours
    const NamedValues* Values = nullptr; // go before those of the material; must stay until the batch ends
    bool operator==(const Paint&) const = default;
};

/// Pixels of the target, from its lower left.
struct PixelArea {
    glm::ivec2 LowerLeft{0}, Size{0};
    bool operator==(const PixelArea&) const = default;
};

/// Draws everything: sprites, meshes, particles, interface, letters. It collects quads and draws them in few calls, each on top of all
/// before it.
class Batch {
public:
    static constexpr int MaxQuads = 16384; // in one call of `Add`

    Batch();

    /// Positions from now on are turned into places on the target by `toClip`. What it gives as depth only cuts off what lies behind the
    /// eye.
    void Begin(const glm::mat4& toClip, const PixelArea& area);
    /// Draws what was added since.
    void End();

    struct Quads {
        Corner* Corners; // for each quad its lower left, lower right, upper left and upper right
        std::uint32_t Ink;
    };
    /// Room for that many quads in the graphics processor's own memory: each corner must be written, whole, once, and not read, before the
    /// next call of the batch. A triangle is a quad with two equal corners.
    Quads Add(const Paint& paint, int count) {
        if (!(paint == Paint_) || Used_ + count > Capacity_) Change(paint, count);
        Corner* corners = Mapped_ + std::ptrdiff_t(Used_) * 4;
        Used_ += count;
        return {corners, Ink_};
    }

    /// Nothing is drawn outside of it until the next call.
    void SetClip(const std::optional<PixelArea>& clip);
    const std::optional<PixelArea>& Clip() const { return Clip_; }

    const glm::mat4& ToClip() const { return ToClip_; }
    const PixelArea& Area() const { return Area_; }
    /// The pixel of the target on which a position comes to lie.
    glm::vec2 ToPixel(const glm::vec3& position) const;

    // --- GraphicsDevice's part ---
    void BeginFrame();
    void EndFrame();
    /// In this frame so far.
    int DrawCalls() const { return DrawCalls_; }
    /// The same, while somebody wants to know: counting takes its time. A pixel that is painted twice counts twice.
    double PaintedPixels() const { return PaintedPixels_; }
    bool CountsPixels = false;
    void AddCopiedPixels(const glm::ivec2& size) { PaintedPixels_ += double(size.x) * size.y; }

private:
    static constexpr int MaxPictures = 8;
    struct Group { // becomes a draw call
        int First, End;
        const Material* Shading;
        const NamedValues* Values;
        std::optional<PixelArea> Clip;
        std::array<const Texture*, MaxPictures> Pictures;
        int PictureCount;
        const Texture* Glyphs;
        bool HasBareColours;
    };
    struct Buffer {
        unsigned Corners, Arrays;
    };
    struct Frame {
        std::vector<Buffer> Buffers;
        void* IsDrawn = nullptr;
    };

    void Change(const Paint& paint, int count);
    std::uint32_t Join(const Paint& paint);
    void Map(int count);
    void Draw();
    void Draw(Group& group);
    void CountPixelsOf(const Group& group);

    glm::mat4 ToClip_{1};
    PixelArea Area_;
    unsigned View_ = 0;

    // The quads added since the last draw lie in the mapped buffer; Paint_ and Ink_ are the last one's.
    Corner* Mapped_ = nullptr;
    int Used_ = 0, Capacity_ = 0;
    Paint Paint_;
    std::uint32_t Ink_ = 0;
    std::optional<PixelArea> Clip_;
    std::vector<Group> Groups_;

    // The graphics processor may still read the frames before this one.
    std::array<Frame, 3> Frames_;
    std::size_t Frame_ = 0, Buffer_ = 0;
    int First_ = 0; // quad of the buffer that Mapped_ begins with
    unsigned Indices_ = 0;
    int DrawCalls_ = 0;
    double PaintedPixels_ = 0;
};

} // namespace engine
