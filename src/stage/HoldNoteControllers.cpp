/*
 * Places, colours and ends the notes that last for a while. Move() stretches a bar between its
 * head and its end, while the judging methods in NoteJudgement.cpp call the colour, sound, fade
 * and overlay helpers here. Controllers serve one note after another, so SetUp() puts back what
 * the last note changed, and a leftover animation must not touch the next one.
 */
#include "stage/NoteControllers.h"

#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "stage/ColorPalette.h"
#include "stage/HitBoxesManager.h"
#include "stage/StageContinuousAudioPlayer.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(PlayModeLongNoteController)
COMPONENT(PlayModeCatchLongNoteController)
COMPONENT(PlayModeCompoundNoteController)
COMPONENT(PlayModeLongNoteFrontSizeAdjuster)

using engine::StepClock;

void APlayModeBaseLongNoteController::Move() {
    AdjustWidthAnimation(true);
    const std::size_t trail = std::size_t(Trail());
    const int end = LongNote().EndTimeInMillieSecond();
    const float generator = StageTrailsManager::Generator[trail]->Position().z, hitBox = StageTrailsManager::HitBox[trail]->Position().z;
    const float headPlace = GetNormalizedNotePositionOnTrail(),
                endPlace = 1 - StageDataSource::GetNoteRelativePosition(BaseNoteInfo_->KeyIndex, end);
    const float head = headPlace < 1 ? QuorEasing::Linear(generator, hitBox, headPlace) : hitBox;
    // With the generator at z 10, the hit box at 0, headPlace 0.8 and endPlace 0.3, the head is at
    // 2, the end at 7 and the length 5. The cap shortens the bar at its far end, as the head is
    // fixed first.
    const float length = std::min(QuorEasing::Linear(generator, hitBox, endPlace) - head, LongNote().NoteMaxLength());
    SetLength(length);
    const glm::vec3& place = Object().Position();
    // The position is the middle of the bar, so half the length is added to the head: 2 + 2.5 =
    // 4.5 in that case.
    Object().SetPosition({place.x, place.y, head + Length() / 2});
    if (end < StageDataSource::SongPosInMillieSecond()) Destroy();
}

// --- Long notes, and what catch-long notes share with them ------------------------------------------------------------------------------

void PlayModeLongNoteController::SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) {
    APlayModeBaseNoteController::SetUp(std::move(noteInfo));
    // Judging the last note's head switched this off.
    FrontRenderer_->Object().SetActive(true);
    FirstNoteHitType_ = NoteHitType::Perfect;
}

// The fade takes a third of the time left, at most 0.08 s: 150 ms before the end gives 0.05 s, and
// past the end it is 0.
void PlayModeLongNoteController::PlayMissHideAnimation() {
    const int left = LongNote().EndTimeInMillieSecond() - StageDataSource::SongPosInMillieSecond();
    engine::StartAnimation(
        this, std::min(std::max(float(left) / 3000, 0.f), 0.08f),
        [this, width = Width()](float progress) { SetWidth(width * (1 - progress)); },
        [this, note = BaseNoteInfo_] {
            // The controller may already carry another note when the fade ends, and that one must
            // stay.
            if (BaseNoteInfo_ == note) Destroy();
        },
        StepClock::Unscaled);
}

// The stop comes first because it needs this note's UUID. It also runs for notes whose sound never
// started, and a second time after an early release.
void PlayModeLongNoteController::Destroy() {
    StopContinuousSFX();
    APlayModeBaseNoteController::Destroy();
}

void PlayModeLongNoteController::StartContinuousSFX() const {
    StageDataSource::ContinuousHoldNoteSFXAudioSource->PlayContinuousSFX(BaseNoteInfo_->UUID);
}
void PlayModeLongNoteController::StopContinuousSFX() const {
    StageDataSource::ContinuousHoldNoteSFXAudioSource->StopContinuousSFX(BaseNoteInfo_->UUID);
}

void PlayModeLongNoteController::SetColor(const Color& color) {
    FrontRenderer_->Color = color;
    // GetColor() reads the front, not this fainter bar, so setting a colour that was read back
    // does not fade it by 0.9 again.
    MainRenderer_->Color = color.WithAlpha(color.A * 0.9f);
}

void PlayModeLongNoteController::UpdateColor() {
    // The flag is true while the head still waits, and judging the head clears it.
    if (NoteInfo().HasNoteBeenHit) SetColor(GetCurrentNoteTypeColor());
}

Color PlayModeLongNoteController::GetCurrentNoteTypeColor() const { return ColorPalette::Instance->LongNoteColor; }

Color PlayModeCatchLongNoteController::GetCurrentNoteTypeColor() const { return ColorPalette::Instance->ClongNoteColor; }

void PlayModeLongNoteFrontSizeAdjuster::Update() {
    const float stretch = ParentTransfrom_->WorldScale().z / StageTrailsManager::TrailLength;
    // A parent scale of zero would make the division below blow up.
    if (stretch <= 0 || !std::isfinite(stretch)) return;
    const glm::vec3 scale = Object().Scale();
    // The parent's stretch multiplies this scale, so dividing by it cancels out: at a stretch of
    // 0.5 the scale is 0.06, and the product stays 0.03.
    Object().SetScale({scale.x, scale.y, SizeAtMaximum / stretch});
}

// --- Compound notes --------------------------------------------------------------------------------------------------------------------

void PlayModeCompoundNoteController::GetReference() {
    APlayModeBaseNoteController::GetReference();
    Front_ = Object().FindByPath("Front");
    Overlay_ = Object().FindByPath("Overlay");
    OverlayRenderer_ = Overlay_->Find<engine::Renderer>(engine::Search::InactiveToo);
    MainRenderer_ = Object().FindByPath("Main")->Find<engine::Renderer>(engine::Search::InactiveToo);
    // Read once, before any animation moves the overlay, since both end places derive from the
    // template's own.
    Full_ = Empty_ = {Overlay_->Scale(), Overlay_->Position()};
    Empty_.Scale.z = 1;
    Empty_.Position.z = 0;
}

void PlayModeCompoundNoteController::SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) {
    APlayModeBaseNoteController::SetUp(std::move(noteInfo));
    Front_->SetActive(true);
    // Must precede PlaceOverlay(), or the last note's animation would move the overlay away again.
    HitAnimation_.Stop();
    PlaceOverlay(Full_);
    // Far enough back that the first AutoHit() never waits for the interval.
    PreviousAutoHitTimeInSeconds_ = -1;
}

void PlayModeCompoundNoteController::SetColor(const Color& color) {
    MainRenderer_->Color = color;
    OverlayRenderer_->Color = color;
}

Color PlayModeCompoundNoteController::GetCurrentNoteTypeColor() const { return ColorPalette::Instance->CompoundNoteColor; }

void PlayModeCompoundNoteController::PlaceOverlay(const OverlayPlace& place) {
    Overlay_->SetScale(place.Scale);
    Overlay_->SetPosition(place.Position);
}

void PlayModeCompoundNoteController::MoveOverlay(const OverlayPlace& to, float seconds) {
    HitAnimation_.Stop();
    // Starting from where the overlay is now keeps quick presses from making it jump.
    const OverlayPlace from{Overlay_->Scale(), Overlay_->Position()};
    HitAnimation_ = engine::StartAnimation(
        this, seconds,
        [this, from, to](float progress) {
            const float eased = std::clamp(QuorEasing::EaseInOutSine(0, 1, progress), 0.f, 1.f);
            PlaceOverlay({glm::mix(from.Scale, to.Scale, eased), glm::mix(from.Position, to.Position, eased)});
        },
        {}, StepClock::Unscaled);
}

void PlayModeCompoundNoteController::PlayHitAnimation() {
    Front_->SetActive(false);
    // Callers raise the count first, so the first of four hits gives 0.25 and the last gives 1,
    // which is Empty_.
    const float made = std::clamp(CurrentHitRatio(), 0.f, 1.f);
    MoveOverlay({glm::mix(Full_.Scale, Empty_.Scale, made), glm::mix(Full_.Position, Empty_.Position, made)}, HitAnimationDuration);
}

void PlayModeCompoundNoteController::PlayHitEndAnimation() {
    // The last hit has just begun its own move, so that is cut short and the overlay set to its
    // goal before the closing move starts.
    HitAnimation_.Stop();
    PlaceOverlay(Empty_);
    MoveOverlay({{1, 0.7f, 1}, Empty_.Position}, HitEndAnimationDuration);
}

} // namespace QuorBrindlex
