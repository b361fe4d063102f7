#include "Mirel/episode/season4/GameMirel04_04.h"

const InMenu<GameMirel04_04> inMenu{Theme::Mirel, 6, 18};

void GameMirel04_04::gameBegin() {
    playStages(Change::Slide, {
        jigsaw("puzzle_bg.jpg", "puzzle_a_2.jpg", Voice::PackAndKind),
        sketch({
            .background = "sketch_bg.jpg", .picture = "sketch_a_2.png", .cover = "sketch_a_1.png", .at = {307, H - 282},
            .points = grid({128, H - 62}, {
                "..###..",
                ".#####.",
                "#######",
                "#######",
                "#######",
                "######.",
                ".####..",
            }),
            .spared = 2,
        }, Voice::PackAndKind),
        hidden({"hidden_bg.png", {255, 97, 135}, "hidden_a_{}.png", {
            {{840, H - 313}, 50}, {{607, H - 174}, 50}, {{909, H - 134}, 50}, {{372, H - 405}, 70}, {{766, H - 71}, 50}, {{217, H - 208}, 70},
        }}, Voice::PackAndKind),
    });
}
