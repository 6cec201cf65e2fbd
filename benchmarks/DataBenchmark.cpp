#include "engine/data/Data.h"
#include "foundation/SerializableObjectDictionary.h"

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
    for (int i = 0; i < 500; ++i) rows.push_back({{"_Name", "row"}, {"Seconds", 0.3}, {"Count", i}, {"IsShown", true}, {"Tint", {1, 0.5, 0, 1}}});
    for (auto _ : state) benchmark::DoNotOptimize(FromJson<std::vector<Row>>(rows, "rows"));
}
BENCHMARK(ReadFiveHundredObjects)->Unit(benchmark::kMillisecond);

QuorBrindlex::SerializableObjectDictionary Save() {
    auto save = QuorBrindlex::SerializableObjectDictionary::CreateEmptyDictionary();
    for (int i = 0; i < 5000; ++i) {
        const std::string key = fmt::format("ChartMenu-{:032x}-Value", i * 7919);
        if (i % 3 == 0) save.SetValue(key, i);
        else if (i % 3 == 1) save.SetValue(key, float(i) / 7);
        else save.SetValue(key, i % 2 == 0);
    }
    return save;
}

void WriteASaveOfFiveThousandEntries(benchmark::State& state) {
    const auto save = Save();
    for (auto _ : state) benchmark::DoNotOptimize(save.Serialize());
}
BENCHMARK(WriteASaveOfFiveThousandEntries)->Unit(benchmark::kMillisecond);

void ReadASaveOfFiveThousandEntries(benchmark::State& state) {
    const std::string text = Save().Serialize();
    for (auto _ : state) benchmark::DoNotOptimize(QuorBrindlex::SerializableObjectDictionary::Deserialize(text));
}
BENCHMARK(ReadASaveOfFiveThousandEntries)->Unit(benchmark::kMillisecond);

} // namespace databenchmark
