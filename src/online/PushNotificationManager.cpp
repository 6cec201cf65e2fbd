/*
 * Keeps the device in the message topic that fits its platform, environment and language.
 * Initialize comes first: it listens, renews the registration on Android and joins the first
 * topic. Until then, changing the topic or leaving all of them does nothing. Later changes of
 * language wait for each other, and each leaves the old topic before it joins the new one.
 */
#include "online/PushNotificationManager.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Log.h"
#include "foundation/QuorDebug.h"

namespace QuorBrindlex {

using Build = QuorBrindlexRuntimeVersionIdentifier;

std::string PushNotificationTopicGenerator::GetRuntimePlatformString() {
    return Build::IsIOSVersion ? "iOS" : Build::IsAndroidVersion ? "Android" : "unknown";
}
std::string PushNotificationTopicGenerator::GetRuntimeEnvironmentString() {
    return Build::IsTesterVersion || Build::IsCharterVersion ? "test" : "production";
}

std::string PushNotificationTopicGenerator::GetTopicString(std::string_view platform, std::string_view environment,
                                                           std::string_view language) {
    // For example, "iOS", "production" and "English" give "iOS_production_English". Whoever sends
    // messages must use exactly this spelling.
    return fmt::format("{}_{}_{}", platform, environment, language);
}
std::string PushNotificationTopicGenerator::GetTopicString(Language language) {
    return GetTopicString(GetRuntimePlatformString(), GetRuntimeEnvironmentString(), engine::NameOf(language));
}

// Needs a Service. Both callers have made sure of one, the second by way of Initialized_.
void PushNotificationManager::Listen() {
    Service->Listen([] { engine::Log::Info("Received a registration token for messages."); },
                    [](const std::string& sender) { engine::Log::Info("Received a new message from: {}", sender); });
}

engine::Task<> PushNotificationManager::Initialize() {
    if (Initialized_ || !Service) co_return;
    Listen();
    if (Build::IsAndroidVersion) { // begins with a fresh registration each time
        co_await Service->DeleteTokenAsync();
        co_await Service->RequestTokenAsync();
    }
    // Must be set before the topic is updated, which otherwise returns at once. An error raised
    // while the token is renewed leaves it false.
    Initialized_ = true;
    const Language language = PlayerSettingManager::CurrentLanguage();
    // Old and new are the same here. Since leaving comes before joining, the device ends up in the
    // topic; the other way round it would end up outside.
    co_await UpdateNotificationTopicAsync(language, language);
}

engine::Task<> PushNotificationManager::UpdateNotificationTopicAsync(Language oldLanguage, Language newLanguage) {
    if (!Initialized_) co_return;
    const std::string left = PushNotificationTopicGenerator::GetTopicString(oldLanguage),
                      joined = PushNotificationTopicGenerator::GetTopicString(newLanguage);
    const auto turn = co_await Moves_.Take(); // one that overtook another would leave the phone in both topics
    co_await Service->UnsubscribeAsync(left);
    co_await Service->SubscribeAsync(joined);
    QuorDebug::Log("Unsub Topic: {}. Sub Topic: {}", left, joined);
}

// Names no topic but exchanges the registration token. Initialized_ stays true, so a topic can be
// joined again afterwards.
engine::Task<> PushNotificationManager::UnsubscribeAllTopics() {
    if (!Initialized_) co_return;
    Listen();
    engine::Start(Service->DeleteTokenAsync());
    co_await Service->RequestTokenAsync();
    QuorDebug::Log("A new registration token was generated.");
}

} // namespace QuorBrindlex
