/*
 * Shows a sleeper whose clean face appears wherever the cloth rubs. Rubbing paints into canvas,
 * which is no longer drawn itself but serves as the stencil of a clip around cover. Strokes and
 * lifts also switch the sleeper between Deep and Stirring, and its looped voice follows; the faint
 * glimpse of cover runs only between strokes.
 */
#include "Mirel/song/muddy/MuddySleeper.h"
#include "Mirel/song/SongGameScene.h"
#include "task/Rubbing.h"

namespace {
constexpr struct {
    char letter;
    const char *murmur, *snore;
} sleepers[] = {
    {'a', "sound/sisel_sleep.mp3", "sound/sisel_deep_sleep.mp3"},
    {'c', "sound/fennic_sleep.mp3", "sound/fennic_deep_sleep.mp3"},
    {'e', "sound/mirel_sleep.mp3", "sound/mirel_deep_sleep.mp3"},
    {'g', "sound/gavi_sleep.mp3", "sound/gavi_deep_sleep.mp3"},
};
}

MuddySleeper::MuddySleeper(Task task, int who) : SketchLayer_songGame(task, "source/1/wash_1_i_2.png", 27), who(who), cover(task.cover) {
    picture->remove();
    canvas->remove();
    canvas->wipe();
    sleeper = add(Skeleton::create(inPack("json/wash_1_") + sleepers[who].letter), {520, H - 307});
    loopMove(sleeper, Deep);
    add(Clip::create(canvas, 0))->add(cover);
    cloth->scale = 0.7f;
    cloth->rotation = -125;
    clothAside = {100, 70};
    // A stroke in the first second has already set sleep and started a voice; without the test
    // this would replace a murmur by the snore.
    after(1, [this] { if (sleep == Unset) hum(sleepers[this->who].snore); });

    glimpse = add(Sprite::of(Ref<Frame>(cover->picture())), cover->position);
    shineThrough();
}

// Left alone, what is clean below the mud shows now and then.
void MuddySleeper::shineThrough() {
    glimpse->opacity = 0;
    glimpse->run(sequence(wait(4), fadeTo(0.5f, 110), fadeTo(0.5f, 0)).forever());
}

MuddySleeper::~MuddySleeper() { stopSound(voiceId); }

void MuddySleeper::stroke(Point to) {
    if (!touchOn) return;
    glimpse->stopActions();
    glimpse->opacity = 0;
    setSleep(activeArea.has(to) ? Stirring : Deep);
    SketchLayer_songGame::stroke(to);
}

void MuddySleeper::lift() {
    SketchLayer_songGame::lift();
    if (!touchOn) return;
    setSleep(Deep);
    shineThrough();
}

// Blend::Over adds to the stencil where the base class's picture would lose paint, so cover grows
// visible along the stroke.
void MuddySleeper::erase(Point from, Point to) { rubOn(canvas, from, to, brushRadius, Blend::Over); }

void MuddySleeper::wiped() {
    stopSound(voiceId);
    loopMove(sleeper, Deep);
    // Moved out of the clip, cover shows whole, including spots the cloth missed.
    cover->remove();
    add(cover);
    SketchLayer_songGame::wiped();
}

void MuddySleeper::setSleep(Sleep now) {
    // Strokes arrive in quick succession; an unchanged state must not restart the move and the
    // voice.
    if (std::exchange(sleep, now) == now) return;
    loopMove(sleeper, now);
    hum(now == Deep ? sleepers[who].snore : sleepers[who].murmur);
}

void MuddySleeper::hum(const char* voice) {
    stopSound(voiceId);
    voiceId = playEffect(inPack(voice), true);
}
