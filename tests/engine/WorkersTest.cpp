/*
 * Checks that parallel loops can nest, hand on an error and run beside blocked jobs without a
 * deadlock or a lost call.
 */
#include "engine/base/Workers.h"

#include "engine/base/Error.h"

#include <atomic>
#include <future>
#include <gtest/gtest.h>
#include <latch>
#include <thread>

using namespace engine;

TEST(WorkersTest, AParallelLoopEndsWhenAllThreadsAreBusyWithLoopsOfTheirOwn) {
    std::atomic<int> sum = 0;
    for (int job = 0; job < 64; ++job) Workers::Run([&] { Workers::Parallel(100, [&](std::size_t i) { sum += int(i); }); });
    Workers::Parallel(100, [&](std::size_t i) { sum += int(i); });
    Workers::WaitUntilIdle();
    // The numbers 0 to 99 add up to 4950, once for each of the 64 jobs and once for the loop here.
    EXPECT_EQ(sum, 65 * 4950);
}

TEST(WorkersTest, AParallelLoopRaisesItsFirstErrorAfterAllItsCallsHaveEnded) {
    std::atomic<int> running = 0;
    const auto loop = [&] {
        Workers::Parallel(1000, [&](std::size_t i) {
            ++running;
            // The count goes down before the throw too, so a remainder would mean that a call
            // still ran when the error came out.
            if (i == 500) --running, throw Error("number {} failed", i);
            --running;
        });
    };
    EXPECT_THROW(loop(), Error);
    EXPECT_EQ(running, 0);
}

TEST(WorkersTest, NobodyWaitsBehindJobsThatWaitForServers) {
    std::latch answer(1), waiting(std::thread::hardware_concurrency() + 4);
    for (unsigned job = 0; job < std::thread::hardware_concurrency() + 4; ++job)
        Workers::RunApart([&] {
            waiting.count_down();
            answer.wait();
        });
    std::promise<void> loaded;
    Workers::Run([&] { loaded.set_value(); });
    // Must be ready while the jobs apart still hang on the latch, which is opened further down.
    EXPECT_EQ(loaded.get_future().wait_for(std::chrono::seconds(20)), std::future_status::ready);
    waiting.wait(); // all at once
    answer.count_down();
    Workers::WaitUntilIdle();
}
