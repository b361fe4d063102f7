#pragma once
#include "scene/Node.h"

// Things that a finger carries to a target. One that isn't taken there flies home.
//
//     drag = Drag({.hover = [this](int, Point at) { return basket->box().has(at); },
//                  .drop = [this](int i, Point at) { return basket->box().has(at) && putInBasket(i); }});
//     for (auto fruit : fruits) drag.add(fruit);
//
// Things are numbered in the order of adding. Points are in the space of the thing's parent.
class Drag {
public:
    struct Settings {
        float reach = 0;                              // picked within so many points of its place; 0: inside its box
        bool jumpsToFinger = true;                    // at the pick; otherwise with the first move
        float heldScale = 0;                          // 0: as it lay
        float beckons = 0;                            // how large those that lie there beat in turn, while none is in hand
        float pulse = 1.1f;                           // how large it beats while `hover` says yes
        float backSeconds = 0.1f;                     // the flight home; 0: at once
        float backSpeed = 0;                          // or in points a second
        std::function<void(int)> picked;
        std::function<bool(int, Point)> hover;        // at every move. A target that swells does it here
        std::function<bool(int, Point)> drop;         // yes: taken. It stays where it is, and is the game's from now on
        std::function<void(int)> home;                // back again: the pick has stopped its actions, so start its hint anew
    };
    Drag() = default;
    explicit Drag(Settings settings) : settings(std::move(settings)) {}

    // Its home is where and how it lies now. A stand-in is a hidden brother that is carried in its stead.
    void add(Node* thing, Node* standIn = nullptr);
    int held() const { return inHand; }               // -1: none
    bool isTap() const { return hasOnlyTapped; }      // for `drop`: the finger hasn't carried it anywhere

    bool began(const Touch&);                         // of the things in reach, the nearest; first of those that are drawn there
    void moved(const Touch&);
    void ended(const Touch&);

private:
    struct Thing {
        Ref<Node> lying, carried;
        Point home;
        Axes scale;
        int z;
        bool taken = false;
    };
    float away(const Thing&, const Touch&) const;     // from the finger
    void pick(int index);
    void holdStill(const Thing&) const;
    void beckon(bool on = true);
    static void flyHome(int index, const Thing&, const Settings&);

    Settings settings;
    std::vector<Thing> things;
    int inHand = -1;
    bool pulsing = false, hasOnlyTapped = false;
};
