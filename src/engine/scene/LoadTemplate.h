#pragma once

#include "engine/scene/Template.h"
#include "engine/task/Task.h"

#include <memory>
#include <string>
#include <vector>

namespace engine {

/// Waits for these assets and, as templates name further ones, for those too. Gives all of them.
Task<std::vector<std::shared_ptr<Asset>>> LoadWithAllTheyNameAsync(std::vector<std::shared_ptr<Asset>> assets);

/// A template with all that it names: it can be copied at once.
Task<std::shared_ptr<Template>> LoadTemplateAsync(std::string path);

} // namespace engine
