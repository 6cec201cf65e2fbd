/*
 * Loads a story's template by its address, puts an instance over the menu and waits until the
 * component on its root has played it. The overloads with a trigger or a container only work out
 * the address; both end in the one that takes a template.
 */
#include "story/UIStoryBoardUIPlayer.h"

#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/LoadTemplate.h"
#include "story/AGenericUIStoryBoard.h"

namespace QuorBrindlex {

COMPONENT(UIStoryBoardUIPlayer)

Task<> UIStoryBoardUIPlayer::PlayStoryBoardAsync(std::string pathPrefix, std::shared_ptr<const UIStoryBoardConditionTrigger> trigger) {
    return LoadAndPlayAsync(trigger->GetAddress(pathPrefix));
}

Task<> UIStoryBoardUIPlayer::PlayStoryBoardAsync(std::string pathPrefix, UIStoryBoardPlaybackContainer container) {
    return LoadAndPlayAsync(container.GetAddress(pathPrefix));
}

Task<> UIStoryBoardUIPlayer::LoadAndPlayAsync(std::string address) {
    co_await PlayStoryBoardAsync(co_await engine::LoadTemplateAsync(address));
}

Task<> UIStoryBoardUIPlayer::PlayStoryBoardAsync(std::shared_ptr<engine::Template> storyBoard) {
    // However the story ends, the menu below it must not stay covered.
    struct Stage {
        Ref<SceneObject> Story;
        // Runs on a normal end and also when an exception leaves the coroutine, such as the one
        // below for a root that can't play.
        ~Stage() {
            if (Story) engine::Destroy(Story);
        }
    } stage{storyBoard->Instantiate(TargetTransform_ ? TargetTransform_.Get() : &Object())};

    const Ref<IUIStoaryBoard> story = stage.Story->Get<IUIStoaryBoard>();
    if (!story) throw engine::ArgumentError("{} is no story: its root needs a component that plays it", storyBoard->Path());
    const engine::Window::Awake awake; // to read and listen
    co_await story->PlayStoryAsync();
}

} // namespace QuorBrindlex
