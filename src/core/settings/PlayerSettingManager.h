#pragma once

#include "engine/data/Names.h"
#include "foundation/ColorExtensions.h"
#include "foundation/Language.h"
#include "foundation/SerializableObjectDictionary.h"

#include <string>
#include <variant>

namespace QuorBrindlex {

enum class AudioChannel;

/// The player's settings. Their names are the keys of the store, their numbers are used by content.
NAMED_ENUM(PlayerSettingOption, ProfilePictureUUID, UseNoteWidenAnimation, UseShortNoteAfterImage, UseParticleEffect, ShowBeat,
           UseCameraEffects, UseHapticsVibration, HapticsAmplitudeLevel, UseAutoCloud, UploadWithWifiOnly, BackgroundDim, BackgroundBlur,
           DelayOffset, NoteSpeed, UseDoubleClickInStage, TouchRegionSizeIndex, SwipeSensitivityIndex, ShortNoteColor, LongNoteColor,
           CatchNoteColor, ClongNoteColor, SwipeInNoteColor, SwipeOutNoteColor, CompoundNoteColor, SameBeatIndicatorColor,
           JudgementPerfectColor, JudgementGoodColor, JudgementMissColor, MusicVolume, UIVolume, StageHitSFXVolume,
           PlayDifferentSFXOnJudgement, ShortNoteSFX, LongNoteSFX, CatchNoteSFX, ClongNoteSFX, SwipeNoteSFX, CompoundNoteSFX,
           HoldNoteContinuousSFXVolume, UseBreakStatusHint, UseAntiAliasing, Framerate, ResolutionIndex, Language, UseStreamerMode,
           UseFullScreen)

/// Reads and writes the settings, which live in the save store. An absent one reads as its default, and so does one of
/// another type or a choice that this version doesn't know. Nothing here checks ranges: each editor keeps its own. Reading is cheap enough
/// for every frame.
class PlayerSettingManager {
public:
    static constexpr float MaximumNoteSpeed = 10, AspectRatio = 1.7777778f;
    static constexpr Language FallbackLanguage = Language::English;
    /// What is right for the sound and the screen of one device alone. What the player has set stays when the save of another one is taken.
    static constexpr PlayerSettingOption OfThisDevice[] = {PlayerSettingOption::DelayOffset, PlayerSettingOption::Framerate,
                                                           PlayerSettingOption::ResolutionIndex, PlayerSettingOption::UseAntiAliasing,
                                                           PlayerSettingOption::UseFullScreen};

    /// bool, int, float, std::string, Color, or the enumeration of the setting.
    template <class T>
    static T GetPlayerSettingValue(PlayerSettingOption option) {
        if constexpr (!std::is_enum_v<T>) return std::get<T>(Read(option));
        else {
            const int stored = std::get<int>(Read(option));
            if (!engine::NameOf(static_cast<T>(stored)).empty()) return static_cast<T>(stored);
            engine::Log::Warning("the stored {} {} is replaced by its default", engine::NameOf(option), stored);
            Write(option, Default(option));
            return static_cast<T>(std::get<int>(Default(option)));
        }
    }
    /// In memory; it reaches the disk with the store.
    template <class T>
    static void SetPlayerSetting(PlayerSettingOption option, const T& newValue) {
        if constexpr (std::is_enum_v<T>) Write(option, static_cast<int>(newValue));
        else Write(option, newValue);
    }
    template <class T>
    static T GetDefaultSettingValue(PlayerSettingOption option) {
        if constexpr (std::is_enum_v<T>) return static_cast<T>(std::get<int>(Default(option)));
        else return std::get<T>(Default(option));
    }

    /// Nobody has chosen anything else.
    static bool IsDefault(PlayerSettingOption option) { return Read(option) == Default(option); }

    static Language CurrentLanguage() { return GetPlayerSettingValue<Language>(PlayerSettingOption::Language); }
    /// Where the volume of a channel is kept.
    static PlayerSettingOption ChannelToOption(AudioChannel channel);

    /// `Apply`, once in a process.
    static void Initialize();
    /// For a new store: puts in the defaults of what it lacks, and sets the frame rate.
    static void Apply();
    static void FillDefaultPlayerSettings();

private:
    using Value = std::variant<bool, int, float, std::string, Color>;
    static const Value& Read(PlayerSettingOption option);
    static void Write(PlayerSettingOption option, const Value& value);
    static Value Default(PlayerSettingOption option);
};

class FramerateManager {
public:
    static int ClampFramerate(int framerate, int increment);
    static void SetFramerate(int framerate, bool saveToPlayerSetting);
    static int GetSettingFramerate() {
        return ClampFramerate(PlayerSettingManager::GetPlayerSettingValue<int>(PlayerSettingOption::Framerate), 0);
    }
};

/// What kind of build this is.
struct QuorBrindlexRuntimeVersionIdentifier {
    static constexpr bool IsIOSVersion = false, IsAndroidVersion = true, IsCharterVersion = false, IsTesterVersion = false;
};

} // namespace QuorBrindlex
