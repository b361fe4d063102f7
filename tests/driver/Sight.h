#pragma once
#include "draw/Sprite.h"
#include <optional>
#include <random>

class Skeleton;
class SketchLayer;

// What a child can see of the scene.
namespace sight {
void forEachShown(const std::function<void(Node*)>&);     // in drawing order
bool isOnScreen(const Node*);
std::string nameOf(const Node*);                           // its frame's, its file's or its own
int differingPixels(const Image&, const Image&);           // plainly, not by a shade
void checkCover(SketchLayer*);                             // throws when wiping it away would change nothing
extern std::mt19937 whim;                                  // where on a thing a finger lands: the same in each run
Point slip();                                              // how far a small hand misses its aim: up to 15 points

// All of a thing that is seen: where the picture would be another one if it weren't there. So nothing lies over it there.
// What looks like the ground behind it counts only if asked for: a key on a painted keyboard can be touched, a white page not be rubbed.
class Paint {
public:
    explicit Paint(const Node* thing, bool evenOnItsLike = false);
    bool empty() const { return count < 4; }               // a speck is nothing
    Point anywhere() const;                                // a fingertip inside its edge, where it is wide enough
    std::vector<std::vector<Point>> strokes(float gap, int pad) const;   // to and fro over all of it that catches the eye, so far inside
                                                           // its edge, and nowhere beside it

private:
    static constexpr float grain = 2;                      // points
    enum Seen : char { No, Faintly, Plainly };
    std::vector<char> roomFor(int pad, Seen) const;        // a yes for each cell around which so many are seen, too
    Point at(int column, int row) const { return Point(area.x + (column + 0.5f) * grain, area.top() - (row + 0.5f) * grain); }
    Rect area;
    int columns = 0, rows = 0, count = 0;
    std::vector<char> seen;
};

// What comes along with a finger: note how all stands, move the finger, and ask.
class Hand {
public:
    Hand();
    Node* carried(Point before, Point after) const;        // null: nothing

private:
    std::vector<std::pair<Ref<Node>, Point>> places;
};

// Where a figure can walk: round all that has a plain outline, with such room on both sides. Figures that are named don't count as
// walls. It is looked at once, and remembered even when night falls.
class Ground {
public:
    Ground(const std::string& figure, float room, const std::string& figures);
    std::vector<Point> way(Point from, Point to) const;    // as far from the walls as can be, and through them only where nothing else helps

private:
    static constexpr float grain = 8;                      // points
    int cellAt(Point) const;
    int columns = 0, rows = 0;
    std::vector<int> toil;                                 // what a step onto each cell costs
};

// How much the outlines of two things are alike, whatever their sizes: 0 to 1.
float likeness(const Node*, const Node*);

// Which of these things has the same colour, as far as it is coloured; or null.
Ref<Node> ofColour(const Node*, const std::vector<Ref<Node>>&);

// The middle of what one slot of a figure shows, as long as it can be seen.
std::optional<Point> partOf(Skeleton*, const std::string& slot);
Point partOf(const std::string& figure, const std::string& slot);   // throws when it can't be seen

// What an arrow points down to, a little below its tip.
Point below(const std::string& arrow);

// Where a part of the picture looks most like the thing: in its own size, though perhaps paler, or in any.
Point twinOf(const Node* thing, Rect part, bool inAnySize = false);

// Which of these things a part of the picture shows once more, in any size: the one that somebody thinks of, or points at.
Ref<Node> shownIn(Rect part, const std::vector<Ref<Node>>& things);

// What is another one in the right half of the picture than in the left: places in the left one.
std::vector<Point> differences(Rect left);
}
