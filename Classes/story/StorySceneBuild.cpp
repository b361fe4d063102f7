#include "Sounds.h"
#include "common/Wander.h"
#include "common/Weather.h"
#include "story/Story.h"
#include "story/StoryScene.h"
#include "task/Motions.h"
#include <map>

// From a page's data to what is seen on it.

namespace {
enum BackVar { Centred, GoesLeft, GoesRight, SlidesAtTap, GoesDown, GoesUp, StaysAtTap, PansAtTap, RisesFromTop, Cornered, Pans };
enum Weather { Rain = 1, Snow, SnowFromRight, SnowFromLeft };
constexpr int stream = 1;                  // a picture's action
constexpr int charactersInBack = 1, picturesInBack = 6;
constexpr int faceSlots = 10, mostFlakes = 5000;
constexpr float wanderStep = 0.5f;

void scroll(Node* node, Point by, float seconds) {
    if (seconds > 0) node->run(sequence(moveBy(seconds, by), moveBy(0, -by)).forever());
}

// Two copies leapfrog upwards: smoke, bubbles.
void rise(Node* node, float distance, float seconds, float firstShare) {
    auto part = [&](float share) { return moveBy(seconds * share, {0, distance * share}); };
    if (seconds > 0) node->run(sequence(part(firstShare), moveBy(0, {0, -2 * distance}), part(2 - firstShare)).forever());
}

void flash(Node* node, int action) {
    static const std::map<int, std::array<float, 3>> darkLitDark{{3, {0.5f, 0.5f, 0.5f}}, {4, {1, 0.5f}}, {5, {0.5f, 0.5f}}, {6, {0.3f, 0.3f}}};
    if (!darkLitDark.contains(action)) return;
    auto [before, lit, after] = darkLitDark.at(action);
    node->visible = false;
    node->run(sequence(wait(before), show(), wait(lit), hide(), wait(after)).forever());
}

void sway(Node* node, int motion) {
    if (motion == 1) node->run(sequence(wait(0.5f), fadeOut(0), wait(0.5f), fadeIn(0)).forever());
    if (motion == 2) node->run(bob({0, -10}, 1, 1));
    if (motion == 3) node->run(bob({0, 5}, 0.5f, 0.5f));
}
}

bool StoryScene::build() {
    makeNarration();
    if (!makeBackground()) return false;
    makeWeather();
    faceColor = page.faceColor;
    log(">>>>> FaceColor : {}", faceColor);
    if (!std::ranges::all_of(page.characters, [this](auto& one) { return makeCharacter(one); })) return false;
    if (!std::ranges::all_of(page.pictures, [this](auto& one) { return makePicture(one); })) return false;
    touchList = page.areas;
    darkSprite = add(Sprite::file(commonImage("dark_back.png")), middle(), weatherZ);
    darkSprite->visible = false;
    pageBar = add(make<PageBar>(this), {}, barZ);
    return true;
}

bool StoryScene::makeBackground() {
    backLayer = add(Layer::create(), middle(), 1);
    backLayer->cornered = false;
    backLayer->anchor = {0.5f, 0.5f};
    if (float seconds = page.backZoomTime; page.backZoom)
        backLayer->run(together(scaleTo(seconds, *page.backZoom), jumpBy(seconds, {}, 10, page.backZoomJump)));

    auto texture = Texture::file(page.file(page.back));
    if (!texture) return false;
    auto [w, h] = texture->size();
    Point beyond{w - size.width, h - size.height};
    auto copy = [&](Point corner) {
        auto picture = backLayer->add(Sprite::of(texture), corner);
        picture->anchor = {};
        return picture;
    };
    auto endless = [&](Point corner, Point by, float seconds) {
        scroll(backPicture = copy(corner), by, seconds);
        scroll(copy(corner - by), by, seconds);
    };
    auto slides = [&](Point corner, Pan pan) {
        copy({});
        backPicture = copy(corner);
        backState = pan;
    };
    bool isMirel = currentTheme() == Theme::Mirel;
    switch (page.backVar == RisesFromTop && !isMirel ? Cornered : std::max<int>(page.backVar, Centred)) {
    case Centred: backPicture = copy(-beyond / 2); break;
    case GoesLeft: endless(-beyond / 2, {-w, 0}, page.backSpeed); break;
    case GoesRight: endless(-beyond / 2, {w, 0}, page.backSpeed); break;
    case GoesDown: endless({}, {0, -h}, page.backTime); break;
    case GoesUp: endless({}, {0, h}, page.backTime); break;
    case RisesFromTop: endless({0, -beyond.y}, {0, h}, std::trunc(page.backTime)); break;
    case SlidesAtTap: slides({-beyond.x, 0}, Pan::Left); break;
    case PansAtTap: slides({0, -beyond.y}, Pan::Down); break;
    case Pans: (backPicture = copy({0, -beyond.y}))->run(moveTo(page.backTime, {})); break;
    default: backPicture = copy({});
    }
    return true;
}

void StoryScene::makeWeather() {
    if (page.weather >= Snow && page.weather <= SnowFromLeft) makeSnow();
    if (page.weather != Rain) return;
    float seconds = page.weatherVar ? (1000.0f - *page.weatherVar) / 1000 : 0.01f;
    backLayer->add(rain(size, seconds, 0.7f));
    add(rain(size, seconds), {}, weatherZ);
}

// Small flakes behind everybody, and half as many large ones before them
void StoryScene::makeSnow() {
    int count = std::clamp(page.weatherVar.value_or(0), 0, mostFlakes);
    bool isDriven = page.weather != Snow, fromRight = page.weather == SnowFromRight;
    auto flakes = [&](int most, float across, Size over, float outside) {
        auto flakes = snow(over, most, across, isDriven ? Particles::Spread{1000, 500} : Particles::Spread{100, 50});
        if (!isDriven) return flakes;
        flakes->position = {fromRight ? over.width + outside : -outside, over.height / 2};
        flakes->life.mean = 3;
        flakes->rate = most / 3.0f;
        flakes->angle.vary = 20;
        flakes->rotation = fromRight ? 90 : -90;
        return flakes;
    };
    backLayer->add(flakes(count, 25, backPicture->size, (backPicture->size.width - size.width) / 2))->rate = count / 45.0f;
    add(flakes(count / 2, 30, size, 0))->z = weatherZ;
}

void StoryScene::put(Node* node, const PageData::Entry& entry, int zInBack) {
    (entry.z ? this : backLayer)->add(node, entry.at, entry.z ? entry.z : zInBack);
}

bool StoryScene::makeCharacter(const PageData::Character& part) {
    auto json = page.file(part.name + ".json"), atlas = page.file(part.name + ".atlas");
    if (!files::exists(json) || !files::exists(atlas)) return false;
    auto& actor = actors.emplace_back(Skeleton::create(json, atlas, 1), part);
    Skeleton* body = actor.body;
    put(body, part, charactersInBack);
    giveFace(body);
    actor.begin();
    charList.push_back(&actor);
    if (part.drag) dragList.push_back({body, &actor, *part.drag});

    if (auto& run = part.entrance) {
        body->position += run->from;
        body->run(sequence(wait(run->delay), moveBy(run->seconds, -run->from), [&] { actor.react(Actor::Arrived, run->after); }));
        if (!run->effect.empty()) body->after(run->delay, [&] { playEffect(page.file(run->effect)); });
    }
    if (part.delay) {
        body->visible = false;
        body->run(sequence(wait(*part.delay), show()));
    }
    if (part.move) wander(body, *part.move, wanderStep);
    return true;
}

// Each animation begins with the hero's smile, and tells its other moods as events. On two shelves the hero changes colour.
void StoryScene::giveFace(Skeleton* body) {
    std::vector<std::string> slots;
    for (int i = 0; i < faceSlots; i++)
        if (auto slot = fmt::format("face0_{}", i); body->hasSlot(slot)) slots.push_back(slot);
    auto hero = story::playerOf(0);
    if (!hero) return;
    auto wear = [=, this, heroSlot = hero->slot, storyIndex = Util::storyIndex](int face) {
        bool mayChange = Util::storyCategory == 6 || Util::storyCategory == 7;
        Util::changeSpineFaceForHero(body, heroSlot, face, slots, mayChange ? faceColor : 0, storyIndex);
    };
    body->onStart([wear](const TrackTime&) { wear(0); });
    body->onEvent([this, wear](const SkeletonEvent& event) {
        if (event.name == "face_change") faceColor = 1;
        wear(event.number);
    });
}

bool StoryScene::makePicture(const PageData::Picture& data) {
    auto texture = Texture::file(page.file(data.name));
    if (!texture) return false;
    auto picture = Sprite::of(texture);
    put(picture, data, picturesInBack);
    spriteList.push_back(picture);
    if (data.drag) dragList.push_back({picture, nullptr, *data.drag});

    auto [w, h] = picture->size;
    const Point ways[] = {{-w, 0}, {w, 0}, {0, -h}, {0, h}};
    if (data.backVar >= 1 && data.backVar <= 4) {
        picture->add(Sprite::of(texture), -ways[data.backVar - 1])->anchor = {};
        scroll(picture, ways[data.backVar - 1], data.backSpeed);
    }
    if (data.action == stream) {
        auto second = picture->parent()->add(Sprite::of(texture), data.at - Point(0, data.distanceY), picture->z);
        rise(picture, data.distanceY, data.actionDuration, 0.5f);
        rise(second, data.distanceY, data.actionDuration, 1.5f);
    }
    flash(picture, data.action);
    sway(picture, data.motion);
    return true;
}
