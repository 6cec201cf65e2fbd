/*
 * Plays the game's stories in the real scenes: the ending, those of the packs and those that open
 * when a song is chosen. Stories run as tasks while the test lets frames pass and taps, and the
 * words in the text box tell how far they have come. A story that is read, skipped or without
 * texts leaves a key in the player's status pool, and these keys decide what is due next and which
 * songs are unlocked. Tests therefore prepare the pool first and look into it at the end.
 */
#include "tests/FullDisk.h"
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/SongPackInformation.h"
#include "core/player/PlayerData.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "engine/scene/Template.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Label.h"
#include "foundation/ArchiveWriter.h"
#include "menus/selection/SelectionMenuUIManager.h"
#include "stage/PreStageData.h"
#include "story/MainStoryStoryBoardAccessor.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/NoticeMenu.h"

using namespace QuorBrindlex;

namespace {

// Begins at the title with a slow frame rate; tests that work in the menus raise it to 60 before
// they load a scene.
class StoryTest : public GameTest {
protected:
    StoryTest() {
        LoadTitle();
        FramesPerSecond = 12; // stories are long
        Pass(2s);
    }
    // Looks for a label in the named object, hidden ones included, and gives an empty text if
    // there is no such object. An empty "MainText" therefore serves the tests as the sign that
    // nothing is being told.
    static std::string TextOf(const std::string& name) {
        const auto found = engine::ObjectLoop::FindByPath(name);
        return found ? found->Find<engine::Label>(engine::Search::InactiveToo)->PlainText() : "";
    }
    /// Above all that the title shows.
    static Ref<UIStoryBoardUIPlayer> MakePlayer() {
        const auto layer = SceneObject::Create("Stories");
        layer->Add<engine::Canvas>()->SetLayer(500);
        return layer->Add<UIStoryBoardUIPlayer>();
    }
    void ReadAllStories(const std::string& pack);
    void OpenSongsOf(int pack);
    /// Taps until the text box shows these words.
    void ReadUntil(const std::string& words) {
        // Compares the beginning alone, so the line may still be appearing when the loop ends; the
        // two seconds after it let words and picture settle. The limit of 200 taps turns a line
        // that never comes into a failure that names the last one read.
        for (int taps = 0; !TextOf("MainText").starts_with(words); ++taps) {
            ASSERT_LT(taps, 200) << "still reads: " << TextOf("MainText");
            TapAt({960, 300});
            Pass(200ms);
        }
        Pass(2s);
    }
};

TEST_F(StoryTest, TheEndingIsToldAndLeadsToTheCreditsSong) {
    // Started and not waited for: the story goes on while the test passes time and taps.
    engine::Start(MainStoryStoryBoardAccessor::LoadVersion1_0EndingAsync(true, SceneNames::StartMenu));
    PassUntil("the first line", [] { return TextOf("MainText").starts_with("The last song"); });
    Pass(3s);
    Screenshot("story-first-line");
    ReadUntil("You played them all.");
    EXPECT_EQ(TextOf("NameText"), "???");
    Screenshot("story-far-shot");
    ReadUntil("I am Tolu.");
    EXPECT_EQ(TextOf("NameText"), "Tolu");
    Screenshot("story-tolu");

    Tap("ViewHistoryButton");
    Pass(1s);
    Screenshot("story-history");
    Tap("HistoryDisplay/ExitButton");
    Pass(1s);
    Tap("HideUIButton");
    Pass(1s);
    Screenshot("story-picture-alone");
    // The line is kept from before the interface comes back, to prove that the taps below don't
    // move the story.
    const std::string line = TextOf("MainText");
    // The first tap brings the interface back. The second follows after 50 ms and mustn't count as
    // a wish to read on.
    for (int taps = 0; taps < 2; ++taps) TapAt({960, 300}), Pass(50ms); // anywhere in the picture
    Pass(1s);
    EXPECT_FALSE(IsShown("ShowUIButton"));
    EXPECT_EQ(TextOf("MainText"), line); // nothing was told unseen
    ReadUntil("Put your hands");
    TapAt({960, 300});
    TapAt({960, 300});
    PassUntil("the song", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    EXPECT_EQ(PreStageDataHolder::Current().ChartLoadPath, "SpecialSong/Version-1.0-Credits/chart.hard.txt");
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("main-story-v1.0-ending-finished"));
}

TEST_F(StoryTest, TheEndingIsDueOnceAndASkippedStoryCountsAsSeen) {
    const auto player = MakePlayer();
    // Asks anew with each call, since the answer depends on what the status pool holds at that
    // time.
    const auto due = [&] { return MainStoryStoryBoardAccessor::PlayAppropriateMainStoryAsync(player); };
    auto early = due();
    // With nothing due the task ends at once, without a frame passing, and says so with false.
    ASSERT_TRUE(early.IsDone());
    EXPECT_FALSE(early.Take());

    PlayerData::AddToPlayerStatusStringPool("verod-izadizov-melt-in-night-after-play-finished");
    // The coroutine takes the task by value, and its closure too through the explicit object
    // parameter, so both live in its frame until the story is over. It also drops the answer, as a
    // started task has none to give.
    engine::Start([](this auto, auto task) -> Task<> { co_await std::move(task); }(due()));
    Pass(2s);
    for (int i = 0; i < 10; ++i) TapAt({960, 300}), Pass(700ms);
    // The errors open one after another by growing in height, so the sixth has to be nearly at
    // full height before the picture is taken.
    PassUntil("the errors", [] { return engine::ObjectLoop::FindByPath("Error6")->Scale().y > 0.9f; });
    Screenshot("story-ending-entry");
    PassUntil("the ending", [] { return TextOf("MainText").starts_with("The last song"); });

    Tap("SkipButton");
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the song", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    // Skipping has left the same mark as reading to the end, so the ending isn't due a second
    // time.
    EXPECT_FALSE(MainStoryStoryBoardAccessor::ShouldPlayMainStoryEnding1());
}

// Whatever a song or pack tells can be read to its end, which is then remembered.
void StoryTest::ReadAllStories(const std::string& pack) {
    const auto player = MakePlayer();
    int stories = 0;
    const auto downloads = engine::Folders::Program() / "content/downloads";
    for (const auto& entry : std::filesystem::recursive_directory_iterator(downloads / "SongPack" / pack)) {
        // The player wants folder and file apart.
        // "SongPack/VuvideruZur/SongPackInfo/MenuInfo/UIStoryBoard/HiddenBackground.json", for
        // example, is split before its last part. Files of other kinds, and JSON files in other
        // folders, are passed over.
        const std::filesystem::path address = entry.path().lexically_relative(downloads), folder = address.parent_path();
        if (folder.filename() != "UIStoryBoard" || address.extension() != ".json") continue;
        SCOPED_TRACE(address);
        // The pool's size is taken before the story starts, because the end of a story has to add
        // exactly one key to it.
        const std::size_t seen = PlayerData::GetPlayerStatusPool().size();
        UIStoryBoardPlaybackContainer story;
        story.LoadPath = address.filename();
        auto told = player->PlayStoryBoardAsync(folder.string(), story);
        PassUntil("the story's first words", [] { return !TextOf("MainText").empty(); });
        for (int taps = 0; !told.IsDone(); ++taps) {
            ASSERT_LT(taps, 400) << "still reads: " << TextOf("MainText");
            // The picture is named after the folder two levels above the story's own:
            // "SongPackInfo" and "HiddenBackground" give "story-SongPackInfo-HiddenBackground".
            if (taps == 2)
                Screenshot(fmt::format("story-{}-{}", folder.parent_path().parent_path().filename().string(), address.stem().string()));
            TapAt({960, 300});
            Pass(300ms);
        }
        told.Take();
        EXPECT_EQ(PlayerData::GetPlayerStatusPool().size(), seen + 1);
        ++stories;
    }
    // Without this a wrong path or a changed folder name would find no story, and the test would
    // pass without having read any.
    EXPECT_GE(stories, 5);
}
TEST_F(StoryTest, TheSummerOfTheMastIsToldToItsEnd) { ReadAllStories("VerodIzadizov"); }
TEST_F(StoryTest, TheJourneyIsToldToItsEnd) { ReadAllStories("VuvideruZur"); }

TEST_F(StoryTest, TwoTerminalsTalkWhenEmberLatticeIsChosenForTheFirstTime) {
    FramesPerSecond = 60;
    PlayerData::SetUserFinishedTutorial(true);
    Load(SceneNames::SelectionMenu);
    Pass(1500ms);
    // Moves to the song on the right, whose first choice starts the conversation.
    TapStill("SongSelectors/RightSelector");
    Tap("HexagonButton");
    // Eight lines take eight taps. The charts are looked for before each tap, so they may not open
    // until the last line has been answered.
    for (int line = 0; line < 8; ++line) {
        EXPECT_FALSE(IsShown("FinalCheckPoint"));
        Pass(1500ms);
        if (line == 5) Screenshot("story-sound-of-silence");
        TapAt({960, 540});
    }
    Pass(2s);
    EXPECT_TRUE(IsShown("FinalCheckPoint"));
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("first-signal-ember-lattice-first-click-finished"));
}

// The order matters: the collections come first, then the pack is chosen and the songs loaded so
// far are released, and last the selection opens with the songs of the new pack. A test may call
// it again for another pack.
void StoryTest::OpenSongsOf(int pack) {
    FramesPerSecond = 60;
    PlayerData::SetUserFinishedTutorial(true);
    Load(SceneNames::CollectionMenu);
    Pass(2s);
    SongPackResourceManager::Instance->CurrentIndex = pack;
    SongMenuResourceManager::Instance->Release();
    Load(SceneNames::SelectionMenu);
    Pass(1500ms);
}

TEST_F(StoryTest, WhoLeftBeforeASongsStoryHearsItWhenTheSongIsChosen) {
    OpenSongsOf(1);
    const auto song = SongMenuResourceManager::Instance->CurrentSelected();
    ASSERT_EQ(song->Name(), "Time Out");
    // The story of the first choice counts as seen, so the one due after playing is what the tap
    // has to bring.
    PlayerData::AddToPlayerStatusStringPool("verod-izadizov-time-out-first-click-finished");
    // One play without the key of the story that follows it is the state of a player who never saw
    // that story.
    song->CurrentList.back()->PlayTime = 1; // passed, and the game was closed on the result
    TapStill("HexagonButton");
    PassUntil("the story", [] { return TextOf("MainText").starts_with("The ball comes down."); });
    EXPECT_FALSE(IsShown("FinalCheckPoint"));

    Tap("SkipButton");
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    // The tap that was meant for the charts isn't lost: they open once the story is out of the
    // way.
    PassUntil("the charts", [] { return IsShown("FinalCheckPoint"); });
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("verod-izadizov-time-out-after-play-finished"));
}

// Goes through the same way twice with a locked chart: first the story is skipped, then it comes
// to its end by itself under an open question and a notice. Both times the charts have to follow
// and the menu has to be usable afterwards.
TEST_F(StoryTest, ASongsStoryEndsWhateverLiesOverTheMenu) {
    OpenSongsOf(1);
    const auto menu = engine::ObjectLoop::Find<SelectionMenuUIManager>();
    const auto chooseLockedChart = [&](const std::string& name) {
        auto& songs = *SongMenuResourceManager::Instance;
        // The name has to be in the open pack, as the position in the list becomes the index of
        // the song.
        const auto song = std::ranges::find(songs.CurrentList, name, &SongMenuInformation::Name);
        engine::Start(menu->ChangeSongByIndexAsync(int(song - songs.CurrentList.begin())));
        Pass(1s);
        // Charts are counted from 0, so this is the third one, and the check below makes sure that
        // it is locked.
        engine::Start(menu->ChangeSelectedChartMenuAsync(2, true));
        Pass(1s);
        ASSERT_FALSE(songs.CurrentSelected()->CurrentSelected()->IsUnlocked);
        TapStill("HideForViewButton"); // which leaves a locked chart in sight
        Tap("HexagonButton");
        PassUntil("the story", [] { return !TextOf("MainText").empty(); });
    };
    // Undoes what choosing the chart has done, in reverse: it closes the charts and shows the
    // hidden interface again. Anything left over the menu would keep the hexagon from being used.
    const auto leaveCharts = [&] {
        PassUntil("the charts", [] { return IsShown("FinalCheckPoint"); });
        Pass(1s);
        TapStill("FinalCheckPoint/UpperExit");
        TapStill("ShowForViewButton");
        EXPECT_FALSE(CommonMenu::IsShowing());
        EXPECT_TRUE(CanBeUsed("HexagonButton"));
    };
    chooseLockedChart("Fortune Days");
    TapStill("SkipButton");
    TapStill("DoubleChoiceMenu/ConfirmButton");
    leaveCharts();

    chooseLockedChart("Orion");
    // Stops at the moment when the box is empty: the last line is gone, but the story is still
    // running and can be asked to skip.
    for (int taps = 0; !TextOf("MainText").empty(); ++taps) {
        ASSERT_LT(taps, 200);
        TapAt({960, 300});
        Pass(100ms);
    }
    Tap("SkipButton"); // a moment before the end
    engine::Start(NoticeMenu::DisplayAsync("The save didn't reach the cloud."));
    // Time enough for the story to end beneath the question. The charts have to wait all the same,
    // until the question is answered.
    Pass(8s);
    EXPECT_FALSE(IsShown("FinalCheckPoint")) << "the question outlives the story";
    TapStill("DoubleChoiceMenu/DenyButton");
    PassUntil("the charts", [] { return IsShown("FinalCheckPoint"); });
    // The notice is closed last, so the charts have opened while it was still there.
    TapStill("NoticeMenu/OkButton");
    leaveCharts();
}

TEST_F(StoryTest, AStoryWithoutItsTextsIsOverLikeAnyOther) {
    // Decodes a template from a text in memory, so that a story can be tested for which there is
    // no file.
    struct StoryText : engine::Template {
        explicit StoryText(std::string text) { Decode(std::move(text)); }
    };
    // Promises three lines but brings no texts for them. The record key is there, so the end can
    // be remembered even though nothing could be told.
    const std::string text = R"({ "use": "story/Story", "UIStoryBoardSongStory": { "_RecordKey": "without texts", "_LineCount": 3 } })";
    ExpectError("has no table of texts");
    auto told = MakePlayer()->PlayStoryBoardAsync(std::make_shared<StoryText>(text));
    PassUntil("its end", [&] { return told.IsDone(); });
    told.Take();
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("without texts"));
}

TEST_F(StoryTest, ALetterForWhichThereIsNoRoomIsLeftWhenItsStoryIsSeenAgain) {
    const auto player = MakePlayer();
    UIStoryBoardPlaybackContainer story;
    story.LoadPath = "HiddenBackground.json";
    // Returns the task while it is still running, because what happens after the skip differs: the
    // first time a notice holds it up, the second time it ends by itself.
    const auto skip = [&] {
        auto told = player->PlayStoryBoardAsync("SongPack/VuvideruZur/SongPackInfo/MenuInfo/UIStoryBoard", story);
        PassUntil("the story's first words", [] { return !TextOf("MainText").empty(); });
        Tap("ToolBar/SkipButton");
        Tap("DoubleChoiceMenu/ConfirmButton");
        return told;
    };
    const auto letter = ArchiveWriter::ArchivePath() / "To whoever keeps the other end.txt";
    AllowErrors("can't be written");
    // Optional, so that the space can come back in the middle of the test and not just at its end.
    std::optional<FullDisk> disk(std::in_place);
    auto told = skip();
    PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
    // There is room again before the notice is answered, yet this telling doesn't try a second
    // time. The letter is written when the story is seen again.
    disk.reset();
    Pass(1s);
    Screenshot("story-letter-without-room");
    Tap("NoticeMenu/OkButton");
    // The wait takes over the task itself, hence the move; the call further down hands over a
    // temporary and needs none.
    PassUntil("its end", std::move(told));
    EXPECT_FALSE(std::filesystem::exists(letter));

    PassUntil("its end", skip());
    EXPECT_TRUE(std::filesystem::exists(letter));
}

TEST_F(StoryTest, TheLastSongOfEachCollectionWaitsForTheStoriesOfTheOthers) {
    for (const int pack : {1, 2}) {
        OpenSongsOf(pack);
        auto& songs = *SongMenuResourceManager::Instance;
        SCOPED_TRACE(songs.CurrentList.back()->Name());
        engine::Start(engine::ObjectLoop::Find<SelectionMenuUIManager>()->ChangeSongAsync(int(songs.CurrentList.size()) - 1));
        Pass(2s);
        TapStill("SongStoryLock/UnlockButton");
        // One key for each of the other songs in the pack, which is why their number is one less
        // than that of the songs.
        std::vector<std::string> flags = songs.CurrentSelected()->LoadData->UnlockMethodIdentifier->GetStoryKeys();
        EXPECT_EQ(flags.size(), songs.CurrentList.size() - 1);
        // Leaves out the last song, the locked one itself. Adding to the index, not subtracting
        // from the unsigned size, keeps the condition right for an empty list too.
        for (std::size_t i = 0; i + 1 < songs.CurrentList.size(); ++i)
            EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains(songs.CurrentList[i]->Name())) << TextOf("NoticeMenu/InfoText");
        Screenshot(fmt::format("story-last-song-{}", pack));
        TapStill("NoticeMenu/OkButton");

        // Asks whether the story after the chosen chart would be told now.
        const auto finale = [&] {
            return songs.CurrentSelected()->CurrentSelected()->LoadData->OnFinishPlayStoryBoardTrigger->ShouldBePlayed();
        };
        for (const std::string& flag : flags) {
            // Checked before each key is added, so a pack of five songs is asked four times, the
            // last time with a single key lacking.
            EXPECT_FALSE(finale()); // not even for players who had the song before it waited
            PlayerData::AddToPlayerStatusStringPool(flag);
        }
        EXPECT_TRUE(finale());
        // The same button that named the missing songs now unlocks the song, since all the keys
        // are there.
        TapStill("SongStoryLock/UnlockButton");
        Pass(2s);
        EXPECT_TRUE(songs.CurrentSelected()->IsUnlocked());
    }
}

} // namespace
