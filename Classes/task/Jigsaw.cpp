#include "task/Jigsaw.h"

namespace {
// Where the middles of the pieces lie in the picture, from its top left.
constexpr Point middles[] = {{128, 104}, {273, 128.5f}, {418, 104}, {104, 273}, {273, 273}, {442.5f, 273}, {128, 442}, {273, 418}, {418, 442}};
constexpr float holes[] = {95, 273, 451};      // and those of their holes, to which the tongues don't belong
constexpr float snap = 50, cellHeight = 140;
constexpr float flightSpeed = 5000;            // points a second

// A piece shows just what of the picture lies under its place.
Ref<Sprite> cut(int number, Ref<Frame> picture, Point toItsMiddle) {
    auto piece = Sprite::frame("piece{}.png", number);
    auto mask = Sprite::frame("piece{}-2.png", number);
    mask->position = piece->middle();
    piece->add(Clip::create(mask, 0), {}, -1)->add(Sprite::of(picture), piece->middle() + toItsMiddle);
    return piece;
}

// One after the other, every few seconds: take me!
Action wriggle(int place) {
    float later = 0.2f * place;
    return sequence(wait(3 + later), rotateBy(0.1f, 10), rotateBy(0.2f, -20), rotateBy(0.1f, 10), wait(std::max(0.0f, 2 - later))).forever();
}
}

Jigsaw::Jigsaw(Ref<Frame> picture, const Node* board, const std::string& trayFrame) {
    auto onBoard = [=](Point at) { return board->toParent() * Point(at.x, board->size.height - at.y); };
    for (int number = 1; auto& middle : middles) {
        auto target = onBoard(middle), hole = onBoard({holes[(number - 1) % 3], holes[(number - 1) / 3]}), offset = board->position - target;
        pieces.push_back({number, target, boxAround(std::array{target, hole}).grown(snap), cut(number, picture, offset), cut(number, picture, offset)});
        add(pieces.back().placed, target, 2)->visible = false;
        number++;
    }
    shuffle(pieces);
    makeTray(trayFrame, board->size.height);
}

void Jigsaw::makeTray(const std::string& frame, float height) {
    auto back = add(Sprite::frame(frame), {200, size.height - 307});
    Size cell{back->size.width, cellHeight};
    for (auto& piece : pieces) {
        piece.inTray->position = {cell.width / 2 + (coin() ? -20 : 20), cellHeight / 2};
        piece.inTray->scale = coin() ? 0.4f : 0.5f;
        piece.inTray->rotation = coin() ? -20 : 20;
    }
    tray = TableView::create({cell.width, height}, {
        .count = [this] { return int(pieces.size()); },
        .cellSize = [cell](int) { return cell; },
        .cell = [this](TableView* table, int index) {
            auto node = table->reuse();
            if (!node) node = Node::create();
            node->removeChildren();
            node->add(pieces[index].inTray)->run(wriggle(index));
            return node;
        },
    });
    tray->cornered = false;
    tray->anchor = {0.5f, 0.5f};
    add(tray, back->position);
}

bool Jigsaw::pickUp(const Touch& touch) {
    if (!tray->worldBox().has(touch.at)) return false;
    for (int i = 0; i < int(pieces.size()); i++) {
        auto node = tray->cellAt(i);
        auto& piece = pieces[i];
        if (!node || !piece.inTray->box().has(node->toLocal(touch.at))) continue;
        selected = i;
        tray->enabled = false;
        dragStart = toLocal(touch.at);
        piece.inTray->stopActions();
        piece.inTray->visible = false;
        auto& held = piece.placed;
        held->stopActions();
        held->position = dragStart;
        held->rotation = piece.inTray->rotation;
        held->scale = piece.inTray->scale;
        held->visible = true;
        held->run(together(rotateTo(0.1f, 0), scaleTo(0.1f, 1)));
        return true;
    }
    return false;
}

std::optional<Jigsaw::Piece> Jigsaw::drag(const Touch& touch) {
    if (selected < 0) return {};
    auto piece = pieces[selected];
    piece.placed->position = toLocal(touch.at);
    if (!piece.reach.has(piece.placed->position)) return {};
    piece.placed->position = piece.target;
    piece.placed->z = 1;
    placed.push_back(piece.placed);
    pieces.erase(pieces.begin() + std::exchange(selected, -1));
    tray->reload();
    return piece;
}

void Jigsaw::drop(const Touch& touch) {
    if (selected < 0) return;
    auto& piece = pieces[std::exchange(selected, -1)];
    letTrayScroll();
    float seconds = toLocal(touch.at).distance(dragStart) / flightSpeed;
    piece.placed->run(sequence(moveTo(seconds, dragStart), hide()));
    piece.inTray->run(sequence(wait(seconds), show()));
    piece.inTray->run(wriggle(0));
}
