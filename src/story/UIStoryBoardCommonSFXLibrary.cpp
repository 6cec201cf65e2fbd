/*
 * Loads the shared sounds: each slot's path comes from the name of the SFXType with that index, so
 * Clips_ must keep the order of the types.
 */
#include "story/UIStoryBoardCommonSFXLibrary.h"

#include "engine/content/LoadAsync.h"
#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(UIStoryBoardCommonSFXLibrary)

Task<> UIStoryBoardCommonSFXLibrary::Run() {
    std::vector<std::string> paths;
    for (std::size_t i = 0; i < Clips_.size(); ++i)
        paths.push_back(fmt::format("SoundEffects/UIStoryBoard/{}_SFX", engine::NameOf(SFXType(i))));
    Clips_ = co_await engine::LoadThoseThereAsync<engine::AudioClip>(std::move(paths));
}

} // namespace QuorBrindlex
