#pragma once

#include "engine/ui/WantedSize.h"

namespace engine {

/// Gives its own object the size that its content wants: a label's text, a layout's children.
class ContentFitter : public Component, public ILayout {
public:
    enum class Fit { Off, Min, Preferred };

    void SetFit(Fit width, Fit height);

    void Arrange() override;

    DATA(ContentFitter, As(Width_, "Width"), As(Height_, "Height"))

private:
    Fit Width_ = Fit::Off, Height_ = Fit::Off;
};
NAMES(ContentFitter::Fit, Off, Min, Preferred)

} // namespace engine
