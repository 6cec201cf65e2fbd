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

/// What a row of the list says of its song.
struct SongMenuQuickSelectInfoContainer {
    std::string SongNameString;
    int Index = 0;
    bool CanShowName = false, CanBeQuickSelect = false;
    bool IsFirst = false, IsLast = false, IsSelected = false;
};

/// A row: a station on the line that leads through the pack.
class SongMenuQuickSelectButtonController {
public:
    explicit SongMenuQuickSelectButtonController(const Ref<SceneObject>& object);
    void SetUpDisplay(const SongMenuQuickSelectInfoContainer& info);

    Ref<SceneObject> Object;
    Ref<engine::Button> TargetButton;
    Ref<engine::Label> SongNameText;
    Ref<engine::Image> UpperlineImage, BottomlineImage, InnerCircleImage, OutlineImage;
};

class SongMenuQuickSelectButtonList : public AGenericUIButtonList<SongMenuQuickSelectButtonController> {
public:
    float ContentHeight() const { return ContentTransform_->GetRect()->Size().y; }
    DATA(SongMenuQuickSelectButtonList)
};

/// The list that folds out to jump straight to a song. Its screen says what the rows do.
class SongMenuQuickSelectMenu : public Component, public IHasEnableTutorialMode {
public:
    using Infos = std::vector<SongMenuQuickSelectInfoContainer>;
    using SetUpButton = std::function<void(const SongMenuQuickSelectInfoContainer&, SongMenuQuickSelectButtonController&)>;

    void SetUpData(Infos songPackQuicSelectInfos, SetUpButton setUpButtonAction);
    void EnableTutorialMode(bool enable) override { InTutorialMode_ = enable; }
    Task<> DisplayAsync(float animationDuration);
    Task<> HideAsync(float animationDuration);

private:
    void Started() override;
    void SetUpButtonList();
    Task<> ToggleAsync();
    Task<> PlayAnimationAsync(float endHeight, float endAlpha, float animationDuration);
    void SetMenuActiveAndVisible(bool visible);

    std::shared_ptr<engine::AudioClip> DisplayAudioClip_, HideAudioClip_;
    std::shared_ptr<engine::Picture> OpenMenuButtonSprite_, CloseMenuButtonSprite_;
    Ref<engine::PanelGroup> OverallCanvasGroup_, MenuCanvasGroup_;
    Ref<SceneObject> MenuRectTransform_;
    Ref<engine::Image> StatusImage_;
    Ref<engine::Button> ShowMenuButton_;
    Ref<SongMenuQuickSelectButtonList> ButtonList_;
    DATA(SongMenuQuickSelectMenu, DisplayAudioClip_, HideAudioClip_, OpenMenuButtonSprite_, CloseMenuButtonSprite_, OverallCanvasGroup_,
         MenuCanvasGroup_, MenuRectTransform_, StatusImage_, ShowMenuButton_, ButtonList_)

    bool InTutorialMode_ = false, MenuIsShowing_ = false;
    float ExpandedMenuHeight_ = 0; // at most
    Infos QuickSelectInfos_;
    SetUpButton SetUpButtonFunc_;
};

} // namespace QuorBrindlex
