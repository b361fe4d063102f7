/*
 * Shows a long list with nodes only for the cells that meet the window. reload measures all cells
 * into `starts` and empties the window; scrolled, which runs at each change of the offset, moves
 * cells that have left to `spare` and asks the source for those that are missing, which may take
 * one back through reuse(). A touch holds the cell under it until it is released, begins to drag
 * or the cell leaves the window.
 */
#include "widget/TableView.h"
#include "base/Tell.h"

Ref<TableView> TableView::create(Size window, Source source, Way way) {
    auto table = make<TableView>();
    table->size = window;
    table->way = way;
    table->source = std::move(source);
    table->inside = table->add(Node::create());
    table->reload();
    // The y axis points up, so the top of the list shows at the lowest offset.
    table->scrollTo(way == Way::Vertical ? table->minOffset() : Point());
    return table;
}

Ref<Node> TableView::reuse() {
    if (spare.empty()) return nullptr;
    auto cell = spare.back();
    spare.pop_back();
    return cell;
}

Node* TableView::cellAt(int index) const {
    for (auto& cell : cells)
        if (cell->tag == index && cell->parent() == inside) return cell;
    return nullptr;
}

// In the content, from its lower-left corner; the first cell is the uppermost or leftmost.
Rect TableView::place(int index) const {
    // `starts` has one entry more than there are cells. Heights of 50 and 70 give 0, 50, 120; the
    // first cell then lies at y = 120 - 50 = 70.
    float begin = starts[index], end = starts[index + 1];
    return way == Way::Vertical ? Rect(0, starts.back() - end, size.width, end - begin) : Rect(begin, 0, end - begin, size.height);
}

void TableView::reload() {
    holdCell(nullptr);
    bool vertical = way == Way::Vertical;
    // Taken before the content's size changes, as minOffset depends on it. With offset -500 and
    // minimum -600 it is 100; if the minimum becomes -800, the offset becomes -700.
    float fromTop = vertical ? offset().y - minOffset().y : 0;
    starts = {0};
    for (int i = 0, count = source.count(); i < count; i++) {
        Size cell = source.cellSize(i);
        starts.push_back(starts.back() + (vertical ? cell.height : cell.width));
    }
    setContentSize(vertical ? Size(size.width, starts.back()) : Size(starts.back(), size.height));
    for (auto& cell : std::exchange(cells, {})) {
        cell->remove();
        spare.push_back(cell);
    }
    scrollTo(bounded({offset().x, vertical ? minOffset().y + fromTop : offset().y}));
    // If the offset stayed the same, scrollTo reported nothing and the window is still empty.
    // Otherwise this finds the cells in place.
    scrolled();
}

void TableView::scrolled() {
    Rect window(-offset(), size);
    std::erase_if(cells, [&](Ref<Node>& cell) {
        if (cell->parent() == inside && cell->tag < int(starts.size()) - 1 && place(cell->tag).meets(window)) return false;
        if (cell == heldCell) holdCell(nullptr);
        cell->remove();
        spare.push_back(cell);
        return true;
    });
    for (int i = 0; i + 1 < int(starts.size()); i++) {
        Rect at = place(i);
        if (!at.meets(window) || cellAt(i)) continue;
        Ref<Node> cell = source.cell(this, i);
        // A source may give nothing; the place stays empty and is asked for again at the next
        // scroll.
        if (!cell) continue;
        cell->tag = i;
        inside->add(cell, {at.x + cell->anchor.x * at.width, at.y + cell->anchor.y * at.height});
        cells.push_back(cell);
    }
}

void TableView::holdCell(Ref<Node> cell) {
    auto before = std::exchange(heldCell, cell);
    if (before == cell) return;
    // The old cell is let go before the new one is held, so the source never has two held at once.
    if (before) tell(source.onHold, this, before, false);
    if (cell) tell(source.onHold, this, cell, true);
}

void TableView::touched(const Touch& touch) {
    Point at = inside->toLocal(touch.at);
    for (int i = 0; i + 1 < int(starts.size()); i++)
        if (place(i).has(at)) return holdCell(cellAt(i));
}

void TableView::released(const Touch& touch, bool tapped) {
    // Kept here, as holdCell empties `heldCell`. The source hears of the release before the press.
    Ref<Node> cell = heldCell;
    holdCell(nullptr);
    if (tapped && cell) tell(source.onPress, this, cell, touch.at);
}

void TableView::leave() {
    // Let go without telling the source.
    heldCell = nullptr;
    ScrollView::leave();
}
