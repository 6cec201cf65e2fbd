#pragma once

#include "engine/ui/WantedSize.h"

namespace engine {

/// Gives its own object the size that its content wants: a label's text, a layout's children.
class ContentFitter : public Component, public ILayout {
public:
    enum class Fit { Off, Min, Preferred };

    Fit Width() const { return Width_; }
    Fit Height() const { return Height_; }
    void SetFit(Fit width, Fit height);

    void Arrange() override;

    DATA(ContentFitter, As(Width_, "Width"), As(Height_, "Height"))

private:
    Fit Width_ = Fit::Off, Height_ = Fit::Off;
};
NAMES(ContentFitter::Fit, Off, Min, Preferred)

/// Keeps its own object's width and height in one ratio.
class AspectFitter : public Component, public ILayout {
public:
    enum class Mode {
        HeightFromWidth,
        WidthFromHeight,
        InsideParent, // as large as fits
        AroundParent  // as small as covers it
    };

    /// Width over height.
    float Ratio() const { return Ratio_; }
    void SetRatio(float ratio);

    void Arrange() override;

    DATA(AspectFitter, As(Mode_, "Mode"), As(Ratio_, "Ratio"))

private:
    Mode Mode_ = Mode::HeightFromWidth;
    float Ratio_ = 1;
};
NAMES(AspectFitter::Mode, HeightFromWidth, WidthFromHeight, InsideParent, AroundParent)

} // namespace engine
