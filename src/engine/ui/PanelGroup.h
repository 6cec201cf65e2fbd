#pragma once

#include "engine/data/Data.h"
#include "engine/ui/CanvasElement.h"

namespace engine {

/// Fades its object with all below it, and decides whether it can be used. What stands here is its own share: children inherit it.
class PanelGroup : public CanvasElement {
public:
    PanelGroup() : CanvasElement(Role::Group) {}

    float Alpha = 1;
    /// Its buttons and fields answer, and look like it.
    bool Interactable = true;
    /// It catches touches, also while it can't be seen; otherwise they pass to what lies below.
    bool BlocksPointer = true;
    /// What groups above it say doesn't count here.
    bool IgnoreParents = false;

    /// Keeps the input off as long as the result lives. `Interactable` stays as it is, and so does the look; touches are still caught.
    class [[nodiscard]] Held {
    public:
        Held() = default;
        explicit Held(const Ref<PanelGroup>& group) : Group_(group) { ++group->Holds_; }
        Held(Held&& other) noexcept : Group_(std::move(other.Group_)) {}
        Held& operator=(Held&& other) noexcept {
            std::swap(Group_, other.Group_);
            return *this;
        }
        ~Held() { Release(); }
        void Release() {
            if (Group_) --Group_->Holds_;
            Group_ = nullptr;
        }

    private:
        Ref<PanelGroup> Group_;
    };
    Held Hold() { return Held(this); }
    bool IsHeld() const { return Holds_ > 0; }

    /// What all groups from an object upwards say together.
    struct State {
        float Alpha = 1;
        bool Interactable = true, BlocksPointer = true, Held = false;
    };
    static State StateAt(const SceneObject& object);
    /// This group's part, added to what stands above it.
    State Within(const State& outer) const;

    DATA(PanelGroup, Alpha, Interactable, BlocksPointer, IgnoreParents)

private:
    int Holds_ = 0;
};

} // namespace engine
