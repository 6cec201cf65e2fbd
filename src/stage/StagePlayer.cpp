#include "stage/StagePlayer.h"

#include "core/settings/PlayerSettingManager.h"
#include "editor/core/CharterHelper.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Input.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/MobileInputHelper.h"
#include "foundation/QuorDebug.h"
#include "stage/HitBoxesManager.h"
#include "stage/MobileInputPositionCalculator.h"
#include "stage/StageConductor.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(StagePlayer)

using engine::Input;

void StagePlayer::Created() {
    AllowHit = true;
    const auto setting = [](PlayerSettingOption option) { return PlayerSettingManager::GetPlayerSettingValue<int>(option); };
    TouchRegionSizeIndex_ = setting(PlayerSettingOption::TouchRegionSizeIndex);
    SwipeDetector_ = std::make_unique<StageSwipeDetector>(
        MobileInputHelper::SwipeSensitivityIndexToDeltaSpeed(setting(PlayerSettingOption::SwipeSensitivityIndex)));
    StageDataSource::StartSongEvent.Add(this, [] { UseAutoHit = CharterHelper::UseAutoHit; });
}

void StagePlayer::Started() {
    ResetTrails();
    LastFrameTrailActive = TrailActive = {};
}

void StagePlayer::Destroyed() {
    KeyDownEvent.Clear();
    KeyUpEvent.Clear();
}

void StagePlayer::Update() {
    GetMobileInput();
    AnswerTouches();
    if (StageDataSource::SongIsPaused()) return;
    for (const auto& trail : StageConductor::ActivatedNoteControllers) {
        if (trail.empty()) continue;
        const auto first = trail.front(); // it may leave the list
        if (UseAutoHit) first->AutoHit();
        else if (AllowHit) first->Hit();
    }
    ShortNoteAfterImageProvider::Instance->AddBackUsedAfterImage();
}

void StagePlayer::AnswerTouches() {
    for (std::size_t i = 0; i < TrailCount; ++i) {
        const auto trail = NotePosition(i);
        if (TrailDownActive[i]) {
            HitBoxesManager::PlayLightAnimation(trail);
            KeyDownEvent.Raise();
        }
        if (TrailActive[i] && !LastFrameTrailActive[i]) HitBoxesManager::PlayPressedHitBoxAnimation(trail, true);
        if (TrailUpActive[i]) {
            HitBoxesManager::PlayPressedHitBoxAnimation(trail, false);
            KeyUpEvent.Raise();
        }
    }
}

void StagePlayer::ResetTrails() {
    LastFrameTrailActive = TrailActive;
    TrailActive = TrailDownActive = TrailUpActive = {};
    TrailElaspeTimeInMS = {};
    TrailDeltaPosition = {};
    TrailDeltaSpeed = {};
}

void StagePlayer::GetMobileInput() {
    ResetTrails();
    for (const engine::Touch& touch : Input::Touches()) {
        unsigned trails = 0;
        for (const glm::vec2& point : EnhancedTouchHelper::GetAllTouchPositionsInRadius(touch, TouchRegionSizeIndex_).Used())
            trails |= MobileInputPositionCalculator::MobileInputToPosititions(point);
        for (std::size_t i = 0; i < TrailCount; ++i) {
            if (!(trails >> i & 1)) continue;
            if (!TrailActive[i]) {
                TrailActive[i] = true;
                TrailDeltaPosition[i] = touch.Movement;
                TrailDeltaSpeed[i] = EnhancedTouchHelper::GetDeltaSpeed(touch);
            }
            if (touch.Phase != engine::TouchPhase::Began || TrailDownActive[i]) continue;
            TrailDownActive[i] = true;
            TrailElaspeTimeInMS[i] = EnhancedTouchHelper::GetTimeSincePressInMS(touch);
        }
    }
    for (std::size_t i = 0; i < TrailCount; ++i) TrailUpActive[i] = !TrailActive[i] && LastFrameTrailActive[i];
}

void StagePlayer::GetPCPlayerInput() {
    ResetTrails();
    constexpr engine::Key Keys[] = {engine::Key::W, engine::Key::E, engine::Key::F, engine::Key::K, engine::Key::O, engine::Key::P};
    for (std::size_t i = 0; i < TrailCount; ++i) TrailActive[i] = Input::IsHeld(Keys[i]);
    if (Input::IsHeld(engine::MouseButton::Left)) {
        const unsigned trails = MobileInputPositionCalculator::MobileInputToPosititions(Input::PointerPosition());
        for (std::size_t i = 0; i < TrailCount; ++i) TrailActive[i] |= trails >> i & 1;
        if (!trails && Input::WentDown(engine::MouseButton::Left))
            QuorDebug::Log("({}, {}): pressed but nothing", Input::PointerPosition().x, Input::PointerPosition().y);
    }
    for (std::size_t i = 0; i < TrailCount; ++i) {
        TrailUpActive[i] = !TrailActive[i] && LastFrameTrailActive[i];
        TrailDownActive[i] = TrailActive[i] && !LastFrameTrailActive[i];
    }
}

bool StagePlayer::GetTrailSwipeActive(NotePosition pos, SwipeDirection direction) {
    return SwipeDetector_->HasSwipe(pos, direction, TrailDeltaPosition[std::size_t(pos)], TrailDeltaSpeed[std::size_t(pos)]);
}

// --- Strokes -------------------------------------------------------------------------------------------------------------------------

bool StageSwipeDetector::HasSwipe(NotePosition positionType, SwipeDirection direction, glm::vec2 deltaPosition, float deltaSpeed) {
    SwipeState& state = SwipeStates_[std::size_t(positionType)];
    const bool moves = glm::length(deltaPosition) > 0;
    if (!moves && std::isnan(deltaSpeed)) {
        state = SwipeState::Allow;
        return false;
    }
    if (HasSwipeOfDirectionOnTrail(positionType, direction, deltaPosition, deltaSpeed)) {
        if (state != SwipeState::Allow) return false;
        state = SwipeState::Denined2;
        return true;
    }
    switch (state) {
    case SwipeState::Allow: break;
    case SwipeState::Denined1: state = moves ? SwipeState::Denined2 : SwipeState::Allow; break;
    case SwipeState::Denined2: state = moves ? SwipeState::Allow : SwipeState::Denined1; break;
    }
    return false;
}

bool StageSwipeDetector::HasSwipeOfDirectionOnTrail(NotePosition notePosition, SwipeDirection direction, glm::vec2 deltaPosition, float deltaSpeed) const {
    if (glm::length(deltaPosition) <= 0 || !(deltaSpeed >= RequireSwipeSpeed_)) return false;
    const std::size_t trail = std::size_t(notePosition);
    const glm::vec3 hitBox = StageTrailsManager::HitBox[trail]->WorldPosition(), generator = StageTrailsManager::Generator[trail]->WorldPosition();
    const float length = glm::distance(generator, hitBox);
    const glm::vec3 inwards = length <= 0.00001f ? glm::vec3(0) : (generator - hitBox) / length;
    const engine::Camera& camera = *MobileInputPositionCalculator::MainCam;
    const glm::vec2 a = camera.ToScreen(hitBox), b = camera.ToScreen(hitBox + 0.1f * inwards);
    const float trailAngle = MobileInputPositionCalculator::Angle(direction == SwipeDirection::Out ? a - b : b - a);
    float error = std::abs(trailAngle - MobileInputPositionCalculator::Angle(deltaPosition));
    if (error > 180) error = 360 - error;
    return error < AllowedAngleErrorDegrees_;
}

} // namespace QuorBrindlex
