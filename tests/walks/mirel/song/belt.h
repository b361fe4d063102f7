#pragma once
#include "song.h"

// A dish that is well in sight on a song's belt, and whose number is wanted.
inline std::optional<Point> findDish(Child& child, const std::string& pictures, const std::function<bool(int)>& isWanted) {
    for (auto& dish : child.things(pictures))
        if (auto at = dish->worldBox().middle(); at.y < 150 && at.x > 80 && at.x < 980 && isWanted(dish->tag)) return at;
    return {};
}

inline Point awaitDish(Child& child, const std::string& pictures, const std::function<bool(int)>& isWanted) {
    std::optional<Point> at;
    child.until([&] { return (at = findDish(child, pictures, isWanted)).has_value(); });
    return *at;
}

inline void serve(Child& child, const std::string& pictures, Point mouth, const std::function<bool(int)>& isWanted) {
    child.drag(awaitDish(child, pictures, isWanted), mouth).wait(0.2f);
}
