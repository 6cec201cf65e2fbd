/*
 * Keeps the classes of components by name, entered by Registration objects, so that they can be
 * found and compared by their names.
 */
#include "engine/scene/ComponentClass.h"

#include <cstdio>
#include <cstdlib>
#include <map>

namespace engine {

namespace {
// Filled before main, read from any thread afterwards.
std::map<std::string_view, ComponentClass>& All() {
    // Made at first use, so registrations may run in any order, and never destroyed, so it
    // outlasts all other globals.
    static std::map<std::string_view, ComponentClass>& all = *new std::map<std::string_view, ComponentClass>;
    return all;
}
} // namespace

ComponentClass::Registration::Registration(ComponentClass which) {
    if (All().emplace(which.Name, which).second) return;
    std::fprintf(stderr, "two classes of components are named %s\n", std::string(which.Name).c_str());
    std::abort();
}

const ComponentClass* ComponentClass::Find(std::string_view name) {
    const auto found = All().find(name);
    return found == All().end() ? nullptr : &found->second;
}

bool ComponentClass::IsA(std::string_view derived, std::string_view base) {
    if (derived == base) return true;
    const ComponentClass *first = Find(derived), *second = Find(base);
    // There is no table of bases: an object of the derived class is made just to be tested.
    return first && second && second->IsOne(*first->Make());
}

} // namespace engine
