/*
 * Checks the memories of the first pack over the real content: that their texts, pictures and
 * locks are complete in four languages, and which of them can be opened after which scores. The
 * fixture starts a coroutine that reads the pack's JSON and then the collection it names, and lets
 * the game run until that task is done. Language, scores and unlocks go through shared settings
 * and saves, so a test sets the language first and loads the collection afterwards.
 */
#include "tests/GameTest.h"

#include "core/catalogue/SongPackInformation.h"
#include "core/memoryitems/MemoryItemInformation.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/content/LoadAsync.h"

#include <set>

using namespace QuorBrindlex;
using engine::Task;

namespace {

/// The memories of the first pack, as its menu opens them.
class MemoryItemsTest : public GameTest {
protected:
    std::shared_ptr<MemoryItemCollection> LoadCollection() {
        auto collection = LoadCollectionAsync();
        PassUntil("the memory items", [&] { return collection.IsDone(); });
        return collection.Take();
    }

private:
    static Task<std::shared_ptr<MemoryItemCollection>> LoadCollectionAsync() {
        // The pack stays in the coroutine's frame while the second load runs, so the path taken
        // from it remains valid until the collection is there.
        const auto pack = co_await engine::ReadJsonAsync<SongPackLoadData>("SongPack/FirstSignal/SongPackInfo/info.json");
        co_return co_await MemoryItemCollection::LoadMemoryItemOnAddressableAddressAsync(pack->MemoryItemCollectionLoadPath);
    }
};

} // namespace

TEST_F(MemoryItemsTest, EveryMemoryIsCompleteInEveryLanguage) {
    // Six memories with two long texts each in four languages make 48 texts. A text used twice,
    // even in two languages, leaves the set smaller than the counter.
    std::set<std::string> allTexts;
    std::size_t texts = 0;
    for (const Language language : {Language::English, Language::Japanese, Language::ChineseSimplified, Language::ChineseTraditional}) {
        PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, language);
        const auto collection = LoadCollection();
        ASSERT_EQ(collection->TotalItemNum(), 6);
        for (int place = 1; const auto& item : collection->List) {
            SCOPED_TRACE(fmt::format("{} in {}", item->AddressableAddress, engine::NameOf(language)));
            // Places count from 1 in list order. The macro evaluates place++ once, so the count
            // moves on by one per item even when the check fails.
            EXPECT_EQ(item->OrderIndex(), place++);
            EXPECT_GT(item->Sprite->Size().x, 0);

            const auto& data = *item->LoadData;
            for (const std::string& title : {data.Name, data.PreName}) {
                EXPECT_FALSE(title.empty());
                EXPECT_FALSE(title.contains('\n')) << "a title has one line";
            }
            for (const std::string& text : {data.Description, data.PreDescription}) {
                EXPECT_GT(text.size(), 200u);
                allTexts.insert(text);
                ++texts;
            }

            // The viewer knows no other locks and facts.
            ASSERT_TRUE(data.UnlockMethodIdentifier && data.DisplayInfo);
            EXPECT_EQ(data.UnlockMethodIdentifier->IdentityName, LockConditionMethodIdentifier::IdentifierType::MemoryKey);
            EXPECT_LE(data.UnlockMethodIdentifier->GetIntegerValue("memory-key"), PlayerData::MAX_MEMORY_KEY)
                << "nobody can save up for it";
            EXPECT_EQ(data.DisplayInfo->Identifier, MemoryItemDisplayViewInfoContainer::MemoryItemDisplayInfoIdentifier::Date);
            for (const char* part : {"Year", "Month", "Date"}) EXPECT_GT(data.DisplayInfo->GetValue<int>(part), 0);
            const auto& lock = *data.UnlockMethodIdentifier;
            for (const std::string& text :
                 {lock.UnlockShortHintText(), lock.ConfirmUnlockText(), lock.FailUnlockAttemptHint(), lock.CannotBeUnlockedHintText()}) {
                // One byte from 0xE3 upwards makes a text count as not Latin; accented letters and
                // typographic dashes or quotes stay below it in UTF-8. An empty text counts as
                // Latin, so it fails in the three other languages but passes in English.
                const bool isLatin =
                    std::ranges::all_of(text, [](unsigned char byte) { return byte < 0xE3; }); // where kana and Chinese begin
                EXPECT_EQ(isLatin, language == Language::English) << "a missing text comes in English: " << text;
            }
        }
    }
    EXPECT_EQ(allTexts.size(), texts) << "a text stands in two places";
}

TEST_F(MemoryItemsTest, GoodPlaysOpenSomeMemoriesAndAllOthersOpenTheLast) {
    const auto collection = LoadCollection();
    // Lists, in collection order, what is still locked but could be opened now, by the part of the
    // UUID after its first hyphen.
    const auto openable = [&] {
        std::string names;
        for (const auto& item : collection->List)
            if (!item->IsUnlocked() && item->LoadData->UnlockMethodIdentifier->CanBeUnlocked())
                names += item->UUID().substr(item->UUID().find('-') + 1) + " ";
        return names;
    };
    const auto finish = [](const char* chart, int score) {
        SaveManager::SaveValue("HighestScore", score, SaveManager::GetChartMenuSaveKey(chart));
    };
    EXPECT_EQ(openable(), "PocketRadio SnowGlobe Cassette ");
    // One point below the limit changes nothing; 800,000 itself is enough.
    finish("QuietRelay-medium", 799'999);
    EXPECT_EQ(openable(), "PocketRadio SnowGlobe Cassette ");
    finish("QuietRelay-medium", 800'000);
    finish("EmberLattice-medium", 800'000);
    EXPECT_EQ(openable(), "PocketRadio MorseStrip SnowGlobe HouseKey Cassette ");

    // Five of the six were openable above. Each item is checked before it is unlocked, so the
    // sixth must become openable through the unlocks made earlier in this loop.
    for (const auto& item : collection->List) {
        EXPECT_TRUE(item->LoadData->UnlockMethodIdentifier->CanBeUnlocked()) << item->UUID();
        item->SaveData.Unlock();
    }
    EXPECT_TRUE(LoadCollection()->HasUnlockedAllItems());
}
