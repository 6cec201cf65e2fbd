/*
 * Checks the shipped content by loading it, not by comparing it with a list. Scenes and templates
 * are built with their assets, stories are matched with the files and flags that refer to them,
 * and addresses are compared between two groups. The last test earns everything once and compares
 * the totals with what it found on disk. Since loops over nothing would pass, several tests also
 * demand that something was found.
 */
#include "tests/GameTest.h"

#include "core/catalogue/ScriptedFunctions.h"
#include "core/catalogue/SongMenuInformation.h"
#include "core/memoryitems/MemoryItemInformation.h"
#include "core/player/PlayerProgressInformation.h"
#include "engine/base/File.h"
#include "engine/content/ContentStore.h"
#include "engine/graphics/Picture.h"
#include "engine/platform/Folders.h"
#include "engine/scene/LoadTemplate.h"

#include <algorithm>
#include <cstdlib>
#include <set>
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
    // Collect gathers the assets that the build asks for, and each is awaited, so a failure shows
    // up here under the name of its file. The fixture has put off the decoding of pictures;
    // without ReadPixels a damaged one would go unnoticed.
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
    // The listing includes the folder of the templates but Load wants the name without it, so the
    // front is cut off.
    for (const std::string& file : templates)
        expectAll(file, [&] { Assets::Load<Template>(file.substr(Template::Folder.size()))->Prototype(); });
}

// Calls for an object before its parts and goes down through arrays as well, so an object is met
// at whatever depth it lies. Plain values end the descent.
void ForEachObject(const Json& json, const std::function<void(const Json&)>& call) {
    if (json.is_object()) call(json);
    if (json.is_structured())
        for (const Json& part : json) ForEachObject(part, call);
}

// A wrong name would only be met by the player who comes that far: of a story's file, of what it shows and plays, of a condition, or of the
// flag that stays when a story was told.
TEST_F(ContentTest, EachStoryIsFoundWithAllItsLinesPicturesAndConditions) {
    const std::filesystem::path downloads = Folders::Program() / "content/downloads";
    // Files that exist are gathered in stories, files that something refers to in played. They are
    // compared after the walk, because a reference may be read before its story.
    std::set<std::filesystem::path> stories, played;
    std::set<std::string> flags, awaitedFlags;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(downloads)) {
        const auto file = entry.path(), folder = file.parent_path();
        if (file.extension() != ".json") continue;
        SCOPED_TRACE(file);
        const Json json = ParseJson(ReadFile(file), file.string());
        if (folder.filename() == "UIStoryBoard") {
            stories.insert(file);
            auto story = LoadTemplateAsync(file.lexically_relative(downloads).string());
            PassUntil("the story", [&] { return story.IsDone(); });
            EXPECT_NO_THROW(story.Take());
        }
        ForEachObject(json, [&](const Json& part) {
            if (part.contains("_RecordKey")) flags.insert(part["_RecordKey"].get<std::string>());
            // A song's story lies in MenuInfo/UIStoryBoard, whether the file that names it is in
            // MenuInfo or one folder above: a/MenuInfo/x.json and a/x.json both lead to
            // a/MenuInfo/UIStoryBoard.
            if (part.contains("StoryBoardName"))
                played.insert((folder.filename() == "MenuInfo" ? folder : folder / "MenuInfo") / "UIStoryBoard" /
                              part["StoryBoardName"].get<std::string>());
            // This path starts one folder above the file's own: in a/b/x.json, "c/d.json" means
            // a/c/d.json.
            if (part.contains("LoadPath")) played.insert(folder.parent_path() / part["LoadPath"].get<std::string>());
            for (const auto& [name, value] : part.items()) {
                if (!name.ends_with("Conditions")) continue;
                // Each condition is looked up by its name and run once, so an unknown name or a
                // bad argument shows itself by throwing. The result doesn't matter here. Flags
                // that are asked for are kept for the comparison at the end.
                for (const auto& condition : FromJson<ScriptedFunctions>(value, name)) {
                    EXPECT_NO_THROW(SerializedBooleanExecutor::GetRunTimeBoolean(condition.Name)(condition));
                    if (condition.Name.ends_with("status pool has key")) awaitedFlags.insert(condition.Argument("key"));
                }
            }
        });
        if (const auto story = json.find("UIStoryBoardSongStory"); story != json.end()) {
            std::istringstream table(ReadFile(downloads / story->at("_LocalizationTableTextAsset").get<std::string>()));
            int last = 0;
            // The highest leading number is taken, as atoi stops at the first character that isn't
            // a digit: "12,Hello" counts as 12. A line without a number counts as 0 and changes
            // nothing.
            for (std::string line; std::getline(table, line);)
                last = std::max(last, std::atoi(line.c_str())); // each begins with its number
            EXPECT_EQ(story->at("_LineCount").get<int>(), last);
        }
    }
    EXPECT_FALSE(stories.empty());
    // Both directions are checked, so neither an orphaned story nor a broken reference passes.
    // Flags are checked one way: one that is left but never awaited is no error.
    for (const auto& story : stories) EXPECT_TRUE(played.contains(story)) << "nothing tells the story " << story;
    for (const auto& story : played) EXPECT_TRUE(stories.contains(story)) << "there is no story " << story;
    for (const std::string& flag : awaitedFlags) EXPECT_TRUE(flags.contains(flag)) << "no story leaves the flag " << flag;
}

TEST_F(ContentTest, WhatAPackShowsOfItselfComesBeforeItsSongs) {
    const auto essential = ContentStore::Addresses("Essential");
    // The count must be exactly 1, so an address that is missing from the essential group fails,
    // and so does one that is listed twice.
    for (const std::string& address : ContentStore::Addresses("Everything"))
        if (address.starts_with("MemoryItem/") || address.contains("/SongPackInfo/"))
            EXPECT_EQ(std::ranges::count(essential, address), 1) << address;
}

// Two of one UUID, and a UUID that a save doesn't keep, would rob players.
TEST_F(ContentTest, WhateverPlayersEarnIsCountedAfterTheNextStart) {
    // Earns everything in the content once, then compares the totals with the number of files and
    // charts that were met.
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
            // A score of 1 per chart makes the total score equal to the number of charts. If two
            // of 10 charts shared a key, the second record would take the place of the first and
            // the totals would be 9.
            record.HighestScore = record.PlayTime = 1;
            record.Save();
            ++charts;
        }
    }
    // The save is replaced by a copy of itself before anything is counted, so the totals rest on
    // what survives that.
    SaveManager::ReplaceSaveFile(SaveManager::GetCurrentDeepCopySaveData());
    const auto progress = PlayerProgressInformation::GetPlayerProgressInformation();
    // The product is zero as soon as one kind wasn't found, in which case its comparison would be
    // 0 with 0 and prove nothing.
    EXPECT_GT(charts * songs * items, 0);
    EXPECT_EQ(progress.TotalScore, charts);
    EXPECT_EQ(progress.TotalChartPlayed, charts);
    EXPECT_EQ(progress.TotalSongUnlocked, songs);
    EXPECT_EQ(progress.TotalMemoryItemUnlocked, items);
}

} // namespace
