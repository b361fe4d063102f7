#include "Sounds.h"
#include "Util.h"
#include "common/BlingBling.h"
#include "common/Paint.h"
#include "story/StoryScene.h"
#include <ranges>

// What fingers do on a page. During auto reading the page's script taps and drags, and the child only turns pages.

namespace {
constexpr float swipeLength = 70, swipeSecondsAPoint = 0.0015f;
constexpr float betweenTouches = 0.1f, scriptStep = 0.016f, longestDrag = 600;
constexpr float heldScale = 1.2f, carriedFar = 60;
constexpr int wobbling = 1;                    // an action
}

bool StoryScene::touchStart() {
    if (std::exchange(touchLatch, true)) return false;
    after(betweenTouches, [this] { touchLatch = false; });
    return true;
}

bool StoryScene::touchBegan(const Touch& touch) {
    if (leaving || pageBar->isUnder(touch.at)) return false;
    if (!pageBar->optionOpen) {
        if (!touchEnabled || touch.id != 0 || !touchStart()) return false;
        if (!Util::isAutoPlay) myTouchBegan(touch.at);
    }
    touchTime = 0;
    swipeStartPos = touch.at;
    return true;
}

void StoryScene::touchMoved(const Touch& touch) {
    if (dragIndex && dragList[*dragIndex].hasTarget()) {
        if (!Util::isAutoPlay) carry(touch.at);
        return;
    }
    float dx = touch.at.x - swipeStartPos.x;
    bool isSwipe = std::abs(dx) > swipeLength && touchTime / std::abs(dx) < swipeSecondsAPoint;
    if (!isSwipe || pageBar->isUnder(touch.at)) return;
    bool goesOn = dx < 0;
    if (goesOn && pageNo <= page.total) nextScene(pageNo + 1);
    if (!goesOn && pageNo > 1) nextScene(pageNo - 1);
}

void StoryScene::touchEnded(const Touch& touch) {
    if (leaving) return;
    if (pageBar->optionOpen) {
        if (dragIndex && !Util::isAutoPlay) drop(touch.at);   // the other hand has opened the bar meanwhile
        return pageBar->menuCancelCallback();
    }
    if (!Util::isAutoPlay) myTouchEnded(touch.isTap() && !dragIndex ? touch.start : touch.at);
    showTouch(this, touch.at, weatherZ);
}

void StoryScene::playScript(float late) {
    auto script = AutoScript::read(page.storyDir, pageNo);
    for (auto tap : script.taps)
        run(sequence(wait(tap.time + late), [=, this] { myTouchBegan(tap.at); }, [=, this] { myTouchEnded(tap.at); }));
    for (auto drag : script.drags) {
        int steps = std::max(1, int(std::clamp(drag.seconds, 0.0f, longestDrag) / scriptStep));
        run(sequence(wait(drag.time + late), [=, this] { myTouchBegan(drag.from); },
                     wait(scriptStep), [=, this] { autoTouchMoved(drag.from, (drag.to - drag.from) / steps, steps); }));
    }
    if (script.next) after(*script.next + late, [this] { nextScene(pageNo + 1); });
}

void StoryScene::autoTouchMoved(Point pos, Point step, int count) {
    if (dragIndex && dragList[*dragIndex].hasTarget()) carry(pos);
    if (count < 2) myTouchEnded(pos + step);
    else after(scriptStep, [=, this] { autoTouchMoved(pos + step, step, count - 1); });
}

// Of all that is seen under the finger, the last stays in it.
void StoryScene::myTouchBegan(Point finger) {
    touchStartPos = finger;
    meant = actorUnder(finger);
    for (size_t i = 0; i < dragList.size(); i++) {
        auto& [node, actor, data] = dragList[i];
        if (!node->visible || !node->worldBox().has(finger)) continue;
        dragIndex = i;
        dragStartPos = node->position;
        node->scale = heldScale;
        if (data.effect) playSound(*data.effect);
        if (actor && !data.dragAction.empty()) actor->loop(data.dragAction);
    }
}

void StoryScene::carry(Point to) { dragList[*dragIndex].node->position = dragStartPos + to - touchStartPos; }

// Whoever was touched answers a push, too, if there is nobody where it ends; a runner goes in any case, for he was pushed to somebody.
// Who stands in front of a thing answers a touch that left it in its place.
void StoryScene::myTouchEnded(Point finger) {
    auto tap = [this](Point at) { return touchList.empty() ? tapCharacter(at) : tapArea(at); };
    bool isRunner = meant && meant->part.second.kind == Actor::Runs;
    bool isInFront = dragIndex && meant && meant->body->z > dragList[*dragIndex].node->z && isPaintedAt(meant->body, touchStartPos);
    bool mayAnswer = !dragIndex || (isInFront && finger.distance(touchStartPos) < carriedFar);
    bool wasHeard = dragIndex ? drop(finger) : !isRunner && tap(finger);
    if (wasHeard || (mayAnswer && tap(touchStartPos)) || Util::isAutoPlay) return;
    playThemeEffect("game_base_5.mp3");
    wobble(finger);
}

// Whoever has nothing to answer has felt it all the same.
void StoryScene::wobble(Point finger) {
    for (auto& actor : actors | std::views::reverse) {
        auto& body = actor.body;
        if (actor.isBusy || body->action(wobbling) || body->worldBox().height > size.height * 0.8f || !isPaintedAt(body, finger)) continue;
        body->run(sequence(rotateBy(0.08f, 5), rotateBy(0.16f, -10), rotateBy(0.08f, 5)), wobbling);
        return;
    }
}

Actor* StoryScene::actorAt(int position) const { return position >= 0 && position < int(charList.size()) ? charList[position] : nullptr; }

// An answer ends the one before, unless both belong to one touch. Two who answer it with the same sound are heard once:
// together they would only be louder.
void StoryScene::playSound(const std::string& name) {
    int now = engine().steps();
    if (name.empty()) {
        if (std::exchange(jumpedAt, now) != now) playThemeEffect("snd_jump.mp3");
        return;
    }
    if (std::exchange(answeredAt, now) != now) {
        for (auto& [sound, id] : answers) effects::stop(id);
        answers.clear();
    }
    if (!answers.contains(name)) answers[name] = playEffect(page.file(name + ".mp3"));
}

// Whoever has given its last answer leaves the list, and those behind it move up.
bool StoryScene::react(Actor& actor, Actor::Occasion occasion, const PageData::Reaction& reaction) {
    playSound(occasion == Actor::Tapped ? actor.tapSound() : actor.part.effect);
    return actor.react(occasion, reaction) && std::erase(charList, &actor);
}

// Of those who are there, and ready for a tap
Actor* StoryScene::actorUnder(Point finger) const {
    auto found = frontAt(charList, finger, [](auto one) {
        return one->isBusy || !one->body->visible || one->part.second.move.empty() ? nullptr : one->body.get();
    });
    return found ? *found : nullptr;
}

bool StoryScene::tapCharacter(Point finger) {
    bool isStillMeant = finger == touchStartPos && std::ranges::count(charList, meant) && !meant->isBusy;
    auto touched = isStillMeant ? meant : actorUnder(finger);
    if (!touched) return false;
    auto& actor = *touched;
    react(actor, Actor::Tapped, actor.part.second);
    if (auto& run = actor.part.run; run && actor.part.second.kind == Actor::Runs) {
        float seconds = std::max(0.0f, run->seconds - Engine::stepSeconds);   // or a move just as long would show its first picture again
        actor.body->run(sequence(moveBy(seconds, run->by), [this, &actor] { endRunAnimation(actor); }));
    }
    changeBackground(actor.part);
    return true;
}

void StoryScene::endRunAnimation(Actor& runner) {
    auto& run = *runner.part.run;
    runner.react(Actor::RanThere, run.after);
    for (auto [position, reaction, load] : run.targets) {
        auto target = actorAt(position);
        if (!target) continue;
        // With a kind that it has no row for, it joins a runner who does three moves.
        if (reaction.kind < 0 || reaction.kind >= Actor::ThreeMoves) reaction.kind = run.after.kind == Actor::ThreeMoves ? Actor::ThreeMoves : -1;
        react(*target, Actor::Met, reaction);
        if (load) pickUp(runner.body, *load);
    }
}

void StoryScene::pickUp(Node* runner, const PageData::Load& load) {
    auto picture = runner->add(Sprite::file(page.file(load.sprite + ".png")), load.from);
    Point held{picture->size.width / 2, 0};
    picture->run(load.jump ? jumpTo(load.seconds, held, load.jump) : moveTo(load.seconds, held));
    runner->run(sequence(wait(load.seconds), moveBy(load.awaySeconds, load.away)));
}

void StoryScene::changeBackground(const PageData::Character& tapped) {
    auto pan = std::exchange(backState, Pan::None);
    if (pan == Pan::Left) backPicture->run(moveBy(page.backTime, {size.width - backPicture->size.width, 0}));
    if (pan == Pan::Down) backPicture->run(moveBy(page.backTime, {0, -backPicture->position.y}));

    // What comes back takes no touches until it has.
    auto change = [this](const PageData::BackChange& how, Action there, Action back) {
        backLayer->stopActions();
        touchEnabled = how.delay2 == how.staysSo;
        auto comeBack = sequence(wait(how.delay2), back, [this] { touchEnabled = true; });
        backLayer->run(touchEnabled ? sequence(wait(how.delay1), there) : sequence(wait(how.delay1), there, comeBack));
    };
    if (auto& zoom = tapped.zoom) {
        if (zoom->delay2 != zoom->staysSo) backLayer->position = middle();
        auto to = zoom->fitsWidth ? Axes(size.width / backPicture->size.width) : Axes(zoom->to.x, zoom->to.y);
        change(*zoom, scaleTo(zoom->duration1, to), scaleTo(zoom->duration2, 1));
    }
    if (auto& move = tapped.backMove) change(*move, moveBy(move->duration1, move->to), moveBy(move->duration2, -move->to));
}

bool StoryScene::tapArea(Point finger) {
    auto area = std::ranges::find_if(touchList, [&](auto& one) { return one.box.has(finger); });
    auto actor = area == touchList.end() ? nullptr : actorAt(area->index);
    if (actor && react(*actor, Actor::AreaTapped, area->action)) touchList.erase(area);
    return actor;
}

// The finger may hold a thing by its end. So once that has come some way, its own middle counts as well; and somebody has got it
// when it lies a quarter beside, or just touches from above or below: a hat sits on top of a head, an apple is held to a mouth.
bool StoryScene::hasArrived(const DragItem& item, Point finger) const {
    auto target = actorAt(item.data.target);
    if (!item.data.targetRect && !target) return false;
    Rect goal = item.data.targetRect ? *item.data.targetRect : target->body->worldBox(), thing = item.node->worldBox();
    if (finger.distance(touchStartPos) < carriedFar) return goal.has(finger);
    auto inner = item.data.targetRect ? Size() : thing.size() * 0.5f;
    auto isOn = [&](Point at, Size part) { return goal.meets({at - part.middle(), part}); };
    return isOn(finger, inner) || isOn(thing.middle(), {inner.width, inner.height * 2});
}

bool StoryScene::drop(Point finger) {
    auto item = dragList.begin() + *std::exchange(dragIndex, {});
    auto& [node, actor, data] = *item;
    for (auto& other : dragList)           // all that were under the finger have grown
        if (other.node->scale.y == heldScale) other.node->scale = 1;

    if (item->hasTarget() && !hasArrived(*item, finger)) {
        node->position = dragStartPos;
        if (actor && !data.dragAction.empty()) actor->loop(actor->part.first.move);
        return false;
    }

    bool isPlain = data.special == data.Plain, isSwitch = data.special == data.LightSwitch, wasHeard = false;
    if (isSwitch) {
        darkOn = !darkOn;
        darkSprite->visible = darkOn;
    }
    for (int position : data.charData) {
        auto who = actorAt(position);
        if (!who) continue;
        if (isSwitch) who->switchLight(darkOn);
        if (isPlain) react(*who, Actor::Dropped, data.action);
        wasHeard = true;
    }
    for (int number : std::exchange(data.removeData, {})) {
        if (auto who = number > 0 ? actorAt(number - 1) : nullptr) who->body->visible = false;
        if (number < 0 && number >= -int(spriteList.size())) spriteList[-number - 1]->visible = false;
    }
    if (isPlain) dragList.erase(item);
    return wasHeard;
}
