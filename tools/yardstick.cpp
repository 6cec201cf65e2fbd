// Prints how long the game takes for what other engines are measured by, in ms:
//     yardstick sprites COUNT [PICTURE.png]   a frame of many turning, tinted discs, each a scene object
//     yardstick text [PICTURE.png]            a frame of 200 labels of 20 letters, all new in each frame
// and says when something is seen, for who measures the time since it was called:
//     yardstick start                         after the game's first frame, which shows its first scene
//     yardstick title                         when the title can be entered, played without a window
//     yardstick window                        after an empty frame of a bare window, the least that can be
#include "engine/graphics/GraphicsDevice.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Label.h"
#include "headless/HeadlessGame.h"
#include "headless/TurningSprites.h"

#include <GLES3/gl3.h>
#include <SDL.h>
#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <random>

using namespace engine;

namespace {

/// The median of 60 frames, the first of which still warm up.
void TimeFrames(const char* picture) {
    std::vector<double> times;
    for (int frame = 0; frame < 60; ++frame) {
        const auto start = std::chrono::steady_clock::now();
        App::RunFrame(App::Drawing::Yes);
        glFinish();
        times.push_back(std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count());
    }
    std::ranges::sort(times);
    std::printf("%f\n", times[times.size() / 2]);
    if (picture) GraphicsDevice::ReadPixels().WritePng(picture);
}

/// Each label begins one letter further than the one before, so that no text comes twice.
class ChangingLabels : public Component {
    static constexpr int Count = 200, Letters = 20;

    void Created() override {
        std::minstd_rand0 random;
        for (int i = 0; i < 100'000; ++i) Text_ += char('a' + random() % 26);
        for (int i = 0; i < Count; ++i) {
            const auto object = SceneObject::Create("Label", &Object());
            object->MakeRect().SetSize({310, 14});
            object->SetPosition({float(i % 4 * 320) - 480, 353 - float(i / 4 * 14), 0});
            Labels_.push_back(object->Add<Label>());
            Labels_.back()->SetFontSize(14);
        }
    }
    void Update() override {
        for (const auto& label : Labels_) label->SetText(std::string_view(Text_).substr(Next_++, Letters));
    }

    std::string Text_;
    std::size_t Next_ = 0;
    std::vector<Ref<Label>> Labels_;
};

void TimeText(const char* picture) {
    Window::OpenOffscreen(TurningSprites::Screen);
    const auto root = SceneObject::Create("Root");
    root->Add<Camera>();
    const auto canvas = SceneObject::Create("Canvas", root.Get());
    FromJson(ParseJson(R"({ "ReferenceSize": [1280, 720] })", "the canvas"), *canvas->Add<Canvas>(), "the canvas");
    const auto labels = SceneObject::Create("Labels", canvas.Get());
    labels->MakeRect();
    labels->Add<ChangingLabels>();
    TimeFrames(picture);
}

[[noreturn]] void SayShown() {
    std::puts("shown");
    std::fflush(stdout);
    std::_Exit(0);
}

void ShowBareWindow() {
    SDL_Init(SDL_INIT_VIDEO);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_Window* window = SDL_CreateWindow("Start", 0, 0, TurningSprites::Screen.x, TurningSprites::Screen.y, SDL_WINDOW_OPENGL);
    SDL_GL_CreateContext(window);
    glClear(GL_COLOR_BUFFER_BIT);
    SDL_GL_SwapWindow(window);
    glFinish();
    SayShown();
}

/// Everything until the player can enter, but for the drawing: for who counts what the start costs.
void OpenTitle() {
    HeadlessGame game;
    game.Load("PreloadScene");
    game.PassUntil("the title", [] { return HeadlessGame::CanBeTapped(ObjectLoop::FindByPath("Title/EnterButton")); });
    SayShown();
}

/// As the game itself does it.
void ShowFirstFrame() {
    App::Open("Start", "PreloadScene");
    App::RunFrame(App::Drawing::Yes);
    Window::Present();
    glFinish();
    SayShown();
}

} // namespace

int main(int argc, char** argv) {
    const std::string_view what = argc > 1 ? argv[1] : "";
    if (what == "sprites" && argc > 2) {
        const TurningSprites sprites(std::atoi(argv[2]));
        TimeFrames(argc > 3 ? argv[3] : nullptr);
    } else if (what == "text") {
        TimeText(argc > 2 ? argv[2] : nullptr);
    } else if (what == "start") {
        ShowFirstFrame();
    } else if (what == "title") {
        OpenTitle();
    } else if (what == "window") {
        ShowBareWindow();
    } else {
        return std::fprintf(stderr, "usage: %s sprites COUNT | text | start | title | window\n", argv[0]), 2;
    }
}
