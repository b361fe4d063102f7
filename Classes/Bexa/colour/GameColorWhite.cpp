#include "Bexa/colour/GameColorWhite.h"

const InMenu<GameColorWhite> inMenu{Theme::Bexa, 3, 8};

namespace {
const ColorTable whiteTable{
    .vehicles = {{
        {.picture = "1_a_all.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a", .at = {537, H - 320},
         .gridCorner = {284, H - 198},
         .grid = {"...XXXXXX.",
                  ".X..XXXXX.",
                  ".XXXXXXXX.",
                  "...XXXXXX.",
                  "....XXXX.."},
         .cheer = "snd_oskel_smile.mp3", .shadow = {"shadow.png"}},
        {.picture = "1_b_all.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b", .at = {504, H - 378},
         .gridCorner = {306, H - 277},
         .grid = {"...X....",
                  ".XXXXX..",
                  "XXXXXXXX",
                  "XXXXXXX."},
         .cheer = "snd_moffa_smile.mp3", .shadow = {"shadow.png"}},
    }},
    .stickerSheets = {{
        {.bar = "1_h_1.png", .lead = 1, .stickers = {
            {"1_i_1.png", "1_e_all.png", "1_g_5.png", {186, H - 559}, {591, H - 416}, 'e'},
            {"1_i_2.png", "1_f_all.png", "1_g_6.png", {307, H - 561}, {931, H - 413}, 'f'},
            {"1_i_3.png", "1_a_all.png", "1_g_1.png", {425, H - 559}, {877, H - 183}, 'a'},
            {"1_i_4.png", "1_b_all.png", "1_g_2.png", {535, H - 560}, {678, H - 235}, 'b'},
            {"1_i_5.png", "1_c_all.png", "1_g_3.png", {678, H - 560}, {355, H - 258}, 'c'},
            {"1_i_6.png", "1_d_1.png", "1_g_4.png", {831, H - 561}, {95, H - 434}, 'd'},
        }},
        {.bar = "2_h_1.png", .lead = 4, .stickers = {
            {"2_i_1.png", "2_b_1.png", "2_g_2.png", {164, H - 564}, {798, H - 140}, 'b'},
            {"2_i_2.png", "2_e_all.png", "2_g_5.png", {313, H - 561}, {640, H - 345}, 'e'},
            {"2_i_3.png", "2_c_1.png", "2_g_3.png", {456, H - 560}, {887, H - 282}, 'c'},
            {"2_i_4.png", "2_f_all.png", "2_g_6.png", {595, H - 558}, {117, H - 390}, 'f'},
            {"2_i_5.png", "2_a_1.png", "2_g_1.png", {725, H - 560}, {91, H - 168}, 'a'},
            {"2_i_6.png", "2_d_all.png", "2_g_4.png", {862, H - 558}, {300, H - 299}, 'd'},
        }},
    }},
    .pickings = {{
        .pickers = {{"pick/1_a", {94, H - 429}, 2}},
        .basket = {"pick_1_1.png", {260, H - 493}, 1},
        .wrongMark = {261, H - 487},
        .thing = "pick_2_{}.png",
        .right = copiesOf({1, 2, 3, 4}, 3),
        .wrong = copiesOf({5, 6, 7, 8, 9}, 3),
        .places = {{479, H - 183}, {606, H - 183}, {739, H - 183}, {866, H - 183},
                   {421, H - 318}, {543, H - 318}, {674, H - 318}, {799, H - 318}, {932, H - 318}},
        .adjust = [](Node* thing, int) { thing->z = thing->position.y > H - 200 ? 1 : 2; },   // the lower row is the nearer
        .reach = 70,
        .slots = {{{218, H - 483}}, {{240, H - 483}}, {{264, H - 483}}, {{289, H - 483}}},
        .scaleInBasket = 0.8f,
        .cheer = "snd_wemi_yaho.mp3", .smile = "snd_wemi_smile.mp3", .cry = "snd_wemi_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{516, H - 387}, {505, H - 388}}},
        .cheers = {"snd_oskel_smile.mp3", "snd_moffa_smile.mp3"},
        .cries = {"snd_oskel_cry.mp3", "snd_moffa_cry.mp3"},
    },
};
}

GameColorWhite::GameColorWhite() : ColorGame(whiteTable) {}
