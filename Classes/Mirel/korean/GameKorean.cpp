#include "Mirel/korean/GameKorean.h"
#include "Mirel/korean/KoreanGameA.h"
#include "Mirel/korean/KoreanGameB.h"
#include "Mirel/korean/KoreanGameC.h"
#include "Mirel/korean/KoreanGameD.h"
#include "Mirel/korean/KoreanStory.h"
#include "task/StageChange.h"

const InMenu<GameKorean> inMenu{Theme::Mirel, 9, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9}};

namespace {
int lastCharacter = -1;                        // sits the next lesson out
}

void GameKorean::gameBegin() {
    characters = {0, 1, 2, 3, 4};
    std::erase(characters, lastCharacter);
    shuffle(characters);
    step = 0;
    makeBg();
    layer->open();
    layer->startBgm();
}

Ref<KoreanFormat> GameKorean::createStep() {
    int index = Util::gameIndex, part = step < 7 ? 1 : 2;
    switch (step) {
    case 1: case 7:
        lastCharacter = characters.front();
        characters.erase(characters.begin());
        return built<KoreanGameA>(pack("A/"), index, part, lastCharacter);
    case 3: case 9: return built<KoreanGameB>(pack("B/"), index, part);
    case 5: case 11: return built<KoreanGameC>(pack("C/"), index, part);
    case 13: return built<KoreanGameD>(pack("D/"), index);
    default: return built<KoreanStory>(gamePath, step / 2 + 1, index);
    }
}

void GameKorean::makeBg() {
    log("____ GameKorean [makeBg] , Step :: {}", step);
    layer = createStep();
    layer->cardFormat = [this](Ref<Frame> card, int number) { showGetItemPopup(card, number); };
    layer->over = [this] { nextGame(); };
    layer->packFolder = gamePath;
    stage->add(layer, {}, steps - step);
}

void GameKorean::nextGame() {
    log("endFormat");
    if (step + 1 == steps) return initEndingScene();

    effects::stopAll();
    auto left = layer;
    step++;
    makeBg();
    layer->position.x = W;
    auto arrive = [this] {
        layer->position = {};
        layer->startBgm();
    };
    // The veil lies on the stage, so that it never hides the pause's question.
    changeStage(stage, {.from = left, .to = layer, .darken = 2, .z = 9999, .swapped = arrive, .done = [this] { layer->open(); }});
}
