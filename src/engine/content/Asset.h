#pragma once

#include "engine/base/Error.h"
#include "engine/data/Data.h"

#include <atomic>
#include <functional>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <typeindex>
#include <vector>

namespace engine {

/// Something that is loaded once and shared by all that show, play or read it: a picture, a clip, a font, a text. It goes with
/// its last `std::shared_ptr`, which may end on a worker thread. A subclass also has `static constexpr std::string_view Extensions[]`,
/// the kinds of file it reads, and may have a `Folder` that its paths leave out.
class Asset {
public:
    enum class State { Loading, Ready, Failed };

    virtual ~Asset() = default;

    /// How content names it: a resource without extension, or the full address of a downloadable item.
    const std::string& Path() const { return Path_; }
    State LoadState() const { return State_.load(std::memory_order_acquire); }
    bool IsReady() const { return LoadState() == State::Ready; }

protected:
    /// Called once on a worker thread, or at once by `FromBytes`. Raises a `ContentError` that says what is wrong with the bytes.
    virtual void Decode(std::string bytes) = 0;

    /// For subclasses that are made from memory and were never loaded.
    void SetReady() { State_.store(State::Ready, std::memory_order_release); }

private:
    friend class Assets;
    std::string Path_;
    std::atomic<State> State_ = State::Loading;
    std::exception_ptr Error_; // set before the state becomes Failed
};

/// Finds and loads assets. All calls belong to the main thread.
class Assets {
public:
    /// The asset of that path, at once; it may still be loading. Who shares it already gets the same one.
    template <class T>
    static std::shared_ptr<T> Get(std::string_view path) {
        std::string_view folder;
        if constexpr (requires { T::Folder; }) folder = T::Folder;
        return std::static_pointer_cast<T>(
            Find(typeid(T), folder, path, T::Extensions, [] { return std::shared_ptr<Asset>(std::make_shared<T>()); }));
    }

    /// The same, loaded before the call returns; raises what is wrong with it. For tools, tests and start-up.
    template <class T>
    static std::shared_ptr<T> Load(std::string_view path) {
        auto asset = Get<T>(path);
        WaitFor(*asset);
        return asset;
    }

    /// Made from bytes at hand (a player's own file); `name` appears in errors.
    template <class T>
    static std::shared_ptr<T> FromBytes(std::string_view name, std::string bytes) {
        auto asset = std::make_shared<T>();
        DecodeNow(*asset, name, std::move(bytes));
        return asset;
    }

    /// Blocks until it is loaded; raises its error.
    static void WaitFor(const Asset& asset);

    /// Raises the error of an asset that failed; does nothing for others.
    static void RaiseError(const Asset& asset);

    /// The paths of all that somebody holds.
    static std::vector<std::string> PathsInUse();

    /// Runs `ask` and returns all that was asked for inside, so that a scene can wait for what it names.
    static std::vector<std::shared_ptr<Asset>> Collect(const std::function<void()>& ask);

    /// As if they were asked for again: who collects gets them too.
    static void Need(std::span<const std::shared_ptr<Asset>> assets);

    /// Nothing of it is loading any more. Raises the first error, if something failed.
    static bool AllReady(std::span<const std::shared_ptr<Asset>> assets);

private:
    using Maker = std::shared_ptr<Asset> (*)();
    static std::shared_ptr<Asset> Find(std::type_index type, std::string_view folder, std::string_view path,
                                       std::span<const std::string_view> extensions, Maker make);
    static void DecodeNow(Asset& asset, std::string_view name, std::string bytes);
};

/// In files an asset is its path; `null` or "" is none.
template <std::derived_from<Asset> T>
struct DataFormat<std::shared_ptr<T>> {
    static void Read(DataReader& reader, const Json& value, std::shared_ptr<T>& target) {
        std::string path;
        if (!value.is_null()) reader.Value(value, path);
        target = path.empty() ? nullptr : Assets::Get<T>(path);
    }
};

} // namespace engine
