/*
 * Moves bars down the trails in time with the beats. Update takes due beats from the chart, sets
 * up a pooled bar for each one whose arrival isn't past, moves the visible bars and gives hidden
 * ones back to the pool. A bar holds its beat and works out its place from the time since the
 * spawn, so it needs no speed or last position. With the setting off there is no pool, and Update
 * and Reset do nothing.
 */
#include "stage/StageBeatIndicatorsManager.h"

#include "chart/PlayModeStageChart.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(PlayModeBeatIndicatorController)
COMPONENT(StageBeatIndicatorsManager)

void PlayModeBeatIndicatorController::SetUp(const PlayModeBeatIndicatorInfo& info) {
    BeatIndicatorInfo_ = info;
    const std::size_t trail = std::size_t(info.PositionType);
    const SceneObject& generator = *StageTrailsManager::Generator[trail];
    Object().SetParent(StageTrailsManager::Trail[trail].Get());
    Object().SetAngles(generator.Angles());
    Object().SetPosition(generator.Position());
    Object().SetScale({DefaultHeight, DefaultWidth, DefaultLength});
    Object().SetActive(true);
}

void PlayModeBeatIndicatorController::Move() {
    const std::size_t trail = std::size_t(BeatIndicatorInfo_.PositionType);
    // With an advance time of 2000 ms, a bar 500 ms after its spawn is at 0.25, a quarter of the
    // way from generator to hit box. At exactly 1 it still shows on the hit box; above that it
    // hides and isn't moved.
    const float travelled =
        float(BeatIndicatorInfo_.TimeSinceSpawnTimeInMillieSecond()) / float(StageDataSource::AdvanceSpawnTimeInMillieSecond);
    if (travelled > 1) return Object().SetActive(false);
    Object().SetPosition(glm::mix(StageTrailsManager::Generator[trail]->Position(), StageTrailsManager::HitBox[trail]->Position(),
                                  std::clamp(travelled, 0.f, 1.f)));
    Renderer_->Color.A = StageTrailsManager::GetTrailColor(BeatIndicatorInfo_.PositionType).A * 0.3f;
}

void StageBeatIndicatorsManager::Created() {
    if (!PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::ShowBeat)) return;
    BeatIndicatorSceneObjectPool_.emplace(
        [this] {
            const auto mark = BeatIndicatorTemplate_->Instantiate<PlayModeBeatIndicatorController>(&Object());
            // Active means in use to the pool, so a new bar has to start hidden.
            mark->Object().SetActive(false);
            return mark;
        },
        [](const auto& mark) { return mark->Object().IsActive(); }, 24);
}

void StageBeatIndicatorsManager::Update() {
    if (!BeatIndicatorSceneObjectPool_ || StageDataSource::SongIsPaused()) return;
    PlayModeStageChart& chart = *StageDataSource::CurrentPlayModeChart();
    const int now = StageDataSource::SongPosInMillieSecond();
    // Stopping at the first beat that isn't due relies on the chart giving its beats in order of
    // spawn time.
    for (; chart.HasNextBeatIndicator(); chart.AdvanceBeatIndicator()) {
        const PlayModeBeatIndicatorInfo& mark = chart.GetCurrentBeatIndicatorInfo();
        if (now < mark.SpawnTimeInMillieSecond()) break;
        // A song that starts in its middle has thousands behind it, which nobody would see.
        if (now <= mark.ArriveTimeInMillieSecond) BeatIndicatorSceneObjectPool_->GetAvailableObject()->SetUp(mark);
    }
    for (const auto& mark : BeatIndicatorSceneObjectPool_->GetActivatedObjects()) mark->Move();
    BeatIndicatorSceneObjectPool_->AddBackObjects();
}

void StageBeatIndicatorsManager::Reset() {
    if (!BeatIndicatorSceneObjectPool_) return;
    for (const auto& mark : BeatIndicatorSceneObjectPool_->GetActivatedObjects()) mark->Object().SetActive(false);
    BeatIndicatorSceneObjectPool_->AddBackObjects();
}

} // namespace QuorBrindlex
