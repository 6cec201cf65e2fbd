/*
 * Small templates over the standard containers: picking, shuffling, cutting and slicing lists,
 * intersecting sets and listing an enum's values. Some change the list they get, such as `Shuffle`
 * and `TruncateAfterIndex`; the array and set helpers return new containers and leave their input
 * alone.
 */
#pragma once

#include "engine/base/Error.h"
#include "engine/base/Random.h"
#include "engine/data/Names.h"

#include <span>
#include <string>
#include <utility>
#include <vector>

namespace QuorBrindlex {

class ListExtension {
public:
    static bool IsEmpty(const auto& list) { return list.empty(); }
    static bool IndexInBound(const auto& list, int index) { return index >= 0 && std::size_t(index) < list.size(); }

    /// The type's zero value if the list is empty.
    template <class T>
    static T GetRandomElement(const std::vector<T>& list) {
        // Relies on `Range` leaving out its upper bound.
        return list.empty() ? T() : list[std::size_t(engine::Random::Range(0, int(list.size())))];
    }

    static void Shuffle(auto& list) {
        // Swaps a random one of the first n elements into place n − 1, which is then final. The
        // draw must include n − 1 itself, so that an element can stay where it is.
        for (std::size_t n = list.size(); n >= 2; --n) std::swap(list[std::size_t(engine::Random::Range(0, int(n)))], list[n - 1]);
    }

    // A negative index becomes huge in the cast, so `at` throws for it as well.
    static void SwapeElements(auto& list, int index1, int index2) { std::swap(list.at(std::size_t(index1)), list.at(std::size_t(index2))); }

    /// Removes what stands after the index and returns it; −1 takes all.
    template <class T>
    static std::vector<T> TruncateAfterIndex(std::vector<T>& list, int index) {
        // The size is cast to int because −1 compared with an unsigned size would count as huge
        // and be refused.
        if (index < -1 || index >= int(list.size())) throw engine::IndexError("{} in a list of {}", index, list.size());
        const auto first = list.begin() + index + 1;
        // {1, 2, 3, 4} with index 1 returns {3, 4} and keeps {1, 2}. The elements are moved out,
        // so the erase has to follow.
        std::vector<T> removed(std::make_move_iterator(first), std::make_move_iterator(list.end()));
        list.erase(first, list.end());
        return removed;
    }

    /// "a, b, "
    static std::string GetReadableString(const auto& list) {
        std::string text;
        for (const auto& element : list) text += engine::TextOf(element) + ", ";
        return text;
    }
};

class ArrayExtensions {
public:
    /// All from the index on.
    template <class T>
    static std::vector<T> GetShallowSubArray(const std::vector<T>& data, int index) {
        // An index equal to the length is refused here, though the other overload allows an empty
        // slice at the end. A negative index passes and is caught there.
        if (index >= int(data.size())) throw engine::ArgumentError("Index can not be greater than array's length");
        return GetShallowSubArray(data, index, int(data.size()) - index);
    }
    template <class T>
    static std::vector<T> GetShallowSubArray(const std::vector<T>& data, int index, int length) {
        // The signs are tested first, since the casts would hide them.
        if (index < 0 || length < 0 || std::size_t(index) + std::size_t(length) > data.size())
            throw engine::IndexError("{} elements from {} in an array of {}", length, index, data.size());
        return {data.begin() + index, data.begin() + index + length};
    }
};

class HashSetExtensions {
public:
    template <class Set>
    static Set GetIntersectSet(const Set& self, const Set& other) {
        Set both;
        // Walks `self` and looks up in `other`, so the smaller set is better given as `self`.
        for (const auto& element : self)
            if (other.contains(element)) both.insert(element);
        return both;
    }
};

class EnumExtensions {
public:
    /// In the order of their declaration.
    template <engine::NamedEnum T>
    static std::vector<T> GetValues() {
        std::vector<T> values;
        // `T()` only selects the right `NamesOf` by its type; its value doesn't matter. `Language`
        // gives the entries with 10, 22, 40 and 41, without the numbers between.
        for (const long long value : NamesOf(T()).Values) values.push_back(static_cast<T>(value));
        return values;
    }
};

} // namespace QuorBrindlex
