/*
 * Keeps a shader's text and compiles it when its program is first asked for, with a plain program
 * in its place while it loads or once it has failed.
 */
#include "engine/graphics/Shader.h"

#include "engine/base/Log.h"
#include "engine/graphics/ShaderProgram.h"

namespace engine {

Shader::Shader() = default;
Shader::~Shader() = default;

std::shared_ptr<Shader> Shader::FromText(std::string name, std::string text) { return Assets::FromBytes<Shader>(name, std::move(text)); }

void Shader::Decode(std::string bytes) {
    // Only looks for the word; whether the function is right shows when it is compiled.
    if (bytes.find("Paint") == std::string::npos) throw ContentError("has no function \"vec4 Paint(vec2 place, vec4 colour)\"");
    Text_ = std::move(bytes);
}

ShaderProgram& Shader::Program() const {
    if (Program_) return *Program_;
    static ShaderProgram& plain = *new ShaderProgram("vec4 Paint(vec2 place, vec4 colour) { return Sample(place) * colour; }");
    if (LoadState() == State::Loading || HasFailed_) return plain;
    const auto compile = [&] {
        Assets::RaiseError(*this);
        Program_ = std::make_unique<ShaderProgram>(Text_);
    };
    // Remembered, so that a faulty text isn't compiled again by each call.
    HasFailed_ = !Guarded([&] { return "shader " + Path(); }, compile);
    return HasFailed_ ? plain : *Program_;
}

} // namespace engine
