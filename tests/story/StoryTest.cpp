#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/player/PlayerData.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Label.h"
#include "stage/PreStageData.h"
#include "story/MainStoryStoryBoardAccessor.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/NoticeMenu.h"

using namespace QuorBrindlex;

namespace {

class StoryTest : public GameTest {
protected:
    StoryTest() {
        LoadTitle();
        FramesPerSecond = 12; // stories are long
        Pass(2s);
    }
    static std::string TextOf(const std::string& name) {
        const auto found = engine::ObjectLoop::FindByPath(name);
        return found ? found->Find<engine::Label>(engine::Search::InactiveToo)->PlainText() : "";
    }
    /// Above all that the title shows.
    static Ref<UIStoryBoardUIPlayer> MakePlayer() {
        const auto layer = SceneObject::Create("Stories");
        layer->Add<engine::Canvas>()->SetLayer(500);
        return layer->Add<UIStoryBoardUIPlayer>();
    }
    void ReadAllStories(const std::string& pack);
    /// Taps until the text box shows these words.
    void ReadUntil(const std::string& words) {
        for (int taps = 0; !TextOf("MainText").starts_with(words); ++taps) {
            ASSERT_LT(taps, 200) << "still reads: " << TextOf("MainText");
            TapAt({960, 300});
            Pass(200ms);
        }
        Pass(2s);
    }
};

TEST_F(StoryTest, TheEndingIsToldAndLeadsToTheCreditsSong) {
    engine::Start(MainStoryStoryBoardAccessor::LoadVersion1_0EndingAsync(true, SceneNames::StartMenu));
    PassUntil("the first line", [] { return TextOf("MainText").starts_with("The last song"); });
    Pass(3s);
    Screenshot("story-first-line");
    ReadUntil("You played them all.");
    EXPECT_EQ(TextOf("NameText"), "???");
    Screenshot("story-far-shot");
    ReadUntil("I am Tolu.");
    EXPECT_EQ(TextOf("NameText"), "Tolu");
    Screenshot("story-tolu");

    Tap("ViewHistoryButton");
    Pass(1s);
    Screenshot("story-history");
    Tap("HistoryDisplay/ExitButton");
    Pass(1s);
    Tap("HideUIButton");
    Pass(1s);
    Screenshot("story-picture-alone");
    Tap("ShowUIButton");
    ReadUntil("Put your hands");
    TapAt({960, 300});
    TapAt({960, 300});
    PassUntil("the song", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    EXPECT_EQ(PreStageDataHolder::Current().ChartLoadPath, "SpecialSong/Version-1.0-Credits/chart.hard.txt");
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("main-story-v1.0-ending-finished"));
}

TEST_F(StoryTest, TheEndingIsDueOnceAndASkippedStoryCountsAsSeen) {
    const auto player = MakePlayer();
    const auto due = [&] { return MainStoryStoryBoardAccessor::PlayAppropriateMainStoryAsync(player); };
    auto early = due();
    ASSERT_TRUE(early.IsDone());
    EXPECT_FALSE(early.Take());

    PlayerData::AddToPlayerStatusStringPool("verod-izadizov-melt-in-night-after-play-finished");
    engine::Start([](this auto, auto task) -> Task<> { co_await std::move(task); }(due()));
    Pass(2s);
    for (int i = 0; i < 10; ++i) TapAt({960, 300}), Pass(700ms);
    PassUntil("the errors", [] { return engine::ObjectLoop::FindByPath("Error6")->Scale().y > 0.9f; });
    Screenshot("story-ending-entry");
    PassUntil("the ending", [] { return TextOf("MainText").starts_with("The last song"); });

    Tap("SkipButton");
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the song", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    EXPECT_FALSE(MainStoryStoryBoardAccessor::ShouldPlayMainStoryEnding1());
}

// Whatever a song or pack tells can be read to its end, which is then remembered.
void StoryTest::ReadAllStories(const std::string& pack) {
    const auto player = MakePlayer();
    int stories = 0;
    const auto downloads = engine::Folders::Program() / "content/downloads";
    for (const auto& entry : std::filesystem::recursive_directory_iterator(downloads / "SongPack" / pack)) {
        const std::filesystem::path address = entry.path().lexically_relative(downloads), folder = address.parent_path();
        if (folder.filename() != "UIStoryBoard" || address.extension() != ".json") continue;
        SCOPED_TRACE(address);
        const std::size_t seen = PlayerData::GetPlayerStatusPool().size();
        UIStoryBoardPlaybackContainer story;
        story.LoadPath = address.filename();
        auto told = player->PlayStoryBoardAsync(folder.string(), story);
        PassUntil("the story's first words", [] { return !TextOf("MainText").empty(); });
        for (int taps = 0; !told.IsDone(); ++taps) {
            ASSERT_LT(taps, 400) << "still reads: " << TextOf("MainText");
            if (taps == 2) Screenshot(fmt::format("story-{}-{}", folder.parent_path().parent_path().filename().string(), address.stem().string()));
            TapAt({960, 300});
            Pass(300ms);
        }
        told.Take();
        EXPECT_EQ(PlayerData::GetPlayerStatusPool().size(), seen + 1);
        ++stories;
    }
    EXPECT_GE(stories, 5);
}
TEST_F(StoryTest, TheSummerOfTheMastIsToldToItsEnd) { ReadAllStories("VerodIzadizov"); }
TEST_F(StoryTest, TheJourneyIsToldToItsEnd) { ReadAllStories("VuvideruZur"); }

} // namespace
