#pragma once

#include "engine/task/Event.h"

#include <string>

namespace engine {

/// Changes from one scene to the next.
class Scenes {
public:
    /// Loads a scene with all that it names while the old one goes on, then changes between two frames. Goes on when everything in the
    /// new scene has started. If it can't be loaded, the old scene stays and the error is raised. While a change is on its way, further
    /// requests are logged and dropped.
    static Task<> LoadAsync(std::string name);
    /// The same for a scene that is downloadable content.
    static Task<> LoadFromAddressAsync(std::string address);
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
