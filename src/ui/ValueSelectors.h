#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/TextField.h"
#include "foundation/Singletons.h"

#include <functional>
#include <string>
#include <vector>

// Steppers: buttons around a value that somebody else owns. They keep no bounds: those are in the caller's steps.

namespace QuorBrindlex {

/// Two buttons without a value of their own.
class GenericDoubleSelectors : public Component {
public:
    /// In place of what they did before.
    void AssignFunctionality(std::function<void()> leftAction, std::function<void()> rightAciton);
    void SetLeftSelectorInteractive(bool active) { LeftSelector_->SetInteractable(active); }
    void SetRightSelectorInteractive(bool active) { RightSelector_->SetInteractable(active); }

private:
    Ref<engine::Button> LeftSelector_, RightSelector_;
    DATA(GenericDoubleSelectors, LeftSelector_, RightSelector_)
};

/// The common part of those that show the value. It is looked at in every frame, so the text also follows changes from elsewhere.
class AFloatSelector : public Component {
public:
    using Observe = std::function<float()>;
    using SetValue = std::function<void(float)>;
    using Step = std::function<float(float)>; // from the present value to the next
    using ToText = std::function<std::string(float)>;

    void UpdateDisplay();

protected:
    void Bind(Observe observeOnValue, SetValue onSetValue, ToText getValueString);
    void BindStep(const Ref<engine::Button>& button, Step step);
    void Keep(engine::Subscription subscription) { Streams_.push_back(std::move(subscription)); }

    SetValue OnSetValue_;

private:
    Ref<engine::Label> Text_;
    DATA(AFloatSelector, Text_)

    Observe ObserveOnValue_;
    ToText GetValueStringFunc_;
    std::vector<engine::Subscription> Streams_; // of the present binding
};

class FloatValueDoubleSelector : public AFloatSelector {
public:
    void AssignFunctionality(Observe observeOnValue, SetValue onSetValue, Step rightSelectorFunc, Step leftSelectorFunc,
                             ToText getValueStringFunc);

private:
    Ref<engine::Button> LeftSelector_, RightSelector_;
    DATA(FloatValueDoubleSelector, LeftSelector_, RightSelector_)
};

/// With small and big steps.
class FloatFourSelectors : public AFloatSelector {
public:
    void AssignFunctionality(Observe observeOnValue, SetValue onSetValue, Step rightMostSelectorFunc, Step rightSelectorFunc,
                             Step leftMostSelectorFunc, Step leftSelectorFunc, ToText getValueStringFunc);
    void AssignRightMostSelectorText(const std::string& text) { AssignText(RightMostSelector_, text); }
    void AssignRightSelectorText(const std::string& text) { AssignText(RightSelector_, text); }
    void AssignLeftMostSelectorText(const std::string& text) { AssignText(LeftMostSelector_, text); }
    void AssignLeftSelectorText(const std::string& text) { AssignText(LeftSelector_, text); }

private:
    static void AssignText(const Ref<engine::Button>& button, const std::string& text);
    Ref<engine::Button> LeftMostSelector_, LeftSelector_, RightSelector_, RightMostSelector_;
    DATA(FloatFourSelectors, LeftMostSelector_, LeftSelector_, RightSelector_, RightMostSelector_)
};

/// The value can be written too.
class FloatFourButtonSelectorWithInput : public FloatFourSelectors {
public:
    /// The steps stand on the buttons.
    void AssignFunctionality(Observe observeValue, SetValue onSetValue, float smallStep, float bigStep, const std::string& format);
    /// 1.500 becomes 1.5, and 2.000 becomes 2.
    static std::string RemoveTrailingZeros(std::string input);

private:
    void UserInputFieldOnValueChanged(const std::string& text);
    /// Leaves a text alone that already means the value.
    void UpdateInput(float value, const std::string& format);

    Ref<engine::TextField> InputField_;
    DATA(FloatFourButtonSelectorWithInput, InputField_)
    std::string ShownText_; // rounded: whoever only looks at it changes nothing
};

} // namespace QuorBrindlex
