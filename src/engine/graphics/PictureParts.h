#pragma once

#include "engine/graphics/Bitmap.h"

#include <array>
#include <cstdint>
#include <glm/vec2.hpp>
#include <span>
#include <vector>

namespace engine {

/// A part of a picture. Its lower left is (0, 0), its upper right (1, 1).
struct PicturePart {
    glm::vec2 From, To;
};

/// Some squares of a grid over a picture. A row is a number with a bit for each of them.
struct PictureSquares {
    static constexpr int MostSteps = 51;
    int Steps = 0;
    std::array<std::uint64_t, MostSteps> Rows{};

    /// Takes away those that lie completely below squares of another picture, which lies at that place of this one. Tells whether there
    /// were any.
    bool Hide(const PictureSquares& above, const PicturePart& place);
    /// Few rectangles that cover the squares, each once.
    void Join(std::vector<PicturePart>& parts) const;
};

/// What of a picture holds anything, so that the rest needn't be painted, and what hides all below it. Exact enough for a picture that is
/// shown no smaller than `SmallestShown`.
class PictureParts {
public:
    static constexpr float SmallestShown = 0.25f;    // of its own size
    static constexpr float LongestShift = 1 / 200.f; // of its width

    PictureParts() = default; // nobody has looked
    /// `shifted` is for a shader that moves them sideways, by no more than `LongestShift`.
    static void Find(const Bitmap& premultiplied, PictureParts& still, PictureParts& shifted);

    bool AreKnown() const { return !Joined_.empty(); }
    const PictureSquares& Seen() const { return Seen_; }
    const PictureSquares& Solid() const { return Solid_; }
    /// The rectangles of `Seen`.
    std::span<const PicturePart> Joined() const { return Joined_; }
    bool AreEmptyBetween(const glm::vec2& from, const glm::vec2& to) const;

private:
    /// In which columns of pixels a row of squares holds anything, and in which nothing but solid pixels.
    struct Columns {
        std::vector<std::uint32_t> Any, All;
    };
    void Add(const Columns& columns, int row, int reach);

    PictureSquares Seen_, Solid_;
    std::vector<PicturePart> Joined_;
};

} // namespace engine
