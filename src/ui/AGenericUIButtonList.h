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
    void ScrollToStart() { TargetScrollRect_->SetPosition(1, 1); }

protected:
    Ref<engine::ScrollView> TargetScrollRect_;
    Ref<SceneObject> ContentTransform_;
    std::shared_ptr<engine::Template> ButtonTemplate_;
    DATA(AButtonList, TargetScrollRect_, ContentTransform_, ButtonTemplate_)
};

/// The buttons of a list, made anew from its data each time it is shown. They are kept and used again. `T` holds the parts of one: it is
/// made from the button's object and names it `Object`.
template <class T>
class ButtonRows {
public:
    explicit ButtonRows(int initialAmount = 0) : InitialAmount_(initialAmount) {}

    /// One button below `parent` for each of the data, in their order; `setUpButtonAction(data, button)` fills it.
    template <class Datas, class SetUpButton>
    void SetUp(const std::shared_ptr<engine::Template>& buttonTemplate, const Ref<SceneObject>& parent, const Datas& datas,
               SetUpButton setUpButtonAction) {
        const auto create = [=] {
            const Ref<SceneObject> made = buttonTemplate->Instantiate(parent.Get());
            made->SetActive(false);
            return T(made);
        };
        if (!Pool_) Pool_.emplace(create, [](const T& button) { return button.Object->IsActiveSelf(); }, InitialAmount_);
        for (const T& button : Pool_->GetActivatedObjects()) button.Object->SetActive(false);
        Pool_->AddBackObjects();
        for (const auto& data : datas) {
            T button = Pool_->GetAvailableObject();
            setUpButtonAction(data, button);
            button.Object->SetActive(true);
            button.Object->SetChildIndex(int(parent->Children().size()) - 1);
        }
    }

private:
    int InitialAmount_;
    std::optional<GenericObjectPool<T>> Pool_;
};

/// A list of buttons in a scroll view.
template <class T>
class AGenericUIButtonList : public AButtonList {
public:
    /// See ButtonRows.
    template <class Datas, class SetUpButton>
    void SetUp(const Datas& datas, SetUpButton setUpButtonAction) {
        ButtonObjectPool_.SetUp(ButtonTemplate_, ContentTransform_, datas, std::move(setUpButtonAction));
    }
    /// Scrolls as little as it takes to have it in view, so far from the edges.
    void SnapTo(const Ref<SceneObject>& button, float padding) { TargetScrollRect_->Show(button, padding); }

private:
    ButtonRows<T> ButtonObjectPool_{10};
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
        : Object(object),
          Button(object->Find<engine::Button>(engine::Search::InactiveToo)),
          Text(object->Find<engine::Label>(engine::Search::InactiveToo)) {}
    Ref<SceneObject> Object;
    Ref<engine::Button> Button;
    Ref<engine::Label> Text;
};

/// A list of plain text buttons.
class UITextButtonList : public AGenericUIButtonList<TextButtonWrapper> {
    DATA(UITextButtonList)
};

} // namespace QuorBrindlex
