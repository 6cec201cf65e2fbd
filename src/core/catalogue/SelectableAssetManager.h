#pragma once

#include "engine/scene/Scenes.h"
#include "engine/task/Waits.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/Singletons.h"

#include <algorithm>
#include <cstdlib>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// What the menus of packs and songs browse: a list of which one entry is chosen, and which keeps pictures and music only around it, and
/// no more of them than a screen and the way back need.
template <class Derived, class T>
class SelectableAssetManager : public DontDestroySingloten<Derived> {
public:
    bool IsLoaded() const { return IsLoaded_; }
    /// Reads the list, unless it is there. A scene may ask while its cover does so already.
    Task<> LoadAsync() {
        if (Loading_.IsDone()) Loading_ = LoadListAsync();
        co_await Loading_;
    }
    std::shared_ptr<T> CurrentSelected() const { return At(CurrentIndex); }
    std::shared_ptr<T> NextSelect() const { return At(CurrentIndex + 1); }
    std::shared_ptr<T> PrevSelect() const { return At(CurrentIndex - 1); }
    void SelectNext(int increment) {
        CurrentIndex = IntegerExtensions::IncrementListIndex(CurrentIndex, increment, int(CurrentList.size()), false);
    }
    /// Keeps the pictures and music of an entry and its neighbours, and no others. The neighbours' pictures get their pixels when they are
    /// shown.
    Task<> LoadProximityIntermediateAssetsAsync(int targetIndex) {
        ShownIndex_ = targetIndex;
        Reach_ = 1;
        return LoadWithinReachAsync();
    }
    /// Begun while the cover closes, it lets nobody wait for what the next screen shows first. Only the chosen entry is there as long as
    /// both screens need memory; the next one loads its neighbours.
    Task<> LoadForSceneAsync(std::string scene) {
        ShownIndex_ = CurrentIndex;
        Reach_ = std::min(std::max(Reach_, ReachOn(scene)), 0);
        ReleaseOutOfReach();
        co_await LoadWithinReachAsync();
        if (const auto shown = CurrentSelected(); shown && ReachOn(scene) > 0) co_await shown->LoadPixelsAsync();
    }
    void Release() {
        CurrentList.clear();
        CurrentIndex = 0;
        IsLoaded_ = false;
    }

    int CurrentIndex = 0;
    std::vector<std::shared_ptr<T>> CurrentList;

protected:
    virtual Task<> LoadListAsync() = 0;
    /// How many entries on each side of the chosen one keep theirs on that screen; with -1 that one doesn't either.
    virtual int ReachOn(std::string_view scene) const = 0;

    void Awake() override {
        engine::Scenes::Loaded().Add(this, [this](const std::string& scene) {
            ShownIndex_ = CurrentIndex;
            Reach_ = ReachOn(scene);
            ReleaseOutOfReach();
        });
    }

    /// What can't be loaded is left out, so that it doesn't close the way to its neighbours.
    Task<> SetLoadedAsync(std::vector<Task<std::shared_ptr<T>>> loads) {
        std::vector<std::shared_ptr<T>> list;
        for (auto& load : loads) {
            auto outcome = co_await engine::Attempt(std::move(load));
            if (outcome.IsDone()) list.push_back(std::move(*outcome.Value));
            else if (outcome.IsFailed()) engine::Log::Failure(this->Describe(), outcome.Error);
        }
        std::ranges::stable_sort(list, {}, &T::OrderIndex);
        CurrentList = std::move(list);
        IsLoaded_ = !CurrentList.empty();
    }

private:
    std::shared_ptr<T> At(int index) const {
        return IsLoaded_ && index >= 0 && index < int(CurrentList.size()) ? CurrentList[std::size_t(index)] : nullptr;
    }
    bool IsWithinReach(int index) const { return std::abs(index - ShownIndex_) <= Reach_; }
    Task<> LoadWithinReachAsync() {
        std::vector<Task<>> loads;
        for (int i = 0; i < int(CurrentList.size()); ++i)
            if (IsWithinReach(i)) loads.push_back(CurrentList[std::size_t(i)]->LoadIntermediateAssetsAsync());
        co_await engine::WhenAll{std::move(loads)};
        ReleaseOutOfReach(); // the last call decides
    }
    void ReleaseOutOfReach() {
        for (int i = 0; i < int(CurrentList.size()); ++i)
            if (!IsWithinReach(i)) CurrentList[std::size_t(i)]->ReleaseIntermediateAssets();
    }

    engine::SharedTask<> Loading_;
    bool IsLoaded_ = false;
    int ShownIndex_ = 0, Reach_ = -1;
};

} // namespace QuorBrindlex
