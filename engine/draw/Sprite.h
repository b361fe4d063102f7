#pragma once
#include "draw/Painter.h"
#include "draw/Sheet.h"
#include "scene/Node.h"
#include <fmt/core.h>

// A picture on the stage. One whose file or frame is missing is empty, with a line in the log; it takes the
// size of what it shows later.
class Sprite : public Node {
public:
    static Ref<Sprite> create() { return make<Sprite>(); }
    static Ref<Sprite> of(Ref<Frame>);
    static Ref<Sprite> of(Ref<Texture>);
    static Ref<Sprite> of(Ref<Texture>, Rect place);   // in points, from the top left
    // By a name, or by a format and what fills it: frame(thing.name), frame("star_{}.png", n)
    static Ref<Sprite> file(const std::string& path);
    static Ref<Sprite> frame(const std::string& name);
    template <class... A> requires (sizeof...(A) > 0) static Ref<Sprite> file(fmt::format_string<A...> path, A&&... args) {
        return file(fmt::format(path, std::forward<A>(args)...));
    }
    template <class... A> requires (sizeof...(A) > 0) static Ref<Sprite> frame(fmt::format_string<A...> name, A&&... args) {
        return frame(fmt::format(name, std::forward<A>(args)...));
    }
    Sprite() { anchor = {0.5f, 0.5f}; }

    void show(Ref<Frame>);                 // takes the frame's size too
    void showFrame(const std::string& name);
    template <class... A> requires (sizeof...(A) > 0) void showFrame(fmt::format_string<A...> name, A&&... args) {
        showFrame(fmt::format(name, std::forward<A>(args)...));
    }
    void showFile(const std::string& path);
    Frame* picture() const { return shown; }

    bool flippedX = false, flippedY = false;
    Blend blend = Blend::Over;
    Ref<Shader> shader;                    // its own way to colour the picture

    // Other colours for the same picture, by the program "shader/colorHSL.fsh"
    void InitHSL();                        // nothing is changed yet, or any more
    void SetH(float degrees) { shift("u_dH", degrees); }   // turns the hue
    void SetS(float change) { shift("u_dS", change); }     // saturation and lightness: -1 to 1
    void SetL(float change) { shift("u_dL", change); }

    void draw(Painter&, const Affine&, Color) override;

protected:
    Affine flipped(const Affine& world) const;
    Ref<Frame> shown;

private:
    void shift(const char* uniform, float by);
};

// A plain rectangle of one colour, by default as large as the view: dims, fades, backgrounds.
class ColorLayer : public Layer {
public:
    static Ref<ColorLayer> create(Color color);
    static Ref<ColorLayer> create(Color color, Size size);
    void draw(Painter&, const Affine&, Color) override;
};

// A picture whose edges keep their width while its middle stretches: boxes, bubbles, bars.
class NineSlice : public Sprite {
public:
    static Ref<NineSlice> of(Ref<Frame>, Size size, Rect centre = {});                  // centre: a third each way
    static Ref<NineSlice> frame(const std::string& name, Size size, Rect centre = {});
    static Ref<NineSlice> file(const std::string& path, Size size, Rect centre = {});
    Rect centre;                           // what stretches, in the picture's points from the top left
    void draw(Painter&, const Affine&, Color) override;
};

// A picture that repeats over any size and can scroll.
class TiledSprite : public Sprite {
public:
    static Ref<TiledSprite> file(const std::string& path, Size size);
    Point scroll;                          // in points
    void draw(Painter&, const Affine&, Color) override;
};

// Shows a part of a picture: bars that fill, rings that close. A flip mirrors the picture, not the way it fills.
class ProgressBar : public Sprite {
public:
    enum class Kind { Bar, Radial };
    static Ref<ProgressBar> create(Ref<Frame>, Kind kind = Kind::Bar);
    float percent = 0;                     // above 100 counts as 100
    Kind kind = Kind::Bar;
    Point midpoint;                        // where it grows from: a bar from the left, a ring around its middle
    Point rate{1, 0};                      // on each axis the part 1 - rate * (1 - percent / 100) of a bar shows
    bool reversed = false;                 // radial: anticlockwise
    void draw(Painter&, const Affine&, Color) override;

private:
    void drawRadial(Painter&, const Affine&, Color, float done);
};

// Lines, round-ended strokes and simple shapes.
class Drawing : public Node {
public:
    static Ref<Drawing> create() { return make<Drawing>(); }
    void line(Point from, Point to, Color, float width = 1);   // with round ends
    void polygon(const std::vector<Point>&, Color fill);       // convex
    void circle(Point middle, float radius, Color, float width = 1);
    void wipe();
    Blend blend = Blend::Over;
    void draw(Painter&, const Affine&, Color) override;

private:
    uint16_t outline(const std::vector<Point>&, Color);
    void inside(uint16_t first, size_t count);
    void between(uint16_t a, uint16_t b, size_t count);
    std::vector<Vertex> corners;
    std::vector<uint16_t> order;
};
