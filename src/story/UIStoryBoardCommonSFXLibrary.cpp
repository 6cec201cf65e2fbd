#include "story/UIStoryBoardCommonSFXLibrary.h"

#include "engine/base/Log.h"
#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(UIStoryBoardCommonSFXLibrary)

void UIStoryBoardCommonSFXLibrary::Created() {
    Instance = this;
    for (std::size_t i = 0; i < Clips_.size(); ++i) {
        const std::string path = fmt::format("SoundEffects/UIStoryBoard/{}_SFX", engine::NameOf(SFXType(i)));
        engine::Guarded([&] { return path; }, [&] { Clips_[i] = engine::Assets::Load<engine::AudioClip>(path); });
    }
}

} // namespace QuorBrindlex
