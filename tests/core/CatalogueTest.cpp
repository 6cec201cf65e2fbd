/*
 * Checks how JSON content and saved values together decide what the menus show: conditions,
 * difficulty texts, unlocks, records, backgrounds and prices. Content is parsed from strings by
 * Read, while the save is filled through SaveManager and PlayerData under keys such as
 * "ChartMenu-a", made of a type and a UUID. Those values have to be in place before the objects
 * that read them are built or asked. Actions and picture loading finish over later frames, so Pass
 * comes before their checks.
 */
#include "tests/GameTest.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/catalogue/ParallexEffectData.h"
#include "core/catalogue/SongMenuInformation.h"
#include "core/player/PlayerData.h"
#include "engine/base/File.h"
#include "foundation/ArchiveWriter.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"

#include <limits>

using namespace QuorBrindlex;

namespace {

/// What content says about songs, charts and locks.
class CatalogueTest : public GameTest {
protected:
    template <class T>
    static std::shared_ptr<T> Read(const std::string& json) {
        auto object = std::make_shared<T>();
        engine::FromJson(engine::ParseJson(json, "test"), *object, "test");
        return object;
    }
    // Turns an engine::Error into its message, whether reading or running raised it, so one table
    // can hold both results and failures.
    static std::string Outcome(const std::string& conditions) {
        try {
            return SerializedBooleanExecutor::RunAndListResult(*Read<ScriptedFunctions>(conditions)) ? "true" : "false";
        } catch (const engine::Error& error) {
            return error.what();
        }
    }
};

} // namespace

TEST_F(CatalogueTest, ConditionsAskTheSaveAndStopAtTheFirstThatDoesNotHold) {
    SaveManager::SaveValue("HighestScore", 900000, "ChartMenu-a");
    PlayerData::AddToPlayerStatusStringPool("seen");
    // One leading "!" negates and the rest is the name, so "!!true" looks for "!true". Evaluation
    // stops at the first false condition, which is why "nonsense" raises an error only after a
    // true one. In "a,,a" the empty piece counts as a UUID of its own: "a" has the key, yet the
    // answer is false. "Greater" is strict: a saved 900000 fails against 900000 and passes against
    // 899999.
    const struct {
        const char *Conditions, *Outcome;
    } cases[] = {
        {"[]", "true"},
        {R"([{"Name": "true"}, {"Name": "!true"}])", "false"},
        {R"([{"Name": "!true"}, {"Name": "nonsense"}])", "false"},
        {R"([{"Name": "true"}, {"Name": "nonsense"}])", "there is no condition \"nonsense\""},
        {R"([{"Name": "!!true"}])", "there is no condition \"!true\""},
        {R"([{"Name": "status pool has key", "Arguments": {"key": "seen"}}])", "true"},
        {R"([{"Name": "!status pool has key", "Arguments": {"key": "seen"}}])", "false"},
        {R"([{"Name": "status pool has key"}])", "\"status pool has key\" needs the argument \"key\""},
        {R"([{"Name": "save system uuid has key", "Arguments": {"type": "chart", "uuid": "a", "key": "HighestScore"}}])", "true"},
        {R"([{"Name": "save system uuid has key", "Arguments": {"type": "tune", "uuid": "a", "key": "HighestScore"}}])",
         "Not a valid SaveSystemType tune"},
        {R"([{"Name": "save system uuids all have key", "Arguments": {"type": "chart", "uuids": "a,,a", "key": "HighestScore"}}])",
         "false"},
        {R"([{"Name": "save system value greater", "Arguments": {"type": "chart", "uuid": "a", "key": "HighestScore", "valuetype": "int", "value": "900000"}}])",
         "false"},
        {R"([{"Name": "save system value greater", "Arguments": {"type": "chart", "uuid": "a", "key": "HighestScore", "valuetype": "int", "value": "899999"}}])",
         "true"},
    };
    for (const auto& [conditions, outcome] : cases) EXPECT_EQ(Outcome(conditions), outcome) << conditions;
}

TEST_F(CatalogueTest, AChartIsMarkedAsHarderFromSixTenthsOn) {
    ChartMenuInformation chart("SongPack/Nowhere/NightTrain");
    const struct {
        float Rating;
        const char* Text;
    } cases[] = {{3.5f, "3"}, {3.6f, "3+"}, {9.6f, "9+"}, {9.99f, "9+"}, {10, "10"}};
    // The text is the whole part, with "+" from .6 on. Nothing is rounded up: 9.99 gives "9+", not
    // "10".
    for (const auto& [rating, text] : cases) {
        const auto data = std::make_shared<ChartMenuJsonData>();
        data->DifficultyRating = rating;
        data->MaxCombo = 1;
        chart.CombineSaveLoadDatas(std::make_shared<ChartMenuSaveData>(data->SaveKey()), data);
        EXPECT_EQ(chart.DifficultyString(), text);
    }
}

TEST_F(CatalogueTest, AnActionLeavesAContentTextInTheArchiveOnceAndNowhereElse) {
    // The path is pasted into the JSON unescaped, so it must not contain quotes or backslashes.
    const auto write = [&](const std::string& path) {
        SerializedActionExecutor::ExecuteActions(*Read<ScriptedFunctions>(
            R"([{"Name": "write file", "Arguments": {"input path": "MemoryItem/FirstSignal/Info/Info.json", "output path": ")" + path +
            R"("}}])"));
        Pass(100ms);
    };
    write("letters/first.txt");
    const auto file = ArchiveWriter::ArchivePath() / "letters/first.txt";
    EXPECT_FALSE(engine::ReadFile(file).empty());
    // Different words from those the action writes, so that a second write over the file would
    // show.
    engine::WriteFileSafely(file, "the player's own words");
    write("letters/first.txt");
    EXPECT_EQ(engine::ReadFile(file), "the player's own words");
    ExpectError("is no file within the archive");
    write("../Save/player.sav");
    EXPECT_FALSE(std::filesystem::exists(SaveManager::SaveFilePath()));
}

TEST_F(CatalogueTest, ASongGivesItsChartsWhatTheyLackAndKeepsThemWhenItIsUnlocked) {
    SaveManager::SaveValue("IsUnlocked", true, "ChartMenu-d");
    SaveManager::SaveValue("HighestCombo", 20, "ChartMenu-d");
    // Charts a and c can never be shown, b brings its own EndSongAction, and d is locked here
    // although the save above has it unlocked.
    const auto data =
        Read<SongMenuLoadData>(R"({ "UUID": "s", "IsUnlocked": false, "BackgroundCollections": {}, "EndSongAction": {}, "charts": [
        { "UUID": "a", "Name": "easy", "MaxCombo": 5, "DifficultyRating": 9.599, "CanBeShownConditions": [{"Name": "!true"}] },
        { "UUID": "b", "Name": "medium", "MaxCombo": 5, "DifficultyRating": 7.61, "EndSongAction": {} },
        { "UUID": "c", "Name": "hard", "MaxCombo": 5, "CanBeShownConditions": [{"Name": "!true"}] },
        { "UUID": "d", "Name": "quor", "MaxCombo": 20, "DifficultyRating": 12.5, "IsUnlocked": false, "NameOverride": "Aftermath" }] })");
    SongMenuInformation song("Songs/s", data);
    song.SetCurrentIndex(1);
    EXPECT_EQ(song.PrevSelect(), nullptr);
    const auto last = song.NextSelect();
    ASSERT_EQ(last, song.CurrentList[3]);
    // From index 1, the way back meets only the hidden a, hence null; the way forward skips c and
    // reaches d. NextSelect merely looks: the current chart is still b, whose 7.61 reads "7+".
    EXPECT_EQ(song.CurrentSelected()->DifficultyString() + " " + last->DifficultyString() + " " + last->GetDisplayName(),
              "7+ 12 Aftermath");
    EXPECT_EQ(song.CurrentList[0]->DifficultyString(), "9");
    EXPECT_TRUE(last->IsUnlocked && last->FullComboAchieved() && !last->AllPerfectAchieved());
    // Chart d names no EndSongAction and so gets the song's; b keeps its own.
    EXPECT_EQ(last->LoadData->EndSongAction, data->EndSongAction);
    EXPECT_NE(song.CurrentSelected()->LoadData->EndSongAction, data->EndSongAction);

    EXPECT_FALSE(song.IsUnlocked());
    SongMenuInformation("Songs/s", data).SaveData.Unlock(); // another screen's copy of the song
    // The lock state has to be looked up afresh, since the unlocking went through a different
    // object.
    EXPECT_TRUE(song.IsUnlocked());
}

TEST_F(CatalogueTest, ALayerThatTurnsOutDamagedWhenItIsToBeSeenIsLeftOut) {
    engine::Picture::DecodeLate(false);
    AllowErrors("damaged");
    const auto layer = [](const char* name) {
        std::string png = engine::Bitmap({8, 8}).ToPng();
        // A PNG has 8 bytes of signature, 25 of header chunk, then 8 for the next chunk's length
        // and type, so index 41 is the first byte of compressed data. The header stays readable
        // and the damage shows only on decoding.
        if (name == std::string_view("damaged")) png[41] = '\xFF'; // where its packed pixels begin
        return engine::Assets::FromBytes<engine::SleepingPicture>(name, png);
    };
    const auto background =
        ParallexEffectData::GetNewParallaxSprite({layer("ground"), layer("damaged"), layer("front")}, {{0, 0}, {0, 1}, {1, 1}});
    engine::Start(ParallexEffectData::LoadPixelsAsync(background));
    Pass(1s);
    ASSERT_EQ(background->Count(), 2);
    EXPECT_EQ(background->GetSprite(1)->Path(), "front");
    // The pivot goes together with its layer; otherwise "front" would have inherited {0, 1} from
    // the damaged one.
    EXPECT_EQ(background->GetYPivots(1), (ParallexEffectData::YPivot{1, 1}));

    const auto groundless = ParallexEffectData::GetNewParallaxSprite({layer("damaged"), layer("front")});
    engine::Start(ParallexEffectData::LoadPixelsAsync(groundless));
    Pass(1s);
    // Without its first layer a background is not merely shortened but replaced as a whole.
    EXPECT_EQ(groundless->Sprites, ParallexEffectData::TitleNight());
}

TEST_F(CatalogueTest, ARecordKeepsItsMarksWhenItsChartIsWrittenAnew) {
    // The chart has 80 notes now and had 50 before. A MadeFor of 0 is judged against 50, so 50 of
    // 50 is full and becomes 80, while 30 stays 30. With 90 of 100 the combo was not full but
    // exceeds 80, so it is cut to 79, one short of a full combo. 100 of 100 is full and becomes
    // 80; its 90 perfect notes still don't make it all perfect.
    const struct {
        int Combo, Perfect, MadeFor; // as the save has them; older saves don't say for how many notes
        bool FullCombo, AllPerfect;
        int ComboNow;
    } cases[] = {{50, 50, 0, true, true, 80},     {50, 49, 0, true, false, 80},    {30, 45, 0, false, false, 30},
                 {90, 90, 100, false, false, 79}, {100, 90, 100, true, false, 80}, {70, 75, 80, false, false, 70},
                 {0, 0, 0, false, false, 0}};
    const auto chart = Read<ChartMenuJsonData>(R"({ "UUID": "a", "MaxCombo": 80, "FormerMaxCombo": 50 })");
    const auto pack = Read<SongPackAchievementInformation>(R"({ "ChartNameStrings": ["hard"], "ChartNameToChartUUIDs": {"hard": ["a"]},
        "ChartAchievementInformations": {"a": {"_MaxCombo": 80}}, "FormerMaxCombos": {"a": 50} })");
    for (const auto& [combo, perfect, madeFor, fullCombo, allPerfect, comboNow] : cases) {
        SCOPED_TRACE(fmt::format("{} {} {}", combo, perfect, madeFor));
        SaveManager::SaveValue("HighestCombo", combo, "ChartMenu-a");
        SaveManager::SaveValue("HighestPerfect", perfect, "ChartMenu-a");
        SaveManager::SaveValue("MaxCombo", madeFor, "ChartMenu-a");
        // The second round reads the save as the first has rewritten it, so converting a record
        // twice must change nothing more.
        for (int starts = 0; starts < 2; ++starts) {
            // The pack lists a single hard chart, so the count is 0 or 1 and can be compared with
            // a bool.
            EXPECT_EQ(pack->GetChartsFullComboCount("hard"), fullCombo); // also before anybody has opened the song
            EXPECT_EQ(pack->GetChartsAllPerfectCount("hard"), allPerfect);
            ChartMenuInformation information("");
            information.CombineSaveLoadDatas(ChartMenuDataLoader::GetSaveData(chart->SaveKey()), chart);
            EXPECT_EQ(information.FullComboAchieved(), fullCombo);
            EXPECT_EQ(information.AllPerfectAchieved(), allPerfect);
            EXPECT_EQ(SaveManager::LoadValue("HighestCombo", 0, "ChartMenu-a"), comboNow);
        }
    }
}

TEST_F(CatalogueTest, TheNumbersOfADamagedRecordFitOnTheScreens) {
    // The extremes are brought into range on reading: negative numbers become 0, large ones the
    // highest number allowed for that field.
    for (const int number : {std::numeric_limits<int>::min(), std::numeric_limits<int>::max()}) {
        for (const char* key : {"HighestScore", "HighestCombo", "PlayTime"}) SaveManager::SaveValue(key, number, "ChartMenu-a");
        const auto record = ChartMenuDataLoader::GetSaveData("ChartMenu-a");
        EXPECT_EQ(record->HighestScore, number < 0 ? 0 : 9'999'999);
        EXPECT_EQ(record->HighestCombo, number < 0 ? 0 : 9'999'999);
        EXPECT_EQ(record->PlayTime, number < 0 ? 0 : 99'999);
    }
}

TEST_F(CatalogueTest, ALockNamesItsPriceInEveryFormThatContentUses) {
    // The price may be a JSON number or a string holding one.
    for (const char* price : {"30", "\"30\""}) {
        const auto lock = Read<LockConditionMethodIdentifier>(std::string(R"({ "IdentityName": "memory-key", "Values": { "memory-key": )") +
                                                              price + R"( },
            "LanguageDictionary": { "Dic": { "UnlockShortHint_English": "{0} keys", "ConfirmUnlockText_English": "Pay {0}?", "FailUnlockAttemptHint_English": "It takes {0}." } } })");
        const MemoryKeyConditionMethodIdentifierWrapper wrapper(*lock);
        EXPECT_EQ(wrapper.ShortHintText + wrapper.ConfirmUnlockText + wrapper.FailUnlockAttemptHint, "30 keysPay 30?It takes 30.");
        // The same wrapper is asked twice, so it must read the current number of keys at each
        // call; exactly the price is enough.
        PlayerData::SetMemoryKey(29);
        EXPECT_FALSE(wrapper.CanBeUnlocked());
        PlayerData::SetMemoryKey(30);
        EXPECT_TRUE(wrapper.CanBeUnlocked());
        EXPECT_THROW(lock->CannotBeUnlockedHintText(), engine::ArgumentError);
    }
    // Keys may likewise be an array or a string that itself contains a JSON array.
    for (const char* keys : {R"(["a", "b"])", R"("[\"a\", \"b\"]")"})
        EXPECT_EQ(Read<LockConditionMethodIdentifier>(std::string(R"({ "Values": { "keys": )") + keys + "} }")->GetStoryKeys(),
                  (std::vector<std::string>{"a", "b"}));
}
