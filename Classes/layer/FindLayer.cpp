#include "layer/FindLayer.h"
#include "layer/Tray.h"
#include "task/Motions.h"

namespace {
constexpr float barHeight = 120;
}

FindLayer::FindLayer(const char* narration) : GameFormatLayer(narration) {
    sheets::load(commonSheet("game/item_etc"));
    cross = add(Sprite::frame("x.png"), {}, 10);
    cross->visible = false;
}

std::vector<FindLayer::Find> FindLayer::allOpen(const std::vector<HitCircle>& areas) {
    std::vector<Find> finds;
    for (auto& area : areas) finds.push_back({area});
    return finds;
}

Sprite* FindLayer::mark(Node* on, Point at) {
    auto circle = on->add(Sprite::frame("o.png"), at, 2);
    circle->opacity = 0;
    circle->run(fadeIn(0.5f));
    return circle;
}

void FindLayer::miss(Point at) {
    playThemeEffect("game_base_6.mp3");
    hideMiss();
    cross->position = at;
    cross->visible = true;
    cross->opacity = 0;
    cross->run(sequence(fadeIn(0.5f), wait(0.5f), fadeOut(0.5f), hide()));
}

void FindLayer::hideMiss() {
    cross->stopActions();
    cross->visible = false;
}

FindHiidenLayer::FindHiidenLayer(Ref<Sprite> picture, Color barColour, std::vector<Ref<Sprite>> things, const std::vector<HitCircle>& areas)
    : FindLayer("hidden"), icons(std::move(things)) {
    finds = allOpen(areas);
    picture->anchor = {};
    add(picture);
    bar = picture->add(makeTray(barColour, {size.width, barHeight}));
    layOnTray(bar, icons);
}

void FindHiidenLayer::look(Point at) {
    if (at.y <= barHeight) return;
    for (size_t i = 0; i < finds.size(); i++)
        if (!finds[i].done && finds[i].area.has(at)) return foundThing(int(i));
    miss(at);
}

void FindHiidenLayer::foundThing(int which) {
    finds[which].done = true;
    sparkle(this, finds[which].area.at);
    hideMiss();
    mark(this, finds[which].area.at);
    auto icon = icons[which];
    mark(bar, icon->position + Point(icon->size.width / 2, 0));
    if (++found < int(icons.size())) return;

    touchOn = false;
    bar->run(sequence(wait(1), fadeOut(1)));
    after(2, [this] { endGame1(); });
}

namespace {
constexpr float fuseTime = 120, warningAt = 110, fuseLeft = 5;   // seconds, and percent when it reaches the bomb

Ref<FrameAnimation> pictures(const std::vector<int>& numbers, float seconds, int loops = FrameAnimation::endless) {
    return FrameAnimation::numbered("wrong_b_{}.png", numbers, seconds, loops);
}
}

FindWrongLayer::FindWrongLayer(Ref<Sprite> left, Ref<Sprite> right, const std::vector<HitCircle>& differences) : FindLayer("wrong"), otherPicture(size.width / 2) {
    finds = allOpen(differences);
    left->anchor = right->anchor = {};
    add(left);
    add(right, {otherPicture, 0});
    auto frame = add(backdrop("wrong_a.png"), {}, 1);
    auto ashes = frame->add(Sprite::frame("wrong_b_1.png"), {636, size.height - 571});
    fuse = frame->add(ProgressBar::create(sheets::find("wrong_b_2.png")), ashes->position, 1);
    fuse->percent = 100;
    hero = frame->add(Sprite::create(), {937, size.height - 557}, 2);
    counter = frame->add(Label::create("", {.size = 75, .color = {232, 63, 130}, .outline = 5, .outlineColor = white}), {224, 58}, 1);
    bomb = fuse->add(Sprite::create(), {0, 45});
    showOpen();
}

void FindWrongLayer::showOpen() { counter->setText(std::to_string(finds.size() - found)); }

void FindWrongLayer::startFindWrong() {
    found = 0;
    for (auto& difference : finds) difference.done = false;
    for (auto& circle : marks) circle->remove();
    marks.clear();
    showOpen();

    fuse->stopActions();
    fuse->percent = 100;
    fuse->run(progressFromTo(fuseTime, 100, fuseLeft));
    hero->stopActions();
    hero->visible = true;
    hero->position = {937, size.height - 557};
    hero->run(animate(pictures({7, 8}, 0.4f)));
    hero->run(sequence(scaleTo(0.2f, {1.0f, 0.98f}), scaleTo(0.2f, 1)).forever());
    hero->run(moveBy(fuseTime, {-0.95f * fuse->size.width, 0}));
    pulseBomb(1.02f, 0.4f);

    stopActions();
    after(warningAt, [this] { warn(); });
    after(fuseTime, [this] { explode(); });
    touchOn = true;
}

void FindWrongLayer::pulseBomb(float large, float seconds) {
    bomb->stopActions();
    bomb->run(animate(pictures({3, 4}, 0.4f)));
    bomb->run(pulse(large, seconds));
}

void FindWrongLayer::warn() {
    playThemeEffect("sns_time.mp3");
    pulseBomb(1.1f, 0.2f);
}

void FindWrongLayer::explode() {
    touchOn = false;
    fuse->stopActions();
    fuse->percent = 0;
    hero->stopActions();
    hero->visible = false;
    bomb->stopActions();
    bomb->scale = 1;
    bomb->run(animate(pictures({5, 6}, 0.2f, 3)));
    playThemeEffect("snd_bomb.mp3");
    after(0.5f, [this] { playEffect(RSC(RSC::Sound).getThemeLangPath("character/mirel_bomb.mp3")); });
    restartWrong();
}

void FindWrongLayer::restartWrong() {
    auto night = add(ColorLayer::create(black), {}, 100);
    night->visible = false;
    night->run(sequence(wait(3), show(), [] { playThemeEffect("snd_replay.mp3"); }, fadeOut(1), [this] { startFindWrong(); }, removeSelf()));
}

void FindWrongLayer::look(Point at) {
    if (at.y < barHeight) return;
    for (auto& difference : finds)
        if (!difference.done && (difference.area.has(at) || difference.area.has(at - Point(otherPicture, 0)))) return foundDifference(difference);
    miss(at);
}

void FindWrongLayer::foundDifference(Find& difference) {
    difference.done = true;
    found++;
    showOpen();
    hideMiss();
    for (float x : {0.0f, otherPicture}) {
        sparkle(this, difference.area.at + Point(x, 0));
        marks.push_back(mark(this, difference.area.at + Point(x, 0)));
    }
    if (found < int(finds.size())) return;

    touchOn = false;
    for (Node* clock : std::initializer_list<Node*>{fuse, hero, bomb, this}) clock->stopActions();
    after(1, [this] { endGame1(); });
}
