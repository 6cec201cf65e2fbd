#pragma once

#include "engine/graphics/Picture.h"
#include "engine/ui/GenericLayout.h"
#include "engine/ui/Graphic.h"

#include <optional>
#include <span>

namespace engine {

/// A picture in its object's rectangle, or, without one, the rectangle in its colour. While the picture is loading it can't be seen.
class Image : public Graphic {
public:
    enum class Kind {
        Simple,
        Sliced, // the border keeps its size, so that frames have even corners
        Tiled,  // side by side in its own size
        Filled  // only a part of it, from one side on
    };
    enum class Side { Left, Right, Bottom, Top };

    std::shared_ptr<engine::Picture> Picture;
    Kind Shape = Kind::Simple;
    /// As large as fits without stretching, in the rectangle's middle.
    bool PreserveAspect = false;
    /// Of `Sliced`, in pixels of the picture.
    Margins Border;
    /// How large the pixels of borders and tiles are.
    float PixelsPerUnit = 1;
    // Of `Filled`.
    Side FillFrom = Side::Left;
    float FillAmount = 1;
    /// Touches pass where the picture's alpha is lower.
    float SolidAlpha = 0;
    /// In the same groups and next above it, if the two may cover each other: what of this one lies below solid parts isn't painted.
    Ref<Image> Above;
    DATA(Image, Picture, Shape, PreserveAspect, Border, PixelsPerUnit, FillFrom, FillAmount, SolidAlpha)

protected:
    void Draw(Batch& batch, const Brush& brush) override;
    bool IsSolidAt(const glm::vec2& own) const override;

private:
    /// Where the picture lies, in the object's own coordinates.
    Area PictureArea() const;
    /// The borders of one axis on the screen and in the picture: its begin, the inner edges, its end.
    struct Cuts {
        float At[4], Place[4];
    };
    Cuts CutsAlong(int axis, const Area& area) const;
    void DrawSimple(Batch& batch, const Brush& brush, const Paint& paint, const Area& area) const;
    std::optional<std::span<const PicturePart>> PartsToDraw(const Batch& batch, const Brush& brush) const;
    const PictureParts* PartsOnScreen(const Batch& batch, const glm::mat4x3& toWorld, PicturePart& place) const;
    bool HidesWhatIsBelow() const;
    void DrawSliced(Batch& batch, const Brush& brush, const Paint& paint, const Area& area) const;
    void DrawTiled(Batch& batch, const Brush& brush, const Paint& paint, const Area& area) const;
    void DrawFilled(Batch& batch, const Brush& brush, const Paint& paint, Area area) const;
};
NAMES(Image::Kind, Simple, Sliced, Tiled, Filled)
NAMES(Image::Side, Left, Right, Bottom, Top)

} // namespace engine
