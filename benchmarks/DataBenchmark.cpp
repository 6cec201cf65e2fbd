/*
 * Times the reading of 500 JSON objects, built once before the loop, into a vector of Row, whose
 * DATA line lists the members to fill; the JSON spells Name_ as "_Name".
 */
#include "engine/data/Data.h"

#include <benchmark/benchmark.h>

using namespace engine;

namespace databenchmark {

struct Row {
    std::string Name_;
    float Seconds = 0;
    int Count = 0;
    bool IsShown = false;
    Color Tint;
    DATA(Row, Name_, Seconds, Count, IsShown, Tint)
};
DATA_READER(Row)

// A screen's worth of components.
void ReadFiveHundredObjects(benchmark::State& state) {
    Json rows = Json::array();
    for (int i = 0; i < 500; ++i)
        rows.push_back({{"_Name", "row"}, {"Seconds", 0.3}, {"Count", i}, {"IsShown", true}, {"Tint", {1, 0.5, 0, 1}}});
    for (auto _ : state) benchmark::DoNotOptimize(FromJson<std::vector<Row>>(rows, "rows"));
}
BENCHMARK(ReadFiveHundredObjects)->Unit(benchmark::kMillisecond);

} // namespace databenchmark
