#pragma once

#include "engine/task/Callback.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// How overlays, lists and covers come and go. The last call for a panel wins: it begins where the panel stands, and a call before it
/// changes nothing any more. A panel takes input only while it is wholly there, and one that has gone is switched off.
class Appearance : public Component {
public:
    /// `look` gives the panel its look on the way, from gone (0) to there (1). False if another call has taken over meanwhile.
    static Task<bool> PlayAsync(const Ref<SceneObject>& panel, bool display, float durationInSecond, engine::Callback<void(float)> look);

private:
    Task<bool> MoveAsync(bool display, float durationInSecond);

    engine::Callback<void(float)> Look_; // of the last call
    int Calls_ = 0;
    float Shown_ = 0;
    engine::PanelGroup::Held Held_;
};

} // namespace QuorBrindlex
