/*
 * Runs the rounds of a quiz with four faces to choose from. `makeBg` builds a round, `answer`
 * judges a tap, and a right one leads through the subclass's `reveal` to `win`, which builds the
 * next round or ends the game. The menu is locked from a tap until the wrong mark is done, and for
 * good after a right answer.
 */
#include "Mirel/episode/fennic/FaceQuiz.h"
#include "common/MyMenuItem.h"
#include "task/Motions.h"

void FaceQuiz::makeBg() {
    roundLayer = addRound(0, itemSlotCount - roundIndex);
    auto background = roundLayer->add(backdrop("bg.jpg"));
    jiggling = makeRiddle(background);
    makeMenu(background);
}

// A later round lies below the won one at first.
void FaceQuiz::whenRoundShows(std::function<void()> then) {
    if (roundIndex == 0) then();
    else after(3, then);
}

void FaceQuiz::makeMenu(Sprite* background) {
    auto columns = answers.columns, rows = answers.rows;
    auto options = names;
    shuffle(columns);
    shuffle(rows);
    shuffle(options);
    // Puts the right name first, so button 0 is the right one. The other three follow in shuffled
    // order, and the shuffled columns and rows decide which corner each gets. `names` needs at
    // least four entries.
    std::ranges::stable_partition(options, [this](auto& name) { return name == names[roundIndex]; });

    auto menu = background->add(AnswerMenu::create());
    menu->question = {0, 0, W / 2, H};
    answerMenu = menu;
    answerMenu->enabled = false;
    for (int i = 0; i < 4; i++) {
        Point at{columns[i / 2], rows[i % 2]};
        answerMenu->add(MyMenuItem::create(answers.face + options[i] + ".png", [=, this](MenuItem*) { answer(i == 0, at); }), at);
    }
    whenRoundShows([this] {
        answerMenu->enabled = true;
        invite(answerMenu->children(), true, 1.08f);
    });
}

void FaceQuiz::answer(bool isRight, Point at) {
    answerMenu->enabled = false;
    if (isRight) {
        hush();
        invite(answerMenu->children(), false);
        playPack("snd_succes.mp3");
        auto ring = roundLayer->add(Sprite::frame(answers.rightMark), at, 1);
        ring->opacity = 0;
        ring->run(fadeIn(0.5f));
        return reveal();
    }
    markWrong(roundLayer, answers.wrongMark, at, 1, [this] { answerMenu->enabled = true; });
    // Up 3 and down 3 cancel out, so it ends where it began, after 5 times 0.1 seconds.
    jiggling->run(sequence(moveBy(0, {0, 3}), wait(0.05f), moveBy(0, {0, -3}), wait(0.05f)).times(5));
}

void FaceQuiz::win(Ref<Frame> card, int value) {
    showGetItemPopup(card, value);
    sparkle(roundLayer, sceneCharacter->position, {400, 500}, BlingBling::Twinkles, 1.5f);
    if (++roundIndex == itemSlotCount) after(3, [this] { endGame(); });
    else giveWay(roundLayer, 1, [this] { makeBg(); });
}
