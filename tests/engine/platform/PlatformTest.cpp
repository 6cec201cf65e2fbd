/*
 * Checks the engine's platform services from outside: stored secrets, the clock, the language
 * taken from a locale, opening pages and folders, and how the program ends. These services are
 * reached through static calls, so what one test leaves behind is still there for the next. The
 * tests therefore install their own vault, compare clock times with values read at the start and
 * put the time scale back. The last test drives whole frames until a component's own task has
 * ended the program.
 */
#include "engine/base/Language.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Clipboard.h"
#include "engine/platform/Clock.h"
#include "engine/platform/CredentialStore.h"
#include "engine/platform/Device.h"
#include "engine/platform/Folders.h"
#include "engine/platform/Outside.h"
#include "engine/platform/Window.h"
#include "engine/task/Waits.h"

#include <gtest/gtest.h>
#include <map>

using namespace engine;

TEST(PlatformTest, TheSystemKeepsTheLatestSecretForTheNextStart) {
    std::map<std::string, std::string> kept;
    const CredentialStore::Vault system{
        [&](const std::string& name) { return kept.contains(name) ? std::optional(kept[name]) : std::nullopt; },
        [&](const std::string& name, const std::optional<std::string>& secret) {
            if (secret) kept[name] = *secret;
            else kept.erase(name);
        }};
    CredentialStore::SetVault(system);
    // The Read that follows comes before the wait for the workers, so it must give 50 even if the
    // vault still holds an older value.
    for (int i = 0; i <= 50; ++i) CredentialStore::Write("token", std::to_string(i));
    EXPECT_EQ(CredentialStore::Read("token"), "50");
    Workers::WaitUntilIdle();
    CredentialStore::SetVault(system); // as the next start does
    EXPECT_EQ(CredentialStore::Read("token"), "50");
    CredentialStore::Remove("token");
    EXPECT_EQ(CredentialStore::Read("token"), std::nullopt);
    // The vault writes into a local map, so the workers must be idle before the map is examined or
    // goes out of scope.
    Workers::WaitUntilIdle();
    EXPECT_TRUE(kept.empty());
}

TEST(PlatformTest, AStoreThatCouldNotAnswerYetIsAskedAgain) {
    std::optional<std::string> answer;
    CredentialStore::SetVault({[&](const std::string&) { return answer; }, {}});
    EXPECT_EQ(CredentialStore::Read("token"), std::nullopt);
    answer = "secret";
    EXPECT_EQ(CredentialStore::Read("token"), "secret");
    // The vault goes on answering "secret" and has no function for writing, yet after Remove the
    // next Read must find nothing.
    CredentialStore::Remove("token");
    EXPECT_EQ(CredentialStore::Read("token"), std::nullopt);
    Workers::WaitUntilIdle();
}

TEST(PlatformTest, TheGameClockIsScaledAndCappedAndTheOthersMissNothing) {
    const double game = Clock::Time(), unscaled = Clock::UnscaledTime();
    double now = Clock::RealTime();
    Clock::BeginFrame(now += 0.1);
    const double begin = Clock::UnscaledTime() - unscaled; // the first frame of all has no length
    Clock::SetTimeScale(0.5);
    Clock::BeginFrame(now += 0.1);
    EXPECT_FLOAT_EQ(Clock::DeltaSeconds(), 0.05f);
    EXPECT_FLOAT_EQ(Clock::UnscaledDeltaSeconds(), 0.1f);
    // The scaled step is cut to LongestStepSeconds and then halved by the time scale, while the
    // unscaled one keeps its full 10 seconds.
    Clock::BeginFrame(now += 10); // in the background
    EXPECT_FLOAT_EQ(Clock::DeltaSeconds(), float(Clock::LongestStepSeconds / 2));
    EXPECT_FLOAT_EQ(Clock::UnscaledDeltaSeconds(), 10);
    // Of the next 3.1 seconds 3 are left out, so the frame counts 0.1 unscaled and 0.05 scaled.
    // RealTime still shows all of it.
    Clock::LeaveOutUntil(now + 3); // loading
    Clock::BeginFrame(now += 3.1);
    EXPECT_NEAR(Clock::UnscaledDeltaSeconds(), 0.1, 1e-6);
    EXPECT_DOUBLE_EQ(Clock::RealTime(), now);
    EXPECT_NEAR(Clock::UnscaledTime() - unscaled, begin + 0.1 + 10 + 0.1, 1e-6);
    EXPECT_NEAR(Clock::Time() - game, begin + 0.05 + Clock::LongestStepSeconds / 2 + 0.05, 1e-6);
    Clock::SetTimeScale(1);
}

TEST(PlatformTest, ChineseIsToldByItsScriptWhateverWayTheDeviceWritesIt) {
    // A written script outweighs the region: zh_Hant_CN is traditional and zh-Hans-HK simplified.
    // Without a script the region decides, and plain zh counts as simplified.
    for (const auto* locale : {"zh_TW", "zh-HK", "zh-Hant", "zh_Hant_CN", "zh-hant-us", "zh_TW.UTF-8"})
        EXPECT_EQ(LanguageOf(locale), "zh-Hant");
    for (const auto* locale : {"zh", "zh_CN", "zh-SG", "zh-Hans-HK"}) EXPECT_EQ(LanguageOf(locale), "zh-Hans");
    EXPECT_EQ(LanguageOf("ja_JP.UTF-8"), "ja");
    EXPECT_EQ(LanguageOf("C.UTF-8"), "en");
}

TEST(PlatformTest, OnlyPagesAndFoldersAreHandedToOtherPrograms) {
    Window::OpenOffscreen({320, 180});
    EXPECT_TRUE(Outside::OpenUrl("https://example.org/a?b=c;d"));
    for (const auto* url : {"file:///etc/passwd", "--help", "", "javascript:alert(1)", "https://a b", "/bin/sh"})
        EXPECT_FALSE(Outside::OpenUrl(url)) << url;
    EXPECT_EQ(Outside::LastOpened(), "https://example.org/a?b=c;d");

    const auto folder = std::filesystem::temp_directory_path() / "a song #1 \"聲\"";
    std::filesystem::create_directories(folder);
    // Appending "" gives the path a closing slash, which must be gone from the address. The space,
    // #, quotes and the three UTF-8 bytes of the Chinese character must arrive percent-encoded.
    EXPECT_TRUE(Outside::OpenFolder(folder / ""));
    EXPECT_TRUE(Outside::LastOpened().ends_with("/a%20song%20%231%20%22%E8%81%B2%22")) << Outside::LastOpened();
    std::filesystem::remove(folder);
    EXPECT_FALSE(Outside::OpenFolder(folder));
}

namespace {
class Ending : public Component {
public:
    // Static, so that the record can be read without a living component.
    static inline std::string Calls;

private:
    void ApplicationFocused(bool focused) override { Calls += focused ? "focused " : "unfocused "; }
    void ApplicationPaused(bool paused) override { Calls += paused ? "paused " : "resumed "; }
    Task<> Run() override {
        co_await Frames(2);
        Calls += "quits ";
        co_await App::Quit();
        Calls += "never ";
    }
};
} // namespace

TEST(PlatformTest, QuittingTakesTheRoadOfAClosedWindowAndNeverReturns) {
    // Both changes come before the component exists and so leave nothing in Calls.
    App::SetFocused(false);
    App::SetFocused(true);
    SceneObject::Create("it")->Add<Ending>();
    App::SetPaused(true);
    App::SetPaused(false);
    for (int i = 0; i < 6 && !App::HasEnded(); ++i) App::RunFrame(App::Drawing::OnlyIfAwaited);
    EXPECT_TRUE(App::HasEnded());
    App::End();
    EXPECT_EQ(Ending::Calls, "paused resumed quits unfocused paused ");
}
