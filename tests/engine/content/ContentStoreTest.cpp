/*
 * Runs ContentStore against a temporary folder and a web server on the loopback address. The
 * packed folder plays what came with the game: resources, a catalogue and downloads. Served is
 * what the server answers, and a path without an entry gets 404, so an empty map plays a server
 * that has nothing. A test writes packed files, fills Served, and then checks which addresses,
 * missing bytes and contents the store reports.
 */
#include "engine/content/ContentStore.h"

#include "engine/base/Error.h"
#include "engine/base/Json.h"
#include "engine/base/Sha256.h"
#include "engine/content/TextFile.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Folders.h"
#include "tests/LoopbackServer.h"
#include "tests/TemporaryFolder.h"

#include <future>
#include <gtest/gtest.h>
#include <latch>
#include <map>
#include <sys/wait.h>
#include <thread>

using namespace engine;

namespace {

constexpr std::string_view Text[] = {".txt", ".csv"};

class ContentStoreTest : public testing::Test {
protected:
    struct Entry {
        std::string Address, Bytes;
        std::vector<std::string> Labels;
    };

    ContentStoreTest() {
        Folders::SetRoot(Folder / "player");
        ContentStore::SetFolder(Folder / "packed");
    }

    // Size and sum are taken from Bytes, whatever the server sends later. An entry is thus a
    // promise that the delivered file can keep or break.
    static std::string Catalogue(const std::string& server, const std::vector<Entry>& entries) {
        Json files = Json::array();
        for (const auto& [address, bytes, labels] : entries)
            files.push_back({{"address", address}, {"size", bytes.size()}, {"sha256", Sha256(bytes)}, {"labels", labels}});
        return Json({{"server", server}, {"files", files}}).dump();
    }

    LoopbackServer::Reply Answer(const std::string& path) {
        const auto found = Served.find(path);
        return found == Served.end() ? LoopbackServer::Reply{"", 404} : LoopbackServer::Reply{found->second};
    }

    // Gives the message of a ContentError, or "no error"; other exceptions go through to the test.
    static std::string ErrorOf(const std::function<void()>& call) {
        try {
            call();
        } catch (const ContentError& error) {
            return error.what();
        }
        return "no error";
    }

    static void Download(const std::string& label) {
        Progress progress;
        ContentStore::Download(label, progress);
    }

    TemporaryFolder Folder;
    std::map<std::string, std::string> Served;
    // Declared after Served and so destroyed before it, since its callback reads the map.
    LoopbackServer Server{[this](const std::string& path) { return Answer(path); }};
};

TEST_F(ContentStoreTest, ResourcesAreFoundWithoutExtensionAndListedByFolder) {
    Folder.Write("packed/resources/Texts/Menu - Sheet 2.csv", "b");
    Folder.Write("packed/resources/Texts/Menu - Sheet 1.csv", "a");
    Folder.Write("packed/resources/Texts/More/Last.txt", "c");
    Folder.Write("packed/resources/Texts/ring.png", "no text");
    // This file lies where ../../secret leads from the resources folder, so reading it must fail
    // because of the path and not for want of a file.
    Folder.Write("secret.txt", "outside");
    EXPECT_EQ(ContentStore::ResourcesIn("Texts", Text),
              (std::vector<std::string>{"Texts/Menu - Sheet 1", "Texts/Menu - Sheet 2", "Texts/More/Last"}));
    EXPECT_EQ(ContentStore::Read("Texts/Menu - Sheet 2", Text), "b");
    EXPECT_EQ(ContentStore::ResourcesIn("None", Text), std::vector<std::string>());
    EXPECT_TRUE(ErrorOf([] { ContentStore::Read("Texts/ring", Text); }).contains("\"Texts/ring\""));
    EXPECT_NE(ErrorOf([] { ContentStore::Read("../../secret", Text); }), "no error");
}

TEST_F(ContentStoreTest, ALabelIsDownloadedOnceCheckedAndCleared) {
    // The first two are to be downloaded, the third is packed, and the fourth lacks the label
    // Pack, so it is not fetched with the others.
    const std::vector<Entry> entries{{"Packs/Ours/song #1 聲.txt", "song", {"Everything", "Pack"}},
                                     {"../../../outside.txt", "outside", {"Everything", "Pack"}},
                                     {"Packs/packed.txt", "packed", {"Everything", "Pack"}},
                                     {"Packs/other.txt", "other", {"Everything"}}};
    Folder.Write("packed/catalogue.json", Catalogue(Server.Address, {entries[2]}));
    Folder.Write("packed/downloads/Packs/packed.txt", "packed");
    // The space, the # and the bytes of 聲 are expected percent-encoded. The outside file is
    // offered under both forms its path may take, with and without the dots.
    Served = {{"/catalogue.json", Catalogue("", entries)},
              {"/downloads/Packs/Ours/song%20%231%20%E8%81%B2.txt", "song"},
              {"/downloads/../../../outside.txt", "outside"},
              {"/outside.txt", "outside"}};

    EXPECT_EQ(ContentStore::Addresses("Pack"),
              (std::vector<std::string>{"../../../outside.txt", "Packs/Ours/song #1 聲.txt", "Packs/packed.txt"}));
    EXPECT_EQ(ContentStore::Addresses("Everything").size(), 4u);
    // 4 bytes of song and 7 of outside; the packed file needs no download.
    EXPECT_EQ(ContentStore::MissingBytes("Pack"), 11);
    EXPECT_EQ(ContentStore::Read("Packs/packed.txt", Text), "packed");
    EXPECT_TRUE(ErrorOf([] { ContentStore::Read("Packs/other.txt", Text); }).contains("\"Packs/other.txt\" has not been downloaded"));
    EXPECT_TRUE(ErrorOf([] { ContentStore::Read("Packs/none.txt", Text); }).contains("no content at \"Packs/none.txt\""));

    static std::vector<float> reports;
    Start(ContentStore::DownloadAsync("Pack", [](float fraction) { reports.push_back(fraction); }));
    // The work in the background must end first; then one frame, run by hand, lets waiting tasks
    // go on before the reports are checked.
    Workers::WaitUntilIdle();
    Clock::BeginFrame(1);
    FrameWait::Run(FrameWait::Phase::Tasks);
    ASSERT_GE(reports.size(), 2u);
    EXPECT_EQ(reports.back(), 1);
    EXPECT_EQ(ContentStore::MissingBytes("Pack"), 0);
    EXPECT_EQ(ContentStore::Read("Packs/Ours/song #1 聲.txt", Text), "song");
    EXPECT_EQ(ContentStore::Read("../../../outside.txt", Text), "outside");
    const std::size_t requests = Server.Requests().size();
    Download("Pack");
    EXPECT_EQ(Server.Requests().size(), requests) << "nothing is missing";

    // Holding the file keeps it from being cleared, so afterwards 7 bytes are missing, those of
    // outside.
    const auto song = Assets::Load<TextFile>("Packs/Ours/song #1 聲.txt");
    EXPECT_TRUE(ContentStore::ClearDownloads());
    EXPECT_EQ(ContentStore::MissingBytes("Pack"), 7) << "the song is in use, and the packed file is no download";
}

TEST_F(ContentStoreTest, WhatIsDamagedOnItsWayOrOnTheDeviceIsNeverGivenOut) {
    const std::vector<Entry> entries{{"a.txt", "first", {"Pack"}}, {"b.txt", "second", {"Pack"}}};
    Folder.Write("packed/catalogue.json", Catalogue(Server.Address, {}));
    // SECOND is as long as second, so the size matches and the sum alone gives it away.
    Served = {{"/catalogue.json", Catalogue("", entries)}, {"/downloads/a.txt", "first"}, {"/downloads/b.txt", "SECOND"}};
    EXPECT_TRUE(ErrorOf([] { Download("Pack"); }).contains("/downloads/b.txt"));
    Served["/downloads/b.txt"] = "second";
    Download("Pack");
    EXPECT_EQ(ContentStore::Read("b.txt", Text), "second");

    // The five bytes of a.txt single out its file, since b.txt has six and the catalogue is
    // longer. The replacement has the same length again.
    for (const auto& file : std::filesystem::directory_iterator(Folders::Data() / "content"))
        if (file.file_size() == 5) WriteFileSafely(file.path(), "FIRST");
    EXPECT_TRUE(ErrorOf([] { ContentStore::Read("a.txt", Text); }).contains("\"a.txt\" was damaged"));
    // The damaged file counts as missing again, so a new download can replace it.
    EXPECT_EQ(ContentStore::MissingBytes("Pack"), 5);
    Download("Pack");
    EXPECT_EQ(ContentStore::Read("a.txt", Text), "first");
}

TEST_F(ContentStoreTest, NothingThatAServerSaysTakesAwayWhatCameWithTheGame) {
    const std::vector<Entry> packed{{"info.txt", "info", {"Essential"}}};
    Folder.Write("packed/catalogue.json", Catalogue(Server.Address, packed));
    Folder.Write("packed/downloads/info.txt", "info");
    // The sum has a valid length but belongs to none of the contents here. The text of entry stops
    // before the size, so that each case can add its own.
    const std::string sum(64, 'a'),
        entry = R"({"server":null,"files":[{"address":"info.txt","sha256":")" + sum + R"(","labels":["Essential"],"size":)";
    // No text, no object, no files, a negative size, and one of nine terabytes.
    const std::string refused[] = {"", "[]", R"({"server":null,"files":[]})", entry + "-5}]}", entry + "9000000000000}]}"};
    for (const std::string& answer : refused) {
        SCOPED_TRACE(answer);
        Served["/catalogue.json"] = answer;
        EXPECT_EQ(ContentStore::Addresses("Essential"), std::vector<std::string>{"info.txt"});
        EXPECT_EQ(ContentStore::MissingBytes("Essential"), 0);
        EXPECT_EQ(ContentStore::Read("info.txt", Text), "info");
    }
    // One that can be read knows another version, which never comes, and leaves the rest out.
    Served = {
        {"/catalogue.json", R"({"server":null,"files":[{"address":"new.txt","sha256":")" + sum + R"(","labels":["Essential"],"size":0}]})"},
        {"/downloads/new.txt", "more than nothing"}};
    EXPECT_EQ(ContentStore::Addresses("Essential"), (std::vector<std::string>{"info.txt", "new.txt"}));
    // The catalogue promises 0 bytes and the server sends more, so the download fails.
    EXPECT_THROW(Download("Essential"), NetworkError);
    EXPECT_FALSE(ContentStore::CanBeRead("Essential"));
    EXPECT_EQ(ContentStore::Read("info.txt", Text), "info");
}

TEST_F(ContentStoreTest, ACatalogueWithoutEndIsGivenUp) {
    const std::vector<Entry> packed{{"info.txt", "info", {"Essential"}}}, served{{"new.txt", "new", {"Essential"}}};
    Folder.Write("packed/catalogue.json", Catalogue(Server.Address, packed));
    // Spaces after the end are valid JSON, so the length alone is the reason to give up this
    // catalogue.
    Served["/catalogue.json"] = Catalogue("", served) + std::string(20'000'000, ' ');
    EXPECT_EQ(ContentStore::Addresses("Essential"), std::vector<std::string>{"info.txt"});
}

TEST_F(ContentStoreTest, DownloadsThatHangLeaveAllLoadingThreadsFree) {
    // Declared before the server, whose callback uses them, so that they outlive it.
    std::latch asked(1), end(1);
    std::once_flag isFirst;
    LoopbackServer silent([&](const std::string& path) {
        if (!path.starts_with("/downloads/")) return LoopbackServer::Reply{"", 404};
        // Several downloads may ask, but the latch holds a count of 1 and must not go below zero.
        std::call_once(isFirst, [&] { asked.count_down(); });
        end.wait();
        return LoopbackServer::Reply{"song"};
    });
    std::vector<Entry> songs;
    for (int i = 0; i < 8; ++i) songs.push_back({fmt::format("{}.txt", i), "song", {"Pack"}});
    // The songs are in the packed catalogue but not in the packed folder, so they have to come
    // from the server, which answers a request for its own catalogue with 404.
    Folder.Write("packed/catalogue.json", Catalogue(silent.Address, songs));
    Start(ContentStore::DownloadAsync("Pack"));
    asked.wait();

    // hardware_concurrency may return 0. If a download held one of the threads, the jobs could not
    // all meet at the latch, and the wait would run into its 20 seconds.
    const int threads = std::max(2, int(std::thread::hardware_concurrency()));
    std::latch together(threads); // reached only by all of them at once
    std::promise<void> loaded;
    for (int i = 0; i < threads; ++i)
        Workers::Run([&, i] {
            together.arrive_and_wait();
            if (i == 0) loaded.set_value();
        });
    EXPECT_EQ(loaded.get_future().wait_for(std::chrono::seconds(20)), std::future_status::ready);
    // Must come before WaitUntilIdle, which would otherwise wait for downloads that wait for this
    // latch.
    end.count_down();
    Workers::WaitUntilIdle();
}

TEST_F(ContentStoreTest, APackedFileThatWasCutIsRefused) {
    // The catalogue says 16 bytes, and the file has 6.
    Folder.Write("packed/catalogue.json", Catalogue("", {{"chart.txt", "all of the notes", {"Song"}}}));
    Folder.Write("packed/downloads/chart.txt", "all of");
    EXPECT_TRUE(ErrorOf([] { ContentStore::Read("chart.txt", Text); }).contains("\"chart.txt\" is damaged"));
}

TEST_F(ContentStoreTest, OldContentServesWhileTheServerIsSilentOrTheNewOneIsMissing) {
    // Served is still empty here, so the request for the server's catalogue gets 404 and the
    // packed one holds.
    Folder.Write("packed/catalogue.json", Catalogue(Server.Address, {{"info.txt", "old", {"Essential"}}}));
    Folder.Write("packed/downloads/info.txt", "old");
    EXPECT_EQ(ContentStore::Addresses("Essential"), std::vector<std::string>{"info.txt"});
    EXPECT_EQ(ContentStore::MissingBytes("Essential"), 0);

    Served = {{"/catalogue.json", Catalogue("", {{"info.txt", "newer", {"Essential"}}})}, {"/downloads/info.txt", "newer"}};
    EXPECT_EQ(ContentStore::MissingBytes("Essential"), 5);
    EXPECT_EQ(ContentStore::Read("info.txt", Text), "old");
    Download("Essential");
    EXPECT_EQ(ContentStore::Read("info.txt", Text), "newer");
}

TEST_F(ContentStoreTest, WhatAnEarlierVersionDownloadedServesOnlyWhereItIsStillMeant) {
    const Entry more{"more.txt", "another pack", {"Pack"}};
    Folder.Write("before/catalogue.json", Catalogue(Server.Address, {{"chart.txt", "first", {"Pack"}}, {"old.txt", "old", {"Pack"}}}));
    Served = {{"/catalogue.json", Catalogue("", {{"chart.txt", "second", {"Pack"}}, {"old.txt", "older", {"Pack"}}, more})},
              {"/downloads/chart.txt", "second"},
              {"/downloads/old.txt", "older"},
              {"/downloads/more.txt", "another pack"}};
    // The child process plays the earlier version: it downloads from the parent's server into the
    // shared data folder, and its state in memory ends with it. _Exit runs no destructors, so the
    // temporary folder survives the child.
    if (const pid_t earlier = fork(); earlier == 0) {
        ContentStore::SetFolder(Folder / "before");
        Download("Pack");
        std::_Exit(ContentStore::Read("chart.txt", Text) == "second" ? 0 : 1);
    } else {
        int status = -1;
        waitpid(earlier, &status, 0);
        ASSERT_EQ(status, 0);
    }
    const auto stored = [] { return std::distance(std::filesystem::directory_iterator(Folders::Data() / "content"), {}); };
    // Three downloads and the catalogue.
    EXPECT_EQ(stored(), 4);

    const Entry chart{"chart.txt", "third", {"Pack"}};
    Folder.Write("packed/catalogue.json", Catalogue(Server.Address, {chart}));
    Folder.Write("packed/downloads/chart.txt", "third");
    // The server now has nothing to say, so the new packed catalogue decides alone; stored files
    // that it does not list are kept all the same.
    Served.clear();
    EXPECT_EQ(ContentStore::MissingBytes("Pack"), 0);
    EXPECT_EQ(ContentStore::Read("chart.txt", Text), "third");
    EXPECT_EQ(stored(), 4) << "who knows what the server still has";

    Served["/catalogue.json"] = Catalogue("", {{"chart.txt", "fourth", {"Pack"}}, more});
    // These are the bytes of the fourth chart; more.txt, kept from the earlier version, still has
    // the right sum and is not fetched again.
    EXPECT_EQ(ContentStore::MissingBytes("Pack"), 6);
    EXPECT_EQ(ContentStore::Read("chart.txt", Text), "third") << "until the fourth is here";
    EXPECT_EQ(ContentStore::Read("more.txt", Text), "another pack");
    EXPECT_EQ(stored(), 2) << "this pack, and the catalogue";
}

} // namespace
