#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/graphics/Picture.h"
#include "engine/ui/Image.h"
#include "engine/ui/PanelGroup.h"
#include "ui/AGenericUIButtonList.h"
#include "ui/HideForViewHelper.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// A row of a quick-select list: a station on the line that leads through all entries.
struct QuickSelectRow {
    explicit QuickSelectRow(const Ref<SceneObject>& object);
    void SetUpDisplay(const std::string& name, bool isFirst, bool isLast, bool isSelected);
    void SetAsSelected(bool selected) { StatusIconImage->Color.A = selected; }

    Ref<SceneObject> Object;
    Ref<engine::Button> TargetButton;
    Ref<engine::Label> NameText;
    Ref<engine::Image> UpperlineImage, BottomlineImage, StatusIconImage;
};

/// A list that folds out below its button.
class AFoldOutList : public Component, public IHasEnableTutorialMode {
public:
    void EnableTutorialMode(bool enable) override { InTutorialMode_ = enable; }
    bool MenuIsShowing() const { return MenuIsShowing_; }
    Task<> DisplayAsync(float animationDuration);
    Task<> HideAsync(float animationDuration);

protected:
    void Started() override;
    virtual void SetUpButtonList() = 0;
    virtual void SnapToSelected() = 0;
    /// All rows together.
    virtual float ContentHeight() const = 0;

private:
    Task<> ToggleAsync();
    Task<> PlayAnimationAsync(bool display, float animationDuration);

    std::shared_ptr<engine::AudioClip> DisplayAudioClip_, HideAudioClip_;
    std::shared_ptr<engine::Picture> OpenMenuButtonSprite_, CloseMenuButtonSprite_;
    Ref<engine::PanelGroup> MenuCanvasGroup_;
    Ref<SceneObject> MenuRectTransform_;
    Ref<engine::Image> StatusImage_;
    Ref<engine::Button> ShowMenuButton_;
    DATA(AFoldOutList, DisplayAudioClip_, HideAudioClip_, OpenMenuButtonSprite_, CloseMenuButtonSprite_, MenuCanvasGroup_,
         MenuRectTransform_, StatusImage_, ShowMenuButton_)

    bool InTutorialMode_ = false, MenuIsShowing_ = false;
    float ExpandedMenuHeight_ = 0; // at most
};

/// The list that folds out to jump straight to an entry. Its screen says what the rows do. `Info` is what a row says of its entry, and
/// `Row` shows it.
template <class Info, class Row>
class AQuickSelectMenu : public AFoldOutList {
public:
    using Infos = std::vector<Info>;
    using SetUpButton = std::function<void(const Info&, Row&)>;

    void SetUpData(Infos infos, SetUpButton setUpButtonAction) {
        QuickSelectInfos_ = std::move(infos);
        SetUpButtonFunc_ = std::move(setUpButtonAction);
        SetUpButtonList();
    }
    /// Before the entry is there.
    void Mark(Row row) {
        UnselectAll();
        row.SetAsSelected(true);
    }
    void UnselectAll() {
        for (Row& row : Rows_) row.SetAsSelected(false);
    }

protected:
    Ref<AGenericUIButtonList<Row>> ButtonList_;

private:
    void SetUpButtonList() override {
        Rows_.clear();
        Selected_ = nullptr;
        ButtonList_->SetUp(QuickSelectInfos_, [this](const Info& info, Row& row) {
            row.SetUp(info);
            SetUpButtonFunc_(info, row);
            if (info.IsSelected) Selected_ = row.Object;
            Rows_.push_back(row);
        });
        SnapToSelected();
    }
    void SnapToSelected() override {
        if (Selected_)
            ButtonList_->SnapTo(Selected_, Selected_->GetRect()->Size().y); // with its neighbours, clear of the shade at the edge
    }
    float ContentHeight() const override { return ButtonList_->ContentHeight(); }

    Infos QuickSelectInfos_;
    SetUpButton SetUpButtonFunc_;
    std::vector<Row> Rows_;
    Ref<SceneObject> Selected_;
};

} // namespace QuorBrindlex
