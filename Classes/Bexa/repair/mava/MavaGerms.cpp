#include "Bexa/repair/mava/MavaGerms.h"

// Who would wander behind the pause button stays beside it: a tap there would stop the game.
static Point besidePause(Point at) { return at.x > W - 170 && at.y > H - 200 ? Point(W - 170, H - 120) : at; }

// From its own cell to near each of the others, and home again.
static Action wander(Point home, const std::vector<Point>& cells) {
    std::vector<Point> way;
    for (Point cell : cells)
        if (cell != home) way.push_back(besidePause(cell + Point{dice(101) - 50, dice(51) - 25}));
    shuffle(way);
    way.push_back(home);
    float speed = 100 + dice(50);
    std::vector<Action> legs;
    Point from = home;
    for (Point to : way) legs.push_back(sequence(moveTo(std::exchange(from, to).distance(to) / speed, to), wait(2 + dice(100) * 0.01f)));
    return sequence(legs).forever();
}

void MavaGerms::build() {
    murky = add(backdrop("3_back_2.jpg"));
    bright = add(backdrop("3_back.jpg"));
    bright->visible = false;
    addPatient(this);
    std::vector<Point> cells;
    for (float x : {150.0f, W / 2, W - 150})
        for (float y : {100.0f, H / 2, H - 100}) cells.push_back(besidePause({x, y}));
    shuffle(cells);
    for (int i = 0; i < 6; i++) {
        auto germ = add(packSkeleton("3_{}", char('a' + i)), cells[i]);
        germ->play("1", true);
        germ->run(wander(cells[i], cells));
        wanderers.push_back({germ});
    }
}

bool MavaGerms::began(const Touch& touch) {
    showEffect(touch.at);
    auto germ = met(wanderers, touch.at, &Germ::figure);
    if (germ != wanderers.end()) germ->figure->opacity = 255 - 80 * ++germ->hits;
    if (germ == wanderers.end() || germ->hits < 2) {
        playThemeEffect("game_base_5.mp3");
        return false;
    }
    chaseAway(germ->figure);
    wanderers.erase(germ);
    wanderers.empty() ? brighten() : react("glad");
    return false;
}

void MavaGerms::chaseAway(Skeleton* germ) {
    germ->stopActions();
    burst(germ->position, 80, 10);
    germ->playAfresh("2", false, 2);
    afterLoops(germ, 2, 1, [germ] { germ->run(sequence(fadeOut(0.15f), removeSelf())); });
}

void MavaGerms::brighten() {
    bright->opacity = 0;
    bright->run(sequence(show(), wait(0.5f), fadeIn(0.5f), [this] { murky->remove(); }));
    patient->playAfresh("cheer", true);
    finish(2);
}
