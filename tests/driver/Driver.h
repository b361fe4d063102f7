#pragma once
#include "play/Games.h"
#include "driver/ScriptedHost.h"
#include "scene/Engine.h"
#include <fmt/format.h>
#include <optional>

class GameFormatLayer;
namespace sight { class Ground; }

enum class Language { Korean = 1, English = 2 };

// Where a finger goes: a thing by its name ("soap.png", "hero.json"), its node, or a place.
//
// A thing is touched at a random one of its visible pixels, and what is dragged is let go on one of its goal's; if either is hidden,
// off the screen or covered, the test fails. As with small hands, a tap slides up to 15 points.
struct Aim {
    Aim(Point at) : place(at) {}
    template <class X, class Y> requires std::is_arithmetic_v<X> Aim(X x, Y y) : place(x, y) {}
    Aim(const Node*);
    template <class T> Aim(const Ref<T>& node) : Aim(node.get()) {}
    Aim(const Node*, Point inIt);                    // a place in its coordinates: for a ring, or a tool with a handle
    Aim(const std::string& name);
    Aim(const char* name) : Aim(std::string(name)) {}
    Point at() const;                                // where to touch it now, or to drop something
    bool isMissedAt(Point) const;                    // the thing is seen elsewhere
    Rect box() const;
    Point foot() const;                              // where it stands
    const Node* node() const;                        // null for a place
    bool isThere() const;                            // shown, and on the screen; a place always is

private:
    const Node* seen() const;
    [[noreturn]] void fail(const Node*, const char* fault) const;
    Point place;
    bool isInIt = false;
    Ref<Node> given;
    std::string name;
};

// Plays the app as a child would, only faster: time passes in steps of 1/60 s, when it is told to.
//
//     play({Theme::Bexa, 0, 0}).wait(3).tap(512, 300).drag({200, 300}, {600, 300}).picture("bus.png");
//
// HTTP requests and unpacking take real time, and the steps wait for them. With a window, everything runs in real time.
class Driver {
public:
    virtual ~Driver() = default;
    Driver& wait(float seconds);
    Driver& until(const std::function<bool()>& holds, float seconds = 60);  // throws if it doesn't hold by then
    Driver& untilShown(const std::string& text, float seconds = 60);
    Driver& step() { return steps(1); }
    Driver& steps(int count);
    bool waitsForAnswers = true;                     // for HTTP and unpacking; false: time goes on meanwhile
    float fastest = 1e6f;                            // the finger's top speed, in points a second

    Driver& tap(float x, float y) { return tap(Point(x, y)); }
    Driver& tap(Aim);
    Driver& press(const std::string& text);          // the button that says so
    Driver& unlock();                                // as a grown-up, who reads what the lock asks for
    Driver& drag(Aim from, Aim to, float seconds = 0.3f);   // a thing's middle comes there, wherever the finger holds it
    Driver& trace(const std::vector<Point>& way, float seconds = 1);        // one stroke through all of them
    Driver& lead(Aim figure, Aim to, const sight::Ground&); // on a path round the walls, waiting for the figure to follow
    Driver& hold(Aim, float seconds);
    Driver& hold(Aim, const std::function<bool()>& until);
    Driver& circle(Aim, float radius, float turns = 1, float secondsEach = 1);   // clockwise from the top; below 0 the other way
    Driver& rub(Aim, std::function<bool()> isEnough = {}, std::optional<Aim> tool = {});   // to and fro over all that is still visible of it,
                                                     // until it is gone; with a tool, if one is given
    Driver& rub(Rect area, std::optional<Aim> tool = {}, float gap = 30);   // in lines so far apart; with a tool, if one is given
    Driver& finish(GameFormatLayer* = nullptr);      // plays a wipe, stickers, a search or a jigsaw by the picture alone; by default the next in play
    Driver& down(Point, long finger = 0);
    Driver& move(Point, long finger = 0);
    Driver& up(Point, long finger = 0);
    Driver& back();                                  // the device's back key
    virtual void ready() {}                          // called before each touch of an Aim, so that a slow child can think first.
                                                     // A walk that waits for the right moment to touch calls it before waiting

    Driver& picture(const std::string& file);        // a PNG below build/pictures/, unless it is a full path
    virtual Driver& look(const std::string& name) { return picture(name + ".png"); }   // in a walk: onto its contact sheet
    Node* thing(const std::string& name) const;      // by its frame, file or node name, perhaps with * or ?: the front one on the screen, or throws
    std::vector<Ref<Node>> things(const std::string& name) const;   // all on the screen, the front one last
    bool sees(const std::string& name) const { return !things(name).empty(); }
    bool shows(const std::string& text) const { return find(text); }   // as a label, or a part of one
    bool hears(const std::string& file) const;       // a sound of this name, at the moment
    const Node* find(const std::string& text) const;
    template <class T> T* first() const { return first<T>(engine().scene()); }   // the first node of a kind

protected:
    bool isTouching = false;                         // with its first finger
    virtual void stepped() {}
    virtual void touched(Point, bool /*isNewStroke*/) {}

private:
    bool isReadyFor(const Aim&);                     // false: a stray touch in ready() has removed it, so nothing is left to do
    void glide(Point from, Point to, float seconds);
    void pass(int steps, const std::function<bool()>& isEnough = {});
    template <class T> static T* first(Node* node) {
        if (!node) return nullptr;
        if (auto found = dynamic_cast<T*>(node)) return found;
        for (auto& child : node->children())
            if (auto found = first<T>(child)) return found;
        return nullptr;
    }
};

// A new installation: an empty home folder, which is deleted when the process ends.
void moveIn(const std::string& deviceLanguage = "en");
void unpackHost(const std::string& archive);         // a zip of the content host, into the home

// A new home after its first start: the default resources are there, and the child's first character.
void settleIn(Theme, Language = Language::English);

// A game in such a home, with its pack in place.
Driver play(const GameId&, Language = Language::English);

// In the home as it is: any scene, or the app from its launch.
Driver play(Ref<Scene>);
Driver launch();
