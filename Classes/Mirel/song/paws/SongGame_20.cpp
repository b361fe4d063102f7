#include "Mirel/song/paws/SongGame_20.h"
#include "Mirel/song/paws/GameWashHands_songGame.h"

const InMenu<SongGame_20> inMenu{Theme::Mirel, 8, 9};

SongGame_20::SongGame_20(EndCode code) : SongStageGame({
    .number = 20,
    .concert = {"source/intro/intro_bg", "json/intro_in_",
                {{'a', 817, 423}, {'b', 231, 218}, {'d', 376, 275}, {'e', 653, 297}, {'f', 509, 364}, {'c', 142, 443}}},
    .endings = {"source/1ed.jpg", "source/ed2.jpg"},
}) {
    stageIndex = code == HandsWashed ? FirstGame : code == ToTheRun ? SecondGame : Intro;
}

// Of the first game, only the ending is left to show.
void SongGame_20::gameBegin() { stageIndex == FirstGame ? finishStage() : makeGame(stageIndex); }

void SongGame_20::endingCall(int phase) {
    if (phase != InTheDark || stageIndex == SecondGame) return SongStageGame::endingCall(phase);
    stopAllSound();
    effects::play(pack("sound/game_20_back.mp3"), true, 0.4f);   // soft at once: this scene won't be here to turn it down
    if (stageIndex == Intro) engine().replace(GameWashHands_songGame::createScene(), 2);
    else engine().play(createScene(ToTheRun));
}
