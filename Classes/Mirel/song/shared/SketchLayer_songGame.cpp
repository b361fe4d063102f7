/*
 * Sets up a wipe layer whose cloth picture follows the finger while it rubs and is hidden
 * otherwise, and ends the game when the cover is wiped.
 */
#include "Mirel/song/shared/SketchLayer_songGame.h"
#include "play/Games.h"

namespace {
SketchLayer::Task lenient(SketchLayer::Task task) {
    task.needed -= 8;
    return task;
}
}

std::string SketchLayer_songGame::inPack(const std::string& name) { return packFolder(currentGame()) + name; }

SketchLayer_songGame::SketchLayer_songGame(Task task, const char* clothPicture, float reach)
    : SketchLayer(lenient(task), inPack("sound/snd_towel.mp3").c_str()), cloth(add(Sprite::file(inPack(clothPicture)), {}, 1000)) {
    open();
    brushRadius = reach;
    auto corner = picture->size.middle() + Point(reach, reach), far = task.position + corner;
    // With the task at x 500 and a corner of 300, the area begins at 200 and is 800 wide, so it
    // reaches 1000.
    activeArea = Rect(task.position - corner, Size(far.x, far.y));   // to the right and upwards it goes on beyond the picture
    cloth->visible = false;
}

void SketchLayer_songGame::stroke(Point to) {
    if (!touchOn) return;
    cloth->visible = true;
    cloth->position = to + clothAside;
    if (!activeArea.has(to)) stopPaintSound();
    SketchLayer::stroke(to);
}

void SketchLayer_songGame::lift() {
    SketchLayer::lift();
    cloth->visible = false;
}

void SketchLayer_songGame::wiped() {
    // With touch off, stroke() returns at once and can't bring the cloth back.
    touchOn = cloth->visible = false;
    canvas->wipe();
    stopPaintSound();
    endGame1();
}
