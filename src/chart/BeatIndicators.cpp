/*
 * Turns "beat" lines of a chart, or a section's tempo, into lists of arrival times, and tells when
 * a mark made from them must appear. Each arrival time comes from a PlayModeTimeData built of a
 * beat, an offset and a tempo. The play-mode marks derive their spawn time from the arrival time
 * and compare it with the song's position.
 */
#include "chart/BeatIndicators.h"

#include "chart/NoteParser.h"
#include "chart/TimeData.h"
#include "engine/base/Error.h"
#include "foundation/FloatExtensions.h"
#include "stage/StageDataSource.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

using Marks = StageBeatIndicatorParser::Marks;

int PlayModeBeatIndicatorInfo::SpawnTimeInMillieSecond() const {
    return ArriveTimeInMillieSecond - StageDataSource::AdvanceSpawnTimeInMillieSecond;
}

int PlayModeBeatIndicatorInfo::TimeSinceSpawnTimeInMillieSecond() const {
    return StageDataSource::SongPosInMillieSecond() - SpawnTimeInMillieSecond();
}

// The second token picks the reader; an unknown kind gives no marks instead of an error.
Marks StageBeatIndicatorParser::ParseToIntermediate(const ChartTokens& tokens) {
    if (tokens[1] == "range") return ParseRange(tokens);
    if (tokens[1] == "single") return ParseSingle(tokens);
    return {};
}

Marks StageBeatIndicatorParser::ParseRange(const ChartTokens& tokens) {
    const float first = FloatExtensions::CultureInvariantParse(KeyOfPair(tokens[2])),
                end = FloatExtensions::CultureInvariantParse(ValueOfPair(tokens[2]));
    const int offset = engine::ReadInteger(ValueOfPair(tokens[3]));
    const float bpm = FloatExtensions::CultureInvariantParse(ValueOfPair(tokens[4]));
    if (end - first <= -1) throw engine::ArgumentError("the range {} ends before it begins", tokens[2]);
    // The negated comparison also refuses NaN, which would pass a plain "too large" test.
    if (!(end - first < float(MostMarks))) throw engine::ArgumentError("the range {} has more than {} beats", tokens[2], MostMarks);

    Marks marks;
    // Whole steps from the start stop short of the end, which gets its own mark below: 2 to 4.5
    // gives 2, 3, 4 and 4.5.
    for (int i = 0; first + float(i) < end; ++i) marks.push_back({PlayModeTimeData(first + float(i), offset, bpm).GetCachedMillieSecond()});
    marks.push_back({PlayModeTimeData(end, offset, bpm).GetCachedMillieSecond()});
    return marks;
}

Marks StageBeatIndicatorParser::ParseSingle(const ChartTokens& tokens) {
    return {{PlayModeTimeData(0, engine::ReadInteger(ValueOfPair(tokens[2])), 60).GetCachedMillieSecond()}};
}

Marks StageBeatIndicatorParser::ParseToIntermediate(int offset, float bpm, int next) {
    // The wider type keeps the subtraction from overflowing. Offset 1000, next 3000 and 120 bpm
    // give 2000 / 500 = 4, so beats 0 to 3.
    const int count = std::min(engine::Cut(double(float(std::int64_t(next) - offset) / (60000 / bpm))), MostMarks);
    Marks marks;
    for (int beat = 0; beat < count; ++beat) marks.push_back({PlayModeTimeData(float(beat), offset, bpm).GetCachedMillieSecond()});
    return marks;
}

} // namespace QuorBrindlex
