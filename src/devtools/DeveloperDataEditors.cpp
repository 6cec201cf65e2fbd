#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/base/Number.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/Button.h"
#include "engine/ui/DropDown.h"
#include "foundation/ControlExtensions.h"
#include "foundation/FloatExtensions.h"
#include "foundation/GenericObjectPool.h"
#include "ui/NoticeMenu.h"

#include <algorithm>
#include <optional>

namespace QuorBrindlex {

using engine::Button, engine::Label, engine::Search, engine::TextField;

static Task<bool> ShouldDeleteAsync(std::string what) {
    co_return co_await DoubleChoiceMenu::GetDecisionAsync("Delete " + what + "?") == DoubleChoiceMenu::Decision::Yes;
}

/// A list of texts that somebody else keeps: a click deletes one, the field adds one.
class StringSetEditor : public Component {
public:
    using Change = std::function<void(const std::string&)>;
    void Initiaize(std::function<const std::set<std::string>&()> observeOnSet, Change onAddElement, Change onDeleteElement) {
        OnDeleteElement_ = std::move(onDeleteElement);
        InputConfirmButton_->OnClick(this, [this, add = std::move(onAddElement)] { add(InputField_->Text()); });
        engine::Watch(this, [observeOnSet] { return observeOnSet().size(); }, [this, observeOnSet](std::size_t) { Rebuild(observeOnSet()); });
    }

private:
    void Rebuild(const std::set<std::string>& elements) {
        const std::vector<std::shared_ptr<SceneObject>> old(ContentTransform_->Children().begin(), ContentTransform_->Children().end());
        for (const auto& child : old) engine::Destroy(child.get());
        for (const std::string& element : elements) {
            const auto button = ButtonTemplate_->Instantiate<Button>(ContentTransform_.Get());
            button->Object().Find<Label>()->SetText(element);
            button->OnClick(this, [this, element] { engine::Start(DeleteAsync(element)); });
        }
    }
    Task<> DeleteAsync(std::string element) {
        if (co_await ShouldDeleteAsync(element)) OnDeleteElement_(element);
    }

    Ref<SceneObject> ContentTransform_;
    Ref<TextField> InputField_;
    Ref<Button> InputConfirmButton_;
    std::shared_ptr<engine::Template> ButtonTemplate_;
    DATA(StringSetEditor, ContentTransform_, InputField_, InputConfirmButton_, ButtonTemplate_)
    Change OnDeleteElement_;
};
COMPONENT(StringSetEditor)

/// The player's flags, name and starts.
class DeveloperMenuPlayerDataEditor : public Component {
    void Started() override {
        ToggleExtension::AssignFunctionality(TutorialFinishedToggle_, PlayerData::UserFinishedTutorial, PlayerData::SetUserFinishedTutorial);
        ToggleExtension::AssignFunctionality(HasFinishedSetUpToggle_, PlayerData::HasCompletedSetUp, PlayerData::SetHasCompletedSetUp);
        PlayerStatusStringPoolEditor_->Initiaize(PlayerData::GetPlayerStatusPool, PlayerData::AddToPlayerStatusStringPool,
                                                 PlayerData::RemoveFromPlayerStatusPool);
        InputFieldExtensions::AssignFunctionality(NameInputField_, PlayerData::Name, PlayerData::SetName);
        InputFieldExtensions::AssignFunctionality(
            LogInTimeInputField_, [] { return std::to_string(PlayerData::UserLogInTime()); },
            [](const std::string& text) {
                std::int64_t times = 0;
                if (engine::TryReadInteger(text, times)) PlayerData::SetUserLogInTime(engine::Cut(double(times)));
            });
    }
    Ref<engine::Toggle> TutorialFinishedToggle_, HasFinishedSetUpToggle_;
    Ref<StringSetEditor> PlayerStatusStringPoolEditor_;
    Ref<TextField> NameInputField_, LogInTimeInputField_;
    DATA(DeveloperMenuPlayerDataEditor, TutorialFinishedToggle_, HasFinishedSetUpToggle_, PlayerStatusStringPoolEditor_, NameInputField_, LogInTimeInputField_)
};
COMPONENT(DeveloperMenuPlayerDataEditor)

/// All that the save holds. What is added here stands under "Test".
class DeveloperMenuSaveFileEditor : public Component {
    void Created() override;
    void Enabled() override { RefreshPool(); }
    void SaveEntry();
    void RefreshPool();
    Task<> DeleteAsync(std::string key, Ref<Button> entry);

    std::shared_ptr<engine::Template> ButtonTemplate_;
    Ref<SceneObject> ContentTransform_;
    Ref<TextField> KeyInputField_, ValueInputField_;
    Ref<engine::DropDown> TypeDropdownField_;
    Ref<Button> EnterToSaveFileButton_;
    DATA(DeveloperMenuSaveFileEditor, ButtonTemplate_, ContentTransform_, KeyInputField_, ValueInputField_, TypeDropdownField_, EnterToSaveFileButton_)
    std::optional<GenericObjectPool<Ref<Button>>> ButtonPool_;
};
COMPONENT(DeveloperMenuSaveFileEditor)

void DeveloperMenuSaveFileEditor::Created() {
    ButtonPool_.emplace(
        [this] {
            const auto button = ButtonTemplate_->Instantiate<Button>(ContentTransform_.Get());
            button->Object().SetActive(false);
            return button;
        },
        [](const Ref<Button>& button) { return button->Object().IsActiveSelf(); }, 10);
    TypeDropdownField_->SetOptions({"Int", "Float", "String"});
    EnterToSaveFileButton_->OnClick(this, [this] { SaveEntry(); });
}

void DeveloperMenuSaveFileEditor::SaveEntry() {
    constexpr const char* section = "Test";
    const std::string &key = KeyInputField_->Text(), &value = ValueInputField_->Text();
    const std::string& type = TypeDropdownField_->Options().at(std::size_t(TypeDropdownField_->Value()));
    if (type == "String") SaveManager::SaveValue(key, value, section);
    if (type == "Float") SaveManager::SaveValue(key, FloatExtensions::CultureInvariantParse(value), section);
    if (type == "Int") SaveManager::SaveValue(key, int(engine::ReadInteger(value)), section);
    RefreshPool();
}

void DeveloperMenuSaveFileEditor::RefreshPool() {
    for (const auto& button : ButtonPool_->GetActivatedObjects()) button->Object().SetActive(false);
    ButtonPool_->AddBackObjects();
    const engine::Json values = engine::ParseJson(SaveManager::GetCurrentDeepCopySaveData().Serialize(), "the save");
    auto keys = SaveManager::GetAllKeys();
    std::ranges::sort(keys);
    for (const std::string& key : keys) {
        const engine::Json& value = values.at(key);
        const Ref<Button> entry = ButtonPool_->GetAvailableObject();
        entry->Object().SetActive(true);
        entry->Object().SetChildIndex(int(ContentTransform_->Children().size()) - 1);
        entry->Object().Find<Label>()->SetText(key + ": " + (value.is_string() ? value.get<std::string>() : value.is_null() ? "" : engine::WriteJson(value)));
        entry->ForgetClicks();
        entry->OnClick(this, [this, key, entry] { engine::Start(DeleteAsync(key, entry)); });
    }
}

Task<> DeveloperMenuSaveFileEditor::DeleteAsync(std::string key, Ref<Button> entry) {
    if (!co_await ShouldDeleteAsync(key)) co_return;
    SaveManager::RemoveKey(key);
    entry->Object().SetActive(false);
}

} // namespace QuorBrindlex
