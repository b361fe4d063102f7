#pragma once
#include "Mirel/song/shared/DishBelt.h"
#include "driver/Sight.h"
#include "song.h"

using IsWanted = std::function<bool(const std::string& picture)>;

// A dish that is well in sight on a song's belt, and looks as is wanted; or null.
inline Ref<Node> findDish(Child& child, const std::string& pictures, const IsWanted& isWanted) {
    for (auto& dish : child.things(pictures))
        if (auto at = dish->worldBox().middle(); at.y < 150 && at.x > 80 && at.x < 980 && isWanted(sight::nameOf(dish))) return dish;
    return nullptr;
}

inline Ref<Node> awaitDish(Child& child, const std::string& pictures, const IsWanted& isWanted) {
    Ref<Node> dish;
    child.until([&] { return (dish = findDish(child, pictures, isWanted)) != nullptr; });
    return dish;
}

// However far it has rolled
inline void expectBeltToTheEdges(Child& child) {
    std::vector<Point> ends;
    for (auto& tile : child.first<DishBelt>()->children())
        if (auto box = tile->worldBox(); box.width > W / 2) ends.insert(ends.end(), {{box.x, box.y}, {box.right(), box.top()}});
    EXPECT_LE(boxAround(ends).x, 0);
    EXPECT_GE(boxAround(ends).right(), W);
}

inline void serve(Child& child, const std::string& pictures, const Aim& guest, const IsWanted& isWanted) {
    child.ready();
    expectBeltToTheEdges(child);
    child.drag(awaitDish(child, pictures, isWanted), guest).wait(0.2f);
}
