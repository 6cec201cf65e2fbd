/*
 * Measures and downloads content by label while a progress bar shows how far it is. One bar and
 * one stop source span a whole series of attempts, and each attempt asks for the missing bytes
 * before it starts to load. The last outcome comes back as a value, so that
 * DownloadAssetsWithProgressBarAsync can choose between raising the error and logging it with a
 * note.
 */
#include "ui/AddressableUpdateHelper.h"

#include "core/localization/TextManager.h"
#include "engine/base/Log.h"
#include "engine/base/Number.h"
#include "engine/content/ContentStore.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Window.h"
#include "engine/task/Waits.h"
#include "foundation/IntegerExtensions.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"
#include "ui/ProgressBar.h"

#include <algorithm>
#include <numeric>

namespace QuorBrindlex {

using engine::ContentStore, engine::Task;

static constexpr int MostTries = 5;
static constexpr double FirstPauseMilliseconds = 1000; // doubled each time
static constexpr float NoteSeconds = 3;

Task<std::int64_t> AddressableUpdateHelper::GetDownloadSizeOfLabelAsync(std::string label) {
    return ContentStore::MissingBytesAsync(std::move(label));
}

Task<std::int64_t> AddressableUpdateHelper::GetDownloadSizeForLabelsAsync(std::vector<std::string> labels) {
    std::vector<Task<std::int64_t>> sizes;
    for (std::string& label : labels) sizes.push_back(GetDownloadSizeOfLabelAsync(std::move(label)));
    const std::vector<std::int64_t> bytes = co_await engine::WhenAll{std::move(sizes)};
    // The start value sets the type of the sum: a plain 0 would add up in int, which is too small
    // for totals beyond 2 GB.
    co_return std::accumulate(bytes.begin(), bytes.end(), std::int64_t(0));
}

std::function<void(float)> AddressableUpdateHelper::GetDownloadProgress(std::int64_t totalDownloadSizeInBytes) {
    return [=, totalDownloadSizeReadableString = IntegerExtensions::IntToHumanReadableFileSize(totalDownloadSizeInBytes),
            initialPercentage = -1.f](float percentage) mutable {
        // The start is kept between calls, and -1 means that there is none yet. If the first
        // fraction is 0.4, it shows as 0, and a later 0.7 shows as (0.7 - 0.4) / 0.6 = 0.5. A
        // start of 1 is handled apart, because it would divide by zero.
        if (percentage > 0 && initialPercentage < 0) initialPercentage = percentage;
        float shown = 0;
        if (initialPercentage >= 1) shown = 1; // it all came at once
        else if (initialPercentage > 0) shown = std::clamp((percentage - initialPercentage) / (1 - initialPercentage), 0.f, 1.f);
        const auto doneBytes = engine::Cut<std::int64_t>(double(shown) * double(totalDownloadSizeInBytes));
        ProgressBar::Instance->UpdateProgress(shown);
        ProgressBar::Instance->UpdateHintText(IntegerExtensions::IntToHumanReadableFileSize(doneBytes) + "/" +
                                              totalDownloadSizeReadableString + "\n" +
                                              TextManager::GetParsedTextByKey("startmenu-startup-downloading-title"));
    };
}

namespace {

/// Hides the bar however the download ends: while it shows, no screen takes input.
struct ShownProgressBar {
    ShownProgressBar() {
        // Copies of a stop source share one state, so the copy in the callback stops the same
        // token that the attempts hold.
        ProgressBar::Instance->Show([stop = Stop]() mutable { stop.request_stop(); });
    }
    ShownProgressBar(const ShownProgressBar&) = delete;
    ~ShownProgressBar() {
        if (ProgressBar::Instance) ProgressBar::Instance->Exit();
    }
    std::stop_source Stop;       // by the player
    engine::Window::Awake Awake; // a phone that sleeps would break it off
};

Task<> DownloadAsync(std::string label, std::stop_token stop) {
    // Asked first: what has already come would be missing in the total.
    const std::int64_t size = co_await AddressableUpdateHelper::GetDownloadSizeOfLabelAsync(label);
    // Each attempt gets a new progress function, so that its total and its starting fraction fit
    // what is still missing.
    co_await ContentStore::DownloadAsync(label, AddressableUpdateHelper::GetDownloadProgress(size), std::move(stop));
}

/// Gives the last attempt. It is cancelled when the player didn't want to wait.
Task<engine::Outcome<>> TryToDownloadAsync(std::string label, int mostTries) {
    // It stands outside the loop: the bar stays up through the pauses, and one press of cancel
    // counts for all the attempts.
    const ShownProgressBar shown;
    const std::stop_token stop = shown.Stop.get_token();
    double pause = FirstPauseMilliseconds;
    // Five tries that all fail are parted by pauses of 1, 2, 4 and 8 seconds, 15 in all. With
    // mostTries at 1 there is no pause.
    for (int tries = 1;; ++tries, pause *= 2) {
        const auto outcome = co_await engine::Attempt(DownloadAsync(label, stop));
        if (!outcome.IsFailed() || tries == mostTries) co_return outcome;
        const double next = engine::Clock::UnscaledTime() + pause / 1000;
        // A stop request cuts the pause short, and the next attempt then starts with the stopped
        // token.
        co_await engine::Until([=] { return engine::Clock::UnscaledTime() >= next || stop.stop_requested(); });
    }
}

} // namespace

Task<> AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync(std::string label, bool restartIfFailed) {
    const auto last = co_await TryToDownloadAsync(label, restartIfFailed ? MostTries : 1);
    // A plain return would look to the caller as if the content had come.
    if (restartIfFailed && last.IsCancelled()) throw engine::Cancelled();
    if (!last.IsFailed()) co_return;
    if (restartIfFailed) {
        // The bar has gone by now, since its guard ended with TryToDownloadAsync; otherwise it
        // would still block input under the notice. The error is raised only once the notice is
        // done.
        co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SongPackMenu_No_Internet_To_Download_Resources"));
        std::rethrow_exception(last.Error);
    }
    engine::Log::Failure("the download of \"" + label + "\"", last.Error);
    IngameNotifyMenu::Instance->Display(TextManager::GetParsedTextByKey("startmenu-startup-downloading-failed"), NoteSeconds);
}

} // namespace QuorBrindlex
