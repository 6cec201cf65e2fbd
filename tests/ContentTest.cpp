#include "tests/GameTest.h"

#include "core/catalogue/SongMenuInformation.h"
#include "core/memoryitems/MemoryItemInformation.h"
#include "core/player/PlayerProgressInformation.h"
#include "engine/base/File.h"
#include "engine/content/ContentStore.h"
#include "engine/graphics/Picture.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Template.h"

#include <algorithm>
#include <cstdlib>
#include <sstream>

using namespace engine;
using namespace QuorBrindlex;

namespace {

/// The game's own content, as it is shipped.
class ContentTest : public GameTest {};

// An unknown class, member or path, an empty reference and a missing or damaged asset are errors, in a scene that nobody has opened yet
// too.
TEST_F(ContentTest, EverySceneAndTemplateCanBeBuiltWithAllThatItNames) {
    constexpr std::string_view described[] = {".json"};
    const auto expectAll = [](const std::string& file, const std::function<void()>& build) {
        SCOPED_TRACE(file);
        EXPECT_NO_THROW(for (const auto& asset : Assets::Collect(build)) {
            Assets::WaitFor(*asset);
            if (const auto* picture = dynamic_cast<const Picture*>(asset.get())) picture->ReadPixels(); // decodes it
        });
    };
    const std::vector<std::string> scenes = ContentStore::ResourcesIn("scenes", described),
                                   templates = ContentStore::ResourcesIn("templates", described);
    ASSERT_FALSE(scenes.empty() || templates.empty());
    for (const std::string& scene : scenes)
        expectAll(scene, [&] { SceneBuilder::BuildScene(SceneBuilder::Expand(ContentStore::Read(scene, described), scene)); });
    for (const std::string& file : templates)
        expectAll(file, [&] { Assets::Load<Template>(file.substr(Template::Folder.size()))->Prototype(); });
}

TEST_F(ContentTest, EachSongsStoryTellsAllLinesOfItsTable) {
    const std::filesystem::path downloads = Folders::Program() / "content/downloads";
    int stories = 0;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(downloads)) {
        const auto file = entry.path();
        if (file.extension() != ".json" || file.parent_path().filename() != "UIStoryBoard") continue;
        const Json json = ParseJson(ReadFile(file), file.string());
        const auto story = json.find("UIStoryBoardSongStory");
        if (story == json.end()) continue;
        std::istringstream table(ReadFile(downloads / story->at("_LocalizationTableTextAsset").get<std::string>()));
        int last = 0;
        for (std::string line; std::getline(table, line);) last = std::max(last, std::atoi(line.c_str())); // each begins with its number
        EXPECT_EQ(story->at("_LineCount").get<int>(), last) << file;
        ++stories;
    }
    EXPECT_GT(stories, 0);
}

// Two of one UUID, and a UUID that a save doesn't keep, would rob players.
TEST_F(ContentTest, WhateverPlayersEarnIsCountedAfterTheNextStart) {
    int charts = 0, songs = 0, items = 0;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Folders::Program() / "content/downloads")) {
        const auto file = entry.path();
        const bool isSong = file.filename() == "MenuData.json",
                   isItem = file.filename() == "Main.json" && file.string().contains("MemoryItem");
        if (!isSong && !isItem) continue;
        const Json json = ParseJson(ReadFile(file), file.string());
        const auto unlock = [](const std::string& key) { UnlockSaveData(key).Unlock(); };
        if (isItem) {
            unlock(FromJson<MemoryItemJsonLoadData>(json, file.string()).SaveKey());
            ++items;
            continue;
        }
        const auto song = FromJson<SongMenuLoadData>(json, file.string());
        unlock(song.SaveKey());
        ++songs;
        for (const auto& chart : song.Charts) {
            ChartMenuSaveData record(chart->SaveKey());
            record.HighestScore = record.PlayTime = 1;
            record.Save();
            ++charts;
        }
    }
    SaveManager::ReplaceSaveFile(SaveManager::GetCurrentDeepCopySaveData());
    const auto progress = PlayerProgressInformation::GetPlayerProgressInformation();
    EXPECT_GT(charts * songs * items, 0);
    EXPECT_EQ(progress.TotalScore, charts);
    EXPECT_EQ(progress.TotalChartPlayed, charts);
    EXPECT_EQ(progress.TotalSongUnlocked, songs);
    EXPECT_EQ(progress.TotalMemoryItemUnlocked, items);
}

} // namespace
