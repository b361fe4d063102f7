#include "Bexa/colour/GameColorBlue.h"

const InMenu<GameColorBlue> inMenu{Theme::Bexa, 3, 4};

namespace {
const ColorTable blue{
    .vehicles = {{
        {.picture = "1_a_all.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a", .at = {531, H - 320},
         .gridCorner = {252, H - 153},
         .grid = {"......XX...",
                  ".XXXXXXXX..",
                  ".XXXXXXXXX.",
                  ".XXXXXXXXX.",
                  ".XXXXXXXX..",
                  ".XXXXXXXX.."},
         .cheer = "snd_bexa_yaho.mp3", .shadow = {"shadow.png"}},
        {.picture = "1_b_all.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b", .at = {508, H - 352},
         .gridCorner = {329, H - 215},
         .grid = {"XXX.X..",
                  "XXX.XXX",
                  "XXXXXXX",
                  "XXXXXXX",
                  "XXXXXXX"},
         .cheer = "snd_tiru_yaho.mp3", .shadow = {"shadow.png"}},
    }},
    .stickerSheets = {{
        {.bar = "1_h_1.png", .lead = 1, .stickers = {
            {"1_i_1.png", "1_e_all.png", "1_g_6.png", {159, H - 558}, {151, H - 388}, 'e'},
            {"1_i_2.png", "1_d_all.png", "1_g_4.png", {321, H - 558}, {508, H - 235}, 'd'},
            {"1_i_3.png", "1_b_1.png", "1_g_2.png", {488, H - 560}, {138, H - 192}, 'b'},
            {"1_i_4.png", "1_a_1.png", "1_g_1.png", {616, H - 560}, {778, H - 91}, 'a'},
            {"1_i_5.png", "1_c_all.png", "1_g_3.png", {726, H - 558}, {921, H - 214}, 'c'},
            {"1_i_6.png", "1_f_all.png", "1_g_5.png", {859, H - 565}, {813, H - 411}, 'f'},
        }},
        {.bar = "2_h_1.png", .lead = 4, .stickers = {
            {"2_i_1.png", "2_e_all.png", "2_g_1.png", {166, H - 558}, {407, H - 425}, 'e'},
            {"2_i_2.png", "2_d_all.png", "2_g_2.png", {310, H - 559}, {591, H - 406}, 'd'},
            {"2_i_3.png", "2_f_all.png", "2_g_3.png", {456, H - 558}, {884, H - 108}, 'f'},
            {"2_i_4.png", "2_b_1.png", "2_g_4.png", {595, H - 559}, {867, H - 327}, 'b'},
            {"2_i_5.png", "2_a_all.png", "2_g_5.png", {730, H - 556}, {665, H - 140}, 'a'},
            {"2_i_6.png", "2_c_all.png", "2_g_6.png", {868, H - 559}, {239, H - 275}, 'c'},
        }},
    }},
    .pickings = {{
        .pickers = {{"pick/1_c", {82, H - 445}, 2}, {"pick/1_a", {701, H - 272}}},
        .board = {"tent.png", {687, H - 291}},
        .basket = {"1_d_1.png", {257, H - 491}, 1},
        .wrongMark = {264, H - 483},
        .thing = "1_e_{}.png",
        .right = copiesOf({1, 2, 3}, 3),
        .wrong = copiesOf({4, 5, 6}, 3),
        .places = {{517, H - 351}, {688, H - 351}, {857, H - 351},
                   {496, H - 413}, {688, H - 413}, {876, H - 413},
                   {488, H - 473}, {688, H - 473}, {886, H - 473}},
        .slots = {{{225, H - 492}}, {{296, H - 492}}, {{225, H - 468}}, {{296, H - 468}}, {{265, H - 448}}},
        .cheer = "snd_kelpo_yaho.mp3", .smile = "snd_kelpo_smile.mp3", .cry = "snd_kelpo_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{493, H - 358}, {493, H - 377}}},
        .cheers = {"snd_bexa_yaho.mp3", "snd_tiru_yaho.mp3"},
        .cries = {"snd_bexa_cry.mp3", "snd_tiru_cry.mp3"},
    },
};
}

GameColorBlue::GameColorBlue() : ColorGame(blue) {}
