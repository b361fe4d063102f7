#pragma once
#include "common/PackButton.h"
#include "play/Games.h"
#include <fmt/core.h>

// A game in the menu.
class GameButton : public PackButton {
public:
    GameButton(const GameId& id, std::function<void(GameButton*)> pressed)
        : PackButton({id.theme, fmt::format("game{}_{}", id.category, id.index), packKey(id), "game"}, tileOf(id),
                     [this, pressed](MenuItem*) { pressed(this); }), id(id) {}
    const GameId id;
};
