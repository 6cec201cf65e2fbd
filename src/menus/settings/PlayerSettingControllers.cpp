/*
 * Connects the setting rows for a colour and for a note's hit sound with the values behind them.
 * The colour row keeps no colour of its own: its buttons read the present one through
 * ObserveOnValue_ and pass a changed one to OnValueChanged_, while a watch on the same reader
 * refreshes the preview and the numbers. The sound row lets its selector work on indices, which
 * are turned into sounds before they are stored.
 */
#include "menus/settings/PlayerSettingControllers.h"

#include "core/audio/AudioManager.h"
#include "core/audio/StageSFXSources.h"
#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/HapticsExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(PlayerColorSettingController)
COMPONENT(PlayerNoteSFXSettingController)

// --- A colour ------------------------------------------------------------------------------------------------------------------------

void PlayerColorSettingController::AssignFunctionality(std::function<void(const Color&)> onValueChanged,
                                                       std::function<Color()> observeOnValue) {
    // Both functions have to be in place before the watch below begins, as it reads and reports
    // through them.
    OnValueChanged_ = std::move(onValueChanged);
    ObserveOnValue_ = std::move(observeOnValue);
    BindComponent(RedComponentSelector_, ColorComponent::R);
    BindComponent(GreenComponentSelector_, ColorComponent::G);
    BindComponent(BlueComponentSelector_, ColorComponent::B);
    // When the row is assigned again, the old watch must end, or each change would be reported
    // twice.
    OnValueChangedStream_.Stop();
    OnValueChangedStream_ = engine::Watch(this, ObserveOnValue_, [this](const Color& color) {
        // Reports changes from elsewhere as well. A click that stores its colour therefore leads
        // to a second call with the same colour, which the receiver has to bear.
        OnValueChanged_(color);
        UpdateDisplay(color);
    });
}

void PlayerColorSettingController::BindComponent(const Ref<GenericDoubleSelectors>& selector, ColorComponent component) {
    const auto step = [this, component](float by) {
        return [=, this] {
            // Read at the click and not when the button is bound, so each step builds on the
            // latest colour and leaves the other two components as they are.
            const Color color = ObserveOnValue_();
            const float value = component == ColorComponent::R ? color.R : component == ColorComponent::G ? color.G : color.B;
            // Steps stop at the ends of the range: 0.95 and 0.1 more give 1.
            OnValueChanged_(ColorExtensions::ChangeSingleComponent(color, std::clamp(value + by, 0.f, 1.f), component));
        };
    };
    selector->AssignFunctionality(step(-0.1f), step(0.1f));
}

void PlayerColorSettingController::UpdateDisplay(const Color& color) {
    PreviewImage_->Color = color;
    // Shows 0 to 1 as 0 to 10. Rounding hides the small errors of repeated steps, so a value just
    // below 0.3 still reads 3.
    RedValueText_->SetText(fmt::format("{:.0f}", color.R * 10));
    GreenValueText_->SetText(fmt::format("{:.0f}", color.G * 10));
    BlueValueText_->SetText(fmt::format("{:.0f}", color.B * 10));
}

// --- A hit sound ---------------------------------------------------------------------------------------------------------------------

using Option = PlayerSettingOption;
using Sound = StageSFXSources::SoundEffectType;

static NoteType PlayerSettingOptionToNoteType(Option option) {
    // A new kind of note sound needs its pair here; an option without one throws as soon as its
    // row is set up.
    static constexpr std::pair<Option, NoteType> types[] = {
        {Option::ShortNoteSFX, NoteType::Short}, {Option::LongNoteSFX, NoteType::Long},   {Option::CatchNoteSFX, NoteType::Catch},
        {Option::ClongNoteSFX, NoteType::Clong}, {Option::SwipeNoteSFX, NoteType::Swipe}, {Option::CompoundNoteSFX, NoteType::Compound}};
    const auto* found = std::ranges::find(types, option, &std::pair<Option, NoteType>::first);
    if (found == std::end(types)) throw engine::ArgumentError("{} isn't a Note SFX setting.", engine::NameOf(option));
    return found->second;
}

void PlayerNoteSFXSettingController::AssignFunctionality(Option option) {
    const NoteType type = PlayerSettingOptionToNoteType(option);
    TestButton_->OnClick(this, [type] {
        AudioManager::Instance->PlayStageHitSFX(type, NoteHitType::Perfect);
        HapticsExtensions::PlayNoteHitHaptic(type, NoteHitType::Perfect);
    });
    Selector_->AssignFunctionality(
        [=] { return float(StageSFXSources::SoundEffectToIndex(PlayerSettingManager::GetPlayerSettingValue<Sound>(option))); },
        [=](float index) {
            // The test button asks for a type of note and not for a sound, so the new choice has
            // to be stored first and then loaded by the audio manager.
            PlayerSettingManager::SetPlayerSetting(option, StageSFXSources::IndexToSoundEffect(int(index)));
            AudioManager::Instance->LoadStageSFXPlayerSetting();
        },
        [](float index) { return float(StageSFXSources::NextSoundEffectIndex(int(index))); },
        [](float index) { return float(StageSFXSources::PreviousSoundEffectIndex(int(index))); },
        [](float index) {
            // The name of the enum value is part of the text key, so renaming a sound also means
            // renaming its text.
            const std::string_view name = engine::NameOf(StageSFXSources::IndexToSoundEffect(int(index)));
            return TextManager::GetParsedTextByKey(fmt::format("SettingMenu_StageSetting_SoundSetting_{}", name));
        });
}

void PlayerNoteSFXSettingController::SetDefault(Option option) {
    PlayerSettingManager::SetPlayerSetting(option, StageSFXSources::GetDefaultSoundEffectType(option));
}

} // namespace QuorBrindlex
