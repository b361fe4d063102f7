#pragma once
#include "draw/Sprite.h"

enum class Align { Left, Centre, Right };

struct TextStyle {
    float size = 24;
    Color color = white;
    Align align = Align::Centre;
    float wrap = 0;                        // the text's width, at which lines break; 0: as wide as it needs
    float outline = 0;
    Color outlineColor = black;
    Color shadow = clear;                  // none while it is clear
    Point shadowOffset{0, -2};
    float lineHeight = 0;                  // 0: the font's own
    float letterSpacing = 0;
    std::string font = "font/BMJUA_ttf.ttf";
    bool operator==(const TextStyle&) const = default;
};

// Text. Its size is known as soon as it is set; outline and shadow reach beyond it. Lines break between
// words, as Korean is read best, and inside a word only when it is wider than a line.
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
    struct Line { std::u32string letters; float width = 0; };
    float lineHeight() const;
    void layOut();
    void breakLines();
    void paint(float sharpness);
    std::string words;
    TextStyle look;
    std::vector<Line> lines;
    float painted = 0;                     // pixels a point when it was painted; 0: paint it anew
    Point corner;                          // of the painted picture, which is larger than the text
};
