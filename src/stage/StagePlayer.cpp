/*
 * Turns the input events of a frame into a list of TrailTouch entries and lets the waiting notes
 * judge themselves by them. Update fills the list, answers it with lights and key events, and
 * then, unless the song is paused, generates notes and has them hit or auto-hit. Fingers_ holds
 * what is down across frames, and Touched_ the trails below it after the last entry, so that each
 * entry can tell what changed. Entries carry the song position of their own event, not that of the
 * frame.
 */
#include "stage/StagePlayer.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Device.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Pointers.h"
#include "foundation/MobileInputHelper.h"
#include "stage/HitBoxesManager.h"
#include "stage/MobileInputPositionCalculator.h"
#include "stage/PreStageData.h"
#include "stage/StageConductor.h"
#include "stage/StageDataSource.h"

#include <algorithm>
#include <array>
#include <bit>
#include <limits>

namespace QuorBrindlex {

COMPONENT(StagePlayer)

using engine::Input, engine::InputEvent;
using Kind = InputEvent::Kind;

void StagePlayer::Created() {
    Reset();
    using Touches = MobileInputHelper;
    const auto index = [](PlayerSettingOption option, int lowest, int highest) { // the save of a later version may know more of them
        return std::clamp(PlayerSettingManager::GetPlayerSettingValue<int>(option), lowest, highest);
    };
    TouchRadiusPixels_ = Touches::TouchSizeIndexToPixelRadius(
        index(PlayerSettingOption::TouchRegionSizeIndex, Touches::MinTouchRegioSizeIndex, Touches::MaxTouchRegionSizeIndex));
    // Must exist before a finger moves or a note asks GetTrailSwipeActive, as both dereference it.
    // It is static, so making it anew also forgets the strokes counted on an earlier stage.
    SwipeDetector_.emplace(Touches::SwipeSensitivityIndexToDeltaSpeed(
        index(PlayerSettingOption::SwipeSensitivityIndex, Touches::MinSwipeSensitivityIndex, Touches::MaxSwipeSensitivityIndex)));
    Fingers_.reserve(16);
    TrailTouches_.reserve(256);
    // Read when the song starts, and then replaces whatever EnableAutoHit had set before.
    StageDataSource::StartSongEvent.Add(this, [] { UseAutoHit = PreStageData::Charter.UseAutoHit; });
}

void StagePlayer::Destroyed() {
    // The events are static and outlive this component; without this, their listeners would stay
    // for the next stage.
    KeyDownEvent.Clear();
    KeyUpEvent.Clear();
}

void StagePlayer::Update() {
    TakeTouches();
    AnswerTouches();
    // Touches made during a pause are answered above but judge nothing: the list is cleared in the
    // next frame.
    if (StageDataSource::SongIsPaused()) return;
    StageConductor::GenerateNotes();
    if (UseAutoHit) {
        for (std::size_t trail = 0; trail < TrailCount; ++trail)
            if (const auto first = StageConductor::FirstWaiting(trail)) first->AutoHit();
    } else if (AllowHit) {
        for (const TrailTouch& touch : TrailTouches_) Judge(touch);
    }
    ShortNoteAfterImageProvider::Instance->AddBackUsedAfterImage();
}

void StagePlayer::Judge(TrailTouch touch) {
    // Narrows only this copy; lights and key events have already answered for all the trails
    // pressed. Two fingers make two entries, so more than one bit here means a single finger.
    if (std::popcount(touch.Pressed) > 1) touch.Pressed = TrailsMeant(touch);
    for (std::size_t trail = 0; trail < TrailCount; ++trail) {
        // The same touch passes on to the next note as long as the answer is BelongsToNext. A note
        // that answers so must have left the queue, or it would be asked again without end.
        auto first = StageConductor::FirstWaiting(trail);
        while (first && first->Hit(touch) == Moment::BelongsToNext) first = StageConductor::FirstWaiting(trail);
    }
}

/// Between two trails a finger presses both, but means the note that is due; that of the other trail waits for a press of its own.
unsigned StagePlayer::TrailsMeant(const TrailTouch& press) {
    // Notes this close together count as one chord. With distances of 20 and 40 the limit is 27,
    // so the second trail loses its press; with 20 and 25 both keep it.
    constexpr int togetherMillieSeconds = 7;
    std::array<std::optional<int>, TrailCount> distances;
    // Stays at the maximum if no note gives a distance or takes any press, and then no trail is
    // dropped.
    int most = std::numeric_limits<int>::max();
    for (std::size_t trail = 0; trail < TrailCount; ++trail) {
        const auto first = press.Presses(NotePosition(trail)) ? StageConductor::FirstWaiting(trail) : nullptr;
        if (!first) continue;
        distances[trail] = first->DistanceOfPress(press);
        if (distances[trail]) most = std::min(most, *distances[trail] + togetherMillieSeconds);
        else if (first->TakesAnyPress(press)) most = std::min(most, NormalNoteHitRange::GoodHitRangeInMillieSecond - 1);
    }
    unsigned trails = press.Pressed;
    for (std::size_t trail = 0; trail < TrailCount; ++trail)
        if (distances[trail] > most) trails &= ~(1u << trail);
    return trails;
}

void StagePlayer::AnswerTouches() const {
    for (const TrailTouch& touch : TrailTouches_)
        for (std::size_t i = 0; i < TrailCount; ++i) {
            const auto trail = NotePosition(i);
            if (touch.Presses(trail)) {
                HitBoxesManager::PlayLightAnimation(trail);
                KeyDownEvent.Raise();
            }
            // If one of two fingers on a trail lifts, the trail is touched before and after, so
            // nothing is released. A press beside a resting finger still raises KeyDownEvent
            // above.
            if (touch.WasOn(trail) == touch.IsOn(trail)) continue;
            HitBoxesManager::PlayPressedHitBoxAnimation(trail, touch.IsOn(trail));
            if (!touch.IsOn(trail)) KeyUpEvent.Raise();
        }
}

// --- What fingers do -----------------------------------------------------------------------------------------------------------------

void StagePlayer::TakeTouches() {
    TrailTouches_.clear();
    for (const InputEvent& event : Input::Events()) {
        GetMobileInput(event);
        GetPCPlayerInput(event);
    }
    for (Finger& finger : Fingers_) // the trails have moved below them
        if (finger.Movement) finger.Trails = TrailsAt(finger.Movement->Point());
    // Added even in a frame without events, so that notes are asked at the present song time and
    // see which trails are held or have slid away from a finger.
    Add({.SongPosInMillieSecond = StageDataSource::SongPosInMillieSecond()});
}

void StagePlayer::GetMobileInput(const InputEvent& event) {
    const bool isLeft = event.Button == engine::MouseButton::Left;
    switch (event.What) {
    case Kind::FingerDown:
    case Kind::MouseDown: {
        const long long number = event.What == Kind::FingerDown ? event.Finger : InputEvent::Mouse;
        if (event.What == Kind::MouseDown && !isLeft) return;
        Release(number, event.Time); // its end was lost
        // Whoever pauses doesn't play the note below the button.
        if (!engine::Pointers::WouldTake(event.Point))
            Press({number, TrailsAt(event.Point), FingerMovement(event.Point, event.Time)}, event.Time);
        return;
    }
    case Kind::FingerMove:
        return Move(event.Finger, event.Point, event.Time);
    case Kind::MouseMove:
        return Move(InputEvent::Mouse, event.Point, event.Time);
    case Kind::FingerUp:
    case Kind::FingerCancel:
        return Release(event.Finger, event.Time);
    case Kind::MouseUp:
        if (isLeft) Release(InputEvent::Mouse, event.Time);
        return;
    // One by one, so that each release gets an entry of its own.
    case Kind::LetGo:
        while (!Fingers_.empty()) Release(Fingers_.back().Number, event.Time);
        return;
    default:
        return;
    }
}

// The chart editor needs its letters for itself.
bool StagePlayer::KeysPlay() { return !engine::Device::HasTouchScreen() && !PreStageData::Charter.UseTestMode; }

void StagePlayer::GetPCPlayerInput(const InputEvent& event) {
    if (event.What != Kind::KeyDown && event.What != Kind::KeyUp) return;
    constexpr engine::Key keys[] = {engine::Key::W, engine::Key::E, engine::Key::F, engine::Key::K, engine::Key::O, engine::Key::P};
    const auto key = std::ranges::find(keys, event.Pressed);
    if (key == std::end(keys)) return;
    const long trail = key - std::begin(keys);
    // Keys get the numbers after the mouse's, in the order of the trails: W is Mouse + 1 on trail
    // 0, P is Mouse + 6 on trail 5.
    const long long number = InputEvent::Mouse + 1 + trail;
    // A release counts even where keys don't play, so no key stays held if that changes while it
    // is down.
    if (event.What == Kind::KeyUp) Release(number, event.Time);
    else if (KeysPlay()) Press({number, 1u << trail, {}}, event.Time);
}

void StagePlayer::Press(Finger finger, double time) {
    // Must come before Add, which gathers the touched trails from Fingers_.
    Fingers_.push_back(finger);
    Add({.SongPosInMillieSecond = StageDataSource::SongPosInMillieSecond(time), .Pressed = finger.Trails});
}

void StagePlayer::Move(long long number, const glm::vec2& point, double time) {
    const auto finger = std::ranges::find(Fingers_, number, &Finger::Number);
    // Unknown are the mouse without its button and a finger that went down on a control; their
    // moves count for nothing.
    if (finger == Fingers_.end()) return;
    finger->Movement->MoveTo(point, time, SwipeDetector_->RequireSwipeSpeed);
    finger->Trails = TrailsAt(point);
    const int stroke = finger->Movement->Stroke();
    Add({.SongPosInMillieSecond = StageDataSource::SongPosInMillieSecond(time),
         .Stroked = stroke ? finger->Trails : 0,
         .Velocity = finger->Movement->Velocity(),
         .Stroke = stroke});
}

void StagePlayer::Release(long long number, double time) {
    if (std::erase_if(Fingers_, [&](const Finger& finger) { return finger.Number == number; }))
        Add({.SongPosInMillieSecond = StageDataSource::SongPosInMillieSecond(time)});
}

void StagePlayer::Add(TrailTouch touch) {
    // Each entry starts where the last one ended. If fingers cover trails 0 and 1 (binary 11) and
    // the one on trail 0 lifts, Before is 11 and After 10.
    touch.Before = std::exchange(Touched_, 0);
    for (const Finger& finger : Fingers_) Touched_ |= finger.Trails;
    touch.After = Touched_;
    TrailTouches_.push_back(touch);
}

unsigned StagePlayer::TrailsAt(const glm::vec2& point) const {
    unsigned trails = 0;
    // A finger is a disc, not a point: it touches each trail that one of the positions around it
    // falls on.
    for (const glm::vec2& around : EnhancedTouchHelper::GetAllTouchPositionsInRadius(point, TouchRadiusPixels_))
        trails |= MobileInputPositionCalculator::MobileInputToPosititions(around);
    return trails;
}

} // namespace QuorBrindlex
