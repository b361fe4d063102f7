#include "Quads.h"
#include <SDL.h>
#include <cmath>

// SDL's own renderer, by its ways of drawing many pictures.
namespace {
struct Renderer {
    SDL_Renderer* sdl = nullptr;
    SDL_Texture *view = nullptr, *sheet = nullptr;

    Renderer(const char* driver, bool smooth) {
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
        SDL_SetHint(SDL_HINT_RENDER_DRIVER, driver);
        SDL_Init(SDL_INIT_VIDEO);
        sdl = SDL_CreateRenderer(SDL_CreateWindow("", 0, 0, Quads::width, Quads::height, SDL_WINDOW_HIDDEN), -1, 0);
        auto make = [&](SDL_TextureAccess access, int width, int height) { return SDL_CreateTexture(sdl, SDL_PIXELFORMAT_ABGR8888, access, width, height); };
        view = make(SDL_TEXTUREACCESS_TARGET, Quads::width, Quads::height);
        sheet = make(SDL_TEXTUREACCESS_STATIC, Quads::sheet, Quads::sheet);
        SDL_UpdateTexture(sheet, nullptr, Quads::pixels().data(), Quads::sheet * 4);
        SDL_SetTextureBlendMode(sheet, SDL_BLENDMODE_BLEND);
        SDL_SetTextureScaleMode(sheet, smooth ? SDL_ScaleModeLinear : SDL_ScaleModeNearest);
        SDL_SetRenderTarget(sdl, view);
    }
    void begin() { SDL_RenderClear(sdl); }
    void end() {
        SDL_RenderFlush(sdl);
        uint32_t pixel;
        SDL_Rect corner{0, 0, 1, 1};
        SDL_RenderReadPixels(sdl, &corner, SDL_PIXELFORMAT_ABGR8888, &pixel, 4);   // waits for all that was drawn
    }
};

std::function<void(int)> copies(const Quads& quads, const char* driver) {
    return [quads, to = Renderer(driver, quads.turned)](int frame) mutable {
        to.begin();
        int i = 0, size = quads.size;
        for (auto& one : quads.at(frame)) {
            SDL_Rect from{one.column * size, one.row * size, size, size};
            SDL_Rect place{int(one.x) - size / 2, Quads::height - int(one.y) - size / 2, size, size};
            SDL_RenderCopyEx(to.sdl, to.sheet, &from, &place, quads.degrees(i++), nullptr, SDL_FLIP_NONE);
        }
        to.end();
    };
}
}

std::function<void(int)> sdlCopies(const Quads& quads) { return copies(quads, "opengles2"); }
std::function<void(int)> sdlSoftware(const Quads& quads) { return copies(quads, "software"); }

std::function<void(int)> sdlGeometry(const Quads& quads) {
    std::vector<int> order;
    for (int i = 0; i < quads.count; i++) for (int k : {0, 1, 2, 2, 1, 3}) order.push_back(i * 4 + k);
    return [quads, order, to = Renderer("opengles2", quads.turned), all = std::vector<SDL_Vertex>()](int frame) mutable {
        all.clear();
        float half = float(quads.size) / 2, part = float(quads.size) / Quads::sheet;
        int i = 0;
        for (auto& one : quads.at(frame)) {
            float angle = quads.degrees(i++) * float(M_PI) / 180, c = std::cos(angle) * half, s = std::sin(angle) * half;
            for (int k = 0; k < 4; k++) {
                float x = k & 1 ? 1 : -1, y = k & 2 ? 1 : -1;
                all.push_back({{one.x + x * c - y * s, Quads::height - one.y + x * s + y * c}, {255, 255, 255, 255},
                               {(float(one.column) + (x + 1) / 2) * part, (float(one.row) + (y + 1) / 2) * part}});
            }
        }
        to.begin();
        SDL_RenderGeometry(to.sdl, to.sheet, all.data(), int(all.size()), order.data(), int(order.size()));
        to.end();
    };
}
