// What a start and a pause cost with a long career: the records of all songs, and the save.
#include "tests/TemporaryFolder.h"

#include "core/catalogue/SongMenuInformation.h"
#include "core/save/Encrypter.h"
#include "engine/base/Json.h"
#include "engine/content/LoadAsync.h"
#include "engine/platform/Folders.h"

#include <benchmark/benchmark.h>

using namespace QuorBrindlex;

namespace {

/// A store with the records of 1,000 charts, 5,000 entries, in a folder that goes with the process.
void PrepareStore() {
    static const TemporaryFolder folder;
    static const bool prepared = [] {
        engine::Folders::SetRoot(folder.Path);
        for (int chart = 0; chart < 1000; ++chart) {
            const std::string section = SaveManager::GetChartMenuSaveKey(fmt::format("Song{}-hard", chart));
            SaveManager::SaveValue("HighestScore", 900'000 + chart, section);
            SaveManager::SaveValue("PlayTime", chart % 40, section);
            SaveManager::SaveValue("HighestCombo", chart, section);
            SaveManager::SaveValue("IsUnlocked", true, section);
            SaveManager::SaveValue("Accuracy", 98.5f, section);
        }
        return true;
    }();
    benchmark::DoNotOptimize(prepared);
}

} // namespace

/// At most 5 ms for 5,000 entries: all but the disk's part.
static void WritingASave(benchmark::State& state) {
    PrepareStore();
    SerializableObjectDictionary store = SaveManager::GetCurrentDeepCopySaveData();
    for (auto _ : state) benchmark::DoNotOptimize(ByteEncrypter::Encrypt(store.Serialize(), "sixteen letters."));
    state.SetLabel(fmt::format("{} entries", store.GetKeys().size()));
}
BENCHMARK(WritingASave)->Unit(benchmark::kMillisecond);

static void ReadingASave(benchmark::State& state) {
    PrepareStore();
    const std::string file = ByteEncrypter::Encrypt(SaveManager::GetCurrentDeepCopySaveData().Serialize(), "sixteen letters.");
    for (auto _ : state)
        benchmark::DoNotOptimize(SerializableObjectDictionary::Deserialize(ByteEncrypter::Decrypt(file, "sixteen letters.")));
}
BENCHMARK(ReadingASave)->Unit(benchmark::kMillisecond);

/// At most 100 ms for 200 songs, beyond reading their files.
static void MakingTheCatalogueOf200Songs(benchmark::State& state) {
    PrepareStore();
    const std::string address = "SongPack/FirstSignal/QuietRelay", text = engine::ReadText(address + "/MenuInfo/MenuData.json");
    for (auto _ : state) {
        for (int song = 0; song < 200; ++song) {
            auto data = std::make_shared<SongMenuLoadData>();
            engine::FromJson(engine::ParseJson(text, address), *data, address);
            data->UUID = fmt::format("Song{}", song);
            benchmark::DoNotOptimize(SongMenuInformation(address, data));
        }
    }
}
BENCHMARK(MakingTheCatalogueOf200Songs)->Unit(benchmark::kMillisecond);
