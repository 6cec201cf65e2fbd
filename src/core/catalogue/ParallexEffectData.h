#pragma once

#include "core/catalogue/ScriptedFunctions.h"
#include "engine/graphics/Picture.h"

#include <array>
#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

class ParallexEffectDataInfoContainer;

/// The pictures of a layered background, from back to front, and how each is placed. Pictures go with the last set that holds them.
class ParallexEffectData {
public:
    /// A height of the layer and a height of the screen, from 0 at the bottom to 1, that come to lie on each other.
    using YPivot = std::array<float, 2>;
    using Pictures = std::vector<std::shared_ptr<engine::Picture>>;
    static constexpr int MaxParallexLayer = 5;

    static std::shared_ptr<ParallexEffectData> GetNewParallaxSprite(Pictures sprites, std::vector<YPivot> yPivots = {});
    /// The pictures in that folder of the content. A picture that can't be read is left out; without the one behind all others, the night
    /// of the title takes their place.
    static engine::Task<std::shared_ptr<ParallexEffectData>> LoadAsync(std::string folder, ParallexEffectDataInfoContainer information);
    /// Before they are shown. Until then those of `LoadAsync` take little memory.
    static engine::Task<> LoadPixelsAsync(std::shared_ptr<ParallexEffectData> parallax);
    /// Once nobody sees them any more.
    void ReleasePixels() const {
        for (const auto& sprite : Sprites) sprite->ReleasePixels();
    }
    static Pictures TitleNight();

    int Count() const { return int(Sprites.size()); }
    bool HasSprite() const { return !Sprites.empty(); }
    const std::shared_ptr<engine::Picture>& GetSprite(int index) const { return Sprites.at(std::size_t(index)); }
    YPivot GetYPivots(int index) const { return index < int(YPivots.size()) ? YPivots[std::size_t(index)] : YPivot{0.5f, 0.5f}; }

    Pictures Sprites;
    std::vector<YPivot> YPivots;

private:
    static engine::Task<Pictures> LoadTitleNightAsync();
};

/// A background that content offers while its conditions hold.
class ParallexEffectDataInfoContainer {
public:
    /// The more conditions, the more it is meant for just this moment.
    int PriorityScore() const { return int(ShowConditions.size()); }
    bool CanBeShown() const { return SerializedBooleanExecutor::RunAndListResult(ShowConditions); }
    std::vector<ParallexEffectData::YPivot> GetYPivots() const;
    std::string ToString() const;

    std::vector<std::string> FileNames;
    std::map<std::string, std::vector<float>> YPivots; // by layer, a pair for each
    ScriptedFunctions ShowConditions;
    DATA(ParallexEffectDataInfoContainer, FileNames, YPivots, ShowConditions)
};

class PriorityConditioalBackground {
public:
    /// The one to show now. Of equals the last; none fits: one without pictures.
    ParallexEffectDataInfoContainer GetParallexEffectDataInfo() const;

    std::vector<ParallexEffectDataInfoContainer> Backgrounds;
    DATA(PriorityConditioalBackground, Backgrounds)
};

} // namespace QuorBrindlex
