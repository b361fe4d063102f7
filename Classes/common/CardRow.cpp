#include "common/CardRow.h"
#include "Engine.h"
#include "Sounds.h"
#include "widget/Menu.h"

namespace {
constexpr int pale = 150;
constexpr float glideSeconds = 0.15f;
constexpr float cardHeight = 275;
constexpr Color grey{166, 166, 166};
}

CardRow::CardRow(Plan given) : plan(std::move(given)) {
    table = add(TableView::create({}, {
        .count = plan.count,
        .cellSize = [this](int) { return plan.cell; },
        .cell = [this](TableView* table, int index) {
            auto cell = table->reuse();
            if (!cell) cell = Node::create();
            fill(cell, index);
            return cell;
        },
        .onPress = [this](TableView*, Node* cell, Point) { plan.onTap(cell->tag); },
        .onHold = [this](TableView*, Node* cell, bool held) { cell->children().front()->scale = held ? plan.grows : 1; },
    }, TableView::Way::Horizontal));
    table->onScroll = [this](ScrollView*) { showArrows(); };

    arrows = add(Menu::create());
    auto arrow = [this](const char* side, Point at, int way) {
        auto picture = Sprite::frame(fmt::format(fmt::runtime(plan.arrows.frames), side));
        auto button = arrows->add(MenuItem::area({picture->size.width + 8, picture->size.height + 36}, [this, way](MenuItem*) { push(way); }), at);
        button->add(picture, button->middle());
        button->scale = plan.arrows.scale;
        return button;
    };
    if (!plan.arrows.frames) return;
    leftArrow = arrow("l", plan.arrows.left, 1);
    rightArrow = arrow("r", plan.arrows.right, -1);
    arrows->visible = false;               // until there are cards
}

void CardRow::fill(Node* cell, int index) {
    cell->removeChildren();
    cell->size = plan.cell;
    auto growing = cell->add(Node::create(), cell->middle());
    plan.fill(growing->add(Node::create()), index);
}

void CardRow::reload(Rect window, bool bounces) {
    table->position = {window.x, window.y};
    table->size = window.size();
    table->bounces = bounces;
    table->reload();
    showArrows();
}

void CardRow::refill(int index) {
    if (auto cell = table->cellAt(index)) fill(cell, index);
}

void CardRow::scrollTo(float offset, bool glides) { table->scrollTo({offset, 0}, glides ? glideSeconds : 0); }

// By nearly all cards in sight, so that one of them stays
void CardRow::push(int way) {
    playThemeEffect("ui_base_2.mp3");
    float cards = std::max(1.0f, std::floor(table->size.width / plan.cell.width) - 1);
    scrollTo(std::clamp(table->offset().x + float(way) * cards * plan.cell.width, table->minOffset().x, 0.0f), true);
}

void CardRow::showArrows() {
    if (!leftArrow) return;
    float x = table->offset().x, end = table->minOffset().x;
    arrows->visible = end < 0;
    leftArrow->opacity = x >= 0 ? pale : 255;
    rightArrow->opacity = x <= end ? pale : 255;
}

void fillCard(Node* card, const FigureCard& what) {
    Color tint = what.isOnHub ? white : grey;
    card->add(NineSlice::frame(what.frame, {what.width, cardHeight}));
    card->add(NineSlice::frame("character_back.png", {what.width - 20, 217}), {0, 19.5f})->color = tint;
    auto name = card->add(Label::create(what.name, {.size = 30, .outline = 2, .outlineColor = {74, 58, 92}}), {0, -112.5f});
    name->fit(what.width - 20);
    name->color = tint;
    if (!what.figure) return;
    card->add(what.figure, {0, what.feet}, 2)->color = tint;
    if (what.isOnHub) what.figure->play("stand", true);
}

Ref<Skeleton> skeletonIfThere(const std::string& name, float scale) {
    return files::exists(name + ".json") ? Skeleton::create(name, scale) : nullptr;
}
