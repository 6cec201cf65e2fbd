#pragma once

#include <optional>

namespace engine {

enum class Reachability { None, CarrierData, LocalNetwork };

class Internet {
public:
    /// By which way the device could reach the internet; nothing is sent to find out. Cheap enough for every frame.
    static Reachability Way();
    /// What a phone's own code reports, or a test; none: it is found out again.
    static void SetWay(std::optional<Reachability> way);
};

} // namespace engine
