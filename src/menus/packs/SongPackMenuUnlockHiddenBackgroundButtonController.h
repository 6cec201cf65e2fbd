#pragma once

#include "core/catalogue/SongPackInformation.h"
#include "engine/task/Watch.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "ui/HideForViewHelper.h"

#include <memory>

namespace engine {
class Gradient;
class Shadow;
} // namespace engine

namespace QuorBrindlex {

class SongPackMenuAnimationController;
class UIStoryBoardUIPlayer;

/// Switches between the two backgrounds of a pack. The first time the hidden one is chosen, its story may come before it.
class SongPackMenuUnlockHiddenBackgroundButtonController : public Component, public IUInteracterable {
public:
    using Pack = std::shared_ptr<SongPackInformation>;
    /// The pack's menu assets are loaded.
    void SetUp(Pack songPack, Ref<SongPackMenuAnimationController> animationController, Ref<UIStoryBoardUIPlayer> storyBoardPlayer);
    void ApplyButtonEffects(bool unlocked);
    Held HoldInput() override { return AllowSwitch_.Hold(); }

private:
    void Created() override;
    Task<> ClickAsync();
    Task<> PlayStoryAsync(Pack pack);

    Ref<engine::Button> UnlockButton_;
    Ref<engine::Image> ButtonIconImage_;
    Ref<SceneObject> RedDot_; // a story waits behind it
    Ref<engine::Shadow> ButtonShadow_;
    Ref<engine::Gradient> IconGradient_;
    std::shared_ptr<engine::Picture> DisplayingBaseBackgroundIconSprite_, DisplayingHiddenBackgroundIconSprite_;
    DATA(SongPackMenuUnlockHiddenBackgroundButtonController, UnlockButton_, ButtonIconImage_, RedDot_, ButtonShadow_, IconGradient_,
         DisplayingBaseBackgroundIconSprite_, DisplayingHiddenBackgroundIconSprite_)

    Allowed AllowSwitch_;
    // Of the pack it was set up for.
    Pack Pack_;
    Ref<SongPackMenuAnimationController> AnimationController_;
    Ref<UIStoryBoardUIPlayer> StoryBoardPlayer_;
    engine::Subscription ObserveHiddenBackgroundUnlockStream_, ObserveHiddenBackgroundIsShowingStream_;
};

} // namespace QuorBrindlex
