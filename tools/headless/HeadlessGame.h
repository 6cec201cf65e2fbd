#pragma once

#include "engine/base/DateTime.h"
#include "engine/graphics/Bitmap.h"
#include "engine/input/Key.h"
#include "engine/object/SceneObject.h"
#include "engine/task/Task.h"

#include <chrono>
#include <filesystem>
#include <functional>
#include <glm/vec2.hpp>
#include <map>
#include <string>

namespace engine {

/// The whole game without window, sound device and player: for tests and tools, which play it by these calls. Time only passes in its
/// frames, each begins when all workers are done, and the data folder is empty at first: so everything happens in the same way each time.
/// A process can have one.
class HeadlessGame {
public:
    struct Device {
        glm::ivec2 WindowSize{1920, 1080};
        std::string Language = "en"; // see DeviceFacts
    };
    explicit HeadlessGame(const Device& device);
    HeadlessGame() : HeadlessGame(Device()) {}
    ~HeadlessGame();
    HeadlessGame(const HeadlessGame&) = delete;

    /// Goes to a scene and returns when it has started. Raises what is wrong with it.
    void Load(const std::string& scene);

    // --- Time ---
    using Time = std::chrono::duration<double>;
    int FramesPerSecond = 60;
    /// The calendar at the start; it goes on with the frames.
    DateTime Begin{2024, 5, 17, 10, 30};
    void Frame();
    void Pass(Time time);
    /// Raises an Error that names the wait when it takes longer than a minute.
    void PassUntil(const std::string& what, const std::function<bool()>& condition);
    /// Until the task has ended. Raises its error.
    void PassUntil(const std::string& what, Task<> task);
    /// Until the music has come that far.
    void PlayUntil(Time music);

    // --- Fingers. Places are pixels of the window, from its lower left; the next frame sees what was done ---
    void Press(const glm::vec2& point, int finger = 0);
    void MoveTo(const glm::vec2& point, int finger = 0);
    void Release(int finger = 0);
    /// These take frames.
    void TapAt(const glm::vec2& point);
    /// Taps an element's middle as soon as a player could: "DoubleChoiceMenu/DenyButton". Raises what is in the way for a whole minute.
    void Tap(const std::string& path);
    void Swipe(const glm::vec2& from, const glm::vec2& to, Time time = std::chrono::milliseconds(100));

    /// The middle of an element of the interface, hidden or not.
    static glm::vec2 PlaceOf(const std::string& path);
    static glm::vec2 PlaceOf(const SceneObject& element);
    /// A finger would reach it now.
    static bool CanBeTapped(const Ref<SceneObject>& element);

    // --- Mouse and keys ---
    void MoveMouse(const glm::vec2& point);
    void Press(MouseButton button);
    void Release(MouseButton button);
    void TurnWheel(float notches);
    void Press(Key key);
    void Release(Key key);
    /// Down and up again; takes two frames.
    void Strike(Key key);
    /// Into the focused text field.
    void Write(const std::string& text);

    /// What a player would see now.
    Bitmap Look();
    const std::filesystem::path& Folder() const { return Folder_; }

private:
    std::filesystem::path Folder_;
    std::map<int, glm::vec2> Fingers_;
    glm::vec2 Mouse_{0};
};

} // namespace engine
