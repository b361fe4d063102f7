#include "run/StarRun.h"
#include "task/Stars.h"

namespace {
constexpr int courseSegments = 9;
constexpr float courseLength = 28048, gaugeLeft = 307, gaugeWidth = 370, flagX = 850;
constexpr float boostSpeed = 1.5f, boostSeconds = 6, magnetReach = 700;
constexpr float springSpeed = 1.8f, springHeight = 1200;
constexpr int bigStarTag = 100, bigStarWorth = 20;

Action goAway(float after = 0) { return sequence(wait(after), fadeOut(0.5f), removeSelf()); }
}

// ---- building ----

void StarRun::build() {
    RunStageBase::build();
    itemOrder = dealItems();
}

void StarRun::makeSky() {
    makeSun(course.sun);
    repeat(1.5f, [this] { makeCloud(fmt::format(fmt::runtime(course.cloud), dice(3) + 1), course.cloudsFrom, course.cloudZ); });
    repeat(4, [this] { makeBird(fmt::format(fmt::runtime(course.bird), char('a' + dice(2))), course.birdZ); });
}

void StarRun::makeLand() {
    layFirstSegments();
    makeItem();
}

void StarRun::makeBoostCar(const std::string& skeleton, const std::string& shape, const std::string& animation) {
    boostCar = worldNode->add(packSkeleton(skeleton), car->position, car->z);
    boostCar->scale = car->scale;
    boostCar->play(animation, true);
    blinkCar = boostCar->add(packSkeleton(skeleton));
    blinkCar->color = {255, 0, 0};
    blinkCar->visible = false;
    blinkCar->play(animation, true);
    addVehicle(boostCar, shape);
}

void StarRun::makeGauge(const std::string& bar, Point barAt, const std::string& marker, Point markerAt) {
    gageBar = add(picture(bar), barAt, 1);
    progressMarker = add(picture(marker), markerAt, 1);
}

Ref<Label> StarRun::makeCount() const {
    auto label = Label::create(fmt::format(" X {}", starCount),
                               {.size = 47, .outline = 2, .shadow = black, .shadowOffset = {0, -3}, .lineHeight = 45});
    label->anchor = {0, 0.5f};
    return label;
}

void StarRun::makeCounter(Ref<Sprite> icon, Point at, float labelY) {
    starIcon = add(icon, at, 1);
    starLabel = add(makeCount(), {at.x + icon->size.width / 2, labelY}, 1);
}

// ---- the way ----

void StarRun::makeGround(Node* segment) {
    if (segmentCount == EndLaid) rollToFlag();
    else if (segmentCount == courseSegments) layEnd(segment)->add(picture(course.flag), {flagX, course.flagY});
    else layTiles(segment);
}

// A row of seven; in the middle of a segment one of them hangs high, between two gaps.
void StarRun::tileLaid(float left, float width, int number) {
    for (int i = 0; i < 7; i++) {
        if (number == 2 && (i == 2 || i == 4)) continue;
        Ref<Sprite> star = stars.emplace_back(worldNode->add(makeStar(), {left + width / 11 * (i + 1), 600}, course.starZ));
        star->opacity = 0;
        dropToGround(star, course.starBall, [star, isHigh = number == 2 && i == 3](float ground) {
            star->position.y = ground + (isHigh ? 330 : 100);
            star->run(fadeIn(0.2f));
        });
    }
}

void StarRun::segmentSwapped() {
    if (segmentCount > 0 && segmentCount % 2 == 0) makeItem();
}

void StarRun::travel(float dt, float step) {
    wearOffBoost(dt);
    progressMarker->position.x = gaugeLeft - gaugeWidth * groundNode->position.x / courseLength;
    passItems(step);
    passStars(step);
}

// ---- items ----

void StarRun::makeItem() {
    auto kind = Item(itemOrder.front());
    itemOrder.erase(itemOrder.begin());
    auto look = kind == Oil ? Ref<Node>(picture(course.items[kind])) : Ref<Node>(packSkeleton(course.items[kind]));
    look->scale = course.itemSize;
    items.push_back({layItem(look, kind == Bomb ? 30 : -1, course.itemsLater), kind});
}

void StarRun::passItems(float step) {
    for (auto& item : items) {
        item.node->position.x -= step;
        if (!item.isUsed && item.node->position.distance(car->position) <= 120 / land.zoomNormal * car->scale) getItem(item);
        else if (item.node->position.x < -80) item.node->remove();
    }
    std::erase_if(items, [](auto& item) { return !item.node->parent() || (item.isUsed && item.kind == Oil); });
}

void StarRun::getItem(Lying& item) {
    item.isUsed = true;
    forgetJump();
    item.node->child(0)->run(fadeOut(0.6f));
    if (auto figure = item.node->child<Skeleton>(0)) figure->playAfresh("2", false, 1);
    switch (item.kind) {
        case Oil:
            item.node->run(sequence(jumpBy(0.8f, {}, 200), removeSelf()));
            boost();
            break;
        case Bomb:
            car->playAfresh(course.thrown, true);
            throwByBomb([this](bool second) { endBomb(second); });
            break;
        case Spring: springUp(); break;
    }
    reached(item.kind);
}

void StarRun::endBomb(bool second) {
    if (!second) car->playAfresh(course.drives, true);
}

void StarRun::boost() {
    boostTime = boostSeconds;
    isBlinking = false;
    speedUp(boostSpeed, true);
    use(boostCar);
    playThemeEffect("rungame/snd_run_tire.mp3");
    whirlStars(boostCar, 2.1f);
}

void StarRun::wearOffBoost(float dt) {
    if (boostTime <= 0) return;
    boostTime -= dt;
    if (boostTime <= 2 && !std::exchange(isBlinking, true)) {
        blinkCar->opacity = 100;
        blinkCar->run(sequence(show(), wait(0.25f), hide(), wait(0.25f)).times(4));
    }
    if (boostTime > 0) return;
    blinkCar->stopActions();
    blinkCar->visible = false;
    use(car);
    speedUp(1, false);
}

void StarRun::springUp() {
    if (!course.flies.empty()) car->playAfresh(course.flies, true);
    car->stopActions();
    speedUp(springSpeed, true);
    flight = Flight::Spring;
    leaveGround();
    car->run(sequence(moveTo(0.7f, {car->position.x, springHeight}), wait(1.8f), [this] { endJump(); },
                      wait(0.3f), [this] { setEnableJumpCheck(); }));
    auto star = stars.emplace_back(worldNode->add(makeStar(), {1500, springHeight}, 1));
    star->scale = 5;
    star->tag = bigStarTag;
}

void StarRun::landedFromSpring() {
    speedUp(1, false);
    car->playAfresh(course.drives, true);
}

// ---- stars ----

void StarRun::passStars(float step) {
    Rect reach = car->box();
    std::erase_if(stars, [&](const Ref<Sprite>& star) {
        float x = star->position.x -= step;
        bool isPulled = boostTime > 0;
        if (isPulled ? x > 0 && x <= magnetReach : reach.has(star->position)) collect(star, isPulled);
        else if (x < 0) star->remove();
        else return false;
        return true;
    });
}

void StarRun::collect(Sprite* star, bool isPulled) {
    bool isBig = star->tag == bigStarTag && !isPulled;
    playThemeEffect(isBig ? "rungame/snd_run_star_big.mp3" : "rungame/snd_run_star_small.mp3");
    starCount += isBig ? bigStarWorth : 1;
    starLabel->setText(fmt::format(" X {}", starCount));
    auto vanish = sequence(together(jumpBy(0.3f, {}, 100), fadeOut(0.3f)), removeSelf());
    if (isPulled) return void(star->run(sequence(moveTo(0.2f, boostCar->position), vanish)));

    star->run(vanish);
    for (int i = 0; isBig && i < 3; i++)
        sparkleAfter(0.1f * i, worldNode, star->position, {200, 200}, course.starSparkle, 2, 100)->rotation = 120 * i;
    starIcon->stopActions();
    starIcon->scale = 1;
    starIcon->run(sequence(scaleTo(0.1f, 1.1f), scaleTo(0.1f, 1)));
}

// ---- at the flag ----

void StarRun::rollToFlag() {
    stopCourse();
    progressMarker->run(sequence(moveTo(1, {gaugeLeft + gaugeWidth, progressMarker->position.y}), goAway()));
    gageBar->run(goAway(1));
    car->run(sequence(together(moveTo(0.7f, {flagX, uprightHeight(car) / 2 + course.finishY}), rotateTo(0.5f, 0)), [this] { finishGame(); }));
}

void StarRun::finishGame() {
    destroyWorld();
    showAtEnd(packSkeleton(course.finisher), course.cheers, car);
    starIcon->run(goAway());
    starLabel->run(goAway());
    showResult();
    finish(2);
}

void StarRun::showResult() {
    auto result = add(Node::create(), middle() + Point(0, 80), 100);
    result->scale = 2;
    result->run(sequence(wait(0.5f), scaleTo(0.5f, 2.5f), scaleTo(0.5f, 1.5f)));
    auto star = result->add(makeStar(), {435 - visibleSize.width / 2, 0});
    result->add(makeCount(), star->position + Point(star->size.width / 2, 0));
    result->sharesLook = true;
    result->opacity = 0;
    result->run(sequence(wait(0.5f), fadeIn(0.3f)));
}
