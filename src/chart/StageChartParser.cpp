/*
 * Turns the lines of a chart into an intermediate container, and that into a chart for playing or
 * for editing. LineReader gathers notes and actions until the next section line or the end of the
 * file closes their section, then sorts the sections by offset and fills in automatic beat marks.
 * Play mode converts beats to milliseconds, merges all sections into lists in the order of time
 * and links notes that belong together. The editor keeps sections and beats as they are. Errors of
 * the engine's kind come back as text beside a null chart, with the line at fault where one is
 * known.
 */
#include "chart/StageChartParser.h"

#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeNotes.h"
#include "chart/PlayModeStageActions.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageActionParser.h"
#include "chart/StageDefinitions.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "engine/task/Waits.h"
#include "foundation/QuorDebug.h"

#include <algorithm>
#include <array>
#include <cstdlib>
#include <tuple>

namespace QuorBrindlex {

using engine::Task;

namespace {

/// A stranger's chart may be one endless line, but its error still has to fit into a notice.
std::string Beginning(std::string_view text) {
    // Counts bytes, not characters. If a three-byte UTF-8 character starts at byte 499, byte 500
    // is a continuation byte, so the cut moves back to 499 and drops the character whole.
    std::size_t end = 500;
    if (text.size() <= end) return std::string(text);
    while (end > 0 && (text[end] & 0xC0) == 0x80) --end; // not inside a character
    return std::string(text.substr(0, end)) + "…";
}

// Both parts are shortened on their own, since an error's text can quote input as long as the
// line.
std::string Mistake(std::string_view line, const std::exception_ptr& error) {
    return fmt::format("Parse Chart error, line \"{}\" has error: \n {}", Beginning(line), Beginning(engine::Describe(error)));
}

// Lowers the values along with the keywords, so nothing read from tokens keeps its capitals.
ChartTokens ToTokens(const std::string& line) { return ChartTokens(engine::Split(engine::ToLower(line), ' ')); }

/// Reads the lines of one chart.
class LineReader {
public:
    using Container = IntermediateInfoContainer;

    // Keeps a reference to the lines, so they must outlive the reader. The first
    // storyBoardLineCount lines are taken as those of the story board's files.
    LineReader(const std::vector<std::string>& lines, std::size_t storyBoardLineCount)
        : Lines_(lines), StoryBoardLineCount_(storyBoardLineCount) {
        Result_->IntermediateExecuteBeforeStart =
            std::make_shared<Container::ActionSegment>(60.f, BeforeStartOffset, std::vector<IntermediateStageAction>());
        Result_->IntermediateStoryBoardStageAction =
            std::make_shared<Container::ActionSegment>(60000.f, StoryBoardOffset, std::vector<IntermediateStageAction>());
    }

    std::shared_ptr<Container> Read() {
        if (Lines_.empty()) throw engine::IndexError("the chart has no lines");
        // Still at LineIndex 0, so an error in here is reported with the first line.
        Open_ = StageChartParser::ParseSegmentInfo(ToTokens(Lines_[0])); // the first line is a section's, whatever it says
        bool inComment = false;
        for (LineIndex = 1; LineIndex < Lines_.size(); ++LineIndex) {
            const std::string& line = Lines_[LineIndex];
            const std::string keyword = engine::ToLower(std::string_view(line).substr(0, line.find(' ')));
            if (keyword == "/*") inComment = true;
            else if (keyword == "*/") inComment = false;
            else if (!inComment) ReadLine(keyword, line);
        }
        // LineIndex now equals the number of lines, by which CloseSection knows the last section.
        CloseSection();
        // Both lists were filled in pairs and get the same stable sort, so an index still means
        // the same section in each, even where offsets are equal.
        std::ranges::stable_sort(Result_->IntermedaiteNoteSegments, {}, [](const auto& segment) { return segment->OffsetInMilliSecond; });
        std::ranges::stable_sort(Result_->StageActionSegments, {}, [](const auto& segment) { return segment->OffsetInMilliSecond; });
        // Needs the sorted sections, because a section's marks end where the next one in the list
        // begins.
        AddAutomaticMarks();
        return Result_;
    }

    // Public for error messages: after a failure it is the index of the line at fault, or the
    // number of lines if reading had already passed the last one.
    std::size_t LineIndex = 0;

private:
    template <class T>
    static void Append(std::vector<T>& all, std::vector<T> more) {
        all.insert(all.end(), std::make_move_iterator(more.begin()), std::make_move_iterator(more.end()));
    }

    /// Each trail in a line makes a note or an action of its own, so a few letters from a stranger could ask for much memory.
    template <class T>
    void AddParts(std::vector<T>& all, std::vector<T> (*parse)(const ChartTokens&), const std::string& line) {
        constexpr std::size_t most = 1'000'000;
        const ChartTokens tokens = ToTokens(line);
        // Checked before parsing, while the memory isn't taken yet, with the word count as an
        // estimate. With 999,990 parts so far, a line of 11 words is refused, as 1,000,001 is
        // above the limit.
        if (PartCount_ + std::size_t(tokens.Count()) > most)
            throw engine::ArgumentError("the chart has more than {} notes and stage actions", most);
        std::vector<T> parts = parse(tokens);
        // Counts what the line really made, since one line can make several parts.
        PartCount_ += parts.size();
        Append(all, std::move(parts));
    }

    void AddMarks(StageBeatIndicatorParser::Marks marks) {
        Append(Result_->BeatIndicatorInfos, std::move(marks));
        if (Result_->BeatIndicatorInfos.size() > StageBeatIndicatorParser::MostMarksOfAChart)
            throw engine::ArgumentError("the chart has more than {} beat marks", StageBeatIndicatorParser::MostMarksOfAChart);
    }

    // Lines with another keyword, blank ones included, are skipped without an error.
    void ReadLine(const std::string& keyword, const std::string& line) {
        if (keyword == "n") AddParts(Notes_, NoteParser::ParseToIntermediateNoteInfos, line);
        else if (keyword == "a") AddParts(Actions_, StageActionParser::ParseChartFormatToIntermediate, line);
        else if (keyword == "beat") {
            AddMarks(StageBeatIndicatorParser::ParseToIntermediate(ToTokens(line)));
            // Kept as typed beside its marks, because the editor's chart takes the lines and not
            // the marks.
            Result_->BeatLines.push_back(line);
        } else if (keyword == "define") {
            Result_->Definitions.push_back(DefinitionDeclarer::Declare(ToTokens(line)));
            // Story board lines come first, so their definitions are the first ones in the list;
            // the editor later erases that many from its front.
            if (LineIndex < StoryBoardLineCount_) ++Result_->StoryBoardDefinitionCount;
        } else if (keyword == "section") {
            // The old section must be closed first: CloseSection still reads its bpm, offset and
            // first line from Open_ and OpenLine_.
            CloseSection();
            Open_ = StageChartParser::ParseSegmentInfo(ToTokens(line));
            OpenLine_ = LineIndex;
        }
    }

    void CloseSection() {
        // True only for the call after the loop. A last section at -1 therefore counts as an
        // ordinary one and not as the story board.
        const bool isLast = LineIndex == Lines_.size();
        // AddAutomaticMarks takes the last element as the latest note. Notes on the same beat stay
        // in the order of their lines.
        std::ranges::stable_sort(Notes_, {}, [](const auto& note) { return note->HitBeat; });
        IntermediateStageActionSorter::Sort(Actions_);
        // The exchange leaves the lists empty, ready for the next section.
        auto notes = std::make_shared<Container::NoteSegment>(Open_.BPM, Open_.Offset, std::exchange(Notes_, {}));
        auto actions = std::make_shared<Container::ActionSegment>(Open_.BPM, Open_.Offset, std::exchange(Actions_, {}));
        notes->HasAutomaticBeats = Open_.HasAutomaticBeats;
        // A special section passes on only its actions, and a later one with the same offset
        // replaces an earlier one.
        if (Open_.Offset == BeforeStartOffset && !isLast) {
            Result_->IntermediateExecuteBeforeStart = std::move(actions);
        } else if (Open_.Offset == StoryBoardOffset && !isLast) {
            Result_->IntermediateStoryBoardStageAction = std::move(actions);
            Result_->HasStoryBoardOfFiles = OpenLine_ < StoryBoardLineCount_;
        } else {
            Result_->IntermedaiteNoteSegments.push_back(std::move(notes));
            Result_->StageActionSegments.push_back(std::move(actions));
        }
    }

    /// A section's marks reach up to the next one's start, and the last one's go on behind its last note. They follow the order in time, so
    /// that a chart whose sections were typed in another order plays the same after the editor has sorted them. The two special sections
    /// have no rhythm.
    void AddAutomaticMarks() {
        const auto& sections = Result_->IntermedaiteNoteSegments;
        for (std::size_t i = 0; i < sections.size(); ++i) {
            // Binds the fields by their order of declaration in StageChartOffsetSegment, so moving
            // or adding a field there must be followed here.
            const auto& [bpm, offset, notes, hasAutomaticBeats] = *sections[i];
            const bool isLast = i + 1 == sections.size();
            // Without notes the last section has no end to reckon from, and back() on an empty
            // list would be undefined. At the limit, automatic marks are left out quietly, whereas
            // "beat" lines throw.
            if (!hasAutomaticBeats || (isLast && notes.empty()) ||
                Result_->BeatIndicatorInfos.size() >= StageBeatIndicatorParser::MostMarksOfAChart)
                continue;
            // If the last note is hit at 60,000 ms, the marks go on to 90,000 ms.
            const int end =
                isLast ? engine::Cut(double(float(PlayModeTimeData(notes.back()->HitBeat, offset, bpm).GetCachedMillieSecond()) * 1.5f))
                       : sections[i + 1]->OffsetInMilliSecond;
            Append(Result_->BeatIndicatorInfos, StageBeatIndicatorParser::ParseToIntermediate(offset, bpm, end));
        }
    }

    const std::vector<std::string>& Lines_;
    const std::size_t StoryBoardLineCount_;
    std::shared_ptr<Container> Result_ = std::make_shared<Container>();
    StageChartParser::SegmentInfo Open_{};
    std::size_t OpenLine_ = 0;
    // Parts of the open section only; CloseSection moves them out.
    std::vector<std::shared_ptr<AIntermediateNoteInfo>> Notes_;
    std::vector<IntermediateStageAction> Actions_;
    std::size_t PartCount_ = 0; // notes and actions of all sections
};

} // namespace

void IntermediateStageActionSorter::Sort(std::vector<IntermediateStageAction>& actions) {
    // Orders by start, then by end: an action from beat 4 to 5 comes before one from 4 to 6. Equal
    // ones keep their order in the chart.
    std::ranges::stable_sort(actions, {},
                             [](const auto& action) { return std::pair(action->StartBeat, action->StartBeat + action->DurationInBeat); });
}

// Skips the first word and reads the rest as pairs in any order; of a repeated key the last value
// counts. Offset and bpm are required. Automatic beats stay on unless "beat" is exactly "no".
StageChartParser::SegmentInfo StageChartParser::ParseSegmentInfo(const ChartTokens& tokens) {
    std::map<std::string, std::string, std::less<>> pairs;
    for (const std::string& token : tokens.From(1)) pairs.insert_or_assign(std::string(KeyOfPair(token)), std::string(ValueOfPair(token)));
    const auto get = [&](const char* key) -> const std::string& {
        const auto found = pairs.find(key);
        if (found == pairs.end()) throw engine::MissingKeyError("the section has no \"{}\"", key);
        return found->second;
    };
    const SegmentInfo info{engine::ReadInteger(get("offset")), FloatExtensions::CultureInvariantParse(get("bpm")),
                           !pairs.contains("beat") || pairs["beat"] != "no"};
    // Written as a negation so that NaN, which compares false with everything, is refused as well.
    if (!(info.BPM > 0)) throw engine::ArgumentError("the section's bpm is {}, but must be above 0", get("bpm"));
    return info;
}

Task<StageChartParser::Result<IntermediateInfoContainer>>
StageChartParser::ParseToIntermediateContainer(std::shared_ptr<IAsyncChartFileReader> chartReader) {
    // The lines stay in this coroutine's frame, because the reader refers to them until the error
    // text is made.
    const std::vector<std::string> lines = co_await chartReader->LoadChartFileToStringListAsync();
    LineReader reader(lines, chartReader->StoryBoardLineCount);
    std::shared_ptr<IntermediateInfoContainer> container;
    std::exception_ptr error;
    try {
        container = reader.Read();
    } catch (const engine::Error&) {
        // Stored so that the failures of reading and of loading textures meet in one place below.
        // Exceptions that aren't an engine::Error pass through to the caller.
        error = std::current_exception();
    }
    if (!error) {
        auto textures = co_await engine::Attempt(chartReader->GetTextureLibraryAsync());
        // Being cancelled is no mistake in the chart, so it is thrown on instead of being returned
        // as text.
        if (textures.IsCancelled()) throw engine::Cancelled{};
        if (textures.IsDone()) container->TextureLibrary = std::move(*textures.Value);
        error = textures.Error;
    }
    if (!error) co_return {container, ""};

    QuorDebug::Log("{}, {}, {}", reader.LineIndex, lines.size(), Beginning(engine::Describe(error)));
    // No line is named if the failure came after the last one, as with the textures, or if the
    // chart is empty, where 0 < 0 is false.
    if (reader.LineIndex < lines.size()) co_return {nullptr, Mistake(lines[reader.LineIndex], error)};
    co_return {nullptr, Beginning(engine::Describe(error))};
}

/// In the order in which the stage waits for them, without those that follow so closely that nobody could tell them apart.
static StageBeatIndicatorParser::Marks MarksToSee(StageBeatIndicatorParser::Marks marks) {
    // Measured from the last mark kept, not from the last one seen: of marks at 0, 15 and 30 ms,
    // 15 is dropped and 30 stays. This needs the sort first.
    constexpr int closestMillieSeconds = 20;
    std::ranges::sort(marks, {}, &IntermediateBeatIndicator::ArriveTimeInMillieSecond);
    std::size_t kept = 0;
    for (const auto& mark : marks)
        if (kept == 0 || mark.ArriveTimeInMillieSecond - marks[kept - 1].ArriveTimeInMillieSecond >= closestMillieSeconds)
            marks[kept++] = mark;
    marks.resize(kept);
    return marks;
}

Task<StageChartParser::Result<PlayModeStageChart>>
StageChartParser::ParseToPlayModeChart(std::shared_ptr<IAsyncChartFileReader> chartReader) {
    const auto [container, error] = co_await ParseToIntermediateContainer(chartReader);
    if (!container) co_return {nullptr, error};

    PlayModeStageChart::Notes notes;
    for (const auto& segment : container->IntermedaiteNoteSegments)
        for (const auto& note : segment->Components) notes.push_back(note->ConverToPlayMode(segment->OffsetInMilliSecond, segment->BPM));
    // Sorted again over all sections, since a section's notes may reach beyond the start of the
    // next one.
    std::ranges::stable_sort(notes, {}, [](const auto& note) { return note->HitTimeInMillieSecond(); });
    // Notes up to 7 ms apart count as struck together. Only neighbours are compared, so notes at
    // 0, 7 and 14 ms are all marked, though the outer two are 14 ms apart.
    for (std::size_t i = 1; i < notes.size(); ++i)
        if (notes[i]->HitTimeInMillieSecond() - notes[i - 1]->HitTimeInMillieSecond() <= 7) {
            notes[i]->EnableOnSameBeat();
            notes[i - 1]->EnableOnSameBeat();
        }
    // Holds the latest note of each trail while going through them in time, so each note meets its
    // predecessor on the same trail. The first on a trail has none. The pointers don't own; the
    // notes list does.
    std::array<APlayModeNoteBaseInfo*, TrailCount> last{};
    for (const auto& note : notes)
        if (const auto before = std::exchange(last[std::size_t(note->PositionType)], note.get())) before->ShareTimeWith(*note);

    PlayModeStageChart::Actions actions;
    // Lives outside the try block so that the handler can still name the action whose conversion
    // failed.
    IntermediateStageAction converted;
    const auto convert = [&](const IntermediateInfoContainer::ActionSegment& segment) {
        for (const auto& action : segment.Components)
            actions.push_back((converted = action)->ConvertToPlayMode(segment.OffsetInMilliSecond, segment.BPM));
    };
    try {
        convert(*container->IntermediateExecuteBeforeStart);
        convert(*container->IntermediateStoryBoardStageAction);
        for (const auto& segment : container->StageActionSegments) convert(*segment);
    } catch (const engine::Error&) { // an easing, a trail or a camera that doesn't exist
        // The container has no lines for its actions, so the line is written anew from the action
        // and may differ from what was typed.
        co_return {nullptr, Mistake(converted->ToChartFormat(), std::current_exception())};
    }
    // Mixes the special sections in with the others by real time; of actions that start together,
    // the one that ends first leads.
    std::ranges::stable_sort(
        actions, {}, [](const auto& action) { return std::pair(action->ActivateTimeInMillieSecond(), action->EndTimeInMilliSecond()); });

    std::vector<PlayModeBeatIndicatorInfo> marks;
    // Each mark is repeated for all six trails, so 100 marks make 600 entries, still in the order
    // of time.
    for (const auto& mark : MarksToSee(std::move(container->BeatIndicatorInfos)))
        for (const auto trail : {NotePosition::LeftTop, NotePosition::LeftCenter, NotePosition::LeftBottom, NotePosition::RightTop,
                                 NotePosition::RightCenter, NotePosition::RightBottom})
            marks.push_back(mark.ConvertToPlayMode(trail));

    co_return {std::make_shared<PlayModeStageChart>(container->Definitions, std::move(notes), std::move(actions), std::move(marks),
                                                    std::move(container->TextureLibrary)),
               ""};
}

Task<StageChartParser::Result<EditorModeStageChart>>
StageChartParser::ParseToEditorModeChart(std::shared_ptr<IAsyncChartFileReader> chartReader) {
    const auto [container, error] = co_await ParseToIntermediateContainer(chartReader);
    if (!container) co_return {nullptr, error};
    std::vector<std::shared_ptr<EditorModeStageChart::NoteSegment>> segments;
    for (const auto& segment : container->IntermedaiteNoteSegments) {
        std::vector<std::shared_ptr<AEditorModeNoteBaseInfo>> notes;
        for (const auto& note : segment->Components) notes.push_back(note->ConvertToEditorMode());
        segments.push_back(
            std::make_shared<EditorModeStageChart::NoteSegment>(segment->BPM, segment->OffsetInMilliSecond, std::move(notes)));
        // The constructor doesn't take this flag, so without this line a section's "no" would be
        // lost in the editor.
        segments.back()->HasAutomaticBeats = segment->HasAutomaticBeats;
    }
    // The story board's own files bring their part back at every reading.
    auto& definitions = container->Definitions;
    // Erases from the front, where the reader put the definitions of the story board's files; a
    // count of 0 erases nothing.
    definitions.erase(definitions.begin(), definitions.begin() + long(container->StoryBoardDefinitionCount));
    // Only the actions go. The section itself stays, as the editor's chart is given it either way.
    if (container->HasStoryBoardOfFiles) container->IntermediateStoryBoardStageAction->Components.clear();
    const auto chart =
        std::make_shared<EditorModeStageChart>(container->IntermediateExecuteBeforeStart, container->IntermediateStoryBoardStageAction,
                                               std::move(segments), container->StageActionSegments, std::move(definitions));
    chart->BeatLines = container->BeatLines;
    co_return {chart, ""};
}

} // namespace QuorBrindlex
