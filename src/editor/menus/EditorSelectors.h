#pragma once

#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/Label.h"
#include "engine/ui/TextField.h"
#include "foundation/Singletons.h"

#include <limits>
#include <memory>
#include <string>
#include <vector>

// What the editor's menus ask the author with: each holds one value.

namespace QuorBrindlex {

/// The common part of the numbers: buttons for steps down on one side, up on the other.
class AStepSelector : public Component {
public:
    double Value() const { return Value_; }
    /// As it is: only what the author enters is rounded and kept within the bounds.
    void SetValue(double value);
    void SetBounds(double minimum, double maximum) { MinimumValue_ = minimum, MaximumValue_ = maximum; }

protected:
    void Enter(double value);
    void AddSteps(std::initializer_list<double> steps); // the largest first
    virtual double Allowed(double value) const = 0;
    virtual double StepFrom(double value, double step) const { return value + step; }
    virtual void Show(const std::string& text) = 0;

    std::shared_ptr<engine::Template> StepButton_;
    Ref<SceneObject> Lower_, Higher_;
    double MinimumValue_ = -std::numeric_limits<double>::infinity(), MaximumValue_ = std::numeric_limits<double>::infinity();
    DATA(AStepSelector, StepButton_, Lower_, Higher_, MinimumValue_, MaximumValue_)

private:
    double Value_ = 0;
};

/// A number, which can be written too, with three decimal places. Its steps of a third and an eighth join their grids.
class FloatSelector : public AStepSelector {
public:
    static double StepOnGrid(double value, double step);

private:
    void Created() override;
    double Allowed(double value) const override;
    double StepFrom(double value, double step) const override { return StepOnGrid(value, step); }
    void Show(const std::string& text) override { Input_->SetTextSilently(text); }
    Ref<engine::TextField> Input_;
    DATA(FloatSelector, Input_)
};

class IntegerSelector : public AStepSelector {
    void Created() override;
    double Allowed(double value) const override;
    void Show(const std::string& text) override { Text_->SetText(text); }
    Ref<engine::Label> Text_;
    DATA(IntegerSelector, Text_)
};

/// One of several words: easings, trails, kinds of note, names of layouts.
class StringDropDownSelector : public Component {
public:
    void SetUpChoices(std::vector<std::string> choices);
    std::string Value() const { return Dropdown_->Options().empty() ? "" : Dropdown_->Options()[std::size_t(Dropdown_->Value())]; }
    /// A value that is none of the choices is offered beside them, so that only the author changes it. Without one it is the first choice.
    void SetValue(const std::string& value);

private:
    std::vector<std::string> Choices_;
    Ref<engine::DropDown> Dropdown_;
    DATA(StringDropDownSelector, Dropdown_)
};

} // namespace QuorBrindlex
