#include "Bexa/colour/GameColorGreen.h"

const InMenu<GameColorGreen> inMenu{Theme::Bexa, 3, 3};

namespace {
// The grocer's face tells how the last thing was liked.
class Greengrocer : public PickingStage {
    using PickingStage::PickingStage;

    void layOut() override {
        grocer = add(Sprite::frame("1_a_3.png"), {427, H - 380});
        PickingStage::layOut();
    }

    void react(Mood mood) override {
        PickingStage::react(mood);
        grocer->showFrame(mood == Mood::Glad ? "1_a_2.png" : mood == Mood::Sad ? "1_a_1.png" : "1_a_3.png");
    }

    Ref<Sprite> grocer;
};

const ColorTable green{
    .vehicles = {{
        {.picture = "1_a_full.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a", .at = {532.5, H - 318},
         .gridCorner = {252, H - 154},
         .grid = {"...........",
                  "..XXXXXXX..",
                  ".XXXXXXXXX.",
                  ".XXXXXXXXX.",
                  ".XXXXXXXX..",
                  ".XXXXXXXX.."},
         .cheer = "snd_valo_yaho.mp3", .hiddenSlot = "1_a_1"},
        {.picture = "1_b_full.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b", .at = {530, H - 310},
         .gridCorner = {212, H - 151},
         .grid = {"............",
                  ".XXXXXXXXXX.",
                  ".XXXXXXXXXX.",
                  ".XXXXXXXXX..",
                  "..XXXXXXXX..",
                  "..XXXXXXXXX."},
         .cheer = "snd_dravo_yaho.mp3", .hiddenSlot = "1_b_1"},
    }},
    .stickerSheets = {{
        {.bar = "1_g_1.png", .lead = 1, .stickers = {
            {"1_g_2.png", "1_b_full.png", "1_f_2.png", {179, H - 557}, {787, H - 282}, 'b'},
            {"1_g_3.png", "1_c_full.png", "1_f_3.png", {371, H - 557}, {104, H - 437}, 'c'},
            {"1_g_4.png", "1_e_full.png", "1_f_5.png", {518, H - 557}, {949, H - 416}, 'e'},
            {"1_g_5.png", "1_a_full.png", "1_f_1.png", {697, H - 557}, {406, H - 246}, 'a'},
            {"1_g_6.png", "1_d_full.png", "1_f_4.png", {874, H - 557}, {680, H - 426}, 'd'},
        }},
        {.bar = "2_h_1.png", .lead = 4, .stickers = {
            {"2_h_2.png", "2_e_full.png", "2_g_5.png", {133, H - 557}, {387, H - 372}, 'e'},
            {"2_h_3.png", "2_d_full.png", "2_g_4.png", {282, H - 557}, {883, H - 429}, 'd'},
            {"2_h_4.png", "2_a_1.png", "2_g_1.png", {430, H - 557}, {918, H - 103}, 'a'},
            {"2_h_5.png", "2_c_full.png", "2_g_3.png", {586, H - 557}, {633, H - 254}, 'c'},
            {"2_h_6.png", "2_b_full.png", "2_g_2.png", {739, H - 557}, {165, H - 241}, 'b'},
            {"2_h_7.png", "2_f_full.png", "2_g_6.png", {886, H - 557}, {134, H - 447}, 'f'},
        }},
    }},
    .pickings = {{
        .stage = as<Greengrocer>,
        .pickers = {{"pick/1_b", {93, H - 446}}},
        .basket = {"1_c_1.png", {222, H - 514}},
        .dropArea = Rect{-120, -80, 240, 300},
        .wrongMark = {227, H - 502},
        .thing = "1_d_{}.png",
        .right = copiesOf({1, 2, 3}, 3),
        .wrong = copiesOf({4, 5, 6}, 3),
        .places = {{666, H - 183}, {769, H - 183}, {888, H - 183},
                   {666, H - 280}, {769, H - 280}, {888, H - 280},
                   {657, H - 375}, {769, H - 375}, {893, H - 375}},
        .slots = {{{67, -150}}, {{126, -150}}, {{67, -124}}, {{126, -124}}, {{98, -110}, -2}},
        .areSlotsInBasket = true,
        .dropFrom = {0, 126},
        .cheer = "snd_skav_yaho.mp3", .smile = "snd_skav_smile.mp3", .cry = "snd_skav_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{524, H - 375}, {518, H - 377}}},
        .cheers = {"snd_valo_yaho.mp3", "snd_dravo_yaho.mp3"},
        .cries = {"snd_valo_cry.mp3", "snd_dravo_cry.mp3"},
        .waves = {{{1, 2, 3}, {5, 6, 7}, {9, 10, 11}}},
        .copies = 4,
        .finalItem = 12,
    },
};
}

GameColorGreen::GameColorGreen() : ColorGame(green) {}
