#pragma once

#include "core/localization/LocalizationLookupTable.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/BlurredBackdrop.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/WantedSize.h"
#include "ui/GenericMenu.h"
#include "ui/Turns.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// The common part of the dialogs that ask or tell the player something, from anywhere. One request after the other is served.
class NotifyConfirmMenu : public CommonMenu {
public:
    const char* SelfTag() const override { return "NotifyConfirmMenu"; }

protected:
    void SetUp(const std::string& textTable);
    struct ButtonText {
        Ref<engine::Label> Label;
        std::string Text; // "": what the dialog's table has under the key
        const char* DefaultKey;
        std::optional<engine::Color> Fill = {}; // none: dark glass
    };
    /// An open dialog. However the flow that holds it ends, it is gone afterwards, and the next request has its turn.
    struct Opened {
        Turns::Turn Turn;
        Ref<NotifyConfirmMenu> Dialog;
        Opened(Turns::Turn turn, NotifyConfirmMenu& dialog) : Turn(std::move(turn)), Dialog(&dialog) {}
        Opened(Opened&&) = default;
        ~Opened();
    };
    /// Waits for its turn and opens.
    Task<Opened> OpenAsync(std::string infoText, std::vector<ButtonText> buttons);
    Task<> CloseAsync();

    std::shared_ptr<engine::AudioClip> DisplayMenuSFX_, HideMenuSFX_;
    Ref<engine::Image> UnderlayImage_;
    Ref<engine::BlurredBackdrop> Blur_;
    Ref<SceneObject> MenuRectTransform_;
    Ref<engine::Label> InfoText_;
    Ref<engine::LayoutElement> InfoView_; // what doesn't fit is scrolled

private:
    void ShowText(const std::string& text);
    Task<> PlayAnimationAsync(bool display);
    LocalizationLookupTable LookUpTable_;
    float DisplayUnderlayOpacity_ = 1;
    static inline Turns Turns_; // of all dialogs: they share one tag, and the first to close would take it from the others
};

/// A question with two answers.
class DoubleChoiceMenu : public NotifyConfirmMenu {
public:
    enum class Decision { Yes, No };
    static inline Ref<DoubleChoiceMenu> Instance;
    /// Of a button that destroys something.
    static constexpr engine::Color DangerousFill{0.62f, 0.14f, 0.3f, 0.95f};

    // "" gives a button its usual text.
    static Task<Decision> GetDecisionAsync(std::string infoText, std::string confirmButtonText = "", std::string denyButtonText = "");
    /// Between answers that look alike, so that none is suggested.
    static Task<Decision> ChooseAsync(std::string infoText, std::string confirmButtonText, std::string denyButtonText);
    /// Where Yes destroys something, it says so by its colour.
    static Task<Decision> WarnAsync(std::string infoText);
    static Task<> DisplayAsync(std::string infoText, std::function<void()> confirmAction, std::function<void()> denyAction = {},
                               std::string confirmButtonText = "", std::string denyButtonText = "");

private:
    void Created() override;
    static Task<Decision> AskAsync(std::string infoText, std::string confirmButtonText, std::string denyButtonText,
                                   engine::Color confirmFill);
    Ref<engine::Label> ConfirmButtonText_, DenyButtonText_;
    Ref<engine::Button> ConfirmButton_, DenyButton_;
    DATA(DoubleChoiceMenu, DisplayMenuSFX_, HideMenuSFX_, UnderlayImage_, Blur_, MenuRectTransform_, InfoText_, InfoView_,
         ConfirmButtonText_, ConfirmButton_, DenyButtonText_, DenyButton_)
};

/// A message with one button.
class NoticeMenu : public NotifyConfirmMenu {
public:
    static inline Ref<NoticeMenu> Instance;
    /// Ends when the player has pressed the button and the message is gone.
    static Task<> DisplayAsync(std::string infoText, std::string buttonText = "");
    /// Tells the player that it can't be opened now, and the log why.
    static Task<> DisplayFailureAsync(std::string what, std::exception_ptr error);

private:
    void Created() override;
    Ref<engine::Label> OkButtonText_;
    Ref<engine::Button> OkButton_;
    DATA(NoticeMenu, DisplayMenuSFX_, HideMenuSFX_, UnderlayImage_, Blur_, MenuRectTransform_, InfoText_, InfoView_, OkButtonText_,
         OkButton_)
};

} // namespace QuorBrindlex
