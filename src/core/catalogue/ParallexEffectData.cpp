/*
 * Turns the file names of a background into layered pictures and picks which background to show.
 * Loading happens in two steps: first the pictures, then, before they are shown, their pixels. In
 * both steps a failing layer is dropped together with its pivot, while a failing rearmost layer
 * makes the title's night replace the whole set. Sprites and pivots are parallel lists, so
 * whatever removes from one has to keep the other in step.
 */
#include "core/catalogue/ParallexEffectData.h"

#include "engine/base/Number.h"
#include "engine/content/LoadAsync.h"
#include "foundation/ListExtension.h"

namespace QuorBrindlex {

DATA_READER(ParallexEffectDataInfoContainer)
DATA_READER(PriorityConditioalBackground)

std::shared_ptr<ParallexEffectData> ParallexEffectData::GetNewParallaxSprite(Pictures sprites, std::vector<YPivot> yPivots) {
    // With seven pictures the warning names the one at index 5, the first without a layer, and
    // indices 0 to 4 are kept.
    if (int(sprites.size()) > MaxParallexLayer) {
        engine::Log::Warning("there is no layer for {}: a background has {}", sprites[MaxParallexLayer]->Path(), MaxParallexLayer);
        sprites.resize(MaxParallexLayer);
    }
    return std::make_shared<ParallexEffectData>(ParallexEffectData{std::move(sprites), std::move(yPivots)});
}

engine::Task<std::shared_ptr<ParallexEffectData>> ParallexEffectData::LoadAsync(std::string folder,
                                                                                ParallexEffectDataInfoContainer information) {
    std::vector<engine::Task<std::shared_ptr<engine::SleepingPicture>>> loads;
    for (const std::string& name : information.FileNames) loads.push_back(engine::LoadAsync<engine::SleepingPicture>(folder + name));
    const auto pivots = information.GetYPivots();
    ParallexEffectData loaded;
    // Stays true for an empty list of files, so a background without pictures remains empty and
    // doesn't become the night.
    bool hasGround = true;
    for (std::size_t i = 0; i < loads.size(); ++i) {
        // Attempt hands back a failure as a value, so one unreadable picture doesn't end the loop
        // for the others.
        auto picture = co_await engine::Attempt(std::move(loads[i]));
        if (picture.IsFailed()) engine::Log::Failure(folder + information.FileNames[i], picture.Error);
        if (i == 0) hasGround = picture.IsDone();
        if (!picture.IsDone()) continue;
        loaded.Sprites.push_back(std::move(*picture.Value));
        // The pivot is taken by the file's index, not by the place in the result. If the second of
        // three files fails, the sprites are the first and third, with pivots 0 and 2.
        if (i < pivots.size()) loaded.YPivots.push_back(pivots[i]);
    }
    if (hasGround) co_return GetNewParallaxSprite(std::move(loaded.Sprites), std::move(loaded.YPivots));
    co_return GetNewParallaxSprite(co_await LoadTitleNightAsync());
}

engine::Task<> ParallexEffectData::LoadPixelsAsync(std::shared_ptr<ParallexEffectData> parallax) {
    // A copy, because the set's own list shrinks below while i must go on matching sprites to
    // their loads.
    const Pictures sprites = parallax->Sprites;
    std::vector<engine::Task<>> loads;
    for (const auto& sprite : sprites) loads.push_back(engine::Picture::LoadPixelsAsync(sprite));
    for (std::size_t i = 0; i < sprites.size(); ++i) {
        const auto load = co_await engine::Attempt(std::move(loads[i]));
        if (!load.IsFailed()) continue;
        engine::Log::Failure(sprites[i]->Path(), load.Error);
        // Searched by pointer, since earlier removals shift the positions; a picture no longer in
        // the set needs nothing more.
        const auto place = std::ranges::find(parallax->Sprites, sprites[i]);
        if (place == parallax->Sprites.end()) continue;
        const auto index = place - parallax->Sprites.begin();
        if (index == 0) {
            *parallax = {co_await LoadTitleNightAsync(), {}};
            // The remaining loads belong to pictures that have just been replaced.
            break;
        }
        parallax->Sprites.erase(place);
        // There may be fewer pivots than sprites; those beyond the end use the centre by default.
        if (index < std::ssize(parallax->YPivots)) parallax->YPivots.erase(parallax->YPivots.begin() + index);
    }
}

engine::Task<ParallexEffectData::Pictures> ParallexEffectData::LoadTitleNightAsync() {
    const Pictures night = TitleNight();
    for (const auto& layer : night) co_await engine::LoadAsync<engine::Picture>(layer->Path());
    co_return night;
}

ParallexEffectData::Pictures ParallexEffectData::TitleNight() {
    Pictures night;
    for (const auto& layer : engine::ContentStore::ResourcesIn("pictures/title", engine::Picture::Extensions))
        night.push_back(engine::Assets::Get<engine::Picture>(layer));
    return night;
}

std::vector<ParallexEffectData::YPivot> ParallexEffectDataInfoContainer::GetYPivots() const {
    // Layers that content doesn't mention keep the centre, 0.5 on 0.5. Only "0" to "4" with
    // exactly two numbers are accepted: "2" with 0.2 and 0.4 fills the third slot, while "5" is
    // logged and skipped.
    std::vector<ParallexEffectData::YPivot> pivots(ParallexEffectData::MaxParallexLayer, {0.5f, 0.5f});
    for (const auto& [layer, pivot] : YPivots) {
        std::int64_t index = 0;
        if (pivot.size() == 2 && engine::TryReadInteger(layer, index) && index >= 0 && index < std::ssize(pivots))
            pivots[std::size_t(index)] = {pivot[0], pivot[1]};
        else engine::Log::Warning("the background {} has no layer \"{}\" with {} numbers", ToString(), layer, pivot.size());
    }
    return pivots;
}

std::string ParallexEffectDataInfoContainer::ToString() const {
    return fmt::format("{}: {}", ListExtension::GetReadableString(FileNames), PriorityScore());
}

ParallexEffectDataInfoContainer PriorityConditioalBackground::GetParallexEffectDataInfo() const {
    const ParallexEffectDataInfoContainer* best = nullptr;
    // Conditions are checked before scores, so a hidden background can't win. With the scores 1,
    // 3, 3, all showable, the third entry is chosen because >= lets a later equal replace the
    // earlier one.
    for (const auto& background : Backgrounds)
        if (background.CanBeShown() && (!best || background.PriorityScore() >= best->PriorityScore())) best = &background;
    return best ? *best : ParallexEffectDataInfoContainer();
}

} // namespace QuorBrindlex
