// Writes pictures of scenes and templates as a player sees them:
//     snapshot [SHAPE...] [LANGUAGE...] [SECONDSs] [new] [still] NAME... [@TAPPED...]
//     snapshot still online/SaveFileMenu
//     snapshot Widgets @OverlaysTab @Question
//
// SHAPE      4x3, 16x9, 18x9, 20x9, 21x9, or shapes, which is all of them; else 16x9 and 20x9
// LANGUAGE   en, zh-Hant, zh-Hans, ja, or all; else en
// SECONDSs   how long it is played before; else 3s
// new        what a player sees who hasn't finished the tutorial
// still      all that a scene or template holds, hidden parts included, with nothing in it acting
// @TAPPED    is tapped, one after the other, each followed by as many seconds
//
// Below each picture's name stand its smallest text and button in millimetres on a phone, and what a player couldn't read or press there.
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "devtools/Showcase.h"
#include "engine/base/Log.h"
#include "engine/content/ContentStore.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "engine/scene/Template.h"
#include "engine/ui/Canvas.h"
#include "headless/HandheldCheck.h"
#include "headless/HeadlessGame.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <sys/wait.h>
#include <unistd.h>

using namespace engine;
using QuorBrindlex::Language, QuorBrindlex::Showcase, QuorBrindlex::TextManager;

namespace {

constexpr std::string_view Languages[] = {"en", "zh-Hant", "zh-Hans", "ja"};
constexpr Language Settings[] = {Language::English, Language::ChineseTraditional, Language::ChineseSimplified, Language::Japanese};
struct Shape {
    const char* Name;
    glm::ivec2 Size;
} constexpr Shapes[] = {
    {"4x3", {1440, 1080}}, {"16x9", {1920, 1080}}, {"18x9", {2160, 1080}}, {"20x9", {2400, 1080}}, {"21x9", {2520, 1080}}};

struct Wanted {
    std::vector<std::string> Names, Languages, Taps;
    std::vector<Shape> Shapes;
    double Seconds = 3;
    bool IsNewPlayer = false, IsStill = false;
};

Wanted Read(int count, char** arguments) {
    Wanted wanted;
    for (const std::string argument : std::span(arguments + 1, std::size_t(count - 1))) {
        char* end = nullptr;
        const double seconds = std::strtod(argument.c_str(), &end);
        if (end != argument.c_str() && std::string_view(end) == "s") wanted.Seconds = seconds;
        else if (argument.starts_with('@')) wanted.Taps.push_back(argument.substr(1));
        else if (argument == "new") wanted.IsNewPlayer = true;
        else if (argument == "still") wanted.IsStill = true;
        else if (argument == "all") wanted.Languages.assign(std::begin(Languages), std::end(Languages));
        else if (std::ranges::find(Languages, argument) != std::end(Languages)) wanted.Languages.push_back(argument);
        else if (argument == "shapes") wanted.Shapes.assign(std::begin(Shapes), std::end(Shapes));
        else if (const auto* shape = std::ranges::find(Shapes, argument, &Shape::Name); shape != std::end(Shapes))
            wanted.Shapes.push_back(*shape);
        else wanted.Names.push_back(argument);
    }
    if (wanted.Languages.empty()) wanted.Languages.push_back("en");
    if (wanted.Shapes.empty()) wanted.Shapes = {Shapes[1], Shapes[3]};
    return wanted;
}

bool IsScene(const std::string& name) {
    try {
        constexpr std::string_view extensions[] = {".json"};
        return !ContentStore::Read("scenes/" + name, extensions).empty();
    } catch (const ContentError&) {
        return false;
    }
}

/// A template stands on a canvas of its own, before the night of the title.
void ShowTemplate(const std::string& name) {
    if (Showcase::Open(name)) return;
    const auto found = Assets::Load<Template>(name);
    for (const char* other : {"Title", "Machine"}) ObjectLoop::FindByPath(other)->SetActive(false);
    const auto canvas = SceneObject::Create("Canvas");
    canvas->Add<Canvas>()->SetLayer(100);
    found->Instantiate(&*canvas);
}

void Draw(const std::string& name, const std::string& language, const Shape& shape, const Wanted& wanted) {
    HeadlessGame game({shape.Size, language});
    game.Load("PreloadScene"); // brings the services that all others need
    game.PassUntil("the title", [] { return Scenes::CurrentName() == "StartMenu"; });
    // Not every device's language is the game's own choice.
    TextManager::ChangeLanguageSetting(Settings[std::ranges::find(Languages, language) - std::begin(Languages)]);
    Start(TextManager::LoadFontsAsync());
    game.Pass(HeadlessGame::Time(0.1));
    QuorBrindlex::PlayerData::SetUserFinishedTutorial(!wanted.IsNewPlayer);
    if (wanted.IsStill) Showcase::ShowStill(name);
    else if (IsScene(name)) game.PassUntil(name, Showcase::EnterAsync(name));
    else ShowTemplate(name);
    game.Pass(HeadlessGame::Time(wanted.Seconds));
    std::string file = wanted.IsStill ? "still-" + name : name;
    for (const std::string& tapped : wanted.Taps) {
        game.Tap(tapped);
        game.Pass(HeadlessGame::Time(wanted.Seconds));
        file += "-" + tapped;
    }

    file += fmt::format("-{}-{}.png", shape.Name, language);
    std::ranges::replace(file, '/', '-');
    const auto path = Folders::Program() / "pictures" / file;
    game.Look().WritePng(path);
    std::string report = path.string() + "\n";
    const HandheldCheck check = wanted.IsStill ? HandheldCheck::PartByPart() : HandheldCheck::Now();
    for (const auto& [part, smallest] : {std::pair("text", check.SmallestText), std::pair("button", check.SmallestButton)})
        if (!smallest.What.empty()) report += fmt::format("    smallest {}: {:.1f} mm, {}\n", part, smallest.Millimetres, smallest.What);
    for (const std::string& fault : check.Faults) report += "    " + fault + "\n";
    std::fputs(report.c_str(), stdout); // at once, since all pictures are made side by side
}

} // namespace

int main(int count, char** arguments) {
    const Wanted wanted = Read(count, arguments);
    if (wanted.Names.empty()) {
        std::fputs("usage: snapshot [4x3|16x9|18x9|20x9|21x9|shapes]... [en|zh-Hant|zh-Hans|ja|all]... [SECONDSs] [new] [still] "
                   "SCENE_OR_TEMPLATE... [@TAPPED]...\n",
                   stderr);
        return 2;
    }
    // The game's state lives as long as its process, so each picture has one of its own.
    int processes = 0;
    for (const std::string& name : wanted.Names)
        for (const std::string& language : wanted.Languages)
            for (const Shape& shape : wanted.Shapes) {
                if (fork() == 0) {
                    const bool isDrawn = Guarded([&] { return name; }, [&] { Draw(name, language, shape, wanted); });
                    std::fflush(nullptr);
                    _exit(isDrawn ? 0 : 1);
                }
                ++processes;
            }
    bool isAllDrawn = true;
    for (int status; processes > 0; --processes) isAllDrawn &= wait(&status) > 0 && status == 0;
    return isAllDrawn ? 0 : 1;
}
