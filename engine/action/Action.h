#pragma once
#include "base/Color.h"
#include "base/Geometry.h"
#include "base/Ref.h"
#include <concepts>
#include <functional>
#include <memory>
#include <vector>

class Node;
class FrameAnimation;

// What a node shall do, as a value: it can be kept, run again, and run on several nodes.
//
//     star->run(sequence(wait(0.5f), moveBy(2, {0, 100}).easeOut(2), removeSelf()));
//
// Running starts nothing yet: time counts from the next step. A function is an action too.
class Action {
public:
    template <std::invocable F> Action(F function) : Action(std::function<void()>(std::move(function))) {}
    Action(std::function<void()> function);

    Action easeIn(float rate = 2) const;     // t^rate
    Action easeOut(float rate = 2) const;    // t^(1/rate)
    Action easeInOut(float rate = 2) const;
    Action sineIn() const, sineOut() const, sineInOut() const;
    Action expoIn() const, expoOut() const;
    Action backIn() const, backOut() const;
    Action bounceIn() const, bounceOut() const;
    Action elasticIn(float period = 0.3f) const, elasticOut(float period = 0.3f) const, elasticInOut(float period = 0.3f) const;
    Action quintIn() const, quintInOut() const;

    Action times(int n) const;
    Action forever() const;

    // How it is played: see action/Play.h. Only new kinds of actions need this.
    struct Plan;
    explicit Action(std::shared_ptr<const Plan> plan) : plan(std::move(plan)) {}
    std::shared_ptr<const Plan> plan;
};

struct Player;

// An action at work on a node.
class Running : public Counted {
public:
    float speed = 1;                       // of this action alone; 0 holds it
    int tag = -1;
    void setSeconds(float);                // another length: what is left goes faster or slower
    float seconds() const;
    bool done() const { return !on; }      // or stopped
    void stop() { on = nullptr; }
    Node* node() const { return on; }      // null when done
    static constexpr double ahead = 1e-6;  // a head start in seconds, so that no rounding ever costs a step

private:
    friend class Node;
    friend class Scene;
    Running(Node&, Action, int tag);
    ~Running() override;
    void begin();
    void advance(double dt);

    Node* on;
    Action action;
    std::unique_ptr<Player> player;
    double time = ahead, pace = 1;
    int born;                              // the step in which it was started: it moves from the next one on
    bool begun = false;
    bool frozen = false;                   // with its scene
};

// Place. Each adds its own difference, so several of them and the game's own writes work together.
Action moveTo(float seconds, Point to);
Action moveBy(float seconds, Point by);
Action jumpTo(float seconds, Point to, float height, int jumps = 1);
Action jumpBy(float seconds, Point by, float height, int jumps = 1);
struct Bezier { Point control1, control2, end; };
Action bezierTo(float seconds, Bezier);
Action pathTo(float seconds, std::vector<Point> points, float tension = 0.5f);  // a spline through all points
Action pathBy(float seconds, std::vector<Point> points, float tension = 0.5f);
Action place(Point at);

// Shape
Action scaleTo(float seconds, Axes scale);
Action scaleBy(float seconds, Axes scale);
Action rotateTo(float seconds, Axes degrees);  // the short way round
Action rotateBy(float seconds, Axes degrees);
Action skewTo(float seconds, Point degrees);
Action flipX(bool flipped = true);

// Look
Action fadeTo(float seconds, int opacity);
Action fadeIn(float seconds);
Action fadeOut(float seconds);
Action tintTo(float seconds, Color);
Action blink(float seconds, int times);
Action show();
Action hide();
Action animate(Ref<FrameAnimation>);             // pictures one after the other, on a sprite
Action progressTo(float seconds, float percent);  // on a progress bar
Action progressFromTo(float seconds, float from, float to);
Action onValue(float seconds, float from, float to, std::function<void(float)> value);
Action onValue(float seconds, Point from, Point to, std::function<void(Point)> value);

// Order
Action wait(double seconds);  // 0 means the next step
inline Action wait(int seconds) { return wait(double(seconds)); }  // or wait(0) could also mean the C library's, with a null pointer
Action removeSelf();
Action sequence(std::vector<Action> actions);
Action together(std::vector<Action> actions);
template <class... A> requires (sizeof...(A) > 1) Action sequence(A&&... a) { return sequence(std::vector<Action>{Action(std::forward<A>(a))...}); }
template <class... A> requires (sizeof...(A) > 1) Action together(A&&... a) { return together(std::vector<Action>{Action(std::forward<A>(a))...}); }
