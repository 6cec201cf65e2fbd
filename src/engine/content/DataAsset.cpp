#include "engine/content/DataAsset.h"

#include "engine/content/ContentStore.h"

#include <map>

namespace engine {

namespace {
std::map<std::string_view, DataAsset::Registration::Maker>& Makers() {
    static auto& makers = *new std::map<std::string_view, DataAsset::Registration::Maker>;
    return makers;
}
} // namespace

DataAsset::Registration::Registration(std::string_view name, Maker make) { Makers().emplace(name, make); }

std::shared_ptr<DataAsset> DataAsset::Make(const Json& description, std::string_view where) {
    if (!description.is_object() || description.size() != 1) throw ContentError("{}: expected an object with one key, the name of its class", where);
    const auto& [name, members] = *description.items().begin();
    const auto found = Makers().find(name);
    if (found == Makers().end()) throw ContentError("{}: there is no class \"{}\"", where, name);
    DataReader reader(members, where);
    return found->second(reader);
}

std::shared_ptr<DataAsset> DataAsset::Load(const std::string& path) {
    constexpr std::string_view extensions[] = {".json"};
    return Make(ParseJson(ContentStore::Read(path, extensions), path), path);
}

} // namespace engine
