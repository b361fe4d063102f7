#pragma once
#include "bones/Skeleton.h"

// Spots of dirt that fade under a spray, which follows the finger. What has faded stays so when the finger lifts.
//
//     rinse = back->add(Rinse::create({.sprayer = pack("spray"), .spots = {{"mud_1.png", {457, 408}}}, .done = [this] { next(); }}));
class Rinse : public Node {
public:
    struct Spot { std::string frame; Point at; };
    struct Settings {
        std::string sprayer;                          // a skeleton that plays "1"
        std::vector<Spot> spots;
        float reach = 150;
        float rate = 60, faster = 0;                  // of 255 a second; and so much more for each spot that is gone
        std::function<void(bool on)> switched;        // for the sound
        std::function<void(Sprite*)> cleaned;
        std::function<void()> done;
    };
    static Ref<Rinse> create(Settings settings) { return make<Rinse>(std::move(settings)); }
    explicit Rinse(Settings);

    bool began(const Touch&);                         // anywhere
    void moved(const Touch& touch) { sprayer->position = toLocal(touch.at); }
    void ended(const Touch&) { turnOff(); }

private:
    void wash(float dt);
    void turnOff();

    Settings settings;
    std::vector<Ref<Sprite>> spots;
    Ref<Skeleton> sprayer;
};
