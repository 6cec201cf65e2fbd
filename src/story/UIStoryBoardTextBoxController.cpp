/*
 * Fades a story's words in and out and lets a tap hurry them. Each line is a race between the fade
 * of its text, the fade of a new speaker's name and, if allowed, a tap; whichever ends first
 * completes the line and brings back the hint icon. The box and the words fade through separate
 * panel groups, so looking at the picture doesn't change whether the box counts as displayed.
 */
#include "story/UIStoryBoardTextBoxController.h"

#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "foundation/QuorEasing.h"
#include "foundation/RichTextExtensions.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(UIStoryBoardNextHintAnimationController)
COMPONENT(UIStoryBoardTextBoxController)

using engine::StepClock;

// --- UIStoryBoardTextBoxController ---------------------------------------------------------------------------------------------------

static Task<> UntilStopped(std::stop_token) {
    // The condition never holds, so in a race this is an entry that can't win.
    co_await engine::Until([] { return false; });
}

Task<> UIStoryBoardTextBoxController::DisplayTextAsnyc(std::string displayText, std::string nameText, bool allowSkip) {
    NextIconAnimationController_->PlayHideAnimation(0);
    // Compared before the label is overwritten, or no name would ever be new. A second line by the
    // same speaker, or one without a name, fades only its text.
    const bool isNewName = !nameText.empty() && NameText_->Text() != nameText;
    NameText_->SetText(nameText);
    MainText_->SetText(displayText);

    std::stop_source wait;
    co_await engine::WhenAny{RichTextExtensions::FadeInTextIEnumerator(*MainText_, wait.get_token()),
                             isNewName ? RichTextExtensions::FadeInTextIEnumerator(*NameText_, wait.get_token())
                                       : UntilStopped(wait.get_token()),
                             allowSkip ? GetWaitForClickTask(wait.get_token()) : UntilStopped(wait.get_token())};
    wait.request_stop();

    for (const auto& text : {MainText_, NameText_}) {
        text->SetText(std::string(text->Text())); // forgets how faint each letter was
        text->Color.A = 1;
    }
    NextIconAnimationController_->PlayStartAnimation(0.3f);
}

Task<> UIStoryBoardTextBoxController::GetWaitForClickTask(std::stop_token) { co_await engine::Clicked(AdvanceProgressButton_); }

Task<> UIStoryBoardTextBoxController::DisplayTextBoxAsnyc(float durationInSeconds, std::stop_token stop) {
    // The flag changes before the fade starts, so a second call returns at once even while the box
    // is still appearing.
    if (IsDisplaying_) co_return;
    IsDisplaying_ = TextBoxCanvasGroup_->BlocksPointer = true;
    NextIconAnimationController_->PlayHideAnimation(0);
    MainText_->SetText("");
    co_await engine::Animate(
        this, durationInSeconds, [this](float progress) { TextBoxCanvasGroup_->Alpha = QuorEasing::EaseInOutSine(0, 1, progress); },
        StepClock::Unscaled, stop);
}

Task<> UIStoryBoardTextBoxController::HideTextBoxAsync(float durationInSeconds, std::stop_token stop) {
    if (!IsDisplaying_) co_return;
    IsDisplaying_ = TextBoxCanvasGroup_->BlocksPointer = false; // taps belong to what shows instead
    MainText_->SetText("");
    co_await engine::Animate(
        this, durationInSeconds, [this](float progress) { TextBoxCanvasGroup_->Alpha = QuorEasing::EaseInOutSine(1, 0, progress); },
        StepClock::Unscaled, stop);
}

Task<> UIStoryBoardTextBoxController::FadeForViewAsync(float end, float durationInSecond) {
    const auto held = WordsCanvasGroup_->Hold();
    WordsCanvasGroup_->BlocksPointer = true; // on the way too
    // Starts from the alpha of this moment: words that stand at 0.4 come back from 0.4, without a
    // jump.
    co_await engine::Animate(
        this, durationInSecond,
        [=, this, start = WordsCanvasGroup_->Alpha](float progress) { WordsCanvasGroup_->Alpha = std::lerp(start, end, progress); },
        StepClock::Unscaled);
    WordsCanvasGroup_->BlocksPointer = end > 0;
}

// --- UIStoryBoardNextHintAnimationController -----------------------------------------------------------------------------------------

void UIStoryBoardNextHintAnimationController::Started() { OriginalPosX_ = Object().GetRect()->AnchoredPosition().x; }

void UIStoryBoardNextHintAnimationController::Update() {
    engine::Rect& rect = *Object().GetRect();
    // The sine moves the icon up to 20 to either side: from a start of 70 it swings between 50 and
    // 90. Measuring from the stored start keeps it from drifting.
    rect.SetAnchoredPosition({OriginalPosX_ + 20 * float(std::sin(engine::Clock::Time())), rect.AnchoredPosition().y});
}

void UIStoryBoardNextHintAnimationController::FadeTo(float alpha, float durationInSeconds) {
    // Two fades at once would both write the icon's alpha, so the older one is stopped first.
    AnimationRoutine_.Stop();
    AnimationRoutine_ = engine::StartAnimation(
        this, durationInSeconds, [=, this, start = Icon_->Color.A](float progress) { Icon_->Color.A = std::lerp(start, alpha, progress); },
        {}, StepClock::Unscaled);
}

} // namespace QuorBrindlex
