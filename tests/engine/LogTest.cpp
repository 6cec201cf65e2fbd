/*
 * Checks that an error thrown from the same place frame after frame reaches a listener once, and
 * again after frames without it.
 */
#include "engine/base/Log.h"

#include <gtest/gtest.h>
#include <vector>

using namespace engine;

TEST(LogTest, AnErrorThatReturnsEveryFrameIsLoggedOnceAndAgainWhenItComesBack) {
    std::vector<std::string> lines;
    const int number = Log::Listen([&](LogLevel, std::string_view text) { lines.emplace_back(text); });
    const auto fail = [] { Guarded([] { return "Menu"; }, [] { throw MissingKeyError("\"{}\" is no trail", "up"); }); };

    for (int frame = 0; frame < 5; ++frame) fail(), Log::NextFrame();
    ASSERT_EQ(lines.size(), 1u);
    EXPECT_TRUE(lines[0].starts_with("Menu: missing key: \"up\" is no trail (LogTest.cpp:")) << lines[0];
    // Five frames without the error are enough for it to count as new, so the next one makes a
    // second line.
    for (int frame = 0; frame < 5; ++frame) Log::NextFrame();
    fail();
    EXPECT_EQ(lines.size(), 2u);

    Guarded([] { return "Menu"; }, [] { throw Cancelled{}; });
    EXPECT_EQ(lines.size(), 2u);
    Log::StopListening(number);
}
