#pragma once
#include "draw/Sprite.h"

// A picture that tells all that a finger does on it. What it shows (see Sprite) it shows while nobody
// holds it.
class Button : public Sprite {
public:
    enum class Event { Began, Moved, Ended, Cancelled };   // Cancelled: also when the finger is lifted elsewhere
    static Ref<Button> create(Ref<Frame> normal, Ref<Frame> pressed = nullptr, Ref<Frame> disabled = nullptr);
    Button();
    std::function<void(Button*, Event)> onTouchEvent;
    std::function<void(Button*)> onPress;  // the finger was lifted on it
    bool enabled = true;
    TouchListener* listener;               // may let the touch pass on: `listener->swallows = false`
    float pressedZoom = 0.05f;             // grows by this share while held
    Ref<Frame> pressed, disabled;
    bool isHeld() const { return held; }
    void leave() override;
    void visit(Painter&, const Affine&, Color) override;

private:
    void happened(Event);
    bool touched = false, held = false;    // held: the finger is on it, too
};
