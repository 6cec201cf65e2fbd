/*
 * Turns a picture, or a plain rectangle if there is none, into quads: whole, sliced along its
 * borders, tiled or filled up to an amount. Draw chooses the way, each way works out its
 * rectangles, and Quads writes their corners with the brush's tint. A simple picture may be drawn
 * in parts, without those hidden by the pictures linked through Above. IsSolidAt goes the other
 * way, from a point to a place in the picture, so its cuts and tiles have to match those that are
 * drawn.
 */
#include "engine/ui/Image.h"

#include "engine/scene/ComponentClass.h"

#include <algorithm>
#include <cmath>

namespace engine {

COMPONENT(Image)

namespace {

/// Writes quads between two points of the rectangle and of the picture.
class Quads {
public:
    // Takes room for `count` quads at once, so that many calls of Add have to follow. Brush and
    // colour are kept by reference and must outlive this object.
    Quads(Batch& batch, const Brush& brush, const Paint& paint, int count, const Color& color)
        : Brush_(brush), Color_(color), Even_(brush.Tint(color)), Room_(batch.Add(paint, count)) {}

    // The corners go out as lower left, lower right, upper left and upper right.
    void Add(const glm::vec2& low, const glm::vec2& high, const glm::vec2& lowPlace, const glm::vec2& highPlace) {
        const PicturePlace from(lowPlace), to(highPlace);
        Set(low, from);
        Set({high.x, low.y}, {to.X, from.Y});
        Set({low.x, high.y}, {from.X, to.Y});
        Set(high, to);
    }

private:
    // Without a gradient all corners share the tint worked out in the constructor; with one, each
    // gets its own by its position.
    void Set(const glm::vec2& at, const PicturePlace& place) {
        *Room_.Corners++ = {Brush_.Point(at), place, Brush_.IsEven() ? Even_ : Brush_.Tint(Color_, at), Room_.Ink};
    }
    const Brush& Brush_;
    const Color& Color_;
    Tint Even_;
    Batch::Quads Room_;
};

} // namespace

void Image::Draw(Batch& batch, const Brush& brush) {
    const engine::Color color = ShadedColor();
    const Texture* texture = Picture ? Picture->GetTexture() : nullptr;
    // A picture without a texture draws nothing, whereas no picture at all draws a rectangle in
    // plain colour.
    if (color.A <= 0 || (Picture && !texture)) return;
    const Paint paint{texture, Material.get()};
    const Area area = PictureArea();
    if (Shape == Kind::Filled) return DrawFilled(batch, brush, paint, area);
    // Slices and tiles need the picture's size, so without a picture both shapes end up in
    // DrawSimple.
    if (Shape == Kind::Sliced && Picture) return DrawSliced(batch, brush, paint, area);
    if (Shape == Kind::Tiled && Picture) return DrawTiled(batch, brush, paint, area);
    DrawSimple(batch, brush, paint, area);
}

void Image::DrawSimple(Batch& batch, const Brush& brush, const Paint& paint, const Area& area) const {
    const engine::Color color = ShadedColor();
    const auto parts = PartsToDraw(batch, brush);
    if (!parts) return Quads(batch, brush, paint, 1, color).Add(area.LowerLeft, area.UpperRight, {0, 0}, {1, 1});
    // Different from no value: here the parts are known, and none of them is left to draw.
    if (parts->empty()) return;
    Quads quads(batch, brush, paint, int(parts->size()), color);
    // The fractions serve twice: 0.25 to 0.5 in an area 200 wide covers 50 to 100 of it, and the
    // same quarter of the picture.
    for (const auto& part : *parts)
        quads.Add(glm::mix(area.LowerLeft, area.UpperRight, part.From), glm::mix(area.LowerLeft, area.UpperRight, part.To), part.From,
                  part.To);
}

/// None: all of it, in one piece. Valid until the next call.
std::optional<std::span<const PicturePart>> Image::PartsToDraw(const Batch& batch, const Brush& brush) const {
    PicturePart place;
    const PictureParts* parts = PartsOnScreen(batch, brush.ToWorld(), place);
    if (!parts) return {};
    // In a group that is fading nothing counts as hidden, since what lies above may be see-through
    // as well. A shadow starts with its own picture, which covers it first.
    const Image* above = brush.Alpha() < 1 ? nullptr : brush.IsShadow() ? this : Above.Get();
    if (!above) return parts->Joined();

    PictureSquares open = parts->Seen();
    bool isAnyHidden = false;
    for (; above; above = above->Above.Get()) {
        PicturePart over;
        const PictureParts* others = above->HidesWhatIsBelow() ? above->PartsOnScreen(batch, above->Object().ToWorld(), over) : nullptr;
        const glm::vec2 size = place.To - place.From;
        // The other picture's corners become fractions of this one: if this lies from 100 to 300
        // and the other from 150 to 350, they are 0.25 and 1.25.
        if (others) isAnyHidden |= open.Hide(others->Solid(), {(over.From - place.From) / size, (over.To - place.From) / size});
    }
    if (!isAnyHidden) return parts->Joined();
    // Static, because the returned span still points into it after the call; its memory is also
    // used again.
    static std::vector<PicturePart> joined;
    open.Join(joined);
    return joined;
}

/// Also tells where the picture lies, in pixels. Null when it can only be drawn in one piece. So it is when it is turned, since the edges
/// between parts would show, and when its shader doesn't say in "_Reach" how far it shifts pixels sideways, as a part of the width.
const PictureParts* Image::PartsOnScreen(const Batch& batch, const glm::mat4x3& toWorld, PicturePart& place) const {
    const NamedValues::Item* reach = Material ? Material->Values.Find("_Reach") : nullptr;
    const bool isFreelyPainted = Material && !(reach && reach->Value.x <= PictureParts::LongestShift);
    if (!Picture || !Picture->Parts().AreKnown() || isFreelyPainted || toWorld[0].y != 0 || toWorld[1].x != 0) return nullptr;
    const auto toPixel = [&](const glm::vec2& own) { return batch.ToPixel(toWorld * glm::vec4(own, 0, 1)); };
    const Area area = PictureArea();
    place = {toPixel(area.LowerLeft), toPixel(area.UpperRight)};
    // Absolute, because a flipped axis puts To before From. A picture shown smaller than this
    // share of its own pixels is drawn whole, which also keeps zero sizes out of the division in
    // PartsToDraw.
    const glm::vec2 shown = glm::abs(place.To - place.From), smallest = glm::vec2(Picture->Size()) * PictureParts::SmallestShown;
    if (shown.x < smallest.x || shown.y < smallest.y) return nullptr;
    return Material ? &Picture->ShiftedParts() : &Picture->Parts();
}

bool Image::HidesWhatIsBelow() const {
    // Other shapes don't have their pixels where the picture's parts say, and a gradient may bring
    // in colours that are see-through, so neither may hide anything.
    return Shape == Kind::Simple && IsActive() && ShadedColor().A >= 1 && Picture && Picture->IsReady() && !Object().Get<Gradient>();
}

void Image::DrawSliced(Batch& batch, const Brush& brush, const Paint& paint, const Area& area) const {
    const Cuts x = CutsAlong(0, area), y = CutsAlong(1, area);
    // A material may paint where the picture is empty, so with one all nine cells are drawn.
    // Counting and drawing share this test, which keeps the room taken equal to the quads added.
    const auto isSeen = [&](int column, int row) {
        return Material || !Picture->Parts().AreEmptyBetween({x.Place[column], y.Place[row]}, {x.Place[column + 1], y.Place[row + 1]});
    };
    int count = 0;
    for (int part = 0; part < 9; ++part) count += isSeen(part % 3, part / 3);
    if (count == 0) return;
    const engine::Color color = ShadedColor();
    Quads quads(batch, brush, paint, count, color);
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
            if (isSeen(column, row))
                quads.Add({x.At[column], y.At[row]}, {x.At[column + 1], y.At[row + 1]}, {x.Place[column], y.Place[row]},
                          {x.Place[column + 1], y.Place[row + 1]});
}

void Image::DrawTiled(Batch& batch, const Brush& brush, const Paint& paint, const Area& area) const {
    const glm::vec2 size = area.UpperRight - area.LowerLeft, tile = glm::vec2(Picture->Size()) / PixelsPerUnit;
    // A picture 64 pixels wide at 2 pixels per unit has tiles of 32, so a width of 100 takes
    // ceil(3.125) = 4 of them.
    const glm::vec2 count = glm::ceil(size / glm::max(tile, 0.01f));
    if (count.x <= 0 || count.y <= 0) return;
    // Checked while the counts are still floats, before they become an int that might not hold
    // them.
    if (count.x * count.y > float(Batch::MaxQuads))
        throw Error("{} has {} x {} tiles, too many to draw", Object().Path(), count.x, count.y);
    const engine::Color color = ShadedColor();
    Quads quads(batch, brush, paint, int(count.x) * int(count.y), color);
    for (float row = 0; row < count.y; ++row)
        for (float column = 0; column < count.x; ++column) {
            // The last tile is cut off at the edge, not squeezed: with tiles of 32 in 100, it goes
            // from 96 to 100 and shows 4 / 32 of the picture.
            const glm::vec2 from = glm::vec2(column, row) * tile, to = glm::min(from + tile, size);
            quads.Add(area.LowerLeft + from, area.LowerLeft + to, {0, 0}, (to - from) / tile);
        }
}

void Image::DrawFilled(Batch& batch, const Brush& brush, const Paint& paint, Area area) const {
    const float amount = std::clamp(FillAmount, 0.f, 1.f);
    if (amount == 0) return;
    const int axis = FillFrom == Side::Left || FillFrom == Side::Right ? 0 : 1;
    // Rectangle and picture are cut alike, so nothing is stretched: 0.3 filled from the right
    // shows both from 0.7 to 1.
    glm::vec2 from(0), to(1);
    if (FillFrom == Side::Left || FillFrom == Side::Bottom) to[axis] = amount;
    else from[axis] = 1 - amount;
    const engine::Color color = ShadedColor();
    Quads(batch, brush, paint, 1, color)
        .Add(glm::mix(area.LowerLeft, area.UpperRight, from), glm::mix(area.LowerLeft, area.UpperRight, to), from, to);
}

Image::Area Image::PictureArea() const {
    const Rect& rect = *Object().GetRect();
    Area area{rect.LowerLeft(), rect.UpperRight()};
    if (!PreserveAspect || !Picture) return area;
    const glm::vec2 room = area.UpperRight - area.LowerLeft, middle = (area.LowerLeft + area.UpperRight) * 0.5f;
    const float aspect = Picture->Aspect();
    // The tighter side decides: in a room of 200 by 100, a square picture fails 200 < 100 * 1, so
    // the height rules and it becomes 100 by 100 in the middle.
    const glm::vec2 half = (room.x < room.y * aspect ? glm::vec2(room.x, room.x / aspect) : glm::vec2(room.y * aspect, room.y)) * 0.5f;
    return {middle - half, middle + half};
}

Image::Cuts Image::CutsAlong(int axis, const Area& area) const {
    const float low = area.LowerLeft[axis], high = area.UpperRight[axis], pixels = float(std::max(Picture->Size()[axis], 1));
    const float before = axis == 0 ? Border.Left : Border.Bottom, after = axis == 0 ? Border.Right : Border.Top;
    // Borders shrink when there is no room for both.
    const float wanted = (before + after) / PixelsPerUnit, scale = wanted > high - low ? (high - low) / wanted : 1;
    // Four cuts bound three parts, in the rectangle and in the picture. Borders of 30 units each
    // in a length of 40 are scaled by 40 / 60 to 20, which leaves nothing for the middle; their
    // places in the picture stay the same.
    return {{low, low + before / PixelsPerUnit * scale, high - after / PixelsPerUnit * scale, high},
            {0, before / pixels, 1 - after / pixels, 1}};
}

bool Image::IsSolidAt(const glm::vec2& own) const {
    // Without a threshold the whole rectangle is touched, even the margins that PreserveAspect
    // leaves free.
    if (SolidAlpha <= 0 || !Picture) return true;
    const Area area = PictureArea();
    glm::vec2 place = (own - area.LowerLeft) / (area.UpperRight - area.LowerLeft);
    if (place.x < 0 || place.y < 0 || place.x > 1 || place.y > 1) return false;
    if (Shape == Kind::Sliced)
        for (const int axis : {0, 1}) {
            const Cuts cuts = CutsAlong(axis, area);
            int part = 0;
            while (part < 2 && own[axis] >= cuts.At[part + 1]) ++part;
            // Each part is stretched on its own: if the middle runs from 20 to 180 and shows 0.2
            // to 0.8 of the picture, point 100 is half way along and gives 0.5. A part without
            // length counts as its beginning instead of dividing by zero.
            const float length = cuts.At[part + 1] - cuts.At[part], along = length > 0 ? (own[axis] - cuts.At[part]) / length : 0;
            place[axis] = std::lerp(cuts.Place[part], cuts.Place[part + 1], along);
        }
    // Whole tiles drop out: 70 units in, with tiles of 32, is 2.1875 tiles and so 0.1875 of the
    // picture.
    if (Shape == Kind::Tiled) place = glm::fract((own - area.LowerLeft) / (glm::vec2(Picture->Size()) / PixelsPerUnit));
    return Picture->AlphaAt(place) >= SolidAlpha;
}

} // namespace engine
