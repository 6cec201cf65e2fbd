/*
 * Plays through the song selection: turning songs and charts, opening locks, entering the stage
 * and coming back, and the limits that the tutorial sets. The fixture changes the loaded song list
 * directly, adding songs or hanging locks on them, and the tests then act through taps, swipes and
 * button clicks. What the screen shows is compared with the song list, the player's keys and the
 * saved data. Changes made by hand after the screen has opened show once a song is turned to, or
 * after ChangeSong(0).
 */
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/SongPackInformation.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Button.h"
#include "menus/selection/FinalCheckPointChartDisplayAnimation.h"
#include "menus/selection/SelectionMenuUIManager.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "stage/PreStageData.h"
#include "ui/LoadingScreen.h"

using namespace QuorBrindlex;
using engine::Label, engine::ObjectLoop;

namespace {

/// The song selection with the songs of the first pack.
class SelectionTest : public GameTest {
protected:
    using Song = std::shared_ptr<SongMenuInformation>;

    void SetUp() override {
        FramesPerSecond = 10; // nothing happens there that matters here
        LoadTitle();
        FramesPerSecond = 60;
        PlayerData::SetUserFinishedTutorial(true);
        PlayerData::AddToPlayerStatusStringPool("first-signal-ember-lattice-first-click-finished"); // its story has a test of its own
    }
    void Open() {
        Load(SceneNames::SelectionMenu);
        Pass(1500ms);
    }

    static SongMenuResourceManager& Songs() { return *SongMenuResourceManager::Instance; }
    // An increment of 0 shows the song at CurrentIndex anew, which the tests use after changing
    // the index or the play counts by hand.
    static Task<> ChangeSong(int increment) { return ObjectLoop::Find<SelectionMenuUIManager>()->ChangeSongAsync(increment); }

    /// One more song at the pack's end.
    static Song AddSong(const std::string& name) {
        // This is a copy of the pointer, not a reference into the list, because push_back below
        // may move the list's elements.
        const auto last = Songs().CurrentList.back();
        // The load data is copied, so the new name and order stay out of the last song. What the
        // data holds by pointer is still shared between the two; Lock therefore puts a new rule in
        // place instead of writing into the old one.
        const auto data = std::make_shared<SongMenuLoadData>(*last->LoadData);
        data->UUID = data->SongName = name;
        data->IsUnlocked = true;
        data->OrderIndex = last->OrderIndex() + 1;
        Songs().CurrentList.push_back(std::make_shared<SongMenuInformation>(last->AddressableAddress, data));
        return Songs().CurrentList.back();
    }
    /// A song or a chart.
    static void Lock(const auto& item, const std::string& kind, const std::string& values) {
        // The values are pasted in as JSON text, so callers pass a whole object. With
        // {"memory-key": 30} the hint "{0} keys" comes out as "30 keys".
        const auto json =
            engine::ParseJson(R"({ "IdentityName": ")" + kind + R"(", "Values": )" + values + R"(, "LanguageDictionary": { "Dic": {
            "UnlockShortHint_English": "{0} keys", "ConfirmUnlockText_English": "Pay {0}?", "FailUnlockAttemptHint_English": "It takes {0}.",
            "CannotBeUnlockedHint_English": "Not yet." } } })",
                              "a rule");
        item->LoadData->UnlockMethodIdentifier =
            std::make_shared<LockConditionMethodIdentifier>(engine::FromJson<LockConditionMethodIdentifier>(json, "a rule"));
        item->LoadData->IsUnlocked = false;
        // A chart has a field IsUnlocked beside the one in its load data, and both must be
        // cleared. For a song IsUnlocked is a method, the assignment would not compile, and the
        // branch is dropped.
        if constexpr (requires { item->IsUnlocked = false; }) item->IsUnlocked = false;
    }
    static Ref<SceneObject> Row(int index) {
        // Children that are switched off themselves are left out, so the index counts rows in use.
        // An index outside the list, negative ones included, makes at() throw and the test fail.
        std::vector<Ref<SceneObject>> rows; // also while the list is folded
        for (const auto& row : Find("QuickSelectMenu/ContentTransform").Children())
            if (row->IsActiveSelf()) rows.emplace_back(row.get());
        return rows.at(std::size_t(index));
    }
    static std::string RowText(int index) { return Row(index)->Find<Label>(engine::Search::InactiveToo)->Text(); }
};

} // namespace

TEST_F(SelectionTest, LeadsFromASongToTheStageAndBack) {
    Open();
    EXPECT_EQ(TextOf("Song/SongNameText"), "Quiet Relay");
    EXPECT_EQ(TextOf("NextSong"), "II. Ember Lattice");
    EXPECT_FALSE(IsShown("PrevSong"));
    EXPECT_FALSE(CanBeUsed("SongSelectors/LeftSelector"));
    SwipeBy(0.4f); // there is nothing on the left
    EXPECT_EQ(Songs().CurrentIndex, 0);

    TapStill("SongSelectors/RightSelector");
    EXPECT_EQ(TextOf("Song/SongNameText"), "Ember Lattice");
    EXPECT_FALSE(CanBeUsed("SongSelectors/RightSelector"));
    const AudioManager& audio = *AudioManager::Instance;
    EXPECT_EQ(audio.GetChannelAudioClip(AudioChannel::Music), Songs().CurrentSelected()->SampleAudio());
    EXPECT_TRUE(audio.ChannelIsPlaying(AudioChannel::Music));
    EXPECT_EQ(audio.GetChannelVolume(AudioChannel::Music), AudioManager::GetChannelVolumeForSetting(AudioChannel::Music));

    EXPECT_TRUE(IsShown("NoScoreCaption"));
    // The score goes to chart 1, "medium", while "easy" has none. Turning from one to the other
    // must therefore swap the two captions.
    Songs().CurrentSelected()->CurrentList[1]->HighestScore = 1;
    TapStill("HexagonButton");
    EXPECT_EQ(TextOf("ChartDisplayer/Name"), "easy");
    SwipeBy(-0.4f); // turns the charts, not the songs
    EXPECT_EQ(Songs().CurrentIndex, 1);
    EXPECT_EQ(TextOf("ChartDisplayer/Name"), "medium");
    EXPECT_EQ(TextOf("QuickScoreDiplayer/ChartNameText"), "medium");
    EXPECT_TRUE(IsShown("BestScoreCaption"));
    EXPECT_FALSE(IsShown("NoScoreCaption"));
    Tap("NoteSpeedSelector/RightMostSelector");
    Tap("NoteSpeedSelector/RightSelector");
    Pass(100ms);
    EXPECT_EQ(TextOf("NoteSpeedSelector/Value"), "6.1");
    // The selector shows a percentage of three digits: 040 is the 0.4 that the channel holds.
    Tap("HitFXVolumeSelector/LeftMostSelector");
    Pass(100ms);
    EXPECT_EQ(TextOf("HitFXVolumeSelector/Value"), "040");
    EXPECT_FLOAT_EQ(audio.GetChannelVolume(AudioChannel::StageHitFX), 0.4f);

    Tap("PlaySongButton");
    PassUntil("the stage", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    const PreStageData& request = PreStageDataHolder::Current();
    const std::string folder = "SongPack/FirstSignal/EmberLattice/SongInfo/";
    // The medium chart was turned to above, so its name must come back in the path of the chart
    // file.
    EXPECT_EQ(request.ChartLoadPath, folder + "chart.medium.txt");
    EXPECT_EQ(request.AudioLoadPath, folder + "audio.ogg");
    EXPECT_EQ(request.CurrentChartMenu, Songs().CurrentSelected()->CurrentList[1]);
    EXPECT_EQ(request.ReturnToScene, SceneNames::SelectionMenu);
    EXPECT_EQ(request.NextScene, SceneNames::SelectionMenu);
    EXPECT_TRUE(request.GoToEndScreenWhenEnd && request.EnableReturn && !request.EnableSkip);
    // The speed set at the checkpoint must have reached the stored settings by the time the stage
    // opens, not just the label.
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<float>(PlayerSettingOption::NoteSpeed), 6.1f);

    const auto& packs = *SongPackResourceManager::Instance;
    const auto isLoaded = [](const auto& entry) { return entry->IsLoaded(); };
    // While the stage runs, the selected song stays loaded, but its neighbour and the packs are
    // released.
    EXPECT_TRUE(Songs().CurrentSelected()->IsLoaded());
    EXPECT_FALSE(Songs().PrevSelect()->IsLoaded()); // the stage has the memory
    EXPECT_TRUE(std::ranges::none_of(packs.CurrentList, isLoaded));
    LoadingScreen::LoadSceneWtihTransition(request.ReturnToScene, true, 0.75f, LoadingScreen::Mode::Center);
    PassUntil("the songs", [] { return engine::Scenes::CurrentName() == SceneNames::SelectionMenu; });
    EXPECT_TRUE(Songs().CurrentSelected()->IsLoaded()); // nobody waits for it
    EXPECT_FALSE(PreStageDataHolder::Current().BackgroundSprites) << "the stage's pictures are still held";
    Pass(1500ms);
    // The neighbour is checked after a pause, because it may still be loading when the scene
    // opens; the selected song had to be there at once.
    EXPECT_TRUE(Songs().PrevSelect()->IsLoaded());
    EXPECT_TRUE(std::ranges::none_of(packs.CurrentList, isLoaded));
    EXPECT_EQ(TextOf("Song/SongNameText"), "Ember Lattice");
}

TEST_F(SelectionTest, ALockedSongIsTheEndOfTheLineUntilItIsPaid) {
    std::string event;
    // The handler writes to a local variable of this test, so it has to be taken out again before
    // the test ends.
    PlayerProgressAnalyticsTracker::Service = [&](std::string_view name, const engine::Json&) {
        event = name;
        return AnalyticsResult::Ok;
    };
    Open();
    const Song locked = Songs().CurrentList[1];
    Lock(locked, "memory-key", R"({"memory-key": 30})");
    AddSong("Third");
    AddSong("Fourth");
    // One key less than the price, so that the first attempt at the lock must fail.
    PlayerData::SetMemoryKey(29);
    TapStill("SongSelectors/RightSelector");
    EXPECT_EQ(TextOf("SongKeyLock/UnlockHintText"), "30 keys");
    EXPECT_EQ(RowText(0), "Quiet Relay");
    EXPECT_EQ(RowText(1), "???");

    TapStill("SongSelectors/RightSelector"); // not beyond it
    TapStill("NoticeMenu/OkButton");
    EXPECT_EQ(Songs().CurrentSelected(), locked);
    TapStill("QuickSelectMenu/ShowMenuButton");
    // The third row leads past the locked song. Its button is clicked directly, so nothing that
    // covers it can be the reason why the selection stays.
    Row(2)->Get<engine::Button>()->Click();
    Pass(1s);
    EXPECT_EQ(Songs().CurrentSelected(), locked);
    TapStill("QuickSelectMenu/ShowMenuButton");
    Find("ChartQuickSelectionManager").Find<engine::Button>()->Click(); // its charts are no way round
    Pass(1s);
    EXPECT_FALSE(IsShown("FinalCheckPoint"));

    // With 29 keys the lock answers with the rule's own refusal, in which {0} has become 30.
    TapStill("SongKeyLock/UnlockButton");
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "It takes 30.");
    TapStill("NoticeMenu/OkButton");
    PlayerData::SetMemoryKey(35);
    TapStill("SongKeyLock/UnlockButton");
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(700ms);
    // The lock still shows at this moment, so the swipe falls into the middle of the unlocking. It
    // must neither turn to another song nor break the unlocking off.
    EXPECT_TRUE(IsShown("SongKeyLock"));
    SwipeBy(0.4f); // the unlocking goes on to its end
    EXPECT_EQ(Songs().CurrentSelected(), locked);
    Pass(1s);
    EXPECT_FALSE(IsShown("SongKeyLock"));
    // 35 keys less the price of 30.
    EXPECT_EQ(PlayerData::MemoryKey(), 5);
    EXPECT_EQ(event, "PlayerUnlockSong");
    EXPECT_TRUE(locked->SaveData.IsUnlocked());
    // The same row that led nowhere before now has its name, and the selector goes on to that
    // song.
    EXPECT_EQ(RowText(2), "Third");
    TapStill("SongSelectors/RightSelector");
    EXPECT_EQ(TextOf("Song/SongNameText"), "Third");
    // The service is static and would keep the handler, with its reference to the local event,
    // beyond this test.
    PlayerProgressAnalyticsTracker::Service = nullptr;
}

TEST_F(SelectionTest, EachKindOfLockHasItsOverlayWhichGoesFromSongToSong) {
    Open();
    // The list now holds an open song at 0, a date at 1, a story still to be told at 2, a story
    // rule without keys at 3 and an unknown kind at 4.
    Lock(Songs().CurrentList[1], "date-time", R"({"year": 2024, "month": 5, "day": 17})");
    Lock(AddSong("Third"), "player-story-progress", R"({"keys": "[\"somebody came home\"]"})");
    Lock(AddSong("Fourth"), "player-story-progress", R"({"keys": "[]"})");
    Lock(AddSong("Fifth"), "magic", "{}");
    // Setting the index goes straight to a song, past the locks that would end the line for a
    // player. ChangeSong(0) then shows what lies there.
    const auto goTo = [this](int index) {
        Songs().CurrentIndex = index;
        engine::Start(ChangeSong(0));
        Pass(1s);
    };
    goTo(2);
    EXPECT_TRUE(IsShown("SongStoryLock"));
    // Both songs use the same overlay, which has to be there again after the turn and work for the
    // new song's rule.
    goTo(3);
    EXPECT_TRUE(IsShown("SongStoryLock"));
    TapStill("SongStoryLock/UnlockButton"); // its own flags count, and it has none
    EXPECT_TRUE(Songs().CurrentSelected()->IsUnlocked());
    Pass(1s);

    goTo(1);
    // Going from a story lock to a date lock must put the first overlay away.
    EXPECT_FALSE(IsShown("SongStoryLock"));
    // The rule names 17 May 2024, the date on which the tests' clock stands, so the lock can be
    // opened today.
    Tap("SongDateLock/UnlockButton");
    Pass(2s);
    // Two taps in the middle of the screen take the unlocking to its end; without them the song
    // would stay locked.
    for (int taps = 0; taps < 2; ++taps) {
        TapAt({960, 540});
        Pass(1s);
    }
    Pass(1500ms);
    EXPECT_TRUE(Songs().CurrentSelected()->IsUnlocked());

    // An unknown kind of lock is reported as an error, but the selectors must go on working: from
    // index 4 the left one leads to 3.
    ExpectError("Not a valid UnlockMethodIdentifier: magic");
    goTo(4);
    TapStill("SongSelectors/LeftSelector"); // the player isn't caught there
    EXPECT_EQ(Songs().CurrentIndex, 3);
}

TEST_F(SelectionTest, ALockedChartIsUnlockedAtTheFinalCheckpoint) {
    Open();
    TapStill("SongSelectors/RightSelector");
    // The last chart of this song comes locked with the game's own data; no rule is hung on it
    // here.
    const auto hard = Songs().CurrentSelected()->CurrentList.back();
    const auto buttons = Find("ChartQuickSelectionManager").FindAll<engine::Button>();
    ASSERT_EQ(buttons.size(), 3u);
    EXPECT_TRUE(buttons.back()->Object().FindByPath("Lock")->IsActive());
    buttons.back()->Click();
    Pass(500ms);
    EXPECT_EQ(TextOf("QuickScoreDiplayer/ChartNameText"), "????");
    buttons.back()->Click(); // the selected one opens the checkpoint
    Pass(1s);
    EXPECT_TRUE(IsShown("FinalCheckPoint"));
    EXPECT_EQ(TextOf("ChartKeyLock/UnlockHintText"), "360 memory keys");
    // Clicked directly rather than tapped, so that the refusal has to come from the code behind
    // the button and not from an overlay in front of it.
    Find("PlaySongButton").Get<engine::Button>()->Click();
    Pass(500ms);
    EXPECT_EQ(engine::Scenes::CurrentName(), SceneNames::SelectionMenu);

    // Exactly the price: it must be enough, and it leaves 0 keys.
    PlayerData::SetMemoryKey(360);
    TapStill("ChartKeyLock/UnlockButton");
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(2s);
    // The unlocking has to reach the chart in memory and its save alike, and the lock on its
    // button in the list must go as well.
    EXPECT_TRUE(hard->IsUnlocked);
    EXPECT_TRUE(ChartMenuDataLoader::GetSaveData(hard->LoadData->SaveKey())->IsUnlocked);
    EXPECT_EQ(PlayerData::MemoryKey(), 0);
    EXPECT_FALSE(IsShown("ChartKeyLock"));
    EXPECT_FALSE(buttons.back()->Object().FindByPath("Lock")->IsActive());
    TapStill("FinalCheckPoint/UpperExit"); // beside the panel
    EXPECT_FALSE(IsShown("FinalCheckPoint"));
    EXPECT_EQ(TextOf("QuickScoreDiplayer/ChartNameText"), hard->GetDisplayName());
    // With the checkpoint closed, the songs can be turned again.
    EXPECT_TRUE(CanBeUsed("SongSelectors/LeftSelector"));
}

TEST_F(SelectionTest, TheChartIsUnlockedForWhichTheButtonWasPressed) {
    Open();
    const auto song = Songs().CurrentSelected();
    const auto today = song->CurrentList.at(0), later = song->CurrentList.at(1);
    // The first date has come on the tests' clock, the second lies years ahead. Unlocking the
    // wrong chart would therefore show in either of them.
    Lock(today, "date-time", R"({"year": 2024, "month": 5, "day": 17})");
    Lock(later, "date-time", R"({"year": 2030, "month": 1, "day": 1})");
    TapStill("HexagonButton");
    Tap("ChartDateLock/UnlockButton");
    Pass(200ms);
    // Another chart becomes the selected one while the unlocking runs. The unlocking must keep to
    // the chart whose button was pressed and not look up the selection at its end.
    SwipeBy(-0.4f); // while the terminal opens
    Pass(1s);
    for (int taps = 0; taps < 2; ++taps) {
        TapAt({960, 540});
        Pass(1s);
    }
    Pass(1500ms);
    EXPECT_TRUE(today->IsUnlocked);
    EXPECT_TRUE(ChartMenuDataLoader::GetSaveData(today->LoadData->SaveKey())->IsUnlocked);
    EXPECT_FALSE(later->IsUnlocked);
    // The save is checked as well, since a mix-up could write the right chart in memory and the
    // wrong one to disk.
    EXPECT_FALSE(ChartMenuDataLoader::GetSaveData(later->LoadData->SaveKey())->IsUnlocked);
    SwipeBy(-0.4f); // the screen takes input again
    EXPECT_EQ(song->CurrentSelected(), later);
    EXPECT_TRUE(IsShown("ChartDateLock"));
}

TEST_F(SelectionTest, ASongOpensWithoutItsMissingStory) {
    Open();
    // The variable and the song share one trigger, so the name set on the next line is the song's
    // too.
    const auto trigger = Songs().CurrentSelected()->LoadData->OnClickOnMenuStoryBoardTrigger =
        std::make_shared<UIStoryBoardConditionTrigger>();
    trigger->StoryBoardName = "Lost";
    ExpectError("the story of Quiet Relay");
    TapStill("HexagonButton");
    // The missing story costs the player one notice, and after it the checkpoint opens as it would
    // have without a story.
    TapStill("NoticeMenu/OkButton");
    EXPECT_TRUE(IsShown("FinalCheckPoint"));
}

TEST_F(SelectionTest, OpensOnTheChartThatThePlayerPrefers) {
    // Each row names the chart that gets six plays and the index that the song must then open on.
    // The empty name records no plays and stands for a new player, who gets index 0; "quor" leads
    // to the same index as "hard".
    struct {
        const char* Preferred;
        int Index;
    } constexpr cases[] = {{"", 0}, {"easy", 0}, {"medium", 1}, {"hard", 2}, {"quor", 2}};
    Open();
    for (const auto& [preferred, index] : cases) {
        SCOPED_TRACE(preferred);
        // The counts are not reset between the rows. When "medium" has its six plays, "easy" has
        // six as well, and the expected index still moves on to 1.
        for (int plays = 0; *preferred && plays < 6; ++plays) PlayerData::AddOneToChartNamePlayTime(preferred);
        engine::Start(ChangeSong(0));
        Pass(1s);
        EXPECT_EQ(Songs().CurrentSelected()->CurrentIndex, index);
    }
}

TEST_F(SelectionTest, TheTutorialLeavesOnlyTheFirstSong) {
    // Takes back what SetUp has set. The scene is then loaded without Open, whose pause would
    // leave no time to swipe during the opening.
    PlayerData::SetUserFinishedTutorial(false);
    Load(SceneNames::SelectionMenu);
    for (int swipes = 0; swipes < 6; ++swipes) { // while it opens
        Swipe({1200, 540}, {700, 540});
        Pass(50ms);
    }
    EXPECT_EQ(Songs().CurrentIndex, 0);
    Pass(1s);
    const auto tapAnywhere = [this] {
        TapAt({960, 300});
        Pass(1s);
    };
    // The first text of the tutorial is still up, and the button must do nothing until the taps
    // below have carried it on.
    Find("SelectSongButton").Get<engine::Button>()->Click();
    Pass(1s);
    EXPECT_FALSE(IsShown("FinalCheckPoint"));
    tapAnywhere();
    tapAnywhere();
    Pass(500ms);
    // The pack has a second song, but the way to it stays closed after the tutorial's texts. The
    // quick list answers with a notice instead of opening.
    EXPECT_FALSE(CanBeUsed("SongSelectors/RightSelector"));
    TapStill("QuickSelectMenu/ShowMenuButton");
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "Please finish the tutorial first.");
    TapStill("NoticeMenu/OkButton");
    // This is the one way on that the tutorial leaves, and taking it ends the tutorial on this
    // screen.
    TapStill("HexagonButton");
    EXPECT_TRUE(IsShown("FinalCheckPoint"));
    Pass(500ms);
    EXPECT_FALSE(IsShown("Tutorial"));
}

// The intensity grows by 0.1 for each place in the list, from 0 at the first. It stops at 0.5,
// which is why index 9 gives 0.5 and not 0.9.
TEST(FinalCheckPoint, ShadowsGlitchMoreFurtherDownTheList) {
    constexpr float expected[] = {0, 0.1f, 0.2f, 0.3f};
    for (int i = 0; i < 4; ++i) EXPECT_FLOAT_EQ(FinalCheckPointSquareShadowGllitchAnimation::GetGlitchIntensity(i), expected[i]);
    EXPECT_FLOAT_EQ(FinalCheckPointSquareShadowGllitchAnimation::GetGlitchIntensity(9), 0.5f);
}
