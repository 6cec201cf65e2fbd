#pragma once

#include "engine/object/Ref.h"
#include "engine/task/Task.h"

#include <memory>

namespace engine {

class SceneObject;

/// Behaviour of a scene object. The engine makes it, fills the members that its file sets and then makes the calls below, each
/// guarded: an error goes to the log and ends only that call. Constructors only set defaults.
class Component : public Target {
public:
    /// The object it sits on. A running task keeps both, also when they are destroyed.
    SceneObject& Object() const { return *Object_; }

    /// Switched on, on an object that is active with all above it.
    bool IsActive() const;

    /// Switched off, a component gets no `Update` and no `Enabled`; its object and its tasks go on.
    bool IsOn() const { return On_; }
    void SetOn(bool on);

    /// Sorts the calls below among all components of a scene: lower numbers first, then the tree's order, parents first.
    virtual int Order() const { return 0; }

    /// Its object's path and its class.
    std::string Describe() const override;

protected:
    friend class SceneObject;
    friend class ObjectLoop;

    // The life cycle, in this order. `Started` comes before the first `Update` and before the object is drawn.
    virtual void Created() {}
    virtual void Enabled() {}
    virtual void Started() {}
    /// The component's own flow, begun after the whole start pass.
    virtual Task<> Run() { return {}; }
    virtual void Update() { NeedsUpdate_ = false; }
    virtual void Disabled() {}
    virtual void Destroyed() {}

    // What a phone tells the game.
    virtual void ApplicationPaused(bool /*paused*/) {}
    virtual void ApplicationFocused(bool /*focused*/) {}

private:
    friend class TaskPromise;
    friend class Tasks;

    /// Called before `Enabled` and `Disabled`. For the engine's own base classes, so that who derives from them needn't call theirs.
    virtual void ActiveChanged(bool /*active*/) {}

    friend class Canvas;
    friend class CanvasElement;
    friend class CanvasContent;

    SceneObject* Object_ = nullptr;
    TaskPromise* Tasks_ = nullptr; // all that runs on its behalf, the newest first
    int Place_ = 0;                // among its object's components
    bool On_ = true;
    // What the engine has called; only ObjectLoop changes it.
    bool IsCreated_ = false, IsEnabled_ = false, IsStarted_ = false, WaitsForStart_ = false, StartsHidden_ = false;
    bool NeedsUpdate_ = true, IsListed_ = false;
    unsigned char CanvasRole_ = 0; // see CanvasElement
};

/// The plain classes that have tasks derive from this and live in a `std::shared_ptr`: a running task keeps them.
class Shared : public std::enable_shared_from_this<Shared> {
public:
    virtual ~Shared() = default;
};

} // namespace engine
