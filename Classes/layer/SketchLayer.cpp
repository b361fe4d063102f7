#include "layer/SketchLayer.h"
#include "task/Rubbing.h"

namespace {
// Whether most of what a fingertip covers there looks different without the cover. To a child, nearly white is white.
bool isHidden(Point at, const Image& covered, const Image& free) {
    constexpr int reach = 8, faint = 60;
    auto differ = [](Color one, Color other) {
        auto by = [&](int shade, int otherShade) { return std::abs(shade * one.a - otherShade * other.a) / 255; };
        return by(one.r, other.r) + by(one.g, other.g) + by(one.b, other.b) + std::abs(one.a - other.a) > faint;
    };
    int left = int(at.x) - reach, top = int(free.height - at.y) - reach, count = 0;
    for (int x = left; x < left + 2 * reach; x++)
        for (int y = top; y < top + 2 * reach; y++) count += differ(covered.at(x, y), free.at(x, y));
    return count > 2 * reach * reach;
}
}

SketchLayer::SketchLayer(Task task, const char* sound)
    : GameFormatLayer("sketch", task.swallows), paintSound(sound ? sound : RSC(RSC::Sound).getThemeCommonPath("snd_paint.mp3")),
      points(std::move(task.points)), needed(task.needed), isRiddle(task.isRiddle) {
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
    askOnlyForWhatIsHidden(task.cover);
}

// Some points lie on the paper beside the picture, or where it is as white as its cover: nobody sees a need to rub there.
void SketchLayer::askOnlyForWhatIsHidden(Sprite* cover) {
    auto look = Canvas::create(canvas->size.width, canvas->size.height, 1);
    look->paint(picture);
    auto free = look->read();
    look->paint(cover);
    auto covered = look->read();
    auto asked = points;
    int spared = int(std::erase_if(asked, [&](Point at) { return !isHidden(at, covered, free); }));
    if (asked.empty()) return;                             // it comes off another picture than this
    points = std::move(asked);
    needed = std::max(1, needed - spared);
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
        found += int(std::erase_if(points, [&](Point point) { return point.distance(at) <= brushRadius; }));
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
