/*
 * Lends pictures out of a stock and takes them back when the loan ends, so that passes seldom need
 * new ones. PaintArea covers an area with one quad, which is how such a picture gets onto the
 * next.
 */
#include "engine/graphics/LentPicture.h"

#include "engine/graphics/GraphicsDevice.h"

#include <algorithm>
#include <vector>

namespace engine {

namespace {
constexpr std::size_t MostKept = 12;

/// The one that was used last stands last.
std::vector<std::unique_ptr<RenderPicture>>& Kept() {
    static auto& kept = *new std::vector<std::unique_ptr<RenderPicture>>;
    return kept;
}
} // namespace

LentPicture::LentPicture(const glm::ivec2& size) {
    auto found = std::ranges::find(Kept(), size, [](const auto& picture) { return picture->Size(); });
    // When no size fits and the stock is full, the picture unused for longest is resized instead
    // of adding one more.
    if (found == Kept().end() && Kept().size() >= MostKept) found = Kept().begin();
    if (found != Kept().end()) {
        Picture_ = std::move(*found);
        Kept().erase(found);
        Picture_->SetSize(size);
    } else {
        Picture_ = std::make_unique<RenderPicture>(size);
    }
}

LentPicture::~LentPicture() {
    // One that was moved from holds nothing to give back.
    if (Picture_) Kept().push_back(std::move(Picture_));
}

void PaintArea(const PixelArea& area, const Paint& paint) {
    Batch& batch = GraphicsDevice::Batch();
    batch.Begin(glm::mat4(1), area);
    const auto [corners, ink] = batch.Add(paint, 1);
    const Tint white = ToTint({});
    // With the identity as its matrix, -1 to 1 spans the whole area, whatever its size.
    corners[0] = {{-1, -1, 0}, {0, 0}, white, ink};
    corners[1] = {{1, -1, 0}, {65535, 0}, white, ink};
    corners[2] = {{-1, 1, 0}, {0, 65535}, white, ink};
    corners[3] = {{1, 1, 0}, {65535, 65535}, white, ink};
    batch.End();
}

} // namespace engine
