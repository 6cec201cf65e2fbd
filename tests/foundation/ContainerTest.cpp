/*
 * Small containers and helpers are tested without a scene: an object pool, two dictionaries, list
 * cutting, index drawing, a text builder and a metronome. The tests fill each one, change it and
 * compare contents and order, since callers can see the order of the elements. Two of them touch
 * state outside their own objects: one listens to the engine's log for a while, the other drives
 * the engine's clock by hand.
 */
#include "engine/base/Json.h"
#include "engine/base/Log.h"
#include "foundation/GenericDictionary.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/InspectorSerializableDictionary.h"
#include "foundation/KeyValuePairStringBuilder.h"
#include "foundation/Metronome.h"
#include "foundation/NonRepeatingIndexList.h"

#include <gtest/gtest.h>
#include <memory>
#include <set>

using namespace QuorBrindlex;

TEST(ContainerTest, APoolGivesTheElementThatCameBackLastAndKeepsWhatIsInUse) {
    struct Button {
        int Number;
        bool IsShown = true;
    };
    int made = 0;
    // Buttons are numbered in the order they are made, so a number shows whether an element is new
    // or reused. The second function tells the pool whether an element is still in use.
    GenericObjectPool<std::shared_ptr<Button>> pool([&] { return std::make_shared<Button>(made++); },
                                                    [](const auto& button) { return button->IsShown; }, 0);
    EXPECT_FALSE(pool.HasAvailableObject());
    std::vector<std::shared_ptr<Button>> list;
    for (int i = 0; i < 5; ++i) list.push_back(pool.GetAvailableObject());
    EXPECT_EQ(made, 5);

    for (const int hidden : {0, 1, 3}) list[std::size_t(hidden)]->IsShown = false;
    // Hiding a button does not return it by itself; this call collects the hidden ones. Buttons 2
    // and 4 stay active in their old order.
    pool.AddBackObjects();
    ASSERT_EQ(pool.GetActivatedObjects().size(), 2u);
    EXPECT_EQ(pool.GetActivatedObjects()[0]->Number, 2);
    EXPECT_EQ(pool.GetActivatedObjects()[1]->Number, 4);
    // So a list that is built anew has its buttons in their old places.
    for (const int again : {0, 1, 3}) EXPECT_EQ(pool.GetAvailableObject()->Number, again);
    // The three returned buttons are used up, so the pool has to make a sixth one, number 5.
    EXPECT_EQ(pool.GetAvailableObject()->Number, 5);
}

TEST(ContainerTest, DictionariesOfMixedValuesTellAWrongTypeFromAMissingKey) {
    GenericDictionary<std::string> values;
    values.Add("speed", 2.5f);
    EXPECT_EQ(values.Get<float>("speed"), 2.5f);
    // No conversion takes place: a float asked for as an int is a cast error. A key in other
    // letter case counts as missing.
    EXPECT_THROW(values.Get<int>("speed"), engine::InvalidCastError);
    EXPECT_THROW(values.Get<float>("Speed"), engine::MissingKeyError);
    EXPECT_THROW(values.Add("speed", 1), engine::ArgumentError);
}

TEST(ContainerTest, ASceneFillsADictionaryWithPairs) {
    std::vector<std::string> log;
    const int listener = engine::Log::Listen([&](engine::LogLevel, std::string_view line) { log.emplace_back(line); });
    const auto json = engine::ParseJson(R"([{"Key": "a", "Value": 1}, {"Key": "a", "Value": 2}, {"Key": "b", "Value": 3}])", "menu");
    auto chapters = engine::FromJson<InspectorSerializableDictionary<std::string, int>>(json, "menu");
    engine::Log::StopListening(listener);
    EXPECT_TRUE(chapters.KeyCollision());
    EXPECT_EQ(log.size(), 1u);
    EXPECT_EQ(chapters.Count(), 2);
    // Of two pairs with the same key the first one stays. The second is dropped with one log line,
    // and KeyCollision reports it.
    EXPECT_EQ(chapters["a"], 1);

    chapters.Add("c", 4);
    // Removing by pair needs the value to match too: "a" holds 1, not 7, so nothing goes.
    EXPECT_FALSE(chapters.Remove(decltype(chapters)::Pair{"a", 7}));
    EXPECT_TRUE(chapters.Remove("a"));
    // Setting an existing key keeps its place, which is why b still comes before c.
    chapters.Set("b", 5);
    std::string order;
    for (const auto& [key, value] : chapters) order += key + std::to_string(value);
    EXPECT_EQ(order, "b5c4");
    EXPECT_THROW(chapters["a"], engine::MissingKeyError);
    EXPECT_THROW((engine::FromJson<InspectorSerializableDictionary<std::string, int>>(engine::ParseJson(R"([{"Value": 1}])", ""), "menu")),
                 engine::ContentError);
}

TEST(ContainerTest, ListsAreCutDrawnAndShuffledWithoutLosingAnything) {
    std::vector<int> list{1, 2, 3, 4};
    // The index names the last element that stays. Index 1 leaves {1, 2} and returns {3, 4}; the
    // same call again finds nothing to cut, and -1 takes out everything.
    EXPECT_EQ(ListExtension::TruncateAfterIndex(list, 1), (std::vector{3, 4}));
    EXPECT_TRUE(ListExtension::TruncateAfterIndex(list, 1).empty());
    EXPECT_EQ(ListExtension::TruncateAfterIndex(list, -1), (std::vector{1, 2}));
    EXPECT_TRUE(list.empty());
    EXPECT_THROW(ListExtension::TruncateAfterIndex(list, 0), engine::IndexError);
    EXPECT_THROW(ArrayExtensions::GetShallowSubArray(std::vector{1}, 1), engine::ArgumentError);

    // Both bounds are included. Every three draws must give 0, 1 and 2 once each, and 20 rounds
    // check that this holds when a new round begins.
    NonRepeatingIndexList hints(0, 2);
    for (int round = 0; round < 20; ++round)
        EXPECT_EQ((std::set{hints.GetRandomIndex(), hints.GetRandomIndex(), hints.GetRandomIndex()}), (std::set{0, 1, 2}));

    KeyValuePairStringBuilder panel;
    panel.Add("bpm", "120");
    panel.Add("notes", "7");
    panel.Add("bpm", "90");
    EXPECT_EQ(panel.GetDisplayString(), "bpm: 90\nnotes: 7\nbpm: 90\n");
    // The first line is 17 characters long: five for the key with colon and space, nine for the
    // pos tag, three for the value and line break.
    EXPECT_EQ(panel.GetDisplayStringForTMP(160, ":").substr(0, 17), "bpm: <pos=160>90\n");
}

TEST(ContainerTest, AMetronomeTellsEachNewBeatOnce) {
    Metronome metronome(120);
    engine::Clock::BeginFrame(1);
    std::string beats;
    // At 120 beats a minute a beat lasts 0.5 seconds. The steps bring the position to 0.4, 0.8,
    // 1.2, 1.7 and 2.2 beats, so a new beat falls on the third and fifth step.
    for (const double step : {0.2, 0.2, 0.2, 0.25, 0.25}) {
        engine::Clock::BeginFrame(engine::Clock::RealTime() + step);
        metronome.UpdateBeat();
        beats += metronome.NewBeat() ? 'x' : '-';
    }
    EXPECT_EQ(beats, "--x-x");
    EXPECT_FLOAT_EQ(metronome.SongPositionInBeats, 2.2f);
    // The float nearest to 8.7 lies slightly below it, so a bare floor after scaling could give
    // 8.6. Negative values go down, away from zero.
    EXPECT_EQ(QuorMathLibrary::RoundDown(8.7f, 1), 8.7f);
    EXPECT_EQ(QuorMathLibrary::RoundDown(0.999f, 2), 0.99f);
    EXPECT_EQ(QuorMathLibrary::RoundDown(-1.231f, 1), -1.3f);
}
