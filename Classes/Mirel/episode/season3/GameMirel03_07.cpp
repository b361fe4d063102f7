#include "Mirel/episode/season3/GameMirel03_07.h"

const InMenu<GameMirel03_07> inMenu{Theme::Mirel, 6, 12};

void GameMirel03_07::gameBegin() {
    std::vector<Point> ship{{269, H - 66}, {349, H - 62}, {500, H - 67}, {331, H - 119}, {423, H - 103}, {512, H - 121}, {582, H - 67},
                            {834, H - 411}};           // pennants, topsails and the bowsprit
    std::ranges::copy(grid({233, H - 187}, {
        "..#######..",
        ".#########.",
        ".#########.",
        ".##########",
        "###......##",
        ".##########",
        "..########.",
        "...#####...",
    }), std::back_inserter(ship));

    playStages(Change::Slide, {
        jigsaw("puzzle_bg.jpg", "puzzle_a.jpg", Voice::Layer).startingAfter(2),
        sketch({.background = "sketch_bg.jpg", .picture = "sketch_a_2.png", .cover = "sketch_a_1.png", .at = {523, H - 310},
                .points = ship, .spared = 2}, Voice::Layer),
        hidden({
            .picture = "hidden_bg.jpg", .bar = {255, 241, 59}, .icon = "hidden_a_{}.png",
            .areas = {{{405, 182}, 50}, {{967, 355}, 100}, {{117, 352}, 70}, {{745, 330}, 50}, {{189, 544}, 50}, {{631, 512}, 50}},
        }, Voice::Layer),
        stickers({
            .background = "sticker_bg.jpg", .bar = {255, 98, 134},
            .piece = "sticker_{}_3.png", .picture = "sticker_{}_2.png", .outline = "sticker_{}_1.png", .keys = "cbda",
            .inBar = {{270, H - 555}, {426, H - 555}, {609, H - 555}, {790, H - 555}},
            .targets = {{694, H - 330}, {505, H - 371}, {867, H - 346}, {308, H - 247}},
        }, Voice::Layer),
    });
}
