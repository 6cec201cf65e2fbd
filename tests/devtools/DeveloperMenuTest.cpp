/*
 * Drives the developer menu by taps and typed text, and checks the outcome both on screen and in
 * the state behind it: the save, the player's flags, the chosen chart and the files on disk. The
 * fixture loads the title, creates the menu and opens it, so a test starts by opening the page
 * whose controls it wants to tap. Actions that must fail go through ExpectRefusal, which wants the
 * same reason in the log and in a notice. The song tests talk to a server inside the test process,
 * whose answers they choose themselves.
 */
#include "tests/GameTest.h"
#include "tests/LoopbackServer.h"

#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "devtools/DeveloperDevSongs.h"
#include "devtools/DeveloperMenu.h"
#include "editor/core/CharterHelper.h"
#include "engine/base/File.h"
#include "engine/content/LoadAsync.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/Label.h"
#include "stage/PreStageData.h"

using namespace QuorBrindlex;

namespace {

class DeveloperMenuTest : public GameTest {
protected:
    // The menu arrives through a coroutine some frames after it is asked for, so the tap on its
    // button has to wait until Instance is set. The second wait makes sure that a test's first tap
    // meets an open menu.
    DeveloperMenuTest() {
        LoadTitle();
        Pass(2s);
        // The lambda takes itself by value, so the coroutine's frame keeps its own copy and
        // doesn't depend on the temporary, which is gone at the end of this statement.
        engine::Start(
            [](this auto) -> Task<> { (co_await engine::LoadAsync<engine::Template>("devtools/DeveloperMenu"))->Instantiate(); }());
        PassUntil("the menu", [] { return bool(DeveloperMenu::Instance); });
        Tap("DeveloperMenu/DisplayButton");
        PassUntil("the open menu", [] { return DeveloperMenu::Instance->MenuIsShowing(); });
    }
    void OpenPage(const std::string& name) {
        Tap("Tabs/" + name + "Button");
        Pass(300ms);
        Screenshot("developer-" + name);
    }
    /// What the rows of a list say.
    static std::vector<std::string> Rows(const std::string& list) {
        std::vector<std::string> rows;
        // Children that aren't active are left out, so the result is what the list shows and not
        // what it merely holds. An active row needs a label somewhere below it, because the first
        // one found is read without a check.
        for (const auto& row : engine::ObjectLoop::FindByPath(list)->Children())
            if (row->IsActive()) rows.push_back(row->Find<engine::Label>()->Text());
        return rows;
    }
    void Fill(const std::string& field, const std::string& text) {
        Tap(field);
        Write(text);
        Pass(100ms);
    }
    /// A notice and the log give the reason.
    void ExpectRefusal(const std::string& button, const std::string& reason) { ExpectRefusal(PlaceOf(button), reason); }
    // Works on a point, so that it also serves things that are found by their position, such as a
    // row in a list. The error is announced before the tap, because the tap is what causes it. The
    // notice is closed at the end, which leaves the screen free for the next step.
    void ExpectRefusal(const glm::vec2& place, const std::string& reason) {
        ExpectError(reason);
        TapAt(place);
        PassUntil(reason, [&] { return IsShown("NoticeMenu") && TextOf("NoticeMenu/InfoText").contains(reason); });
        Pass(1s);
        Screenshot("developer-refusal");
        Tap("NoticeMenu/OkButton");
        Pass(1s);
    }
    /// A song with one chart, in a folder of its own.
    static void WriteSong(const std::filesystem::path& folder) {
        // Sound and chart are copied from a song that comes with the program, so the folder holds
        // playable data. The chart's file name has to agree with the difficulty in level.json:
        // "hard" goes with chart.hard.txt.
        const auto content = engine::Folders::Program() / "content/downloads/SongPack/FirstSignal/QuietRelay/SongInfo";
        engine::WriteFileSafely(folder / "level.json",
                                R"({"SongName": "Draft", "Difficulty": "hard", "Composer": "Me", "DifficultyLevel": 7})");
        for (const char* file : {"audio.ogg", "chart.hard.txt"}) engine::WriteFileSafely(folder / file, engine::ReadFile(content / file));
    }
};

// "Another" comes before "Mine" in the alphabet, so a reload that simply took the first song would
// change the choice in the second round. Only when the folder of "Mine" is gone may the choice
// move to the song that is left.
TEST_F(DeveloperMenuTest, TheChosenChartStaysChosenWhenOthersAreAdded) {
    OpenPage("Charts");
    for (const char* song : {"Mine", "Another"}) {
        WriteSong(CharterHelper::TestChartDirectoryBasePath() / song);
        Tap("ReloadSongsButton");
        EXPECT_EQ(CharterHelper::CurrentSelectedSong, "Mine");
    }
    std::filesystem::remove_all(CharterHelper::TestChartDirectoryBasePath() / "Mine");
    Tap("ReloadSongsButton");
    EXPECT_EQ(CharterHelper::CurrentSelectedSong, "Another");
}

TEST_F(DeveloperMenuTest, AChartAuthorsSongIsPlayedInTestMode) {
    OpenPage("Charts");
    EXPECT_FALSE(CharterHelper::UseTestMode);
    WriteSong(CharterHelper::TestChartDirectoryBasePath() / "Draft");
    Tap("ReloadSongsButton");
    EXPECT_EQ(CharterHelper::SelectedChartTxtPath().filename(), "chart.hard.txt");
    Tap("UseTestModeToggle");
    // One step to the right of the normal speed is 1.25.
    Tap("PlayBackSpeedSelectors/RightSelector");
    Pass(100ms);
    EXPECT_EQ(CharterHelper::PlayBackSpeed, 1.25f);
    // The level.json from WriteSong has no entry for a maximum combo, so entering the stage is
    // expected to log this.
    ExpectError("has not set Max Combo");
    Tap("Charts/EnterStageButton");
    PassUntil("the stage", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    EXPECT_TRUE(CharterHelper::UseTestMode);
    EXPECT_EQ(PreStageDataHolder::Current().SongNameString, "Draft");
    // The menu outlives the change of scene, which is why Instance can still be asked here. It has
    // to close by itself, or it would cover the stage.
    PassUntil("the menu's end", [] { return !DeveloperMenu::Instance->MenuIsShowing(); });
}

TEST_F(DeveloperMenuTest, TheSaveAndThePlayersFlagsAreEdited) {
    OpenPage("Save");
    Fill("KeyInputField", "x");
    Fill("ValueInputField", "3");
    Tap("EnterToSaveFileButton");
    Pass(100ms);
    // The list joins the group and the key with a hyphen, so key "x" in group "Test" is shown as
    // "Test-x". Reading it back as an int proves that "3" was stored as a number.
    EXPECT_TRUE(std::ranges::count(Rows("Entries"), "Test-x: 3"));
    EXPECT_EQ(SaveManager::LoadValue<int>("x", 0, "Test"), 3);

    const bool finished = PlayerData::UserFinishedTutorial();
    OpenPage("Player");
    // Showing the page must not set the flag: a toggle that is given its first value could report
    // that as a change by the user.
    EXPECT_EQ(PlayerData::UserFinishedTutorial(), finished);
    Pass(100ms);
    EXPECT_FALSE(Find("InputConfirmButton").Get<engine::Button>()->IsInteractable()) << "a flag has a name";
    Fill("Flags/InputField", "a-new-flag");
    Tap("InputConfirmButton");
    Pass(100ms);
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("a-new-flag"));
    Tap("Elements/Row");
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    // The first row may belong to another flag that was there before. The new flag is therefore
    // asked for only when the list has become empty; otherwise the question is about a name that
    // was never added.
    EXPECT_FALSE(PlayerData::PlayerStatusStringPoolContainsKey(Rows("Elements").empty() ? "a-new-flag" : "nothing"));
    for (const char* page : {"Content", "Other", "Figures"}) OpenPage(page);
}

TEST_F(DeveloperMenuTest, TestScenesAreOneButtonAway) {
    const struct {
        const char *Button, *Scene;
    } cases[] = {{"TestSceneButton", "test"}, {"UIStoryBoardPlaygroundButton", "StoryBoardPlayground"}};
    for (const auto& [button, scene] : cases) {
        OpenPage("Other");
        Tap(button);
        PassUntil(scene, [scene] { return engine::Scenes::CurrentName() == scene; });
        Pass(2s);
        // Both sides must not be plain character pointers, since == would then compare addresses
        // and not letters.
        if (scene == std::string("test")) {
            Tap("Beats/120");
            Pass(2s);
            // Two seconds at 120 beats a minute are 4 beats. The tolerance of 0.2 beats is a tenth
            // of a second.
            EXPECT_NEAR(std::stof(engine::ObjectLoop::FindByPath("BeatCountText")->Get<engine::Label>()->Text()), 4, 0.2f);
        }
        Tap("Canvas/Back");
        PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
        Pass(5s);
        // The menu is still there after the way back to the title, but has to be opened again
        // before the next round can tap its tabs.
        Tap("DeveloperMenu/DisplayButton");
        Pass(500ms);
    }
}

TEST_F(DeveloperMenuTest, SongsComeFromTheDevelopersServer) {
    std::string catalogue = R"({"Sketch/chart.easy.txt": {"Size": 5, "ModificationDate": "2024-05-17T10:30:05Z"}})";
    // The catalogue is captured by reference, so a later assignment to it changes what the server
    // answers. Any other path gets "chart", whose five bytes agree with the Size in the catalogue.
    LoopbackServer server([&](const std::string& path) -> LoopbackServer::Reply { return {path == "/catalog" ? catalogue : "chart"}; });
    OpenPage("Songs");
    const auto downloader = engine::ObjectLoop::Find<DeveloperDevSongDownloader>();
    downloader->RemoteBaseURL = server.Address + "/files";
    downloader->RemoteCatalogURL = server.Address + "/catalog";
    const auto folder = DeveloperDevSongDownloader::LocalDevSongPath();
    // This file isn't in the catalogue, so the download has to remove it along with its folder.
    engine::WriteFileSafely(folder / "Old/chart.txt", "forgotten");

    Tap("Songs/ReloadButton");
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the song", [&] { return exists(folder / "Sketch/chart.easy.txt") && !exists(folder / "Old"); });
    Pass(1s);
    EXPECT_EQ(Rows("Songs/Charts"), std::vector<std::string>{"Sketch/chart.easy.txt"});

    const struct {
        const char* Date;
        // Measured against the 10:30:05Z of the first catalogue, one second later is still the
        // same file, while 1.01 seconds later is a newer one. 18:30:06+08:00 is the same instant
        // as 10:30:06Z, so the offset has to be taken into account. An older date on the server
        // never asks for a download.
        std::size_t Files;
    } cases[] = {
        {"2024-05-17T10:30:06Z", 0}, {"2024-05-17T10:30:06.01Z", 1}, {"2024-05-17T18:30:06+08:00", 0}, {"2024-05-16T10:30:05Z", 0}};
    for (const auto& [date, files] : cases) {
        // Doubled braces are how fmt writes a single one, so the result is ordinary JSON around
        // the date.
        catalogue = fmt::format(R"({{"Sketch/chart.easy.txt": {{"Size": 5, "ModificationDate": "{}"}}}})", date);
        auto needed = downloader->GetNeedUpdateFiles();
        PassUntil("the answer", [&] { return needed.IsDone(); });
        EXPECT_EQ(needed.Take().Files.size(), files) << date;
    }

    // The path would lead out of the folder for songs and onto a save. The refusal has to come
    // straight from the reload button, before there is a question to confirm.
    catalogue = R"({"../player.sav": {"Size": 5, "ModificationDate": "2025-05-17T10:30:05Z"}})";
    ExpectRefusal("Songs/ReloadButton", "outside of its folder");
}

// Each refusal has to name its cause: the missing song, the setting that is absent, the server's
// status, the missing file or the text that is no number.
TEST_F(DeveloperMenuTest, WhatFailsSaysWhy) {
    OpenPage("Charts");
    ExpectRefusal("Charts/EnterStageButton", "no song");
    OpenPage("Songs");
    // The addresses haven't been set at this point, so the notice has to name the setting that
    // would supply them.
    ExpectRefusal("Songs/ReloadButton", "DEVELOPER_SONGS_ADDRESS");
    // The catalogue is answered but its file is not, so the failure comes only after the download
    // was confirmed. That is why the confirm button is the one expected to be refused.
    LoopbackServer server([](const std::string& path) -> LoopbackServer::Reply {
        return path == "/catalog.json"
                   ? LoopbackServer::Reply{R"({"Sketch/chart.txt": {"Size": 5, "ModificationDate": "2024-05-17T10:30:05Z"}})"}
                   : LoopbackServer::Reply{"", 404};
    });
    const auto downloader = engine::ObjectLoop::Find<DeveloperDevSongDownloader>();
    downloader->RemoteBaseURL = server.Address;
    downloader->RemoteCatalogURL = server.Address + "/catalog.json";
    Tap("Songs/ReloadButton");
    Pass(1s);
    ExpectRefusal("DoubleChoiceMenu/ConfirmButton", "404");
    EXPECT_FALSE(exists(DeveloperDevSongDownloader::LocalDevSongPath() / "Sketch"));

    engine::WriteFileSafely(DeveloperDevSongDownloader::LocalDevSongPath() / "Bare/chart.txt", "section offset:0 bpm:60");
    Find("SortModeDropDown").Get<engine::DropDown>()->SetValue(2);
    Pass(100ms);
    // Found by position: 374 above the middle of the list's view, since y grows upwards. The
    // folder "Bare" has a chart but no level.json, and the notice has to name that file.
    ExpectRefusal(PlaceOf("Songs/ChartsView") + glm::vec2(0, 374), "Bare/level.json"); // the first row
    OpenPage("Save");
    Fill("KeyInputField", "x");
    Fill("ValueInputField", "three");
    ExpectRefusal("EnterToSaveFileButton", "three");
}

} // namespace
