/*
 * Takes one memory of the first pack from the closed side menu to its purchase, and checks the
 * texts, the keys and the save on the way. SetUp builds a small scene with the side menu, the
 * viewer and a key counter; the test then taps its way through them and lets time pass for the
 * animations. The steps build on each other, since the key counts checked late depend on the
 * refusals before them.
 */
#include "tests/GameTest.h"

#include "core/player/PlayerData.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Template.h"
#include "menus/memories/MemoryItemSideMenu.h"

using namespace QuorBrindlex;

namespace {

/// The memories of the first pack in their side menu, with the viewer, as a pack's menu has them.
class MemoryItemViewTest : public GameTest {
protected:
    void SetUp() override {
        LoadTitle();
        const auto scene = engine::SceneBuilder::Expand(R"({ "name": "Memories", "Canvas": { "Layer": 200 }, "children": [
            { "use": "results/MemoryItemSideMenu", "MemoryItemSideMenu": { "_ViewMenu": "@/MemoryItemViewMenu" } },
            { "use": "results/MemoryItemViewMenu" }, { "use": "ui/KeyCounter", "rect": { "anchor": "top right", "position": [-700, -28] } } ] })",
                                                        "a scene");
        engine::ObjectLoop::Place(engine::SceneBuilder::Build(scene.front()), nullptr);
        Side = engine::ObjectLoop::Find<MemoryItemSideMenu>();
        // The search takes in inactive objects too, since the viewer need not be active before a
        // memory is opened.
        Viewer = engine::ObjectLoop::Find<MemoryItemViewMenu>(engine::Search::InactiveToo);
    }
    static std::string Written(const char* label) { return engine::ObjectLoop::FindByPath(label)->Get<engine::Label>()->PlainText(); }

    Ref<MemoryItemSideMenu> Side;
    Ref<MemoryItemViewMenu> Viewer;
};

} // namespace

TEST_F(MemoryItemViewTest, AMemoryIsRecalledOnceForItsPrice) {
    engine::Start(Side->LoadNewCollectionAsync("MemoryItem/FirstSignal"));
    PassUntil("the memories", [&] { return Side->IsLoaded(); });
    const auto& item = *Side->CurrentCollection()->List.front();
    // Read from the memory's own rule, so the key counts below follow when the price changes.
    const int price = item.LoadData->UnlockMethodIdentifier->GetIntegerValue("memory-key");
    Pass(100ms);
    EXPECT_EQ(Written("MemoryItemSideMenu/PercentageText"), "0/6");

    Tap("MemoryItemSideMenu/ShowButton");
    Pass(1s);
    const auto buttons = engine::ObjectLoop::FindAll<MemoryItemSideMenuItemController>();
    ASSERT_EQ(buttons.size(), 6u);
    // A name of its own lets the paths below reach this one among the six rows.
    buttons.front()->Object().Name = "First";
    EXPECT_EQ(Written("First/IndexText"), "0x01");

    Tap("First");
    Pass(250ms);
    EXPECT_NE(Written("MemoryItemViewMenu/TitleText"), item.LoadData->PreName); // still remembering
    Pass(500ms);
    EXPECT_EQ(Written("MemoryItemViewMenu/TitleText"), item.LoadData->PreName);
    EXPECT_EQ(Written("DateText"), "Year 9, month 10, day 18");
    EXPECT_EQ(Written("LockInfo/InfoText"), fmt::format("{} memory keys", price));

    // One key short brings a notice instead of the question. With enough keys the question comes,
    // and denying it must leave both the keys and the lock as they were.
    PlayerData::SetMemoryKey(price - 1);
    Tap("BuyButton");
    Pass(400ms);
    Tap("NoticeMenu/OkButton");
    PlayerData::SetMemoryKey(price + 7);
    Tap("BuyButton");
    Pass(400ms);
    Tap("DoubleChoiceMenu/DenyButton");
    Pass(500ms);
    EXPECT_EQ(PlayerData::MemoryKey(), price + 7);
    EXPECT_FALSE(item.IsUnlocked());

    Tap("BuyButton");
    Pass(400ms);
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the memory", [&] { return item.IsUnlocked(); });
    // Of price + 7 keys, 7 are left. This is checked as soon as the memory is unlocked, before the
    // animation has run out.
    EXPECT_EQ(PlayerData::MemoryKey(), 7); // whoever leaves now has paid once
    EXPECT_TRUE(SaveManager::LoadValue("IsUnlocked", false, SaveManager::GetMemoryItemSavekey(item.UUID())));
    Pass(400ms);
    Screenshot("MemoryItemViewMenuUnlocks");
    Pass(1s);
    EXPECT_EQ(Written("LockInfo/InfoText"), "");
    EXPECT_EQ(Written("MemoryItemSideMenu/PercentageText"), "1/6");

    Tap("InfoButton"); // where the price was
    Pass(500ms);
    EXPECT_EQ(Written("TextReaderManager/Title"), item.LoadData->Name);
    Tap("TextReaderManager/ExitButton");
    Pass(500ms);
    Tap("HideButton");
    Pass(700ms);
    EXPECT_FALSE(Viewer->IsDisplaying());
}
