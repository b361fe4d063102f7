#include "common/LayerSelect.h"
#include "Sounds.h"
#include "Util.h"
#include "common/CardRow.h"
#include "common/Popup.h"

namespace {
constexpr Size cell{160, 220}, frame{145, 210};
constexpr float widest = 824, nameSize = 30, faceWidth = 118;
constexpr int withoutScrolling = 5;

void fill(Node* card, const IndexData& who) {
    card->add(NineSlice::frame("box_1.png", frame));
    auto face = card->add(Sprite::file(Util::facePath(who.slot, 0)), {0, 20});
    if (face->size.width > 0) face->scale = faceWidth / face->size.width;
    card->add(Label::create(who.name, nameSize), {0, -80})->fit(frame.width - 20);
}
}

Ref<LayerSelect> LayerSelect::create(LayerSelectDelegate* delegate) {
    auto list = make<LayerSelect>();
    list->delegate = delegate;
    list->name = "selectLayer";

    int count = int(Util::faceDataList.size());
    Size window{count <= withoutScrolling ? count * cell.width : widest, cell.height};
    auto dim = list->add(Blocker::create({0, 0, 0, 150}));
    auto beside = MenuItem::area(list->size, [list = list.get()](MenuItem*) { list->menuHomeCallback(); });
    auto within = MenuItem::area(window);
    beside->position = within->position = list->middle();
    dim->add(Menu::with({beside, within}));

    auto board = list->add(Node::create(), list->middle());
    board->add(NineSlice::frame("box_4.png", {window.width + 20, window.height + 20}));
    auto row = board->add(make<CardRow>(CardRow::Plan{
        .cell = cell,
        .count = [count] { return count; },
        .fill = [](Node* card, int index) { fill(card, Util::faceDataList[index]); },
        .onTap = [list = list.get()](int index) { list->choose(index); },
        .arrows = {.frames = nullptr},
    }));
    row->reload({-window.width / 2, -window.height / 2, window.width, window.height}, count >= withoutScrolling);
    popIn(board);
    return list;
}

void LayerSelect::choose(int index) {
    if (std::exchange(touched, true)) return;
    playThemeEffect("ui_base_1.mp3");
    delegate->selectedAtIndex(this, index);
    run(removeSelf());
}

void LayerSelect::menuHomeCallback() {
    if (!touched) playThemeEffect("ui_base_2.mp3");
    remove();
}
