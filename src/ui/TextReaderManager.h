#pragma once

#include "core/localization/TermsAndConditionAccessor.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "ui/GenericMenu.h"
#include "ui/ValueSelectors.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

/// Lets the reader's text grow and shrink. The size lasts as long as the game runs.
class TextReaderSettingMenu : public Component {
public:
    static constexpr float MinFontSize = 10, MaxFontSize = 50;
    Task<> ShowMenuAsync(float durationInSeconds) { return PlayAnimationAsync(true, durationInSeconds); }
    Task<> HideMenuAsync(float durationInSeconds) { return PlayAnimationAsync(false, durationInSeconds); }
    /// From the beginning of a show to the end of a hide.
    bool IsShowing() const { return Object().IsActiveSelf(); }
    float CurrentFontSize() const { return CurrentFontSize_; }

private:
    void Created() override;
    Task<> PlayAnimationAsync(bool display, float durationInSeconds);

    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Button> ExitButton_;
    Ref<FloatValueDoubleSelector> TextFontSelector_;
    float CurrentFontSize_ = 32; // the player reads half of it: 16
    DATA(TextReaderSettingMenu, CanvasGroup_, ExitButton_, TextFontSelector_)
};

/// Shows a long text over everything: terms, licences, a memory.
class TextReaderManager : public CommonMenu {
public:
    static inline Ref<TextReaderManager> Instance;
    /// Ends when the text can be read, not when the player has closed it.
    Task<> DisplayAsync(std::string title, std::string text);
    void Exit();
    /// The button shows that legal text from now on.
    static void OpenOnClick(const Ref<engine::Button>& button, Task<TermsAndConditionAccessor::MetaDocument> (*load)());

private:
    void Created() override;
    const char* SelfTag() const override { return "TextReader"; }
    Task<> PlayShowAnimationAsync(bool display);

    Ref<SceneObject> ScrollRectTransform_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Label> Title_, Text_;
    Ref<engine::Button> ExitButton_, SettingButton_;
    Ref<TextReaderSettingMenu> SettingMenu_;
    std::shared_ptr<engine::AudioClip> DisplayMenuAudioClip_, ExitMenuAudioClip_;
    float ScrollOGHeight_ = 0;
    DATA(TextReaderManager, ScrollRectTransform_, CanvasGroup_, Title_, Text_, ExitButton_, SettingButton_, SettingMenu_,
         DisplayMenuAudioClip_, ExitMenuAudioClip_)
};

} // namespace QuorBrindlex
