/*
 * Blurs in up to nine passes that hand their picture on. The picture is first halved until the
 * spread fits the shader's reach, then spread sideways and upwards at that small size, and last
 * enlarged again if it was halved at all. SetSpread fixes the number of halvings, from which Pass
 * and PassScale work out their answers, so it must not change in the midst of a run of passes.
 */
#include "engine/graphics/Blur.h"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

constexpr const char* HalvingText = "vec4 Paint(vec2 place, vec4 colour) { return Sample(place); }";

// Four looks between the pixels hide the steps that enlarging would leave.
constexpr const char* EnlargingText = R"(
vec4 Paint(vec2 place, vec4 colour) {
    vec2 x = vec2(0.5 / PictureSize.x, 0.0), y = vec2(0.0, 0.5 / PictureSize.y);
    return 0.25 * colour * (Sample(place - x - y) + Sample(place + x - y) + Sample(place - x + y) + Sample(place + x + y));
})";

// Each look at the picture lies between two pixels and so reads both, weighted.
constexpr const char* SpreadingText = R"(
uniform float _Spread;
uniform vec2 _Direction;
vec4 Paint(vec2 place, vec4 colour) {
    float spread = max(_Spread * PictureSize.y, 0.2), fall = -0.5 / (spread * spread), total = 1.0;
    vec2 pixel = _Direction / PictureSize;
    vec4 sum = Sample(place);
    for (int i = 1; i < 8; i += 2) {
        float near = float(i), far = near + 1.0, nearPart = exp(near * near * fall), farPart = exp(far * far * fall), part = nearPart + farPart;
        vec2 reach = pixel * (near + farPart / max(part, 1e-20));
        sum += (Sample(place - reach) + Sample(place + reach)) * part;
        total += 2.0 * part;
    }
    return sum / total * colour;
})";

} // namespace

Blur::Blur() {
    static const auto halving = Shader::FromText("blur, halving", HalvingText),
                      enlarging = Shader::FromText("blur, enlarging", EnlargingText),
                      spreading = Shader::FromText("blur, spreading", SpreadingText);
    Halving_.Program = halving;
    Enlarging_.Program = enlarging;
    Across_.Program = Upwards_.Program = spreading;
    Across_.Values.Set("_Direction", glm::vec4(1, 0, 0, 0));
    Upwards_.Values.Set("_Direction", glm::vec4(0, 1, 0, 0));
}

void Blur::SetSpread(float part) {
    // A part of 0.01 makes 10.8 pixels on a height of 1080. Divided by 3.2 that is 3.375, its
    // logarithm about 1.75, so two halvings leave 2.7 pixels to spread. Between 1 and 3.2 pixels
    // the logarithm is not above 0, and the clamp makes it one halving.
    constexpr float most = 3.2f; // the shader looks eight pixels far
    const float pixels = part * 1080;
    Halvings_ = pixels <= 1 ? 0 : std::clamp(int(std::ceil(std::log2(pixels / most))), 1, 6);
    Across_.Values.Set("_Spread", part);
    Upwards_.Values.Set("_Spread", part);
}

const Material& Blur::Pass(int index) {
    if (index < Halvings_) return Halving_;
    return index == Halvings_ ? Across_ : index == Halvings_ + 1 ? Upwards_ : Enlarging_;
}

// Two halvings give 1/2, 1/4, then 1/4 for both spreading passes and 1 for enlarging. Without
// halvings both passes have scale 1.
float Blur::PassScale(int index) const { return index == Halvings_ + 2 ? 1 : std::ldexp(1.f, -std::min(index + 1, Halvings_)); }

} // namespace engine
