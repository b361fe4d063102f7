#pragma once
#include "Engine.h"

// An opening in which somebody rises into sight from below, and sinks again. It stands by its middle.
class ResidentWindow : public Node {
public:
    static constexpr float slideSeconds = 0.5f;
    static Ref<ResidentWindow> create(Size size) { return make<ResidentWindow>(size); }
    explicit ResidentWindow(Size);

    void raise(Ref<Skeleton> resident);
    void sink();
    void vacate() { content->removeChildren(); }

private:
    Node* content;
};
