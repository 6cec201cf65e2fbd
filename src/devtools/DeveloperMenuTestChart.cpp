/*
 * Lets a chart author pick a chart from the test folder, set speed, automatic hits and test mode,
 * and play it. The choices live in CharterHelper, while Charts_ mirrors the drop-down so that an
 * index leads back to a song and its file. Entering the stage has two steps: HandOverChartAsync
 * reads the level file and stores the stage's data, and only if that succeeds does EnterStageAsync
 * change the scene. A failure is shown as a notice and the menu stays.
 */
#include "core/catalogue/ChartMenuInformation.h"
#include "core/localization/TextManager.h"
#include "editor/core/CharterHelper.h"
#include "engine/base/File.h"
#include "engine/platform/Outside.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Button.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/Toggle.h"
#include "foundation/ControlExtensions.h"
#include "foundation/SerializableObjectDictionary.h"
#include "stage/PreStageData.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/ValueSelectors.h"

#include <algorithm>

namespace QuorBrindlex {

/// Begins test plays: of a chart in the player's own folder of test songs, with or without the chart editor. The choices stay for the next
/// play.
class DeveloperMenuTestChart : public Component {
    void Started() override;
    // Plays the entering half of the loading animation, with the same length and mode as the
    // transition to the stage below.
    Task<> Run() override { return LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.75f, LoadingScreen::Mode::Center); }
    void LoadTestSongs();
    void ChooseChart(int index);
    Task<> EnterStageAsync();
    static Task<> HandOverChartAsync();

    Ref<engine::DropDown> TestChartSongDropdown_;
    Ref<engine::Button> OpenBaseFolderButton_, OpenSubFolderButton_, EnterStageButton_, ReloadSongsButton_;
    Ref<engine::Toggle> AutoHitToggle_, UseTestModeToggle_;
    Ref<FloatValueDoubleSelector> PlayBackSpeedSelectors_;
    Ref<SceneObject> NoSongsHint_;
    DATA(DeveloperMenuTestChart, TestChartSongDropdown_, OpenBaseFolderButton_, OpenSubFolderButton_, EnterStageButton_, ReloadSongsButton_, AutoHitToggle_,
         UseTestModeToggle_, PlayBackSpeedSelectors_, NoSongsHint_)

    struct Chart {
        // Kept apart and not as one joined text, so choosing needs no splitting and a slash in a
        // name does no harm.
        std::string Song, File;
    };
    std::vector<Chart> Charts_; // as the drop-down lists them
};
COMPONENT(DeveloperMenuTestChart)

void DeveloperMenuTestChart::Started() {
    std::filesystem::create_directories(CharterHelper::TestChartDirectoryBasePath());
    // With no song chosen so far, the toggle's state in the scene decides the test mode. Later the
    // author's own choice counts. This must come before the toggle is tied to CharterHelper and
    // before LoadTestSongs, which may choose a song.
    if (CharterHelper::CurrentSelectedSong.empty()) CharterHelper::EnableTestMode(UseTestModeToggle_->IsChecked());
    ToggleExtension::AssignFunctionality(UseTestModeToggle_, [] { return CharterHelper::UseTestMode; }, CharterHelper::EnableTestMode);
    ToggleExtension::AssignFunctionality(AutoHitToggle_, [] { return CharterHelper::UseAutoHit; }, CharterHelper::ChangeUseAutoHit);
    const auto step = [](float by) { return [by](float speed) { return std::clamp(speed + by, 0.25f, 10.f); }; };
    // The label has at least three digits: 0.5 shows as "050%" and 1.25 as "125%". Steps stop at
    // 0.25 and 10.
    PlayBackSpeedSelectors_->AssignFunctionality([] { return CharterHelper::PlayBackSpeed; }, CharterHelper::ChangePlayBackSpeed, step(0.25f), step(-0.25f),
                                                 [](float speed) { return fmt::format("{:03.0f}%", speed * 100); });
    EnterStageButton_->OnClick(this, &DeveloperMenuTestChart::EnterStageAsync);
    OpenBaseFolderButton_->OnClick(this, [] { engine::Outside::OpenFolder(CharterHelper::TestChartDirectoryBasePath()); });
    OpenSubFolderButton_->OnClick(this, [] { engine::Outside::OpenFolder(CharterHelper::SelectedSongDirectoryPath()); });
    ReloadSongsButton_->OnClick(this, &DeveloperMenuTestChart::LoadTestSongs);
    TestChartSongDropdown_->OnChange(this, &DeveloperMenuTestChart::ChooseChart);
    LoadTestSongs();
}

// Reads the folders anew and rebuilds Charts_ and the options in one pass, so that equal indices
// mean the same chart. An earlier choice is found again by song and file; if it is gone, the first
// chart is taken.
void DeveloperMenuTestChart::LoadTestSongs() {
    Charts_.clear();
    std::vector<std::string> options;
    int chosen = 0;
    for (const std::string& song : CharterHelper::GetTestingSongDirectories())
        for (const std::string& file : CharterHelper::GetChartPathsFromSong(CharterHelper::TestChartDirectoryBasePath() / song)) {
            // The size before the push is the index this chart is about to get.
            if (song == CharterHelper::CurrentSelectedSong && file == CharterHelper::CurrentSelectedChart) chosen = int(Charts_.size());
            Charts_.push_back({song, file});
            options.push_back(song + "/" + file);
        }
    TestChartSongDropdown_->SetOptions(options);
    TestChartSongDropdown_->SetValueSilently(chosen);
    // The silent set calls no handler, so the choice is passed on by hand. This matters when the
    // old one has vanished.
    ChooseChart(chosen);
    NoSongsHint_->SetActive(Charts_.empty());
    // With no charts the hint appears and the stage cannot be entered; a reload that finds some
    // reverses both.
    EnterStageButton_->SetInteractable(!Charts_.empty());
}

void DeveloperMenuTestChart::ChooseChart(int index) {
    // Covers the empty list, for which LoadTestSongs passes 0, and negative indices, which turn
    // into huge numbers in the cast. The last choice then stays.
    if (std::size_t(index) >= Charts_.size()) return;
    CharterHelper::ChangeCurrentSelectedSong(Charts_[std::size_t(index)].Song);
    CharterHelper::ChangeCurrentSelectedChart(Charts_[std::size_t(index)].File);
}

Task<> DeveloperMenuTestChart::EnterStageAsync() {
    // Attempt gives a failure back as a value. That allows the notice to be awaited, which C++
    // forbids inside a catch handler. An outcome neither done nor failed ends here quietly.
    const auto handedOver = co_await engine::Attempt(HandOverChartAsync());
    if (handedOver.IsDone()) LoadingScreen::LoadSceneWtihTransition(SceneNames::Stage, true, 0.75f, LoadingScreen::Mode::Center);
    else if (handedOver.IsFailed()) co_await NoticeMenu::DisplayAsync(engine::Describe(handedOver.Error));
}

Task<> DeveloperMenuTestChart::HandOverChartAsync() {
    // Read first, so a missing or broken level file throws before the holder is given anything.
    const auto level = JsonExtensions::DeserializeWithResolver<CharterHelper::TestChartLevelJson>(engine::ReadFile(CharterHelper::ChartTestingLevelJsonPath()));
    PreStageData data;
    data.ReadChartMode = ReadChartMode::FromLocal;
    data.CurrentChartMenu = CharterHelper::GetFakeCharterChartMenuInfo();
    data.AudioLoadPath = CharterHelper::ChartTestingAudioPath().string();
    data.ChartLoadPath = CharterHelper::SelectedChartTxtPath().string();
    data.SongNameString = level.SongName;
    data.DifficultyString = std::to_string(level.DifficultyLevel);
    data.ChartNameString = data.ChartDisplayNameString = level.Difficulty;
    data.ComposerNameString = level.Composer;
    // Asked while the menu's scene is still the current one, so the play leads back to it. After
    // the change of scene the name would be another.
    data.ReturnToScene = data.NextScene = engine::Scenes::CurrentName();
    co_await PreStageDataHolder::SetDataAsync(data);
}

} // namespace QuorBrindlex
