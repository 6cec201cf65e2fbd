#pragma once

#include "engine/content/Asset.h"

#include <memory>
#include <string>
#include <string_view>

namespace engine {

class ShaderProgram;

/// Paints pixels: a text in GLSL ES 3.00 with the function
///
///     vec4 Paint(vec2 place, vec4 colour)
///
/// which gets the place in the picture (0, 0 at its lower left) and the corners' colour, and returns a colour multiplied with its alpha.
/// It can call `Sample(place)` for the picture, multiplied so too, and read `PictureSize` in pixels, `ScreenPlace` (the pixel's place on
/// the target, 0 to 1), `Time` in seconds, and what it declares as `uniform float _Name`, `vec2` to `vec4` or `sampler2D`.
class Shader : public Asset {
public:
    static constexpr std::string_view Folder = "shaders/";
    static constexpr std::string_view Extensions[] = {".glsl"};

    Shader();
    ~Shader() override;
    static std::shared_ptr<Shader> FromText(std::string name, std::string text);

    /// Compiled by the first call. While it is loading, and after a mistake in its text, which is reported once, all keeps its plain look.
    ShaderProgram& Program() const;

protected:
    void Decode(std::string bytes) override;

private:
    std::string Text_;
    mutable std::unique_ptr<ShaderProgram> Program_;
    mutable bool HasFailed_ = false;
};

} // namespace engine
