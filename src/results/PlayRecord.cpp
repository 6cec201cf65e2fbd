/*
 * Turns the result of the last play into saved progress: the chart's record, play counts, memory
 * keys and rating. Keep does it all in one pass and leaves what was gained in static fields, which
 * the end screen reads afterwards. It may be called more than once for a play, as the chart object
 * remembered in Kept_ makes later calls return at once. The save is written at the very end, when
 * all the values are in place.
 */
#include "results/PlayRecord.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/player/PlayerData.h"
#include "engine/base/Log.h"
#include "engine/base/Number.h"
#include "online/OnlineDatabasePlayerSaveDataHelper.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

using Results = StageDataSource;

// Enters the play into the recent and the all-time rating. A chart without a positive difficulty
// rating leaves both untouched, so its rating change comes out as 0.
static void UpdatePlayerRating(const ChartMenuInformation& chart) {
    if (chart.DifficultyRating() <= 0) {
        engine::Log::Info("Difficulty rating is not set for the chart");
        return;
    }
    if (!PlayerData::PlayerRatingLoaded()) PlayerData::LoadPlayerRating();
    // The share of the maximum score is squared, so lost points weigh more: 900000 of 1000000
    // gives 0.9 and an entry of 0.81.
    const float part = float(Results::CurrentScore()) / float(Results::MaxScore);
    const PlayerRatingData entry{chart.UUID(), part * part};

    // A careless play always counts among the recent ones; a good one only if it doesn't lower them.
    const int notPerfect = Results::GetNoteHitTypeCounts(NoteHitType::Miss) + Results::GetNoteHitTypeCounts(NoteHitType::Good);
    auto& recent = *PlayerData::RecentTimeRating();
    const bool wouldDecrease = recent.ScoreWouldDecrease(entry);
    // With 500 judgements, 30 that weren't perfect make 0.06 and the entry goes in even if it
    // lowers the rating; 20 make 0.04 and it goes in only if it doesn't.
    if (float(notPerfect) / float(Results::MaxCombo()) > 0.05f || !wouldDecrease) recent.UpdateData(entry);
    PlayerData::AllTimeRating()->UpdateData(entry);
}

void PlayRecord::Keep() {
    // The first test matters when there is no current chart: an expired Kept_ also locks to null,
    // and the two would compare as equal.
    if (Results::CurrentPlayModeChart() && Kept_.lock() == Results::CurrentPlayModeChart()) return;
    Kept_ = Results::CurrentPlayModeChart();

    ChartMenuInformation& chart = *PreStageDataHolder::Current().CurrentChartMenu;
    const int score = Results::CurrentScore();
    const bool hasPassed = Results::Evaluation() != StageScoreCalculator::Evaluation::F;
    // Has to be worked out before the record is combined into the chart below. Equalling the old
    // best doesn't count, except at the maximum score, which can't be beaten.
    IsBest_ = score > chart.HighestScore || score == Results::MaxScore;

    const auto record = chart.GenerateSaveData();
    record->HighestScore = std::max(score, chart.HighestScore);
    record->HighestCombo = std::max(Results::CurrentHighestCombo(), chart.HighestCombo);
    // Adds 1 for a pass and 0 for a failure, and stops at 99999.
    record->PlayTime = std::min(chart.PlayTime + int(hasPassed), 99999);
    record->HighestPerfect = std::max(Results::GetNoteHitTypeCounts(NoteHitType::Perfect), chart.HighestPerfect);
    record->HighestGood = std::max(Results::GetNoteHitTypeCounts(NoteHitType::Good), chart.HighestGood);
    chart.CombineSaveLoadDatas(record, chart.LoadData);
    chart.SaveDatasToDisk();

    // Charts with an empty or blank name are left out of both counts.
    if (hasPassed && chart.Name().find_first_not_of(" \t\r\n") != std::string::npos) {
        PlayerData::AddOneToChartNamePlayTime(chart.Name());
        PlayerData::AddOneToDifficultyPlayTime(engine::Cut(double(chart.DifficultyRating())));
    }
    EarnedKeys_ = KeyCalculator::CalculateKey(chart.PlayTime, Results::Evaluation(), float(Results::TotalSongLengthInMillieSecond()) / 1000,
                                              chart.DifficultyRating(), Results::CurrentHighestCombo() == Results::MaxCombo(),
                                              score == Results::MaxScore);
    const int keysBefore = PlayerData::MemoryKey();
    PlayerData::SetMemoryKey(keysBefore + EarnedKeys_);
    // Measured from the balance rather than copied from EarnedKeys_, because the balance may take
    // fewer: with room for 4 of 10, this is 4.
    AddedKeys_ = PlayerData::MemoryKey() - keysBefore;
    const float oldRating = PlayerData::GetPlayerRating();
    // Guarded, so that trouble with the rating doesn't keep the record and the keys from being
    // written below.
    engine::Guarded([] { return "the rating"; }, [&] { UpdatePlayerRating(chart); });
    RatingChange_ = PlayerData::GetPlayerRating() - oldRating;

    OnlineDatabasePlayerSaveDataHelper::NotePlay();
    SaveManager::TellOfFailureAgain();
    SaveManager::TryWriteSaveToDisk();
}

} // namespace QuorBrindlex
