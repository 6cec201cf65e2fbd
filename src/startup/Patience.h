#pragma once

#include "engine/task/Waits.h"

#include <memory>
#include <optional>

namespace QuorBrindlex {

/// For servers that may take long to answer, or never do: ends with the task, or a little before the title has opened, so that nobody waits
/// for them. Then the task runs on alone.
inline engine::Task<> WithPatienceAsync(engine::Task<> task) {
    const auto wait = [](this auto) -> engine::Task<> { co_await engine::Delay(4500, engine::DelayClock::Real); };
    co_await engine::WhenAny{std::move(task), wait()};
}

/// The same for a question. None: there was no answer in time.
template <class T>
engine::Task<std::optional<T>> WithPatienceAsync(engine::Task<T> question) {
    const auto answer = std::make_shared<std::optional<T>>();
    const auto ask = [](this auto, engine::Task<T> asked, std::shared_ptr<std::optional<T>> result) -> engine::Task<> {
        *result = co_await std::move(asked);
    };
    co_await WithPatienceAsync(ask(std::move(question), answer));
    co_return *answer;
}

} // namespace QuorBrindlex
