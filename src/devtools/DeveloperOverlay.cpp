/*
 * Shows live figures and the newest log lines as two labels. A listener gathers log lines from
 * whatever thread writes them, while Update refreshes the labels about twice a second; a mutex
 * guards the lines they share. The static flags decide what is shown, so a menu can switch them
 * without knowing the instance.
 */
#include "devtools/DeveloperOverlay.h"

#include "engine/audio/AudioClock.h"
#include "engine/audio/Mixer.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"

#include <fstream>

namespace QuorBrindlex {

COMPONENT(DeveloperOverlay)

void DeveloperOverlay::Awake() {
    Listener_ = engine::Log::Listen([this](engine::LogLevel, std::string_view text) {
        // Once 24 lines are kept, each new one pushes out the oldest. They are gathered even while
        // the console is hidden, so it opens with a past.
        constexpr std::size_t lineCount = 24;
        const std::lock_guard lock(LinesMutex_);
        Lines_.emplace_back(text);
        if (Lines_.size() > lineCount) Lines_.pop_front();
    });
}

// The listener holds a pointer to this object and must not outlive it.
void DeveloperOverlay::Destroyed() { engine::Log::StopListening(Listener_); }

void DeveloperOverlay::Update() {
    constexpr double period = 0.5;
    const double passed = engine::Clock::RealTime() - CountedSince_;
    // Flags changed meanwhile take effect at the next refresh. Thirty frames in 0.5 seconds give
    // 60 FPS.
    if (passed < period) return;
    FramesPerSecond_ = float(double(engine::Clock::FrameCount() - CountedFrom_) / passed);
    CountedSince_ = engine::Clock::RealTime();
    CountedFrom_ = engine::Clock::FrameCount();

    FactsText_->SetText(Facts());
    ConsoleText_->Object().SetActive(ShowsConsole);
    if (!ShowsConsole) return;
    const std::lock_guard lock(LinesMutex_);
    ConsoleText_->SetText(fmt::format("{}", fmt::join(Lines_, "\n")));
}

static long MemoryInMegabytes() {
    constexpr long bytesPerPage = 4096;
    long all = 0, resident = 0;
    // Linux lists sizes here in pages, the total first and the resident part second. With 25600
    // resident pages the result is 104, in millions of bytes. If the file cannot be opened, it is
    // 0.
    std::ifstream("/proc/self/statm") >> all >> resident;
    return resident * bytesPerPage / 1'000'000;
}

static int CountObjects(std::span<const std::shared_ptr<SceneObject>> objects) {
    int count = 0;
    // Counts the object itself and everything below it: a root with two childless children gives
    // 3.
    for (const auto& object : objects) count += 1 + CountObjects(object->Children());
    return count;
}

std::string DeveloperOverlay::Facts() const {
    std::string facts;
    if (ShowsFrameRate) facts += fmt::format("{:.1f} FPS\n", FramesPerSecond_);
    if (ShowsMemory) facts += fmt::format("{} MB\n", MemoryInMegabytes());
    if (ShowsAudio) facts += fmt::format("audio {:.3f} s, {} samples ahead\n", engine::AudioClock::Time(), engine::Mixer::DelayFrames());
    if (ShowsAdvanced)
        facts += fmt::format("{} x {}\n{} objects\n", engine::Window::Size().x, engine::Window::Size().y,
                             CountObjects(engine::ObjectLoop::Roots()));
    return facts;
}

} // namespace QuorBrindlex
