#include "Quads.h"
#include <EGL/egl.h>
#include <EGL/eglext.h>
#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>
#include <algorithm>
#include <cmath>

// The least that OpenGL ES needs for the same picture: one vertex array. Like our engine it keeps to Mesa's fast path:
// BGRA, high precision, no more than 170 rectangles in a call.
namespace {
const char* corners = "attribute vec4 a_place; uniform vec2 u_scale; varying vec2 v_uv;"
                      "void main() { gl_Position = vec4(a_place.xy * u_scale - 1.0, 0.0, 1.0); v_uv = a_place.zw; }";
const char* colours = "precision highp float; uniform highp sampler2D u_texture; varying vec2 v_uv;"
                      "void main() { gl_FragColor = texture2D(u_texture, v_uv); }";

unsigned texture(int width, int height, int filter, const void* pixels) {
    unsigned id;
    glGenTextures(1, &id);
    glBindTexture(GL_TEXTURE_2D, id);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_BGRA_EXT, width, height, 0, GL_BGRA_EXT, GL_UNSIGNED_BYTE, pixels);
    for (auto wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) glTexParameteri(GL_TEXTURE_2D, wrap, GL_CLAMP_TO_EDGE);
    for (auto which : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, which, filter);
    return id;
}
}

std::function<void(int)> bare(const Quads& quads) {
    auto display = eglGetPlatformDisplay(EGL_PLATFORM_SURFACELESS_MESA, EGL_DEFAULT_DISPLAY, nullptr);
    eglInitialize(display, nullptr, nullptr);
    eglBindAPI(EGL_OPENGL_ES_API);
    const EGLint wanted[] = {EGL_RENDERABLE_TYPE, EGL_OPENGL_ES2_BIT, EGL_SURFACE_TYPE, EGL_PBUFFER_BIT, EGL_NONE};
    const EGLint version[] = {EGL_CONTEXT_CLIENT_VERSION, 2, EGL_NONE};
    EGLConfig config;
    EGLint found;
    eglChooseConfig(display, wanted, &config, 1, &found);
    eglMakeCurrent(display, nullptr, nullptr, eglCreateContext(display, config, nullptr, version));

    auto program = glCreateProgram();
    for (auto [kind, source] : {std::pair(GL_VERTEX_SHADER, corners), {GL_FRAGMENT_SHADER, colours}}) {
        auto shader = glCreateShader(unsigned(kind));
        glShaderSource(shader, 1, &source, nullptr);
        glCompileShader(shader);
        glAttachShader(program, shader);
    }
    glLinkProgram(program);
    glUseProgram(program);
    glUniform2f(glGetUniformLocation(program, "u_scale"), 2.f / Quads::width, 2.f / Quads::height);

    auto pixels = Quads::pixels();
    for (size_t i = 0; i < pixels.size(); i += 4) for (size_t c = i; c < i + 3; c++) pixels[c] = uint8_t(pixels[c] * pixels[i + 3] / 255);
    auto view = texture(Quads::width, Quads::height, GL_NEAREST, nullptr);
    unsigned target;
    glGenFramebuffers(1, &target);
    glBindFramebuffer(GL_FRAMEBUFFER, target);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, view, 0);
    texture(Quads::sheet, Quads::sheet, quads.turned ? GL_LINEAR : GL_NEAREST, pixels.data());
    glViewport(0, 0, Quads::width, Quads::height);
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    auto place = unsigned(glGetAttribLocation(program, "a_place"));
    glEnableVertexAttribArray(place);

    struct Corner { float x, y, u, v; };
    std::vector<uint16_t> order;
    for (int i = 0; i < quads.count; i++) for (int k : {0, 1, 2, 2, 1, 3}) order.push_back(uint16_t(i * 4 + k));
    return [=, all = std::vector<Corner>()](int frame) mutable {
        all.clear();
        float half = float(quads.size) / 2, part = float(quads.size) / Quads::sheet;
        int i = 0;
        for (auto& one : quads.at(frame)) {
            float angle = quads.degrees(i++) * float(M_PI) / 180, c = std::cos(angle) * half, s = std::sin(angle) * half;
            for (int k = 0; k < 4; k++) {
                float x = k & 1 ? 1 : -1, y = k & 2 ? 1 : -1;
                all.push_back({one.x + x * c + y * s, one.y - x * s + y * c, (float(one.column) + (x + 1) / 2) * part, (float(one.row) + (1 - y) / 2) * part});
            }
        }
        glClear(GL_COLOR_BUFFER_BIT);
        glVertexAttribPointer(place, 4, GL_FLOAT, false, 0, all.data());
        for (size_t i = 0; i < order.size(); i += 1020) {
            glDrawElements(GL_TRIANGLES, int(std::min<size_t>(1020, order.size() - i)), GL_UNSIGNED_SHORT, &order[i]);
        }
        glFinish();
    };
}
