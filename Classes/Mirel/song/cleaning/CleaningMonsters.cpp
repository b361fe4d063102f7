#include "Mirel/song/cleaning/CleaningMonsters.h"

namespace {
constexpr struct {
    const char* skeleton;
    Point home, cheersAt;
    float landsBeside;
} helpers[] = {
    {"json/cleaning_1_b", {384, H - 319}, {380, H - 319}, 100},
    {"json/cleaning_1_c", {641, H - 324}, {641, H - 324}, -100},
};
enum { Idle = 1, Jump, Cheer };

constexpr const char* monsterKinds[] = {"json/cleaning_1_d", "json/cleaning_1_e", "json/cleaning_1_g"};   // one for each layer of dirt
constexpr size_t mostMonsters = 10;
constexpr float reach = 100;
constexpr int fullDirt = 250, hitTakes = 25, cleanEnough = 50;

Point onScreen() { return {dice(1024), dice(614)}; }
Point aroundScreen() { return {dice(1424) - 200, dice(1014) - 200}; }

Point wayIn() {
    switch (dice(4)) {
        case 0: return {-150, 150 + dice(314)};
        case 1: return {150 + dice(724), H + 150};
        case 2: return {W + 150, 150 + dice(314)};
        default: return {150 + dice(724), -150};
    }
}

Point wayOut() {
    switch (dice(4)) {
        case 0: return {W + 300, dice(614)};
        case 1: return {-300, dice(614)};
        case 2: return {dice(1024), -300};
        default: return {dice(1024), H + 300};
    }
}
}

void CleaningMonsters::build() {
    SetObject();
    CreateCharacter();
    after(2, [this] { makeEnemy(); });
}

void CleaningMonsters::SetObject() {
    room = add(backdrop("source/1/cleaning_1_back.jpg"));
    for (int i = 2; i >= 0; i--) {
        dirt[i] = room->add(backdrop("source/1/cleaning_1_a_{}.png", i + 1));
        dirt[i]->opacity = fullDirt;
    }
}

void CleaningMonsters::CreateCharacter() {
    for (int i : {0, 1}) companions[i] = room->add(packSkeleton(helpers[i].skeleton), helpers[i].home);
    song->makeFaceList({0, 3, 1, 0, 0, 0});
    song->wearFaces(companions[0]);
    for (Skeleton* companion : companions) {
        loopMove(companion, Idle);
        whenDone(companion, Jump, [companion] { loopMove(companion, Idle); });
    }
}

void CleaningMonsters::makeEnemy() { run(sequence([this] { spawn(); }, wait(0.7f)).forever()); }

// It flies in, rests, flies out, and comes again the same way.
void CleaningMonsters::spawn() {
    if (monsters.size() >= mostMonsters) return;
    Monster monster{.flight = dice(5) * 2 + 1};
    monster.figure = room->add(packSkeleton(monsterKinds[clearedCount]), wayIn());
    loopMove(monster.figure, monster.flight);
    Bezier in{onScreen(), onScreen(), onScreen()}, out{aroundScreen(), aroundScreen(), wayOut()};
    monster.figure->run(sequence(bezierTo(2.5f, in), wait(dice(3)), bezierTo(2.5f, out)).forever());
    monsters.push_back(monster);
}

void CleaningMonsters::touchBegan(Point finger) {
    showEffect(finger);
    auto monster = nearest(monsters, [finger](auto& it) { return within(reach, it.figure->position, finger); });
    if (monster == monsters.end()) return;
    auto figure = monster->figure;
    playThemeEffect("snd_jump.mp3");
    effects::stop(effectSoundId);
    effectSoundId = playThemeEffect("crash.mp3");
    jumpAt(figure->position);

    if (!std::exchange(monster->isDizzy, true)) {
        figure->opacity = 185;
        figure->run(together(jumpBy(0.65f, {}, 100), rotateBy(0.65f, 360).sineOut()));
        return;
    }
    playThemeEffect("ui_base_4.mp3");
    burst(figure->position);
    figure->stopActions();
    startMove(figure, monster->flight + 1);
    monsters.erase(monster);
    wipeDirt();
}

void CleaningMonsters::jumpAt(Point monster) {
    int side = monster.x < W / 2 ? 0 : 1;
    Skeleton* companion = companions[side];
    companion->stopActions();
    startMove(companion, Jump);
    companion->run(sequence(jumpBy(0.5f, monster - companion->position + Point(helpers[side].landsBeside, 0), 100),
                            moveTo(0.5f, helpers[side].home), [companion] { loopMove(companion, Idle); }));
}

void CleaningMonsters::wipeDirt() {
    auto& layer = dirt[clearedCount];
    if ((layer->opacity -= hitTakes) > cleanEnough) return;
    layer->opacity = 0;
    if (++clearedCount == 3) finale();
}

void CleaningMonsters::finale() {
    touchOn = false;
    playThemeEffect("ui_base_4.mp3");
    sparkle(song, middle(), {750, 400}, BlingBling::Twinkles, 2);
    for (auto& monster : std::exchange(monsters, {})) {
        monster.figure->stopActions();
        monster.figure->run(sequence(fadeOut(0.5f), removeSelf()));
    }
    stopActions();
    for (int i : {0, 1}) {
        companions[i]->stopActions();
        companions[i]->run(sequence(moveTo(0.5f, helpers[i].cheersAt), [this, i] {
            if (i == 1) playThemeEffect("se_mirel_laugh.mp3");
            loopMove(companions[i], Cheer);
        }));
    }
    after(4, [this] { song->finishStage(); });
}
