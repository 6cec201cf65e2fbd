#pragma once

// Compiled once for all files of the program, which still include what they use.

#include "engine/base/Log.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Template.h"
#include "engine/task/Event.h"
#include "engine/task/Routine.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <filesystem>
#include <functional>
#include <glm/glm.hpp>
#include <map>
#include <optional>
#include <set>
#include <span>
#include <string>
#include <unordered_map>
#include <variant>
#include <vector>
