/*
 * Connects buttons, a label and an input field to a value that is read and written through the
 * caller's functions. A click reads the present value, applies a step and hands the result to the
 * setter; a watch then notices the change and refreshes the label. Bind starts a new binding and
 * drops the old one, so it has to run before BindStep or Keep adds anything. The variant with an
 * input field wraps the caller's setter, so that clicks, typed values and outside changes all
 * reach the field.
 */
#include "ui/ValueSelectors.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/FloatExtensions.h"

namespace QuorBrindlex {

COMPONENT(GenericDoubleSelectors)
DATA_READER(AFloatSelector)
COMPONENT(FloatValueDoubleSelector)
COMPONENT(FloatFourSelectors)
COMPONENT(FloatFourButtonSelectorWithInput)

void GenericDoubleSelectors::AssignFunctionality(std::function<void()> leftAction, std::function<void()> rightAciton) {
    LeftSelector_->SetClick(this, std::move(leftAction));
    RightSelector_->SetClick(this, std::move(rightAciton));
}

void AFloatSelector::Bind(Observe observeOnValue, SetValue onSetValue, ToText getValueString) {
    // Without this, a second binding would leave the old click handlers running, and one click
    // would step twice.
    for (engine::Subscription& stream : Streams_) stream.Stop();
    Streams_.clear();
    ObserveOnValue_ = std::move(observeOnValue);
    OnSetValue_ = std::move(onSetValue);
    GetValueStringFunc_ = std::move(getValueString);
    Keep(engine::Watch(this, ObserveOnValue_, [this](float value) {
        // A change from elsewhere goes through the setter too, which is how the input field learns
        // of it. The setter thus has to bear being given the value that is already there.
        OnSetValue_(value);
        UpdateDisplay();
    }));
}

void AFloatSelector::BindStep(const Ref<engine::Button>& button, Step step) {
    // The value is read at the click, not at the binding, so the step starts from what holds now.
    Keep(button->OnClick(this, [this, step = std::move(step)] { OnSetValue_(step(ObserveOnValue_())); }));
}

void AFloatSelector::UpdateDisplay() {
    // Before the first Bind the functions are empty, and calling an empty std::function throws.
    if (ObserveOnValue_) Text_->SetText(GetValueStringFunc_(ObserveOnValue_()));
}

void FloatValueDoubleSelector::AssignFunctionality(Observe observeOnValue, SetValue onSetValue, Step rightSelectorFunc,
                                                   Step leftSelectorFunc, ToText getValueStringFunc) {
    Bind(std::move(observeOnValue), std::move(onSetValue), std::move(getValueStringFunc));
    BindStep(RightSelector_, std::move(rightSelectorFunc));
    BindStep(LeftSelector_, std::move(leftSelectorFunc));
}

void FloatFourSelectors::AssignFunctionality(Observe observeOnValue, SetValue onSetValue, Step rightMostSelectorFunc,
                                             Step rightSelectorFunc, Step leftMostSelectorFunc, Step leftSelectorFunc,
                                             ToText getValueStringFunc) {
    Bind(std::move(observeOnValue), std::move(onSetValue), std::move(getValueStringFunc));
    BindStep(RightMostSelector_, std::move(rightMostSelectorFunc));
    BindStep(RightSelector_, std::move(rightSelectorFunc));
    BindStep(LeftSelector_, std::move(leftSelectorFunc));
    BindStep(LeftMostSelector_, std::move(leftMostSelectorFunc));
}

void FloatFourSelectors::AssignText(const Ref<engine::Button>& button, const std::string& text) {
    button->Object().Find<engine::Label>(engine::Search::InactiveToo)->SetText(text);
}

void FloatFourButtonSelectorWithInput::AssignFunctionality(Observe observeValue, SetValue onSetValue, float smallStep, float bigStep,
                                                           const std::string& format) {
    const auto add = [](float step) { return [step](float value) { return value + step; }; };
    const auto set = [this, onSetValue = std::move(onSetValue), format](float value) {
        onSetValue(value);
        UpdateInput(value, format);
    };
    // The order is outer right, inner right, outer left, inner left. With steps of 0.1 and 1, a
    // value of 2 becomes 3, 2.1, 1 or 1.9.
    FloatFourSelectors::AssignFunctionality(std::move(observeValue), set, add(bigStep), add(smallStep), add(-bigStep), add(-smallStep),
                                            [format](float value) { return FloatExtensions::ToInvariantString(value, format); });
    // Kept after Bind has cleared the list, so that the next binding stops this handler as well.
    Keep(InputField_->OnEndEdit(this, &FloatFourButtonSelectorWithInput::UserInputFieldOnValueChanged));

    // A step of 0.5 in the format 0.00 is written 0.50 and shortened to 0.5; the left buttons get
    // their minus from the negated step.
    const auto label = [&](float step) { return RemoveTrailingZeros(FloatExtensions::ToInvariantString(step, format)); };
    AssignRightMostSelectorText(label(bigStep));
    AssignRightSelectorText(label(smallStep));
    AssignLeftSelectorText(label(-smallStep));
    AssignLeftMostSelectorText(label(-bigStep));
}

void FloatFourButtonSelectorWithInput::UserInputFieldOnValueChanged(const std::string& text) {
    float value = 0;
    // If 1.234 is shown as 1.23, leaving the field untouched must not set the value to 1.23. Text
    // that cannot be parsed sets nothing.
    if (text != ShownText_ && FloatExtensions::TryParseTyped(text, value)) OnSetValue_(value);
}

void FloatFourButtonSelectorWithInput::UpdateInput(float value, const std::string& format) {
    float written = 0;
    // A typed 1.5 stays as it is, though the format would write 1.50.
    if (!FloatExtensions::CultureInvariantTryParse(InputField_->Text(), written) || written != value)
        InputField_->SetText(FloatExtensions::ToInvariantString(value, format));
    ShownText_ = InputField_->Text();
}

std::string FloatFourButtonSelectorWithInput::RemoveTrailingZeros(std::string input) {
    // Without a point the zeros count: 100 would shrink to 1.
    if (!input.contains('.')) return input;
    input.erase(input.find_last_not_of('0') + 1);
    if (input.ends_with('.')) input.pop_back();
    return input;
}

} // namespace QuorBrindlex
