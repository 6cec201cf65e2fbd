/*
 * Brings scenes and templates of the game onto the screen one at a time, either alive or still.
 * Scenes and Templates list what there is to show. EnterAsync goes to a scene the way the game
 * would, and first requests a song or earns a result where the scene needs one; Open shows a menu
 * with sample data. ShowStill instead edits the text of a scene or template until only what is
 * seen remains, and then builds it in place of the current scene.
 */
#include "devtools/Showcase.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/catalogue/SongMenuInformation.h"
#include "core/catalogue/SongPackInformation.h"
#include "core/localization/TextManager.h"
#include "core/localization/TextTag.h"
#include "engine/base/Text.h"
#include "engine/content/ContentStore.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Renderer.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "engine/scene/Template.h"
#include "engine/task/Waits.h"
#include "engine/ui/WantedSize.h"
#include "menus/selection/FinalCheckPointManager.h"
#include "online/SaveFileMenu.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"

#include <algorithm>
#include <set>

namespace QuorBrindlex {

using engine::ObjectText, engine::Template;

// --- What there is -------------------------------------------------------------------------------------------------------------------

static constexpr std::string_view Json[] = {".json"};

// Cuts the folder and its slash off, so "templates/online/SaveFileMenu" becomes
// "online/SaveFileMenu". The exclusions are prefixes: "test" also drops any longer name that
// begins with it.
static std::vector<std::string> AllBut(std::string_view folder, std::initializer_list<std::string_view> developers) {
    std::vector<std::string> names;
    for (const std::string& file : engine::ContentStore::ResourcesIn(folder, Json)) {
        const std::string name = file.substr(folder.size() + 1);
        if (std::ranges::none_of(developers, [&](std::string_view theirs) { return name.starts_with(theirs); })) names.push_back(name);
    }
    return names;
}

std::vector<std::string> Showcase::Scenes() { return AllBut("scenes", {"StoryBoardPlayground", "test", "ViewStagePosition", "Widgets"}); }

static void FindParts(const engine::Json& text, std::set<std::string>& parts) {
    // Notes the template named by "use" at this level; the loop then goes down into objects and
    // arrays alike, so parts are found at any depth.
    if (const auto used = text.find("use"); text.is_object() && used != text.end()) parts.insert(*used);
    for (const auto& inner : text)
        if (inner.is_structured()) FindParts(inner, parts);
}

std::vector<std::string> Showcase::Templates() {
    std::vector<std::string> names = AllBut("templates", {"devtools/", "editor/", "widgets/"});
    std::set<std::string> parts;
    // Gathers the parts from the listed scenes and templates, then strikes them from the names: a
    // template used inside another is seen there already. Files of the developers are not
    // searched, so a template used only by them stays listed.
    for (const auto& [folder, files] : {std::pair("scenes/", Scenes()), {"templates/", names}})
        for (const std::string& name : files)
            FindParts(engine::SceneText::Parse(engine::ContentStore::Read(folder + name, Json), name), parts);
    std::erase_if(names, [&](const std::string& name) { return parts.contains(name); });
    return names;
}

// --- Alive ---------------------------------------------------------------------------------------------------------------------------

static Task<> RequestFirstSongAsync() {
    auto& songs = *SongMenuResourceManager::Instance;
    // Packs are loaded before the song list is looked at, and songs only if that list is still
    // empty. The selected song is asked for after both.
    co_await SongPackResourceManager::Instance->LoadAsync();
    if (songs.CurrentList.empty()) co_await songs.LoadAsync();
    const auto song = songs.CurrentSelected();
    co_await song->LoadIntermediateAssetsAsync();
    PreStageData request = co_await FinalCheckPointManager::MakeRequestAsync(song);
    request.ReturnToScene = request.NextScene = SceneNames::SelectionMenu;
    co_await PreStageDataHolder::SetDataAsync(std::move(request));
}

/// As if its notes had been met: a few of them not, so that nothing stays empty.
static Task<> EarnResultAsync() {
    // The counts are valid only once the stage's song runs, so this waits for it.
    co_await engine::Until([] { return !StageDataSource::SongIsPaused(); });
    // The four calls add up to the full combo. With 500 notes, 25 are good, split into 12 and 13
    // with offsets of opposite sign, 2 are missed and 473 are perfect.
    const int all = StageDataSource::MaxCombo(), good = all / 20, missed = 2;
    StageDataSource::UpdateScore(NoteHitType::Good, good / 2, 60);
    StageDataSource::UpdateScore(NoteHitType::Good, good - good / 2, -60);
    StageDataSource::UpdateScore(NoteHitType::Miss, missed, 0);
    StageDataSource::UpdateScore(NoteHitType::Perfect, all - good - missed, 0);
}

Task<> Showcase::EnterAsync(std::string scene) {
    const bool isResult = scene == SceneNames::EndScreen;
    // Read before anything is loaded. A result asked for during a play uses that play; from
    // elsewhere the stage is loaded first with a requested song.
    const bool isPlaying = engine::Scenes::CurrentName() == SceneNames::Stage;
    if (scene == SceneNames::Stage || (isResult && !isPlaying)) {
        co_await RequestFirstSongAsync();
        co_await engine::Scenes::LoadAsync(SceneNames::Stage);
    }
    // The result is earned while the stage is there, before the next line loads the end screen
    // over it.
    if (isResult) co_await EarnResultAsync();
    if (scene != SceneNames::Stage) co_await engine::Scenes::LoadAsync(scene);
}

bool Showcase::Open(const std::string& templateName) {
    // False tells the caller that this template has no opening of its own here. The one handled
    // gets two records that differ in day and score, so the two sides can be told apart.
    if (templateName != "online/SaveFileMenu") return false;
    const auto save = [](const char* type, int day, std::int64_t score) {
        return SaveFileInformation("", TextManager::GetParsedTextByKey(type), "103h 24m 51s", engine::DateTime{2024, 12, day, 23, 58},
                                   "A device with quite a long name", score, 108, 112, 448);
    };
    SaveFileMenu::Instance->DefaultChooseSaveFileWhenDownload(save("Cloud_SaveRecordHelper_LocalRecord", 30, 401'234'567),
                                                              save("Cloud_SaveRecordHelper_CloudRecord", 31, 412'345'678), {});
    return true;
}

// --- Still ---------------------------------------------------------------------------------------------------------------------------

/// Places, draws or names something, and starts nothing.
static bool StandsStill(const engine::ComponentText& component) {
    // Makes a throwaway instance of the class, since its kind can be asked only of an object. One
    // matching base is enough. A class nobody registered throws, so a misspelt name does not
    // vanish silently.
    const auto* known = engine::ComponentClass::Find(component.Class);
    if (!known) throw engine::ContentError("there is no component {}", component.Class);
    const auto made = known->Make();
    const auto isOne = [&]<class... Kinds>() { return (dynamic_cast<const Kinds*>(made.get()) || ...); };
    return isOne.operator()<engine::CanvasElement, engine::ILayout, engine::LayoutElement, engine::Renderer, engine::Camera, TextTag>();
}

// Undoes what an animation would have done: without the members the defaults apply, and a fully
// transparent colour loses its last two digits, so "#FFFFFF00" becomes "#FFFFFF". Partial
// transparency stays.
static void FadeIn(engine::Json& members) {
    members.erase("Alpha");
    members.erase("BlocksPointer");
    if (const auto color = members.find("Color"); color != members.end() && color->is_string())
        if (std::string text = *color; text.size() == 9 && text.ends_with("00")) *color = text.substr(0, 7);
}

static void LeaveOutPictures(engine::Json& members) {
    members.erase("Picture");
    // Goes down through nested objects but not through arrays.
    for (auto& inner : members)
        if (inner.is_object()) LeaveOutPictures(inner);
}

static void StandStill(ObjectText& object, Showcase::Pictures pictures) {
    object.Own.erase("active");
    object.Own.erase("persistent");
    // An axis of 0 would hide the object, with no animation left to make it grow: [0, 1, 1]
    // becomes [1, 1, 1]. Other scales stay.
    if (const auto scale = object.Own.find("scale"); scale != object.Own.end() && scale->is_array())
        for (auto& axis : *scale)
            if (axis == 0) axis = 1;
    // Done before the loops below, so they edit only components that will be built.
    std::erase_if(object.Components, [](const auto& component) { return !StandsStill(component); });
    for (auto& component : object.Components)
        if (component.Class == "PanelGroup" || component.Class == "Label") FadeIn(component.Members);
    if (pictures == Showcase::Pictures::LeftOut)
        for (auto& component : object.Components) LeaveOutPictures(component.Members);
    for (ObjectText& child : object.Children) StandStill(child, pictures);
}

void Showcase::ShowStill(const std::string& name, Pictures pictures) {
    const auto scenes = engine::ContentStore::ResourcesIn("scenes", Json);
    const bool isScene = std::ranges::find(scenes, "scenes/" + name) != scenes.end();
    // A name outside the scenes folder counts as a scene if its text is an array at the top level.
    // It is parsed only when the address exists. Anything else is taken for a template and set on
    // a canvas with a camera.
    const bool isSceneElsewhere =
        engine::ContentStore::IsAddress(name, Json) && engine::SceneText::Parse(engine::ContentStore::Read(name, Json), name).is_array();
    const std::string text =
        isScene ? engine::ContentStore::Read("scenes/" + name, Json)
        : isSceneElsewhere
            ? engine::ContentStore::Read(name, Json)
            : R"([{ "name": "Camera", "Camera": {}, "BlurSource": {} }, { "name": "Canvas", "Canvas": {}, "children": [{ "use": ")" + name +
                  R"(" }] }])";
    std::vector<ObjectText> roots = engine::SceneBuilder::Expand(text, name);
    // The edits are made on the expanded text before anything is built, so removed components
    // never come to life in the scene.
    for (ObjectText& root : roots) StandStill(root, pictures);
    engine::ObjectLoop::ReplaceScene(engine::SceneBuilder::BuildScene(roots), [] {});
}

} // namespace QuorBrindlex
