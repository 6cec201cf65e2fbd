/*
 * Turns a path into a shared data object. Static registrations fill a table of classes by name;
 * Find returns the living object for a path or reads the file, and Make picks the class by the one
 * key in the braces. Data that names other data files comes back into Find while the outer file is
 * still being read.
 */
#include "engine/content/DataAsset.h"

#include "engine/content/ContentStore.h"

#include <map>

namespace engine {

namespace {
std::map<std::string_view, DataAssets::Class>& Classes() {
    // Created on first use, because registrations in other .cpp files run during static
    // initialisation in no fixed order.
    static std::map<std::string_view, DataAssets::Class> classes;
    return classes;
}
std::map<std::string, std::weak_ptr<DataAsset>, std::less<>>& Known() {
    static std::map<std::string, std::weak_ptr<DataAsset>, std::less<>> known;
    return known;
}
constexpr std::string_view Extensions[] = {".json"};
} // namespace

DataAssets::Registration::Registration(Class which) { Classes().emplace(which.Name, which); }

std::shared_ptr<DataAsset> DataAssets::Find(std::string_view path) {
    if (const auto known = Known().find(path); known != Known().end()) {
        if (auto asset = known->second.lock()) {
            // The file isn't read again here, so the stored list stands in for the requests its
            // reading made.
            Assets::Need(asset->Needs_);
            return asset;
        }
    }
    static std::vector<std::string_view> open; // files that are being read, for data that names itself
    // If A names B and B names A, `open` holds A and B when A comes up again, and the recursion
    // ends here.
    if (std::ranges::find(open, path) != open.end()) throw ContentError("{} needs itself", path);
    open.push_back(path);
    struct Scope {
        ~Scope() { open.pop_back(); }
    } scope;

    std::shared_ptr<DataAsset> asset;
    auto needs = Assets::Collect([&] {
        const Json json = ParseJson(ContentStore::Read(std::string(path), Extensions), path);
        DataReader reader(path);
        asset = Make(reader, json);
    });
    asset->Path_ = path;
    asset->Needs_ = std::move(needs);
    // Reached only after a full read, so a file that fails leaves no entry; an expired entry is
    // replaced.
    Known().insert_or_assign(asset->Path_, asset);
    return asset;
}

std::shared_ptr<DataAsset> DataAssets::Make(DataReader& reader, const Json& value) {
    if (!value.is_object() || value.size() != 1) reader.Fail("a path, or braces with the name of a class and its members", value);
    const auto member = value.begin();
    const auto which = Classes().find(member.key());
    if (which == Classes().end()) reader.Fail("the name of a class of data", member.key());
    auto asset = which->second.Make();
    DataReader members(member.value(), reader);
    which->second.Read(members, *asset);
    members.ReportUnknown();
    return asset;
}

} // namespace engine
