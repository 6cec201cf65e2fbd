/*
 * Reads a note line into intermediate notes and translates trail names in both directions.
 * ChartTokens checks each access, so a line that is too short ends in an error and not in a bad
 * read. The parser fixes the kind first, then reads the times back from the end of the line, and
 * takes what lies between as trails. Mistakes are thrown as errors, so a caller gets the notes of
 * the entire line or none.
 */
#include "chart/NoteParser.h"

#include "chart/IntermediateNotes.h"
#include "engine/base/Error.h"
#include "engine/base/Number.h"
#include "foundation/FloatExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::ArgumentError, engine::IndexError, engine::MissingKeyError;

// The index is signed because the parser counts back from the end: a compound line of two tokens
// asks for index -1, which must fail here and not wrap around. The message counts tokens from 1.
const std::string& ChartTokens::operator[](int index) const {
    if (index < 0 || index >= Count()) throw IndexError("the line has {} tokens, but number {} is needed", Count(), index + 1);
    return Tokens_[std::size_t(index)];
}

float ChartTokens::Number(int index) const { return FloatExtensions::CultureInvariantParse((*this)[index]); }

// An index past the end gives an empty span. The span points into this object, so it must not
// outlive it.
std::span<const std::string> ChartTokens::From(int index) const {
    return std::span(Tokens_).subspan(std::min(std::size_t(index), Tokens_.size()));
}

// Takes only what lies between the first and second ":", so "a:b:c" gives "b". The result is a
// view into the caller's text.
std::string_view ValueOfPair(std::string_view token) {
    const std::size_t first = token.find(':');
    if (first == std::string_view::npos) throw IndexError("\"{}\" has no \":\"", token);
    token.remove_prefix(first + 1);
    return token.substr(0, token.find(':'));
}

// Without a ":" the search finds nothing and the whole token comes back.
std::string_view KeyOfPair(std::string_view token) { return token.substr(0, token.find(':')); }

// "6:fast" gives "6" and "fast", while "6" alone gets the default group. "6:" has an empty group,
// not the default one. Both parts are views, so the token has to stay alive while they are used.
NoteParser::KeyIndexSeperator::KeyIndexSeperator(std::string_view token)
    : Front(KeyOfPair(token)), KeyIndex(token.contains(':') ? ValueOfPair(token) : ABaseNoteInfoModel::DEFAULT_KEY_INDEX) {}

namespace {
struct TrailText {
    std::string_view Text;
    NotePosition Trail;
};
// Searched by text and by trail, so both columns must stay free of duplicates for a name to
// survive the way there and back.
constexpr TrailText TrailTexts[] = {{"lt", NotePosition::LeftTop},     {"lc", NotePosition::LeftCenter},  {"lb", NotePosition::LeftBottom},
                                    {"rb", NotePosition::RightBottom}, {"rc", NotePosition::RightCenter}, {"rt", NotePosition::RightTop}};

struct NoteKeyword {
    std::string_view Text;
    NoteType Type;
};
constexpr NoteKeyword InputToNoteObject[] = {{"short", NoteType::Short},       {"swipe", NoteType::Swipe}, {"long", NoteType::Long},
                                             {"compound", NoteType::Compound}, {"catch", NoteType::Catch}, {"clong", NoteType::Clong}};
} // namespace

std::vector<std::shared_ptr<AIntermediateNoteInfo>> NoteParser::ParseToIntermediateNoteInfos(const ChartTokens& tokens) {
    const auto keyword = std::ranges::find(InputToNoteObject, tokens[1], &NoteKeyword::Text);
    if (keyword == std::end(InputToNoteObject)) throw ArgumentError("Not a valid Note Type: {}", tokens[1]);
    const NoteType type = keyword->Type;

    // The order of reading decides which mistake of a line is reported.
    int firstTrail = 2, last = tokens.Count() - 1, afterTrails = last;
    auto direction = SwipeDirection::In;
    if (type == NoteType::Swipe) {
        // Exact comparison is enough, since the tokens are already in lower case.
        if (tokens[2] != "in" && tokens[2] != "out") throw ArgumentError("Not a valid Swipe Direction: {}", tokens[2]);
        direction = tokens[2] == "out" ? SwipeDirection::Out : SwipeDirection::In;
        firstTrail = 3;
    }
    float beat = 0, endBeat = 0;
    // Besides reading the beat, this moves afterTrails to the first time token. For the tokens n,
    // long, lt, rt, 4, 6 it becomes 4, so the trails are tokens 2 and 3.
    if (type == NoteType::Long || type == NoteType::Clong) beat = tokens.Number(afterTrails = last - 1);
    if (type == NoteType::Compound) {
        // With n, compound, lc, 8, 10, 12 the beat is 8, the end 10 and the last token the number
        // of hits.
        beat = tokens.Number(afterTrails = last - 2);
        endBeat = tokens.Number(last - 1);
    }
    const KeyIndexSeperator ending(tokens[last]);
    // Copied into a string, as each note keeps its own group name.
    const std::string key(ending.KeyIndex);
    int maxHits = 0;
    // For the other kinds, afterTrails still equals last only if the line has a single time. The
    // last token is then the hit beat; for long and clong it is the end beat.
    if (type == NoteType::Compound) maxHits = engine::ReadInteger(ending.Front);
    else (afterTrails == last ? beat : endBeat) = FloatExtensions::CultureInvariantParse(ending.Front);

    std::vector<std::shared_ptr<AIntermediateNoteInfo>> notes;
    // When no token lies between, the loop doesn't run and the result is an empty list.
    for (int i = firstTrail; i < afterTrails; ++i) {
        const NotePosition trail = ParseChartFormatToNotePosition(tokens[i]);
        // Used only by the kinds with a length; for the others endBeat is still 0.
        const float duration = endBeat - beat;
        switch (type) {
        case NoteType::Short:
            notes.push_back(std::make_shared<IntermediateShortNoteInfo>(trail, beat, key));
            break;
        case NoteType::Catch:
            notes.push_back(std::make_shared<IntermediateCatchNoteInfo>(trail, beat, key));
            break;
        case NoteType::Swipe:
            notes.push_back(std::make_shared<IntermediateSwipeNoteInfo>(trail, direction, beat, key));
            break;
        case NoteType::Long:
            notes.push_back(std::make_shared<IntermediateLongNoteInfo>(trail, beat, duration, key));
            break;
        case NoteType::Clong:
            notes.push_back(std::make_shared<IntermediateCatchLongNoteInfo>(trail, beat, duration, key));
            break;
        case NoteType::Compound:
            notes.push_back(std::make_shared<IntermediateCompoundNoteInfo>(trail, beat, duration, maxHits, key));
            break;
        }
    }
    return notes;
}

NotePosition NoteParser::ParseChartFormatToNotePosition(std::string_view trail) {
    const auto found = std::ranges::find(TrailTexts, trail, &TrailText::Text);
    if (found == std::end(TrailTexts)) throw MissingKeyError("\"{}\" is no trail; expected one of lt, lc, lb, rb, rc, rt", trail);
    return found->Trail;
}

// Lets a caller test a word without having to catch the error that parsing it would raise.
bool NoteParser::IsTrailString(std::string_view text) { return std::ranges::count(TrailTexts, text, &TrailText::Text) > 0; }

std::string NoteParser::ParseNotePositionToChartFormat(NotePosition position) {
    const auto found = std::ranges::find(TrailTexts, position, &TrailText::Trail);
    if (found == std::end(TrailTexts)) throw MissingKeyError("{} is no trail", int(position));
    return std::string(found->Text);
}

} // namespace QuorBrindlex
