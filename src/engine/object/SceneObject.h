#pragma once

#include "engine/object/Component.h"
#include "engine/object/Rect.h"

#include <glm/glm.hpp>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

enum class Search { ActiveOnly, InactiveToo };

/// A thing in a scene: a name, a place, components, children. The tree owns its objects, objects own their components; everybody else
/// holds a `Ref`. World positions, sizes and layouts are current whenever they are read.
class SceneObject final : public Target, public std::enable_shared_from_this<SceneObject> {
public:
    /// A new active object without parent, in the present scene, or below `parent`.
    static Ref<SceneObject> Create(std::string name, SceneObject* parent = nullptr);
    explicit SceneObject(std::string name) : Name(std::move(name)) {}
    ~SceneObject() override;

    std::string Name;
    /// The names from the root down to it, for the log and for people.
    std::string Path() const;

    // --- The tree ---
    SceneObject* Parent() const { return Parent_; }
    std::span<const std::shared_ptr<SceneObject>> Children() const { return Children_; }
    /// It becomes the last child; its local values stay, so that it may move on the screen. None: it becomes a root.
    void SetParent(SceneObject* parent);
    int ChildIndex() const;
    /// Its place in the whole tree, parents first, as `ObjectLoop::NumberTree` last counted.
    int TreeIndex() const { return TreeIndex_; }
    void SetChildIndex(int index);
    /// Stays when another scene is loaded, with all below it. Only roots can.
    void SetPersistent();

    /// Its own switch. It is active when all above it are switched on too.
    bool IsActiveSelf() const { return ActiveSelf_; }
    bool IsActive() const { return Active_; }
    /// How often it was hidden so far: what must end with that compares.
    unsigned HiddenCount() const { return HiddenCount_; }
    /// Creates, enables or disables the branch inside the call; what was never started starts before it is updated or drawn.
    void SetActive(bool active);

    // --- Its place; angles in degrees, turned about z, then x, then y ---
    const glm::vec3& Position() const {
        if (Rect_) BringUpToDate();
        return Position_;
    }
    void SetPosition(const glm::vec3& position) {
        if (Rect_) return MoveRect(position);
        Position_ = position;
        Moved();
    }
    const glm::vec3& Angles() const { return Angles_; }
    void SetAngles(const glm::vec3& angles) {
        Angles_ = angles;
        Moved();
    }
    const glm::vec3& Scale() const { return Scale_; }
    void SetScale(const glm::vec3& scale) {
        Scale_ = scale;
        Moved();
    }
    /// From its own coordinates to the world's.
    const glm::mat4& ToWorld() const {
        if (!WorldIsCurrent_ || Rect_) BringUpToDate();
        return World_;
    }
    glm::vec3 WorldPosition() const { return ToWorld()[3]; }
    void SetWorldPosition(const glm::vec3& position);
    /// How long a unit of each own axis is in the world.
    glm::vec3 WorldScale() const;
    glm::vec3 PointToWorld(const glm::vec3& point) const { return glm::mat4x3(ToWorld()) * glm::vec4(point, 1); }
    glm::vec3 PointFromWorld(const glm::vec3& point) const;

    /// Its next move, or that of something above it, changes `WatchedMoves`: who has left it out of sight needn't look at it until then.
    void WatchNextMove() const { IsWatched_ = true; }
    static unsigned WatchedMoves() { return WatchedMoves_; }

    /// Interface elements have a rectangle. It is made by the first call of `MakeRect`.
    Rect* GetRect() const { return Rect_.get(); }
    Rect& MakeRect();

    // --- Components ---
    template <class T>
    Ref<T> Add() {
        auto component = std::make_shared<T>();
        T* added = component.get();
        Attach(std::move(component));
        BeginNewComponents();
        return added;
    }
    /// Takes part in the tree without any call yet; for who builds a branch piece by piece.
    void Attach(std::shared_ptr<Component> component);
    std::span<const std::shared_ptr<Component>> Components() const { return Components_; }

    /// The component of a class or interface on this object; none if there isn't one.
    template <class T>
    Ref<T> Get() const {
        for (const auto& component : Components_)
            if (T* found = Cast<T>(*component)) return Ref<T>(found, *component);
        return {};
    }
    /// The first one on this object or below it, in the tree's order.
    template <class T>
    Ref<T> Find(Search search = Search::ActiveOnly) const {
        Ref<T> first;
        Visit(search, [&](SceneObject& object) {
            first = object.Get<T>();
            return bool(first);
        });
        return first;
    }
    template <class T>
    std::vector<Ref<T>> FindAll(Search search = Search::ActiveOnly) const {
        std::vector<Ref<T>> all;
        Visit(search, [&](SceneObject& object) {
            for (const auto& component : object.Components_)
                if (T* found = Cast<T>(*component)) all.emplace_back(found, *component);
            return false;
        });
        return all;
    }
    /// The nearest one on this object or above it.
    template <class T>
    Ref<T> FindAbove() const {
        for (const SceneObject* object = this; object; object = object->Parent_)
            if (Ref<T> found = object->Get<T>()) return found;
        return {};
    }
    /// "Row/CloseButton": each step searches below the one before at any depth, hidden objects too; the first match of the whole path
    /// counts. None if there isn't one.
    Ref<SceneObject> FindByPath(std::string_view path) const;

    std::string Describe() const override { return Path(); }

private:
    friend class ObjectLoop;
    friend class Rect;
    friend class Layouts;

    template <class T>
    static T* Cast(Component& component) {
        if (component.IsGone()) return nullptr;
        return dynamic_cast<T*>(&component);
    }
    /// Depth first, itself first; ends when `visitor` returns true.
    template <class Visitor>
    bool Visit(Search search, const Visitor& visitor) const {
        if (IsGone() || (search == Search::ActiveOnly && !Active_)) return false;
        if (visitor(const_cast<SceneObject&>(*this))) return true;
        for (const auto& child : Children_)
            if (child->Visit(search, visitor)) return true;
        return false;
    }
    SceneObject* FindStep(std::string_view path) const;
    void BeginNewComponents();
    void SetActiveBelow(bool parentIsActive);
    void Moved() {
        if (!WorldIsCurrent_) return;
        WorldIsCurrent_ = false;
        if (IsWatched_ || !Children_.empty()) TellOfMove();
    }
    void TellOfMove();
    void MoveRect(glm::vec3 position); // by value, so that whoever moves plain objects keeps the numbers in registers
    void BringUpToDate() const;
    static inline unsigned WatchedMoves_ = 0;

    // What every frame reads stands together.
    mutable glm::mat4 World_{1};
    mutable glm::vec3 Position_{0};
    glm::vec3 Angles_{0}, Scale_{1};
    mutable bool WorldIsCurrent_ = false, IsWatched_ = false;
    bool ActiveSelf_ = true, Active_ = false, Persistent_ = false;
    std::unique_ptr<Rect> Rect_;
    SceneObject* Parent_ = nullptr;
    std::vector<std::shared_ptr<SceneObject>> Children_;
    std::vector<std::shared_ptr<Component>> Components_;
    int TreeIndex_ = 0; // brought up to date when components are sorted
    int Layouts_ = 0;   // how many of the components place rectangles
    unsigned HiddenCount_ = 0;
    bool InScene_ = false, Dying_ = false;
    bool LayoutIsAsked_ = false;
};

/// Removes an object with all below it: `Disabled` and `Destroyed` run while its references still hold, then it is dead at once.
void Destroy(const Ref<SceneObject>& object);
void Destroy(const Ref<Component>& component);

} // namespace engine
