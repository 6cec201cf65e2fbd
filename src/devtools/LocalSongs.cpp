/*
 * Starts the stage with a song from any folder: it reads the level file, fills the stage's data
 * with its texts and the paths beside it, hands that over and then changes the scene.
 */
#include "devtools/LocalSongs.h"

#include "core/catalogue/ParallexEffectData.h"
#include "editor/core/CharterHelper.h"
#include "engine/base/File.h"
#include "stage/PreStageData.h"
#include "ui/LoadingScreen.h"

namespace QuorBrindlex {

// The texts are taken by value because the coroutine may still run after the caller's arguments
// are gone.
Task<> LocalSongs::EnterStageAsync(std::filesystem::path song, std::string chart, LoadingScreenMode cover, float seconds) {
    const std::string file = (song / "level.json").string();
    // An unreadable level file throws here, before any data is handed over.
    const auto level = engine::FromJson<CharterHelper::TestChartLevelJson>(engine::ParseJson(engine::ReadFile(file), file), file);
    PreStageData data{};
    data.ReadChartMode = ReadChartMode::FromLocal;
    data.CurrentChartMenu = CharterHelper::GetFakeCharterChartMenuInfo();
    data.BackgroundSprites = ParallexEffectData::GetNewParallaxSprite({});
    data.AudioLoadPath = (song / "audio.ogg").string();
    data.ChartLoadPath = (song / chart).string();
    data.SongNameString = level.SongName;
    data.DifficultyString = std::to_string(level.DifficultyLevel);
    data.ChartNameString = data.ChartDisplayNameString = level.Difficulty;
    data.ComposerNameString = level.Composer;
    data.ReturnToScene = data.NextScene = SceneNames::CollectionMenu;
    data.ExitLoadingScreenAnimationMode = LoadingScreenMode::Center;
    co_await PreStageDataHolder::SetDataAsync(std::move(data));
    // Comes after the awaited hand-over, so the stage finds its data when it loads.
    LoadingScreen::LoadSceneWtihTransition(SceneNames::Stage, true, seconds, cover);
}

} // namespace QuorBrindlex
