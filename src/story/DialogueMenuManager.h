#pragma once

#include "engine/task/Routine.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/GenericObjectPool.h"
#include "story/VisualNovelStory.h"
#include "ui/GenericMenu.h"

#include <map>
#include <optional>

namespace QuorBrindlex {

/// What is said in a visual novel, typed letter by letter.
class DialogueTextBoxManager : public Component {
public:
    bool IsTypingText() const { return TextTyper_.IsRunning(); }
    void DisplayDialogue(const std::string& character, const std::string& text);
    /// Shows the whole text at once.
    void JumpToEnd();

private:
    void Created() override;
    void Show(std::string_view text);
    Ref<engine::Label> MainText_, NameText_;
    Ref<engine::Image> ContinueIcon_;
    DATA(DialogueTextBoxManager, MainText_, NameText_, ContinueIcon_)
    engine::Routine TextTyper_;
    std::string CurrentDisplayText_;
    float TopEdge_ = 0; // of the box, as its template made it
};

/// Somebody in a visual novel: pictures that lie on each other.
class DialogueCharacter : public Component {
public:
    using Sprites = std::vector<std::shared_ptr<engine::Picture>>;
    /// The uppermost first. Nothing else of the character stays.
    void SetSprites(const Sprites& sprites);

private:
    void Created() override;
    std::shared_ptr<engine::Template> LayerOBJ_;
    DATA(DialogueCharacter, LayerOBJ_)
    std::optional<GenericObjectPool<Ref<engine::Image>>> LayerPool_;
};

/// Plays a chapter of a visual novel as soon as its scene stands. A tap completes a text, the next one goes on.
class DialogueMenuManager : public GenericMenu, public VisualNovel::IStage {
public:
    static inline Ref<DialogueMenuManager> Instance;
    /// Shows the menu and begins the chapter at that address, or hides it.
    Task<> Display(bool display, std::string loadPath = "");

    VisualNovel::Story& Story() override { return *Story_; }
    void DisplayDialogue(const std::string& character, const std::string& text) override {
        TextBoxManager_->DisplayDialogue(character, text);
    }
    void ShowCharacter(const std::string& character) override;
    void ChangeCharacterSprite(const std::string& character, const std::vector<std::string>& spriteKeys) override;

private:
    void Created() override;
    Task<> Run() override;
    void RunNextLines();
    void PlayDisplayAnimation(bool display);

    Ref<engine::PanelGroup> PanelGroup_;
    Ref<engine::Button> NextLineButton_;
    Ref<DialogueTextBoxManager> TextBoxManager_;
    Ref<SceneObject> CharactersManager_; // where the characters stand
    std::shared_ptr<engine::Template> CharacterTemplate_;
    DATA(DialogueMenuManager, PanelGroup_, NextLineButton_, TextBoxManager_, CharactersManager_, CharacterTemplate_)
    engine::Routine Animation_;
    std::shared_ptr<VisualNovel::Story> Story_;
    std::map<std::string, Ref<DialogueCharacter>> CharacterControllers_;
};

} // namespace QuorBrindlex
