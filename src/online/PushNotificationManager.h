#pragma once

#include "engine/object/Component.h"
#include "foundation/Language.h"
#include "ui/Turns.h"

#include <functional>
#include <memory>
#include <string>
#include <string_view>

namespace QuorBrindlex {

/// What a phone's own code offers for messages that reach the player while the game is closed.
class IPushMessagingService {
public:
    virtual ~IPushMessagingService() = default;
    /// The functions replace earlier ones and may be called on any thread.
    virtual void Listen(std::function<void()> onTokenReceived, std::function<void(const std::string& sender)> onMessageReceived) = 0;
    virtual engine::Task<> DeleteTokenAsync() = 0;
    /// The token itself stays with the service: the game has no use for it.
    virtual engine::Task<> RequestTokenAsync() = 0;
    virtual engine::Task<> SubscribeAsync(std::string topic) = 0;
    virtual engine::Task<> UnsubscribeAsync(std::string topic) = 0;
};

/// Names the topic of all players with the same kind of phone, build and language, such as "Android_production_Japanese". Whoever sends
/// messages uses exactly these names.
class PushNotificationTopicGenerator {
public:
    static std::string GetRuntimePlatformString();
    static std::string GetRuntimeEnvironmentString();
    static std::string GetTopicString(std::string_view platform, std::string_view environment, std::string_view language);
    static std::string GetTopicString(Language language);
};

/// Keeps the device subscribed to the topic of the player's language. Where there are no such messages it does nothing.
class PushNotificationManager : public engine::Shared {
public:
    /// Whoever connects a service sets it before the online services start. A desktop has none.
    static inline std::shared_ptr<IPushMessagingService> Service;

    engine::Task<> Initialize();
    /// Also when both languages are the same: then the device is subscribed to that topic.
    engine::Task<> UpdateNotificationTopicAsync(Language oldLanguage, Language newLanguage);
    engine::Task<> UnsubscribeAllTopics();

private:
    static void Listen();
    bool Initialized_ = false;
    Turns Moves_; // from topic to topic
};

} // namespace QuorBrindlex
