#include "Bexa/colour/GameColorPupple.h"

const InMenu<GameColorPupple> inMenu{Theme::Bexa, 3, 5};

namespace {
const ColorTable purple{
    .vehicles = {{
        {.picture = "1_a_total.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a_", .at = {530, H - 314},
         .gridCorner = {267, H - 138},
         .grid = {"......XX..",
                  ".....XXXX.",
                  ".....XXXXX",
                  "XXXXXXXXXX",
                  "XXXXXXXXXX",
                  "XXX.XXXXXX",
                  ".........."},
         .cheer = "snd_pelmo_smile.mp3", .shadow = {.frame = "shadow.png", .offset = {0, 20}}},
        {.picture = "1_b_total.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_a_2", .at = {534, H - 339},
         .gridCorner = {289, H - 186},
         .grid = {"..........",
                  "...X.XX...",
                  "XXXX.XXXX.",
                  "XXXXXXXXX.",
                  "XXXXXXXXX.",
                  ".X.....X.."},
         .cheer = "snd_lirra_smile.mp3", .shadow = {"shadow.png"}},
    }},
    .jumping = "2", .driving = "1",
    .stickerSheets = {{
        {.bar = "1_h_1.png", .lead = 1, .stickers = {
            {"1_h_2.png", "1_c_1.png", "1_g_2.png", {187, H - 557}, {519, H - 112}, 'c'},
            {"1_h_7.png", "1_d_1.png", "1_g_4.png", {322, H - 558}, {710, H - 404}, 'd'},
            {"1_h_6.png", "1_b_1.png", "1_g_5.png", {447, H - 556}, {940, H - 217}, 'b'},
            {"1_h_4.png", "1_a_total.png", "1_g_3.png", {558, H - 557}, {638, H - 258}, 'a'},
            {"1_h_3.png", "1_f_total.png", "1_g_1.png", {708, H - 558}, {268, H - 269}, 'f'},
            {"1_h_5.png", "1_e_1.png", "1_g_6.png", {855, H - 559}, {528, H - 371}, 'e'},
        }},
        {.bar = "2_h_5.png", .lead = 4, .stickers = {
            {"2_h_6.png", "2_b_1.png", "2_g_4.png", {182, H - 558}, {890, H - 368}, 'b'},
            {"2_h_2.png", "2_c_1.png", "2_g_5.png", {319, H - 554}, {222, H - 413}, 'c', {-9, -31}},
            {"2_h_3.png", "2_f_total.png", "2_g_2.png", {478, H - 558}, {531, H - 305}, 'f'},
            {"2_h_7.png", "2_d_total.png", "2_g_3.png", {618, H - 556}, {423, H - 111}, 'd'},
            {"2_h_1.png", "2_e_1.png", "2_g_1.png", {750, H - 556}, {167, H - 203}, 'e'},
            {"2_h_4.png", "2_a_1.png", "2_g_6.png", {891, H - 557}, {824, H - 183}, 'a'},
        }},
    }},
    .stickerSkeleton = "sticker/{}_{}_",
    .pickings = {{
        .pickers = {{"pick/1_a_", {126, H - 438}, 2}},
        .basket = {"1_b_total.png", {300, H - 500}, 1},
        .wrongMark = {309, H - 494},
        .thing = "1_shoes_{}.png",
        .right = copiesOf({1, 2, 3}, 3),
        .wrong = copiesOf({4, 5, 6, 7, 8, 9}, 2),
        .places = {{523, H - 239}, {696, H - 236.5}, {859, H - 237},
                   {523, H - 372.5}, {696, H - 371.5}, {859, H - 373},
                   {523, H - 512.5}, {696, H - 511}, {859, H - 512}},
        .adjust = [](Node* shoe, int) { shoe->position.y += shoe->size.height / 2; },   // it stands on its place
        .reach = 73,
        .slots = {{{268, H - 502}}, {{341, H - 502}}, {{263, H - 437}}, {{348, H - 437}}},
        .scaleInBasket = 0.9f,
        .cheer = "snd_wemi_yaho.mp3", .smile = "snd_wemi_smile.mp3", .cry = "snd_wemi_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{509, H - 400}, {511, H - 401}}},
        .cheers = {"snd_pelmo_smile.mp3", "snd_lirra_smile.mp3"},
        .cries = {"snd_pelmo_cry.mp3", "snd_lirra_cry.mp3"},
    },
};
}

GameColorPupple::GameColorPupple() : ColorGame(purple) {}
