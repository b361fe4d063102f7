#include "Mirel/art/GameSketchBook.h"
#include "Host.h"
#include "common/Popup.h"
#include "task/Motions.h"
#include <ctime>

const InMenu<GameSketchBook> inMenu{Theme::Mirel, 3, 1};

namespace {
constexpr float paletteHeight = 92;
constexpr int crayonX[] = {378, 428, 476, 525, 573, 621, 670, 718, 766, 815, 863, 911, 976};
constexpr int buttonX[] = {61, 143, 226, 309};
constexpr Color colours[] = {white, {237, 60, 75}, {255, 143, 52}, {255, 229, 73}, {187, 248, 50}, {48, 181, 99}, {219, 250, 255},
                             {138, 235, 249}, {12, 152, 255}, {199, 122, 226}, {255, 176, 210}, {52, 52, 52}, white};
constexpr int eraser = 0, lastCrayon = 12, pale = 110;
constexpr float stampScale = 0.6f, stampEvery = 5;
constexpr int statesKept = 5;
constexpr int saveQuestion = 9189;             // its box's tag

float restingHeight(int crayon) { return crayon == lastCrayon ? 14 : 23; }
}

bool GameSketchBook::init() {
    order = "abcdefghijklmno";
    shuffle(order);
    return GameScene::init({.sheets = {"data_item"}});
}

void GameSketchBook::directPlay() {
    if (std::exchange(isFirstPage, false)) playPackAfter(1, "narr_01.mp3");
    gameBegin();
}

void GameSketchBook::gameBegin() {
    playEnabled = strokeActive = lastStepWasClear = hasFailed = false;
    colour = eraser;
    makeBg();
    makePalette();
    makeButtons();
    stage->onTouch([this](const Touch& t) { return touchBegan(t); }, [this](const Touch& t) { paintTo(t.at); }, [this](const Touch&) { endStroke(); });
    after(0.3f, [this] { playEnabled = true; });
}

// The lines of the picture lie above the paint, the finished picture below it: rubbing brings it out.
void GameSketchBook::makeBg() {
    page = stage->add(Layer::create());
    auto addPicture = [&](int which, int z) {
        auto sprite = page->add(packSprite("sketch_{}_{}.png", order[picture], which), {0, visibleSize.height}, z);
        sprite->anchor = {0, 1};
    };
    addPicture(2, 0);
    canvas = page->add(Canvas::create(int(visibleSize.width), int(visibleSize.height - paletteHeight)), {0, paletteHeight}, 0);
    canvas->anchor = {};
    canvas->wipe(white);
    addPicture(1, 1);
    stamp = Sprite::frame("sketch_s_3.png");
    stamp->scale = stampScale;
    history.clear();
    historyIndex = -1;
    remember();
}

void GameSketchBook::makePalette() {
    palette = stage->add(backdrop("sketch_r.png"), {}, 1);
    crayons.clear();
    for (int i = 0; i <= lastCrayon; i++)
        crayons.push_back(palette->add(Sprite::frame("sketch_p_{}.png", i + 1), {crayonX[i], restingHeight(i)}));
    crayons[colour]->position.y = crayons[colour]->size.height / 2;
    invite(crayons, true, 1.1f);               // until the child takes one
}

void GameSketchBook::makeButtons() {
    auto menu = stage->add(Menu::create(), {}, 1);
    for (auto button : {Undo, Redo, Clear, Save}) {
        auto picture = [&] { return Sprite::frame("sketch_q_{}.png", button + 1); };
        auto item = menu->add(MenuItem::create(picture(), picture(), [this, button](MenuItem*) { menuCallBack(button); }),
                              {buttonX[button], palette->size.height / 2});
        item->pressedPicture()->scale = 0.9f;
        buttons[button] = item;
    }
    showSteps();
}

// An arrow that leads nowhere is pale.
void GameSketchBook::showSteps() {
    for (auto [button, leads] : {std::pair{Undo, historyIndex > 0}, {Redo, historyIndex + 1 < int(history.size())}})
        if (auto& item = buttons[button]) item->normalPicture()->opacity = item->pressedPicture()->opacity = leads ? 255 : pale;
}

bool GameSketchBook::touchBegan(const Touch& touch) {
    if (touch.id != 0 || isWaiting() || !playEnabled || !touchStart()) return false;
    if (palette->box().has(touch.at)) chooseCrayon(touch.at);
    else startStroke(touch.at);
    return true;
}

void GameSketchBook::chooseCrayon(Point at) {
    for (int i = 0; i <= lastCrayon; i++) {
        if (i == colour || !crayons[i]->box().has(palette->toLocal(at))) continue;
        invite(crayons, false);
        auto rise = [this](int crayon, float height) {
            crayons[crayon]->stopActions();
            crayons[crayon]->run(moveTo(0.2f, {crayons[crayon]->position.x, height}));
        };
        rise(colour, restingHeight(colour));
        colour = i;
        rise(colour, crayons[i]->size.height / 2);
        playThemeEffect("game_base_5.mp3");
        return;
    }
}

void GameSketchBook::startStroke(Point at) {
    strokeActive = true;
    lastStepWasClear = false;
    invite(std::vector{buttons[Save]}, false);
    paintSoundId = ::playEffect(pack("snd_paint.mp3"), true);
    last = at;
    paintTo(at);                               // a tap leaves a dot
}

void GameSketchBook::paintTo(Point to) {
    if (!strokeActive) return;
    auto from = std::exchange(last, to);
    int stamps = int(from.distance(to) / stampEvery + 1);
    std::vector<Point> places;
    for (int i = 1; i <= stamps; i++) places.push_back(canvas->toLocal(from + (to - from) * (float(i) / stamps)));
    stamp->color = colours[colour];
    canvas->paintEach(stamp, places, colour == eraser ? Blend::Erase : Blend::Over);
}

void GameSketchBook::endStroke() {
    if (!std::exchange(strokeActive, false)) return;
    stopSound(paintSoundId);
    remember();
    invite(std::vector{buttons[Save]}, true, 1.15f);   // is it done? From there it goes to the next page
}

void GameSketchBook::menuCallBack(PageButton button) {
    if (isPaused || strokeActive || !playEnabled) return;
    playThemeEffect("game_base_5.mp3");
    switch (button) {
        case Undo: return showState(historyIndex - 1);
        case Redo: return showState(historyIndex + 1);
        case Clear: return clearPage();
        case Save:
            playEnabled = false;
            playThemeEffect("game_base_2.mp3");
            return showPopup1();
    }
}

// What had been taken back is gone, and so is what lies too long ago.
void GameSketchBook::remember() {
    history.resize(historyIndex + 1);
    auto state = Canvas::create(int(canvas->size.width), int(canvas->size.height));
    state->copy(canvas);
    history.push_back(state);
    if (int(history.size()) > statesKept) history.erase(history.begin());
    historyIndex = int(history.size()) - 1;
    showSteps();
}

void GameSketchBook::showState(int index) {
    if (index < 0 || index >= int(history.size())) return;
    historyIndex = index;
    lastStepWasClear = false;
    canvas->copy(history[index]);
    showSteps();
}

void GameSketchBook::clearPage() {
    if (std::exchange(lastStepWasClear, true)) return;
    canvas->wipe(white);
    remember();
}

void GameSketchBook::showPopup1() {
    auto texts = Dictionary::readFile(pack("strings_save.xml"));
    auto box = add(ToastBox::create({.message = texts["question"], .first = texts["cancel"], .second = texts["confirm"]}, this), {}, 100);
    box->tag = saveQuestion;
}

void GameSketchBook::clickedButtonAtIndex(ToastBox* box, int index) {
    if (box->tag != saveQuestion) return GameScene::clickedButtonAtIndex(box, index);
    if (index == 0) playEnabled = true;
    else savePage();
}

void GameSketchBook::savePage() {
    auto now = std::time(nullptr);
    auto t = *std::localtime(&now);
    auto name = fmt::format("sketchbook_{}{}{}{}{}{}.jpg", t.tm_year + 1900, t.tm_mon + 1, t.tm_mday, t.tm_hour, t.tm_min, t.tm_sec);
    auto picture = Canvas::create(int(canvas->size.width), int(canvas->size.height));
    page->position.y = -paletteHeight;         // without the band where the crayons lie
    picture->paint(page);
    page->position.y = 0;
    endingDrawing = picture;
    // Into the app's folder and the family's pictures at once: who leaves now keeps the drawing, too.
    bool saved = picture->saveJpeg(files::writable() + name) && host->savePhotoZoneImage(name);
    after(0.2f, [this, saved] { showPopup2(saved); });
}

void GameSketchBook::showPopup2(bool saved) {
    auto texts = Dictionary::readFile(pack("strings_save.xml"));
    auto text = Label::create(texts[saved ? "success" : "fail"], 20, {100, 100, 100});
    auto box = add(NineSlice::frame("box_4.png", {text->size.width + 40, 55}), {visibleSize.width / 2, 100}, 9999);
    box->add(text, box->middle());
    popIn(box);
    box->run(sequence(wait(1.3f), removeSelf()));
    // A drawing that is nowhere else stays for a second try. Then it goes on: without an album there are more pages, too.
    after(1.5f, [this, saved] {
        if (saved || std::exchange(hasFailed, true)) endGame();
        else playEnabled = true;
    });
}

void GameSketchBook::endGame() {
    picture = (picture + 1) % int(order.size());
    initEndingScene();
}

// The ending frames the child's page and lets confetti fall.
void GameSketchBook::decorateEnding(Sprite* ending) {
    ending->add(packSprite("ed_a.png"), {512, H - 266}, 0)->run(rotateBy(4, 360).forever());
    if (endingDrawing) {
        endingDrawing->scale = 0.68359375f;
        ending->add(endingDrawing, {512, H - 266}, 1);
    }
    ending->add(packSprite("ed_b.png"), {512, H - 294}, 2);
    ending->add(packSkeleton("ed_c-f"), middle(), 3)->play("1", true);
    ending->add(packSkeleton("ed_falling"), middle(), 4)->play("1", true);
    playPack("snd_good.mp3");
}
