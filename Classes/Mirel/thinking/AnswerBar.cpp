#include "Mirel/thinking/AnswerBar.h"
#include "task/Motions.h"

AnswerBar::AnswerBar(Color colour) {
    color = colour;
    size.height = height;
    tray = add(Sprite::frame("tray.png"), middle());
    menu = add(AnswerMenu::create(), {0, 0});
    menu->enabled = false;
    cross = add(Sprite::frame("x.png"), {}, 100);
    cross->scale = 0.5f;
    cross->opacity = 0;
}

MenuItem* AnswerBar::offer(const std::string& frame, float x, MenuItem::Pressed pressed) {
    auto answer = menu->add(MyMenuItem::create(frame, std::move(pressed)), {x, height / 2});
    answer->run(pulseInTurn(x / apart, 1.1f));
    return answer;
}

void AnswerBar::crossOut(const Node* answer) {
    cross->position = answer->position;
    cross->stopActions();
    cross->opacity = 255;
    cross->run(fadeOut(0.5f));
}

void AnswerBar::appear(float delay) {
    for (Node* part : std::initializer_list<Node*>{this, tray, menu}) {
        part->opacity = 0;
        part->run(sequence(wait(delay), fadeIn(1)));
    }
    after(delay + 1, [this] { menu->enabled = true; });
}

void AnswerBar::fadeAway(float seconds) {
    for (Node* part : std::initializer_list<Node*>{this, tray, menu}) part->run(fadeOut(seconds));
}
