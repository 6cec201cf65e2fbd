#pragma once

#include <nlohmann/json.hpp>
#include <string>
#include <string_view>

namespace engine {

/// Keeps the order of members.
using Json = nlohmann::ordered_json;

/// The members of an object as they stand in the text, without a look at whether a name has come before.
template <class Key, class T, class, class Allocator>
struct ListedMembers : nlohmann::ordered_map<Key, T, std::less<Key>, Allocator> {
    using nlohmann::ordered_map<Key, T, std::less<Key>, Allocator>::ordered_map;
    T& operator[](const Key& name) { return this->emplace_back(name, T()).second; }
};

/// For reading objects with thousands of members: `Json` compares each with all before it.
using LargeJson = nlohmann::basic_json<ListedMembers>;

/// Comments are allowed, and so is a byte-order mark. Raises a `ContentError` that begins with `where` and tells line and column.
template <class Tree = Json>
Tree ParseJson(std::string_view text, std::string_view where);

enum class JsonLayout { OneLine, Indented };
/// Never fails, and what it writes can always be read again: broken UTF-8 becomes U+FFFD, what is no number becomes null, and the
/// infinite numbers become texts that the reader knows.
std::string WriteJson(const Json& json, JsonLayout layout = JsonLayout::OneLine);

// Pieces of it, for who writes without a tree. Numbers with a fraction take the fewest digits that read back to the same value, of 7
// and 9 (15 and 17 in 64 bits), and always show that they are such: "1.0".
void WriteJson(std::string& to, std::string_view text);
void WriteJson(std::string& to, float number);
void WriteJson(std::string& to, double number);

} // namespace engine
