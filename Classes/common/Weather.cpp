#include "common/Weather.h"
#include "Engine.h"

Ref<Node> rain(Size over, float seconds, float scale) {
    auto rain = Node::create();
    rain->everyStep([=, on = rain.get(), left = 0.0f](float dt) mutable {
        left -= dt;
        if (left > 0) return;
        left = seconds;
        auto drop = on->add(Sprite::file("rain.png"), {dice(int(over.width)), over.height});
        drop->scale = scale;
        drop->opacity = scale < 1 ? 200 : 255;
        drop->run(sequence(moveBy(1, {0, dice(100) - over.height}), removeSelf()));
    });
    return rain;
}

Ref<Particles> snow(Size over, int count, float across, Particles::Spread speed) {
    auto snow = Particles::snow(count);
    snow->picture = Frame::file("snow.png");
    snow->position = {over.width / 2, over.height + 10};
    snow->emitterVary = {over.width / 2, 0};
    snow->free = false;
    snow->life = {5, 1};
    snow->rate = float(count) / 5;
    snow->gravity = {0, -10};
    snow->speed = speed;
    snow->startSize.mean = across;
    snow->startLook = {{230, 230, 230}, 0, 0, 25};
    return snow;
}
