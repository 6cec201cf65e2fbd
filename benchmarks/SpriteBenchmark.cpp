// Sprites that are scene objects, beside the floor: the same quads through bare OpenGL ES in one draw call. GALLIUM_NOOP=1 leaves out the
// drawing itself; the objects then take at most three times as long as the floor, and with drawing a tenth more.
#include "engine/graphics/GraphicsDevice.h"
#include "engine/platform/App.h"
#include "headless/TurningSprites.h"

#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

using namespace engine;

namespace {

class BareQuads {
public:
    explicit BareQuads(int count) : Count_(count) {
        Window::OpenOffscreen(TurningSprites::Screen);
        Window::NeedContext();
        const GLuint program = glCreateProgram();
        // Places come in pixels of a 1280 by 720 screen. Dividing by half of that and taking off 1
        // maps x 0 to -1 and x 1280 to 1.
        Attach(program, GL_VERTEX_SHADER, R"(#version 300 es
            layout(location = 0) in vec2 position;
            layout(location = 1) in vec2 place;
            layout(location = 2) in vec4 colour;
            out vec2 texel;
            out vec4 tint;
            void main() { texel = place; tint = colour; gl_Position = vec4(position / vec2(640.0, 360.0) - 1.0, 0.0, 1.0); })");
        Attach(program, GL_FRAGMENT_SHADER, R"(#version 300 es
            precision mediump float;
            uniform sampler2D picture;
            in vec2 texel;
            in vec4 tint;
            out vec4 pixel;
            void main() { pixel = texture(picture, texel) * tint; })");
        glLinkProgram(program);
        glUseProgram(program);
        glBindTexture(GL_TEXTURE_2D, Disc_->GetTexture()->Name());
        glEnable(GL_BLEND);
        glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);

        std::vector<GLuint> indices;
        // Four corners serve both triangles, which share corners 1 and 2. Quad 1 has the indices
        // 4, 5, 6, 6, 5, 7.
        for (GLuint quad = 0; quad < GLuint(count); ++quad)
            for (const GLuint corner : {0u, 1u, 2u, 2u, 1u, 3u}) indices.push_back(quad * 4 + corner);
        GLuint buffers[2];
        // Lets go of any vertex array still bound, since binding the index buffer and setting the
        // attributes would otherwise change that one. All stays bound afterwards, so ShowFrame
        // needn't bind anything.
        glBindVertexArray(0);
        glGenBuffers(2, buffers);
        glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffers[0]);
        glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(indices.size() * sizeof(GLuint)), indices.data(), GL_STATIC_DRAW);
        glBindBuffer(GL_ARRAY_BUFFER, buffers[1]);
        // Only reserves the memory; ShowFrame fills it in each frame.
        glBufferData(GL_ARRAY_BUFFER, Bytes(), nullptr, GL_STREAM_DRAW);
        for (const GLuint attribute : {0u, 1u, 2u}) glEnableVertexAttribArray(attribute);
        // The three attributes follow the layout of Place: position at byte 0, texture place at 8,
        // tint at 16, with 20 bytes to a corner. GL_TRUE turns the tint's bytes from 0 to 255 into
        // 0 to 1.
        glVertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, sizeof(Place), nullptr);
        glVertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, sizeof(Place), reinterpret_cast<void*>(8));
        glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Place), reinterpret_cast<void*>(16));
    }

    void ShowFrame(int frame) {
        // Throwing away the old content spares waiting for a draw that may still read it. In
        // return, every corner has to be written anew.
        auto* place = static_cast<Place*>(glMapBufferRange(GL_ARRAY_BUFFER, 0, Bytes(), GL_MAP_WRITE_BIT | GL_MAP_INVALIDATE_BUFFER_BIT));
        for (int i = 0; i < Count_; ++i) {
            const float x = float((i * 97 + frame) % 1280), y = float(i * 61 % 720), angle = float(i + frame) * 0.1f;
            // Half the side, turned: at angle 0, c is 12 and s is 0, so the corners lie 12 to each
            // side of x and y.
            const float c = std::cos(angle) * 12, s = std::sin(angle) * 12;
            // Red is in the lowest byte, which is first in memory on a little-endian machine, as
            // the attribute expects. The casts keep the low 8 bits: for i = 40, red is 280 - 256 =
            // 24.
            const std::uint32_t tint =
                std::uint8_t(i * 7) | std::uint32_t(std::uint8_t(i * 5)) << 8 | std::uint32_t(std::uint8_t(i * 3)) << 16 | 200u << 24;
            *place++ = {x - c + s, y - s - c, 0, 0, tint};
            *place++ = {x + c + s, y + s - c, 1, 0, tint};
            *place++ = {x - c - s, y - s + c, 0, 1, tint};
            *place++ = {x + c - s, y + s + c, 1, 1, tint};
        }
        glUnmapBuffer(GL_ARRAY_BUFFER);
        glClear(GL_COLOR_BUFFER_BIT);
        glDrawElements(GL_TRIANGLES, Count_ * 6, GL_UNSIGNED_INT, nullptr);
        // Waits until the drawing is done, so that its time falls into this frame.
        glFinish();
    }

private:
    struct Place {
        float X, Y, U, V;
        std::uint32_t Tint;
    };
    // Used for both reserving and mapping, which must agree: 10,000 quads take 800,000 bytes.
    GLsizeiptr Bytes() const { return GLsizeiptr(Count_) * 4 * GLsizeiptr(sizeof(Place)); }
    static void Attach(GLuint program, GLenum type, const char* text) {
        const GLuint shader = glCreateShader(type);
        glShaderSource(shader, 1, &text, nullptr);
        glCompileShader(shader);
        glAttachShader(program, shader);
    }

    int Count_;
    // Held here so that the picture lasts as long as its texture is drawn with.
    std::shared_ptr<Picture> Disc_ = TurningSprites::Disc();
};

} // namespace

static void SpritesWithBareOpenGl(benchmark::State& state) {
    BareQuads quads(int(state.range(0)));
    int frame = 0;
    for (auto _ : state) quads.ShowFrame(++frame);
}

static void SpritesAsSceneObjects(benchmark::State& state) {
    const TurningSprites sprites(int(state.range(0)));
    for (auto _ : state) {
        App::RunFrame(App::Drawing::Yes);
        // The floor ends its frame in the same way, so both results include the finished drawing.
        glFinish();
    }
}

// Real time also counts drawing done outside the calling thread.
BENCHMARK(SpritesWithBareOpenGl)->Arg(2'000)->Arg(10'000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(SpritesAsSceneObjects)->Arg(2'000)->Arg(10'000)->Unit(benchmark::kMillisecond)->UseRealTime();
