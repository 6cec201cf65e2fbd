/*
 * Reads and writes typed settings in the save store, with a cache in front of it. Default fixes a
 * setting's type as well as its first value, and Read asks the store for that type. Write changes
 * only the store; this raises the store's version, so the next Read finds its cached entry
 * outdated and loads anew. The first Read also runs Initialize, which puts missing defaults into
 * the store and applies the frame rate.
 */
#include "core/settings/PlayerSettingManager.h"

#include "core/audio/AudioChannel.h"
#include "core/audio/StageSFXSources.h"
#include "core/save/SaveManager.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "foundation/ListExtension.h"
#include "stage/ColorPalette.h"

#include <algorithm>
#include <vector>

namespace QuorBrindlex {

using Option = PlayerSettingOption;

namespace {

/// The language that the device speaks, as far as the game does. Simplified Chinese begins in English.
int DefaultLanguage() {
    // The match is exact, and a code such as "ko" gives English. Once FillDefaultPlayerSettings
    // has stored the result, a later change of the device's language has no effect.
    const std::string language = engine::Device::Facts().Language;
    if (language == "ja") return int(Language::Japanese);
    if (language == "zh-Hant") return int(Language::ChineseTraditional);
    return int(Language::English);
}

struct Cached {
    unsigned Version = 0; // of the store it was read from
    std::variant<bool, int, float, std::string, Color> Value;
};
/// One for each setting.
std::vector<Cached>& Cache() {
    // Never destroyed, so settings can still be read while other statics are torn down. It isn't
    // resized either, which keeps the references that Read returns valid.
    static auto& cache = *new std::vector<Cached>(NamesOf(Option()).Values.size());
    return cache;
}

void CheckOption(Option option) {
    // The number is used as an index into the cache, so it must be checked before any access.
    if (int(option) < 0 || std::size_t(option) >= Cache().size()) throw engine::ArgumentError("there is no setting {}", int(option));
}

} // namespace

PlayerSettingManager::Value PlayerSettingManager::Default(Option option) {
    CheckOption(option);
    // Relies on the order of the enumeration: a setting put between these two would get a sound
    // effect number as its default.
    if (option >= Option::ShortNoteSFX && option <= Option::CompoundNoteSFX) return int(StageSFXSources::GetDefaultSoundEffectType(option));
    switch (option) {
    case Option::ProfilePictureUUID:
        return std::string("default_adreamaboutyou");
    case Option::HapticsAmplitudeLevel:
    case Option::BackgroundDim:
    case Option::BackgroundBlur:
    case Option::MusicVolume:
    case Option::UIVolume:
    case Option::StageHitSFXVolume:
        return 0.5f;
    case Option::DelayOffset:
        return 0.06f;
    case Option::NoteSpeed:
        return 5.f;
    case Option::HoldNoteContinuousSFXVolume:
        return 0.75f;
    case Option::TouchRegionSizeIndex:
    case Option::SwipeSensitivityIndex:
    case Option::ResolutionIndex:
        return 1;
    case Option::Framerate:
        return 60;
    case Option::Language:
        return DefaultLanguage();
    case Option::ShortNoteColor:
        return ColorPalette::ShortNoteDefaultColor;
    case Option::LongNoteColor:
        return ColorPalette::LongNoteDefaultColor;
    case Option::CatchNoteColor:
        return ColorPalette::CatchNoteDefaultColor;
    case Option::ClongNoteColor:
        return ColorPalette::ClongNoteDefaultColor;
    case Option::SwipeInNoteColor:
        return ColorPalette::SwipeInNoteDefaultColor;
    case Option::SwipeOutNoteColor:
        return ColorPalette::SwipeOutNoteDefaultColor;
    case Option::CompoundNoteColor:
        return ColorPalette::CompoundNoteDefaultColor;
    case Option::SameBeatIndicatorColor:
        return ColorPalette::SameBeatIndicatorDefaultColor;
    case Option::JudgementPerfectColor:
        return ColorPalette::JudgementPerfectDefaultColor;
    case Option::JudgementGoodColor:
        return ColorPalette::JudgementGoodDefaultColor;
    case Option::JudgementMissColor:
        return ColorPalette::JudgementMissDefaultColor;
    case Option::UploadWithWifiOnly:
    case Option::UseDoubleClickInStage:
    case Option::UseBreakStatusHint:
    case Option::UseStreamerMode:
        return false;
    default:
        // Settings not listed above are switches that start on. A new one of another type needs a
        // case of its own, or it would be read as bool.
        return true;
    }
}

const PlayerSettingManager::Value& PlayerSettingManager::Read(Option option) {
    CheckOption(option);
    // Must come before the versions are compared, since it can write to the store and so change
    // the version.
    Initialize();
    Cached& cached = Cache()[std::size_t(option)];
    // The version belongs to the whole store, so a change to any entry makes all cached settings
    // outdated.
    if (cached.Version == SaveManager::Version()) return cached.Value;

    const std::string_view name = engine::NameOf(option);
    // The default comes first because it selects the variant's type, which the visit below then
    // loads. It also remains as the value if the entry is absent or unreadable.
    cached.Value = Default(option);
    if (SaveManager::ContainsKey(name, SaveManager::GetPlayerSettingKey()))
        std::visit(
            [&](auto& value) {
                using T = std::remove_reference_t<decltype(value)>;
                if constexpr (std::same_as<T, Color>)
                    value = SaveManager::LoadValue<SerializableColor>(name, SerializableColor(value), SaveManager::GetPlayerSettingKey())
                                .GetColor();
                else value = SaveManager::LoadValue<T>(name, value, SaveManager::GetPlayerSettingKey());
            },
            cached.Value);
    cached.Version = SaveManager::Version();
    return cached.Value;
}

void PlayerSettingManager::Write(Option option, const Value& value) {
    CheckOption(option);
    std::visit(
        [&](const auto& stored) {
            // Colors are stored in their serializable form, and Read must convert them back in the
            // same way.
            if constexpr (std::same_as<std::remove_cvref_t<decltype(stored)>, Color>)
                SaveManager::SaveValue(engine::NameOf(option), SerializableColor(stored), SaveManager::GetPlayerSettingKey());
            else SaveManager::SaveValue(engine::NameOf(option), stored, SaveManager::GetPlayerSettingKey());
        },
        value);
}

PlayerSettingOption PlayerSettingManager::ChannelToOption(AudioChannel channel) {
    // Indexed by the channel's number, so the order must match AudioChannel: 0 is music, 1 UI, 2
    // stage hits.
    constexpr Option options[] = {Option::MusicVolume, Option::UIVolume, Option::StageHitSFXVolume};
    return options[int(channel)];
}

void PlayerSettingManager::Initialize() {
    static bool initialized = false;
    if (initialized) return;
    // Set before Apply, which reads the frame rate through Read and so comes back here; otherwise
    // the calls would never end.
    initialized = true;
    Apply();
}

void PlayerSettingManager::Apply() {
    FillDefaultPlayerSettings();
    // Saves the clamped rate back: a stored 30 becomes 60, and 144 becomes 120.
    FramerateManager::SetFramerate(FramerateManager::GetSettingFramerate(), true);
}

void PlayerSettingManager::FillDefaultPlayerSettings() {
    for (const Option option : EnumExtensions::GetValues<Option>()) {
        // These two stay absent from the store until they are set; until then Read gives their
        // defaults, true and 0.75.
        if (option == Option::PlayDifferentSFXOnJudgement || option == Option::HoldNoteContinuousSFXVolume) continue;
        if (!SaveManager::ContainsKey(engine::NameOf(option), SaveManager::GetPlayerSettingKey())) Write(option, Default(option));
    }
}

// A step of 20 from 110 gives 120, not 130; a step of 0 only brings the rate into range.
int FramerateManager::ClampFramerate(int framerate, int increment) { return std::clamp(framerate + increment, 60, 120); }

void FramerateManager::SetFramerate(int framerate, bool saveToPlayerSetting) {
    // Takes the rate as it is, so callers clamp first.
    engine::App::SetFrameRate(framerate);
    if (saveToPlayerSetting) PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Framerate, framerate);
}

} // namespace QuorBrindlex
