#include "Mirel/job/GameFire.h"
#include "task/InSight.h"
#include "task/Motions.h"

const InMenu<GameFire> inMenu{Theme::Mirel, 2, 0};

namespace {
constexpr int animalCount = 10, hitsToPutOut = 91;
constexpr int calm = 0, determined = 3;           // the child's faces
constexpr Size animalWindowSize{200, 168};
constexpr float beat = 0.33f;                     // of all that moves frame by frame

void loop(Sprite* sprite, const std::string& frames, const std::vector<int>& numbers = {1, 2, 3}) {
    sprite->stopActions();
    sprite->run(flipBook(frames + "_{}.png", numbers, beat));
}

// The face goes with the body's frames: a place and a tilt for each.
struct Nod { float x, belowTop, degrees; };
void nod(Sprite* face, const std::vector<Nod>& nods) {
    std::vector<Action> steps;
    for (auto one : nods) {
        steps.push_back([=] {
            face->position = {one.x, face->parent()->size.height - one.belowTop};
            face->rotation = one.degrees;
        });
        steps.push_back(wait(beat));
    }
    face->stopActions();
    face->run(sequence(steps).forever());
}
}

bool GameFire::init() {
    if (!GameScene::init({.itemSlots = animalCount})) return false;
    makeHeroFaces({calm, determined});
    return true;
}

void GameFire::gameBegin() {
    shuffle(spotOrder);
    initGame();
    makeBg();
    makeHose();
    voiceOffset = dice(4);
    for (int i = 0; i < 4; i++) stage->after(0.5f * i, [this, i] { makeFire(spots[spotOrder[i]]); });
    playBackground(pack("back.mp3"));
    say("narr_01.mp3");
    stage->every(0.5f, [this](float dt) { fireAnimation(dt); });
    makeFireSound();
}

void GameFire::initGame() {
    rescuedCount = fireCount = 0;
    freeAnimals = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10};
    spots = {{{{524, H - 128}, {545, H - 173}}, {{847, H - 132}, {874, H - 173}},
              {{524, H - 391}, {545, H - 434}}, {{847, H - 395}, {874, H - 434}}}};
}

void GameFire::makeBg() {
    background = stage->add(packSprite("back.jpg"), middle());
    background->add(Sprite::frame("c_1.png"), {708, H - 370}, 1);
    hero = background->add(Sprite::frame("a_1_kid_1_1.png"), {66, H - 237});
    heroFace = hero->add(Sprite::frame("face0"), {69, hero->size.height - 92});
    heroFace->anchor = {0.5f, 0};
    heroFace->scale = 0.4f;
    heroFace->add(Sprite::frame("helmet.png"), heroFace->middle());
    background->add(Sprite::frame("a_2_car.png"), {121, H - 425});
    mirelSprite = background->add(Sprite::frame("a_3_mirel_1_1.png"), {186, H - 439});
    dabuSprite = background->add(Sprite::frame("a_4_dabu_1_1.png"), {70, H - 439});
    background->add(Sprite::frame("a_5_car.png"), {117, H - 512});
    nozzle = background->add(Sprite::frame("a_6_car.png"), {163, H - 239}, 4);
    animateCrew(false);
    nod(heroFace, {{69, 92, 0}, {68, 100, -6}, {68, 100, -12}});
}

void GameFire::makeHose() {
    auto dropAtNozzle = [this](float degrees) {
        auto drop = Sprite::frame("water.png");
        drop->position = nozzle->toParent() * Point(nozzle->size.width + drop->size.width / 2, nozzle->size.height / 2 + 7);
        drop->rotation = 270 + degrees;
        return drop;
    };
    spray = background->add(Spray::create({.pivot = nozzle->position, .drops = 5, .dropZ = 3, .splashZ = 0,
                                           .aimed = [this](float degrees) { nozzle->rotation = degrees; },
                                           .makeDrop = dropAtNozzle,
                                           .hits = [this](Point drop) { return checkFire(drop); }}));
    onFinger(stage, [this](const Touch& touch) {
        changeHero(true);
        spray->began(touch);
        playEffectGetId(pack("snd_fire1.mp3"), true);
        return true;
    }, [this](const Touch& touch) {
        if (!isNarrationPending) spray->moved(touch);
    }, [this](const Touch& touch) {
        changeHero(false);
        stopSound(effectSoundId);
        spray->ended(touch);
    });
}

void GameFire::makeFire(Spot& spot) {
    if (spot.fire) spot.fire->remove();
    spot.fire = nullptr;
    if (fireCount == animalCount) return;
    spot.delay = fireCount < 4 ? 2 * fireCount + 2.5f + dice(3) * 0.5f : dice(3) * 3 + 8 - rescuedCount;
    fireCount++;
    spot.timer = 0;
    spot.flame = Flame::Kindling;
    spot.fire = background->add(Skeleton::create(pack("fire_d_1"), 0.9f), spot.fireAt, 2);
    spot.fire->playAfresh("1", true);
    spot.fire->opacity = 0;
    spot.fire->run(fadeIn(2));
}

void GameFire::fireAnimation(float dt) {
    if (isWaiting()) return;
    for (auto& spot : spots) {
        if (!spot.fire) continue;
        if (spot.timer < spot.delay) {
            spot.timer += dt;
        } else if (spot.flame != Flame::Blazing) {
            if (spot.flame == Flame::Kindling) spot.fire->playAfresh("2", true);
            spot.fire->opacity = 255;
            spot.flame = Flame::Blazing;
            spot.timer = 0;
            playPack("snd_fire3.mp3");
            playPack("snd_fire4.mp3");
            makeAnimal(spot);
            if (rescuedCount < animalCount - 1) spot.sinking = stage->after(4 + dice(3), [this, &spot] { removeFire(spot); });
        }
    }
}

void GameFire::makeAnimal(Spot& spot) {
    if (!spot.window) {
        auto room = Node::create();
        room->size = {animalWindowSize.width, 2 * animalWindowSize.height};
        spot.window = background->add(ScrollView::create(animalWindowSize, room), spot.windowAt - animalWindowSize.middle());
        spot.window->enabled = false;
    }
    spot.animal = freeAnimals[dice(freeAnimals.size())];
    std::erase(freeAnimals, spot.animal);
    auto animal = spot.window->content()->add(Sprite::frame("b_{}_1.png", spot.animal), animalWindowSize.middle());
    loop(animal, fmt::format("b_{}", spot.animal));
    spot.window->scrollTo({0, -animalWindowSize.height});
    spot.window->scrollTo({}, 0.5f);
}

// The animal has waited in vain, and will try again later.
void GameFire::removeFire(Spot& spot) {
    spot.window->remove();
    spot.window = nullptr;
    freeAnimals.push_back(spot.animal);
    spot.hits = 0;
    spot.flame = Flame::Burning;
    spot.delay = dice(3) * 3 + 10 - rescuedCount;
    playThemeEffect("ui_base_2.mp3");
}

bool GameFire::checkFire(Point drop) {
    auto spot = std::ranges::find_if(spots, [&](auto& one) {
        return one.fire && one.flame == Flame::Blazing && one.fire->box().has(drop);
    });
    if (spot == spots.end() || spot->window->offset().y < -5) return false;
    spot->hits++;
    if (spot->fire->opacity != 0) spot->fire->opacity = inSight(255 - 2.2f * spot->hits);
    if (spot->hits == hitsToPutOut) rescue(*spot);
    return true;
}

void GameFire::rescue(Spot& spot) {
    if (spot.sinking) spot.sinking->stop();
    spot.fire->opacity = 0;
    playPack("snd_voice{}.mp3", (rescuedCount++ + voiceOffset) % 4);
    showGetItemPopup(sheets::find("{}.png", spot.animal), spot.animal);
    if (rescuedCount == animalCount) {
        isNarrationPending = true;
        spray->turnOff();
        stage->after(3, [this] { endGame(); });
    }
    spot.window->content()->removeChildren();
    spot.hits = 0;
    stage->after(1, [this, &spot] { makeFire(spot); });
}

void GameFire::changeHero(bool spraying) {
    animateCrew(spraying);
    heroFace->showFrame("face{}", spraying ? determined : calm);
    if (spraying) nod(heroFace, {{69, 100, 0}, {75, 98, -16}});
    else nod(heroFace, {{68, 90, 0}, {67, 100, -8}, {67, 100, -16}});
}

void GameFire::animateCrew(bool spraying) {
    if (spraying) loop(hero, "a_1_kid_2", {1, 2});
    else loop(hero, "a_1_kid_1");
    loop(mirelSprite, spraying ? "a_3_mirel_2" : "a_3_mirel_1");
    loop(dabuSprite, spraying ? "a_4_dabu_2" : "a_4_dabu_1");
}

void GameFire::makeFireSound() {
    if (isNarrationPending) return;
    playPack("snd_fire2.mp3");
    stage->after(3, [this] { makeFireSound(); });
}

void GameFire::endGame() {
    stopSound(effectSoundId);   // the finger may still be down
    initEndingScene();
}
