#pragma once

#include "engine/object/SceneObject.h"

#include <functional>
#include <memory>
#include <span>
#include <vector>

namespace engine {

/// All objects that live, and the calls that the frame loop makes to them. The order within each call: `Order` numbers, then the tree.
class ObjectLoop {
public:
    static std::span<const std::shared_ptr<SceneObject>> Roots();

    // --- The frame, in this order (see App) ---
    /// Starts what was created since, then updates.
    static void Update();
    /// Starts what must not be drawn unstarted.
    static void StartWaiting();
    /// Ends the tasks of what was destroyed and frees its memory.
    static void FreeDead();

    /// Brings `SceneObject::TreeIndex` up to date; the answer changes whenever one of them may have changed.
    static unsigned NumberTree();

    static void TellPaused(bool paused);
    static void TellFocused(bool focused);

    // --- Branches that were built piece by piece (scene files, templates) ---
    /// Puts a new branch into the present scene: below `parent`, or as a root. What is active is created and enabled in this call.
    static void Place(const std::shared_ptr<SceneObject>& branch, SceneObject* parent);
    /// Destroys all but the persistent roots, ends their tasks, then creates the new scene; `standing` is called when it is enabled and
    /// nothing has started.
    static void ReplaceScene(std::span<const std::shared_ptr<SceneObject>> roots, const std::function<void()>& standing);

    // --- Searches in all scenes ---
    template <class T>
    static Ref<T> Find(Search search = Search::ActiveOnly) {
        for (const auto& root : Roots())
            if (Ref<T> found = root->Find<T>(search)) return found;
        return {};
    }
    template <class T>
    static std::vector<Ref<T>> FindAll(Search search = Search::ActiveOnly) {
        std::vector<Ref<T>> all;
        for (const auto& root : Roots()) {
            auto some = root->FindAll<T>(search);
            all.insert(all.end(), some.begin(), some.end());
        }
        return all;
    }
    /// "Canvas/Menu/CloseButton", hidden objects too; see SceneObject::FindByPath.
    static Ref<SceneObject> FindByPath(std::string_view path);

private:
    friend class SceneObject;
    friend class Component;
    friend void Destroy(const Ref<SceneObject>& object);
    friend void Destroy(const Ref<Component>& component);

    using Branches = std::span<const std::shared_ptr<SceneObject>>;
    static void CreateAndEnable(Branches branches);
    static void Disable(SceneObject& branch);
    static void EnableOne(Component& component);
    static void DisableOne(Component& component);
    static void DestroyBranch(SceneObject& branch);
    static void DestroyOne(Component& component);
    static void SetGoneBelow(SceneObject& branch);
    static void Tell(void (*call)(Component&, bool), bool value);
    static void TreeChanged();
    static std::vector<std::shared_ptr<SceneObject>>& AllRoots();
};

} // namespace engine
