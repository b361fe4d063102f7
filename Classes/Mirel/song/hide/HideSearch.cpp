#include "Mirel/song/hide/HideSearch.h"
#include "task/Draws.h"

namespace {
constexpr struct {
    int button;
    char skeleton;
    Point hidden[3], found[3];     // in each of the places
} hiderTable[] = {
    {3, 'f', {{927, H - 395}, {761, H - 422}, {344, H - 160}}, {{857, H - 409}, {694, H - 404}, {312, H - 262}}},
    {4, 'd', {{426, H - 224}, {337, H - 269}, {911, H - 213}}, {{438, H - 237}, {269, H - 294}, {891, H - 225}}},
    {6, 'g', {{918, H - 169}, {972, H - 195}, {665, H - 129}}, {{905, H - 145}, {951, H - 328}, {661, H - 212}}},
    {2, 'e', {{713, H - 365}, {521, H - 362}, {764, H - 278}}, {{743, H - 351}, {546, H - 347}, {799, H - 327}}},
    {1, 'c', {{104, H - 331}, {141, H - 413}, {575, H - 390}}, {{71, H - 297}, {187, H - 400}, {524, H - 359}}},
    {5, 'h', {{549, H - 281}, {625, H - 154}, {68, H - 327}}, {{577, H - 237}, {666, H - 221}, {117, H - 303}}},
};

constexpr int nobody = -1;
constexpr struct {
    char bar;
    Point a;
    std::optional<Point> b;        // scenery: "a" hides a part of most things, "b" of all
    int beforeA, aloft;            // who stands in front of "a", and who has no shadow
} places[] = {
    {'i', {571.5, H - 364.5}, Point(483.5, H - 318), 5, nobody},
    {'b', {493, H - 372.5}, {}, nobody, nobody},
    {'c', {430.5, H - 305}, Point(637, H - 246), 4, 0},
};
constexpr float atRest = 0.8f, barTop = 115;
constexpr int secondsToHint = 6;
}

void HideSearch::setGameBg() {
    roundIndex = dice(3) + 1;
    auto& place = places[roundIndex - 1];
    add(backdrop("hide_2_{}_bg.jpg", roundIndex));   // unchecked
    add(Sprite::frame("hide_2_{}_a.png", roundIndex), place.a, 15);
    if (place.b) add(Sprite::frame("hide_2_{}_b.png", roundIndex), *place.b, 25);
}

void HideSearch::setCharacter() {
    auto& place = places[roundIndex - 1];
    charBar = add(backdrop("hide_2_{}_{}.png", roundIndex, place.bar), {}, 40);
    float buttonX[] = {185, 318, 453, 579, 703, 834};
    swapAtRandom(buttonX, 20);

    for (int i = 0; i < kinds; i++) {
        auto& row = hiderTable[i];
        auto button = pictureButton(sheets::find("hide_2_1_j_{}.png", row.button), [this, i](Button*) {
            idleSeconds = 0;
            if (!hiders[i].picture) return;
            playThemeEffect("game_base_5.mp3");
            twitch(hiders[i].picture);
        });
        auto picture = hidingPicture(i, dice(2) + 1);
        picture->anchor = {0.5f, 0};
        picture->scale = atRest;
        if (i == place.aloft) picture->removeChildren();
        add(button, {buttonX[row.button - 1], H - 560}, 41);
        add(picture, row.hidden[roundIndex - 1] - Point(0, picture->size.height / 2.4f), i == place.beforeA ? 20 : 10);
        hiders[i] = {picture, button};
    }
    onTouch([](const Touch&) { return true; }, {}, [this](const Touch& touch) { touched(touch.at); });
}

void HideSearch::startGame() {
    playLanguage("narr/narr_2.mp3");
    every(1, [this](float) { gameSchedule(); });
}

void HideSearch::gameSchedule() {
    if (++idleSeconds < secondsToHint) return;
    auto& drawn = hiders[dice(kinds)].picture;
    if (!drawn) return;                        // the next second draws again
    idleSeconds = 0;
    twitch(drawn);
}

void HideSearch::twitch(Node* picture) {
    auto twice = sequence(scaleTo(0.2f, 0.85f), scaleTo(0.2f, atRest)).times(2);
    picture->run(sequence([] { playThemeEffect("ui_base_6.mp3"); }, twice).times(2));
}

void HideSearch::touched(Point at) {
    if (hiddenLeft == 0) return;
    idleSeconds = 0;
    auto isAt = [at](auto& it) { return it && it->box().has(at); };
    for (int i = 0; i < kinds; i++) {
        if (isAt(hiders[i].foundSkel)) return tickle(i, at);
        if (isAt(hiders[i].picture)) return touchEnabled ? setSpine(i) : void();
    }
    if (!touchEnabled || at.y <= barTop) return;
    playThemeEffect("game_base_6.mp3");
    add(Sprite::frame("hidden_c_2.png"), at, 50)->run(sequence(wait(0.5f), removeSelf()));
}

void HideSearch::tickle(int i, Point at) {
    if (!std::exchange(hiders[i].friendReady, false)) return;
    sparkle(this, at, {90, 90}, BlingBling::Stars, 1, 110);
    playThemeEffect("ui_base_4.mp3");
    playCry("smile", i);
    playThemeEffect("snd_jump.mp3");
    startMove(hiders[i].foundSkel, Jump);
    after(1.5f, [this, i] {
        hiders[i].friendReady = true;
        loopMove(hiders[i].foundSkel, Stand);
    });
}

void HideSearch::setSpine(int i) {
    auto& hider = hiders[i];
    auto picture = std::exchange(hider.picture, nullptr);
    touchEnabled = false;
    after(1, [this] { touchEnabled = true; });
    picture->stopActions();
    picture->run(sequence(scaleTo(0.5f, 0), removeSelf()));
    playThemeEffect("game_base_9.mp3");
    addSparkle(picture->position, 50)->scale = 0.5f;
    hider.button->remove();

    int z = i == 1 ? 10 : i == 5 && roundIndex == 2 ? 29 : 30;
    hider.foundSkel = add(packSkeleton("hide_2_{}", hiderTable[i].skeleton), hiderTable[i].found[roundIndex - 1], z);   // unchecked
    hider.friendReady = true;
    loopMove(hider.foundSkel, Stand);
    if (--hiddenLeft > 0) return playCry("fail", i);
    charBar->run(fadeOut(1));
    after(0.5f, [this] { endGame(); });
}

void HideSearch::endGame() {
    for (int i = 0; i < kinds; i++) {
        playCry("smile", i);
        loopMove(hiders[i].foundSkel, Jump);
    }
    stopTimer();
    after(2, won);
}
