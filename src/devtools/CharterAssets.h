#pragma once

#include "chart/StageDefinitions.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/TextField.h"
#include "ui/AGenericUIButtonList.h"

#include <filesystem>
#include <map>

namespace QuorBrindlex {

/// Chart lines that an author wants to use again, in folders of the author's own: "ChartAssets/FOLDER/Asset.txt". Lines are only ever
/// added. The folder "Default" comes with the game's own trail layouts.
class CharterAssetHelper {
public:
    using StagePositions = std::vector<std::shared_ptr<StagePositionDefinition>>;

    static std::filesystem::path CharterAssetPath();
    static std::vector<std::string> GetDirectoryNames();
    /// The folder is made if it is missing.
    static void AppendAsset(const std::string& directoryName, const std::string& newAsset);
    /// In the order of the file.
    static StagePositions GetStagePositionsFromDirectory(const std::string& directoryName);
    static void MakeDirectory(const std::string& directoryName);

private:
    static std::filesystem::path PathOf(const std::string& directoryName);
};

/// Asks in which folder a chart line is to be kept.
class AddToCharterAssetMenu : public SinglotenComponent<AddToCharterAssetMenu> {
public:
    /// False if the author leaves without keeping it.
    Task<bool> ShowAsync(std::string defaultInput);

private:
    void Awake() override;
    Task<> MakeNewDirectoryAsync();
    void DisplayFolderSelectionButtons();
    void SelectDirectory(const std::string& name);

    std::shared_ptr<engine::Template> ButtonTemplate_;
    Ref<SceneObject> DirectoriesViewportContent_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Label> DirectoryNameText_;
    Ref<engine::TextField> Input_, NewDirectoryInput_;
    Ref<engine::Button> EnterButton_, CancelButton_, MakeNewDirectoryButton_;
    DATA(AddToCharterAssetMenu, ButtonTemplate_, DirectoriesViewportContent_, CanvasGroup_, DirectoryNameText_, Input_, NewDirectoryInput_,
         EnterButton_, CancelButton_, MakeNewDirectoryButton_)
    ButtonRows<TextButtonWrapper> Directories_;
    std::string CurrentChosenDirectory_;
};

/// Shows what is kept, folder by folder.
class CharterAssetSelectMenu : public SinglotenComponent<CharterAssetSelectMenu> {
public:
    /// None if the author leaves without a choice.
    Task<std::shared_ptr<StagePositionDefinition>> SelectAssetAsync(std::map<std::string, CharterAssetHelper::StagePositions> library);

private:
    void Awake() override { Object().SetActive(false); }
    void ShowDirectory(const std::string& name, const CharterAssetHelper::StagePositions& assets);

    std::shared_ptr<engine::Template> ButtonTemplate_;
    Ref<SceneObject> Content_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Button> ExitButton_;
    DATA(CharterAssetSelectMenu, ButtonTemplate_, Content_, CanvasGroup_, ExitButton_)
    std::optional<std::shared_ptr<StagePositionDefinition>> Choice_;
};

} // namespace QuorBrindlex
