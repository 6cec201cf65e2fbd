/*
 * Stores chart lines in one text file per folder and runs the two menus through which an author
 * keeps a line or picks a stored stage position. A folder's name is checked before its file is
 * read or written, and finding the library's path also puts the default file in place. The keeping
 * menu tries a definition before it appends it. The choosing menu gets parsed positions from its
 * caller; its buttons put the answer into a field on which the waiting task looks.
 */
#include "devtools/CharterAssets.h"

#include "chart/NoteParser.h"
#include "devtools/TellFailure.h"
#include "engine/base/File.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "engine/platform/Folders.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

namespace fs = std::filesystem;
using engine::Button, engine::Label;

COMPONENT(AddToCharterAssetMenu)
COMPONENT(CharterAssetSelectMenu)

static constexpr const char* AssetFile = "Asset.txt";

// The file is read back line by line, so each layout is set between line breaks of its own.
static std::string WithDefaultLayouts() {
    using Name = StagePositionLibrary::DefaultStagePositionName;
    std::string text;
    for (const char* name :
         {Name::CLASSIC_HEXAGON, Name::SQUARE, Name::TRIANGLE, Name::WATERFALL_6, Name::WATERFALL_4, Name::WATERFALL_1, Name::DROP_6,
          Name::DROP_4, Name::SIDE_6, Name::SIDE_4, Name::SIDE_2, Name::BUTTERFLY_6, Name::BUTTERFLY_4, Name::BUTTERFLY_2, Name::HIDE})
        text += "\n" + StagePositionDefinition(name, StagePositionLibrary::GetDefaulTrailPositionLibrary().at(name)).ToChartFormat() + "\n";
    return text;
}

fs::path CharterAssetHelper::CharterAssetPath() {
    const fs::path root = engine::Folders::Data() / "ChartAssets", file = root / "Default" / AssetFile;
    // Written only when missing, so lines that an author adds to "Default" stay. If the file is
    // deleted, the next call brings the built-in layouts back.
    if (!fs::exists(file)) engine::WriteFileSafely(file, WithDefaultLayouts());
    return root;
}

// A folder's name is the author's; it must not lead out of the library.
fs::path CharterAssetHelper::PathOf(const std::string& directoryName) {
    const fs::path name = directoryName;
    // A name with a separator differs from its own last part: "a/b" gives "b", and "a/" gives an
    // empty one. ".." equals its last part and so needs a test of its own.
    if (engine::IsBlank(directoryName) || name.filename() != name || name == "..")
        throw engine::ArgumentError("\"{}\" can't be a folder's name", directoryName);
    return CharterAssetPath() / name;
}

// A folder that exists already is no error; create_directories then leaves it as it is.
void CharterAssetHelper::MakeDirectory(const std::string& directoryName) { fs::create_directories(PathOf(directoryName)); }

std::vector<std::string> CharterAssetHelper::GetDirectoryNames() {
    std::vector<std::string> names;
    for (const auto& entry : fs::directory_iterator(CharterAssetPath()))
        if (entry.is_directory()) names.push_back(entry.path().filename().string());
    // The iterator gives no fixed order, and the keeping menu takes the first name as its first
    // choice. Bytes are compared, so "Zoo" comes before "alpha".
    std::ranges::sort(names);
    return names;
}

void CharterAssetHelper::AppendAsset(const std::string& directoryName, const std::string& newAsset) {
    const fs::path file = PathOf(directoryName) / AssetFile;
    // The old text is read and written again with the addition. The leading line break keeps the
    // new line apart from a last line that was typed by hand and has no break at its end.
    engine::WriteFileSafely(file, (fs::exists(file) ? engine::ReadFile(file) : "") + "\n" + newAsset + "\n");
}

CharterAssetHelper::StagePositions CharterAssetHelper::GetStagePositionsFromDirectory(const std::string& directoryName) {
    const fs::path file = PathOf(directoryName) / AssetFile;
    StagePositions positions;
    if (!fs::exists(file)) return positions; // nothing was kept there yet
    // Lowered before the test, so a hand-written "Define StagePosition" is found too; the
    // definitions are built from the lowercase words.
    for (const std::string& line : engine::Split(engine::ToLower(engine::ReadFile(file)), '\n')) {
        if (!line.starts_with("define stageposition ")) continue;
        try {
            // The cast gives null for any other kind of definition, so the prefix test above has
            // to stay as narrow as the type named here.
            positions.push_back(
                std::dynamic_pointer_cast<StagePositionDefinition>(DefinitionDeclarer::Declare(ChartTokens(engine::Split(line, ' ')))));
        } catch (const engine::Error& error) { // the author may have written into the file: the other lines are as good as before
            engine::Log::Info("{}: \"{}\" is left out: {}", file.string(), line, error.what());
        }
    }
    return positions;
}

// The object stays active for the whole fade in both directions. It is switched off only after the
// animation has ended, or nobody would see the menu fade out.
static Task<> FadeAsync(Ref<Component> menu, Ref<engine::PanelGroup> group, bool display, float seconds) {
    menu->Object().SetActive(true);
    co_await engine::Animate(
        menu, seconds, [=](float progress) { group->Alpha = QuorEasing::EaseInOutSine(display ? 0 : 1, display ? 1 : 0, progress); },
        engine::StepClock::Unscaled);
    menu->Object().SetActive(display);
}

// --- Keeping -----------------------------------------------------------------------------------------------------------------------------

void AddToCharterAssetMenu::Awake() {
    MakeNewDirectoryButton_->OnClick(this, [this] { return TellFailureAsync(MakeNewDirectoryAsync()); });
    Object().SetActive(false);
}

// A blank field ends this quietly, before the path check could throw. The folder must exist before
// the buttons are set up, because their names are read from the disk.
Task<> AddToCharterAssetMenu::MakeNewDirectoryAsync() {
    const std::string name = NewDirectoryInput_->Text();
    if (engine::IsBlank(name)) co_return;
    CharterAssetHelper::MakeDirectory(name);
    DisplayFolderSelectionButtons();
    SelectDirectory(name);
}

void AddToCharterAssetMenu::SelectDirectory(const std::string& name) {
    CurrentChosenDirectory_ = name;
    DirectoryNameText_->SetText(name);
}

void AddToCharterAssetMenu::DisplayFolderSelectionButtons() {
    const auto names = CharterAssetHelper::GetDirectoryNames();
    // Only the first showing chooses for the author; later ones keep the last choice. front()
    // needs a name, and the default file's folder provides one.
    if (CurrentChosenDirectory_.empty()) SelectDirectory(names.front());
    Directories_.SetUp(ButtonTemplate_, DirectoriesViewportContent_, names, [this](const std::string& name, const TextButtonWrapper& row) {
        row.Text->SetText(name);
        row.Button->SetClick(this, [this, name] { SelectDirectory(name); });
    });
}

Task<bool> AddToCharterAssetMenu::ShowAsync(std::string defaultInput) {
    constexpr float fadeSeconds = 0.5f;
    co_await FadeAsync(this, CanvasGroup_, true, fadeSeconds);
    DisplayFolderSelectionButtons();
    Input_->SetText(defaultInput);
    bool isKept = false;
    // The result is the clicked button's place in the arguments, 0 for Enter. isKept is tested
    // first, so no further click is awaited once the line is stored.
    while (!isKept && co_await engine::Clicked(EnterButton_, CancelButton_) == 0) {
        // Declared outside of the try because C++ allows no co_await in a handler: the text is
        // carried out and shown below.
        std::string failure;
        try {
            // Lowered for the trial only; what is appended is the text as typed. The trial's
            // result is dropped, as only its exception matters, and a line without "define " is
            // stored untried.
            const std::string line = engine::ToLower(Input_->Text());
            if (line.starts_with("define "))
                DefinitionDeclarer::Declare(ChartTokens(engine::Split(line, ' '))); // a blank in a name, for one
            CharterAssetHelper::AppendAsset(CurrentChosenDirectory_, Input_->Text());
            isKept = true;
        } catch (const engine::Error& error) {
            failure = error.what();
        }
        if (!isKept) co_await NoticeMenu::DisplayAsync(failure); // and the author can mend it, or leave
    }
    co_await FadeAsync(this, CanvasGroup_, false, fadeSeconds);
    co_return isKept;
}

// --- Choosing ----------------------------------------------------------------------------------------------------------------------------

Task<std::shared_ptr<StagePositionDefinition>>
CharterAssetSelectMenu::SelectAssetAsync(std::map<std::string, CharterAssetHelper::StagePositions> library) {
    constexpr float fadeSeconds = 0.3f;
    // Three states: empty while the author decides, a null pointer after Exit, a position after a
    // choice. Without the reset, the answer of the last showing would end this one at once.
    Choice_.reset();
    const std::vector<std::shared_ptr<SceneObject>> old(Content_->Children().begin(), Content_->Children().end());
    for (const auto& row : old) engine::Destroy(row.get());
    for (const auto& [name, assets] : library) ShowDirectory(name, assets);
    ExitButton_->SetClick(this, [this] { Choice_ = nullptr; });
    co_await FadeAsync(this, CanvasGroup_, true, fadeSeconds);
    co_await engine::Until([this] { return Choice_.has_value(); });
    co_await FadeAsync(this, CanvasGroup_, false, fadeSeconds);
    co_return *Choice_;
}

// A folder begins closed.
void CharterAssetSelectMenu::ShowDirectory(const std::string& name, const CharterAssetHelper::StagePositions& assets) {
    const auto folder = ButtonTemplate_->Instantiate<Button>(Content_.Get());
    folder->Object().Name = name;
    folder->Object().Find<Label>(engine::Search::InactiveToo)->SetText("+ " + name);
    std::vector<Ref<Button>> buttons;
    for (const auto& asset : assets) {
        buttons.push_back(ButtonTemplate_->Instantiate<Button>(Content_.Get()));
        buttons.back()->Object().Name = asset->NewStagePositionName;
        buttons.back()->Object().Find<Label>(engine::Search::InactiveToo)->SetText(asset->ToChartFormat());
        buttons.back()->OnClick(this, [this, asset] { Choice_ = asset; });
        buttons.back()->Object().SetActive(false);
    }
    // The closure copies the list, so it has to be made after the loop has filled it.
    folder->OnClick(this, [buttons] {
        for (const auto& button : buttons) button->Object().SetActive(!button->Object().IsActiveSelf());
    });
}

} // namespace QuorBrindlex
