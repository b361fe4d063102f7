#include "Sounds.h"
#include "common/Paint.h"
#include "common/Wander.h"
#include "hub/Playground.h"

// What stands on the playground: pictures, and figures that answer a tap. Some drift by or roam.

namespace {
enum Kind { Figure, Picture };
enum Move { DriftRight = 1, DriftLeft = 2, Roam = 3 };
enum Reaction { Once, OnceForever, BackToIdle, Forever };   // how the tap animation plays
enum { Ready, Busy };                       // a figure's tag
constexpr float blend = 0.15f;
constexpr int mostRounds = 100;
}

void Playground::addItem(Node* panel, const Json& data, int z) {
    auto name = data["name"].text();
    auto kind = data["type"];
    if (name.empty() || (kind && !kind.isInteger())) return;
    Point at{data["x"].number(), themeSize.height - data["y"].number()};
    float scale = data["scale"].number(1);
    Node* item = nullptr;
    if (kind.integer() == Picture) {
        item = panel->add(Sprite::file(themeFolder + name), at, z);
        item->scale = scale;
    } else if (kind.integer() == Figure) {
        auto figure = panel->add(Skeleton::create(themeFolder + name, scale), at, z);
        item = figure;
        giveLife(figure, data);
    } else {
        return;
    }

    int move = data["move"].isInteger() ? data["move"].integer() : 0;
    auto how = data["moveVar"];
    float seconds = how.number();
    if ((move == DriftRight || move == DriftLeft) && seconds > 0) {
        Point across{move == DriftRight ? panel->size.width : -panel->size.width, 0};
        bool isInside = at.x < panel->size.width;
        item->run(isInside ? sequence(moveBy(seconds, across), moveBy(0, across * -2), moveBy(seconds, across)).forever()
                           : sequence(moveBy(2 * seconds, across * 2), moveBy(0, across * -2)).forever());
    }
    if (move == Roam && kind.integer() == Figure && how.size() == 4) {
        float left = how[0].number(), right = how[2].number(), top = size.height - how[1].number(), bottom = size.height - how[3].number();
        nextMoveAnimation(item, {left, bottom, right - left, top - bottom});
    }
}

void Playground::giveLife(Skeleton* figure, const Json& data) {
    auto idle = data["first"].text();
    figure->mixAll(blend);
    int rounds = std::min(data["firstVar"].integer(), mostRounds);
    if (!idle.empty() && rounds >= -1) figure->play(idle, rounds == -1);
    for (; !idle.empty() && rounds > 1; rounds--) figure->queue(idle);
    figure->tag = Ready;
    figure->onComplete([figure](const TrackTime&) { figure->tag = Ready; });
    tappableItems.push_back({figure, idle, data["second"].text(), themeFolder + data["music"].text(data["name"].text()) + ".mp3", data["secondVar"].integer()});
}

// One step of a thing that roams, and then the next.
void Playground::nextMoveAnimation(Node* item, Rect area) { wander(item, area, 1); }

Playground::Item* Playground::toyAt(Point at, bool byPaint) {
    auto found = std::find_if(tappableItems.rbegin(), tappableItems.rend(), [&](auto& item) {
        return item.body->tag == Ready && !item.tap.empty() && item.body->worldBox().has(at) && (!byPaint || isPaintedAt(item.body, at));
    });
    return found == tappableItems.rend() ? nullptr : &*found;
}

// By its paint, or else by the box around it, much of which is clear.
void Playground::tapItem(Point at) {
    auto touched = toyAt(at, true);
    if (!touched) touched = toyAt(at, false);
    if (!touched) return;
    auto item = *touched;
    playEffect(item.sound);
    if (item.reaction < Once || item.reaction > Forever) return;
    if (!item.body->isPlaying(0)) item.body->toSetupPose();
    item.body->play(item.tap, item.reaction == Forever);
    if (item.reaction == BackToIdle) item.body->queue(item.idle, true);
    item.body->tag = Busy;
    if (item.reaction == OnceForever || item.reaction == Forever) tappableItems.erase(tappableItems.begin() + (touched - tappableItems.data()));
}
