#include "Mirel/episode/season3/GameMirel03_11.h"

const InMenu<GameMirel03_11> inMenu{Theme::Mirel, 6, 13};

void GameMirel03_11::gameBegin() {
    auto dabu = grid({83, H - 148}, {"####.", "#####", "#####", "#####", ".####", ".####", ".####", ".#.##"});
    auto balloon = grid({379, H - 36}, {"#####.", "######", "######", "######", "#####.", "..##..", ".####.", "######", "######", "######"});
    auto sisel = grid({725, H - 204}, {"#####", "####.", "####.", "####.", "####.", ".###.", ".###."});
    std::vector<Point> points{{363, H - 372}, {669, H - 372}};           // the ends of the basket's rim
    for (auto& more : {dabu, balloon, sisel}) points.insert(points.end(), more.begin(), more.end());

    playStages(Change::Slide, {
        jigsaw("puzzle_bg.jpg", "puzzle_a.jpg", Voice::PackAndKind),
        sketch({.background = "sketch_bg.jpg", .picture = "sketch_a_2.png", .cover = "sketch_a_1.png", .at = {523, H - 310},
                .points = points, .spared = 10}, Voice::PackAndKind),
        stickers({
            .background = "sticker_bg.jpg", .bar = {108, 209, 132},
            .piece = "sticker_{}_3.png", .picture = "sticker_{}_2.png", .outline = "sticker_{}_1.png", .keys = "badc",
            .inBar = {{270, H - 555}, {426, H - 555}, {609, H - 555}, {790, H - 555}},
            .targets = {{409, H - 86}, {225, H - 268}, {843, H - 293}, {569, H - 260}},
        }, Voice::PackAndKind),
        wrong("wrong_bg_1.jpg", "wrong_bg_2.jpg",
              {{{127, 562}, 50}, {{276, 476}, 70}, {{419, 421}, 70}, {{210, 322}, 50}, {{247, 211}, 50}, {{54, 274}, 50}}, Voice::PackAndKind),
        hidden({
            .picture = "hidden_bg.jpg", .bar = {255, 98, 134}, .icon = "hidden_a_{}.png",
            .areas = {{{218, H - 280}, 50}, {{610, H - 341}, 50}, {{88, H - 154}, 50}, {{931, H - 174}, 70}, {{368, H - 307}, 50},
                      {{52, H - 392}, 50}},
        }, Voice::PackAndKind),
    });
}
