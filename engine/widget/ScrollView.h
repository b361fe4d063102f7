#pragma once
#include "scene/Node.h"

// A window onto something larger that the finger drags. It claims a touch but lets it pass on, so that
// what lies in it or behind it can be touched too.
class ScrollView : public Layer {
public:
    enum class Way { Horizontal, Vertical, Both };
    static Ref<ScrollView> create(Size window, Ref<Node> content, Way way = Way::Both);
    ScrollView();
    Node* content() const { return inside; }
    void setContentSize(Size);
    Point offset() const;                  // where the content's lower-left corner stands in the window
    void scrollTo(Point offset, float seconds = 0);
    Point minOffset() const, maxOffset() const;
    bool bounces = true;
    bool enabled = true;                   // for fingers
    bool isDragging() const { return dragging; }
    std::function<void(ScrollView*)> onScroll;
    Way way = Way::Both;
    void leave() override;
    bool opensTo(Point world) const override { return covers(world); }
    void visit(Painter&, const Affine&, Color) override;
    void advance(float dt) override;

protected:
    virtual void scrolled() {}
    virtual void touched(const Touch&) {}                  // a finger came down on what stood still
    virtual void released(const Touch&, bool /*tapped*/) {}  // it went up again, or began to drag
    void noticeScroll();
    Point bounded(Point offset) const;
    Ref<Node> inside;
    bool dragging = false;

private:
    bool began(const Touch&);
    void moved(const Touch&);
    void ended(const Touch&, bool cancelled);
    void glide(float dt);
    Ref<Running> travel;                                   // an animated scroll
    static constexpr int none = -1;
    int finger = none;                                     // that is down on it
    bool caught = false;                                   // the finger stopped a list that moved
    bool loose = false;                                    // let go by a finger, and not at rest yet
    Point speed;                                           // in points a second
    Point pulled, seen;                                    // by the finger in this step; the offset when onScroll was last called
};
