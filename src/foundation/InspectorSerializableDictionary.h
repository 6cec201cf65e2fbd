#pragma once

#include "engine/base/OrderedMap.h"
#include "engine/data/Data.h"

namespace QuorBrindlex {

template <class TKey, class TValue>
struct KeyValuePair {
    TKey Key{};
    TValue Value{};

    friend void ReadData(engine::DataReader& reader, KeyValuePair& pair) {
        reader.RequiredMember("Key", pair.Key);
        reader.Member("Value", pair.Value);
    }
};

/// A dictionary that scenes and templates can fill, as a list of pairs: [{"Key": …, "Value": …}, …].
template <class TKey, class TValue>
class InspectorSerializableDictionary {
public:
    using Pair = KeyValuePair<TKey, TValue>;

    InspectorSerializableDictionary() = default;
    /// Of pairs with the same key the first counts.
    explicit InspectorSerializableDictionary(const std::vector<Pair>& list) {
        for (const auto& [key, value] : list) {
            if (ContainsKey(key)) KeyCollision_ = true;
            else Add(key, value);
        }
    }

    const TValue& operator[](const TKey& key) const {
        const TValue* value = Dict_.Find(key);
        if (!value) throw engine::MissingKeyError("there is no key {}", engine::TextOf(key));
        return *value;
    }
    /// Adds the key or replaces its value.
    void Set(const TKey& key, TValue value) { Dict_.insert_or_assign(key, std::move(value)); }
    void Add(const TKey& key, TValue value) {
        if (ContainsKey(key)) throw engine::ArgumentError("the key {} is already there", engine::TextOf(key));
        Set(key, std::move(value));
    }
    bool Remove(const TKey& key) { return Dict_.erase(key); }
    /// Only if the key has that value.
    bool Remove(const Pair& pair) { return Contains(pair) && Remove(pair.Key); }
    void Clear() { Dict_.clear(); }

    bool ContainsKey(const TKey& key) const { return Dict_.contains(key); }
    bool Contains(const Pair& pair) const {
        const TValue* value = Dict_.Find(pair.Key);
        return value && *value == pair.Value;
    }
    bool TryGetValue(const TKey& key, TValue& value) const {
        const TValue* found = Dict_.Find(key);
        if (found) value = *found;
        return found;
    }
    int Count() const { return int(Dict_.size()); }
    // In the order in which the keys came.
    auto begin() const { return Dict_.begin(); }
    auto end() const { return Dict_.end(); }

    /// The file gave a key twice.
    bool KeyCollision() const { return KeyCollision_; }

private:
    engine::OrderedMap<TKey, TValue> Dict_;
    bool KeyCollision_ = false;
};

} // namespace QuorBrindlex

template <class TKey, class TValue>
struct engine::DataFormat<QuorBrindlex::InspectorSerializableDictionary<TKey, TValue>> {
    static void Read(DataReader& reader, const Json& value, QuorBrindlex::InspectorSerializableDictionary<TKey, TValue>& target) {
        std::vector<QuorBrindlex::KeyValuePair<TKey, TValue>> pairs;
        reader.Value(value, pairs);
        target = QuorBrindlex::InspectorSerializableDictionary<TKey, TValue>(pairs);
        if (target.KeyCollision()) reader.Report("a key stands twice; the first counts");
    }
};
