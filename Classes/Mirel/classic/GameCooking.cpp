/*
 * Bakes cookies in batches in a turning pan, from which the child feeds two guests by turns.
 * makeCookies stops the pan and sends the dough flying, makeCookiePan sets it down, and
 * nextCookieStatus takes each cookie by timers from raw to done to burnt. Taps go through touchPan
 * to serve or throwAway. A cookie is counted as gone in serve or in burn, and the last one of a
 * batch brings the next batch, or the end when all cards are won.
 */
#include "Mirel/classic/GameCooking.h"
#include "task/Draws.h"
#include "task/Motions.h"

const InMenu<GameCooking> inMenu{Theme::Mirel, 0, 4};

namespace {
constexpr Point panPlaces[] = {{283, 431}, {283, 130}, {147, 187}, {147, 332}, {418, 197}, {418, 332}};
constexpr struct { const char *frames, *voice; Point at, mouth; } guests[] = {
    {"mirel{}.png", "game_cookie_6.mp3", {118, 162}, {110, 95}},
    {"dabu{}.png", "game_cookie_7.mp3", {259, 160}, {260, 95}},
};
constexpr Point upToTheDough{0, 200};
constexpr int eating = 0;                         // an action's tag
}

bool GameCooking::init() { return ClassicGame::init({"data_other", "data_card"}, {0}, 345, -0.5f); }

void GameCooking::buildPlay() {
    stage->add(packSprite("bg.jpg"), middle());
    stage->add(Sprite::frame("gavi kid.png"), {186, 306}, 1);
    for (auto head : {hooded(addHeroFace(stage, 261, 0.5f, 1)), stand(stage->add(Sprite::frame("gavi head.png"), {115, 348}, 1))}) {
        head->rotation = 3;
        head->run(wobble(-6, 0.5f).forever());
    }
    // The two hands show the same pair of frames in opposite order, so they move by turns.
    stage->add(Sprite::frame("gavi hand1.png"), {109, 321}, 2)->run(flipBook("gavi hand{}.png", {1, 2}, 0.35f));
    stage->add(Sprite::frame("kid hand2.png"), {263, 321}, 2)->run(flipBook("kid hand{}.png", {2, 1}, 0.35f));
    panSprite = stage->add(Sprite::frame("pan.png"), {704, 272}, 2);

    stage->add(Sprite::frame("dabu mirel.png"), {186, 85}, 1);
    for (int i : {0, 1}) {
        eaters[i] = {stage->add(Sprite::frame(fmt::format(fmt::runtime(guests[i].frames), 1)), guests[i].at, 2),
                     stage->add(Sprite::create(), guests[i].mouth + Point(0, 20), 3)};
        eaters[i].sprite->run(bob({0, -2}, 0.35f, 0.35f));
        eaters[i].effect->run(flipBook("effect{}.png", {1, 2}, 0.35f));
    }
    // Empty sprites, so that makeCookiePan has something to remove the first time.
    for (auto& cookie : panCookies) cookie = {panSprite->add(Sprite::create())};
}

void GameCooking::gameBegin() {
    batches = {};
    nextEater = 0;
    sizzling.reset();
    panOrder = shuffledNumbers(0, panCookies.size());
    kindList = shuffledRounds(2, 0, 5);
    makeCookies();
    say("voice.mp3");
    onFrame([this](float dt) { gameSchedule(dt); });
    onTap([this](Point finger) { touchPan(panSprite->toLocal(finger)); });
}

void GameCooking::gameSchedule(float dt) {
    if (panTurning) {
        // `sizzling` holds the sound just while the pan turns, so it is started once and, emptied
        // by the exchange below, stopped once.
        if (!sizzling) sizzling = playEffect(pack("game_cookie_1.mp3"), true);
        panSprite->rotation += 30 * dt;
    } else if (sizzling) {
        effects::stop(*std::exchange(sizzling, {}));
    }
}

// The pan stands still while a batch flies onto it.
void GameCooking::makeCookies() {
    panTurning = false;
    // Whole-number division: 3 cookies up to 2 cards won, 4 from 3 on, 5 from 6, 6 from 9. The
    // pan's six places are enough below 12.
    cookiesPerBatch = batches.cardsWon() / 3 + 3;
    batches.send(cookiesPerBatch);
    // Three full turns and the pan's own angle, so that the dough lands turned like the pan and
    // does not jump when makeCookiePan swaps it for a child of the pan. A pan at 400 gives 40 +
    // 1080 = 1120.
    int kind = kindList[batches.card()], spin = int(panSprite->rotation) % 360 + 1080;
    for (int n = 0; n < cookiesPerBatch; n++) {
        auto dough = stage->add(Sprite::frame("cookie{}-0.png", kind), guests[n % 2].mouth + upToTheDough, 3);
        dough->scale = 0;
        dough->run(sequence(wait(n * 0.3f + 2), [] { playThemeEffect("ui_base_5.mp3"); },
                            together(scaleTo(1, 1), rotateBy(1, spin), moveTo(1, panSprite->toWorld(panPlaces[panOrder[n]]))),
                            [=, this] { makeCookiePan(kind, n); }, removeSelf()));
    }
}

void GameCooking::makeCookiePan(int kind, int n) {
    auto& cookie = panCookies[n];
    cookie.sprite->remove();
    cookie = {panSprite->add(Sprite::frame("cookie{}-0.png", kind), panPlaces[panOrder[n]], 3), kind, Raw};
    // The last one sets the pan going. Any earlier, and the dough still in the air would miss its
    // place, which was worked out at the start.
    if (n + 1 == cookiesPerBatch) panTurning = true;
    cookie.sprite->after(dice(11) * 0.1f + 1, [this, &cookie] { nextCookieStatus(cookie); });
}

void GameCooking::nextCookieStatus(Cookie& cookie) {
    cookie.state = State(cookie.state + 1);
    cookie.sprite->showFrame("cookie{}-{}.png", cookie.kind, int(cookie.state));
    if (cookie.state == Burnt) return burn(cookie);
    if (cookie.state == Done) cookie.sprite->run(sequence(scaleTo(0.3f, 1.1f), scaleTo(0.3f, 1)).times(5));
    // A done cookie has 3 seconds before it burns, as long as its five pulses of 0.6.
    cookie.sprite->after(cookie.state == Done ? 3 : dice(6) + 0.9f, [this, &cookie] { nextCookieStatus(cookie); });
}

void GameCooking::burn(Cookie& cookie) {
    auto smoke = stage->add(Sprite::frame("smog1.png"), cookie.sprite->toWorld({70, 70}), 10);
    smoke->run(flipBook("smog{}.png", {1, 2}, 0.35f));
    smoke->run(sequence(together(moveBy(1, {0, 100}), fadeOut(1)), removeSelf()));
    cookie.sprite->run(fadeOut(0.5f));
    playPack("game_cookie_4.mp3");
    // Counted here, so throwAway does not count it again if it is tapped while it fades.
    if (batches.oneIsGone()) makeCookies();
}

void GameCooking::touchPan(Point finger) {
    for (auto& cookie : panCookies) {
        if (cookie.state == Gone || !cookie.sprite->box().has(finger)) continue;
        if (cookie.state < Done) {
            playThemeEffect("ui_base_6.mp3");
            // Another cookie may lie under the finger too, so the search goes on.
            continue;
        }
        cookie.sprite->stopActions();
        cookie.sprite->scale = 1;
        return std::exchange(cookie.state, Gone) == Done ? serve(cookie) : throwAway(cookie);
    }
}

void GameCooking::serve(Cookie& cookie) {
    // Hidden and not removed, since panCookies keeps it until makeCookiePan replaces it; what
    // flies to the guest is a second sprite with the same picture.
    cookie.sprite->opacity = 0;
    playThemeEffect("game_base_5.mp3");
    int eater = std::exchange(nextEater, 1 - nextEater);
    auto mouth = guests[eater].mouth + Point{dice(41) - 20, dice(21) - 10};
    stage->add(Sprite::of(Ref<Frame>(cookie.sprite->picture())), middle(), 3)
        ->run(sequence(scaleTo(0.1f, 1.5f), together(moveTo(1, mouth), scaleTo(1, 0.2f)), [=, this] { makeCharMove(eater); },
                       wait(0.5f), fadeOut(0.45f), removeSelf()));
    eaters[eater].effect->visible = false;

    if (batches.catchOne()) showGetItemPopup(sheets::find("{}.png", cookie.kind), cookie.kind);
    if (!batches.oneIsGone()) return;
    if (batches.areAllWon()) return endAfter(3);
    // Lets both guests speak again; within a batch isVoiced holds each to one call.
    for (auto& one : eaters) one.isVoiced = false;
    makeCookies();
}

void GameCooking::throwAway(Cookie& cookie) {
    playPack("game_cookie_3.mp3");
    cookie.sprite->showFrame("cookie{}-3s.png", cookie.kind);
    cookie.sprite->run(fadeOut(0.5f));
}

void GameCooking::makeCharMove(int i) {
    auto& eater = eaters[i];
    // A guest that is still chewing begins afresh. The tag picks out this action alone, so the
    // bobbing from buildPlay goes on.
    eater.sprite->stop(eating);
    eater.sprite->run(sequence(animate(FrameAnimation::numbered(guests[i].frames, {2, 3, 4, 5, 6, 7, 6, 7}, 0.35f)), [i, &eater] {
        eater.sprite->showFrame(fmt::format(fmt::runtime(guests[i].frames), 1));
        eater.effect->visible = true;
    }), eating);
    if (!std::exchange(eater.isVoiced, true)) stage->after(0.7f, [=, this] { playPack(guests[i].voice); });
}
