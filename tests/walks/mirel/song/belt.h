#pragma once
#include "song.h"

// A dish that is well in sight on a song's belt, and whose number is wanted; or null.
inline Ref<Node> findDish(Child& child, const std::string& pictures, const std::function<bool(int)>& isWanted) {
    for (auto& dish : child.things(pictures))
        if (auto at = dish->worldBox().middle(); at.y < 150 && at.x > 80 && at.x < 980 && isWanted(dish->tag)) return dish;
    return nullptr;
}

inline Ref<Node> awaitDish(Child& child, const std::string& pictures, const std::function<bool(int)>& isWanted) {
    Ref<Node> dish;
    child.until([&] { return (dish = findDish(child, pictures, isWanted)) != nullptr; });
    return dish;
}

inline void serve(Child& child, const std::string& pictures, const Aim& guest, const std::function<bool(int)>& isWanted) {
    child.ready();
    child.drag(awaitDish(child, pictures, isWanted), guest).wait(0.2f);
}
