#pragma once

#include "engine/input/Key.h"
#include "engine/ui/Slider.h"
#include "foundation/Singletons.h"

#include <limits>

namespace QuorBrindlex {

class StageCharterMenu;

/// The editor's cursor: the song position that a play starts from and that new elements are created at. Moving it shows the stage there.
class StageEditorPlaySongFromMillieSecondSlider : public Component {
public:
    static constexpr int MinimumSliderValue = 0;

    int Value() const { return int(Slider_->Value()); }
    void SetValue(int millieSecond);

private:
    /// One direction of the keys: a press is a step, and from half a second on every frame is a small one.
    struct StepKeys {
        engine::Key Arrow, Letter;
        int Direction;
        double LastDownTime = std::numeric_limits<double>::infinity();
    };
    void Created() override;
    void Update() override;
    void Step(StepKeys& keys, const StepKeys& others);

    Ref<engine::Slider> Slider_;
    int MaximumSliderValue_ = 0; // until the first song start nothing can be sought
    StepKeys Right_{engine::Key::Right, engine::Key::D, 1}, Left_{engine::Key::Left, engine::Key::A, -1};
    DATA(StageEditorPlaySongFromMillieSecondSlider, Slider_)
};

} // namespace QuorBrindlex
