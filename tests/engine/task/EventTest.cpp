/*
 * Checks events, which call their listeners in the order of adding, and watches, which compare a
 * value each time ReadAll runs. In both, a listener tied to a component falls silent when its
 * object is destroyed.
 */
#include "engine/object/ObjectLoop.h"
#include "engine/task/Watch.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {
class Listener : public Component {
public:
    std::string Heard;
    void Hear(int value) { Heard += std::to_string(value); }
    Task<> HearAsync() {
        Heard += "a";
        co_return;
    }
};
} // namespace

TEST(EventTest, ListenersComeAndGoWhileItIsRaisedAndEndWithTheirOwner) {
    const auto object = SceneObject::Create("listener");
    const Ref<Listener> listener = object->Add<Listener>();
    Event<int> event;
    event.Add(listener.Get(), &Listener::Hear);
    Subscription once;
    // Stops itself and adds a listener in the midst of the round. The newcomer has to wait for the
    // next Raise, so "a" is missing after the first.
    once = event.Add([&](int) {
        once.Stop();
        event.Add(listener.Get(), &Listener::HearAsync);
    });
    event.Add([](int) { throw ArgumentError("ignored by the others"); });
    event.Add(listener, [listener](this auto, int value) -> Task<> {
        listener->Heard += std::to_string(-value);
        co_return;
    });
    event.Raise(1);
    EXPECT_EQ(listener->Heard, "1-1");
    event.Raise(2);
    // The second round adds 2, then -2, then "a" from the listener added last, even though another
    // one throws in between.
    EXPECT_EQ(listener->Heard, "1-12-2a");
    Destroy(object);
    event.Raise(3);
    ObjectLoop::FreeDead();
}

TEST(EventTest, WatchesReportTheFirstValueAndEachChange) {
    const auto object = SceneObject::Create("watcher");
    const Ref<Listener> watcher = object->Add<Listener>();
    int value = 1;
    std::string all, changes;
    const Subscription watch = Watch(watcher, [&] { return value; }, [&](int now) { all += std::to_string(now); });
    WatchChanges(watcher, [&] { return value; }, [&](int now) { changes += std::to_string(now); });
    Watches::ReadAll();
    value = 2;
    // An inactive watcher still hears of the change to 2.
    object->SetActive(false);
    Watches::ReadAll();
    EXPECT_EQ(all + "|" + changes, "12|2");
    // Stopping a copy ends the watch itself, so 3 reaches only changes. The 4 comes after Destroy
    // and reaches neither.
    Subscription(watch).Stop();
    value = 3;
    Watches::ReadAll();
    Destroy(object);
    value = 4;
    Watches::ReadAll();
    EXPECT_EQ(all + "|" + changes, "12|23");
    ObjectLoop::FreeDead();
}
