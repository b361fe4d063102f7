#include "common/LayerSelect.h"
#include "Sounds.h"
#include "Util.h"
#include "base/Log.h"
#include "common/Popup.h"

namespace {
constexpr Size card{160, 220}, frame{145, 210};
constexpr float widest = 824, nameSize = 30, faceWidth = 118;
constexpr int withoutScrolling = 5;
enum CardTag { Holder = 0, Face = 1, Name = 2 };

Ref<Node> makeCard() {
    auto cell = Node::create();
    cell->size = card;
    auto holder = cell->add(Node::create(), card.middle());
    holder->tag = Holder;
    holder->add(NineSlice::frame("box_1.png", frame));
    auto face = holder->add(Sprite::create(), {0, 20});
    face->tag = Face;
    holder->add(Label::create("", nameSize), {0, -80})->tag = Name;
    return cell;
}

void fill(Node* cell, const IndexData& who) {
    auto holder = cell->child(Holder);
    holder->scale = 1;
    auto face = holder->child<Sprite>(Face);
    face->showFile(Util::facePath(who.slot, 0));
    face->scale = face->size.width > 0 ? faceWidth / face->size.width : 1;
    auto name = holder->child<Label>(Name);
    name->setStyle({.size = nameSize});
    name->setText(who.name);
    name->fit(frame.width - 20);
}
}

Ref<LayerSelect> LayerSelect::create(LayerSelectDelegate* delegate) {
    auto list = make<LayerSelect>();
    list->delegate = delegate;
    list->name = "selectLayer";

    auto dim = list->add(Blocker::create({0, 0, 0, 150}));
    auto table = list->makeTable();
    auto beside = MenuItem::area(list->size, [list = list.get()](MenuItem*) { list->menuHomeCallback(); });
    auto within = MenuItem::area(table->size);
    beside->position = within->position = list->middle();
    dim->add(Menu::with({beside, within}));

    auto board = list->add(Node::create(), list->middle());
    board->add(NineSlice::frame("box_4.png", {table->size.width + 20, table->size.height + 20}));
    board->add(table, -table->middle());
    popIn(board);
    return list;
}

Ref<TableView> LayerSelect::makeTable() {
    int count = int(Util::faceDataList.size());
    TableView::Source source;
    source.count = [count] { return count; };
    source.cellSize = [](int) { return card; };
    source.cell = [](TableView* table, int index) {
        auto cell = table->reuse();
        if (!cell) cell = makeCard();
        fill(cell, Util::faceDataList[index]);
        return cell;
    };
    source.onHold = [](TableView*, Node* cell, bool held) {
        cell->child(Holder)->scale = held ? 1.05f : 1;
        log("{}", held ? "Highlight!!!!!" : "unHighlight!!!!!");
    };
    source.onPress = [this](TableView*, Node* cell, Point) {
        if (std::exchange(touched, true)) return;
        playThemeEffect("ui_base_1.mp3");
        delegate->selectedAtIndex(this, cell->tag);
        run(removeSelf());
    };
    auto table = TableView::create({count <= withoutScrolling ? count * card.width : widest, card.height}, source, TableView::Way::Horizontal);
    table->bounces = count >= withoutScrolling;
    return table;
}

void LayerSelect::menuHomeCallback() {
    if (!touched) playThemeEffect("ui_base_2.mp3");
    remove();
}
