/*
 * Builds the programs that paint a batch's quads and feeds their uniforms. The fragment text is
 * fixed, put together for a number of pictures, or wrapped around a shader asset's `Paint`; `Link`
 * adds the matching vertex shader and looks up the uniforms. To draw, `Use` must come first, since
 * `SetValues`, `SetPicture` and `SetGlyphs` write into whichever program OpenGL has in use, which
 * `Current` remembers.
 */
#include "engine/graphics/ShaderProgram.h"

#include "engine/base/Error.h"
#include "engine/graphics/Batch.h"
#include "engine/graphics/Material.h"
#include "engine/graphics/Picture.h"
#include "engine/platform/Clock.h"

#include <GLES3/gl3.h>
#include <algorithm>
#include <array>
#include <cmath>
#include <memory>

namespace engine {

namespace {

// Serves all programs; `Link` defines MIXED or PLAIN in it. An asset's program gets its places
// unchanged, since its `Sample` applies Held itself. The second ink number is a shift of the
// glyph's edge with 128 as zero: 136 means 0.5, 120 means -0.5.
constexpr std::string_view VertexText = R"(#version 300 es
uniform highp mat4 ToClip;
layout(location = 0) in highp vec3 position;
layout(location = 1) in highp vec2 cornerPlace;
layout(location = 2) in vec4 cornerColour;
layout(location = 3) in uvec4 cornerInk;
out highp vec2 placeHere;
out vec4 colourHere;
#ifdef MIXED
flat out highp vec2 ink;
#endif
#ifdef PLAIN
uniform highp vec4 Held; // turns places in the picture into places in the part of it that its texture holds
#else
const vec4 Held = vec4(1.0, 1.0, 0.0, 0.0);
#endif
void main() {
    placeHere = cornerPlace * Held.xy + Held.zw;
    colourHere = cornerColour;
    gl_Position = ToClip * vec4(position, 1.0);
#ifdef MIXED
    ink = vec2(cornerInk.x, (float(cornerInk.y) - 128.0) / 16.0);
#endif
}
)";

constexpr std::string_view PlainText = R"(#version 300 es
precision mediump float;
uniform sampler2D Picture;
in highp vec2 placeHere;
in vec4 colourHere;
out vec4 pixel;
void main() { pixel = texture(Picture, placeHere) * colourHere; }
)";

// What a shader asset finds around its own text. The line number makes the compiler's messages fit the file.
constexpr std::string_view PaintHead = R"(#version 300 es
precision highp float;
uniform sampler2D Picture;
uniform vec2 PictureSize;
uniform vec4 Held;
uniform vec4 Area;
uniform float Time;
in vec2 placeHere;
in vec4 colourHere;
out vec4 pixel;
#define ScreenPlace ((gl_FragCoord.xy - Area.xy) / Area.zw)
vec4 Sample(vec2 place) { return texture(Picture, place * Held.xy + Held.zw); }
#line 1
)";
// Begins with a new line, so that a text whose last line is a comment doesn't swallow `main`.
constexpr std::string_view PaintTail = "\nvoid main() { pixel = Paint(placeHere, colourHere); }\n";

// The lowest three bits of `kind` choose the picture, 8 marks a glyph and 16 a bare colour: 11 is
// a glyph from Picture3.
constexpr std::string_view MixedHead = R"(#version 300 es
precision mediump float;
uniform highp vec2 Glyphs;
in highp vec2 placeHere;
in vec4 colourHere;
flat in highp vec2 ink;
out vec4 pixel;
void main() {
    int kind = int(ink.x), unit = kind & 7;
    vec4 texel;
)";
// `pixelSize` is how many of the texture's pixels one drawn pixel spans. Dividing the distance
// from the edge by it keeps the edge about one drawn pixel soft at any scale. With a range of 12,
// a span of 1 and no shift, byte 128 gives 0.5 and byte 138 gives 10 / 255 * 12 + 0.5 = 0.97. The
// lower limit prevents a division by zero where the place doesn't change.
constexpr std::string_view GlyphText = R"(
    highp float pixelSize = 0.5 * Glyphs.x * (length(dFdx(placeHere)) + length(dFdy(placeHere)));
    highp float inside = clamp(((texel.r - 0.50196) * Glyphs.y + ink.y) / max(pixelSize, 0.0001) + 0.5, 0.0, 1.0);
)";
// Only the choice is conditional: `dFdx` and `dFdy` are undefined in a branch that neighbouring
// pixels take differently, so `inside` is worked out for all.
constexpr std::string_view GlyphChoice = "    if ((kind & 8) != 0) texel = vec4(inside);\n";
constexpr std::string_view MixedTail = R"(
    if ((kind & 16) != 0) texel = vec4(1.0);
    pixel = texel * colourHere;
}
)";

// GLSL ES 3.00 allows only constant indices for samplers, hence a chain of conditions. For two
// pictures it reads: if the unit is 0, Picture0, else Picture1. The last has no condition, so
// `texel` always gets a value. Eight is the most that the three bits can name.
std::string MixedText(int pictures, bool withGlyphs) {
    std::string text(MixedHead), samplers;
    for (int i = 0; i < pictures; ++i) {
        samplers += fmt::format("uniform sampler2D Picture{};\n", i);
        const std::string condition = i + 1 < pictures ? fmt::format("if (unit == {}) ", i) : "";
        text += fmt::format("    {}{}texel = texture(Picture{}, placeHere);\n", i ? "else " : "", condition, i);
    }
    text.insert(text.find("void main"), samplers);
    if (withGlyphs) text.append(GlyphText).append(GlyphChoice);
    return text + std::string(MixedTail);
}

/// For one page of glyphs and nothing else, as most texts are.
std::string LettersText() {
    // Spares the choices of the mixed text. Its `ink` input makes `Link` define MIXED.
    return R"(#version 300 es
precision mediump float;
uniform highp vec2 Glyphs;
uniform sampler2D Picture0;
in highp vec2 placeHere;
in vec4 colourHere;
flat in highp vec2 ink;
out vec4 pixel;
void main() {
    vec4 texel = texture(Picture0, placeHere);
)" + std::string(GlyphText) +
           "    pixel = colourHere * inside;\n}\n";
}

GLuint Current = 0; // the program that draws

GLuint Compile(GLenum type, std::string_view text) {
    const GLuint shader = glCreateShader(type);
    const char* data = text.data();
    const auto length = GLint(text.size());
    glShaderSource(shader, 1, &data, &length);
    glCompileShader(shader);
    GLint succeeded = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &succeeded);
    if (succeeded) return shader;
    std::array<char, 2000> message{};
    glGetShaderInfoLog(shader, GLsizei(message.size()), nullptr, message.data());
    glDeleteShader(shader);
    throw ContentError("doesn't compile: {}", message.data());
}

} // namespace

/// The batch's own programs, the most needed first.
struct ShaderProgram::Kind {
    int Pictures; // 0: `Plain` or, with glyphs, `Letters`
    bool HasGlyphs;
    std::unique_ptr<ShaderProgram> Program;
};
// The order matters: `Plain` and `Letters` take the first two by index, `Mixed` the first later
// one with room enough. Three pictures with glyphs pass over the one for 1 and get the one for 4.
// None has room for more than eight, so callers must stay within that.
std::span<ShaderProgram::Kind> ShaderProgram::Kinds() {
    static auto& kinds = *new std::array<Kind, 8>{
        {{0, false, {}}, {0, true, {}}, {1, true, {}}, {1, false, {}}, {4, true, {}}, {4, false, {}}, {8, true, {}}, {8, false, {}}}};
    return kinds;
}

ShaderProgram& ShaderProgram::Make(Kind& kind) {
    if (!kind.Program) {
        kind.Program.reset(new ShaderProgram);
        kind.Program->Link(kind.Pictures    ? MixedText(kind.Pictures, kind.HasGlyphs)
                           : kind.HasGlyphs ? LettersText()
                                            : std::string(PlainText));
    }
    return *kind.Program;
}

ShaderProgram& ShaderProgram::Plain() { return Make(Kinds()[0]); }

ShaderProgram& ShaderProgram::Letters() { return Make(Kinds()[1]); }

ShaderProgram& ShaderProgram::Mixed(int pictures, bool hasGlyphs) {
    return Make(*std::ranges::find_if(Kinds().subspan(2),
                                      [&](const Kind& kind) { return kind.Pictures >= pictures && kind.HasGlyphs == hasGlyphs; }));
}

void ShaderProgram::PrepareNext() {
    const auto missing = std::ranges::find_if(Kinds(), [](const Kind& kind) { return !kind.Program; });
    if (missing != Kinds().end()) Make(*missing);
}

ShaderProgram::ShaderProgram(std::string_view text) { Link(std::string(PaintHead) + std::string(text) + std::string(PaintTail)); }

ShaderProgram::~ShaderProgram() {
    // OpenGL may give the number to a later program, which `Use` would then take for the one in
    // use.
    if (Current == Name_) Current = 0;
    glDeleteProgram(Name_);
}

void ShaderProgram::Link(std::string_view fragment) {
    std::string vertex(VertexText);
    // The version line must stay the first, so defines go below it.
    if (fragment.find("in highp vec2 ink") != std::string_view::npos) vertex.insert(vertex.find('\n') + 1, "#define MIXED\n");
    if (fragment == PlainText) vertex.insert(vertex.find('\n') + 1, "#define PLAIN\n");
    const GLuint corners = Compile(GL_VERTEX_SHADER, vertex), pixels = Compile(GL_FRAGMENT_SHADER, fragment);
    Name_ = glCreateProgram();
    glAttachShader(Name_, corners);
    glAttachShader(Name_, pixels);
    glLinkProgram(Name_);
    glDeleteShader(corners);
    glDeleteShader(pixels);
    GLint succeeded = 0;
    glGetProgramiv(Name_, GL_LINK_STATUS, &succeeded);
    if (!succeeded) {
        std::array<char, 2000> message{};
        glGetProgramInfoLog(Name_, GLsizei(message.size()), nullptr, message.data());
        glDeleteProgram(Name_);
        throw ContentError("doesn't link: {}", message.data());
    }

    glUseProgram(Current = Name_);
    GLint count = 0;
    glGetProgramiv(Name_, GL_ACTIVE_UNIFORMS, &count);
    int unit = 0;
    for (GLint i = 0; i < count; ++i) {
        std::array<char, 100> name{};
        GLint size = 0;
        GLenum type = 0;
        glGetActiveUniform(Name_, GLuint(i), GLsizei(name.size()), nullptr, &size, &type, name.data());
        const GLint location = glGetUniformLocation(Name_, name.data());
        const std::string_view known = name.data();
        // Picture reads unit 0 and Picture3 unit 3. The type keeps PictureSize out, which begins
        // with the same word.
        if (known.starts_with("Picture") && type == GL_SAMPLER_2D) glUniform1i(location, known.size() > 7 ? known.back() - '0' : 0);
        else if (known.starts_with('_')) Uniforms_.push_back({std::string(known), location, type});
        // Unit 0 is the painted picture's. The count follows the order of Uniforms_, as it does in
        // `SetValues`, so both agree on the units.
        if (known.starts_with('_') && type == GL_SAMPLER_2D) glUniform1i(location, ++unit);
    }
    // What the text lacks, or the compiler dropped as unused, gets -1.
    ToClip_ = Find("ToClip");
    Area_ = Find("Area");
    Time_ = Find("Time");
    PictureSize_ = Find("PictureSize");
    Held_ = Find("Held");
    Glyphs_ = Find("Glyphs");
}

int ShaderProgram::Find(const char* name) const { return glGetUniformLocation(Name_, name); }

void ShaderProgram::Use(const glm::mat4& toClip, const PixelArea& area, unsigned view) {
    if (Current != Name_) glUseProgram(Current = Name_);
    // The uniforms below are sent once for a view, the time among them. View_ begins at 0, so a
    // new program takes view 0 for already sent.
    if (View_ == view) return;
    View_ = view;
    glUniformMatrix4fv(ToClip_, 1, GL_FALSE, &toClip[0][0]);
    if (Area_ >= 0) glUniform4f(Area_, float(area.LowerLeft.x), float(area.LowerLeft.y), float(area.Size.x), float(area.Size.y));
    // Wraps after ten minutes, so that fractions stay exact enough for sines.
    if (Time_ >= 0) glUniform1f(Time_, float(std::fmod(Clock::Time(), 600)));
}

void ShaderProgram::SetValues(const NamedValues* first, const NamedValues* second) {
    int unit = 0;
    for (const Uniform& uniform : Uniforms_) {
        const NamedValues::Item* item = first ? first->Find(uniform.Name) : nullptr;
        if (!item && second) item = second->Find(uniform.Name);
        // Zero stands in for a missing value, so that nothing stays from the material that used
        // the program before.
        const glm::vec4 value = item ? item->Value : glm::vec4(0);
        switch (uniform.Type) {
        case GL_FLOAT:
            glUniform1f(uniform.Location, value.x);
            break;
        case GL_FLOAT_VEC2:
            glUniform2f(uniform.Location, value.x, value.y);
            break;
        case GL_FLOAT_VEC3:
            glUniform3f(uniform.Location, value.x, value.y, value.z);
            break;
        case GL_FLOAT_VEC4:
            glUniform4f(uniform.Location, value.x, value.y, value.z, value.w);
            break;
        case GL_SAMPLER_2D: {
            const Texture* texture = item && item->Picture ? item->Picture->GetWholeTexture() : nullptr;
            glActiveTexture(GL_TEXTURE0 + GLenum(++unit));
            glBindTexture(GL_TEXTURE_2D, texture ? texture->Name() : 0);
            // `Texture::Write` binds to whichever unit is active, so it goes back to 0.
            glActiveTexture(GL_TEXTURE0);
            break;
        }
        default:
            break;
        }
    }
}

// Places count in the whole picture, but the texture may hold only a part. If it holds 100 of 400
// pixels, beginning at 50, the scale is 4 and the shift -0.5: place 0.125 becomes 0 and place
// 0.375 becomes 1. Without a picture places stay as they are.
void ShaderProgram::SetPicture(const Texture* picture) {
    const glm::vec2 size = picture ? picture->PictureSize : glm::ivec2(1), held = picture ? picture->Size() : glm::ivec2(1);
    const glm::vec2 scale = size / held, shift = picture ? -glm::vec2(picture->LowerLeft) / held : glm::vec2(0);
    if (PictureSize_ >= 0) glUniform2f(PictureSize_, size.x, size.y);
    if (Held_ >= 0) glUniform4f(Held_, scale.x, scale.y, shift.x, shift.y);
}

void ShaderProgram::SetGlyphs(float width, float range) {
    if (Glyphs_ >= 0) glUniform2f(Glyphs_, width, range);
}

} // namespace engine
