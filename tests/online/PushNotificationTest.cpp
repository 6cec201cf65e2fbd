/*
 * Checks which push topics the phone is asked to join and leave when the player's language changes
 * before, after and during the start of the online services. A fake messaging service logs the
 * requests in one string, so their order is tested along with their content. Its answers can be
 * delayed, which lets a change of language fall into the middle of a request.
 */
#include "tests/online/OnlineTest.h"

#include "core/localization/TextManager.h"
#include "core/settings/PlayerSettingManager.h"

using namespace QuorBrindlex;

namespace {

/// Writes down what it is asked for, and answers after some frames.
class Phone : public IPushMessagingService {
public:
    std::string Asked;
    int FramesToAnswer = 0;

    void Listen(std::function<void()>, std::function<void(const std::string&)>) override {}
    engine::Task<> DeleteTokenAsync() override { return Note("delete"); }
    engine::Task<> RequestTokenAsync() override { return Note("request"); }
    engine::Task<> SubscribeAsync(std::string topic) override { return Note("+" + topic); }
    engine::Task<> UnsubscribeAsync(std::string topic) override { return Note("-" + topic); }

private:
    engine::Task<> Note(const std::string& what) {
        // Note isn't a coroutine, so this is written at the call itself, before any waiting for
        // the answer.
        Asked += what + " ";
        return AnswerAsync(FramesToAnswer);
    }
    static engine::Task<> AnswerAsync(int frames) {
        if (frames > 0) co_await engine::Frames(frames);
    }
};

} // namespace

TEST_F(OnlineTest, ThePhoneFollowsTheTopicOfThePlayersLanguage) {
    const auto phone = std::make_shared<Phone>();
    PushNotificationManager::Service = phone;
    TextManager::ChangeLanguageSetting(Language::Japanese);
    EXPECT_EQ(phone->Asked, ""); // not before the services have started
    Await(Online::InitializeAsync());
    EXPECT_EQ(phone->Asked, "delete request -Android_production_Japanese +Android_production_Japanese ");
    phone->Asked.clear();
    TextManager::ChangeLanguageSetting(Language::ChineseTraditional);
    EXPECT_EQ(phone->Asked, "-Android_production_Japanese +Android_production_ChineseTraditional ");
}

TEST_F(OnlineTest, WhoChangesTheLanguageWhileThePhoneJoinsATopicEndsInOneAlone) {
    const auto phone = std::make_shared<Phone>();
    phone->FramesToAnswer = 5;
    PushNotificationManager::Service = phone;
    engine::Start(Online::InitializeAsync());
    // The phone has just been asked to leave the English topic and not yet to join it, so the
    // change falls inside the first joining. English is still joined, then left again for
    // Japanese.
    PassUntil("the first joining", [&] { return phone->Asked.ends_with("-Android_production_English "); });
    phone->Asked.clear();
    TextManager::ChangeLanguageSetting(Language::Japanese);
    Pass(1s);
    EXPECT_EQ(phone->Asked, "+Android_production_English -Android_production_English +Android_production_Japanese ");
}
