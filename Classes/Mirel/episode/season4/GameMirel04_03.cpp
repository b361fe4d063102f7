#include "Mirel/episode/season4/GameMirel04_03.h"

const InMenu<GameMirel04_03> inMenu{Theme::Mirel, 6, 17};

namespace {
constexpr const char* guests[] = {"mirel", "dabu", "sisel", "gavi", "hulm"};   // a to e
}

void GameMirel04_03::gameBegin() {
    order = "abcde";
    shuffle(order);
    fadeSeconds = 1;
    std::vector<Row> windows;
    for (char guest : order) windows.push_back(window(guest));
    playStages(Change::Fade, std::move(windows));
}

StagedEpisode::Row GameMirel04_03::window(char guest) {
    auto misted = sketch({
        .background = "sketch_bg.jpg", .picture = fmt::format("sketch_{}_2.png", guest), .cover = fmt::format("sketch_{}_1.png", guest),
        .at = {520, H - 304},
        .points = grid({204, H - 84}, {
            "..########..",
            ".##########.",
            "############",
            "############",
            "############",
            "############",
            "############",
            ".##########.",
            "...######...",
        }),
        .spared = 5,                           // some lie at the card slots
        .areFiles = true, .isRiddle = true,
    }, Voice::None);
    misted.start = [this] { askWhoItIs(); };
    return misted;
}

void GameMirel04_03::askWhoItIs() {
    if (stageNumber > 0) {
        log("name == {}", order[stageNumber]);
        return playEffects({riddle()});
    }
    say("narr_1.mp3");
    after(4, [this] { playEffect(riddle()); });
}

void GameMirel04_03::endFormat() {
    char guest = order[stageNumber];
    playVoice(guests[guest - 'a'], "smile");
    showGetItemPopup(sheets::find(fmt::format("{}.png", guest)), stageNumber);
    if (stageNumber + 1 < int(order.size())) after(1, [this] { nextStage(); });
    else stageLayer()->after(3, [this] { endGame(); });
}
