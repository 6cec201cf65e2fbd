/*
 * Feeds the chart parser from memory, so that a test needs no files. A text is split into lines,
 * or the lines are given directly, and the parser gets them through the same interface as from a
 * real reader. The two static helpers build such a reader, parse and take the result at once,
 * without letting frames pass.
 */
#pragma once

#include "chart/StageChartParser.h"
#include "engine/base/Text.h"

/// A chart that is a text, for tests.
class ChartText : public QuorBrindlex::IAsyncChartFileReader {
public:
    explicit ChartText(std::string_view text) : Lines_(engine::Split(text, '\n')) {}
    explicit ChartText(std::vector<std::string> lines, std::size_t storyBoardLineCount = 0) : Lines_(std::move(lines)) {
        StoryBoardLineCount = storyBoardLineCount;
    }

    // Returns a copy of the lines, so one reader can be read more than once.
    engine::Task<std::vector<std::string>> LoadChartFileToStringListAsync() override { co_return Lines_; }
    engine::Task<QuorBrindlex::ChartTextureLibrary> GetTextureLibraryAsync() override { co_return QuorBrindlex::ChartTextureLibrary(); }

    /// Its parts, or none and what is wrong with it.
    template <class Text>
    static QuorBrindlex::StageChartParser::Result<QuorBrindlex::IntermediateInfoContainer> Parse(const Text& text) {
        return QuorBrindlex::StageChartParser::ParseToIntermediateContainer(std::make_shared<ChartText>(text)).Take();
    }
    template <class Text>
    static std::shared_ptr<QuorBrindlex::EditorModeStageChart> ForEditor(const Text& text) {
        // Keeps the chart and drops the error: a text that cannot be parsed shows up only as a
        // null pointer.
        return QuorBrindlex::StageChartParser::ParseToEditorModeChart(std::make_shared<ChartText>(text)).Take().first;
    }

private:
    const std::vector<std::string> Lines_;
};
