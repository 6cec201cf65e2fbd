#pragma once

#include "server/Background.h"
#include "server/Settings.h"
#include "server/Storage.h"

#include <map>
#include <mutex>
#include <optional>
#include <string>
#include <vector>

namespace server {

/// Moments in the progress of players, for the authors of charts. They are answered at once and written a moment later, many together;
/// only what `Kinds` lists is kept, so that no name and no address ever is.
class Events {
public:
    Events(Storage& storage, const Settings& settings) : Storage_(storage), Settings_(settings) {}
    ~Events();

    Answer Handle(const Request& request);

    static constexpr Time KeptTime = 180 * Day;

private:
    struct Event {
        Time At;
        std::string Name, Data;
    };
    void Write();
    bool IsTooMuch(const std::string& network);

    Storage& Storage_;
    const Settings& Settings_;
    std::mutex Mutex_;
    std::vector<Event> Waiting_;
    std::map<std::string, int> OfNetworks_; // in the present minute
    Time MinuteEndsAt_ = 0;
    std::optional<Background> Work_{std::in_place, "events", std::chrono::seconds(60), [this] { Write(); }};
};

} // namespace server
