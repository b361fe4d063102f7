#include "Mirel/episode/fennic/GameFennic01_06.h"
#include "common/Paint.h"
#include "task/Motions.h"

const InMenu<GameFennic01_06> inMenu{Theme::Mirel, 6, 5};

namespace {
constexpr Point standPositions[] = {{567, H - 571}, {682, H - 554}, {793, H - 537}, {923, H - 505}};
constexpr Point seatPositions[] = {{567, H - 321}, {630, H - 321}, {696, H - 321}, {771, H - 321}};
const Rect abovePlank{470, 300, 390, 200};
constexpr float belowPlank = 40;               // whoever hangs there still touches the board
constexpr int levelWeight = 4, heavyKey = 4;
constexpr float lean = 10;
constexpr Point fall{0, 20};

const struct { Point toy; std::vector<float> xs; float y; } sets[] = {
    {{609, H - 200}, {396, 482, 567, 652, 737, 822}, H - 369},
    {{610, H - 189}, {399, 540, 681, 821}, H - 337},
    {{605, H - 193}, {456, 604, 753}, H - 341},
};
constexpr Point unitHome{512, H - 550};
constexpr float restingScale = 1.2f, reach = 50;
constexpr int narrationTag = 654, countingTrack = 100, beckoning = 1;
}

void GameFennic01_06::gameBegin() {
    initGame();
    makeFirstBg();
    onFinger(stage, [this](const Touch& touch) {
        if (!isPlayEnabled) return false;
        showEffect(touch.at);
        seesawActive ? pickFriend(touch.at) : pickUnit(touch.at);
        return true;
    }, [this](const Touch& touch) {
        if (draggedItem) carryFriend(touch.at);
        if (isUnitHeld) unitItem->position = touch.at;
    }, [this](const Touch& touch) {
        if (draggedItem) dropFriend(touch.at);
        if (isUnitHeld) dropUnit(touch.at);
    });
}

void GameFennic01_06::initGame() {
    seesawActive = true;
    isUnitHeld = false;
    draggedItem = nullptr;
    plankWeight = measureRound = 0;
    balanceLayer = addRound(0, 1);
    measureLayer = addRound(W);
    measureOrder = {0, 1, 2};
    shuffle(measureOrder);
    nameKeys = {"dabu", "fennic", "sisel", "gavi", "nemt", "kukku"};
    std::shuffle(nameKeys.begin(), nameKeys.begin() + heavyKey, Shuffler());
    std::shuffle(nameKeys.begin() + heavyKey, nameKeys.end(), Shuffler());
}

// The seesaw

void GameFennic01_06::makeFirstBg() {
    say("narr_1.mp3");
    auto bubble = balanceLayer->add(ToolTipNode::create(), {}, 10);
    bubble->setString(ownTexts["tooltip1"]);
    hint = bubble;
    balanceLayer->add(backdrop("seesaw_bg.jpg"));
    balanceLayer->add(Sprite::frame("seesaw_a_1.png"), {449, H - 344});
    balanceLayer->add(Sprite::frame("seesaw_a_3.png"), {449, H - 369}, 1);
    plank = balanceLayer->add(Sprite::frame("seesaw_a_2.png"), {449, H - 319});
    mirelSpine = addRider("mirel", {253, H - 321}, 0);
    hulmSpine = addRider("hulm", {150, H - 321}, 0);

    friends.clear();
    for (int i = 0; i < 4; i++) {
        bool isHeavy = i == 3;
        auto name = nameKeys[isHeavy ? heavyKey : i];
        auto figure = balanceLayer->add(packSkeleton("seesaw_{}", name), standPositions[i], 1);
        figure->play("1", true);
        auto onPlank = addRider(name, seatPositions[i], 1);
        onPlank->visible = false;
        auto shadow = balanceLayer->add(Sprite::frame("shadow_{}.png", name), standPositions[i]);
        friends.push_back({name, isHeavy ? 2 : 1, standPositions[i], figure, onPlank, shadow,
                           Sprite::frame("seesaw_{}_full.png", name)->size.height});
    }
    plank->rotation = -lean;
    isPlayEnabled = true;
}

Skeleton* GameFennic01_06::addRider(const char* name, Point at, int z) {
    auto rider = plank->add(packSkeleton("seesaw_{}", name), onLevelPlank(at), z);
    rider->scale = 0.8f;
    rider->play("1", true);
    return rider;
}

Point GameFennic01_06::onLevelPlank(Point at) { return at - plank->position + plank->middle(); }

void GameFennic01_06::pickFriend(Point at) {
    auto one = frontAt(friends, at, [](auto& one) { return one.seat < 0 ? one.figure : one.onPlank; });   // they stand close
    if (!one) {                                // these two stay seated, and find it funny
        for (auto [name, rider] : {std::pair{"hulm", hulmSpine}, {"mirel", mirelSpine}})
            if (isPaintedAt(rider, at)) return playVoice(name, "smile");
        return;
    }
    playThemeEffect("snd_click.mp3");
    if (one->seat >= 0) unseat(*one);
    one->shadow->visible = false;
    one->figure->stopActions();                // it may still be bouncing home
    one->figure->z = 2;
    one->figure->scale = 0.9f;
    draggedItem = one;
    carryFriend(at);
}

void GameFennic01_06::carryFriend(Point at) { draggedItem->figure->position = at - Point(0, 0.45f * draggedItem->height); }

void GameFennic01_06::dropFriend(Point at) {
    auto& one = *std::exchange(draggedItem, nullptr);
    Rect board{plank->middle().x, -belowPlank, plank->size.width / 2, plank->size.height + belowPlank};   // its right half
    abovePlank.has(at) || board.has(plank->toLocal(at)) ? seat(one) : sendHome(one);
}

void GameFennic01_06::seat(Friend& one) {
    int free = 0;
    while (std::ranges::count(friends, free, &Friend::seat)) free++;
    one.seat = free;
    one.figure->visible = false;
    one.figure->clear();
    one.figure->toSetupPose();
    one.onPlank->stopActions();
    one.onPlank->visible = true;
    one.onPlank->z = free;
    one.onPlank->position = onLevelPlank(seatPositions[free]) + fall;
    one.onPlank->run(moveBy(1, fall * -1).bounceOut());
    starsAt(balanceLayer, seatPositions[free] + Point(0, one.height / 2));

    plankWeight += one.weight;
    plank->stopActions();
    if (plankWeight == levelWeight) {
        isPlayEnabled = false;
        plank->run(sequence(rotateTo(1, 0).bounceOut(), [this] { levelled(); }));
    } else if (plankWeight > levelWeight) {
        plank->run(rotateTo(2, lean).bounceOut());
    } else {
        plank->run(sequence(rotateTo(0.1f, -6), rotateTo(0.15f, -8), rotateTo(0.1f, -7), rotateTo(0.2f, -8), rotateTo(0.1f, -9),
                            rotateTo(0.25f, -lean)));
    }
}

void GameFennic01_06::unseat(Friend& one) {
    one.seat = -1;
    one.figure->visible = true;
    one.onPlank->visible = false;
    plankWeight -= one.weight;
    plank->stopActions();
    if (plankWeight == levelWeight) plank->run(rotateTo(1, 0).bounceOut());
    else plank->run(rotateTo(2, -lean).bounceOut());
}

void GameFennic01_06::sendHome(Friend& one) {
    one.figure->position = one.home + fall;
    one.figure->scale = 1;
    one.figure->z = 1;
    one.figure->run(moveBy(1, fall * -1).bounceOut());
    one.shadow->visible = true;
    one.shadow->scale = 0.8f;
    one.shadow->run(scaleTo(1, 1).bounceOut());
    if (plankWeight == levelWeight) levelled();
}

void GameFennic01_06::levelled() {
    isPlayEnabled = false;
    for (auto& rider : {mirelSpine, hulmSpine}) rider->playAfresh("2", true);
    for (auto& one : friends) one.onPlank->playAfresh("2", true);
    for (auto who : {"mirel", "hulm"}) playVoice(who, "yaho");
    playCommonVoice(nameKeys[heavyKey], "yaho");
    dismissHint(hint);
    celebrate(balanceLayer, 2);
    balanceLayer->run(sequence(wait(5), slideLeft(), removeSelf()));
    measureLayer->run(sequence(wait(1), [this] { makeSecondBg(); }, wait(4), slideLeft(), [this] { isPlayEnabled = true; }));
}

// The sandpit

void GameFennic01_06::makeSecondBg() {
    bool isFirst = measureRound == 0;
    int set = measureOrder[measureRound];
    float delay = isFirst ? 5 : 1;
    seesawActive = false;
    isPlayEnabled = !isFirst;
    stage->run(sequence(wait(delay), [this, set] { say("narr_2_{}.mp3", set + 1); }), narrationTag);
    hint = addHint(measureLayer, fmt::format("tooltip2_{}", set), delay);

    if (isFirst) {
        measureLayer->add(backdrop("length_bg.jpg"));
        presenterSpine = measureLayer->add(packSkeleton("length_d"), {127, H - 278});
        presenterSpine->onComplete([this](const TrackTime& done) { if (done.track == countingTrack) presenterSpine->playAfresh("1", true); });
    }
    presenterSpine->playAfresh("1", true);

    bar = measureLayer->add(ColorLayer::create({0, 0, 0}, {W, 118}));
    bar->opacity = 0;
    bar->run(sequence(wait(delay), fadeTo(1, 153)));
    unitItem = measureLayer->add(Sprite::frame("length_{}_1.png", setLetter()), unitHome);
    restUnit();
    unitItem->opacity = 0;
    unitItem->run(sequence(wait(delay), fadeIn(1)));

    auto lay = [&](int picture, Point at) {
        auto thing = measureLayer->add(Sprite::frame("length_{}_{}.png", setLetter(), picture), at);
        if (!isFirst) thing->opacity = 0, thing->run(fadeIn(1));
        return thing;
    };
    toy = lay(3, sets[set].toy);
    unitCopies.clear();
    markerSprites.clear();
    for (float x : sets[set].xs) markerSprites.push_back(lay(2, {x, sets[set].y}));
}

void GameFennic01_06::restUnit() {
    unitItem->position = unitHome;
    unitItem->scale = restingScale;
    unitItem->run(pulseInTurn(0, 1.35f, 0.2f, restingScale), beckoning);
}

void GameFennic01_06::pickUnit(Point at) {
    if (at.y > 150 || !unitItem->box().has(at)) return;
    playThemeEffect("snd_click.mp3");
    isUnitHeld = true;
    unitItem->stop(beckoning);
    unitItem->scale = 1;
    unitItem->z = 1;
}

void GameFennic01_06::dropUnit(Point at) {
    isUnitHeld = false;
    restUnit();
    if (auto marker = receiver(markerSprites, std::identity(), at, reach)) count(*marker);
    else unitItem->z = 0;
}

void GameFennic01_06::count(Sprite* marker) {
    stage->stop(narrationTag);
    auto copy = measureLayer->add(Sprite::frame("length_{}_1.png", setLetter()), marker->position);
    copy->opacity = 0;
    copy->run(fadeIn(1));
    unitCopies.push_back(copy);
    say("snd_{}.mp3", unitCopies.size());
    marker->remove();
    std::erase_if(markerSprites, [](auto& other) { return !other->parent(); });
    presenterSpine->toSetupPose();
    presenterSpine->play("2", false, countingTrack);
    if (markerSprites.empty()) measured();
}

void GameFennic01_06::measured() {
    isPlayEnabled = false;
    presenterSpine->playAfresh("2", true);
    celebrate(measureLayer, 2)->run(sequence(wait(4.9f), removeSelf()));
    dismissHint(hint);
    hint->run(sequence(wait(2), removeSelf()));
    for (auto& thing : {bar, Ref<Node>(unitItem)}) thing->run(sequence(wait(1), fadeOut(1), removeSelf()));

    bool isLast = ++measureRound == int(measureOrder.size());   // then Fennic laughs on and on
    stage->after(1, [=, this] { playEffect(RSC(RSC::Sound).getThemeLangPath("character/fennic_smile.mp3"), isLast); });
    stage->after(5, [=, this] {
        if (isLast) return endGame();
        toy->remove();
        for (auto& copy : unitCopies) copy->remove();
        makeSecondBg();
    });
}
