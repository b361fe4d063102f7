#pragma once
#include "draw/Sprite.h"
#include "widget/TableView.h"

class Menu;
class MenuItem;
class Skeleton;

// Cards side by side that a finger pushes along, or two arrows that show where there are more, unless they have no frames.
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

    void reload(Rect window, bool bounces);
    void refill(int index);
    void scrollTo(float offset, bool glides);
    TableView* table;

private:
    void fill(Node* cell, int index);
    void push(int way);                    // 1: the left arrow
    void showArrows();
    Plan plan;
    Menu* arrows;                          // unless all cards are in sight
    MenuItem *leftArrow = nullptr, *rightArrow = nullptr;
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
