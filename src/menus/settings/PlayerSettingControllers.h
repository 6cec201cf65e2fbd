#pragma once

#include "core/settings/PlayerSettingManager.h"
#include "engine/task/Event.h"
#include "engine/ui/Image.h"
#include "ui/ValueSelectors.h"

#include <functional>

namespace QuorBrindlex {

/// Red, green and blue of one colour, in tenths. Which colour that is, the page says.
class PlayerColorSettingController : public Component {
public:
    /// `onValueChanged` also gets the colour that is there at first.
    void AssignFunctionality(std::function<void(const Color&)> onValueChanged, std::function<Color()> observeOnValue);

private:
    void BindComponent(const Ref<GenericDoubleSelectors>& selector, ColorComponent component);
    void UpdateDisplay(const Color& color);

    Ref<engine::Image> PreviewImage_;
    Ref<engine::Label> RedValueText_, GreenValueText_, BlueValueText_;
    Ref<GenericDoubleSelectors> RedComponentSelector_, GreenComponentSelector_, BlueComponentSelector_;
    DATA(PlayerColorSettingController, PreviewImage_, RedValueText_, GreenValueText_, BlueValueText_, RedComponentSelector_,
         GreenComponentSelector_, BlueComponentSelector_)

    std::function<void(const Color&)> OnValueChanged_;
    std::function<Color()> ObserveOnValue_;
    engine::Subscription OnValueChangedStream_;
};

/// The hit sound of one kind of note, and a button to hear and feel it.
class PlayerNoteSFXSettingController : public Component {
public:
    /// One of the six note sounds; another option is an error.
    void AssignFunctionality(PlayerSettingOption option);
    static void SetDefault(PlayerSettingOption option);

private:
    Ref<engine::Button> TestButton_;
    Ref<FloatValueDoubleSelector> Selector_;
    DATA(PlayerNoteSFXSettingController, TestButton_, Selector_)
};

} // namespace QuorBrindlex
