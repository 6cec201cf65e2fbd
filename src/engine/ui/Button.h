#pragma once

#include "engine/ui/Selectable.h"

#include <array>

namespace engine {

/// A control that does something when it is clicked. `Button_->OnClick(this, &SettingsOverlay::CloseAsync)` may be called before it was
/// ever shown, and ends with its owner.
class Button : public Selectable {
public:
    template <class... What>
    Subscription OnClick(What&&... what) {
        return Click_.Add(std::forward<What>(what)...);
    }
    /// In place of all that a click did until now: for buttons that are used again.
    template <class... What>
    Subscription SetClick(What&&... what) {
        ForgetClicks();
        return OnClick(std::forward<What>(what)...);
    }
    /// Ends all that `OnClick` began.
    void ForgetClicks() { Click_.Clear(); }
    /// As if it were clicked, if it can be used now.
    void Click();

    DATA(Button)

protected:
    void Clicked(const PointerEvent& event) override;

private:
    Event<> Click_;
};

/// `const int chosen = co_await Clicked(yes, no);` gives the index of the button that was clicked first.
template <std::size_t Count>
class [[nodiscard]] ClickWait : public FrameWait {
public:
    explicit ClickWait(std::array<Ref<Button>, Count> buttons) : FrameWait(Phase::Tasks), Buttons_(std::move(buttons)) {}
    ClickWait(ClickWait&& other) noexcept : FrameWait(std::move(other)), Buttons_(std::move(other.Buttons_)) {}
    ~ClickWait() override { StopListening(); }
    void Begin(Wait& wait) {
        FrameWait::Begin(wait);
        for (std::size_t i = 0; i < Count; ++i)
            Subscriptions_[i] = Buttons_[i]->OnClick([this, i] {
                if (Clicked_ < 0) Clicked_ = int(i);
            });
    }
    void Abandon() {
        FrameWait::Abandon();
        StopListening();
    }
    int Result() { return Clicked_; }

private:
    bool IsOver() override { return Clicked_ >= 0; }
    void StopListening() {
        for (Subscription& subscription : Subscriptions_) subscription.Stop();
    }
    std::array<Ref<Button>, Count> Buttons_;
    std::array<Subscription, Count> Subscriptions_;
    int Clicked_ = -1;
};
template <class... Buttons>
ClickWait<sizeof...(Buttons)> Clicked(const Buttons&... buttons) {
    return ClickWait<sizeof...(Buttons)>({Ref<Button>(buttons)...});
}

} // namespace engine
