#pragma once
#include "bones/Skeleton.h"

// Loose bolts, each of which is drilled home by a tap. The drill lies by while it isn't at work, and may be carried to a bolt, too.
//
//     drill = back->add(Drill::create({.bolt = "bolt.png", .places = {{329, 436}, {490, 436}}, .drill = pack("drill"),
//                                      .hint = "drill.png", .hintAt = {921, 47}, .done = [this] { next(); }}));
class Drill : public Node {
public:
    struct Settings {
        std::string bolt;                             // a frame, drilled 53 right of and 55 above its corner
        std::vector<Point> places;
        std::string drill;                            // a skeleton that plays its animation on a bolt, and stays as the tight one
        std::string animation = "animation";
        std::string hint;
        Point hintAt;
        float reach = 100;
        float rest = 2;                               // seconds until the next bolt may be tapped
        std::function<void(Point)> drilled;
        std::function<void()> done;                   // as the last one begins
    };
    static Ref<Drill> create(Settings settings) { return make<Drill>(std::move(settings)); }
    explicit Drill(Settings);
    bool began(const Touch&);                         // on a bolt, or on the drill
    void moved(const Touch&);
    void ended(const Touch&);

private:
    Ref<Sprite> boltAt(Point) const;                  // or none
    bool work(Point at);                              // whether there is a bolt

    Settings settings;
    std::vector<Ref<Sprite>> bolts;
    Ref<Sprite> hint;
    bool isCarried = false;
};
