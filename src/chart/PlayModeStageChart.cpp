/*
 * Runs a chart's stage actions against the song position. ExecuteAllBeforeMillisecond prepares a
 * play: it resets static state, runs the definitions, then replays the song up to the start
 * through ActvaiteStageActions, which carries each action from the sorted list over the active
 * list to its end. The cursor into the sorted list never goes back, so song positions must be
 * passed in ascending order.
 */
#include "chart/PlayModeStageChart.h"

#include "chart/PlayModeNotes.h"
#include "chart/PlayModeStageActions.h"
#include "chart/StageDefinitions.h"
#include "core/player/StageScoreCalculator.h"
#include "engine/base/Log.h"
#include "stage/StageTrailsManager.h"

namespace QuorBrindlex {

PlayModeStageChart::PlayModeStageChart(std::vector<std::shared_ptr<IStageDefinition>> definitions, Notes notes, Actions stageActions,
                                       std::vector<PlayModeBeatIndicatorInfo> beatIndicators, ChartTextureLibrary textures)
    : NoteHashSet(std::move(notes)),
      Definitions_(std::move(definitions)),
      StageActions_(std::move(stageActions)),
      BeatIndicatorInfos_(std::move(beatIndicators)),
      TextureLibrary_(std::move(textures)) {
    ActiveActions_.reserve(64);
}

PlayModeStageChart::~PlayModeStageChart() = default;

void PlayModeStageChart::ExecuteAllBeforeMillisecond(int start) {
    StagePositionLibrary::ResetToDefault();
    StageNoteTimeSpeedDataStaticLibrary::ResetToDefault();
    ExecuteDefinitions();
    StageTrailsManager::TakeStartLayout(); // the chart may have one of its own
    // In the steps of a play at 60 frames, so that what began before the start stands as it would.
    if (start <= 0) ActvaiteStageActions(start);
    // A start of 40 gives the steps 0, 16 and 32, so an action that begins at 35 waits for the
    // next call.
    for (int now = 0; now < start; now += 16) ActvaiteStageActions(now);
    std::erase_if(NoteHashSet, [&](const auto& note) { return note->HitTimeInMillieSecond() < start; });
}

void PlayModeStageChart::ExecuteDefinitions() {
    for (const auto& definition : Definitions_) definition->Define();
}

void PlayModeStageChart::ActvaiteStageActions(int now) {
    const auto attempt = [](const APlayModeStageActionModel& action, const auto& call) {
        return engine::Guarded(
            [&] { return fmt::format("{} at {} ms", engine::NameOf(action.ActionType()), action.ActivateTimeInMillieSecond()); }, call);
    };
    // Endings go first: an action that ends at 1000 is destroyed before one that begins at 1000 is
    // started, even within one call.
    std::erase_if(ActiveActions_, [&](const auto& action) {
        if (now < action->EndTimeInMilliSecond()) return false;
        attempt(*action, [&] { action->Destroy(); });
        return true;
    });
    while (CurrentActionIndex_ < StageActions_.size() && StageActions_[CurrentActionIndex_]->ActivateTimeInMillieSecond() < now) {
        // The cursor moves on before the attempt, so an action that fails to start is not tried
        // again.
        const auto& action = StageActions_[CurrentActionIndex_++];
        if (!attempt(*action, [&] { action->FirstActivate(); })) continue;
        // An action whose whole span lies between two calls is started and destroyed at once,
        // without an Activate.
        if (now < action->EndTimeInMilliSecond()) ActiveActions_.push_back(action);
        else attempt(*action, [&] { action->Destroy(); });
    }
    std::erase_if(ActiveActions_, [&](const auto& action) { return !attempt(*action, [&] { action->Activate(now); }); });
}

std::shared_ptr<engine::Picture> PlayModeStageChart::GetTextureByKey(std::string_view key) const {
    const auto found = TextureLibrary_.find(key);
    return found == TextureLibrary_.end() ? nullptr : found->second;
}

std::unique_ptr<StageScoreCalculator> PlayModeStageChart::GetScoreCalculator() const {
    return std::make_unique<StageScoreCalculator>(NoteHashSet);
}

std::unique_ptr<NoteTrailDistanceCalculator> PlayModeStageChart::GetNoteDistanceCalculator(int travelTime) const {
    // Takes the static speed data as it stands now, so the definitions must have run.
    return std::make_unique<NoteTrailDistanceCalculator>(StageNoteTimeSpeedDataStaticLibrary::GetTimeSpeedDatas(), travelTime);
}

} // namespace QuorBrindlex
