/*
 * Plays through the screen of song packs and what hangs on it: locks, hidden backgrounds,
 * memories, achievements, the playlist, stories, the tutorial and the download of missing songs.
 * SetUp loads the packs and pads the list to four before a scene opens, so the screen finds them
 * as if they came with the game. Tests change a pack's load data, save values or the player's
 * state, then Open the scene and act on it. Some go on to the song selection to see what carries
 * over. Where the internet state is changed, the test puts it back at its end.
 */
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/player/PlayerData.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Internet.h"
#include "engine/platform/Window.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Button.h"
#include "menus/packs/IngameMusicSelectionMenu.h"
#include "menus/packs/SongPackInfoSubMenus.h"
#include "menus/packs/SongPackInformationMenu.h"
#include "menus/packs/SongPackRemoteAssetsDownloader.h"
#include "menus/packs/SongPackUIMenu.h"
#include "ui/NoticeMenu.h"

using namespace QuorBrindlex;
using engine::Label, engine::ObjectLoop;

namespace {

/// The screen of song packs, with four packs: those that the game doesn't have are made from the first one.
class SongPackMenuTest : public GameTest {
protected:
    using Pack = std::shared_ptr<SongPackInformation>;

    void SetUp() override {
        FramesPerSecond = 10; // nothing happens there that matters here
        LoadTitle();
        FramesPerSecond = 60;
        PlayerData::SetUserFinishedTutorial(true);
        engine::Start(Packs().LoadAsync());
        // The loading must be over before the list is cut to one pack and filled up, as it would
        // otherwise still be writing to the list.
        PassUntil("the packs", [] { return Packs().IsLoaded(); });
        Packs().CurrentList.resize(1);
        for (const char* name : {"Second", "Third", "Fourth"}) AddPack(name);
    }
    // The two seconds let the opening run out. Tests that want to act during it use Load directly.
    void Open() {
        Load(SceneNames::CollectionMenu);
        Pass(2s);
    }

    static MultiLanguageDictionary TextsOf(const std::string& json) {
        return engine::FromJson<MultiLanguageDictionary>(engine::ParseJson(json, "texts"), "texts");
    }
    static void AddPack(const std::string& name) {
        // The reference points into the list and is good until push_back, which may move the
        // elements. The new pack is built completely before that.
        const Pack& first = Packs().CurrentList.front();
        // A copy, so that names and locks can differ from pack to pack. Pictures, sample and songs
        // remain those of the first pack.
        const auto data = std::make_shared<SongPackLoadData>(*first->LoadData);
        data->UUID = name;
        data->LanguageDictionary =
            TextsOf(R"({ "Dic": { "Name_English": ")" + name + R"(", "SubTitle_English": "-", "Type_English": "-" } })");
        // The size before the pack is added: 1 for "Second", 2 for "Third" and 3 for "Fourth".
        data->OrderIndex = int(Packs().CurrentList.size());
        Packs().CurrentList.push_back(
            std::make_shared<SongPackInformation>(first->AddressableAddress, data, first->SongMenuAddressableAddresses));
    }
    // Gives the pack a new rule and closes it in its load data. No other pack is touched, since
    // AddPack gave each added one load data of its own.
    static void Lock(const Pack& pack, const std::string& kind, const std::string& values) {
        const auto json =
            engine::ParseJson(R"({ "IdentityName": ")" + kind + R"(", "Values": )" + values + R"(, "LanguageDictionary": { "Dic": {
            "UnlockShortHint_English": "Closed.", "FailUnlockAttemptHint_English": "Not so.", "CannotBeUnlockedHint_English": "Not yet." } } })",
                              "a rule");
        pack->LoadData->UnlockMethodIdentifier =
            std::make_shared<LockConditionMethodIdentifier>(engine::FromJson<LockConditionMethodIdentifier>(json, "a rule"));
        pack->LoadData->IsUnlocked = false;
    }

    /// Songs that lie on a server.
    struct Missing : ASongPackRemoteAssetsDownloader {
        // Mutable because the download method is const, yet has to count its calls.
        mutable int Downloads = 0;
        // IsUpdate decides whether the songs can be played without the download; as it is false
        // here, they can't. BreaksOff makes the download fail.
        bool IsUpdate = false, BreaksOff = false;
        static Task<std::int64_t> Give(std::int64_t bytes) { co_return bytes; }
        static Task<bool> Say(bool yes) { co_return yes; }
        // The player is told first, and the error is thrown after the notice has been closed.
        // Whoever catches it should not tell them again.
        static Task<> BreakOff() {
            co_await NoticeMenu::DisplayAsync("out of reach");
            throw engine::NetworkError("the server is silent");
        }
        // Three million bytes until the first download has been counted and none afterwards, so
        // the pack then counts as complete.
        Task<std::int64_t> GetDownloadSizeAsync() const override { return Give(Downloads ? 0 : 3000000); }
        Task<bool> CanBePlayedWithoutAsync() const override { return Say(IsUpdate); }
        // A download that succeeds is counted at the call and gives back an empty task, so no time
        // passes in it.
        Task<> DownloadAssetsWithProgressBarAsync() const override { return BreaksOff ? BreakOff() : (++Downloads, Task<>()); }
    };

    static SongPackResourceManager& Packs() { return *SongPackResourceManager::Instance; }
    static std::string TextIn(const SceneObject& row, const char* name) { return row.FindByPath(name)->Get<Label>()->PlainText(); }
};

} // namespace

TEST_F(SongPackMenuTest, BrowsesThePacksAndLeadsToTheirSongsAndBack) {
    // Back to the default of the type, which stands for a pack that names no colour of its own.
    Packs().CurrentList[2]->LoadData->TextColor = SongPackLoadData().TextColor;
    Open();
    EXPECT_EQ(TextOf("TextLayoutGroup/Title"), "First Signal");
    EXPECT_EQ(TextOf("NextTitle"), "Second >>");
    EXPECT_FALSE(IsShown("PreviousTitle"));
    EXPECT_FALSE(CanBeUsed("SongPackMenu/LeftSelector"));
    SwipeBy(0.4f); // there is nothing on the left
    EXPECT_EQ(Packs().CurrentIndex, 0);
    SwipeBy(-0.4f);
    // One step by swipe and one by button lead from the first pack to the third.
    TapStill("SongPackMenu/RightSelector");
    EXPECT_EQ(TextOf("TextLayoutGroup/Title"), "Third");
    EXPECT_EQ(TextOf("PreviousTitle"), "<< Second");
    EXPECT_EQ(Find("TextLayoutGroup/Title").Get<Label>()->Color.R, 0); // the pack names no colour: black
    // Black text needs a bright ground, so the ground has to change along with the pack that names
    // no colour.
    EXPECT_GT(Find("TitleGround").Get<engine::Image>()->Color.R, 0.9f);
    const AudioManager& audio = *AudioManager::Instance;
    EXPECT_EQ(audio.GetChannelAudioClip(AudioChannel::Music), Packs().CurrentSelected()->SampleAudio());
    EXPECT_TRUE(audio.ChannelIsPlaying(AudioChannel::Music));
    // The first pack is now two places away, so it is no longer a neighbour and has been released.
    EXPECT_FALSE(Packs().CurrentList[0]->IsLoaded()); // only the neighbours' pictures stay

    TapStill("QuickSelectMenu/ShowMenuButton");
    const auto rows = Find("QuickSelectMenu/ContentTransform").FindAll<engine::Button>();
    ASSERT_EQ(rows.size(), 4u);
    rows[0]->Click();
    Pass(1s);
    EXPECT_EQ(TextOf("TextLayoutGroup/Title"), "First Signal");
    TapStill("QuickSelectMenu/ShowMenuButton");

    Tap("SongPackMenu/EnterButton"); // all songs came with the game
    // The neighbour is released while the packs are still on the screen, and the scene changes
    // after that, so the songs find the memory free.
    PassUntil("room for the songs", [] { return !Packs().NextSelect()->IsLoaded(); });
    EXPECT_EQ(engine::Scenes::CurrentName(), SceneNames::CollectionMenu);
    PassUntil("the songs", [] { return engine::Scenes::CurrentName() == SceneNames::SelectionMenu; });
    EXPECT_EQ(Packs().CurrentSelected()->Name(), "First Signal");
    Open();
    SwipeBy(-0.4f);
    Tap("ReturnButton");
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    Pass(1s);
    // Going back to the title releases the whole list; the way into the songs had kept the pack.
    EXPECT_FALSE(Packs().IsLoaded());
}

TEST_F(SongPackMenuTest, ALockedPackOpensWhenItsStoryHasComeFarEnough) {
    const Pack second = Packs().CurrentList[1], third = Packs().CurrentList[2], fourth = Packs().CurrentList[3];
    // Three locks that end differently: one that nobody can open, one that waits for a story, and
    // one of a kind the game doesn't know.
    Lock(second, "not-implemented", "{}");
    Lock(third, "player-story-progress", R"({"keys": "[\"somebody came home\"]"})");
    Lock(fourth, "magic", "{}");
    Open();
    TapStill("SongPackMenu/RightSelector");
    EXPECT_EQ(TextOf("ClosedLock/UnlockHintText"), "Closed.");
    EXPECT_FALSE(IsShown("InfoMenu/ShowMenuButton/RedDot")); // nobody can open it
    // Tried twice, because the button has to work again after a refusal.
    for (int tries = 0; tries < 2; ++tries) {
        TapStill("ClosedLock/UnlockButton");
        EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "Not so.");
        TapStill("NoticeMenu/OkButton");
    }
    Find("SongPackMenu/EnterButton").Get<engine::Button>()->Click(); // whatever lies over it
    Pass(2s);
    EXPECT_EQ(engine::Scenes::CurrentName(), SceneNames::CollectionMenu);

    TapStill("SongPackMenu/RightSelector");
    EXPECT_FALSE(IsShown("ClosedLock"));
    TapStill("StoryLock/UnlockButton");
    // The key is not in the player's pool yet, so the attempt ends in a notice and the pack stays
    // closed.
    TapStill("NoticeMenu/OkButton");
    EXPECT_FALSE(third->IsUnlocked());
    // The rule asks for exactly this text. The same button that refused before now opens the pack,
    // in memory and in the save.
    PlayerData::AddToPlayerStatusStringPool("somebody came home");
    TapStill("StoryLock/UnlockButton");
    Pass(1s);
    EXPECT_TRUE(third->IsUnlocked());
    EXPECT_TRUE(third->SaveData.IsUnlocked());
    EXPECT_FALSE(IsShown("StoryLock"));
    EXPECT_TRUE(IsShown("InfoMenu/ShowMenuButton/RedDot"));
    // The glitch of the unlocking has to be gone from the camera once it is over, or it would lie
    // over the whole screen.
    EXPECT_EQ(Find("SceneCamera").Get<CameraRendererEffectVariableController>()->Get(&CameraEffectVariableValueCollection::Glitch), 0);

    // The unknown kind is reported when its pack is reached, and the way back from there must
    // still be open.
    ExpectError("Not a valid UnlockMethodIdentifier: magic");
    TapStill("SongPackMenu/RightSelector");
    TapStill("SongPackMenu/LeftSelector"); // the player isn't caught there
    EXPECT_EQ(Packs().CurrentSelected(), third);
}

TEST_F(SongPackMenuTest, TheHiddenBackgroundIsFoundAndKept) {
    const Pack pack = Packs().CurrentSelected();
    // The first pack has its base pictures entered a second time as hidden ones, which is enough
    // to give it a hidden background.
    pack->LoadData->ParallaxImageDatas["hidden"] = pack->LoadData->ParallaxImageDatas["base"];
    pack->LoadData->HiddenBackgroundUnlockedConditions = {{.Name = "status pool has key", .Arguments = {{"key", "night"}}}};
    Open();
    TapStill("HiddenBackgroundButton");
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), pack->UnlockHiddenBackgroundHint());
    TapStill("NoticeMenu/OkButton");
    // The condition is met from here on, but the background counts as found only after the player
    // has tapped for it.
    PlayerData::AddToPlayerStatusStringPool("night");
    EXPECT_FALSE(pack->HiddenBackgroundParallax()); // nobody has seen it
    Tap("HiddenBackgroundButton");
    Pass(1s);
    EXPECT_FALSE(CanBeUsed("SongPackMenu/RightSelector")); // nothing else until it is over
    // With the second above, five seconds cover the whole change. Only then are the pack's states
    // compared.
    Pass(4s);
    EXPECT_TRUE(pack->IsShowingHiddenBackground());
    EXPECT_TRUE(pack->HiddenBackgroundParallax());
    // The button works both ways, so a second tap goes back to the usual background.
    Tap("HiddenBackgroundButton");
    Pass(5s);
    EXPECT_FALSE(pack->IsShowingHiddenBackground());
    TapStill("SongPackMenu/RightSelector");
    // The second pack was copied before the hidden pictures were entered, so it has none and no
    // button for them.
    EXPECT_FALSE(IsShown("HiddenBackgroundButton"));
    TapStill("SongPackMenu/LeftSelector");
    EXPECT_TRUE(pack->IsShowingHiddenBackground()); // it opens on what was found
}

TEST_F(SongPackMenuTest, ThePacksMemoriesOpenInTheViewer) {
    Open();
    TapStill("MemoryItemSideMenu/ShowButton");
    // All rows look alike to a path, so the first one gets a name that can be tapped.
    ObjectLoop::FindAll<MemoryItemSideMenuItemController>().front()->Object().Name = "FirstMemory";
    TapStill("FirstMemory");
    EXPECT_TRUE(ObjectLoop::Find<MemoryItemViewMenu>()->IsDisplaying());
    SwipeBy(-0.4f); // not the pack behind it
    EXPECT_EQ(Packs().CurrentIndex, 0);

    Load(SceneNames::SelectionMenu);
    Pass(2s);
    TapStill("InfoMenu/ShowMenuButton");
    engine::Picture::DecodeLate(false);
    TapStill("MemoryItemMenuButton");
    // Looks at the pictures in the rows that can put off their unpacking; for others the cast
    // gives null and they are skipped.
    for (const auto& item : ObjectLoop::FindAll<MemoryItemSideMenuItemController>())
        for (const auto& image : item->Object().FindAll<engine::Image>())
            if (const auto picture = std::dynamic_pointer_cast<engine::SleepingPicture>(image->Picture)) {
                // If the pixels are there, the task is done as soon as it is returned. One that
                // still has to wait means that the picture was shown before it was ready.
                const Task<> loading = engine::Picture::LoadPixelsAsync(picture);
                EXPECT_TRUE(loading.IsDone()) << picture->Path() << " would be unpacked while it is drawn";
            }
    ObjectLoop::FindAll<MemoryItemSideMenuItemController>().front()->Object().Name = "FirstMemory";
    TapStill("FirstMemory");
    EXPECT_TRUE(ObjectLoop::Find<MemoryItemViewMenu>()->IsDisplaying());
    Screenshot("pack-memory");
}

// A memory is offered in two places of this screen and in one of the next.
TEST_F(SongPackMenuTest, WhatWasBoughtInOnePlaceIsTheirsInAllOthers) {
    // Names the first row of one list for the tap and gives the usual name back afterwards.
    // Otherwise "Offered" would stay on that row and the next lookup could meet two of them.
    const auto tapFirstIn = [this](const char* list) {
        auto& item = Find(list).FindAll<MemoryItemSideMenuItemController>().at(0)->Object();
        item.Name = "Offered";
        TapStill(std::string(list) + "/Offered");
        item.Name = "Item";
    };
    PlayerData::SetMemoryKey(500);
    Open();
    TapStill("InfoMenu/ShowMenuButton");
    TapStill("MemoryItemMenuButton");
    tapFirstIn("MemoryItemMenu");
    TapStill("BuyButton");
    TapStill("DoubleChoiceMenu/ConfirmButton");
    Pass(2s);
    const int left = PlayerData::MemoryKey();
    // The price isn't written down here; it is enough that something was paid, and that the same
    // number is left at the end.
    EXPECT_LT(left, 500);
    TapStill("MemoryItemViewMenu/HideButton");
    TapStill("InfoMenu/ShowMenuButton");
    // The purchase was made in the information menu. The side menu has a list of its own and must
    // count it too.
    EXPECT_EQ(TextOf("MemoryItemSideMenu/PercentageText"), "1/6");

    TapStill("MemoryItemSideMenu/ShowButton");
    tapFirstIn("MemoryItemSideMenu");
    // The second list must not offer the memory again, as the player would pay twice for it.
    EXPECT_FALSE(IsShown("BuyButton"));
    EXPECT_EQ(PlayerData::MemoryKey(), left);
}

TEST_F(SongPackMenuTest, ThePanelOfMemoriesHoldsItsPackFromTheTapOn) {
    Open();
    // Tap and not TapStill: the swipe has to come while the panel is still on its way in.
    Tap("MemoryItemSideMenu/ShowButton");
    SwipeBy(-0.4f);
    Pass(2s);
    EXPECT_EQ(Packs().CurrentIndex, 0);
    // The same button closes the panel again, and with it closed the swipe turns to the next pack.
    TapStill("MemoryItemSideMenu/ShowButton");
    SwipeBy(-0.4f);
    Pass(2s);
    EXPECT_EQ(Packs().CurrentIndex, 1);
    EXPECT_TRUE(CanBeUsed("SongPackMenu/LeftSelector"));
}

TEST_F(SongPackMenuTest, ThePanelOfMemoriesComesBackWhateverItsPackDidBehindTheEye) {
    // The second pack gets load data without memories, so the side menu has nothing to show there.
    // A new object takes the place of the old data and leaves what others hold of it alone.
    const auto without = std::make_shared<SongPackLoadData>(*Packs().CurrentList[1]->LoadData);
    without->MemoryItemCollectionLoadPath = "n/a";
    Packs().CurrentList[1]->LoadData = without;
    const auto press = [](const char* button) { Find(button).Get<engine::Button>()->Click(); };
    // The pack changes once while the controls are hidden and once after they have come back. Both
    // orders must end in the same state.
    for (const bool isBackBefore : {false, true}) {
        SCOPED_TRACE(isBackBefore);
        Open();
        press("HideForViewButton");
        if (isBackBefore) Pass(500ms), press("ShowForViewButton");
        engine::Start(ObjectLoop::Find<SongPackUIMenu>()->ChangePackAsync(1)); // as if it had been loading until now
        Pass(1s);
        // Hidden in both rounds, because this pack has no memories, even where the controls are
        // back already.
        EXPECT_FALSE(IsShown("MemoryItemSideMenu"));
        if (!isBackBefore) press("ShowForViewButton");
        Pass(1s);
        // Back on the first pack, the panel must not only be there but open when tapped. The round
        // ends on index 0, from where the next one starts.
        TapStill("SongPackMenu/LeftSelector");
        TapStill("MemoryItemSideMenu/ShowButton");
        EXPECT_TRUE(ObjectLoop::Find<MemoryItemSideMenu>()->IsShowing());
    }
}

TEST_F(SongPackMenuTest, TheWayIntoTheEndingWaitsUntilThePlayerCanSeeIt) {
    // The entry is looked for by its object, which is found once the way into the ending is being
    // told.
    const auto isTold = [] { return bool(ObjectLoop::FindByPath("EndingEntry")); };
    PlayerData::AddToPlayerStatusStringPool("verod-izadizov-melt-in-night-after-play-finished");
    // Two things can cover the packs, the settings and the bare view of the background; each is
    // opened with the first button and closed with the second.
    for (const auto& [open, close] :
         {std::pair("ShowPlayerSettingButton", "LeaveSettingsButton"), {"HideForViewButton", "ShowForViewButton"}}) {
        SCOPED_TRACE(open);
        // Load and not Open, so that the cover is there before the entry has had two seconds to
        // begin.
        Load(SceneNames::CollectionMenu);
        Find(open).Get<engine::Button>()->Click();
        // Much longer than the opening takes, so the entry would have shown up by now if it did
        // not wait for the cover to go.
        Pass(5s);
        EXPECT_FALSE(isTold());
        TapStill(close);
        EXPECT_TRUE(isTold());
    }
}

TEST_F(SongPackMenuTest, AllAboutAPackFoldsOutToMusicOfItsOwn) {
    const Pack pack = Packs().CurrentSelected();
    // Without stories the pack has nothing to play back, and the button for them must stay away.
    pack->LoadData->PlaybackStoryBoardContainers.clear();
    // The one score on record, so the pack's total further down is 0950000. The combo makes the
    // chart a full combo, while the score is too low for all perfect: hence 001 and 000.
    SaveManager::SaveValue("HighestScore", 950000, "ChartMenu-QuietRelay-easy");
    SaveManager::SaveValue("HighestCombo", 1000, "ChartMenu-QuietRelay-easy");
    Open();
    const AudioManager& audio = *AudioManager::Instance;
    EXPECT_TRUE(IsShown("InfoMenu/ShowMenuButton/RedDot"));
    // The red dot leads the player on: it leaves the menu's button when the menu opens, waits on
    // the achievements inside, and goes when those have been looked at.
    TapStill("InfoMenu/ShowMenuButton");
    EXPECT_FALSE(IsShown("InfoMenu/ShowMenuButton/RedDot"));
    EXPECT_TRUE(IsShown("AchievementButton/RedDot"));
    EXPECT_FALSE(IsShown("MemoryPlaybackMenuButton")); // the pack has no stories
    EXPECT_EQ(audio.GetChannelAudioClip(AudioChannel::Music)->Path(), "AudioAsset/InGamePlaylist/WarmCircuits");
    // An open menu holds its pack, so the swipe changes nothing.
    SwipeBy(-0.4f);
    EXPECT_EQ(Packs().CurrentIndex, 0);

    TapStill("AchievementButton");
    EXPECT_FALSE(IsShown("AchievementButton/RedDot"));
    EXPECT_EQ(TextOf("TotalScoreText"), "0950000/6000000");
    const SceneObject& easy = ObjectLoop::FindAll<ChartProgressDisplay>().front()->Object();
    EXPECT_EQ(TextIn(easy, "FullComboText"), "001");
    EXPECT_EQ(TextIn(easy, "AllPerfectText"), "000");
    TapStill("MemoryItemMenuButton");
    // The achievements have to fold in before the memories fold out, which takes longer than one
    // change.
    Pass(1s); // one after the other
    EXPECT_FALSE(IsShown("AchievementSubMenu"));
    EXPECT_EQ(Find("MemoryItemMenu").FindAll<MemoryItemSideMenuItemController>().size(), 6u);
    // A second tap on the button of an open sub menu closes it.
    TapStill("MemoryItemMenuButton");
    EXPECT_FALSE(IsShown("MemoryItemMenu"));
    TapStill("AchievementButton");

    TapAt({1500, 540}); // beside it
    Pass(1s);
    EXPECT_FALSE(IsShown("AchievementSubMenu"));
    // Closing the menu stops its playlist and gives the screen back to the pack's own sample.
    EXPECT_EQ(audio.GetChannelAudioClip(AudioChannel::Music), pack->SampleAudio());
    EXPECT_TRUE(audio.ChannelIsPlaying(AudioChannel::Music));

    TapStill("SongPackMenu/RightSelector"); // nobody has written down what there is to reach in this pack
    TapStill("InfoMenu/ShowMenuButton");
    // The file is looked up by the name that AddPack gave, and there is none for "Second". The
    // player gets a notice, and the menu can still be closed after it.
    ExpectError("MaxComboData/Second.json");
    TapStill("AchievementButton");
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("can’t be read"));
    TapStill("NoticeMenu/OkButton");
    TapStill("InfoMenu/ShowMenuButton");
    EXPECT_FALSE(ObjectLoop::Find<SongPackInformationMenu>()->IsShowing());

    TapStill("SongPackMenu/LeftSelector");
    EXPECT_FALSE(IsShown("InfoMenu/ShowMenuButton/RedDot"));

    // The lock is put on while the pack is on the screen. The button has to follow within moments,
    // without the pack being chosen again.
    Lock(pack, "player-story-progress", R"({"keys": "[\"somebody came home\"]"})");
    Pass(100ms);
    EXPECT_FALSE(CanBeUsed("InfoMenu/ShowMenuButton"));
}

TEST_F(SongPackMenuTest, SongsOfThePlaylistAreBoughtAndStayChosen) {
    // Looked up afresh at each call, so no reference to a row is kept while the list is closed or
    // opened.
    const auto row = [](std::size_t index) -> SceneObject& {
        return Find("Playlist/Rows").FindAll<IngameUnlockableMusicButton>().at(index)->Object();
    };
    // The row has its own name just for the tap; with the old one back, the next call finds no
    // second "Row".
    const auto tapRow = [&](std::size_t index) {
        row(index).Name = "Row";
        TapStill("Playlist/Row");
        row(index).Name = "MusicButton";
    };
    // One key less than the song's price of 45, so the first tap can only bring the notice.
    PlayerData::SetMemoryKey(44);
    Open();
    TapStill("InfoMenu/ShowMenuButton");
    EXPECT_TRUE(engine::Window::IsKeptAwake()); // for who only listens
    TapStill("ShowSongListButton");
    EXPECT_EQ(TextIn(row(1), "UnlockConditionHintText"), "45 keys");
    tapRow(1);
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("costs 45"));
    TapStill("NoticeMenu/OkButton");
    tapRow(2); // not before the end of the story
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("once the story has been told"));
    TapStill("NoticeMenu/OkButton");

    PlayerData::SetMemoryKey(50);
    tapRow(1);
    TapStill("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    // 50 keys less 45. Buying also chooses the song and closes the list.
    EXPECT_EQ(PlayerData::MemoryKey(), 5);
    EXPECT_FALSE(IsShown("Playlist"));
    EXPECT_EQ(TextOf("SongNameText"), "Rain on the Relay");
    TapStill("ShowSongListButton");
    TapStill("HideMusicPlayerButton"); // takes the list along
    EXPECT_FALSE(IsShown("Playlist"));
    TapStill("ShowMusicPlayerButton");

    Load(SceneNames::SelectionMenu);
    Pass(2s);
    // Keeping the screen awake belongs to the open menu and must end when its scene is left.
    EXPECT_FALSE(engine::Window::IsKeptAwake());
    TapStill("InfoMenu/ShowMenuButton");
    // The chosen song is still the chosen one in another scene with a menu of its own, and the
    // purchase is in the save.
    EXPECT_EQ(AudioManager::Instance->GetChannelAudioClip(AudioChannel::Music)->Path(), "AudioAsset/InGamePlaylist/RainOnTheRelay");
    EXPECT_TRUE(SaveManager::LoadValue("IsUnlocked", false, "UnlockableMusic-RainOnTheRelay"));
}

TEST_F(SongPackMenuTest, StoriesOfThePackCanBeSeenAgainOnceTheyAreFound) {
    // Makes a story with one condition for being listed and another for being played. Its path
    // leads to nothing, which matters only when it is started.
    const auto story = [](const std::string& name, const std::string& shownWith, const std::string& playableWith) {
        const auto condition = [](const std::string& key) {
            return ScriptedFunctions{{.Name = "status pool has key", .Arguments = {{"key", key}}}};
        };
        UIStoryBoardPlaybackContainer container;
        container.LanguageDictionary = TextsOf(R"({ "Dic": { "Name_English": ")" + name + R"(" } })");
        container.ShowConditions = condition(shownWith);
        container.PlayableConditions = condition(playableWith);
        container.LoadPath = "MenuInfo/none";
        return container;
    };
    // With "met" alone in the pool, the first story is listed and can be played, the second is
    // listed as "DATA LOST" and the third is missing. That makes two rows.
    Packs().CurrentSelected()->LoadData->PlaybackStoryBoardContainers = {story("First", "met", "met"), story("Second", "met", "heard"),
                                                                         story("Third", "heard", "heard")};
    // The song is already the player's, so tapping its row chooses it at once, without a question
    // in between.
    SaveManager::SaveValue("IsUnlocked", true, "UnlockableMusic-RainOnTheRelay");
    PlayerData::AddToPlayerStatusStringPool("met");
    Open();
    TapStill("InfoMenu/ShowMenuButton");
    TapStill("MemoryPlaybackMenuButton");
    const auto rows = Find("MemoryPlaybackMenu").FindAll<SongPackInfoMemoryPlaybackButton>();
    ASSERT_EQ(rows.size(), 2u);
    EXPECT_EQ(rows[0]->Object().Find<Label>()->PlainText(), "First");
    EXPECT_EQ(rows[1]->Object().Find<Label>()->PlainText(), "DATA LOST");
    EXPECT_FALSE(rows[1]->Object().Get<engine::Button>()->IsInteractable());
    Screenshot("pack-stories");

    TapStill("ShowSongListButton");
    Find("Playlist/Rows").FindAll<IngameUnlockableMusicButton>().at(1)->Object().Name = "Row";
    Tap("Playlist/Row");
    // The taps fall on the place of a story 20 milliseconds apart, while the list closes over it.
    // None of them may start the story.
    for (int taps = 0; taps < 7; ++taps) { // a story would give the old song back
        TapAt(PlaceOf(rows[0]->Object()));
        Pass(20ms);
    }
    Pass(1s);
    EXPECT_EQ(AudioManager::Instance->GetChannelAudioClip(AudioChannel::Music)->Path(), "AudioAsset/InGamePlaylist/RainOnTheRelay");

    ExpectError("MenuInfo/none"); // a story that can't be played gives the screen back
    rows[0]->Object().Get<engine::Button>()->Click();
    Pass(1s);
    TapStill("NoticeMenu/OkButton");
    // The failed story must have left the menu in order: this tap closes it, and the sub menu goes
    // with it.
    TapStill("InfoMenu/ShowMenuButton");
    EXPECT_FALSE(IsShown("MemoryPlaybackMenu"));
}

TEST_F(SongPackMenuTest, TheTutorialLeavesOnlyTheWayIntoTheFirstPack) {
    PlayerData::SetUserFinishedTutorial(false);
    Load(SceneNames::CollectionMenu);
    // Waits just until the button works, not until the opening is over, to get in before the first
    // text.
    PassUntil("the pack", [] { return CanBeUsed("InfoMenu/ShowMenuButton"); });
    Find("InfoMenu/ShowMenuButton").Get<engine::Button>()->Click(); // as who is faster than the tutorial's texts
    Pass(2s);
    // Each round waits for the next text and taps it away. Turning to another pack must stay
    // impossible throughout.
    for (int taps = 0; taps < 7; ++taps) {
        Pass(4s);
        if (taps == 4) Screenshot("pack-tutorial");
        EXPECT_FALSE(CanBeUsed("SongPackMenu/RightSelector"));
        TapAt({960, 540});
    }
    Pass(2s);
    // The menu opened too early must be up when the texts are through, and it must close like any
    // other time.
    EXPECT_TRUE(ObjectLoop::Find<SongPackInformationMenu>()->IsShowing());
    TapStill("InfoMenu/ShowMenuButton");
    EXPECT_FALSE(ObjectLoop::Find<SongPackInformationMenu>()->IsShowing());
    Screenshot("pack-tutorial-end");
    // The menu was part of the tutorial once. Opening it again is refused, as is any other pack,
    // which leaves entering this one.
    Tap("InfoMenu/ShowMenuButton");
    Pass(1s);
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "Please finish the tutorial first.");
    TapStill("NoticeMenu/OkButton");
    SwipeBy(-0.4f);
    EXPECT_EQ(Packs().CurrentIndex, 0);
    Tap("SongPackMenu/EnterButton");
    PassUntil("the songs", [] { return engine::Scenes::CurrentName() == SceneNames::SelectionMenu; });
}

TEST_F(SongPackMenuTest, MissingSongsAreDownloadedOnlyWithTheInternetAndThePlayersWill) {
    const auto downloader = std::make_shared<Missing>();
    Packs().CurrentSelected()->RemoteAssetDownloader = downloader;
    Open();
    // The tests start without a connection, so a notice comes and no question is asked.
    TapStill("SongPackMenu/EnterButton");
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("internet"));
    TapStill("NoticeMenu/OkButton");
    engine::Internet::SetWay(engine::Reachability::LocalNetwork);
    TapStill("SongPackMenu/EnterButton");
    // 3000000 bytes are a little over 2.8 MB of 1048576 bytes each, and the text cuts that down to
    // 2.
    EXPECT_TRUE(TextOf("DoubleChoiceMenu/InfoText").contains("2 MB"));
    TapStill("DoubleChoiceMenu/DenyButton");
    // Denying must not have started anything. The same button then asks again.
    EXPECT_EQ(downloader->Downloads, 0);
    TapStill("SongPackMenu/EnterButton");
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the songs", [] { return engine::Scenes::CurrentName() == SceneNames::SelectionMenu; });
    EXPECT_EQ(downloader->Downloads, 1);
    // The connection is set for the whole program, so the next test would otherwise begin with
    // one.
    engine::Internet::SetWay(engine::Reachability::None);
}

TEST_F(SongPackMenuTest, ADownloadThatBreaksOffIsToldOnceAndHidesNoBackground) {
    const Pack pack = Packs().CurrentSelected();
    const auto downloader = std::make_shared<Missing>();
    downloader->BreaksOff = true;
    pack->RemoteAssetDownloader = downloader;
    pack->LoadData->ParallaxImageDatas["hidden"] = pack->LoadData->ParallaxImageDatas["base"];
    // A condition that always holds, so the background can be found at the first tap.
    pack->LoadData->HiddenBackgroundUnlockedConditions = {{.Name = "true", .Arguments = {}}};
    // The story shown on finding the background is what makes the tap ask for the download.
    pack->LoadData->OnUnlockHiddenBackgroundStoryBoardTrigger = std::make_shared<UIStoryBoardConditionTrigger>();
    UIStoryBoardPlaybackContainer story;
    story.LanguageDictionary = TextsOf(R"({ "Dic": { "Name_English": "Far" } })");
    pack->LoadData->PlaybackStoryBoardContainers = {story};
    engine::Internet::SetWay(engine::Reachability::LocalNetwork);
    Open();
    // One failed attempt: confirm, read the notice, close it. With the notice gone no second one
    // may follow from the error that comes after it.
    const auto tryToDownload = [&] {
        ExpectError("the server is silent");
        TapStill("DoubleChoiceMenu/ConfirmButton");
        EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "out of reach");
        TapStill("NoticeMenu/OkButton");
        EXPECT_FALSE(IsShown("NoticeMenu"));
    };
    TapStill("HiddenBackgroundButton");
    tryToDownload();
    // Gives the change of background its full time, which runs although the download before it
    // failed.
    Pass(5s);
    EXPECT_TRUE(pack->IsShowingHiddenBackground()); // what was found can be seen without its story

    TapStill("InfoMenu/ShowMenuButton");
    TapStill("MemoryPlaybackMenuButton");
    // Playing a story again needs the missing songs too, and must fail in the same way: one notice
    // and no more.
    Find("MemoryPlaybackMenu").FindAll<SongPackInfoMemoryPlaybackButton>().at(0)->Object().Get<engine::Button>()->Click();
    Pass(1s);
    tryToDownload();
    engine::Internet::SetWay(engine::Reachability::None);
}
