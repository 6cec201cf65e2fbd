/*
 * Runs a task to its end and, if it failed, logs the error and then waits for a notice that shows
 * its description.
 */
#include "devtools/TellFailure.h"

#include "engine/task/Waits.h"
#include "engine/ui/Label.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

Task<> TellFailureAsync(Task<> action) {
    const auto done = co_await engine::Attempt(std::move(action));
    if (!done.IsFailed()) co_return;
    engine::Log::Failure("developers' tools", done.Error);
    co_await NoticeMenu::DisplayAsync(engine::WithoutTagMeaning(engine::Describe(done.Error)));
}

} // namespace QuorBrindlex
