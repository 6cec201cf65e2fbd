/*
 * A store of named values is written to JSON text and read back, with care for what happens when
 * text and requested type disagree. Values go in by SetValue or by parsing, and a typed GetValue
 * may convert what is held and keep the result, so a read can change the text that Serialize
 * gives. The tests therefore compare the text as well as the value. Copies, refused types, a
 * filtered copy for a database and a colour kept as text complete the set.
 */
#include "engine/base/Log.h"
#include "foundation/SerializableObjectDictionary.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <limits>

using namespace QuorBrindlex;
using Store = SerializableObjectDictionary;

namespace {
// The gap before 5 makes sure an enum is kept by its number and not by its position.
enum class Grade { F, C, S = 5 };
}

TEST(StoreTest, EveryTypeComesBackFromTheFile) {
    auto store = Store::CreateEmptyDictionary();
    const auto check = [&](const std::string& key, const auto& value) {
        // The value is read from a deep copy, with an empty value of the same type as default.
        // Each value tested differs from that default, so a lost entry can't pass for a good one.
        // Clearing at the end keeps one check out of the next.
        store.SetValue(key, value);
        auto read = store.DeepCopy();
        EXPECT_EQ(read.GetValue(key, std::remove_cvref_t<decltype(value)>{}), value) << store.Serialize();
        EXPECT_EQ(read.Serialize(), store.Serialize());
        store.Clear();
    };
    check("bool", true);
    check("int", std::numeric_limits<int>::min());
    check("long", std::numeric_limits<std::int64_t>::max());
    // The smallest float and the sums below need all their digits in the text: 0.1 + 0.2 has to
    // return as 0.30000000000000004, not as 0.3.
    check("smallest volume", std::numeric_limits<float>::denorm_min());
    check("float", 1 / 3.f);
    check("double", 0.1 + 0.2);
    check("text", std::string("\"a\"\n漢字"));
    check("ints", std::vector{1, -2});
    check("texts", std::vector<std::string>{"", "b"});
    check("floats", std::vector{1.f, 0.1f});
    check("doubles", std::vector{1e300, 0.1});
    // The pairs are out of alphabetical order on purpose, as the map has to keep the order they
    // were added in.
    check("names", engine::OrderedMap<std::string, int>{{"b", 1}, {"a", 2}});
    check("words", engine::OrderedMap<std::string, std::string>{{"a", "b"}});
    check("numbers", engine::OrderedMap<int, int>{{10, 1}, {-1, 2}});
    check("colour", SerializableColor(1, 0.5f, 0, 1));
    check("grade", Grade::S);
}

TEST(StoreTest, ATypedReadConvertsAndKeepsWhatItMade) {
    // Each case gives the JSON held under "k", the JSON expected there afterwards, and a read. A
    // conversion replaces what was held: 5 read as a float is then written as 5.0. Halves go to
    // the even neighbour, so 2.5 gives 2 and 3.5 gives 4. A held null gives the caller's default
    // and stores it, while a missing key read as an int gives 0 and is not added.
    const struct {
        const char *Held, *After;
        std::function<void(Store&)> Read;
    } cases[] = {
        {"5", "5.0", [](Store& store) { EXPECT_EQ(store.GetValue("k", 1.f), 5); }},
        {"1", "true", [](Store& store) { EXPECT_EQ(store.GetValue("k", false), true); }},
        {"2.5", "2", [](Store& store) { EXPECT_EQ(store.GetValue("k", 1), 2); }},
        {"3.5", "4", [](Store& store) { EXPECT_EQ(store.GetValue("k", 1), 4); }},
        {"\" 12 \"", "12", [](Store& store) { EXPECT_EQ(store.GetValue("k", 1), 12); }},
        {"true", "\"True\"", [](Store& store) { EXPECT_EQ(store.GetValue("k", std::string()), "True"); }},
        {"0.25", "\"0.25\"", [](Store& store) { EXPECT_EQ(store.GetValue("k", std::string()), "0.25"); }},
        {"null", "7", [](Store& store) { EXPECT_EQ(store.GetValue("k", 7), 7); }},
        {"5", "5", [](Store& store) { EXPECT_EQ(store.GetValue("k", Grade::F), Grade::S); }},
        {"5", "5", [](Store& store) { EXPECT_EQ(store.GetValue("other", 7), 0); }},
        {"[1]", "[1]", [](Store& store) { EXPECT_TRUE(std::holds_alternative<engine::Json>(store.GetValue("k", Store::Value()))); }},
        // Impossible: the caller hears of it and the key keeps what it had.
        {"3000000000", "3000000000", [](Store& store) { EXPECT_THROW(store.GetValue("k", 1), engine::InvalidCastError); }},
        {"1E+300", "1E+300", [](Store& store) { EXPECT_THROW(store.GetValue("k", 1.f), engine::InvalidCastError); }},
        {"9.3E+18", "9.3E+18", [](Store& store) { EXPECT_THROW(store.GetValue("k", std::int64_t()), engine::InvalidCastError); }},
        {"\"x\"", "\"x\"", [](Store& store) { EXPECT_THROW(store.GetValue("k", 1), engine::InvalidCastError); }},
        {"1", "1", [](Store& store) { EXPECT_THROW(store.GetValue("k", std::vector{1}), engine::InvalidCastError); }},
    };
    // The doubled braces are fmt's way to write a single one, so a held 5 becomes {"k":5}. Reads
    // that throw go through the same comparison, which proves that a failed conversion left the
    // entry alone. 3000000000, for example, is above the int limit of 2147483647.
    for (const auto& [held, after, read] : cases) {
        SCOPED_TRACE(held);
        auto store = Store::Deserialize(fmt::format("{{\"k\":{}}}", held));
        read(store);
        EXPECT_EQ(store.Serialize(), fmt::format("{{\"k\":{}}}", after));
    }
}

TEST(StoreTest, AListThatDoesntFitGivesTheDefaultAndIsLogged) {
    std::vector<std::string> log;
    engine::Log::Listen([&](engine::LogLevel, std::string_view line) { log.emplace_back(line); });
    auto store = Store::Deserialize(R"({"list": [1, "a"]})");
    // One element that doesn't fit rejects the whole list; the 1 is not rescued. The default also
    // takes the list's place in the store, as the last line shows.
    EXPECT_EQ(store.GetValue("list", std::vector{7}), std::vector{7});
    EXPECT_THAT(log, testing::ElementsAre(testing::AllOf(testing::StartsWith("Error Loading the value list, [1,\"a\"]: "),
                                                         testing::EndsWith(". Using default value instead......"))));
    EXPECT_EQ(store.Serialize(), R"({"list":[7]})");
}

TEST(StoreTest, WhatTheStoreCantHoldIsRefused) {
    auto store = Store::CreateEmptyDictionary();
    // Lists of 64-bit numbers are not supported, though single ones are. The type decides and not
    // the content: even an empty map with bool values is refused, and no key is left behind.
    EXPECT_THROW(store.SetValue("k", std::vector<std::int64_t>{1}), engine::ArgumentError);
    EXPECT_THROW(store.GetValue("k", std::vector<std::int64_t>{1}), engine::ArgumentError);
    EXPECT_THROW(store.SetValue("k", engine::OrderedMap<std::string, bool>{}), engine::ArgumentError);
    EXPECT_FALSE(store.ContainsKey("k"));
    // "[]" is valid JSON, but a store must be an object.
    for (const char* bad : {"", "[]", "{\"a\":}", "{\"a\":1", "nothing"})
        EXPECT_THROW(Store::Deserialize(bad), engine::ContentError) << bad;

    // One number that is none must not cost the save.
    store.SetValue("speed", std::numeric_limits<float>::quiet_NaN());
    // JSON has no way to write NaN or infinity. After the copy the single value reads as the
    // default, while inside a list only the bad element turns into 0 and 1.5 survives.
    store.SetValue("ratings", std::vector{1.5, std::numeric_limits<double>::infinity()});
    auto read = store.DeepCopy();
    EXPECT_EQ(read.GetValue("speed", 2.f), 2);
    EXPECT_EQ(read.GetValue("ratings", std::vector<double>()), (std::vector{1.5, 0.}));
}

TEST(StoreTest, ACopyForTheCloudKeepsListsThatNobodyReadYet) {
    const auto store = Store::Deserialize(R"({"colour": {"colorStoreString": "1@1@1@1"}, "level": 3, "list": [1], "none": null})");
    // The function decides by type what may be copied. The colour object and the list are still
    // plain JSON, as no typed read has touched them, and must come through all the same; the null
    // entry is left out.
    const auto copy = store.ConvertToDatabaseCompatibleoDictionary([](const std::type_info& type) { return Store::IsSupportedType(type); });
    EXPECT_EQ(engine::WriteJson(copy), R"({"colour":{"colorStoreString":"1@1@1@1"},"level":3,"list":[1]})");
}

TEST(StoreTest, AColourLimitsWhatItGivesAndKeepsItsText) {
    const auto colour = JsonExtensions::DeserializeWithResolver<SerializableColor>(R"({"colorStoreString": "2@-1@0.5@1"})");
    // Limits apply only when the colour is asked for: 2 becomes 1 and -1 becomes 0, but the stored
    // text keeps both.
    EXPECT_EQ(colour.GetColor(), (engine::Color{1, 0, 0.5f, 1}));
    EXPECT_EQ(JsonExtensions::Serialize(colour, false), R"({"colorStoreString":"2@-1@0.5@1"})");
    // A wrong number of parts and a part that is no number raise different errors.
    EXPECT_THROW(SerializableColor::GetRGBAFromString("1@1@1"), engine::ArgumentError);
    EXPECT_THROW(SerializableColor::GetRGBAFromString("1@1@1@x"), engine::NumberFormatError);
}
