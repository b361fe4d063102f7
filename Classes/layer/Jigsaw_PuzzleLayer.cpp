#include "layer/Jigsaw_PuzzleLayer.h"
#include "RSC.h"
#include "Sounds.h"
#include "base/Random.h"

namespace {
// Where the middles of the pieces lie in the picture, from its top left.
constexpr Point middles[] = {{128, 104}, {273, 128.5f}, {418, 104}, {104, 273}, {273, 273}, {442.5f, 273}, {128, 442}, {273, 418}, {418, 442}};
constexpr float snap = 30, cellHeight = 140;
constexpr float flightSpeed = 5000;            // points a second
}

Jigsaw_PuzzleLayer::Jigsaw_PuzzleLayer(Ref<Sprite> background, Ref<Sprite> whole) : GameFormatLayer("jigsaw"), picture(whole) {
    sheets::load(commonSheet("game/item_etc"));
    background->anchor = {};
    add(background);
    add(picture, {652, size.height - 307});
    picture->add(Sprite::frameNamed("linebg.png"), picture->middle(), 1);
    sparkleArea = picture->size;
    sparklePosition = picture->position;

    for (int i = 0; i < 9; i++) {
        auto target = picture->toParent() * Point(middles[i].x, picture->size.height - middles[i].y);
        Piece piece{i + 1, target, cut(i + 1, target), cut(i + 1, target)};
        add(piece.placed, target, 2);
        piece.placed->visible = false;
        pieces.push_back(piece);
    }
    shuffle(pieces);
    makeTray();
    claim([this](const Touch& touch) { pickUp(touch); }, [this](const Touch& touch) { drag(toLocal(touch.at)); },
          [this](const Touch& touch) { drop(toLocal(touch.at)); });
}

// A piece shows just what of the picture lies under its place.
Ref<Sprite> Jigsaw_PuzzleLayer::cut(int number, Point target) {
    auto piece = Sprite::frame("piece{}.png", number);
    auto mask = Sprite::frame("piece{}-2.png", number);
    mask->position = piece->middle();
    auto window = piece->add(Clip::create(mask, 0), {}, -1);
    window->add(Sprite::of(Ref<Frame>(picture->picture())), piece->middle() + picture->position - target);
    return piece;
}

void Jigsaw_PuzzleLayer::makeTray() {
    auto back = add(Sprite::frameNamed("scroll.png"), {200, size.height - 307});
    cell = {back->size.width, cellHeight};
    for (auto& piece : pieces) {
        piece.inTray->position = {cell.width / 2 + (coin() ? -20 : 20), cellHeight / 2};
        piece.inTray->scale = coin() ? 0.4f : 0.5f;
        piece.inTray->rotation = coin() ? -20 : 20;
    }
    tray = TableView::create({cell.width, picture->size.height}, {
        .count = [this] { return int(pieces.size()); },
        .cellSize = [this](int) { return cell; },
        .cell = [this](TableView* table, int index) {
            auto node = table->reuse();
            if (!node) node = Node::create();
            node->removeChildren();
            node->add(pieces[index].inTray);
            return node;
        },
    });
    tray->cornered = false;
    tray->anchor = {0.5f, 0.5f};
    add(tray, back->position);
}

void Jigsaw_PuzzleLayer::pickUp(const Touch& touch) {
    if (!tray->worldBox().has(touch.at)) return;
    for (int i = 0; i < int(pieces.size()); i++) {
        auto node = tray->cellAt(i);
        auto& piece = pieces[i];
        if (!node || !piece.inTray->box().has(node->toLocal(touch.at))) continue;
        playThemeEffect("snd_click.mp3");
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
        return;
    }
}

void Jigsaw_PuzzleLayer::drag(Point at) {
    if (selected < 0 || !playEnabled) return;
    auto& piece = pieces[selected];
    piece.placed->position = at;
    if (std::abs(at.x - piece.target.x) <= snap && std::abs(at.y - piece.target.y) <= snap) placePiece();
}

void Jigsaw_PuzzleLayer::placePiece() {
    auto piece = pieces[selected];
    piece.placed->position = piece.target;
    piece.placed->z = 1;
    placed.push_back(piece.placed);
    pieces.erase(pieces.begin() + std::exchange(selected, -1));
    tray->reload();
    tray->enabled = true;
    sparkle(piece.target);
    report(piece.placed);
    if (++found < 9) return;

    playEnabled = false;
    after(1, [this] {                          // the seams fade, and the whole picture is left
        for (auto& all : placed) all->run(fadeOut(1));
        picture->run(fadeOut(1));
        after(1, [this] { endGame1(); });
    });
}

void Jigsaw_PuzzleLayer::drop(Point at) {
    if (selected < 0) return;
    auto& piece = pieces[std::exchange(selected, -1)];
    tray->enabled = true;
    float seconds = at.distance(dragStart) / flightSpeed;
    piece.placed->run(sequence(moveTo(seconds, dragStart), hide()));
    piece.inTray->run(sequence(wait(seconds), show()));
}
