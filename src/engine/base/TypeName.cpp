/*
 * Demangles with the C++ runtime's own function, falls back to the raw name, then cuts out the
 * namespaces wherever they occur, within template arguments too.
 */
#include "engine/base/TypeName.h"

#include <cstdlib>
#include <cxxabi.h>
#include <string_view>

namespace engine {

std::string TypeName(const std::type_info& type) {
    int status = 0;
    char* readable = abi::__cxa_demangle(type.name(), nullptr, nullptr, &status);
    std::string name = status == 0 ? readable : type.name();
    // The runtime allocates with malloc; `free` accepts the null of a failure.
    std::free(readable);
    for (const std::string_view space : {"engine::", "QuorBrindlex::"})
        for (std::size_t at; (at = name.find(space)) != std::string::npos;) name.erase(at, space.size());
    return name;
}

} // namespace engine
