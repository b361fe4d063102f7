#include "layer/StickerLayer.h"
#include "base/Tell.h"
#include "common/Paint.h"
#include "layer/Tray.h"
#include "task/Motions.h"
#include "task/Nearest.h"

namespace {
constexpr int hintTag = 1;
}

StickerLayer::StickerLayer(Task task) : StickerLayer(task.background, std::move(task.stickers), task.swallows) {
    bar = task.barFrame.empty() ? makeTray(task.barColour, {size.width, barHeight}) : Ref<Node>(Sprite::frame(task.barFrame));
    bar->anchor = {};
    add(bar, {}, 1);
    for (auto& sticker : stickers) {
        add(sticker.piece, sticker.inBar, 1);
        add(sticker.target, sticker.at, 0);
    }
    hint();
}

StickerLayer::StickerLayer(Node* background, std::vector<Sticker> all, bool swallows) : GameFormatLayer("sticker", swallows), stickers(std::move(all)) {
    if (background) {
        background->anchor = {};
        add(background);
    }
    for (auto& sticker : stickers) {
        add(sticker.moving, sticker.at, 2);
        sticker.moving->visible = false;
    }
}

std::vector<Ref<Sprite>> StickerLayer::getMoveItemList() const {
    std::vector<Ref<Sprite>> list;
    for (auto& sticker : stickers) list.push_back(sticker.moving);
    return list;
}

void StickerLayer::pickUp(const Touch& touch) {
    auto at = toLocal(touch.at);
    if (anywhere && currentTheme() == Theme::Bexa) showTouch(this, at);
    if (at.y > barHeight && !anywhere) return;
    auto meant = frontAt(stickers, touch.at, [](auto& one) { return one.placed ? nullptr : one.piece.get(); });
    if (meant) return take(int(meant - stickers.data()), at);
    // Beside a thin one there is nothing else to mean.
    auto close = nearest(stickers, [=](auto& one) { return one.placed ? INFINITY : within(one.piece->box().grown(25), at); });
    if (close != stickers.end()) take(int(close - stickers.begin()), at);
}

void StickerLayer::take(int sticker, Point at) {
    playThemeEffect("snd_click.mp3");
    for (auto& other : stickers) {
        other.piece->stop(hintTag);
        other.piece->scale = 1;
    }
    selected = sticker;
    near = false;
    stickers[selected].piece->visible = false;
    stickers[selected].moving->visible = true;
    stickers[selected].moving->position = at;
}

bool StickerLayer::isDrawnAt(Node* place, Point at) const { return isPaintedAt(place, toWorld(at), 40); }

// A large place takes its own piece wherever it is drawn, and close beside.
bool StickerLayer::isNear(const Sticker& sticker, Point at) const {
    auto place = sticker.target;
    return place->position.distance(at) <= snap || (place->box().has(at) && isDrawnAt(place, at));
}

void StickerLayer::pulse(bool on) {
    if (std::exchange(near, on) == on) return;
    auto moving = stickers[selected].moving;
    if (on) moving->run(::pulse());
    else moving->stopActions();
}

void StickerLayer::hover(Point at) {
    stickers[selected].moving->position = at;
    pulse(isNear(stickers[selected], at));
}

void StickerLayer::drop(Point at) {
    isNear(stickers[selected], at) ? land(stickers[selected].target) : flyBack(at);
}

void StickerLayer::flyBack(Point from) {
    auto& sticker = stickers[std::exchange(selected, -1)];
    sticker.moving->stopActions();
    sticker.moving->scale = 1;
    sticker.moving->visible = false;
    auto piece = sticker.piece;
    piece->visible = true;
    piece->position = from;
    piece->z = 5;
    piece->stopActions();                      // it may still be on its way into the bar
    hint(true);
    piece->run(sequence(together(scaleTo(0.1f, 1), moveTo(0.1f, sticker.inBar)), [this, piece = piece.get()] { piece->z = returnedZ; }));
}

void StickerLayer::land(Sprite* target, bool isEnough) {
    auto& sticker = stickers[std::exchange(selected, -1)];
    sticker.placed = true;
    auto moving = sticker.moving;
    moving->stopActions();
    moving->opacity = 0;
    moving->scale = 0.9f;
    add(moving, target->position, placedZ);    // anew: above the other places' outlines, and the stickers before it
    moving->run(together(fadeIn(0.5f), scaleTo(0.5f, 1).bounceOut()));
    target->run(fadeOut(outlineFade));
    sparkle(this, target->position);

    bool isLast = ++found == int(stickers.size()) || isEnough;
    if (isLast) touchOn = false;
    after(0.5f, [this, isLast] {
        hint(true);
        if (isLast) allPlaced();
    });
    tell(actionFormat, moving);
}

void StickerLayer::allPlaced() {
    bar->run(sequence(wait(1), fadeOut(1), [this] { endGame1(); }));
    auto last = Node::create();
    last->tag = AllPlaced;
    tell(actionFormat, last);
}

void StickerLayer::hint(bool quick) {
    float grow = quick ? 0.05f : 0.2f, turn = 0;
    for (auto& sticker : stickers) {
        if (sticker.placed || (selected >= 0 && &sticker == &stickers[selected])) continue;
        sticker.piece->stop(hintTag);
        sticker.piece->run(sequence(wait(3 + turn), scaleTo(grow, 1.2f), wait(quick ? grow : 0), scaleTo(grow, 1), wait(2 - turn)).forever(), hintTag);
        turn += 0.1f;
    }
}
