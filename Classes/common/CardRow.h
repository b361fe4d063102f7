#pragma once
#include "draw/Sprite.h"
#include "widget/TableView.h"
#include <optional>

class Skeleton;

// Cards side by side that a finger pushes along, between two arrows that tell where there are more.
class CardRow : public Node {
public:
    struct Plan {
        Size cell;
        std::function<int()> count;
        std::function<void(Node* card, int index)> fill;   // around its origin, the cell's middle; it may move and scale it
        std::function<void(int index)> onTap;
        float grows = 1.05f;               // under a finger
        struct { const char* frames = "arrow_{}.png"; Point left, right; float scale = 1; } arrows;
    };
    explicit CardRow(Plan);

    // `end` is the offset from which the right arrow is pale. Without one, there are no arrows.
    void reload(Rect window, bool bounces, std::optional<float> end = {});
    void refill(int index);
    void scrollTo(float offset, bool glides);
    TableView* table;

private:
    void fill(Node* cell, int index);
    void showArrows();
    Plan plan;
    Sprite *leftArrow, *rightArrow;
    std::optional<float> end;
};

// Somebody on a little stage, with a name below: breathing while it lives on the hub, else still and grey.
struct FigureCard {
    const char* frame;
    float width = 171;
    std::string name;
    Ref<Skeleton> figure;
    float feet = -79;
    bool isOnHub = true;
};
void fillCard(Node* card, const FigureCard&);
Ref<Skeleton> skeletonIfThere(const std::string& name, float scale = 1);
