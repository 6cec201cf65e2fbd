#pragma once

#include "engine/base/Error.h"

#include <concepts>
#include <functional>
#include <type_traits>
#include <typeinfo>
#include <utility>

namespace engine {

/// What a `Ref` can point to: scene objects and components. It ends before its memory does.
class Target {
public:
    Target(const Target&) = delete;
    Target& operator=(const Target&) = delete;

    /// Destroyed: no call reaches it any more, and every `Ref` to it reads as none.
    bool IsGone() const { return Gone_; }

    /// What errors and the log call it.
    virtual std::string Describe() const = 0;

protected:
    Target() = default;
    virtual ~Target();

    /// Every `Ref` to it reads as none from now on.
    void SetGone();

private:
    friend class RefBase;
    // One for each target that has been referred to. Main thread only, so the count is a plain number.
    struct Life {
        int Refs = 0;
        const Target* Self;
        std::string LastName; // for the message of who still uses it
    };
    mutable Life* Life_ = nullptr;
    bool Gone_ = false;
};

class RefBase {
public:
    explicit operator bool() const { return Life_ && Life_->Self; }

protected:
    RefBase() = default;
    explicit RefBase(const Target* target);
    RefBase(const RefBase& other) : Life_(other.Life_) {
        if (Life_) ++Life_->Refs;
    }
    RefBase(RefBase&& other) noexcept : Life_(std::exchange(other.Life_, nullptr)) {}
    RefBase& operator=(const RefBase& other) {
        if (other.Life_) ++other.Life_->Refs;
        LetGo();
        Life_ = other.Life_;
        return *this;
    }
    RefBase& operator=(RefBase&& other) noexcept {
        std::swap(Life_, other.Life_);
        return *this;
    }
    ~RefBase() { LetGo(); }
    [[noreturn]] void RaiseMissing(const std::type_info& wanted) const;

    Target::Life* Life_ = nullptr;

private:
    void LetGo() {
        if (Life_ && --Life_->Refs == 0) Free();
    }
    void Free();
};

/// A checked reference to a component, an object or an interface. Reads as none as soon as its target is destroyed; using it then
/// raises a `MissingReferenceError` that names what is missing.
template <class T>
class Ref : public RefBase {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    template <class U>
        requires std::convertible_to<U*, T*>
    Ref(U* target) : RefBase(target), Pointer_(target) {}
    /// To an interface that the component has.
    Ref(T* part, const Target& whole) : RefBase(&whole), Pointer_(part) {}
    template <class U>
        requires(!std::same_as<U, T> && std::convertible_to<U*, T*>)
    Ref(const Ref<U>& other) : RefBase(other), Pointer_(other.Get()) {}

    T* Get() const { return *this ? Pointer_ : nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (!*this) RaiseMissing(typeid(Ref<T>));
        return *Pointer_;
    }
    friend bool operator==(const Ref& a, const Ref& b) { return a.Get() == b.Get(); }
    friend bool operator==(const Ref& a, const T* b) { return a.Get() == b; }

private:
    T* Pointer_ = nullptr;
};

template <class T>
Ref(T*) -> Ref<T>;

} // namespace engine

template <class T>
struct std::hash<engine::Ref<T>> {
    std::size_t operator()(const engine::Ref<T>& ref) const { return std::hash<const T*>{}(ref.Get()); }
};
