#pragma once

#include "engine/task/Routine.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

#include <stop_token>
#include <string>

namespace QuorBrindlex {

/// Swings beside a line that can be answered with a tap.
class UIStoryBoardNextHintAnimationController : public Component {
public:
    void PlayStartAnimation(float durationInSeconds) { FadeTo(1, durationInSeconds); }
    void PlayHideAnimation(float durationInSeconds) { FadeTo(0, durationInSeconds); }

private:
    void Started() override;
    void Update() override;
    void FadeTo(float alpha, float durationInSeconds);

    Ref<engine::Image> Icon_;
    DATA(UIStoryBoardNextHintAnimationController, Icon_)
    engine::Routine AnimationRoutine_;
    float OriginalPosX_ = 70;
};

/// What is said in a story, line by line, and by whom.
class UIStoryBoardTextBoxController : public Component {
public:
    /// Ends when the whole line can be read: when it has appeared, when a new speaker's name has, or at a tap, if that may hurry it.
    Task<> DisplayTextAsnyc(std::string displayText, std::string nameText, bool allowSkip);
    Task<> GetWaitForClickTask(std::stop_token stop = {});

    /// Appears without its last line.
    Task<> DisplayTextBoxAsnyc(float durationInSeconds, std::stop_token stop = {});
    Task<> HideTextBoxAsync(float durationInSeconds, std::stop_token stop = {});
    void Hide() { TextBoxCanvasGroup_->Alpha = 0; }

    // To look at the picture for a while: all words go with the box and take no taps, whatever is told meanwhile.
    Task<> HideUIForViewAsync(float durationInSecond) { return FadeForViewAsync(0, durationInSecond); }
    Task<> ShowUIForViewAsync(float durationInSecond) { return FadeForViewAsync(1, durationInSecond); }

private:
    Task<> FadeForViewAsync(float end, float durationInSecond);
    Ref<engine::PanelGroup> TextBoxCanvasGroup_, WordsCanvasGroup_;
    Ref<engine::Label> MainText_, NameText_;
    Ref<UIStoryBoardNextHintAnimationController> NextIconAnimationController_;
    Ref<engine::Button> AdvanceProgressButton_; // the lower four fifths of the screen
    DATA(UIStoryBoardTextBoxController, TextBoxCanvasGroup_, WordsCanvasGroup_, MainText_, NameText_, NextIconAnimationController_,
         AdvanceProgressButton_)
    bool IsDisplaying_ = false;
};

} // namespace QuorBrindlex
