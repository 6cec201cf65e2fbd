/*
 * Rebuilds the content folder out of links, breaks single files in it and walks through the menus
 * and the stage, to see that a damaged file stops no more than what needs it. Break takes the link
 * away and may put half a file in its place, while MendAll restores the links, so the real content
 * stays as it is. Songs and packs are held by their managers: where their own data is damaged,
 * Release has to come before the scene is loaded, or the old data would still be shown.
 */
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/SongPackInformation.h"
#include "core/player/PlayerData.h"
#include "engine/base/Json.h"
#include "engine/base/Sha256.h"
#include "engine/content/ContentStore.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Button.h"
#include "tests/TemporaryFolder.h"

#include <set>

using namespace QuorBrindlex;
namespace fs = std::filesystem;

namespace {

/// The real screens over the real content, of which some files are missing and others cut.
class DamagedContentTest : public GameTest {
protected:
    // The iterator gives a folder before what is in it, so each link finds its folder made. The
    // packs are loaded by the end, because the tests read their list at once.
    DamagedContentTest() {
        for (const auto& entry : fs::recursive_directory_iterator(Whole_)) {
            const fs::path file = entry.path().lexically_relative(Whole_);
            if (entry.is_directory()) fs::create_directories(Content_ / file);
            else fs::create_symlink(SourceOf(file), Content_ / file);
        }
        // Comes before the store is given the folder, so that it meets a catalogue which fits the
        // links.
        WriteCatalogue();
        engine::ContentStore::SetFolder(Content_.Path);
        // Fewer frames for each second that the tests let pass.
        FramesPerSecond = 10;
        LoadTitle();
        PlayerData::SetUserFinishedTutorial(true);
        engine::Start(Packs().LoadAsync());
        PassUntil("the packs", [] { return Packs().IsLoaded(); });
    }

    /// The menus' pictures and previews are the smallest that there are: these tests read them again and again.
    static fs::path SourceOf(const fs::path& file) {
        // Other files of these folders, such as MenuData.json, stay the real ones. Whoever links,
        // reads or describes a file asks here, so that all of them mean the same bytes.
        const bool isOfMenus = file.string().starts_with("downloads/SongPack") && file.string().contains("MenuInfo");
        if (isOfMenus && file.extension() == ".png") return Whole_ / "downloads/VisualNovel/Sprites/Characters/Tolu/mouth/smile.png";
        if (isOfMenus && file.extension() == ".ogg") return Whole_ / "resources/SoundEffects/StageSFX/Clap_Bad.ogg";
        return Whole_ / file;
    }
    void WriteCatalogue() const {
        engine::Json catalogue = engine::ParseJson(engine::ReadFile(Whole_ / "catalogue.json"), "catalogue.json");
        for (engine::Json& item : catalogue.at("files")) {
            const fs::path file = "downloads/" + item.at("address").get<std::string>(), source = SourceOf(file);
            // A file that stands for itself keeps its entry.
            if (source == Whole_ / file) continue;
            const std::string bytes = engine::ReadFile(source);
            // Size and hash have to be those of the replacement, or the catalogue would contradict
            // the file behind the link.
            item["size"] = bytes.size();
            item["sha256"] = engine::Sha256(bytes);
        }
        // Still a link at this point: writing through it would change the real catalogue.
        fs::remove(Content_ / "catalogue.json");
        Content_.Write("catalogue.json", catalogue.dump());
    }

    enum class Damage { Missing, Cut };
    /// `file` is below "content".
    void Break(const fs::path& file, Damage damage) {
        // Read from the source, since the link is about to go. A cut file keeps its first half, so
        // 1001 bytes become 500; a missing one leaves nothing.
        const std::string whole = engine::ReadFile(SourceOf(file));
        fs::remove(Content_ / file);
        if (damage == Damage::Cut) Content_.Write(file, std::string_view(whole).substr(0, whole.size() / 2));
        // Errors about this file are expected from now on; for chart.easy.txt the name is
        // "chart.easy".
        AllowErrors(file.stem().string());
        Broken_.push_back(file);
    }
    void MendAll() {
        // The list is emptied as it is taken, so mending twice does no harm.
        for (const fs::path& file : std::exchange(Broken_, {})) {
            // A cut file has to make room for the link; for a missing one this does nothing.
            fs::remove(Content_ / file);
            fs::create_symlink(SourceOf(file), Content_ / file);
        }
    }
    /// What lies beside the data of a song or pack, and that data itself.
    static std::vector<std::string> FilesIn(const fs::path& folder) {
        // Folders are read in no fixed order. The sorted set gives every run the same rounds.
        std::set<std::string> names;
        for (const auto& entry : fs::directory_iterator(Whole_ / "downloads" / folder))
            if (entry.is_regular_file()) names.insert(entry.path().filename());
        return {names.begin(), names.end()};
    }

    void OpenSongs() {
        // Makes the menu read the songs anew, with the damage or the repair done since.
        Songs().Release();
        Load(SceneNames::SelectionMenu);
        Pass(2s);
        // Set after loading, as the list has just been filled again.
        for (const auto& song : Songs().CurrentList) song->LoadData->IsUnlocked = true;
    }
    void VisitAllSongs(const std::string& pack);

    static SongPackResourceManager& Packs() { return *SongPackResourceManager::Instance; }
    static SongMenuResourceManager& Songs() { return *SongMenuResourceManager::Instance; }

    static inline const fs::path Whole_ = engine::Folders::Program() / "content";
    TemporaryFolder Content_;
    // Paths below Content_ that were broken since the last mending.
    std::vector<fs::path> Broken_;
};

// In each round every song lacks another one of its files.
void DamagedContentTest::VisitAllSongs(const std::string& pack) {
    while (Packs().CurrentSelected()->AddressableAddress != "SongPack/" + pack) ++Packs().CurrentIndex;
    // A copy, as is the list of files: both have to last through all the rounds.
    const auto songs = Packs().CurrentSelected()->SongMenuAddressableAddresses;
    // The first song's file names serve for all, so the songs of a pack need the same set.
    const auto files = FilesIn(songs.front() + "/MenuInfo");
    for (std::size_t round = 0; round < files.size(); ++round) {
        std::size_t readable = songs.size();
        for (std::size_t song = 0; song < songs.size(); ++song) {
            // With four files, song 1 lacks file 1 in round 0, file 2 in round 1 and file 0 in
            // round 3. After all rounds each song has lacked each file once.
            const std::string& file = files[(round + song) % files.size()];
            // The kind of damage changes with the round, and again after as many songs as there
            // are files. With four files in round 0, songs 1 and 5 both lose file 1, but one has
            // it missing and the other cut.
            Break("downloads/" + songs[song] + "/MenuInfo/" + file, (round + song / files.size()) % 2 ? Damage::Cut : Damage::Missing);
            // Without MenuData.json a song drops out of the list; any other loss leaves it there.
            readable -= file == "MenuData.json";
        }
        OpenSongs();
        // The steps below count on this number, so a wrong one ends the test here.
        ASSERT_EQ(Songs().CurrentList.size(), readable);
        for (std::size_t song = 0; song < readable; ++song) {
            SCOPED_TRACE(fmt::format("round {}, {}", round, Songs().CurrentSelected()->Name()));
            // Also shows that the menu began at the first song and that each tap moved on by
            // exactly one.
            EXPECT_EQ(Songs().CurrentIndex, int(song));
            EXPECT_EQ(TextOf("Song/SongNameText"), Songs().CurrentSelected()->Name());
            EXPECT_TRUE(Songs().CurrentSelected()->ParallaxSprites()->HasSprite());
            // The last song has no neighbour to the right.
            if (song + 1 < readable) TapStill("SongSelectors/RightSelector");
        }
        // Otherwise the damage would pile up and a song would lack several files in the next
        // round.
        MendAll();
    }
}

} // namespace

// One test for each pack, so that the runner can give each a process of its own.
TEST_F(DamagedContentTest, NoFileThatASongLacksClosesItsPackFirstSignal) { VisitAllSongs("FirstSignal"); }
TEST_F(DamagedContentTest, NoFileThatASongLacksClosesItsPackVerodIzadizov) { VisitAllSongs("VerodIzadizov"); }
TEST_F(DamagedContentTest, NoFileThatASongLacksClosesItsPackVuvideruZur) { VisitAllSongs("VuvideruZur"); }

TEST_F(DamagedContentTest, NoFileThatAPackLacksClosesTheWayToTheOthers) {
    std::vector<fs::path> folders;
    // Gathered while everything is whole: a pack with a broken info.json isn't in the list any
    // more.
    for (const auto& pack : Packs().CurrentList) folders.push_back(pack->AddressableAddress + "/SongPackInfo");
    for (const char* file : {"info.json", "sample.ogg", "MenuInfo/Layer1.png", "MenuInfo/Layer2.png"})
        for (std::size_t broken = 0; broken < folders.size(); ++broken) {
            SCOPED_TRACE(folders[broken] / file);
            // Neighbouring packs get different damage, so both kinds occur for each file.
            Break("downloads" / folders[broken] / file, broken % 2 ? Damage::Missing : Damage::Cut);
            Packs().Release();
            Load(SceneNames::CollectionMenu);
            Pass(2s);
            // Only info.json costs the pack its place; without its sound or pictures it can still
            // be chosen.
            const int readable = int(folders.size()) - (std::string_view(file) == "info.json");
            ASSERT_EQ(int(Packs().CurrentList.size()), readable);
            for (int pack = 0; pack < readable; ++pack) {
                EXPECT_EQ(TextOf("TextLayoutGroup/Title"), Packs().CurrentList[std::size_t(pack)]->Name());
                if (pack + 1 < readable) TapStill("SongPackMenu/RightSelector");
            }
            MendAll();
        }
}

TEST_F(DamagedContentTest, AGameThatCanNotOpenItsTitleSaysSoAndEnds) {
    // Half of this one sound is enough to keep the title from opening.
    Break("resources/SoundEffects/UI/Start.ogg", Damage::Cut);
    ExpectError("the title");
    Load(SceneNames::Preload);
    PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
    Pass(1s);
    Screenshot("damaged-title");
    Tap("NoticeMenu/OkButton");
    // The game has to end by itself once the notice is confirmed.
    PassUntil("the end", engine::App::HasEnded);
}

TEST_F(DamagedContentTest, ASongIsPlayedWithoutItsPreviewAndPicturesButNeverWithoutItsNotes) {
    OpenSongs();
    // A copy, because OpenSongs releases the song it comes from.
    const std::string song = Songs().CurrentSelected()->AddressableAddress;
    const auto play = [&] {
        Tap("HexagonButton");
        Pass(1s);
        Tap("PlaySongButton");
        PassUntil("the stage", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    };
    // Everything but the song's data is cut at once, and it still has to reach its notes.
    for (const std::string& file : FilesIn(song + "/MenuInfo"))
        if (file != "MenuData.json") Break("downloads/" + song + "/MenuInfo/" + file, Damage::Cut);
    OpenSongs();
    Screenshot("song-without-pictures");
    play();
    PlayUntil(1s);
    MendAll();

    for (const Damage damage : {Damage::Missing, Damage::Cut}) {
        Break("downloads/" + song + "/SongInfo/chart.easy.txt", damage);
        OpenSongs();
        play();
        // The stage is entered first, and the notice there leads back to the songs.
        TapStill("NoticeMenu/OkButton");
        PassUntil("the songs", [] { return engine::Scenes::CurrentName() == SceneNames::SelectionMenu; });
        Pass(2s);
        // The stage took over the sound, so the menu's music has to be running again, and not at
        // volume 0.
        EXPECT_TRUE(AudioManager::Instance->ChannelIsPlaying(AudioChannel::Music));
        EXPECT_GT(AudioManager::Instance->GetChannelVolume(AudioChannel::Music), 0);
        MendAll();
        // The songs aren't released in between, so the failed attempt must not have left the chart
        // marked as broken.
        play(); // at once
        PlayUntil(1s);
    }
}

TEST_F(DamagedContentTest, ANewPlayerWhoseFirstSongIsDamagedPlaysAnother) {
    // Has to precede OpenSongs, since the menu is to open for a player who is still new.
    PlayerData::SetUserFinishedTutorial(false);
    const auto finishTutorial = [&] {
        // Taps the explanations away until the button is free. If nothing covers it, no tap is
        // made; after 20 the test fails instead of running on.
        for (int taps = 0; !CanBeTapped(&Find("HexagonButton")); ++taps) {
            ASSERT_LT(taps, 20);
            TapAt({960, 300});
            Pass(1s);
        }
    };
    OpenSongs();
    // Broken after the menu has opened, so the song looks playable until the stage wants its
    // notes.
    Break("downloads/" + Songs().CurrentSelected()->AddressableAddress + "/SongInfo/chart.easy.txt", Damage::Cut);
    finishTutorial();
    TapStill("HexagonButton");
    Tap("PlaySongButton");
    PassUntil("the stage", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    TapStill("NoticeMenu/OkButton");
    PassUntil("the songs", [] { return engine::Scenes::CurrentName() == SceneNames::SelectionMenu; });
    // The explanations may be back after the return, and must not hold the player at the damaged
    // song.
    finishTutorial();
    TapStill("SongSelectors/RightSelector");
    EXPECT_EQ(Songs().CurrentIndex, 1);
    // The way back to the packs has to be open too.
    Tap("ReturnButton");
    PassUntil("the packs", [] { return engine::Scenes::CurrentName() == SceneNames::CollectionMenu; });
}

TEST_F(DamagedContentTest, APackOfWhichAFileIsMissingIsEnteredAllTheSame) {
    Load(SceneNames::CollectionMenu);
    Pass(2s);
    // The packs stay loaded, so the loss is met only on entering.
    Break("downloads/" + Packs().CurrentSelected()->SongMenuAddressableAddresses.front() + "/MenuInfo/sample.ogg", Damage::Missing);
    Tap("SongPackMenu/EnterButton");
    Pass(2s);
    // The question depends on the machine's network, so both courses are allowed. The answer is
    // no, and the pack has to open even so.
    if (IsShown("DoubleChoiceMenu")) Tap("DoubleChoiceMenu/DenyButton"); // there may be a way to the internet, but no server
    PassUntil("the songs", [] { return engine::Scenes::CurrentName() == SceneNames::SelectionMenu; });
}

TEST_F(DamagedContentTest, ThePlaylistPlaysWhatItHas) {
    for (const auto& entry : fs::directory_iterator(Whole_ / "resources/AudioAsset/InGamePlaylist")) {
        const fs::path file = entry.path().lexically_relative(Whole_);
        SCOPED_TRACE(file);
        // One song at a time, so the rest of the playlist is there to step in.
        Break(file, Damage::Missing);
        AllowErrors("no song of the playlist"); // the others still have their price
        Load(SceneNames::CollectionMenu);
        Pass(2s);
        // Remembered in order to tell the pack's own music from the playlist's.
        const auto ownMusic = AudioManager::Instance->GetChannelAudioClip(AudioChannel::Music);
        TapStill("InfoMenu/ShowMenuButton");
        EXPECT_TRUE(AudioManager::Instance->ChannelIsPlaying(AudioChannel::Music));
        // The second tap closes the menu, which has to bring back the very clip that played
        // before.
        TapStill("InfoMenu/ShowMenuButton");
        EXPECT_EQ(AudioManager::Instance->GetChannelAudioClip(AudioChannel::Music), ownMusic);
        MendAll();
    }
}

TEST_F(DamagedContentTest, AMissingMemoryIsSaidAndComesBackWhenItCan) {
    // The second pack is shown first, so that there is a text which could wrongly remain when the
    // damaged one is chosen.
    Packs().CurrentList[1]->LoadData->IsUnlocked = true;
    Packs().CurrentIndex = 1;
    Load(SceneNames::CollectionMenu);
    Pass(2s);
    EXPECT_NE(TextOf("MemoryItemSideMenu/PercentageText"), "");
    Break("downloads/MemoryItem/FirstSignal/Cassette/Sprite.png", Damage::Missing);
    TapStill("SongPackMenu/LeftSelector");
    EXPECT_EQ(TextOf("MemoryItemSideMenu/PercentageText"), ""); // not the last pack's
    Tap("MemoryItemSideMenu/ShowButton");
    // The missing item is announced when the player asks for it.
    PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
    TapStill("NoticeMenu/OkButton");
    MendAll();
    // Nothing is released or loaded by the test here: the button itself has to try again.
    TapStill("MemoryItemSideMenu/ShowButton");
    EXPECT_EQ(TextOf("MemoryItemSideMenu/PercentageText"), "0/6");
    EXPECT_FALSE(IsShown("NoticeMenu"));
}

TEST_F(DamagedContentTest, AMissingStoryIsSaidAndKeepsNobody) {
    // Two files of the same story, so it breaks off once at its entry and once at its scene.
    for (const char* story : {"StoryBoard/Version1.0-Ending-Entry-StoryBoard.json", "StoryScene/Verion1.0EndingScene.json"}) {
        SCOPED_TRACE(story);
        Break(fs::path("downloads") / story, Damage::Missing);
        // This entry makes the story begin when the packs are opened.
        PlayerData::AddToPlayerStatusStringPool("verod-izadizov-melt-in-night-after-play-finished");
        Load(SceneNames::CollectionMenu);
        // The notice may come only after some of the story, so taps lead on to it, at most 60 of
        // them.
        for (int taps = 0; !IsShown("NoticeMenu"); ++taps) {
            ASSERT_LT(taps, 60);
            TapAt({960, 300});
            Pass(1s);
        }
        TapStill("NoticeMenu/OkButton");
        // With the notice gone, the menu has to be in full use again: music plays and the packs
        // can be changed.
        EXPECT_TRUE(AudioManager::Instance->ChannelIsPlaying(AudioChannel::Music));
        TapStill("SongPackMenu/RightSelector");
        EXPECT_EQ(Packs().CurrentIndex, 1);
        // Back to the first pack, from which the next round counts.
        TapStill("SongPackMenu/LeftSelector");
        MendAll();
    }
}
