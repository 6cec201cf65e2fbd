/*
 * Stores a callable of unknown type behind one pointer to a table of two functions, one to call it
 * and one to move or destroy it. The constructor chooses between the inner buffer and pool memory
 * and sets the matching table; the other methods just go through it. A null table means empty,
 * which is also the state after being moved from.
 */
#pragma once

#include "engine/task/Memory.h"

#include <cstddef>
#include <type_traits>
#include <utility>

namespace engine {

template <class Signature>
class Callback;

/// A function with what it captured, held without the heap: small captures inside, larger ones from the pool. It can be moved only.
template <class Result, class... Args>
class Callback<Result(Args...)> {
public:
    Callback() = default;
    Callback(std::nullptr_t) {}
    // The type itself is excluded, so that moving a Callback doesn't wrap it in another one.
    template <class Function>
        requires(!std::same_as<std::remove_cvref_t<Function>, Callback> &&
                 std::is_invocable_r_v<Result, std::remove_cvref_t<Function>&, Args...>)
    Callback(Function&& function) {
        using Kept = std::remove_cvref_t<Function>;
        // A null function pointer or an empty std::function gives an empty Callback; types that
        // can't be compared with null skip the test.
        if constexpr (requires { function == nullptr; })
            if (function == nullptr) return;
        // Move is noexcept, so what might throw when moved goes to the pool, where only its
        // pointer moves. Six pointers of 8 bytes just fit inside, a seventh doesn't.
        if constexpr (sizeof(Kept) <= sizeof(Inside_) && alignof(Kept) <= alignof(std::max_align_t) &&
                      std::is_nothrow_move_constructible_v<Kept>) {
            new (Inside_) Kept(std::forward<Function>(function));
            // One table for each kept type, shared by all its Callbacks.
            static constexpr Ways ways{
                [](void* self, Args... args) -> Result { return (*static_cast<Kept*>(self))(std::forward<Args>(args)...); },
                [](void* from, void* to) noexcept {
                    Kept& kept = *static_cast<Kept*>(from);
                    if (to) new (to) Kept(std::move(kept));
                    kept.~Kept();
                }};
            Ways_ = &ways;
        } else {
            void* memory = TakeMemory(sizeof(Kept));
            // The buffer holds just the pointer to the pooled object, hence the double pointers
            // below.
            new (Inside_) Kept*(new (memory) Kept(std::forward<Function>(function)));
            static constexpr Ways ways{
                [](void* self, Args... args) -> Result { return (**static_cast<Kept**>(self))(std::forward<Args>(args)...); },
                [](void* from, void* to) noexcept {
                    Kept* kept = *static_cast<Kept**>(from);
                    if (to) {
                        // The pointer changes hands and the object stays where it is, so nothing
                        // is destroyed.
                        new (to) Kept*(kept);
                        return;
                    }
                    kept->~Kept();
                    GiveMemoryBack(kept, sizeof(Kept));
                }};
            Ways_ = &ways;
        }
    }
    // Emptying the other first keeps its destructor from destroying the function a second time.
    Callback(Callback&& other) noexcept : Ways_(std::exchange(other.Ways_, nullptr)) {
        if (Ways_) Ways_->Move(other.Inside_, Inside_);
    }
    Callback& operator=(Callback&& other) noexcept {
        // Moving to itself would destroy the function before it could be taken over.
        if (this != &other) {
            this->~Callback();
            new (this) Callback(std::move(other));
        }
        return *this;
    }
    ~Callback() {
        if (Ways_) Ways_->Move(Inside_, nullptr);
    }

    explicit operator bool() const { return Ways_; }
    // Must not be called while empty, since there is no table then; operator bool tells.
    Result operator()(Args... args) { return Ways_->Call(Inside_, std::forward<Args>(args)...); }

private:
    struct Ways {
        Result (*Call)(void*, Args...);
        void (*Move)(void* from, void* to) noexcept; // to nowhere: destroys
    };
    const Ways* Ways_ = nullptr;
    // Left uninitialized; it means something only while Ways_ is set.
    alignas(std::max_align_t) std::byte Inside_[48];
};

} // namespace engine
