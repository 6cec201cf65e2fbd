/*
 * Builds ready-made play requests for the tutorial and the credits song. Both go through
 * MakeRequest, which puts together the chart's menu data and derives the file paths from an
 * address; title, destinations and loading screen are filled in afterwards. The tutorial's request
 * is ready at once, while that of the credits has to wait until its background picture is found
 * and loaded. The caller gets the request by value: nothing here stores it or starts the song.
 */
#include "stage/SpecialSongAccessor.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/catalogue/ParallexEffectData.h"
#include "engine/content/LoadAsync.h"
#include "foundation/Singletons.h"
#include "foundation/content/AddressablePathLookUp.h"
#include "ui/LoadingScreen.h"

namespace QuorBrindlex {

/// What both have in common. The chart has no record, and is in no catalogue.
static PreStageData MakeRequest(const std::string& address, const std::string& chartName, int maxCombo,
                                ParallexEffectData::Pictures background) {
    auto chart = std::make_shared<ChartMenuJsonData>();
    chart->MaxCombo = maxCombo;
    auto information = std::make_shared<ChartMenuInformation>(address);
    // The menu information takes save data and chart data together, so a new save entry is made
    // under the chart's own key.
    information->CombineSaveLoadDatas(std::make_shared<ChartMenuSaveData>(chart->SaveKey()), chart);

    PreStageData request;
    request.ReadChartMode = ReadChartMode::FromAddressable;
    request.CurrentChartMenu = information;
    request.BackgroundSprites = ParallexEffectData::GetNewParallaxSprite(std::move(background));
    request.AudioLoadPath = address + "/audio.ogg";
    // For the tutorial this gives "SpecialSong/Tutorial/chart.tutorial.txt", for the hard credits
    // chart "SpecialSong/Version-1.0-Credits/chart.hard.txt".
    request.ChartLoadPath = address + "/chart." + chartName + ".txt";
    request.DifficultyString = "0";
    request.ChartNameString = request.ChartDisplayNameString = chartName;
    request.ComposerNameString = "QuorBrindlex";
    request.GoToEndScreenWhenEnd = false;
    request.EnableSkip = true;
    request.EnableReturn = false;
    return request;
}

PreStageData SpecialSongAccessor::GetTutorialPreStageData(std::string nextScene, std::string returnToScene) {
    PreStageData request = MakeRequest("SpecialSong/Tutorial", "tutorial", 110, ParallexEffectData::TitleNight());
    request.CurrentChartMenu->LoadData->Name = "tutorial";
    request.SongNameString = "introduction";
    request.NextScene = nextScene;
    request.ReturnToScene = returnToScene;
    request.ExitLoadingScreenAnimationMode = LoadingScreenMode::Center;
    return request;
}

/// Whatever kind of picture it is.
static engine::Task<std::shared_ptr<engine::Picture>> LoadBackgroundAsync(std::string address) {
    // The prefix ends in a dot, so background.png and background.jpg both match but
    // background2.png doesn't. The first match in the listing wins; with none, an error is thrown
    // and no null picture is returned.
    const std::string start = address + "/Background/background.";
    for (const std::string& file : co_await AddressablePathLookUp::GetAllFilePathsInDirectoryAddressAsync(address + "/Background"))
        if (file.starts_with(start)) co_return co_await engine::LoadAsync<engine::Picture>(file);
    throw engine::ContentError("there is no picture {}png or jpg", start);
}

engine::Task<PreStageData> SpecialSongAccessor::GetVersion1_0CreditPreStageDataAsync(std::string chartName) {
    return GetVersion1_0_CreditPRestageDataAsync(chartName, SceneNames::StartMenu);
}

engine::Task<PreStageData> SpecialSongAccessor::GetVersion1_0_CreditPRestageDataAsync(std::string chartName,
                                                                                      std::string returnToSceneName) {
    static constexpr std::pair<std::string_view, int> maxCombos[] = {{"easy", 48}, {"medium", 283}, {"hard", 810}};
    // The table gives the highest combo for a chart name, so "hard" finds 810. A name outside it
    // is refused before a picture is loaded or a path is built from it.
    const auto* chart = std::ranges::find(maxCombos, chartName, &std::pair<std::string_view, int>::first);
    if (chart == std::end(maxCombos)) throw engine::ArgumentError("the credits have no chart \"{}\"", chartName);

    const std::string address = "SpecialSong/Version-1.0-Credits";
    PreStageData request = MakeRequest(address, chartName, chart->second, {co_await LoadBackgroundAsync(address)});
    request.SongNameString = "The Last Lamp";
    request.NextScene = request.ReturnToScene = returnToSceneName;
    request.ExitLoadingScreenAnimationMode = LoadingScreenMode::PureBlackTBC;
    request.ExitLoadingScreenAnimationDurationInSecond = 4;
    co_return request;
}

} // namespace QuorBrindlex
