#include "Mirel/korean/GameKorean.h"
#include "Mirel/korean/KoreanGameA.h"
#include "Mirel/korean/KoreanGameB.h"
#include "Mirel/korean/KoreanGameC.h"
#include "Mirel/korean/KoreanGameD.h"
#include "Mirel/korean/KoreanStory.h"
#include "task/StageChange.h"

const InMenu<GameKorean> inMenu{Theme::Mirel, 9, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9}};

std::vector<StagedGame::Row> GameKorean::stages() {
    std::vector characters{0, 1, 2, 3, 4};
    std::erase(characters, KoreanGameA::lastCharacter);
    shuffle(characters);
    int index = Util::gameIndex;
    auto page = [=, this](int number) { return step("", make<KoreanStory>(number, index)); };
    return {
        page(1), step("A/", make<KoreanGameA>(index, 1, characters[0])),
        page(2), step("B/", make<KoreanGameB>(index, 1)),
        page(3), step("C/", make<KoreanGameC>(index, 1)),
        page(4), step("A/", make<KoreanGameA>(index, 2, characters[1])),
        page(5), step("B/", make<KoreanGameB>(index, 2)),
        page(6), step("C/", make<KoreanGameC>(index, 2)),
        page(7), step("D/", make<KoreanGameD>(index)),
    };
}

StagedGame::Row GameKorean::step(const std::string& folder, Ref<KoreanFormat> one) {
    one->gamePath = pack(folder);
    one->packFolder = gamePath;
    return {one};
}

void GameKorean::gameBegin() {
    auto& page = firstStage();
    page.open();
    comes(page);
}

void GameKorean::comes(Stage& step) { static_cast<KoreanFormat&>(step).startBgm(); }

// The veil lies on the stage, so that it never hides the pause's question.
void GameKorean::change(Stage& from, Stage& to) {
    changeStage(stage, {.from = &from, .to = &to, .darken = 2, .z = 9999, .swapped = [&, this] { comes(to); }, .done = [&to] { to.open(); }});
}
