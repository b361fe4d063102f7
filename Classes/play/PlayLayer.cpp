#include "play/PlayLayer.h"
#include "Host.h"
#include "base/Missing.h"
#include "play/GameScene.h"

Ref<Sprite> PlayLayer::picture(const std::string& name) const { return sheets::has(name) ? Sprite::frame(name) : packSprite(name); }

Ref<Sprite> PlayLayer::backdrop(const std::string& name) const {
    auto back = picture(name);
    back->anchor = {};
    return back;
}

int PlayLayer::playEffect(const std::string& path, bool loop) {
    if (!files::exists(path)) {
        missing("!!!!!!!!!!! FILE ERROR ::", path);
        return effects::none;
    }
    return ::playEffect(path, loop);
}

int PlayLayer::playEffectGetId(const std::string& path, bool loop) {
    effects::stop(effectSoundId);
    return effectSoundId = ::playEffect(path, loop);
}

void PlayLayer::playNarration(const std::string& path) {
    if (Util::isBackSound) host->playMusic(path);
}

void PlayLayer::stopEffect() {
    stopAllSound();
    host->stopMusic();
}

int PlayLayer::say(const std::string& name, bool loop) {
    hush();
    return voiceId = playEffect(pack(name), loop);
}

void PlayLayer::hush() {
    stopSound(voiceId);
    host->stopMusic();
}

void PlayLayer::playEffects(const std::vector<std::string>& list, int count) {
    playNarrationNew({list.begin(), list.begin() + std::clamp(count, 0, int(list.size()))});
}

void PlayLayer::playEffectsDelayed(const std::vector<std::string>& list, int count, float seconds) {
    after(seconds, [=, this] { playEffects(list, count); });
}

// A file that is missing is passed over.
void PlayLayer::playNarrationNew(const std::vector<std::string>& list, int index) {
    if (index < 0 || index >= int(list.size()) || !Util::isBackSound) return;
    effects::stop(voiceId);
    auto next = [=, this] { playNarrationNew(list, index + 1); };
    voiceId = ::playEffect(list[index]);
    voiceId == effects::none ? next() : effects::onEnd(voiceId, this, next);
}

bool PlayLayer::isWaiting() const { return Util::gameScene && Util::gameScene->isWaiting(); }

// Counted in steps: a game that stops its actions must not stay locked.
bool PlayLayer::touchStart() {
    if (engine().steps() < touchLockEnd) return false;
    touchLockEnd = engine().steps() + int(std::lround(0.1f / Engine::stepSeconds));
    return true;
}

TouchListener* PlayLayer::onFinger(Node* on, std::function<bool(const Touch&)> began, std::function<void(const Touch&)> moved,
                                   std::function<void(const Touch&)> ended, bool swallows) {
    return on->onTouch([this, began](const Touch& touch) {
        bool isSameTouch = touch.id == 0 && !isWaiting() && gateStep == engine().steps();   // handed on by another listener
        if (!isSameTouch && !acceptsTouch(touch)) return false;
        gateStep = engine().steps();
        return began(touch);
    }, std::move(moved), std::move(ended), swallows);
}

BlingBling* PlayLayer::sparkleAfter(float delay, Node* on, Point at, Size area, int kind, float scale, int z) {
    auto stars = makeSparkle(area, kind, scale, delay);
    stars->anchor = {0.5f, 0.5f};
    return on->add(stars, at, z);
}

Ref<BlingBling> PlayLayer::makeSparkle(Size area, int kind, float scale, float delay) const {
    return BlingBling::create(area, kind, scale, delay, true);
}

void PlayLayer::showEffect(Point at) { showTouch(this, at); }

void PlayLayer::setCountAnimation() {
    constexpr int signs[] = {3, 2, 1, 4};   // 4 says "Go!"
    for (int i = 0; i < 4; i++) {
        auto sign = add(Sprite::frame("icon_start_{}.png", signs[i]), middle(), 98);
        sign->opacity = 0;
        auto appear = [sign, i] { sign->opacity = 255; if (i < 3) sign->scale = 2; };
        if (i < 3) sign->run(sequence(wait(i + 0.5f), appear, together(scaleTo(1, 1), fadeOut(1)), removeSelf()));
        else sign->run(sequence(wait(i + 0.5f), appear, scaleTo(0.5f, 1.2f).elasticOut(), wait(1.5f), removeSelf()));
    }
}

void PlayLayer::fadeAll(Node* node, bool fadeOut, float seconds) {
    if (!node) return;
    int opacity = fadeOut ? 0 : 255;
    if (seconds > 0) node->run(fadeTo(seconds, opacity));
    else node->opacity = opacity;
    for (auto& child : node->children()) fadeAll(child, fadeOut, seconds);
}

void PlayLayer::playAniamtion(Node* node, const std::string& style) {
    node->stopActions();
    node->scale = 1;
    node->rotation = 0;
    auto bounce = sequence(scaleTo(0.5f, {1.2f, 0.8f}), scaleTo(0.5f, 1)).forever();
    if (style == "Jump") node->run(sequence(moveBy(0.5f, {0, 30}), moveBy(0.5f, {0, -30})).forever());
    if (style == "Pulse") node->run(sequence(scaleTo(0.1f, {1.0f, 1.1f}), scaleTo(1, 1)).forever());
    if (style == "Bounce") node->run(bounce);
    if (style == "Shake") {
        node->run(bounce);
        node->run(sequence(rotateTo(0.05f, 10), rotateTo(0.05f, -10)).forever());
    }
    if (style == "Shine") {
        node->run(rotateBy(5, 360).forever());
        node->run(sequence(scaleTo(2, 1.5f), scaleTo(2, 1)).forever());
    }
}

// Black comes and goes over everything below z; what changes meanwhile nobody sees.
ColorLayer* PlayLayer::veil(float in, float out, int z, std::function<void()> whileBlack) {
    auto black = add(ColorLayer::create(::black), {}, z);
    black->opacity = in > 0 ? 0 : 255;
    black->run(sequence(fadeIn(in), [whileBlack] { if (whileBlack) whileBlack(); }, fadeOut(out), removeSelf()));
    return black;
}

void PlayLayer::removeSprite(Ref<Node> node) {
    if (node) node->remove();
}

void PlayLayer::afterLoops(Skeleton* skeleton, int track, int loops, std::function<void()> then) {
    auto name = fmt::format("loops {}", track);
    skeleton->onComplete([=](const TrackTime& t) {
        if (t.track != track || t.loops != loops) return;
        skeleton->onComplete({}, name);
        then();
    }, name);
}

void PlayLayer::hearHops(Skeleton* jumper, int hops, int track) {
    jumper->onComplete([=](const TrackTime& time) {
        if ((track < 0 || time.track == track) && time.loops <= hops) playThemeEffect("snd_jump.mp3");
    }, "hops");
}

void PlayLayer::wearFace(Skeleton* skeleton, const std::string& slot, int face) {
    auto put = [skeleton, slot, hero = heroSlot()](int face) { Util::changeSpineFace(skeleton, hero, face, slot); };
    put(face);
    skeleton->onStart([=](const TrackTime&) { put(face); }, "face " + slot);
    skeleton->onEvent([=](const SkeletonEvent& event) { put(event.number); }, "face " + slot);
}

float PlayLayer::turnedBy(const Node* node, const Touch& touch) {
    auto angle = [&](Point finger) { return std::atan2(node->position.y - finger.y, node->position.x - finger.x); };
    return degrees(std::remainder(angle(touch.before) - angle(touch.at), 2 * float(M_PI)));
}

bool PlayLayer::isSpriteTouched(const Node* sprite, const Touch& touch) const {
    if (!sprite) return false;
    float w = sprite->size.width * sprite->scale.x, h = sprite->size.height * sprite->scale.y;
    Rect box{sprite->position.x - w * sprite->anchor.x, sprite->position.y - h * sprite->anchor.y + touchOffset.y, w, h};
    return box.has(touch.at);
}

float PlayLayer::getAngleOffset(Point from, Point to) {
    float angle = degrees(std::atan2(to.y - from.y, to.x - from.x));
    if (angle < 0) angle += 360;
    float clockwise = 450 - angle;
    return clockwise > 360 ? clockwise - 360 : clockwise;
}

bool PlayLayer::isCollidedAsPositionWithOffset(Point a, Point b, float limit) {
    return isCollidedAsPositionWithOffset(a, b, limit, limit);
}

bool PlayLayer::isCollidedAsPositionWithOffset(Point a, Point b, float limitX, float limitY) {
    return std::abs(a.x - b.x) <= limitX && std::abs(a.y - b.y) <= limitY;
}

void PlayLayer::initGageInterfaceLayer(const std::string& back, const std::string& bar, const std::string& iconOn, const std::string& iconOff, Point at) {
    if (gaugeLayer) gaugeLayer->remove();
    gaugeLayer = Layer::create();
    gaugeBack = gaugeLayer->add(Sprite::frame(back), at);
    gaugeBar = gaugeBack->add(ProgressBar::create(sheets::find(bar)));
    gaugeBar->anchor = {0, 0};
    gaugeIconOn = gaugeLayer->add(Sprite::frame(iconOn), at - Point(130, 0));
    gaugeIconOff = gaugeLayer->add(Sprite::frame(iconOff), at - Point(130, 0));
    gaugeIconOn->anchor = gaugeIconOff->anchor = {0.2f, 0.5f};
    gaugeLayer->visible = gaugeIconOn->visible = false;
}

void PlayLayer::showGageInterfaceLayer() { gaugeLayer->visible = true; }

void PlayLayer::progressGageInterfaceLayer(float ratio) {
    gaugeBar->percent = ratio * 100;
    if (ratio < 1) return;
    gaugeIconOn->visible = true;
    playAniamtion(gaugeIconOn, "Shine");
}

void PlayLayer::clearAwayGageInterfaceLayer() {
    gaugeLayer->run(sequence(wait(2), together(moveBy(3, {visibleSize.width, 0}), fadeOut(0))));
}

void PlayLayer::progressGameStateDone(float seconds) {
    if (isStateDone || (stateDoneTime += seconds) < 6) return;
    stateDoneTime = 0;
    isStateDone = true;
}
