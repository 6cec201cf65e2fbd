/*
 * Holds what "define" lines declare, behind one interface that can apply a definition, write it as
 * text and copy it. DefinitionDeclarer makes the objects from tokens; making one changes nothing
 * outside it. Only Define carries the stored values on, for positions and speeds into static
 * libraries shared by the whole program. The fields are public, so an edit made after Define
 * reaches the library only through another Define.
 */
#pragma once

#include "chart/NoteSpeed.h"
#include "chart/TrailPosition.h"
#include "engine/data/Names.h"

#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

NAMED_ENUM(ChartDefinitionType, StagePosition, NoteSpeed, StoryBoardTextElement, StoryBoardImageElement)

/// What a "define" line declares. It holds for the whole play.
class IStageDefinition {
public:
    virtual ~IStageDefinition() = default;
    virtual ChartDefinitionType GetDefinitionType() const = 0;
    // Applies the declaration, so it has to run before whatever looks up the name, group or
    // element.
    virtual void Define() = 0;
    /// Its chart line.
    virtual std::string ToChartFormat() const = 0;
    virtual std::shared_ptr<IStageDefinition> DeepCopy() const = 0;
};

/// A trail layout with a name.
class StagePositionDefinition : public IStageDefinition {
public:
    StagePositionDefinition(std::string name, const TrailPosition& layout)
        : NewStagePositionName(std::move(name)), NewTrailPosition(layout) {}
    ChartDefinitionType GetDefinitionType() const override { return ChartDefinitionType::StagePosition; }
    void Define() override { StagePositionLibrary::SetPosition(NewStagePositionName, NewTrailPosition); }
    std::string ToChartFormat() const override {
        return "define StagePosition " + NewStagePositionName + " " + NewTrailPosition.ToChartFormat();
    }
    // The layout is copied through its own Copy, while the note speeds below get by with the copy
    // constructor, as a string and a vector of plain entries copy in full.
    std::shared_ptr<IStageDefinition> DeepCopy() const override {
        return std::make_shared<StagePositionDefinition>(NewStagePositionName, NewTrailPosition.Copy());
    }

    std::string NewStagePositionName;
    TrailPosition NewTrailPosition;
};

/// The speeds of one group of notes over the song.
class NoteSpeedDefinition : public IStageDefinition {
public:
    // Takes the speeds as they come and does not sort them; a caller other than
    // DeclareNoteSpeedDefinition must pass them ascending in time.
    NoteSpeedDefinition(std::string key, std::vector<StageNoteTimeSpeedData> speeds)
        : NoteGroupKey(std::move(key)), TimeSpeedDatas(std::move(speeds)) {}
    ChartDefinitionType GetDefinitionType() const override { return ChartDefinitionType::NoteSpeed; }
    void Define() override { StageNoteTimeSpeedDataStaticLibrary::AddToLibrary(NoteGroupKey, TimeSpeedDatas); }
    std::string ToChartFormat() const override;
    std::shared_ptr<IStageDefinition> DeepCopy() const override { return std::make_shared<NoteSpeedDefinition>(*this); }

    std::string NoteGroupKey;
    std::vector<StageNoteTimeSpeedData> TimeSpeedDatas; // ascending in time
};

class ChartTokens;

/// Reads "define" lines.
class DefinitionDeclarer {
public:
    static std::shared_ptr<IStageDefinition> Declare(const ChartTokens& tokens);
    static std::shared_ptr<IStageDefinition> DeclareNoteSpeedDefinition(const ChartTokens& tokens);
    static std::shared_ptr<IStageDefinition> DeclareStoryBoardElement(const ChartTokens& tokens);
};

} // namespace QuorBrindlex
