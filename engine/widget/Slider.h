#pragma once
#include "draw/Sprite.h"

// A thumb that a finger moves along a track; the filled track shows up to it.
class Slider : public Node {
public:
    static Ref<Slider> create(Ref<Sprite> track, Ref<Sprite> filled, Ref<Sprite> thumb);
    void set(float from, float to, float value);   // silently
    float value() const { return now; }
    std::function<void(float)> onChange;
    bool enabled = true;
    Slider();
    void leave() override;

private:
    void follow(const Touch&);
    void layOut();
    Ref<Sprite> track, thumb;
    Ref<ProgressBar> filled;
    bool held = false;
    float from = 0, to = 1, now = 0;
};
