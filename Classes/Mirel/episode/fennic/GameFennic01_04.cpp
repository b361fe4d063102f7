#include "Mirel/episode/fennic/GameFennic01_04.h"

const InMenu<GameFennic01_04> inMenu{Theme::Mirel, 6, 3};

namespace {
constexpr Point boardAt{252, H - 302}, boardCorner{25, 47};
}

GameFennic01_04::GameFennic01_04() : FaceQuiz({{689, 897}, {H - 158, H - 420}, "a_", "b_1.png", "b_2.png"}) {}

void GameFennic01_04::gameBegin() {
    characters = {{"dabu", {{247, H - 349}, {247, H - 355}}},  {"fennic", {{246, H - 317}, {241, H - 326}}},
                  {"hulm", {{234, H - 331}, {258, H - 335}}},  {"nemt", {{257, H - 326}, {257, H - 325}}},
                  {"sisel", {{254, H - 330}, {241, H - 321}}}, {"kukku", {{260, H - 327}, {258, H - 325}}}};
    beginWith(characters);
    say("narr.mp3");
}

Node* GameFennic01_04::makeRiddle(Sprite* background) {
    wipeMask = Sprite::frame("c_1.png");
    wipeMask->position = boardAt - Point(0, wipeMask->size.height);
    auto clip = background->add(Clip::create(wipeMask, 0), {}, 1);
    clip->inverted = true;
    auto board = clip->add(Sprite::frame("c_1.png"), boardAt);

    auto& [name, posePositions] = characters[roundIndex];
    int pose = dice(2);
    sceneCharacter = background->add(packSkeleton("{}{}", name, pose + 1), posePositions[pose]);
    board->add(Sprite::frame("{}{}_shadow.png", name, pose + 1), posePositions[pose] - boardCorner);
    return wipeMask;
}

void GameFennic01_04::reveal() {
    wipeMask->run(sequence(moveBy(2, {0, wipeMask->size.height}), [this] {
        auto name = characters[roundIndex].name;
        sceneCharacter->playAfresh("1", true);
        playVoice(name, "yaho");
        win(sheets::find(fmt::format("{}.png", name)), 0);
    }));
}
