/*
 * Finds out which squares of a grid over a picture hold something and which are solid, and uses
 * that to leave out hidden or empty parts. Find gathers the pixels of each row of squares by
 * column, Add turns them into bits, and Join makes rectangles of the bits once all rows are done.
 * Hide later clears bits that lie under another picture's solid squares. Bit 0 of a row is its
 * leftmost square.
 */
#include "engine/graphics/PictureParts.h"

#include <algorithm>
#include <bit>
#include <cmath>

namespace engine {

void PictureParts::Find(const Bitmap& premultiplied, PictureParts& still, PictureParts& shifted) {
    const glm::ivec2 size = premultiplied.Size;
    constexpr int reach = 8; // pixels that the smaller copies spread, down to `SmallestShown`
    // Both divide 65535, so that `PicturePlace` meets the edges exactly.
    const int steps = std::max(size.x, size.y) < 512 ? 17 : PictureSquares::MostSteps;
    for (PictureParts* parts : {&still, &shifted}) {
        *parts = {};
        parts->Seen_.Steps = parts->Solid_.Steps = steps;
    }
    const auto width = std::size_t(size.x);
    Columns columns;
    for (int row = 0; row < steps; ++row) {
        // Any collects by OR and so starts with no bits; All collects by AND and so starts with
        // all of them.
        columns.Any.assign(width, 0);
        columns.All.assign(width, ~0u);
        // Neighbouring rows overlap by the reach: of 170 pixels in 17 steps, row 1 covers 10 to 19
        // and looks at 2 to 28.
        const int from = std::max(row * size.y / steps - reach, 0), to = std::min((row + 1) * size.y / steps + reach + 1, size.y);
        for (int y = from; y < to; ++y) {
            const Pixel* line = &premultiplied.At(0, y);
            for (std::size_t x = 0; x < width; ++x) {
                // The four channels are combined at once. Any stays 0 only if the whole column is
                // empty, and the top byte of All stays 255 only if each alpha in it is 255.
                columns.Any[x] |= std::bit_cast<std::uint32_t>(line[x]);
                columns.All[x] &= std::bit_cast<std::uint32_t>(line[x]);
            }
        }
        still.Add(columns, row, reach);
        // The shift is rounded up to whole pixels: a width of 500 gives 2.5, so 3 more and a reach
        // of 11.
        shifted.Add(columns, row, reach + int(std::ceil(float(size.x) * LongestShift)));
    }
    for (PictureParts* parts : {&still, &shifted}) parts->Seen_.Join(parts->Joined_);
}

// A longer reach makes Seen larger and Solid smaller. Pixels that smaller copies or a shift carry
// over a border are therefore neither left out nor taken for solid.
void PictureParts::Add(const Columns& columns, int row, int reach) {
    const int width = int(columns.Any.size()), steps = Seen_.Steps;
    for (int column = 0; column < steps; ++column) {
        const int from = std::max(column * width / steps - reach, 0), to = std::min((column + 1) * width / steps + reach + 1, width);
        const auto isSeen = [](std::uint32_t pixels) { return pixels != 0; };
        const auto isSolid = [](std::uint32_t pixels) { return pixels >> 24 == 255; };
        const auto in = [&](const std::vector<std::uint32_t>& all) {
            return std::span(all).subspan(std::size_t(from), std::size_t(to - from));
        };
        Seen_.Rows[std::size_t(row)] |= std::uint64_t(std::ranges::any_of(in(columns.Any), isSeen)) << column;
        Solid_.Rows[std::size_t(row)] |= std::uint64_t(std::ranges::all_of(in(columns.All), isSolid)) << column;
    }
}

bool PictureParts::AreEmptyBetween(const glm::vec2& from, const glm::vec2& to) const {
    // Without known parts the answer is no, so the caller paints. Rectangles that merely touch
    // along an edge don't overlap.
    return AreKnown() && std::ranges::none_of(Joined_, [&](const PicturePart& part) {
               return part.From.x < to.x && part.To.x > from.x && part.From.y < to.y && part.To.y > from.y;
           });
}

// Changes only the rows of bits. Rectangles that Join made earlier don't follow and have to be
// made again.
bool PictureSquares::Hide(const PictureSquares& above, const PicturePart& place) {
    // Which rows or columns of the other's lie over one of these.
    struct Range {
        int From, To;
    };
    const auto over = [&](int index, int axis) -> Range {
        const auto there = [&](int edge) {
            // Takes an edge of this grid into the other picture's. With 17 steps in both and a
            // place from 0 to 0.5, square 1 runs from 2 to 4 there and needs squares 2 and 3.
            return (float(edge) / float(Steps) - place.From[axis]) / (place.To[axis] - place.From[axis]) * float(above.Steps);
        };
        const float from = std::floor(there(index)), to = std::ceil(there(index + 1));
        // A square that reaches beyond the other picture gets an empty range, since part of it
        // would remain visible.
        return from >= 0 && to <= float(above.Steps) && from < to ? Range{int(from), int(to)} : Range{0, 0};
    };
    std::array<std::uint64_t, MostSteps> needed{};
    for (int column = 0; column < Steps; ++column) {
        const Range columns = over(column, 0);
        // Sets the bits from From up to To: 2 and 4 give 16 - 4 = 12, bits 2 and 3. An empty range
        // gives 0, which the test of `wanted` below turns down.
        needed[std::size_t(column)] = (std::uint64_t(1) << columns.To) - (std::uint64_t(1) << columns.From);
    }
    bool isAnyHidden = false;
    for (int row = 0; row < Steps; ++row) {
        const Range rows = over(row, 1);
        std::uint64_t solid = rows.From < rows.To ? ~std::uint64_t(0) : 0, hidden = 0;
        // A column stays solid only if it is so in each of the rows that lie over this one.
        for (int other = rows.From; other < rows.To; ++other) solid &= above.Rows[std::size_t(other)];
        for (int column = 0; solid && column < Steps; ++column) {
            const std::uint64_t wanted = needed[std::size_t(column)];
            hidden |= std::uint64_t(wanted && (solid & wanted) == wanted) << column;
        }
        std::uint64_t& squares = Rows[std::size_t(row)];
        // Looks at the squares before they are cleared, so that hiding what was already gone
        // doesn't count.
        isAnyHidden |= (squares & hidden) != 0;
        squares &= ~hidden;
    }
    return isAnyHidden;
}

void PictureSquares::Join(std::vector<PicturePart>& parts) const {
    parts.clear();
    const auto steps = float(Steps);
    for (int row = 0; row < Steps; ++row)
        for (std::uint64_t left = Rows[std::size_t(row)]; left;) {
            // Takes the next run of set bits: 0110 begins at 1 and ends at 3. The line after
            // clears it, and the loop ends when the row has none left.
            const int begin = std::countr_zero(left), end = begin + std::countr_one(left >> begin);
            left &= ~std::uint64_t(0) << end;
            const PicturePart part{glm::vec2(begin, row) / steps, glm::vec2(end, row + 1) / steps};
            // A run with the same sides as a rectangle that ends at this row makes that one taller
            // instead of adding another. Comparing floats exactly works here, since equal whole
            // numbers divided by the same steps give equal results.
            const auto below = std::ranges::find_if(parts, [&](const PicturePart& other) {
                return other.To.y == part.From.y && other.From.x == part.From.x && other.To.x == part.To.x;
            });
            if (below != parts.end()) below->To.y = part.To.y;
            else parts.push_back(part);
        }
}

} // namespace engine
