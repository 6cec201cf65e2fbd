#pragma once

#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/ScrollView.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>

namespace QuorBrindlex {

/// What all lists of buttons name in their files.
class AButtonList : public Component {
public:
    /// All buttons together.
    float ContentHeight() const { return ContentTransform_->GetRect()->Size().y; }

protected:
    Ref<engine::ScrollView> TargetScrollRect_;
    Ref<SceneObject> ContentTransform_;
    std::shared_ptr<engine::Template> ButtonTemplate_;
    DATA(AButtonList, TargetScrollRect_, ContentTransform_, ButtonTemplate_)
};

/// A list of buttons in a scroll view, made anew from its data each time it is shown. The buttons are kept and used again. `T` holds the
/// parts of one: it is made from the button's object and names it `Object`.
template <class T>
class AGenericUIButtonList : public AButtonList {
public:
    /// One button for each of the data, in their order; `setUpButtonAction(data, button)` fills it.
    template <class Datas, class SetUpButton>
    void SetUp(const Datas& datas, SetUpButton setUpButtonAction) {
        if (!ButtonObjectPool_) ButtonObjectPool_.emplace([this] { return CreateButton(); }, [](const T& button) { return button.Object->IsActiveSelf(); }, 10);
        for (const T& button : ButtonObjectPool_->GetActivatedObjects()) button.Object->SetActive(false);
        ButtonObjectPool_->AddBackObjects();
        for (const auto& data : datas) {
            T button = ButtonObjectPool_->GetAvailableObject();
            setUpButtonAction(data, button);
            button.Object->SetActive(true);
            button.Object->SetChildIndex(int(ContentTransform_->Children().size()) - 1);
        }
    }
    /// Scrolls as little as it takes.
    void SnapTo(const T& button) { TargetScrollRect_->Show(button.Object); }

private:
    T CreateButton() {
        const Ref<SceneObject> made = ButtonTemplate_->Instantiate(ContentTransform_.Get());
        made->SetActive(false);
        return T(made);
    }
    std::optional<GenericObjectPool<T>> ButtonObjectPool_;
};

/// An entry with a component of its own.
template <class T>
struct ListEntry {
    explicit ListEntry(const Ref<SceneObject>& object) : Object(object), Controller(object->Get<T>()) {}
    Ref<SceneObject> Object;
    Ref<T> Controller;
};

struct TextButtonWrapper {
    explicit TextButtonWrapper(const Ref<SceneObject>& object)
        : Object(object), Button(object->Find<engine::Button>(engine::Search::InactiveToo)), Text(object->Find<engine::Label>(engine::Search::InactiveToo)) {}
    Ref<SceneObject> Object;
    Ref<engine::Button> Button;
    Ref<engine::Label> Text;
};

/// A list of plain text buttons.
class UITextButtonList : public AGenericUIButtonList<TextButtonWrapper> {
    DATA(UITextButtonList)
};

} // namespace QuorBrindlex
