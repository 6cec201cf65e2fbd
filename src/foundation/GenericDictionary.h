/*
 * Stores each value type-erased in a `std::any` beside its key, and gives it back only to a caller
 * who names the type it was added with. Both a wrong key and a wrong type raise an error.
 */
#pragma once

#include "engine/base/Error.h"
#include "engine/base/TypeName.h"
#include "engine/data/Names.h"

#include <any>
#include <map>

namespace QuorBrindlex {

/// Values of different types under keys of one type.
template <class TKey>
class GenericDictionary {
public:
    template <class TValue>
    void Add(const TKey& key, TValue value) {
        // A key that exists keeps its old value. The stored type is the deduced one: a string
        // literal is kept as `const char*`, not as `std::string`.
        if (!Dict_.try_emplace(key, std::move(value)).second)
            throw engine::ArgumentError("the key {} is already there", engine::TextOf(key));
    }

    template <class TValue>
    const TValue& Get(const TKey& key) const {
        const auto found = Dict_.find(key);
        if (found == Dict_.end()) throw engine::MissingKeyError("there is no key {}", engine::TextOf(key));
        // The pointer form gives null on a mismatch, so the error can name both types. Nothing is
        // converted: an added 1 is an int and can't be read as a float.
        const auto* value = std::any_cast<TValue>(&found->second);
        if (!value)
            throw engine::InvalidCastError("{} holds a {}, not a {}", engine::TextOf(key), engine::TypeName(found->second.type()),
                                           engine::TypeName(typeid(TValue)));
        // Refers into the map, so it holds until the key is removed.
        return *value;
    }

    bool ContainsKey(const TKey& key) const { return Dict_.contains(key); }
    void RemoveKey(const TKey& key) { Dict_.erase(key); }

private:
    std::map<TKey, std::any> Dict_;
};

} // namespace QuorBrindlex
