#include "Bexa/colour/GameColorBrown.h"

const InMenu<GameColorBrown> inMenu{Theme::Bexa, 3, 7};

namespace {
const ColorTable brown{
    .vehicles = {{
        {.picture = "1_a_full.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a", .at = {548, H - 340},
         .gridCorner = {300, H - 201},
         .grid = {".....X....",
                  ".XXXXXX...",
                  "XXXXXXXXX.",
                  "XXXXXXXXX.",
                  ".XXXXXXXX.",
                  ".X.....X.."},
         .cheer = "snd_car1_smile.mp3", .hiddenSlot = "1_a_1"},
        {.picture = "1_b_full.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b", .at = {552, H - 300},
         .gridCorner = {232, H - 156},
         .grid = {".XXXX..XXX..",
                  ".XXXXXXXXX..",
                  ".XXXXXXXXXX.",
                  ".XXXXXXXXX..",
                  ".XXXXXXXXX..",
                  "..XXXXXXXXX."},
         .cheer = "snd_car2_smile.mp3", .hiddenSlot = "1_b_1"},
    }},
    .stickerSheets = {{
        {.bar = "1_g_1.png", .lead = 1, .stickers = {
            {"1_g_2.png", "1_a_full.png", "1_f_1.png", {174, H - 557}, {627, H - 146}, 'a'},
            {"1_g_3.png", "1_e_full.png", "1_f_5.png", {354, H - 557}, {738, H - 373}, 'e'},
            {"1_g_4.png", "1_c_full.png", "1_f_3.png", {525, H - 557}, {826, H - 176}, 'c'},
            {"1_g_5.png", "1_b_full.png", "1_f_2.png", {684, H - 557}, {353, H - 256}, 'b'},
            {"1_g_6.png", "1_d_full.png", "1_f_4.png", {845, H - 557}, {122, H - 373}, 'd'},
        }},
        {.bar = "2_h_1.png", .lead = 4, .stickers = {
            {"2_h_2.png", "2_b_1.png", "2_g_2.png", {113, H - 557}, {800, H - 217}, 'b'},
            {"2_h_3.png", "2_e_full.png", "2_g_5.png", {257, H - 557}, {886, H - 345}, 'e'},
            {"2_h_4.png", "2_a_1.png", "2_g_1.png", {401, H - 557}, {514, H - 143}, 'a'},
            {"2_h_5.png", "2_c_full.png", "2_g_3.png", {545, H - 557}, {599, H - 327}, 'c'},
            {"2_h_6.png", "2_f_full.png", "2_g_6.png", {706, H - 557}, {236, H - 339}, 'f'},
            {"2_h_7.png", "2_d_full.png", "2_g_4.png", {903, H - 557}, {737, H - 404}, 'd'},
        }},
    }},
    .stickerAnimation = "animation",
    .pickings = {{
        .pickers = {{"pick/1_b", {109, H - 452}, 2}, {"pick/1_a", {653, H - 177}}},
        .board = {"1_c_1.png", {712, H - 346}},
        .basket = {"1_d_1.png", {278, H - 493}, 1},
        .wrongMark = {285, H - 495},
        .thing = "1_e_{}.png",
        .right = copiesOf({1, 2, 3}, 3),
        .wrong = copiesOf({4, 5, 6}, 3),
        .places = {{154, -153}, {277, -153}, {402, -153},
                   {154, -233}, {277, -233}, {402, -233},
                   {154, -316}, {277, -316}, {402, -316}},
        .arePlacesOnBoard = true,
        .slots = {{{62, -81}}, {{131, -81}}, {{62, -51}}, {{131, -51}}, {{99, -31}}},
        .areSlotsInBasket = true,
        .cheer = "snd_kelpo_yaho.mp3", .smile = "snd_kelpo_smile.mp3", .cry = "snd_kelpo_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{528, H - 373}, {529, H - 370}}},
        .cheers = {"snd_car1_smile.mp3", "snd_car2_smile.mp3"},
        .cries = {"snd_car1_cry.mp3", "snd_car2_cry.mp3"},
        .waves = {{{1, 2, 3}, {4, 5, 6, 7}, {8, 9, 10}}},
        .finalItem = 11,
    },
};
}

GameColorBrown::GameColorBrown() : ColorGame(brown) {}
