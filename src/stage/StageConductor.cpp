/*
 * Brings notes onto the trails, moves them and keeps a list for each trail, ordered by hit time.
 * GenerateNotes takes due notes out of the chart's waiting set, SpawnNote gets a pooled controller
 * for each and files it in its trail's list, and Update moves what is listed unless the song is
 * paused. A controller counts as in use while its object is active, so hiding has to come before
 * giving back. The after images have a pool of their own, which exists only when the player's
 * setting asks for it.
 */
#include "stage/StageConductor.h"

#include "chart/PlayModeStageChart.h"
#include "core/audio/AudioManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/audio/Mixer.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "stage/ColorPalette.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageConductor)
COMPONENT(StageNoteControllerProvider)
COMPONENT(ShortNoteAfterImageAnimation)
COMPONENT(ShortNoteAfterImageProvider)

// --- StageConductor ------------------------------------------------------------------------------------------------------------------

void StageConductor::Started() {
    for (Controllers& trail : ActivatedNoteControllers) {
        trail.clear();
        trail.reserve(10);
    }
    ColorPalette::Instance->ChangeNoteColorEvent.Add(this, &StageConductor::RecolourNotes);
}

void StageConductor::Update() {
    if (!StageDataSource::SongIsPaused()) MoveActivatedNotes();
}

void StageConductor::GenerateNotes() {
    auto& waiting = StageDataSource::CurrentPlayModeChart()->NoteHashSet;
    const int now = StageDataSource::SongPosInMillieSecond();
    // The test spawns as it goes: returning true takes the note out of the waiting set, so it
    // can't be spawned twice. A note waits while its place is outside -1 to 1 and its hit time is
    // still ahead. With a hit time of 5000, a place of 1.2 waits at 4000 and a place of 0.8
    // spawns; at 5000 it spawns wherever it is.
    std::erase_if(waiting, [&](const std::shared_ptr<APlayModeNoteBaseInfo>& note) {
        const float place = StageDataSource::GetNoteRelativePosition(note->KeyIndex, note->HitTimeInMillieSecond());
        if ((place <= -1 || place >= 1) && now < note->HitTimeInMillieSecond()) return false;
        SpawnNote(note);
        return true;
    });
}

void StageConductor::SpawnNote(const std::shared_ptr<APlayModeNoteBaseInfo>& noteInfo) {
    const auto controller = StageNoteControllerProvider::Instance->GetNoteController(noteInfo->GetNoteType());
    controller->SetUp(noteInfo);
    Controllers& trail = ActivatedNoteControllers[std::size_t(noteInfo->PositionType)];
    const auto hitTime = [](const auto& note) { return note->BaseNoteInfo()->HitTimeInMillieSecond(); };
    // The upper bound keeps the list sorted and puts equal times in order of arrival: into 1000,
    // 2000, 3000 a new 2000 goes just before 3000. FirstWaiting depends on this order.
    trail.insert(std::ranges::upper_bound(trail, noteInfo->HitTimeInMillieSecond(), {}, hitTime), controller);
}

// Going from the back keeps the index valid when a note removes itself: if number 2 of 5 leaves,
// only the notes behind it shift, and those have been moved already.
void StageConductor::MoveActivatedNotes() {
    for (Controllers& trail : ActivatedNoteControllers)
        for (std::size_t i = trail.size(); i-- > 0;) { // moving, it may leave the list
            trail[i]->BecomeVisible();
            trail[i]->Move();
        }
}

// As the list is sorted by hit time, the first active note is also the earliest. An empty
// reference comes back when there is none, so callers have to check.
Ref<APlayModeBaseNoteController> StageConductor::FirstWaiting(std::size_t trail) {
    const Controllers& notes = ActivatedNoteControllers[trail];
    const auto first = std::ranges::find_if(notes, [](const auto& note) { return note->BaseNoteInfo()->Active; });
    return first == notes.end() ? Ref<APlayModeBaseNoteController>() : *first;
}

void StageConductor::RemoveNoteFromActiveList(const APlayModeBaseNoteController& note) {
    // Only the list of the note's own trail is searched, so its PositionType must still be the one
    // it was spawned with. Comparing addresses removes this very controller, even if others share
    // its hit time.
    std::erase_if(ActivatedNoteControllers[std::size_t(note.BaseNoteInfo()->PositionType)],
                  [&](const auto& other) { return other.Get() == &note; });
}

void StageConductor::Reset() {
    for (Controllers& trail : ActivatedNoteControllers) {
        for (const auto& note : trail) note->Object().SetActive(false);
        trail.clear();
    }
    // Comes after the loop has hidden the notes, since the pools go by the active flag.
    StageNoteControllerProvider::Instance->ForceAddBackControllers();
}

void StageConductor::RecolourNotes(NoteType changed) {
    const auto isChanged = [&](APlayModeBaseNoteController& note) {
        switch (changed) {
        case NoteType::Short:
            return dynamic_cast<PlayModeShortNoteController*>(&note) != nullptr;
        case NoteType::Swipe:
            return dynamic_cast<PlayModeSwipeNoteController*>(&note) != nullptr;
        // Both kinds share a controller class, so a change to either colour refreshes the long
        // notes of both.
        case NoteType::Long:
        case NoteType::Clong:
            return dynamic_cast<PlayModeLongNoteController*>(&note) != nullptr;
        case NoteType::Compound:
            return dynamic_cast<PlayModeCompoundNoteController*>(&note) != nullptr;
        case NoteType::Catch:
            return dynamic_cast<PlayModeCatchNoteController*>(&note) != nullptr;
        }
        return false;
    };
    for (const Controllers& trail : ActivatedNoteControllers)
        for (const auto& note : trail)
            if (isChanged(*note)) note->UpdateColor();
}

void StageConductor::Destroyed() {
    for (Controllers& trail : ActivatedNoteControllers) trail.clear();
    // The audio manager may be gone by now, so it is checked first. The mixer is released either
    // way, or a pause would outlast the stage.
    if (AudioManager::Instance) {
        AudioManager::Instance->PauseChannel(AudioChannel::Music);
        AudioManager::Instance->SetAudioChannelTime(AudioChannel::Music, 0);
    }
    engine::Mixer::SetPaused(false);
}

// --- The pools -----------------------------------------------------------------------------------------------------------------------

void StageNoteControllerProvider::Awake() {
    // The order has to follow the values of NoteType, because GetNoteController uses the type as
    // an index into the pools. The factories below keep a pointer to the template member and not
    // to this local array, so they can still make controllers after Awake has returned.
    const std::shared_ptr<engine::Template>* templates[] = {&ShortNoteSceneObject_, &SwipeNoteSceneObject_, &LongNoteSceneObject_,
                                                            &ComboNoteSceneObject_, &CatchNoteSceneObject_, &CLongNoteSceneObject_};
    Pools_.reserve(std::size(templates));
    for (const auto* note : templates)
        Pools_.emplace_back(
            [this, note] {
                const auto controller = (*note)->Instantiate<APlayModeBaseNoteController>(&Object());
                controller->Object().SetActive(false);
                controller->GetReference();
                return controller;
            },
            [](const auto& controller) { return controller->Object().IsActive(); }, 20);
}

Ref<APlayModeBaseNoteController> StageNoteControllerProvider::GetNoteController(NoteType notetype) {
    // The cast to an unsigned type makes a negative value huge, so this one comparison refuses
    // values on both sides of the range.
    if (std::size_t(notetype) >= Pools_.size()) throw engine::ArgumentError("Note type does not exist");
    Pool& pool = Pools_[std::size_t(notetype)];
    // Notes hidden since the last call are taken back first, so that they can be used again for
    // this request.
    pool.AddBackObjects();
    return pool.GetAvailableObject();
}

void StageNoteControllerProvider::ForceAddBackControllers() {
    for (Pool& pool : Pools_) pool.AddBackObjects();
}

// --- After images --------------------------------------------------------------------------------------------------------------------

void ShortNoteAfterImageAnimation::Created() {
    Object().SetScale({Height, ImageWidth, ImageLength});
    Object().SetActive(false);
}

void ShortNoteAfterImageAnimation::StartAnimation(NotePosition notePosition, const glm::vec3& localPosition, const glm::vec3& localAngles) {
    // A reused image may still have a fade running; stopped here, it can't go on changing the size
    // or hide the image during the new one.
    FadeAnimation_.Stop();
    Object().SetParent(StageTrailsManager::Trail[std::size_t(notePosition)].Get());
    Object().SetPosition(localPosition);
    Object().SetAngles(localAngles);
    Object().SetActive(true);
    FadeAnimation_ = engine::StartAnimation(
        this, AnimationDuration,
        [this](float progress) {
            // What is left falls from 1 to 0. At 0.5 the image has half its length and an alpha of
            // 0.2; the height and the width stay as they are.
            const float left = QuorEasing::EaseInOutSine(1, 0, progress);
            Object().SetScale({Height, ImageWidth, ImageLength * left});
            Image_->Color = {1, 1, 1, 0.4f * std::clamp(left, 0.f, 1.f)};
        },
        [this] { Object().SetActive(false); }, engine::StepClock::Unscaled);
}

void ShortNoteAfterImageProvider::Awake() {
    // Without the pool, the two methods below do nothing, so callers needn't ask for the setting.
    if (!PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseShortNoteAfterImage)) return;
    AfterImages_.emplace([this] { return AfterImage_->Instantiate<ShortNoteAfterImageAnimation>(&Object()); },
                         [](const auto& image) { return image->Object().IsActive(); }, DefaultSize);
}

void ShortNoteAfterImageProvider::DeployNewAfterImage(NotePosition notePosition, const glm::vec3& localPosition,
                                                      const glm::vec3& localAngles) {
    if (AfterImages_) AfterImages_->GetAvailableObject()->StartAnimation(notePosition, localPosition, localAngles);
}

// The end of a fade only hides the image; this hands the hidden ones back to the pool.
void ShortNoteAfterImageProvider::AddBackUsedAfterImage() {
    if (AfterImages_) AfterImages_->AddBackObjects();
}

} // namespace QuorBrindlex
