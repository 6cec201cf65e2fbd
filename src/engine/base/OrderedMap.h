/*
 * Pairs a hash table that owns the entries with a list of pointers to them in order of arrival.
 * Lookups go through the table and iteration through the list, so each change has to touch both.
 * Pointers to entries stay valid while others are added or removed, because `std::unordered_map`
 * doesn't move its elements when it grows. Iterators point into the list instead, and adding or
 * removing can invalidate them.
 */
#pragma once

#include "engine/base/Error.h"

#include <algorithm>
#include <functional>
#include <string_view>
#include <unordered_map>
#include <vector>

namespace engine {

/// Lets texts be looked up without making a `std::string`.
struct TextHash {
    using is_transparent = void;
    // A `std::string` key converts to a view, so stored keys and sought texts hash alike.
    std::size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};

/// A map whose entries stay in the order in which they came, and in their place in memory. Removing one takes the time of a search.
template <class Key, class Value>
class OrderedMap {
    // Text keys are sought by view, other keys by reference to the key type itself.
    static constexpr bool IsText = std::convertible_to<const Key&, std::string_view>;
    using Sought = std::conditional_t<IsText, std::string_view, const Key&>;
    using Entry = std::pair<const Key, Value>;

    template <class Map, class Item>
    struct Iterator {
        using iterator_category = std::forward_iterator_tag;
        using value_type = Entry;
        using difference_type = std::ptrdiff_t;
        using pointer = Item*;
        using reference = Item&;

        // A place in `Order_`, not the entry, hence the double dereference.
        Entry* const* At = nullptr;
        Item& operator*() const { return **At; }
        Item* operator->() const { return *At; }
        Iterator& operator++() { return ++At, *this; }
        Iterator operator++(int) { return Iterator{At++}; }
        friend bool operator==(const Iterator&, const Iterator&) = default;
    };

public:
    using key_type = Key;
    using mapped_type = Value;
    using value_type = Entry;
    using iterator = Iterator<OrderedMap, Entry>;
    using const_iterator = Iterator<const OrderedMap, const Entry>;

    OrderedMap() = default;
    OrderedMap(std::initializer_list<Entry> entries) {
        for (const auto& [key, value] : entries) insert_or_assign(key, value);
    }
    // Copying the pointers would leave them aimed at the other map's entries, so the copy inserts
    // everything anew, in order.
    OrderedMap(const OrderedMap& other) {
        Order_.reserve(other.size());
        for (const auto& [key, value] : other) insert_or_assign(key, value);
    }
    // The elements keep their addresses when a table is moved, so the moved pointers still fit.
    // Clearing leaves the other map empty and usable.
    OrderedMap(OrderedMap&& other) noexcept : Entries_(std::move(other.Entries_)), Order_(std::move(other.Order_)) { other.clear(); }
    // The parameter is already a copy or a moved map, so swapping serves both kinds of assignment,
    // and assigning a map to itself does no harm.
    OrderedMap& operator=(OrderedMap other) noexcept {
        Entries_.swap(other.Entries_);
        Order_.swap(other.Order_);
        return *this;
    }

    /// Null when there is none.
    Value* Find(Sought key) {
        const auto found = Entries_.find(key);
        return found == Entries_.end() ? nullptr : &found->second;
    }
    const Value* Find(Sought key) const { return const_cast<OrderedMap*>(this)->Find(key); }
    bool contains(Sought key) const { return Find(key); }

    /// True when the key is new.
    bool insert_or_assign(Key key, Value value) {
        // `try_emplace` leaves `value` untouched when the key exists, so it can still be moved
        // below. The entry then keeps its old place: a=1, b=2, a=3 gives a=3, b=2.
        const auto [at, isNew] = Entries_.try_emplace(std::move(key), std::move(value));
        if (isNew) Order_.push_back(&*at);
        else at->second = std::move(value);
        return isNew;
    }
    Value& operator[](Key key) {
        // A new key gets a value-initialised value, such as 0 for numbers.
        const auto [at, isNew] = Entries_.try_emplace(std::move(key));
        if (isNew) Order_.push_back(&*at);
        return at->second;
    }
    bool erase(Sought key) {
        const auto found = Entries_.find(key);
        if (found == Entries_.end()) return false;
        // The pointer goes first, while the entry it is compared with still exists. The search
        // through the list takes time in proportion to the map's size.
        Order_.erase(std::ranges::find(Order_, &*found));
        Entries_.erase(found);
        return true;
    }
    void clear() {
        Entries_.clear();
        Order_.clear();
    }

    std::size_t size() const { return Order_.size(); }
    bool empty() const { return Order_.empty(); }
    iterator begin() { return {Order_.data()}; }
    iterator end() { return {Order_.data() + Order_.size()}; }
    const_iterator begin() const { return {Order_.data()}; }
    const_iterator end() const { return {Order_.data() + Order_.size()}; }

    /// The same entries in the same order.
    friend bool operator==(const OrderedMap& a, const OrderedMap& b) { return std::ranges::equal(a, b); }

private:
    using Table = std::conditional_t<IsText, std::unordered_map<Key, Value, TextHash, std::equal_to<>>, std::unordered_map<Key, Value>>;
    Table Entries_;
    // Holds each entry of `Entries_` exactly once and owns none of them.
    std::vector<Entry*> Order_;
};

} // namespace engine
