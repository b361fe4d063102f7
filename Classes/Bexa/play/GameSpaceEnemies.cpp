/*
 * Takes one enemy after another through its life on the stage. enemyArrives creates it and flies
 * it in, planFlight lays out its whole stay as one sequence of moves and pauses, and retreat takes
 * it out and calls enemyArrives again, so the chain keeps itself going. Beams count only while the
 * state is Hittable, which planFlight sets at the start of the stay and takes back before the
 * retreat.
 */
#include "Bexa/play/GameSpace.h"

namespace {
constexpr struct { const char *file, *letterBone; } kinds[] = {{"enemy_a", "3"}, {"enemy_b", "3"}, {"enemy_c", "4"}};
constexpr float outsideX = 1200, postX = 850, margin = 50;
constexpr float aiming = 1.4f;                    // a longer pause is time enough for a missile
constexpr int firing = 2;                         // a track
}

void GameSpace::enemyArrives() {
    hitCount = 0;
    auto kind = kinds[kindOrder[kindCursor]];
    kindCursor = (kindCursor + 1) % 3;
    playPack(isBoss() ? "snd_king.mp3" : "snd_apeear.mp3");
    std::string file = isBoss() ? "ememy_d" : kind.file;

    enemy = stage->add(packSkeleton(file), {outsideX, dice(int(H) - 100) + margin});
    enemyState = Passing;
    letterBone = kind.letterBone;
    enemy->play("1", true);
    enemy->run(sequence(moveTo(1, {postX, enemy->position.y}), [this] { planFlight(); }));
    // A second, red copy lies transparent over the enemy, and testBeams fades it in at a hit. It
    // has to play the same animations as the enemy to stay in line with it.
    flash = enemy->add(packSkeleton(file));
    flash->color = {255, 0, 0};
    flash->opacity = 0;
    flash->play("1", true);
    log("tempwidth === {:f}", enemy->box().width);

    // The queue can't run dry: it starts with 26 letters, an escaped enemy gives its letter back,
    // and only ten are ever won.
    letterNumber = letterQueue.front();
    letterQueue.pop_front();
    auto frame = fmt::format("alphabet_{}.png", letterNumber);
    faintLetter = enemy->add(Sprite::frame(frame));
    faintLetter->opacity = 50;
    letterBar = enemy->add(makeBar(frame));
    letterBar->opacity = 120;
    stage->everyStep([this](float dt) { update(dt); });
}

void GameSpace::placeLetter() {
    auto bone = enemy->bone(letterBone);
    for (Sprite* letter : std::initializer_list<Sprite*>{faintLetter, letterBar}) {
        letter->position = bone.at + Point(enemy->box().width / 2, 0);
        letter->scale = bone.scale;
    }
}

// Each enemy stays longer than the one before, and dodges faster and more often. Pauses fill what its moves leave of the stay.
void GameSpace::planFlight() {
    enemyState = Hittable;
    int count = defeatedCount / 3 + 1;
    float stay = 1.5f * defeatedCount + 7, speed = 50 * defeatedCount + 150, stride = speed * stay / count;

    std::vector<Action> moves, plan;
    float y = enemy->position.y, rest = stay;
    for (int i = 0; i < count; i++) {
        float share = 0.5f + dice(200) * 0.001f;
        bool goesUp = y < H / 2;
        // The way is cut to what the screen leaves, and share then covers just 50 to 70 percent of
        // it in the time of the whole. For the first enemy, coming down from y = 500, stride is
        // 1050 but way is 450: 3 seconds, and with a share of 0.6 it ends at y = 230. No move
        // takes longer than stay / count, so rest never falls below zero.
        float way = goesUp ? std::min(stride, H - margin - y) : y - stride < margin ? std::max(y - margin, margin) : stride;
        y += (goesUp ? way : -way) * share;
        moves.push_back(moveTo(way / speed, {postX, y}));
        rest -= way / speed;
    }
    float evenPause = rest / count;
    for (auto& move : moves) {
        float seconds = evenPause * (0.6f + dice(300) * 0.001f);
        rest -= seconds;
        plan.insert(plan.end(), {hover(seconds), move});
    }
    enemy->run(sequence(sequence(plan), hover(rest), [this] { enemyState = Passing; }, retreat(y)));
}

Action GameSpace::hover(float seconds) {
    if (seconds <= aiming) return wait(seconds);
    auto fire = [this] { missileAnimation(); };
    // The missile leaves either at once or 1.4 seconds before the end; a pause of 3 seconds fires
    // at 0 or at 1.6. Both forms last exactly as long as asked, which the plan relies on.
    return coin() ? sequence(fire, wait(seconds)) : sequence(wait(seconds - aiming), fire, wait(aiming));
}

// The letter of an enemy that escapes comes back with a later one.
Action GameSpace::retreat(float y) {
    return sequence(moveTo(1, {outsideX, y}), [this] {
        if (enemyState != Defeated) letterQueue.push_back(letterNumber);
        std::exchange(enemy, nullptr)->remove();
        after(2, [this] { enemyArrives(); });
    });
}

void GameSpace::missileAnimation() {
    if (missile) return;
    playPack("snd_missile.mp3");
    missile = stage->add(packSkeleton("enemy_missile"), enemy->position, 10);
    missile->play("1", true);
    // It flies level at the height the enemy has now, and belongs to the stage, so it can outlast
    // the enemy that fired it.
    missile->run(sequence(moveTo(2 + dice(100) * 0.01f, {-100, enemy->position.y}), [this] { removeMissile(); }));

    enemy->playAfresh("2", false, firing);
    flash->play("2");
    afterLoops(enemy, firing, 1, [this] {
        for (auto& it : {enemy, flash}) it->playAfresh("1", true);
    });
}

void GameSpace::removeMissile() { std::exchange(missile, nullptr)->remove(); }
