/*
 * Holds the values that the author sets in the editor's menus. Step buttons and newly typed
 * numbers go through Enter, which rounds and bounds them, while SetValue stores and shows a number
 * as given; the subclasses supply the rounding and the display. The drop-down keeps its standing
 * choices apart from the options it offers at the moment.
 */
#include "editor/menus/EditorSelectors.h"

#include "engine/scene/ComponentClass.h"
#include "foundation/FloatExtensions.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_READER(AStepSelector)
COMPONENT(FloatSelector)
COMPONENT(IntegerSelector)
COMPONENT(StringDropDownSelector)

void AStepSelector::SetValue(double value) {
    Value_ = value;
    Show(FloatExtensions::ToInvariantString(float(Value_)));
}

void AStepSelector::Enter(double value) {
    SetValue(std::clamp(Allowed(value), MinimumValue_, MaximumValue_) + 0.0); // which makes a plain 0 of "-0"
}

void AStepSelector::AddSteps(std::initializer_list<double> steps) {
    const auto add = [this](const Ref<SceneObject>& side, double step) {
        const auto button = StepButton_->Instantiate<engine::Button>(side.Get());
        const std::string size = FloatExtensions::ToInvariantString(float(std::abs(step)));
        button->Object()
            .Find<engine::Label>(engine::Search::InactiveToo)
            ->SetText((step > 0 ? "+" : "−") + size.substr(size.starts_with("0.") ? 1 : 0));
        button->OnClick(this, [this, step] { Enter(StepFrom(Value_, step)); });
    };
    // Down steps keep the given order and up steps reverse it: 10 and 1 give −10, −1, then +1,
    // +10.
    for (const double step : steps) add(Lower_, -step);
    for (auto step = std::rbegin(steps); step != std::rend(steps); ++step) add(Higher_, *step);
}

void FloatSelector::Created() {
    AddSteps({5, 1, 0.5, 0.33, 0.125, 0.01});
    Input_->OnEndEdit(this, [this](const std::string& text) {
        float written = 0;
        // An unchanged text is no entry; otherwise merely leaving the field would round a value
        // that has more than three decimals.
        const bool isNew = text != FloatExtensions::ToInvariantString(float(Value())) && FloatExtensions::TryParseTyped(text, written);
        if (isNew) Enter(double(written));
        else SetValue(Value());
    });
    SetValue(Value());
}

double FloatSelector::Allowed(double value) const { return std::nearbyint(value * 1000) / 1000; }

double FloatSelector::StepOnGrid(double value, double step) {
    const double next = value + step;
    // Cuts toward zero to a multiple of 0.125: from 1.3 a step up reaches 1.425 and lands on
    // 1.375.
    if (std::abs(step) == 0.125) return next - std::fmod(next, 0.125);
    if (std::abs(step) != 0.33) return next;
    const double size = std::abs(next), whole = std::floor(size), part = size - whole;
    // From 1 the steps up give 1.33, 1.66 and, by way of 1.99, 2. The limits lie just below the
    // grid's values, so a small rounding error doesn't lose a step.
    return std::copysign(part < 0.32 ? whole : part < 0.65 ? whole + 0.33 : part < 0.98 ? whole + 0.66 : whole + 1, next);
}

void IntegerSelector::Created() {
    AddSteps({10, 1});
    SetValue(Value());
}

double IntegerSelector::Allowed(double value) const { return std::round(value); }

void StringDropDownSelector::SetUpChoices(std::vector<std::string> choices) {
    Choices_ = std::move(choices);
    Dropdown_->SetOptions(Choices_);
}

void StringDropDownSelector::SetValue(const std::string& value) {
    // Extends a copy, so that a value from outside the choices is dropped again at the next call.
    auto options = Choices_;
    if (!value.empty() && std::ranges::count(options, value) == 0) options.push_back(value);
    const auto found = std::ranges::find(options, value);
    const int index = found == options.end() ? 0 : int(found - options.begin());
    Dropdown_->SetOptions(std::move(options));
    Dropdown_->SetValueSilently(index);
}

} // namespace QuorBrindlex
