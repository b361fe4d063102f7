#pragma once
#include "draw/Sprite.h"

// A picture to paint on, as sharp as the screen or in so many pixels for a point. Painting happens at the call, whether or
// not anybody draws the scene. Its points count from its lower-left corner.
class Canvas : public Sprite {
public:
    static Ref<Canvas> create(int width, int height, int density = Texture::sharpness);   // clear
    void wipe(Color = clear);
    void paint(Node*, Blend = Blend::Over);              // a node as it stands, in a scene or not
    void stroke(Point from, Point to, float width, Color, Blend = Blend::Over);  // round ends
    void paintEach(Node* brush, std::span<const Point> places, Blend = Blend::Over);  // the same brush many times
    void copy(const Canvas*);                            // becomes the same picture
    Texture* texture() const { return shown->texture; }
    Image read() const { return texture()->read(); }     // upright
    bool savePng(const std::string& path) const { return read().savePng(path); }   // false when it can't be written
    bool saveJpeg(const std::string& path, int quality = 90) const { return read().saveJpeg(path, quality); }

    static Image snapshot(Node*, Size, int density = 1); // the running scene, for photos and tests

private:
    void painting(Blend, const std::function<void(Painter&)>& work);
};
