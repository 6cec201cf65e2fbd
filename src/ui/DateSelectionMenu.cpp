/*
 * Lets the player step through years, months and days and returns the date with a cancel flag.
 * SelectAsync fades the panel in with scrambled texts, binds the selectors, waits for either
 * button and fades out again. CurrentTime_ holds the date throughout, and ShowDate copies it to
 * the labels after every change.
 */
#include "ui/DateSelectionMenu.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/StringExtensions.h"

namespace QuorBrindlex {

COMPONENT(DateSelectionMenu)

using engine::DateTime, engine::StepClock;

void DateSelectionMenu::Created() {
    CancelButton_->OnClick(this, [this] { IsCancelled_ = true; });
}

Task<std::pair<bool, DateTime>> DateSelectionMenu::SelectAsync(DateTime defaultDate, std::string hintString,
                                                               float animationDurationInSecond, std::stop_token cancellationToken) {
    Object().SetActive(true);
    CurrentTime_ = defaultDate;
    HintText_->SetText(hintString);
    // The labels must hold the date before the animation is set up, because its lambda copies
    // their texts as the pattern to scramble.
    ShowDate();
    co_await engine::Animate(
        this, animationDurationInSecond,
        [this, texts = std::array{YearNumText_->Text(), MonthNumText_->Text(), DayNumText_->Text(), hintString}](float progress) {
            SelfCanvasGroup_->Alpha = progress;
            const Ref<engine::Label> labels[] = {YearNumText_, MonthNumText_, DayNumText_, HintText_};
            for (std::size_t i = 0; i < texts.size(); ++i) labels[i]->SetText(StringExtensions::GetFormatedRandomString(texts[i], 1));
        },
        StepClock::Unscaled, cancellationToken);
    // The animation leaves scrambled text behind, so the real hint and date are written once more.
    HintText_->SetText(hintString);
    ShowDate();

    const auto step = [this](int months, int days) {
        return [=, this] {
            CurrentTime_ = CurrentTime_.PlusMonths(months).Plus(std::chrono::days(days));
            ShowDate();
        };
    };
    // A year is a step of twelve months, so PlusMonths carries both selectors. The selectors are
    // bound after the animation, which would write over a changed date with its copied texts.
    YearSelectors_->AssignFunctionality(step(-12, 0), step(12, 0));
    MonthSelectors_->AssignFunctionality(step(-1, 0), step(1, 0));
    DaySelectors_->AssignFunctionality(step(0, -1), step(0, 1));
    // Reset just before the wait, so that a press of cancel during the fade-in doesn't count.
    IsCancelled_ = false;
    co_await engine::Clicked(CancelButton_, SelectButton_);
    // Copied before the fade-out, while the cancel button could still set the flag.
    const bool isCancelled = IsCancelled_;
    co_await HideAsync(animationDurationInSecond, cancellationToken);
    co_return {isCancelled, CurrentTime_};
}

void DateSelectionMenu::ShowDate() {
    YearNumText_->SetText(StringExtensions::FillNumberWithLeadingZeros(4, CurrentTime_.Year()));
    MonthNumText_->SetText(StringExtensions::FillNumberWithLeadingZeros(2, CurrentTime_.Month()));
    DayNumText_->SetText(StringExtensions::FillNumberWithLeadingZeros(2, CurrentTime_.Day()));
}

Task<> DateSelectionMenu::HideAsync(float animationDurationInSecond, std::stop_token cancellationToken) {
    co_await engine::Animate(
        this, animationDurationInSecond, [this](float progress) { SelfCanvasGroup_->Alpha = 1 - progress; }, StepClock::Unscaled,
        cancellationToken);
    Object().SetActive(false);
}

} // namespace QuorBrindlex
