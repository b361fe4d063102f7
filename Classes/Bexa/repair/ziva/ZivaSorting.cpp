/*
 * Scatters eighteen pieces over the floor and has each dragged to the bin of its kind. A touch
 * picks the nearest loose piece, moving keeps track of whether it is over its own bin, and letting
 * go either sorts it or sends it back to where it lay. The stage ends when all are sorted.
 */
#include "Bexa/repair/ziva/ZivaSorting.h"
#include "task/Motions.h"

namespace {
struct Bin {
    const char* frame;                                // of what belongs into it
    float left, columns[2];
    Rect area() const { return {left, H - 430, 220, 320}; }   // all of it, with the picture in its paws
    // Two columns, filled row by row with 42 between rows: number 3 in the first bin lands at
    // {345, H - 268}.
    Point place(int number) const { return {columns[number % 2], H - 226 - 42 * (number / 2)}; }
};
constexpr Bin bins[] = {{"1_a_2.png", 175, {257, 345}}, {"1_a_3.png", 400, {471, 557}}, {"1_a_1.png", 620, {686, 759}}};
constexpr int ofEachKind = 6;
constexpr float reach = 120;
}

void ZivaSorting::build() {
    addPatient(add(backdrop("1_back.jpg")));
    std::vector<int> kinds;
    for (int kind : {0, 1, 2}) kinds.insert(kinds.end(), ofEachKind, kind);
    shuffle(kinds);
    for (int i = 0; i < std::ssize(kinds); i++) {
        // Nine columns of two, each piece shifted by up to 20 either way. Piece 5 lies in the
        // third column, around height 145.
        Point rest{(W - 40) / 10 * (i / 2 + 1) + 20 + (dice(41) - 20), 85 + 60 * (i % 2) + (dice(41) - 20)};
        pieces.push_back({add(Sprite::frame(bins[kinds[i]].frame), rest), kinds[i], rest});
        pieces.back().sprite->rotation = dice(360);
        pieces.back().sprite->run(pulseInTurn(i));
    }
}

bool ZivaSorting::began(const Touch& touch) {
    showEffect(touch.at);
    draggedPiece = nullptr;
    float nearest = reach;
    // Sorted pieces are passed over, and at equal distance the later piece wins. The pointer kept
    // here leads into the vector, so pieces must not grow after build().
    for (auto& piece : pieces)
        if (float way = piece.sprite->position.distance(touch.at); !piece.isSorted && way <= nearest) {
            nearest = way;
            draggedPiece = &piece;
        }
    if (!draggedPiece) return false;
    playThemeEffect("snd_click.mp3");
    draggedPiece->sprite->stopActions();              // it may still be on its way back
    draggedPiece->sprite->scale = 1;
    draggedPiece->sprite->rotation = 0;
    draggedPiece->sprite->z = 1;
    isOverBin = false;
    moved(touch);
    return true;
}

void ZivaSorting::moved(const Touch& touch) {
    if (!draggedPiece) return;
    auto sprite = draggedPiece->sprite;
    sprite->position = touch.at;
    // Only the bin of the piece's own kind counts, so over a wrong bin it is treated as over the
    // floor.
    bool isOver = !touch.isTap() && bins[draggedPiece->kind].area().has(touch.at);   // some lie at its feet
    // The pulse is started or stopped only on crossing the edge; otherwise each small movement
    // would restart it.
    if (std::exchange(isOverBin, isOver) == isOver) return;
    sprite->stopActions();
    sprite->scale = 1;
    if (isOver) sprite->run(pulse());
}

void ZivaSorting::ended(const Touch&) {
    if (!draggedPiece) return;
    auto& [sprite, kind, rest, isSorted] = *std::exchange(draggedPiece, nullptr);
    sprite->stopActions();
    sprite->scale = 1;
    sprite->z = 0;
    if (!isOverBin) {
        sprite->rotation = dice(360);
        sprite->run(moveTo(0.1f, rest));
        return;
    }
    isSorted = true;
    // The count is read and then raised, so a bin's six pieces take places 0 to 5.
    sprite->position = bins[kind].place(inBin[kind]++);
    burst(sprite->position, 50, 10);
    react("glad");
    if (std::ranges::all_of(pieces, &Piece::isSorted)) finish();
}
