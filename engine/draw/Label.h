#pragma once
#include "draw/Sprite.h"

enum class Align { Left, Centre, Right };

struct TextStyle {
    float size = 24;
    Color color = white;
    Align align = Align::Centre;
    float wrap = 0;                        // the width at which lines break; 0: never
    float height = 0;                      // of the whole text; 0: as high as it needs
    float outline = 0;
    Color outlineColor = black;
    Color shadow = clear;                  // none while it is clear
    Point shadowOffset{0, -2};
    float lineHeight = 0;                  // 0: the font's own
    float letterSpacing = 0;
    std::string font = "font/BMJUA_ttf.ttf";
};

// Text. Its size is known as soon as it is set.
class Label : public Sprite {
public:
    static Ref<Label> create(const std::string& text, TextStyle style = {});
    static Ref<Label> create(const std::string& text, float size, Color color = white);
    void setText(const std::string&);
    void setStyle(TextStyle);
    void fit(float width);                 // smaller letters until it is no wider; never larger ones
    const std::string& text() const { return words; }
    const TextStyle& style() const { return look; }
    void draw(Painter&, const Affine&, Color) override;

private:
    void layOut();
    std::string words;
    TextStyle look;
};
