/*
 * Checks that a chart rating fetched by a repeated download counts in the running game after the
 * first attempt has failed. The fixture puts a file worth 1 and a matching catalogue on disk,
 * while a loopback server's catalogue describes a file worth 2. The test enters the packs twice,
 * and a flag read by the server's handler decides whether that newer file is refused or delivered.
 */
#include "tests/GameTest.h"

#include "core/player/PlayerData.h"
#include "engine/base/Json.h"
#include "engine/base/Sha256.h"
#include "engine/content/ContentStore.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "tests/LoopbackServer.h"
#include "tests/TemporaryFolder.h"

#include <atomic>

using namespace QuorBrindlex;

namespace {

/// A game without a single song, and a server that has news about what its charts are worth.
class EssentialDownloadTest : public GameTest {
protected:
    EssentialDownloadTest() {
        Folder_.Write("downloads" / std::filesystem::path(Address), Worth(1));
        Folder_.Write("catalogue.json", Catalogue(Server_.Address, Worth(1)));
        std::filesystem::create_directory_symlink(engine::Folders::Program() / "content/resources", Folder_ / "resources");
        engine::ContentStore::SetFolder(Folder_.Path);
        FramesPerSecond = 10;
    }

    static std::string Worth(int rating) {
        return fmt::format(R"({{ "ChartNameStrings": [], "ChartNameToChartUUIDs": {{}},
            "ChartAchievementInformations": {{"chart": {{"_MaxCombo": 1, "_MaxRating": {}}}}} }})",
                           rating);
    }
    // Size and hash are computed from the given text, so the entry fits exactly that file.
    // Worth(1) and Worth(2) are equally long, which leaves only the hash to tell them apart.
    static std::string Catalogue(const std::string& server, const std::string& file) {
        const engine::Json item{
            {"address", Address}, {"size", file.size()}, {"sha256", engine::Sha256(file)}, {"labels", {"Everything", "Essential"}}};
        return engine::Json({{"server", server}, {"files", engine::Json::array({item})}}).dump();
    }

    static constexpr const char* Address = "AchievementData/MaxComboData/Pack.json";
    // Stands before Server_ because the handler reads it: members are built in this order and
    // destroyed in reverse.
    std::atomic<bool> IsOutOfOrder_ = true;
    TemporaryFolder Folder_;
    LoopbackServer Server_{[this](const std::string& path) {
        if (path == "/catalogue.json") return LoopbackServer::Reply{Catalogue("", Worth(2))};
        // While the flag is set, every path but the catalogue's gets a 503.
        return IsOutOfOrder_ ? LoopbackServer::Reply{"", 503} : LoopbackServer::Reply{Worth(2)};
    }};
};

} // namespace

TEST_F(EssentialDownloadTest, WhatComesOnTheSecondTryCountsAtOnce) {
    const auto enter = [this] {
        PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
        Tap("Title/EnterButton");
        Tap("DoubleChoiceMenu/ConfirmButton");
        PassUntil("the packs", [] { return engine::Scenes::CurrentName() == SceneNames::CollectionMenu; });
        return SongPackAchievementInformationInstance::GetChartMaxRating("chart");
    };
    LoadTitle();
    PlayerData::SetHasCompletedSetUp(true);
    ExpectError("the download of \"Essential\"");
    EXPECT_EQ(enter(), 1);
    IsOutOfOrder_ = false;
    // Has to lead back to the title, which the second enter() waits for first.
    Tap("NoticeMenu/OkButton"); // there are no packs
    EXPECT_EQ(enter(), 2);
}
