/*
 * Prepares what the picture puzzles share: a shuffled list of names, a random background for each
 * puzzle, and a fade from one to the next.
 */
#include "Mirel/art/PuzzleGame.h"

namespace {
constexpr std::pair<const char*, int> series[] = {{"castle", 6}, {"halloween", 5}, {"magic", 4}, {"space", 4}};
}

bool PuzzleGame::init() {
    if (!GameScene::init({.sheets = {"data_item"}})) return false;
    addInfo();
    return true;
}

void PuzzleGame::addInfo() {
    for (auto [name, count] : series)
        for (int n = 1; n <= count; n++) pictureNames.push_back(fmt::format("{}_{}", name, n));
    shuffle(pictureNames);
}

void PuzzleGame::newBackground() {
    if (pictureNumber > 0) {
        Texture::forget(pack("{}_full.jpg", pictureNames[pictureNumber - 1]));
        Texture::forget(backgroundPath);
    }
    int numbers[] = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10};
    shuffle(numbers);
    backgroundPath = pack("{}.jpg", numbers[0]);
    background = stage->add(backdrop("{}.jpg", numbers[0]));
}

void PuzzleGame::crossFade() {
    // Raised, so that the old puzzle fades above the new one. Its actions start before gameBegin,
    // because newBackground puts another node into `background`.
    background->z++;
    fadeAll(background, true, 1);
    background->run(sequence(wait(1), removeSelf()));
    gameBegin();
}
