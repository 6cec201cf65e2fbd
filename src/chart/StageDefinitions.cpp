/*
 * Turns the tokens of a "define" line into a definition object, and writes note speeds back as
 * such a line. Declare picks the branch by tokens[1], and its two helpers read the rest. The
 * result is only data: nothing here calls Define, so the shared libraries and the story board stay
 * untouched until a caller does. A kind that fits no branch raises an ArgumentError.
 */
#include "chart/StageDefinitions.h"

#include "chart/NoteParser.h"
#include "chart/StoryBoardDefinitions.h"
#include "engine/base/Error.h"
#include "engine/base/Number.h"

#include <algorithm>

namespace QuorBrindlex {

std::string NoteSpeedDefinition::ToChartFormat() const {
    std::string line = "define NoteSpeed " + NoteGroupKey;
    for (const auto& [start, speed] : TimeSpeedDatas) line += fmt::format(" {}:{}", start, FloatExtensions::ToInvariantString(speed));
    return line;
}

std::shared_ptr<IStageDefinition> DefinitionDeclarer::Declare(const ChartTokens& tokens) {
    const std::string& kind = tokens[1];
    if (kind == "stageposition") {
        const std::string& name = tokens[2];
        // A name without a layout is refused here, before From(3) is read: "define stageposition
        // a" has three tokens and fails.
        if (tokens.Count() <= 3) throw engine::ArgumentError("Index can not be greater than array's length");
        return std::make_shared<StagePositionDefinition>(name, TrailPosition::Parse(tokens.From(3)));
    }
    if (kind == "notespeed") return DeclareNoteSpeedDefinition(tokens);
    if (kind == "storyboardelement") return DeclareStoryBoardElement(tokens);
    throw engine::ArgumentError("Not a valid Definition: {}", kind);
}

std::shared_ptr<IStageDefinition> DefinitionDeclarer::DeclareNoteSpeedDefinition(const ChartTokens& tokens) {
    const std::string& key = tokens[2];
    std::vector<StageNoteTimeSpeedData> speeds;
    for (const std::string& token : tokens.From(3))
        speeds.push_back({engine::ReadInteger(KeyOfPair(token)), FloatExtensions::CultureInvariantParse(ValueOfPair(token))});
    // Keeps the ascending order that TimeSpeedDatas promises, whatever the order in the line:
    // "1000:2 0:1" becomes 0:1, 1000:2. Being stable, it leaves entries with equal times in the
    // order written.
    std::ranges::stable_sort(speeds, {}, &StageNoteTimeSpeedData::StartTimeInMS);
    return std::make_shared<NoteSpeedDefinition>(key, std::move(speeds));
}

std::shared_ptr<IStageDefinition> DefinitionDeclarer::DeclareStoryBoardElement(const ChartTokens& tokens) {
    if (tokens[2] == "text") return std::make_shared<StageStoryBoardTextElementDefinition>(tokens[3]);
    if (tokens[2] == "image") return std::make_shared<StageStoryBoardImageElementDefinition>(tokens[3]);
    throw engine::ArgumentError("You did not enter a valid Story Board Element type: {}", tokens[2]);
}

} // namespace QuorBrindlex
