/*
 * Turns a chart and the story board beside it into one list of lines, story board first, and loads
 * the pictures that belong to it. Both readers hand ReadStoryBoard their own way to test for a
 * path and to read one, so the layout is walked in one place. The local reader does its file work
 * inside worker jobs, while the addressable one waits for the address tree before it looks for
 * lines. StoryBoardLineCount is set on the way and tells where the chart's own lines begin; it is
 * 0 if there is no story board folder.
 */
#include "chart/ChartReaders.h"

#include "chart/StoryBoardFiles.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/File.h"
#include "engine/base/Text.h"
#include "engine/content/LoadAsync.h"
#include "engine/graphics/Picture.h"
#include "engine/task/Waits.h"
#include "foundation/QuorDebug.h"
#include "foundation/StringExtensions.h"
#include "foundation/content/AddressableAssetLibrary.h"
#include "foundation/content/AddressablePathLookUp.h"

namespace QuorBrindlex {

using engine::OnWorker, engine::Task;
using Lines = std::vector<std::string>;

namespace {

constexpr const char* StoryBoardHeader = "section offset:-1 bpm:60000";

/// What an author's editor has saved, as its first bytes tell: UTF-8, with or without a mark, or UTF-16 of either order.
std::string ToUtf8(std::string text) {
    if (text.starts_with("\xEF\xBB\xBF")) return text.substr(3);
    const bool isBigEndian = text.starts_with("\xFE\xFF");
    // Text without a mark goes back unchanged and so counts as UTF-8.
    if (!isBigEndian && !text.starts_with("\xFF\xFE")) return text;
    std::string result;
    char32_t first = 0; // the half of a character that takes two units
    // Starts behind the two bytes of the mark. A single byte left over at the end makes no unit
    // and is passed over.
    for (std::size_t i = 2; i + 1 < text.size(); i += 2) {
        // The flag serves as an index: with the big end first the high byte is text[i] and the low
        // one text[i + 1], otherwise the other way round. Without the casts, bytes from 0x80 up
        // could turn negative and spoil the unit.
        const auto high = static_cast<unsigned char>(text[i + !isBigEndian]), low = static_cast<unsigned char>(text[i + isBigEndian]);
        const char32_t unit = char32_t(high) << 8 | low;
        const bool isFirst = unit >= 0xD800 && unit < 0xDC00, isSecond = unit >= 0xDC00 && unit < 0xE000;
        // Each half carries ten bits. D83D and DE00 give 0x10000 + (0x3D << 10) + 0x200 = 0x1F600.
        // A half followed or preceded by the wrong unit becomes the replacement character U+FFFD.
        if (first && isSecond) engine::AppendCharacter(result, 0x10000 + ((first - 0xD800) << 10) + (unit - 0xDC00));
        else if (first || isSecond) engine::AppendCharacter(result, 0xFFFD);
        if (!isFirst && !isSecond) engine::AppendCharacter(result, unit);
        // Kept for the next turn only, so a first half can pair with nothing but the unit right
        // behind it.
        first = isFirst ? unit : 0;
    }
    return result;
}

void Append(Lines& lines, Lines more) {
    lines.insert(lines.end(), std::make_move_iterator(more.begin()), std::make_move_iterator(more.end()));
}

template <class Collection>
Lines StoryBoardLines(const std::string& json, const std::string& path) {
    try {
        // The JSON files come from authors' editors too, so they take the same way through ToUtf8
        // as the chart.
        return engine::FromJson<Collection>(engine::Json::parse(ToUtf8(json)), path).ToChartFormatList();
    } catch (const engine::Json::exception& error) {
        // Adds the path to the parser's message, which can't know which file it was given. Errors
        // that aren't JSON exceptions pass through as they are.
        throw engine::ContentError("{}: {}", path, error.what());
    }
}

/// The parts of a story board, wherever it lies: which language's text, and whether there are pictures.
template <class Exists, class Read>
Lines ReadStoryBoard(const std::string& folder, const std::string& language, const Exists& exists, const Read& read) {
    // The header stands even if neither texts nor pictures follow, so a story board that was found
    // counts as at least one line.
    Lines lines{StoryBoardHeader};
    QuorDebug::Log("Detected Story Board. Adding Section in MillieSecond.\n{}", StoryBoardHeader);
    QuorDebug::Log("Has story board");
    const std::string texts = folder + "/" + StoryBoardLayout::Texts;
    if (exists(texts)) QuorDebug::Log("Has text story board");
    // The player's language is tried first, then the fallback. The break below ends the search at
    // the first file found, so the texts never come twice in two languages.
    for (const std::string& name : {language, std::string(StoryBoardLayout::FallBackLanguage)}) {
        const std::string path = texts + "/" + name + ".json";
        if (!exists(path)) continue;
        QuorDebug::Log("{}", name == language ? "Has current language text story board" : "Has fallback language text story board");
        Append(lines, StoryBoardLines<StoryBoardTextElementCollection>(read(path), path));
        break;
    }
    const std::string images = folder + "/" + StoryBoardLayout::Images;
    if (exists(images)) {
        const std::string path = images + "/" + StoryBoardLayout::ImageJson;
        Append(lines, StoryBoardLines<StoryBoardImageElementCollection>(read(path), path));
    }
    return lines;
}

/// Charts name their pictures without regard to case.
std::string PictureKey(const std::string& path) { return engine::ToLower(path.substr(path.rfind('/') + 1)); }

std::string CurrentLanguage() { return std::string(engine::NameOf(PlayerSettingManager::CurrentLanguage())); }

} // namespace

Task<Lines> AsyncLocalChartFileAsyncReader::LoadChartFileToStringListAsync() {
    // Asked before the job starts and handed over as a value, so the worker doesn't touch the
    // player's settings.
    const std::string language = CurrentLanguage();
    // The job gets copies of both paths instead of a pointer to the reader.
    auto [lines, own] = co_await OnWorker([chart = ChartFilePath, folder = StoryBoardMainFolderPath(), language] {
        const auto exists = [](const std::string& path) { return std::filesystem::exists(path); };
        const auto read = [](const std::string& path) { return engine::ReadFile(path); };
        QuorDebug::Log("{}", folder.string());
        Lines storyBoard;
        if (std::filesystem::is_directory(folder)) storyBoard = ReadStoryBoard(folder.string(), language, exists, read);
        return std::pair(std::move(storyBoard), StringExtensions::SliptNewLineCharacter(ToUtf8(engine::ReadFile(chart))));
    });
    // Must come before the chart's own lines are appended, or they would be counted as story
    // board.
    StoryBoardLineCount = lines.size();
    Append(lines, std::move(own));
    co_return lines;
}

Task<ChartTextureLibrary> AsyncLocalChartFileAsyncReader::GetTextureLibraryAsync() {
    const auto folder = StoryBoardMainFolderPath() / StoryBoardLayout::Images / "Images";
    co_return co_await OnWorker([folder] {
        ChartTextureLibrary library;
        // A chart without pictures is no error; it gets an empty library.
        if (!std::filesystem::is_directory(folder)) return library;
        for (const auto& entry : std::filesystem::directory_iterator(folder)) {
            const std::string extension = entry.path().extension().string();
            if (extension != ".png" && extension != ".jpg" && extension != ".PNG" && extension != ".JPG") continue;
            const std::string path = entry.path().string();
            AddAsset(library, PictureKey(path), engine::Assets::FromBytes<engine::Picture>(path, engine::ReadFile(path)));
        }
        return library;
    });
}

std::string AsyncAddressableChartFileReader::ChartName() const {
    // For "SongA/SongInfo/chart.hard.txt" start is 15 and end is 25. The name begins behind the
    // six characters of "chart.", at 21, and is 25 - 15 - 6 = 4 long: "hard".
    const std::size_t start = ChartFilePath.find("chart."), end = ChartFilePath.find(".txt");
    // The last test catches "chart.txt", where both words share the dot: end is 5, less than 0 +
    // 6, and the length would wrap round.
    if (start == std::string::npos || end == std::string::npos || end < start + 6)
        throw engine::ArgumentError("\"{}\" is no address of a chart; expected one that ends with \"/chart.NAME.txt\"", ChartFilePath);
    return ChartFilePath.substr(start + 6, end - start - 6);
}

std::string AsyncAddressableChartFileReader::StoryBoardMainFolderPath() const {
    const std::string name = ChartName(), ending = "/chart." + name + ".txt";
    // For the chart "hard" in "SongA/SongInfo" these are "SongA/SongInfo/StoryBoard" and
    // "SongA/SongInfo/StoryBoard@hard". The second wins if it exists; otherwise the chart uses the
    // folder it shares with its neighbours.
    const std::string folder = ChartFilePath.substr(0, ChartFilePath.find(ending)) + "/StoryBoard", own = folder + "@" + name;
    return AddressablePathLookUp::AddressablePathExists(own) ? own : folder;
}

Task<Lines> AsyncAddressableChartFileReader::LoadChartFileToStringListAsync() {
    co_await AddressablePathLookUp::LoadAddressesAsync(); // the tests below answer from the tree
    const auto exists = [](const std::string& path) { return AddressablePathLookUp::AddressablePathExists(path); };
    const auto read = [](const std::string& address) { return engine::ReadText(address); };
    const std::string folder = StoryBoardMainFolderPath();
    Lines lines;
    if (exists(folder)) lines = ReadStoryBoard(folder, CurrentLanguage(), exists, read);
    else QuorDebug::Log("Does not detect story board");
    // Taken before the chart's text is appended, as in the local reader.
    StoryBoardLineCount = lines.size();
    const std::string text = co_await engine::ReadTextAsync(ChartFilePath);
    Append(lines, StringExtensions::SliptNewLineCharacter(ToUtf8(text)));
    co_return lines;
}

Task<ChartTextureLibrary> AsyncAddressableChartFileReader::GetTextureLibraryAsync() {
    const std::string folder = StoryBoardMainFolderPath() + "/" + StoryBoardLayout::Images + "/Images";
    auto addresses = co_await AddressablePathLookUp::GetAllFilePathsInDirectoryAddressAsync(folder);
    // PictureKey makes the keys: an address that ends with "/Images/Cover.PNG" is found as
    // "cover.png".
    co_return co_await LoadLibraryAsync<engine::Picture>(std::move(addresses), PictureKey);
}

} // namespace QuorBrindlex
