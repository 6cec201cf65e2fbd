#pragma once

#include "engine/ui/Label.h"
#include "foundation/Singletons.h"

#include <deque>
#include <mutex>

namespace QuorBrindlex {

/// Figures and the newest lines of the log, above the game.
class DeveloperOverlay : public DontDestroySingloten<DeveloperOverlay> {
public:
    static inline bool ShowsFrameRate = false, ShowsMemory = false, ShowsAudio = false, ShowsAdvanced = false, ShowsConsole = false;

private:
    void Awake() override;
    void Update() override;
    void Destroyed() override;
    std::string Facts() const;

    Ref<engine::Label> FactsText_, ConsoleText_;
    DATA(DeveloperOverlay, FactsText_, ConsoleText_)
    double CountedSince_ = 0;
    long CountedFrom_ = 0;
    float FramesPerSecond_ = 0;

    int Listener_ = 0;
    std::mutex LinesMutex_; // other threads log too
    std::deque<std::string> Lines_;
};

} // namespace QuorBrindlex
