#pragma once

#include "core/save/SaveFileInformation.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "ui/GenericMenu.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>

namespace QuorBrindlex {

/// One save, in a few lines.
class SaveFileDisplayer : public Component {
public:
    /// Says how it differs from the other one, since that is what the player wants to know.
    void SetUp(const SaveFileInformation& saveFileInformation, const SaveFileInformation& other);

private:
    Ref<engine::Label> SaveFileTypeText_, SaveFileContentText_;
    DATA(SaveFileDisplayer, SaveFileTypeText_, SaveFileContentText_)
};

/// Two saves side by side, from which the player chooses, over whatever scene the player is in. Nothing is replaced without a second
/// question.
class SaveFileMenu : public CommonMenu {
public:
    static inline Ref<SaveFileMenu> Instance;
    /// Gets the serial of the cloud's save that the player has seen.
    using Upload = std::function<Task<>(std::optional<std::string> replaced)>;

    // These return at once; what the player decides is done later.

    /// Shows what an upload would replace.
    void DefaultUpdateConfirm(SaveFileInformation local, SaveFileInformation cloud, Upload toUploadLocalSaveFile);
    /// Keeps the save of this device and uploads it, or takes the one from the cloud and begins the game again. `onDownloadSaveFile` is
    /// called just before that.
    void DefaultChooseSaveFileWhenDownload(SaveFileInformation local, SaveFileInformation cloud, Upload toUploadLocalSaveFile,
                                           std::function<void()> onDownloadSaveFile = {});

    /// Begins the game again with the cloud's save. False: it can't be had or kept, which the player is told, and the old game goes on.
    static Task<bool> TakeCloudSaveAsync(std::function<void()> onDownloadSaveFile = {});

private:
    const char* SelfTag() const override { return "SaveFileMenu"; }
    void Created() override;

    enum class Choice { Cancel, Yes, No };
    Task<Choice> CompareSaveFilesAsync(std::string informationText, SaveFileInformation left, SaveFileInformation right,
                                       std::string confirmString, std::string denyString);
    Task<> CloseAsync();
    Task<> ConfirmUploadAsync(SaveFileInformation local, SaveFileInformation cloud, Upload upload);
    Task<> ChooseSaveFileAsync(SaveFileInformation local, SaveFileInformation cloud, Upload upload,
                               std::function<void()> onDownloadSaveFile);
    std::shared_ptr<engine::AudioClip> DisplayMenu_SFX_;
    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<SceneObject> MenuRectTransform_;
    Ref<engine::Label> InfoText_, YesButtonText_, NoButtonText_;
    Ref<SaveFileDisplayer> LeftSaveFileDisplayer_, RightSaveFileDisplayer_;
    Ref<engine::Button> CancelButton_, YesButton_, NoButton_;
    DATA(SaveFileMenu, As(DisplayMenu_SFX_, "DisplayMenu_SFX"), SelfCanvasGroup_, MenuRectTransform_, InfoText_, YesButtonText_,
         NoButtonText_, LeftSaveFileDisplayer_, RightSaveFileDisplayer_, CancelButton_, YesButton_, NoButton_)
    engine::SharedTask<> Closing_;
};

} // namespace QuorBrindlex
