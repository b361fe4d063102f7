/*
 * Plays a guessing game of eight rounds over a shuffled roster, where step is the index of the
 * pupil to be guessed. makeStep puts that pupil behind a clipped tent and has makeMenuItem deal
 * four cards onto a tray that slides up. A tap goes through menuCallBack: a wrong card leads to a
 * fresh deal for the same pupil, the right one lifts the tent, and nextQuestion moves step on. The
 * menu is enabled only from the end of the tray's rise to the first tap.
 */
#include "Bexa/play/GameSchool.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"

const InMenu<GameSchool> inMenu{Theme::Bexa, 2, 4};

namespace {
// Valo and Bexa are both buses, and their cards say the same.
const std::vector<GameSchool::Pupil> shadowRoster = {
    {"teskel", 9}, {"yarro", 10}, {"gusto", 1}, {"lumio", 11}, {"brimo", 12}, {"valo", 6}, {"mava", 4}, {"wumba", 8}};
const std::vector<GameSchool::Pupil> partRoster = {
    {"gusto", 1, {2, 5, 6}}, {"tufo", 2, {2, 5, 6}}, {"hozu", 3, {2, 4, 5}},  {"mava", 4, {1, 3, 6}},
    {"vrinn", 5, {4, 5, 6}}, {"bexa", 6, {1, 3, 4}}, {"oskel", 7, {1, 3, 6}}, {"wumba", 8, {2, 4, 6}}};
constexpr Point tentPlace{645, H - 282};
constexpr float trayHeight = 110;
}

void GameSchool::initGame() {
    step = 0;
    character = nullptr;
    praise = dice(3) + 1;
    roster = isShadowMode() ? shadowRoster : partRoster;
    shuffle(roster);
    touchEnabled = true;
}

void GameSchool::makeBg() {
    stage->add(backdrop("all_back.jpg"));
    host = stage->add(packSkeleton("all_b"), {133, H - 370}, 1);
    tray = stage->add(ColorLayer::create({0, 0, 0, 127}, {W, trayHeight}), {0, -trayHeight}, 1);
    menu = tray->add(AnswerMenu::create());
    stage->add(Sprite::frame("all_a.png"), {646, H - 62}, 2);
    stage->add(Node::create(), {}, 3)->onTouch([this](const Touch& touch) {   // before the cards, which keep a touch to themselves
        if (touch.id == 0 && touchEnabled) showEffect(touch.at);
        return false;
    });
    makeStep();
    narrateAfter(1, 1);
}

// Wondering plays on track 0, Cheering and Crying on the track of their own number, 2 and 3. The
// two answers wait for loops on those tracks, so pose and track must stay paired.
void GameSchool::pose(Pose pose) {
    wearFace(host, "face0_0", pose - 1);
    host->playAfresh(std::to_string(pose), pose != Crying, pose == Wondering ? 0 : pose);
}

void GameSchool::makeStep() {
    removeSprite(character);
    pose(Wondering);
    character = stage->add(packSkeleton("{}_{}", modeWord(), roster[step].key), tentPlace);
    makeMenuItem();
    auto outline = Sprite::frame("shadow_tent.png");
    outline->position = tentPlace;
    // The clip has the tent's outline and tent is the cloth inside it, so answerRight can pull the
    // cloth up out of the outline and then remove the clip, its parent.
    tent = stage->add(Clip::create(outline, 0), {}, 1)->add(isShadowMode() ? makeShadow() : makePart(), tentPlace);
}

Ref<Sprite> GameSchool::makeShadow() const {
    auto cloth = Sprite::frame("shadow_tent.png");
    cloth->add(Sprite::frame("shadow_blind_{}.png", roster[step].key), cloth->middle());
    return cloth;
}

Ref<Sprite> GameSchool::makePart() const {
    auto windows = roster[step].windows;
    shuffle(windows);
    return Sprite::frame("part_tent_{}.png", windows[0]);
}

// Three others and the right one, anew after every wrong guess.
void GameSchool::makeMenuItem() {
    menu->enabled = false;
    menu->removeChildren();
    auto dealt = roster;
    // With the right pupil taken out first, it can't be dealt twice. Of the seven left, the first
    // three after the shuffle become the wrong answers, and the fourth is overwritten by the right
    // one.
    dealt.erase(dealt.begin() + step);
    shuffle(dealt);
    dealt[3] = roster[step];
    float places[] = {198, 407, 615, 824};
    shuffle(places);
    for (int i = 0; i < 4; i++) {
        auto card = MyMenuItem::create(fmt::format("{}_card_{}.png", modeWord(), dealt[i].key), [this](MenuItem* it) { menuCallBack(it); });
        menu->add(card, {places[i], trayHeight / 2})->name = dealt[i].key;
        card->run(pulseInTurn(int(places[i]) / 205, 1.1f));
    }
    tray->run(sequence(slideTray(true), [this] { menu->enabled = true; }));
}

Action GameSchool::slideTray(bool in) const { return moveTo(0.5f, {0, in ? 0 : -trayHeight}); }

void GameSchool::menuCallBack(MenuItem* card) {
    menu->enabled = false;
    bool isRight = card->name == roster[step].key;
    if (isRight) answerRight();
    else answerWrong();
    auto mark = tray->add(Sprite::frame(isRight ? "o.png" : "x.png"), card->position, 1);
    mark->scale = 0.5f;
    mark->run(sequence(scaleTo(0.3f, 1.1f), scaleTo(0.2f, 1), wait(0.5f), fadeOut(0.5f), removeSelf()));
}

void GameSchool::answerWrong() {
    playThemeEffect("game_base_6.mp3");
    playPack("snd_cry.mp3");
    pose(Crying);
    afterLoops(host, Crying, 1, [this] {
        pose(Wondering);
        tray->run(sequence(slideTray(false), [this] { makeMenuItem(); }));
    });
}

void GameSchool::answerRight() {
    playPack("snd_good_{}.mp3", praise);
    // Goes round 1, 2, 3 and back, since 3 % 3 + 1 is 1.
    praise = praise % 3 + 1;
    character->play("1", true);
    pose(Cheering);
    playThemeEffect("snd_jump.mp3");
    // The jumps are the clock: after the first loop the tray goes down and the card is shown,
    // after the second comes the next round. Loops on other tracks must not count.
    host->onComplete([this](const TrackTime& t) {
        if (t.track != Cheering) return;
        if (t.loops == 1) {
            playThemeEffect("snd_jump.mp3");
            tray->run(slideTray(false));
            showGetItemPopup(sheets::find("{}_{}.png", modeWord(), roster[step].key), roster[step].card);
        }
        if (t.loops == 2) nextQuestion();
    });
    tent->run(moveBy(1, {0, tent->size.height}));
    // The cloth needs one second to rise, so its clip goes just after.
    tent->parent()->run(sequence(wait(1.1f), removeSelf()));
    sparkle(stage, tentPlace, tent->size, BlingBling::Twinkles, 2, 20);
}

void GameSchool::nextQuestion() {
    // After the last round step is 8, past the end of the roster, so nothing that reads
    // roster[step] may run during this wait. The menu has been disabled since the tap.
    if (++step == int(roster.size())) after(1.5f, [this] { endGame(); });
    else veil(1, 1, 10, [this] { makeStep(); });
}
