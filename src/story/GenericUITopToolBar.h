/*
 * Declares the bar above a story and the history panel it opens. SetUp takes the storyboard and
 * the action behind the skip button; the same storyboard goes to the panel's DisplayAsync and to
 * the two methods that hide and show the UI for viewing. SkipQuestion hands out a shared task, so
 * a caller can wait until an open question is settled.
 */
#pragma once

#include "engine/scene/Template.h"
#include "engine/task/Waits.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/GenericObjectPool.h"
#include "story/AGenericUIStoryBoard.h"

#include <functional>
#include <optional>

namespace QuorBrindlex {

/// All that was said in a story so far.
class StoryBoardHistoryDisplay : public Component {
public:
    Task<> DisplayAsync(Ref<AGenericUIStoryBoard> storyBoard, float animationDurationInSecond);
    // Runs the animation that DisplayAsync's counterpart shares, with display set to false; the
    // caller has to await the returned task.
    Task<> HideAsync(float animationDurationInSecond) { return PlayAnimationAsync(false, animationDurationInSecond); }

private:
    using Displayers = GenericObjectPool<Ref<SceneObject>>;
    void Created() override;
    Task<> PlayAnimationAsync(bool display, float animationDurationInSecond);
    void AddBackDisplayers();
    void SetUpDisplayer(const UIStoryBoardHistoryComponent& historyComponent);

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<engine::Button> ExitButton_;
    // One template for each kind of entry, matched by a pool of the same kind below. The pools are
    // optionals outside DATA, so they are empty until code fills them.
    std::shared_ptr<engine::Template> HorizontalLineDisplayerTemplate_, TextHistoryDisplayerTemplate_,
        TextWithNameHistoryDisplayerTemplate_;
    Ref<SceneObject> ContentTransform_;
    DATA(StoryBoardHistoryDisplay, SelfCanvasGroup_, ExitButton_, HorizontalLineDisplayerTemplate_, TextHistoryDisplayerTemplate_,
         TextWithNameHistoryDisplayerTemplate_, ContentTransform_)
    std::optional<Displayers> HorizontalLineDisplayerPool_, TextDisplayerPool_, TextWithNameDisplayerPool_;
};

/// Above a story: skip it, read what was said, look at the picture alone.
class GenericUITopToolBar : public Component {
public:
    void SetUp(Ref<AGenericUIStoryBoard> storyBoard, std::function<void()> skipButtonFunctionality);
    /// At 0 it can't be used either.
    void SetAlpha(float alpha);
    // Touches CanvasGroup_ alone: the alpha and ShadowCanvasGroup_ stay as they are.
    void SetInteracterable(bool interacterable) { CanvasGroup_->Interactable = interacterable; }
    /// Done while the player isn't asked whether to skip.
    engine::SharedTask<> SkipQuestion() const { return SkipQuestion_; }

private:
    Task<> HideUIForViewAsync(Ref<AGenericUIStoryBoard> storyBoard);
    Task<> ShowUIForViewAsync(Ref<AGenericUIStoryBoard> storyBoard);

    Ref<engine::Button> SkipButton_, ViewHistoryButton_, HideUIButton_, ShowUIButton_;
    Ref<StoryBoardHistoryDisplay> HistoryDisplay_;
    Ref<engine::PanelGroup> CanvasGroup_, ShadowCanvasGroup_;
    DATA(GenericUITopToolBar, SkipButton_, ViewHistoryButton_, HideUIButton_, ShowUIButton_, HistoryDisplay_, CanvasGroup_,
         ShadowCanvasGroup_)
    engine::SharedTask<> SkipQuestion_; // the last one
};

} // namespace QuorBrindlex
