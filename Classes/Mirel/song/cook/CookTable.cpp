#include "Mirel/song/cook/CookTable.h"
#include "common/Paint.h"
#include "task/Motions.h"

namespace {
constexpr struct {
    const char *asks, *eats;
    Point cupToMouth;
} friends[] = {{"fail_3.mp3", "se_sisel_eat.mp3", {0, 25}}, {"fail_2.mp3", "se_gavi_eat.mp3", {0, 25}},
               {"fail_5.mp3", "se_hulm_eat_03.mp3", {30, 0}}};

constexpr struct {
    Point at;
    double impatience;
    float bubbleAside;
} chairs[] = {{{202, H - 294}, 0.65, -120}, {{523.5f, H - 278.5f}, 0.75, -160}, {{852, H - 296}, 0.95, -160}};

// The plate and its six pieces, from the top of the view.
constexpr Point cakePlaces[2][7] = {
    {{307.5, 501.5}, {310.5, 422.5}, {258.5, 425.5}, {363.5, 425.5}, {252.5, 478}, {368, 477}, {311, 486.9}},
    {{725, 501.5}, {725.5, 423.5}, {779, 429}, {672.5, 428.5}, {783.5, 475.5}, {667.5, 476.5}, {727, 487}},
};
constexpr const char* bubbles[] = {"cook_3_j-3.png", "cook_3_j-2.png", "cook_3_j.png"};
constexpr Point cupHome{512, H - 428};
constexpr float tableEdge = H - 376;           // it hides the guests below
}

void CookTable::build() {
    seedRandom();
    SetObject();
    CreateCharacter();
    every(1, [this](float) { randWaterTime(); });
}

void CookTable::SetObject() {
    sheets::load(pack("source/3/songGame_12_2_source.plist"));
    add(backdrop("source/3/bg.jpg"));
    add(Sprite::frame("cook_3_d.png"), {512, H - 494.5f}, 1);
    cupSpot = add(Sprite::frame("cook_3_h_1.png"), {512.5f, H - 468}, 1);
    cup = add(Sprite::frame("cook_3_h_2.png"), cupHome, 1);
    for (int plate : {LeftCake, RightCake})
        for (int number = 1; auto [x, belowTop] : cakePlaces[plate]) {
            auto piece = add(Sprite::frame("cook_3_{}_{}.png", char('e' + plate), number), {x, H - belowTop}, number);
            if ((piece->tag = number++) > 1) plates[plate].push_back(piece);
        }
    hand = add(Sprite::frame("cook_3_k.png"), {}, 13);
    wrongMark = add(packSprite("source/2/hidden_c_2.png"), {}, 10);
    hand->visible = wrongMark->visible = false;
}

void CookTable::CreateCharacter() {
    std::array order{0, 1, 2};
    shuffle(order);
    for (int seat = 0; seat < 3; seat++) {
        auto figure = add(packSkeleton("json/cook_3_{}", char('a' + order[seat])), chairs[seat].at);
        friendList[seat] = {order[seat], figure};
        loopMove(figure, Sit);
        whenDone(figure, Eat, [=] { loopMove(figure, Sit); });
    }
}

// Wishes

void CookTable::randWaterTime() {
    for (int seat = 0; seat < 3; seat++) {
        auto& guest = friendList[seat];
        if (!guest.requestDue) guest.requestDue = dice(2) + 1;
        guest.requestTimer += chairs[seat].impatience;
        if (guest.requestTimer > guest.requestDue && guest.wish == Nothing) ask(seat);
    }
}

void CookTable::ask(int seat) {
    auto& guest = friendList[seat];
    do guest.wish = Wish(dice(3));
    while (guest.wish != Water && plateDone[guest.wish]);
    guest.bubble = add(Sprite::frame(bubbles[guest.wish]), {chairs[seat].at.x + chairs[seat].bubbleAside, H - 110});
    guest.bubble->opacity = 0;
    guest.bubble->run(fadeIn(0.35f));
    guest.bubble->run(bob({-10, 10}, 0.25f, 0.6f));
    loopMove(guest.figure, Ask);
    playThemeEffect(friends[guest.who].asks);
}

void CookTable::forgetWish(Guest& guest) {
    removeSprite(guest.bubble);
    guest = {guest.who, guest.figure};
}

// Serving

void CookTable::touchBegan(Point at) {
    if (!pickPiece(at)) {
        if (cup->position.distance(at) >= 50 && !cup->box().has(at)) return;
        held = Water;
        cupSpot->visible = false;
        cup->z = 11;
    }
    playThemeEffect("ui_base_1.mp3");
    touchMoved(at);
}

bool CookTable::pickPiece(Point at) {
    for (auto plate : {LeftCake, RightCake}) {
        auto found = nearest(plates[plate], [at](auto& piece) { return within(65, piece->position, at); });
        if (found == plates[plate].end()) continue;
        held = plate;
        heldPiece = *found;
        heldHome = heldPiece->position;
        heldPiece->z = 12;
        plates[plate].erase(found);
        return hand->visible = true;
    }
    return false;
}

void CookTable::touchMoved(Point at) {
    if (held == Water) cup->position = at;
    if (!heldPiece) return;
    hand->position = at;
    heldPiece->position = at + Point(50, 80);
}

void CookTable::touchEnded(Point finger) {
    if (held != Nothing && !isTap) eatCheck(finger);   // a mere tap offers nothing
    if (auto piece = std::exchange(heldPiece, nullptr)) {
        piece->position = heldHome;
        piece->z = piece->tag;
        plates[held].push_back(piece);
    }
    held = Nothing;
    hand->visible = false;
    cupSpot->visible = true;
    cup->position = cupHome;
}

// The one whose mouth is near, or else who is drawn behind the thing, or under the finger, or has wished for it there.
void CookTable::eatCheck(Point finger) {
    auto guest = std::ranges::find_if(friendList, [this](auto& one) {
        auto mouth = one.figure->position;
        return held == Water ? mouth.distance(cup->position + friends[one.who].cupToMouth) < 70
                             : mouth.distance(hand->position + Point(25, 50)) < 100;
    });
    for (Point at : {held == Water ? cup->position : heldPiece->position, finger})
        if (guest == friendList.end() && at.y > tableEdge)
            guest = std::ranges::find_if(friendList, [at](auto& one) { return isPaintedAt(one.figure, at) || (one.bubble && one.bubble->box().has(at)); });
    if (guest == friendList.end() || (heldPiece && guest->wish == Nothing) || !offer(*guest, held) || !heldPiece) return;
    removeSprite(std::exchange(heldPiece, nullptr));
    if (plates[held].empty()) clearPlate(held);
}

bool CookTable::offer(Guest& guest, Wish what) {
    if (guest.wish != what) {
        playThemeEffect("se_btn_wrong_1.mp3");
        wrongMark->position = guest.figure->position;
        wrongMark->run(sequence(show(), wait(0.2f), hide()));
        return false;
    }
    playThemeEffect("ui_base_4.mp3");
    burst(guest.figure->position);
    forgetWish(guest);
    startMove(guest.figure, Eat);
    playThemeEffect(friends[guest.who].eats);
    return true;
}

void CookTable::clearPlate(int plate) {
    for (auto& guest : friendList) {
        if (guest.wish != plate) continue;
        forgetWish(guest);
        loopMove(guest.figure, Sit);
    }
    plateDone[plate] = true;
    if (plateDone[LeftCake] && plateDone[RightCake]) celebrate();
}

void CookTable::celebrate() {
    stageTwoWon = true;
    touchOn = false;
    stopTimer();
    for (auto voice : {"yaho_3.mp3", "yaho_2.mp3", "yaho_5.mp3"}) playThemeEffect(voice);
    for (auto& guest : friendList) {
        forgetWish(guest);
        loopMove(guest.figure, Cheer);
    }
    whenDone(friendList[0].figure, Cheer, [this] { song->finishStage({.playsOnce = true}); }, 2);
}
