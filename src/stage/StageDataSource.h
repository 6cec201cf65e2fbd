#pragma once

#include "chart/NoteSpeed.h"
#include "core/player/StageScoreCalculator.h"
#include "engine/platform/Window.h"
#include "engine/task/Event.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>
#include <stop_token>
#include <string>
#include <vector>

namespace engine {
class AudioClip;
class Picture;
} // namespace engine

namespace QuorBrindlex {

class APlayModeBaseNoteController;
class EditorModeStageChart;
class IStageComponentResetter;
class ParallexEffectData;
class PlayModeStageChart;
class StageContinuousAudioPlayer;

/// The hub of the stage: prepares each play, runs the song's clock, relays judgements and keeps the results for the end screen. Its
/// state is static, so that everybody reads it without a reference, also after the scene is gone.
class StageDataSource : public Component {
public:
    static constexpr float WAIT_SECONDS_BEFORE_START = 3, ChaterWaitSecondsBeforeStart = 0.3f;
    static constexpr int C_MinimumAdvanceSpawnInMillieSecond = 500, C_MaximumAdvanceSpawnInMillieSecond = 1500;
    static constexpr int MaxScore = 1000000;

    // --- The song's clock ---
    static bool SongIsPaused() { return SongIsPause_; }
    /// Stops and resumes the song with all its sounds.
    static void SetSongIsPaused(bool paused);
    /// The one song position of this frame. It begins one note travel before the play-from position.
    static int SongPosInMillieSecond();
    /// Where the song was when a finger did something: at that moment of `Clock::RealTime`, which lies in this frame or just before.
    static int SongPosInMillieSecond(double realTime);
    /// Where a note is on its trail: 1 at the generator, 0 at the hit box, negative past it.
    static float GetNoteRelativePosition(std::string_view noteGroupKey, int noteTimeInMS);
    /// How long a note is seen before its hit time.
    static inline int AdvanceSpawnTimeInMillieSecond = 0;
    /// The song position that the play starts from.
    static inline int ReactivePlaySongFromMillieSecond = 0;
    static inline float CurrentWaitSecondBeforeStart = 0;

    // --- Judgements and results ---
    /// Called for every judgement; the difference is positive when the hit came early.
    static void UpdateScore(NoteHitType hitType, int count, int signedHitDifferenceInMillieSecond);
    static int CurrentScore();
    static int CurrentCombo() { return Calculator_ ? Calculator_->CurrentCombo : 0; }
    static int MaxCombo() { return Calculator_ ? Calculator_->MaxCombo : 0; }
    static int CurrentHighestCombo() { return Calculator_ ? Calculator_->CurrentMaxCombo : 0; }
    static int GoodJudgementEarlyCount() { return Calculator_ ? Calculator_->GoodJudgementEarlyCount : 0; }
    static int GoodJudgementLateCount() { return Calculator_ ? Calculator_->GoodJudgementLateCount : 0; }
    static int GetNoteHitTypeCounts(NoteHitType hitType) { return Calculator_ ? Calculator_->GetNoteHitTypeCounts(hitType) : 0; }
    static StageScoreCalculator::Evaluation Evaluation() { return StageScoreCalculator::ScoreToEvaluation(CurrentScore()); }

    // --- What is played, from the hand-over ---
    static const std::shared_ptr<PlayModeStageChart>& CurrentPlayModeChart();
    static bool CurrentChartHasError() { return !CurrentPlayModeChart(); }
    static bool EnableSkip();
    static bool EnableReturn();
    static bool GoToEndScreenFirst();
    static const std::string& Difficulty();
    static const std::string& SongName();
    static const std::string& ChartName();
    static const std::string& ChartDisplayName();
    static std::string ChartWithLevelDisplayName();
    static const std::string& Composer();
    static const std::string& NextScene();
    static const std::string& ReturnToScene();
    static std::shared_ptr<ParallexEffectData> BackgroundSprites();
    static std::shared_ptr<engine::AudioClip> Audio();
    static int TotalSongLengthInMillieSecond();
    static std::shared_ptr<engine::Picture> GetTextureByKey(std::string_view key);

    /// A prepared play is about to begin its lead-in.
    static inline engine::Event<> StartSongEvent;
    /// The music has ended; once for each play.
    static inline engine::Event<> EndSongEvent;
    static inline engine::Event<NoteHitType, int> UpdateScoreEvent;

    static Task<> LoadNextSceneAsync();

    static inline bool UseNoteWidenAnimation = true;
    static inline Ref<StageContinuousAudioPlayer> ContinuousHoldNoteSFXAudioSource;

    // --- For the chart editor ---
    Task<> ChaterPlayAsync();
    void CharterPause() { SetSongIsPaused(true); }
    Task<> CharterAdjustPlaySongFromMillieSecond(int newPlaySongFromMillieSecond, bool showPreview);
    Task<> ChartQuickPreviewAsync();
    static Task<std::shared_ptr<EditorModeStageChart>> GetDeepCopyEditModeStageChart();

    int Order() const override { return -40; }

private:
    void Created() override;
    Task<> Run() override;
    void Update() override;
    void Destroyed() override;

    Task<> StartSongAsync(float waitSecondsBeforeStart, Task<> preparation, std::stop_token stop);
    Task<> PrepareChartAsync();
    void Execute();
    void CheckEndOfSong();

    static inline bool SongIsPause_ = true;
    static inline double SongPosInSecond_ = 0;
    static inline double RunsSince_ = 0; // real time of the last start or resumption
    static inline std::unique_ptr<StageScoreCalculator> Calculator_;
    static inline std::unique_ptr<NoteTrailDistanceCalculator> DistanceCalculator_;

    double ClockStart_ = 0;       // on the audio clock, which stands while the song is paused
    bool MusicHasPlayed_ = false; // and the song's end has not been told yet
    std::vector<Ref<IStageComponentResetter>> Resetters_;
    std::stop_source CharterLoadChartCTS_;
    bool IsPreparing_ = false;
    std::optional<engine::Window::Awake> Awake_; // while the song runs: resting fingers are no absence
    DATA(StageDataSource)
};

} // namespace QuorBrindlex
