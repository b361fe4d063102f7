#include "Mirel/song/hero/HeroBattle.h"
#include "Mirel/song/hero/HeroRascals.h"
#include "task/Motions.h"

namespace {
constexpr int shapes = 10, firstMeteorWave = 3;
constexpr Point heroSpot{109, H - 392.5f};

constexpr struct {
    Point spot;
    float walkSeconds;             // to the hero; a charge takes a tenth
} enemySpots[] = {{{810, H - 368}, 30}, {{920, H - 368}, 32.995f}, {{1040, H - 368}, 36.847f}};

constexpr struct {
    const char *skeleton, *laugh, *sigh;   // the child doesn't laugh, and has a sigh of its own in the pack
} heroes[] = {{"json/2_g", "smile_0.mp3", "fail_0.mp3"}, {"json/2_h", "smile_1.mp3", "fail_7.mp3"}, {"json/2_i", nullptr, nullptr}};
constexpr int theChild = 2;

const struct {
    int offered, enemies;
    char attack, hit;              // the letters of their skeletons
    float markX;                   // of its star on the panel
    std::vector<const char*> cries;
} waves[] = {
    {3, 1, 'o', 'u', 370.5f, {"sound/s1_g2_mirel_attack_1-1.mp3", "sound/s1_g2_mirel_attack_1.mp3"}},
    {4, 2, 'n', 't', 428, {"sound/s1_g2_dabu_attack_1-1.mp3", "sound/s1_g2_dabu_attack_1.mp3"}},
    {5, 3, 'm', 's', 485, {"sound/s1_g2_avatar_attack_1.mp3"}},
    {5, 3, 'r', 'x', 539, {"sound/s1_g2_mirel_attack_1-2.mp3", "sound/s1_g2_mirel_attack_2.mp3"}},
    {6, 3, 'q', 'w', 596.5f, {"sound/s1_g2_dabu_attack_1-2.mp3", "sound/s1_g2_dabu_attack_2.mp3"}},
    {6, 3, 'p', 'v', 653.5f, {"sound/s1_g2_avatar_attack_2.mp3"}},
};
constexpr int lastWave = 5;
}

void HeroBattle::build() {
    sheets::load(pack("source/2/songGame_1_2_source.plist"));
    battleBackground = add(packSprite("source/2/2_back.jpg"), middle(), 1);
    buttonRow = battleBackground->add(ColorLayer::create(black, {W, 130}), {}, 100);
    buttonRow->opacity = 0;
    buttonRow->run(fadeTo(1, 125));
    targetPanel = battleBackground->add(Sprite::frame("2_c_1.png"), {}, 3);
    targetPanel->position = {W / 2, H - targetPanel->size.height / 2 - 15};

    auto firework = battleBackground->add(packSkeleton("json/2_f"), {488, H - 69}, 2);
    firework->scale = 0.6f;
    firework->after(0.5f, [firework] { loopMove(firework, 1); });
    song->makeFaceList({0, 0, 4, 2, 1, 1});
    startWave();
}

void HeroBattle::ResetStage(int wave) {
    touchedShape = false;
    veil(1, 1, 1000, [this, wave] {
        battleWave = wave;
        stopTimers();
        for (auto& node : enemies) node->remove();
        hero->remove();
        removeSprite(attackEffect);
        targetPanel->removeChildren();
        buttonRow->removeChildren();
        startWave();
    });
}

void HeroBattle::startWave() {
    wrong_flag = answerLock = defeatLock = false;
    targetIndex = 0;
    enemyCount = waves[battleWave].enemies;
    CreateRandNum();
    SetRandShape();
    CreateRandShape();
    CreateCharacter();
    every(0.25f, [this](float) { gameSchedule_check(); }, "check");
    every(2.5f, [this](float) { if (!touchedShape) hint(); }, "hint");
}

// No shape is offered twice, but one may be asked for twice.
void HeroBattle::CreateRandNum() {
    offeredShapes.clear();
    targets.clear();
    while (int(offeredShapes.size()) < waves[battleWave].offered)
        if (int shape = dice(shapes) + 1; !std::ranges::count(offeredShapes, shape)) offeredShapes.push_back(shape);
    for (int i = 0; i < enemyCount; i++) targets.push_back(offeredShapes[dice(int(offeredShapes.size()))]);
}

Point HeroBattle::targetPlace(int i) const {
    auto [width, height] = targetPanel->size;
    float x = battleWave == 0 ? width / 2 : battleWave == 1 ? width / 3 + 125 * i : width / 5.2f + 120 * i;
    return {x, height / 2 - Sprite::frame("2_a_{}.png", targets[i])->size.height / 4};
}

void HeroBattle::SetRandShape() {
    auto [width, height] = targetPanel->size;
    targetShapes.clear();
    for (int i = 0; i < int(targets.size()); i++) {
        if (i > 0) targetPanel->add(Sprite::frame("2_c_2.png"), {width / 5 + (battleWave == 1 ? 117 : 59 + 120 * (i - 1)), height / 2 - 20});
        targetShapes.emplace_back(targetPanel->add(Sprite::frame("2_a_{}.png", targets[i]), targetPlace(i)));
    }
    callForTarget();
}

// They are asked for in a row, and the one whose turn it is throbs.
void HeroBattle::callForTarget() { targetShapes[targetIndex]->run(pulse(1.15f, 0.4f)); }

void HeroBattle::CreateRandShape() {
    shapeButtons.clear();
    for (int i = 0; int shape : offeredShapes) {
        auto button = Button::create(sheets::find("2_d_{}.png", shape), sheets::find("2_e_{}.png", shape));
        shapeButtons.push_back(buttonRow->add(button, {W / (battleWave + 3) + 150 * i++ + 15, button->size.height / 1.5f}, 10));
        button->tag = shape;
        button->onTouchEvent = [this](Button* it, Button::Event event) { touchScene(it, event); };
        button->scale = 0.8f;
        button->run(sequence(scaleTo(0.5f, 1.3f), scaleTo(0.5f, 1)));
    }
    playThemeEffect("ui_base_7.mp3");
}

void HeroBattle::CreateCharacter() {
    int row = battleWave % 3;
    hero = battleBackground->add(packSkeleton(heroes[row].skeleton), heroSpot, row);
    if (row == theChild) song->wearFaces(hero);
    loopMove(hero, HeroMove::Idle);
    for (int move : {HeroMove::Throw, HeroMove::CallMeteors}) whenDone(hero, move, [this] { CreateEffect(); });
    whenDone(hero, HeroMove::Hurt, [this] { ResetStage(battleWave); }, 1);

    enemies.clear();
    for (int k = 0; k < enemyCount; k++) {
        auto enemy = enemies.emplace_back(battleBackground->add(packSkeleton(rascals[k].skeleton), enemySpots[k].spot, 3 + k)).get();
        enemy->run(moveTo(enemySpots[k].walkSeconds, heroSpot));
        loopMove(enemy, RascalMove::Walk);
        whenDone(enemy, RascalMove::GiveUp, [this, enemy] { enemyBeaten(enemy); });
    }
}

// A wave goes along the buttons.
void HeroBattle::hint() {
    for (int i = 0; auto& button : shapeButtons) button->run(sequence(wait(0.2f * i++), scaleTo(0.2f, 1.2f), scaleTo(0.2f, 1)));
}

void HeroBattle::gameSchedule_check() {
    auto target = enemies[targetIndex]->position;
    if (target.x <= 400) wrong_flag = true;
    if (!awaitsAnswer() || target.distance(hero->position) > 130) return;
    ObjCrash_enemy();
    defeatLock = true;
}

void HeroBattle::touchScene(Button* button, Button::Event event) {
    if (defeatLock) return;
    touchedShape = true;
    if (event == Button::Event::Began) {
        showEffect(button->position);
        playThemeEffect("ui_button_clicked.mp3");
    }
    if (event == Button::Event::Ended && !answerLock) answer(button);
}

void HeroBattle::answer(Button* button) {
    takeAnswers(false);
    if (button->tag == targets[targetIndex]) return CollectShape();
    playThemeEffect("se_btn_wrong_1.mp3");
    battleBackground->add(Sprite::frame("hidden_c_2.png"), button->position, 1000)->run(sequence(wait(0.25f), removeSelf()));
    if (wrong_flag) targetIndex = 0;
    enemiesTurn();
}

// The buttons are pale while they rest.
void HeroBattle::takeAnswers(bool on) {
    answerLock = !on;
    for (auto& button : shapeButtons) {
        button->enabled = on;
        button->run(fadeTo(0.2f, on ? 255 : 100));
    }
}

// A right answer

void HeroBattle::CollectShape() {
    targetShapes[targetIndex]->stopActions();
    targetShapes[targetIndex]->scale = 1;
    auto cry = [this, &wave = waves[battleWave]] { for (auto sound : wave.cries) playPack(sound); };
    if (battleWave < firstMeteorWave) {
        startMove(hero, HeroMove::Throw);
        playPack("sound/s1_g2_attack_1.mp3");
        hero->after(0.2f, cry);
    } else {
        startMove(hero, HeroMove::CallMeteors);
        hero->timeScale = 0.5f;
        hero->after(0.7f, [this] { hero->timeScale = 1; });
        cry();
    }
    targetPanel->add(Sprite::frame("2_b_{}.png", targets[targetIndex]), targetPlace(targetIndex));
}

void HeroBattle::CreateEffect() {
    loopMove(hero, HeroMove::Idle);
    attackEffect = battleBackground->add(packSkeleton("json/2_{}", waves[battleWave].attack), heroSpot + Point(100, -30), 10);
    loopMove(attackEffect, 1);
    if (battleWave < firstMeteorWave) {
        attackEffect->run(moveTo(1.5f, {enemySpots[battleWave].spot.x, attackEffect->position.y}));
    } else {
        attackEffect->position = {heroSpot.x, H + 200};
        meteorTicks = 0;
        every(0.2f, [this](float) { CreateMeteo(); }, "meteors");
    }
    every(0.05f, [this](float) { ObjCrash_actor(); }, "attack");
}

// One falls short, one goes too far, and the third is the one that hits.
void HeroBattle::CreateMeteo() {
    auto aim = enemies[targetIndex]->position;
    float slope = std::min(75.0f, 115 - std::max(15.0f, degrees(std::atan2(aim.x - 360, aim.y - 100))));
    float seconds = std::hypot(aim.x - heroSpot.x + 100, aim.y - H + 100) / 900;
    if (++meteorTicks == 3) {
        stopTimer("meteors");
        attackEffect->rotation = slope;
        attackEffect->run(moveTo(seconds, aim));
        return;
    }
    float aside = meteorTicks == 1 ? -100 : 100;
    auto meteor = battleBackground->add(packSkeleton("json/2_{}", waves[battleWave].attack), {heroSpot.x + aside, H + 200}, 10);
    loopMove(meteor, 1);
    meteor->rotation = slope;
    meteor->run(sequence(moveTo(seconds, aim + Point(aside, 0)), removeSelf()));
}

void HeroBattle::ObjCrash_actor() {
    auto& enemy = enemies[targetIndex];
    if (enemy->position.distance(attackEffect->position) >= 100) return;
    stopTimer("attack");
    attackEffect->remove();
    Point aside{targetIndex == 1 ? 25 : 0, battleWave == lastWave ? 50 : 0};
    auto hit = battleBackground->add(packSkeleton("json/2_{}", waves[battleWave].hit), enemy->position + aside, 10);
    startMove(hit, 1);
    whenDone(hit, 1, [hit] { hit->remove(); });

    enemy->stopActions();
    startMove(enemy, RascalMove::GiveUp);
    if (--enemyCount == 0) {
        battleBackground->add(Sprite::frame("2_c_3.png"), {waves[battleWave].markX, H - 37.5f}, 3);
        loopMove(hero, HeroMove::Cheer);
        if (auto laugh = heroes[battleWave % 3].laugh) playThemeEffect(laugh);
    } else if (battleWave == 1) {
        loopMove(enemies[1], RascalMove::Walk);
    }
    playThemeEffect(rascals[targetIndex].beaten);
}

void HeroBattle::enemyBeaten(Skeleton* enemy) {
    if (enemyCount > 0) {
        enemy->visible = false;
        targetIndex++;
        callForTarget();
        takeAnswers(true);
    } else if (battleWave < lastWave) {
        if (battleWave == 0) stopTimer("check");
        ResetStage(battleWave + 1);
    } else {
        buttonRow->run(fadeOut(0.5f));
        song->finishStage();
    }
}

// A wrong answer

// From afar they vanish and come back 100 points nearer; from close by they charge.
void HeroBattle::enemiesTurn() {
    for (int k = 0; k < int(enemies.size()); k++) {
        auto& enemy = enemies[k];
        if (wrong_flag) {
            enemy->play(std::to_string(RascalMove::Walk), true, RascalMove::Walk);
            enemy->timeScale = 2;
            enemy->run(moveTo(enemySpots[k].walkSeconds / 10, {battleWave < firstMeteorWave ? heroSpot.x : 10, enemySpots[k].spot.y}));
        } else {
            enemy->run(sequence(fadeOut(0.5f), [this] { MoveStartEnemy(); }, fadeIn(0.5f), [this] { takeAnswers(true); }));
        }
    }
    every(0.25f, [this](float) { ObjCrash_enemy(); }, "defeat");
}

// Each of the wave's enemies, beaten or not, brings the others a share of the way.
void HeroBattle::MoveStartEnemy() {
    constexpr float shares[] = {100, 50, 33.3f};
    stopTimer("defeat");
    for (auto& enemy : std::span(enemies).subspan(fallen())) enemy->position.x -= shares[enemies.size() - 1];
}

void HeroBattle::ObjCrash_enemy() {
    if (enemyCount == 0 || enemies[fallen()]->position.distance(hero->position) >= 150) return;
    stopTimer("defeat");
    for (auto& enemy : enemies) {
        enemy->stopActions();
        enemy->timeScale = 1;
        startMove(enemy, RascalMove::Pounce);
    }
    playPounceVoices();
    whenDone(enemies[0], RascalMove::Pounce, [this] {
        loopMove(hero, HeroMove::Hurt);
        auto sigh = heroes[battleWave % 3].sigh;
        sigh ? playThemeEffect(sigh) : playPack("sound/se_nemt_cry.mp3");
        for (auto& enemy : enemies) loopMove(enemy, RascalMove::Idle);
    });
}

// Those who still stand all shout at once, but Hulm is always a little late.
void HeroBattle::playPounceVoices() {
    constexpr int hulm = 2;
    auto play = [this](const char* sound, bool isLate) {
        if (isLate) after(0.5f, [=, this] { playPack(sound); });
        else playPack(sound);
    };
    for (int k = fallen(); k < int(enemies.size()); k++) {
        play(rascals[k].shout, k == hulm);
        play(rascals[k].noise, k == hulm && enemyCount == 1);
    }
    if (battleWave == 1) playPack("sound/gavi.mp3");
}
