/*
 * Fetches from a LoopbackServer in the same process and checks bodies, errors, limits and
 * progress. The server's function picks each reply by path, and a latch can hold it back until the
 * test has seen what it wants. Blocking calls go through ErrorOf, which turns a failure into text.
 * The asynchronous ones run as a task that leaves its results in Reports and Ending and goes on
 * only when PassFrame runs the waiting tasks.
 */
#include "engine/platform/Http.h"

#include "engine/platform/Clock.h"
#include "tests/LoopbackServer.h"

#include <gtest/gtest.h>
#include <latch>

using namespace engine;

namespace {

// Catches only NetworkError; any other exception goes on to the test.
std::string ErrorOf(const std::function<void()>& call) {
    try {
        call();
    } catch (const NetworkError& error) {
        return error.what();
    }
    return "no error";
}

TEST(HttpTest, AGetBringsTheBodyAndEveryFailureNamesItsAddress) {
    LoopbackServer server([&](const std::string& path) -> LoopbackServer::Reply {
        if (path == "/moved") return {"elsewhere", 302, true, "Location: /a%20song%20%231/%E8%81%B2.ogg"};
        if (path == "/file") return {"", 302, true, "Location: file:///etc/passwd"};
        if (path == "/a%20song%20%231/%E8%81%B2.ogg") return {std::string(300'000, 'x')};
        return {"nothing here", 404};
    });
    // The space becomes %20, # becomes %23 and the last letter its three UTF-8 bytes, while the
    // slash stays. A bare # would end the path and begin a fragment.
    const std::string song = server.Address + "/" + Http::EncodePath("a song #1/聲.ogg");
    EXPECT_EQ(Http::Get({song, {"Authorization: Basic abc"}}), std::string(300'000, 'x'));
    EXPECT_TRUE(server.Requests().at(0).contains("\r\nAuthorization: Basic abc\r\n"));
    EXPECT_EQ(Http::Get({server.Address + "/moved"}).size(), 300'000u);

    const std::string missing = server.Address + "/none";
    EXPECT_TRUE(ErrorOf([&] { Http::Get({missing}); }).starts_with("\"" + missing + "\": ")) << ErrorOf([&] { Http::Get({missing}); });
    EXPECT_TRUE(ErrorOf([&] { Http::Get({missing}); }).contains("404"));
    EXPECT_TRUE(ErrorOf([&] { Http::Get({.Address = song, .MostBytes = 1000}); }).contains("more than the expected 1000 bytes"));
    // A redirect must not lead from the web to a local file, and neither may a direct address.
    EXPECT_NE(ErrorOf([&] { Http::Get({server.Address + "/file"}); }), "no error");
    EXPECT_NE(ErrorOf([&] { Http::Get({"file:///etc/passwd"}); }), "no error");
    EXPECT_NE(ErrorOf([&] { Http::Get({"http://127.0.0.1:1/"}); }), "no error");
}

TEST(HttpTest, AServerThatNeverAnswersEndsAtTheTimeLimitOrWhenStopped) {
    // Declared before the server, so it is destroyed after it: the server's function waits on it.
    std::latch end(1);
    LoopbackServer server([&](const std::string&) -> LoopbackServer::Reply {
        end.wait();
        return {};
    });
    EXPECT_NE(ErrorOf([&] { Http::Get({.Address = server.Address, .LimitSeconds = 0.1}); }), "no error");
    std::stop_source stop;
    // Stopped before it begins, so the call ends with Cancelled and not with a NetworkError.
    stop.request_stop();
    EXPECT_THROW(Http::Get({server.Address}, nullptr, stop.get_token()), Cancelled);
    // Frees the replies that still wait, before the server is destroyed.
    end.count_down();
}

std::vector<float> Reports;
std::string Ending;

// Takes the address by value, since the task goes on after the caller's temporary string is gone.
Task<> Fetch(std::string address) {
    // Attempt hands a failure back as an outcome, so Ending is set in that case too.
    const auto outcome = co_await Attempt(Http::GetAsync({address}, [](float fraction) { Reports.push_back(fraction); }));
    Ending = outcome.IsDone() ? fmt::format("{} bytes", outcome.Value->size()) : "failed";
}

void PassFrame() {
    // Static, so the clock goes on from call to call and never back.
    static double now = 0;
    Clock::BeginFrame(now += 0.016);
    FrameWait::Run(FrameWait::Phase::Tasks);
}

TEST(HttpTest, TheFractionIsReportedEveryFrameAndIsOneExactlyOnceAtTheEnd) {
    std::latch mayAnswer(1);
    LoopbackServer server([&](const std::string& path) -> LoopbackServer::Reply {
        mayAnswer.wait();
        if (path == "/none") return {"", 404};
        return {path == "/empty" ? "" : std::string(50'000, 'x'), 200, path != "/unknown"};
    });
    Start(Fetch(server.Address + "/known"));
    for (int frame = 0; frame < 3; ++frame) PassFrame();
    // One report at the start and one for each of the three frames, all 0 while the server is held
    // back.
    EXPECT_EQ(Reports, std::vector<float>(4, 0.0f));
    mayAnswer.count_down();
    // The whole body is there before the next frame, so that frame reports 1 and nothing in
    // between.
    Workers::WaitUntilIdle();
    PassFrame();
    EXPECT_EQ(Reports, (std::vector<float>{0, 0, 0, 0, 1}));
    EXPECT_EQ(Ending, "50000 bytes");

    // An empty body still ends with 1, and a failed fetch never reports it. The latch is open by
    // now, so these replies come without delay.
    const std::tuple<const char*, const char*, std::vector<float>> cases[] = {
        {"/empty", "0 bytes", {0, 1}}, {"/unknown", "50000 bytes", {0, 1}}, {"/none", "failed", {0}}};
    for (const auto& [path, ending, reports] : cases) {
        Reports.clear();
        Start(Fetch(server.Address + path));
        Workers::WaitUntilIdle();
        PassFrame();
        EXPECT_EQ(Ending, ending) << path;
        EXPECT_EQ(Reports, reports) << path;
    }
}

} // namespace
