#include "chart/ChartReaders.h"

#include "chart/StoryBoardFiles.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/File.h"
#include "engine/base/Text.h"
#include "engine/content/LoadAsync.h"
#include "engine/graphics/Picture.h"
#include "engine/task/Waits.h"
#include "foundation/StringExtensions.h"
#include "foundation/content/AddressableAssetLibrary.h"
#include "foundation/content/AddressablePathLookUp.h"

namespace QuorBrindlex {

using engine::OnWorker, engine::Task;
using Lines = std::vector<std::string>;

namespace {

constexpr const char* StoryBoardHeader = "section offset:-1 bpm:60000";

std::string WithoutByteOrderMark(std::string text) {
    if (text.starts_with("\xEF\xBB\xBF")) text.erase(0, 3);
    return text;
}

void Append(Lines& lines, Lines more) {
    lines.insert(lines.end(), std::make_move_iterator(more.begin()), std::make_move_iterator(more.end()));
}

template <class Collection>
Lines StoryBoardLines(const std::string& json, const std::string& path) {
    try {
        return engine::FromJson<Collection>(engine::Json::parse(WithoutByteOrderMark(json)), path).ToChartFormatList();
    } catch (const engine::Json::exception& error) {
        throw engine::ContentError("{}: {}", path, error.what());
    }
}

/// The parts of a story board, wherever it lies: which language's text, and whether there are pictures.
template <class Exists, class Read>
Lines ReadStoryBoard(const std::string& folder, const std::string& language, const Exists& exists, const Read& read) {
    Lines lines{StoryBoardHeader};
    const std::string texts = folder + "/" + StoryBoardLayout::Texts;
    for (const std::string& name : {language, std::string(StoryBoardLayout::FallBackLanguage)}) {
        const std::string path = texts + "/" + name + ".json";
        if (!exists(path)) continue;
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
    const std::string language = CurrentLanguage();
    auto [lines, own] = co_await OnWorker([chart = ChartFilePath, folder = StoryBoardMainFolderPath(), language] {
        const auto exists = [](const std::string& path) { return std::filesystem::exists(path); };
        const auto read = [](const std::string& path) { return engine::ReadFile(path); };
        Lines storyBoard;
        if (std::filesystem::is_directory(folder)) storyBoard = ReadStoryBoard(folder.string(), language, exists, read);
        return std::pair(std::move(storyBoard), StringExtensions::SliptNewLineCharacter(WithoutByteOrderMark(engine::ReadFile(chart))));
    });
    StoryBoardLineCount = lines.size();
    Append(lines, std::move(own));
    co_return lines;
}

Task<ChartTextureLibrary> AsyncLocalChartFileAsyncReader::GetTextureLibraryAsync() {
    const auto folder = StoryBoardMainFolderPath() / StoryBoardLayout::Images / "Images";
    co_return co_await OnWorker([folder] {
        ChartTextureLibrary library;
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
    const std::size_t start = ChartFilePath.find("chart."), end = ChartFilePath.find(".txt");
    if (start == std::string::npos || end == std::string::npos || end < start + 6)
        throw engine::ArgumentError("\"{}\" is no address of a chart; expected one that ends with \"/chart.NAME.txt\"", ChartFilePath);
    return ChartFilePath.substr(start + 6, end - start - 6);
}

std::string AsyncAddressableChartFileReader::StoryBoardMainFolderPath() const {
    const std::string name = ChartName(), ending = "/chart." + name + ".txt";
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
    StoryBoardLineCount = lines.size();
    const std::string text = co_await engine::ReadTextAsync(ChartFilePath);
    Append(lines, StringExtensions::SliptNewLineCharacter(WithoutByteOrderMark(text)));
    co_return lines;
}

Task<ChartTextureLibrary> AsyncAddressableChartFileReader::GetTextureLibraryAsync() {
    const std::string folder = StoryBoardMainFolderPath() + "/" + StoryBoardLayout::Images + "/Images";
    auto addresses = co_await AddressablePathLookUp::GetAllFilePathsInDirectoryAddressAsync(folder);
    co_return co_await LoadLibraryAsync<engine::Picture>(std::move(addresses), PictureKey);
}

} // namespace QuorBrindlex
