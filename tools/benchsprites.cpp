// Prints the frame time in ms of many turning, tinted discs, each a scene object: `benchsprites COUNT [PICTURE.png]`.
#include "../benchmarks/Sprites.h"
#include "engine/graphics/GraphicsDevice.h"
#include "engine/platform/App.h"

#include <GLES3/gl3.h>
#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstdlib>

int main(int argc, char** argv) {
    if (argc < 2) return std::fprintf(stderr, "usage: %s COUNT [PICTURE.png]\n", argv[0]), 2;
    const TurningSprites sprites(std::atoi(argv[1]));
    std::vector<double> times;
    for (int frame = 0; frame < 60; ++frame) {
        const auto start = std::chrono::steady_clock::now();
        engine::App::RunFrame(engine::App::Drawing::Yes);
        glFinish();
        times.push_back(std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count());
    }
    std::ranges::sort(times);
    std::printf("%f\n", times[times.size() / 2]);
    if (argc > 2) engine::GraphicsDevice::ReadPixels().WritePng(argv[2]);
}
