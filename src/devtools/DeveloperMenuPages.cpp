/*
 * Fills the pages of the developer menu with behaviour: download figures, scene shortcuts and
 * rating figures, window sizes, overlay switches and test plays. Each page is a component whose
 * Started ties its buttons, toggles and lists to handlers; most of these call straight into static
 * helpers and keep nothing in the page. Notices and questions are coroutines, so a handler either
 * starts one and returns or hands its task to the button. The overlay page writes the static flags
 * that DeveloperOverlay reads, while the test chart page keeps its choices in CharterHelper and
 * enters the stage through LocalSongs.
 */
#include "core/player/PlayerData.h"
#include "core/services/PlatformServices.h"
#include "devtools/DeveloperMenu.h"
#include "devtools/DeveloperOverlay.h"
#include "devtools/LocalSongs.h"
#include "devtools/TellFailure.h"
#include "editor/core/CharterHelper.h"
#include "engine/base/Text.h"
#include "engine/content/ContentStore.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/platform/Folders.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/DropDown.h"
#include "foundation/ControlExtensions.h"
#include "foundation/FloatExtensions.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/KeyValuePairStringBuilder.h"
#include "stage/PreStageData.h"
#include "ui/KeyMenuManager.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/ValueSelectors.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Button, engine::DropDown, engine::Toggle;

// Starts the notice and returns at once, so that plain handlers which are no coroutines can use
// it. Code after a call runs while the notice is still open.
static void Tell(std::string text) { engine::Start(NoticeMenu::DisplayAsync(std::move(text))); }

/// A long list would push the notice's button off the screen.
static std::string InTwoColumns(const std::string& text) {
    // Up to 12 lines come back unchanged. Beyond that neighbours share a row, because an even
    // index is followed by spaces and an odd one by a line break: 13 lines become 7 rows, the last
    // with one entry.
    const auto lines = engine::Split(text, '\n');
    if (lines.size() <= 12) return text;
    std::string columns;
    for (std::size_t i = 0; i < lines.size(); ++i) columns += lines[i] + (i % 2 == 0 ? "   " : "\n");
    return "<size=16>" + columns + "</size>";
}

static void ChangeTo(const char* scene) { LoadingScreen::LoadSceneWtihTransition(scene, true, 0.75f, LoadingScreenMode::Center); }

static Task<> TellDownloadSizeAsync() {
    const std::int64_t size = co_await engine::ContentStore::MissingBytesAsync("Everything");
    co_await NoticeMenu::DisplayAsync("Download Size: " + IntegerExtensions::IntToHumanReadableFileSize(size));
}

/// What was downloaded.
class DeveloperMenuHotUpdate : public Component {
    void Started() override {
        ClearCacheButton_->OnClick(this, [] {
            // A false result shows no notice, so the click then has no visible answer here.
            if (engine::ContentStore::ClearDownloads()) Tell("Cleared Cache!");
        });
        // The task is returned, not started here, so OnClick receives it, and a failure while
        // asking for the size passes through TellFailureAsync.
        CheckDownloadSizeButton_->OnClick(this, [] { return TellFailureAsync(TellDownloadSizeAsync()); });
    }
    Ref<Button> ClearCacheButton_, CheckDownloadSizeButton_;
    DATA(DeveloperMenuHotUpdate, ClearCacheButton_, CheckDownloadSizeButton_)
};
COMPONENT(DeveloperMenuHotUpdate)

/// Shortcuts and figures of all kinds.
class DeveloperMenuOther : public Component {
    void Started() override;
    void OfferResolutions(glm::ivec2 present);
    static std::string RatingFacts();
    static Task<> ClearRatingAsync();
    Task<> KillAsync();

    Ref<Button> JumpEndScreenButton_, TestSceneButton_, JumpStartMenuButton_, UIStoryBoardPlaygroundButton_, FullScreenButton_,
        RatingButton_, AllTimeRatingButton_, RecentTimeRatingButton_, ClearRatingButton_, AddKeyButton_, OpenPersistentPathButton_,
        KillDevMenuButton_, OpenGameStoreButton_, QuitButton_;
    Ref<DropDown> ResolutionDropDown_;
    DATA(DeveloperMenuOther, JumpEndScreenButton_, TestSceneButton_, JumpStartMenuButton_, UIStoryBoardPlaygroundButton_, FullScreenButton_,
         RatingButton_, AllTimeRatingButton_, RecentTimeRatingButton_, ClearRatingButton_, AddKeyButton_, OpenPersistentPathButton_,
         KillDevMenuButton_, OpenGameStoreButton_, QuitButton_, ResolutionDropDown_)
    std::vector<glm::ivec2> Resolutions_;
};
COMPONENT(DeveloperMenuOther)

void DeveloperMenuOther::Started() {
    // Takes a function instead of finished text, because the ratings may be asked for only once
    // they are loaded. An argument built beforehand would read them before this check.
    const auto tellRating = [](auto text) { Tell(PlayerData::PlayerRatingLoaded() ? InTwoColumns(text()) : "Player Rating Not Loaded!"); };
    JumpEndScreenButton_->OnClick(this, [] {
        // The end screen is entered only when a chart was handed over earlier; otherwise a notice
        // takes its place.
        if (PreStageDataHolder::Current().CurrentChartMenu) ChangeTo(SceneNames::EndScreen);
        else Tell("No song was played yet");
    });
    TestSceneButton_->OnClick(this, [] { ChangeTo("test"); });
    JumpStartMenuButton_->OnClick(this, [] { ChangeTo(SceneNames::StartMenu); });
    UIStoryBoardPlaygroundButton_->OnClick(this, [] { ChangeTo("StoryBoardPlayground"); });
    FullScreenButton_->OnClick(this, [] { engine::Window::SetFullScreen(!engine::Window::IsFullScreen()); });
    RatingButton_->OnClick(this, [=] { tellRating(RatingFacts); });
    AllTimeRatingButton_->OnClick(this, [=] { tellRating([] { return PlayerData::AllTimeRating()->ToString(); }); });
    RecentTimeRatingButton_->OnClick(this, [=] { tellRating([] { return PlayerData::RecentTimeRating()->ToString(); }); });
    ClearRatingButton_->OnClick(this, [] { engine::Start(ClearRatingAsync()); });
    AddKeyButton_->OnClick(this, [] {
        // Without a key menu the click does nothing.
        if (KeyMenuManager::Instance) KeyMenuManager::AddKey(100);
    });
    OpenPersistentPathButton_->OnClick(this, [] { OpenDirectoryHelper::OpenFolder(engine::Folders::Data().string()); });
    KillDevMenuButton_->OnClick(this, [this] { engine::Start(KillAsync()); });
    OpenGameStoreButton_->OnClick(this, [] { GameStoreHelper::OpenGameStore(); });
    // Start is given a Task, so this small coroutine wraps the wait for Quit. Its closure is taken
    // by value and thus lives in the coroutine frame, not in the temporary lambda.
    QuitButton_->OnClick(this, [] { engine::Start([](this auto) -> Task<> { co_await engine::App::Quit(); }()); });
    // All that follows concerns the size of a window. A handler that phones need as well must be
    // tied above this line.
    if (engine::Device::Facts().IsPhone) return;
    engine::Watch(this, engine::Window::Size, [this](glm::ivec2 present) { OfferResolutions(present); });
    // The index counts in Resolutions_, which therefore has to keep the order of the options
    // shown. An index outside it throws from at().
    ResolutionDropDown_->OnChange(this, [this](int chosen) {
        engine::Window::SetSize(Resolutions_.at(std::size_t(chosen)));
        OfferResolutions(engine::Window::Size()); // a full screen keeps its size
    });
}

// Reads both ratings without a check of its own, so call it through tellRating, which first makes
// sure that they are loaded.
std::string DeveloperMenuOther::RatingFacts() {
    KeyValuePairStringBuilder facts;
    facts.Add("All Time Count", std::to_string(PlayerData::AllTimeRating()->GetMaxCount()));
    facts.Add("All Time Total Score", fmt::format("{}", PlayerData::AllTimeRating()->GetTotalRating()));
    facts.Add("Recent Time Count", std::to_string(PlayerData::RecentTimeRating()->GetMaxCount()));
    facts.Add("Recent Time Total Score", fmt::format("{}", PlayerData::RecentTimeRating()->GetTotalRating()));
    facts.Add("Rating", fmt::format("{}", PlayerData::GetPlayerRating()));
    return facts.GetDisplayString();
}

Task<> DeveloperMenuOther::ClearRatingAsync() {
    // Any answer but Yes leaves the rating as it is. The function is static and uses no page, so
    // it does not matter to it whether the page still exists when the answer comes.
    if (co_await DoubleChoiceMenu::WarnAsync("Clear your rating & restart game?") != DoubleChoiceMenu::Decision::Yes) co_return;
    PlayerData::ClearPlayerRating();
    LoadingScreen::RestartGame();
}

Task<> DeveloperMenuOther::KillAsync() {
    // Nothing follows the destruction, so this coroutine touches no member once the menu has been
    // told to go. Keep it the last step.
    if (co_await DoubleChoiceMenu::GetDecisionAsync("Kill Developer Menu? (You will need to restart the game.)") ==
        DoubleChoiceMenu::Decision::Yes)
        DeveloperMenu::Instance->DestroyDeveloperMenu();
}

// As a tablet would show the game, at several sizes. What the window has now, and had at first, is always among them.
void DeveloperMenuOther::OfferResolutions(glm::ivec2 present) {
    // Set by the first call in the run of the program and kept from then on, even for a later
    // instance of this page.
    static const glm::ivec2 first = present;
    // The sizes derive from the height of the screen, not of the window, so resizing the window
    // does not shrink the offers. At a height of 1080 the full size is 1440 x 1080, and the factor
    // 0.8 gives 1152 x 864.
    const int height = engine::Window::ScreenFacts().Size.y;
    Resolutions_.clear();
    for (const float factor : {1.f, 0.9f, 0.8f, 0.7f, 0.6f})
        Resolutions_.emplace_back(int(float(int(4 * float(height) / 3)) * factor), int(factor * float(height)));
    // Each size is looked for before it is added, so a present size equal to the first one or to a
    // computed one is listed once.
    for (const glm::ivec2 size : {first, present})
        if (std::ranges::count(Resolutions_, size) == 0) Resolutions_.push_back(size);
    std::vector<std::string> texts;
    for (const glm::ivec2 size : Resolutions_) texts.push_back(fmt::format("{} x {}", size.x, size.y));
    ResolutionDropDown_->SetOptions(texts);
    // The search cannot miss, since the loop above has put the present size in. The value is set
    // silently because the change handler would set the window size and come back here.
    ResolutionDropDown_->SetValueSilently(int(std::ranges::find(Resolutions_, present) - Resolutions_.begin()));
}

/// Switches what is seen above the game.
class DeveloperMenuProfiler : public Component {
    void Started() override {
        using Overlay = DeveloperOverlay;
        // Pairs each toggle with a reference to the overlay's own flag, so a new switch needs one
        // more row and no further handler.
        const struct {
            Ref<Toggle> Toggle;
            bool& IsShown;
        } toggles[] = {{ShowFPSToggle_, Overlay::ShowsFrameRate},
                       {ShowRamToggle_, Overlay::ShowsMemory},
                       {ShowAudioToggle_, Overlay::ShowsAudio},
                       {ShowAdvancedToggle_, Overlay::ShowsAdvanced},
                       {ShowDebugConsoleToggle_, Overlay::ShowsConsole}};
        // The handlers capture isShown by reference, which here means the static flag itself and
        // not the local table. They stay valid after the table is gone.
        for (const auto& [toggle, isShown] : toggles) {
            // Every start of this page switches the five displays off, before the toggle is given
            // its way to read the flag.
            isShown = false;
            ToggleExtension::AssignFunctionality(toggle, [&isShown] { return isShown; }, [&isShown](bool isOn) { isShown = isOn; });
        }
    }
    Ref<Toggle> ShowFPSToggle_, ShowRamToggle_, ShowAudioToggle_, ShowAdvancedToggle_, ShowDebugConsoleToggle_;
    DATA(DeveloperMenuProfiler, ShowFPSToggle_, ShowRamToggle_, ShowAudioToggle_, ShowAdvancedToggle_, ShowDebugConsoleToggle_)
};
COMPONENT(DeveloperMenuProfiler)

/// Starts the stage with a chart that is being written. Here alone the chart author's test mode is switched on, and with it the editor.
class DeveloperMenuTestChart : public Component {
    void Started() override;
    void LoadTestSongs();
    void ChooseSong(int index);
    Task<> EnterStage();

    Ref<DropDown> TestChartSongDropdown_;
    Ref<Button> OpenBaseFolderButton_, OpenSubFolderButton_, EnterStageButton_, UseLastSongButton_, ViewStagePositionButton_,
        ReloadSongsButton_;
    Ref<Toggle> AutoHitToggle_, UseTestModeToggle_;
    Ref<FloatValueDoubleSelector> PlayBackSpeedSelectors_;
    DATA(DeveloperMenuTestChart, TestChartSongDropdown_, OpenBaseFolderButton_, OpenSubFolderButton_, EnterStageButton_, UseLastSongButton_,
         ViewStagePositionButton_, ReloadSongsButton_, AutoHitToggle_, UseTestModeToggle_, PlayBackSpeedSelectors_)
};
COMPONENT(DeveloperMenuTestChart)

void DeveloperMenuTestChart::Started() {
    std::filesystem::create_directories(CharterHelper::TestChartDirectoryBasePath()); // so that its button can open it
    EnterStageButton_->OnClick(this, [this] { return TellFailureAsync(EnterStage()); });
    // There is no last song yet; EnterStage makes the button usable after the first successful
    // entry.
    UseLastSongButton_->SetInteractable(false);
    // The toggles and the speed read and write CharterHelper, so the choices do not depend on the
    // life of this page.
    ToggleExtension::AssignFunctionality(UseTestModeToggle_, [] { return CharterHelper::UseTestMode; }, CharterHelper::EnableTestMode);
    ToggleExtension::AssignFunctionality(AutoHitToggle_, [] { return CharterHelper::UseAutoHit; }, CharterHelper::ChangeUseAutoHit);
    // Makes a function that moves a speed by one step and keeps it from 0.25 to 10. A step down
    // from 0.25 gives 0, which is raised to 0.25 again.
    const auto stepBy = [](float step) { return [step](float speed) { return std::clamp(speed + step, 0.25f, 10.f); }; };
    PlayBackSpeedSelectors_->AssignFunctionality([] { return CharterHelper::PlayBackSpeed; }, CharterHelper::ChangePlayBackSpeed,
                                                 stepBy(0.25f), stepBy(-0.25f),
                                                 [](float speed) { return FloatExtensions::ToInvariantString(speed * 100, "000") + "%"; });
    ViewStagePositionButton_->OnClick(this, [] { ChangeTo(SceneNames::ViewStagePosition); });
    OpenBaseFolderButton_->OnClick(this, [] { OpenDirectoryHelper::OpenFolder(CharterHelper::TestChartDirectoryBasePath().string()); });
    OpenSubFolderButton_->OnClick(this, [] { OpenDirectoryHelper::OpenFolder(CharterHelper::SelectedSongDirectoryPath().string()); });
    ReloadSongsButton_->OnClick(this, [this] { LoadTestSongs(); });
    TestChartSongDropdown_->OnChange(this, [this](int index) { ChooseSong(index); });
    // Comes last and also chooses a song, so a chart is selected without a touch on the list,
    // provided there is one.
    LoadTestSongs();
}

void DeveloperMenuTestChart::LoadTestSongs() {
    std::vector<std::string> charts;
    for (const std::string& song : CharterHelper::GetTestingSongDirectories())
        for (const std::string& chart : CharterHelper::GetChartPathsFromSong(CharterHelper::TestChartDirectoryBasePath() / song))
            charts.push_back(song + "/" + chart);
    // The author's choice stays, wherever a new folder has moved it in the list.
    const auto chosen = std::ranges::find(charts, CharterHelper::CurrentSelectedSong + "/" + CharterHelper::CurrentSelectedChart);
    // Taken before the list is moved away below, as the iterator would no longer serve afterwards.
    // A choice that has vanished falls back to the first entry. With an empty list the index is 0
    // too, which ChooseSong accepts.
    const int index = chosen == charts.end() ? 0 : int(chosen - charts.begin());
    TestChartSongDropdown_->SetOptions(std::move(charts));
    TestChartSongDropdown_->SetValueSilently(index);
    // Needed because the silent set above does not bring the choice to CharterHelper.
    ChooseSong(index);
}

void DeveloperMenuTestChart::ChooseSong(int index) {
    const auto& charts = TestChartSongDropdown_->Options();
    if (charts.empty()) return; // the last choice stays
    const std::string& chosen = charts.at(std::size_t(index));
    // Splits at the first slash, the one LoadTestSongs put in: "song/hard.txt" gives the song
    // "song" and the chart "hard.txt". Further slashes would stay with the chart.
    const auto slash = chosen.find('/');
    CharterHelper::ChangeCurrentSelectedSong(chosen.substr(0, slash));
    CharterHelper::ChangeCurrentSelectedChart(chosen.substr(slash + 1));
}

Task<> DeveloperMenuTestChart::EnterStage() {
    // Thrown before anything is handed over. Both buttons run this inside TellFailureAsync, so the
    // message has a way to the author.
    if (CharterHelper::CurrentSelectedChart.empty())
        throw engine::StateError("there is no song in \"{}\"", CharterHelper::TestChartDirectoryBasePath().string());
    co_await LocalSongs::EnterStageAsync(CharterHelper::SelectedSongDirectoryPath(), CharterHelper::CurrentSelectedChart,
                                         LoadingScreenMode::Center, 0.75f);
    // Reached only if the entry did not throw, so a failed attempt leaves the button as it was.
    UseLastSongButton_->SetInteractable(true);
    UseLastSongButton_->SetClick(this, [this] { return TellFailureAsync(EnterStage()); });
}

} // namespace QuorBrindlex
