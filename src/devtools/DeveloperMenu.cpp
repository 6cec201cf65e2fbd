/*
 * Opens and closes the developers' menu, switches between its pages and answers single keys.
 * DeveloperTools creates the key handler and, in builds with DEVELOPER_TOOLS, loads the menu and
 * the overlay, each only if there is none yet. The menu's button and the D key both lead to Show,
 * which fades the menu and keeps its tag registered with CommonMenu until it is hidden or
 * destroyed.
 */
#include "devtools/DeveloperMenu.h"

#include "core/services/PlatformServices.h"
#include "devtools/DeveloperOverlay.h"
#include "editor/core/CharterHelper.h"
#include "engine/content/LoadAsync.h"
#include "engine/input/Input.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/platform/Folders.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "foundation/QuorEasing.h"
#include "stage/StagePlayer.h"
#include "ui/GenericMenu.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(DeveloperMenu)

static constexpr const char* MenuTag = "DeveloperMenu";

void DeveloperMenu::Awake() {
    Menu_->SetActive(false);
    DisplayButton_->OnClick(this, [this] { Clicked(); });
    // A menu that is open when a scene has loaded is closed, so it doesn't cover the new scene.
    engine::Scenes::Loaded().Add(this, [this](const std::string&) {
        if (MenuIsShowing_) Show(false);
    });
}

// On a phone, where the button is easily touched by chance, it takes two clicks, the next within a quarter of a second after the last.
void DeveloperMenu::Clicked() {
    if (MenuIsShowing_ || !engine::Device::Facts().IsPhone) return Show(!MenuIsShowing_);
    // Clicks at 0 and 0.2 seconds: the second stops the first pause, and at 0.45 the callback
    // finds 2 and opens the menu. A lone click finds 1. The exchange sets the count back to 0
    // either way.
    ++ClickCount_;
    ClickPause_.Stop();
    ClickPause_ = engine::CallAfter(
        this, 0.25f,
        [this] {
            if (std::exchange(ClickCount_, 0) > 1) Show(true);
        },
        engine::StepClock::Unscaled);
}

// Only the last request decides: a fade that a newer one stops never completes.
void DeveloperMenu::Show(bool display) {
    CommonMenu::AddToDisplayingCommonMenu(MenuTag);
    Menu_->SetActive(true);
    // No click on the menu's content counts during a fade; only a completed fade-in allows them
    // again.
    CanvasGroup_->Interactable = false;
    Animation_.Stop();
    Animation_ = engine::StartAnimation(
        this, 0.1f,
        [=, this](float progress) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(display ? 0 : 1, display ? 1 : 0, progress); },
        [=, this] {
            // The state changes at the end of the fade and not at the request. A D pressed during
            // a fade-in still finds false and asks for showing again.
            MenuIsShowing_ = CanvasGroup_->Interactable = display;
            if (!display) CommonMenu::RemoveFromDisplayingCommonMenu(MenuTag);
            Menu_->SetActive(display);
        },
        engine::StepClock::Unscaled);
}

void DeveloperMenu::DestroyDeveloperMenu() { engine::Destroy(&Object()); }

// Needed when the menu is destroyed while open or fading: the callback that takes the tag away
// after a fade-out doesn't run then.
void DeveloperMenu::Destroyed() { CommonMenu::RemoveFromDisplayingCommonMenu(MenuTag); }

/// A button for each page.
class DeveloperMenuSelection : public Component {
    void Started() override {
        for (std::size_t i = 0; i < MenuButtons_.size(); ++i) MenuButtons_[i]->OnClick(this, [this, i] { ShowCanvas(i); });
        ShowCanvas(0);
    }
    // Buttons and canvases belong together by index, so both lists need the same order and a
    // button for each canvas. The chosen page's button is disabled, which also marks where one is.
    void ShowCanvas(std::size_t chosen) {
        for (std::size_t i = 0; i < MenuCanvases_.size(); ++i) {
            MenuCanvases_[i]->SetActive(i == chosen);
            MenuButtons_[i]->SetInteractable(i != chosen);
        }
    }
    std::vector<Ref<engine::Button>> MenuButtons_;
    std::vector<Ref<SceneObject>> MenuCanvases_;
    DATA(DeveloperMenuSelection, MenuButtons_, MenuCanvases_)
};
COMPONENT(DeveloperMenuSelection)

/// Single keys for who has a keyboard. Players have one of them: F, for the full screen.
class DeveloperShortCut : public DontDestroySingloten<DeveloperShortCut> {
    void Update() override {
        using engine::Input, engine::Key;
        if (engine::Device::Facts().IsPhone) return;
        // Leaves before any key is looked at, so F and Q are silent as well while the keyboard
        // plays.
        if (engine::Scenes::CurrentName() == SceneNames::Stage && StagePlayer::KeysPlay()) return; // there these letters are trails
        if (Input::WentDown(Key::F)) engine::Window::SetFullScreen(!engine::Window::IsFullScreen());
#ifdef DEVELOPER_TOOLS
        if (Input::WentDown(Key::P)) OpenDirectoryHelper::OpenFolder(engine::Folders::Data().string());
        if (Input::WentDown(Key::D) &&
            !(CharterHelper::UseTestMode && engine::Scenes::CurrentName() == SceneNames::Stage)) { // the chart editor's key
            if (DeveloperMenu::Instance) DeveloperMenu::Instance->Show(!DeveloperMenu::Instance->MenuIsShowing());
            else engine::Log::Info("Developer Menu isn't ready yet");
        }
        if (Input::WentDown(Key::Q)) {
            // Update can't wait for an answer, so the question runs as a task of its own.
            if (DoubleChoiceMenu::Instance) engine::Start(QuitIfSureAsync());
            else engine::Log::Info("NotifyMenu Menu isn't ready yet");
        }
#endif
    }
    static Task<> QuitIfSureAsync() {
        if (co_await DoubleChoiceMenu::GetDecisionAsync("確定要退出嗎？") == DoubleChoiceMenu::Decision::Yes) co_await engine::App::Quit();
    }
    DATA(DeveloperShortCut)
};
COMPONENT(DeveloperShortCut)

/// Makes the keys and, in builds that have it, the menu.
class DeveloperTools : public Component {
    void Started() override {
        if (!DeveloperShortCut::Instance) SceneObject::Create("DeveloperShortCut")->Add<DeveloperShortCut>();
    }
#ifdef DEVELOPER_TOOLS
    Task<> Run() override {
        // The overlay's turn comes only after the menu has been loaded and instantiated.
        if (!DeveloperMenu::Instance) (co_await engine::LoadAsync<engine::Template>("devtools/DeveloperMenu"))->Instantiate();
        if (!DeveloperOverlay::Instance) (co_await engine::LoadAsync<engine::Template>("devtools/DeveloperOverlay"))->Instantiate();
    }
#endif
    DATA(DeveloperTools)
};
COMPONENT(DeveloperTools)

} // namespace QuorBrindlex
