#pragma once

#include "foundation/NoteTypes.h"

#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

class AIntermediateNoteInfo;

/// The tokens of one chart line, in lower case. Asking for one that isn't there raises an index error.
class ChartTokens {
public:
    explicit ChartTokens(std::vector<std::string> tokens) : Tokens_(std::move(tokens)) {}
    const std::string& operator[](int index) const;
    int Count() const { return int(Tokens_.size()); }
    float Number(int index) const;
    std::span<const std::string> From(int index) const;

private:
    std::vector<std::string> Tokens_;
};

/// The part of a "key:value" token behind or before its first ":". Raises an index error when there is none.
std::string_view ValueOfPair(std::string_view token);
std::string_view KeyOfPair(std::string_view token);

/// Reads the "n" lines of charts, and the names of trails.
class NoteParser {
public:
    /// The last token of a note line: its value, and the note group after ":".
    struct KeyIndexSeperator {
        explicit KeyIndexSeperator(std::string_view token);
        std::string_view Front, KeyIndex;
    };
    struct TrailString {
        static constexpr const char *LT = "lt", *LC = "lc", *LB = "lb", *RT = "rt", *RC = "rc", *RB = "rb";
    };

    /// One note for each trail that the line names.
    static std::vector<std::shared_ptr<AIntermediateNoteInfo>> ParseToIntermediateNoteInfos(const ChartTokens& tokens);

    static NotePosition ParseChartFormatToNotePosition(std::string_view trail);
    static bool IsTrailString(std::string_view text);
    static std::string ParseNotePositionToChartFormat(NotePosition position);
    static bool IsNotePosition(NotePosition position) { return int(position) >= 0 && int(position) < TrailCount; }
};

} // namespace QuorBrindlex
