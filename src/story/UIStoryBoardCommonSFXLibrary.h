#pragma once

#include "engine/audio/AudioClip.h"
#include "foundation/Singletons.h"

#include <array>
#include <memory>

namespace QuorBrindlex {

/// The sounds that all stories share. It stands beside the `AudioManager` and lives as long.
class UIStoryBoardCommonSFXLibrary : public Component {
public:
    enum class SFXType { Scribble1, Scribble2, Scribble3, Scribble4, WhiteNoise1, PageFlip1, PageFlip2 };
    /// None where the resource is missing.
    static std::shared_ptr<engine::AudioClip> GetSFX(SFXType type) { return Instance->Clips_.at(std::size_t(type)); }

private:
    void Created() override { Instance = this; }
    Task<> Run() override;
    static inline Ref<UIStoryBoardCommonSFXLibrary> Instance;
    std::vector<std::shared_ptr<engine::AudioClip>> Clips_ = decltype(Clips_)(7); // in the order of the types
    DATA(UIStoryBoardCommonSFXLibrary)
};
NAMES(UIStoryBoardCommonSFXLibrary::SFXType, Scribble1, Scribble2, Scribble3, Scribble4, WhiteNoise1, PageFlip1, PageFlip2)

} // namespace QuorBrindlex
