#include "Bexa/habit/GameWashFaceBexa.h"
#include "task/Spray.h"

const InMenu<GameWashFaceBexa> inMenu{Theme::Bexa, 1, 5};

namespace {
const struct {
    Point at;
    const char* wetFrame;
    Point face, towel;
    std::vector<Point> spots;
} bathers[] = {
    {{530, H - 362}, "2_a_21.png", {520, H - 222}, {178, H - 536},
     {{520, H - 222}, {442, H - 320}, {595, H - 277}, {403, H - 277}, {521, H - 363}, {623, H - 191}, {403, H - 179}, {505, H - 210},
      {658, H - 320}, {658, H - 234}, {544, H - 234}, {442, H - 234}, {332, H - 234}, {607, H - 148}, {505, H - 148}}},
    {{503, H - 357}, "1_a_18.png", {503, H - 277}, {177, H - 536},
     {{337, H - 275}, {391, H - 232}, {391, H - 318}, {499, H - 275}, {607, H - 275}, {707, H - 275}, {607, H - 361}, {499, H - 189},
      {607, H - 189}, {416, H - 275}, {426, H - 361}, {562, H - 335}, {574, H - 249}, {454, H - 189}, {670, H - 335}, {534, H - 232},
      {470, H - 249}, {510, H - 335}}},
};
constexpr struct {
    const char *waiting, *washing, *done;   // the character's animations
    const char* sound;
    int card;
} steps[] = {{"3", "2", "3", "snd_water.mp3", 1}, {"5", "4", "4", "snd_bubble.mp3", 2}, {"7", "6", "7", "snd_water.mp3", 1},
             {"9", "8", "8", "snd_towel.mp3", 3}};

constexpr int flowing = 1000;              // the tag of the action that makes water
constexpr int soaked = 250, rubsNeeded = 300;
constexpr float soapReach = 210;           // from the middle of the face: Kelpo's mirror is so far away
}

void GameWashFaceBexa::initGame() {
    drops.clear();
    spots.clear();
    washStep = Wetting;
    wetness = rubs = 0;
    soundId = effects::none;
    isWashing = false;
    firstWaterVoice = true;
}

void GameWashFaceBexa::makeBg() {
    auto& bather = bathers[variant];
    background = stage->add(backdrop("{}_bg.png", number()));
    character = background->add(packSkeleton(std::to_string(number())), bather.at);
    character->play("1", true);
    wetOverlay = background->add(Sprite::frame(bather.wetFrame), bather.face);
    wetOverlay->opacity = 0;
    tap = background->add(Sprite::frame("{}_b_2.png", number()), {969, H - 65}, 2);
    tap->anchor = {0.79f, 0.72f};
    background->add(backdrop("{}_c_1.png", number()), {}, 3);
    soap = WashTool::lay(background, "1_c_3.png", "1_d_1.png", {779, H - 545});
    towel = WashTool::lay(background, fmt::format("{}_c_2.png", number()), fmt::format("{}_e_1.png", number()), bather.towel);
    soap.atRest->z = towel.atRest->z = 4;
    soap.inHand->z = towel.inHand->z = 10;

    after(1, [this] {
        everyStep([this](float) { moveDrops(); });
        touchEnabled = true;
        playNarration(pack("narr_1.mp3"));
        playPack("snd_{}_start.mp3", who());
    });
}

bool GameWashFaceBexa::touchBegan(const Touch& touch) {
    if (isWaterStep() && !aimWater(touch.at)) return false;
    if (washStep == Wetting && std::exchange(firstWaterVoice, false)) playPack("snd_{}_water.mp3", who());
    touchMoved(touch);
    return true;
}

void GameWashFaceBexa::touchMoved(const Touch& touch) {
    if (!touchEnabled) return;
    if (washStep == Soaping) return soapAt(touch.at);
    if (washStep == Drying) return dryAt(touch.at);
    bool isAimed = aimWater(touch.at);
    if (isAimed) tap->rotation = 20 - waterAngle;
    setWashing(isAimed);
}

void GameWashFaceBexa::touchEnded(const Touch&) {
    if (!touchEnabled) return;
    setWashing(false);
    if (isWaterStep()) tap->rotation = 0;
    else (washStep == Soaping ? soap : towel).putBack();
}

void GameWashFaceBexa::setWashing(bool on) {
    if (std::exchange(isWashing, on) == on) return;
    character->playAfresh(on ? steps[washStep].washing : steps[washStep].waiting, true);
    stopSound(soundId);
    stop(flowing);
    if (!on) return;
    soundId = playEffect(pack(steps[washStep].sound), true);
    if (isWaterStep()) run(sequence([this] { makeWater(); }, wait(0.05f)).forever(), flowing);
}

bool GameWashFaceBexa::aimWater(Point finger) {
    auto way = finger - tap->position;
    waterAngle = way.x == 0 ? 90 : degrees(std::atan(way.y / way.x));
    return waterAngle > 0 && waterAngle < 60;
}

void GameWashFaceBexa::makeWater() {
    auto release = [this] {
        auto drop = background->add(Sprite::frame("1_b_1.png"), tap->position + Point(0, 40 - 40 * dice(3)), 1);
        drop->rotation = 90 - waterAngle + dice(21) - 10;
        drop->visible = false;             // until it is out of the shower's head
        drop->run(sequence(wait(0.1f), show()));
        drops.push_back({drop});
    };
    release();
    if (dice(10) <= 7) release();
}

void GameWashFaceBexa::moveDrops() {
    for (auto& [drop, isSpent] : drops) {
        flyLeft(drop, 22);
        if (washStep == Wetting && !isSpent) isSpent = wetWith(drop);
        if (washStep == Rinsing) rinseWith(drop);
        if (drop->position.x <= 0 || drop->position.y <= 0) drop->remove();
    }
    std::erase_if(drops, [](auto& drop) { return !drop.picture->parent(); });
}

bool GameWashFaceBexa::wetWith(Node* drop) {
    if (wetness >= soaked || drop->position.distance(wetOverlay->position) > 200) return false;
    wetness += 2;
    if (wetness % 25 == 0) wetOverlay->opacity = wetness;
    if (wetness >= soaked) {
        stepDone();
        layOutSpots();
    }
    return true;
}

void GameWashFaceBexa::layOutSpots() {
    for (auto point : bathers[variant].spots) {
        Point aside{dice(11) - 5, dice(11) - 5};
        auto spot = background->add(Sprite::frame("1_a_{}.png", 15 + dice(3)), point + aside, 1);
        spot->opacity = 0;
        spots.push_back({spot});
    }
}

void GameWashFaceBexa::soapAt(Point finger) {
    soap.take(finger);
    setWashing(finger.distance(wetOverlay->position) <= soapReach);
    if (!isWashing) return;
    auto spot = std::ranges::find_if(spots, [&](auto& one) { return one.state == Spot::Clear && one.picture->position.distance(finger) <= 40; });
    if (spot == spots.end()) return;
    spot->state = Spot::Foamed;
    spot->picture->opacity = 255;
    if (std::ranges::count(spots, Spot::Clear, &Spot::state)) return;
    soap.putAway();
    stepDone();
}

void GameWashFaceBexa::rinseWith(Node* drop) {
    auto hit = std::ranges::find_if(spots, [&](auto& one) { return one.picture->box().has(drop->position); });
    if (hit == spots.end()) return;
    drop->remove();
    auto& [spot, state] = *hit;
    if (state == Spot::Foamed) {           // the first drop only thins it
        state = Spot::Thinned;
        spot->rotation = 20;
        spot->opacity = 195;
        return;
    }
    spot->remove();
    spots.erase(hit);
    if (spots.empty()) stepDone();
}

void GameWashFaceBexa::dryAt(Point finger) {
    towel.take(finger);
    setWashing(finger.distance(wetOverlay->position) <= 300);
    if (!isWashing) return;
    wetOverlay->opacity = inSight(255 - 255.0f * ++rubs / rubsNeeded);
    if (rubs < rubsNeeded) return;
    towel.putAway();
    stepDone();
}

void GameWashFaceBexa::stepDone() {
    hush();
    touchEnabled = false;
    setWashing(false);
    character->playAfresh(steps[washStep].done, true);
    showGetItemPopup(sheets::find("{}_card_{}.png", number(), steps[washStep].card), 0);
    if (washStep != Drying) after(3, [this] { beginStep(Step(washStep + 1)); });
    else after(2, [this] {
        playPack("snd_{}_success.mp3", who());
        character->playAfresh("10", true);
        after(3, [this] { endGame(); });
    });
}

void GameWashFaceBexa::beginStep(Step step) {
    washStep = step;
    touchEnabled = true;
    playNarration(pack("narr_{}.mp3", step + 1));
    isWashing = step == Drying;            // the eyes are already shut for the towel
    character->playAfresh(isWashing ? steps[step].washing : steps[step].waiting, true);
    if (step == Soaping) playAniamtion(soap.atRest, "Pulse");
    if (step == Drying) playAniamtion(towel.atRest, "Pulse");
}
