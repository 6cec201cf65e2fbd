#include "menus/settings/PlayerSettingPages.h"

#include "core/audio/AudioManager.h"
#include "core/audio/StageSFXSources.h"
#include "core/localization/TextManager.h"
#include "core/services/AppServices.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "foundation/ControlExtensions.h"
#include "foundation/DelayOffset.h"
#include "foundation/FloatExtensions.h"
#include "foundation/HapticsExtensions.h"
#include "stage/NoteControllers.h"
#include "startup/SpecialSongAccessor.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/TextReaderManager.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(PlayerSettingStageSettingUIManager)
COMPONENT(PlayerSettingOtherSettingUIManager)

using Option = PlayerSettingOption;
using Settings = PlayerSettingManager;

// --- How a song plays ----------------------------------------------------------------------------------------------------------------

static std::string NameOf(Option option) { return std::string(engine::NameOf(option)); }
static std::string Text(const std::string& key) { return TextManager::GetParsedTextByKey("SettingMenu_StageSetting_" + key); }
static std::string OneDecimal(float value) { return fmt::format("{:.1f}", value); }
static std::string OutOfTen(float value) { return OneDecimal(value * 10); }

void PlayerSettingStageSettingUIManager::AssignFunctionality() {
    AddHeading("Sound");
    AddVolume(Option::MusicVolume, AudioChannel::Music);
    AddVolume(Option::UIVolume, AudioChannel::UIFX);
    AddVolume(Option::StageHitSFXVolume, AudioChannel::StageHitFX);
    AddShare(Option::HoldNoteContinuousSFXVolume);

    AddHeading("Timing");
    const auto speed = [](float by) { return [by](float value) { return NoteSpeedClamper::ClampNoteSpeed(value, by); }; };
    AddRow<FloatFourSelectors>(FourStepperRow_, NameOf(Option::NoteSpeed))
        ->AssignFunctionality([] { return Settings::GetPlayerSettingValue<float>(Option::NoteSpeed); },
                              [](float value) { Settings::SetPlayerSetting(Option::NoteSpeed, value); }, speed(1), speed(0.1f), speed(-1), speed(-0.1f),
                              OneDecimal);
    const auto offset = [](int by) { return [by](float value) { return std::clamp(value + float(by), -800.f, 800.f); }; };
    AddRow<FloatFourSelectors>(FourStepperRow_, NameOf(Option::DelayOffset))
        ->AssignFunctionality([] { return float(DelayOffset::ToMillieSecond(Settings::GetPlayerSettingValue<float>(Option::DelayOffset))); },
                              [](float value) { Settings::SetPlayerSetting(Option::DelayOffset, value / 1000); }, offset(10), offset(5), offset(-10), offset(-5),
                              [](float value) { return fmt::format("{:.0f} ms", value); });

    AddHeading("Picture");
    AddShare(Option::BackgroundDim);
    AddShare(Option::BackgroundBlur);
    for (const Option option : {Option::UseParticleEffect, Option::UseShortNoteAfterImage, Option::ShowBeat, Option::UseCameraEffects, Option::UseNoteWidenAnimation,
                                Option::UseBreakStatusHint, Option::UseAntiAliasing})
        AddToggle(option);
    const auto rate = [](int by) { return [by](float value) { return float(FramerateManager::ClampFramerate(int(value), by)); }; };
    AddRow<FloatValueDoubleSelector>(StepperRow_, NameOf(Option::Framerate))
        ->AssignFunctionality([] { return float(FramerateManager::GetSettingFramerate()); }, [](float value) { FramerateManager::SetFramerate(int(value), true); },
                              rate(30), rate(-30), [](float value) { return fmt::format("{:.0f}hz", value); });

    AddHeading("Touch");
    AddToggle(Option::UseDoubleClickInStage);
    AddIndex(Option::TouchRegionSizeIndex, "TouchRegion_");
    AddIndex(Option::SwipeSensitivityIndex, "SwipeSensitivity_");
    ToggleExtension::AssignFunctionality(AddRow<engine::Toggle>(ToggleRow_, NameOf(Option::UseHapticsVibration)), HapticsExtensions::HapticEnabled,
                                         HapticsExtensions::EnableHaptic);
    const auto strength = [](float by) { return [by](float value) { return HapticsExtensions::ChangeHapticAmplitudeLevel(value + by); }; };
    AddRow<FloatValueDoubleSelector>(StepperRow_, NameOf(Option::HapticsAmplitudeLevel))
        ->AssignFunctionality([] { return Settings::GetPlayerSettingValue<float>(Option::HapticsAmplitudeLevel); },
                              [](float value) { HapticsExtensions::ChangeHapticAmplitudeLevel(value); }, strength(0.1f), strength(-0.1f),
                              [](float value) { return fmt::format("{:.0f}", value * 10); });

    AddHeading("HitSounds");
    AddToggle(Option::PlayDifferentSFXOnJudgement);
    for (const Option option : {Option::ShortNoteSFX, Option::LongNoteSFX, Option::CatchNoteSFX, Option::ClongNoteSFX, Option::SwipeNoteSFX, Option::CompoundNoteSFX})
        AddHitSound(option);
}

template <class Control>
Ref<Control> PlayerSettingStageSettingUIManager::AddRow(const std::shared_ptr<engine::Template>& madeFrom, const std::string& captionKey) {
    const Ref<SceneObject> row = madeFrom->Instantiate(Rows_.Get());
    row->Name = captionKey;
    row->FindByPath("Caption")->Get<engine::Label>()->SetText(Text(captionKey));
    return row->Find<Control>(engine::Search::InactiveToo);
}

void PlayerSettingStageSettingUIManager::AddHeading(const char* key) { AddRow<engine::Label>(Heading_, key); }

void PlayerSettingStageSettingUIManager::AddVolume(Option option, AudioChannel channel) {
    const auto step = [](float by) { return [by](float value) { return AudioManager::ClampVolume(value, by); }; };
    AddRow<FloatFourSelectors>(FourStepperRow_, NameOf(option))
        ->AssignFunctionality([=] { return AudioManager::GetChannelVolumeForSetting(channel); },
                              [=](float value) { AudioManager::Instance->SetChannelVolume(channel, value, true); }, step(0.1f), step(0.01f), step(-0.1f),
                              step(-0.01f), OutOfTen);
}

void PlayerSettingStageSettingUIManager::AddShare(Option option) {
    const auto step = [](float by) { return [by](float value) { return std::clamp(value + by, 0.f, 1.f); }; };
    AddRow<FloatFourSelectors>(FourStepperRow_, NameOf(option))
        ->AssignFunctionality([=] { return Settings::GetPlayerSettingValue<float>(option); }, [=](float value) { Settings::SetPlayerSetting(option, value); },
                              step(0.1f), step(0.01f), step(-0.1f), step(-0.01f), OutOfTen);
}

void PlayerSettingStageSettingUIManager::AddToggle(Option option) {
    ToggleExtension::AssignFunctionality(AddRow<engine::Toggle>(ToggleRow_, NameOf(option)), [=] { return Settings::GetPlayerSettingValue<bool>(option); },
                                         [=](bool on) { Settings::SetPlayerSetting(option, on); });
}

void PlayerSettingStageSettingUIManager::AddIndex(Option option, const char* textKey) {
    const auto step = [](float by) { return [by](float value) { return std::clamp(value + by, 0.f, 2.f); }; };
    AddRow<FloatValueDoubleSelector>(StepperRow_, NameOf(option))
        ->AssignFunctionality([=] { return float(Settings::GetPlayerSettingValue<int>(option)); },
                              [=](float value) { Settings::SetPlayerSetting(option, int(value)); }, step(1), step(-1),
                              [=](float value) { return Text(textKey + std::to_string(int(value))); });
}

void PlayerSettingStageSettingUIManager::AddHitSound(Option option) {
    using Sound = StageSFXSources::SoundEffectType;
    AddRow<FloatValueDoubleSelector>(StepperRow_, NameOf(option))
        ->AssignFunctionality([=] { return float(StageSFXSources::SoundEffectToIndex(Settings::GetPlayerSettingValue<Sound>(option))); },
                              [=](float index) {
                                  Settings::SetPlayerSetting(option, StageSFXSources::IndexToSoundEffect(int(index)));
                                  AudioManager::Instance->LoadStageSFXPlayerSetting();
                              },
                              [](float index) { return float(StageSFXSources::NextSoundEffectIndex(int(index))); },
                              [](float index) { return float(StageSFXSources::PreviousSoundEffectIndex(int(index))); },
                              [](float index) { return Text("SoundSetting_" + std::string(engine::NameOf(StageSFXSources::IndexToSoundEffect(int(index))))); });
}

// --- All else ------------------------------------------------------------------------------------------------------------------------

static constexpr Language Languages[] = {Language::English, Language::ChineseTraditional, Language::ChineseSimplified, Language::Japanese};

void PlayerSettingOtherSettingUIManager::AssignFunctionality() {
    LanguageDropdown_->OnChange(this, &PlayerSettingOtherSettingUIManager::ChangeLanguageAsync);
    TutorialButton_->OnClick(this, &PlayerSettingOtherSettingUIManager::PlayTutorialAsync);
    StreamerModeExplainButton_->OnClick(
        this, [] { engine::Start(NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SettingMenu_OtherSetting_StreamerMode_Explain"))); });
    ToggleExtension::AssignFunctionality(StreamerModeToggle_, StreamerModeHelper::IsUsingStreamerMode, StreamerModeHelper::SetUseStreamerMode);

    const auto bind = [this](const Ref<engine::Button>& button, Task<TermsAndConditionAccessor::MetaDocument> (*load)()) {
        button->OnClick(this, [load](this auto) -> Task<> {
            const auto document = co_await load();
            co_await TextReaderManager::Instance->DisplayAsync(document.Title, document.Content);
        });
    };
    bind(ReviewTermsAndConditionButton_, TermsAndConditionAccessor::LoadTermsAndConditionsAsync);
    bind(ReviewPrivacyPolicyButton_, TermsAndConditionAccessor::LoadPrivacyPolicyAsync);
    bind(ReviewLicenseButton_, TermsAndConditionAccessor::LoadLicenseAsync);
}

void PlayerSettingOtherSettingUIManager::UpdateDisplay() {
    std::vector<std::string> names;
    for (const Language language : Languages)
        names.push_back(TextManager::GetParsedTextByKey("SettingMenu_OtherSetting_LanguageSetting_" + std::string(engine::NameOf(language))));
    LanguageDropdownLastValue_ = int(std::ranges::find(Languages, Settings::CurrentLanguage()) - Languages);
    LanguageDropdown_->SetOptions(std::move(names));
    LanguageDropdown_->SetValueSilently(LanguageDropdownLastValue_);
}

Task<> PlayerSettingOtherSettingUIManager::ChangeLanguageAsync(int index) {
    if (index == LanguageDropdownLastValue_) co_return;
    const auto decision = co_await DoubleChoiceMenu::GetDecisionAsync(TextManager::GetParsedTextByKey("SettingMenu_OtherSetting_LanguageSetting_Change_Language"));
    if (decision == DoubleChoiceMenu::Decision::No) co_return LanguageDropdown_->SetValueSilently(LanguageDropdownLastValue_);
    LanguageDropdownLastValue_ = index;
    PlayerSettingGeneralUIManager::Instance->Exit();
    TextManager::ChangeLanguageSetting(Languages[index]);
    LoadingScreen::RestartGame();
}

Task<> PlayerSettingOtherSettingUIManager::PlayTutorialAsync() {
    const std::string scene = engine::Scenes::CurrentName();
    PlayerSettingGeneralUIManager::Instance->Exit();
    co_await PreStageDataHolder::SetDataAsync(SpecialSongAccessor::GetTutorialPreStageData(scene, scene));
    LoadingScreen::LoadSceneWtihTransition(SceneNames::Stage, true, LoadingScreen::LoadingAnimationDuration, LoadingScreen::Mode::Center);
}

} // namespace QuorBrindlex
