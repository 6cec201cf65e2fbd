/*
 * Turns descriptions of backgrounds into the layers and pivots that are shown, and picks the
 * background that suits the moment. Faulty entries are logged and left out, so the rest still
 * appears.
 */
#include "ui/visuals/ParallexEffectData.h"

#include "engine/base/Number.h"
#include "foundation/ListExtension.h"

namespace QuorBrindlex {

DATA_READER(ParallexEffectDataInfoContainer)
DATA_READER(PriorityConditioalBackground)

std::shared_ptr<ParallexEffectData> ParallexEffectData::GetNewParallaxSprite(Pictures sprites, std::vector<YPivot> yPivots) {
    // The warning names the first picture that is too many; it and those after it are dropped.
    if (int(sprites.size()) > MaxParallexLayer) {
        engine::Log::Warning("there is no layer for {}: a background has {}", sprites[MaxParallexLayer]->Path(), MaxParallexLayer);
        sprites.resize(MaxParallexLayer);
    }
    return std::make_shared<ParallexEffectData>(ParallexEffectData{std::move(sprites), std::move(yPivots)});
}

// Layers that nobody mentions stay centred at 0.5 and 0.5. The key is the layer's number as text,
// counted from 0, and needs exactly two numbers.
std::vector<ParallexEffectData::YPivot> ParallexEffectDataInfoContainer::GetYPivots() const {
    std::vector<ParallexEffectData::YPivot> pivots(ParallexEffectData::MaxParallexLayer, {0.5f, 0.5f});
    for (const auto& [layer, pivot] : YPivots) {
        std::int64_t index = 0;
        if (pivot.size() == 2 && engine::TryReadInteger(layer, index) && index >= 0 && index < std::ssize(pivots))
            pivots[std::size_t(index)] = {pivot[0], pivot[1]};
        else engine::Log::Warning("the background {} has no layer \"{}\" with {} numbers", ToString(), layer, pivot.size());
    }
    return pivots;
}

std::string ParallexEffectDataInfoContainer::ToString() const { return fmt::format("{}: {}", ListExtension::GetReadableString(FileNames), PriorityScore()); }

// Of equal scores the later one wins: with 1, 3 and 3 it is the last. If none can be shown, the
// result is a default container.
ParallexEffectDataInfoContainer PriorityConditioalBackground::GetParallexEffectDataInfo() const {
    const ParallexEffectDataInfoContainer* best = nullptr;
    for (const auto& background : Backgrounds)
        if (background.CanBeShown() && (!best || background.PriorityScore() >= best->PriorityScore())) best = &background;
    return best ? *best : ParallexEffectDataInfoContainer();
}

} // namespace QuorBrindlex
