#pragma once

#include <string>
#include <typeinfo>

namespace engine {

/// A class's name as code writes it, without the namespaces of the game and its engine.
std::string TypeName(const std::type_info& type);

} // namespace engine
