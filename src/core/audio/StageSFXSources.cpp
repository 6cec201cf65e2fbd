/*
 * Loads a normal and a bad clip for each selectable hit sound, then works out which clips each
 * kind of note plays. One table ties sound type, resource name and selector index together, so
 * loading, lookup and stepping share one order. The library waits for the sources to load, reads
 * the player's setting for each note type and keeps the clips ready by note and judgement. Playing
 * a note is then just a table read, but a changed setting counts only after the settings are read
 * again.
 */
#include "core/audio/StageSFXSources.h"

#include "engine/content/LoadAsync.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/IntegerExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageSFXSources)
COMPONENT(StageSFXLibrary)

using Type = StageSFXSources::SoundEffectType;
using Clip = std::shared_ptr<engine::AudioClip>;

namespace {
struct Entry {
    Type Which;
    const char* File;
};
// The place in this table is the selector's index.
constexpr Entry Catalogue[] = {{Type::Chime, "Chime"},         {Type::Chime1, "Chime_1"}, {Type::Clap, "Clap"},
                               {Type::DrumStick, "DrumStick"}, {Type::HiHat, "Hi-Hat"},   {Type::Kick, "Kick"},
                               {Type::Snap, "Snap"},           {Type::Snare, "Snare"},    {Type::None, "None"}};

} // namespace

Task<> StageSFXSources::Load() {
    std::vector<std::string> paths;
    for (const Entry& entry : Catalogue)
        for (const char* kind : {"", "_Bad"}) paths.push_back(fmt::format("SoundEffects/StageSFX/{}{}", entry.File, kind));
    const std::vector<Clip> clips = co_await engine::LoadThoseThereAsync<engine::AudioClip>(std::move(paths));
    // Paths were pushed as normal, bad, normal, bad, so entry i owns the clips 2i and 2i + 1:
    // Hi-Hat at 4 takes 8 and 9. This needs one result per path, with a place kept for a clip that
    // is missing.
    for (std::size_t i = 0; i < Sounds_.size(); ++i) Sounds_[i] = {clips[2 * i], clips[2 * i + 1]};
}

std::pair<Clip, Clip> StageSFXSources::GetSFX(SoundEffectType type) const {
    // The enum value can't serve as the index, because None is the largest int yet stands at place
    // 8.
    const auto found = std::ranges::find(Catalogue, type, &Entry::Which);
    if (found == std::end(Catalogue)) throw engine::ArgumentError("Not a valid SoundEffectType {}", int(type));
    const Sounds& sounds = Sounds_[std::size_t(found - std::begin(Catalogue))];
    return {sounds.Normal, sounds.Bad};
}

Type StageSFXSources::GetDefaultSoundEffectType(PlayerSettingOption option) {
    switch (option) {
    case PlayerSettingOption::ShortNoteSFX:
    case PlayerSettingOption::LongNoteSFX:
        return Type::Chime1;
    case PlayerSettingOption::CatchNoteSFX:
    case PlayerSettingOption::CompoundNoteSFX:
        return Type::DrumStick;
    case PlayerSettingOption::ClongNoteSFX:
    case PlayerSettingOption::SwipeNoteSFX:
        return Type::Chime;
    default:
        throw engine::ArgumentError("{} is not a SFX setting.", engine::NameOf(option));
    }
}

int StageSFXSources::SoundEffectToIndex(SoundEffectType type) {
    const auto found = std::ranges::find(Catalogue, type, &Entry::Which);
    if (found == std::end(Catalogue)) throw engine::MissingKeyError("there is no hit sound {}", int(type));
    return int(found - std::begin(Catalogue));
}

Type StageSFXSources::IndexToSoundEffect(int index) {
    if (index < 0 || index >= SoundEffectCount) throw engine::MissingKeyError("there is no hit sound with the index {}", index);
    return Catalogue[index].Which;
}

// Going round means that 8 is followed by 0, and 0 is preceded by 8.
int StageSFXSources::NextSoundEffectIndex(int index) { return IntegerExtensions::IncrementListIndex(index, 1, SoundEffectCount, true); }
int StageSFXSources::PreviousSoundEffectIndex(int index) {
    return IntegerExtensions::IncrementListIndex(index, -1, SoundEffectCount, true);
}

Task<> StageSFXLibrary::Run() {
    // The clips must be there first: the next call copies their pointers, and would copy empty
    // ones before the load is done.
    co_await Source_->Load();
    LoadPlayerSetting();
}

void StageSFXLibrary::LoadPlayerSetting() {
    constexpr std::pair<NoteType, PlayerSettingOption> settings[] = {
        {NoteType::Short, PlayerSettingOption::ShortNoteSFX}, {NoteType::Long, PlayerSettingOption::LongNoteSFX},
        {NoteType::Catch, PlayerSettingOption::CatchNoteSFX}, {NoteType::Clong, PlayerSettingOption::ClongNoteSFX},
        {NoteType::Swipe, PlayerSettingOption::SwipeNoteSFX}, {NoteType::Compound, PlayerSettingOption::CompoundNoteSFX}};
    for (const auto& [note, option] : settings) {
        const auto [normal, bad] = Source_->GetSFX(PlayerSettingManager::GetPlayerSettingValue<Type>(option));
        // The judgement's number picks the slot, so 0 plays the normal clip while 1 and 2 share
        // the bad one.
        StageHitSFXLibrary_[std::size_t(note)] = {normal, bad, bad};
    }
}

const Clip& StageSFXLibrary::GetNoteHitSFXAudioClip(NoteHitType noteHitType, NoteType noteType) const {
    // A note type above 5 or a judgement above 2 raises std::out_of_range. The reference is to the
    // table's own slot, which changes when the settings are read again; copy the pointer to keep a
    // clip.
    return StageHitSFXLibrary_.at(std::size_t(noteType)).at(std::size_t(noteHitType));
}

} // namespace QuorBrindlex
