/*
 * Paints the song's background through its own camera into a picture, which an image then shows.
 * The camera runs live until the song starts; MakeStillAsync then switches it and the blur canvas
 * off, and the picture keeps the last frame. After that, a change of the window's size makes
 * PaintAnewAsync load the pixels again, resize the picture and go through the same steps once
 * more. The shade hands the player's dimming to a shader.
 */
#include "stage/StageBackgroundProcessor.h"

#include "core/catalogue/CameraEffectVariables.h"
#include "core/catalogue/SongMenuInformation.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "engine/task/Watch.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageBackgroundProcessor)
COMPONENT(StageBackgroundShade)

static float Setting(PlayerSettingOption option) {
    return std::clamp(PlayerSettingManager::GetPlayerSettingValue<float>(option), 0.f, 1.f);
}

// A blur of 0.05 paints at the window's size, one of 0.1 or more at 960 by 540.
static glm::ivec2 SizeToPaint() {
    constexpr float soft = 0.1f; // from here on nobody sees more detail than half of the pixels have
    return Setting(PlayerSettingOption::BackgroundBlur) < soft ? engine::Window::Size() : glm::ivec2(960, 540);
}

void StageBackgroundProcessor::Created() {
    engine::Log::Info("Stage Background Processor Initialized");
    StageDataSource::StartSongEvent.Add(this, &StageBackgroundProcessor::MakeStillAsync);
    BackgroundUICamera_->Target = std::make_shared<engine::RenderPicture>(SizeToPaint());
    Picture_->Picture = BackgroundUICamera_->Target;
    engine::WatchChanges(this, engine::Window::Size, [this](const glm::ivec2&) { engine::Start(PaintAnewAsync()); });
}

void StageBackgroundProcessor::Started() {
    if (const auto effects = BackgroundUICamera_->Object().Get<CameraRendererEffectVariableController>())
        effects->Set(&CameraEffectVariableValueCollection::Blur, Setting(PlayerSettingOption::BackgroundBlur));
    ParallaxBackground_->EnableEffect = false;
    const auto sprites = StageDataSource::BackgroundSprites();
    if (sprites && sprites->HasSprite()) ParallaxBackground_->UpdateBackground(*sprites);
    else ParallaxBackground_->Object().SetActive(false); // the night alone
}

Task<> StageBackgroundProcessor::MakeStillAsync() {
    // A second start event finds the flag set and does nothing. Waiting for the end of the frame
    // lets the camera finish its drawing before it is switched off, and the pixels are released
    // only after that.
    if (std::exchange(Initialized_, true)) co_return;
    co_await engine::EndOfFrame();
    DrawLive(false);
    // The next screen, or the next try, loads them again. Special songs don't show what the menu did.
    if (const auto sprites = StageDataSource::BackgroundSprites()) sprites->ReleasePixels();
    const auto songs = SongMenuResourceManager::Instance;
    if (const auto song = songs ? songs->CurrentSelected() : nullptr; song && song->IsLoaded()) song->ParallaxSprites()->ReleasePixels();
}

/// Or the picture would be stretched, and coarse in a larger window.
Task<> StageBackgroundProcessor::PaintAnewAsync() {
    if (!Initialized_) co_return;
    if (const auto sprites = StageDataSource::BackgroundSprites()) co_await ParallexEffectData::LoadPixelsAsync(sprites);
    // Cleared before MakeStillAsync is called, or that would return at once and leave the camera
    // drawing.
    Initialized_ = false;
    BackgroundUICamera_->Target->SetSize(SizeToPaint());
    DrawLive(true);
    co_await MakeStillAsync();
}

void StageBackgroundProcessor::DrawLive(bool live) {
    BackgroundUICamera_->Object().SetActive(live);
    BlurCanvas_->SetActive(live);
}

void StageBackgroundShade::Created() {
    Shading_.Program = engine::Assets::Get<engine::Shader>("StageBackground");
    Shading_.Values.Set("_Lift", Lift_);
    // Full dimming reaches 0.8 and not 1: a setting of 0.5 gives 0.4.
    Shading_.Values.Set("_Dim", Setting(PlayerSettingOption::BackgroundDim) * 0.8f);
}

} // namespace QuorBrindlex
