#pragma once
#include "draw/Clip.h"
#include "task/Hold.h"

// A scanner sinks over a vehicle while its button is held, and shows what is inside.
//
//     scan = stage->add(Scan::create({.scanner = "scanner.png", .window = pack("window.png"), .inside = "bones.png", .insideAt = truck->position,
//                                     .panel = {"desk.png", "button.png", "rim.png"}, .done = [this] { showResult(); }}));
//     scan->offer();
class Scan : public Node {
public:
    struct Settings {
        std::string scanner;                          // a frame; it waits above the screen, and ends 260 below its top
        std::string window;                           // a file, as large as the scanner's glass, whose middle is 8 above the scanner's
        std::string inside;
        Point insideAt;
        struct { std::string desk, button, rim; } panel;
        std::function<void(bool on)> switched;        // for the sound
        std::function<void()> done;                   // the scanner is gone, and the panel sinks away
    };
    static Ref<Scan> create(Settings settings) { return make<Scan>(std::move(settings)); }
    explicit Scan(Settings);
    void offer();                                     // the panel appears and the scanner looks in; then the button counts, for a finger that waits there, too

    bool began(const Touch&);                         // near the button
    void ended(const Touch&);

private:
    void press();
    void letGo();
    void arrive();

    Settings settings;
    Ref<Sprite> scanner, button;
    Ref<Clip> glass;
    Ref<Node> scanPanel;
    Hold sinking;
    bool isReady = false, isHeld = false;
};
