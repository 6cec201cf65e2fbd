#pragma once

#include "core/catalogue/UIStoryBoardConditionTrigger.h"
#include "foundation/Singletons.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

/// Plays stories over a menu, one at a time. Callers ask the story's conditions and keep their own input off meanwhile.
class UIStoryBoardUIPlayer : public Component {
public:
    // Each ends when the story is over and gone.
    Task<> PlayStoryBoardAsync(std::shared_ptr<engine::Template> storyBoard);
    /// `pathPrefix` is the address of the story's song or pack.
    Task<> PlayStoryBoardAsync(std::string pathPrefix, std::shared_ptr<const UIStoryBoardConditionTrigger> trigger);
    Task<> PlayStoryBoardAsync(std::string pathPrefix, UIStoryBoardPlaybackContainer container);

private:
    Task<> LoadAndPlayAsync(std::string address);
    engine::OptionalRef<SceneObject> TargetTransform_; // none: its own object
    DATA(UIStoryBoardUIPlayer, TargetTransform_)
};

} // namespace QuorBrindlex
