#pragma once

#include "engine/task/Event.h"

#include <memory>
#include <string>

namespace engine {

class SceneAhead;

/// Changes from one scene to the next.
class Scenes {
public:
    /// Loads a scene with all that it names while the old one goes on, then changes between two frames. Goes on when everything in the
    /// new scene has started. If it can't be loaded, the old scene stays and the error is raised. While a change is on its way, further
    /// requests are logged and dropped. Downloadable content is named by its address.
    static Task<> LoadAsync(std::string name);
    /// Begins to load a scene that is wanted soon: the next change to it waits only for what is still missing, and raises what is wrong
    /// with it. Letting go of the result gives up what was loaded.
    [[nodiscard]] static std::shared_ptr<SceneAhead> LoadAhead(const std::string& name);
    /// The one request that isn't dropped: it runs as soon as the present change is done.
    static Task<> LoadForRestartAsync(std::string name);

    static const std::string& CurrentName();
    static bool IsChanging();

    /// Raised when a new scene stands and nothing of it has started; hidden listeners hear it too.
    static Event<const std::string&>& Loaded();

    /// The frame loop's part, between two frames. True when there was a change.
    static bool ChangeIfReady();
};

} // namespace engine
