/*
 * Plays a chapter of a visual novel on a menu that is itself the stage for the story's lines.
 * Display loads the story and runs the first lines; after that each tap on the button either
 * completes the text being typed or runs on to the next line that waits. Lines act through the
 * IStage methods, which hand words to the text box and pictures to the characters. Story_ is set
 * only once its loading has ended, and the tap handler relies on that.
 */
#include "story/DialogueMenuManager.h"

#include "engine/base/Text.h"
#include "engine/content/LoadAsync.h"
#include "engine/content/TextFile.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(DialogueTextBoxManager)
COMPONENT(DialogueCharacter)
COMPONENT(DialogueMenuManager)

// --- The menu --------------------------------------------------------------------------------------------------------------------------

void DialogueMenuManager::Created() {
    // If Instance can't be claimed, this object binds no button and so never answers a tap.
    if (!ClaimInstance(Instance, *this)) return;
    NextLineButton_->OnClick(this, [this] {
        // JumpToEnd stops the typer, so the next tap gets to the second branch. Story_ is null
        // until a chapter has loaded, and after the last line CanContinue keeps taps from running
        // past the end.
        if (TextBoxManager_->IsTypingText()) TextBoxManager_->JumpToEnd();
        else if (Story_ && Story_->CanContinue()) RunNextLines();
    });
}

Task<> DialogueMenuManager::Run() { return Display(true, "VisualNovel/Chapters/Chapter1/Chapter1-1.txt"); }

Task<> DialogueMenuManager::Display(bool display, std::string loadPath) {
    // The fade isn't awaited: when showing, it runs while the chapter loads; when hiding, the task
    // ends before the menu is gone.
    PlayDisplayAnimation(display);
    if (!display) co_return;
    const auto chapter = co_await engine::LoadAsync<engine::TextFile>(std::move(loadPath));
    const auto story = std::make_shared<VisualNovel::Story>("Chapter1-1", chapter->Text());
    co_await story->LoadAsync();
    Story_ = story; // a tap before would show pictures that aren't there yet
    RunNextLines();
}

// Commands run at once, up to the next words. The menu leaves while the last ones are typed.
void DialogueMenuManager::RunNextLines() {
    for (int commands = 0;; ++commands) {
        // The count begins anew with each call, so only lines run without a stop add up: 1001 may
        // run, then this throws instead of hanging the game.
        if (commands > 1000) throw engine::ContentError("the chapter jumps in a circle without a word");
        const VisualNovel::VNLine& line = Story_->Continue();
        line.Execute(*this);
        engine::Log::Info("{}", line.ToString());
        if (Story_->CanContinue() && !line.WaitForClick()) continue;
        if (!Story_->CanContinue() && line.WaitForClick()) PlayDisplayAnimation(false);
        return;
    }
}

void DialogueMenuManager::PlayDisplayAnimation(bool display) {
    // Active also for hiding, so that the fade out can be seen; the object is switched off only
    // when that fade ends. The former animation is stopped first, or two of them would write Alpha
    // in turn.
    Object().SetActive(true);
    Animation_.Stop();
    Animation_ = engine::StartAnimation(
        this, 1, [=, this](float progress) { PanelGroup_->Alpha = QuorEasing::EaseInOutSine(display ? 0 : 1, display ? 1 : 0, progress); },
        [=, this] { Object().SetActive(display); }, engine::StepClock::Unscaled);
}

void DialogueMenuManager::ShowCharacter(const std::string& character) {
    // A character already there is kept with its pictures, so a script may show the same one
    // twice.
    if (!CharacterControllers_.contains(character))
        CharacterControllers_[character] = CharacterTemplate_->Instantiate<DialogueCharacter>(CharactersManager_.Get());
}

void DialogueMenuManager::ChangeCharacterSprite(const std::string& character, const std::vector<std::string>& spriteKeys) {
    DialogueCharacter::Sprites sprites;
    for (const std::string& key : spriteKeys) sprites.push_back(Story_->Sprite(character, key));
    // The character must have been shown before: at throws std::out_of_range for an unknown name.
    CharacterControllers_.at(character)->SetSprites(sprites);
}

// --- Its characters --------------------------------------------------------------------------------------------------------------------

void DialogueCharacter::Created() {
    LayerPool_.emplace([this] { return LayerOBJ_->Instantiate<engine::Image>(&Object()); },
                       [](const Ref<engine::Image>& layer) { return layer->Object().IsActiveSelf(); }, 4);
}

void DialogueCharacter::SetSprites(const Sprites& sprites) {
    // Layers are switched off before they go back, since the pool judges by IsActiveSelf whether a
    // layer is in use.
    for (const auto& layer : LayerPool_->GetActivatedObjects()) layer->Object().SetActive(false);
    LayerPool_->AddBackObjects();
    for (const auto& sprite : sprites) {
        const Ref<engine::Image> layer = LayerPool_->GetAvailableObject();
        layer->Picture = sprite;
        layer->Object().SetActive(true);
        // With a face and then a body, the face goes to 0, then the body takes 0 and moves the
        // face to 1, above it.
        layer->Object().SetChildIndex(0); // below those before it
    }
    // The lowest picture sets the size; with no pictures the old size stays.
    if (!sprites.empty()) Object().MakeRect().SetSize(sprites.back()->Size());
}

// --- Its words -------------------------------------------------------------------------------------------------------------------------

void DialogueTextBoxManager::Created() { TopEdge_ = Object().GetRect()->OffsetMax().y; }

void DialogueTextBoxManager::DisplayDialogue(const std::string& character, const std::string& text) {
    NameText_->SetText(character);
    CurrentDisplayText_ = text;
    ContinueIcon_->Color.A = 0;
    // Show only ever raises the top edge, so without this a short text would keep the height of a
    // long one before it.
    Object().GetRect()->SetOffsetMax({Object().GetRect()->OffsetMax().x, TopEdge_});
    Show("");
    TextTyper_.Stop();
    // Each step shows one more character: "Hi" gives "H", then "Hi" with the icon, and false ends
    // the routine. Whole characters are counted, not bytes, so a letter of several bytes is never
    // cut. An empty text is complete at the first step.
    TextTyper_ = engine::Routine::Start(this, [this, characters = engine::ToCharacters(text), count = std::size_t(0)]() mutable {
        if (count < characters.size()) Show(engine::FromCharacters(std::u32string_view(characters).substr(0, ++count)));
        const bool isComplete = count >= characters.size();
        if (isComplete) ContinueIcon_->Color.A = 1;
        return !isComplete;
    });
}

void DialogueTextBoxManager::JumpToEnd() {
    TextTyper_.Stop();
    Show(CurrentDisplayText_);
}

// What doesn't fit makes the box higher, in whole units; the name stays above the words.
void DialogueTextBoxManager::Show(std::string_view text) {
    MainText_->SetText(text);
    engine::Rect& box = *Object().GetRect();
    // A text that wants 95.2 in a rect 80 high lacks 15.2, so the top edge rises by 16.
    const float missing = std::ceil(MainText_->PreferredHeight() - MainText_->Object().GetRect()->Size().y);
    if (missing > 0) box.SetOffsetMax(box.OffsetMax() + glm::vec2(0, missing));
}

} // namespace QuorBrindlex
