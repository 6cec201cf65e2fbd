#pragma once

#include <functional>
#include <utility>
#include <vector>

namespace QuorBrindlex {

/// Hands elements out again instead of making new ones. The pool never switches an element on or off: who takes one does, and
/// `AddBackObjects` takes back all that are no longer in use.
template <class T>
class GenericObjectPool {
public:
    GenericObjectPool(std::function<T()> createFunction, std::function<bool(const T&)> isActive, int initialAmount)
        : CreateFunction_(std::move(createFunction)), IsActive_(std::move(isActive)) {
        for (int i = 0; i < initialAmount; ++i) AddInNewObject();
    }

    bool HasAvailableObject() const { return !DeactiviatedObjects_.empty(); }

    /// The last one that came back, so that a list that is built anew gives every entry the element it had.
    T GetAvailableObject() {
        if (!HasAvailableObject()) AddInNewObject();
        ActivatedObjects_.push_back(std::move(DeactiviatedObjects_.back()));
        DeactiviatedObjects_.pop_back();
        return ActivatedObjects_.back();
    }

    /// Looks from the last element handed out to the first.
    void AddBackObjects() {
        // What stays moves towards the end, and the gap in front of it closes once: thousands may come back together.
        std::size_t next = ActivatedObjects_.size(), kept = next;
        const auto closeGap = [&] {
            ActivatedObjects_.erase(ActivatedObjects_.begin() + long(next), ActivatedObjects_.begin() + long(kept));
        };
        try {
            for (; next > 0; --next) {
                T& object = ActivatedObjects_[next - 1];
                if (!IsActive_(object)) DeactiviatedObjects_.push_back(std::move(object));
                else if (--kept != next - 1) ActivatedObjects_[kept] = std::move(object);
            }
        } catch (...) {
            closeGap();
            throw;
        }
        closeGap();
    }

    const std::vector<T>& GetActivatedObjects() const { return ActivatedObjects_; }

    void AddInNewObject() { DeactiviatedObjects_.push_back(CreateFunction_()); }

private:
    std::vector<T> DeactiviatedObjects_, ActivatedObjects_;
    std::function<T()> CreateFunction_;
    std::function<bool(const T&)> IsActive_;
};

} // namespace QuorBrindlex
