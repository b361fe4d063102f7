#include "widget/Button.h"
#include "base/Tell.h"

Ref<Button> Button::create(Ref<Frame> normal, Ref<Frame> pressed, Ref<Frame> disabled) {
    auto button = make<Button>();
    button->show(normal);
    button->pressed = pressed;
    button->disabled = disabled;
    return button;
}

Button::Button() {
    auto isOn = [this](const Touch& t) { return covers(t.at) || (t.isTap() && covers(t.start)); };
    auto finish = [this](Event how) {
        touched = held = false;
        happened(how);
        if (how == Event::Ended && enabled) tell(onPress, this);
    };
    auto began = [this, isOn](const Touch& t) {
        if (touched || !enabled || !isOn(t)) return false;
        touched = held = true;
        happened(Event::Began);
        return true;
    };
    auto moved = [this, isOn](const Touch& t) {
        held = isOn(t);
        happened(Event::Moved);
    };
    listener = onTouch(began, moved, [isOn, finish](const Touch& t) { finish(isOn(t) ? Event::Ended : Event::Cancelled); });
    listener->cancelled = [finish](const Touch&) { finish(Event::Cancelled); };
}

void Button::happened(Event event) { tell(onTouchEvent, this, event); }

void Button::leave() {
    touched = held = false;
    Sprite::leave();
}

void Button::visit(Painter& painter, const Affine& parent, Color look) {
    Ref<Frame> now = !enabled && disabled ? disabled : held && pressed ? pressed : shown;
    std::swap(now, shown);
    Axes usual = scale;
    if (held) scale *= 1 + pressedZoom;
    Sprite::visit(painter, parent, look);
    scale = usual;
    std::swap(now, shown);
}
