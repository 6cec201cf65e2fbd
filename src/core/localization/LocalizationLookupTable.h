#pragma once

#include "engine/data/Data.h"
#include "engine/task/Task.h"
#include "foundation/Language.h"

#include <functional>
#include <map>
#include <set>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace QuorBrindlex {

/// Reads comma-separated text: quoted fields may hold commas, line breaks and doubled quotes. A last record counts only when a line feed,
/// a comma or a closing quote ends it.
class CSVReader {
public:
    /// Gets the record's number and its fields, which it may take.
    using ReadLineDelegate = std::function<void(int, std::vector<std::string>&)>;
    static void LoadFromString(std::string_view fileContents, const ReadLineDelegate& lineReader);
};

/// The values that texts can show: "{PlayerName}" in a text becomes the player's name.
class GameVariables {
public:
    using ValueFunc = std::string (*)();
    /// Letter case doesn't matter. An unknown name has a function that gives nothing.
    static ValueFunc GetVariableFunc(std::string_view name);
};

/// Texts by key in four languages, from a text with one record for each key: key, English, Traditional Chinese, Simplified Chinese,
/// Japanese. It never changes, and follows the player's language at each call.
class LocalizationLookupTable {
public:
    LocalizationLookupTable() = default;
    explicit LocalizationLookupTable(std::string_view text);

    static engine::Task<LocalizationLookupTable> LoadLookupTableAsync(std::string text);
    static LocalizationLookupTable LoadLookupTableFromResources(const std::string& resourcePath);
    static engine::Task<LocalizationLookupTable> LoadLookupTableFromResourcesAsync(std::string resourcePath);

    /// English stands in for a missing or empty text; nothing for a missing key.
    const std::string& GetRawTextByKey(std::string_view key) const;
    /// With the variables' values in place of their names.
    std::string GetParsedTextByKey(std::string_view key) const { return ParseRawText(GetRawTextByKey(key)); }
    /// In the current language alone; an empty text counts.
    bool HasKey(std::string_view key) const;
    /// The text in every language that has it.
    std::set<std::string> GetAllKeyValues(std::string_view key) const;

    // --- Variables in texts ---
    using VariableFuncs = std::vector<std::pair<std::string, GameVariables::ValueFunc>>;
    static std::vector<std::string> ParseGameVariableNamesFromRawText(std::string_view rawText);
    static VariableFuncs GetGameVariableValueFuncs(const std::vector<std::string>& names);
    static std::string ParseRawText(const std::string& rawText);
    /// Also gives the functions of all variables found, so that a caller can watch them.
    static std::pair<std::string, VariableFuncs> ParseRawTextToParsedTextAndGameVariableFuncs(const std::string& rawText);

private:
    using Texts = std::map<std::string, std::string, std::less<>>;
    const Texts& In(Language language) const;
    std::array<Texts, 4> LookUp_; // English, Traditional Chinese, Simplified Chinese, Japanese
};

/// Texts inside content files, under keys such as "Name_Japanese".
class MultiLanguageDictionary {
public:
    /// English stands in for a missing language; raises "No Valid Key Found" when that is missing too.
    const std::string& GetStringByKey(std::string_view key) const;

private:
    std::map<std::string, std::string, std::less<>> Dic_;
    DATA(MultiLanguageDictionary, As(Dic_, "Dic"))
};

/// One text in four languages, as a data asset.
class LocalizationLookupDataAsset {
public:
    const std::string& GetText() const;

private:
    std::string EnglishText_, TraditionalChineseText_, SimplifiedChineseText_, JapaneseText_;
    DATA(LocalizationLookupDataAsset, As(EnglishText_, "EnglishText"), As(TraditionalChineseText_, "TraditionalChineseText"),
         As(SimplifiedChineseText_, "SimplifiedChineseText"), As(JapaneseText_, "JapaneseText"))
};

/// What menus say that refuse to work before the tutorial is finished.
class TutorialModeLocalizationLookupSource {
public:
    explicit TutorialModeLocalizationLookupSource(LocalizationLookupTable lookupTable) : LookupTable(std::move(lookupTable)) {}
    static TutorialModeLocalizationLookupSource GetDefault();
    std::string PleaseFinishTutorialMessage() const { return LookupTable.GetParsedTextByKey("PleaseFinishTutorialMessage"); }

    LocalizationLookupTable LookupTable;
};

} // namespace QuorBrindlex
