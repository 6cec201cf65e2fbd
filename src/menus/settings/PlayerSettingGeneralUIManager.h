#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "ui/GenericMenu.h"
#include "ui/HideForViewHelper.h"

#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// A page of the settings. It binds its controls when it is shown for the first time.
class GenericPlayerSettingManager : public Component {
public:
    void Display(float duration);
    void Hide(float duration);

protected:
    virtual void AssignFunctionality() {}
    /// Each time it is shown.
    virtual void UpdateDisplay() {}
    /// After a replay: the present scene, but never a song's results, which would count once more.
    static std::string SceneToReturnTo();
    Ref<engine::PanelGroup> CanvasGroup_;
    DATA(GenericPlayerSettingManager, CanvasGroup_)

private:
    Task<> FadeAsync(bool display, float duration);
    bool IsBound_ = false;
};

/// The settings, over whatever scene the player is in.
class PlayerSettingGeneralUIManager : public CommonMenu, public IHasEnableTutorialMode {
public:
    static constexpr const char *StageMenuKey = "stage menu", *CloudtSettingMenukey = "cloud setting menu",
                                *OtherSettingMenuKey = "other setting menu", *PlayerInfoMenuKey = "player info menu",
                                *CoreMemoryPlaybackMenuKey = "core memory playerback menu", *VersionVoteMenuKey = "version vote menu";
    static inline Ref<PlayerSettingGeneralUIManager> Instance;

    /// Opens on the page of that key; another key is an error.
    void Show(std::string_view menuKey);
    void Exit();
    /// Until the tutorial is finished, only the page on which it opened can be seen.
    void EnableTutorialMode(bool enable) override { InTutorialMode_ = enable; }

private:
    void Created() override;
    const char* SelfTag() const override { return "PlayerSettingMenu"; }
    void DisplayMenu(std::size_t page, float duration);
    Task<> FadeAsync(bool display);

    std::shared_ptr<engine::AudioClip> EnterSFX_, LeaveSFX_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Button> ReturnButton_;
    std::vector<std::string> Keys_; // for each page its key, its button and itself
    std::vector<Ref<engine::Button>> PageButtons_;
    std::vector<Ref<GenericPlayerSettingManager>> Pages_;
    DATA(PlayerSettingGeneralUIManager, EnterSFX_, LeaveSFX_, CanvasGroup_, ReturnButton_, Keys_, PageButtons_, Pages_)

    bool InTutorialMode_ = false;
};

} // namespace QuorBrindlex
