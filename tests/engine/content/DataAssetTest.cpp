/*
 * Checks that JSON files become objects of the class named by their outermost key, and that shared
 * pointers to a base class take a path, an object written in place or null. The fixture points the
 * content store at a temporary folder; each test writes its files there and loads them by path
 * through DataAssets::Get. One test follows sharing and the list of needed files, the other the
 * messages of ContentError.
 */
#include "engine/content/DataAsset.h"

#include "engine/content/ContentStore.h"
#include "engine/content/TextFile.h"
#include "tests/TemporaryFolder.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

using namespace engine;

namespace dataassettest {

class AMusicProvider : public DataAsset {
public:
    virtual std::string Music() const = 0;
};

class ThemeMusic : public AMusicProvider {
public:
    std::string Music() const override { return Name; }
    std::string Name = "theme";
    std::shared_ptr<TextFile> Notes;
    DATA(ThemeMusic, Name, Notes)
};
DATA_ASSET(ThemeMusic)

class TitleLook : public DataAsset {
public:
    std::vector<std::shared_ptr<AMusicProvider>> Providers;
    std::shared_ptr<TitleLook> Next;
    DATA(TitleLook, Providers, Next)
};
DATA_ASSET(TitleLook)

class DataAssetTest : public testing::Test {
protected:
    DataAssetTest() { ContentStore::SetFolder(Folder / "packed"); }
    // A path leaves out both folder and ending: "Look" is stored as packed/resources/Look.json.
    void Write(const std::string& name, std::string_view text) { Folder.Write("packed/resources/" + name + ".json", text); }

    TemporaryFolder Folder;
};

TEST_F(DataAssetTest, AMemberOfABaseClassTakesAPathOrTheObjectInPlace) {
    Write("Theme", R"({ "ThemeMusic": { "Name": "drums", "Notes": "Notes" } })");
    Folder.Write("packed/resources/Notes.txt", "quiet");
    Write("Look", R"({ "TitleLook": { "Providers": ["Theme", { "ThemeMusic": { "Name": "birds" } }, null] } })");

    std::shared_ptr<TitleLook> look;
    // Three files take part, Look, Theme and Notes, yet the checks below expect one collected
    // entry, and the same one when everything is already loaded.
    const auto needed = Assets::Collect([&] { look = DataAssets::Get<TitleLook>("Look"); });
    ASSERT_EQ(look->Providers.size(), 3u);
    EXPECT_EQ(look->Providers[0]->Music(), "drums");
    EXPECT_EQ(look->Providers[1]->Music(), "birds");
    EXPECT_EQ(look->Providers[2], nullptr);

    // Who asks again gets the same data, and waits for the same files.
    EXPECT_EQ(DataAssets::Get<AMusicProvider>("Theme"), look->Providers[0]);
    EXPECT_EQ(needed.size(), 1u);
    EXPECT_EQ(Assets::Collect([&] { DataAssets::Get<TitleLook>("Look"); }), needed);
}

TEST_F(DataAssetTest, AnErrorNamesTheFileAndWhatWasExpected) {
    // Theme is valid in itself, so the case that uses it as Next can fail only because of its
    // type.
    Write("Theme", R"({ "ThemeMusic": {} })");
    const struct {
        const char *Text, *Message;
    } cases[] = {
        {R"({ "TitleLook": { "Providers": [{ "TitleLook": {} }] } })",
         "Look, Providers[0]: expected a dataassettest::AMusicProvider, found "},
        {R"({ "TitleLok": {} })", "Look: expected the name of a class of data, found \"TitleLok\""},
        {R"({ "TitleLook": { "Next": "Theme" } })", "Theme holds a dataassettest::ThemeMusic, not a dataassettest::TitleLook"},
        {R"({ "TitleLook": { "Next": "Look" } })", "Look needs itself"},
        {R"({ "TitleLook": {}, "ThemeMusic": {} })", "Look: expected a path, or braces with the name of a class and its members, found "},
    };
    for (const auto& [text, message] : cases) {
        // The same path is written anew for each case, so a failed load must leave nothing behind
        // that would answer the next one.
        Write("Look", text);
        try {
            DataAssets::Get<TitleLook>("Look");
            ADD_FAILURE() << text;
        } catch (const ContentError& error) {
            EXPECT_THAT(error.what(), testing::StartsWith(message));
        }
    }
}

} // namespace dataassettest
