#pragma once
#include "scene/Node.h"

class MenuItem;
class StoryScene;
class TableView;

// The bar that slides in from the top of a story's page: a small picture of each page, and the way home.
class PageBar : public Layer {
public:
    explicit PageBar(StoryScene*);
    void menuCancelCallback();             // it slides away
    bool isUnder(Point) const;
    bool optionOpen = false;

private:
    void menuOptionCallback();
    void slide(bool open);
    Ref<Node> pageCell(TableView*, int index);
    const int pageNo;
    Layer* optionLayer;
    MenuItem* optionItem;
};
