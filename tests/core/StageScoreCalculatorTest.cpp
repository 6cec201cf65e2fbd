/*
 * Pins the score rules with fixed tables: how many keys a finished play earns, and how far from
 * its time a note may be hit. Both functions are called with plain values and need no game around
 * them.
 */
#include "core/player/StageScoreCalculator.h"

#include <gtest/gtest.h>

using namespace QuorBrindlex;
using Evaluation = StageScoreCalculator::Evaluation;

TEST(StageScoreCalculatorTest, KeysFollowFromGradeLengthDifficultyAndHowOftenItWasPlayed) {
    // The first two rows differ only in the number of plays, 0 against 1, and the reward drops
    // from 302 to 279.
    const struct {
        int Plays;
        Evaluation Grade;
        float Seconds, Rating;
        bool FullCombo, AllPerfect;
        int Keys;
    } plays[] = {{0, Evaluation::SS, 150, 12, true, true, 302},
                 {1, Evaluation::SS, 150, 12, true, true, 279},
                 {5, Evaluation::F, 150, 6, false, false, 17},
                 {1, Evaluation::A, 120, 9.5f, true, false, 164}};
    for (const auto& play : plays)
        EXPECT_EQ(KeyCalculator::CalculateKey(play.Plays, play.Grade, play.Seconds, play.Rating, play.FullCombo, play.AllPerfect),
                  play.Keys);
}

TEST(StageScoreCalculatorTest, SwipesHaveMoreTimeThanOtherNotes) {
    // Early hits are negative and count like late ones by their distance. A short note is perfect
    // at 69, good at 70 and missed at 140; a swipe is still perfect at 70, good up to 179 and
    // missed at 180.
    const struct {
        int Late;
        NoteHitType Short, Swipe;
    } cases[] = {{69, NoteHitType::Perfect, NoteHitType::Perfect},
                 {-70, NoteHitType::Good, NoteHitType::Perfect},
                 {140, NoteHitType::Miss, NoteHitType::Good},
                 {-179, NoteHitType::Miss, NoteHitType::Good},
                 {180, NoteHitType::Miss, NoteHitType::Miss}};
    for (const auto& each : cases) {
        EXPECT_EQ(StageScoreCalculator::GetNoteHitType(each.Late, NoteType::Short), each.Short) << each.Late;
        EXPECT_EQ(StageScoreCalculator::GetNoteHitType(each.Late, NoteType::Swipe), each.Swipe) << each.Late;
    }
}
