#include "Mirel/job/GamePainter.h"
#include "task/Motions.h"
#include "task/Rubbing.h"

const InMenu<GamePainter> inMenu{Theme::Mirel, 2, 4};

namespace {
constexpr Point easel{278, H - 302};
constexpr float brushRadius = 30;
constexpr int enoughCovered = 97;                 // of ten by ten points
constexpr int repeatingVoice = 0;                 // the tag of its wait
constexpr int sitter = 2;                         // Mirel sits on the ending, too

// Each has three portraits, and a place to pose for each.
constexpr struct { const char* key; Point places[3]; } characters[] = {
    {"fenx", {{768, H - 269}, {810, H - 268}, {735, H - 265}}},
    {"gavi", {{754, H - 280}, {780, H - 280}, {797, H - 280}}},
    {"mirel", {{773, H - 290}, {792, H - 285}, {759, H - 285}}},
    {"sisel", {{780, H - 278}, {788, H - 289}, {810, H - 274}}},
    {"dabu", {{818, H - 307}, {764, H - 318}, {823, H - 297}}},
};
}

void GamePainter::gameBegin() {
    initGame();
    makeBg();
    say("narr_01.mp3");
    makeRepeatSound();
    onFinger(stage, [this](const Touch& touch) { putBrushDown(touch.at); return true; },
             [this](const Touch& touch) { if (isPainting) drawBrush(touch.at); }, [this](const Touch&) { liftBrush(); });
}

void GamePainter::decorateEnding(Sprite* picture) {
    picture->add(Sprite::frame("color_mirel_{}.png", variants[sitter] + 1), {easel.x, H - 256});
}

void GamePainter::initGame() {
    pictureIndex = 0;
    paintSoundId = effects::none;
    checkPoints.clear();
    for (int& variant : variants) variant = dice(3);
    shuffle(charOrder);
}

std::string GamePainter::pictureName() const {
    int number = charOrder[pictureIndex];
    return fmt::format("{}_{}", characters[number].key, variants[number] + 1);
}

void GamePainter::makeBg() {
    backSprite = stage->add(packSprite("back.png"), middle());
    colorSprite = backSprite->add(Sprite::create(), easel);
    paintTexture = backSprite->add(Canvas::create(int(W), int(H)), middle(), 1);
    brushSprite = backSprite->add(Sprite::frame("brush.png"), {}, 3);
    makeStep();
}

void GamePainter::makeStep() {
    if (pictureIndex > 0) makeRepeatSound();
    colorSprite->showFrame("color_{}.png", pictureName());
    auto sketch = packSprite("sketch_{}.png", pictureName());
    sketch->position = easel;
    paintTexture->wipe();
    paintTexture->paint(sketch.get());

    int number = charOrder[pictureIndex];
    if (charSpine) charSpine->remove();
    charSpine = backSprite->add(packSkeleton(pictureName()), characters[number].places[variants[number]]);
    charSpine->play("animation", true);

    Rect paper = colorSprite->box();
    for (int i = 1; i <= 10; i++)
        for (int j = 1; j <= 10; j++)
            checkPoints.push_back({paper.x + colorSprite->size.width / 11 * i, paper.y + colorSprite->size.height / 11 * j});
    brushSprite->visible = true;
    brushSprite->position = easel;
    brushSprite->run(sequence(shake({60, 0}, 0.4f, 2), wait(1)).forever());   // it shows how, until the child paints
    coveredCount = 0;
    isPlayEnabled = true;
    isPainting = false;
}

void GamePainter::makeRepeatSound() {
    effectSoundId = playPack("snd_char{}s.mp3", charOrder[pictureIndex]);
    stage->run(sequence(wait(dice(5) * 0.5f + 4), [this] { makeRepeatSound(); }), repeatingVoice);
}

// Two pictures tell where the bristles are: as far up and to the left as the one is larger than the other, on each side.
Point GamePainter::tipAt(Point finger) const {
    Point inset = brushSprite->middle() - Sprite::frame("brush_1.png")->middle();
    return finger + Point(-inset.x, inset.y);
}

void GamePainter::putBrushDown(Point finger) {
    Rect paper = colorSprite->box();
    Rect area{paper.x - 50, paper.y - 100, colorSprite->size.width + 100, colorSprite->size.height + 100};
    if (!isPlayEnabled || !area.has(finger)) return;
    brushSprite->stopActions();
    isPainting = brushSprite->visible = true;
    lastPaintPoint = tipAt(finger);
    if (paintSoundId == effects::none) paintSoundId = playEffect(pack("snd_paint.mp3"), true);
    drawBrush(finger);
}

void GamePainter::drawBrush(Point finger) {
    brushSprite->position = finger;
    Point to = tipAt(finger) + Point(0.1f, 0.1f), from = std::exchange(lastPaintPoint, to);
    rubOn(paintTexture, from, to, brushRadius, Blend::Erase);
    int samples = int(from.distance(to) / brushRadius + 1);
    for (int i = 1; i <= samples; i++) {
        Point sample = from + (to - from) * (float(i) / samples);
        std::erase_if(checkPoints, [&](Point point) {
            if (coveredCount == enoughCovered || point.distance(sample) > brushRadius) return false;
            coveredCount++;
            return true;
        });
    }
    if (coveredCount == enoughCovered) finishPicture();
}

void GamePainter::liftBrush() {
    if (!isPainting) return;
    stopSound(paintSoundId);
    isPainting = brushSprite->visible = false;
}

void GamePainter::finishPicture() {
    paintTexture->wipe();
    stage->after(0.5f, [this, frame = "color_" + pictureName() + ".png", number = charOrder[pictureIndex]] {
        cardAnimation(frame, number);
    });
    stage->stop(repeatingVoice);                  // at once: after the last picture there is nobody left to speak
    isPlayEnabled = isPainting = brushSprite->visible = false;
    if (++pictureIndex < int(charOrder.size())) {
        stage->after(2, [this] { makeStep(); });
    } else {
        stopSounds();
        stage->after(3.5f, [this] { initEndingScene(); });
    }
}

void GamePainter::cardAnimation(const std::string& frame, int number) {
    stopSounds();
    playPack("snd_char{}.mp3", number);
    showGetItemPopup(sheets::find(frame), number);
}

void GamePainter::stopSounds() {
    for (int* id : {&paintSoundId, &effectSoundId}) stopSound(*id);
}
