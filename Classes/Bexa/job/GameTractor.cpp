/*
 * Takes a farm through five stages that makeBg builds by stageIndex: stumps are tapped, soil is
 * ploughed, plants are set, birds are chased off, and a truck is loaded by dragging. Each stage
 * installs its own touch handlers and ends in cardAnimation, which shows a card and moves on. The
 * first four share one field, so soil, tractor and plants made in one stage are used in a later
 * one; the last gets a new field. held, pieces and actors change their meaning with the stage, and
 * touchEnabled is closed while an animation must finish.
 */
#include "Bexa/job/GameTractor.h"
#include "task/Motions.h"

const InMenu<GameTractor> inMenu{Theme::Bexa, 0, 4};

namespace {
constexpr auto faceSlot = "face_0_0";
constexpr Point home{151, H - 298};
constexpr Point neighbours[] = {{783, H - 176}, {947, H - 136}, {367, H - 255}, {872, H - 283}};
constexpr Point stumps[] = {{492, H - 310}, {616, H - 330}, {747, H - 315}, {409, H - 420}, {633, H - 434}, {839, H - 420}};
// Three rows of eight give the 24 plants that sow counts.
struct { float y, x[8]; } constexpr furrows[] = {
    {H - 319, {450, 497, 543, 591, 643, 692, 746, 793}},
    {H - 383, {388, 451, 518, 585, 647, 709, 771, 837}},
    {H - 467, {305, 380, 459, 547, 631, 720, 813, 894}},
};
constexpr int loads = 6;
// From the top down: one, two and three pieces, the order pickable relies on.
constexpr Point pile[loads] = {{266, H - 429}, {202, H - 458}, {322, H - 458}, {160, H - 494}, {259, H - 494}, {355, H - 494}};
constexpr Point loadSpots[loads] = {{631, H - 438}, {544, H - 434}, {648, H - 404}, {548, H - 404}, {640, H - 355}, {557, H - 357}};

Action swell() { return sequence(scaleTo(0.2f, 1.1f), scaleTo(0.2f, 1)); }
}

void GameTractor::makeBg() {
    progressCount = 0;
    held = nullptr;
    switch (stageIndex) {
    case Clearing: return makeClearing();
    case Ploughing: return makePloughing();
    case Sowing: return makeSowing();
    case Guarding:
        restAtHome("4-1");
        return void(after(2, [this] { raiseSun(); }));
    case Loading: return makeLoading();
    }
}

void GameTractor::cardAnimation() {
    showGetItemPopup(sheets::find(fmt::format("card_{}.png", stageIndex + 1)), 0);
    if (stageIndex == Loading) return void(after(3, [this] { driveOff(); }));
    if (stageIndex == Guarding) {
        nextField({.wait = 5, .lighten = 2, .darkness = 150, .buildAfter = 2});
        return narrateAfter(5, 5);
    }
    // The index goes up here for the first three stages, since the last two have returned above.
    if (++stageIndex == Ploughing) narrateAfter(1, 2);
    after(3, [this] { makeBg(); });
}

void GameTractor::work(const char* animation, int face, int track) {
    wearFace(tractor, faceSlot, face);
    tractor->playAfresh(animation, true, track);
}

void GameTractor::restAtHome(const char* animation) {
    work(animation, 0);
    tractor->position = home;
}

void GameTractor::finishField(int z) {
    twinkle(field, {600, H - 400}, {600, 200}, BlingBling::Twinkles, 1.5f, z);
    after(2, [this] { cardAnimation(); });
}

void GameTractor::twinkle(Node* on, Point at, Size area, int kind, float scale, int z, float size) {
    auto stars = on->add(BlingBling2::create(area, kind, scale, 0, true), at, z);
    stars->anchor = {0.5f, 0.5f};
    stars->scale = size;
}

// A stump or a bird swells under the finger, and counts if the finger lifts on it. A finger that began on none brings the tractor to one.
void GameTractor::listenForTaps(std::function<Node*(Point)> find, std::function<void(Node*)> tapped) {
    auto hover = [=, this](Point at, Point) {
        // A finger that began on nothing looks again at each move, so the old one has to shrink
        // before another is held. One that began on a piece keeps that piece and merely lets it
        // shrink when it leaves.
        if (bringsTractor) {
            if (held) held->scale = 1;
            held = find(at);
        }
        if (held) held->scale = (isOver = held->box().has(at)) ? 1.1f : 1;
    };
    listen({[=, this](Point at) {
                held = find(at);
                bringsTractor = !held;
                hover(at, {});
                return true;
            },
            hover,
            [=, this] {
                // Emptied before anything can return, so the next touch starts with nothing held;
                // tapped has to open the touches again.
                auto one = std::exchange(held, nullptr);
                if (!one) return;
                one->scale = 1;
                if (!isOver) return;
                touchEnabled = false;
                tapped(one);
            }});
}

// ---- the field

void GameTractor::makeClearing() {
    field->add(backdrop("tractor_1_back.png"));
    for (int i = 0; i < 4; i++) addFigure(fmt::format("1_{}", "abcd"[i]), neighbours[i]);
    auto points = checkPoints({{H - 505, 265, 7}, {H - 449, 315, 6}, {H - 393, 365, 6}, {H - 337, 415, 5}, {H - 290, 465, 4}}, 100);
    // Laid down now, under the stumps, although makePloughing is what drives over it.
    soil = field->add(SketchLayer::create({.picture = Sprite::frame("tractor_1_f_3.png"), .cover = Sprite::frame("tractor_1_f_1.png"),
                                           .position = {590, H - 408}, .points = points, .needed = 27, .swallows = false}));
    soil->setBling(false);
    soil->setBrushFramPath("sweeper_1_e.png");
    pieces.clear();
    for (Point at : stumps) {
        auto stump = field->add(Sprite::frame("tractor_1_f_2.png"), at);
        stump->anchor = {0.5f, 0};
        // With the anchor at the foot a stump grows upwards from the ground; lowering it by half
        // its height keeps the picture in place, so a height of 80 at 300 gets its foot at 260.
        stump->position.y -= stump->size.height / 2;
        pieces.push_back(stump);
    }
    invite(pieces);
    tractor = field->add(packSkeleton("1_e"));
    restAtHome("1-1");
    field->add(backdrop("tractor_1_i.png"), {}, 5);

    listenForTaps([this](Point at) -> Node* {
        auto found = std::ranges::find_if(pieces, [=](auto& stump) { return stump->box().has(at); });
        if (found == pieces.end()) return nullptr;
        (*found)->z = 1;
        return *found;
    }, [this](Node* stump) { saw(stump); });
    narrateAfter(1, 1);
    enableTouchAfter(3);
}

void GameTractor::saw(Node* stump) {
    tractor->position = stump->position + Point(-95, 150);
    work("1-2", 1, 1);
    stump->run(fadeOut(2));
    playPack("snd_saw.mp3");
    twinkle(field, stump->position + Point(0, stump->size.height / 2), {110, 110}, BlingBling::Twinkles, 0.8f, 100);
    auto clearAway = [=, this] {
        stump->remove();
        // The Ref in pieces keeps the stump alive past remove, so the bare pointer is good up to
        // here and not after.
        std::erase_if(pieces, [=](auto& one) { return one.get() == stump; });
        restAtHome("1-1");
        touchEnabled = !pieces.empty();
        if (pieces.empty()) after(1, [this] { finishField(100); });
    };
    afterLoops(tractor, 1, 1, [=, this] { after(0.2f, clearAway); });
}

void GameTractor::makePloughing() {
    restAtHome("2-1");
    // Drawing is off until a touch begins and goes off again at the lift, so the soil changes only
    // under a working tractor.
    host(soil.get(), [this] { ploughed(); })->setDrawEnable(false);
    auto follow = [this](Point at, Point) { tractor->position = at + Point(-100, 110); };
    listen({[=, this](Point at) {
                work("2-2", 1);
                soil->setDrawEnable(true);
                follow(at, {});
                return true;
            },
            follow,
            [this] {
                soil->setDrawEnable(false);
                restAtHome("2-1");
            }});
    touchEnabled = true;
}

void GameTractor::ploughed() {
    touchEnabled = false;
    // This can come in the middle of a drag, so what the lift would have done is done here.
    soil->setDrawEnable(false);
    restAtHome("2-1");
    finishField(100);
}

void GameTractor::makeSowing() {
    restAtHome("3-1");
    // The plants are added later at 0, so without this they would cover the tractor.
    tractor->z = 1;
    actors.clear();
    for (auto& furrow : furrows)
        for (float x : furrow.x) {
            actors.push_back(field->add(packSkeleton("1_f"), {x - 2, furrow.y + 5}));
            actors.back()->visible = false;
        }
    playNarration(pack("narr_3.mp3"));
    listen({[this](Point at) {
                work("3-2", 1);
                sow(at);
                return true;
            },
            [this](Point at, Point) { sow(at); }, [this] { restAtHome("3-1"); }});
    touchEnabled = true;
}

void GameTractor::sow(Point finger) {
    tractor->position = finger + Point(0, 100);
    Point seeder = tractor->position + Point(100, -100);
    // A plant comes up within 50 of the finger or of the seeder, which lies 100 to its right: a
    // finger at (400, 300) puts the tractor at (400, 400) and the seeder at (500, 300). Being
    // visible marks a plant as sown, so none counts twice.
    auto found = std::ranges::find_if(actors, [=](auto& plant) {
        return !plant->visible && std::min(plant->position.distance(seeder), plant->position.distance(finger)) < 50;
    });
    if (found == actors.end()) return;
    (*found)->visible = true;
    (*found)->play("1");
    twinkle(field, (*found)->position, {80, 80}, BlingBling::Stars, 1, 0, 0.8f);
    if (++progressCount < int(actors.size())) return;
    touchEnabled = false;
    restAtHome("3-1");
    finishField(1000);
}

// ---- sun and birds

void GameTractor::raiseSun() {
    playPack("snd_sun.mp3");
    auto sun = field->add(Sprite::frame("5_2.png"), {560, H - 58}, 201);
    sun->position.y += sun->size.height;
    // As a child the rays travel with the sun, and -10 puts them behind it.
    auto rays = sun->add(Node::create(), sun->middle(), -10);
    rays->visible = false;
    for (float turn : {30, -30}) rays->add(Sprite::frame("5_1.png"))->run(rotateBy(0.5f, turn).forever());
    auto shine = [=, this] {
        rays->visible = true;
        // actors still holds the plants from sowing here; callBirds clears the list for the birds,
        // while the plants stay in the field.
        for (auto& plant : actors) {
            plant->z = 1;
            plant->play("2");
        }
    };
    sun->run(sequence(moveTo(1, {560, H - 58}), wait(1), shine, wait(3), [rays] { rays->visible = false; },
                      moveTo(1, {560, H + sun->size.height / 2}), wait(1), [this] { callBirds(); }, removeSelf()));
}

void GameTractor::callBirds() {
    narrateAfter(1, 4);
    playPack("snd_bird_come.mp3");
    Point spots[] = {{450, 230}, {605, 300}, {800, 270}};
    shuffle(spots);
    actors.clear();
    for (Point spot : spots) {
        auto bird = addFigure("1_h", {W + dice(300), H + dice(300)}, 2);
        bird->opacity = 240;                           // it can be tapped once it is all there
        bird->scale = 0;
        // The list's length is read before the bird joins it, so they set off after 0, 1 and 2
        // seconds, and the last has arrived after 4.
        bird->run(sequence(wait(int(actors.size())), together(moveTo(2, spot), scaleTo(2, 1)), fadeIn(0.5f)));
        actors.push_back(bird);
    }
    chaser = field->add(packSkeleton("1_g"), {}, 3);
    chaser->visible = false;
    wearFace(chaser, faceSlot, 0);

    listenForTaps([this](Point at) -> Node* {
        auto found = std::ranges::find_if(actors, [=](auto& bird) { return bird->opacity > 250 && bird->box().has(at); });
        return found == actors.end() ? nullptr : found->get();
    }, [this](Node* bird) { chase(static_cast<Skeleton*>(bird)); });
    touchEnabled = true;
}

// The child leaves its seat for it.
void GameTractor::chase(Skeleton* bird) {
    // Off the list first, so it can't be chased twice; the field keeps it alive for the steps
    // below.
    std::erase_if(actors, [=](auto& one) { return one.get() == bird; });
    work("4-2", 0);
    tractor->setSlotAlpha(faceSlot, 0);
    chaser->position = bird->position - Point(100, 50);
    chaser->visible = true;
    chaser->playAfresh("2", false, 1);
    afterLoops(chaser, 1, 1, [this] {
        chaser->visible = false;
        work("4-1", 0);
        tractor->setSlotAlpha(faceSlot, 1);
        // Touches open when the chaser is done, even if the bird is still flying off.
        touchEnabled = !actors.empty();
        if (actors.empty()) after(1, [this] { cardAnimation(); });
    });
    bird->after(0.2f, [=, this] {
        bird->playAfresh("2", false, 1);
        afterLoops(bird, 1, 1, [bird] {
            bird->play("3", true);
            bird->run(sequence(wait(0.5f), moveTo(2, {-100, H + 100})));
        });
        twinkle(field, bird->position, {100, 100}, BlingBling::Stars, 1, 100);
        playPack("snd_bird_out.mp3");
    });
}

// ---- the harvest

void GameTractor::makeLoading() {
    field->add(backdrop("tractor_2_back.png"));
    truck = addFigure("2_c", {721, H - 424}, 0, 100);
    wearFace(truck, faceSlot, 0);
    loadNode = truck->add(Node::create(), {}, -1);
    afterLoops(truck, 100, 1, [this] { loadNode->run(bob({0, -7}, 0.5f, 0.5f)); });
    field->add(Sprite::frame("tractor_2_a.png"), {265, H - 545});
    pieces.clear();
    for (int i = 0; i < loads; i++) {
        pieces.push_back(field->add(Sprite::frame("tractor_2_b.png"), pile[i], loads - 1 - i));
        // The index changes as pieces leave, so the tag remembers the place in the pile.
        pieces.back()->tag = i;
    }
    pieces[0]->run(sequence(swell(), wait(3)).forever());
    dragHint = field->add(makeBar("sweeper_2_c_1.png"), {430, 250});
    dragHint->run(fillHint());
    listen({[this](Point at) { return pick(at); }, [this](Point at, Point) { carry(at); }, [this] { drop(); }});
    touchEnabled = true;
}

// The pile is taken off from the top: one, then two, then three.
int GameTractor::pickable() const {
    int loaded = loads - int(pieces.size());
    // A row must be gone before the next is free. Nothing loaded gives 1; one loaded gives 3 - 1 =
    // 2; three loaded give 6 - 3 = 3; with all loaded it is 0.
    return (loaded == 0 ? 1 : loaded <= 2 ? 3 : loads) - loaded;
}

bool GameTractor::pick(Point finger) {
    held = nullptr;
    for (int i = 0; i < int(pieces.size()); i++) {
        pieces[i]->stopActions();
        pieces[i]->scale = 1;
        // The front of the list lies uppermost, and the first match below is therefore the piece
        // seen on top.
        pieces[i]->z = int(pieces.size()) - 1 - i;
        if (!held && i < pickable() && pieces[i]->box().has(finger)) held = pieces[i];
    }
    if (!held) {
        hintPile();
        return true;
    }
    held->z = 10;
    // Reset before carry, which acts on a change only; a stale true would leave a piece over the
    // truck without its pulse.
    isOver = false;
    playPack("snd_up.mp3");
    dragHint->remove();
    carry(finger);
    return true;
}

void GameTractor::carry(Point finger) {
    if (!held) return;
    held->position = finger;
    if (truck->box().has(finger) == isOver) return;
    isOver = !isOver;
    held->stopActions();
    held->scale = 1;
    if (isOver) held->run(pulse());
}

void GameTractor::drop() {
    auto piece = std::exchange(held, nullptr);
    if (!piece) return;
    auto inPile = std::ranges::find_if(pieces, [&](auto& one) { return one.get() == piece.get(); });
    if (!isOver) {
        touchEnabled = false;
        piece->z = int(pieces.end() - inPile) - 1;
        // touchEnabled has to be set first, because hintPile does nothing while it is off.
        return void(piece->run(sequence(moveTo(0.3f, pile[piece->tag]), [this] { touchEnabled = true, hintPile(); })));
    }
    // Worked out before the erase, as the number already loaded picks the spot. For the first
    // piece it is (631, H - 438) raised by 50 and taken relative to the truck, (-90, 36).
    Point above = loadSpots[loads - pieces.size()] + Point(0, 50) - truck->position;
    pieces.erase(inPile);
    piece->remove();
    loadNode->add(Sprite::frame("tractor_2_b.png"), above)->run(moveBy(1, {0, -50}).bounceOut());
    twinkle(truck, above, {80, 80}, BlingBling::Stars, 1, 100);
    after(0.5f, [this] { playPack("snd_drop.mp3"); });
    // Counted when the piece has landed. Touches stay open meanwhile, so the next piece may be in
    // hand, and then hintPile keeps off.
    after(1.3f, [this] {
        hintPile();
        if (++progressCount < loads) return;
        touchEnabled = false;
        after(1, [this] { cardAnimation(); });
    });
}

void GameTractor::hintPile() {
    if (held || !touchEnabled) return;                 // a piece on its way home must get there
    for (int i = 0; i < pickable(); i++) {
        pieces[i]->stopActions();
        pieces[i]->run(sequence(wait(2), swell()).forever());
    }
}

void GameTractor::driveOff() {
    playPack("snd_truck_start.mp3");
    wearFace(truck, faceSlot, 1);
    truck->playAfresh("2", true);
    // The slow bob must stop first, or both would move the load at once.
    loadNode->stopActions();
    loadNode->run(bob({0, -5}, 0.1666f, 0.1666f));
    truck->run(sequence(wait(1), moveBy(2, {W, 0}), wait(1), [this] { endGame(); }));
}
