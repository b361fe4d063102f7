/*
 * Lets the child clean two different friends in turn. SetObject draws a friend and a variant,
 * turns the matching grid into check points and lays a MuddySleeper over them; its end calls
 * wiped, which either repeats this behind a veil or finishes the stage. The length of chosen tells
 * how far the stage is, and the song goes on using its entries afterwards.
 */
#include "Mirel/song/muddy/WashingSleepers.h"

namespace {
// Where the cloth has to go: an X for each check point, row by row from the top left one.
struct Grid {
    Point corner;
    std::string_view rows;
};
constexpr float cell = 56;
constexpr struct {
    Point at;
    Grid variants[2];
} pictures[] = {
    {{508, H - 272},
     {{{282, H - 87}, ".XXXXXXXX XXXXXXXXX XXXXXXXXX ..XXXXXXX XX.....XX XXXXXXXXX XXXX..XXX .XXXX.XXX"},
      {{281, H - 51}, "...XXX... .XXXXXXX. XXXXXXXXX .XXXXXXXX .XX.XX.XX XXX.XXXXX XXX.XXXXX .XXX..XXX ..X...XX."}}},
    {{515, H - 306},
     {{{262, H - 87}, "..XX..XXX. .XXXXXXXX. .XXXXXXXX. XXXX...XXX X...XX.X.X X...XX...X XXX.XX.XXX .XX....XX."},
      {{261, H - 51}, ".......... .XXX...XXX XXXXXXXXXX XXXXXXXXXX XXXXXXXXXX XX..XX..XX .XXX..XXX. .XXX..XXX. .XX....XX."}}},
    {{511, H - 270},
     {{{262, H - 50}, "..XXXXXX.. .XXXXXXXX. XXXXXXXXXX XXXX..X.XX XXXXXXXXXX XX..XX...X XXXXXXXXXX .XXX..XXX. ..XXXXXX.."},
      {{261, H - 51}, "...XXXX... .XXXXXXX.. XXXXXXXXXX XXXXXX.XXX XXXXXX.XXX XX...XX... ..X....XX. ..XX..XXX. ..XXXXXX.."}}},
    {{509, H - 289},
     {{{262, H - 53}, "..XXXXXX.. .XXXXXXXX. XXXXXXXXXX XXXXXXXXXX XXXXXXXXXX XX..XX..XX XXX.XXXXXX ..XX..XXX. ..X.XX...."},
      {{261, H - 83}, "...XXXXX.. XXXXXXXXXX XXXXXXXXXX XXX.....XX XXXX..XXXX XXXX.XXXXX XXXXXXXXXX .XXXXXXXX. ...XXXX..."}}},
};
}

std::vector<Point> WashingSleepers::createCheckNode(Sleeper who) {
    auto& grid = pictures[who.characterIndex].variants[who.variant];
    std::vector<Point> points;
    for (Point at = grid.corner; char mark : grid.rows) {
        if (mark == 'X') points.push_back(at);
        // A space returns to the left edge one row lower, and other marks step right by one cell.
        // With the corner at (282, H - 87), ".X" puts its point at (338, H - 87), and the second
        // row starts at (282, H - 143).
        at = mark == ' ' ? Point(grid.corner.x, at.y - cell) : at + Point(cell, 0);
    }
    return points;
}

void WashingSleepers::SetObject() {
    Sleeper who;
    // The first draw stands, as chosen is empty; the second is repeated until the friend differs,
    // whatever the variant.
    do who = {dice(4), dice(2)};
    while (!chosen.empty() && chosen[0].characterIndex == who.characterIndex);
    chosen.push_back(who);

    // Called twice below, because picture and cover each need a sprite of their own.
    auto washed = [&] { return packSprite("source/1/wash_1_{}_{}.png", char('b' + 2 * who.characterIndex), who.variant + 1); };
    auto points = createCheckNode(who);
    removeChildren();
    // Three points may be missed: the first grid has 60, so 57 are enough. points is copied and
    // not moved, since needed still counts it afterwards.
    auto layer = add(MuddySleeper::create({.background = packSprite("source/1/wash_1_back1.jpg"), .picture = washed(),
                                           .cover = washed(), .position = pictures[who.characterIndex].at,
                                           .points = points, .needed = int(points.size()) - 3}, who.characterIndex));
    layer->over = [this] { wiped(); };
}

void WashingSleepers::wiped() {
    if (chosen.size() == 2) song->finishStage();
    else song->veil(1.5f, 1.5f, 1000, whileHere([this] { SetObject(); }));
}
