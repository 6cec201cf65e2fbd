/*
 * Moves tap notes along their trails, from the generator through the hit box to an end point
 * behind it, and holds what notes share: set-up, size, visibility, sound and removal. SetUp puts a
 * controller on its trail and makes it transparent; Move then places it by the song position, not
 * by frame time, and BecomeVisible gives it its colour after a few calls. Catch and swipe notes
 * reuse the short note's movement with their own colours and additions.
 */
#include "stage/NoteControllers.h"

#include "core/audio/AudioManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/HapticsExtensions.h"
#include "stage/ColorPalette.h"
#include "stage/HitBoxesManager.h"
#include "stage/StageConductor.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(ShortNoteSameBeatIndicator)
COMPONENT(SwipeNoteSameBeatIndicator)
COMPONENT(LongNoteSameBeatIndicator)
COMPONENT(CompoundNoteSameBeatIndicator)
COMPONENT(CatchNoteSameBeatIndicator)
COMPONENT(PlayModeShortNoteController)
COMPONENT(PlayModeCatchNoteController)
COMPONENT(PlayModeSwipeNoteController)
COMPONENT(SwipeNoteArrowMover)

void ASameBeatIndicator::Enable(bool enable) {
    // The colour setting is read once, at the first call; inactive children are searched too,
    // because parts of the indicator may be switched off at that time.
    if (!std::exchange(Initialized_, true)) {
        const Color color = PlayerSettingManager::GetPlayerSettingValue<Color>(PlayerSettingOption::SameBeatIndicatorColor);
        for (const auto& renderer : Object().FindAll<engine::Renderer>(engine::Search::InactiveToo)) renderer->Color = color;
    }
    Object().SetActive(enable);
}

// --- All notes -----------------------------------------------------------------------------------------------------------------------

void APlayModeBaseNoteController::GetReference() { SameBeatIndicator_ = Object().Find<ASameBeatIndicator>(engine::Search::InactiveToo); }

void APlayModeBaseNoteController::SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) {
    BaseNoteInfo_ = std::move(noteInfo);
    const SceneObject& generator = *StageTrailsManager::Generator[std::size_t(Trail())];
    Object().SetParent(StageTrailsManager::Trail[std::size_t(Trail())].Get());
    Object().SetAngles(generator.Angles());
    Object().SetPosition(generator.Position());
    Object().SetActive(true);
    SetColor(ColorExtensions::TransparentBlack);
    SameBeatIndicator_->Enable(false);
    // The third call of BecomeVisible brings the count to 0 and shows the note; until then it
    // keeps the transparent colour set above.
    MovesUntilSeen_ = 3;
}

float APlayModeBaseNoteController::GetNormalizedNotePositionOnTrail() const {
    // 0 at the generator, 1 at the hit box, 2 at the end point behind it; Move and the width rules
    // count on this scale.
    return 1 - StageDataSource::GetNoteRelativePosition(BaseNoteInfo_->KeyIndex, BaseNoteInfo_->HitTimeInMillieSecond());
}

void APlayModeBaseNoteController::SetWidth(float width) {
    const glm::vec3 scale = Object().Scale();
    Object().SetScale({scale.x, std::max(width, 0.f), scale.z});
}

void APlayModeBaseNoteController::SetLength(float length) {
    const glm::vec3 scale = Object().Scale();
    Object().SetScale({scale.x, scale.y, std::max(length, 0.f)});
}

void APlayModeBaseNoteController::BecomeVisible() {
    if (MovesUntilSeen_ == 0 || --MovesUntilSeen_ > 0) return;
    SameBeatIndicator_->Enable(BaseNoteInfo_->OnSameBeat);
    UpdateColor();
}

void APlayModeBaseNoteController::AdjustWidthAnimation(bool isEndless) {
    const float place = GetNormalizedNotePositionOnTrail(), full = BaseNoteInfo_->DefaultWidth();
    // When widening, full width is reached a quarter of the way: at 0.1 the note has 40% of it.
    // Otherwise it has full width between 0 and 2 and none outside, except that an endless note
    // keeps it past 2.
    if (StageDataSource::UseNoteWidenAnimation) SetWidth(full * std::clamp(4 * place, 0.f, 1.f));
    else SetWidth(place > 0 && (isEndless || place < 2) ? full : 0);
}

void APlayModeBaseNoteController::Destroy() {
    SetWidth(0);
    Object().SetActive(false);
    BaseNoteInfo_->Deactivate();
    StageConductor::RemoveNoteFromActiveList(*this);
}

void APlayModeBaseNoteController::UpdateScore(NoteHitType hitType, int count, int signedHitDifferenceInMillieSecond) {
    StageDataSource::UpdateScore(hitType, count, signedHitDifferenceInMillieSecond);
}

void APlayModeBaseNoteController::Splash(NoteHitType type) const { HitBoxesManager::PlaySplashAnimation(Trail(), type); }

void APlayModeBaseNoteController::PlayStageHitSFX(NoteType noteType, NoteHitType noteHitType) {
    if (noteHitType == NoteHitType::Good &&
        !PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::PlayDifferentSFXOnJudgement))
        noteHitType = NoteHitType::Perfect;
    AudioManager::Instance->PlayStageHitSFX(noteType, noteHitType);
}

void APlayModeBaseNoteController::PlayHitHaptic(NoteType noteType, NoteHitType noteHitType) {
    HapticsExtensions::PlayNoteHitHaptic(noteType, noteHitType);
}

// --- Short notes, and what catch and swipe notes share with them ------------------------------------------------------------------------

void PlayModeShortNoteController::Move() {
    AdjustWidthAnimation();
    // The trail is the note's parent and stretches it as well. Dividing cancels that: at a trail
    // scale of 2 a length of 1 becomes 0.5. The floor of 0.001 in SetTrailLengthScale keeps the
    // divisor above 0.
    SetLength(BaseNoteInfo_->DefaulLength() / StageTrailsManager::GetTrailLengthScale(Trail()));
    const std::size_t trail = std::size_t(Trail());
    const float place = GetNormalizedNotePositionOnTrail();
    const glm::vec3& hitBox = StageTrailsManager::HitBox[trail]->Position();
    // The path has two stretches: 0.5 is halfway to the hit box, 1.5 halfway from there to the end
    // point. The clamps hold a note at the generator below 0 and at the end point above 2.
    if (place < 1) Object().SetPosition(glm::mix(StageTrailsManager::Generator[trail]->Position(), hitBox, std::max(place, 0.f)));
    else Object().SetPosition(glm::mix(hitBox, StageTrailsManager::ShortNoteEndPoint[trail]->Position(), std::min(place - 1, 1.f)));
    const int song = StageDataSource::SongPosInMillieSecond(), late = song - BaseNoteInfo_->HitTimeInMillieSecond();
    if (late <= 0 || MissIfLate(song)) return;
    // It now rushes at the player, who must still see the other notes.
    const Color color = GetCurrentNoteTypeColor();
    const float left = 1 - float(late) / NormalNoteHitRange::MissHitRangeInMillieSecond;
    // Squared, so the note fades fastest at first: halfway through the miss range the alpha is
    // down to a quarter.
    SetColor(color.WithAlpha(color.A * left * left));
    SameBeatIndicator_->Enable(false);
}

Color PlayModeShortNoteController::GetCurrentNoteTypeColor() const { return ColorPalette::Instance->ShortNoteColor; }

// --- Catch notes -----------------------------------------------------------------------------------------------------------------------

void PlayModeCatchNoteController::SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) {
    PlayModeShortNoteController::SetUp(std::move(noteInfo));
    // A mark left from an earlier SetUp would score this note without a touch.
    IsCaught_ = false;
}

void PlayModeCatchNoteController::Move() {
    // A note caught early waits for its hit time and then counts as exactly on time, with a
    // difference of 0.
    if (IsCaught_ && StageDataSource::SongPosInMillieSecond() >= BaseNoteInfo_->HitTimeInMillieSecond())
        return OnHit(0, NoteHitType::Perfect);
    PlayModeShortNoteController::Move();
}

Color PlayModeCatchNoteController::GetCurrentNoteTypeColor() const { return ColorPalette::Instance->CatchNoteColor; }

// --- Swipe notes -----------------------------------------------------------------------------------------------------------------------

void PlayModeSwipeNoteController::SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) {
    PlayModeShortNoteController::SetUp(std::move(noteInfo));
    // Added to the generator's angles, which the base SetUp has just set anew, so half turns don't
    // pile up when a controller is set up again.
    if (Direction() == SwipeDirection::In) Object().SetAngles(Object().Angles() + glm::vec3(0, 180, 0));
}

Color PlayModeSwipeNoteController::GetCurrentNoteTypeColor() const {
    return Direction() == SwipeDirection::In ? ColorPalette::Instance->SwipeInNoteColor : ColorPalette::Instance->SwipeOutNotColor;
}

void SwipeNoteArrowMover::Started() { StartTime_ = engine::Clock::Time(); }

void SwipeNoteArrowMover::Update() {
    // Only the fraction counts, so the arrow slides from -1.25 to 1.25 in 2 units of clock time
    // and jumps back: after 3 units it has done 1.5 slides and stands at 0.
    const double slides = (engine::Clock::Time() - StartTime_) / 2;
    Object().SetPosition({glm::mix(-1.25f, 1.25f, float(slides - std::trunc(slides))), 0, 0});
}

} // namespace QuorBrindlex
