/*
 * Runs two count-downs by turns from one tick: waitTime until startSolo gives the next member in a
 * shuffled order a solo, then soloTime until that solo lapses. A tap on the soloist ends it early
 * through TouchSuccessCall, which gives a card. Both ways pass through endSolo, which sets
 * `waiting` again and moves orderPosition on, so currentMember() names somebody else afterwards.
 */
#include "Mirel/classic/GameBand.h"
#include "task/Draws.h"
#include "task/Motions.h"

const InMenu<GameBand> inMenu{Theme::Mirel, 0, 1};

namespace {
constexpr Point places[] = {{658, 340}, {350, 328}, {893, 350}, {855, 151}, {415, 130}, {635, 133}};
constexpr float faceX = 121;
enum Face { Glad = 1, Sad = 2 };

// A tick comes with the first frame after its second, and the count-downs drop all fractions: so each tick takes two off.
constexpr float tickSeconds = 1 + Engine::stepSeconds;

// The doubled braces come out as one pair, left for flipBook to fill: member 0 gives
// "ch01-{}.png".
std::string framesOf(int member) { return fmt::format("ch{:02}-{{}}.png", member + 1); }   // unchecked
int pauseAfterSolo() { return dice(5) + 7; }
}

bool GameBand::init() { return ClassicGame::init({"data_other", "card"}, {0, Glad, Sad}, 268, -0.5f); }

void GameBand::buildPlay() {
    stage->add(packSprite("bg.jpg"), middle());
    stage->add(Sprite::frame("light_word.png"), {566, 526})->run(sequence(fadeOut(0.7f), fadeIn(0.7f)).forever());
    figureLayer = stage->add(Layer::create(), {}, 2);
    kid = figureLayer->add(Sprite::frame("kid1.png"), {103, 260});
    addHeroFace(figureLayer, faceX, 0.5f, 1);
    for (int i = 0; i < int(members.size()); i++) {
        members[i] = stage->add(Sprite::create(), places[i], 1);
        playAlong(i);
    }
}

void GameBand::gameBegin() {
    waiting = true;
    orderPosition = cardsWon = 0;
    waitTime = 10;
    order = shuffledNumbers(0, members.size());

    kid->run(flipBook("kid{}.png", {1, 2, 3, 2}, 0.35f));
    heroFace->rotation = 3;
    heroFace->run(wobble(-6, 0.35f).forever());
    // The face stands 5 points to the left for 0.35 seconds out of 1.4, as long as the body's four
    // frames take, so the two keep in step.
    heroFace->run(sequence(wait(0.7f), place({faceX - 5, heroFaceY[0]}), wait(0.35f), place({faceX, heroFaceY[0]}), wait(0.35f)).forever());

    playBackground(RSC(RSC::Sound).getThemeCommonPath("music.mp3"));
    say("voice.mp3");
    stage->every(tickSeconds, [this](float dt) { if (!isWaiting()) gameSchedule(dt); });
    onTap([this](Point finger) { if (!waiting && members[currentMember()]->box().has(finger)) TouchSuccessCall(); });
}

void GameBand::gameSchedule(float dt) {
    if (cardsWon >= cardsToWin) endAfter(3);
    if (waiting) {
        // From 10 this goes 8, 6, 4, 2, 0, so the first solo starts at the fifth tick.
        waitTime = int(waitTime - dt);
        if (waitTime > 0) return;
        startSolo();
        soloTime = 15;
        // Set already now, because a solo that lapses goes straight back to waiting; a tap sets it
        // afresh.
        waitTime = pauseAfterSolo();
    } else if (soloTime >= 1) {
        soloTime = int(soloTime - dt);
    } else {                                      // nobody has tapped
        resumeBackgroundMusic();
        endSolo();
        restoreFace();
    }
}

void GameBand::startSolo() {
    waiting = false;
    auto member = members[currentMember()];
    member->stopActions();
    member->run(pulse(1.04f, 0.5f));
    member->run(flipBook(framesOf(currentMember()), {4, 5}, 1));
    soloSound = playEffect(pack("game_classic_{}.mp3", 2 * currentMember()), true);
    setMusicVolume(musicBehindCard);

    heroFace->pause();
    kid->pause();
    showHeroFace(Sad);                            // no dancing until the soloist is found
    figureLayer->run(jumpBy(0.3f, {}, 5).forever());
}

void GameBand::endSolo() {
    waiting = true;
    effects::stop(soloSound);
    int member = currentMember();
    // The pulse may be cut at any size, hence the scale. playAlong has to follow, or its frames
    // would be stopped too.
    members[member]->stopActions();
    members[member]->scale = 1;
    playAlong(member);
    danceOn();
    orderPosition++;
}

void GameBand::playAlong(int member) { members[member]->run(flipBook(framesOf(member), {1, 2, 3, 2}, 0.3f)); }

void GameBand::danceOn() {
    heroFace->resume();
    kid->resume();
    figureLayer->stopActions();
    figureLayer->position = {};
}

void GameBand::TouchSuccessCall() {
    // Kept because endSolo moves on to the next member. The sound and the hops below come after
    // endSolo, since it stops soloSound and the member's actions.
    int member = currentMember();
    showHeroFaceFor(Glad, 1);
    showGetItemPopup(sheets::find("card_{}.png", member), member);
    endSolo();
    cardsWon++;
    waitTime = pauseAfterSolo();
    soloSound = playPack("game_classic_{}.mp3", 2 * member + 1);
    members[member]->run(hops({{30, 0.4f}, {15, 0.2f}}));
}
