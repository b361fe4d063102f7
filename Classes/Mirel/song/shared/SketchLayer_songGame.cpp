#include "Mirel/song/shared/SketchLayer_songGame.h"
#include "Mirel/song/SongGameScene.h"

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

std::string inPack(const std::string& name) { return packFolder(currentGame()) + name; }

SketchLayer::Task lenient(SketchLayer::Task task) {
    task.needed -= 8;
    return task;
}
}

SketchLayer_songGame::SketchLayer_songGame(Task task, int character)
    : SketchLayer(lenient(task), inPack("sound/snd_towel.mp3").c_str()), character(character), cover(task.cover) {
    touchOn = true;
    brushRadius = character == Towel ? 40 : 27;
    auto reach = picture->size.middle() + Point(brushRadius, brushRadius), far = task.position + reach;
    activeArea = Rect(task.position - reach, Size(far.x, far.y));   // to the right and upwards it goes on beyond the picture

    if (character == Towel) {
        cloth = add(Sprite::file(inPack("source/2_2/cleaning_2-2_j.png")), {}, 20);   // unchecked
    } else {
        picture->remove();
        canvas->remove();
        canvas->wipe();
        sleeper = add(Skeleton::create(inPack("json/wash_1_") + sleepers[character].letter), {520, H - 307});
        loopMove(sleeper, Deep);
        add(Clip::create(canvas, 0))->add(cover);
        cloth = add(Sprite::file(inPack("source/1/wash_1_i_2.png")), {}, 1000);   // unchecked
        cloth->scale = 0.7f;
        cloth->rotation = -125;
        after(1, [this] { if (sleep == Unset) hum(sleepers[this->character].snore); });
    }
    cloth->visible = false;
}

SketchLayer_songGame::~SketchLayer_songGame() { stopSound(voiceId); }

void SketchLayer_songGame::stroke(Point to) {
    if (!touchOn) return;
    cloth->visible = true;
    cloth->position = sleeper ? to + Point(100, 70) : to;
    bool isInside = activeArea.has(to);
    if (!isInside) stopPaintSound();
    setSleep(isInside ? Stirring : Deep);
    SketchLayer::stroke(to);
}

void SketchLayer_songGame::lift() {
    SketchLayer::lift();
    cloth->visible = false;
    if (touchOn) setSleep(Deep);
}

void SketchLayer_songGame::erase(Point from, Point to) {
    canvas->stroke(from, to, 2 * brushRadius, white, sleeper ? Blend::Over : Blend::Erase);
}

void SketchLayer_songGame::wiped() {
    touchOn = cloth->visible = false;
    canvas->wipe();
    stopPaintSound();
    stopSound(voiceId);
    if (sleeper) {
        loopMove(sleeper, Deep);
        cover->remove();
        add(cover);
    }
    endGame1();
}

void SketchLayer_songGame::setSleep(Sleep now) {
    if (!sleeper || std::exchange(sleep, now) == now) return;
    loopMove(sleeper, now);
    hum(now == Deep ? sleepers[character].snore : sleepers[character].murmur);
}

void SketchLayer_songGame::hum(const char* voice) {
    stopSound(voiceId);
    voiceId = playEffect(inPack(voice), true);
}
