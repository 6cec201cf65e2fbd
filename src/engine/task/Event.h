#pragma once

#include "engine/base/Log.h"
#include "engine/object/SceneObject.h"
#include "engine/task/Callback.h"
#include "engine/task/Waits.h"

#include <list>
#include <memory>

namespace engine {

/// Ends what it stands for; doing nothing with it lets that live as long as its owner.
class Subscription {
public:
    Subscription() = default;
    explicit Subscription(std::weak_ptr<bool> living) : Living_(std::move(living)) {}
    void Stop() {
        if (const auto living = Living_.lock()) *living = false;
    }

private:
    std::weak_ptr<bool> Living_;
};

/// Calls its listeners in the order in which they subscribed. They may come and go while it is raised; one that fails doesn't stop the
/// others; each ends with its owner. A listener that returns a task is started.
template <class... Args>
class Event {
public:
    /// `Clicked.Add(this, &Menu::CloseAsync)`
    template <class Owner, class Class, class Result>
    Subscription Add(Owner* owner, Result (Class::*member)(Args...)) {
        return Add(Ref<Component>(owner), [owner, member](Args... args) { return (owner->*member)(std::forward<Args>(args)...); });
    }
    /// For listeners that need none of the arguments.
    template <class Owner, class Class, class Result>
        requires(sizeof...(Args) > 0)
    Subscription Add(Owner* owner, Result (Class::*member)()) {
        return Add(Ref<Component>(owner), [owner, member](Args...) { return (owner->*member)(); });
    }
    /// A coroutine lambda captures values and `Ref`s only and has `this auto`.
    template <class Function>
        requires std::invocable<Function&, Args...>
    Subscription Add(const Ref<Component>& owner, Function function) {
        return Insert(owner, true, std::move(function));
    }
    /// For who is no component: lives until it is stopped.
    template <class Function>
        requires std::invocable<Function&, Args...>
    Subscription Add(Function function) {
        return Insert({}, false, std::move(function));
    }

    void Raise(Args... args) {
        ++Raising_;
        std::size_t left = Listeners_.size(); // who subscribes meanwhile hears the next one
        for (auto at = Listeners_.begin(); left > 0; ++at, --left) {
            if (!at->IsLiving()) continue;
            Guarded([&] { return at->Owner ? at->Owner->Describe() : std::string("a listener"); }, [&] { at->Call(args...); });
        }
        if (--Raising_ == 0) Sweep();
    }

    /// Ends all subscriptions.
    void Clear() {
        for (Listener& listener : Listeners_) *listener.Living = false;
        if (Raising_ == 0) Sweep();
    }
    bool IsHeard() const {
        for (const Listener& listener : Listeners_)
            if (listener.IsLiving()) return true;
        return false;
    }

private:
    struct Listener {
        Ref<Component> Owner;
        bool HasOwner;
        Callback<void(Args...)> Call;
        std::shared_ptr<bool> Living;
        bool IsLiving() const { return *Living && (!HasOwner || Owner); }
    };

    template <class Function>
    Subscription Insert(const Ref<Component>& owner, bool hasOwner, Function function) {
        if (Raising_ == 0) Sweep();
        auto living = std::allocate_shared<bool>(PoolAllocator<bool>(), true);
        const Subscription subscription{std::weak_ptr(living)};
        Callback<void(Args...)> call;
        if constexpr (std::is_void_v<std::invoke_result_t<Function&, Args...>>) {
            call = std::move(function);
        } else if constexpr (IsTask<std::invoke_result_t<Function&, Args...>>::value) {
            call = [owner, function = std::move(function)](Args... args) mutable {
                std::optional<Tasks::OwnerScope> scope;
                if (owner) scope.emplace(owner);
                Start(function(std::forward<Args>(args)...));
            };
        } else {
            call = [function = std::move(function)](Args... args) mutable { static_cast<void>(function(std::forward<Args>(args)...)); };
        }
        Listeners_.push_back({owner, hasOwner, std::move(call), std::move(living)});
        return subscription;
    }
    void Sweep() {
        Listeners_.remove_if([](const Listener& listener) { return !listener.IsLiving(); });
    }

    std::list<Listener, PoolAllocator<Listener>> Listeners_;
    int Raising_ = 0;
};

/// `co_await Next(event)`: goes on in the frame after the event was raised.
template <class... Args>
class [[nodiscard]] Next : public FrameWait {
public:
    explicit Next(Event<Args...>& event) : FrameWait(Phase::Tasks), Event_(&event) {}
    Next(Next&& other) noexcept : FrameWait(std::move(other)), Event_(other.Event_) {}
    ~Next() override { Subscription_.Stop(); }
    void Begin(Wait& wait) {
        FrameWait::Begin(wait);
        Subscription_ = Event_->Add([this](Args...) { Raised_ = true; });
    }

private:
    bool IsOver() override { return Raised_; }
    Event<Args...>* Event_;
    Subscription Subscription_;
    bool Raised_ = false;
};

} // namespace engine
