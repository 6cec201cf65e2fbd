#include "server/Events.h"

#include "engine/base/Json.h"
#include "engine/base/Log.h"

#include <algorithm>
#include <span>

namespace server {

using engine::Json;

namespace {

struct Kind {
    std::string_view Name;
    std::vector<std::string_view> Values;
};
const std::vector<Kind> Kinds = {
    {"PlayerLogInGame", {"LogInTime"}},
    {"PlayerFinishedSetUp", {"LanguageChosen"}},
    {"PlayerFinishedStory", {"StoryFinishedIdentifier", "Skipped"}},
    {"PlayerUnlockMemoryItem", {"ItemUUID"}},
    {"PlayerUnlockSong", {"SongUUID"}},
    {"PlayerStartSong", {"SongName", "ChartName", "Difficulty"}},
    {"PlayerPausedSong", {"SongName", "SongPositionInMillieSecondWhenPaused"}},
    {"PlayerRetrySong", {"SongName", "SongPositionInMillieSecondWhenPaused"}},
    {"PlayerFinishSong", {"SongName", "ChartName", "Difficulty", "Score", "Evaluation", "KeyGained"}},
};

constexpr std::size_t MostWaiting = 10'000, MostBytes = 4'000, MostLetters = 200;
constexpr int MostInAMinute = 300; // from one network, where a whole school may play

} // namespace

Events::~Events() {
    Work_.reset();
    Write();
}

Answer Events::Handle(const Request& request) {
    if (request.Method != "POST") throw Refusal{405, "UnknownMethod"};
    if (request.Body.size() > MostBytes) throw Refusal{413, "TooLarge"};
    const Json event = Json::parse(request.Body, nullptr, false);
    const Json name = event.is_object() ? event.value("name", Json()) : Json(),
               values = event.is_object() ? event.value("values", Json()) : Json();
    const auto kind = name.is_string() ? std::ranges::find(Kinds, name.get<std::string>(), &Kind::Name) : Kinds.end();
    if (kind == Kinds.end() || !values.is_object()) throw Refusal{400, "BadValue"};
    Json kept = Json::object();
    for (const std::string_view key : kind->Values) {
        const auto value = values.find(key);
        if (value == values.end() || value->is_structured() || (value->is_string() && value->get<std::string>().size() > MostLetters))
            continue;
        kept[std::string(key)] = *value;
    }
    {
        const std::lock_guard lock(Mutex_);
        if (IsTooMuch(request.Network)) throw Refusal{429, "TooManyRequests"};
        if (Waiting_.size() < MostWaiting) Waiting_.push_back({Settings_.Now(), std::string(kind->Name), kept.dump()});
    }
    Work_->Hurry();
    return {"null", 202};
}

bool Events::IsTooMuch(const std::string& network) {
    if (!Settings_.LimitsTries) return false;
    if (const Time now = Settings_.Now(); now >= MinuteEndsAt_ || now < MinuteEndsAt_ - Minute) { // clocks are set back, too
        MinuteEndsAt_ = now + Minute;
        OfNetworks_.clear();
    }
    return ++OfNetworks_[network] > MostInAMinute;
}

void Events::Write() {
    std::vector<Event> events;
    {
        const std::lock_guard lock(Mutex_);
        events.swap(Waiting_);
    }
    if (events.empty()) return;
    try {
        Storage_.Change([&](Connection& connection) {
            for (const Event& event : events)
                connection.Run("INSERT INTO events (happened_at, name, data) VALUES ($1, $2, $3)", {event.At, event.Name, event.Data});
        });
    } catch (...) { // statistics with a gap are better than a server that waits for them
        engine::Log::Error("{} events are lost: {}", events.size(), engine::Describe(std::current_exception()));
    }
}

} // namespace server
