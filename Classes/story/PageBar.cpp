#include "story/PageBar.h"
#include "RSC.h"
#include "Sounds.h"
#include "common/MyMenuItem.h"
#include "story/StoryScene.h"

namespace {
constexpr float barHeight = 100;
constexpr Size cellSize{128, 80};
constexpr float endWidth = 90, tableWidth = 824, slideSeconds = 0.2f;
constexpr int pagesBefore = 3;             // that stay in view left of the open one
enum CellTag { Picture = 10, Number = 11 };
}

PageBar::PageBar(StoryScene* scene) : pageNo(scene->pageNo) {
    auto [W, H] = size;
    int total = scene->page.total;
    optionItem = add(Menu::create())->add(
        MyMenuItem::create(commonImage("btn/story_in_bar_icon.png"), [this](MenuItem*) { menuOptionCallback(); }), {W - 50, H - 50});

    optionLayer = add(Layer::create(), {0, barHeight});
    optionLayer->add(ColorLayer::create({0, 0, 0, 150}, {W, barHeight}), {0, H - barHeight});
    for (float x : {0.0f, W - endWidth}) optionLayer->add(ColorLayer::create({0, 0, 0, 100}, {endWidth, barHeight}), {x, H - barHeight});
    auto ends = optionLayer->add(Menu::create());
    ends->add(MyMenuItem::create("home.png", [scene](MenuItem*) { scene->menuHomeCallback(); }), {endWidth / 2, H - 50});
    ends->add(MyMenuItem::create("story_cancel.png", [this](MenuItem*) { menuCancelCallback(); }), {W - endWidth / 2, H - 50});

    TableView::Source pages;
    pages.count = [total] { return std::clamp(total, 0, 1000); };
    pages.cellSize = [](int) { return cellSize; };
    pages.cell = [this](TableView* table, int index) { return pageCell(table, index); };
    pages.onHold = [this](TableView*, Node* cell, bool held) {
        held &= cell->tag + 1 != pageNo;
        if (held) cell->z = 1;
        cell->child(Picture)->scale = held ? 1.1f : 1;
    };
    pages.onPress = [=, this](TableView*, Node* cell, Point) {
        if (cell->tag + 1 == pageNo) return;
        playThemeEffect("ui_base_1.mp3");
        scene->nextScene(cell->tag + 1);
    };
    auto pageTable = optionLayer->add(TableView::create({tableWidth, barHeight}, pages, TableView::Way::Horizontal), {100, H - barHeight});
    if (pageNo + pagesBefore >= total) pageTable->scrollTo({std::min(0.0f, tableWidth + 2 - cellSize.width * total), 0});
    else if (pageNo > pagesBefore + 1) pageTable->scrollTo({cellSize.width * (pagesBefore + 1 - pageNo), 0});
    optionLayer->visible = false;
}

bool PageBar::isUnder(Point finger) const { return optionOpen && finger.y > size.height - barHeight; }

Ref<Node> PageBar::pageCell(TableView* table, int index) {
    auto cell = table->reuse();
    if (!cell) {
        cell = Node::create();
        cell->size = cellSize;
        cell->add(Sprite::create(), {64, 50})->tag = Picture;
        cell->add(ColorLayer::create({0, 0, 0, 200}, {30, 30}), {0, 60}, 1);
        cell->add(Label::create("", {.size = 25, .outline = 5}), {15, 75}, 2)->tag = Number;
    }
    bool isOpen = index + 1 == pageNo;
    auto picture = cell->child<Sprite>(Picture);
    picture->showFrame("sum_p{}.png", index + 1);
    picture->opacity = isOpen ? 150 : 255;
    picture->color = isOpen ? Color(150, 150, 150) : white;
    cell->child<Label>(Number)->setText(std::to_string(index + 1));
    return cell;
}

void PageBar::menuOptionCallback() {
    playThemeEffect("ui_base_1.mp3");
    slide(true);
}

void PageBar::menuCancelCallback() {
    playThemeEffect("ui_base_2.mp3");
    slide(false);
}

void PageBar::slide(bool open) {
    optionOpen = open;
    optionItem->visible = optionItem->enabled = !open;
    optionLayer->stopActions();
    optionLayer->run(open ? sequence(show(), moveTo(slideSeconds, {})) : sequence(moveTo(slideSeconds, {0, barHeight}), hide()));
}
