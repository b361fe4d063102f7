#include "Quads.h"
#include "bones/Skeleton.h"
#include "device/Window.h"
#include "draw/Canvas.h"
#include "scene/Engine.h"
#include <GLES2/gl2.h>

namespace {
// As the game does it: nodes in a scene that plays.
struct Stage {
    Ref<Scene> scene = Scene::create();
    Ref<Texture> view = Texture::canvas(Quads::width, Quads::height);
    Painter painter;

    Stage() { engine().play(scene); }
    void draw() {
        painter.begin(*view);
        painter.clear(black);
        engine().draw(painter);
        painter.end();
        glFinish();
    }
};
}

std::function<void(int)> ours(const Quads& quads) {
    Image sheet(Quads::sheet, Quads::sheet);
    std::ranges::copy(Quads::pixels(), sheet.pixels.begin());
    auto texture = Texture::from(sheet);
    auto stage = std::make_shared<Stage>();
    int i = 0;
    for (auto& one : quads.at(0)) {
        auto sprite = stage->scene->add(Sprite::of(texture, {one.column * quads.size, one.row * quads.size, quads.size, quads.size}));
        sprite->rotation = quads.degrees(i++);
    }
    return [stage, quads, sprites = stage->scene->children()](int frame) {
        auto sprite = sprites.begin();
        for (auto& one : quads.at(frame)) (*sprite++)->position = {one.x, one.y};
        stage->draw();
    };
}

std::function<void(int)> friends(const std::string& skeleton, int count) {
    auto stage = std::make_shared<Stage>();
    for (int i = 0; i < count; i++) {
        auto one = stage->scene->add(Skeleton::create(skeleton), {50 + i % 10 * 100, 20 + i / 10 * 55});
        one->scale = 0.3f;
        for (auto move : {"walk", "move", "idle", "stand", "animation"}) if (one->hasAnimation(move)) { one->play(move, true); break; }
        one->advance(float(i) / 30);
    }
    return [stage](int) {
        engine().step();
        stage->draw();
    };
}
