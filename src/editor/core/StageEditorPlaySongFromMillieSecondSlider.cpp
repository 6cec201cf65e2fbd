/*
 * Keeps the slider and the stage's play-from position in step, in both directions. A position set
 * elsewhere is put on the slider silently, while a drag or a key goes through the slider's change
 * handler, which pauses the stage and seeks there. The keys step through SetValue, so they share
 * its limits.
 */
#include "editor/core/StageEditorPlaySongFromMillieSecondSlider.h"

#include "editor/core/StageCharterMenu.h"
#include "engine/input/Input.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "stage/StageDataSource.h"
#include "ui/GenericMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageEditorPlaySongFromMillieSecondSlider)

using engine::Input;

void StageEditorPlaySongFromMillieSecondSlider::Created() {
    engine::Watch(
        this, [] { return StageDataSource::TotalSongLengthInMillieSecond(); },
        [this](int length) {
            // The last position is one before the length: 180000 gives 179999. A length of 0
            // leaves only position 0.
            MaximumSliderValue_ = std::max(length - 1, MinimumSliderValue);
            Slider_->SetRange(float(MinimumSliderValue), float(MaximumSliderValue_));
        });
    // What moves the stage from elsewhere has already shown it there.
    engine::WatchChanges(
        this, [] { return StageDataSource::ReactivePlaySongFromMillieSecond; },
        [this](int position) { Slider_->SetValueSilently(float(std::clamp(position, MinimumSliderValue, MaximumSliderValue_))); });
    Slider_->OnChange(this, [this](float) { Object().FindAbove<StageCharterMenu>()->CharterAdjustPlaySongFromMillieSecond(Value()); });
}

void StageEditorPlaySongFromMillieSecondSlider::SetValue(int millieSecond) {
    Slider_->SetValue(float(std::clamp(millieSecond, MinimumSliderValue, MaximumSliderValue_)));
}

void StageEditorPlaySongFromMillieSecondSlider::Update() {
    if (!Slider_->IsInteractable() || !StageCharterMenu::HearsKeys()) return;
    Step(Right_, Left_);
    Step(Left_, Right_);
}

void StageEditorPlaySongFromMillieSecondSlider::Step(StepKeys& keys, const StepKeys& others) {
    constexpr int pressStep = 96, holdStep = 32;
    constexpr double holdSeconds = 0.5;
    // A press moves the cursor at once, from 1000 to 1096.
    if (Input::WentDown(keys.Arrow) || Input::WentDown(keys.Letter)) {
        keys.LastDownTime = engine::Clock::RealTime();
        return SetValue(Value() + keys.Direction * pressStep);
    }
    const bool isHeld =
        (Input::IsHeld(keys.Arrow) && !Input::WentDown(others.Arrow)) || (Input::IsHeld(keys.Letter) && !Input::WentDown(others.Letter));
    // Until a first press the down time is infinite, so the difference is negative and a key held
    // from before moves nothing. After a press at 10.0 seconds, each frame from 10.5 on adds 32.
    if (isHeld && engine::Clock::RealTime() - keys.LastDownTime >= holdSeconds) SetValue(Value() + keys.Direction * holdStep);
}

} // namespace QuorBrindlex
