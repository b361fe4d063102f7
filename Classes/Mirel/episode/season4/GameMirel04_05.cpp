#include "Mirel/episode/season4/GameMirel04_05.h"

const InMenu<GameMirel04_05> inMenu{Theme::Mirel, 6, 19};

void GameMirel04_05::gameBegin() {
    playStages(Change::Slide, {
        stickers({
            .background = "1_sticker_bg.jpg", .bar = {255, 142, 69},
            .piece = "1_sticker_{}_3.png", .picture = "1_sticker_{}_2.png", .outline = "1_sticker_{}_1.png", .keys = "bdfaec",
            .inBar = {{121, H - 554}, {268, H - 554}, {436, H - 555}, {586, H - 554}, {745, H - 554}, {896, H - 554}},
            .targets = {{424, H - 363}, {606, H - 74}, {721, H - 410}, {207, H - 117}, {852, H - 148}, {627, H - 245}},
        }, Voice::PackAndKind),
        stickers({
            .background = "2_sticker_bg.jpg", .bar = {255, 69, 149},
            .piece = "2_sticker_{}_3.png", .picture = "2_sticker_{}_2.png", .outline = "2_sticker_{}_1.png", .keys = "bdcea",
            .inBar = {{189, H - 555}, {371, H - 554}, {524, H - 555}, {694, H - 555}, {875, H - 555}},
            .targets = {{312, H - 335}, {701, H - 316}, {509, H - 146}, {869, H - 257}, {164, H - 242}},
        }, Voice::PackAndKind),
        jigsaw("puzzle_bg.jpg", "puzzle_b_1.jpg", Voice::PackAndKind),
    });
}
