/*
 * Tests the player's profile: play counts, the two rating lists and the profile pictures. The
 * fixture loads the real packs first, because the helpers turn a wanted rating into a completion
 * by dividing by the chart's maximum rating. The rating tests feed such plays to a calculator and
 * look at which entries remain, directly or after a trip through the save. PlayerData and
 * SaveManager hold static state that the steps of a test share, so their order matters.
 */
#include "tests/GameTest.h"

#include "core/player/PlayerData.h"
#include "core/profilepictures/ProfilePictures.h"
#include "core/save/SaveManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/graphics/Picture.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"

#include <set>

using namespace QuorBrindlex;
using engine::Task;

namespace {

/// The player's profile over the real content.
class PlayerTest : public GameTest {
protected:
    PlayerTest() {
        auto packs = SongPackAchievementInformationInstance::InitializeAsync();
        PassUntil("the packs", [&] { return packs.IsDone(); });
        packs.Take();
    }

    /// A play that is worth that much.
    static PlayerRatingData Play(const std::string& chart, float rating) {
        // The inverse of the rating product: for a chart with a maximum of 10, a wanted rating of
        // 8 gives a completion of 0.8. A rating above the maximum gives a completion above 1.
        return {chart, rating / SongPackAchievementInformationInstance::GetChartMaxRating(chart)};
    }
    static std::vector<PlayerRatingData> Plays(const std::vector<float>& ratings) {
        std::vector<PlayerRatingData> plays;
        for (const float rating : ratings) plays.push_back(Play("EmberLattice-hard", rating));
        return plays;
    }
};

} // namespace

TEST_F(PlayerTest, PlayCountsFavourWhatIsPlayedLatelyAndKeepTheirOrderThroughASave) {
    PlayerData::Load();
    for (int play = 0; play < 7; ++play) PlayerData::AddOneToChartNamePlayTime("medium");
    PlayerData::AddOneToChartNamePlayTime("hard");
    // Seven plays leave a count of 4 here, so a count is not a plain tally of plays.
    EXPECT_EQ(PlayerData::GetChartNamePlayTime("medium"), 4);
    for (int play = 0; play < 2; ++play) PlayerData::AddOneToChartNamePlayTime("easy");
    PlayerData::AddOneToChartNamePlayTime("something else"); // and so nobody has more than 1
    // A chart name that was never counted still reads as 1.
    EXPECT_EQ(PlayerData::GetChartNamePlayTime("quor"), 1);
    // Both difficulties get two plays, which makes a tie that 9 has to win.
    for (const int difficulty : {9, 11, 11, 9}) PlayerData::AddOneToDifficultyPlayTime(difficulty);

    const auto expectTies = [] {
        EXPECT_EQ(PlayerData::GetMostPlayedChartName(), "medium");
        EXPECT_EQ(PlayerData::GetMostPlayedDifficulty(), 9);
    };
    expectTies();
    // The counts go into the save data before the copy is taken; the copy then replaces the live
    // data, so the second look at the ties depends on the order having been stored too.
    PlayerData::Save();
    SaveManager::ReplaceSaveFile(SaveManager::GetCurrentDeepCopySaveData()); // as from the disk
    expectTies();
}

TEST_F(PlayerTest, ANewResultTakesThePlaceOfTheRightRecentOne) {
    // Indexes count from the highest rating down: the last case holds the values of the third in
    // another order and expects the same index. There 7 replaces the first 5, at index 3, and
    // lowers nothing. A new 5 replaces the 8 at index 2, which is a decrease, while a 6 among
    // equal ratings takes the last place.
    const struct {
        std::vector<float> List;
        float New;
        int Replaced;
        bool WouldDecrease;
    } cases[] = {{{10, 9, 8, 5, 5, 5}, 10.9f, 5, false}, {{10, 9, 8, 5, 5, 5}, 4, 5, true}, {{10, 9, 8, 5, 5, 5}, 7, 3, false},
                 {{10, 9, 8, 5, 5, 5}, 5, 2, true},      {{6, 6, 6, 6, 6, 6}, 6, 5, false}, {{5, 10, 5, 8, 9, 5}, 7, 3, false}};
    for (const auto& [list, rating, replaced, wouldDecrease] : cases) {
        SCOPED_TRACE(rating);
        // "QuietRelay-hard" is worth less than some of these; a rating is only a product.
        RecentTimePlayerRatingCalculator recent("test", Plays(list), 6);
        EXPECT_EQ(recent.FindReplacementIndex(Play("QuietRelay-hard", rating)), replaced);
        EXPECT_EQ(recent.ScoreWouldDecrease(Play("QuietRelay-hard", rating)), wouldDecrease);
        // The update comes last because it changes the list that both questions read. With all six
        // places taken it must replace an entry and not add one.
        recent.UpdateData(Play("QuietRelay-hard", rating));
        EXPECT_EQ(recent.DataList.size(), 6u);
    }
}

TEST_F(PlayerTest, TheRatingIsTheSumOfBothListsOverTheirPlacesAndSurvivesANewEntry) {
    EXPECT_EQ(PlayerData::GetPlayerRating(), 0);
    PlayerData::Load();
    PlayerData::LoadPlayerRating();
    // The reference is taken after the first load and used only before the next one, which may put
    // another calculator in its place.
    auto& allTime = *PlayerData::AllTimeRating();
    allTime.UpdateData(Play("EmberLattice-hard", 8));
    allTime.UpdateData(Play("EmberLattice-hard", 7)); // the best one stays
    PlayerData::RecentTimeRating()->UpdateData(Play("EmberLattice-hard", 8));
    PlayerData::RecentTimeRating()->UpdateData(Play("EmberLattice-hard", 4)); // the last one stays
    // The all-time list keeps 8 and the recent list 4, so the sum is 12, shared over the 40 places
    // of both lists together: 0.3.
    EXPECT_FLOAT_EQ(PlayerData::GetPlayerRating(), 12 / 40.f);
    PlayerData::LoadPlayerRating(); // with each entry from the title
    EXPECT_FLOAT_EQ(PlayerData::GetPlayerRating(), 12 / 40.f);
    PlayerData::ClearPlayerRating();
    PlayerData::LoadPlayerRating();
    EXPECT_EQ(PlayerData::GetPlayerRating(), 0);
}

TEST_F(PlayerTest, WhatHasNoKnownWorthYetIsNeverDroppedAndKeepsItsBest) {
    // Two places are filled by known charts, and the entry of unknown worth stands outside that
    // limit, so three entries are expected, the unknown one last. Of its completions 0.9, 0.95 and
    // 0.2 the best remains.
    AllTimePlayerRatingCalculator allTime("test", {{"a pack to come", 0.9f}}, 2);
    for (const char* chart : {"QuietRelay-easy", "QuietRelay-medium", "QuietRelay-hard"}) allTime.UpdateData({chart, 0.5f});
    allTime.UpdateData({"a pack to come", 0.95f});
    allTime.UpdateData({"a pack to come", 0.2f});
    allTime.SaveToFile();
    // The limit of 2 is given again when loading, and the extra entry must get through there as
    // well.
    const auto saved = AllTimePlayerRatingCalculator::LoadFromSaveFile(SaveManager::GetPlayerDataKey(), "test", 2);
    ASSERT_EQ(saved.DataList.size(), 3u);
    EXPECT_EQ(saved.DataList.back().ChartUUID, "a pack to come");
    EXPECT_FLOAT_EQ(saved.DataList.back().CompletionPercentage, 0.95f);

    // The single place goes from the easy chart to the hard one although 0.1 is the lower
    // completion; the unknown entry is not the one to give way.
    RecentTimePlayerRatingCalculator recent("test", {{"a pack to come", 0.9f}, {"QuietRelay-easy", 0.5f}}, 1);
    recent.UpdateData({"QuietRelay-hard", 0.1f});
    ASSERT_EQ(recent.DataList.size(), 2u);
    EXPECT_EQ(recent.DataList.front().ChartUUID, "QuietRelay-hard");
}

TEST_F(PlayerTest, EveryProfilePictureHasANameAndAWayToIt) {
    FramesPerSecond = 10; // nothing happens on the way to the title that matters here
    LoadTitle();
    Pass(2s);
    std::set<std::string> uuids;
    for (const auto& collection : ProfilePictureResourceManager::Instance->GetProfilePictureCollections())
        for (const auto& picture : collection->GetProfilePictures()) {
            SCOPED_TRACE(picture->GetUUID());
            // The second part of the result is false when the set already holds the UUID, so two
            // pictures sharing one are reported.
            EXPECT_TRUE(uuids.insert(picture->GetUUID()).second);
            EXPECT_FALSE(picture->GetName().empty());
            EXPECT_NO_THROW(engine::Assets::WaitFor(*picture->GetSprite()));
            EXPECT_FALSE(picture->PrerequisiteConditionDescription().empty());
            if (picture->IsUnlocked()) continue;
            auto attempt = picture->AttemptUnlockAsync(); // without keys and records none opens, and none is broken
            Pass(1s);
            // Take is reached only for a finished attempt, which must then have returned false. An
            // attempt still running after a second is taken to be waiting at its notice, and the
            // tap below answers it before the next picture has its turn.
            EXPECT_FALSE(attempt.IsDone() && attempt.Take());
            if (!attempt.IsDone()) Tap("NoticeMenu/OkButton");
        }
    EXPECT_TRUE(ProfilePictureResourceManager::GetSpriteFromUUID(
        PlayerSettingManager::GetDefaultSettingValue<std::string>(PlayerSettingOption::ProfilePictureUUID)));
    EXPECT_FALSE(ProfilePictureResourceManager::GetSpriteFromUUID("no longer shipped"));
}
