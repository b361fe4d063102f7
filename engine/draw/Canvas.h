#pragma once
#include "draw/Sprite.h"

// A picture to paint on, in exact pixels. Painting happens at the call, whether or not anybody draws the
// scene. Its points count from its lower-left corner.
class Canvas : public Sprite {
public:
    static Ref<Canvas> create(int width, int height);
    void wipe(Color = ::clear);
    void paint(Node*, Blend = Blend::Over);              // a node as it stands, in a scene or not
    void stroke(Point from, Point to, float width, Color, Blend = Blend::Over);  // round ends
    void paintEach(Node* brush, std::span<const Point> places, Blend = Blend::Over);  // the same brush many times
    Image read() const;                                  // upright
    bool savePng(const std::string& path) const;         // false when it can't be written
    bool saveJpeg(const std::string& path, int quality = 90) const;

    static Image snapshot(Node*, Size);                  // the running scene, for photos and tests
};
