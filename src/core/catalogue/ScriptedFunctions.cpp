/*
 * Gives meaning to the conditions and actions that content refers to by name. Conditions sit in a
 * fixed table, and a list of them is evaluated in order until one fails. Actions are entered in a
 * second table by static Registration objects, so other source files can add their own, and a list
 * of them is run from first to last. Both look up names at the moment of use and raise a
 * missing-key error for an unknown one, as does an entry that lacks an argument it needs.
 */
#include "core/catalogue/ScriptedFunctions.h"

#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/base/Number.h"
#include "engine/base/Text.h"
#include "engine/content/LoadAsync.h"
#include "foundation/ArchiveWriter.h"

#include <algorithm>
#include <limits>

namespace QuorBrindlex {

DATA_READER(SerializableRunTimeFunctionIdentifier)

using Entry = SerializableRunTimeFunctionIdentifier;

// The reference points into the entry's own map, so it is valid only as long as the entry is.
const std::string& Entry::Argument(std::string_view name) const {
    const auto found = Arguments.find(name);
    if (found == Arguments.end()) throw engine::MissingKeyError("\"{}\" needs the argument \"{}\"", Name, name);
    return found->second;
}

// --- Conditions ----------------------------------------------------------------------------------------------------------------------

static std::string SectionOf(const Entry& entry) {
    return SaveManagerUUIDCombiner::GetSaveSystemTypePath(entry.Argument("type"), entry.Argument("uuid"));
}

static const std::map<std::string, SerializedBooleanExecutor::Condition, std::less<>>& Conditions() {
    static const std::map<std::string, SerializedBooleanExecutor::Condition, std::less<>> conditions{
        {"true", [](const Entry&) { return true; }},
        {"save system uuid has key", [](const Entry& entry) { return SaveManager::ContainsKey(entry.Argument("key"), SectionOf(entry)); }},
        {"save system uuids all have key",
         [](const Entry& entry) {
             // The same key is looked up in the section of each listed id, and the first section
             // without it makes the result false.
             return std::ranges::all_of(engine::Split(entry.Argument("uuids"), ','), [&](const std::string& uuid) {
                 return SaveManager::ContainsKey(entry.Argument("key"),
                                                 SaveManagerUUIDCombiner::GetSaveSystemTypePath(entry.Argument("type"), uuid));
             });
         }},
        {"save system value greater",
         [](const Entry& entry) {
             return SaveManagerValueComparer::SavedValueIsGreater(entry.Argument("value"), entry.Argument("key"), SectionOf(entry),
                                                                  entry.Argument("valuetype"));
         }},
        {"status pool has key", [](const Entry& entry) { return PlayerData::PlayerStatusStringPoolContainsKey(entry.Argument("key")); }},
    };
    return conditions;
}

bool SerializedBooleanExecutor::RunAndListResult(const ScriptedFunctions& identifiers) {
    // Names after the first failing condition aren't looked up either, so a misspelt one there
    // raises no error until the earlier ones hold.
    return std::ranges::all_of(identifiers, [](const Entry& entry) { return GetRunTimeBoolean(entry.Name)(entry); });
}

SerializedBooleanExecutor::Condition SerializedBooleanExecutor::GetRunTimeBoolean(std::string_view name) {
    const bool isOpposite = name.starts_with('!');
    // Only one mark is removed: "!true" is false, but "!!true" looks for a condition called
    // "!true" and raises the error.
    if (isOpposite) name.remove_prefix(1);
    const auto found = Conditions().find(name);
    if (found == Conditions().end()) throw engine::MissingKeyError("there is no condition \"{}\"", name);
    if (!isOpposite) return found->second;
    // Capturing by reference is sound because the table is static and isn't changed after it is
    // built.
    return [&condition = found->second](const Entry& entry) { return !condition(entry); };
}

std::string SaveManagerUUIDCombiner::GetSaveSystemTypePath(std::string_view type, std::string_view uuid) {
    if (type == SaveSystemType::SongPack) return SaveManager::GetSongPackSaveKey(uuid);
    if (type == SaveSystemType::SongMenu) return SaveManager::GetSongMenuSaveKey(uuid);
    if (type == SaveSystemType::MemoryItem) return SaveManager::GetMemoryItemSavekey(uuid);
    if (type == SaveSystemType::Chart) return SaveManager::GetChartMenuSaveKey(uuid);
    // The types are compared exactly, so "Chart" ends here while "chart" doesn't.
    throw engine::ArgumentError("Not a valid SaveSystemType {}", type);
}

bool SaveManagerValueComparer::SavedValueIsGreater(const std::string& value, const std::string& key, const std::string& saveManagerId,
                                                   std::string_view valueType) {
    // Comes before the check of the type: a key that was never saved gives false even for an
    // unsupported type, and the negated condition is then true.
    if (!SaveManager::ContainsKey(key, saveManagerId)) return false;
    if (valueType != SaveSystemValueType::INT) throw engine::ArgumentError("values of the type \"{}\" can't be compared", valueType);
    // Strictly greater: against "5", a saved 5 gives false and a saved 6 true.
    return SaveManager::LoadValue<int>(key, std::numeric_limits<int>::min(), saveManagerId) > engine::ReadInteger(value);
}

// --- Actions -------------------------------------------------------------------------------------------------------------------------

static std::map<std::string, SerializedActionExecutor::Action, std::less<>>& ActionDic() {
    // Created on first use, so registrations in other files find it whatever order static objects
    // are initialised in. It is never deleted, so it also remains usable while static objects are
    // destroyed at exit.
    static auto& actions = *new std::map<std::string, SerializedActionExecutor::Action, std::less<>>;
    return actions;
}

// emplace keeps an existing entry, so when two registrations share a name, the one that runs first
// wins.
SerializedActionExecutor::Registration::Registration(const char* name, Action action) { ActionDic().emplace(name, std::move(action)); }

const SerializedActionExecutor::Action& SerializedActionExecutor::GetAction(std::string_view key) {
    const auto found = ActionDic().find(key);
    if (found == ActionDic().end()) throw engine::MissingKeyError("there is no action \"{}\"", key);
    return found->second;
}

void SerializedActionExecutor::ExecuteActions(const ScriptedFunctions& funcs) {
    // Each name is looked up just before its turn; an unknown one raises the error after the
    // actions before it have already run.
    for (const Entry& entry : funcs) GetAction(entry.Name)(entry);
}

// Both paths are taken by value, because the entry they come from may be gone by the time the
// reading is done.
static engine::Task<> WriteFileAsync(std::string inputPath, std::string outputPath) {
    ArchiveWriter::WriteBytesToArchive(outputPath, co_await engine::ReadTextAsync(std::move(inputPath)));
}
// The arguments are fetched before the task starts, so a missing one raises its error to whoever
// runs the actions. The writing itself isn't awaited, so later actions can't count on the file
// being there.
static const SerializedActionExecutor::Registration WriteFile{
    "write file", [](const Entry& entry) { engine::Start(WriteFileAsync(entry.Argument("input path"), entry.Argument("output path"))); }};

} // namespace QuorBrindlex
