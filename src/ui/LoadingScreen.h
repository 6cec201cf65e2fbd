#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "ui/GenericMenu.h"

#include <memory>
#include <string>

namespace engine {
class SceneAhead;
}

namespace QuorBrindlex {

/// How the screen is covered while scenes change.
NAMED_ENUM(LoadingScreenMode, BlackFade, Center, CenterToSide, Welcome, WelcomeBack, ErrorBlackFade, PureBlackTBC)

/// One of the covers. It is hidden until it covers, and hides again when it has uncovered.
class ILoadingScreenAnimation : public Component {
public:
    virtual Task<> PlayAnimationAsync(bool play, float duration);

protected:
    void Started() override { Object().SetActive(false); }
    /// When covering begins.
    virtual void SetText() {}
    /// The look between uncovered (0) and covered (1): `shown` comes back the same way, and `eased` with it. `play` says which way it goes,
    /// for what differs.
    virtual void Step(float eased, float shown, bool play);
    /// Turns from the side to the front during the first half of a cover, and away during the second half of an uncover.
    static void TurnIcon(SceneObject& icon, float eased, bool play);

    Ref<engine::PanelGroup> CanvasGroup_;
};

/// The only one that is there from the start: it hides the game's first frames.
class LoadingScreenFadeAnimation : public ILoadingScreenAnimation {
    void Started() override {}
    DATA(LoadingScreenFadeAnimation, CanvasGroup_)
};
class LoadingScreenCenterFadeAnimation : public ILoadingScreenAnimation {
protected:
    void SetText() override;
    void Step(float eased, float shown, bool play) override;
    Ref<engine::Image> Overlay_;
    Ref<SceneObject> Loadingicon_;
    Ref<engine::Label> Text_;
    DATA(LoadingScreenCenterFadeAnimation, CanvasGroup_, Overlay_, Loadingicon_, Text_)
};
class LoadingScreenCenterToSideAnimation : public LoadingScreenCenterFadeAnimation {
    void Step(float eased, float shown, bool play) override;
    DATA(LoadingScreenCenterToSideAnimation)
};
class LoadingScreenWelcomeUserAnimation : public ILoadingScreenAnimation {
protected:
    virtual const char* TextKey() const { return "LoadingScreen_WelcomeUserAnimation_Text"; }

private:
    void SetText() override;
    void Step(float eased, float shown, bool play) override;
    Ref<SceneObject> OverlayRectTransform_;
    Ref<engine::Label> Text_;
    DATA(LoadingScreenWelcomeUserAnimation, CanvasGroup_, OverlayRectTransform_, Text_)
};
class LoadingScreenWelcomeBackUserAnimation : public LoadingScreenWelcomeUserAnimation {
    const char* TextKey() const override { return "LoadingScreen_WelcomeBackUserAnimation_Text"; }
    DATA(LoadingScreenWelcomeBackUserAnimation)
};
class LoadingScreenErrorBlackFadeAnimation : public ILoadingScreenAnimation {
    void Step(float eased, float shown, bool play) override;
    Ref<SceneObject> LoadingiconRectTransform_;
    Ref<engine::Image> Overlay_;
    DATA(LoadingScreenErrorBlackFadeAnimation, CanvasGroup_, LoadingiconRectTransform_, Overlay_)
};
class LoadingScreenPureBlackTBCAnimation : public ILoadingScreenAnimation {
public:
    Task<> PlayAnimationAsync(bool play, float duration) override;

private:
    void SetText() override;
    Task<> PlayTextAsync(float duration);
    Ref<engine::Label> TBCText_;
    DATA(LoadingScreenPureBlackTBCAnimation, CanvasGroup_, TBCText_)
};

/// Changes scenes behind a cover: the old scene covers the screen, the new one uncovers it the same way.
class LoadingScreen : public CommonMenu {
public:
    using Mode = LoadingScreenMode;
    enum class Entry { Enter, Leave };
    static constexpr float LoadingAnimationDuration = 0.75f;
    static inline Ref<LoadingScreen> Instance;

    /// `Enter` opens whatever covers the screen, whichever mode it is given. It does nothing once the next change has begun: that cover is
    /// the next scene's to open.
    static Task<> PlayLoadingAnimationAsync(Entry entry, float duration, Mode mode);
    /// Also writes the save.
    static Task<> LoadSceneWithTransitionAsync(std::string sceneName, bool playAnimation, float duration, Mode mode);
    /// Started and not waited for. Nothing is saved.
    static void LoadSceneWtihTransition(const std::string& sceneName, bool playAnimation, float duration, Mode mode);
    /// A scene of the downloadable content.
    static Task<> LoadSceneFromAddressableAsync(std::string key, bool playAnimation, float durationInSecond, Mode mode);
    /// The way that a player chooses out of a screen; the music fades with it. False if the new scene can't be loaded: then the player was
    /// told, and is still here.
    static Task<bool> LeaveAsync(std::string sceneName, float duration, Mode mode);
    /// For a screen that is covered already, or needs no cover.
    static Task<> LoadSceneAsync(std::string sceneName);
    /// For who knows where the way leads before it asks for the change: while the result is held, the scene is fetched, and what its menu
    /// shows.
    [[nodiscard]] static std::shared_ptr<engine::SceneAhead> LoadAhead(const std::string& sceneName);
    /// Begins the game anew, as if it had just been opened.
    static void RestartGame();

    /// A hint to read while loading; the longer somebody has played, the stranger.
    static std::string GetTipString();

private:
    void Created() override;
    /// The one change that runs; further ones wait for it and are left out.
    static Task<> ChangeSceneAsync(std::string sceneName, bool playAnimation, float duration, Mode mode, bool writesSave);
    static Task<> RunChangeAsync(std::string sceneName, bool playAnimation, float duration, Mode mode, bool writesSave);
    Ref<ILoadingScreenAnimation> FadeAnimation_, CenterFadeAnimation_, CenterToSideAnimation_, WelcomeAnimation_, WelcomeBackAnimation_,
        ErrorBlackFadeAnimation_, PureBlackTBCAnimation_;
    Mode LastMode_ = Mode::BlackFade;
    engine::SharedTask<> Change_;
    bool IsCovered_ = true;   // as the game begins
    bool IsChanging_ = false; // until the new scene stands
    bool RestartsNext_ = false;
    DATA(LoadingScreen, FadeAnimation_, CenterFadeAnimation_, CenterToSideAnimation_, WelcomeAnimation_, WelcomeBackAnimation_,
         ErrorBlackFadeAnimation_, PureBlackTBCAnimation_)
};

} // namespace QuorBrindlex
