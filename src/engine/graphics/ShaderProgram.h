#pragma once

#include <glm/mat4x4.hpp>
#include <glm/vec4.hpp>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

class NamedValues;
class Texture;
struct PixelArea;

/// A compiled shader for the quads of a batch.
class ShaderProgram {
public:
    // The batch's own. `Plain` draws one picture, `Letters` one page of glyphs, `Mixed` several at once, with bare colours and maybe glyphs
    // among them.
    static ShaderProgram& Plain();
    static ShaderProgram& Letters();
    static ShaderProgram& Mixed(int pictures, bool hasGlyphs);
    /// Compiles one of them, until all are there, so that none holds up a frame in the middle of a song.
    static void PrepareNext();

    /// `text` defines `vec4 Paint(vec2 place, vec4 colour)`. Raises a ContentError with the compiler's words.
    explicit ShaderProgram(std::string_view text);
    ~ShaderProgram();
    ShaderProgram(const ShaderProgram&) = delete;

    /// Makes it the one that draws. `view` changes its number whenever the matrix or the area differ.
    void Use(const glm::mat4& toClip, const PixelArea& area, unsigned view);
    /// Gives its uniforms the values of those names; the first list goes before the second.
    void SetValues(const NamedValues* first, const NamedValues* second);
    /// Which one it paints, if any.
    void SetPicture(const Texture* picture);
    /// How a distance texture is read: its width in pixels and the range of its bytes.
    void SetGlyphs(float width, float range);

private:
    struct Kind;
    static std::span<Kind> Kinds();
    static ShaderProgram& Make(Kind& kind);

    ShaderProgram() = default;
    struct Uniform {
        std::string Name;
        int Location;
        unsigned Type;
    };
    void Link(std::string_view fragment);
    int Find(const char* name) const;

    unsigned Name_ = 0, View_ = 0;
    int ToClip_ = -1, Area_ = -1, Time_ = -1, PictureSize_ = -1, Held_ = -1, Glyphs_ = -1;
    std::vector<Uniform> Uniforms_; // those that the text itself declares
};

} // namespace engine
