/*
 * Parses comma-separated text into one map per language and answers lookups by key in the player's
 * current language. A raw text goes through a second stage, which finds the names in braces, gets
 * their functions from GameVariables and writes the values in. The loading functions differ in
 * where the text comes from and whether a worker does the parsing; they all end in the same
 * constructor. Two smaller types pick a language from texts that content files carry themselves.
 */
#include "core/localization/LocalizationLookupTable.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/content/ContentStore.h"
#include "engine/task/Waits.h"
#include "foundation/StringExtensions.h"

namespace QuorBrindlex {

DATA_READER(MultiLanguageDictionary)
DATA_READER(LocalizationLookupDataAsset)

using engine::Task;

// Goes through the text once, letter by letter, with "quoted" telling whether separators count.
// The line a,"x,""y""" gives the fields a and x,"y": the comma inside the quotes is kept, each
// doubled quote becomes one, and the last quote closes the field. An empty line still gives a
// record, with one empty field.
void CSVReader::LoadFromString(std::string_view text, const ReadLineDelegate& lineReader) {
    std::string field;
    std::vector<std::string> record;
    int index = 0;
    bool quoted = false;
    const auto endField = [&](bool endsRecord) {
        // The exchange hands the field over and leaves an empty one for the next letters.
        record.push_back(std::exchange(field, {}));
        quoted = false;
        if (!endsRecord) return;
        lineReader(index++, record);
        // The reader may have moved the strings out, so the record is emptied before it is filled
        // again.
        record.clear();
    };
    for (std::size_t i = 0; i < text.size(); ++i) {
        const char letter = text[i];
        const bool isLast = i + 1 == text.size();
        // Dropped inside quotes too, so a line break in a field is a lone line feed whatever
        // system wrote the text.
        if (letter == '\r') continue;
        if (letter == '"') {
            if (!quoted) quoted = true;
            else if (isLast) endField(true);
            else if (text[i + 1] == '"') field += text[++i];
            else quoted = false;
        } else if ((letter == ',' || letter == '\n') && !quoted) {
            // A comma as the very last letter ends the record as well: "a,b," gives two fields,
            // with no empty third.
            endField(letter == '\n' || isLast);
        } else {
            field += letter;
        }
    }
}

// Field 0 is the key and field i goes into map i - 1. A key that comes again replaces the earlier
// text, and a record with fewer fields leaves the remaining languages without that key.
LocalizationLookupTable::LocalizationLookupTable(std::string_view text) {
    // The byte order mark would otherwise become part of the first key, which then couldn't be
    // found.
    if (text.starts_with("\xEF\xBB\xBF")) text.remove_prefix(3);
    // The added line feed ends a last record that has none. After a text that already ends with
    // one it makes a record with a single empty field, which stores nothing.
    CSVReader::LoadFromString(std::string(text) + "\n", [&](int index, std::vector<std::string>& record) {
        // A sixth field would be written past the four maps. The number in the message counts
        // records from 1, and differs from the line in the file once a quoted field holds a line
        // break.
        if (record.size() > LookUp_.size() + 1)
            throw engine::ContentError("record {} of the text table (\"{}\") has {} fields, more than a key and {} languages", index + 1,
                                       record[0], record.size(), LookUp_.size());
        for (std::size_t i = 1; i < record.size(); ++i)
            LookUp_[i - 1].insert_or_assign(record[0], StringExtensions::ReplaceNexlineAndTap(record[i]));
    });
}

// The text is moved into the worker's function, which owns it while the parser holds a view of it.
Task<LocalizationLookupTable> LocalizationLookupTable::LoadLookupTableAsync(std::string text) {
    co_return co_await engine::OnWorker([text = std::move(text)] { return LocalizationLookupTable(text); });
}

static std::string ReadText(const std::string& path) {
    constexpr std::string_view extensions[] = {".csv", ".txt"};
    return engine::ContentStore::Read(path, extensions);
}

LocalizationLookupTable LocalizationLookupTable::LoadLookupTableFromResources(const std::string& path) {
    return LocalizationLookupTable(ReadText(path));
}

Task<LocalizationLookupTable> LocalizationLookupTable::LoadLookupTableFromResourcesAsync(std::string path) {
    co_return co_await engine::OnWorker([path = std::move(path)] { return LocalizationLookupTable(ReadText(path)); });
}

// The cases must match the column order of the text, as the constructor fills the maps by
// position. A language without a case of its own gets English.
const LocalizationLookupTable::Texts& LocalizationLookupTable::In(Language language) const {
    switch (language) {
    case Language::ChineseTraditional:
        return LookUp_[1];
    case Language::ChineseSimplified:
        return LookUp_[2];
    case Language::Japanese:
        return LookUp_[3];
    default:
        return LookUp_[0];
    }
}

// The reference points into this table, or to a static empty string when neither language has the
// key, so it must not outlive the table. An empty translation counts as missing, but an empty
// fallback text is returned as it is.
const std::string& LocalizationLookupTable::GetRawTextByKey(std::string_view key) const {
    static const std::string none;
    const Texts& texts = In(PlayerSettingManager::CurrentLanguage());
    if (const auto found = texts.find(key); found != texts.end() && !found->second.empty()) return found->second;
    const Texts& english = In(PlayerSettingManager::FallbackLanguage);
    const auto found = english.find(key);
    return found != english.end() ? found->second : none;
}

// Can be false for a key whose text GetRawTextByKey still finds in the fallback language.
bool LocalizationLookupTable::HasKey(std::string_view key) const { return In(PlayerSettingManager::CurrentLanguage()).contains(key); }

// Languages that share the same wording give one entry, so there may be fewer values than
// languages.
std::set<std::string> LocalizationLookupTable::GetAllKeyValues(std::string_view key) const {
    std::set<std::string> values;
    for (const Texts& texts : LookUp_)
        if (const auto found = texts.find(key); found != texts.end()) values.insert(found->second);
    return values;
}

// "{PlayerName}: {BestScore} {x" gives PlayerName and BestScore; the brace that never closes ends
// the search. A name used twice is listed twice.
std::vector<std::string> LocalizationLookupTable::ParseGameVariableNamesFromRawText(std::string_view text) {
    std::vector<std::string> names;
    for (std::size_t start; (start = text.find('{')) != std::string_view::npos;) {
        const std::size_t end = text.find('}', start);
        if (end == std::string_view::npos) break;
        names.emplace_back(text.substr(start + 1, end - start - 1));
        // Cuts off what was searched, so the next search starts after the closing brace.
        text.remove_prefix(end + 1);
    }
    return names;
}

// Names keep the spelling of the text, because the placeholder to replace is built from them
// again.
LocalizationLookupTable::VariableFuncs LocalizationLookupTable::GetGameVariableValueFuncs(const std::vector<std::string>& names) {
    VariableFuncs funcs;
    for (const std::string& name : names) funcs.emplace_back(name, GameVariables::GetVariableFunc(name));
    return funcs;
}

std::pair<std::string, LocalizationLookupTable::VariableFuncs>
LocalizationLookupTable::ParseRawTextToParsedTextAndGameVariableFuncs(const std::string& raw) {
    std::string text = raw;
    // The functions are returned even for names without a value now, so a watcher notices when one
    // appears.
    VariableFuncs funcs = GetGameVariableValueFuncs(ParseGameVariableNamesFromRawText(raw));
    for (const auto& [name, func] : funcs) {
        const std::string value = func(), placeholder = "{" + name + "}";
        if (value.empty()) continue; // it stays as written, and wakes up once there is a value
        // Replaces every use of the name at once, so a second entry for it finds nothing. Stepping
        // over the inserted value keeps a value that contains its own placeholder from being
        // replaced without end.
        for (std::size_t at = 0; (at = text.find(placeholder, at)) != std::string::npos; at += value.size())
            text.replace(at, placeholder.size(), value);
    }
    return {std::move(text), std::move(funcs)};
}

std::string LocalizationLookupTable::ParseRawText(const std::string& rawText) {
    // A text without an opening brace can hold no variable and is copied unparsed.
    if (!rawText.contains('{')) return rawText;
    return ParseRawTextToParsedTextAndGameVariableFuncs(rawText).first;
}

// With the key "Name" and Japanese it looks for "Name_Japanese" first, then for the fallback
// language's entry. An entry with an empty text counts as found.
const std::string& MultiLanguageDictionary::GetStringByKey(std::string_view key) const {
    for (const Language language : {PlayerSettingManager::CurrentLanguage(), PlayerSettingManager::FallbackLanguage})
        if (const auto found = Dic_.find(fmt::format("{}_{}", key, engine::NameOf(language))); found != Dic_.end()) return found->second;
    throw engine::ArgumentError("No Valid Key Found");
}

// Gives the field as it is: an empty translation isn't replaced by the English one.
const std::string& LocalizationLookupDataAsset::GetText() const {
    switch (PlayerSettingManager::CurrentLanguage()) {
    case Language::Japanese:
        return JapaneseText_;
    case Language::ChineseSimplified:
        return SimplifiedChineseText_;
    case Language::ChineseTraditional:
        return TraditionalChineseText_;
    default:
        return EnglishText_;
    }
}

// Reads and parses on the calling thread, which waits for it.
TutorialModeLocalizationLookupSource TutorialModeLocalizationLookupSource::GetDefault() {
    return TutorialModeLocalizationLookupSource(
        LocalizationLookupTable::LoadLookupTableFromResources("Localization/Story/Tutorial/Tutorial - Sheet1"));
}

} // namespace QuorBrindlex
