/*
 * Runs the download helper against a loopback server that offers two songs of 3000 bytes and
 * answers a chosen number of requests with 503 before it hands one over. The fixture writes the
 * catalogue into a temporary folder and points the content store there before the game starts. A
 * test sets Failures, starts a download, lets frames pass and looks at the bar, the notices and
 * the task. Tries counts on through a whole test, so later checks build on earlier downloads.
 */
#include "ui/AddressableUpdateHelper.h"

#include "engine/base/Json.h"
#include "engine/base/Sha256.h"
#include "engine/content/ContentStore.h"
#include "engine/content/TextFile.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Folders.h"
#include "engine/platform/Window.h"
#include "engine/task/Waits.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "foundation/content/AddressableAssetLibrary.h"
#include "tests/GameTest.h"
#include "tests/LoopbackServer.h"
#include "tests/TemporaryFolder.h"
#include "ui/ProgressBar.h"

#include <atomic>

using namespace QuorBrindlex;

namespace {

/// The game's own resources, and two songs on a server that is often out of order.
struct FarSongs {
    // The members below are built before this body runs, so the server's address and the song are
    // at hand. The link brings the game's own resources into the temporary folder, which then
    // serves as the content folder.
    FarSongs() {
        engine::Json files = engine::Json::array();
        for (const std::string name : {"first", "second"})
            files.push_back(
                {{"address", name + ".txt"}, {"size", 3000}, {"sha256", engine::Sha256(Song)}, {"labels", {"Everything", name}}});
        Folder.Write("catalogue.json", engine::Json({{"server", Server.Address}, {"files", files}}).dump());
        std::filesystem::create_directory_symlink(engine::Folders::Program() / "content/resources", Folder / "resources");
        engine::ContentStore::SetFolder(Folder.Path);
    }

    const std::string Song = std::string(3000, 'a');
    std::atomic<int> Failures = 0, Tries = 0;
    TemporaryFolder Folder;
    // Declared after Song and the counters because its handler reads them: it is built last and
    // destroyed first.
    LoopbackServer Server{[this](const std::string& path) {
        if (!path.starts_with("/downloads/")) return LoopbackServer::Reply{"", 404};
        // Tries goes up before it is compared: with Failures = 2 the first two requests get 503
        // and the third gets the song.
        return ++Tries <= Failures ? LoopbackServer::Reply{"", 503} : LoopbackServer::Reply{Song};
    }};
};

// FarSongs stands first among the bases, so the content folder is set before GameTest is built and
// the server outlives it.
class AddressableUpdateHelperTest : FarSongs, public GameTest {
protected:
    AddressableUpdateHelperTest() {
        FramesPerSecond = 10;
        LoadTitle();
        Pass(2s);
    }

    static std::string TextOf(const std::string& path) {
        const auto found = engine::ObjectLoop::FindByPath(path);
        return found ? found->Find<engine::Label>(engine::Search::InactiveToo)->PlainText() : "no " + path;
    }
    static bool IsShown(const std::string& path) { return engine::ObjectLoop::FindByPath(path)->IsActive(); }

    template <class T>
    T Await(engine::Task<T> task) {
        // Lets frames pass until the task has ended; Take then hands over its result or throws the
        // error it ended with.
        PassUntil("a task", [&] { return task.IsDone(); });
        return task.Take();
    }

    using FarSongs::Failures, FarSongs::Tries;
};

} // namespace

TEST_F(AddressableUpdateHelperTest, TheBarBeginsAtTheFirstSignOfProgress) {
    struct Report {
        float Fraction;
        const char *Percentage, *Sizes;
    };
    // The first fraction above 0 becomes the start of the bar. After 0.5 a report of 0.75 gives
    // (0.75 - 0.5) / (1 - 0.5) = 50%, while 0.25 lies before the start and gives 0%. A leap from 0
    // straight to 1 still means 100%.
    const std::vector<std::vector<Report>> downloads{
        {{0, "0%", "0 B/4 GB"}, {0.5f, "0%", "0 B/4 GB"}, {0.75f, "50%", "2 GB/4 GB"}, {0.25f, "0%", "0 B/4 GB"}, {1, "100%", "4 GB/4 GB"}},
        {{0, "0%", "0 B/4 GB"}, {1, "100%", "4 GB/4 GB"}}};
    for (const auto& reports : downloads) {
        const auto progress = AddressableUpdateHelper::GetDownloadProgress(std::int64_t(4) << 30);
        for (const Report& report : reports) {
            progress(report.Fraction);
            EXPECT_EQ(TextOf("ProgressBar/PercentageText"), report.Percentage) << report.Fraction;
            EXPECT_EQ(TextOf("ProgressBar/HintText"), std::string(report.Sizes) + "\nFetching the songs from far away…");
        }
    }
}

TEST_F(AddressableUpdateHelperTest, ADownloadIsTriedAgainBehindTheBarUntilAllIsThere) {
    EXPECT_EQ(Await(AddressableUpdateHelper::GetDownloadSizeForLabelsAsync({"first", "second"})), 6000);
    EXPECT_EQ(Await(AddressableUpdateHelper::GetDownloadSizeForLabelsAsync({})), 0);
    // Two refusals and a success make the three Tries below; after 2 seconds the download is still
    // on its way there.
    Failures = 2;
    const auto download = AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync("first", true);
    Pass(2s);
    EXPECT_FALSE(download.IsDone());
    EXPECT_TRUE(IsShown("ProgressBar"));
    EXPECT_TRUE(engine::Window::IsKeptAwake());
    PassUntil("the song", [&] { return download.IsDone(); });
    EXPECT_EQ(Tries, 3);
    Pass(1s);
    EXPECT_FALSE(CommonMenu::IsShowing());
    EXPECT_FALSE(engine::Window::IsKeptAwake());
    EXPECT_EQ(Await(AddressableUpdateHelper::GetDownloadSizeForLabelsAsync({"first", "second"})), 3000);
}

TEST_F(AddressableUpdateHelperTest, WhoCancelsADownloadNeedNotWaitForIt) {
    Failures = 1000;
    for (const bool isNeeded : {true, false}) {
        auto download = AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync("first", isNeeded);
        if (isNeeded) Pass(1s);                                          // it waits for its next try
        Find("ProgressBar/CancelButton").Get<engine::Button>()->Click(); // at once, while the bar still appears
        Pass(1s);
        ASSERT_TRUE(download.IsDone());
        // A needed download reports the cancelling as an exception, so its caller can't take it
        // for a success.
        if (isNeeded) EXPECT_THROW(download.Take(), engine::Cancelled);
        EXPECT_FALSE(CommonMenu::IsShowing());
    }
    EXPECT_FALSE(IsShown("NoticeMenu"));
}

TEST_F(AddressableUpdateHelperTest, AServerThatStaysSilentHoldsNobodyForever) {
    Failures = 1000;
    auto needed = AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync("first", true);
    // Five tries fit into these 30 seconds; then the helper gives up, hides the bar and tells the
    // player.
    Pass(30s);
    EXPECT_EQ(Tries, 5);
    EXPECT_FALSE(IsShown("ProgressBar"));
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("internet is out of reach"));
    Tap("NoticeMenu/OkButton");
    EXPECT_THROW(Await(std::move(needed)), engine::Error) << "or a pack without songs would be entered";

    ExpectError("the download of \"second\"");
    Await(AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync("second", false));
    // One more than the five before: an optional download is not repeated, and its failure becomes
    // a passing note instead of an exception.
    EXPECT_EQ(Tries, 6);
    EXPECT_EQ(TextOf("IngameNotifyMenu/HintText"), "Not everything could be downloaded");
    Pass(1s);
    EXPECT_TRUE(IsShown("IngameNotifyMenu"));
    EXPECT_FALSE(CommonMenu::IsShowing());
}

TEST_F(AddressableUpdateHelperTest, ALibraryHasAllItsAssetsEachUnderAKeyOfItsOwn) {
    const auto load = [this](std::function<std::string(const std::string&)> key) {
        return Await(LoadLibraryAsync<engine::TextFile>({"first.txt", "second.txt"}, std::move(key)));
    };
    const auto name = [](const std::string& address) { return address.substr(0, address.find('.')); };
    Await(AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync("first", true));
    EXPECT_THROW(load(name), engine::ContentError) << "one is still missing";
    Await(AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync("second", true));
    const auto library = load(name);
    EXPECT_EQ(library.size(), 2u);
    EXPECT_EQ(library.at("second"), engine::Assets::Get<engine::TextFile>("second.txt"));
    // Both addresses get the key "same", which is refused rather than letting one asset replace
    // the other.
    EXPECT_THROW(load([](const std::string&) { return "same"; }), engine::ArgumentError);
}
