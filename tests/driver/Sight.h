#pragma once
#include "draw/Sprite.h"
#include <optional>
#include <random>

class Skeleton;
class SketchLayer;

// What a child can see of the scene: found in its rendered pixels.
namespace sight {
void forEachShown(const std::function<void(Node*)>&);     // in drawing order
bool isOnScreen(const Node*);
std::string nameOf(const Node*);                           // its frame's, its file's or its own
int differingPixels(const Image&, const Image&);           // plainly, not by a shade
void checkCover(SketchLayer*);                             // throws when wiping it away would change nothing
extern std::mt19937 whim;                                  // random numbers for where a finger lands: the same in each run
Point slip();                                              // how far a small hand misses its aim: up to 15 points

// The visible pixels of a thing: those that change when the scene is drawn without it. So what is covered doesn't count. Pixels
// that look like the background count only if asked for: a key on a painted keyboard can be touched, but nobody rubs white off white.
class Paint {
public:
    explicit Paint(const Node* thing, bool evenOnItsLike = false);
    bool empty() const { return count < 4; }               // a few pixels are only noise
    Point anywhere() const;                                // a random one; a fingertip inside the edge, where it is wide enough,
                                                           // and where nobody else's paint lies before it
    std::vector<std::vector<Point>> strokes(float gap, int pad) const;   // to and fro over all that is plainly visible: lines `gap`
                                                           // points apart that stay `pad` cells inside its edge

private:
    friend float covered(const Node*, const std::vector<Ref<Node>>&);
    static constexpr float grain = 2;                      // points
    enum Seen : char { No, Barely, Faintly, Plainly, Openly };   // the last of a glow is barely seen, and no finger goes for it.
                                                           // Openly: not even under a shadow, nor on its like, which could be before it
    std::vector<char> roomFor(int pad, Seen) const;        // erosion: true for cells with only visible ones within `pad`
    Point at(int column, int row) const { return Point(area.x + (column + 0.5f) * grain, area.top() - (row + 0.5f) * grain); }
    Rect area;
    int columns = 0, rows = 0, count = 0;
    std::vector<char> seen;
};

// How much of a thing lies behind these others: 0 to 1.
float covered(const Node*, const std::vector<Ref<Node>>& by);

// Tells what a finger drags: the node that has moved with it since this was made.
class Hand {
public:
    Hand();
    Node* carried(Point before, Point after) const;        // null: none

private:
    std::vector<std::pair<Ref<Node>, Point>> places;
};

// Finds paths for a figure in a rendered picture: outlines are walls, and paths keep `room` away from them. `figures` are left
// out of the picture, which is taken only once: later in the game it may be dark.
class Ground {
public:
    Ground(const std::string& figure, float room, const std::string& figures);
    std::vector<Point> way(Point from, Point to) const;    // the cheapest: near a wall costs more, and through it most

private:
    static constexpr float grain = 8;                      // points
    int cellAt(Point) const;
    int columns = 0, rows = 0;
    std::vector<int> toil;                                 // what a step onto each cell costs
};

// How much the outlines of two things are alike, whatever their sizes: 0 to 1.
float likeness(const Node*, const Node*);

// Which of these things has the most similar main colour; null if none is close.
Ref<Node> ofColour(const Node*, const std::vector<Ref<Node>>&);

// The middle of the visible pixels of a skeleton's slot, if there are any.
std::optional<Point> partOf(Skeleton*, const std::string& slot);
Point partOf(const std::string& figure, const std::string& slot);   // throws when it can't be seen

// What an arrow points down to, a little below its tip.
Point below(const std::string& arrow);

// Template matching: where a part of the picture looks most like the thing, in its own size though perhaps paler, or in any size.
Point twinOf(const Node* thing, Rect part, bool inAnySize = false);

// Which of these things a part of the picture shows, too, in any size: a thought bubble, say.
Ref<Node> shownIn(Rect part, const std::vector<Ref<Node>>& things);

Rect pauseButton();                                        // it is no part of the picture

// Where the right half of the picture differs from the left: places in the left one.
std::vector<Point> differences(Rect left);
}
