#pragma once
#include "action/Action.h"
#include "base/Color.h"
#include "base/Geometry.h"
#include "base/Ref.h"
#include "scene/Touch.h"
#include <functional>
#include <memory>
#include <string>
#include <vector>

class Painter;
class Scene;
class Body;

// Everything that stands on the stage. What can be seen of a node is plain data: write it, and it holds
// at once, for boxes and touches as well as for the next picture.
//
// What is started on a node runs while the node is in a running scene. Removing it ends its actions and
// timers, and those of all below it; listeners wait until it is added again. Callbacks may do anything,
// removing the node, its parent or the scene included: what is removed lives until the step is over.
class Node : public Counted {
public:
    static Ref<Node> create() { return make<Node>(); }
    Node();
    ~Node() override;

    Point position;
    Point anchor;             // the part of the node that stands at `position`: {0.5, 0.5} is its middle
    Axes scale = 1;           // negative mirrors
    Axes rotation = 0;
    Point skew;
    Size size;
    int opacity = 255;
    Color color = white;
    bool sharesLook = false;  // opacity and colour hold for its children, too
    bool visible = true;      // for the whole branch
    bool cornered = false;    // stands by its lower-left corner, yet turns and scales about its anchor
    int z = 0;                // drawing order among siblings; below 0 behind the parent's own picture
    int tag = -1;
    std::string name;

    // Children. One that is added, as a Ref or a pointer, is handed back.
    template <class Child> auto* add(const Child& child) { attach(child); return std::to_address(child); }
    template <class Child> auto* add(const Child& child, Point at) { child->position = at; return add(child); }
    template <class Child> auto* add(const Child& child, Point at, int z) { child->z = z; return add(child, at); }
    void remove();            // from its parent; nothing if it has none
    void removeChildren();
    Node* parent() const { return owner; }
    std::vector<Ref<Node>> children() const;     // in drawing order; they may go while you walk over them
    Node* child(int tag) const;                  // the first of them; null when none
    Node* child(std::string_view name) const;
    template <class T> T* child(int tag) const { return dynamic_cast<T*>(child(tag)); }
    template <class T> T* child(std::string_view name) const { return dynamic_cast<T*>(child(name)); }
    Scene* scene() const;
    bool isRunning() const { return running; }   // in the scene that plays
    bool isShown() const;                        // visible, and all above it too

    // Actions
    Running* run(Action action, int tag = -1);
    Running* action(int tag) const;              // null when none with this tag is at work
    void stop(int tag);
    void stopActions();
    bool isActing() const;
    Running* after(float seconds, std::function<void()> then);

    // Timers. The same name again is the same timer with a new interval, so a second one on a node needs a name.
    // One shorter than a step catches up: one call for every interval that has passed.
    void every(float seconds, std::function<void(float dt)> call, const std::string& name = "");
    void everyStep(std::function<void(float dt)> call, const std::string& name = "step");
    void stopTimer(const std::string& name = "");
    void stopEveryStep() { stopTimer("step"); }
    void stopTimers();

    // Holds this node's actions, timers and skeleton; its children go on.
    void pause();
    void resume();
    bool isPaused() const;
    bool standsStill() const { return paused || frozen; }   // paused itself, or held with its scene

    // Touches and keys
    TouchListener* onTouch(Ref<TouchListener> listener);
    TouchListener* onTouch(std::function<bool(const Touch&)> began, std::function<void(const Touch&)> moved = {},
                           std::function<void(const Touch&)> ended = {}, bool swallows = true);
    void stopTouches();
    void onKey(std::function<void(Key)> released);

    // For callbacks that may come late: does nothing once the node is gone.
    template <class Call> auto whileHere(Call call) {
        return [here = Weak<Node>(this), call = std::move(call)](auto&&... what) { if (here.get()) call(what...); };
    }

    // Spaces
    Affine toParent() const;
    Affine toWorld() const;
    Point toWorld(Point p) const { return toWorld() * p; }
    Point toLocal(Point world) const { return toWorld().inverse() * world; }
    bool covers(Point world) const { return Rect({}, size).has(toLocal(world)); }  // turned or not
    virtual Rect box() const;                    // in the parent's space
    Rect worldBox() const;
    Point middle() const { return size.middle(); }

    Body* body() const { return physics; }
    void setBody(Ref<Body>);

    // For new kinds of nodes
    virtual void enter();                        // the scene begins to run, or the node comes into it
    virtual void leave();
    virtual void hold(bool);                     // freezes with its scene what runs at this moment, here and below; or unfreezes it
    virtual void advance(float);                 // each step after the actions: skeletons and particles move
    virtual void visit(Painter&, const Affine& parent, Color handed = white);  // itself and all below
    virtual void draw(Painter&, const Affine& /*world*/, Color) {}  // itself alone
    virtual bool opensTo(Point) const { return true; }  // can a finger there reach what lies in it

protected:
    mutable std::vector<Ref<Node>> kids;         // put in drawing order when somebody asks
    void sortChildren() const;

private:
    friend class Engine;
    friend class Scene;
    friend class NodeList;
    struct Work;                                 // its actions, timers and listeners
    void attach(Ref<Node> child);
    void detach();
    void dropWork();
    Work& working();
    void act(float dt);
    void tick(float dt);
    Node* owner = nullptr;
    std::unique_ptr<Work> work;
    Ref<Body> physics;
    int added = 0;                               // the order of adding
    int seats[2] = {-1, -1};                     // its index in each of the engine's lists (NodeList)
    bool running = false, paused = false, frozen = false;
};

// A layer as large as the view: the usual holder of a screen, a stage, a panel.
class Layer : public Node {
public:
    static Ref<Layer> create() { return make<Layer>(); }
    Layer();
};
