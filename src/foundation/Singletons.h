#pragma once

#include "engine/base/Log.h"
#include "engine/data/Data.h"
#include "engine/object/SceneObject.h"
#include "engine/scene/Template.h"

namespace QuorBrindlex {

using engine::Ref, engine::Component, engine::SceneObject, engine::Task;

/// What the complete restart may destroy.
class IDontDestroyOnLoad {
public:
    virtual ~IDontDestroyOnLoad() = default;
    virtual bool DestroyWhenRestart() const = 0;
    /// The whole scene object that carries the component.
    virtual Ref<SceneObject> GetObject() const = 0;
};

/// What all services of the whole process share.
class DontDestroyComponent : public Component, public IDontDestroyOnLoad {
public:
    bool DestroyWhenRestart() const override { return DestroyWhenRestart_; }
    Ref<SceneObject> GetObject() const override { return &Object(); }

protected:
    bool DestroyWhenRestart_ = true;
    DATA(DontDestroyComponent, DestroyWhenRestart_)
};

/// A service of the whole process: the first instance survives scene changes, later ones remove their scene object. Subclasses do
/// their set-up in `Awake`, which a removed duplicate never gets.
template <class T>
class DontDestroySingloten : public DontDestroyComponent {
public:
    /// None before its creation and after its destruction.
    static inline Ref<T> Instance;

protected:
    virtual void Awake() {}

    void Created() final {
        if (Instance) return engine::Destroy(&Object());
        Instance = static_cast<T*>(this);
        Object().SetPersistent();
        Awake();
    }
};

/// The one instance of a scene; it ends with it.
template <class T>
class SinglotenComponent : public Component {
public:
    static inline Ref<T> Instance;

protected:
    virtual void Awake() {}

    void Created() final {
        if (Instance) return engine::Destroy(&Object());
        Instance = static_cast<T*>(this);
        Awake();
    }
};

/// The names of the scenes that scene changes use.
struct SceneNames {
    static constexpr const char *Preload = "PreloadScene", *StartMenu = "StartMenu", *CollectionMenu = "SongPackMenu",
                                *SelectionMenu = "SelectionMenu", *Stage = "Stage", *EndScreen = "EndScreen",
                                *ViewStagePosition = "ViewStagePosition", *CompleteRestart = "CompleteRestart";
};

} // namespace QuorBrindlex
