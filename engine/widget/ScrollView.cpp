/*
 * Moves a content node behind a clipped window: by finger, by an animated scroll, or by the speed
 * a finger left it. While a finger drags, moved adds up its way in `pulled` and advance makes a
 * speed of that; once it is lifted, glide uses the speed up and brings the content back within its
 * bounds. All these ways lead to noticeScroll, which compares with `seen` and reports only a real
 * change.
 */
#include "widget/ScrollView.h"
#include "base/Tell.h"
#include "draw/Painter.h"

constexpr float dragBegins = 20;           // points: less is a tap
constexpr float friction = 3, spring = 12; // a second
constexpr float slowest = 12;              // points a second

Ref<ScrollView> ScrollView::create(Size window, Ref<Node> content, Way way) {
    auto view = make<ScrollView>();
    view->size = window;
    view->way = way;
    view->inside = view->add(content);
    view->seen = content->position;
    return view;
}

ScrollView::ScrollView() {
    auto listener = onTouch([this](const Touch& t) { return began(t); }, [this](const Touch& t) { moved(t); }, [this](const Touch& t) { ended(t, false); }, false);
    listener->cancelled = [this](const Touch& t) { ended(t, true); };
}

void ScrollView::leave() {
    // A finger id left behind would make began refuse every later touch.
    finger = none;
    dragging = loose = false;
    Layer::leave();
}

void ScrollView::setContentSize(Size size) { inside->size = size; }
Point ScrollView::offset() const { return inside->position; }

// What is smaller than the window stays at its upper left.
Point ScrollView::minOffset() const {
    // Offsets are negative where the content is larger: 1000 high in a window of 400 gives y from
    // -600 to 0. If it is 100 high, minimum and maximum are both 300, which holds it at the top.
    return {std::min(0.0f, size.width - inside->size.width * inside->scale.x), size.height - inside->size.height * inside->scale.y};
}
Point ScrollView::maxOffset() const { return {0, std::max(0.0f, minOffset().y)}; }

Point ScrollView::bounded(Point p) const {
    Point low = minOffset(), high = maxOffset();
    return {std::clamp(p.x, low.x, high.x), std::clamp(p.y, low.y, high.y)};
}

void ScrollView::scrollTo(Point to, float seconds) {
    // Glide and animation both end here, or they would go on moving the content away from `to`.
    // The target is taken as it is, even out of bounds.
    loose = false;
    if (travel) travel->stop();
    travel = nullptr;
    if (seconds > 0) {
        travel = inside->run(moveTo(seconds, to));
    } else {
        inside->position = to;
        noticeScroll();
    }
}

void ScrollView::noticeScroll() {
    if (seen == inside->position) return;
    // Set before the calls, so that a handler that comes back here without having moved anything
    // ends at once.
    seen = inside->position;
    scrolled();
    tell(onScroll, this);
}

bool ScrollView::began(const Touch& touch) {
    if (finger != none || !enabled) return false;
    // Read before scrollTo, which clears both signs of movement.
    caught = loose || (travel && !travel->done());    // then the finger only stops it
    scrollTo(offset());
    finger = touch.id;
    dragging = false;
    pulled = speed = {};
    if (!caught) touched(touch);
    return true;
}

void ScrollView::moved(const Touch& touch) {
    if (touch.id != finger) return;
    if (!enabled) return ended(touch, true);   // the finger does something else now, and won't scroll again before it is lifted
    auto along = [this](Point p) { return Point(way == Way::Vertical ? 0 : p.x, way == Way::Horizontal ? 0 : p.y); };
    if (!dragging) {
        // Only the way along the scrolling direction counts: 30 points sideways and 5 down in a
        // vertical view are still a tap.
        if (along(touch.at - touch.start).length() < dragBegins) return;
        dragging = true;
        // Told once, here; ended then finds `dragging` set and doesn't tell it again.
        released(touch, false);
    }
    Point by = along(toLocal(touch.at) - toLocal(touch.before));
    Point to = offset() + by, inBounds = bounded(to);
    // With bounces, a direction that would leave the bounds goes half as far: a pull of 10 points
    // moves 5.
    if (!bounces) to = inBounds;
    else if (to.x != inBounds.x || to.y != inBounds.y) to = offset() + Point(to.x != inBounds.x ? by.x / 2 : by.x, to.y != inBounds.y ? by.y / 2 : by.y);
    pulled += to - offset();
    inside->position = to;
    noticeScroll();
}

void ScrollView::ended(const Touch& touch, bool cancelled) {
    if (touch.id != finger) return;
    finger = none;
    loose = enabled;
    if (!std::exchange(dragging, false) && !caught) released(touch, enabled && !cancelled && isShown());
}

void ScrollView::advance(float dt) {
    // The speed below is divided by dt.
    if (dt <= 0) return;
    if (finger != none) {
        // Smoothed over the steps: 10 points in 0.02 s are 500 a second, which makes 300 of a
        // speed of 0, then 420. A finger that rests before it is lifted lets the speed sink to 0.4
        // of itself each step.
        speed = speed * 0.4f + pulled * (0.6f / dt);
        pulled = {};
    } else if (loose) {
        glide(dt);
    }
    noticeScroll();
}

// Goes on as the finger left it, slower and slower; beyond the edge it comes back.
void ScrollView::glide(float dt) {
    Point at = offset();
    if (speed.length() > 0) {
        at += speed * dt;
        // The exponential makes the slowing independent of the step's length: after a third of a
        // second about 37% is left.
        speed = speed * std::exp(-friction * dt);
        if (speed.length() < slowest) speed = {};
    }
    Point home = bounded(at);
    if (at != home) {
        speed = speed * std::exp(-spring * dt);
        // A step of 0.05 s covers about 45% of the way home. The last half point is jumped, so
        // that the movement comes to an end.
        at = !bounces || at.distance(home) < 0.5f ? home : at + (home - at) * (1 - std::exp(-spring * dt));
    }
    inside->position = at;
    loose = speed.length() > 0 || at != home;
}

void ScrollView::visit(Painter& painter, const Affine& parent, Color look) {
    if (!visible) return;
    painter.clip((parent * toParent()).box({{}, size}));
    Layer::visit(painter, parent, look);
    painter.unclip();
}
