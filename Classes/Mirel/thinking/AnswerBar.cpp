#include "Mirel/thinking/AnswerBar.h"

AnswerBar::AnswerBar(Color colour) {
    color = colour;
    size.height = height;
    menu = add(Menu::create(), {0, 0});
    menu->enabled = false;
    cross = add(Sprite::frame("x.png"), {}, 100);
    cross->scale = 0.5f;
    cross->opacity = 0;
}

MenuItem* AnswerBar::offer(const std::string& frame, float x, MenuItem::Pressed pressed) {
    return menu->add(MyMenuItem::create(frame, std::move(pressed)), {x, height / 2});
}

void AnswerBar::crossOut(const Node* answer) {
    cross->position = answer->position;
    cross->stopActions();
    cross->opacity = 255;
    cross->run(fadeOut(0.5f));
}

void AnswerBar::fadeAway(float seconds) {
    run(fadeOut(seconds));
    menu->run(fadeOut(seconds));
}
