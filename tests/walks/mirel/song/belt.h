#pragma once
#include "song.h"

// A dish that is well in sight on a song's belt, and whose number is wanted; it waits for one.
inline Point awaitDish(Child& child, const std::string& pictures, const std::function<bool(int)>& isWanted) {
    Point at;
    child.until([&] {
        return std::ranges::any_of(child.things(pictures), [&](auto& dish) {
            at = dish->worldBox().middle();
            return at.y < 150 && at.x > 80 && at.x < 980 && isWanted(dish->tag);
        });
    });
    return at;
}

inline void serve(Child& child, const std::string& pictures, Point mouth, const std::function<bool(int)>& isWanted) {
    child.drag(awaitDish(child, pictures, isWanted), mouth).wait(0.2f);
}
