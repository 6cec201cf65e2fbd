#pragma once

#include <glm/vec2.hpp>
#include <string>

namespace engine {

/// What a phone or a desktop tells the program through its window.
enum class WindowSignal { FocusLost, FocusGained, Paused, Resumed, Closed };

/// The one window of the program, or a picture in memory where there is no display. All sizes are in pixels, places from the lower left.
class Window {
public:
    /// Raises an Error that says what is missing.
    static void Open(const std::string& title);
    /// Needs no display. Nothing of OpenGL is touched before somebody draws.
    static void OpenOffscreen(glm::ivec2 size);
    static void Close();
    static bool IsOffscreen();

    /// What is drawn into; it changes when the player turns the phone or drags the window's edge.
    static glm::ivec2 Size();
    static void SetSize(glm::ivec2 size);
    static bool IsFullScreen();
    static void SetFullScreen(bool fullScreen);

    /// The part that no notch, camera or round corner covers.
    struct Area {
        glm::ivec2 LowerLeft, UpperRight;
    };
    static Area SafeArea();

    /// The screen itself, whatever size the window has.
    struct Screen {
        glm::ivec2 Size{1920, 1080};
        int RefreshRate = 60;
        float DotsPerInch = 160; // also where the screen reports none
    };
    static Screen ScreenFacts();

    /// While one of these lives, the screen doesn't go dark because nobody touches it.
    class [[nodiscard]] Awake {
    public:
        Awake();
        ~Awake();
        Awake(const Awake&) = delete;
        Awake& operator=(const Awake&) = delete;
    };
    static bool IsKeptAwake();

    // --- For drawing ---
    /// After it, OpenGL ES 3.0 can be called. Cheap when it is ready already.
    static void NeedContext();
    /// Shows what was drawn, at the display's signal: at the first one after the last frame's, the second one and so on; 0: at once.
    static void Present(int displaySignal = 0);

    // --- The frame loop's part ---
    /// Waits that long and hands over what happens meanwhile, each at its own time: touches and keys to Input, the rest to `listener`.
    static void TakeEvents(double seconds, void (*listener)(WindowSignal));
};

} // namespace engine
