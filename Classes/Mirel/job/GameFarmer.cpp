/*
 * Runs a farming game in steps: sow nine plots, water them, fertilise, let the sun ripen the
 * fruit, chase three crows, harvest. makeStep sets a step's stage, playGame hands touches to the
 * step's own method, and count adds up its successes until endStep moves on and calls makeStep
 * again. The plots in farms carry marks, plants and water from step to step, and fruits passes
 * from watering through ripening to the harvest. Methods that start an animation switch
 * inputEnabled off, and their callbacks switch it on again before they count.
 */
#include "Mirel/job/GameFarmer.h"
#include "task/Motions.h"
#include "task/Nearest.h"
#include "task/Rattle.h"
#include "task/Stars.h"

const InMenu<GameFarmer> inMenu{Theme::Mirel, 2, 5};

using Plots = std::array<Point, 9>;                    // the back row first

// What differs between tomato and corn. The arrays share the plot index, except inBasket, which
// goes by how many fruits have landed. grown serves only for its size, which sets the spread of
// the stars.
struct GameFarmer::Crop {
    const char *plant, *sowing, *green, *ripe, *grown;
    Plots plantAt, fruitAt;
    Plots inBasket;                                    // in the order of picking, from the basket's upper left corner
};

namespace {
constexpr int plotCount = 9, backRow = 4, crowCount = 3;
constexpr int calm = 0, glad = 1, stern = 3;           // the child's faces
constexpr int dropsToGrow = 11, stalling = 0;          // the tag of a plant's wait for more water
constexpr float earthBelow = 20;                       // of the heap that a plant stands in
constexpr Point home{102, H - 321};
// Heights are written as H minus the distance from the top edge, since y grows upwards. He stands
// up to the left of the plot: for the first one, 64 left of and 91 above its seedAt.
constexpr Plots standAt{{{296, H - 269}, {444, H - 269}, {590, H - 269}, {738, H - 269},
                         {226, H - 351}, {373, H - 351}, {521, H - 351}, {669, H - 351}, {812, H - 351}}};
constexpr Plots seedAt{{{360, H - 360}, {512, H - 360}, {657, H - 360}, {807, H - 360},
                        {290, H - 445}, {441, H - 445}, {587, H - 445}, {737, H - 445}, {875, H - 445}}};
// The same plots as seedAt, 18 lower.
constexpr Plots fertiliserAt{{{362, H - 378}, {513, H - 378}, {659, H - 378}, {808, H - 378},
                              {291, H - 463}, {443, H - 463}, {588, H - 463}, {738, H - 463}, {876, H - 463}}};
constexpr GameFarmer::Crop tomato{"job_famer_tomato", "2-1", "3_12.png", "3_13.png", "3_full2.png",
    {{{351, H - 250}, {503, H - 250}, {649, H - 250}, {798, H - 250},
      {281, H - 334}, {432, H - 334}, {578, H - 334}, {728, H - 334}, {866, H - 334}}},
    {{{364, H - 203}, {509, H - 219}, {660, H - 190}, {814, H - 213},
      {296, H - 315}, {448, H - 281}, {589, H - 323}, {706, H - 283}, {883, H - 292}}},
    {{{64, -58.5}, {98.5, -61.5}, {140.5, -62.5}, {180.5, -74.5}, {215.5, -72.5},
      {74.5, -35.5}, {129.5, -28.2}, {174.5, -29.7}, {216.5, -38.5}}}};
constexpr GameFarmer::Crop corn{"job_famer_corn", "2-2", "2_11.png", "2_12.png", "2_full2.png",
    {{{359, H - 226}, {511, H - 226}, {657, H - 226}, {806, H - 226},
      {289, H - 301}, {440, H - 301}, {586, H - 301}, {736, H - 301}, {874, H - 301}}},
    {{{368, H - 237}, {499, H - 200}, {664, H - 158}, {802, H - 202},
      {270, H - 296}, {448, H - 327}, {575, H - 264}, {735, H - 296}, {865, H - 313}}},
    {{{54, -63.5}, {79, -47.5}, {103, -62.5}, {129, -47.5}, {149, -64.5}, {172, -47.5}, {196, -64.5}, {204, -39.5}, {218, -64.5}}}};

// Gives -90 to 90 degrees, so opposite ways come out alike: {100, 100} and {-100, -100} both give
// 45.
float slope(Point way) { return degrees(std::atan(way.y / way.x)); }

// What has no direction keeps its angle.
void turnAlong(Node* thing, Point way, float whenLevel) {
    // Without this check, 0 / 0 would make the angle not a number. A purely vertical way is fine,
    // since atan of infinity is 90 degrees.
    if (way.x != 0 || way.y != 0) thing->rotation = whenLevel - slope(way);
}

// Covers 200 units a second and changes size in the same time, so that both end together: 500
// units take 2.5 seconds.
Action fly(Node* crow, Point to, float scale) {
    float seconds = crow->position.distance(to) / 200;
    return together(moveTo(seconds, to), scaleTo(seconds, scale));
}
}

const GameFarmer::Crop& GameFarmer::crop() const { return cropIsTomato ? tomato : corn; }

bool GameFarmer::init() {
    if (!GameScene::init({.itemSlots = 5})) return false;
    // initGame turns this round before the first crop is shown, and again on each new game, so
    // only the first crop is left to chance and the two then alternate.
    cropIsTomato = !coin();
    makeHeroFaces({calm, glad, stern});
    return true;
}

void GameFarmer::buildPlay() {
    initGame();
    makeBg();
    auto touched = [this](const Touch& touch) { touchPoint = touch.at; playGame(); return true; };
    onFinger(stage, [=, this](const Touch& touch) {
        // Remembered so that a finger that went down in one step and is lifted in the next does
        // not act there.
        touchedIn = step;
        return touched(touch);
    }, [=, this](const Touch& touch) { if (step == Watering) touched(touch); }, [=, this](const Touch& touch) {
        // Lifting the finger stops the water in whatever step. Where none is flowing, pour returns
        // at once.
        pour(false);
        // What is in the hand can be dragged to its place, too.
        if (step == touchedIn && (step == Sowing || step == Fertilising || step == Crows)) touched(touch);
    });
}

void GameFarmer::decorateEnding(Sprite* picture) {
    if (!cropIsTomato) picture->showFile(pack("ed_2.jpg"));
}

// Must run before makeBg, because makeStep reads step and the later steps read the crop chosen
// here. The containers are emptied so that nothing from the last game is counted or touched.
void GameFarmer::initGame() {
    step = Sowing;
    stepProgress = 0;
    watering = false;
    cropIsTomato = !cropIsTomato;
    farms = {};
    crows.clear();
    fruits.clear();
    picked.clear();
}

// Three layers give the field its depth. Seeds and plants of the back row hang in ground1 and
// those of the front row in ground2, so the next layer is drawn over their feet; fertiliser goes
// one layer nearer.
void GameFarmer::makeBg() {
    ground1 = stage->add(backdrop("bg1.jpg"), {}, 1);
    ground2 = stage->add(backdrop("bg2.png"), {}, 2);
    ground3 = stage->add(backdrop("bg3.png"), {}, 3);
    farmerSkeleton = stage->add(packSkeleton("job_famer_kid"), home, 200);
    makeStep();
}

void GameFarmer::makeStep() {
    // Each step opens or shuts the input for itself. Sunshine runs without the child, and End only
    // waits for the ending.
    inputEnabled = step != Sunshine && step != End;
    switch (step) {
    case Sowing:
        farmerDoes("1-1", calm);
        return markPlots(seedAt);
    case Watering: return takeCan();
    case Fertilising:
        stage->after(1, [this] { say("narr_03.mp3"); });
        // Has to come before the removal: it stops the looping sound and still changes the face
        // that sits on the can. Removing drops then takes away those in flight, so that no late
        // one waters a plant.
        pour(false);
        for (Node* gone : std::initializer_list<Node*>{wateringCan, spout, drops}) gone->remove();
        farmerSkeleton->visible = true;
        farmerSkeleton->position = home;
        farmerDoes("3-1", calm);
        return markPlots(fertiliserAt);
    case Sunshine: return shine();
    case Crows: return callCrows();
    case Harvest: return bringBasket();
    case End: stage->after(3, [this] { initEndingScene(); });
    }
}

void GameFarmer::playGame() {
    if (!inputEnabled) return;
    switch (step) {
    case Sowing: return sow();
    // The finger must be over 10 to the right of the spout's pivot, which also keeps slope from
    // dividing by zero. 100 right and 150 up is about 56 degrees and pours; 200 up is about 63 and
    // stops the water.
    case Watering: return pour(touchPoint.x > spout->position.x + 10 && std::abs(slope(touchPoint - spout->position)) < 60);
    case Fertilising: return fertilise();
    case Crows: return chase();
    case Harvest: return pick();
    }
}

void GameFarmer::count(int needed) {
    // Compares for equality, so a step ends once, on its last success; endStep then sets the
    // progress back to 0.
    if (++stepProgress == needed) endStep();
}

void GameFarmer::endStep() {
    inputEnabled = false;
    stepProgress = 0;
    if (step++ == Sunshine) {                          // that was the sun's work, and earns no card
        stage->after(0, [this] { makeStep(); });
        return;
    }
    // step has already moved on here. Counted from 0, sowing leaves it at 1 and shows 1.png; after
    // the sun the number is one lower, so the crows leave it at 5 and show 4.png.
    showGetItemPopup(sheets::find("{}.png", step <= Sunshine ? step : step - 1), 0);
    makeStep();
}

// For ever, if nothing is to follow.
void GameFarmer::farmerDoes(const std::string& animation, int face, std::function<void()> then) {
    // Without a follow-up the animation loops, and the listener below then has nothing to call at
    // the end of each round.
    farmerSkeleton->playAfresh(animation, !then);
    farmerSkeleton->onComplete([then](const TrackTime&) { if (then) then(); });
    setFaceSlot(face);
}

void GameFarmer::setFaceSlot(int face) { Util::changeSpineFace(farmerSkeleton, heroSlot(), face, "face0_0"); }

void GameFarmer::markPlots(const Plots& points) {
    for (int i = 0; i < plotCount; i++) {
        farms[i].mark = stage->add(Sprite::frame("mark.png"), points[i], 4);
        farms[i].mark->run(pulse(1.12f, 0.5f));
    }
}

// The farmer goes to the waiting plot under the finger. -1: there is none.
int GameFarmer::takePlot(const Plots& points, Size reach) {
    for (int i = 0; i < plotCount; i++) {
        // A plot without a mark has been worked already. The reach is centred on the point; with
        // the fertiliser's 110 by 64 no two plots overlap, as neighbours in a row are over 140
        // apart and the rows 85.
        if (!farms[i].mark || !Rect(points[i] - reach.middle(), reach).has(touchPoint)) continue;
        std::exchange(farms[i].mark, nullptr)->remove();
        // Stays off until the caller's animation has ended, so he is never sent to a second plot
        // halfway through the first.
        inputEnabled = false;
        farmerSkeleton->position = standAt[i];
        return i;
    }
    return -1;
}

// Where he has worked, he may stand before it.
void GameFarmer::leaveLastPlot() {
    // Called before count, so a progress of 7 means that the eighth plot has just been done and
    // one mark is left, which he must not cover.
    if (stepProgress >= plotCount - 2) farmerSkeleton->position = home;
}

void GameFarmer::praisePlot(int plot) {
    stage->after(1, [=, this] {
        burstStars(stage, seedAt[plot] + Point{0, 30}, sheets::find("1_1.png")->size, 199, BlingBling::Twinkles);
    });
    playThemeEffect("ui_base_4.mp3");
}

void GameFarmer::sow() {
    int plot = takePlot(seedAt, sheets::find("1_1.png")->size);
    if (plot < 0) return;
    playPack("snd_feed.mp3");
    farmerDoes(crop().sowing, glad, [=, this] {
        auto seed = (plot < backRow ? ground1 : ground2)->add(Sprite::frame("1_1.png"), seedAt[plot], 2);
        // Starts one height lower and rises to its place before the plant appears. The seed stays
        // there, drawn in front of the plant, which has the lower z.
        seed->position.y -= seed->size.height;
        seed->run(sequence(moveBy(0.3f, {0.6666f, seed->size.height}), [=, this] { sprout(plot); }));
    });
}

void GameFarmer::sprout(int plot) {
    farms[plot].plant = (plot < backRow ? ground1 : ground2)->add(packSkeleton(crop().plant), crop().plantAt[plot], 1);
    farms[plot].plant->play("1");
    praisePlot(plot);
    farmerDoes("1-1", calm);
    leaveLastPlot();
    // Must come before count. The ninth plot ends the step, and makeStep then has the last word on
    // input and on the farmer's animation.
    inputEnabled = true;
    count(plotCount);
}

void GameFarmer::takeCan() {
    say("narr_02.mp3");
    farmerSkeleton->visible = false;
    wateringCan = stage->add(Sprite::frame("8_20.png"), {102, H - 390}, 4);
    heroFace = wateringCan->add(Sprite::frame("face0"), {122, wateringCan->size.height - 4});
    heroFace->anchor = {0.5f, 0};
    heroFace->scale = 0.6f;
    heroFace->add(Sprite::frame("hat.png"), heroFace->middle());
    // Turns {148, 86}, measured from the can's lower left corner, into a place on the stage.
    spout = stage->add(Sprite::frame("8_21.png"), wateringCan->position - wateringCan->middle() + Point{148, 86}, 5);
    // The spout turns about its left end, so its position stays the fixed point from which
    // playGame and waterAnimation measure.
    spout->anchor = {0, 0.5f};
    spout->run(pulse(1.15f, 0.5f));
    // Lies at the stage's origin, so that a drop's position can be compared with the finger and
    // the plants as it is.
    drops = stage->add(Node::create(), {}, 6);
}

void GameFarmer::pour(bool on) {
    // Each move of the finger comes here, but only a change gets through, so sound and timer start
    // once. It also keeps heroFace untouched before takeCan has made it.
    if (std::exchange(watering, on) == on) return;
    heroFace->showFrame("face{}", on ? glad : calm);
    if (on) {
        spout->stopActions();
        spout->scale = 1;
        playEffectGetId(pack("snd_water.mp3"), true);
        spout->every(0.1f, [this](float) { waterAnimation(); });
    } else {
        stopSound(effectSoundId);
        spout->stopTimer();
    }
}

// Lets nine drops go every tenth of a second, one from each hole. With the finger 400 away a drop
// flies for 0.8 seconds, its curve is pulled 80 above the midpoint, and it strays four times as
// far as at 100.
void GameFarmer::waterAnimation() {
    constexpr Point holes[] = {{0, 0}, {-3, 3}, {-3, -3}, {3, -3}, {3, 3}, {3, 0}, {-3, 0}, {0, 3}, {0, -3}};
    for (auto& hole : holes) {
        auto drop = drops->add(packSprite("water.png"));
        Point start = drop->position = spout->toParent() * Point(spout->size.width + drop->size.width / 2, spout->size.height / 2) + hole;
        drop->rotation = spout->rotation.x + 270;
        float way = start.distance(touchPoint);
        auto astray = [&] { return way / 100 * dice(10) * (coin() ? -1 : 1); };
        Point target = touchPoint + Point{astray(), astray()}, crest = (start + target) / 2 + Point{0, way / 5};
        drop->run(sequence(bezierTo(way / 500, {crest, crest, target}), [this, drop] { checkWater(drop); }, removeSelf()));
        // Compares each position with the one before, so the drop points along its curve.
        drop->everyStep([drop, before = start](float) mutable {
            turnAlong(drop, drop->position - std::exchange(before, drop->position), 270);
        });
        // Only the first drop aims the spout, or it would jerk nine times in one round.
        if (&hole == holes) turnAlong(spout, crest - spout->position, 0);
    }
}

// Eleven drops start a plant growing. Without eleven more it stalls after half a second.
void GameFarmer::checkWater(Sprite* drop) {
    auto splash = stage->add(Particles::sun(), drop->position, 100);
    splash->startLook.mean = {0, 130, 255, 26};
    splash->scale = 0.5f;
    splash->run(sequence(wait(0.2f), removeSelf()));
    for (int i = 0; i < plotCount; i++) {
        Skeleton* plant = farms[i].plant;
        Rect bed = plant->box();
        bed.y -= earthBelow;
        bed.height += earthBelow;
        // The order matters: a drop is counted only if it falls in the bed of a plant without
        // fruit. Only each eleventh drop goes on from here.
        if (farms[i].bearsFruit || !bed.has(drop->position) || ++farms[i].water % dropsToGrow != 0) continue;
        if (farms[i].water == dropsToGrow) {
            plant->playAfresh("2");
            plant->onComplete([this, i](const TrackTime&) { bearFruit(i); });
            // The tag lets the branch below call this pause off. If the 22nd drop falls within the
            // half second, the plant grows through without a stop; if later, resume wakes it.
            plant->run(sequence(wait(0.5f), [plant] { plant->pause(); }), stalling);
        } else {
            plant->stop(stalling);
            plant->resume();
        }
    }
}

void GameFarmer::bearFruit(int plot) {
    // From now on checkWater passes this plot over, so its plant is not restarted and its fruit is
    // counted once.
    farms[plot].bearsFruit = true;
    auto fruit = fruits.emplace_back(stage->add(Sprite::frame(crop().green), crop().fruitAt[plot], 100));
    fruit->scale = 0.7f;
    // Corn leans to one side or the other, or stands straight.
    if (!cropIsTomato) fruit->rotation = (dice(3) - 1) * dice(15);
    Size grown = sheets::find(crop().grown)->size;
    burstStars(stage, crop().plantAt[plot], {grown.width / 2, grown.height / 4}, 199, BlingBling::Twinkles);
    playThemeEffect("ui_base_4.mp3");
    count(plotCount);
}

void GameFarmer::fertilise() {
    int plot = takePlot(fertiliserAt, {110, 64});
    if (plot < 0) return;
    playPack("snd_biryo.mp3");
    farmerDoes("3-2", glad, [=, this] {
        praisePlot(plot);
        // One layer nearer than the plot's plant, so that it lies in front of the stem.
        auto fertiliser = (plot < backRow ? ground2 : ground3)->add(Sprite::frame("4_1.png"), fertiliserAt[plot]);
        fertiliser->opacity = 0;
        fertiliser->run(fadeIn(1.8f));
        farmerDoes("3-1", calm);
        leaveLastPlot();
        inputEnabled = true;
        count(plotCount);
    });
}

void GameFarmer::shine() {
    playPack("snd_sun.mp3");
    auto sun = stage->add(Sprite::frame("5_2.png"), {270, H - 58}, 201);
    sun->position.y += sun->size.height;
    for (int turn : {30, -30}) {
        auto rays = sun->add(Sprite::frame("5_1.png"), sun->middle(), -10);
        rays->visible = false;
        rays->opacity = 100;
        // The two sets of rays turn against each other. They show after one second, when the sun
        // has arrived, and hide after five more, when it leaves.
        rays->run(rotateBy(0.5f, turn).forever());
        rays->run(sequence(wait(1), show(), wait(5), hide()));
    }
    sun->run(sequence(moveTo(1, {270, H - 58}), [this] { ripen(); }, wait(5), moveTo(1, {270, H + sun->size.height}),
                      [this] { endStep(); }, removeSelf()));
}

void GameFarmer::ripen() {
    for (auto& fruit : fruits) {
        float seconds = 2 + dice(3);
        // The ripe sprite takes the green one's place in fruits, so the harvest finds the ripe
        // ones there. It copies size and tilt so that the change is not seen as a jump.
        auto green = std::exchange(fruit, stage->add(Sprite::frame(crop().ripe), fruit->position, fruit->z));
        fruit->scale = green->scale;
        fruit->rotation = green->rotation;
        fruit->run(scaleTo(seconds, 1));
        green->z++;                                    // the ripe one shows through as it fades
        green->run(sequence(together(scaleTo(seconds, 1), fadeOut(seconds)), removeSelf()));
    }
}

void GameFarmer::callCrows() {
    stage->after(1, [this] { playPack("snd_crow.mp3"); });
    stage->after(2, [this] { say("narr_04.mp3"); });
    farmerDoes("4-1", calm);
    // Four perches for three crows: the shuffle leaves a different one empty.
    Point perches[] = {{355, 380}, {510, 360}, {650, 410}, {800, 390}};
    shuffle(perches);
    for (int i = 0; i < crowCount; i++) {
        auto crow = stage->add(packSkeleton("job_famer_bird"), {900 + dice(int(W) - 900), 500 + dice(int(H) - 500)}, 100);
        crow->play("1", true);
        crow->scale = 0;
        // The crows set out a second apart. Each joins crows only on landing, so it can't be
        // chased while still flying in.
        crow->run(sequence(wait(i + 1), fly(crow, perches[i], 1), [this, crow] { crows.emplace_back(crow)->playAfresh("3", true); }));
    }
}

void GameFarmer::chase() {
    auto hit = nearest(crows, [&](auto& crow) { return within(crow->box(), touchPoint); });
    if (hit == crows.end()) return;
    Skeleton* crow = *hit;
    // Taken out at once, so that the same crow can't be hit and counted twice. The stage still
    // holds it for its flight.
    crows.erase(hit);
    inputEnabled = false;
    farmerSkeleton->position = crow->position - Point{100, 30};
    farmerDoes("4-2", stern, [this] {
        farmerSkeleton->position = home;
        farmerDoes("4-1", calm);
        inputEnabled = true;
    });
    playPack("snd_crow_hit.mp3");
    playPack("snd_crow_hide.mp3");
    burstStars(stage, crow->position + Point{0, 60}, {90, 90});
    crow->playAfresh("4");
    afterLoops(crow, 0, 1, [this, crow] {
        crow->playAfresh("5", true);
        crow->run(sequence(wait(1), fly(crow, {dice(100), H - dice(100)}, 0), removeSelf()));
        count(crowCount);
    });
}

void GameFarmer::bringBasket() {
    say("narr_05.mp3");
    farmerSkeleton->remove();
    basket = stage->add(Node::create(), {W / 2, 0}, 90);
    basket->size = sheets::find("7_full.png")->size;
    // Both hang from the middle of their lower edge, so the basket's x is where a fruit must fall.
    basket->anchor = basket->add(Sprite::frame("7_2.png"), {basket->size.width / 2, 0}, 1)->anchor = {0.5f, 0};
    basketBack = basket->add(Sprite::frame("7_1.png"), {basket->size.width / 2, basket->size.height});
    basketBack->anchor = {0.5f, 1};
    for (size_t i = 0; i < fruits.size(); i++) fruits[i]->run(pulseInTurn(i));
}

// Whoever is quicker than the basket sees the next fruit shake, and it falls when the basket is free.
void GameFarmer::pick() {
    auto hit = nearest(fruits, [&](auto& fruit) { return within(fruit->box(), touchPoint); });
    if (hit == fruits.end()) return;
    Sprite* fruit = picked.emplace_back(*hit);
    // Out of fruits, it can't be picked again; picked keeps it in line. Only the first in line
    // falls at once, and each landing sends the next.
    fruits.erase(hit);
    playPack("snd_fruit.mp3");
    if (picked.size() == 1) return drop(fruit);
    fruit->run(shake({5, 0}, 0.03f, 2));
}

void GameFarmer::drop(Sprite* fruit) {
    Point at = fruit->position;
    // Falls 300 units a second down to y 100: from y 400 that takes one second.
    float fall = (at.y - 100) / 300;
    auto shaking = sequence(jolts(at, {{-5, -5}, {-5, 0}, {-5, 5}, {0, -5}, {0, 5}, {5, -5}, {5, 0}, {-5, 5}}), moveTo(0.03f, at));
    fruit->run(sequence(shaking.times(2), together(rotateBy(fall, dice(720) - 360), moveTo(fall, {at.x, 100})), [this, fruit] {
        playPack("snd_basket.mp3");
        // stepProgress is still the number of fruits landed before this one, so the first takes
        // place 0. count must therefore come after. inBasket is measured from the top, hence the
        // height added.
        Point place = crop().inBasket[stepProgress] + Point{0, basketBack->size.height};
        // Hung in the back of the basket, the new picture moves along with it and lies behind the
        // front, which has the higher z.
        basketBack->add(Sprite::frame(crop().ripe), place)->rotation = fruit->rotation;
        picked.erase(picked.begin());
        if (!picked.empty()) drop(picked.front());
        count(plotCount);
    }, removeSelf()));
    // Slides under the fruit while it still shakes and falls: 500 units take 0.3 seconds.
    basket->run(moveTo(std::abs(at.x - basket->position.x) / 500 * 0.3f, {at.x, basket->position.y}));
}
