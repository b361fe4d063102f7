#include "Mirel/episode/season4/GameMirel04_02.h"

const InMenu<GameMirel04_02> inMenu{Theme::Mirel, 6, 16};

void GameMirel04_02::gameBegin() {
    playStages(Change::Slide, {
        stickers({
            .background = "a_sticker_bg.jpg", .bar = {96, 98, 97},
            .piece = "a_sticker_d_{}.png", .picture = "a_sticker_a_{}.png", .outline = "a_sticker_b_{}.png", .keys = "1234567",
            .inBar = {{116, H - 554}, {239, H - 554}, {422, H - 554}, {584, H - 554}, {677, H - 554}, {800, H - 554}, {926, H - 554}},
            .targets = {{365, H - 160}, {671, H - 157}, {517, H - 195}, {359, H - 375}, {665, H - 379}, {518, H - 307}, {517, H - 383}},
        }, Voice::Pack),
        stickers({
            .background = "b_sticker_bg.jpg", .bar = {255, 251, 69},
            .piece = "b_sticker_d_{}.png", .picture = "b_sticker_b_{}.png", .outline = "b_sticker_c_{}.png", .keys = "345621",
            .inBar = {{168, H - 555}, {308, H - 555}, {463, H - 555}, {619, H - 555}, {753, H - 555}, {852, H - 555}},
            .targets = {{336, H - 338}, {741, H - 210}, {452, H - 197}, {591, H - 195}, {74, H - 275}, {958, H - 273}},
        }, Voice::Pack),
        jigsaw("puzzle_bg.jpg", "puzzle_b_1.jpg", Voice::Layer),
    });
}
