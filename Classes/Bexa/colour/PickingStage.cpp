#include "Bexa/colour/PickingStage.h"
#include "task/Draws.h"

namespace {
enum Track { Resting = 0, Cheering = 2, Crying = 3, Jumping = 10 };

Point upperLeft(const Node* picture) { return picture->position + Point(-picture->size.width / 2, picture->size.height / 2); }
}

void PickingStage::build() {
    add(backdrop(table.back));
    for (auto& one : table.pickers) {
        auto picker = add(packSkeleton(one.skeleton), one.at, one.z);
        picker->play("1", true);
        picker->onComplete([this, picker](const TrackTime& time) {
            if (time.track != Cheering && time.track != Crying) return;
            picker->playAfresh("1", true, Resting);
            react(Mood::Calm);
        });
        hearHops(picker, 2, Jumping);
        pickers.push_back(picker);
    }
    auto addProp = [this](auto& prop) { return prop.frame.empty() ? nullptr : add(Sprite::frame(prop.frame), prop.at, prop.z); };
    board = addProp(table.board);
    basket = addProp(table.basket);
    if (!basket) basket = pickers.back();

    drag = Drag({
        .reach = table.reach,
        .jumpsToFinger = false,
        .beckons = 1.15f,
        .picked = [this](int i) {
            playThemeEffect("snd_click.mp3");
            picked(candidates[i]);
        },
        .hover = [this](int, Point at) {
            basket->scale = isOverBasket(at) ? 1.1f : 1;
            return false;                      // the basket swells; the thing keeps still
        },
        .drop = [this](int i, Point at) { return drop(candidates[i], at); },
        .home = [this](int i) { cameHome(candidates[i]); },
    });
    layOut();

    wrongMark = add(Sprite::frame("x.png"), table.wrongMark, 100);
    wrongMark->scale = table.wrongMarkScale;
    wrongMark->visible = false;
}

void PickingStage::layOut() {
    auto right = table.right, wrong = table.wrong;
    shuffle(right);
    shuffle(wrong);
    auto places = shuffledNumbers(0, table.places.size());
    for (size_t i = 0, needed = table.slots.size(); i < places.size(); i++)
        offer(makeCandidate(i < needed ? right[i] : wrong[i - needed], i < needed, places[i]));
}

PickingStage::Candidate PickingStage::makeCandidate(int kind, bool isRight, int place) {
    Point corner = table.arePlacesOnBoard ? upperLeft(board) : Point();
    auto thing = add(Sprite::frame(fmt::format(fmt::runtime(table.thing), kind)), corner + table.places[place], table.thingZ);
    if (table.adjust) table.adjust(thing, kind);
    return {thing, isRight};
}

void PickingStage::offer(Candidate candidate) {
    candidate.home = candidate.node->position;
    drag.add(candidate.node, candidate.standIn);
    candidates.push_back(std::move(candidate));
}

bool PickingStage::began(const Touch& touch) {
    auto pull = touch;
    pull.at.y -= table.buried;
    return drag.began(pull);
}

bool PickingStage::isOverBasket(Point at) const {
    auto [width, height] = basket->size;
    return table.dropArea.value_or(Rect(-width / 2 - 50, -height / 2, width + 100, height + 100)).has(at - basket->position);
}

bool PickingStage::drop(const Candidate& candidate, Point at) {
    basket->scale = 1;
    if (drag.isTap() || !isOverBasket(at)) return false;   // a tap carries nothing, even from close beside the basket
    hush();
    candidate.isRight ? accept(candidate) : refuse(candidate);
    return candidate.isRight;
}

void PickingStage::accept(const Candidate& candidate) {
    if (!effects::isPlaying(cheerId)) cheerId = playEffectGetId(pack(cheerCount++ % 2 == 0 ? table.cheer : table.smile));   // it is heard out
    settle(candidate);
    sparkle(this, wrongMark->position, {100, 100}, BlingBling::Stars, 1.5f, 100);
    react(Mood::Glad);
    if (++hitCount < int(table.slots.size())) return;

    drag = Drag();                             // what is left has nothing more to offer
    for (size_t i = 0; i < pickers.size(); i++) pickers[i]->playAfresh("2", true, table.pickers[i].jumps ? Jumping : Resting);
    finish(table.endDelay);
}

void PickingStage::refuse(const Candidate& candidate) {
    playThemeEffect("game_base_6.mp3");
    playEffectGetId(pack(table.cry));
    react(Mood::Sad);
    refused(candidate);
    wrongMark->stopActions();
    wrongMark->opacity = 0;
    wrongMark->visible = true;
    wrongMark->run(sequence(fadeIn(0.4f), fadeOut(0.4f), hide()));
}

void PickingStage::react(Mood mood) {
    for (auto& picker : pickers) {
        if (mood == Mood::Glad) picker->playAfresh("2", false, Cheering);
        if (mood == Mood::Sad) picker->playAfresh("3", false, Crying);
    }
}

void PickingStage::settle(const Candidate& candidate) {
    auto& slot = table.slots[hitCount];
    // What lies in the basket counts from its lower left corner; a slot from the upper left one, or from the stage's corner.
    Point lowerLeft = basket->position - basket->middle();
    Point place = table.areSlotsInBasket ? slot.at + Point(0, basket->size.height) : slot.at - lowerLeft;
    auto copy = Sprite::of(Ref<Frame>(static_cast<Sprite&>(*candidate.node).picture()));
    basket->add(copy, place + table.dropFrom, slot.z);
    copy->scale = table.scaleInBasket;
    copy->run(moveBy(1, {0, -table.fall}).bounceOut());
    squashBasket();
    candidate.node->remove();
    if (candidate.standIn) candidate.standIn->remove();
}

void PickingStage::squashBasket() { basket->run(sequence(scaleTo(0.1f, {1, 0.9f}), scaleTo(1, 1).bounceOut())); }
