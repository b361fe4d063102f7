#include "Bexa/colour/GameColorPink.h"

const InMenu<GameColorPink> inMenu{Theme::Bexa, 3, 6};

namespace {
const ColorTable pink{
    .vehicles = {{
        {.picture = "1_a_full.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a", .at = {513, H - 344},
         .gridCorner = {284, H - 236},
         .grid = {".....X...",
                  "XXXX.XXX.",
                  "XXXXXXXX.",
                  ".XXXXXXX.",
                  ".X....XX."},
         .cheer = "snd_lirra_smile.mp3", .hiddenSlot = "1_a_1"},
        {.picture = "1_b_full.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b", .at = {513, H - 364},
         .gridCorner = {293, H - 241},
         .grid = {".........",
                  ".XXXXX...",
                  "XX.XXXXX.",
                  "XXXXXXXX.",
                  "..XXXXXX."},
         .cheer = "snd_tufo_smile.mp3", .hiddenSlot = "1_b_1"},
    }},
    .stickerSheets = {{
        {.bar = "1_h_1.png", .lead = 1, .stickers = {
            {"1_h_2.png", "1_d_1.png", "1_g_4.png", {133, H - 557}, {870, H - 268}, 'd'},
            {"1_h_3.png", "1_f_1.png", "1_g_6.png", {274, H - 557}, {756, H - 433}, 'f'},
            {"1_h_4.png", "1_a_1.png", "1_g_1.png", {417, H - 557}, {120, H - 259}, 'a'},
            {"1_h_5.png", "1_c_1.png", "1_g_3.png", {536, H - 557}, {705, H - 172}, 'c'},
            {"1_h_6.png", "1_b_full.png", "1_g_2.png", {672, H - 557}, {402, H - 126}, 'b'},
            {"1_h_7.png", "1_e_full.png", "1_g_5.png", {848, H - 557}, {372, H - 352}, 'e'},
        }},
        {.bar = "2_h_1.png", .lead = 4, .stickers = {
            {"2_h_2.png", "2_d_1.png", "2_g_4.png", {144, H - 557}, {849, H - 170}, 'd'},
            {"2_h_3.png", "2_c_full.png", "2_g_3.png", {292, H - 557}, {427, H - 102}, 'c'},
            {"2_h_4.png", "2_a_full.png", "2_g_1.png", {438, H - 557}, {108, H - 167}, 'a'},
            {"2_h_5.png", "2_e_full.png", "2_g_5.png", {588, H - 557}, {692, H - 279}, 'e'},
            {"2_h_6.png", "2_b_1.png", "2_g_2.png", {703, H - 557}, {313, H - 172}, 'b'},
            {"2_h_7.png", "2_f_full.png", "2_g_6.png", {854, H - 557}, {274, H - 373}, 'f'},
        }},
    }},
    .stickerAnimation = "animation",
    .pickings = {{
        .pickers = {{"pick/1_a", {82, H - 445}, 2}},
        .basket = {"1_b_1.png", {272, H - 498}, 1},
        .wrongMark = {281, H - 494},
        .thing = "3_c_{}.png",
        .right = copiesOf({1, 2, 3}, 3),
        .wrong = copiesOf({4, 5, 6}, 3),
        .places = {{579, H - 236}, {696, H - 236}, {812, H - 236},
                   {579, H - 348}, {696, H - 348}, {812, H - 348},
                   {579, H - 460}, {696, H - 460}, {812, H - 460}},
        .slots = {{{225, H - 492}}, {{296, H - 492}}, {{225, H - 468}}, {{296, H - 468}}, {{265, H - 448}}},
        .dropFrom = {20, 65},
        .cheer = "snd_child_smile.mp3", .smile = "snd_child_smile.mp3", .cry = "snd_child_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{524, H - 397}, {518, H - 392}}},
        .cheers = {"snd_lirra_smile.mp3", "snd_tufo_smile.mp3"},
        .cries = {"snd_lirra_cry.mp3", "snd_child_cry.mp3"},
        .waves = {{{1, 2, 3, 4, 5}, {6, 7, 8, 9}, {10, 11, 12}}},
        .finalItem = 13,
    },
};
}

GameColorPink::GameColorPink() : ColorGame(pink) {}
