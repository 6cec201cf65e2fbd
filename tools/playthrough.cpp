// Lets a song play itself, drawn offscreen and faster than real time: playthrough [SONG [CHART]]
// Writes a picture every five seconds, and the result as its last line. Without arguments it takes the first song: that is what ./play does
// where there is no display.
#include "core/catalogue/SongMenuInformation.h"
#include "core/catalogue/SongPackInformation.h"
#include "editor/core/CharterHelper.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "headless/HeadlessGame.h"
#include "menus/selection/FinalCheckPointManager.h"
#include "stage/StageDataSource.h"

#include <cstdio>

using namespace QuorBrindlex;

namespace {

constexpr int PictureSeconds = 5;

// Spaces and case don't count, so "nightsky" finds "Night Sky". An empty wish fits every name,
// which is how missing arguments lead to the first song and its first chart.
bool IsNamed(std::string name, std::string wanted) {
    std::erase(name, ' ');
    std::erase(wanted, ' ');
    return wanted.empty() || engine::ToLower(name) == engine::ToLower(wanted);
}

/// The chart to play, in whichever pack it is.
Task<std::pair<std::shared_ptr<SongMenuInformation>, int>> FindAsync(std::string song, std::string chart) {
    auto& packs = *SongPackResourceManager::Instance;
    auto& songs = *SongMenuResourceManager::Instance;
    co_await packs.LoadAsync();
    // The songs are loaded anew for each pack. When a chart is found, the index stays on its pack,
    // since the coroutine returns from within the loop.
    for (packs.CurrentIndex = 0; packs.CurrentSelected(); ++packs.CurrentIndex) {
        songs.Release();
        co_await songs.LoadAsync();
        for (const auto& information : songs.CurrentList)
            for (std::size_t i = 0; i < information->CurrentList.size(); ++i)
                if (IsNamed(information->Name(), song) && IsNamed(information->CurrentList[i]->Name(), chart))
                    co_return {information, int(i)};
    }
    throw engine::ArgumentError("there is no chart \"{}\" of a song \"{}\"", chart, song);
}

void Play(const std::string& songName, const std::string& chartName) {
    engine::HeadlessGame game;
    game.Load("PreloadScene");
    game.PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    // Set before the stage is entered, so that the song is played without input from its first
    // note.
    CharterHelper::UseAutoHit = true;
    bool isStarted = false;
    // The handler holds a share of its own and is never removed here, so the flag must be able to
    // outlive this function.
    const auto hasEnded = std::make_shared<bool>(false);
    // The names are passed as parameters, which the coroutine copies into its own frame. Captures
    // would belong to a lambda that is gone after this statement, while the coroutine still waits.
    engine::Start([](this auto, std::string song, std::string chart) -> Task<> {
        const auto [information, index] = co_await FindAsync(song, chart);
        co_await FinalCheckPointManager::PlayAsync(information, index);
    }(songName, chartName));
    game.PassUntil("the stage", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    StageDataSource::EndSongEvent.Add([hasEnded] { *hasEnded = true; });
    for (int seconds = 0; !*hasEnded; seconds += PictureSeconds) {
        // The loop's condition is tested first, so a stage left after the song's end is no error.
        // The check comes once per picture, before more time passes.
        if (isStarted && engine::Scenes::CurrentName() != SceneNames::Stage) throw engine::Error("the song was left before its end");
        isStarted = true;
        // Time passes before the picture is taken, so the number in its name tells when these five
        // seconds began: 000s shows the game five seconds after the loop's start.
        game.Pass(engine::HeadlessGame::Time(PictureSeconds));
        const auto path = engine::Folders::Program() / "pictures" /
                          fmt::format("{}-{}-{:03}s.png", songName.empty() ? "first" : songName, chartName, seconds);
        game.Look().WritePng(path);
        std::printf("%s\n", path.c_str());
        // Through a pipe the lines would otherwise wait in the buffer, and progress would show
        // late.
        std::fflush(stdout);
    }
    // The grade's name is copied into a string because %s needs a closing zero; the copy lives
    // until printf returns.
    std::printf("score %d grade %s perfect %d good %d miss %d\n", StageDataSource::CurrentScore(),
                std::string(engine::NameOf(StageDataSource::Evaluation())).c_str(),
                StageDataSource::GetNoteHitTypeCounts(NoteHitType::Perfect), StageDataSource::GetNoteHitTypeCounts(NoteHitType::Good),
                StageDataSource::GetNoteHitTypeCounts(NoteHitType::Miss));
}

} // namespace

int main(int count, char** arguments) {
    const std::string song = count > 1 ? arguments[1] : "", chart = count > 2 ? arguments[2] : "";
    return engine::Guarded([&] { return song; }, [&] { Play(song, chart); }) ? 0 : 1;
}
