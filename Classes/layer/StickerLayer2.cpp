#include "layer/StickerLayer2.h"

namespace {
constexpr const char* watchedBar = "2_e_1.png";            // this bar comes with an onlooker in the picture
}

StickerLayer2::StickerLayer2(Task task, Extras extras) : StickerLayer(task.background, std::move(task.stickers), task.swallows), hostCharacter(extras.hostCharacter), barLingers(extras.barLingers) {
    endDelay = 0;
    outlineFade = 0.5f;
    placedZ = returnedZ = 1;
    if (!extras.skeletonName.empty()) onlooker = Skeleton::create(extras.skeletonName);
    bool watched = task.barFrame == watchedBar;
    if (watched && onlooker && task.background) {
        task.background->add(onlooker, {516, size.height - 223});
        onlooker->play("1", true, 1);
    }

    float rise = 0;
    if (task.barFrame.empty()) {
        bar = ColorLayer::create(task.barColour, {size.width, barHeight});
    } else {
        bar = sheets::has(task.barFrame) ? Sprite::frame(task.barFrame) : Sprite::file(task.barFrame);
        rise = bar->size.height;
    }
    bar->anchor = {};
    add(bar, {extras.barX, -rise}, 1);
    auto slideIn = sequence(wait(1), moveBy(1, {0, rise}));
    bar->run(slideIn);
    for (auto& sticker : stickers) {
        add(sticker.piece, sticker.inBar - Point(0, rise), 1);
        if (sticker.at != Point()) sticker.target->position = sticker.at;
        add(sticker.target);
        sticker.target->opacity = 0;
        sticker.target->visible = !watched;
        sticker.target->run(sequence(wait(1), fadeIn(1)));
    }
    hint();
    for (auto& sticker : stickers) sticker.piece->run(slideIn);
}

void StickerLayer2::pickUp(const Touch& touch) {
    if (toLocal(touch.at).y <= barHeight) StickerLayer::pickUp(touch);
}

Sprite* StickerLayer2::placeFor(int sticker, Point at) const {
    int first = sticker, last = sticker;
    if (sticker < collect) first = 0, last = collect - 1;
    else if (stickers[sticker].target->tag == CommonPlace) first = last = 0;
    for (int i = first; i <= last; i++) {
        auto target = stickers[i].target.get();
        bool isThere = isNear(stickers[i], at);
        if (!isThere && target->tag == CommonPlace)        // new tyres are for the truck: all of it takes them, and what is between its hubs
            isThere = target->box().has(at) || (onlooker && isDrawnAt(onlooker, at));
        if (isThere && std::find(taken.begin(), taken.end(), target) == taken.end()) return target;
    }
    return nullptr;
}

void StickerLayer2::react(const std::string& animation, int track) {
    if (onlooker) onlooker->playAfresh(animation, true, track);
}

void StickerLayer2::hover(Point at) {
    stickers[selected].moving->position = at;
    bool isThere = placeFor(selected, at);
    if (isThere != near) isThere ? react("2", 2) : react("1", 1);
    pulse(isThere);
}

void StickerLayer2::drop(Point at) {
    auto place = placeFor(selected, at);
    if (!place) return flyBack(at);
    if (hostCharacter) hostCharacter->play("1", false, 1);
    chosen = stickers[selected].moving->tag;
    if (selected < collect) taken.push_back(place);
    bool common = place->tag == CommonPlace;
    if (common) react("3", 3);
    land(place, common);                                   // one in the common place is enough
}

void StickerLayer2::allPlaced() {
    for (auto& sticker : stickers) sticker.piece->run(fadeOut(1));
    bar->run(sequence(wait(barLingers ? 1 : 0), fadeOut(1), [this] { endGame1(); }));
}

Ref<BlingBling> StickerLayer2::makeSparkle(Size area, int kind, float scale, float delay) const {
    return BlingBling::create(area, kind == BlingBling::Stars ? BlingBling::Coloured : kind, scale, delay, true);
}
