/*
 * Fills a page of labels with a story's lines, one label for each line. DisplayingTextIndex_ is
 * the next free label; DisplayTextAsync moves it on after each line, and ResetPage fades the page
 * out and sets it back to 0. DisplayAsync and HideAsync fade the whole panel around that.
 */
#include "story/GenericUIStoryBoardFullScreenTextDisplayer.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "engine/task/Waits.h"
#include "foundation/MobileInputHelper.h"
#include "foundation/RichTextExtensions.h"
#include "story/UIStoryBoardCommonSFXLibrary.h"

namespace QuorBrindlex {

COMPONENT(GenericUIStoryBoardFullScreenTextDisplayer)

using engine::StepClock;

Task<> GenericUIStoryBoardFullScreenTextDisplayer::DisplayAsync(float durationInSecond, std::stop_token stop) {
    Object().SetActive(true);
    // The old lines take one second to fade whatever the duration is, and both must end: with 0.5
    // the call still lasts a second.
    co_await engine::WhenAll{
        HideAllTextsAsync(1),
        engine::Animate(this, durationInSecond, [this](float progress) { SelfCanvasGroup_->Alpha = progress; }, StepClock::Unscaled, stop)};
}

Task<> GenericUIStoryBoardFullScreenTextDisplayer::HideAsync(float durationInSecond, std::stop_token stop) {
    Object().SetActive(true);
    // Half of the time goes to the lines, the other half to the empty panel.
    co_await HideAllTextsAsync(durationInSecond / 2, stop);
    co_await engine::Animate(
        this, durationInSecond / 2, [this](float progress) { SelfCanvasGroup_->Alpha = 1 - progress; }, StepClock::Unscaled, stop);
    Object().SetActive(false);
}

Task<> GenericUIStoryBoardFullScreenTextDisplayer::DisplayTextAsync(std::string textString, bool allowSkip) {
    // With 5 labels the lines use 0 to 4; the sixth finds the index at 5, turns the page and
    // starts at 0. With no labels at all, the access below throws.
    if (DisplayingTextIndex_ == Texts_.size()) co_await ResetPage(0.5f, true);
    const Ref<engine::Label> line = Texts_.at(DisplayingTextIndex_);
    line->SetText(textString);
    if (allowSkip) {
        std::stop_source wait;
        co_await engine::WhenAny{RichTextExtensions::FadeInTextIEnumerator(*line, wait.get_token()), GetWaitForClickTask(wait.get_token())};
        // Ends whichever of the two lost: a fade still running would go on changing letters of a
        // line that is already complete.
        wait.request_stop();
    } else {
        co_await RichTextExtensions::FadeInTextIEnumerator(*line);
    }
    line->SetText(textString); // forgets how faint each letter was
    line->Color.A = 1;
    ++DisplayingTextIndex_;
}

Task<> GenericUIStoryBoardFullScreenTextDisplayer::GetWaitForClickTask(std::stop_token stop) {
    return MobileInputHelper::GetWaitUntilClickTask(stop);
}

Task<> GenericUIStoryBoardFullScreenTextDisplayer::ResetPage(float durationInSecond, bool playSFX, std::stop_token stop) {
    using SFXType = UIStoryBoardCommonSFXLibrary::SFXType;
    if (playSFX) AudioManager::Instance->PlayOneShotChannel(AudioChannel::Music, UIStoryBoardCommonSFXLibrary::GetSFX(SFXType::PageFlip1));
    co_await HideAllTextsAsync(durationInSecond, stop);
    DisplayingTextIndex_ = 0;
}

Task<> GenericUIStoryBoardFullScreenTextDisplayer::HideAllTextsAsync(float durationInSecond, std::stop_token stop) {
    std::vector<float> starts;
    // Each label fades from its own alpha, so one at 0 stays unseen and one at 0.5 is at 0.25
    // halfway. Starting all from 1 would make empty places flash up.
    for (const auto& text : Texts_) starts.push_back(text->Color.A);
    co_await engine::Animate(
        this, durationInSecond,
        [this, starts](float progress) {
            for (std::size_t i = 0; i < Texts_.size(); ++i) Texts_[i]->Color.A = starts[i] * (1 - progress);
        },
        StepClock::Unscaled, stop);
}

} // namespace QuorBrindlex
