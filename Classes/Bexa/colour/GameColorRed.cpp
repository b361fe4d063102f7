#include "Bexa/colour/GameColorRed.h"

const InMenu<GameColorRed> inMenu{Theme::Bexa, 3, 0};

namespace {
const ColorTable red{
    .vehicles = {{
        {.picture = "1_a_full.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a", .at = {531, H - 336},
         .gridCorner = {253, H - 205},
         .grid = {"....XXXX...",
                  "...X..XXX..",
                  "...XXXXXX..",
                  "..XXXXXXX..",
                  "..XXXXXXX..",
                  "..XX.X.X..."},
         .cheer = "snd_jorb_yaho.mp3", .hiddenSlot = "1_a_1"},
        {.picture = "1_b_full.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b", .at = {594, H - 297},
         .gridCorner = {241, H - 83},
         .grid = {".........X..",
                  "...XXXXXXXX.",
                  ".XXXX.......",
                  ".XXXX.XXXXX.",
                  ".XXX..XXXXX.",
                  ".XXXXXXXXXX.",
                  ".XXXXXXXXXX.",
                  "..XX.XXXXXX."},
         .cheer = "snd_gusto_yaho.mp3", .hiddenSlot = "1_b_1"},
    }},
    .margin = 3,
    .stickerSheets = {{
        {.bar = "1_g_1.png", .lead = 1, .stickers = {
            {"1_g_2.png", "1_c_1.png", "1_f_3.png", {156, H - 557}, {960, H - 172}, 'c'},
            {"1_g_3.png", "1_e_full.png", "1_f_5.png", {354, H - 557}, {691, H - 309}, 'e'},
            {"1_g_4.png", "1_a_1.png", "1_f_1.png", {512, H - 557}, {156, H - 219}, 'a'},
            {"1_g_5.png", "1_b_1.png", "1_f_2.png", {637, H - 557}, {450, H - 96}, 'b'},
            {"1_g_6.png", "1_d_full.png", "1_f_4.png", {780, H - 557}, {255, H - 372}, 'd'},
        }},
        {.bar = "2_g_1.png", .lead = 4, .stickers = {
            {"2_g_2.png", "2_a_1.png", "2_f_1.png", {257, H - 557}, {925, H - 66}, 'a'},
            {"2_g_3.png", "2_d_full.png", "2_f_4.png", {384, H - 557}, {284, H - 231}, 'd'},
            {"2_g_4.png", "2_b_full.png", "2_f_2.png", {515, H - 557}, {104, H - 341}, 'b'},
            {"2_g_5.png", "2_c_full.png", "2_f_3.png", {630, H - 557}, {114, H - 123}, 'c'},
            {"2_g_6.png", "2_e_full.png", "2_f_5.png", {770, H - 557}, {711, H - 265}, 'e'},
        }},
    }},
    .pickings = {{
        .pickers = {{"pick/1_a", {700, H - 249}}, {.skeleton = "pick/1_c", .at = {101, H - 426}, .jumps = true}},
        .board = {"pick_1.png", {687, H - 288}, 1},
        .basket = {"pick_2.png", {260, H - 493}},
        .dropArea = std::nullopt,
        .wrongMark = {260, H - 493},
        .thing = "pick_3_{}.png",
        .right = copiesOf({1, 2, 3}, 3),
        .wrong = copiesOf({4, 5, 6, 7, 8, 9}, 3),
        .places = {{118, -350}, {207, -350}, {292, -350}, {380, -350}, {466, -350}, {552, -350},
                   {91, -438}, {188, -438}, {287, -438}, {386, -438}, {485, -438}, {586, -438}},
        .arePlacesOnBoard = true,
        .thingZ = 2,
        .adjust = [](Node* thing, int kind) { thing->scale = kind == 9 ? 0.9f : 1; },
        .slots = {{{66, -96}}, {{120, -96}}, {{174, -96}}, {{66, -47}}, {{120, -47}}, {{174, -47}}},
        .areSlotsInBasket = true,
        .dropFrom = {0, 70},
        .fall = 70,
        .cheer = "snd_wemi_yaho.mp3", .smile = "snd_wemi_smile.mp3", .cry = "snd_wemi_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{516, H - 358}, {523, H - 339}}},
        .cheers = {"snd_jorb_yaho.mp3", "snd_gusto_yaho.mp3"},
        .cries = {"snd_jorb_cry.mp3", "snd_gusto_cry.mp3"},
    },
};
}

GameColorRed::GameColorRed() : ColorGame(red) {}
