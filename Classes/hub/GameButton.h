#pragma once
#include "common/PackButton.h"
#include "play/Games.h"

// A game in the menu.
class GameButton : public PackButton {
public:
    GameButton(const GameId& id, std::function<void(GameButton*)> pressed)
        : PackButton(packOf(id), tileOf(id), [this, pressed](MenuItem*) { pressed(this); }), id(id) {}
    const GameId id;
};
