/*
 * Plays three rounds of two scenes, riders into cars and then food into a cart, on two layers that
 * take turns sliding in. One touch handler serves both, because each scene puts its own `Drag`
 * into `drag` and its own sprites into `things`, in the same order. `getIn` and `putInCart` judge
 * a drop and count in `found`; the last right one calls `win` and then `changeOver`, which builds
 * the other scene out of sight. `round` rises only after the cart, so both scenes of a round use
 * the same index into their colours.
 */
#include "Mirel/episode/fennic/GameFennic01_01.h"
#include "task/Motions.h"
#include "task/MoveBackGround.h"

const InMenu<GameFennic01_01> inMenu{Theme::Mirel, 6, 0};

namespace {
// `cartColours` has four entries, which at three foods each fill the 12 places of the rack.
constexpr int rounds = 3, rightFoods = 3;
constexpr float reach = 80, untilSlidIn = 5;
constexpr Point homes[] = {{210, 79}, {418, 79}, {631, 79}, {840, 79}};
constexpr struct { const char* name; Point seat; } kinds[] = {{"bus", {22, -9}}, {"car", {13, -2}}, {"truck", {-17, -7}}};

constexpr Point rackAt{687, H - 444}, cartAt{250, H - 481};
constexpr struct { float belowTop, scale, xs[6]; } rackRows[] = {{28, 0.9f, {112, 201, 290, 380, 468, 557}}, {125, 1, {82, 184, 286, 387, 489, 590}}};
}

void GameFennic01_01::gameBegin() {
    round = 0;
    busColours = {{"black", {0, 0, 0}}, {"blue", {0, 84, 255}}, {"green", {47, 157, 39}},
                  {"red", {255, 0, 0}}, {"white", {255, 255, 255}}, {"yellow", {255, 255, 0}}};
    cartColours = {{"green", {0, 255, 0}}, {"orange", {255, 127, 0}}, {"red", {255, 0, 0}}, {"yellow", {255, 255, 0}}};
    riders = {"mirel", "fennic", "dabu", "gavi"};
    // Shuffled once for the whole game, and each round takes the entry at `round`, so no colour is
    // asked for twice in the same kind of scene.
    shuffle(busColours);
    shuffle(cartColours);
    busLayer = addRound();
    cartLayer = addRound(W);
    onFinger(stage, [this](const Touch& touch) {
        if (!isPlayEnabled) return false;
        showEffect(touch.at);
        return drag.began(touch);
    }, [this](const Touch& touch) { drag.moved(touch); }, [this](const Touch& touch) { drag.ended(touch); });
    makeFirstBg();
}

// The voice and the bubble name the colour. Korean begins with it.
void GameFennic01_01::announce(Layer* on, const char* part, const char* key, const Colour& colour, float delay) {
    constexpr auto ink = ToolTipNode::ink;
    on->after(delay, [=, this] { say("narr_{}_{}.mp3", part, colour.word); });
    auto word = ownTexts[colour.word];
    // Elsewhere the word stands between two texts, the one under `key` and the one under `key`
    // with "_1". The inks are listed in the same order as the words.
    hint = isKorean() ? addHint(on, {word, ownTexts[key]}, {colour.ink, ink}, delay)
                      : addHint(on, {ownTexts[key], " " + word, ownTexts[key + std::string("_1")]}, {ink, colour.ink, ink}, delay);
}

void GameFennic01_01::win(Layer* part) {
    isPlayEnabled = false;
    // The things it carried leave with the layer, and the next scene brings its own.
    drag = {};
    celebrate(part, 2);
    dismissHint(hint);
}

void GameFennic01_01::changeOver(Layer* from, Layer* to, std::function<void()> build) {
    // Builds after 1 second, while `to` still waits at the right, and slides after 5, just when
    // `from` does. So a delay of `untilSlidIn` inside `build` ends 6 seconds after the win, once
    // the slide has begun.
    to->run(sequence(wait(1), build, wait(4), slideLeft()));
    // Emptied only when out of sight, then put back at the right, from where it will slide in next
    // time.
    from->run(sequence(wait(5), slideLeft(), [from] { from->removeChildren(); }, place({W, 0})));
}

// On the road

void GameFennic01_01::makeFirstBg() {
    // The first round is on view from the start. Later ones are built before they slide in, so the
    // fades and the voice have to wait.
    float delay = round == 0 ? 0 : untilSlidIn;
    std::vector<Point> spots;
    for (float x : {106, 309, 512, 716, 917}) spots.insert(spots.end(), {{x, H - 202}, {x, H - 374}});
    shuffle(spots);
    shuffle(riders);
    isPlayEnabled = false;
    found = 0;

    auto& colour = busColours[round];
    announce(busLayer, "bus", "tooltip1", colour, delay);
    busLayer->add(MoveBackGround::create(pack("1_back.jpg"), false, 5));
    band = busLayer->add(backdrop("a_back.png"));
    band->opacity = 0;
    // Touches begin when the band has faded in: 1 second after the start in the first round, 6
    // seconds after the building in the others.
    band->run(sequence(wait(delay), fadeIn(1), [this] { isPlayEnabled = true; }));

    auto others = busColours;
    // The colours are all different, so without this one the rest are all wrong answers.
    others.erase(others.begin() + round);
    vehicles.clear();
    // Cars 0 to 3 have the right colour, one for each rider. Cars 4 and 5 take `others[0]`, 6 and
    // 7 `others[1]`, 8 and 9 `others[2]`. The shuffled spots mix them.
    for (int i = 0; i < 10; i++) addVehicle(spots[i], i < 4 ? colour : others[(i - 4) / 2], i < 4);
    cross = busLayer->add(Sprite::frame("x.png"));
    cross->visible = false;

    drag = Drag({
        .jumpsToFinger = false, .heldScale = 1.1f, .beckons = 1.1f, .backSeconds = 0,
        .picked = [](int) { playThemeEffect("snd_click.mp3"); },
        .hover = [this](int, Point at) {
            auto near = vehicleAt(at);
            // Sets every car each time, so one that the finger has left shrinks again. Only a free
            // car of the right colour grows.
            for (auto& vehicle : vehicles) vehicle.figure->scale = &vehicle == near && near->isRight && !near->isTaken ? 1.2f : 1;
            return false;
        },
        .drop = [this](int rider, Point at) { return getIn(rider, at); },
    });
    things.clear();
    for (int i = 0; i < 4; i++) {
        auto rider = busLayer->add(Sprite::frame("a_{}.png", riders[i]), homes[i]);
        rider->opacity = 0;
        rider->run(sequence(wait(delay), fadeIn(1)));
        things.push_back(rider);
        drag.add(rider);
    }
}

void GameFennic01_01::addVehicle(Point at, const Colour& colour, bool isRight) {
    auto& kind = kinds[dice(3)];
    auto figure = busLayer->add(Skeleton::create(pack("{}_{}", kind.name, colour.word), 0.9f), at);
    figure->play("1", true);
    // Counts the cars made before, so it must come before the `push_back`: 0 for the first, 0.7
    // for the second, 6.3 for the tenth.
    figure->advance(0.7f * vehicles.size());   // or all ten blink at once
    vehicles.push_back({figure, kind.seat, isRight});
}

GameFennic01_01::Vehicle* GameFennic01_01::vehicleAt(Point at) {
    // Null if no car is within `reach`. The pointer goes into `vehicles` and holds only until that
    // is filled again.
    return receiver(vehicles, &Vehicle::figure, at, reach);
}

bool GameFennic01_01::getIn(int rider, Point at) {
    auto vehicle = vehicleAt(at);
    if (!vehicle || vehicle->isTaken || drag.isTap()) return false;   // a tap on an ear, which reaches up to the cars
    auto figure = vehicle->figure;
    if (!vehicle->isRight) {
        playThemeEffect("game_base_6.mp3");
        cross->position = figure->position;
        flashCross(cross);
        return false;
    }

    playVoice(riders[rider], "yaho");
    vehicle->isTaken = true;
    things[rider]->visible = false;
    // A child of the car, so it hops along with it.
    auto seated = figure->add(Sprite::frame("b_{}_1.png", riders[rider]), vehicle->seat);
    seated->anchor = {0.5f, 0};
    seated->opacity = 0;
    seated->run(fadeIn(0.5f));
    // The doubled braces survive the first formatting: "b_gavi_{}.png" is left for `flipBook` to
    // fill with 1 and 2.
    seated->run(flipBook(fmt::format("b_{}_{{}}.png", riders[rider]), {1, 2}, 0.3f));   // unchecked
    // The scaling at the end takes back the 1.2 from `hover`.
    figure->run(sequence(hops({{30, 0.6f}, {10, 0.3f}, {0, 0.1f}}), scaleTo(0.1f, 1)));
    starsAt(busLayer, figure->position);
    if (++found < int(riders.size())) return true;

    win(busLayer);
    band->run(sequence(wait(1), fadeOut(1)));
    changeOver(busLayer, cartLayer, [this] { makeSecondBg(); });
    // The market doesn't turn touches on by itself, so it is done here, 1 second after the slide
    // begins.
    after(1 + untilSlidIn, [this] { isPlayEnabled = true; });
    return true;
}

// At the market

void GameFennic01_01::makeSecondBg() {
    found = 0;
    cartLayer->add(backdrop("2_back.jpg"));
    hulm = addShopper("a_hulm", {696, H - 265});
    sisel = addShopper("a_sisel", {77, H - 456});
    auto rack = cartLayer->add(Sprite::frame("b_back.png"), rackAt)->box();
    cart = cartLayer->add(Sprite::frame("c.png"), {}, 1);
    cart->anchor = {0.5f, 0};
    // The anchor is at the bottom, so that the cart squashes towards its wheels. Half its height
    // is taken off to bring its middle to `cartAt`.
    cart->position = cartAt - Point(0, cart->size.height / 2);
    cross = cartLayer->add(Sprite::frame("x.png"), cartAt, 2);
    cross->visible = false;
    announce(cartLayer, "cart", "tooltip2", cartColours[round], untilSlidIn);

    drag = Drag({
        .jumpsToFinger = false, .heldScale = 1.1f, .beckons = 1.2f, .backSeconds = 0,
        .picked = [](int) { playThemeEffect("snd_click.mp3"); },
        .hover = [this](int, Point at) { return cart->scale = cart->box().has(at) ? 1.01f : 1, false; },
        .drop = [this](int item, Point) {
            // Goes by where the food is and not the finger, as it doesn't jump to the finger. Food
            // dropped beside the cart isn't judged at all, so nobody cries.
            bool isOver = cart->box().has(things[item]->position);
            cart->scale = 1;
            // Items 0 to 2 have the first colour, 3 to 5 the second and so on. In round 1, item 4
            // is right, as 4 / 3 is 1.
            return isOver && putInCart(item, item / rightFoods == round);
        },
    });
    std::vector<std::pair<Point, float>> spots;
    for (auto& row : rackRows)
        for (float x : row.xs) spots.push_back({{rack.x + x, rack.top() - row.belowTop}, row.scale});
    shuffle(spots);
    things.clear();
    for (auto [at, scale] : spots) {
        // `things` grows with each turn, so three foods in a row get the same colour. `dice(2) +
        // 1` picks picture 1 or 2.
        auto food = cartLayer->add(Sprite::frame("b_{}_{}.png", cartColours[things.size() / rightFoods].word, dice(2) + 1), at);
        food->scale = scale;
        things.push_back(food);
        drag.add(food);
    }
}

Skeleton* GameFennic01_01::addShopper(const std::string& name, Point at) {
    auto shopper = cartLayer->add(packSkeleton(name), at);
    shopper->play("1", true);
    // Reactions play on track 1, and their end brings back the idle loop. Track 0 is that loop
    // itself and must not restart at its own end.
    shopper->onComplete([shopper](const TrackTime& done) { if (done.track != 0) shopper->playAfresh("1", true); });
    return shopper;
}

void GameFennic01_01::react(const char* move, const char* cry) {
    for (auto& shopper : {hulm, sisel}) shopper->playAfresh(move, false, 1);
    for (auto who : {"hulm", "sisel"}) playVoice(who, cry);
}

bool GameFennic01_01::putInCart(int item, bool isRight) {
    if (!isRight) {
        flashCross(cross);
        playThemeEffect("game_base_6.mp3");
        react("3", "cry");
        return false;
    }

    things[item]->visible = false;
    auto food = cart->add(Sprite::of(Ref<Frame>(things[item]->picture())), {}, -1);
    food->anchor = {0.5f, 0};
    // Uses `found` before it rises, so the three foods lie at -40, 10 and 60 from the cart's
    // middle. Each starts 50 too high and falls those 50 in the next line.
    food->position = cart->middle() + Point(50 * found - 40, 50 - food->size.height / 2);
    food->run(moveBy(1, {0, -50}).bounceOut());
    cart->run(sequence(scaleTo(0.1f, {1.0f, 0.9f}), scaleTo(1, 1).bounceOut()));
    starsAt(cartLayer, cartAt);
    react("2", "yaho");
    if (++found < rightFoods) return true;

    win(cartLayer);
    // `makeFirstBg` runs a second later and so finds the new `round`.
    if (++round == rounds) after(5, [this] { endGame(); });
    else changeOver(cartLayer, busLayer, [this] { makeFirstBg(); });
    return true;
}
