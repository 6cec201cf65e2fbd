/*
 * Draws an image through a glitch shader and feeds it fresh random values while the effect is on.
 * EnableEffect creates the material at first use and puts it on the image or takes it off; Update
 * then calls FeedShader, which turns the intensities set through SetEffectValue into shader
 * values. The noise pictures come from one source shared by all controllers, while each controller
 * has its own material and so its own strengths.
 */
#include "ui/visuals/DigitalGlitchSpriteController.h"

#include "engine/base/Random.h"
#include "engine/base/Workers.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Folders.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NonRepeatingIndexList.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(DigitalGlitchSpriteController)

using engine::Random;

namespace {

/// The noise that all of them share. It is made once in a process.
class NoiseTextureSource {
public:
    static const std::shared_ptr<engine::Picture>& GetRandomNoiseTexture() {
        // Made at the first call and never deleted, so the pictures are not destroyed while the
        // process shuts down.
        static NoiseTextureSource& source = *new NoiseTextureSource;
        return source.NoiseTextures_[std::size_t(source.IndexList_.GetRandomIndex())];
    }

private:
    static constexpr int NoiseNum = 20, NoiseWidth = 64, NoiseHeight = 32;

    NoiseTextureSource() {
        engine::Bitmap last;
        // The assignment inside the call keeps the pixels of the newest picture, so that after the
        // loop the last one can be written to a file.
        for (int i = 0; i < NoiseNum; ++i)
            NoiseTextures_.push_back(engine::Picture::FromPixels(last = DrawNoise(), engine::Texture::Filter::Nearest));
        // The bitmap is moved into the task, so the worker shares no pixels with this thread.
        engine::Workers::Run([last = std::move(last), path = engine::Folders::Data() / "noise.png"] {
            engine::Guarded([] { return std::string("noise.png"); }, [&] { last.WritePng(path); });
        });
    }

    /// Streaks of random colours that run on across the rows.
    static engine::Bitmap DrawNoise() {
        engine::Bitmap noise({NoiseWidth, NoiseHeight});
        engine::Pixel color(ColorExtensions::GetRandomColor());
        for (int y = 0; y < NoiseHeight; ++y) {
            if (Random::Value() > 0.5f) color = engine::Pixel(ColorExtensions::GetRandomColor());
            for (int x = 0; x < NoiseWidth; ++x) {
                // One pixel in five changes the colour on average, so streaks are about five
                // pixels long. The colour is declared outside both loops, and half of the rows
                // begin with that of the row above.
                if (Random::Value() > 0.8f) color = engine::Pixel(ColorExtensions::GetRandomColor());
                noise.At(x, y) = color;
            }
        }
        return noise;
    }

    std::vector<std::shared_ptr<engine::Picture>> NoiseTextures_;
    NonRepeatingIndexList IndexList_{0, NoiseNum - 1};
};

} // namespace

void DigitalGlitchSpriteController::Created() {
    // Only its changes: whoever fades the image has its alpha meanwhile.
    engine::Watch(this, [this] { return Color; }, [this](const engine::Color& color) { Object().Get<engine::Image>()->Color = color; });
    // Enabled_ may already be set here. It is cleared first, as EnableEffect would otherwise see
    // no change and return without setting the material.
    if (std::exchange(Enabled_, false)) EnableEffect(true);
}

void DigitalGlitchSpriteController::EnableEffect(bool enable) {
    if (std::exchange(Enabled_, enable) == enable) return;
    if (!GlitchMaterial_) GlitchMaterial_ = std::make_shared<engine::Material>(engine::Assets::Get<engine::Shader>("DigitalGlitch"));
    Object().Get<engine::Image>()->Material = enable ? GlitchMaterial_ : nullptr;
    // Gives the material its values at once, without waiting for the next Update.
    if (enable) FeedShader();
}

void DigitalGlitchSpriteController::SetEffectValue(EffectType effectType, float intensity) {
    // The order has to match that of EffectType, whose number is the index. A number outside the
    // list changes nothing.
    float* const values[] = {&GlitchIntensity, &GrayScale, &ScanlineJitter, &VerticalJump, &HorizontalShake, &ColorDrift};
    if (std::size_t(effectType) < std::size(values)) *values[std::size_t(effectType)] = intensity;
}

void DigitalGlitchSpriteController::Update() {
    if (Enabled_) FeedShader();
}

void DigitalGlitchSpriteController::FeedShader() {
    engine::NamedValues& values = GlitchMaterial_->Values;
    // A new picture comes with every fifth call; in between the noise stands still.
    if (Frame_++ % 5 == 0) values.Set("_NoiseTex", NoiseTextureSource::GetRandomNoiseTexture());
    values.Set("_Intensity", GlitchIntensity);
    values.Set("_GrayScale", GrayScale);
    // Adds up over time, so a change of VerticalJump alters the speed of the roll without making
    // its position leap.
    VerticalJumpTime_ += Random::Value() * engine::Clock::DeltaSeconds() * VerticalJump * 11.3f;
    const float jitter = std::clamp(ScanlineJitter, 0.f, 1.f);
    const float way = (0.002f + Random::Value() * 0.05f * ScanlineJitter * ScanlineJitter * ScanlineJitter) * jitter;
    // At a jitter of 0.5 and a random 0.5, the last factor is 0.4 and the threshold 0.1. From
    // about 0.83 upwards the factor is 0, and so is the threshold. Without jitter both values are
    // 0.
    const float threshold = jitter * Random::Value() * std::clamp(1 - 1.2f * ScanlineJitter, 0.f, 1.f);
    values.Set("_ScanLineJitter", glm::vec4(way, threshold, 0, 0));
    // The blocks and the roll take their pixels from anywhere; what slips, shakes and drifts stays near.
    const bool isNear = GlitchIntensity <= 0 && VerticalJump == 0;
    // A bound on how far pixels are fetched from. A shake of 0.5 alone gives 0.05; with blocks or
    // a roll it is 1. Whoever changes a factor of way, shake or drift has to look at this sum too.
    values.Set("_Reach", isNear ? 1.2f * way + 0.1f * std::abs(HorizontalShake) + 0.04f * std::abs(ColorDrift) : 1);
    values.Set("_VerticalJump", glm::vec4(VerticalJump, VerticalJumpTime_, 0, 0));
    values.Set("_HorizontalShake", HorizontalShake * 0.2f * Random::Value());
    // The remainder keeps the angle below one full turn, however long the clock has run.
    values.Set("_ColorDrift", glm::vec4(ColorDrift * 0.04f,
                                        float(std::fmod(engine::Clock::Time() * 606.11 * double(Random::Value()), 6.283185307)), 0, 0));
}

} // namespace QuorBrindlex
