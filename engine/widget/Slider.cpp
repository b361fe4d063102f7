/*
 * Keeps a value between two ends and shows it as the thumb's place and the filled part of the
 * track. A touch that begins near enough goes to follow, which turns its place into a value, lays
 * out the parts and tells onChange; set takes the same way without telling.
 */
#include "widget/Slider.h"
#include "base/Tell.h"

Ref<Slider> Slider::create(Ref<Sprite> track, Ref<Sprite> filled, Ref<Sprite> thumb) {
    auto slider = make<Slider>();
    slider->size = track->size;
    slider->track = slider->add(track, slider->middle());
    slider->filled = slider->add(ProgressBar::create(filled->picture()), slider->middle());
    slider->thumb = slider->add(thumb);
    slider->layOut();
    return slider;
}

void Slider::set(float least, float most, float value) {
    from = least;
    to = most;
    // The ends may be given in falling order, while clamp needs the lower one first.
    now = std::clamp(value, std::min(from, to), std::max(from, to));
    layOut();
}

void Slider::layOut() {
    // From 10 to 30, a value of 15 is a share of 0.25. Equal ends would divide by zero.
    float share = to == from ? 0 : (now - from) / (to - from);
    filled->percent = share * 100;
    thumb->position = {size.width * share, size.height / 2};
}

void Slider::follow(const Touch& touch) {
    float share = std::clamp(toLocal(touch.at).x / size.width, 0.0f, 1.0f);
    float before = std::exchange(now, from + (to - from) * share);
    layOut();
    // Moving on beyond an end changes nothing, and so tells nothing.
    if (now != before) tell(onChange, now);
}

Slider::Slider() {
    anchor = {0.5f, 0.5f};
    auto began = [this](const Touch& t) {
        Rect reach = Rect({}, size).grown(std::max(thumb->size.width, thumb->size.height) / 2);  // the thumb reaches beyond the track
        if (held || !enabled || !reach.has(toLocal(t.at))) return false;
        held = true;
        follow(t);
        return true;
    };
    onTouch(began, [this](const Touch& t) { follow(t); }, [this](const Touch&) { held = false; });
}

void Slider::leave() {
    held = false;
    Node::leave();
}
