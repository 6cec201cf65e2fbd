#pragma once

#include "engine/task/Routine.h"
#include "foundation/Singletons.h"

#include <set>
#include <string>

namespace QuorBrindlex {

/// The common part of all screens and overlays: whether they react to their controls.
class GenericMenu : public Component {
public:
    virtual bool AcceptInput() const { return AcceptInput_; }
    virtual void EnableInput(bool enable) { AcceptInput_ = enable; }
    void DisableInputForSeconds(float seconds);

private:
    bool AcceptInput_ = false;
};

/// An overlay that every scene shares. While one is shown, the screens behind it ignore their input.
class CommonMenu : public GenericMenu {
public:
    /// Some overlay is shown.
    static bool IsShowing() { return !DisplayingCommonMenus().empty(); }
    static void AddToDisplayingCommonMenu(const std::string& menuName) { DisplayingCommonMenus().insert(menuName); }
    static void RemoveFromDisplayingCommonMenu(const std::string& menuName) { DisplayingCommonMenus().erase(menuName); }

protected:
    /// The name it registers under; none for those that never do.
    virtual const char* SelfTag() const { throw engine::StateError("To be implemented in sub-classes"); }
    void AddSelfToDisplayingCommonMenus();
    void RemoveSelfFromDisplayingCommonMenus();
    /// One that is destroyed while it is shown must not keep the screens from their input. Overriders call it.
    void Destroyed() override;

private:
    bool IsRegistered_ = false;
    static std::set<std::string>& DisplayingCommonMenus();
};

/// The root of the shared overlays. It survives everything, and a second one removes itself.
class CommonMenusManager : public Component {
public:
    static inline Ref<CommonMenusManager> Instance;

private:
    void Created() override;
    DATA(CommonMenusManager)
};

/// What claims the one place of its kind: a later one removes itself with its object.
template <class T>
bool ClaimInstance(Ref<T>& instance, T& self) {
    if (instance && instance.Get() != &self) {
        engine::Destroy(&self.Object());
        return false;
    }
    instance = &self;
    return true;
}

} // namespace QuorBrindlex
