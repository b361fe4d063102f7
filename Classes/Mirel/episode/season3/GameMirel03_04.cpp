#include "Mirel/episode/season3/GameMirel03_04.h"
#include "layer/StickerLayer.h"
#include "task/Motions.h"

const InMenu<GameMirel03_04> inMenu{Theme::Mirel, 6, 9};

void GameMirel03_04::gameBegin() {
    playStages(Change::Slide, {
        stickers({
            .background = "sticker_bg.jpg", .bar = {0, 0, 0, 153},
            .piece = "sticker_d_{}.png", .picture = "sticker_b_{}.png", .outline = "sticker_c_{}.png", .keys = "123456",
            .inBar = {{169, H - 555}, {335, H - 555}, {465, H - 555}, {587, H - 555}, {722, H - 555}, {878, H - 555}},
            .targets = {{670, H - 392}, {512, H - 125}, {853, H - 302}, {721, H - 164}, {96, H - 186}, {336, H - 297}},
            .onBackground = [this](Node* on) { nemt = on->add(Sprite::frame("sticker_a_1.png"), {885, H - 303}); },
        }, Voice::Pack).telling([this](Node* placed) { if (placed->tag == StickerLayer::AllPlaced) thank(); }),
        jigsaw("puzzle_bg.jpg", "puzzle_b_1.jpg", Voice::Pack),
    });
}

void GameMirel03_04::thank() {
    playVoice("nemt", "thanks");
    nemt->run(flipBook("sticker_a_{}.png", {1, 2}, 0.3f));
}
