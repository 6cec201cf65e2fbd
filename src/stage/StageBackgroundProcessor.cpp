#include "stage/StageBackgroundProcessor.h"

#include "core/catalogue/CameraEffectVariables.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "stage/StageDataSource.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(StageBackgroundProcessor)

static float Setting(PlayerSettingOption option) {
    return std::clamp(PlayerSettingManager::GetPlayerSettingValue<float>(option), 0.f, 1.f);
}

void StageBackgroundProcessor::Created() {
    engine::Log::Info("Stage Background Processor Initialized");
    StageDataSource::StartSongEvent.Add(this, &StageBackgroundProcessor::MakeStillAsync);
    // Blurred or behind the trails nobody sees more detail than this.
    BackgroundUICamera_->Target = std::make_shared<engine::RenderPicture>(glm::ivec2(960, 540));
    Picture_->Picture = BackgroundUICamera_->Target;
    Mask_->Object().SetActive(false);
}

void StageBackgroundProcessor::Started() {
    if (const auto effects = BackgroundUICamera_->Object().Get<CameraRendererEffectVariableController>())
        effects->Set(&CameraEffectVariableValueCollection::Blur, Setting(PlayerSettingOption::BackgroundBlur));
    OverlayColor_->Color = {0, 0, 0, Setting(PlayerSettingOption::BackgroundDim) * 0.8f};
    ParallaxBackground_->EnableEffect = false;
    const auto sprites = StageDataSource::BackgroundSprites();
    if (sprites && sprites->HasSprite()) ParallaxBackground_->UpdateBackground(*sprites);
    else ParallaxBackground_->Object().SetActive(false); // the night alone
}

Task<> StageBackgroundProcessor::MakeStillAsync() {
    if (std::exchange(Initialized_, true)) co_return;
    co_await engine::EndOfFrame();
    const engine::Bitmap background = BackgroundUICamera_->Target->ReadPixels();
    // A quarter of the size: light areas get the least of a mask that lifts dark ones towards the notes' white.
    engine::Bitmap mask(background.Size / 4);
    for (int y = 0; y < mask.Size.y; ++y)
        for (int x = 0; x < mask.Size.x; ++x) {
            const float brightness = ColorExtensions::GetColorBrightness(background.At(x * 4, y * 4).ToColor(),
                                                                         ColorExtensions::BrightnessAlgorithm::RGB2Greyscale);
            mask.At(x, y) = engine::Pixel(Color{1, 1, 1, std::pow(1 - brightness, 5.f) * 0.333333f});
        }
    Mask_->Picture = engine::Picture::FromPixels(mask);
    Mask_->Object().SetActive(true);
    BackgroundUICamera_->Object().SetActive(false);
    BlurCanvas_->SetActive(false);
}

} // namespace QuorBrindlex
