#pragma once

#include "engine/graphics/Batch.h"
#include "engine/text/TextLayout.h"

#include <span>

namespace engine {

/// How the letters of a text are painted.
struct TextInk {
    engine::Color Color;
    /// For each character of the layout, 255 being full; those beyond the list are full.
    std::span<const std::uint8_t> Alphas = {};
    // In pixels of the atlas, so that they grow with the letters: an outline is wider than its text, a shadow soft.
    float Grow = 0, Blur = 0;
};

/// Adds a laid-out text to the batch. `place` turns places of the layout, whose origin is the text's upper left, into the batch's.
void DrawText(Batch& batch, const TextLayout& layout, const glm::mat4& place, const TextInk& ink);

} // namespace engine
