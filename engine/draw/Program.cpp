/*
 * Builds OpenGL programs from the shared vertex shader and a fragment text, and keeps them by that
 * text for the whole run. A Shader only points to its program, so many with the same text share
 * one while their values stay apart.
 */
#include "draw/Program.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Files.h"
#include "device/Window.h"
#include "draw/Painter.h"
#include <GLES2/gl2.h>
#include <unordered_map>

namespace {
// The colour comes first and so has a slot of its own: Mesa's fast path mixes up what shares one.
const char* corners = R"(
attribute vec2 a_at;
attribute vec2 a_uv;
attribute vec4 a_color;
uniform vec4 u_view;
varying vec4 v_color;
varying vec2 v_uv;
void main() {
    gl_Position = vec4(a_at * u_view.xy + u_view.zw, 0.0, 1.0);
    v_uv = a_uv;
    v_color = a_color;
})";

bool attach(unsigned program, unsigned kind, const char* source) {
    auto shader = glCreateShader(kind);
    glShaderSource(shader, 1, &source, nullptr);
    glCompileShader(shader);
    int done = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &done);
    if (done) {
        glAttachShader(program, shader);
    } else {
        char why[1024] = "";
        glGetShaderInfoLog(shader, sizeof why, nullptr, why);
        log("A shader can't be built: {}", why);
    }
    // OpenGL keeps an attached shader until its program lets go of it, so this only gives up our
    // own hold.
    glDeleteShader(shader);
    return done;
}
}

const Program* Program::build(const std::string& fragment) {
    static auto built = new std::unordered_map<std::string, Program>;
    // A text that fails keeps its entry with id 0, so it is neither built nor logged again.
    // Pointers to entries stay valid as the map grows, which every Shader relies on.
    auto [entry, isNew] = built->try_emplace(fragment);
    auto& program = entry->second;
    if (isNew) {
        window::needContext();
        auto id = glCreateProgram();
        int done = attach(id, GL_VERTEX_SHADER, corners) && attach(id, GL_FRAGMENT_SHADER, fragment.c_str());
        if (done) {
            // Attribute slots take effect at linking, so they have to be bound before it.
            glBindAttribLocation(id, at, "a_at");
            glBindAttribLocation(id, uv, "a_uv");
            glBindAttribLocation(id, color, "a_color");
            glLinkProgram(id);
            glGetProgramiv(id, GL_LINK_STATUS, &done);
            if (!done) log("A shader's inputs don't fit");
        }
        if (done) {
            program = {id, glGetUniformLocation(id, "u_view"), glGetUniformLocation(id, "u_threshold")};
        } else {
            glDeleteProgram(id);
        }
    }
    return program.id ? &program : nullptr;
}

Ref<Shader> Shader::source(const std::string& fragment) {
    auto program = Program::build(fragment);
    if (!program) return nullptr;
    auto shader = make<Shader>();
    shader->program = program;
    return shader;
}

Ref<Shader> Shader::file(const std::string& path) {
    auto fragment = files::readText(path);
    if (fragment.empty()) missing("No shader", path);
    return fragment.empty() ? nullptr : source(fragment);
}
