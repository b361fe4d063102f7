#include "layer/SketchLayer.h"
#include "task/Rubbing.h"

SketchLayer::SketchLayer(Task task, const char* sound)
    : GameFormatLayer("sketch", task.swallows), paintSound(sound ? sound : RSC(RSC::Sound).getThemeCommonPath("snd_paint.mp3")),
      points(std::move(task.points)), beside(task.beside), needed(task.needed), isRiddle(task.isRiddle) {
    if (task.background) {
        task.background->anchor = {};
        add(task.background);
    }
    auto size = task.picture->size;
    picture = add(task.picture, task.position);
    picture->tag = PictureTag;
    sparkleArea = size;
    sparklePosition = task.position;
    activeArea = Rect(task.position - size.middle(), size).grown(brushRadius);

    canvas = add(Canvas::create(int(this->size.width), int(this->size.height)), middle(), 1);
    task.cover->position = task.coverPosition.value_or(task.position);
    canvas->paint(task.cover);
}

void SketchLayer::leave() {
    stopPaintSound();                                      // the finger may still be down
    GameFormatLayer::leave();
}

void SketchLayer::setBrushFramPath(const std::string& frame) {
    brush = Sprite::frame(frame);
    if (brush->picture()) brushRadius = std::min(brush->size.width, brush->size.height);
}

void SketchLayer::stopPaintSound() { stopSound(paintSoundId); }

void SketchLayer::open() {
    GameFormatLayer::open();
    beckon();
}

void SketchLayer::beckon() {
    if (isRiddle && 2 * found < needed) return;            // solved, it is one no more
    auto glimpse = [this] { if (drawEnabled && touchOn) canvas->run(sequence(fadeTo(0.5f, 170), fadeTo(0.5f, 255))); };
    canvas->run(sequence(wait(4), glimpse).forever());
}

void SketchLayer::close() {
    GameFormatLayer::close();
    lift();
}

bool SketchLayer::began(const Touch& touch) {
    canvas->stopActions();
    canvas->opacity = 255;
    last = toLocal(touch.at) + Point(0.01f, 0.01f);        // a tap leaves a dot
    stroke(toLocal(touch.at));
    return true;
}

void SketchLayer::lift() { stopPaintSound(); }

void SketchLayer::stroke(Point to) {
    if (!drawEnabled || !activeArea.has(to)) return;
    if (paintSoundId == effects::none) paintSoundId = playEffect(paintSound, true);
    auto from = std::exchange(last, to);
    erase(from, to);

    int steps = int(from.distance(to) / brushRadius + 1);
    for (int i = 1; i <= steps && touchOn; i++) {
        auto at = from + (to - from) * (float(i) / steps);
        found += int(std::erase_if(points, [&](Point point) { return point.distance(at) <= brushRadius + beside; }));
        if (needed > 0 && found >= needed) {
            needed = 0;
            wiped();
        }
    }
}

void SketchLayer::erase(Point from, Point to) { rubOn(canvas, from, to, brushRadius, Blend::Erase); }

void SketchLayer::wiped() {
    touchOn = false;
    stopPaintSound();
    canvas->wipe();
    after(1, [this] { endGame1(); });
}

void SketchLayer2::erase(Point from, Point to) {
    if (!brush) return SketchLayer::erase(from, to);
    int stamps = int(from.distance(to) / 5 + 1);
    std::vector<Point> places;
    for (int i = 0; i < stamps; i++) places.push_back(stamps == 1 ? from : from + (to - from) * (float(i) / (stamps - 1)));
    canvas->paintEach(brush, places, Blend::Erase);
}

void SketchLayer2::wiped() {
    stopPaintSound();
    touchOn = !clearsAtEnd;
    if (clearsAtEnd) canvas->wipe();
    after(sparkles ? 1 : 0, [this] {
        endGame1();
        touchOn = !clearsAtEnd;                            // the child may rub the rest, too
    });
}
