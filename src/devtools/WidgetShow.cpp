/*
 * Wires a scene of sample widgets so that they react. Started connects tabs and buttons, shows the
 * first page and fills the widgets; Run plays the entry animation. A button is found by its path
 * and starts a task, and some of these tasks open a menu, wait for the answer and report it as a
 * short message. The float steppers share one number and the pair of buttons has another, and
 * watches carry changed values to what shows them.
 */
#include "core/localization/TextManager.h"
#include "core/profilepictures/ProfilePictures.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/Slider.h"
#include "foundation/FloatExtensions.h"
#include "foundation/MobileInputHelper.h"
#include "ui/AGenericLockMenu.h"
#include "ui/AGenericUIButtonList.h"
#include "ui/AskForStringInputMenu.h"
#include "ui/DateSelectionMenu.h"
#include "ui/HintAnimations.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/KeyMenuManager.h"
#include "ui/LeftSideMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/ProgressBar.h"
#include "ui/RightSideMenu.h"
#include "ui/TerminalScrollDisplay.h"
#include "ui/TextReaderManager.h"
#include "ui/ValueSelectors.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Button, engine::Search;

/// Brings the scene "Widgets" to life, in which people who build screens look for what there is. Its buttons are named after what they do.
class WidgetShow : public Component {
    void Started() override;
    Task<> Run() override;
    void ShowPage(std::size_t page);
    void FillWidgets();
    template <class T>
    std::vector<Ref<T>> All() const {
        // Hidden pages are searched too, since ShowPage leaves just one of them active.
        return Object().FindAll<T>(Search::InactiveToo);
    }
    // Takes a function rather than a task, as each click needs a task of its own. The click does
    // not wait for that task to end.
    void On(const std::string& button, std::function<Task<>()> action) {
        Object().FindByPath(button)->Get<Button>()->OnClick(this, [action = std::move(action)] { engine::Start(action()); });
    }

    static Task<> AskAsync();
    static Task<> ShowProgressAsync();
    static Task<> AskForTextAsync();
    static Task<> CoverAsync(LoadingScreenMode mode);
    Task<> ChooseDateAsync();
    Task<> TalkAsync();
    Task<> ChangeBackgroundAsync();
    Task<> LockAsync();

    std::vector<Ref<SceneObject>> Pages_;
    std::vector<Ref<Button>> Tabs_;
    std::shared_ptr<LockConditionMethodIdentifier> LockedThing_;
    DATA(WidgetShow, Pages_, Tabs_, LockedThing_)
    float Value_ = 4.5f;
    int Count_ = 3;
};
COMPONENT(WidgetShow)

static void Tell(const std::string& text) { IngameNotifyMenu::Instance->Display(text, 1.25f); }
// The prefix is added here: Saved stands for the key Widgets_Say_Saved.
static std::string Say(const std::string& key) { return TextManager::GetParsedTextByKey("Widgets_Say_" + key); }

void WidgetShow::Started() {
    for (std::size_t i = 0; i < Tabs_.size(); ++i) Tabs_[i]->OnClick(this, [=, this] { ShowPage(i); });
    ShowPage(0);
    FillWidgets();

    On("Question", &AskAsync);
    On("Message", [] { return NoticeMenu::DisplayAsync(Say("Message")); });
    // There is nothing to wait for, so this is no coroutine; On still wants a task, and an empty
    // one is returned.
    On("Toast", []() -> Task<> {
        Tell(Say("Saved"));
        return {};
    });
    On("Progress", &ShowProgressAsync);
    On("TextInput", &AskForTextAsync);
    On("Reader", [] {
        std::string text;
        for (int i = 1; i <= 12; ++i) text += fmt::format("{}. {}\n\n", i, Say("Long_Text"));
        return TextReaderManager::Instance->DisplayAsync(Say("Long_Title"), text);
    });
    On("Date", [this] { return ChooseDateAsync(); });
    On("Talk", [this] { return TalkAsync(); });
    On("Background", [this] { return ChangeBackgroundAsync(); });
    On("ShowLock", [this] { return LockAsync(); });
    On("Earn", [] { return KeyMenuManager::AddKeyAsync(5); });
    // The button of each mode bears the name of the enum value, so a mode added here needs a
    // button of that name in the scene.
    for (const auto mode :
         {LoadingScreenMode::BlackFade, LoadingScreenMode::Center, LoadingScreenMode::CenterToSide, LoadingScreenMode::Welcome,
          LoadingScreenMode::WelcomeBack, LoadingScreenMode::ErrorBlackFade, LoadingScreenMode::PureBlackTBC})
        On(std::string(engine::NameOf(mode)), [mode] { return CoverAsync(mode); });
}

Task<> WidgetShow::Run() {
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.5f, LoadingScreenMode::Center);
}

// Indexes Tabs_ by the pages, so there has to be a tab for each page. The tab of the open page is
// disabled.
void WidgetShow::ShowPage(std::size_t page) {
    for (std::size_t i = 0; i < Pages_.size(); ++i) {
        Pages_[i]->SetActive(i == page);
        Tabs_[i]->SetInteractable(i != page);
    }
}

void WidgetShow::FillWidgets() {
    const auto observe = [this] { return Value_; };
    const auto set = [this](float value) { Value_ = value; };
    // Makes a function that moves a value by a fixed amount and keeps it within 0 to 10: from 9.8,
    // a step of 0.5 ends at 10 and not at 10.3.
    const auto step = [](float by) { return [by](float value) { return std::clamp(value + by, 0.f, 10.f); }; };
    const auto write = [](float value) { return FloatExtensions::ToInvariantString(value, "0.0"); };
    for (const auto& stepper : All<FloatValueDoubleSelector>()) stepper->AssignFunctionality(observe, set, step(0.5f), step(-0.5f), write);
    for (const auto& stepper : All<FloatFourSelectors>()) {
        // Where the object also has the variant with an input, that one is wired instead; it takes
        // the sizes of its steps and a format, not functions.
        if (const auto withInput = stepper->Object().Get<FloatFourButtonSelectorWithInput>())
            withInput->AssignFunctionality(observe, set, 0.1f, 1, "0.00");
        else stepper->AssignFunctionality(observe, set, step(1), step(0.1f), step(-1), step(-0.1f), write);
    }

    const auto pair = Object().FindByPath("Pair");
    const auto number = pair->Find<engine::Label>(Search::InactiveToo);
    // The buttons change only Count_; the watch below writes the label.
    pair->Get<GenericDoubleSelectors>()->AssignFunctionality([this] { --Count_; }, [this] { ++Count_; });
    engine::Watch(this, [this] { return Count_; }, [number](int count) { number->SetText(std::to_string(count)); });

    const auto songs = std::to_array<std::string>({"Ember Lattice", "Quiet Relay", "Glass Tide", "Last Train", "Northern Antenna"});
    for (const auto& list : All<UITextButtonList>())
        list->SetUp(songs, [this](const std::string& song, TextButtonWrapper& button) {
            button.Text->SetText(song);
            // The song is captured by copy, because the handler runs after this call has ended.
            button.Button->SetClick(this, [song] { Tell(song); });
        });
    for (const auto& bar : All<TwoValuePercentageBarDisplay>()) bar->UpdateDisplay("Night", 31, "Dawn", 14);
    for (const auto& menu : All<LeftSideMenu>())
        menu->AssignReturnButtonFunctionality(
            [] { LoadingScreen::LoadSceneWtihTransition(SceneNames::StartMenu, true, 0.75f, LoadingScreenMode::Center); });

    // Without the manager of profile pictures, the portrait gets a fixed picture here and is made
    // opaque; with it, the portrait is left alone.
    if (!ProfilePictureResourceManager::Instance) {
        const auto portrait = Object().FindByPath("Portrait")->Get<engine::Image>();
        portrait->Picture = engine::Assets::Get<engine::Picture>("pictures/profile/RelayOwl");
        portrait->Color.A = 1;
    }

    const auto glitch = Object().FindByPath("Glitching")->Get<DigitalGlitchSpriteController>();
    glitch->EnableEffect(true);
    // The slider is found once and kept in the watch; its value drives three settings of the
    // effect alike.
    engine::Watch(
        this, [slider = Object().FindByPath("GlitchSlider")->Get<engine::Slider>()] { return slider->Value(); },
        [glitch](float value) {
            glitch->GlitchIntensity = value;
            glitch->ScanlineJitter = value;
            glitch->ColorDrift = value;
        });
}

// --- What the buttons open -----------------------------------------------------------------------------------------------------------

Task<> WidgetShow::AskAsync() {
    const auto decision = co_await DoubleChoiceMenu::GetDecisionAsync(Say("Question"));
    Tell(decision == DoubleChoiceMenu::Decision::Yes ? Say("Yes") : Say("No"));
}

Task<> WidgetShow::ShowProgressAsync() {
    ProgressBar& bar = *ProgressBar::Instance;
    bar.UpdateHintText(Say("Progress"));
    bar.Show();
    // One update per frame for 3 seconds of the engine's clock: 1.5 s after the start the bar
    // stands at 0.5. The wait is the loop's step expression, so it follows each update. The loop
    // ends without reporting a full 1, which is why that is set afterwards.
    for (const double begin = engine::Clock::Time(); engine::Clock::Time() < begin + 3; co_await engine::NextFrame())
        bar.UpdateProgress(float(engine::Clock::Time() - begin) / 3);
    bar.UpdateProgress(1);
    bar.Exit();
}

Task<> WidgetShow::AskForTextAsync() {
    // What was typed may contain tags; they are to be shown as text, not obeyed.
    Tell(engine::WithoutTagMeaning(co_await AskForStringInputMenu::Instance->AskForStringAsync(Say("Name"), "Anwen")));
}

Task<> WidgetShow::ChooseDateAsync() {
    const auto menu = Object().Find<DateSelectionMenu>(Search::InactiveToo);
    const auto [isCancelled, date] = co_await menu->SelectAsync(engine::DateTime::Now(), Say("Date"), 0.3f);
    if (!isCancelled) Tell(fmt::format("{:04}/{:02}/{:02}", date.Year(), date.Month(), date.Day()));
}

Task<> WidgetShow::TalkAsync() {
    using Type = TerminalScrollDisplay::TerminalTextType;
    const auto terminal = Object().Find<TerminalScrollDisplay>(Search::InactiveToo);
    // Not read again, but it has to live until the task ends: without the variable, the hold would
    // end in this very line.
    const auto held = Object().FindByPath("Pages")->Get<engine::PanelGroup>()->Hold();
    co_await terminal->PlayOpenAnimationAsync(0.5f, true);
    co_await terminal->DisplayTextAsync(Say("Terminal_1"), Type::Normal, 0.6f, true, true, false);
    co_await terminal->DisplayTextAsync(Say("Terminal_2"), Type::Warning, 0.6f, true, true, false);
    co_await terminal->DisplayTextAsync(Say("Terminal_3"), Type::Error, 0.6f, true, true, false);
    terminal->AddSpace(true);
    co_await terminal->DisplayTextAsync(Say("Terminal_4"), Type::Normal, 0.4f, true, true, true);
    co_await terminal->PlayCloseAnimationAsync(0.5f, true);
}

Task<> WidgetShow::ChangeBackgroundAsync() {
    const auto background = engine::ObjectLoop::Find<ParallaxEffectBackground>();
    co_await background->PlayTransition(true, 0.15f, ParallaxEffectBackground::Transition::Overlay);
    // Done between the two halves of the transition, after the first has been awaited and before
    // the second begins.
    background->AdjustRatio();
    co_await background->PlayTransition(false, 0.15f, ParallaxEffectBackground::Transition::Overlay);
}

Task<> WidgetShow::LockAsync() {
    const auto held = Object().FindByPath("Pages")->Get<engine::PanelGroup>()->Hold();
    const auto menu = Object().Find<AGenericLockMenu>(Search::InactiveToo);
    // The click that closes the menu is waited for only after this call has finished, and the hold
    // lasts until the menu is hidden again.
    co_await menu->DisplayAsync(0.3f, LockedThing_, [] { Tell(Say("Unlocked")); });
    co_await MobileInputHelper::GetWaitUntilClickTask(); // beside it
    co_await menu->HideAsync(0.24f);
}

Task<> WidgetShow::CoverAsync(LoadingScreenMode mode) {
    // Leaves and enters in the same mode, with a pause between them and no change of scene, so
    // both halves can be looked at.
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Leave, LoadingScreen::LoadingAnimationDuration, mode);
    co_await engine::Delay(700);
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, LoadingScreen::LoadingAnimationDuration, mode);
}

} // namespace QuorBrindlex
