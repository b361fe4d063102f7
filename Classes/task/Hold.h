#pragma once
#include "scene/Node.h"

// A thing that moves at a steady pace while a finger holds, and goes on from where it is at the next press.
//
//     tipping = Hold(bed, {.what = Hold::Rotation, .from = 0, .to = -30, .seconds = 3, .done = [this] { unload(); }});
//     tipping.press();      // the game says where a finger counts: on the bed, near a button
//     tipping.release();
class Hold {
public:
    enum What { Height, Rotation, Percent };          // its y; its degrees; how full a ProgressBar is
    struct Settings {
        What what = Height;
        float from = 0, to = 100;
        float seconds = 3;                            // for the whole way
        std::function<void(float value)> moved;       // for what goes along with it
        std::function<void()> done;
    };
    Hold() = default;
    Hold(Node* thing, Settings settings) : thing(thing), settings(std::move(settings)) {}

    void press();                                     // stops whatever else the thing does; nothing once it has arrived
    void release();

private:
    Weak<Node> thing;
    Settings settings;
    Ref<Running> motion;
};
