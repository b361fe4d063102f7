#pragma once
#include "draw/Sprite.h"
#include "task/Turn.h"

// Nuts that are tightened one after the other, each by one turn of a wrench, clockwise. An arrow shows the way, but while a finger turns it.
//
//     wrench = back->add(Wrench::create({.nut = "nut.png", .wrench = "wrench.png", .hint = "arrow.png", .places = {{425, 403}, {553, 426}},
//                                        .done = [this] { next(); }}));
//     wrench->offer();
class Wrench : public Node {
public:
    struct Settings {
        std::string nut, wrench, hint;                // frames
        std::vector<Point> places;
        Point jaws{28 / 240.0f, 36 / 86.0f};          // the wrench's anchor
        Point tip{235, 54}, besideNut{86, -91};       // the end of its handle; where the hint lies
        bool loosens = false;                         // anticlockwise instead: the nut swells, and then it is gone
        std::function<void()> gripped;
        std::function<void(Point)> tightened;         // or loose
        std::function<void()> done;                   // when the wrench has left the last one
    };
    static Ref<Wrench> create(Settings settings) { return make<Wrench>(std::move(settings)); }
    explicit Wrench(Settings);
    void offer();                                     // wrench and arrow fade in on the first nut; on later ones they do by themselves

    bool began(const Touch&);                         // on its handle, or on the arrow
    void moved(const Touch& touch) { turn.moved(touch); }
    void ended(const Touch&);

private:
    Action rocking() const;
    void setOnNut();
    void leaveNut();

    Settings settings;
    std::vector<Ref<Sprite>> nuts;
    Ref<Sprite> wrench, hint;
    Turn turn;
    size_t tight = 0;
    bool isHeld = false;
};
