#pragma once

#include "engine/data/Data.h"

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// A condition or an action that content names, with its arguments.
struct SerializableRunTimeFunctionIdentifier {
    using ArgumentMap = std::map<std::string, std::string, std::less<>>;

    /// Raises a missing-key error.
    const std::string& Argument(std::string_view name) const;

    std::string Name;
    ArgumentMap Arguments;
    DATA(SerializableRunTimeFunctionIdentifier, Name, Arguments)
};
using ScriptedFunctions = std::vector<SerializableRunTimeFunctionIdentifier>;

/// Decides by the conditions of content. A name that begins with "!" stands for the opposite.
class SerializedBooleanExecutor {
public:
    using Condition = std::function<bool(const SerializableRunTimeFunctionIdentifier&)>;
    /// Whether all hold; those after the first that doesn't are never asked. True for none.
    static bool RunAndListResult(const ScriptedFunctions& identifiers);
    static Condition GetRunTimeBoolean(std::string_view name);
};

/// Runs the actions of content.
class SerializedActionExecutor {
public:
    using Action = std::function<void(const SerializableRunTimeFunctionIdentifier&)>;
    static void ExecuteActions(const ScriptedFunctions& funcs);
    static const Action& GetAction(std::string_view key);

    /// Whoever performs an action gives it its name: `static const SerializedActionExecutor::Registration X{"write file", …};`
    struct Registration {
        Registration(const char* name, Action action);
    };
};

struct SaveManagerUUIDCombiner {
    struct SaveSystemType {
        static constexpr const char *SongPack = "songpack", *SongMenu = "songmenu", *MemoryItem = "memoryitem", *Chart = "chart";
    };
    /// The section of the save store.
    static std::string GetSaveSystemTypePath(std::string_view type, std::string_view uuid);
};

struct SaveManagerValueComparer {
    struct SaveSystemValueType {
        static constexpr const char* INT = "int";
    };
    static bool SavedValueIsGreater(const std::string& value, const std::string& key, const std::string& saveManagerId,
                                    std::string_view valueType);
};

} // namespace QuorBrindlex
