#include "Mirel/episode/season3/GameMirel03_05.h"

const InMenu<GameMirel03_05> inMenu{Theme::Mirel, 6, 10};

namespace {
struct HidingPlace {
    Point hidden, shown;
    float rotation;
    float seconds() const { return hidden.distance(shown) / 300; }
};
const HidingPlace hidingPlaces[] = {
    {{211, H - 499}, {211, H - 412}, 0},       // the basket
    {{433, H - 275}, {357, H - 168}, -35},     // the roof, left and right
    {{592, H - 325}, {658, H - 269}, 47},
    {{864, H - 470}, {896, H - 439}, 47},      // the bush
};
constexpr int catches = 3, usualTrack = 100, missTrack = 13;
constexpr float giggleSeconds = 1.5f;

std::vector<Point> sketchPoints() {
    std::vector<Point> points = {              // from the top: two bubbles, the tub, Mirel, Dabu
        {102, 142}, {156, 143}, {79, 192}, {132, 192}, {192, 193}, {104, 239}, {162, 238},
        {413, 88}, {467, 88}, {407, 143}, {461, 139}, {512, 135}, {423, 191}, {484, 188},
        {209, 327}, {265, 321}, {320, 319}, {188, 380}, {243, 374}, {299, 367}, {351, 365}, {216, 425}, {272, 423}, {329, 416},
        {239, 477}, {295, 474},
        {414, 288}, {469, 283}, {521, 290}, {403, 341}, {462, 336}, {519, 345}, {571, 341}, {407, 393}, {463, 392}, {519, 402},
        {401, 451}, {458, 448}, {512, 458}, {424, 502}, {484, 503},
        {576, 212}, {633, 209}, {610, 261}, {742, 172}, {868, 199}, {716, 230}, {770, 225}, {825, 226}, {872, 251}, {662, 294},
        {718, 282}, {776, 277}, {828, 281}, {874, 302}, {700, 335}, {756, 333}, {811, 336}, {863, 353}, {919, 336}, {696, 388},
        {752, 388}, {810, 391}, {860, 405}, {697, 439}, {756, 441}, {808, 443}, {673, 488}, {794, 501},
    };
    for (auto& point : points) point.y = H - point.y;
    return points;
}

Action giggle(Point at) {
    Point offsets[] = {{1, -1}, {1, 1}, {-1, -1}, {-1, 1}};
    shuffle(offsets);
    std::vector<Action> moves;
    for (auto offset : offsets) moves.push_back(moveTo(0.1f, at + offset));
    moves.push_back(moveTo(0.1f, at));
    return sequence(moves).times(3);
}
}

void GameMirel03_05::gameBegin() {
    catchCount = 0;
    isPlayEnabled = isDabuOut = false;
    playStages(Change::Slide, {
        {.build = [this](Layer* on) { buildYard(on); }, .voice = Voice::Pack},
        hidden({"bg_2.jpg", {71, 122, 243}, "hidden_2_a_{}.png", {
            {{613, 164}, 50}, {{131, 239}, 70}, {{87, 483}, 50}, {{472, 270}, 50}, {{772, 455}, 50},
        }}, Voice::Layer),
        sketch({.background = "bg_3.jpg", .picture = "sketch_3_a_2.png", .cover = "sketch_3_a_1.png", .at = {523, H - 310},
                .points = sketchPoints(), .spared = 2}, Voice::Layer),
    });
}

void GameMirel03_05::buildYard(Layer* on) {
    on->add(backdrop("bg_1.jpg"));
    on->add(Sprite::frame("hiding_1_b_1.png"), {462, H - 328}, 1);
    mirel = on->add(packSkeleton("hiding_c"), {465, H - 480}, 1);
    mirel->play("1", true, usualTrack);
    mirel->onComplete([this](const TrackTime& done) { if (done.track == missTrack) seekAgain(); });
    dabu = on->add(Sprite::create());
    on->onTouch([this](const Touch& touch) { return seek(touch); });
    on->run(sequence(wait(1), [this] { setPlayEnable(true); }, wait(6), [this] { dabuAppear(); }));
}

void GameMirel03_05::dabuAppear() {
    hidingPlace = dice(std::size(hidingPlaces));
    auto& spot = hidingPlaces[hidingPlace];
    dabu->showFrame("hiding_1_a_1.png");
    dabu->position = spot.hidden;
    dabu->rotation = spot.rotation;
    playPack("snd_appear.mp3");
    isDabuOut = true;                          // who sees him coming may catch him
    dabu->run(sequence(show(), moveTo(spot.seconds(), spot.shown), wait(0.5f + 0.1f * dice(5)), [this] { escape(); },
                       moveTo(spot.seconds(), spot.hidden), hide()));
}

void GameMirel03_05::escape() {
    isDabuOut = false;
    dabu->showFrame("hiding_1_a_3.png");
    playVoice("mirel", "cry");
    mirel->playAfresh("3", false, missTrack);
}

void GameMirel03_05::seekAgain() {
    mirel->playAfresh("1", true, usualTrack);
    after(0.5f, [this] { dabuAppear(); });
}

bool GameMirel03_05::seek(const Touch& touch) {
    if (touch.id != 0 || !isPlayEnabled) return false;
    showEffect(touch.at);
    if (isDabuOut && dabu->box().has(touch.at)) catchDabu();
    return true;
}

void GameMirel03_05::catchDabu() {
    starsAt(stageLayer(), dabu->position, 10);
    isDabuOut = false;
    dabu->stopActions();
    dabu->showFrame("hiding_1_a_2.png");
    dabu->run(giggle(dabu->position));
    playVoice("dabu", "cry");
    mirel->playAfresh("2", true, usualTrack);
    if (++catchCount == catches) return jumpToMirel();

    playVoice("mirel", "smile");
    auto& spot = hidingPlaces[hidingPlace];
    dabu->run(sequence(wait(giggleSeconds), moveTo(spot.seconds(), spot.hidden), hide(), wait(0.5f), [this] { seekAgain(); }));
}

void GameMirel03_05::jumpToMirel() {
    setPlayEnable(false);
    playVoice("mirel", "yaho");
    float flight = mirel->position.distance(dabu->position) / 500, landing = giggleSeconds + flight;
    Point beside = mirel->position + Point(120, 0), above((dabu->position.x + beside.x) / 2, H);
    dabu->run(sequence(wait(giggleSeconds), [this] { dabu->z = 2; },
                       together(bezierTo(flight, {above, above, beside}), rotateTo(flight / 2, 0))));
    dabu->run(sequence(wait(landing), [this] { playVoice("dabu", "cry"); }, jumpBy(1, {}, 10, 3)));
    for (float hop : {0.f, 0.3f, 0.6f}) after(landing + hop, [] { playThemeEffect("snd_jump.mp3"); });
    twinkleOver(stageLayer(), landing);
    nextStage(landing + 2);
}
