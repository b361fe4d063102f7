#pragma once
#include "draw/Sprite.h"
#include "task/Turn.h"

// Nuts that are tightened one after the other, each by one turn of a wrench, clockwise. An arrow shows the way.
//
//     wrench = back->add(Wrench::create({.nut = "nut.png", .wrench = "wrench.png", .hint = "arrow.png", .places = {{425, 403}, {553, 426}},
//                                        .done = [this] { next(); }}));
//     wrench->offer();
class Wrench : public Node {
public:
    struct Settings {
        std::string nut, wrench, hint;                // frames; the wrench is 240 x 86, with its jaws around (28, 36)
        std::vector<Point> places;
        std::function<void()> gripped;
        std::function<void(Point)> tightened;
        std::function<void()> done;                   // when the wrench has left the last one
    };
    static Ref<Wrench> create(Settings settings) { return make<Wrench>(std::move(settings)); }
    explicit Wrench(Settings);
    void offer();                                     // wrench and arrow fade in on the first nut; on later ones they do by themselves

    bool began(const Touch&);                         // on its handle
    void moved(const Touch& touch) { turn.moved(touch); }
    void ended(const Touch& touch) { turn.ended(touch); }

private:
    void setOnNut();
    void leaveNut();

    Settings settings;
    std::vector<Ref<Sprite>> nuts;
    Ref<Sprite> wrench, hint;
    Turn turn;
    size_t tight = 0;
};
