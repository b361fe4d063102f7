#include "hub/ThemeScene.h"
#include "Games.h"
#include "Util.h"
#include "scene/Engine.h"
#include "widget/Menu.h"

// For now a row of buttons, one for each game.
Ref<Scene> ThemeScene::createScene() {
    auto scene = Scene::create();
    scene->add(ColorLayer::create({120, 200, 255}));
    auto menu = scene->add(Menu::create());
    float x = 150;
    for (auto& game : games()) {
        if (game.id.theme != currentTheme()) continue;
        auto item = menu->add(MenuItem::area({120, 120}, [id = game.id](MenuItem*) {
            Util::gameCategory = id.category;
            Util::gameIndex = id.index;
            engine().replace(createGameScene(id), 1);
        }), {x, 300});
        item->add(ColorLayer::create({255, 200, 60}, {120, 120}));
        item->add(Label::create(fmt::format("{}-{}", game.id.category, game.id.index), 30), {60, 60});
        x += 150;
    }
    return scene;
}
