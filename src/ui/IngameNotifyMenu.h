#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

#include <string>

namespace QuorBrindlex {

/// A line of text that slides in from the left edge and out again. The game goes on meanwhile, and each call acts at once: a newer text
/// leaves with an older one's time.
class IngameNotifyMenu : public SinglotenComponent<IngameNotifyMenu> {
public:
    void Display(const std::string& text, float notifyTime) { Display(text, notifyTime, HintColor_); }
    /// Something is about to be lost.
    void DisplayWarning(const std::string& text, float notifyTime) { Display(text, notifyTime, WarningColor_); }
    void Hide() { engine::Start(HideAsync()); }

    /// For work whose length nobody knows: it stays until it is hidden.
    Task<> DisplayAsync(std::string text);
    Task<> HideAsync() { return PlayDisplayAnimationAsync(false); }
    /// Hides it however that work ends, also with the scene that it belongs to.
    struct HideAtEnd {
        ~HideAtEnd() {
            if (Instance) Instance->Hide();
        }
    };

private:
    void Display(const std::string& text, float notifyTime, const engine::Color& color);
    void Awake() override { Object().SetActive(false); }
    Task<> HideAfterAsync(float seconds);
    Task<> PlayDisplayAnimationAsync(bool display);

    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<SceneObject> TextTransform_;
    Ref<engine::Image> Icon_, Edge_;
    Ref<engine::Label> HintText_;
    engine::Color HintColor_, WarningColor_;
    DATA(IngameNotifyMenu, CanvasGroup_, TextTransform_, Icon_, Edge_, HintText_, HintColor_, WarningColor_)
};

} // namespace QuorBrindlex
