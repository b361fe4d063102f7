/*
 * Walks the node tree from a given node downwards to collect its game buttons, parents before
 * children, and finds the one for a game, or null if there is none.
 */
#pragma once
#include "hub/GameButton.h"
#include "scene/Engine.h"

// Those of the game menu, on all of its tabs.
inline std::vector<GameButton*> buttons(Node* below = engine().scene()) {
    std::vector<GameButton*> found;
    if (auto button = dynamic_cast<GameButton*>(below)) found.push_back(button);
    for (auto& child : below->children())
        for (auto button : buttons(child)) found.push_back(button);
    return found;
}

inline GameButton* buttonOf(const GameId& game) {
    for (auto one : buttons())
        if (one->id == game) return one;
    return nullptr;
}
