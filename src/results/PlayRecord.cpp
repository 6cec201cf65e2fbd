#include "results/PlayRecord.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/player/PlayerData.h"
#include "engine/base/Number.h"
#include "online/OnlineDatabasePlayerSaveDataHelper.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

using Results = StageDataSource;

void PlayRecord::Keep() {
    if (Results::CurrentPlayModeChart() && Kept_.lock() == Results::CurrentPlayModeChart()) return;
    Kept_ = Results::CurrentPlayModeChart();

    ChartMenuInformation& chart = *PreStageDataHolder::Current().CurrentChartMenu;
    const int score = Results::CurrentScore();
    const bool hasPassed = Results::Evaluation() != StageScoreCalculator::Evaluation::F;
    IsBest_ = score > chart.HighestScore || score == Results::MaxScore;

    const auto record = chart.GenerateSaveData();
    record->HighestScore = std::max(score, chart.HighestScore);
    record->HighestCombo = std::max(Results::CurrentHighestCombo(), chart.HighestCombo);
    record->PlayTime = std::min(chart.PlayTime + int(hasPassed), 99999);
    record->HighestPerfect = std::max(Results::GetNoteHitTypeCounts(NoteHitType::Perfect), chart.HighestPerfect);
    record->HighestGood = std::max(Results::GetNoteHitTypeCounts(NoteHitType::Good), chart.HighestGood);
    chart.CombineSaveLoadDatas(record, chart.LoadData);
    chart.SaveDatasToDisk();

    if (hasPassed && chart.Name().find_first_not_of(" \t\r\n") != std::string::npos) {
        PlayerData::AddOneToChartNamePlayTime(chart.Name());
        PlayerData::AddOneToDifficultyPlayTime(engine::Cut(double(chart.DifficultyRating())));
    }
    OnlineDatabasePlayerSaveDataHelper::NotePlay();
    SaveManager::TryWriteSaveToDisk();
}

} // namespace QuorBrindlex
