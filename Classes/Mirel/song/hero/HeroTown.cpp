#include "Mirel/song/hero/HeroTown.h"
#include "Mirel/song/hero/HeroRascals.h"

namespace {
constexpr int animals = 8, columns = 15, rows = 10;
constexpr float walkPace = 300, friendPace = 100, figureScale = 0.6f;
constexpr Point fromStreet{-25, 70};   // to the window of whom the hero rescues from there
constexpr int friendWalk = 1111;   // the tag of its action

struct Building {
    float x, belowTop;             // its middle, where its window is
    int fromColumn, toColumn, fromRow, toRow;
};
constexpr Building layouts[3][5] = {
    {{447, 497.5f, 5, 7, 1, 1}, {444, 272.5f, 5, 7, 4, 5}, {202.5f, 310, 2, 3, 3, 5}, {780, 463, 10, 12, 1, 2}, {855, 223, 11, 13, 5, 6}},
    {{437, 450.5f, 5, 7, 2, 2}, {712, 401.5f, 9, 11, 2, 3}, {204.5f, 311, 2, 3, 3, 5}, {511, 204, 6, 8, 5, 6}, {852, 203, 11, 13, 5, 6}},
    {{848, 254.5f, 11, 13, 5, 5}, {308, 398.5f, 3, 5, 2, 3}, {72.5f, 252, 0, 1, 4, 6}, {782, 460, 10, 12, 1, 2}, {511, 222, 6, 8, 5, 6}},
};

constexpr Point powerWaypoints[] = {
    {W / 4, H - 50}, {W - 50, H / 3 - 50}, {50, H / 3}, {3 * W / 4, H - 50},
    {3 * W / 4, 50}, {50, 2 * H / 3}, {W - 50, 2 * H / 3}, {W / 4, 50},
};

struct Crossing {
    Point from, to;
    float facing, delay, length;   // the length at the friends' pace tells its time
};

// Gavi goes across, Fennic up or down, Hulm from corner to corner.
Crossing drawCrossing(int k) {
    constexpr float left = -100, right = W + 100, low = -100, high = H + 100;
    if (k == 0) {
        int s = dice(6);
        float y = (s % 3 + 1) * H / 4;
        return s < 3 ? Crossing{{left, y}, {right, y}, -1, 3, right} : Crossing{{right, y}, {left, y}, 1, 2, right};
    }
    if (k == 1) {
        int s = dice(8);
        float x = (s % 4 + 1) * W / 5;
        return s < 4 ? Crossing{{x, high}, {x, low}, -1, 3, high} : Crossing{{x, low}, {x, high}, 1, 2, high};
    }
    int s = dice(4);
    bool fromRight = s >= 2, fromTop = s % 2;
    Point corner{fromRight ? right : left, fromTop ? high : low};
    return {corner, Point(W, H) - corner, fromRight ? 1.0f : -1.0f, fromTop ? 3.0f : 2.0f, std::hypot(right, high)};
}

std::string animalFrame(int animal, int picture) { return fmt::format("animal_{}_{}.png", char('a' + animal), picture); }
}

void HeroTown::build() {
    sheets::load(pack("source/1/songGame_1_1_source.plist"));
    sheets::load(pack("card/songGame_1_1_card.plist"));
    townBackground = add(backdrop("source/1/1_back_2.jpg"), {}, 1);
    townBackground->add(backdrop("source/1/1_back_2.png"), {}, 1);
    townGrid = TileGame::createWithInfo(columns, rows, this, {}, visibleSize);
    setObject();
    CreateCharacter();
    after(15 + dice(3000) / 200.0f, [this] { if (rescuedCount < animals) showPowerItem(); });
    song->makeCardLayer(animals, 2, 1);
    everyStep([this](float dt) { gameSchedule_check(dt); });
    every(2, [this](float) { CreateEnemy(); }, "friends");
}

void HeroTown::setObject() {
    auto block = [this](int fromColumn, int toColumn, int fromRow, int toRow) {
        for (int column = fromColumn; column <= toColumn; column++)
            for (int row = fromRow; row <= toRow; row++) townGrid->setInterruptTile(column, row);
    };
    for (int i = 0; auto& building : layouts[dice(3)]) {
        Point at{building.x, H - building.belowTop};
        townObjects.push_back(townBackground->add(Sprite::frame("building_{}.png", i + 1), at, at.y > 300 ? 2 : 4));
        block(building.fromColumn, building.toColumn, building.fromRow, building.toRow);

        // What is below its sill is cut off, so that an animal rises from within.
        auto animal = Sprite::frame(animalFrame(i++, 1))->size;
        auto window = ScrollView::create({animal.width, 2 * animal.height}, Node::create());
        window->enabled = false;
        window->scrollTo({0.5f, 1});
        townWindows.push_back(townBackground->add(window, at - animal.middle(), 10));
    }
    block(0, columns - 1, 8, 9);
}

void HeroTown::CreateCharacter() {
    auto start = townGrid->getStartPos({100, 100}, false);
    for (auto& carrier : walkers) carrier = townBackground->add(Node::create(), start, 4);
    hero = walkers[0]->add(packSkeleton("json/2_i"), {0, 45});
    superHero = walkers[1]->add(packSkeleton("json/1_b"), {0, 57.5f});
    walkers[1]->visible = false;
    for (auto& form : {hero, superHero}) {
        form->scale = figureScale;
        song->wearFaces(form);
        loopMove(form, HeroMove::Idle);
    }
    whenDone(hero, HeroMove::Hurt, [this] { heroRecovers(); });
    whenDone(hero, HeroMove::Cheer, [this] { if (touchOn) loopMove(hero, HeroMove::Idle); });

    for (int k = 0; k < 3; k++) {
        friends[k] = townBackground->add(Skeleton::create(pack(rascals[k].skeleton), figureScale), {-W / 2, -H / 2}, 100);
        friends[k]->visible = false;
        loopMove(friends[k], RascalMove::Walk);
        for (int move : {RascalMove::Pounce, RascalMove::KnockedOut}) whenDone(friends[k], move, [this, k] { friendLeaves(k); });
    }
}

// With each of the first two rescues, one more of them joins in.
void HeroTown::CreateEnemy() {
    for (int k = 0; k < 3; k++)
        if (!friendActive[k] && rescuedCount >= k) sendFriend(k);
}

void HeroTown::sendFriend(int k) {
    auto way = drawCrossing(k);
    auto& rascal = friends[k];
    friendActive[k] = rascal->visible = true;
    rascal->opacity = 255;
    rascal->position = way.from;
    rascal->scale.x = way.facing;
    auto arrived = [this, k] { friendActive[k] = false; };
    auto walk = rascal->run(sequence(wait(way.delay), moveTo(way.length / friendPace, way.to), arrived), friendWalk);
    if (rescuedCount >= 4 && rescuedCount < animals) walk->speed = rescuedCount < 6 ? 1.5f : 2;
}

// Walking

bool HeroTown::walkTo(Point tap) {
    auto from = walker()->position;
    showEffect(tap);
    removeMarker();
    // A tap on the window means the street below it, from where the animal is reached.
    bool markerPulledDown = openWindow && Rect(openWindow->position, {openWindow->size.width, openWindow->size.height / 2}).grown(15).has(tap);
    auto path = townGrid->getMoveTileList(from, markerPulledDown ? openWindow->position - fromStreet : tap, false, 4);
    bool isFar = tap.distance(from) > 50;
    if (isFar) nearTap = false;
    if (path.size() < 2 || !setMotion(tap.x - from.x)) return false;

    if (isFar) {
        playPack("sound/se_foot_big_1.mp3");
    } else if (walkAnim != HeroMove::Idle && !nearTap) {
        nearTap = true;
        loopMove(figure(), walkAnim = HeroMove::Idle);
    }
    placeMarker(path.back()->centre, tap, markerPulledDown);
    follow(path);
    return true;
}

// False: the hero was just tapped so near that it stays as it is.
bool HeroTown::setMotion(float toTheRight) {
    bool turns = std::abs(toTheRight) > townGrid->getTileSizeX() / 2;
    int motion = isSuper ? HeroMove::Idle : HeroMove::Walk;
    if ((turns || !isSuper) && !(walkAnimSet && walkAnim == motion)) {
        if (!isSuper && nearTap) return false;
        walkAnimSet = true;
        loopMove(figure(), walkAnim = motion);
    }
    if (turns) figure()->scale.x = std::copysign(figureScale, toTheRight);
    return true;
}

void HeroTown::follow(const std::vector<const MyTile*>& path) {
    auto stride = [](Point from, Point to) { return moveTo(from.distance(to) / walkPace, to); };
    auto here = walker()->position, first = path[0]->centre, second = path[1]->centre;
    std::vector<Action> steps{stride(here, here.distance(second) < first.distance(second) ? second : first)};
    for (size_t i = 1; i < path.size(); i++) {
        if (i + 1 < path.size()) steps.push_back([this] { playPack("sound/se_foot_small_01.mp3"); });
        steps.push_back(stride(path[i - 1]->centre, path[i]->centre));
    }
    steps.push_back([this] {
        removeMarker();
        loopMove(figure(), HeroMove::Idle);
        walkAnimSet = false;
    });
    walker()->stopActions();
    walker()->run(sequence(steps));
}

void HeroTown::placeMarker(Point goal, Point tap, bool markerPulledDown) {
    auto marker = destinationMarker = townBackground->add(Sprite::frame("all_o.png"), goal + Point(10, 15), 10);
    for (auto& building : townObjects)
        if (building->position.distance(tap) < 150) marker->z = marker->position.y < building->position.y ? 4 : 1;
    if (markerPulledDown) marker->z = 4;
}

void HeroTown::removeMarker() { removeSprite(std::exchange(destinationMarker, nullptr)); }

void HeroTown::halt() {
    removeMarker();
    walker()->stopActions();
}

// All that happens without a touch

void HeroTown::gameSchedule_check(float dt) {
    if ((animalTimer += dt) >= 5 && !animalPool.empty()) showAnimal();

    auto at = walker()->position;
    auto isFree = [this] { return !friendMeeting && !heroBlinking; };
    if (powerItem && powerItem->position.distance(at + Point(0, 70)) < 80) catchPowerItem();
    for (int k = 0; k < 3; k++)
        if (isFree() && friends[k]->opacity == 255 && friends[k]->position.distance(at + Point(0, 50)) <= 80) bump(k);
    if (isFree() && animalReady && isWithinReach(openWindow)) rescue();
    sortWalker();
}

bool HeroTown::isWithinReach(Node* window) const { return window->position.distance(walker()->position + fromStreet) <= 70; }

// Behind a building that it has passed, in front of one that it stands before.
void HeroTown::sortWalker() {
    auto at = walker()->position;
    for (auto& building : townObjects) {
        float y = building->position.y;
        if (at.distance(building->position) >= 150) continue;
        if (at.y > y) walker()->z = y > H / 2 - 20 ? 1 : 2;
        if (at.y < y) walker()->z = 4;
    }
}

void HeroTown::showAnimal() {
    animalTimer = 0;
    shuffle(animalPool);
    int animal = animalPool.front();
    animalPool.erase(animalPool.begin());
    shuffle(townWindows);                      // the last animal has long left its own
    // Nobody calls from where the hero stands already: the child has to run.
    openWindow = *std::ranges::find_if_not(townWindows, [this](auto& window) { return isWithinReach(window); });

    bool hasHighVoice = animal == 0 || animal == 2 || animal == 5 || animal == 6;
    playThemeEffect("jump_0.mp3");
    playPack("sound/se_help_{}.mp3", dice(2) + (hasHighVoice ? 1 : 3));

    shownAnimal = openWindow->content()->add(Sprite::frame(animalFrame(animal, 1)), {0, -10});
    shownAnimal->tag = animal;
    shownAnimal->anchor = {};
    shownAnimal->scale.y = 0;
    auto waving = FrameAnimation::named({animalFrame(animal, 1), animalFrame(animal, 2), animalFrame(animal, 3)}, 0.2f);
    shownAnimal->run(animate(waving).forever());
    auto missed = [this, animal] {
        animalPool.push_back(animal);
        closeWindow();
    };
    shownAnimal->run(sequence(scaleTo(1, 1).elasticOut(), [this] { animalReady = true; }, wait(3), [] { playThemeEffect("fadeout_0.mp3"); },
                              fadeOut(0.4f), missed));
}

void HeroTown::closeWindow() {
    animalReady = false;
    removeSprite(std::exchange(shownAnimal, nullptr));
}

void HeroTown::showPowerItem() {
    powerItem = townBackground->add(packSkeleton("json/1_a"), powerWaypoints[0], 5);
    loopMove(powerItem, 1);
    std::vector<Action> round;
    for (auto to : std::span(powerWaypoints).subspan(1)) round.push_back(sequence(moveTo(2, to), [] { playThemeEffect("bound_0.mp3"); }));
    round.push_back(moveTo(2, powerWaypoints[0]));
    powerItem->run(sequence(round).forever());
}

void HeroTown::catchPowerItem() {
    halt();
    playThemeEffect("game_base_10.mp3");
    removeSprite(std::exchange(powerItem, nullptr));
    friendMeeting = heroBlinking = walkers[0]->visible = false;
    isSuper = walkers[1]->visible = true;
    walkers[1]->position = walkers[0]->position;
    after(10, [this] { endSuperForm(); });
}

void HeroTown::endSuperForm() {
    halt();
    isSuper = walkers[1]->visible = walkAnimSet = false;
    walkers[0]->visible = true;
    walkers[0]->position = walkers[1]->position;
    loopMove(hero, touchOn ? HeroMove::Idle : HeroMove::Cheer);
}

void HeroTown::bump(int k) {
    auto& rascal = friends[k];
    friendMeeting = true;
    halt();
    rascal->scale.x = rascal->position.x < walker()->position.x ? -1 : 1;
    rascal->stopActions();
    if (isSuper) {
        playPack("sound/s1_g1_super_attack.mp3");
        playThemeEffect(rascals[k].beaten);
        startMove(rascal, RascalMove::KnockedOut);
    } else {
        for (auto sound : {"sound/se_nemt_cry.mp3", rascals[k].shout, rascals[k].noise}) playPack(sound);
        startMove(rascal, RascalMove::Pounce);
        startMove(hero, HeroMove::Hurt);
    }
}

void HeroTown::friendLeaves(int k) {
    friends[k]->run(sequence(fadeOut(0.5f), [this, k] {
        friendMeeting = friendActive[k] = false;
        loopMove(friends[k], RascalMove::Walk);
    }));
}

void HeroTown::heroRecovers() {
    heroBlinking = true;
    friendMeeting = walkAnimSet = false;
    loopMove(figure(), HeroMove::Idle);
    hero->run(sequence(blink(3, 8), [this] { heroBlinking = false; }));
}

void HeroTown::rescue() {
    playThemeEffect("game_base_7.mp3");
    halt();
    walkAnimSet = false;
    if (!isSuper) startMove(hero, HeroMove::Cheer);
    song->showGetItemPopup(sheets::find("{}.png", shownAnimal->tag), rescuedCount++);
    closeWindow();
    if (rescuedCount == animals) return finishTown();
    if (rescuedCount < 4) return;
    for (auto& rascal : friends)
        if (auto walk = rascal->action(friendWalk)) walk->speed = rescuedCount < 6 ? 2 : 2.5f;
}

void HeroTown::finishTown() {
    touchOn = false;
    stopEveryStep();
    for (auto& form : {hero, superHero}) {
        form->stopActions();
        form->visible = true;
        loopMove(form, HeroMove::Cheer);
    }
    for (int k = 0; k < 3; k++) {
        if (float x = friends[k]->position.x; x > 0 && x < W) playThemeEffect(rascals[k].beaten);
        friends[k]->stopActions();
        startMove(friends[k], RascalMove::GiveUp);
    }
    after(3, [this] { song->finishStage(); });
}
