/*
 * Lets a developer look at the player's stored data and change it: a general editor for a set of
 * texts, a page for the player's flags, name and log-in number, and a page for the entries of the
 * save. Changes go through PlayerData or SaveManager, and the rows are only a picture of what
 * those hold. The set editor redraws when the watched set changes its size; the save page redraws
 * when it is enabled and after an entry is added. Both ask before they delete.
 */
#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "devtools/TellFailure.h"
#include "engine/base/Number.h"
#include "engine/base/Text.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/Button.h"
#include "engine/ui/DropDown.h"
#include "foundation/ControlExtensions.h"
#include "foundation/FloatExtensions.h"
#include "ui/AGenericUIButtonList.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Button, engine::TextField;

// The text is taken by value because a coroutine may wait longer than a caller's temporary lives.
// Any decision but Yes counts as a refusal.
static Task<bool> ShouldDeleteAsync(std::string what) {
    co_return co_await DoubleChoiceMenu::WarnAsync("Delete " + what + "?") == DoubleChoiceMenu::Decision::Yes;
}

/// A list of texts that somebody else keeps: a click deletes one, the field adds one.
class StringSetEditor : public Component {
public:
    using Change = std::function<void(const std::string&)>;
    // Has to be called before the editor is of use, since the add button and the rows get their
    // work here. The delete callback is kept in a field because rows are made again and again.
    void Initiaize(std::function<const std::set<std::string>&()> observeOnSet, Change onAddElement, Change onDeleteElement) {
        OnDeleteElement_ = std::move(onDeleteElement);
        InputConfirmButton_->OnClick(this, [this, add = std::move(onAddElement)] { add(InputField_->Text()); });
        // Comparing the size is enough for single changes: a set of 3 texts becomes 4 or 2. Adding
        // a text that it already holds leaves 3, and no row has to change.
        engine::Watch(
            this, [observeOnSet] { return observeOnSet().size(); }, [this, observeOnSet](std::size_t) { Rebuild(observeOnSet()); });
    }

private:
    void Update() override {
        InputConfirmButton_->SetInteractable(!engine::IsBlank(InputField_->Text()));
    } // a row without a name tells nothing
    void Rebuild(const std::set<std::string>& elements) {
        Rows_.SetUp(ButtonTemplate_, ContentTransform_, elements, [this](const std::string& element, const TextButtonWrapper& row) {
            row.Text->SetText(element);
            row.Button->SetClick(this, [this, element] { return DeleteAsync(element); });
        });
    }
    // Works on a copy, as the set and its rows may change while the question is open. No redraw is
    // asked for here; the watch notices the smaller set.
    Task<> DeleteAsync(std::string element) {
        if (co_await ShouldDeleteAsync(element)) OnDeleteElement_(element);
    }

    Ref<SceneObject> ContentTransform_;
    Ref<TextField> InputField_;
    Ref<Button> InputConfirmButton_;
    std::shared_ptr<engine::Template> ButtonTemplate_;
    DATA(StringSetEditor, ContentTransform_, InputField_, InputConfirmButton_, ButtonTemplate_)
    Change OnDeleteElement_;
    ButtonRows<TextButtonWrapper> Rows_;
};
COMPONENT(StringSetEditor)

/// The player's flags, name and starts.
class DeveloperMenuPlayerDataEditor : public Component {
    void Started() override {
        ToggleExtension::AssignFunctionality(TutorialFinishedToggle_, PlayerData::UserFinishedTutorial,
                                             PlayerData::SetUserFinishedTutorial);
        ToggleExtension::AssignFunctionality(HasFinishedSetUpToggle_, PlayerData::HasCompletedSetUp, PlayerData::SetHasCompletedSetUp);
        PlayerStatusStringPoolEditor_->Initiaize(PlayerData::GetPlayerStatusPool, PlayerData::AddToPlayerStatusStringPool,
                                                 PlayerData::RemoveFromPlayerStatusPool);
        InputFieldExtensions::AssignFunctionality(NameInputField_, PlayerData::Name, PlayerData::SetName);
        InputFieldExtensions::AssignFunctionality(
            LogInTimeInputField_, [] { return std::to_string(PlayerData::UserLogInTime()); },
            [](const std::string& text) {
                std::int64_t times = 0;
                // Text that is no integer leaves the stored number alone, for instance while the
                // field is half filled. On its way the number passes through a double, which is
                // exact for whole numbers up to 2 to the power of 53.
                if (engine::TryReadInteger(text, times)) PlayerData::SetUserLogInTime(engine::Cut(double(times)));
            });
    }
    Ref<engine::Toggle> TutorialFinishedToggle_, HasFinishedSetUpToggle_;
    Ref<StringSetEditor> PlayerStatusStringPoolEditor_;
    Ref<TextField> NameInputField_, LogInTimeInputField_;
    DATA(DeveloperMenuPlayerDataEditor, TutorialFinishedToggle_, HasFinishedSetUpToggle_, PlayerStatusStringPoolEditor_, NameInputField_,
         LogInTimeInputField_)
};
COMPONENT(DeveloperMenuPlayerDataEditor)

/// All that the save holds. What is added here stands under "Test".
class DeveloperMenuSaveFileEditor : public Component {
    void Created() override;
    // The save may have changed while the page was off, so its rows are read anew.
    void Enabled() override { RefreshPool(); }
    Task<> SaveEntryAsync();
    void RefreshPool();
    Task<> DeleteAsync(std::string key, Ref<SceneObject> entry);

    std::shared_ptr<engine::Template> ButtonTemplate_;
    Ref<SceneObject> ContentTransform_;
    Ref<TextField> KeyInputField_, ValueInputField_;
    Ref<engine::DropDown> TypeDropdownField_;
    Ref<Button> EnterToSaveFileButton_;
    DATA(DeveloperMenuSaveFileEditor, ButtonTemplate_, ContentTransform_, KeyInputField_, ValueInputField_, TypeDropdownField_,
         EnterToSaveFileButton_)
    ButtonRows<TextButtonWrapper> ButtonPool_{10};
};
COMPONENT(DeveloperMenuSaveFileEditor)

void DeveloperMenuSaveFileEditor::Created() {
    // SaveEntryAsync compares with these very words. A word changed here alone would match no
    // branch there, and the entry would be dropped without a message.
    TypeDropdownField_->SetOptions({"Int", "Float", "String"});
    EnterToSaveFileButton_->OnClick(this, [this] { return TellFailureAsync(SaveEntryAsync()); });
}

Task<> DeveloperMenuSaveFileEditor::SaveEntryAsync() {
    constexpr const char* section = "Test";
    const std::string &key = KeyInputField_->Text(), &value = ValueInputField_->Text();
    const std::string& type = TypeDropdownField_->Options().at(std::size_t(TypeDropdownField_->Value()));
    if (type == "String") SaveManager::SaveValue(key, value, section);
    // The text is converted before SaveValue is entered. If the conversion throws, nothing is
    // stored and the rows stay as they are.
    if (type == "Float") SaveManager::SaveValue(key, FloatExtensions::CultureInvariantParse(value), section);
    if (type == "Int") SaveManager::SaveValue(key, int(engine::ReadInteger(value)), section);
    RefreshPool();
    // With no co_await in the body, this is what makes the function a coroutine: an exception from
    // above goes to the task's promise and not straight out of the click handler.
    co_return;
}

void DeveloperMenuSaveFileEditor::RefreshPool() {
    const engine::Json values = engine::ParseJson(SaveManager::GetCurrentDeepCopySaveData().Serialize(), "the save");
    auto keys = SaveManager::GetAllKeys();
    std::ranges::sort(keys);
    // The row callback refers to the local values, so SetUp has to finish calling it before it
    // returns. The click handler inside runs later and therefore holds copies.
    ButtonPool_.SetUp(ButtonTemplate_, ContentTransform_, keys, [&](const std::string& key, const TextButtonWrapper& entry) {
        // Keys and values come from two separate calls. Each key must stand at the top level of
        // the serialized save, for at() throws on a missing one.
        const engine::Json& value = values.at(key);
        // Strings are shown without JSON quotes, so the text "5" and the number 5 both read "key:
        // 5". A null shows nothing after the colon.
        entry.Text->SetText(key + ": " + (value.is_string() ? value.get<std::string>() : value.is_null() ? "" : engine::WriteJson(value)));
        entry.Button->SetClick(this, [this, key, object = entry.Object] { return DeleteAsync(key, object); });
    });
}

Task<> DeveloperMenuSaveFileEditor::DeleteAsync(std::string key, Ref<SceneObject> entry) {
    if (!co_await ShouldDeleteAsync(key)) co_return;
    SaveManager::RemoveKey(key);
    // The row is only hidden, which spares a rebuild of the whole list; the next RefreshPool sets
    // the rows up from the remaining keys.
    entry->SetActive(false);
}

} // namespace QuorBrindlex
