#pragma once

#include "engine/graphics/Batch.h"
#include "engine/graphics/RenderPicture.h"

#include <memory>

namespace engine {

/// A picture to draw into for the time of a few passes. Most frames need the same sizes again, so they are kept.
class LentPicture {
public:
    explicit LentPicture(const glm::ivec2& size);
    ~LentPicture();
    LentPicture(LentPicture&&) = default;
    LentPicture& operator=(LentPicture&& other) noexcept {
        std::swap(Picture_, other.Picture_);
        return *this;
    }
    RenderPicture& operator*() const { return *Picture_; }
    RenderPicture* operator->() const { return Picture_.get(); }

private:
    std::unique_ptr<RenderPicture> Picture_;
};

/// Paints a part of the target.
void PaintArea(const PixelArea& area, const Paint& paint);

} // namespace engine
